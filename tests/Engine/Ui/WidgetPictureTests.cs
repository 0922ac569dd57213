/*
 * Draws scenes in a real window and judges the frames in four ways: against stored pictures, by
 * comparing the software painter with the driver, by reading the colour in the middle of five
 * columns, and by counting draws. Tests open a DrawnRun first, then build a ListScreen or a Stack,
 * and call Frame to see what a change did. SoftwarePainter.IsPreferred is static, so whoever sets
 * it puts it back to null before the next step relies on it.
 */
using Vantoria.Engine.Tests.Drawing;
using Vantoria.Engine.Ui.Software;

namespace Vantoria.Engine.Tests.Ui;

public class WidgetPictureTests
{
    [Theory]
    [InlineData("List.png", true, false)]
    [InlineData("Dialog.png", false, true)]
    public void A_whole_screen_looks_as_it_should(string name, bool japanese, bool dialog)
    {
        using var window = new DrawnRun(1280, 720);
        var screen = new ListScreen(japanese);
        window.Frame();
        // Scrolled after it was drawn: moved widgets are updated in place.
        screen.Rows.Transform.LocalPosition = new(0, 228, 0);
        if (dialog)
            screen.OpenDialog();

        StoredPicture.Compare(window.Frame(), name);
    }

    [Theory]
    [InlineData(1280, 720)]
    [InlineData(1200, 960)]    // Higher than the screen has room for, so that the window is resized at once.
    public void Without_a_graphics_card_widgets_look_as_with_one(int width, int height)
    {
        using var window = new DrawnRun(width, height);
        var screen = new ListScreen(japanese: true);
        var art = WidgetArt.Paint();
        var turned = screen.Root.Object.Child("Turned").At(-420, 40, -5);
        turned.Transform.LocalRotation = Maths.AngleAxis(23, Vector3.UnitZ);
        // The negative sizes mirror the stars, one upside down and one sideways. Together they
        // cover opaque, see-through and additive mixing on edges that do not follow the pixels.
        Add(turned, 0, 0, 200, -150, Color.White);
        Add(turned, 60, 40, -120, 120, new(1, 0.5f, 1, 0.7f));
        Add(turned, -60, -80, 150, 150, new(0.4f, 0.4f, 0.1f, 0.5f)).Additive = true;
        screen.Root.Object.Child("Rolled").At(-100, 0, -5).Scaled(150, 150).On(8).With<RolledSprite>(s => (s.Atlas, s.SpriteName) = (art, "star"));
        turned.Child("Text").At(0, 100).Scaled(60, 60).On(8).With<Label>(l =>
            (l.Text, l.Depth, l.Effect, l.EffectColor, l.EffectSize) = ("斜め Aslant", 5, TextEffect.Outline, new(0.5f, 0, 0), 0.1f));
        SoftwarePainter.IsPreferred = true;
        // This frame lets a window that was too high take its real size; the next one is compared.
        window.Frame();
        var own = window.Frame();

        SoftwarePainter.IsPreferred = false;
        // Far too little to be seen, but a change to a widget before the driver draws.
        screen.BackButton.Transform.LocalPosition += new Vector3(0, 0, 0.001f);
        var driver = window.Frame();
        SoftwarePainter.IsPreferred = null;
        // The two painters may round edges differently, so a small difference is allowed.
        Assert.InRange(StoredPicture.Difference(own, driver.Rgba), 0, 0.02f);

        Sprite Add(SceneObject parent, float x, float y, float width, float height, Color color) =>
            parent.Child("Star").At(x, y).Scaled(width, height).On(8)
                .With<Sprite>(s => (s.Atlas, s.SpriteName, s.Color, s.Depth) = (art, "star", color, 4));
    }

    [Fact]
    public void Z_goes_before_depth_and_depth_before_the_tree()
    {
        using var window = new DrawnRun(1280, 720);
        var stack = new Stack();

        // Each column has two boxes at one place; the one that must be seen is green.
        stack.Box(0, Stack.Green, z: -1);
        // Depth 5 does not help the red box: the green one is nearer by z.
        stack.Box(0, Stack.Red, depth: 5);
        stack.Box(1, Stack.Green, depth: 1);
        stack.Box(1, Stack.Red);
        stack.Box(2, Stack.Red);
        // Same z and depth, so the later sibling covers the earlier.
        stack.Box(2, Stack.Green);
        // A model between two boxes.
        stack.Model(3, Stack.Green, z: -10);
        // Depth ranks widgets among themselves. Even 9 does not lift this box over a model that is
        // nearer.
        stack.Box(3, Stack.Red, depth: 9);
        stack.Model(4, Stack.Red, z: -10);
        stack.Box(4, Stack.Green, z: -20);
        Assert.Equal("ggggg", stack.Seen(window.Frame()));

        // The same boxes in another order, after they were drawn.
        stack.Boxes(0)[1].Transform.LocalPosition += new Vector3(0, 0, -2);
        stack.Boxes(1)[1].Depth = 2;
        // 99 is past the last sibling, so the red box becomes the last and covers the green. In
        // the columns before, z -2 beats -1 and depth 2 beats 1.
        stack.Boxes(2)[0].Transform.Index = 99;
        Assert.Equal("rrrgg", stack.Seen(window.Frame()));
    }

    [Fact]
    public void Panels_clip_fade_and_hide_their_widgets()
    {
        using var window = new DrawnRun(1280, 720);
        var stack = new Stack();
        // Cut on the x axis only, each panel around the middle of the column beside its box.
        stack.Panel(0, p => (p.Clipping, p.ClipRange) = (Clipping.Hard, new(Stack.Width, 0, Stack.Width, 0)));
        // A size of 0 leaves that axis uncut. The first panel shows x 50 to 150 beside a box that
        // ends at 50; this one shows -50 to 50, the box itself.
        stack.Panel(1, p => (p.Clipping, p.ClipRange) = (Clipping.Soft, new(0, 0, Stack.Width, 0)));
        stack.Panel(2, p => p.Enabled = false);
        stack.Panel(3, p => p.Alpha = 0);
        // The inner panel shows its box, the outer one does not.
        var outer = stack.Panel(4, p => (p.Clipping, p.ClipRange) = (Clipping.Hard, new(0, 500, 0, 50)));
        var inner = outer.Object.Child("Inner").On(Stack.Layer).With<Panel>(p => (p.Clipping, p.ClipRange) = (Clipping.Hard, new(0, 0, 100, 100)));
        // The box keeps its local place of 0 and so sits in the middle of the inner panel, inside
        // its range.
        stack.Boxes(4)[0].Transform.SetParent(inner.Transform, keepWorld: false);
        Assert.Equal(" g   ", stack.Seen(window.Frame()));
        Assert.False(inner.Shows(inner.Transform.Position));

        // The search has to find the panel that was switched off too, or column 2 would stay
        // empty.
        foreach (var panel in Objects.All<Panel>())
            (panel.Enabled, panel.Alpha, panel.Clipping) = (true, 1, Clipping.None);
        Assert.Equal("ggggg", stack.Seen(window.Frame()));
        Assert.True(inner.Shows(inner.Transform.Position));
    }

    [Theory]
    [InlineData(5000, 1f, 0)]
    [InlineData(5000, 0.5f, 1)]
    [InlineData(300, 1f, 1)]
    public void Behind_a_floor_that_fills_the_screen_nothing_is_drawn(float height, float alpha, int behind)
    {
        using var window = new DrawnRun(1280, 720);
        var stack = new Stack();
        stack.Box(0, Stack.Red);
        stack.Box(1, Stack.Red, z: -2);
        stack.Floor(height, alpha, z: -1);

        Assert.Equal('r', stack.Seen(window.Frame())[1]);
        // The floor and the box before it make two draws. The box behind adds a third when the
        // floor is see-through or too low to hide it.
        Assert.Equal(2 + behind, Graphics.Draws);
    }

    [Fact]
    public void A_wall_is_kept_while_a_figure_moves_before_it()
    {
        using var window = new DrawnRun(1280, 720);
        var stack = new Stack();
        stack.Floor(5000, 1, z: 100);
        var figure = stack.Model(1, Stack.Red, z: 0);
        for (var i = 0; i < 3; i++)
        {
            figure.Transform.LocalPosition += Vector3.UnitX;
            Assert.Equal('r', stack.Seen(window.Frame())[1]);
        }
        // Counts the last frame: the figure is drawn, the wall comes from what was kept.
        Assert.Equal(1, Graphics.Draws);
    }

    [Fact]
    public void A_wall_hides_painted_sheets_behind_it()
    {
        using var window = new DrawnRun(1280, 720);
        var stack = new Stack();
        stack.Floor(5000, 1, z: 100);
        stack.Model(0, Stack.Green, z: 200, "Effect/Blend");
        stack.Model(1, Stack.Red, z: 0);
        // The wall's grey reads as nothing, so a sheet shining through in column 0 would show up
        // as g.
        Assert.Equal(" r   ", stack.Seen(window.Frame()));
    }

    [Fact]
    public void A_wall_is_still_there_after_a_resize()
    {
        using var window = new DrawnRun(1280, 720);
        var stack = new Stack();
        stack.Floor(5000, 1, z: 1);
        stack.Box(1, Stack.Red);
        window.Frame();
        Raylib_cs.Raylib.SetWindowSize(960, 540);
        // The window has its new size in the frame after this one.
        window.Frame();
        for (var i = 0; i < 3; i++)
        {
            stack.Boxes(1)[0].Transform.LocalPosition += Vector3.UnitX;
            // The top left pixel must be the wall's grey of 100. The moving box never reaches it,
            // so it shows whether the wall was kept at the new size.
            Assert.Equal(100, window.Frame().Rgba[0]);
        }
    }

    [Fact]
    public void Widgets_that_are_kept_show_each_change_at_once()
    {
        using var window = new DrawnRun(640, 360);
        var stack = new Stack();
        stack.Floor(400, 0.5f, z: 1);
        for (var column = 0; column < 5; column++)
            stack.Box(column, Stack.Green, depth: 1);
        stack.Box(2, Stack.Red);
        Widget Box(int column) => stack.Boxes(column)[0];
        // Made second and hidden by its lower depth. Moving it up by 60 must not show it in the
        // middle; back at 0 with depth 2 it covers the green.
        var below = stack.Boxes(2)[1];

        (Action Change, string Seen)[] steps =
        [
            (() => Box(0).Color = Stack.Red, "rgggg"),
            (() => Box(1).Object.SetActive(false), "r ggg"),
            (() => below.Transform.LocalPosition += new Vector3(5, 60, 0), "r ggg"),
            (() => (below.Transform.LocalPosition, below.Depth) = (new(5, 0, 0), 2), "r rgg"),
            (() => Box(1).Object.SetActive(true), "rgrgg"),
            (() => Box(3).Alpha = 0, "rgr g"),
            (Resize, "rgr g"),
        ];
        foreach (var (change, seen) in steps)
        {
            // The picture has to settle first. With no draws left, the next frame can show the
            // step only if the change itself is noticed.
            for (var i = 0; i < 15; i++)
                window.Frame();
            Assert.Equal(0, Graphics.Draws);
            change();
            var own = window.Frame();
            Assert.Equal(seen, stack.Seen(own));

            // The same scene drawn by the driver is the measure for the updated picture, which may
            // have left old pixels outside the middles that Seen reads.
            SoftwarePainter.IsPreferred = false;
            var driver = window.Frame();
            SoftwarePainter.IsPreferred = null;
            Assert.InRange(StoredPicture.Difference(own, driver.Rgba), 0, 0.005f);
        }

        void Resize()
        {
            Raylib_cs.Raylib.SetWindowSize(700, 500);
            // The window has its new size in the frame after this one.
            window.Frame();
        }
    }

    [Fact]
    public void A_still_screen_makes_no_garbage()
    {
        using var window = new DrawnRun(1280, 720);
        _ = new ListScreen(japanese: true);
        // Lets buffers and caches fill up before counting. StepFrame is used because window.Frame
        // hands back a picture.
        for (var i = 0; i < 40; i++)
            Host.StepFrame();

        var picture = DrawnWidgets.PictureVersion;
        var before = GC.GetAllocatedBytesForCurrentThread();
        for (var i = 0; i < 10; i++)
            Host.StepFrame();

        // The counter is read before Assert.Equal runs, so garbage of the assertion itself is not
        // in it.
        Assert.Equal(0, GC.GetAllocatedBytesForCurrentThread() - before);
        // An equal version shows that the widgets were not painted again either.
        Assert.Equal(picture, DrawnWidgets.PictureVersion);
    }

    /// <summary>Its picture is turned within it.</summary>
    sealed class RolledSprite : Sprite
    {
        protected override void OnFill(List<Vector3> verts, List<Vector2> uvs, List<Color32> cols)
        {
            base.OnFill(verts, uvs, cols);
            // Corners a b c d get the picture's b c d a, a quarter turn while the shape stays. The
            // first entry is taken as this sprite's own, so the list must be empty before.
            uvs.Add(uvs[0]);
            uvs.RemoveAt(0);
        }
    }

    /// <summary>Five columns of boxes in one place each.</summary>
    sealed class Stack
    {
        public const int Layer = 8, Width = 100;
        public static readonly Color Red = new(1, 0, 0), Green = new(0, 1, 0);

        /// <summary>
        /// A white pixel, so that a box shows exactly its own colour.
        /// </summary>
        readonly Atlas art = new() { Texture = Texture.White, SpriteList = { new() { Name = "white", Outer = new(0, 0, 1, 1) } } };
        readonly List<Widget>[] columns = [[], [], [], [], []];
        readonly UiRoot root = new SceneObject("Root").With<UiRoot>();

        /// <summary>
        /// The black background makes Seen read a blank where nothing is drawn.
        /// </summary>
        public Stack() => new SceneObject("Camera").At(0, 0, -100).With<Camera>(c =>
            (c.Orthographic, c.Size, c.Far, c.Clear, c.Background) = (true, 1, 200, ClearMode.Color, new(0, 0, 0)));

        public List<Widget> Boxes(int column) => columns[column];

        public void Box(int column, Color color, float z = 0, int depth = 0) => Box(root.Object, column, column, color, z, depth);

        public void Floor(float height, float alpha, float z)
        {
            var picture = new Picture(8, 8);
            // Every byte is 100, below the 200 that Seen asks for, so a floor reads as a blank.
            // JPEG keeps no alpha, so the texture comes back opaque and can count as a wall.
            picture.Rgba.AsSpan().Fill(100);
            var floor = new Atlas
            {
                Texture = Texture.FromBytes(picture.ToJpeg())!,
                SpriteList = { new() { Name = "floor", Outer = new(0, 0, 8, 8) } },
            };
            root.Object.Child("Floor").At(0, 0, z).Scaled(5000, height).On(Layer)
                .With<Sprite>(s => (s.Atlas, s.SpriteName, s.Alpha) = (floor, "floor", alpha));
        }

        public Panel Panel(int column, Action<Panel> set)
        {
            var panel = root.Object.Child("Panel").At(X(column), 0).With<Panel>();
            // Place 2 has x 0, so the box sits in the middle of its panel, though it is listed
            // under the panel's column.
            Box(panel.Object, column, 2, Green, 0, 0);
            set(panel);
            return panel;
        }

        public SceneObject Model(int column, Color color, float z, string shader = "Unlit/Texture")
        {
            // The mesh reaches from -1 to 1, so half the width as scale makes it as large as a
            // box.
            var model = root.Object.Child("Model").At(X(column), 0, z).Scaled(Width / 2, Width / 2).On(Layer);
            var mesh = new Mesh
            {
                Vertices = [new(-1, -1, 0), new(-1, 1, 0), new(1, 1, 0), new(1, -1, 0)],
                Uv = new Vector2[4],
                Triangles = [0, 1, 2, 0, 2, 3],
            };
            var picture = new Picture(1, 1);
            (picture.Rgba[0], picture.Rgba[1], picture.Rgba[3]) = ((byte)(color.R * 255), (byte)(color.G * 255), 255);
            // As of figures, so that no movement leaves the box.
            model.With<SkinnedMeshRenderer>(skin => (skin.SharedMesh, skin.SharedMaterials, skin.LocalBounds) =
                (mesh, [new(Shader.Find(shader)!) { MainTexture = picture.ToTexture() }], new(Vector3.Zero, new(3))));
            return model;
        }

        /// <summary>Colour in the middle of each column: green, red, or nothing.</summary>
        public string Seen(Picture picture) => string.Concat(columns.Select((_, i) =>
        {
            // Turns the column's design units into pixels from the middle of the picture, then
            // takes the middle row at four bytes a pixel. Red is asked first, so a pixel bright in
            // both reads as r.
            int x = (int)(picture.Width / 2 + X(i) * picture.Height / root.ManualHeight), at = (picture.Height / 2 * picture.Width + x) * 4;
            return picture.Rgba[at] > 200 ? 'r' : picture.Rgba[at + 1] > 200 ? 'g' : ' ';
        }));

        /// <summary>
        /// Adding in order of creation is what makes Boxes(column)[0] the first box made there,
        /// whatever covers it later.
        /// </summary>
        void Box(SceneObject parent, int column, int place, Color color, float z, int depth) => columns[column].Add(
            parent.Child("Box").At(X(place), 0, z).Scaled(Width, Width).On(Layer).With<Sprite>(s =>
                (s.Atlas, s.SpriteName, s.Color, s.Depth) = (art, "white", color, depth)));

        /// <summary>
        /// Gives -400, -200, 0, 200 and 400: boxes 100 wide with gaps of 100, so neighbours do not
        /// touch.
        /// </summary>
        static float X(int column) => (column - 2) * 2 * Width;
    }
}
