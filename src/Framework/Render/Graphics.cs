namespace vanto.nexa.ui;

/// <summary>
/// The drawing context: everything on the screen goes through one. It draws into one target, either at once, in call
/// order (the screen, as a rule), or batched: triangles gather by material and are drawn together, the depth of each
/// shape keeping the order (offscreen pictures, and the screen between <see cref="BeginGLRender"/> and
/// <see cref="EndGLRender"/>).
/// </summary>
/// <remarks>
/// One file for each piece of state: .Color, .Font, .State (grouped save and restore), .Passes, .Clip, .Transform,
/// .LocalCoordinate, .Targets, .Depth; and for each kind of drawing: .Images, .Shapes, .Text. Scratch arrays are shared by
/// all contexts, and drawing belongs to the UI thread.
/// </remarks>
public partial class Graphics
{
    /// <summary>The context of the running paint pass.</summary>
    public static Graphics current_;

    public Canvas canvas_;

    /// <summary>The picture that is drawn into, null for the screen.</summary>
    public Image render_;

    /// <summary>Size of the target in pixels.</summary>
    int width_, height_;

    /// <summary>The context draws to the screen.</summary>
    public readonly bool isGUI_;

    public static Graphics GetCurrent() => current_;

    /// <summary>The screen.</summary>
    public Graphics() : this(null, true, true) => Init();

    /// <summary>A picture.</summary>
    /// <param name="camera">Has no say: the picture gives the size.</param>
    public Graphics(Image img, object camera) : this(null, true, false) => Init(null, img, camera);

    /// <summary>One of the two layers of an offscreen picture: the one drawn anew each frame, or the one that is kept.</summary>
    public Graphics(Offscreen offscreen, bool dynamic) : this(offscreen, dynamic, false)
    {
        if (dynamic)
            offscreen_ = offscreen;
        Init(null, offscreen.Image, null);
    }

    Graphics(Offscreen offscreen, bool dynamic, bool isScreen)
    {
        isGUI_ = isScreen;
        meshManList_ = [new MeshManager(this, offscreen, dynamic)];
        meshManager_ = meshManList_[0];
    }

    /// <summary>Binds the context to its target. The screen's context does so again at every paint, as windows change their size.</summary>
    /// <param name="img">Null: the screen.</param>
    public void Init(object g, Image img, object camera)
    {
        canvas_ = Canvas.GetInstance();
        ResetImageExpand();
        render_ = img;
        (width_, height_) = img != null ? (img.GetWidth(), img.GetHeight()) : (Machine.Window.Width, Machine.Window.Height);
        glHeight_ = meshManager_.IsDynamic() ? height_ : 0;
        renderRect_ = new Rect(0, 0, width_, height_);

        font_.Init();
        font_.useFontTexture_ = DefaultUseFontTexture;
        fontKeep_ = false;
        useFontTextureStack_.Clear();

        linearFilter_ = true;
        ResetLocalMatrices();
        Scale(100);
        ClearGravityPoints();
        SetRenderMode();
    }

    public void Init() => Init(null, null, null);

    /// <summary>Brings all drawing state to its beginning. Runs at the start of every paint pass and before each surface.</summary>
    public void ResetRender()
    {
        ResetFonts();
        renderModeStack_.Clear();
        renderQueueStack_.Clear();
        stackState_.Clear();
        autoTextLayoutStack_?.Clear();
        ResetImageExpand();
        ResetClips();
        ClearRenderRect();
        // Pictures are drawn whole, unless their own code asks for clips.
        SetClipEnable(isGUI_);
        SetRenderMode();
        flipmode_ = FLIP_NONE;
        SetColor(BLACK);
        renderQueue_ = 0;
        TextLayout.pictographVisible_ = true;

        SetCurrentMeshManager(0);
        blendModeStack_.Clear();
        SetBlendMode(BLEND_NONE, 0);
        depthOffset_ = 0;
        depthOffsetStack_.Clear();
        cameraDepth_ = 0;
        ResetLocalMatrices();
        // What a drawing that failed has left behind.
        originStack_.Clear();
        imageExpandStack_.Clear();
        Scale(100);
    }

    /// <param name="keep">True at the end of a paint: the context is used again. False: it never draws again.</param>
    public void Dispose(bool keep)
    {
        if (keep)
            return;
        for (var i = meshManList_.Length - 1; i >= 0; i--)
            meshManList_[i]?.Clear();
        meshManList_ = new MeshManager[1];
    }

    public void ImageCheckUse(Image image) => image?.CheckUse();
}
