/*
 * Packs the recorded frames and the files of the record folder into one block of bytes, and
 * unpacks it again. Save writes a version, the frames and then the files. Load fills the queue
 * that Pop empties and swaps the record folder for the one in the replay. RestoreRecords undoes
 * the swap; it runs at the start, at the end and before each new swap. Write and Read must keep
 * the same order of fields.
 */
namespace vanto.nexa.ui;

// A replay carries the records that the game found when it was recorded. While it plays, the player's own ones lie in a
// folder beside them: not even a crash can cost them.
partial class ActionReplay
{
    /// <summary>
    /// Version 0 has no capture flag in its frames; Read asks for it only above 0.
    /// </summary>
    const int Version = 1;

    /// <summary>A larger first number is no version but the number of frames in an old file.</summary>
    const int LastVersion = 10;
    /// <summary>
    /// Bytes in one frame: five floats and the three flags of a single button, 23 in all.
    /// </summary>
    const int OldRecordSize = 5 * 4 + 3;
    /// <summary>
    /// The smallest frame of the newer layouts, 30 bytes as in version 0. Version 1 adds the
    /// capture flag and takes 31, so Check has a lower bound that suits both.
    /// </summary>
    const int RecordSize = 6 * 4 + 6;

    static string RecordFolder => Path.Combine(Machine.DataFolder, "rs");
    /// <summary>
    /// That this folder exists is the only sign that the player's records are set aside.
    /// </summary>
    static string KeptFolder => RecordFolder + ".before-replay";

    public static byte[] Save()
    {
        var stream = new ByteArrayOutputStream();
        StreamUtil.WriteInt(stream, Version);
        StreamUtil.WriteInt(stream, records_.Count);
        foreach (var record in records_)
            Write(stream, record);
        var files = Directory.Exists(RecordFolder) ? Directory.GetFiles(RecordFolder) : [];
        StreamUtil.WriteInt(stream, files.Length);
        foreach (var file in files)
        {
            StreamUtil.WriteString(stream, Path.GetFileName(file));
            StreamUtil.Write(stream, File.ReadAllBytes(file), true);
        }
        return stream.ToByteArray();
    }

    static void Write(OutputStream stream, Record record)
    {
        StreamUtil.WriteFloat(stream, record.scrollDelta_[0]);
        StreamUtil.WriteFloat(stream, record.scrollDelta_[1]);
        foreach (var position in record.position_)
            StreamUtil.WriteFloat(stream, position);
        StreamUtil.WriteFloat(stream, record.wheel_);
        StreamUtil.WriteBoolean(stream, record.capture_);
        for (var i = 0; i < 2; i++)
        {
            StreamUtil.WriteBoolean(stream, record.button_[i]);
            StreamUtil.WriteBoolean(stream, record.buttonDown_[i]);
            StreamUtil.WriteBoolean(stream, record.buttonUp_[i]);
        }
    }

    /// <summary>Reads a replay and lends the game its records.</summary>
    public static void Load(byte[] data)
    {
        replay_.Clear();
        oldReplay_.Clear();
        var stream = new ByteArrayInputStream(data);
        var version = StreamUtil.ReadInt(stream);
        // A first number of 3600 means an old file with 3600 frames, which needs 82800 more bytes
        // to pass Check.
        oldVersion_ = version > LastVersion;
        if (oldVersion_)
        {
            // These frames wait in oldReplay_ until Start sees a form that is neither boot nor
            // title. The old layout carries no files, so the record folder stays as it is.
            for (var count = Check(version, OldRecordSize, stream); count > 0; count--)
                oldReplay_.Enqueue(Read(stream, version, 1));
            return;
        }
        var records = new List<Record>();
        for (var count = Check(StreamUtil.ReadInt(stream), RecordSize, stream); count > 0; count--)
            records.Add(Read(stream, version, 2));
        var files = new List<(string Name, byte[] Data)>();
        for (var count = Check(StreamUtil.ReadInt(stream), 8, stream); count > 0; count--)
            files.Add((CheckName(StreamUtil.ReadString(stream)), StreamUtil.Read(stream, true) ?? []));

        // Only a file that was read to its end touches the records.
        records.ForEach(replay_.Enqueue);
        LendRecords(files);
    }

    /// <summary>
    /// Relies on oldVersion_ being set already, since the version of an old file is really its
    /// frame count. Fields that a layout lacks keep their defaults: no wheel, no capture, right
    /// button up.
    /// </summary>
    static Record Read(InputStream stream, int version, int buttons)
    {
        var record = new Record();
        record.scrollDelta_[0] = StreamUtil.ReadFloat(stream);
        record.scrollDelta_[1] = StreamUtil.ReadFloat(stream);
        for (var i = 0; i < 3; i++)
            record.position_[i] = StreamUtil.ReadFloat(stream);
        if (!oldVersion_)
            record.wheel_ = StreamUtil.ReadFloat(stream);
        if (!oldVersion_ && version > 0)
            record.capture_ = StreamUtil.ReadBoolean(stream);
        for (var i = 0; i < buttons; i++)
        {
            record.button_[i] = StreamUtil.ReadBoolean(stream);
            record.buttonDown_[i] = StreamUtil.ReadBoolean(stream);
            record.buttonUp_[i] = StreamUtil.ReadBoolean(stream);
        }
        return record;
    }

    /// <summary>
    /// Dividing the bytes left avoids the overflow that count * size could cause. With 100 bytes
    /// left and 30 for each entry, 3 pass and 4 throw.
    /// </summary>
    static int Check(int count, int size, InputStream stream) =>
        count >= 0 && count <= stream.Available() / size ? count : throw new InvalidDataException($"Replay: {count} entries don't fit into the file");

    /// <summary>A name must not lead out of the folder.</summary>
    static string CheckName(string name) =>
        name is null or "" or "." or ".." || name.AsSpan().IndexOfAny('/', '\\', ':') != -1
            ? throw new InvalidDataException($"Replay: \"{name}\" is no file name")
            : name;

    static void LendRecords(List<(string Name, byte[] Data)> files)
    {
        // Ends an earlier loan first, because the move below fails when its target exists.
        RestoreRecords();
        // A player without records has no folder yet, and the move needs one.
        Directory.CreateDirectory(RecordFolder);
        Directory.Move(RecordFolder, KeptFolder);
        Directory.CreateDirectory(RecordFolder);
        foreach (var (name, data) in files)
            File.WriteAllBytes(Path.Combine(RecordFolder, name), data);
    }

    static void RestoreRecords()
    {
        // Without this return, the player's own records would be deleted below when nothing had
        // been lent.
        if (!Directory.Exists(KeptFolder))
            return;
        // The folder can be absent if the program stopped between the move and the creation of the
        // new one.
        if (Directory.Exists(RecordFolder))
            Directory.Delete(RecordFolder, true);
        Directory.Move(KeptFolder, RecordFolder);
    }
}
