using System.Numerics;

namespace vanto.nexa.graphics;

// What happens to an offscreen picture in each frame.
partial class Offscreen
{
    /// <summary>The meshes of a layer, or of one part of the kept layer, on their way to the picture.</summary>
    struct Slot
    {
        public MeshManager Manager;
        public Matrix4x4 Placement;
        public int Next;

        public readonly bool HasNext => Manager != null && Next < Manager.layerMeshes_.Count;
        public readonly MeshManager.LayerMesh NextMesh => Manager.layerMeshes_[Next];
    }

    static bool rendering_;

    /// <summary>Slot 0 is the changing layer.</summary>
    Slot[] slots = new Slot[2];

    /// <summary>What the present picture was drawn with. It must live on while the picture is shown.</summary>
    readonly List<Material> lastRenderMaterials_ = [];

    /// <summary>Touch areas of the present picture, which the next one replaces.</summary>
    readonly List<TouchComponent> touchComponentBuffer_ = [];

    /// <summary>This frame's pass ran already.</summary>
    bool postRenderLocK_;

    public static bool IsRendering() => rendering_;

    /// <summary>Gives every picture the size that its owner wants now.</summary>
    public static void UpdateAll()
    {
        for (var i = 0; i < offscreenList_.Count; i++)
        {
            var offscreen = offscreenList_[i];
            if (offscreen.GetLayout != null)
                offscreen.Layout(force: false);
            offscreen.postRenderLocK_ = false;
        }
    }

    /// <summary>Draws every picture whose owner has something new.</summary>
    public static void RenderAll()
    {
        for (var i = 0; i < offscreenList_.Count; i++)
            offscreenList_[i].RenderFrame();
    }

    /// <summary>Draws the picture now, even if it was drawn in this frame.</summary>
    public void Render() => UiThread.Run(() =>
    {
        postRenderLocK_ = false;
        RenderFrame();
    });

    /// <summary>Draws once into an existing image, whose pixels are replaced.</summary>
    public static void Render(Image image, RenderMethod render) => UiThread.Run(() =>
    {
        if (IApplication.GetCurrentApp()?.IsRendering() ?? rendering_)
            Log.Info("Offscreen#Render:アプリケーションがレンダリング中の為、この関数は実行出来ません。", null);
        var (width, height) = (image.GetWidth(), image.GetHeight());
        var offscreen = new Offscreen(0) { DynamicRender = render };
        offscreen.Resize(width, height, image.textureFormat_, image.image_.IsSmooth ? Image.Filter.Bilinear : Image.Filter.Point, true);
        offscreen.image_.SetAlphaType(image.GetAlphaType());
        offscreen.RenderFrame();
        var pixels = new int[width * height];
        offscreen.image_.image_.Read(0, 0, width, height, pixels);
        image.SetNativePixels(0, 0, width, height, pixels);
        offscreen.Dispose();
    });

    void RenderFrame()
    {
        if (dispose_ || postRenderLocK_ || FormManagerBase.GetInstance() is { } forms && forms.IsFormChanging())
            return;
        postRenderLocK_ = true;
        using var sample = Profiler.BeginSample("Offscreen");
        var (outerContext, outerTarget, outerRendering) = (Graphics.current_, Machine.Gpu.Target, rendering_);
        rendering_ = true;
        Machine.Gpu.Target = image_.image_;
        try
        {
            RenderLayers();
        }
        catch (Exception e)
        {
            Log.Info("An offscreen picture could not be drawn", e);
        }
        finally
        {
            Graphics.current_ = outerContext;
            Machine.Gpu.Target = outerTarget;
            rendering_ = outerRendering;
        }
    }

    void RenderLayers()
    {
        Machine.Gpu.Clear(null, depth: true, stencil: false);
        if (clear_)
            Clear(0, 0, 0, 0);
        clear_ = false;

        var manager = graDynamics_.GetMeshManager();
        if (manager.CheckBrokenMesh())
            isEmpty_ = true;
        if (HasBrokenStatics())
        {
            staticRenderd_ = false;
            isEmpty_ = true;
        }
        if (!staticRenderd_)
            RenderStatics();
        foreach (var slot in slots)
        {
            if (slot.Manager is not { AlterStaticMesh: true })
                continue;
            RenderAlterStatics(null);
            break;
        }

        var canvas = Canvas.GetInstance();
        var g = canvas.BeginPaint(graDynamics_, -1);
        var tasks = (image_.textRenderTasksNum_, image_.balloonRenderTasksNum_, image_.touchTasksNum_);
        touchComponentBuffer_.Clear();
        for (var i = 0; i < image_.touchTasksNum_; i++)
            touchComponentBuffer_.Add(image_.touchTasks_[i].Component);
        image_.textRenderTasksNum_ = image_.balloonRenderTasksNum_ = image_.touchTasksNum_ = 0;
        var isDrawn = true;
        try
        {
            ScaleToDensity(g);
            if (DynamicRender != null)
                isDrawn = DynamicRender(g, this);
        }
        finally
        {
            canvas.EndPaint(g, -1);
            isEmpty_ = false;
        }

        if (isDrawn)
        {
            DrawMeshes(manager);
            guiSkip_ &= blur_;
            foreach (var component in touchComponentBuffer_)
                Image.LetGo(component);
            MoveTasks();
        }
        else
        {
            (image_.textRenderTasksNum_, image_.balloonRenderTasksNum_, image_.touchTasksNum_) = tasks;
            foreach (var material in lastRenderMaterials_)
                MarkUsed(material);
        }
        UpdateBlur(isDrawn);
    }

    bool HasBrokenStatics()
    {
        foreach (var manager in graStatics_?.GetMeshManagers() ?? [])
            if (manager is not null && manager.CheckBrokenMesh())
                return true;
        return false;
    }

    void ScaleToDensity(Graphics g)
    {
        if (useDensity_ > 1)
            g.Scale(useDensity_ * 100);
    }

    /// <summary>Draws the kept layer anew.</summary>
    public void RenderStatics()
    {
        if (graStatics_ == null || dispose_)
            return;
        if (StaticRedner != null)
            PaintStatics(-1, g => StaticRedner(g, this));
        staticRenderd_ = true;
        isEmpty_ = true;
    }

    /// <summary>Draws one part of the kept layer anew.</summary>
    public void RenderMultiStatics(int id, MultiRenderMethod method)
    {
        if (graStatics_ == null || dispose_)
            return;
        PaintStatics(id, g => method(g, this, id));
        isEmpty_ = true;
    }

    void PaintStatics(int id, Func<Graphics, bool> paint)
    {
        var outerContext = Graphics.current_;
        var canvas = Canvas.GetInstance();
        var g = canvas.BeginPaint(graStatics_, id);
        try
        {
            ScaleToDensity(g);
            paint(g);
        }
        finally
        {
            canvas.EndPaint(g, id);
            Graphics.current_ = outerContext;
        }
    }

    /// <summary>Takes out of the kept layer what was marked for it. The rest stays as it is.</summary>
    /// <param name="method">Marks more; may be null.</param>
    public void RenderAlterStatics(RenderMethod method)
    {
        var canvas = Canvas.GetInstance();
        var g = canvas.BeginAlterStaticRender(graStatics_, -1);
        try
        {
            ScaleToDensity(g);
            method?.Invoke(g, this);
        }
        finally
        {
            canvas.EndAlterStaticRender(g, -1);
            isEmpty_ = false;
        }
    }

    /// <summary>Draws what the changing layer gathered so far, for a clip that is about to change.</summary>
    public void Flush()
    {
        if (dispose_)
            return;
        using var sample = Profiler.BeginSample("Offscreen.Flush");
        var manager = graDynamics_.GetMeshManager();
        manager.EndMesh();
        manager.RenderMesh(dynamicTransform_);
        manager.BeginMesh();
    }

    /// <summary>Draws the meshes of both layers, merged by their place in the order of drawing.</summary>
    void DrawMeshes(MeshManager dynamics)
    {
        var depth = graDynamics_.GetCameraDepth();
        if (DepthBits <= 16 && useLowDepthScaling_)
            depth = (int)(lowDepthScaling_ * depth);
        var behind = Matrix4x4.CreateTranslation(0, 0, depth);

        // Kept meshes count from the upper edge, wherever that is in a picture of any size.
        var top = Matrix4x4.CreateTranslation(0, image_.GetHeight(), 0);
        var statics = graStatics_?.GetMeshManagers() ?? [];
        if (slots.Length != statics.Length + 1)
            slots = new Slot[statics.Length + 1];
        slots[0] = new Slot { Manager = dynamics, Placement = behind * dynamicTransform_ };
        for (var i = 0; i < statics.Length; i++)
        {
            var placement = i < staticTransform_.Length ? staticTransform_[i] : staticTransformGen_;
            slots[i + 1] = new Slot { Manager = statics[i], Placement = behind * top * placement };
        }

        lastRenderMaterials_.Clear();
        var layer = int.MinValue;
        while (FindNextSlot() is >= 0 and var next)
        {
            ref var slot = ref slots[next];
            var mesh = slot.NextMesh;
            slot.Next++;
            if (layer != int.MinValue && layer != mesh.Layer)
                Machine.Gpu.Clear(null, depth: true, stencil: false);
            layer = mesh.Layer;
            slot.Manager.RenderMesh(mesh, slot.Placement);
            if (Log.IsLoggingMesh)
                Log.AddLogMesh(mesh);
            MarkUsed(mesh.Material);
            lastRenderMaterials_.Add(mesh.Material);
        }
    }

    /// <summary>
    /// Of equal places the changing layer comes first, as it hides much of the other; but last where shapes mix with what is
    /// behind them.
    /// </summary>
    int FindNextSlot()
    {
        var next = -1;
        for (var i = 0; i < slots.Length; i++)
        {
            if (!slots[i].HasNext)
                continue;
            var mesh = slots[i].NextMesh;
            var before = next < 0 ? 1 : slots[next].NextMesh.Queue - mesh.Queue;
            if (before > 0 || before == 0 && next == 0 && mesh.Material.IsOrdered)
                next = i;
        }
        return next;
    }

    static void MarkUsed(Material material)
    {
        material.NotAccessFrame = 0;
        if (material.GetImage() is { } image)
            image.checkCount_ = Config.checkCount_;
    }

    /// <summary>Texts and balloons go where the changing layer lies.</summary>
    void MoveTasks()
    {
        if (guiSkip_ || dynamicTransform_.IsIdentity)
            return;
        for (var i = 0; i < image_.textRenderTasksNum_; i++)
            Move(ref image_.textRenderTasks_[i].X, ref image_.textRenderTasks_[i].Y);
        for (var i = 0; i < image_.balloonRenderTasksNum_; i++)
            Move(ref image_.balloonRenderTasks_[i].X, ref image_.balloonRenderTasks_[i].Y);

        void Move(ref float x, ref float y)
        {
            var p = Vector3.Transform(new Vector3(x, -y, 0), dynamicTransform_);
            (x, y) = (p.X, -p.Y);
        }
    }
}
