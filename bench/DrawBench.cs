/*
 * Times how long 3000 sprites take to go into one batched section, and divides that by the time
 * WriteCorners needs to put the same sprites into plain arrays. Run makes the images and the list
 * of sprites once, and both loops read that list. The section stays open from BeginGLRender to
 * EndGLRender, and the drawing is measured in between. FlushGLRender is part of the figures for
 * draw calls and garbage, but not of the time.
 */
using System.Numerics;
using Larkmoor.Host;
using Larkmoor.Host.Headless;
using vanto.nexa.ui;

namespace Larkmoor.Bench;

/// <summary>
/// A steady scene of many sprites in one batched section, compared with a bare loop that writes the same corners: what the
/// drawing context costs on the processor.
/// </summary>
static class DrawBench
{
    const int Sprites = 3000;
    const int Textures = 12;
    const int Size = 16;

    static readonly HeadlessGpu gpu = new();
    static readonly Image[] images = new Image[Textures];
    static readonly (int Image, float X, float Y)[] sprites = new (int, float, float)[Sprites];

    public static void Run()
    {
        Machine.Gpu = gpu;
        // The fixed seed gives the same scene on each run, so that results can be compared.
        var random = new Random(1);
        for (var i = 0; i < Textures; i++)
        {
            images[i] = Image.CreateImage(64, 64, Image.Format.ARGB32, Image.Filter.Point);
            images[i].SetAlphaType(i % 2 == 0 ? Image.ALPHATYPE_OPAQUE : Image.ALPHATYPE_ALPHATEST);
        }
        for (var i = 0; i < Sprites; i++)
            sprites[i] = (random.Next(Textures), random.Next(240), random.Next(280));

        var canvas = Canvas.GetInstance();
        var g = canvas.BeginPaint();
        g.Scale(300);
        g.BeginGLRender(true);

        void Draw()
        {
            g.GetMeshManager().BeginMesh();
            foreach (var (image, x, y) in sprites)
                g.DrawImage(images[image], x, y, image, 0, Size, Size);
        }

        Draw();
        // Read after the sprites are in and before the flush, so the difference is what the flush
        // alone sends.
        var before = gpu.DrawCalls;
        g.FlushGLRender(true);
        var drawCalls = gpu.DrawCalls - before;

        var bare = Measure.Time(WriteCorners);
        var drawn = Measure.Time(Draw);
        var garbage = Measure.Garbage(() =>
        {
            Draw();
            g.FlushGLRender(true);
        });
        g.EndGLRender(true);
        canvas.EndPaint();
        Console.WriteLine($"drawing {Sprites} sprites of {Textures} textures: {drawn / bare:F1} times a bare loop"
            + $" ({drawn:F0} µs, {bare:F0} µs), {drawCalls} draw calls, {garbage} bytes of garbage a frame");
    }

    sealed class Mesh
    {
        /// <summary>
        /// Each mesh has room for all sprites, 12000 corners and 18000 indices, so it can't
        /// overflow even if chance gives every sprite the same texture.
        /// </summary>
        public readonly Vector3[] Positions = new Vector3[Sprites * 4];
        public readonly Vector2[] Texcoords = new Vector2[Sprites * 4];
        public readonly int[] Indices = new int[Sprites * 6];
        public int Vertices, Count;
    }

    static readonly Mesh[] meshes = [.. Enumerable.Range(0, Textures).Select(_ => new Mesh())];

    /// <summary>
    /// Only the counters go back to zero. The arrays are written over, so the loop allocates
    /// nothing.
    /// </summary>
    static void WriteCorners()
    {
        foreach (var mesh in meshes)
            mesh.Vertices = mesh.Count = 0;
        var z = 1500000f;
        foreach (var (image, x, y) in sprites)
        {
            var mesh = meshes[image];
            // Three times as large, with y turned upwards: a sprite at 5, 10 reaches from 15 to 63
            // across and from 690 down to 642.
            var (left, top, right, bottom) = (x * 3, 720 - y * 3, (x + Size) * 3, 720 - (y + Size) * 3);
            const float Step = 1 / 64f;
            var (u0, u1, v0, v1) = (image * Step, (image + Size) * Step, 1 - Size * Step, 1f);
            // Each sprite gets a depth of its own. After 3000 of them z is still about 1,177,500.
            z -= 107.52f;
            var v = mesh.Vertices;
            mesh.Positions[v] = new Vector3(left, top, z);
            mesh.Positions[v + 1] = new Vector3(right, top, z);
            mesh.Positions[v + 2] = new Vector3(right, bottom, z);
            mesh.Positions[v + 3] = new Vector3(left, bottom, z);
            mesh.Texcoords[v] = new Vector2(u0, v1);
            mesh.Texcoords[v + 1] = new Vector2(u1, v1);
            mesh.Texcoords[v + 2] = new Vector2(u1, v0);
            mesh.Texcoords[v + 3] = new Vector2(u0, v0);
            mesh.Vertices = v + 4;
            var i = mesh.Count;
            // Two triangles share the diagonal: with v = 4 they are 4, 5, 6 and 4, 6, 7.
            mesh.Indices[i] = v;
            mesh.Indices[i + 1] = v + 1;
            mesh.Indices[i + 2] = v + 2;
            mesh.Indices[i + 3] = v;
            mesh.Indices[i + 4] = v + 2;
            mesh.Indices[i + 5] = v + 3;
            mesh.Count = i + 6;
        }
    }
}
