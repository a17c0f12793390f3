namespace vanto.nexa.util;

// Objects that refer to others can only be linked once all are read. They leave their last step here.
partial class StreamUtil
{
    public delegate void FinalDeserialize();

    static readonly Stack<List<FinalDeserialize>> finalDeserializeStack_ = new();
    static List<FinalDeserialize> finalDeserializer_ = [];

    public static void ClearFinalDeserialize() => finalDeserializer_.Clear();
    public static void AddFinalDeserialize(FinalDeserialize method) => finalDeserializer_.Add(method);

    public static void ExecuteFinalDeserialize()
    {
        // By index: a step may add further ones.
        for (var i = 0; i < finalDeserializer_.Count; i++)
            finalDeserializer_[i]();
        finalDeserializer_.Clear();
    }

    /// <summary>Puts the present steps aside, for data that is loaded in the middle of other data.</summary>
    public static void PushFinalDeserialize()
    {
        finalDeserializeStack_.Push(finalDeserializer_);
        finalDeserializer_ = [];
    }

    /// <summary>Runs the steps since the push, and brings back those from before it.</summary>
    public static void PopFinalDeserialize()
    {
        if (finalDeserializeStack_.Count == 0)
            return;
        ExecuteFinalDeserialize();
        finalDeserializer_ = finalDeserializeStack_.Pop();
    }
}
