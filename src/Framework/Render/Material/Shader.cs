namespace vanto.nexa.graphics;

/// <summary>A way of drawing that the graphics card knows by its name.</summary>
public sealed class Shader(string name, int renderQueue, DrawState state, DrawState figureState)
{
    public readonly string name = name;

    /// <summary>Place in a batched section: 2000 solid, 2450 cut out, 3000 translucent.</summary>
    public readonly int renderQueue = renderQueue;

    public readonly DrawState State = state;

    /// <summary>The same inside a figure clip; null where clips have no effect.</summary>
    public readonly DrawState FigureState = figureState;
}
