using Vantoria.Engine.Drawing;

namespace Vantoria.Engine.Ui;

// Drawing data of a widget that is cached between frames.
public abstract partial class Widget
{
    /// <summary>Bits of <see cref="Order"/> that tell the depth.</summary>
    internal const int DepthBits = 27;

    static readonly List<Vector3> filledPlaces = [];
    static readonly List<Vector2> filledUvs = [];
    static readonly List<Color32> filledColors = [];

    readonly WidgetQuads quads = new();

    bool isChanged = true;
    Vector2 offset;
    int drawnVersion, drawnPanelVersion;

    internal bool IsChanged => isChanged;

    internal ReadOnlySpan<Quad> Quads => quads.Items;

    /// <summary>The texture with which it was filled.</summary>
    internal Texture? FilledTexture { get; private set; }

    /// <summary>Index in <see cref="DrawnWidgets"/>'s list; −1 while the widget is not drawn.</summary>
    internal int ListPlace { get; set; } = -1;

    /// <summary>The first of its quads among all.</summary>
    internal int FirstQuad { get; set; }

    internal Panel? DrawnPanel { get; set; }

    internal WidgetSheet? DrawnSheet { get; set; }

    /// <summary>Layer, z and depth as one number that grows from back to front.</summary>
    internal ulong Order { get; private set; }

    internal override void Appear()
    {
        DrawnWidgets.Add(this);
        Texture?.Expect();
    }

    internal override void Vanish()
    {
        DrawnWidgets.Remove(this);
        quads.Release();
        isChanged = true;
    }

    /// <summary>Called once a frame before any widget is filled: the last chance to mark it as changed.</summary>
    internal virtual void BeforeFill(bool moved)
    {
    }

    /// <summary>Adds its quads, relative to its scale and without the pivot.</summary>
    internal virtual void Fill(WidgetQuads quads)
    {
        filledPlaces.Clear();
        filledUvs.Clear();
        filledColors.Clear();
        OnFill(filledPlaces, filledUvs, filledColors);
        var corners = Math.Min(filledPlaces.Count, Math.Min(filledUvs.Count, filledColors.Count));
        for (var i = 0; i + 3 < corners; i += 4)
        {
            ref var quad = ref quads.Add(null);
            for (var corner = 0; corner < 4; corner++)
                quad.Corners[corner] = new(filledPlaces[i + corner], filledUvs[i + corner], filledColors[i + corner]);
        }
    }

    /// <summary>True when it stands, or is seen through its panel, otherwise than it was drawn last.</summary>
    internal bool HasMoved()
    {
        int version = Transform.Version, panelVersion = DrawnPanel is null ? 0 : DrawnPanel.Version;
        if (version == drawnVersion && panelVersion == drawnPanelVersion)
            return false;
        (drawnVersion, drawnPanelVersion) = (version, panelVersion);
        return true;
    }

    /// <summary>True when its place among the others may have changed.</summary>
    internal bool UpdateOrder()
    {
        // Steps of 0.00005 world units; 32 bits hold a hundred thousand of those to both sides.
        var back = (long)Math.Clamp(-Transform.LocalToWorld.M43 * 20000.0, int.MinValue, int.MaxValue) - int.MinValue;
        const int deepest = 1 << DepthBits - 1;
        var depth = Math.Clamp(Depth, -deepest, deepest - 1) + deepest;
        var order = (ulong)Object.Layer << 32 + DepthBits | (ulong)back << DepthBits | (uint)depth;
        if (order == Order)
            return false;
        Order = order;
        return true;
    }

    /// <summary>True when the others must make room, or its textures are others.</summary>
    internal bool Refill()
    {
        var (count, pages, texture) = (quads.Count, quads.Pages, FilledTexture);
        isChanged = false;
        quads.Clear();
        FilledTexture = Texture;
        try
        {
            Fill(quads);
            offset = PivotOffset * RelativeSize;
        }
        catch (Exception e)
        {
            // A game's own widget may fail; the others are drawn all the same.
            quads.Clear();
            Host.Report(e);
        }
        if (quads.Pages == 0 && FilledTexture == null)
            quads.Clear();
        return quads.Count != count || quads.Pages != pages || !ReferenceEquals(FilledTexture, texture);
    }

    /// <summary>Writes its vertices in world space, with the panel's clipping and alpha.</summary>
    internal void Write(Span<WidgetVertex> to)
    {
        if (to.IsEmpty)
            return;
        var place = Transform.LocalToWorld;
        Vector4 x = place.X, y = place.Y, z = place.Z, origin = place.W + offset.X * x + offset.Y * y;
        var view = DrawnPanel is null ? PanelView.Everything : DrawnPanel.View;
        var (clipX, clipY, clipZ, clipOrigin) = (view.Along(x), view.Along(y), view.Along(z), view.At(origin));
        float cover = Additive ? 0 : 1;
        var next = 0;
        foreach (ref readonly var quad in quads.Items)
        {
            var vertices = to.Slice(next, 4);
            next += 4;
            var best = new Vector4(float.NegativeInfinity);
            var alpha = 0;
            for (var i = 0; i < 4; i++)
            {
                ref readonly var corner = ref quad.Corners[i];
                ref var vertex = ref vertices[i];
                var at = corner.Place;
                var clip = clipOrigin + at.X * clipX + at.Y * clipY + at.Z * clipZ;
                best = Vector4.Max(best, clip);
                vertex.Place = (origin + at.X * x + at.Y * y + at.Z * z).AsVector3();
                vertex.Uv = corner.Uv;
                vertex.Color = corner.Color with { A = (byte)(corner.Color.A * view.Alpha + 0.5f) };
                vertex.Clip = clip;
                vertex.Cover = cover;
                vertex.Outline = quad.Outline;
                alpha |= vertex.Color.A;
            }
            // An invisible quad is collapsed, so that it costs no fill rate.
            if (alpha == 0 || Math.Min(Math.Min(best.X, best.Y), Math.Min(best.Z, best.W)) <= 0)
                for (var i = 1; i < 4; i++)
                    vertices[i].Place = vertices[0].Place;
        }
    }
}
