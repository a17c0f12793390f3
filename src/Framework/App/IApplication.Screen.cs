namespace vanto.nexa.ui;

// What the rest of the program wants to know about the screen. Pixels are those of the window's framebuffer; ratios are
// percentages.
partial class IApplication
{
    /// <summary>A very wide window is only used in its middle.</summary>
    public static bool screenLimit_;

    static Point mouseCursor_ = Point.Null;
    static bool readyAd_ = true;
    static string platform_;

    /// <summary>NaN: the ratio follows the window.</summary>
    public float fixedScaleRatio_ = float.NaN;

    /// <summary>Share of the screen's pixels that is drawn.</summary>
    public float resolutionScaleRatio_ = 100;
    public float resolutionScaleMax_ = float.NaN;

    bool changeResolution_;
    int changeResolutionWidth_, changeResolutionHeight_;
    float changeResolutionScaleRatio_;

    /// <summary>Repaints still to skip after a change of resolution.</summary>
    int resolutionChangedWait_;

    readonly int[] viewport_ = new int[2];
    string advertisingId_ = "";
    string[] launchArguments_;

    /// <summary>Set by phones whose status bar moves the touches. Never here: windows change their size at the start.</summary>
    public bool TouchOffset { get; set; }
    public bool IsIllegalHiddenStatusBar { get; set; }

    public static int TotalFrames => instance_?.totalFrames_ ?? 0;
    public int GetTotalFrames() => totalFrames_;

    /// <summary>Size of the picture that the game draws for, before it grows to fit the window.</summary>
    public void SetViewport(int width, int height) => (viewportWidth_, viewportHeight_) = (width, height);

    /// <summary>{width, height}. The next call reuses the array.</summary>
    public int[] GetViewport()
    {
        (viewport_[0], viewport_[1]) = (viewportWidth_, viewportHeight_);
        return viewport_;
    }

    public float GetScaleRatio(bool forceAuto) =>
        forceAuto || float.IsNaN(fixedScaleRatio_)
            ? VantoPlugin.GetScaleRatio(240, 240)
            : fixedScaleRatio_ * resolutionScaleRatio_ / 100;

    public void SetScaleRatio(float ratio) => fixedScaleRatio_ = ratio;

    public int GetWidth() => VantoPlugin.GetAppWidth();
    public int GetHeight() => VantoPlugin.GetAppHeight();
    public int GetWidth2() => (int)(GetWidth() * 100 / resolutionScaleRatio_ + 0.01f);
    public int GetHeight2() => (int)(GetHeight() * 100 / resolutionScaleRatio_ + 0.01f);
    public float GetResolutionScaleRatio() => resolutionScaleRatio_;

    /// <summary>Brings the shorter side to the smallest multiple of 240 that is not below its half.</summary>
    public float GetHalfResolutionScaleRatio()
    {
        var side = Math.Min(GetWidth2(), GetHeight2());
        var steps = (side * 100 / 480 + 99) / 100;
        return Math.Min(100f, steps * 240 * 100f / side);
    }

    /// <summary>Asks for fewer pixels to draw. A window that keeps its size ends the request without effect.</summary>
    public void SetResolutionScaleRatio(float scaleRatio)
    {
        if (resolutionScaleMax_ < scaleRatio)
            scaleRatio = resolutionScaleMax_;
        if (scaleRatio == (changeResolution_ ? changeResolutionScaleRatio_ : resolutionScaleRatio_))
            return;
        changeResolutionWidth_ = (int)(VantoPlugin.GetWidth() * 100 / resolutionScaleRatio_ * scaleRatio / 100 + 0.01f);
        changeResolutionHeight_ = (int)(VantoPlugin.GetHeight() * 100 / resolutionScaleRatio_ * scaleRatio / 100 + 0.01f);
        changeResolutionScaleRatio_ = scaleRatio;
        changeResolution_ = true;
        RunOnUiThread(UpdateResolution, true);
    }

    public void UpdateResolution()
    {
        VantoPlugin.UpdateAppSize();
        if (!changeResolution_)
            return;
        changeResolution_ = false;
        if (VantoPlugin.GetWidth() != changeResolutionWidth_ || VantoPlugin.GetHeight() != changeResolutionHeight_)
            return;
        resolutionScaleRatio_ = changeResolutionScaleRatio_;
        DisplayMetrics.Update();
        VantoPlugin.ResetResolution();
        resolutionChangedWait_ = 10;
    }

    /// <summary>Quarter turns of a phone. A window has none and reports 1.</summary>
    public int GetOrientation() => Config.IsDesktop || Config.IsWindowLandscape ? 1 : 0;

    /// <summary>On a phone the way the screen is held. Here -1 is a window, everything else the full screen.</summary>
    public void SetOrientation(int orientation)
    {
        var isFullScreen = orientation >= 0;
        RunOnUiThread(() =>
        {
            if (Machine.Window.IsFullScreen != isFullScreen)
                Machine.Window.IsFullScreen = isFullScreen;
        }, true);
    }

    public bool IsAutoOrientation() => !Machine.Window.IsFullScreen;
    public void ResetOrientation() => SetOrientation(defaultOrientation_);
    public bool IsSide() => Config.IsWindowLandscape;
    public bool GetRotateCheck() => false;
    public void SetRotateCheck(bool check) { }

    public bool IsTablet() => VantoPlugin.IsTablet();
    public int GetSystemBarHeight() => VantoPlugin.GetSystemBarHeight();

    /// <summary>Percent.</summary>
    public int GetBattery() => VantoPlugin.GetBatteryInfo()[1];
    public bool IsBatteryCharging() => VantoPlugin.GetBatteryInfo()[0] == 2;
    public string GetPackageName() => VantoPlugin.GetPackageName();
    public string GetAdvertisingId() => advertisingId_;

    public static string GetProperty(string key) =>
        key is "microedition.platform" or "Platform" ? platform_ ??= VantoPlugin.GetModel() : JSystem.GetProperty(key);

    public bool Focus() => visible_ && isFocus_;
    public bool HasWindowFocus() => isFocus_;
    public bool Visibe() => visible_;
    public bool IsTermination() => termination_;
    public byte[] LoadBytes(string path) => File.ReadAllBytes(path);

    public static void SetReadyAd(bool ready) => readyAd_ = ready;
    public static bool GetReadyAd() => readyAd_;

    // Switches of the editor. Elsewhere their answers are fixed.
    public static bool IsPaintModeEnable() => false;
    public static bool IsMetaKeyEnable() => true;
    public static bool IsTimeSkipEnable() => false;

    public static void SetMouseCursor(Point cursor) => mouseCursor_ = cursor;

    /// <summary>The mouse in screen pixels, the empty point while the player uses something else.</summary>
    public static Point GetMouseCursor() =>
        Config.IsDesktop && Canvas.GetInstance().lastInputDevice_ == Canvas.InputDevices.Mouse ? mouseCursor_ : Point.Null;

    /// <summary>Uses only the middle of a very wide window, or all of it.</summary>
    public static void SetScreenLimit(bool enable)
    {
        screenLimit_ = enable;
        AdjustSurfaces();
    }

    /// <summary>The command line, cut into arguments once.</summary>
    public string[] GetLaunchArguments() => launchArguments_ ??= SplitArguments(VantoPlugin.GetLaunchArguments());

    /// <summary>Blanks part the arguments; quotes keep them together and let an empty one stand.</summary>
    public static string[] SplitArguments(string text)
    {
        var arguments = new List<string>();
        var argument = "";
        var isQuoted = false;

        void Add(bool evenIfBlank)
        {
            if (!evenIfBlank && string.IsNullOrWhiteSpace(argument))
                return;
            arguments.Add(argument);
            argument = "";
        }

        foreach (var c in text ?? "")
        {
            if (c == '"')
            {
                Add(evenIfBlank: isQuoted);
                argument = "";
                isQuoted = !isQuoted;
            }
            else if (!isQuoted && c is ' ' or '\u3000')
                Add(evenIfBlank: false);
            else
                argument += c;
        }
        Add(evenIfBlank: false);
        return [.. arguments];
    }
}
