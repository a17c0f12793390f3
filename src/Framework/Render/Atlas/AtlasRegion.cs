namespace vanto.nexa.ui;

partial class ImageAtlas
{
    /// <summary>A place in the page, in pixels from its upper left corner: that of a picture, a reserved or a free one.</summary>
    public sealed class AtlasRegion
    {
        public ImageAtlas Atlas;
        public Image Image;
        public int X, Y, Width, Height;

        /// <summary>The picture's pixels, while its place is looked for.</summary>
        internal int[] Pixels;

        /// <summary>The pixels are in the page. Also true for free places: nothing may lie over them.</summary>
        public bool Valid;

        /// <summary>The place is that of an earlier run.</summary>
        public bool Hint;
        public int AlphaType;

        /// <summary>The reserved place that the picture took.</summary>
        internal AtlasRegion Reserved;

        public bool IsValid() => Valid;

        internal bool IsOccupied => Valid || Hint;

        /// <summary>The picture loses its place.</summary>
        public void Dispose()
        {
            if (Reserved != null)
                Reserved.Image = null;
            if (Image != null)
            {
                Image.atlasRegion_ = null;
                Image.ForgetRenderCache();
            }
            Pixels = null;
            Valid = Hint = false;
            Atlas = null;
            Image = null;
        }
    }
}
