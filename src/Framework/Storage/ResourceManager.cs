namespace vanto.nexa.ui;

/// <summary>A loaded resource pack: its pictures, sprite sets and sounds.</summary>
public partial class ResourceManager
{
    public Image[] img;
    public Seb[] seb;
    public SoundBase[] sound;

    public void Dispose()
    {
        img = null;
        seb = null;
    }

    public void Load(System.Reflection.Assembly assembly, string name) { }
    public void DrawSeb(Graphics g, float x, float y, int seb) { }

    /// <summary>Name of the pack's folder, by which atlas pages know its pictures.</summary>
    public string GetFolderName() => null;

    /// <summary>The pack that a record holds.</summary>
    public static JarInflater OpenJarCache(int rsId, int rcId) => new(RecordStore.ReadRecord(rsId, rcId));
    public static void CloseJarCache() { }
}
