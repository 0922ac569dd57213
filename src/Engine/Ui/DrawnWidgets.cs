/*
 * Keeps the widgets, their vertices and the runs of quads that share a texture, and draws them
 * sheet by sheet. Update finds panels and changes, refills quads, then either lays out everything
 * or overwrites the changed vertices. Draw and Fill read the runs and vertices that Update left,
 * so it has to come first. Without the software painter a sheet is drawn at once; with it, runs
 * gather in waiting until DrawWaiting paints them. Upload sends the vertex range in changes before
 * the buffers are used.
 */
using System.Runtime.InteropServices;
using Vantoria.Engine.Drawing;
using Vantoria.Engine.Ui.Software;

namespace Vantoria.Engine.Ui;

/// <summary>
/// All widgets that are switched on, in the order in which they are drawn, and their vertices in the same order. Still ones cost a
/// look at two numbers; moved ones are written over; only where the order or a number of quads changed everything is laid out anew.
/// </summary>
static class DrawnWidgets
{
    /// <summary>
    /// The list all is in no useful order; each widget knows its index in it as ListPlace. The
    /// drawing order is in order.
    /// </summary>
    static readonly List<Widget> all = [], changed = [];
    static readonly List<Run> runs = [];

    /// <summary>Those of the present view that may come into one layer.</summary>
    static readonly List<Run> waiting = [];

    static readonly KeptWidgets kept = new();

    static Matrix4x4 waitingView;

    static readonly List<WidgetSheet> sheets = [];

    static DrawPlace[] order = [];
    static WidgetVertex[] vertices = [];
    static WidgetBuffers? buffers;
    static int generation, familyVersion, nodes;

    /// <summary>Vertices that the graphics card doesn't know yet.</summary>
    static (int From, int To) changes = (int.MaxValue, 0);

    static bool isSorted = true, arePanelsKnown = true;

    /// <summary>Changes whenever the widgets look otherwise than before.</summary>
    public static int PictureVersion { get; private set; }

    /// <summary>
    /// DrawnPanel of the new widget is filled in by FindPanels, hence both flags.
    /// </summary>
    public static void Add(Widget widget)
    {
        widget.ListPlace = all.Count;
        all.Add(widget);
        (isSorted, arePanelsKnown) = (false, false);
    }

    public static void Remove(Widget widget)
    {
        // The last widget moves into the gap, which spares shifting the rest: taking B from A, B,
        // C, D leaves A, D, C. ListPlace is set to -1 at the end because the widget may itself be
        // the last.
        var last = all[^1];
        (all[widget.ListPlace], last.ListPlace) = (last, widget.ListPlace);
        all.RemoveAt(all.Count - 1);
        widget.ListPlace = -1;
        isSorted = false;
    }

    public static void PanelsChanged() => arePanelsKnown = false;

    /// <summary>Updates the quads of changed widgets, before drawing but after layout.</summary>
    public static void Update()
    {
        if (!Gpu.IsOpen)
            return;
        if (generation != Gpu.Generation)
        {
            // The buffers are dropped, the whole array counts as not uploaded, and each widget is
            // marked so that its quads are filled again after the glyphs were forgotten.
            generation = Gpu.Generation;
            (buffers, changes) = (null, (0, vertices.Length));
            Glyphs.Forget();
            foreach (var widget in all)
                widget.MarkAsChanged();
        }
        FindPanels();
        FindChanges();
        Glyphs.Draw();
        // A widget that merely moved keeps its quads and skips Refill. The loop goes on after a
        // true result, since LayOut needs the final quads of all widgets.
        foreach (var widget in changed)
            if (widget.IsChanged && widget.Refill())
                isSorted = false;

        // LayOut writes the vertices of each widget, so the changed ones need no extra step then.
        if (!isSorted)
            LayOut();
        else if (changed.Count > 0)
            WriteChanged();
        changed.Clear();
    }

    public static void Draw(in View view, WidgetSheet sheet)
    {
        var its = CollectionsMarshal.AsSpan(runs).Slice(sheet.FirstRun, sheet.Runs);
        if (!SoftwarePainter.IsOn)
        {
            Draw(its, view.ViewProjection);
            return;
        }
        foreach (ref readonly var run in its)
        {
            var corners = vertices.AsSpan(run.FirstQuad * 4, run.Quads * 4);
            if (run.Card == 0)
                continue;
            // When the painter refuses this view or place, drawing what waits clears it for
            // another try.
            while (!SoftwarePainter.TryBegin(corners[0].Place, view.ViewProjection))
                DrawWaiting();
            waitingView = view.ViewProjection;
            // The painter may take just the first part of a run. If it takes 6 of 10 quads from
            // quad 40, 40 to 45 wait and are drawn first, then 46 to 49 go through the buffers,
            // which keeps the order.
            var taken = SoftwarePainter.Add(corners, run.Texture, run.Page);
            if (taken > 0)
                waiting.Add(run with { Quads = taken });
            if (taken == run.Quads)
                continue;
            DrawWaiting();
            Draw([run with { FirstQuad = run.FirstQuad + taken, Quads = run.Quads - taken }], view.ViewProjection);
        }
    }

    /// <summary>Without a graphics card, draws the widgets of the last sheets together.</summary>
    public static void DrawWaiting()
    {
        // The software painter comes first, then the kept picture, then the buffers. Clearing in
        // finally keeps a failed batch from being drawn again.
        try
        {
            if (SoftwarePainter.TryDraw())
                foreach (ref readonly var run in CollectionsMarshal.AsSpan(waiting))
                    Painter.Count(1, run.Quads * 2);
            else if (waiting.Count > 0 && !TryDrawKept())
                Draw(CollectionsMarshal.AsSpan(waiting), waitingView);
        }
        finally
        {
            SoftwarePainter.Clear();
            waiting.Clear();
        }
    }

    static bool TryDrawKept()
    {
        // Needed before kept.TryDraw, which gets the buffers. If this method returns false, the
        // Upload in Draw finds nothing left to send.
        Upload();
        return SoftwarePainter.IsInFront
            && kept.TryDraw(SoftwarePainter.Quads, CollectionsMarshal.AsSpan(waiting), vertices, buffers!, waitingView, Painter.Port);
    }

    static void Draw(ReadOnlySpan<Run> its, in Matrix4x4 viewProjection)
    {
        Upload();
        buffers!.Begin(viewProjection);
        foreach (ref readonly var run in its)
            if (run.Card is not 0 and var card)
                buffers.Draw(card, run.Page != null, run.FirstQuad, run.Quads);
        buffers.End();
    }

    static void Upload()
    {
        // The range is half open, and From at or above To means that nothing is to be sent.
        if (changes.From < changes.To)
            (buffers ??= new()).Upload(vertices, changes.From, changes.To);
        changes = (int.MaxValue, 0);
    }

    /// <summary>Whether an opaque widget of the sheet covers the whole view.</summary>
    public static bool Fill(in View view, WidgetSheet sheet)
    {
        foreach (ref readonly var run in CollectionsMarshal.AsSpan(runs).Slice(sheet.FirstRun, sheet.Runs))
        {
            // Glyph runs have no texture and so never count. One quad must cover the view by
            // itself.
            if (run.Texture is not { IsOpaque: true, IsDestroyed: false })
                continue;
            for (var quad = run.FirstQuad; quad < run.FirstQuad + run.Quads; quad++)
                if (Fills(vertices.AsSpan(quad * 4, 4), view.ViewProjection))
                    return true;
        }
        return false;
    }

    /// <summary>Whether each corner lies outside the view.</summary>
    static bool Fills(ReadOnlySpan<WidgetVertex> corners, in Matrix4x4 view)
    {
        // Far less than half a pixel.
        const float Rounding = 0.0001f;
        // In the order of the corners, the direction in which each must lie outside. In clip space
        // the view reaches from -W to W, so with W = 1 a second corner at (1.2, -1.1) becomes
        // (1.2, 1.1) and passes. A mirrored quad fails.
        ReadOnlySpan<Vector2> sides = [new(1, 1), new(1, -1), new(-1, -1), new(-1, 1)];
        for (var i = 0; i < sides.Length; i++)
        {
            ref readonly var corner = ref corners[i];
            var at = Vector4.Transform(corner.Place, view);
            var (clip, beyond) = (corner.Clip, at.AsVector2() * sides[i]);
            if (at.W <= 0 || corner.Color.A < 255 || corner.Cover < 1 || Math.Min(Math.Min(clip.X, clip.Y), Math.Min(clip.Z, clip.W)) < 1
                || Math.Min(beyond.X, beyond.Y) < at.W - Rounding)
                return false;
        }
        return true;
    }

    static void FindPanels()
    {
        // SettleAll runs in either case; the lookup of each widget's panel and the new sorting are
        // done just when the tree or the set of widgets may differ.
        var familiesChanged = !arePanelsKnown || familyVersion != Transform.FamilyVersion;
        Panel.SettleAll(familiesChanged);
        if (!familiesChanged)
            return;
        (arePanelsKnown, familyVersion, isSorted) = (true, Transform.FamilyVersion, false);
        foreach (var widget in all)
            widget.DrawnPanel = widget.Panel;
    }

    static void FindChanges()
    {
        // By index: a widget's own code may switch others on or off here.
        for (var i = 0; i < all.Count; i++)
        {
            var widget = all[i];
            // IsChanged is read after BeforeFill, so that a mark set there still counts in this
            // update. Widgets added meanwhile are reached too, as the count is read anew each
            // round.
            var moved = widget.HasMoved();
            widget.BeforeFill(moved);
            if (widget.UpdateOrder())
                isSorted = false;
            if (moved || widget.IsChanged)
                changed.Add(widget);
        }
    }

    static void WriteChanged()
    {
        PictureVersion++;
        int from = int.MaxValue, to = 0;
        foreach (var widget in changed)
        {
            // FirstQuad still holds from the last LayOut, because no number of quads has changed
            // since. First quad 10 with 3 quads means vertices 40 to 51.
            int first = widget.FirstQuad * 4, count = widget.Quads.Length * 4;
            if (count == 0)
                continue;
            widget.Write(vertices.AsSpan(first, count));
            widget.DrawnSheet!.MarkAsChanged();
            (from, to) = (Math.Min(from, first), Math.Max(to, first + count));
        }
        // Joined with what earlier updates left, as an upload waits for the next drawing. The
        // single range may also include unchanged vertices between two widgets.
        if (from < to)
            changes = (Math.Min(from, changes.From), Math.Max(to, changes.To));
    }

    static void LayOut()
    {
        isSorted = true;
        PictureVersion++;
        Sort();
        runs.Clear();
        int quads = 0, used = 0;
        WidgetSheet? sheet = null;
        foreach (ref readonly var place in order.AsSpan(0, all.Count))
        {
            var widget = place.Widget;
            widget.FirstQuad = quads;
            if (widget.Quads.IsEmpty)
                continue;
            // A widget that the current sheet doesn't hold starts the next sheet, even if an
            // earlier one would hold it; going back would break the drawing order.
            if (sheet is null || !sheet.Holds(widget))
            {
                sheet = SheetAt(used++);
                sheet.Begin(widget, runs.Count);
            }
            widget.DrawnSheet = sheet;
            foreach (ref readonly var quad in widget.Quads)
                AddQuad(sheet, quads++, quad.Page, widget.FilledTexture);
        }
        // Sheets left over from a larger layout are switched off and stay in the list for later
        // use.
        for (var i = used; i < sheets.Count; i++)
            sheets[i].Enabled = false;

        // The size is known only after the first pass, so vertices are written in a second one.
        // The old content needn't be copied, as each widget writes its own again.
        if (vertices.Length < quads * 4)
            vertices = new WidgetVertex[Math.Max(quads * 4, vertices.Length * 2)];
        foreach (ref readonly var place in order.AsSpan(0, all.Count))
            place.Widget.Write(vertices.AsSpan(place.Widget.FirstQuad * 4, place.Widget.Quads.Length * 4));
        // This replaces the earlier range instead of joining it, since it covers all vertices in
        // use.
        changes = (0, quads * 4);
    }

    static void AddQuad(WidgetSheet sheet, int quad, GlyphPage? page, Texture? texture)
    {
        // A glyph quad is drawn from its page; keeping the widget's texture would split runs for
        // nothing.
        if (page != null)
            texture = null;
        // Runs must be 0 for a sheet just begun. Otherwise its first quad could extend the
        // previous sheet's run and fall outside its own slice.
        if (sheet.Runs > 0)
        {
            // By reference, because Run is a struct and counting up a copy would be lost.
            ref var last = ref CollectionsMarshal.AsSpan(runs)[^1];
            if (ReferenceEquals(last.Page, page) && ReferenceEquals(last.Texture, texture))
            {
                last.Quads++;
                return;
            }
        }
        runs.Add(new() { Page = page, Texture = texture, FirstQuad = quad, Quads = 1 });
        sheet.Runs++;
    }

    static WidgetSheet SheetAt(int place)
    {
        if (place == sheets.Count)
            sheets.Add(WidgetSheet.Make());
        else if (sheets[place] == null)
            sheets[place] = WidgetSheet.Make();
        return sheets[place];
    }

    static void Sort()
    {
        // Numbers go to a parent before its children, so at equal Order children are drawn over
        // it. A with children B and C, and D below B, gives A 0, B 1, D 2, C 3.
        nodes = 0;
        foreach (var root in Scene.Roots)
            Number(root);
        if (order.Length < all.Count)
            order = new DrawPlace[Math.Max(all.Count, order.Length * 2)];
        for (var i = 0; i < all.Count; i++)
            order[i] = new(all[i].Order, all[i].Transform.TreePlace, all[i].Age, all[i]);
        order.AsSpan(0, all.Count).Sort();
        // Nothing is kept alive by a place that is not used.
        order.AsSpan(all.Count).Clear();
    }

    static void Number(Transform node)
    {
        // Everything below a switched-off node is skipped too and keeps its old TreePlace.
        if (!node.Object.ActiveSelf)
            return;
        node.TreePlace = nodes++;
        foreach (var child in node)
            Number(child);
    }

    /// <summary>Neighbours of one texture, drawn with one call.</summary>
    internal struct Run
    {
        /// <summary>
        /// One of Page and Texture must be set, since Card falls back to Texture when there is no
        /// page.
        /// </summary>
        public GlyphPage? Page;
        public Texture? Texture;
        public int FirstQuad, Quads;

        /// <summary>0: the texture was destroyed since, as with the bundle that it came from.</summary>
        public readonly uint Card => Page?.Card ?? Texture!.Card;
    }

    readonly record struct DrawPlace(ulong Order, int TreePlace, int Age, Widget Widget) : IComparable<DrawPlace>
    {
        /// <summary>
        /// Age decides between widgets on the same node. The sort is not stable, so without it
        /// their order could change from one layout to the next.
        /// </summary>
        public int CompareTo(DrawPlace other) =>
            Order != other.Order ? Order.CompareTo(other.Order)
            : TreePlace != other.TreePlace ? TreePlace.CompareTo(other.TreePlace)
            : Age.CompareTo(other.Age);
    }
}
