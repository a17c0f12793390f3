namespace vanto.nexa.form;

/// <summary>Gets the paths of the saved pictures.</summary>
public delegate void OnCaptureCompleted(string[] files);

// Pictures of the running game in the sizes that stores ask for. The game stands still meanwhile.
partial class FormManagerBase
{
    /// <summary>Frames between two steps: the window and the layout need some to settle.</summary>
    const int CaptureStep = 10;

    sealed class CaptureRun
    {
        public SurfaceBase View;

        /// <summary>"width:height,suffix"; either part may be empty.</summary>
        public string[] Table;
        public OnCaptureCompleted Completed;
        public bool IsTemporary;
        public readonly List<string> Saved = [];

        public int Entry, LastFrame;
        public bool IsShaped;

        // As the player had it.
        public bool WasPaused, WasFullscreen, HadAds;

        public string Suffix => Table[Entry].Split(',', StringSplitOptions.TrimEntries) is [_, var suffix, ..] ? suffix : "";

        /// <summary>0 × 0: the view as it is.</summary>
        public (int Width, int Height) Size =>
            Table[Entry].Split(',')[0].Split(':') is [var width, var height] ? (int.Parse(width), int.Parse(height)) : default;
    }

    /// <summary>A picture of the screen is being taken.</summary>
    public bool capturing_;
    CaptureRun capture_;

    public bool IsCapturing() => capturing_;

    /// <summary>Saves pictures of the screen, one for each entry of the table.</summary>
    /// <param name="captureTables">Null: the sizes that fit the screen.</param>
    public void Capture(SurfaceBase view, string[] captureTables, OnCaptureCompleted method, bool saveToTmpDirectory, bool fullscreen) =>
        IApplication.GetCurrentApp().RequestPermission(Permissions.WRITE_EXTERNAL_STORAGE, null, false, permitted =>
        {
            if (permitted)
                Capture2(view, captureTables, method, saveToTmpDirectory, fullscreen);
            return false;
        });

    public void Capture2(SurfaceBase view, string[] captureTables, OnCaptureCompleted method, bool saveToTmpDirectory, bool fullscreen)
    {
        if (capturing_)
            return;
        var canvas = Canvas.GetInstance();
        capture_ = new CaptureRun
        {
            View = view,
            Table = captureTables ?? GetCaptureTable(),
            Completed = method,
            IsTemporary = saveToTmpDirectory,
            LastFrame = IApplication.TotalFrames,
            WasPaused = pause_,
            WasFullscreen = canvas.IsFullscreen(),
            HadAds = Config.ADMOB_ENABLE,
        };
        SetPause(true);
        if (Config.NEXA_EDITOR)
            Config.ADMOB_ENABLE = false;
        if (fullscreen)
            canvas.Fullscreen(true);
        capturing_ = true;
    }

    static string[] GetCaptureTable() => (VantoPlugin.GetWidth(), VantoPlugin.GetHeight()) switch
    {
        (1280, 720) => ["1280:720,_1280_720_switch"],
        (1920, 1080) => ["1920:1080,_1920_1080_androidLand"],
        _ => Config.LANDSCAPE_GAME ? ["2796:1290,_i67", "2732:2048,_iPro"] : ["1290:2796,_i67", "2048:2732,_iPro"],
    };

    /// <summary>Called behind each paint, while its picture is still in the window.</summary>
    void StepCapture()
    {
        if (capture_ is not { } run || IApplication.TotalFrames - run.LastFrame < CaptureStep)
            return;
        run.LastFrame = IApplication.TotalFrames;
        try
        {
            if (!run.IsShaped)
            {
                if (run.Size is { Width: > 0 } size)
                    Canvas.GetInstance().SetAspectRatio(size.Width, size.Height);
                run.IsShaped = true;
                return;
            }
            TrySaveCapture(run);
            run.IsShaped = false;
            if (++run.Entry < run.Table.Length)
                return;
            EndCapture(run);
            run.Completed?.Invoke([.. run.Saved]);
        }
        catch (Exception e)
        {
            EndCapture(run);
            Log.Info("The screen could not be saved", e);
            VantoPlugin.ShowToast(e.Message, 0);
        }
    }

    /// <summary>One picture that fails doesn't cost the others.</summary>
    static void TrySaveCapture(CaptureRun run)
    {
        try
        {
            SaveCapture(run);
        }
        catch (Exception e)
        {
            Log.Info("A picture of the screen could not be saved", e);
        }
    }

    static void SaveCapture(CaptureRun run)
    {
        using var screen = Snapshot.Take();
        using var picture = run.Size is { Width: > 0 } size ? CutToSize(screen, size.Width, size.Height) : CutToView(screen, run.View);
        var name = $"{{date}}_gm{Config.PID:000}{run.Suffix}.png";
        var isSaved = run.IsTemporary
            ? VantoPlugin.SaveToTmpCaptureDirectory(name, picture.ToPng(), out var path)
            : VantoPlugin.SaveToSd(name, picture.ToPng(), out path);
        if (isSaved)
            run.Saved.Add(path);
    }

    /// <summary>The whole width; what is too high is cut off below, what is missing is black.</summary>
    static Snapshot CutToSize(Snapshot screen, int width, int height) =>
        screen.Scale(width, height, 0, 0, screen.Width, (int)((float)screen.Width * height / width + 0.1f));

    /// <summary>The view alone, one pixel for each unit.</summary>
    static Snapshot CutToView(Snapshot screen, SurfaceBase view)
    {
        var scale = IApplication.GetCurrentApp().GetScaleRatio(false);
        return screen.Scale((int)(view.width_ * 100 / scale + 0.1f), (int)(view.height_ * 100 / scale - 1 + 0.1f),
            view.x_, view.y_, view.width_, view.height_ - 1);
    }

    void EndCapture(CaptureRun run)
    {
        capture_ = null;
        capturing_ = false;
        SetPause(run.WasPaused);
        var canvas = Canvas.GetInstance();
        canvas.SetAspectRatio();
        canvas.Fullscreen(run.WasFullscreen);
        Config.ADMOB_ENABLE = run.HadAds;
    }
}
