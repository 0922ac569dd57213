namespace Vantoria.Engine.Drawing;

// What lies behind all solid things, as the scenery of a battle or the wall of a room. Where a processor draws it is half of the work, and
// mostly it stands still: so what looks as it did in the last picture is kept in layers.
static unsafe partial class Painter
{
    static readonly StillLayer[] layers = [new(), new()];

    /// <summary>Looks of the backdrop's pieces in the last picture, and of the view that they were in.</summary>
    static readonly List<ulong> lastLooks = [];

    static ulong lastView;

    /// <summary>Draws the backdrop and gives the places of its pieces.</summary>
    static (int From, int To) DrawBackdrop(in DrawList.Shot shot, in View view, int ground)
    {
        var (from, to) = FindBackdrop(shot, view, ground);
        if (from == to)
            return (from, to);

        var used = 0;
        for (var i = from; i < to;)
        {
            var end = i;
            while (end < to && IsStill(shot, end - from, list[end].Look))
                end++;
            if (end > i && used < layers.Length && IsLarge(i, end, ground))
                DrawKept(layers[used++], shot.Look, i, end, view);
            else
                DrawAll(i, end = Math.Max(end, i + 1), view);
            i = end;
        }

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

    static void DrawKept(StillLayer layer, ulong look, int from, int to, in View view)
    {
        for (var i = from; i < to; i++)
            look = ulong.RotateLeft(look, 5) ^ list[i].Look;
        if (!layer.Shows(look))
        {
            layer.Begin(look);
            DrawAll(from, to, view);
            StillLayer.End();
        }
        layer.Draw();
        Forget();
    }

    static void DrawAll(int from, int to, in View view)
    {
        while (from < to)
            from = DrawNext(from, to, view);
        FinishCustom();
    }
}
