using System.Runtime.CompilerServices;

namespace Vantoria.Engine.Ui;

/// <summary>A corner of a widget's quad, in the widget's own units.</summary>
record struct Corner(Vector3 Place, Vector2 Uv, Color32 Color);

/// <summary>Four corners: right top, right bottom, left bottom, left top.</summary>
[InlineArray(4)]
struct Corners
{
    Corner first;
}

/// <summary>A part of a widget's picture or a letter.</summary>
struct Quad
{
    public Corners Corners;

    /// <summary>Null: a part of the widget's own texture.</summary>
    public GlyphPage? Page;

    /// <summary>Letters are made wider by so many pixels of their field.</summary>
    public float Outline;
}

/// <summary>The quads of a widget; cached until it changes or is disabled.</summary>
sealed class WidgetQuads
{
    // Pools arrays, because lists disable rows out of sight and enable others.
    static readonly Dictionary<int, Stack<Quad[]>> spare = [];

    Quad[] items = [];

    public int Count { get; private set; }

    public ReadOnlySpan<Quad> Items => items.AsSpan(0, Count);

    /// <summary>The same for lists that take the same pages in the same order; 0 without letters.</summary>
    public int Pages { get; private set; }

    public void Clear() => (Count, Pages) = (0, 0);

    public void Release()
    {
        Clear();
        Resize(0);
    }

    public ref Quad Add(GlyphPage? page, float outline = 0)
    {
        if (Count == items.Length)
            // A number with one digit will soon have more.
            Resize(Count switch { 0 when page == null => 1, < 9 => 9, _ => Count * 2 });
        ref var quad = ref items[Count++];
        (quad.Page, quad.Outline) = (page, outline);
        if (page != null)
            Pages = Pages * 31 + page.Number;
        return ref quad;
    }

    void Resize(int size)
    {
        var old = items;
        items = size == 0 ? [] : spare.TryGetValue(size, out var kept) && kept.TryPop(out var used) ? used : new Quad[size];
        old.AsSpan(0, Count).CopyTo(items);
        if (old.Length == 0)
            return;
        if (!spare.TryGetValue(old.Length, out kept))
            spare.Add(old.Length, kept = new());
        kept.Push(old);
    }
}
