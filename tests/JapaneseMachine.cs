using System.Runtime.CompilerServices;

namespace Larkmoor.Tests;

static class JapaneseMachine
{
    /// <summary>Texts show as they are written in the code, unless a test asks for another language.</summary>
    [ModuleInitializer]
    internal static void Begin()
    {
        var system = Machine.System;
        Machine.System = new HeadlessSystem { Locale = ("ja", "JP") };
        _ = Language.Get();
        Machine.System = system;
        // Before a test moves the content folder away: texts have the game's letters in all tests.
        _ = Typeface.BuiltIn;
    }
}
