namespace Larkmoor.Host;

/// <summary>A colour with its opacity, each from 0 to 1. The colour is not multiplied by the opacity.</summary>
public readonly record struct Rgba(float R, float G, float B, float A)
{
    public static readonly Rgba White = new(1, 1, 1, 1);
}
