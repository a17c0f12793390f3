namespace vanto.nexa.ui;

/// <summary>A loaded resource pack: its pictures, sprite sets and sounds.</summary>
public partial class ResourceManager
{
    public Image[] img;
    public Seb[] seb;

    public void Dispose()
    {
        img = null;
        seb = null;
    }

    public void Load(System.Reflection.Assembly assembly, string name) { }
    public void DrawSeb(Graphics g, float x, float y, int seb) { }
    public static void CloseJarCache() { }
}
