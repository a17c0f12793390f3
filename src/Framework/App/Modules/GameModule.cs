using System.Reflection;
using vanto.nexa.plugin;

namespace vanto.nexa.ui;

/// <summary>A game that is built into the program. Others are never loaded.</summary>
/// <param name="Assembly">Holds its classes, and with them its static state.</param>
public sealed record GameModule(string Name, Assembly Assembly, Func<IApplication> CreateApplication, Func<IContainerPlugin> CreatePlugin = null);
