/*
 * Puts the pictures of the boot lists onto shared pages and returns a record of their places for
 * the next start. MakeAtlases checks the record it gets: if it still fits, PlaceAsBefore puts the
 * pictures back through the thread pool, otherwise PackAfresh packs them one by one. MakeLoadAtlas
 * exports the first page when CREATE_ATLAS is set.
 */
namespace ext.util;

partial class ThreadLoadResource
{
    static byte[] MakeAtlases(byte[] atlasDat, ref int loadCnt, ref int loadMax)
    {
        var lists = BootForm.Get_imageAtlas_imageListAll();
        var images = Array.ConvertAll(lists, list => list.ToArray());
        // Load must come first: it fills the hints that Check compares, and notes the current
        // lists, which Save writes even when the old record doesn't fit. One list that fails the
        // check has all of them packed afresh.
        var hasHints = ImageAtlasUtil.Load(atlasDat, lists) && Array.TrueForAll(images, list => ImageAtlasUtil.Check(BootForm.IMAGEATLAS_SIZE, list));
        if (hasHints)
            ImageAtlasUtil.SetHint();

        // Meanwhile the bar counts pictures.
        var (oldCnt, oldMax) = (loadCnt, loadMax);
        // Without pictures the bar keeps its numbers, as a maximum of 0 would give it nothing to
        // measure.
        if (images.Sum(list => list.Length) is var total and > 0)
            (loadCnt, loadMax) = (0, total);
        for (var i = 0; i < images.Length; i++)
        {
            if (hasHints)
                PlaceAsBefore(images[i], ref loadCnt);
            else
                PackAfresh(images[i], i, ref loadCnt);
        }
        if (MyConfig.CREATE_ATLAS)
            MakeLoadAtlas();
        (loadCnt, loadMax) = (oldCnt, oldMax);
        // Only now do the pages hold the final places that Save asks them for.
        return ImageAtlasUtil.Save();
    }

    /// <summary>
    /// SetHint has already made the pages and kept the room, so the order in which the threads
    /// finish doesn't matter.
    /// </summary>
    static void PlaceAsBefore(Image[] images, ref int loadCnt)
    {
        var entries = ImageAtlasUtil.GetImgList(images);
        ThreadPool.SetThreadMax();
        foreach (var entry in entries)
            ThreadPool.QueueThread(SetImageAtlas, entry);
        LoadWait(ref loadCnt, entries.Count);
    }

    /// <summary>
    /// The pool hands over a plain object: the pair {picture, page} from GetImgList, where -1
    /// stands for no page.
    /// </summary>
    static void SetImageAtlas(object state)
    {
        var entry = (object[])state;
        ((Image)entry[0]).SetImageAtlasId((int)entry[1]);
    }

    /// <summary>The largest first, and a new page whenever one is full.</summary>
    static void PackAfresh(Image[] images, int page, ref int loadCnt)
    {
        BootForm.IS_CREATE_IMAGEATLAS = true;
        CreatePage(page);
        // Sorted by area: 100 x 50 = 5000 comes before 60 x 60 = 3600.
        foreach (var image in images.Where(image => image != null).OrderByDescending(image => image.GetWidth() * image.GetHeight()))
        {
            // Over means that the page has no room: the same picture is tried again on a new one.
            // Earlier pages aren't tried again.
            while (image.SetImageAtlasId(page) == Image.Result.Over)
                CreatePage(++page);
            loadCnt++;
        }
    }

    /// <summary>
    /// ImageAtlasUtil.Check compares recorded pages with the same size, so changing IMAGEATLAS_SIZE
    /// makes old records useless and leads to fresh packing.
    /// </summary>
    static void CreatePage(int page) => ImageAtlasManager.GetInstance()
        .CreateImageAtlas(page, BootForm.IMAGEATLAS_SIZE, BootForm.IMAGEATLAS_SIZE, Image.Format.ARGB32, Image.Filter.Default);

    /// <summary>Writes the first page as it would come with the game, and shows the folder.</summary>
    public static void MakeLoadAtlas() => UiThread.Run(() =>
    {
        const string From = "atlas/ImageAtlas0", To = "load_atlas/";
        // Must come before the copies, which read the page's files from the data folder.
        ImageAtlasManager.GetInstance().SavePng(0);
        Storage.Delete(Storage.MEDIA_DATAFOLDER, To);
        Copy(".png", ".png.bytes");
        Copy(".txt", ".txt");
        Machine.System.OpenFolder(Path.Combine(Storage.GetFolder(Storage.MEDIA_DATAFOLDER), Config.ROOT_FOLDER, To));

        // ".png" with ".png.bytes" copies atlas/ImageAtlas0.png to
        // load_atlas/ImageAtlas0.png.bytes.
        static void Copy(string ending, string newEnding) => Storage.Write(Storage.MEDIA_DATAFOLDER, false, To + "ImageAtlas0" + newEnding,
            Storage.Read(Storage.MEDIA_DATAFOLDER, false, From + ending));
    });
}
