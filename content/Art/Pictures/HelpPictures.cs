using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Art.Things;
using Vantoria.Content.Packing;
using Vantoria.Content.World;
using static Vantoria.Content.World.Kinds.HelpPicture;

namespace Vantoria.Content.Art.Pictures;

/// <summary>Pictures of the help pages: small scenes with the described figures.</summary>
internal static class HelpPictures
{
    /// <summary>Size in design units.</summary>
    public const float Width = 496, Height = 232;

    const float Density = 1.5f, Ground = -82;

    /// <summary>Colour of a companion's flight path.</summary>
    const int Way = 0xFFF8E0;

    static readonly Dictionary<HelpPicture, Action<Canvas>> scenes = new()
    {
        [Kick] = c =>
        {
            c.Companion("Tam", -96, 118).Foe("P_Mothling", 176, 78);
            // The finger has pulled him back; he will fly the other way.
            c.Fill(Shape.Circle(-206, -58, 27).Outline(3), Way, .9f).Fill(Shape.Circle(-206, -58, 14), Way, .95f)
                .Dots(new(-184, -46), new(-124, -20), 4);
            c.Dots(new(-60, 2), new(112, -12), 9);
        },
        [Walls] = c =>
        {
            c.Wood(Shape.Box(120, 86, 190, 24, 8), 0xB8743E, shadow: 8, ink: 2);
            c.Companion("Brisa", -172, 112).Foe("P_Mossling", 196, 74);
            c.Dots(new(-128, -14), new(46, 60), 9);
            c.Dots(new(64, 54), new(158, -22), 6);
            c.Fill(Shape.Star(54, 66, 24, 11, 8, 1), 0xFFD54A, .95f);
        },
        [Together] = c =>
        {
            c.Glow(20, -20, 110, 110, 0xFFE08A, .8f);
            c.Companion("Tam", -176, 104).Companion("Ember", 16, 122).Foe("P_Buttoncap", 190, 82);
            c.Dots(new(-136, -18), new(-32, -14), 6);
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(92, 52, 20), (116, 10, 15), (74, 86, 12)])
                c.Fill(Shape.Star(x, y, size, size * .46f, 5, 1.5f), 0xFFD54A).Fill(Shape.Star(x, y, size * .5f, size * .24f, 5, 1), 0xFFF8D8);
        },
        [Waves] = c =>
        {
            c.Foe("P_Mossling", -30, 66).Foe("P_Mothling", 66, 80).Foe("P_OldMuffler", 182, 124).Companion("Odo", -178, 108);
            for (var star = -1; star <= 1; star++)
                c.Brass(Shape.Star(star * 50 - 60, 84, 20, 9, 5, 2), ink: 2);
        },
        [Isles] = c =>
        {
            c.Lay(MapIsle.PaintSky(), 0, 0, 720, 420);
            c.Lay(MapIsle.All[0].Paint(), 6, 4, 430, 430 * MapIsle.Height / MapIsle.Width);
        },
        [HelpPicture.Planets] = c =>
        {
            c.Lay(UniverseArt.Paint(1), 0, 0, 720, 720);
            foreach (var (x, size, high, low) in (ReadOnlySpan<(float, float, int, int)>)[(-168, 36, 0x9ADCF4, 0x5AAEDC), (168, 36, 0xE8A0C8, 0xB86AA8)])
                c.Felt(Shape.Circle(x, 28, size), high, low, 6, 4, ink: 2);
            c.Glow(0, -14, 150, 130, 0xFFE08A, .5f).Felt(Shape.Circle(0, -14, 70), 0xFFE08A, 0xF0A63E, 8, 6, ink: 2.4f);
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-18, 10), (24, -8), (-12, -44)])
                c.Felt(Shape.Circle(x, y, 14), 0xD88A2E, 0xE89A3A, 3);
        },
        [Party] = c =>
        {
            foreach (var (name, x) in (ReadOnlySpan<(string, float)>)[("Odo", -190), ("Ember", -98), ("Sorrel", 98), ("Brisa", 190)])
                c.Companion(name, x, 108);
            c.Toy(Portrait.Figure(Warden.In(PlainDress)), 0, 138);
        },
        [Forge] = c => c.Item(Trades.Of("Odo").Tool, -126, 138, -38).Item(Thing.Of(Items.SmallStone), -2, 58).Item(Thing.Of(Items.Stone), 84, 76)
            .Item(Thing.Of(Items.BellStone), 182, 96),
        [Wardrobe] = c =>
        {
            int[] dresses = [.. Dresses.All.Where(dress => dress.IsDress).Select(dress => dress.Id).Take(3)];
            for (var i = 0; i < dresses.Length; i++)
                c.Toy(Portrait.Figure(Warden.In(dresses[i])), (i - 1) * 150, i == 1 ? 146 : 124);
        },
        [Treasure] = c => c.Item(Thing.Of(960002), 0, 132).Item(Thing.Of(960001), -140, 84).Item(Thing.Of(Items.GoldTicket), 146, 78),
        [Gifts] = c => c.Item(Thing.Of(2570002), -30, 122).Item(Thing.Of(Items.MemberCoin), 104, 84).Companion("Quill", -176, 116),
        [GreatBell] = c =>
        {
            const int wood = 0xC07B42;
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
                c.Wood(Shape.Box(side * 88, 4, 16, 174, 5).Turned(side * 4, side * 88, Ground), wood, shadow: 6, ink: 2);
            c.Wood(Shape.Box(0, 92, 214, 18, 6), wood, shadow: 6, ink: 2).Bell(0, 12, 62);
            c.Companion("Wren", -180, 112).Item(Thing.Of(Items.RedTicket), 178, 80);
        },
        [Animals] = c =>
        {
            var pets = Pets.All;
            for (var i = 0; i < 3; i++)
                c.Toy(Portrait.Creature(Creatures.Friends.Of(pets[i].Name.En)), (i - 1) * 140, i == 1 ? 112 : 90);
        },
        [Rope] = c =>
        {
            c.Companion("Tam", -150, 84).Companion("Tam", 140, 150);
            c.Fill(Shape.Box(-10, 10, 13, 240, 6), Canvas.Ink).Fill(Shape.Box(-10, 10, 8, 240, 4), 0xE2B26A);
            // The knots that he has climbed are darker.
            for (var knot = 0; knot < 5; knot++)
                c.Fill(Shape.Oval(-10, knot * 42 - 74, 21, 13), Canvas.Ink)
                    .Fill(Shape.Oval(-10, knot * 42 - 74, 18, 10), knot < 3 ? 0x9A6238 : 0xF2D9A0);
        },
    };

    static int PlainDress => Dresses.All.First(dress => dress.IsDress).Id;

    public static IEnumerable<PackStep> Steps => scenes.Keys.Select(picture => new PackStep(picture.AssetName(), inputs =>
    {
        foreach (var folder in (ReadOnlySpan<string>)["Figures", "Creatures", "Things", "Pictures", "Modelling"])
            inputs.AddFiles("Art/" + folder, "*.cs");
        foreach (var painter in (ReadOnlySpan<string>)["Canvas", "Shape", "FacePainter", "Scenery/Props"])
            inputs.AddFile($"Art/{painter}.cs");
        inputs.AddStoredForms();
    }, outputs => outputs.Bundle(Texture(picture))));

    public static Texture Texture(HelpPicture picture)
    {
        var texture = Paint(picture).ToPicture().ToTexture();
        texture.Name = picture.AssetName();
        return texture;
    }

    static Canvas Paint(HelpPicture picture)
    {
        var scene = New();
        scene.Fade(Shape.Box(0, 0, Width, Height), 0x5FC0E4, 0xFFF2C8).Glow(0, 10, 260, 150, 0xFFFFFF, .5f);
        scene.Cloud(-150, 66, .5f, 0xFFFFFF, 0xD8F0F4, .8f);
        scene.Cloud(170, 84, .4f, 0xFFFFFF, 0xD8F0F4, .7f);
        scene.Hill(-52, 14, 120, 1, 0xA8E0B8, 0x8ACCA8);
        scene.Hill(Ground + 12, 5, 170, 2, 0xA6DC5A, 0x6FB548, sewn: true);
        scenes[picture](scene);

        // A patch with a sewn edge, as everything on the cards.
        var patch = Shape.Box(0, 0, Width - 4, Height - 4, 20);
        return New().Lay(scene, 0, 0, Width, Height, patch).Fill(patch.Outline(1.8f), Canvas.Ink);
    }

    static Canvas New() => new(-Width / 2, -Height / 2, Width / 2, Height / 2, Density) { Grain = 1.1f };

    static Canvas Companion(this Canvas c, string name, float x, float size) => c.Toy(Portrait.Figure(Trades.Of(name)), x, size);

    static Canvas Foe(this Canvas c, string model, float x, float size) =>
        c.Toy(Portrait.Creature(Hush.Of(model), Portrait.Placed(left: true)), x, size);

    static Canvas Item(this Canvas c, Action<Modelling.Model> make, float x, float size, float tilt = -8) =>
        c.Toy(Portrait.Thing(make, tilt), x, size);

    /// <summary>On the ground, with its shadow.</summary>
    /// <param name="largest">Height or width, the larger one.</param>
    static Canvas Toy(this Canvas c, ToyPicture toy, float x, float largest)
    {
        var size = toy.High - toy.Low;
        var scale = largest / Math.Max(size.X, size.Y);
        var (width, height) = (size.X * scale, size.Y * scale);
        // The ink line reaches beyond the toy.
        const float room = 1.06f;
        var (middle, half) = ((toy.High + toy.Low) / 2, size * room / 2);
        var drawn = toy.Draw(middle - half, middle + half, (int)(width * room * Density), (int)(height * room * Density), 2);
        return c.Fill(Shape.Oval(x, Ground, width * .42f, 8), Canvas.Shade, .3f, 6)
            .Lay(drawn, x, Ground + height / 2 - 2, width * room, height * room);
    }

    static void Dots(this Canvas c, Vector2 from, Vector2 to, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var at = Maths.Lerp(from, to, i / (count - 1f));
            var size = 3.2f + 2.6f * i / count;
            c.Fill(Shape.Circle(at.X, at.Y, size + 2), Canvas.Ink).Fill(Shape.Circle(at.X, at.Y, size), Way);
        }
    }
}
