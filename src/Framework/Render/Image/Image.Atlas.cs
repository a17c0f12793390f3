namespace vanto.nexa.ui;

partial class Image
{
    static ImageAtlasManager atlasMan_;
    static ImageAtlasManager AtlasManager => atlasMan_ ??= ImageAtlasManager.GetInstance();

    /// <summary>The page where the picture shall be, -1 = none. Where it is, the region tells.</summary>
    public int imageAtlasId_ = -1;
    public ImageAtlas.AtlasRegion atlasRegion_;

    public int ImageAtlasId => imageAtlasId_;

    /// <summary>Moves the picture into a page, or out of all with -1.</summary>
    public Result SetImageAtlasId(int id)
    {
        if (!AtlasManager.enable_)
            return Result.Failure;
        CheckUse();
        AtlasManager.AtlasToImage(this);
        imageAtlasId_ = id;
        return id == -1 ? Result.Success
            : image_ == null ? Result.Failure
            : AtlasManager.ImageToAtlas(id, this);
    }

    /// <summary>Gets a texture of its own.</summary>
    internal void TakePixels(int width, int height, int[] pixels)
    {
        image_ = MakeTexture(new Picture(width, height, pixels), textureFormat_ = Format.ARGB32, Filter.Point);
        ForgetRenderCache();
    }

    /// <summary>Its pixels are somewhere else now.</summary>
    internal void ForgetRenderCache() => renderCache_.State = 0;

    void LeaveAtlas()
    {
        if (imageAtlasId_ != -1 && AtlasManager.enable_)
            AtlasManager.RemoveAtlas(this);
    }
}
