/*
 * Hands each operation to VantoPlugin, with the record's name, unchanged, as the key.
 */
namespace vanto.nexa.io;

/// <summary>Records in the phone's preferences instead of files.</summary>
sealed class PluginStorage : Storage
{
    public override byte[] Read(string name) => VantoPlugin.GetPreference(name);
    public override void Write(string name, byte[] data) => VantoPlugin.PutPreference(name, data);
    public override bool Exists(string name) => GetFiles().Contains(name);
    public override void Delete(string name) => VantoPlugin.RemovePreference(name);
    /// <summary>
    /// Fetches the whole record to measure it; null, for no record, gives -1.
    /// </summary>
    public override int GetSize(string name) => VantoPlugin.GetPreference(name)?.Length ?? -1;
    public override string[] GetFiles() => VantoPlugin.GetPreferenceKeys();
}
