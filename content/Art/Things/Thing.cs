/*
 * Gives each item number an action that builds its model from simple solids. Of asks the honeys
 * first, then the flower crowns, then inTheBag and at last worn, so an earlier source wins over a
 * later one, and a number none of them knows throws in Of itself, before any model is built. The
 * entries either build their item in place or call a helper such as Ticket, Recipe or Stone, which
 * items of one kind share and which differ by colour, size or count. Places are given around the
 * middle, with y up and z towards the viewer, so details on a front need a greater z than the body
 * they lie on.
 */
using Vantoria.Content.Art.Rooms;
using Vantoria.Content.World;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Things;

/// <summary>Models of items, about one unit high and facing forwards: materials, recipes and equipment.</summary>
internal static partial class Thing
{
    /// <summary>
    /// Colours are written as 0xRRGGBB. These four are shared by many models, worn ones too, so a
    /// change here shows in all of them.
    /// </summary>
    const int Brass = 0xF6BE3E, Cream = 0xFFF6E0, Red = 0xE8483F, Ink = 0x5A3A4A;

    /// <summary>
    /// Factors for building a thing twice, left and right: multiply x by them, and each angle that
    /// must mirror as well. The array is shared, so its values must not be written to.
    /// </summary>
    static readonly float[] sides = [-1, 1];

    /// <summary>
    /// Set by index, so a number written twice silently keeps the later entry. A number that is
    /// also in worn is answered from here.
    /// </summary>
    static readonly Dictionary<int, Action<Model>> inTheBag = new()
    {
        [900001] = m => Ticket(m, 0xF6C040, 0xC8782A),
        [910001] = m => Ticket(m, 0x6FC060, 0x3E8A4A),
        [940001] = m => Ticket(m, 0xFFF6E8, 0xD8B890),
        [950001] = m => Ticket(m, 0xE8584A, 0xFFE08A),
        [2490001] = m => Ticket(m, 0x4EA0E0, 0xFFFFFF),
        [9900001] = m => Ticket(m, 0xA06AD0, 0xFFE08A),

        [960001] = m =>
        {
            const int cloth = 0x4E9AC4;
            // The cone narrows from .26 to .15 at a height of .26, which makes the neck. The flaps
            // start from that same height and spread .22 sideways but .18 in depth, as the sack
            // itself is flatter that way (.44 to .36).
            m.Felt(cloth).Ball(V(0, -.14f, 0), V(.44f, .32f, .36f)).Cone(V(0, .06f, 0), V(0, .26f, 0), .26f, .15f, .10f);
            // The cloth opens again above the string.
            for (var i = 0; i < 8; i++)
                m.Felt(cloth).Cone(V(0, .26f, 0), V(Sin(i * PI / 4) * .22f, .44f, Cos(i * PI / 4) * .18f), .09f, .10f);
            // The ring of .16 lies just around the neck of .15 and hides where the flaps begin.
            m.Yarn(Red).Ring(V(0, .27f, 0), .16f, .05f);
            m.Metal(Brass).Star(V(0, -.14f, .35f), .15f).Skirt(V(.36f, -.42f, .22f), .04f, .15f, .15f, .02f)
                .Skirt(V(.38f, -.35f, .22f), .04f, .15f, .15f, .02f)
                .Skirt(V(.22f, -.34f, .40f), .035f, .14f, .14f, .02f, Turned(64, 0, -14));
        },
        [960002] = m =>
        {
            m.Wood(0xB8743E).Box(V(0, -.16f, 0), V(.50f, .24f, .34f), .05f);
            m.Wood(0x9A5A34).Ball(V(0, .12f, -.16f), V(.52f, .30f, .26f));
            m.Metal(Brass).Box(V(0, -.10f, .34f), V(.10f, .12f, .04f), .03f).Box(V(-.40f, -.16f, 0), V(.05f, .25f, .36f), .03f)
                .Box(V(.40f, -.16f, 0), V(.05f, .25f, .36f), .03f);
            // % and * bind alike and from the left, so i % 2 * .05f lifts each second coin by .05.
            // The coins run from -.30 to .30, and the growing angles, 60 to 96 and 0 to 120, keep
            // them from looking laid out in a row.
            for (var i = 0; i < 5; i++)
                m.Metal(Brass).Skirt(V(-.30f + i * .15f, .16f + i % 2 * .05f, .14f), .03f, .13f, .13f, .02f, Turned(60 + i * 9, i * 30, 0));
        },
        [960003] = m =>
        {
            m.Metal(0xF2A0B0).Skirt(V(0, 0, 0), .07f, .50f, .50f, .04f, Turned(90, 0, 0));
            m.Metal(Brass).Ring(V(0, 0, .05f), .43f, .045f, Turned(90, 0, 0));
            foreach (var x in sides)
                m.Felt(Cream).Ball(V(x * .13f, .02f, .10f), V(.14f, .20f, .06f), .02f, Turned(0, 0, x * 24))
                    .Cone(V(x * .04f, -.10f, .10f), V(x * .20f, -.26f, .10f), .07f, .06f);
        },
        [990001] = m =>
        {
            m.Felt(Cream).Box(V(0, 0, 0), V(.34f, .34f, .03f), .02f);
            // The rolls lie at .38 with a thickness of .10, so they cover the sheet's edges at .34
            // above and below.
            m.Felt(0xF0D8A8).Cone(V(-.40f, .38f, .02f), V(.40f, .38f, .02f), .10f, .10f)
                .Cone(V(-.40f, -.38f, .02f), V(.40f, -.38f, .02f), .10f, .10f);
            m.Felt(Red).Ball(V(.16f, -.16f, .05f), V(.10f, .10f, .03f));
            // The second line ends at .14 instead of .2, like the last line of a text.
            m.Felt(Ink).Cone(V(-.2f, .16f, .04f), V(.2f, .16f, .04f), .018f, .018f).Cone(V(-.2f, .04f, .04f), V(.14f, .04f, .04f), .018f, .018f);
        },
        [1010001] = m => Recipe(m, 0xB8743E),
        [1010002] = m => Recipe(m, 0x4EA0E0),
        [1010003] = m => Recipe(m, 0xF6C040),
        [1010004] = m => Recipe(m, 0xF0D8A8),
        [1010005] = m => Recipe(m, 0xE8D84A),
        [1010006] = m => Recipe(m, 0xC8CCE0),
        [1010007] = m => Recipe(m, 0xD86A5A),
        [1010008] = m => Recipe(m, 0xB07AC8),
        [1010009] = m => Recipe(m, 0x7A5A44),
        [1010010] = m => Recipe(m, 0x7AB04A),
        [1010050] = m => Recipe(m, 0xA84A3A),
        [1010051] = m => Recipe(m, 0xC8843E),
        [1010052] = m => Recipe(m, 0xF8A8BC),
        [1010053] = m => Recipe(m, 0xFFFFFF),
        [1010054] = m => Recipe(m, 0x5FB85A),
        [1010055] = m => Recipe(m, 0x8A5A34),
        [1010056] = m => Recipe(m, 0x6A7A9A),
        [1010057] = m => Recipe(m, 0x9A94A8),
        [1010058] = m => Recipe(m, 0xFFC04A),
        [2470001] = m => Hammer(m, 0x9A9CB0),
        [2470002] = m => Hammer(m, Brass),

        [1000001] = m => Stone(m, .24f, 0xB0A8B8),
        [1000002] = m => Stone(m, .36f, 0xA098AC),
        [1000003] = m => Stone(m, .42f, 0x6AA8D8),
        [1000004] = m => Lump(m, 0xC8843E, false),
        [1000005] = m => Lump(m, 0xF2A84A, true),

        [1970001] = m =>
        {
            m.Felt(0xF6D05A).Box(V(0, -.10f, 0), V(.40f, .30f, .05f), .04f).Box(V(.04f, .10f, .07f), V(.34f, .22f, .05f), .04f);
            m.Felt(Red).Cone(V(-.24f, .02f, .13f), V(.30f, -.06f, .13f), .025f, .025f);
            m.Metal(0xFFFFFF).Star(V(.28f, .34f, .14f), .13f).Lit(.6f);
        },
        [1970002] = m =>
        {
            m.Felt(0x9AD0E8).Skirt(V(0, -.34f, 0), .36f, .34f, .38f, .06f);
            m.Felt(0xFFFFFF).Ball(V(0, .08f, 0), V(.34f, .18f, .32f)).Lit(.3f);
            m.Metal(0xF4ECFF).Ball(V(.10f, .26f, .08f), .12f).Ball(V(-.14f, .20f, .14f), .08f).Lit(.6f);
        },
        [1980001] = m => Reel(m, Red),
        [1980002] = m => Reel(m, 0xD8E0F0),
        [1990001] = m =>
        {
            // The face below is placed for this size: its depth of .34 does not grow with the
            // stone, so another size needs new places for eyes and mouth.
            Stone(m, .36f, 0xF0C8A0);
            foreach (var x in sides)
                m.Felt(Ink).Ball(V(x * .12f, .06f, .34f), V(.045f, .06f, .03f));
            m.Felt(Ink).Strand(.025f, .025f, V(-.12f, -.08f, .34f), V(0, -.14f, .35f), V(.12f, -.08f, .34f));
        },

        [1990002] = m =>
        {
            m.Felt(0xE8B878).Skirt(V(0, 0, 0), .16f, .42f, .42f, .06f, Turned(90, 0, 0));
            // Three places with the middle one higher make an arch, an eye closed in a smile. Only
            // x is mirrored, so both arches open downwards.
            foreach (var x in sides)
                m.Felt(Ink).Strand(.03f, .03f, V(x * .22f, .08f, .18f), V(x * .15f, .15f, .19f), V(x * .08f, .08f, .18f));
            m.Felt(Red).Ball(V(0, -.12f, .16f), V(.16f, .12f, .05f), .01f);
            // The handle starts at .40, inside the disc's radius of .42, so that it grows out of
            // the rim.
            m.Wood(0x8A5A34).Strand(.05f, .05f, V(.40f, .06f, 0), V(.56f, .12f, 0), V(.58f, .32f, 0));
        },
        [3010001] = m =>
        {
            m.Metal(0xD8607E).Skirt(V(0, -.36f, 0), .36f, .32f, .32f, .04f);
            m.Metal(0xF4ECFF).Ball(V(0, .04f, 0), V(.29f, .10f, .27f)).Lit(.4f);
            foreach (var (x, y, size) in (ReadOnlySpan<(float, float, float)>)[(-.22f, .30f, .10f), (.04f, .42f, .13f), (.28f, .26f, .08f)])
                m.Metal(Brass).Star(V(x, y, .10f), size).Lit(.8f);
        },
        [3010002] = m =>
        {
            // Each plate moves .08 right, .12 up and .07 forwards, and turns from 8 over -2 to -12
            // degrees. The fan thus has its last plate in front; only the middle one is lighter.
            for (var i = 0; i < 3; i++)
                m.Metal(i == 1 ? 0xFFE48A : 0xF2B83A).Box(V(-.08f + .08f * i, -.12f + .12f * i, .07f * i), V(.32f, .30f, .025f), .02f, .02f,
                    Turned(0, 0, 8 - 10 * i)).Lit(.3f);
            m.Felt(0xFFF6C0).Star(V(.34f, .40f, .24f), .12f).Lit(1.2f);
        },

        [1020001] = m =>
        {
            m.Felt(0x8AC07A).Ball(V(0, 0, 0), V(.44f, .34f, .20f));
            // .78 is about an eighth of a turn, which puts the four spots on the diagonals, some
            // .084 from the middle both ways.
            for (var i = 0; i < 4; i++)
                m.Felt(0x4E9A4A).Ball(V(Sin(i * PI / 2 + .78f) * .12f, Cos(i * PI / 2 + .78f) * .12f, .19f), V(.10f, .10f, .04f));
        },
        [1020002] = m =>
        {
            m.Felt(0xFFFFFF).Ball(V(0, 0, 0), V(.42f, .36f, .22f)).Lit(.3f);
            m.Metal(Brass).Star(V(0, 0, .21f), .15f);
        },
        [1040001] = m =>
        {
            m.Metal(Brass).Cone(V(-.08f, -.36f, 0), V(-.08f, -.02f, 0), .34f, .30f, .05f).Cone(V(-.08f, 0, 0), V(-.08f, .22f, 0), .28f, .07f);
            m.Metal(Brass).Strand(.06f, .03f, V(-.08f, .20f, 0), V(.10f, .38f, 0), V(.44f, .34f, 0));
            m.Felt(0xFFD45A).Ball(V(.46f, .16f, 0), V(.06f, .09f, .06f)).Lit(.7f);
        },
        [1050001] = m =>
        {
            m.Felt(0xB8844E).Ball(V(0, -.08f, 0), V(.42f, .32f, .30f), .04f);
            m.Felt(0xF0D8A8).Ball(V(0, .06f, .14f), V(.32f, .20f, .20f));
            foreach (var x in sides)
                m.Felt(0xD8A868).Ball(V(x * .14f, .08f, .28f), V(.12f, .13f, .10f), .03f);
        },
        [1060001] = m =>
        {
            // Both cones have the radius .13 where they meet, so the tube runs into the bell mouth
            // without a step.
            m.Metal(0xD8E0F0).Cone(V(-.34f, -.26f, 0), V(.10f, .08f, 0), .09f, .13f).Cone(V(.10f, .08f, 0), V(.30f, .24f, 0), .13f, .28f, .04f);
            // 38 degrees is the slope of the tube: .34 up on .44 across gives 37.7. Who changes
            // the tube has to change this angle too.
            m.Yarn(Red).Ring(V(-.06f, -.05f, 0), .13f, .04f, Turned(0, 0, 38));
        },
        [5000001] = m =>
        {
            // The leaves sit on the diagonals, about .17 from the middle in x and y, and their
            // radius of .23 makes them overlap there. Opposite leaves have the same colour. The
            // whole is raised by .06, as is the brass ball that covers the middle.
            for (var i = 0; i < 4; i++)
                m.Felt(i % 2 == 0 ? 0x5FB85A : 0x7FD070)
                    .Ball(V(Sin(i * PI / 2 + .78f) * .24f, Cos(i * PI / 2 + .78f) * .24f + .06f, 0), V(.23f, .23f, .10f), .03f);
            m.Felt(0x3E8A4A).Strand(.05f, .04f, V(0, .04f, 0), V(.05f, -.24f, .02f), V(.16f, -.46f, .04f));
            m.Metal(Brass).Ball(V(0, .06f, .12f), V(.08f, .08f, .05f));
        },
        [5000002] = m =>
        {
            m.Metal(0xFFD85A).Star(V(0, 0, 0), .50f).Lit(.5f);
            m.Felt(0xFFF6C0).Ball(V(0, 0, .08f), V(.16f, .16f, .09f)).Lit(.8f);
            m.Yarn(Red).Ring(V(0, .52f, 0), .09f, .03f);
        },
        [1030001] = m =>
        {
            // A spiral of 18 places: the radius shrinks from .46 to .46 - 17 * .024 = .052 over
            // about 1.7 turns, while the depth grows to .2. From i = 20 on the radius would be
            // negative and the line would come out on the other side.
            m.Felt(0x6AC0F0).Strand(.13f, .04f, [.. Enumerable.Range(0, 18)
                .Select(i => V(Cos(i * .62f) * (.46f - i * .024f), Sin(i * .62f) * (.46f - i * .024f), i * .012f))]).Lit(.8f);
            m.Felt(0xFFFFFF).Ball(V(.34f, .34f, .1f), .06f).Lit(1);
        },
        [1030002] = m =>
        {
            // The two cords cross by depth: in the middle the red one lies at .06 and the cream
            // one at .02 and 0, while at the ends red is at 0 and cream at .04.
            m.Yarn(Red).Strand(.09f, .09f, V(-.42f, -.30f, 0), V(-.12f, .02f, .06f), V(.12f, -.10f, .06f), V(.40f, .30f, 0));
            m.Yarn(Cream).Strand(.085f, .085f, V(-.40f, -.12f, .04f), V(-.05f, -.14f, .02f), V(.16f, .12f, .0f), V(.44f, .12f, .04f));
            m.Metal(Brass).Ring(V(0, -.02f, .03f), .14f, .045f, Turned(0, 0, 70));
        },
        [1030004] = m =>
        {
            m.Felt(Red).Skirt(V(0, 0, 0), .09f, .46f, .46f, .07f, Turned(90, 0, 0)).Ring(V(0, 0, .08f), .38f, .07f, Turned(90, 0, 0));
            // Two loops over sides give the four holes at -.11 and .11 each way.
            foreach (var x in sides)
                foreach (var y in sides)
                    m.Felt(Ink).Ball(V(x * .11f, y * .11f, .09f), V(.065f, .065f, .03f));
            // The stitches run from hole to hole, so they share the .11 with the loops above. The
            // second lies .01 further forward and crosses over the first.
            m.Yarn(Cream).Cone(V(-.11f, -.11f, .12f), V(.11f, .11f, .12f), .035f, .035f).Cone(V(-.11f, .11f, .13f), V(.11f, -.11f, .13f), .035f, .035f);
        },

        [2510001] = m => Biscuit(m, .34f, 0xD89A54, 1),
        [2510002] = m => Biscuit(m, .40f, 0xF0B040, 3),
        [2510003] = m => Biscuit(m, .46f, 0xC8783E, 6),
        [2520001] = m => Map(m, 0x8AC8E0, s => s.Cone(V(0, .17f, .115f), V(0, -.18f, .115f), .03f, .03f)
            .Cone(V(0, -.18f, .115f), V(.16f, -.06f, .115f), .03f, .02f)
            .Cone(V(0, -.18f, .115f), V(-.16f, -.06f, .115f), .03f, .02f)),
        [2520002] = m => Map(m, 0xE0A8D0, s => s.Ball(V(0, -.03f, .115f), V(.14f, .13f, .03f))
            .Cone(V(0, .08f, .115f), V(.05f, .20f, .115f), .02f, .02f)),
        [2520003] = m => Map(m, 0xA8E0D0, s => s.Strand(.03f, .03f, V(-.2f, .05f, .115f), V(-.08f, .13f, .115f), V(.04f, .05f, .115f),
            V(.18f, .13f, .115f))
            .Strand(.03f, .03f, V(-.2f, -.12f, .115f), V(-.08f, -.04f, .115f), V(.04f, -.12f, .115f), V(.18f, -.04f, .115f))),
        [2530001] = m =>
        {
            m.Metal(0xB8C4D8).Cone(V(-.40f, .06f, 0), V(.20f, .06f, 0), .12f, .12f).Ball(V(.22f, -.04f, 0), V(.22f, .22f, .14f), .05f);
            m.Felt(Ink).Box(V(.02f, .17f, 0), V(.07f, .03f, .07f), .02f);
            // The ring hangs at .44, the right edge of the ball (.22 + .22).
            m.Yarn(Red).Ring(V(.44f, .14f, 0), .09f, .03f, Turned(90, 0, 0));
        },
        [2530002] = m =>
        {
            m.Wood(0xA84A3A).Box(V(0, -.10f, 0), V(.46f, .16f, .32f), .05f);
            m.Felt(Cream).Ball(V(-.20f, .10f, .04f), V(.17f, .14f, .19f)).Ball(V(.16f, .10f, -.06f), V(.18f, .13f, .16f));
            m.Felt(0x3E5A4A).Box(V(-.20f, .09f, .20f), V(.10f, .09f, .04f), .02f);
            m.Felt(0xF0824A).Ball(V(.24f, .12f, .18f), V(.11f, .09f, .09f));
            m.Felt(0x7FC04A).Ball(V(.05f, .13f, .20f), V(.08f, .08f, .08f));
        },
        [2550001] = m => Feather(m, 0xFFFFFF, 0xE0E4F0),
        [2550002] = m => Feather(m, 0xF0584A, 0xFFC04A),
        [2550003] = m => Acorn(m, 0xF0B840, 0xB87A2E),
        [2570001] = m => Gift(m, .30f, 0x6AB8E0, Red),
        [2570002] = m => Gift(m, .42f, 0xF28AA0, Brass),
    };

    /// <summary>A member of the bag, an accessory of the player or one of the bell-warden.</summary>
    public static Action<Model> Of(int item) => World.Kinds.Honeys.Of(item) is var (planet, kind) ? m => Honey(m, planet, kind)
        : FlowerCrowns.FeltOf(item) is { } felt ? m => FlowerCrown(m, felt)
        : inTheBag.GetValueOrDefault(item) ?? worn[item];

    /// <summary>A pot of its planet's felt, filled with one of its honeys. The label has as many strokes as the honey is dark.</summary>
    static void Honey(Model m, int planet, int kind)
    {
        // Ordered from light to dark. kind is the index here and also sets the strokes on the
        // label, so it must be 0, 1 or 2; another value throws.
        ReadOnlySpan<int> honeys = [0xFFE070, 0xF29028, 0x8A3E1E];
        // Planets count from 1. The first has a colour of its own, so the ring is read only from
        // index 1 on.
        m.Felt(planet == 1 ? 0xC8784A : World.Planets.Ring[planet - 1].Felt.Times(.8f))
            .Ball(V(0, -.10f, 0), V(.40f, .34f, .36f)).Cone(V(0, .16f, 0), V(0, .26f, 0), .28f, .32f, .04f);
        m.Metal(honeys[kind]).Ball(V(0, .27f, 0), V(.26f, .08f, .24f)).Cone(V(.18f, .24f, .22f), V(.20f, -.06f, .34f), .08f, .05f);
        m.Felt(Cream).Box(V(-.06f, -.12f, .35f), V(.16f, .12f, .03f), .02f);
        // kind + 1 strokes, centred on the label at -.06: kind 1 gives offsets of -.04 and .04,
        // kind 2 gives -.08, 0 and .08. The 2f matters, as whole division would turn 1 / 2 into 0
        // and push the strokes to the right.
        for (var i = 0; i <= kind; i++)
            m.Yarn(Ink).Cone(V(-.06f + (i - kind / 2f) * .08f, -.05f, .39f), V(-.06f + (i - kind / 2f) * .08f, -.19f, .39f), .02f, .02f);
    }

    static void Reel(Model m, int thread)
    {
        m.Wood(0xC8945A).Skirt(V(0, -.42f, 0), .10f, .34f, .34f, .04f).Skirt(V(0, .32f, 0), .10f, .34f, .34f, .04f);
        m.Yarn(thread).Cone(V(0, -.30f, 0), V(0, .30f, 0), .27f, .27f, .03f);
        // Five windings from -.24 to .24 between the two discs. They share the thread's radius of
        // .27, so only their outer half stands out, and the tilt of 4 degrees makes them look
        // wound.
        for (var i = 0; i < 5; i++)
            m.Yarn(thread).Ring(V(0, -.24f + i * .12f, 0), .27f, .05f, Turned(0, 0, 4));
        m.Yarn(thread).Strand(.03f, .03f, V(.26f, -.20f, .10f), V(.44f, -.30f, .12f), V(.40f, -.50f, .14f));
    }

    static void Ticket(Model m, int paper, int print)
    {
        // The balls are centred just past the ends (.54 to .52), so they reach into the paper only
        // as far as .44. Their depth of .2 goes right through its .035.
        m.Felt(paper).Box(V(0, 0, 0), V(.52f, .30f, .035f), .025f).Ball(V(-.54f, 0, 0), V(.10f, .10f, .2f), .01f).Cut()
            .Ball(V(.54f, 0, 0), V(.10f, .10f, .2f), .01f).Cut();
        m.Felt(print).Star(V(0, .01f, .045f), .15f);
        // The two lines at .34 stay clear of the notched ends, which begin at .44, and of the star
        // in the middle.
        m.Felt(print).Cone(V(-.34f, .16f, .035f), V(-.34f, -.16f, .035f), .016f, .016f)
            .Cone(V(.34f, .16f, .035f), V(.34f, -.16f, .035f), .016f, .016f);
    }

    /// <summary>A card with a kettle, above it the colour of the result.</summary>
    static void Recipe(Model m, int dish)
    {
        m.Felt(Cream).Box(V(0, 0, 0), V(.38f, .46f, .03f), .03f);
        m.Felt(0xD0784A).Box(V(0, .36f, .02f), V(.38f, .09f, .03f), .02f);
        m.Felt(0x4A4A5A).Ball(V(0, -.14f, .05f), V(.24f, .18f, .05f)).Box(V(0, .02f, .05f), V(.26f, .03f, .04f), .02f);
        // The only thing that differs between recipes. It floats above the kettle's lid, which is
        // at .02.
        m.Felt(dish).Ball(V(0, .14f, .05f), V(.13f, .10f, .05f));
        foreach (var side in sides)
            m.Felt(0x4A4A5A).Ball(V(.27f * side, -.10f, .05f), V(.05f, .05f, .03f));
    }

    static void Hammer(Model m, int head)
    {
        m.Wood(0xA8683A).Cone(V(0, -.52f, 0), V(0, .26f, 0), .06f, .055f);
        m.Metal(head).Box(V(0, .32f, 0), V(.34f, .15f, .15f), .04f);
        // Thicker than the shaft (.075 to .06), or the winding would vanish inside the wood.
        m.Yarn(Red).Cone(V(0, -.50f, 0), V(0, -.30f, 0), .075f, .075f);
    }

    static void Stone(Model m, float size, int color)
    {
        // All places and sizes grow with size, so the small and the large stone have one form;
        // only the last .05 is fixed. At .36 the box measures .45, .22 and .25.
        m.Felt(color).Box(V(0, 0, 0), V(1.25f, .62f, .7f) * size, size * .22f).Ball(V(.5f, .3f, .1f) * size, V(.6f, .5f, .5f) * size, .05f);
        m.Felt(0xFFFFFF).Cone(V(-.8f, .32f, .66f) * size, V(.1f, .45f, .66f) * size, size * .06f, size * .03f);
    }

    static void Lump(Model m, int color, bool shines)
    {
        m.Metal(color).Ball(V(-.10f, -.08f, 0), V(.34f, .27f, .28f)).Ball(V(.20f, .04f, .02f), V(.26f, .28f, .24f), .06f)
            .Ball(V(-.02f, .20f, -.04f), V(.20f, .17f, .18f), .06f);
        // The stars are all that shines adds; the three joined balls are the same for both lumps.
        if (shines)
            m.Felt(0xFFF6C0).Star(V(.34f, .34f, .2f), .12f).Star(V(-.36f, .24f, .2f), .08f).Lit(1.2f);
    }

    static void Biscuit(Model m, float size, int color, int seeds)
    {
        m.Felt(color).Skirt(V(0, 0, 0), .09f, size, size, .06f, Turned(90, 0, 0));
        // One seed goes to the middle, as its factor is 0; more lie on a circle of .55 of the
        // size. A step of 2.4 is about 137 degrees, which spreads any small number without two
        // seeds meeting: three land at 0, 137 and 275. The depth is added after the scaling, so
        // seeds rest at .10 on each size.
        for (var i = 0; i < seeds; i++)
            m.Felt(0x7A4630).Ball(V(Sin(i * 2.4f), Cos(i * 2.4f), 0) * size * (seeds == 1 ? 0 : .55f) + V(0, 0, .10f), V(.05f, .05f, .03f));
        // Ten dots, 36 degrees apart, at .94 of the radius and so just inside the rim.
        for (var i = 0; i < 10; i++)
            m.Felt(0xFFE2AE).Ball(V(Sin(i * PI / 5), Cos(i * PI / 5), 0) * size * .94f + V(0, 0, .05f), .045f);
    }

    static void Map(Model m, int color, Action<Solid> emblem)
    {
        // Three panels .28 apart, each reaching .16 to both sides, so they overlap a little.
        // Angles of 9, -9 and 9 fold the map in a zigzag.
        m.Felt(Cream).Box(V(-.24f, 0, 0), V(.16f, .36f, .02f), .015f, .01f, Turned(0, 9, 0))
            .Box(V(.04f, 0, 0), V(.16f, .36f, .02f), .015f, .01f, Turned(0, -9, 0))
            .Box(V(.32f, 0, 0), V(.16f, .36f, .02f), .015f, .01f, Turned(0, 9, 0));
        m.Felt(color).Ball(V(.04f, -.02f, .05f), V(.36f, .24f, .05f));
        // The caller draws on a solid that is already red felt and so chooses the form only. Its
        // places are not moved or scaled here: they need a depth past .10, where the coloured
        // patch ends (.05 + .05).
        emblem(m.Felt(Red));
    }

    static void Feather(Model m, int color, int tip)
    {
        // The angles follow the quill below, which leans .28 to the right on 1.02 of height, about
        // 15 degrees. A negative angle leans to the right.
        m.Yarn(color).Ball(V(.02f, .10f, 0), V(.17f, .44f, .05f), .02f, Turned(0, 0, -14))
            .Ball(V(-.10f, -.14f, 0), V(.10f, .22f, .04f), .05f, Turned(0, 0, -20));
        m.Yarn(tip).Ball(V(.10f, .44f, .02f), V(.11f, .17f, .05f), .02f, Turned(0, 0, -14));
        m.Felt(0xC8A878).Cone(V(-.16f, -.56f, .03f), V(.12f, .46f, .05f), .025f, .012f);
    }

    static void Acorn(Model m, int nut, int cup)
    {
        // Also the body of an accessory in worn, which adds its details at fixed places, so a new
        // size here has to be followed there.
        m.Wood(nut).Ball(V(0, -.08f, 0), V(.29f, .36f, .29f)).Cone(V(0, -.38f, 0), V(0, -.50f, 0), .07f, .02f, .05f);
        // The cup is wider than the nut (.36 to .29), which makes its rim stand out.
        m.Yarn(cup).Ball(V(0, .20f, 0), V(.36f, .19f, .36f)).Cone(V(0, .34f, 0), V(.06f, .52f, 0), .045f, .035f);
    }

    static void Gift(Model m, float size, int paper, int ribbon)
    {
        m.Felt(paper).Box(V(0, -.1f, 0), V(size, size * .8f, size), .04f);
        // Each ribbon is a little larger than the paper, or it would not show: at size .42 it
        // reaches .441 to .42 at the sides and .353 to .336 above. The two cross on the lid.
        m.Felt(ribbon).Box(V(0, -.1f, 0), V(size * .18f, size * .84f, size * 1.05f), .02f)
            .Box(V(0, -.1f, 0), V(size * 1.05f, size * .84f, size * .18f), .02f);
        // The loops sit on the lid at each size: for .42 the paper ends at .336 - .1 = .236 and
        // the loops are centred at .299, with .092 to each side in height, so they touch it.
        foreach (var x in sides)
            m.Felt(ribbon).Ball(V(x * size * .45f, size * .95f - .1f, 0), V(size * .40f, size * .22f, size * .2f), .02f, Turned(0, 0, x * 24));
    }
}
