namespace vanto.nexa.ui;

// Pictures of a loaded pack. Those of a pack that was read from a record are decoded from that record when needed.
partial class ResourceManager
{
    record struct JarCache(int RsId, int RcId, JarInflater Jar);

    static readonly List<JarCache> jarCache_ = [];

    /// <summary>The pack that a record holds. It is read once a frame, however many pictures come from it.</summary>
    public static JarInflater OpenJarCache(int rsId, int rcId)
    {
        foreach (var cache in jarCache_)
            if (cache.RsId == rsId && cache.RcId == rcId)
                return cache.Jar;
        var jar = new JarInflater(RecordStore.ReadRecord(rsId, rcId));
        jarCache_.Add(new JarCache(rsId, rcId, jar));
        return jar;
    }

    public static void CloseJarCache()
    {
        for (var i = jarCache_.Count - 1; i >= 0; i--)
            jarCache_[i].Jar.Close();
        jarCache_.Clear();
    }

    /// <summary>The picture that sets are drawn with: one of the game's, while it lives, or the pack's.</summary>
    public Image GetImage(int texId) =>
        CustomImages.TryGetValue(texId, out var custom) && custom is { IsDisposed: false } ? custom : img[texId];

    public void UseAllImages() => ForEachImage(image => image.Use());
    public void UnuseAllImages() => ForEachImage(image => image.Unuse());

    /// <summary>Makes the pictures ready to be drawn without a pause.</summary>
    public void LoadJarImages() => ForEachImage(image =>
    {
        if (!image.useBin_ || rsId_ == -1)
        {
            image.Use();
            image.lockExpiration_ = true;
            return;
        }
        var jar = OpenJarCache(rsId_, rcId_);
        var palette = image.paletteFile_ == null ? null : jar.GetData(image.paletteFile_);
        image.src_ = Image.OverwritePaletteData(jar.GetData(image.file_), palette);
        image.optSrc_ = Image.GetOptionFile(image.file_) is { } option && jar.Exist(option) ? jar.GetData(option) : null;
    });

    public void DisposeJarImages() => ForEachImage(image =>
    {
        image.Unuse();
        if (rsId_ != -1)
            image.src_ = image.optSrc_ = null;
        image.lockExpiration_ = true;
    });

    void ForEachImage(Action<Image> action)
    {
        if (img is not { } images)
            return;
        StartAsyncTask(200, i =>
        {
            if (i >= images.Length)
                return false;
            if (images[i] != null)
                action(images[i]);
            return true;
        });
    }
}
