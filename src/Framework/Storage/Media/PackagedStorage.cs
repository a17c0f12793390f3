namespace vanto.nexa.io;

/// <summary>The files that ship with the game. Writing and deleting do nothing.</summary>
sealed class PackagedStorage : Storage
{
    public override byte[] Read(string name) => AssetReader.GetData(name);
    public override void Write(string name, byte[] data) { }
    public override bool Exists(string name) => AssetReader.Exist(name);
    public override void Delete(string name) { }
    public override int GetSize(string name) => AssetReader.GetData(name)?.Length ?? -1;
    public override string[] GetFiles() => null;
}
