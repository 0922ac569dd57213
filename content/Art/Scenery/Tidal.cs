using Vantoria.Content.Art.Gimmicks;
using Vantoria.Content.World;
using Vantoria.Content.World.Beyond;
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Cameras;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Gimmicks;
using Vantoria.Game.Battle.Stage.Scenery;
using static System.MathF;

namespace Vantoria.Content.Art.Scenery;

/// <summary>
/// A jetty before a basin of the Tide Marble. The water comes and goes from throw to throw; a clock tells its hours, and a line on the water shows how
/// high it will stand after this throw.
/// </summary>
internal sealed class Tidal(string layout) : PlaceKind
{
    /// <summary>What drifts here stays between these, counted from the middle of a wave.</summary>
    public const float FirstPlace = .5f, LastPlace = 10;

    /// <summary>The jetty ends here, as does the basin, where the next jetty begins.</summary>
    const float Edge = -2.2f, End = 13.4f;

    /// <summary>Beside the picture, where the party's line ends.</summary>
    const float Queue = -19;

    const float High = 1.45f, Low = .05f;

    /// <summary>The clock stands in the water, where no name plate covers it. Its middle, and its radius in points.</summary>
    const float ClockPlace = Edge + 1.5f, ClockHeight = 4.3f, Dial = 54;

    public override float Stand => 1.7f;

    public override QorWaveStage AddStage(SceneObject root)
    {
        root.With<QorSkillManager2>();
        return root.With<TidalWaveStage>(stage =>
        {
            stage.numaWaterLevels = root.GetAllBelow<QorNumaWaterLevel>(inactive: true);
            stage.numaWaterLevelMoveSkillAssetName = Skills.VisitorSkills.Of("Tide");
            stage.hintText = WaveHints.TextOf(TideMarble.FirstLineOf(layout));
            (stage.numaAnimationWaitTime, stage.numaLevelAnimationSpeed, stage.numaDamageWaitTurn) = (.7f, .65f, 0);
            // The jetties lie behind each other: only one of them is there.
            stage.sideDrawType = QorWaveStage.SideDrawType.AllOff;
        });
    }

    public override void Build(SceneObject wave, int number, PlaceParts parts)
    {
        var hours = TideMarble.HoursOf(layout, number);
        float[] levels = [.. hours.Select(hour => hour == 'H' ? High : Low)];
        wave.Child("Jetty").With<BoxCollider>(jetty =>
        {
            jetty.Center = new(0, Stand / 2, (Queue + Edge) / 2);
            jetty.Size = new(20, Stand, Edge - Queue);
        });
        parts.AddPainted(wave.Child("Planks").At(-1.2f, 0, Edge), "jetty", PaintJetty);
        Piers.AddGangway(wave, parts, Edge, Stand, -1.25f);
        parts.AddPainted(wave.Child("Sand").At(-1, .05f, (Edge + End) / 2), "sand", PaintSand);
        parts.AddPainted(wave.Child("Stones").At(-.9f, .05f, Edge), "stones", PaintStones);

        var basin = wave.Child("Basin");
        var surface = basin.Child("Water").At(0, levels[0], Edge);
        SceneObject behind = surface.Child("Behind").At(-1.1f, .12f, 0), before = surface.Child("Before").At(PartyInFront.Covers, 0, 0);
        parts.AddPainted(behind, "deep sea", () => PaintWater(0x2A86AC, .86f, 1.9f));
        parts.AddPainted(before, "sea", () => PaintWater(0x3FA6C4, .60f, .4f), inFront: 1);
        parts.AddPainted(surface.Child("Foam").At(PartyInFront.Covers, 0, 0), "foam", () => PaintFoam(.4f), inFront: 2);
        parts.AddPainted(basin.Child("Dial").At(-1.3f, ClockHeight, ClockPlace), $"clock {hours}", () => PaintClock(hours));
        var hand = basin.Child("Hand").At(-1.28f, ClockHeight, ClockPlace);
        parts.AddPainted(hand, "hand", PaintHand, inFront: 1);
        var mark = basin.Child("Next Water").At(2.6f, levels[1 % levels.Length], Edge);
        parts.AddPainted(mark, "next water", PaintMark, inFront: 3);
        SceneObject rises = basin.Child("Rises").At(2.6f, .72f, Edge), falls = basin.Child("Falls").At(2.6f, .72f, Edge);
        parts.AddPainted(rises, "rises", () => PaintWay(1), inFront: 3);
        parts.AddPainted(falls, "falls", () => PaintWay(-1), inFront: 3);
        basin.With<TideClock>(tide =>
        {
            (tide.numaStartWaterLevel, tide.numaWaterLevels) = (levels[0], [.. levels[1..], levels[0]]);
            (tide.numaWaterTransforms, tide.hand, tide.mark) = ([surface.Transform], hand.Transform, mark.Transform);
            (tide.rises, tide.falls) = (rises, falls);
            (tide.bodies, tide.fullDepth) = ([behind.Transform, before.Transform], High);
            // A crab sleeps soundly under water: nobody gets at its dreams there.
            tide.onlyDry = [.. wave.GetAllBelow<QorSendColliderTrigger>(inactive: true).Where(area => area.targetGimmick is TideCrab).Select(dream => dream.Object)];
        });
    }

    /// <summary>Driftwood, from the basin to the left; the party stands on its upper edge.</summary>
    Canvas PaintJetty()
    {
        float width = 8.5f * Landscape.Points, top = Stand * Landscape.Points;
        var c = new Canvas(-width, -14, 14, top + 10, 1.6f) { Grain = 1.1f };
        c.Fill(Shape.Box(-width / 2, top / 2 - 8, width, top, 3), 0x4A3A54);
        for (var i = 0; i < 24; i++)
        {
            var x = -14 - i * 26.5f;
            c.Wood(Shape.Box(x, top / 2 - 8, 24.5f, top - 6 - i % 3 * 2, 4), (i % 4) switch { 0 => 0xB48A66, 1 => 0xA67C5C, 2 => 0xC09A74, _ => 0x9C7458 }, 3, 3, degrees: 90);
        }
        // Where the water has been, things grow.
        c.Wool(Shape.Hill(x => 24 + 9 * Sin(x / 19) + 4 * Sin(x / 7), -width, 4, -14, 46), 0x3E8A78, 5, 4);
        foreach (var (x, y, color) in (ReadOnlySpan<(float, float, int)>)[(-52, 40, 0xFFF4E4), (-70, 34, 0xFF9E88), (-214, 42, 0xFFF4E4), (-372, 36, 0xFFE08A), (-388, 44, 0xFFF4E4),
            (-520, 38, 0xFF9E88)])
            c.Wool(Shape.Circle(x, y, 7), color, 3, 3);
        foreach (var x in (ReadOnlySpan<float>)[-150, -460])
            c.Wool(Shape.Circle(x, 78, 21).Outline(7), 0xFFF6E8, 4, 5).Wool(Shape.Circle(x, 78, 21).Outline(7) & (Shape.Box(x, 78, 16, 70) | Shape.Box(x, 78, 70, 16)), 0xE8584A, 3);
        for (var i = 0; i < 15; i++)
            c.Wood(Shape.Box(-20 - i * 41, top - 6, 39, 15, 3), i % 2 == 0 ? 0xE0B07A : 0xD09C66, 3, 4, ink: 1.6f);
        return c;
    }

    /// <summary>The floor of the basin, down to the first hem of the underground.</summary>
    static Canvas PaintSand()
    {
        var width = (End - Edge) * Landscape.Points;
        var c = new Canvas(-width / 2 - 14, -120, width / 2, 8, 1.4f) { Grain = 1.1f };
        c.Ground(0xFFE6B4, 0xE8BE84, 0xD8A878, 0xA87868, [0x7AD8CC, 0xFF9A84, 0xF8F4E0, 0x7AB4E8, 0xFFE08A]);
        return c;
    }

    /// <summary>The last post stands deep in the ground, with what has washed up around it. Both hide where the sand begins.</summary>
    static Canvas PaintStones()
    {
        var c = new Canvas(-60, -134, 36, 30, 1.6f) { Grain = 1.1f };
        c.Wood(Shape.Polygon(3, new(-26, 0), new(-2, 0), new(-2, -112), new(-14, -130), new(-26, -112)), 0x9C7458, 4, 4, degrees: 90, ink: 1.8f);
        foreach (var (x, y, size, color) in (ReadOnlySpan<(float, float, float, int)>)[(-36, -16, 17, 0x8A98AC), (12, -12, 14, 0x9AA4B4), (-14, -6, 23, 0xB8BCC4), (-40, -2, 8, 0x3E8A78),
            (2, -24, 11, 0xFF9A84)])
            c.Wool(Shape.Oval(x, y, size, size * .8f), color, 6, 5);
        return c;
    }

    /// <summary>Silk from the surface at 0 down to the sand.</summary>
    static Canvas PaintWater(int color, float strength, float phase)
    {
        var width = (End - Edge) * Landscape.Points;
        var c = new Canvas(0, -High * Landscape.Points, width, 12, 1.2f);
        var water = Shape.Hill(x => Crest(x, phase), -20, width + 20, -High * Landscape.Points - 10, 10);
        c.Fill(water, (at, _) => Canvas.Rgb(color, strength + (1 - strength) * .45f * Canvas.Smooth(-10, -110, at.Y)), 1);
        for (var i = 0; i < 3; i++)
        {
            var y = -24 - i * 26;
            for (var x = 20 + i * 37; x < width; x += 118)
                c.Fill(Shape.Path(2.2f, .8f, new(x, y), new(x + 22, y + 4), new(x + 48, y)), 0xFFFFFF, .26f);
        }
        return c;
    }

    /// <summary>The hem of the water, which the ebb leaves lying on the sand.</summary>
    static Canvas PaintFoam(float phase)
    {
        var width = (End - Edge) * Landscape.Points;
        var c = new Canvas(0, -14, width, 12, 1.4f);
        for (float x = 4; x < width; x += 17)
            c.Fill(Shape.Line(x, Crest(x, phase) - 1, x + 10, Crest(x + 10, phase) - 1, 2.8f, 2.8f), 0xFFFFFF, .9f, .6f);
        return c;
    }

    static float Crest(float x, float phase) => -3 + 3.4f * Sin(x / 27 + phase) + 1.6f * Sin(x / 11 + phase * 3);

    /// <summary>Clockwise from the top an hour for each throw: blue ones are under water, sandy ones are dry.</summary>
    static Canvas PaintClock(string hours)
    {
        var foot = -ClockHeight * Landscape.Points;
        var c = new Canvas(-Dial - 16, foot, Dial + 16, Dial + 34, 2) { Grain = 1.1f };
        c.Wood(Shape.Box(0, (foot - Dial) / 2, 15, -foot - Dial + 14, 4), 0x9A6A44, 4, 5, degrees: 90, ink: 1.8f);
        for (var y = foot + 26; y < -Dial - 24; y += 22)
            c.Fill(Shape.Box(-2, y, 9, 3), 0xFFF6E0, .9f);
        c.Brass(Shape.Circle(0, Dial + 15, 11).Outline(3), ink: 1.4f);
        c.Brass(Shape.Circle(0, 0, Dial + 8), 0xF0C060, 8, ink: 2.2f);
        Vector4 blue = Canvas.Rgb(0x2E8CC0), sand = Canvas.Rgb(0xFFE0A0), line = Canvas.Rgb(Canvas.Ink);
        var part = 2 * PI / hours.Length;
        c.Fill(Shape.Circle(0, 0, Dial), (p, _) =>
        {
            var turned = Maths.Repeat(Atan2(p.X, p.Y) + part / 2, 2 * PI);
            var hour = hours[(int)(turned / part) % hours.Length];
            var toLine = Min(turned % part, part - turned % part) * p.Length();
            var shown = (hour == 'H' ? blue : sand) * (1 + Fibres.At(p.X, p.Y) * .04f);
            return Maths.Lerp(line, shown, Canvas.Smooth(.4f, 1.8f, toLine)) with { W = 1 };
        });
        for (var i = 0; i < hours.Length; i++)
        {
            var (sin, cos) = SinCos(i * part);
            var at = new Vector2(sin, cos) * (Dial * .72f);
            // a wave, or a shell on the sand
            if (hours[i] == 'H')
            {
                foreach (var y in (ReadOnlySpan<float>)[-5, 4])
                    c.Fill(Shape.Path(2.4f, 2.4f, new(at.X - 13, at.Y + y), new(at.X - 6, at.Y + y + 5), new(at.X, at.Y + y), new(at.X + 7, at.Y + y + 5), new(at.X + 13, at.Y + y)), 0xFFFFFF, .95f);
            }
            else
                c.Wool(Shape.Circle(at.X, at.Y - 4, 11) & Shape.Box(at.X, at.Y + 4, 30, 17), 0xFF8A6E, 3, 2, 1.2f);
        }
        return c;
    }

    static Canvas PaintHand()
    {
        var c = new Canvas(-14, -14, 14, Dial, 2) { Grain = 1.1f };
        c.Felt(Shape.Polygon(2, new(-4, 0), new(4, 0), new(3, Dial * .24f), new(9, Dial * .24f), new(0, Dial * .48f), new(-9, Dial * .24f), new(-3, Dial * .24f)), 0xF0584A, 0xC83A3A, 3, 3, ink: 1.6f);
        return c.Brass(Shape.Circle(0, 0, 8), ink: 1.4f);
    }

    /// <summary>Corks on a string: so high it will be.</summary>
    static Canvas PaintMark()
    {
        var width = (End - Edge) * Landscape.Points;
        var c = new Canvas(0, -12, width, 14, 1.5f) { Grain = 1.1f };
        for (float x = 12; x < width; x += 36)
            c.Fill(Shape.Line(x, 1, x + 18, 1, 2.6f, 2.6f), Canvas.Ink, .55f).Fill(Shape.Line(x, 1, x + 18, 1, 1.7f, 1.7f), 0xFFF6C8);
        for (float x = 39; x < width; x += 144)
            c.Wool(Shape.Oval(x, 1, 8.5f, 6.5f), 0xFF7A5E, 3, 2, 1.4f);
        return c;
    }

    /// <param name="way">Up or down.</param>
    static Canvas PaintWay(int way)
    {
        var width = (End - Edge) * Landscape.Points;
        var c = new Canvas(0, -36, width, 36, 1.5f);
        for (float x = 111; x < width; x += 288)
            foreach (var y in (ReadOnlySpan<float>)[-13, 9])
            {
                Vector2[] sign = [new(x - 19, y - way * 7), new(x, y + way * 8), new(x + 19, y - way * 7)];
                c.Fill(Shape.Path(6.4f, 6.4f, sign), Canvas.Ink, .5f).Fill(Shape.Path(4.4f, 4.4f, sign), 0xFFF6C8, .95f);
            }
        return c;
    }
}
