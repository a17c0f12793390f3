namespace vanto.nexa.io;

/// <summary>Files that live as long as the process.</summary>
sealed class HeapStorage : Storage
{
    // Two lists, so that the names stay in the order of their first writing.
    static readonly List<string> heapName_ = [];
    static readonly List<byte[]> heapData_ = [];

    static int Find(string name) => heapName_.IndexOf(Config.ConvertExtension(name));

    public override byte[] Read(string name) => Find(name) is >= 0 and var i ? [.. heapData_[i]] : null;

    public override void Write(string name, byte[] data)
    {
        var i = Find(name);
        if (i < 0)
        {
            i = heapName_.Count;
            heapName_.Add(Config.ConvertExtension(name));
            heapData_.Add(null);
        }
        heapData_[i] = [.. data ?? []];
    }

    public override bool Exists(string name) => Find(name) >= 0;

    public override void Delete(string name)
    {
        var i = Find(name);
        if (i < 0)
            return;
        heapName_.RemoveAt(i);
        heapData_.RemoveAt(i);
    }

    public override int GetSize(string name) => Find(name) is >= 0 and var i ? heapData_[i].Length : -1;
    public override string[] GetFiles() => [.. heapName_];
}
