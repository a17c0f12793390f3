using System.Globalization;
using System.Text;

namespace vanto.nexa.util;

/// <summary>
/// Titles that were drawn beforehand, with colours, outline and shadow: one picture for each text and language, twice as
/// large as it is shown.
/// </summary>
public static partial class GraphicsFont
{
    /// <summary>Texts that wait for the developer's converter.</summary>
    public static readonly List<Data> taskList_ = [];

    /// <summary>By file name, in the language of their time.</summary>
    static readonly Dictionary<string, Data> renderData_ = [];

    public static string GetFolder() => "graphics_font/" + Language.GetLanguageCode().ToLowerInvariant();

    public static Data Search(string file) => Search(file, 0);

    /// <summary>The picture of that name; null when this language has none.</summary>
    /// <param name="hashCode">Of the text and look that it must show; 0: any.</param>
    public static Data Search(string file, int hashCode)
    {
        if (renderData_.TryGetValue(file, out var known))
        {
            if (known.langCode_ == Language.GetLanguageCode().ToLowerInvariant() && (hashCode == 0 || known.GetHashCode() == hashCode))
                return known;
            known.Dispose();
            renderData_.Remove(file);
        }

        var path = GetFolder() + "/" + file;
        if (!Storage.Exists(Storage.MEDIA_RESOURCE, path + ".png"))
            return null;
        var data = new Data { File = file };
        if (Storage.Exists(Storage.MEDIA_RESOURCE, path + "_hash.txt"))
            data.hashCode_ = int.Parse(Encoding.UTF8.GetString(Storage.Read(Storage.MEDIA_RESOURCE, false, path + "_hash.txt")), CultureInfo.InvariantCulture);
        if (hashCode != 0 && data.hashCode_ != hashCode)
            return null;
        data.image_ = Image.Load(path + ".png", Image.Format.Default, Image.Filter.Default);
        return renderData_[file] = data;
    }

    /// <param name="widthMax">The picture gets smaller to keep to it; -1: no limit.</param>
    /// <returns>False: there is no such picture.</returns>
    public static bool Draw(Graphics g, string file, float x, float y, int widthMax, int anchor)
    {
        if (Search(file)?.image_ is not { } image)
            return false;
        var (width, height) = (image.GetWidth(), image.GetHeight());
        var scale = widthMax != -1 && width * 0.5f > widthMax ? (float)widthMax / width : 0.5f;
        if ((anchor & 0x70) == 0)
            y += (height * 0.5f - scale * height) * 0.5f;
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
        g.BeginLocalCoordination(ref x, ref y);
        var place = Graphics.GetAnchorPosition(0, 0, width, height, anchor);
        g.DrawImage(image, place[0], place[1]);
        g.EndLocalCoordination();
        g.PopMatrix();
        return true;
    }

    /// <summary>Hands a text to the converter. Only where the game is developed.</summary>
    /// <param name="enforce">Also when its picture is there.</param>
    public static void Create(Data data, bool enforce)
    {
        if (!Config.NEXA_EDITOR)
            return;
        if (Search(data.File, data.GetHashCode()) is { } old)
        {
            if (!enforce)
                return;
            old.Dispose();
            renderData_.Remove(data.File);
        }
        if (IApplication.GetCurrentApp().GetScaleRatio(false) != 200)
        {
            Log.Info("[GraphicsFont.Create] 画面の横幅を 480 にしてください。", null);
            return;
        }
        renderData_[data.File] = data;
        taskList_.Add(data);
        if (FormManagerBase.GetInstance() is var forms && forms.GetTopForm() is not GraphicsFontForm)
            forms.Push(new GraphicsFontForm());
    }

    /// <summary>"red,green,blue" or "red,green,blue,opacity", up to 255 each.</summary>
    public static Rgba GetColor(string s) => GetInts(s) switch
    {
        [var r, var g, var b] => new Rgba(r / 255f, g / 255f, b / 255f, 1),
        [var r, var g, var b, var a] => new Rgba(r / 255f, g / 255f, b / 255f, a / 255f),
        _ => default,
    };

    public static int[] GetInts(string s) =>
        string.IsNullOrEmpty(s) ? null : Array.ConvertAll(s.Split(','), number => int.Parse(number, CultureInfo.InvariantCulture));
}
