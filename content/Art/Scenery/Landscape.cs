using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>
/// A place as a felt diorama: painted sheets that stand behind each other. Measures are points, 72 to a unit of the world; the ground's
/// upper edge is at 0.
/// </summary>
internal abstract class Landscape
{
    public const float Points = 72;

    /// <summary>Of a sheet; longer places repeat it, every other time mirrored, so that its ends always meet.</summary>
    public const float Width = 1520;

    protected const float Top = 610;

    const float Bottom = -130;

    /// <summary>Height of the area above the layers that an upright screen shows at its widest view.</summary>
    protected const float Height = 16 * Points;

    /// <summary>The sky goes on above with the colours of its upper edge, taken at so many places.</summary>
    const int EdgeParts = 12;

    const float EdgePart = Width / EdgeParts;

    /// <summary>Behind the fight the ground hides the rest.</summary>
    const float Hidden = -18;

    /// <summary>
    /// So far below a sheet's edge the farther ones still have to be drawn: upright the camera stands higher, and they rise against nearer ones.
    /// </summary>
    const float Border = 36;

    readonly List<Sheet> sheets = [];
    RandState random = new(11);

    /// <summary>Lighting of the figures.</summary>
    public abstract (int Light, int Shade, int Rim) Light { get; }

    public virtual BoardLook Board => new(0xC98A4E, 0x8CCB4E);

    /// <summary>All layers, from the sky to the leaves in front of the camera.</summary>
    public IReadOnlyList<Sheet> Sheets
    {
        get
        {
            if (sheets.Count == 0)
            {
                Paint();
                FindHidden();
            }
            return sheets;
        }
    }

    /// <summary>Paints the selected layers over each other, for a picture of the place.</summary>
    public void LayOn(Canvas canvas, Predicate<Depth> shown)
    {
        foreach (var c in Sheets.Where(sheet => shown(sheet.Depth)).Select(sheet => sheet.Canvas))
        {
            float w = c.Width / c.Density, h = c.Height / c.Density;
            canvas.Lay(c, c.Left + w / 2, c.Top - h / 2, w, h);
        }
    }

    protected abstract void Paint();

    protected float Any(float from, float to) => random.Range(from, to);

    protected void Sky(int top, int middle, int low, Action<Canvas> more)
    {
        var edge = new Vector4[EdgeParts + 1];
        AddSheet(Depth.Sky, .7f, c =>
        {
            PaintSky(c, top, middle, low);
            more(c);
            for (var i = 0; i <= EdgeParts; i++)
                edge[i] = Enumerable.Range(-10, 21)
                    .Aggregate(Vector4.Zero, (sum, near) => sum + c.Pixel(((i + near / 20f) * EdgePart) * c.Density, 6 * c.Density) / 21);
            c.Fill(Shape.Box(0, Top + 10, Width + 200, 40), (p, _) => Edge(p.X), 30);
        });
        var mean = edge.Aggregate((a, b) => a + b) / edge.Length;
        AddSheet(Depth.Sky, .35f, c =>
        {
            c.Fill(Shape.Box(0, Top + Height / 2, Width + 80, Height + 80),
                (p, _) => Maths.Lerp(Edge(p.X), mean, Canvas.Smooth(Top, Top + 420, p.Y)));
            PaintHeights(c, mean);
        }, bottom: Top, top: Top + Height);

        Vector4 Edge(float x)
        {
            var at = Math.Clamp(x / EdgePart + EdgeParts / 2, 0, EdgeParts - .001f);
            return Maths.Lerp(edge[(int)at], edge[(int)at + 1], at - (int)at);
        }
    }

    /// <summary>Paints the upper part that only upright screens show.</summary>
    /// <param name="sky">Colour of the sky there.</param>
    protected virtual void PaintHeights(Canvas c, Vector4 sky)
    {
        var cloud = Canvas.Rgb(0xFFFFFF);
        foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-560, 200, 1.5f), (-90, 330, 2f), (420, 170, 1.7f), (640, 470, 1.4f),
            (-380, 560, 1.8f), (160, 690, 1.5f)])
            c.Cloud(x, Top + y, size, ColorOf(Maths.Lerp(sky, cloud, .26f)), ColorOf(Maths.Lerp(sky, cloud, .08f)), .7f);
    }

    protected static int ColorOf(Vector4 color) => (int)(color.X * 255) << 16 | (int)(color.Y * 255) << 8 | (int)(color.Z * 255);

    static void PaintSky(Canvas c, int top, int middle, int low)
    {
        Vector4 high = Canvas.Rgb(top), half = Canvas.Rgb(middle), deep = Canvas.Rgb(low);
        c.Fill(Shape.Box(0, 240, Width + 80, 800), (p, _) =>
        {
            const float horizon = .45f;
            var t = Math.Clamp((p.Y - 60) / 520, 0, 1);
            var color = t < horizon ? Maths.Lerp(deep, half, t / horizon) : Maths.Lerp(half, high, (t - horizon) / (1 - horizon));
            // Adds the structure of cloth to the sky.
            return (color * (1 + Fibres.At(p.X * .8f, p.Y * .8f) * .012f)) with { W = 1 };
        });
    }

    /// <summary>
    /// The camera sees all layers from the front: where nearer ones are opaque along the whole place, those behind need not be drawn.
    /// </summary>
    void FindHidden()
    {
        var height = sheets.Min(sheet => sheet.Canvas.Bottom);
        for (var i = sheets.Count - 1; i >= 0; i--)
        {
            sheets[i] = sheets[i] with { HiddenUpTo = height };
            height = Math.Max(height, sheets[i].Canvas.SolidUpTo(height) - Border);
        }
    }

    /// <summary>Far sheets are painted coarser and blurred, as the eye rests on the fight.</summary>
    /// <param name="density">Pixels of a point.</param>
    protected void AddSheet(Depth depth, float density, Action<Canvas> paint, float blur = 0, float bottom = Bottom,
        float top = Top, bool hangs = false)
    {
        var canvas = new Canvas(-Width / 2, depth < Depth.Ground ? Math.Max(bottom, Hidden) : bottom, Width / 2, top, density) { Grain = 1.1f };
        paint(canvas);
        sheets.Add(new(depth, canvas.Blur(blur), hangs));
    }

    /// <summary>
    /// Covers all that is painted so far with mist, which is thickest behind units on the ground: they need one quiet background colour that none of
    /// the units
    /// there has. <c>content -- contrast</c> measures it.</summary>
    /// <param name="high">Height at which it ends; up to a third of that it has its full strength.</param>
    /// <param name="lights">Paints lights that shine through it.</param>
    protected void Mist(int color, float amount, float high = 360, Action<Canvas>? lights = null)
    {
        foreach (var sheet in sheets)
            sheet.Canvas.Haze(color, y => amount * Canvas.Smooth(high, high / 3, y));
        lights?.Invoke(sheets[^1].Canvas);
    }

    /// <summary>Coarser than the ground above it, as nothing happens there.</summary>
    protected void Underground(int deep, int[] finds) => AddSheet(Depth.Ground, .8f, c => c.Underground(deep, finds), bottom: -460, top: -112);

    /// <summary>Leaves out of focus in the corners: they frame the fight and never hide it.</summary>
    protected void Leaves(int dark, int light) => AddSheet(Depth.Leaves, .5f, c =>
    {
        foreach (var side in (ReadOnlySpan<float>)[-1, 1])
            for (var i = 0; i < 11; i++)
            {
                float degrees = 8 + i * 8.5f, angle = degrees * PI / 180, far = 62 + i * 29 % 46;
                c.Fill(Shape.Oval(side * (668 - Sin(angle) * far * 1.25f), 622 - Cos(angle) * far * .9f, 44, 14, side * (90 - degrees * .9f)),
                    i % 2 == 0 ? dark : light, .97f);
            }
    }, 6, 400, 640, hangs: true);
}
