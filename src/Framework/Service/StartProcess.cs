namespace vanto.nexa.system;

/// <summary>One step of the start, and how much of it is done.</summary>
public class StartProcess
{
    public string Name;
    public int Weight;
    public int TaskIndex, TaskCount;
}
