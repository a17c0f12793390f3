namespace vanto.nexa.ui;

partial class Graphics
{
    /// <summary>
    /// One time that a shape is drawn: under which mode, and how its colours change for it. What is drawn stands between
    /// <see cref="Begin"/> or <see cref="BeginShape"/>, which give the colours, and <see cref="End"/>.
    /// </summary>
    public sealed class RenderPass
    {
        /// <summary>Buffers for the colours that a pass gives, by their number. All passes share them.</summary>
        static readonly Dictionary<int, Rgba[]> ResultColors = [];

        Graphics g_;
        readonly Rgba[] OneColors = new Rgba[1];
        Rgba[] resultColors_;
        bool pushBlendColor_;

        /// <summary>The context's state before the pass changed it.</summary>
        int renderState;

        /// <summary>The mode that is in force while the pass draws; -1: the present one.</summary>
        public int RenderOperator;
        public int RenderSrcRatio, RenderDstRatio;
        public Rgba[] Colors;
        public Material Material;

        /// <summary>1: the solid part of a picture with soft edges, 2: the rest of it, -1: all at once.</summary>
        public int opaqueTransOrder_;

        /// <summary>What the colours and their opacity are multiplied by, 255 = 1.</summary>
        public int colorRatio_, alphaRatio_;

        public void Init(Graphics g, Material material, Rgba[] colors)
        {
            Init(g, 0, 255, 0, 255, 255, colors);
            Material = material;
        }

        public void Init(Graphics g, int renderOperator, int renderSrcRatio, int renderDstRatio, int colorRatio, int alphaRatio, Rgba[] colors)
        {
            g_ = g;
            (RenderOperator, RenderSrcRatio, RenderDstRatio) = (renderOperator, renderSrcRatio, renderDstRatio);
            (colorRatio_, alphaRatio_) = (colorRatio, alphaRatio);
            Material = null;
            opaqueTransOrder_ = -1;
            pushBlendColor_ = false;

            if (colors.Length > 1)
                Colors = colors;
            else
            {
                OneColors[0] = colors.Length == 0 ? Rgba.White : colors[0];
                Colors = OneColors;
            }
            if (resultColors_?.Length != Colors.Length && !ResultColors.TryGetValue(Colors.Length, out resultColors_))
                ResultColors[Colors.Length] = resultColors_ = new Rgba[Colors.Length];
        }

        /// <summary>The colours stay with the first pass: draw both before it is used again.</summary>
        public void Copy(RenderPass from)
        {
            g_ = from.g_;
            (RenderOperator, RenderSrcRatio, RenderDstRatio) = (from.RenderOperator, from.RenderSrcRatio, from.RenderDstRatio);
            (colorRatio_, alphaRatio_) = (from.colorRatio_, from.alphaRatio_);
            (Colors, resultColors_) = (from.Colors, from.resultColors_);
            (Material, opaqueTransOrder_, pushBlendColor_) = (from.Material, from.opaqueTransOrder_, from.pushBlendColor_);
        }

        void Open()
        {
            if (Material != null)
                return;
            renderState = g_.renderState_;
            if (RenderOperator != -1)
                g_.PushRenderMode(RenderOperator, RenderSrcRatio, RenderDstRatio);
            // A pass that only darkens the target has no colour to tint.
            if (RenderSrcRatio == 0 && RenderDstRatio < 255 && g_.blendMode_ == BLEND_COLOR)
            {
                pushBlendColor_ = true;
                g_.PushBlendMode(BLEND_NONE, 0);
            }
        }

        /// <summary>Colours for a textured shape. A colour tint is the material's part.</summary>
        public Rgba[] Begin()
        {
            Open();
            var (color, alpha) = (colorRatio_ / 255f, alphaRatio_ / 255f);
            var light = GetLight();
            for (var i = 0; i < Colors.Length; i++)
            {
                var c = Colors[i];
                resultColors_[i] = new Rgba(c.R * color * light.R, c.G * color * light.G, c.B * color * light.B, c.A * alpha);
            }
            return resultColors_;
        }

        /// <summary>Colours for a shape without texture.</summary>
        public Rgba[] BeginShape()
        {
            Open();
            var (color, alpha) = (colorRatio_ / 255f, alphaRatio_ / 255f);
            var light = GetLight();
            var tint = g_.blendColor_;
            var rest = g_.blendMode_ == BLEND_COLOR ? 1 - tint.A : 1;
            if (rest == 1)
                tint = default;
            for (var i = 0; i < Colors.Length; i++)
            {
                var c = Colors[i];
                resultColors_[i] = new Rgba(
                    (tint.R * tint.A + c.R * rest) * color * light.R,
                    (tint.G * tint.A + c.G * rest) * color * light.G,
                    (tint.B * tint.A + c.B * rest) * color * light.B,
                    c.A * alpha);
            }
            return resultColors_;
        }

        Rgba GetLight()
        {
            if (g_.blendMode_ != BLEND_LIGHT)
                return Rgba.White;
            var light = g_.blendColor_;
            return new Rgba(light.R * light.A, light.G * light.A, light.B * light.A, 1);
        }

        public void End()
        {
            if (Material != null)
                return;
            if (RenderOperator != -1)
                g_.PopRenderMode();
            if (pushBlendColor_)
                g_.PopBlendMode();
            pushBlendColor_ = false;
            g_.renderState_ = renderState;
        }
    }
}
