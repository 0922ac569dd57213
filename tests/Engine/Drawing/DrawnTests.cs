/*
 * Draws small scenes in a real window and compares pixels with the colours they should have. Look
 * makes a camera, Quad a coloured square and Widget an object that draws itself, and
 * DrawnRun.Frame steps the engine until a picture is there. Several scenes are rows of cells, one
 * unit and Side pixels wide, each read at its middle. Two tests also count draws, to see what is
 * drawn again or made ready ahead. The last ones cover a damaged picture and the shaders of the
 * library.
 */
using DrawMode = Raylib_cs.DrawMode;
using Rlgl = Raylib_cs.Rlgl;

namespace Vantoria.Engine.Tests.Drawing;

public class DrawnTests
{
    /// <summary>
    /// Look puts its cameras at x = Columns / 2, so cell n has its middle at x = n + 0.5 when the
    /// window is Side * Columns wide. More cells than Columns would fall outside the picture.
    /// </summary>
    const int Side = 20, Columns = 17;

    static readonly Color red = new(1, 0, 0), green = new(0, 1, 0), blue = new(0, 0, 1), grey = new(0.5f, 0.5f, 0.5f);

    /// <summary>
    /// xUnit makes a new object of the class for each test, so the count starts at 0.
    /// </summary>
    int cells;

    [Fact]
    public void Each_thing_shows_where_it_should()
    {
        using var run = new DrawnRun(Side * Columns, Side * 2);
        Look(0, ClearMode.Color, layers: 1);
        var expected = new List<(string What, Color Color)>();
        void Cell(string what, Color color, Func<float, object> build)
        {
            build(cells++ + 0.5f);
            expected.Add((what, color));
        }

        Cell("a face whose corners run clockwise", red, x => Quad(x, 5, "Unlit/Texture", red));
        Cell("its back is not seen", grey, x => Quad(x, 5, "Unlit/Texture", red).Turned(0, 180, 0));
        Cell("a mirrored face is still a front", red, x => Quad(x, 5, "Unlit/Texture", red).Scaled(-1, 1));
        Cell("a widget before a model", green, x => (Quad(x, 5, "Unlit/Texture", red), Widget(x, 4)));
        Cell("a widget behind a model", red, x => (Widget(x, 6), Quad(x, 5, "Unlit/Texture", red)));
        // Made nearest first, so drawing in the order of creation would give another colour. Black
        // under half red gives (0.5, 0, 0), and half blue over that (0.25, 0, 0.5).
        Cell("far transparent things come first", new Color(0.25f, 0, 0.5f), x =>
            (Quad(x, 4, "Paper/Layer", blue with { A = 0.5f }, 3000), Quad(x, 5, "Paper/Layer", red with { A = 0.5f }, 3000),
             Quad(x, 6, "Unlit/Texture", Color.Black)));
        Cell("the sorting order goes before the distance", red, x =>
        {
            Quad(x, 5, "Paper/Layer", red, 3000).Get<MeshRenderer>()!.SortingOrder = 1;
            return Quad(x, 4, "Paper/Layer", blue, 3000);
        });
        // The shader doubles the product of both colours: 2 * 0.5 * blue is blue, and in the next
        // cell 2 * 1 * 0.5 is white.
        Cell("half grey is neutral", blue, x => Quad(x, 5, "Sprite/Vertex Colored", grey, texture: blue));
        Cell("white shines twice as bright", Color.White, x => Quad(x, 5, "Sprite/Vertex Colored", Color.White, texture: grey));
        Cell("light is added", new Color(1, 0.5f, 0.5f), x => Quad(x, 5, "Effect/Add", red));
        Cell("a fading thing lies over what is behind it", new Color(0.5f, 0.5f, 0), x =>
            (Widget(x, 6), Quad(x, 5, "Paper/Layer Fade", red with { A = 0.5f }, 2900)));
        // One layer of half red over grey: 0.5 + 0.5 * 0.5 = 0.75. The blue part behind or the
        // second red one would change that, so the parts must write their depth before any of them
        // is blended.
        Cell("a fading figure hides its own inside", new Color(0.75f, 0.25f, 0.25f), x =>
        {
            var figure = new SceneObject().With<ClipPlayer>();
            foreach (var part in (SceneObject[])[Quad(x, 5, "Test/Fading", red), Quad(x, 6, "Test/Fading", blue), Quad(x, 4.9f, "Test/Fading", red)])
                part.Transform.Parent = figure.Object.Child("Part").Transform;
            return figure;
        });
        Cell("a line faces the camera", red, x =>
        {
            var line = new SceneObject().With<LineRenderer>();
            line.SetPoints([new Vector3(x - 0.5f, 0, 5), new Vector3(x + 0.5f, 0, 5)]);
            return line.SharedMaterial = Made("Effect/Blend", red, null);
        });

        // Other cameras: one clears only the depth, one draws by tags.
        Cell("what a later camera sees far away, after a cleared depth", green, x =>
            (Quad(x, 1, "Unlit/Texture", red), Quad(x, 50, "Unlit/Texture", green).On(1)));
        // The depth is cleared in between, so green at 50 is not hidden by red at 1. The colours
        // of the first camera stay.
        Look(1, ClearMode.Depth, layers: 1 << 1);
        Cell("a replacement keeps the object's own look and adds its tint", new Color(0, 0, 1), x =>
            Quad(x, 5, "Paper/Layer", Color.White).On(2));
        Cell("an object without the tag is left out", grey, x => Quad(x, 5, "Test/Untagged", red).On(2));
        Shader.SetGlobalColor("_OverlayCol", new Color(0, 0, 0.5f));
        // Layer 2 is in the mask of this camera alone, so these cells show only what the
        // replacement draws. Test/Untagged would be red if it were drawn with its own shader.
        Look(2, ClearMode.Nothing, layers: 1 << 2).SetReplacement(Shader.Find("Replace/Overlay")!, "RenderType");

        var picture = run.Frame();
        for (var i = 0; i < expected.Count; i++)
        {
            // The row at half the height, the middle of cell i, four bytes a pixel: cell 2 is at
            // (20 * 340 + 50) * 4 = 27400.
            var at = (Side * picture.Width + i * Side + Side / 2) * 4;
            var (what, color) = expected[i];
            for (var k = 0; k < 3; k++)
                Assert.True(Math.Abs(picture.Rgba[at + k] / 255f - new Vector3(color.R, color.G, color.B)[k]) < 0.02f,
                    $"{what}: {picture.Rgba[at]}, {picture.Rgba[at + 1]}, {picture.Rgba[at + 2]}");
        }
    }

    [Fact]
    public void What_a_cover_hid_is_there_as_soon_as_the_cover_goes()
    {
        using var run = new DrawnRun(Side, Side);
        Look(0, ClearMode.Color, layers: 1);
        var cover = Look(1, ClearMode.Depth, layers: 1 << 1);
        Quad(Columns / 2f, 5, "Unlit/Texture", red);
        var sheet = Quad(Columns / 2f, 5, "Unlit/Texture", blue).On(1);

        cover.IsCover = true;
        Assert.Equal([0, 0, 255], Middle());
        cover.IsCover = false;
        sheet.SetActive(false);
        Assert.Equal([255, 0, 0], Middle());

        byte[] Middle() => run.Frame().Rgba.AsSpan((Side / 2 * Side + Side / 2) * 4, 3).ToArray();
    }

    [Fact]
    public void What_shows_behind_a_cover_for_one_frame_is_made_ready_though_no_picture_is_drawn()
    {
        using var run = new DrawnRun(Side, Side);
        Look(0, ClearMode.Color, layers: 1);
        Look(1, ClearMode.Depth, layers: 1 << 1).IsCover = true;
        Quad(Columns / 2f, 5, "Unlit/Texture", blue).On(1);
        run.Frame();

        var things = Enumerable.Range(0, 3).Select(_ => Quad(Columns / 2f, 5, "Unlit/Texture", red)).ToArray();
        foreach (var thing in things)
            thing.SetActive(false);
        var pictures = 0;
        foreach (var thing in things)
        {
            thing.SetActive(true);
            Host.StepFrame();
            thing.SetActive(false);
            // One draw without a picture: the thing just shown is prepared all the same. A step
            // that does draw a picture counts 2.
            Assert.Equal(DrawPhase.HasDrawn ? 2 : 1, Graphics.Draws);
            pictures += DrawPhase.HasDrawn ? 1 : 0;
        }
        // Some come due by the clock, the more so on a busy machine.
        Assert.InRange(pictures, 0, things.Length - 1);
    }

    [Fact]
    public void A_backdrop_is_drawn_again_only_when_it_changes()
    {
        using var run = new DrawnRun(Side * 3, Side);
        var camera = Look(0, ClearMode.Color, layers: 1);
        // Half the height is now 0.5, so the window shows exactly three cells, with x from 7 to
        // 10.
        camera.Size = 0.5f;
        var left = Quad(Columns / 2f - 1, 9, "Paper/Layer", red);
        var middle = Quad(Columns / 2f, 9, "Paper/Layer", red);
        var figure = Quad(Columns / 2f, 5, "Unlit/Texture", green);
        var veil = Quad(Columns / 2f + 1, 8, "Paper/Layer", blue with { A = 0.5f });

        Sees(red, green, new(0.25f, 0.25f, 0.75f));
        Sees(red, green, new(0.25f, 0.25f, 0.75f));
        // Four draws for four quads. In the third picture the three Paper/Layer quads come from a
        // kept backdrop, and only the figure is drawn.
        Assert.Equal(4, Graphics.Draws);
        Sees(red, green, new(0.25f, 0.25f, 0.75f));
        Assert.Equal(1, Graphics.Draws);

        left.Get<MeshRenderer>()!.SharedMaterial!.Color = blue;
        Sees(blue, green, new(0.25f, 0.25f, 0.75f));
        figure.SetActive(false);
        Sees(blue, red, new(0.25f, 0.25f, 0.75f));
        veil.SetActive(false);
        Sees(blue, red, grey);
        // The view moves one cell to the right: middle now shows in the first cell, and left is
        // out of sight.
        camera.Transform.LocalPosition += new Vector3(1, 0, 0);
        Sees(red, grey, grey);
        middle.SetActive(false);
        Sees(grey, grey, grey);

        void Sees(params Color[] colors)
        {
            // Otherwise the last picture would stay.
            figure.Transform.LocalPosition += new Vector3(0, 0, 0.01f);
            Window.NeedsPicture = true;
            var picture = run.Frame();
            for (var i = 0; i < colors.Length; i++)
            {
                var at = (Side / 2 * picture.Width + i * Side + Side / 2) * 4;
                var (r, g, b) = (picture.Rgba[at] / 255f, picture.Rgba[at + 1] / 255f, picture.Rgba[at + 2] / 255f);
                Assert.True(Vector3.Distance(new(r, g, b), new(colors[i].R, colors[i].G, colors[i].B)) < 0.02f, $"{i}: {r}, {g}, {b}");
            }
        }
    }

    [Fact]
    public void Sheets_that_are_opaque_in_parts_cover_what_comes_before_them_and_nothing_else()
    {
        using var run = new DrawnRun(Side * Columns, Side);
        var camera = Look(0, ClearMode.Color, layers: 1);
        camera.Size = 0.5f;
        var expected = new List<(string What, Color Color)>();
        void Cell(string what, Color color, Func<float, object> build)
        {
            build(expected.Count + 0.5f);
            expected.Add((what, color));
        }

        Cell("the later one", blue, x => (Sheet(x, 9, red, 1), Sheet(x, 8, blue, 2)));
        Cell("the later one, though it is farther away", blue, x => (Sheet(x, 8, red, 1), Sheet(x, 9, blue, 2)));
        Cell("both, as the later one fades", new(0.5f, 0, 0.5f), x => (Sheet(x, 9, red, 1), Sheet(x, 8, blue with { A = 0.5f }, 2)));
        Cell("a veil over an opaque one", new(0.5f, 0, 0.5f),
            x => (Sheet(x, 9, red, 1), Quad(x, 8, "Paper/Layer", blue with { A = 0.5f }).Get<MeshRenderer>()!.SortingOrder = 2));
        // The sheets are nearer, yet green is expected: they may hide sheets before them but must
        // leave nothing in the way of what is drawn later.
        Cell("a solid thing behind both", green, x => (Sheet(x, 9, red, 1), Sheet(x, 8, blue, 2), Quad(x, 20, "Unlit/Texture", green)));
        Cell("an effect behind both", green, x => (Sheet(x, 9, red, 1), Quad(x, 20, "Paper/Layer", green, 3000)));

        // Moves, stands, stands in a layer, moves again.
        foreach (var way in (ReadOnlySpan<float>)[0, 0.05f, 0, 0, 0.05f])
        {
            // The steps add up to 0.1 units, or 2 pixels, so the middle of each cell stays on its
            // square, which reaches 8 pixels to each side.
            camera.Transform.LocalPosition += new Vector3(way, 0, 0);
            Window.NeedsPicture = true;
            var picture = run.Frame();
            for (var i = 0; i < expected.Count; i++)
            {
                var at = (Side / 2 * picture.Width + i * Side + Side / 2) * 4;
                var (what, color) = expected[i];
                Assert.True(Vector3.Distance(new Vector3(picture.Rgba[at], picture.Rgba[at + 1], picture.Rgba[at + 2]) / 255,
                    new(color.R, color.G, color.B)) < 0.02f, what);
            }
        }

        static SceneObject Sheet(float x, float z, Color color, int order)
        {
            var sheet = Quad(x, z, "Paper/Layer", color);
            var mesh = sheet.Get<MeshHolder>()!.SharedMesh!;
            // Adds the same triangles as a second part. Besides the order this is what sets a
            // sheet apart from the plain quad of the veil.
            mesh.SetTriangles(mesh.Triangles, 1);
            sheet.Get<MeshRenderer>()!.SortingOrder = order;
            return sheet;
        }
    }

    [Fact]
    public void A_damaged_picture_shows_grey_and_is_named_once()
    {
        using var run = new DrawnRun();
        List<string> lines = [];
        void Keep(string text, string trace, LogKind kind) => lines.Add(text);
        var (file, camera) = (new Picture(64, 64).ToPng(), new SceneObject().With<Camera>());
        (camera.Orthographic, camera.Size) = (true, 0.2f);
        // The file is cut short, but a texture comes back all the same. The damage is reported
        // only when the texture is drawn, by which time it has its name.
        var picture = Texture.FromBytes(file[..60])!;
        picture.Name = "hat";
        Quad(0, 5, "Unlit/Texture", red).Get<MeshRenderer>()!.SharedMaterial!.MainTexture = picture;

        Log.Written += Keep;
        var seen = run.Frame();
        run.Frame();
        // The event is static and would keep the handler and its list alive for later tests.
        Log.Written -= Keep;
        Assert.Equal([128, 128, 128], seen.Rgba.AsSpan((90 * 320 + 160) * 4, 3).ToArray());
        Assert.Single(lines, l => l.Contains("hat"));
    }

    [Fact]
    public void Every_shader_of_the_library_compiles()
    {
        using var run = new DrawnRun();
        // less switches three options together, so each pass is built in eight ways: four numbers
        // of bones, each with both extremes. Compiling needs the window of the run.
        foreach (var shader in Shader.Library)
            foreach (var pass in shader.Variants.SelectMany(v => v.Passes).Where(p => p.Name != "OWN"))
                foreach (var bones in (int[])[0, 1, 2, 4])
                    foreach (var less in (bool[])[false, true])
                        Assert.True(shader.Programs.Get(pass, bones, plain: less, bare: less, whole: less).Works, shader.Name);
    }

    static Camera Look(float depth, ClearMode clear, int layers)
    {
        var camera = new SceneObject("Camera").At(Columns / 2f, 0).With<Camera>();
        (camera.Orthographic, camera.Size, camera.Depth, camera.Clear, camera.Mask) = (true, 1, depth, clear, layers);
        camera.Background = grey;
        return camera;
    }

    /// <summary>
    /// Reaches 0.4 to each side, so a gap stays between cells, and its corners run clockwise as the
    /// camera sees them. Mesh and material are new each time, so a test can recolour one square and
    /// leave the others alone.
    /// </summary>
    static SceneObject Quad(float x, float z, string shader, Color color, int queue = -1, Color? texture = null)
    {
        var o = new SceneObject().At(x, 0, z);
        o.With<MeshHolder>().SharedMesh = new Mesh
        {
            Vertices = [new(-0.4f, -0.4f, 0), new(-0.4f, 0.4f, 0), new(0.4f, 0.4f, 0), new(0.4f, -0.4f, 0)],
            Triangles = [0, 1, 2, 0, 2, 3],
        };
        var material = Made(shader, color, texture);
        material.Queue = queue;
        o.With<MeshRenderer>().SharedMaterial = material;
        return o;
    }

    static Material Made(string shader, Color color, Color? texture)
    {
        var material = new Material(shader switch
        {
            "Test/Untagged" => new Shader(Untagged),
            "Test/Fading" => new Shader(Fading),
            _ => Shader.Find(shader)!,
        }) { Color = color };
        var picture = new Picture(1, 1);
        // Unlit/Texture shows its picture and not Color, so the colour goes into the picture.
        // Other shaders get a white one unless the caller names a colour.
        var c = texture ?? (shader == "Unlit/Texture" ? color : Color.White);
        (picture.Rgba[0], picture.Rgba[1], picture.Rgba[2], picture.Rgba[3]) =
            ((byte)(c.R * 255.5f), (byte)(c.G * 255.5f), (byte)(c.B * 255.5f), 255);
        material.MainTexture = picture.ToTexture();
        return material;
    }

    static Sheet Widget(float x, float z) => new SceneObject().At(x, 0, z).With<Sheet>();

    const string Untagged = """
        //@ name Test/Untagged
        //@ pass MAIN
        #ifdef PIXEL
        vec4 Pixel(Vert v) { return vec4(1, 0, 0, 1); }
        #endif
        """;

    /// <summary>
    /// The first pass writes only depth, so the second blends just the nearest surface, at half
    /// strength.
    /// </summary>
    const string Fading = """
        //@ name Test/Fading
        //@ queue 2900
        //@ color _Color 1 1 1 1
        //@ pass MAIN cull back depth write hidden
        //@ pass MAIN cull back depth read blend alpha
        #ifdef PIXEL
        vec4 Pixel(Vert v) { return vec4(_Color.rgb, .5); }
        #endif
        """;

    /// <summary>A green square with buffers of its own.</summary>
    sealed class Sheet : CustomRenderer
    {
        public override Bounds Bounds => new(Transform.Position, new Vector3(0.4f, 0.4f, 0));

        protected internal override void Draw(in View view)
        {
            // raylib reads matrices the other way round, hence the transpose.
            Rlgl.SetMatrixProjection(Matrix4x4.Transpose(view.ViewProjection));
            // The corners below are world coordinates, and the view is already part of the
            // projection.
            Rlgl.SetMatrixModelView(Matrix4x4.Identity);
            Rlgl.Begin(DrawMode.Quads);
            Rlgl.Color4f(0, 1, 0, 1);
            foreach (var (x, y) in ((int, int)[])[(-1, -1), (1, -1), (1, 1), (-1, 1)])
                Rlgl.Vertex3f(Transform.Position.X + x * 0.4f, y * 0.4f, Transform.Position.Z);
            Rlgl.End();
            // Rlgl only collects corners; they must be drawn now, while these matrices are set.
            Rlgl.DrawRenderBatchActive();
        }
    }
}
