namespace ext.util;

/// <summary>
/// Remembers where pictures lay on their shared pages, so that the next start need not pack them anew. Loader thread only.
/// </summary>
/// <remarks>The record: number of pages, each with its id and the page's own text; number of lists, each {number, pictures}.</remarks>
public static class ImageAtlasUtil
{
    public class Hint
    {
        public readonly record struct ImageInfo(string name_, int x_, int y_, int w_, int h_)
        {
            public bool Check(Image img) => img != null && img.GetName() == name_ && img.GetWidth() == w_ && img.GetHeight() == h_;
        }

        public readonly string text_;
        public readonly int atlasIndex_;
        public readonly List<int[]> heightPointList_ = [];
        public readonly List<ImageInfo> imgInfoList_ = [];

        /// <summary>The skyline has a point for each column of pixels, and pages are square.</summary>
        public int imgSize => heightPointList_.Count;

        public Hint(int atlasIndex, string text)
        {
            (atlasIndex_, text_) = (atlasIndex, text);
            var lines = text.Split('\n');
            var next = 0;
            for (var points = JInteger.ParseInt(lines[next++]); points > 0; points--)
            {
                var cells = lines[next++].Split(',');
                heightPointList_.Add([JInteger.ParseInt(cells[0]), JInteger.ParseInt(cells[1])]);
            }
            for (var images = JInteger.ParseInt(lines[next++]); images > 0; images--)
            {
                var cells = lines[next++].Split(',');
                imgInfoList_.Add(new ImageInfo(cells[0], JInteger.ParseInt(cells[1]), JInteger.ParseInt(cells[2]), JInteger.ParseInt(cells[3]), JInteger.ParseInt(cells[4])));
            }
        }
    }

    static List<Hint> hintList_ = [];

    /// <summary>Number of each list, and how many pictures it has.</summary>
    static List<int[]> loadList_ = [];

    /// <returns>True: the record was made for lists of these lengths.</returns>
    public static bool Load(byte[] dat, Vector<Image>[] imageListAry)
    {
        (hintList_, loadList_) = ([], []);
        var current = imageListAry.Select((list, i) => new[] { i, list.Size() }).ToList();
        try
        {
            if (dat is { Length: > 0 })
                Read(dat);
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info("The places of pictures can't be used", e);
            hintList_ = [];
        }
        var isSame = hintList_.Count > 0 && loadList_.Count == current.Count && loadList_.Zip(current).All(pair => pair.First.SequenceEqual(pair.Second));
        loadList_ = current;
        return isSame;
    }

    static void Read(byte[] dat)
    {
        using var stream = new ByteArrayInputStream(dat);
        for (var pages = StreamUtil.ReadInt(stream); pages > 0; pages--)
            hintList_.Add(new Hint(StreamUtil.ReadInt(stream), StreamUtil.ReadString(stream)));
        for (var lists = StreamUtil.ReadInt(stream); lists > 0; lists--)
            loadList_.Add([StreamUtil.ReadInt(stream), StreamUtil.ReadInt(stream)]);
    }

    /// <summary>Some page of this size holds nothing but pictures of the list, in the sizes that they have now.</summary>
    public static bool Check(int size, Image[] imgs) => hintList_.Exists(hint => hint.imgSize == size && Check(hint, imgs));

    public static bool Check(Hint hint, Image[] imgs) => hint.imgInfoList_.TrueForAll(info => Array.Exists(imgs, info.Check));

    /// <summary>Makes the pages, with room kept for each picture.</summary>
    public static bool SetHint()
    {
        var pages = ImageAtlasManager.GetInstance();
        foreach (var hint in hintList_)
        {
            pages.CreateImageAtlas(hint.atlasIndex_, hint.imgSize, hint.imgSize, Image.Format.ARGB32, Image.Filter.Default);
            UiThread.Run(() => pages.GetAtlas(hint.atlasIndex_).SetHint(hint.text_));
        }
        return hintList_.Count > 0;
    }

    /// <returns>-1: on no page.</returns>
    public static int GetAtlasIndex(string name) => hintList_.Find(hint => hint.imgInfoList_.Exists(info => info.name_ == name))?.atlasIndex_ ?? -1;

    /// <returns>Pairs of a picture and its page.</returns>
    public static List<object[]> GetImgList(Image[] imgs) =>
        [.. imgs.Where(img => img != null).Select(img => new object[] { img, GetAtlasIndex(img.GetName()) })];

    public static byte[] Save()
    {
        var pages = ImageAtlasManager.GetInstance();
        var ids = Enumerable.Range(0, pages.GetAtlasCount()).Where(id => pages.GetAtlas(id) != null).ToArray();
        using var stream = new ByteArrayOutputStream();
        StreamUtil.WriteInt(stream, ids.Length);
        foreach (var id in ids)
        {
            StreamUtil.WriteInt(stream, id);
            StreamUtil.WriteString(stream, (string)UiThread.Run(() => pages.GetAtlas(id).GetHint()));
        }
        StreamUtil.WriteInt(stream, loadList_.Count);
        foreach (var list in loadList_)
        {
            StreamUtil.WriteInt(stream, list[0]);
            StreamUtil.WriteInt(stream, list[1]);
        }
        return stream.ToByteArray();
    }
}
