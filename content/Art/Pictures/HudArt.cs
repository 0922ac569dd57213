using Vantoria.Content.Packing;
using static System.MathF;

namespace Vantoria.Content.Art.Pictures;

/// <summary>What the screen of a battle is put together from, painted at the size at which it is used: stitches cannot be stretched.</summary>
internal static class HudArt
{
    /// <summary>The name of its bundle and atlas.</summary>
    public const string Name = "P_HudArt";

    /// <summary>Pixels of a design unit, and room for a shadow around each piece.</summary>
    const float Density = 2, Margin = 9;

    static readonly float[] sides = [-1, 1];

    /// <summary>Light, body and dark of wood, flame and water.</summary>
    static readonly (string Name, int Light, int Body, int Dark)[] attributes =
        [("wood", 0xB8E46A, 0x6DB53E, 0x3E7A34), ("flame", 0xFFC05A, 0xF0662E, 0xA8341E), ("water", 0x9AE8FA, 0x359FDC, 0x1F5E9A)];

    public static PackStep Step => new(Name, inputs =>
    {
        inputs.AddFile("Art/Pictures/HudArt.cs");
        inputs.AddFile("Art/Pictures/IconAtlas.cs");
        inputs.AddFile("Art/Canvas.cs");
        inputs.AddFile("Art/Shape.cs");
        inputs.AddStoredForms();
    }, outputs => outputs.Bundle(IconAtlas.Make(Name, 1 / Density, [.. Pieces()])));

    /// <summary>Each with the part of its edges that is not stretched, in design units.</summary>
    static IEnumerable<(string Name, Canvas Picture, float Border)> Pieces()
    {
        yield return ("wheel", Wheel(), 0);
        foreach (var (name, light, body, dark) in attributes)
        {
            yield return ("face_" + name, FaceRing(40, light, body, dark), 0);
            yield return ("sign_" + name, Sign(name, light, body, dark), 0);
        }
        yield return ("face_brass", New(92, 92).Shadow(Shape.Circle(0, 0, 46) - Shape.Circle(0, 0, 40), 0, -3, 6, .4f)
            .Fill(Shape.Circle(0, 0, 46) - Shape.Circle(0, 0, 37), Canvas.Ink)
            .Brass(Shape.Circle(0, 0, 44) - Shape.Circle(0, 0, 38), 0xFFC63E), 0);
        yield return ("name_plate", Plank(178, 46, 0xD29A5A, true), 0);
        yield return ("skill_bed", Bed(150, 28, 0x2F5A6A), 22);
        yield return ("gauge", Plank(470, 34, 0xB8743E, false).Fill(Shape.Box(8, 0, 436, 19, 9), 0x3A2232), 0);
        yield return ("pennant", Pennant(), 0);
        yield return ("fill", new Canvas(-18, -9, 18, 9, Density) { Grain = .7f }.Felt(Shape.Box(0, 0, 35, 17, 8), 0xFFFFFF, 0xB8B0B8, 5), 10);
        yield return ("unit_bar", New(78, 13).Fill(Shape.Box(0, 0, 78, 13, 6.5f), Canvas.Ink).Fill(Shape.Box(0, 0, 74, 9, 4.5f), 0x2E1A28), 16);
        yield return ("bed", Bed(148, 34, 0x4E3348), 26);
        yield return ("coin", Coin(17), 0);
        yield return ("box_wood", Box(34, 0xB8743E, 0xD9C8B0), 0);
        yield return ("box_silver", Box(34, 0x8FA4C0, 0xFFFFFF), 0);
        yield return ("box_gold", Box(34, 0xF0B23A, 0xFFF0A8), 0);
        yield return ("pause", Round(27, 0xFFF8E8, 0xF0D8AC, 0xC99A5B)
            .Fill(Shape.Box(-6.5f, 1.5f, 7, 22, 2.5f) | Shape.Box(6.5f, 1.5f, 7, 22, 2.5f), Canvas.Ink), 0);
        yield return ("ready", Round(15, 0xFFD65A, 0xF09A2E, 0xB8601A), 0);
        yield return ("speech", Speech(218, 54), 0);
        yield return ("strong", Arrow(1, 0xFFE46A, 0xF08A2E), 0);
        yield return ("weak", Arrow(-1, 0xA8D0F0, 0x4A7AC0), 0);
        yield return ("aim_ring", New(56, 56).Brass(Shape.Circle(0, 0, 21).Outline(3.4f), 0xFFC63E, ink: 1.8f)
            .Fill(Shape.Circle(0, 0, 4), 0xFFF3A8), 0);
        yield return ("bead_cream", New(20, 20).Fill(Shape.Circle(0, 0, 8), Canvas.Ink).Felt(Shape.Circle(0, 0, 6.4f), 0xFFFFFF, 0xFFE8C0, 4), 0);
        yield return ("bead_gold", New(20, 20).Fill(Shape.Circle(0, 0, 8), Canvas.Ink).Brass(Shape.Circle(0, 0, 6.4f), 0xFFC63E), 0);
    }

    static Canvas New(float w, float h) => new(-w / 2 - Margin, -h / 2 - Margin, w / 2 + Margin, h / 2 + Margin, Density) { Grain = .75f };

    /// <summary>How far along the edge of a box a point lies; carries the stitches around it.</summary>
    static Func<Vector2, float> Around(float w, float h) => p => Abs(p.X) - w / 2 > Abs(p.Y) - h / 2 ? p.Y + 4 : p.X + 4;

    /// <summary>The bell wheel that carries the members' faces; its hub is the upper left corner of the screen.</summary>
    static Canvas Wheel()
    {
        const float rope = 201, rim = 191.5f, felt = 123.5f;
        var wheel = new Canvas(0, -226, 226, 0, Density) { Grain = .8f };
        wheel.Shadow(Shape.Circle(0, 0, rope + 5), 2, -5, 10, .4f).Fill(Shape.Circle(0, 0, rope + 7), Canvas.Ink);
        for (var i = 0; i < 44; i++)
        {
            var angle = -PI / 2 * (i + .5f) / 44;
            wheel.Wool(Shape.Oval(Cos(angle) * rope, Sin(angle) * rope, 6.6f, 3.6f, angle * 180 / PI + 62), i % 3 == 0 ? 0xFFF1D6 : 0xE2483F, 2);
        }
        wheel.Fill(Shape.Circle(0, 0, rim + 2.5f), Canvas.Ink).Wood(Shape.Circle(0, 0, rim), 0xD29A5A, 5, degrees: 35);
        wheel.Fill(Shape.Circle(0, 0, felt + 2.5f), Canvas.Ink)
            .Felt(Shape.Circle(0, 0, felt), 0x3E8A8E, 0x2A5F72, 6, along: p => Atan2(p.Y, p.X) * felt, inset: 7);
        for (var spoke = 0; spoke < 5; spoke++)
        {
            var (sin, cos) = SinCos((-9 - spoke * 18) * PI / 180);
            wheel.Wood(Shape.Line(cos * 40, sin * 40, cos * 124, sin * 124, 5, 4), 0xD29A5A, 2, 3, -9 - spoke * 18, 1.6f);
        }
        return wheel.Bell(30, -30, 34);
    }

    /// <summary>A felt ground for a face, with a rim in the colour of its attribute.</summary>
    static Canvas FaceRing(float r, int light, int body, int dark) => New(r * 2, r * 2).Shadow(Shape.Circle(0, 0, r), 0, -3, 6, .4f)
        .Fill(Shape.Circle(0, 0, r), Canvas.Ink).Wool(Shape.Circle(0, 0, r - 1.8f), body, along: p => Atan2(p.Y, p.X) * r, inset: 2)
        .Fill(Shape.Circle(0, 0, r * .83f), dark).Felt(Shape.Circle(0, 0, r * .80f), 0xFFFFFF, light, 4);

    /// <summary>An attribute is never told by its colour alone.</summary>
    static Canvas Sign(string name, int light, int body, int dark)
    {
        const float r = 12;
        var sign = name switch
        {
            "wood" => Shape.Oval(0, 0, r * .62f, r * .36f, 45),
            "flame" => Shape.Circle(0, -r * .16f, r * .40f).Melt(Shape.Line(0, 0, r * .10f, r * .62f, r * .30f, r * .03f), r * .1f),
            _ => Shape.Circle(0, -r * .16f, r * .40f).Melt(Shape.Line(0, 0, 0, r * .62f, r * .32f, r * .02f), r * .1f),
        };
        return New(r * 2, r * 2).Fill(Shape.Circle(0, 0, r), Canvas.Ink).Felt(Shape.Circle(0, 0, r - 1.8f), light, body, 3)
            .Fill(sign.Grown(1), dark).Fill(sign, 0xFFFDF0);
    }

    /// <summary>A board with brass nails.</summary>
    static Canvas Plank(float w, float h, int wood, bool hasNails)
    {
        var round = hasNails ? 9 : 16;
        var plank = New(w, h).Shadow(Shape.Box(0, 0, w, h, round), 0, -4, 7, .36f)
            .Wood(Shape.Box(0, 0, w - 4, h - 4, round - 1), wood, 4, ink: 2.2f);
        foreach (var side in hasNails ? sides : [])
            plank.Brass(Shape.Circle(side * (w / 2 - 12), 0, 3.6f), ink: 1.3f);
        return plank;
    }

    /// <summary>Dark felt under what must be read on any ground.</summary>
    static Canvas Bed(float w, float h, int felt) => New(w, h)
        .Wool(Shape.Box(0, 0, w, h, h / 2), felt, 3, along: Around(w, h), inset: 4.5f, alpha: .88f);

    static Canvas Round(float r, int high, int low, int lip) => New(r * 2, r * 2).Shadow(Shape.Circle(0, 0, r), 0, -4, 7, .36f)
        .Fill(Shape.Circle(0, 0, r), Canvas.Ink).Fill(Shape.Circle(0, 0, r - 2), lip)
        .Felt(Shape.Circle(0, 1.8f, r - 4), high, low, 5, along: p => Atan2(p.Y, p.X) * r, inset: 5);

    static Canvas Pennant()
    {
        var cloth = Shape.Polygon(3, new(-50, 26), new(50, 26), new(50, -12), new(0, -24), new(-50, -12));
        return New(112, 58).Shadow(cloth, 0, -4, 6, .35f).Felt(cloth, 0xF0625A, 0xC23A4E, 4, along: Around(100, 50), inset: 5, ink: 2);
    }

    static Canvas Coin(float r) => New(r * 2, r * 2).Brass(Shape.Circle(0, 0, r), 0xFFC63E, ink: 1.8f).Fill(Shape.Circle(0, 0, r * .78f)
        .Outline(.9f), 0xC87A1E, .8f)
        .Fill(Canvas.BellShape(0, 0, r * .42f) | Shape.Circle(0, -r * .38f, r * .11f), 0xB8661A);

    static Canvas Box(float size, int wood, int metal)
    {
        var box = New(size, size).Wood(Shape.Box(0, -size * .14f, size * .86f, size * .50f, 3), wood, 2, ink: 1.8f)
            .Wood(Shape.Box(0, size * .20f, size * .92f, size * .32f, size * .13f), wood, 3, ink: 1.8f);
        foreach (var side in sides)
            box.Brass(Shape.Box(side * size * .28f, size * .02f, size * .10f, size * .78f, 1), metal);
        return box.Brass(Shape.Circle(0, size * .04f, size * .12f), metal, ink: 1.3f);
    }

    /// <summary>With a tail towards the lower left.</summary>
    static Canvas Speech(float w, float h)
    {
        var paper = Shape.Box(0, 8, w, h, 20).Melt(Shape.Line(-w * .22f, -h / 2 + 14, -w * .33f, -h / 2 - 9, 9, 1), 4);
        return New(w, h + 22).Shadow(paper, 0, -4, 7, .32f).Fill(paper, Canvas.Ink).Felt(paper.Grown(-2.2f), 0xFFFDF4, 0xFBEBD0, 4, relief: .4f);
    }

    /// <param name="up">1 or −1.</param>
    static Canvas Arrow(float up, int high, int low) =>
        New(22, 22).Felt(Shape.Polygon(2, new(-8, -2 * up), new(0, 9 * up),
            new(8, -2 * up)) | Shape.Box(0, -5 * up, 7, 8, 1), high, low, 2, ink: 1.8f);
}
