/*
 * Turns a FaceLook into a named texture with cheeks, eyes, brows and mouth. Texture looks up the
 * encoded picture by the look's values and on a miss calls Paint, which lays flat shapes over one
 * another, so their order decides what stays visible. Paint runs once over each half of the face
 * with side as −1 or 1, then adds the mouth. The painters below it hold no state and draw on the
 * canvas they are given, with y pointing up; the one thing shared between calls is the cache.
 */
using System.Collections.Concurrent;
using static System.MathF;

namespace Vantoria.Content.Art;

/// <summary>Paints faces on a square from −1 to 1, which is laid over the front of a head.</summary>
internal static class FacePainter
{
    const int Side = 256;
    const int Ink = 0x3E1F30, HushInk = 0x2E1B36, White = 0xFFFDF6, Tongue = 0xFF8A8A, Throat = 0x9A2A3E;
    const float EyeHeight = -.02f, MouthHeight = -.50f;

    /// <summary>
    /// Factor for x offsets: on both halves x - side * d lies nearer the nose and x + side * d
    /// nearer the ear.
    /// </summary>
    static readonly float[] sides = [-1, 1];

    /// <summary>
    /// FaceLook is a record, so looks with equal values meet in one entry. Two threads may both run
    /// the GetOrAdd factory, but one Lazy is kept, and it paints once. A Lazy also keeps an
    /// exception, so a look whose painting failed fails again when asked for. Nothing removes
    /// entries.
    /// </summary>
    static readonly ConcurrentDictionary<FaceLook, Lazy<byte[]>> painted = [];

    /// <summary>Many toys and their pictures share a face, so each is painted once.</summary>
    public static Texture Texture(FaceLook look, string name)
    {
        var file = painted.GetOrAdd(look, static look => new(() => Paint(look).ToPicture().ToPng())).Value;
        var texture = Engine.Drawing.Pictures.Texture.FromBytes(file)!;
        // The name is not part of the key, so callers with different names still share one
        // painting.
        texture.Name = name;
        return texture;
    }

    public static Canvas Paint(FaceLook look)
    {
        // Two units at 128 pixels each give the 256 pixels of Side.
        var canvas = new Canvas(-1, -1, 1, 1, Side / 2f);
        foreach (var side in sides)
        {
            if (look.Cheek is { } cheek)
                canvas.Fill(Shape.Oval(side * .56f, -.36f, .145f, .10f), cheek, .50f, .05f);
            if (look.Freckles)
                foreach (var (x, y) in ((float, float)[])[(.44f, -.30f), (.54f, -.25f), (.61f, -.33f)])
                    canvas.Fill(Shape.Circle(side * x, y, .016f), 0xA8562E, .75f);
            // The lid of the Hush is its brow.
            if (look.Eyes == Eyes.Hush)
            {
                PaintHushEye(canvas, look, side);
                // Skips the brow of this half; the mouth still follows. Moods gives a blinking
                // Hush Eyes.Closed, so that picture goes through PaintEye and does get a brow.
                continue;
            }
            PaintEye(canvas, look, side);
            if (look.BrowWidth > 0)
                PaintBrow(canvas, look, side);
        }
        PaintMouth(canvas, look.Mouth);
        return canvas;
    }

    /// <summary>
    /// Cases that return draw the whole eye. Bead, Sleepy and the open half of Wink fall out of the
    /// switch to the glass bead below.
    /// </summary>
    static void PaintEye(Canvas canvas, FaceLook look, float side)
    {
        const float y = EyeHeight;
        var x = side * .36f;
        switch (look.Eyes)
        {
            // The guard applies to all three names: Happy and Closed pass it on both halves, Wink
            // just at side −1.
            case Eyes.Happy or Eyes.Closed or Eyes.Wink when look.Eyes != Eyes.Wink || side < 0:
                // Closed hangs down, the others arch up. Taking off a third of the bend keeps the
                // arc near eye height: .15 runs from y − .05 to y + .10.
                var bend = look.Eyes == Eyes.Closed ? -.07f : .15f;
                canvas.Fill(Arc(x, y - bend / 3, .14f, bend, .026f), Ink);
                return;
            case Eyes.Squint:
                canvas.Fill(Shape.Path(.028f, .028f, new(x + side * .13f, y + .12f), new(x - side * .09f, y), new(x + side * .13f, y - .12f)), Ink);
                return;
            case Eyes.Felt:
                canvas.Fill(Shape.Oval(x, y, .185f, .235f), Ink).Fill(Shape.Oval(x, y, .163f, .211f), White);
                // Gaze is not multiplied by side, so both pupils move the same way; .4 shifts them
                // by .04, still inside the white.
                PaintBead(canvas, look.Iris, x + look.Gaze * .1f, y - .01f, .098f, .150f);
                return;
        }

        PaintBead(canvas, look.Iris, x, y, .122f, .195f);
        // The lid reaches from y + .06 upwards and is cut to an oval .03 larger than the bead, so
        // it hides the rim without showing corners. Other eyes get a lash that thickens towards
        // the ear.
        if (look.Eyes == Eyes.Sleepy)
            canvas.Fill(Shape.Box(x, y + .17f, .36f, .22f, .02f) & Shape.Oval(x, y, .15f, .225f), 0xD99A7E)
                .Fill(Shape.Line(x - .145f, y + .055f, x + .145f, y + .055f, .024f, .024f), Ink);
        else
            canvas.Fill(Shape.Path(.012f, .03f, new(x - side * .12f, y + .12f), new(x - side * .02f, y + .20f),
                new(x + side * .10f, y + .17f), new(x + side * .175f, y + .10f)), Ink);
    }

    /// <summary>Glass: the colour gathers in the lower half, the window shines above.</summary>
    static void PaintBead(Canvas canvas, int iris, float x, float y, float rx, float ry)
    {
        var glass = Maths.Lerp(Canvas.Rgb(iris), Canvas.Rgb(White), .18f);
        // Ink lies under the iris colour, whose opacity changes with height, so the dark shows
        // through at the top. Pupil and highlights must come after it.
        canvas.Fill(Shape.Oval(x, y, rx, ry), Ink)
            .Fill(Shape.Oval(x, y - ry * .18f, rx * .80f, ry * .74f), (p, _) => glass with { W = Canvas.Smooth(y + ry * .30f, y - ry * .75f, p.Y) })
            .Fill(Shape.Oval(x, y - ry * .02f, rx * .46f, ry * .42f), Ink)
            .Fill(Shape.Oval(x - rx * .34f, y + ry * .46f, rx * .36f, ry * .27f), White)
            .Fill(Shape.Oval(x + rx * .38f, y - ry * .46f, rx * .17f, ry * .13f), White);
    }

    static void PaintHushEye(Canvas canvas, FaceLook look, float side)
    {
        const float y = EyeHeight;
        // The line is .29 long to each side, so the sine of Tilt times .29 gives it the same slope
        // as the turned lid box. A Tilt of 18 moves its ends by .09 and lowers the one at the
        // nose, the reverse of PaintBrow.
        float x = side * .40f, slant = side * Sin(look.Tilt * PI / 180) * .29f;
        var disc = Shape.Circle(x, y, .27f);
        // The lid is cut from the disc grown by .036, a hair more than the rim's .035, so that no
        // rim shows around it. It covers the pupil's top and therefore comes later.
        canvas.Fill(disc.Grown(.035f), HushInk).Fill(disc, look.Iris).Fill(disc & Shape.Box(x, y + .15f, .6f, .3f), White, .4f, .1f)
            .Fill(Shape.Oval(x - side * .05f + look.Gaze * .1f, y - .07f, .075f, .115f), HushInk)
            .Fill(disc.Grown(.036f) & Shape.Box(x, y + .27f, .9f, .34f, 0, side * look.Tilt), look.Brow)
            .Fill(Shape.Line(x - .29f, y + .10f - slant, x + .29f, y + .10f + slant, .032f, .032f), HushInk);
    }

    static void PaintBrow(Canvas canvas, FaceLook look, float side)
    {
        // The brow follows the eye: down with a squint, up to clear the felt disc, which is taller
        // than the bead.
        var lift = look.Eyes switch { Eyes.Squint => -.04f, Eyes.Felt => .06f, _ => 0 };
        float x = side * .36f, y = EyeHeight + .34f + lift, slant = Sin(look.Tilt * PI / 180) * .12f;
        // A Tilt below 0 lowers the inner end and raises the outer: −12 gives about .025 each way.
        Vector2 inner = new(x - side * .11f, y + slant), outer = new(x + side * .12f, y - slant);
        canvas.Fill(Shape.Path(look.BrowWidth, look.BrowWidth * .6f, inner, (inner + outer) / 2 + new Vector2(0, .03f), outer), look.Brow);
    }

    static void PaintMouth(Canvas canvas, Mouth mouth)
    {
        const float y = MouthHeight;
        // Mouth.None has no case and leaves the face without a mouth.
        switch (mouth)
        {
            case Mouth.Open:
                // The grown bowl goes first and stays visible as an outline; the tongue is
                // intersected with the bowl so that it cannot spill over the lip.
                canvas.Fill(Bowl(.17f, .22f).Grown(.022f), Ink).Fill(Bowl(.17f, .22f), Throat)
                    .Fill(Bowl(.17f, .22f) & Shape.Oval(0, y - .20f, .12f, .10f), Tongue);
                break;
            case Mouth.Grin:
                canvas.Fill(Bowl(.17f, .15f).Grown(.022f), Ink).Fill(Bowl(.17f, .15f), White);
                break;
            case Mouth.Tongue:
                var tip = Shape.Oval(.05f, y - .09f, .06f, .075f);
                canvas.Fill(Arc(0, y, .14f, -.07f, .02f), Ink).Fill(tip.Grown(.016f), Ink).Fill(tip, Tongue);
                break;
            case Mouth.Smirk:
                canvas.Fill(Shape.Path(.022f, .022f, new(-.11f, y - .03f), new(.02f, y - .05f), new(.12f, y + .02f), new(.15f, y + .06f)), Ink);
                break;
            case Mouth.Round:
                canvas.Fill(Shape.Oval(0, y - .04f, .06f, .07f), Ink).Fill(Shape.Oval(0, y - .055f, .035f, .04f), 0xC8485A);
                break;
            case Mouth.Gasp:
                canvas.Fill(Shape.Circle(0, y - .06f, .13f), Ink).Fill(Shape.Oval(0, y - .07f, .105f, .10f), Throat);
                break;
            case Mouth.Flat:
                canvas.Fill(Shape.Line(-.10f, y - .02f, .10f, y - .02f, .022f, .022f), Ink);
                break;
            case Mouth.Smile:
                canvas.Fill(Arc(0, y, .12f, -.075f, .021f), Ink);
                break;
        }
    }

    /// <summary>Half an oval, bent upwards or, below 0, downwards.</summary>
    static Shape Arc(float x, float y, float wide, float high, float thick) => Shape.Path(thick, thick,
        [.. Enumerable.Range(0, 9).Select(i => new Vector2(x - wide * Cos(i / 8f * PI), y + high * Sin(i / 8f * PI)))]);

    /// <summary>
    /// The box cuts the oval at its centre line, where it is widest, which leaves the lower half
    /// under a straight lip. With deep = .22 it runs from −.48 down to −.70.
    /// </summary>
    static Shape Bowl(float wide, float deep) =>
        Shape.Oval(0, MouthHeight + .02f, wide, deep) & Shape.Box(0, MouthHeight - deep / 2 + .01f, wide * 2.4f, deep + .02f, .01f);
}
