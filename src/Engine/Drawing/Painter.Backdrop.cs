using System.Runtime.InteropServices;

namespace Vantoria.Engine.Drawing;

// What lies behind all solid things, as the scenery of a battle or the wall of a room. Where a processor draws it is half of the work, and
// mostly it stands still: so what looks as it did in the last picture is kept in layers.
static unsafe partial class Painter
{
    /// <summary>Between two pieces of the backdrop. All of them lie so far back that everything else is before them.</summary>
    const double DepthStep = 1.0 / (1 << 20);

    static readonly int mainTexture = Shader.PropertyId("_MainTex");

    static readonly StillLayer[] layers = [new(), new()];

    static readonly ShaderPass opaqueState = new() { Cull = Cull.None, Depth = DepthUse.Write };

    /// <summary>Pieces of the backdrop that follow each other, and the layer that keeps them; null: each is drawn anew.</summary>
    static readonly List<(int From, int To, StillLayer? Layer)> stretches = [];

    /// <summary>Looks of the backdrop's pieces in the last picture, and of the view that they were in.</summary>
    static readonly List<ulong> lastLooks = [];

    static ulong lastView;

    /// <summary>Draws the backdrop and gives the places of its pieces.</summary>
    static (int From, int To) DrawBackdrop(in DrawList.Shot shot, in View view, int ground)
    {
        var (from, to) = FindBackdrop(shot, view, ground);
        if (from == to)
            return (from, to);

        stretches.Clear();
        var used = 0;
        for (var i = from; i < to;)
        {
            var end = i;
            while (end < to && IsStill(shot, end - from, list[end].Look))
                end++;
            var layer = end > i && used < layers.Length && IsLarge(i, end, ground) ? layers[used++] : null;
            stretches.Add((i, end = Math.Max(end, i + 1), layer));
            i = end;
        }
        var areOrdered = DrawOpaqueParts();
        foreach (var (first, end, layer) in stretches)
        {
            if (layer != null)
                DrawKept(layer, shot.Look, first, end, view, areOrdered ? first - from : null);
            else
                DrawAll(first, end, view, areOrdered ? first - from : null);
        }
        if (areOrdered)
            glDepthRange(0, 1);

        lastView = shot.Look;
        lastLooks.Clear();
        for (var i = from; i < to; i++)
            lastLooks.Add(list[i].Look);
        return (from, to);
    }

    /// <summary>Painted sheets that come before all solid things, or the floor that fills the view and what lies on it behind them.</summary>
    static (int From, int To) FindBackdrop(in DrawList.Shot shot, in View view, int ground)
    {
        var place = shot.From;
        while (place < shot.SolidTo && list[place].Variant is { } variant && variant.Passes[0].Blend != Blend.None)
            place++;
        if (place > shot.From)
            return (shot.From, place);

        if (ground < shot.SolidTo || ground == shot.To || list[ground].Renderer is not CustomRenderer floor || !floor.Fills(view))
            return default;
        var farthest = float.NegativeInfinity;
        for (var i = shot.From; i < shot.SolidTo; i++)
            farthest = MathF.Max(farthest, shot.Lens.FarthestDistance(list[i].Renderer.RestBounds));
        for (place = ground; place < shot.To && shot.Lens.Distance(list[place].Renderer.Bounds.Center) > farthest;)
            place++;
        return (ground, place);
    }

    static bool IsStill(in DrawList.Shot shot, int place, ulong look) =>
        lastView == shot.Look && place < lastLooks.Count && lastLooks[place] == look;

    /// <summary>A layer costs as much as half a screen of sheets, so it isn't worth it for small widgets.</summary>
    static bool IsLarge(int from, int to, int ground)
    {
        for (var i = from; i < to; i++)
            if (i == ground || list[i].Mesh != null)
                return true;
        return false;
    }

    /// <summary>
    /// Draws what is opaque in sheets, from the nearest back: the driver leaves out the pixels behind, which are half of all. Each piece takes its
    /// place in the order for its depth, so the picture is the same as if all were laid over each other. False when there is nothing of the kind.
    /// </summary>
    static bool DrawOpaqueParts()
    {
        var areAny = false;
        for (var stretch = stretches.Count - 1; stretch >= 0; stretch--)
        {
            var (from, to, layer) = stretches[stretch];
            for (var i = to - 1; i >= from && layer == null; i--)
            {
                ref readonly var item = ref list[i];
                if (!HasOpaquePart(item))
                    continue;
                areAny = true;
                SetDepth(i - stretches[0].From, isOpaque: true);
                Draw(item with { Part = item.Part + 1 }, item.Variant!.Passes[0], opaqueState);
            }
        }
        return areAny;
    }

    /// <summary>A part of a sheet's mesh for which its renderer has no material lies where the picture is opaque.</summary>
    static bool HasOpaquePart(in DrawList.Piece item) =>
        OperatingSystem.IsLinux() && item is { Mesh.PartCount: 2, Part: 0, Figure: 0, Variant.Passes: [{ Blend: Blend.Alpha, Cull: Cull.None }] }
        && item.Renderer.Shown.Length == 1 && ReferenceEquals(item.Shader, item.Material!.Shader) && item.Material.Color.A >= 1;

    /// <summary>
    /// Whether a painted sheet shows its picture as it is. If none of its smaller copies is needed at the present size, the driver isn't asked to
    /// choose between them for each pixel.
    /// </summary>
    static bool IsWholePicture(in DrawList.Piece item, ShaderPass pass)
    {
        if (pass.Blend != Blend.Alpha
            || item is not { Mesh: { } mesh, Form: 0, Material: { Queue: < DrawList.FirstTransparentQueue, MainTexture: { } picture } own })
            return false;
        var isWhole = mesh.IsWhite && own.GetScale(mainTexture) == Vector2.One && own.GetOffset(mainTexture) == Vector2.Zero;
        picture.IsLarge = isWhole && lens.Eye.W == 0 && IsShownLarge(mesh.Packed, list.Matrices(item), new(picture.Width, picture.Height));
        return isWhole;
    }

    /// <summary>By two sides of its first triangle.</summary>
    static bool IsShownLarge(ReadOnlySpan<MeshVertex> corners, ReadOnlySpan<Vector4> matrix, Vector2 size)
    {
        // A little less than the root of 2, at which the next copy would be nearer.
        const float most = 1.4f;
        for (var i = 0; i < 2; i++)
        {
            var way = new Vector4(corners[i + 1].Place - corners[i].Place, 0);
            var length = new Vector3(Vector4.Dot(matrix[0], way), Vector4.Dot(matrix[1], way), Vector4.Dot(matrix[2], way)).Length();
            if (((corners[i + 1].Uv - corners[i].Uv) * size).Length() > most * length / lens.Pixel)
                return false;
        }
        return true;
    }

    /// <summary>Whatever its real depth, a piece lies before those that come earlier, and its opaque part before the rest of it.</summary>
    static void SetDepth(int place, bool isOpaque)
    {
        FinishCustom();
        var depth = 1 - (2 * place + (isOpaque ? 2 : 1)) * DepthStep;
        glDepthRange(depth, depth);
    }

    /// <param name="place">In the backdrop, if that counts for its depth.</param>
    static void DrawKept(StillLayer layer, ulong look, int from, int to, in View view, int? place)
    {
        for (var i = from; i < to; i++)
            look = ulong.RotateLeft(look, 5) ^ list[i].Look;
        if (!layer.Shows(look))
        {
            layer.Begin(look);
            DrawAll(from, to, view, null);
            StillLayer.End();
        }
        if (place is { } depth)
            SetDepth(depth, isOpaque: false);
        layer.Draw(Port);
        Forget();
    }

    /// <inheritdoc cref="DrawKept"/>
    static void DrawAll(int from, int to, in View view, int? place)
    {
        for (var i = from; i < to;)
        {
            if (place is { } depth)
                SetDepth(depth + i - from, isOpaque: false);
            i = DrawNext(i, to, view);
        }
        FinishCustom();
    }

    [LibraryImport("libGL.so.1")]
    private static partial void glDepthRange(double nearest, double farthest);
}
