/*
 * Keeps one triangle mesh in OpenGL buffers: positions, texture coordinates, optional colours and
 * indices. The constructor ties the buffers to a vertex array, Set replaces their whole contents,
 * and Draw draws a range of the indices. Set must come before the first Draw.
 */
using System.Numerics;
using Silk.NET.OpenGL;

namespace Larkmoor.Host.Sdl;

sealed unsafe class GlMesh : IMesh
{
    public const uint PositionAttribute = 0, TexcoordAttribute = 1, ColorAttribute = 2;

    readonly GL gl;
    readonly uint array, positionBuffer, texcoordBuffer, colorBuffer, indexBuffer;

    public GlMesh(GL gl)
    {
        this.gl = gl;
        array = gl.GenVertexArray();
        gl.BindVertexArray(array);
        positionBuffer = CreateBuffer(PositionAttribute, 3);
        texcoordBuffer = CreateBuffer(TexcoordAttribute, 2);
        colorBuffer = CreateBuffer(ColorAttribute, 4);
        gl.EnableVertexAttribArray(PositionAttribute);
        gl.EnableVertexAttribArray(TexcoordAttribute);
        indexBuffer = gl.GenBuffer();
        // The vertex array remembers this binding, so it must be bound at this point.
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, indexBuffer);
    }

    uint CreateBuffer(uint attribute, int floats)
    {
        var buffer = gl.GenBuffer();
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, buffer);
        // Takes its data from the buffer bound just before; stride 0 means tightly packed.
        gl.VertexAttribPointer(attribute, floats, VertexAttribPointerType.Float, false, 0, null);
        return buffer;
    }

    public void Set(ReadOnlySpan<Vector3> positions, ReadOnlySpan<Vector2> texcoords, ReadOnlySpan<Rgba> colors, ReadOnlySpan<int> indices)
    {
        // Comes first, or the index buffer and the colour switch would land in another mesh's
        // array.
        gl.BindVertexArray(array);
        Fill(BufferTargetARB.ArrayBuffer, positionBuffer, positions);
        Fill(BufferTargetARB.ArrayBuffer, texcoordBuffer, texcoords);
        // Without colours the shader gets the constant white that GlDevice set.
        if (colors.IsEmpty)
            gl.DisableVertexAttribArray(ColorAttribute);
        else
        {
            Fill(BufferTargetARB.ArrayBuffer, colorBuffer, colors);
            gl.EnableVertexAttribArray(ColorAttribute);
        }
        Fill(BufferTargetARB.ElementArrayBuffer, indexBuffer, indices);
    }

    void Fill<T>(BufferTargetARB target, uint buffer, ReadOnlySpan<T> data) where T : unmanaged
    {
        gl.BindBuffer(target, buffer);
        gl.BufferData(target, data, BufferUsageARB.StreamDraw);
    }

    public void Draw(int first, int count)
    {
        gl.BindVertexArray(array);
        // OpenGL wants the start in bytes: first = 6 becomes 24.
        gl.DrawElements(PrimitiveType.Triangles, (uint)count, DrawElementsType.UnsignedInt, (void*)(first * sizeof(int)));
    }

    public void Dispose()
    {
        gl.DeleteVertexArray(array);
        gl.DeleteBuffers([positionBuffer, texcoordBuffer, colorBuffer, indexBuffer]);
    }
}
