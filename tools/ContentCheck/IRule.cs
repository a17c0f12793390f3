namespace Larkmoor.ContentCheck;

/// <param name="File">Where to mend it.</param>
public sealed record Fault(string File, int Line, string What);

/// <summary>Something that must hold for the content. A new class in the folder Rules counts by itself.</summary>
public interface IRule
{
    static IRule[] All { get; } = [.. typeof(IRule).Assembly.GetTypes().Where(type => type is { IsClass: true, IsAbstract: false } && type.IsAssignableTo(typeof(IRule))).Select(type => (IRule)Activator.CreateInstance(type)!)];

    IEnumerable<Fault> Check(Content content);
}
