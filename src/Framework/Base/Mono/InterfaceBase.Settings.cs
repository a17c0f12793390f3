using System.Globalization;
using System.Reflection;
using System.Text;
using System.Text.RegularExpressions;

namespace vanto.nexa.mono;

partial class InterfaceBase<Interface>
{
    /// <summary>Sets the private fields from the component's text, a "name=value" on each line. A bad line is logged and skipped.</summary>
    public void LoadSerializedObjects()
    {
        try
        {
            if (AssetReader.GetData("SerializedObjects/" + GetType().Name) is not { } data)
                return;
            foreach (var line in Encoding.UTF8.GetString(data).Split('\n'))
                LoadLine(line);
        }
        catch (Exception e)
        {
            Log.Info("SerializedObjects/" + GetType().Name, e);
        }
    }

    void LoadLine(string line)
    {
        try
        {
            if (line.Split('=', 2, StringSplitOptions.TrimEntries) is not [var name, var text])
                throw new FormatException("No \"=\".");
            var field = GetType().GetField(name, BindingFlags.Instance | BindingFlags.NonPublic) ?? throw new MissingFieldException(GetType().Name, name);
            if (ToValue(field.FieldType, text) is { } value)
                field.SetValue(this, value);
        }
        catch (Exception e)
        {
            Log.Info(line, e);
        }
    }

    /// <summary>Null for a type that takes no settings.</summary>
    static object ToValue(Type type, string text)
    {
        const NumberStyles Decimals = NumberStyles.AllowLeadingSign | NumberStyles.AllowDecimalPoint | NumberStyles.AllowThousands;
        if (type == typeof(int))
            return int.Parse(text, CultureInfo.InvariantCulture);
        if (type == typeof(long))
            return long.Parse(text, CultureInfo.InvariantCulture);
        if (type == typeof(float))
            return float.Parse(text, Decimals, CultureInfo.InvariantCulture);
        if (type == typeof(double))
            return double.Parse(text, Decimals, CultureInfo.InvariantCulture);
        if (type == typeof(bool))
            return bool.Parse(text);
        if (type == typeof(string))
            return text;
        if (type == typeof(Rgba))
            return Graphics.ArgbToColor(int.Parse(text, CultureInfo.InvariantCulture));
        if (type == typeof(RectF))
            return ToRect(text);
        if (type == typeof(SceneObject) || type.Namespace == "System.Numerics")
            throw new NotSupportedException("un suppoerted type");
        return null;
    }

    static RectF ToRect(string text)
    {
        const string Number = @"\s*:\s*([0-9.]+)";
        var match = Regex.Match(text, $"x{Number}.*y{Number}.*width{Number}.*height{Number}");
        if (!match.Success)
            throw new FormatException("No rectangle: " + text);
        return new RectF(Part(1), Part(2), Part(3), Part(4));

        float Part(int i) => float.Parse(match.Groups[i].Value, CultureInfo.InvariantCulture);
    }
}
