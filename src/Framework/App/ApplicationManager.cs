using System.Reflection;

namespace vanto.nexa.ui;

/// <summary>Lets one program hold several games, one of which runs.</summary>
public static partial class ApplicationManager
{
    /// <summary>The first class of the module that derives from the given one, null when there is none.</summary>
    internal static Type FindType(Assembly module, Type baseType) =>
        module.GetTypes().FirstOrDefault(t => !t.IsAbstract && baseType.IsAssignableFrom(t) && t != baseType);
}
