namespace vanto.nexa.ui;

/// <summary>
/// A developer's tool: records what the mouse does in every frame, together with the player's records, and plays it
/// again as if it came from the player. The random numbers are the same each time, and nothing is saved meanwhile.
/// </summary>
public static partial class ActionReplay
{
    public enum Modes
    {
        None,
        Record,
        Play,
    }

    /// <summary>The mouse in one frame, in screen pixels from the lower left corner.</summary>
    public sealed class Record
    {
        public readonly float[] scrollDelta_ = new float[2];
        public readonly float[] position_ = new float[3];

        /// <summary>Left and right button.</summary>
        public readonly bool[] button_ = new bool[2], buttonDown_ = new bool[2], buttonUp_ = new bool[2];
        public float wheel_;

        /// <summary>A picture of the screen was taken in this frame.</summary>
        public bool capture_;
    }

    const string RecordKey = "DEVCMD_REPLAY_RECORD";
    const string PlayKey = "DEVCMD_REPLAY_PLAY";
    const string CaptureKey = "DEVCMD_REPLAY_CAPTURE";

    static Modes chosenMode;

    /// <summary>What really goes on: it begins with the first form after the boot.</summary>
    static Modes mode_;
    static bool captureEnable_;

    static readonly List<Record> records_ = [];
    static readonly Queue<Record> replay_ = [];

    /// <summary>An old file has no frames of boot and title: it waits for the game.</summary>
    static readonly Queue<Record> oldReplay_ = [];
    static bool oldVersion_;

    /// <summary>What this run is for. Decided once, at the start.</summary>
    public static Modes Mode => chosenMode;

    /// <summary>The developer's commands replace the player's input.</summary>
    public static bool IsPlaying() => mode_ == Modes.Play;
    public static bool IsRecording() => mode_ == Modes.Record;
    public static bool IsCaptureEnable() => captureEnable_;

    static string Folder => Path.Combine(Machine.DataFolder, "replay");
    static string PlayedFile => Path.Combine(Folder, PreferenceStore.GetString(PlayKey, "") + ".bin");

    public static bool CheckReplayFile() => PreferenceStore.GetString(PlayKey, "") != "" && File.Exists(PlayedFile);

    /// <summary>Reads the developer's wishes, and puts the player's records back if the last replay ended in a crash.</summary>
    public static void Create()
    {
        RestoreRecords();
        chosenMode = !Config.NEXA_EDITOR ? Modes.None
            : PreferenceStore.GetString(RecordKey, "off") == "on" ? Modes.Record
            : CheckReplayFile() ? Modes.Play : Modes.None;
    }

    public static void Init()
    {
        if (chosenMode == Modes.None)
            return;
        JRandom.fix_ = true;
        Config.SHOW_DEBUG = Config.SHOW_FPS = Config.SHOW_MEM = Config.DEBUG = false;
        captureEnable_ = PreferenceStore.GetString(CaptureKey, "off") == "on";
        if (CheckReplayFile())
            Load(File.ReadAllBytes(PlayedFile));
        // An old file may be recorded anew while it plays.
        if (chosenMode == Modes.Record && !oldVersion_)
            replay_.Clear();
    }

    /// <summary>A form became the current one.</summary>
    public static void Start(FormBase form)
    {
        if (!form.GetTypeName().Contains("Boot") && !form.GetTypeName().Contains("Title"))
        {
            while (oldReplay_.TryDequeue(out var record))
                replay_.Enqueue(record);
        }
        mode_ = chosenMode;
    }

    /// <summary>Notes this frame's mouse.</summary>
    public static void Push(bool capture)
    {
        if (oldVersion_ && replay_.TryPeek(out var played))
        {
            records_.Add(played);
            return;
        }
        var input = Machine.Input;
        var record = new Record { wheel_ = RawInput.GetMouseWheel(), capture_ = capture };
        (record.position_[0], record.position_[1], record.scrollDelta_[1]) = (input.MouseX, input.MouseY, input.Wheel);
        for (var i = 0; i < 2; i++)
            (record.button_[i], record.buttonDown_[i], record.buttonUp_[i]) = (input.IsButtonHeld(i), input.ButtonWentDown(i), input.ButtonWentUp(i));
        records_.Add(record);
    }

    /// <returns>The mouse to use in this frame, or null: the live one.</returns>
    public static Record Pop() => replay_.TryDequeue(out var record) ? record : null;

    /// <summary>The file is played to its end, and with it the run.</summary>
    public static bool IsFinished() => replay_.Count == 0 && oldReplay_.Count == 0 && (IsPlaying() || IsRecording() && oldVersion_);

    /// <summary>At the end of the program: keeps what was recorded and gives the player's records back.</summary>
    public static void Restore()
    {
        if (IsRecording())
        {
            Directory.CreateDirectory(Folder);
            File.WriteAllBytes(Path.Combine(Folder, "default.bin"), Save());
            Log.Info("リプレイが記録されました。" + Folder, null);
        }
        if (chosenMode != Modes.None)
        {
            // Each recording is asked for anew.
            PreferenceStore.DeleteKey(RecordKey);
            PreferenceStore.Save();
        }
        RestoreRecords();
        (chosenMode, mode_) = (Modes.None, Modes.None);
    }
}
