using System.Numerics;

namespace vanto.nexa.ui;

// Where shapes go: at once onto the screen, or into the meshes of a mesh manager that are drawn together later.
partial class Graphics
{
    /// <summary>A label that waits in a batched section. It is drawn over all meshes of the same flush.</summary>
    public sealed class GLText
    {
        /// <summary>Pixels from the corner of the clip.</summary>
        public RectF Position;
        public string Text;
        public readonly GUIStyle Style = new();
        public readonly Rectangle Clip = new();

        public void Init(RectF position, string text, GUIStyle style, Rectangle clip)
        {
            Position = position;
            Text = text;
            Style.Copy(style);
            Clip.Set(clip);
        }
    }

    /// <summary>Bits of the screen's depth buffer.</summary>
    public static int DepthBits = 24;

    MeshManager[] meshManList_;
    MeshManager meshManager_;

    /// <summary>The offscreen picture whose ever-changing layer this context draws.</summary>
    public Offscreen offscreen_;

    public bool glRender_;
    int glRenderCount_;
    Matrix4x4 glMatrix_ = Matrix4x4.Identity;
    int cameraDepth_;

    public int glTextCount_;
    public readonly List<GLText> glTextList_ = [];
    static readonly Rectangle clipBeforeTexts = new();

    /// <summary>Height by which y is turned around for the graphics card. A layer that is kept counts from 0 and is moved when it is drawn.</summary>
    int glHeight_;

    public bool IsGUI() => isGUI_;

    /// <summary>Everything is drawn at once.</summary>
    public bool IsRenderGUIMode() => isGUI_ && !glRender_;

    public MeshManager GetMeshManager() => meshManager_;
    public MeshManager GetMeshManager(int id) => meshManList_[id];
    public MeshManager[] GetMeshManagers() => meshManList_;

    public void SetCurrentMeshManager(int id)
    {
        if (id >= meshManList_.Length)
            Array.Resize(ref meshManList_, id + 1);
        if (meshManList_[id] == null)
        {
            meshManList_[id] = new MeshManager(meshManList_[0]);
            meshManList_[id].BeginMesh();
        }
        meshManager_ = meshManList_[id];
        ForgetRenderCache();
    }

    public int GetDepthBits() => render_ != null ? Offscreen.DepthBits : DepthBits;

    /// <summary>Notes which triangles the drawing up to <see cref="EndMeshRecord"/> makes, so that they can be taken out of a kept layer.</summary>
    public void BeginMeshRecord()
    {
        var record = new MeshRecord();
        meshManager_.meshRecord_ = record;
        meshManager_.meshRecordList_.Add(record);
    }

    public MeshRecord EndMeshRecord()
    {
        var record = meshManager_.meshRecord_;
        meshManager_.meshRecord_ = null;
        return record;
    }

    /// <summary>Opens a batched section on the screen. What an outer one holds is drawn first.</summary>
    public void BeginGLRender(bool clipEnable)
    {
        if (!isGUI_)
            return;
        if (glRender_)
            FlushGLRender(false);
        else
        {
            BeginMeshes();
            glTextCount_ = 0;
            glRender_ = true;
        }
        glRenderCount_++;
        glMatrix_ = Matrix4x4.Identity;
        PushClipEnable(clipEnable);
    }

    /// <param name="force">Closes all of them.</param>
    public void EndGLRender(bool force)
    {
        if (!glRender_)
            return;
        PopClipEnable();
        glRenderCount_--;
        if (glRenderCount_ < 1 || force)
        {
            FlushGLRender(false);
            glRenderCount_ = 0;
            glRender_ = false;
        }
        ForgetRenderCache();
    }

    public bool IsGLRender() => glRender_;

    /// <summary>Draws what the batched section holds.</summary>
    /// <param name="meshOnly">Labels wait on.</param>
    public void FlushGLRender(bool meshOnly)
    {
        if (!glRender_)
            return;
        using var sample = Profiler.BeginSample("FlushGLRender");
        if (HasShapes())
        {
            Machine.Gpu.Clear(null, depth: true, stencil: false);
            foreach (var manager in meshManList_)
            {
                manager?.EndMesh();
                manager?.RenderMesh(glMatrix_);
            }
        }
        if (!meshOnly)
            FlushTexts();
        BeginMeshes();
        ForgetRenderCache();
    }

    /// <summary>Starts a frame's meshes, all of them or those of one slot.</summary>
    /// <param name="meshId">-1: all.</param>
    public void BeginMeshes(int meshId = -1)
    {
        for (var i = 0; i < meshManList_.Length; i++)
            if (meshId == -1 || meshId == i)
                meshManList_[i]?.BeginMesh();
    }

    /// <param name="alterStatic">Only some triangles were taken out.</param>
    public void EndMeshes(int meshId, bool alterStatic)
    {
        for (var i = 0; i < meshManList_.Length; i++)
        {
            if (meshId != -1 && meshId != i)
                continue;
            if (alterStatic)
                meshManList_[i]?.EndAlterRender();
            else
                meshManList_[i]?.EndMesh();
        }
        foreach (var manager in meshManList_)
            manager?.EndChange();
    }

    bool HasShapes()
    {
        foreach (var manager in meshManList_)
            if (manager is { HasShapes: true })
                return true;
        return false;
    }

    void FlushTexts()
    {
        if (glTextCount_ == 0)
            return;
        clipBeforeTexts.Set(clipRegion_);
        for (var i = 0; i < glTextCount_; i++)
        {
            var text = glTextList_[i];
            clipRegion_.Set(text.Clip);
            DrawLabel(text.Style, text.Position, text.Text);
        }
        glTextCount_ = 0;
        clipRegion_.Set(clipBeforeTexts);
        UpdateGUIGroup();
    }

    /// <summary>Draws the shapes gathered so far, before something changes for all shapes.</summary>
    void FlushMeshes()
    {
        if (!HasShapes())
            return;
        if (offscreen_ != null)
        {
            offscreen_.Flush();
            GLClear(true, false, false, -1);
        }
        else
            FlushGLRender(true);
    }

    /// <summary>Moves all that the batched section draws.</summary>
    public void SetGLMatrix(Matrix4x4 matrix) => glMatrix_ = matrix;

    public void SetCameraDepth(int depth) => cameraDepth_ = depth;
    internal int GetCameraDepth() => cameraDepth_;

    /// <summary>Clears the target that is being drawn into.</summary>
    /// <param name="color">-1: black.</param>
    public void GLClear(bool clearDepth, bool clearColor, bool clearStencil, int color)
    {
        Machine.Gpu.Clear(clearColor ? ArgbToColor(color == -1 ? BLACK : color) : null, clearDepth, clearStencil);
        if (Log.IsLoggingDrawCall)
            Log.AddLogDrawCall("* GLClear", 1);
    }

    /// <summary>Line drawing joins each line to the one before, up to <see cref="EndLineGraph"/>.</summary>
    public void BeginLineGraph()
    {
        beginLineGraph_ = true;
        hasLastLine = false;
    }

    public void EndLineGraph()
    {
        beginLineGraph_ = false;
        hasLastLine = false;
    }
}
