using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Rooms;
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
        [FullPull] = c =>
        {
            c.Fill(Shape.Circle(-70, -20, 92).Outline(2.6f), Way, .9f);
            c.Companion("Tam", -70, 118).Foe("P_Mothling", 196, 78);
            c.Dots(new(-150, -50), new(-104, -34), 3);
            c.Fill(Shape.Circle(-158, -52, 14), Way, .95f).Hand(-150, -74).Arrow(new(-10, 6), new(150, 6));
        },
        [InFlight] = c =>
        {
            c.Dots(new(-224, -52), new(-6, 4), 12);
            c.Glow(46, 14, 130, 110, 0xFFE08A, .9f).Fill(Shape.Star(46, 14, 92, 60, 12, 3), 0xFFD54A, .9f)
                .Fill(Shape.Star(46, 14, 70, 46, 12, 3), 0xFFF8D8, .9f);
            c.Companion("Tam", 46, 104, up: 44).Foe("P_Mothling", 176, 78).Tap(-120, 34);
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
        [MoreSkill] = c => c.Companion("Tam", -176, 104).Companion("Ember", -40, 110).Foe("P_Buttoncap", 196, 76).Lit(SkillSigns.MoreSkill(), 82, 40),
        [Call] = c => c.Toy(Portrait.Figure(Warden.In(CallingDress)), -120, 150).Lit(SkillSigns.Call(), 70, 22),
        [Attributes] = c =>
        {
            ReadOnlySpan<(string Name, float X, float Y)> signs = [("wood", -110, -46), ("flame", 0, 52), ("water", 110, -46)];
            for (var i = 0; i < signs.Length; i++)
            {
                var (from, to) = (new Vector2(signs[i].X, signs[i].Y), new Vector2(signs[(i + 1) % 3].X, signs[(i + 1) % 3].Y));
                var way = Vector2.Normalize(to - from) * 52;
                c.Arrow(from + way, to - way);
            }
            foreach (var (name, x, y) in signs)
                c.Lay(HudArt.AttributeSign(name), x, y, 84, 84);
        },
        [Numbers] = c =>
        {
            c.Foe("P_Mothling", -96, 84).Foe("P_Mossling", 128, 84);
            c.Written(Nine(-132, 54, 24) | Nine(-92, 54, 24) | Nine(-52, 54, 24), 0xFFF3A8, 0xFFB02E).Arrow(new(-186, 20), new(-186, 80));
            c.Written(Nine(100, 24, 18) | Nine(130, 24, 18), 0xD8D4DC, 0x9A94A4).Arrow(new(180, 50), new(180, 0));
        },
        [Recoil] = c =>
        {
            c.Companion("Tam", -150, 108).Foe("P_Buttoncap", 150, 92);
            c.Dots(new(-104, -36), new(84, -36), 10);
            c.Fill(Shape.Star(98, -20, 30, 14, 8, 1), 0xFFD54A, .95f).Arrow(new(84, 28), new(-90, 28));
        },
        [Signs] = c =>
        {
            c.Foe("P_OldMuffler", -20, 128);
            c.Fill(Shape.Box(-20, 78, 190, 22, 11), Canvas.Ink).Fill(Shape.Box(-20, 78, 182, 14, 7), 0x6A4A5A).Fill(Shape.Box(-50, 78, 122, 14, 7), 0xF0662E);
            c.Lay(HudArt.LargeSign("no_critical"), 112, 74, 56, 56).Lay(HudArt.LargeSign("no_percent"), 170, 74, 56, 56);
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
        [Missions] = c =>
        {
            c.Paper(-30, 250);
            for (var row = 0; row < 3; row++)
                c.Brass(Shape.Star(-118, 58 - row * 54, 22, 10, 5, 2), ink: 2).Fill(Shape.Box(-2, 58 - row * 54, 150, 14, 7), 0xC8A878, .7f);
            c.Item(Thing.Of(960002), 172, 100);
        },
        [NextIsle] = c =>
        {
            c.Lay(MapIsle.PaintSky(), 0, 0, 720, 420);
            for (var isle = 0; isle < 2; isle++)
                c.Lay(MapIsle.All[isle].Paint(), isle * 330 - 150, 10, 310, 310 * MapIsle.Height / MapIsle.Width);
            c.Arrow(new(70, -80), new(-70, -80)).Hand(92, -82);
        },
        [Kites] = c =>
        {
            scenes![Isles](c);
            foreach (var (kite, x, y) in (ReadOnlySpan<(int, float, float)>)[(0, -120, 34), (1, 20, 62), (2, 146, 22)])
                c.Lay(MapThings.KiteOf(kite), x, y, 72, 118);
        },
        [Boat] = c => c.Foe("P_RunawayBoat", 40, 180).Companion("Tam", -180, 96),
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
        [Swap] = c =>
        {
            c.Companion("Odo", -130, 120).Companion("Brisa", 130, 120);
            c.Arrow(new(-66, 22), new(66, 22)).Arrow(new(66, -26), new(-66, -26));
        },
        [Plus] = c =>
        {
            c.Companion("Ember", -170, 96).Companion("Ember", -66, 96).Companion("Ember", 150, 142).Arrow(new(-8, -30), new(64, -30));
            c.Written(Shape.Box(60, 56, 44, 13, 3) | Shape.Box(60, 56, 13, 44, 3), 0xFFF3A8, 0xFFB02E);
        },
        [Awakened] = c => c.Companion("Tam", -130, 92).Arrow(new(-66, -16), new(30, -16)).Companion("Tam of the Crane", 130, 176),
        [Forge] = c => c.Item(Trades.Of("Odo").Tool, -126, 138, -38).Item(Thing.Of(Items.SmallStone), -2, 58).Item(Thing.Of(Items.Stone), 84, 76)
            .Item(Thing.Of(Items.BellStone), 182, 96),
        [Wardrobe] = c =>
        {
            int[] dresses = [.. Dresses.All.Where(dress => dress.IsDress).Select(dress => dress.Id).Take(3)];
            for (var i = 0; i < dresses.Length; i++)
                c.Toy(Portrait.Figure(Warden.In(dresses[i])), (i - 1) * 150, i == 1 ? 146 : 124);
        },
        [Hammers] = c => c.Item(Thing.Of(Items.IronHammer), -150, 120, 24).Item(Thing.Of(Items.GoldHammer), 150, 120, -30)
            .Item(Trades.Of("Odo").Tool, -40, 104, -30).Item(Thing.Of(970004), 48, 60),
        [Accessories] = c => c.InARow(970003, 970007, 970005, 970010),
        [Goods] = c => c.InARow(2010002, 2020002, 2030002, 2050002),
        [Jar] = c => c.Lay(RoomArt.Jar(0xF2A0B8), -96, -8, 118, 150).Arrow(new(-30, 0), new(50, 0)).Item(Trades.Of("Odo").Tool, 130, 128, -30),
        [Treasure] = c => c.Item(Thing.Of(960002), 0, 132).Item(Thing.Of(960001), -140, 84).Item(Thing.Of(Items.GoldTicket), 146, 78),
        [Tickets] = c => c.InARow(Items.WhiteTicket, Items.RedTicket, Items.GoldTicket),
        [Recipe] = c => c.InARow(1010001, 1010002, 1010003, 1010004),
        [Kettle] = c =>
        {
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(34, 92, .3f), (-26, 74, .36f), (18, 52, .44f)])
                c.Cloud(x, y, size, 0xFFFFFF, 0xE8E0E8, .8f);
            c.Brass(Shape.Box(0, -28, 156, 100, 44), 0xE08A52, 6, 2).Brass(Shape.Box(0, 24, 170, 14, 6), 0xC8703E, ink: 2)
                .Brass(Shape.Circle(-88, -10, 16).Outline(4), 0xB8643A, ink: 2).Brass(Shape.Circle(88, -10, 16).Outline(4), 0xB8643A, ink: 2);
            c.Companion("Sorrel", -186, 108).Item(Thing.Of(Items.LostEcho), 150, 60).Item(Thing.Of(Items.LuckyClover), 208, 56);
        },
        [MedalReels] = c => c.Lay(MedalArt.PaintReels(), 0, -2, 288, 218).Toy(Portrait.Thing(Thing.Of(Items.FairButton), -8), 196, 70),
        [Stamina] = c => c.Lay(MedalArt.PaintReels(), -110, 8, 210, 158).Brass(Shape.Star(130, 4, 64, 30, 5, 5), shadow: 5, ink: 2.4f),
        [Cards] = c => c.Lay(MedalArt.PaintCards(), 0, 4, 300, 210),
        [Guest] = c => c.Lay(MedalArt.PaintReels(), -110, 8, 210, 158)
            .Toy(Portrait.Creature(Array.Find(HouseGuests.All, guest => guest.Name == "P_CountButton").Kind, Portrait.Placed(left: true)), 130, 130),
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
        [Search] = c => c.Item(Thing.Of(2520002), -150, 96).Pet("Felt Fox", 0, 112).Item(Thing.Of(Items.CoinChest), 150, 96),
        [Evolution] = c => c.Pet("Felt Fox", -140, 92).Arrow(new(-64, -16), new(32, -16)).Pet("Lantern Fox", 130, 150),
        [Rope] = c =>
        {
            c.Companion("Tam", -150, 84).Companion("Tam", 140, 150);
            c.Fill(Shape.Box(-10, 10, 13, 240, 6), Canvas.Ink).Fill(Shape.Box(-10, 10, 8, 240, 4), 0xE2B26A);
            // The knots that he has climbed are darker.
            for (var knot = 0; knot < 5; knot++)
                c.Fill(Shape.Oval(-10, knot * 42 - 74, 21, 13), Canvas.Ink)
                    .Fill(Shape.Oval(-10, knot * 42 - 74, 18, 10), knot < 3 ? 0x9A6238 : 0xF2D9A0);
        },
        [Settings] = c =>
        {
            c.Paper(0, 300);
            for (var row = 0; row < 3; row++)
            {
                var (y, knob) = (58 - row * 54, row * 70 % 110 - 30);
                c.Fill(Shape.Box(0, y, 220, 16, 8), Canvas.Ink).Fill(Shape.Box(0, y, 214, 10, 5), 0xD8C8B0)
                    .Fill(Shape.Box((knob - 107) / 2, y, knob + 107, 10, 5), 0x5BC466).Brass(Shape.Circle(knob, y, 18), shadow: 3, ink: 2);
            }
        },
        [Codes] = c =>
        {
            foreach (var side in (ReadOnlySpan<int>)[-1, 1])
            {
                c.Shadow(Shape.Box(side * 140, 0, 124, 176, 18), 0, -5, 8, .35f).Felt(Shape.Box(side * 140, 0, 124, 176, 18), 0x6A5A7A, 0x4A3C5A, 5, ink: 2)
                    .Fade(Shape.Box(side * 140, 4, 102, 142, 8), 0xFFF8E6, 0xF2DFB6);
                // Two codes, as letters that nobody else shall read.
                for (var code = 0; code < 2; code++)
                    for (var letter = 0; letter < 4; letter++)
                        c.Fill(Shape.Circle(side * 140 + letter * 20 - 30, 30 - code * 50, 7), code == 0 ? 0x3D9CD8 : 0xF0662E);
            }
            c.Arrow(new(-58, 4), new(58, 4));
        },
        [Order] = c =>
        {
            c.Paper(-50, 270);
            for (var row = 0; row < 3; row++)
            {
                var length = 180 - row * 56;
                c.Brass(Shape.Star(-150, 58 - row * 54, 20, 9, 5, 2), ink: 2).Fill(Shape.Box(length / 2f - 118, 58 - row * 54, length, 24, 8), 0x3D9CD8);
            }
            c.Arrow(new(130, -60), new(130, 70)).Arrow(new(186, 70), new(186, -60));
        },
    };

    static int CallingDress => Dresses.All.First(dress => dress.Skill != null).Id;

    static int PlainDress => Dresses.All.First(dress => dress.IsDress).Id;

    public static IEnumerable<PackStep> Steps => scenes.Keys.Select(picture => new PackStep(picture.AssetName(), inputs =>
    {
        foreach (var folder in (ReadOnlySpan<string>)["Figures", "Creatures", "Things", "Pictures", "Modelling"])
            inputs.AddFiles("Art/" + folder, "*.cs");
        foreach (var painter in (ReadOnlySpan<string>)["Canvas", "Shape", "FacePainter", "Scenery/Props", "Rooms/RoomArt"])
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

    static Canvas Companion(this Canvas c, string name, float x, float size, float up = 0) => c.Toy(Portrait.Figure(Trades.Of(name)), x, size, up);

    static Canvas Foe(this Canvas c, string model, float x, float size) =>
        c.Toy(Portrait.Creature(Hush.Of(model), Portrait.Placed(left: true)), x, size);

    static Canvas Pet(this Canvas c, string name, float x, float size) => c.Toy(Portrait.Creature(Creatures.Friends.Of(name)), x, size);

    static Canvas Item(this Canvas c, Action<Modelling.Model> make, float x, float size, float tilt = -8) =>
        c.Toy(Portrait.Thing(make, tilt), x, size);

    /// <summary>Side by side.</summary>
    static Canvas InARow(this Canvas c, params ReadOnlySpan<int> items)
    {
        for (var i = 0; i < items.Length; i++)
            c.Item(Thing.Of(items[i]), (i - (items.Length - 1) / 2f) * 440 / items.Length, 360 / items.Length);
        return c;
    }

    /// <summary>On the ground, with its shadow.</summary>
    /// <param name="largest">Height or width, the larger one.</param>
    /// <param name="up">How high it flies.</param>
    static Canvas Toy(this Canvas c, ToyPicture toy, float x, float largest, float up = 0)
    {
        var size = toy.High - toy.Low;
        var scale = largest / Math.Max(size.X, size.Y);
        var (width, height) = (size.X * scale, size.Y * scale);
        // The ink line reaches beyond the toy.
        const float room = 1.06f;
        var (middle, half) = ((toy.High + toy.Low) / 2, size * room / 2);
        var drawn = toy.Draw(middle - half, middle + half, (int)(width * room * Density), (int)(height * room * Density), 2);
        return c.Fill(Shape.Oval(x, Ground, width * .42f, 8), Canvas.Shade, .3f, 6)
            .Lay(drawn, x, Ground + up + height / 2 - 2, width * room, height * room);
    }

    /// <summary>Has room for three rows.</summary>
    static Canvas Paper(this Canvas c, float x, float width)
    {
        var paper = Shape.Box(x, 4, width, 180, 16);
        return c.Shadow(paper, 0, -5, 8, .35f).Felt(paper, 0xFFF8E6, 0xF2DFB6, 5, ink: 2);
    }

    /// <summary>A button that is ready, and the hand that taps it.</summary>
    static Canvas Lit(this Canvas c, Canvas button, float x, float y) =>
        c.Glow(x, y, 84, 84, 0xFFF0A0, 1).Fill(Shape.Circle(x, y, 43).Outline(4), 0xFFF8D8).Lay(button, x, y, 80, 80).Hand(x + 22, y - 42);

    static Canvas Tap(this Canvas c, float x, float y) =>
        c.Fill(Shape.Circle(x, y, 27).Outline(3), Way, .9f).Fill(Shape.Circle(x, y, 14), Way, .95f).Hand(x + 12, y - 42);

    static Canvas Hand(this Canvas c, float x, float y) => c.Lay(HudArt.PointingHand(), x, y, 66, 75);

    static Canvas Arrow(this Canvas c, Vector2 from, Vector2 to)
    {
        var way = Vector2.Normalize(to - from);
        var (neck, side) = (to - way * 20, new Vector2(-way.Y, way.X) * 17);
        var arrow = Shape.Line(from.X, from.Y, neck.X, neck.Y, 5, 5) | Shape.Polygon(2, neck + side, to, neck - side);
        return c.Fill(arrow.Grown(2.4f), Canvas.Ink).Felt(arrow, 0xFFFDF0, 0xFFE0A0, 4);
    }

    /// <summary>With a dark rim, as numbers in a battle.</summary>
    static Canvas Written(this Canvas c, Shape sign, int high, int low) => c.Fill(sign.Grown(3), Canvas.Ink).Fade(sign, high, low);

    /// <summary>The digit.</summary>
    static Shape Nine(float x, float y, float r) => Shape.Circle(x, y + r * .42f, r * .42f).Outline(r * .2f)
        | Shape.Path(r * .2f, r * .2f, new(x + r * .42f, y + r * .42f), new(x + r * .36f, y - r * .3f), new(x - r * .1f, y - r * .8f));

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
