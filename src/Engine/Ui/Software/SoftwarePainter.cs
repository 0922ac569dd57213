using System.Runtime.Intrinsics.X86;
using Raylib_cs;
using Vantoria.Engine.Drawing;

namespace Vantoria.Engine.Ui.Software;

/// <summary>
/// Draws widgets where there is no graphics card. Its driver treats each pixel as if the picture lay askew in space, and fills also what later
/// widgets hide; here that takes a fraction of the time. Widgets that are drawn one after the other come into one layer, which the driver lays over
/// the picture.
/// </summary>
static class SoftwarePainter
{
    /// <summary>Two borders that should meet but for rounding do: they lie on parts of a pixel.</summary>
    const float Grid = 256;

    /// <summary>Pixels by which a side may rise, or come nearer, and still count as level.</summary>
    const float Level = 0.01f, LevelDepth = 0.0001f;

    /// <summary>Before everything that has a depth.</summary>
    const float Front = -1;

    static readonly SoftwareSheet sheet = new();
    static readonly List<(Texture? Texture, GlyphPage? Page)> pictures = [];
    static readonly SoftwareLayer layer = new();

    static Port port;

    /// <summary>Where the window ends: a camera's part of it may reach far beyond.</summary>
    static int right, high;

    static float depth;
    static Matrix4x4 toPixel;

    /// <summary>Null: it draws where it is quicker than the driver; true: all that it can; false: nothing, as with a graphics card.</summary>
    public static bool? IsPreferred { get; set; }

    /// <summary>What was added since the last call of <see cref="Clear"/>, as far as it lies in the window.</summary>
    public static ReadOnlySpan<SoftwareQuad> Quads => sheet.Quads;

    /// <summary>Nothing can hide what was added.</summary>
    public static bool IsInFront => depth == Front;

    /// <summary>Whether it draws into the present target.</summary>
    public static bool IsOn => IsPreferred != false && Window.DrawsInSoftware && OperatingSystem.IsLinux() && Avx2.IsSupported && !Painter.HasTarget;

    /// <summary>Makes ready for quads at a place in the world; false when those that wait must be drawn before.</summary>
    public static bool TryBegin(Vector3 place, in Matrix4x4 view)
    {
        var itsDepth = Painter.IsInFront(place) ? Front : Math.Clamp(Vector3.Transform(place, view).Z, -1, 1);
        if (pictures.Count > 0 && (itsDepth != depth || Painter.Port != port))
            return false;
        (depth, port, toPixel) = (itsDepth, Painter.Port, Painter.Port.ToPixels(view));
        (right, high) = (Math.Min(port.Right, Math.Min(Raylib.GetRenderWidth(), SoftwareRows.Widest)), Math.Min(port.High, Raylib.GetRenderHeight()));
        return true;
    }

    /// <summary>Takes quads of one picture; gives how many, because the first that it can't draw must come over those before it.</summary>
    public static int Add(ReadOnlySpan<WidgetVertex> corners, Texture? texture, GlyphPage? page)
    {
        var hasPerspective = toPixel.M14 != 0 || toPixel.M24 != 0 || toPixel.M34 != 0;
        if (texture is RenderTexture or { Wrap: WrapMode2D.Repeat } or { Smooth: false } or { Width: > SoftwareRows.Widest } || hasPerspective)
            return 0;
        pictures.Add((texture, page));
        for (var i = 0; i < corners.Length; i += 4)
        {
            ref var quad = ref sheet.Next();
            if (!TryPlace(ref quad, corners.Slice(i, 4)))
                return i / 4;
            (quad.Picture, quad.Place) = (pictures.Count - 1, i / 4);
            if (!quad.IsEmpty)
                sheet.Add();
        }
        return corners.Length / 4;
    }

    /// <summary>Draws what was added; false when the driver does it more quickly.</summary>
    public static bool TryDraw()
    {
        if (sheet.Count == 0 || !(IsPreferred ?? sheet.IsWorthIt))
        {
            sheet.SendHelpersHome();
            return false;
        }
        foreach (ref var quad in sheet.Quads)
            quad.Take(pictures[quad.Picture].Texture, pictures[quad.Picture].Page);
        layer.Draw(sheet.Fill(), port, depth);
        return true;
    }

    public static void Clear()
    {
        sheet.Begin();
        pictures.Clear();
    }

    /// <summary>False when it has several colours, or is tilted towards the view behind or between solid things.</summary>
    static bool TryPlace(ref SoftwareQuad quad, ReadOnlySpan<WidgetVertex> corners)
    {
        ref readonly WidgetVertex rightTop = ref corners[0], rightLow = ref corners[1], leftLow = ref corners[2], leftTop = ref corners[3];
        // Opposite sides of a widget's quads are parallel, so three corners are enough.
        Vector3 low = Vector3.Transform(leftLow.Place, toPixel), top = Vector3.Transform(rightTop.Place, toPixel);
        if (leftLow.Color != rightTop.Color || leftLow.Color != leftTop.Color || leftLow.Color != rightLow.Color
            || depth != Front && Math.Abs(low.Z - top.Z) > LevelDepth)
            return false;

        Vector2 start = low.AsVector2(), corner = Vector3.Transform(leftTop.Place, toPixel).AsVector2();
        Vector2 across = top.AsVector2() - corner, up = corner - start;
        var isRolled = leftTop.Uv.X != leftLow.Uv.X || leftTop.Uv.Y != rightTop.Uv.Y;
        quad.IsTilted = isRolled || Math.Abs(across.Y) > Level || Math.Abs(up.X) > Level;
        var least = start + Vector2.Min(across, Vector2.Zero) + Vector2.Min(up, Vector2.Zero);
        var most = start + Vector2.Max(across, Vector2.Zero) + Vector2.Max(up, Vector2.Zero);
        (quad.X0, quad.X1) = (Math.Max(port.Left, Edge(least.X)), Math.Min(right, Edge(most.X)));
        (quad.Y0, quad.Y1) = (Math.Max(port.Low, Edge(least.Y)), Math.Min(high, Edge(most.Y)));
        (quad.Color, quad.Additive, quad.Outline) = (leftLow.Color, leftLow.Cover == 0, leftLow.Outline);
        if (!quad.IsEmpty)
            FindSteps(ref quad, corners, start, across, up);
        return true;
    }

    /// <summary>Finds the values of its first pixel, and how they change from one to the next.</summary>
    static void FindSteps(ref SoftwareQuad quad, ReadOnlySpan<WidgetVertex> corners, Vector2 start, Vector2 across, Vector2 up)
    {
        ref readonly WidgetVertex rightTop = ref corners[0], rightLow = ref corners[1], leftLow = ref corners[2], leftTop = ref corners[3];
        var size = across.X * up.Y - across.Y * up.X;
        // A line has nothing to fill.
        if (size == 0)
        {
            quad.X1 = quad.X0;
            return;
        }
        // Here x is the way along the lower side and y that along the left one, each from 0 to 1.
        Vector2 stepX = new Vector2(up.Y, -across.Y) / size, stepY = new Vector2(-up.X, across.X) / size;
        var first = new Vector2(quad.X0 + 0.5f, quad.Y0 + 0.5f) - start;
        var at = first.X * stepX + first.Y * stepY;
        Vector2 uvAcross = rightTop.Uv - leftTop.Uv, uvUp = leftTop.Uv - leftLow.Uv;
        (quad.StepX, quad.StepY) = (stepX.X * uvAcross + stepX.Y * uvUp, stepY.X * uvAcross + stepY.Y * uvUp);
        quad.From = leftLow.Uv + at.X * uvAcross + at.Y * uvUp;
        if (quad.IsTilted)
        {
            quad.Inside = new(at, 1 - at.X, 1 - at.Y);
            (quad.InsideX, quad.InsideY) = (new(stepX, -stepX.X, -stepX.Y), new(stepY, -stepY.X, -stepY.Y));
        }
        var seen = Vector4.Min(Vector4.Min(leftLow.Clip, rightTop.Clip), Vector4.Min(leftTop.Clip, rightLow.Clip));
        quad.IsClipped = Math.Min(Math.Min(seen.X, seen.Y), Math.Min(seen.Z, seen.W)) < 1;
        if (quad.IsClipped)
        {
            Vector4 clipAcross = rightTop.Clip - leftTop.Clip, clipUp = leftTop.Clip - leftLow.Clip;
            (quad.ClipX, quad.ClipY) = (stepX.X * clipAcross + stepX.Y * clipUp, stepY.X * clipAcross + stepY.Y * clipUp);
            quad.Clip = leftLow.Clip + at.X * clipAcross + at.Y * clipUp;
        }
    }

    /// <summary>The first pixel whose middle lies beyond a border.</summary>
    static int Edge(float border) => (int)MathF.Ceiling(MathF.Round(border * Grid) / Grid - 0.5f);
}
