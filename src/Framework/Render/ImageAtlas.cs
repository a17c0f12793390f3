namespace vanto.nexa.graphics;

/// <summary>A large texture that many pictures share.</summary>
public partial class ImageAtlas
{
    /// <summary>The place of one picture in the page, in pixels from its upper left corner.</summary>
    public partial class AtlasRegion
    {
        public ImageAtlas Atlas;
        public Image Image;
        public int X, Y, Width, Height;

        /// <summary>The picture's pixels are in the page.</summary>
        public bool Valid;
    }

    /// <summary>The page itself.</summary>
    public Image imgAtlas_;
}
