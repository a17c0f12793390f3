/*
 * Checks batched drawing, in which shapes are gathered in meshes by material and sent out later.
 * The constructor switches the mode on, tests draw through G or put shapes straight into the
 * MeshManager, and a flush or RenderMesh produces the calls that Drawing hands over through Take.
 * The later tests cover how depths are counted, when unused meshes are dropped, how materials are
 * shared and how recorded shapes are removed.
 */
using System.Numerics;
using vanto.nexa.graphics;

namespace Larkmoor.Tests.Framework.Render;

public sealed class MeshTest : IDisposable
{
    readonly Drawing drawing = new();
    Graphics G => drawing.G;
    MeshManager Meshes => G.GetMeshManager();

    public MeshTest() => G.BeginGLRender(true);
    public void Dispose() => drawing.Dispose();

    [Fact]
    public void Solid_shapes_join_by_material_and_translucent_ones_keep_their_order()
    {
        // Six solid and soft drawings become five calls together with what follows. Both uses of a
        // and of b join, and the two soft ones join as well. The last soft picture needs a call of
        // its own, because joining it with the earlier ones would put it beneath the translucent
        // rectangle.
        Image a = Drawing.MakeImage(8, 8), b = Drawing.MakeImage(8, 8), soft = Drawing.MakeImage(8, 8, Image.ALPHATYPE_TRANSPARENT);
        foreach (var image in (Image[])[a, b, soft, a, soft, b])
            G.DrawImage(image, 0, 0);
        G.SetColor(255, 255, 255, 100);
        G.FillRect(0, 0, 8, 8);
        G.DrawImage(soft, 0, 0);
        G.FlushGLRender(true);
        Assert.Equal([b.image_, a.image_, soft.image_, null, soft.image_], drawing.Take().Select(c => c.Brush.Texture));
    }

    [Fact]
    public void Each_shape_lies_before_the_last_one_and_none_leaves_the_screen()
    {
        for (var i = 0; i < 20000; i++)
            G.FillRect(0, 0, 8, 8);
        G.FlushGLRender(true);
        // A rectangle has four corners at one depth, so every fourth vertex is enough to stand for
        // it.
        var z = drawing.Take().SelectMany(c => c.Positions).Where((_, i) => i % 4 == 0).Select(p => p.Z).ToArray();
        Assert.Equal(20000, z.Length);
        // Later shapes have a smaller Z and so lie in front. Depth may stop falling only once it
        // has reached 0.
        Assert.All(z.Zip(z.Skip(1)), pair => Assert.True(pair.Second < pair.First || pair.Second == 0));
    }

    [Fact]
    public void A_rectangle_for_the_card_lies_before_the_shape_drawn_last()
    {
        G.FillRect(0, 0, 8, 8);
        var builder = Assert.Single(Meshes.meshList_.Values);
        // The four numbers are left, top, right and bottom, not a width and a height: the corner
        // opposite 1, 9 is 5, 3.
        builder.AddQuad(new RectangleF(1, 9, 5, 3), 0, 0, 1, 1);
        Assert.Equal((8, 4), (builder.GetVertexCount(), builder.GetTriangleCount()));
        // Corners 0 to 3 belong to the rectangle drawn through G, 4 to 7 to the one added here.
        var corners = builder.GetLayer().Current.verticies;
        Assert.Equal((new(1, 9), new(5, 3)), (new Vector2(corners[4].X, corners[4].Y), new Vector2(corners[6].X, corners[6].Y)));
        Assert.True(corners[4].Z < corners[0].Z);
        Assert.Same(builder.ConvertMesh(0), builder.GetMesh(0));
    }

    /// <summary>
    /// The whole range is 1500000. From the middle, 750000 - 0 and 750000 - 750000 are left; from
    /// the back, 1500000 - 1000 = 1499000.
    /// </summary>
    [Theory]
    [InlineData(0, false, 750000)]
    [InlineData(750000, false, 0)]
    [InlineData(1000, true, 1499000)]
    public void A_jump_in_depth_counts_from_the_middle_or_the_back(int depth, bool back, float expected)
    {
        Meshes.SetDepth(depth, back);
        Assert.Equal(expected, Meshes.CurrentDepth);
    }

    [Fact]
    public void An_unused_material_loses_its_meshes_after_100_frames_unless_a_sub_screen_is_open()
    {
        // The current application is global, so it is kept here and put back in the finally block
        // even if an assertion fails.
        var app = IApplication.GetCurrentApp();
        var top = new Screen();
        var forms = new FormManagerBase();
        forms.Push(top);
        IApplication.Init(new App(forms));
        try
        {
            G.FillRect(0, 0, 8, 8);
            void Frames(int count)
            {
                for (var i = 0; i < count; i++)
                {
                    // Begin and end without a shape between them make a frame in which the
                    // material is not used.
                    Meshes.BeginMesh();
                    Meshes.EndMesh();
                }
            }
            // The form on top does not count as a main window yet, so 500 idle frames drop
            // nothing. They do not count later either: once it is main, 99 more frames still keep
            // the mesh and the hundredth drops it.
            Frames(500);
            Assert.Single(Meshes.meshList_);
            top.IsMain = true;
            Frames(99);
            Assert.Single(Meshes.meshList_);
            Frames(1);
            Assert.Empty(Meshes.meshList_);
        }
        finally
        {
            IApplication.Init(app);
        }
    }

    sealed class Screen() : FormBase(1)
    {
        public bool IsMain;
        public override bool CheckMainWindow() => IsMain;
    }

    sealed class App(FormManagerBase forms) : IApplication
    {
        public override FormManagerBase GetFormManager() => forms;
        public override void OnUpdate() { }
        public override void OnDraw() { }
    }

    [Fact]
    public void A_ready_made_shader_gives_one_material_for_each_tint()
    {
        var (materials, image) = (MaterialManager.GetInstance(), Drawing.MakeImage(4, 4));
        // The blend mode is set so that GetMaterial picks a shader that knows about blending; that
        // shader is then handed in ready-made.
        G.SetBlendMode(Graphics.BLEND_COLOR, 255, 0, 0, 128);
        var shader = materials.GetMaterial(G, image, 1, false, -1).GetShader();
        Material Get(float strength) => materials.GetMaterial(shader, image, "_BlendColor", new Rgba(1, 0, 0, 1), "_BlendAlpha", strength);
        // Equal shader, picture, tint and strength must give the very same object, or each call
        // would start a new material and nothing could join.
        Assert.Same(Get(0.5f), Get(0.5f));
        Assert.NotSame(Get(0.5f), Get(0.25f));
        // The strength ends up as the alpha of the mixed colour.
        Assert.Equal(new Rgba(1, 0, 0, 0.25f), Get(0.25f).GetBrush(G).Mix);
    }

    [Fact]
    public void What_a_record_noted_can_be_taken_out_again()
    {
        G.FillRect(0, 0, 10, 10);
        G.BeginMeshRecord();
        G.FillRect(20, 0, 10, 10);
        var record = G.EndMeshRecord();
        G.BeginMeshRecord();
        G.FillRect(40, 0, 10, 10);
        var later = G.EndMeshRecord();
        // The mesh is closed before anything is taken out, so Delete works on finished geometry.
        Meshes.EndMesh();

        record.Delete();
        // Delete only marks the mesh as changed; EndAlterRender has to follow before it is
        // rendered.
        Assert.True(Meshes.AlterStaticMesh);
        Meshes.EndAlterRender();
        Meshes.RenderMesh(Matrix4x4.Identity);
        Assert.Equal([0f, 40f], Lefts());

        // The first removal moved the geometry behind it, and the later record must still find its
        // own rectangle.
        later.Delete();
        Meshes.EndAlterRender();
        Meshes.RenderMesh(Matrix4x4.Identity);
        Assert.Equal([0f], Lefts());

        // Six indices make one rectangle, and the first of each six leads to a left corner.
        IEnumerable<float> Lefts() => Assert.Single(drawing.Take()) is var call ? call.Indices.Chunk(6).Select(quad => call.Positions[quad[0]].X) : null;
    }
}
