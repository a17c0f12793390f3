namespace java.util;

/// <summary>Tells which element list a vector holds: two vectors are equal when they share one.</summary>
public interface IVector
{
    ElementList List { get; }
}
