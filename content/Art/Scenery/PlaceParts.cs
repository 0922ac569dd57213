namespace Vantoria.Content.Art.Scenery;

/// <summary>Adds painted layers to the world. Right on the canvas is +z in the world.</summary>
internal sealed class PlaceParts(string area, Landscape landscape)
{
    const string SheetShader = "Paper/Layer";

    /// <summary>Render queue after the figures and before the effects.</summary>
    const int BeforeFigures = 2950;

    /// <summary>A sorting order after those of all layers.</summary>
    const int BeforeSheets = 20;

    /// <summary>Points: they end out of sight.</summary>
    const float RopeLength = 2200;

    /// <summary>Units that an upright screen shows below the sheets, at most.</summary>
    const float Below = 12;

    /// <summary>Squares of 12 points that an opaque rectangle has at least: smaller ones cost what they save.</summary>
    const int LeastOpaque = 16;

    /// <summary>Widths of the boards, in points.</summary>
    public static readonly float[] BoardWidths = [160, 210, 260];

    readonly (Sheet Sheet, Mesh Mesh, Material Material)[] sheets = [.. landscape.Sheets.Select((sheet, i) =>
    {
        var name = $"{area} {sheet.Depth}{i}";
        return (sheet, MeshOf(sheet.Canvas, name, sheet.HiddenUpTo, sheet.Depth == Depth.Ground),
            MaterialOf(sheet.Canvas, name, sheet.Depth == Depth.Leaves ? BeforeFigures : -1));
    })];

    readonly (Mesh Mesh, Material Material)[] boards = [.. BoardWidths.Select(width =>
    {
        var canvas = landscape.Board.PaintBoard(width);
        return (MeshOf(canvas, $"{area} Board{width}"), MaterialOf(canvas, $"{area} Board{width}"));
    })];

    readonly (Mesh Mesh, Material Material) crate = Crate(area, landscape.Board.PaintCrate());

    readonly Dictionary<string, (Mesh Mesh, Material Material)> painted = [];

    /// <summary>The same pictures in another light.</summary>
    readonly Dictionary<string, Material> lit = [];

    readonly Mesh ropeMesh = MakeRope(area + " Rope");
    readonly Material rope = MaterialOf(landscape.Board.PaintRope(), area + " Rope", repeats: true);

    /// <summary>Adds the lighting and all layers, each long enough for the camera's way.</summary>
    /// <param name="stops">Number of positions at which the camera stops.</param>
    /// <param name="distance">Distance between two stops.</param>
    public void AddBackground(SceneObject o, int stops, float distance)
    {
        const float wide = Landscape.Width / Landscape.Points;
        var (light, shade, rim) = landscape.Light;
        o.With<PlaceLight>(l => (l.Light, l.Shade, l.Rim) = (Kit.Rgb(light), Kit.Rgb(shade), Kit.Rgb(rim)));
        for (var order = 0; order < sheets.Length; order++)
        {
            var (sheet, mesh, material) = sheets[order];
            var depth = sheet.Depth;
            // Leaves are nearer to the eye than the fight, the rest lies behind it.
            var x = depth == Depth.Leaves ? 6 : -2 - (sheets.Length - order);
            // Sheets of the same depth drift together.
            var layer = o.Transform.Find(depth.ToString())?.Object ?? o.Child(depth.ToString()).At(x, 0, 0);
            // Leaves frame each stop, everything else goes on without a gap.
            var step = depth == Depth.Leaves ? distance * (1 - depth.Follow()) : wide;
            // The camera looks a little behind the last wall.
            var behind = depth == Depth.Leaves ? 0 : Qor2DCameraController.BehindWall;
            var times = 1 + (int)MathF.Ceiling((distance * (stops - 1) + behind) * (1 - depth.Follow()) / step - .01f);
            // Also to the left, because a long pull shows the area behind the party.
            for (var i = depth is Depth.Ground or Depth.Near or Depth.Landmark ? -1 : 0; i < times; i++)
            {
                var part = layer.Child("Part").At(x - layer.Transform.LocalPosition.X, 0, i * step).Scaled(1, 1, i % 2 == 0 ? 1 : -1);
                AddPicture(part, mesh, material, order);
                if (sheet.Hangs)
                    part.With<HangsFromAbove>(hanging => hanging.top = sheet.Canvas.Top / Landscape.Points);
            }
        }
    }

    /// <summary>Something to stand on; its upper edge is at the object's place.</summary>
    /// <param name="size">Number of its width.</param>
    /// <param name="degrees">Above 0 it rises to the right.</param>
    public SceneObject AddBoard(SceneObject o, int size, float z, float y, float degrees = 0)
    {
        var board = o.Child("Board").At(0, y, z);
        var plank = board.Child("Plank").Turned(-degrees, 0, 0);
        AddPicture(plank.Child("Picture").At(-1, 0, 0), boards[size].Mesh, boards[size].Material, BeforeSheets + 1);
        var (up, along) = MathF.SinCos(degrees * MathF.PI / 180);
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
        {
            var end = side * BoardLook.RopeAt(BoardWidths[size]) / Landscape.Points;
            AddPicture(board.Child("Rope").At(-1.1f, up * end, along * end), ropeMesh, rope, BeforeSheets);
        }
        return plank;
    }

    /// <summary>A crate that stands on its place.</summary>
    public SceneObject AddCrate(SceneObject o, float z, float y)
    {
        var place = o.Child("Crate").At(0, y, z);
        AddPicture(place.Child("Picture").At(-1, 0, 0), crate.Mesh, crate.Material, BeforeSheets + 1);
        return place;
    }

    /// <summary>Something that only one kind of place has. It is painted once, however often it stands there.</summary>
    /// <param name="inFront">Above 0 it covers the figures, and parts with a lower number.</param>
    public void AddPainted(SceneObject o, string name, Func<Canvas> paint, int inFront = 0)
    {
        if (!painted.TryGetValue(name, out var picture))
        {
            var canvas = paint();
            painted.Add(name,
                picture = (MeshOf(canvas, $"{area} {name}"), MaterialOf(canvas, $"{area} {name}", inFront > 0 ? BeforeFigures + inFront : -1)));
        }
        AddPicture(o, picture.Mesh, picture.Material, BeforeSheets + inFront - 1);
    }

    public static bool IsSheet(Material material) => material.Shader.Name == SheetShader;

    public Material At(string hour, Color light, Material day)
    {
        var name = $"{day.Name} {hour}";
        if (!lit.TryGetValue(name, out var material))
            lit.Add(name, material = new(day) { Name = name, Color = light });
        return material;
    }

    static (Mesh, Material) Crate(string area, Canvas canvas) => (MeshOf(canvas, area + " Crate"), MaterialOf(canvas, area + " Crate"));

    static void AddPicture(SceneObject o, Mesh mesh, Material material, int order)
    {
        o.With<MeshHolder>(holder => holder.SharedMesh = mesh);
        o.With<MeshRenderer>(renderer => (renderer.SharedMaterials, renderer.SortingOrder) = ([material], order));
    }

    internal static Material MaterialOf(Canvas canvas, string name, int queue = -1, bool repeats = false)
    {
        var picture = canvas.ToPicture();
        var isOpaque = true;
        for (var i = 3; i < picture.Rgba.Length && isOpaque; i += 4)
            isOpaque = picture.Rgba[i] == 255;
        // Without anything transparent in it a picture packs much smaller.
        var texture = Texture.FromBytes(isOpaque ? picture.ToJpeg(90) : picture.ToPng())!;
        (texture.Name, texture.Wrap) = (name, repeats ? WrapMode2D.Repeat : WrapMode2D.Clamp);
        return new(Shader.Find(SheetShader)!) { Name = name, MainTexture = texture, Queue = queue };
    }

    /// <summary>
    /// Only the parts that can be seen and in which something is painted: hidden and clear pixels cost as much as others. For upright screens
    /// the ground goes on below its last row of pixels.
    /// </summary>
    static Mesh MeshOf(Canvas canvas, string name, float hiddenUpTo = float.NegativeInfinity, bool isGround = false)
    {
        var quads = new QuadMesh();
        var side = Math.Max(8, (int)(24 * canvas.Density));
        // What is painted over the same width in row after row becomes one quad: a processor fills that in less time than strips.
        Dictionary<(int Left, int Right), int> tops = [];
        var y = 0;
        for (; y < canvas.Height && canvas.Top - y / canvas.Density > hiddenUpTo; y += side)
        {
            var runs = PaintedRuns(y);
            End(runs);
            foreach (var run in runs)
                tops.TryAdd(run, y);
        }
        End([]);
        AddOpaqueParts(canvas, Math.Min(y, canvas.Height), quads);
        if (isGround)
        {
            float bottom = canvas.Bottom / Landscape.Points, row = .5f / canvas.Height;
            float left = canvas.Left / Landscape.Points, width = canvas.Width / canvas.Density / Landscape.Points;
            quads.Add(new(left, bottom - Below), new(left + width, bottom), new(0, row), new(1, row));
        }
        return quads.ToMesh(name);

        List<(int, int)> PaintedRuns(int y)
        {
            List<(int, int)> runs = [];
            var from = -1;
            for (var x = 0; x < canvas.Width + side; x += side)
            {
                var isPainted = x < canvas.Width && canvas.IsPainted(x, y, side, side);
                if (isPainted && from < 0)
                    from = x;
                if (isPainted || from < 0)
                    continue;
                runs.Add((from, Math.Min(x, canvas.Width)));
                from = -1;
            }
            return runs;
        }

        // Adds what doesn't go on in the present row.
        void End(List<(int, int)> goOn)
        {
            foreach (var (run, top) in tops)
                if (!goOn.Contains(run) && tops.Remove(run))
                    Add(run.Left, top, run.Right, Math.Min(y, canvas.Height));
        }

        void Add(int left, int top, int right, int bottom)
        {
            var (from, to, uvFrom, uvTo) = PlaceOf(canvas, left, top, right, bottom);
            quads.Add(from, to, uvFrom, uvTo);
        }
    }

    static (Vector2 From, Vector2 To, Vector2 UvFrom, Vector2 UvTo) PlaceOf(Canvas canvas, int left, int top, int right, int bottom)
    {
        var pixel = 1 / canvas.Density / Landscape.Points;
        float x = canvas.Left / Landscape.Points, y = canvas.Top / Landscape.Points, w = canvas.Width, h = canvas.Height;
        return (new(x + left * pixel, y - bottom * pixel), new(x + right * pixel, y - top * pixel), new(left / w, 1 - bottom / h),
            new(right / w, 1 - top / h));
    }

    /// <summary>A few large rectangles in which nothing shines through: where a processor draws, it leaves out what lies behind them.</summary>
    static void AddOpaqueParts(Canvas canvas, int height, QuadMesh quads)
    {
        var side = Math.Max(4, (int)(12 * canvas.Density));
        int columns = canvas.Width / side, rows = height / side;
        var isOpen = new bool[rows, columns];
        Parallel.For(0, rows, row =>
        {
            for (var column = 0; column < columns; column++)
                isOpen[row, column] = canvas.IsOpaque(column * side, row * side, side, side);
        });
        while (true)
        {
            var best = (Cells: LeastOpaque - 1, Left: 0, Top: 0, Right: 0, Bottom: 0);
            for (var top = 0; top < rows; top++)
            {
                var isFree = Enumerable.Repeat(true, columns).ToArray();
                for (var row = top; row < rows; row++)
                    for (int column = 0, from = 0; column < columns; column++)
                    {
                        isFree[column] &= isOpen[row, column];
                        if (!isFree[column])
                            from = column + 1;
                        else if ((column + 1 - from) * (row + 1 - top) is var cells && cells > best.Cells)
                            best = (cells, from, top, column + 1, row + 1);
                    }
            }
            if (best.Cells < LeastOpaque)
                return;
            for (var row = best.Top; row < best.Bottom; row++)
                for (var column = best.Left; column < best.Right; column++)
                    isOpen[row, column] = false;
            var (start, end, uvStart, uvEnd) = PlaceOf(canvas, best.Left * side, best.Top * side, best.Right * side, best.Bottom * side);
            quads.AddOpaque(start, end, uvStart, uvEnd);
        }
    }

    static Mesh MakeRope(string name)
    {
        const float half = 8 / Landscape.Points;
        var quads = new QuadMesh();
        quads.Add(new(-half, 0), new(half, RopeLength / Landscape.Points), default, new(1, RopeLength / BoardLook.Link));
        return quads.ToMesh(name);
    }
}
