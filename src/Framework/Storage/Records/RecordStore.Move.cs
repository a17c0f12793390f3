namespace vanto.nexa.io;

// Phones changed where they keep records. What is found in the old place moves to the new one, unchanged, unless a newer
// record is there already.
partial class RecordStore
{
    public static void PreferencesToFile()
    {
        if (!usePreference_)
            Move(new PluginStorage(), rootStorage_);
    }

    public static void FileToPreferences()
    {
        if (usePreference_)
            Move(Storage.Open(Storage.MEDIA_RECORDSTORE, true, null), rootStorage_);
    }

    static void Move(Storage from, Storage to)
    {
        foreach (var name in from.GetFiles())
        {
            if (!IsRecordName(name))
                continue;
            try
            {
                if (!to.Exists(name) && from.Read(name) is { Length: > 0 } data)
                    to.Write(name, data);
                from.Delete(name);
            }
            catch (Exception e) when (e is not ThreadEnd)
            {
                // The others still move. This one stays where it is.
                Log.Info(name, e);
            }
        }
    }
}
