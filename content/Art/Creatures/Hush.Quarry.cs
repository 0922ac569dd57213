using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

/// <summary>The Hush of the Button Quarry: what fastens things, and keeps them shut.</summary>
internal static partial class Hush
{
    /// <summary>The bone of a thimble that gets lower with each dent, and the one of the thread in a button's holes.</summary>
    public const string Helmet = "Helmet", Wheel = "Wheel";

    static Dictionary<string, Kind> Quarry => new()
    {
        // A button with a shank can't lie flat. It has made a sledge of that.
        ["P_Shankling"] = new(2300, .5f, .9f, .5f, 1.75f, Manner.Round, Look(0xFFF0A8, 0x9A3A3E, 6), c =>
        {
            // the dome of a coat's best button, and its rim
            var dome = c.M.At("Hips").Metal(0xE8604E).Ball(V(0, .82f, .06f), V(.66f, .66f, .36f));
            c.Face(dome, V(0, .90f, .06f), 2.2f, 1.4f);
            c.M.Metal(0xFFD27A).Ring(V(0, .82f, -.04f), .66f, .085f, Turned(90, 0, 0));
            for (var i = 0; i < 10; i++)
                c.M.Metal(0xFFF0C8).Ball(V(Sin(i * PI / 5) * .66f, .82f + Cos(i * PI / 5) * .66f, .05f), .05f);
            // The loop by which it was sewn on is its runner, and a bit of thread is its muffler.
            c.M.At("Tail").Metal(0xB8A8C8).Ring(V(0, .82f, -.40f), .22f, .07f, Turned(0, 0, 90)).Cone(V(0, .82f, -.1f), V(0, .82f, -.24f), .14f, .10f);
            c.M.At("Hips").Yarn(0x4AA8A0).Strand(.10f, .09f, V(-.52f, .60f, .30f), V(-.2f, .47f, .46f), V(.2f, .47f, .46f), V(.52f, .60f, .30f))
                .Strand(.09f, .05f, V(.52f, .60f, .26f), V(.80f, .66f, -.02f), V(1.02f, .56f, -.20f));
            foreach (var x in Creature.Sides)
                c.M.At(x < 0 ? "FootL" : "FootR").Felt(0x6A3A56).Ball(V(x * .26f, .11f, .10f), V(.15f, .11f, .24f));
            c.Patch(V(.34f, .52f, .38f), .09f);
        }),
        // Fingers were its business once. Now nothing pricks it any more.
        ["P_Thimbleguard"] = new(3000, .5f, 1.1f, .55f, 2.35f, Manner.Broad, Look(0xB8F0F0, 0x4A4A78, -12), c =>
        {
            c.Skeleton.Add("Head", Helmet, V(0, 1.16f, 0) - c.Skeleton["Head"]);
            c.M.At("Hips").Felt(0x5A4E9A).Skirt(V(0, .56f, 0), .40f, .62f, .50f, .12f);
            c.M.Felt(0xF4E4C0).Ring(V(0, .24f, 0), .62f, .07f);
            foreach (var y in (ReadOnlySpan<float>)[.74f, .48f])
                c.M.Metal(0xF0B840).Ball(V(-.12f, y, .56f), V(.07f, .07f, .04f)).Ball(V(.12f, y, .56f), V(.07f, .07f, .04f));
            var face = c.M.At("Head").Felt(0xD8B8A0).Ball(V(0, 1.08f, .04f), V(.48f, .34f, .44f));
            c.Face(face, V(0, 1.10f, .04f), 2.1f, 1.2f);
            // the collar over its mouth
            c.M.At("Hips").Yarn(0xE8707A).Ring(V(0, .92f, .02f), .46f, .13f, Turned(-4, 0, 3));
            // a thimble down to the eyebrows
            c.M.At(Helmet).Metal(0xC8D0E4).Skirt(V(0, 1.70f, 0), .44f, .60f, .44f, .08f).Ball(V(0, 2.12f, 0), V(.44f, .20f, .44f), .1f);
            c.M.Metal(0xF0B840).Ring(V(0, 1.27f, 0), .62f, .085f);
            for (var row = 0; row < 3; row++)
                for (var i = 0; i < 7; i++)
                {
                    float a = -1.35f + i * .45f + row % 2 * .22f, y = 1.50f + row * .20f, r = .585f - row * .052f;
                    c.M.Felt(0x7A82AC).Ball(V(Sin(a) * r, y, Cos(a) * r), .052f);
                }
            // A pin for a spear, a button for a shield.
            c.M.At("ArmR").Metal(0xD8DCEC).Cone(V(.82f, .14f, .30f), V(.90f, 1.78f, .22f), .035f, .035f);
            c.M.Felt(0xF0604E).Ball(V(.905f, 1.86f, .22f), .13f);
            c.M.Felt(0x5A4E9A).Cone(V(.50f, .84f, .08f), V(.80f, .74f, .30f), .14f, .13f);
            c.M.At("ArmL").Felt(0x5A4E9A).Cone(V(-.50f, .84f, .08f), V(-.74f, .66f, .34f), .14f, .13f);
            var shield = c.M.Wood(0xE8A050).Skirt(V(-.74f, .62f, .52f), .06f, .36f, .36f, .04f, Turned(90, 0, 0)).Ring(V(-.74f, .62f, .57f), .33f, .05f, Turned(90, 0, 0));
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1, -1), (1, -1), (-1, 1), (1, 1)])
                shield.Ball(V(-.74f + x * .10f, .62f + y * .10f, .58f), V(.045f, .045f, .09f)).Cut();
            c.Feet(0x3E3466, .26f, 1.2f);
            c.Patch(V(.34f, .42f, .46f), .09f);
        }),
        // Its layers are all the colours that it ever had. It has outlasted everybody who licked it.
        ["P_Gobstopper"] = new(2400, .5f, .9f, .5f, 1.8f, Manner.Round, Look(0xFFF0A8, 0x5A3A7A, -8), c =>
        {
            var at = V(0, .86f, 0);
            var sweet = c.M.At("Hips").Metal(0xF6E4D0).Ball(at, .68f);
            c.Face(sweet, at + V(0, .08f, 0), 2.2f, 1.4f);
            // Where it was licked, one sees how far down it goes.
            var licked = Turned(70, 40, 0);
            foreach (var (r, color, off) in (ReadOnlySpan<(float, int, float)>)[(.34f, 0xE8607A, .59f), (.25f, 0xF6C04A, .60f), (.16f, 0x5AB0A4, .61f), (.08f, 0xFFF6E8, .62f)])
                c.M.Metal(color).Ball(at + V(.40f, .34f, .42f) * off / .675f, V(r, r, r) * .96f);
            c.M.Metal(0xE8607A).Ring(at - V(0, .30f, 0), .62f, .075f, Turned(3, 0, -5));
            c.M.Metal(0x6A8AC8).Ring(at - V(0, .46f, 0), .51f, .065f, Turned(-3, 0, 4));
            // the paper that it never got rid of
            c.M.At("Tail").Felt(0xFFD27A).Cone(at + V(-.56f, .16f, -.2f), at + V(-.98f, .34f, -.24f), .10f, .24f).Cone(at + V(.56f, .10f, -.24f), at + V(.98f, .28f, -.28f), .10f, .24f);
            c.Feet(0x5A3A7A, .26f, 1.1f);
            c.Patch(at + V(-.36f, -.10f, .55f), .09f);
        }),
        // A hundred years behind a counter, and always a little too heavy.
        ["P_HeavyThumb"] = new(4600, 1.1f, 1.7f, .95f, 3.5f, Manner.Boss, Look(0xFFF0A8, 0x7A3A2A, -14), c =>
        {
            var palm = c.Body(c.M.Felt(0xE8A94A), .5f, 1.8f).Box(V(0, 1.50f, 0), V(.92f, .84f, .40f), .34f);
            c.Face(palm, V(0, 1.62f, 0), 2.6f, 1.5f);
            // Four fingers, closed over what it has earned.
            for (var i = 0; i < 4; i++)
            {
                var x = -.68f + i * .46f;
                c.M.At("HairTip").Felt(i % 2 == 0 ? 0xF0B85A : 0xE8A94A).Cone(V(x, 2.14f, -.04f), V(x * 1.06f, 2.84f - Abs(x) * .2f, .06f), .25f, .23f);
                c.M.Yarn(0xFFF1D6).Cone(V(x - .10f, 2.56f, .26f), V(x + .10f, 2.56f, .26f), .035f, .035f);
            }
            // the thumb
            c.M.At("ArmL").Felt(0xF0B85A).Cone(V(-.78f, 1.30f, .10f), V(-1.34f, 1.16f, .34f), .34f, .32f).Cone(V(-1.34f, 1.16f, .34f), V(-1.52f, .52f, .46f), .32f, .36f, .1f);
            c.M.Felt(0xFFF1D6).Ring(V(-1.46f, .78f, .43f), .34f, .10f, Turned(-8, 0, -14)).Box(V(-1.52f, .46f, .76f), V(.18f, .20f, .06f), .07f);
            // a grocer's cuff, with his pencil
            c.M.At("Hips").Felt(0x4E8A7E).Skirt(V(0, .52f, 0), .34f, .96f, .80f, .12f);
            c.M.Yarn(0xFFF1D6).Ring(V(0, .84f, 0), .80f, .10f).Ring(V(0, .24f, 0), .96f, .08f);
            c.M.Metal(0xFFC83E).Ring(V(.70f, 2.30f, .02f), .27f, .07f, Turned(4, 0, -8));
            c.M.At("ArmR").Wood(0xE8604E).Cone(V(.92f, 1.10f, .22f), V(1.22f, 2.30f, .10f), .08f, .08f);
            c.M.Wood(0xF6DCB0).Cone(V(1.22f, 2.30f, .10f), V(1.27f, 2.50f, .08f), .08f, .02f);
            c.M.At("Hips").Felt(0x6A3A56).Ball(V(-.42f, .12f, .2f), V(.28f, .14f, .34f)).Ball(V(.42f, .12f, .2f), V(.28f, .14f, .34f));
            c.Patch(V(.46f, 1.02f, .40f), .15f);
        }),
        // One evening in November, on the way home, it came off. Nobody has noticed yet.
        ["P_LostButton"] = new(6500, 1.6f, 1.9f, 1.2f, 3.5f, Manner.Boss, Look(0xFFF0A8, 0x8A4A2E, -12), c =>
        {
            var at = V(0, 1.74f, 0);
            c.Skeleton.Add("Hips", Wheel, at - c.Skeleton["Hips"]);
            var flat = Turned(90, 0, 0);
            var horn = c.M.At(Wheel).Wood(0xD8884A).Skirt(at, .24f, 1.56f, 1.56f, .12f, flat).Skirt(at + V(0, 0, .30f), .16f, 1.12f, 1.22f, .05f, flat).Cut();
            c.M.Metal(0xF0AC62).Ring(at + V(0, 0, .20f), 1.38f, .20f, flat);
            // Its lower holes are still sewn up, with the thread that it broke.
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1, -1), (1, -1), (-1, 1), (1, 1)])
            {
                var hole = at + V(x * .42f, y * .42f, .12f);
                horn.Ball(hole, V(.27f, .27f, .5f)).Cut();
                if (y < 0)
                    c.M.Felt(0x4A2A4A).Ball(hole - V(0, 0, .12f), V(.28f, .28f, .08f));
                c.M.Metal(0xF8C47E).Ring(hole + V(0, 0, .04f), .28f, .045f, flat);
            }
            var eyes = c.M.At(Wheel).Felt(0x6A3A4E).Box(at + V(0, .42f, -.06f), V(.78f, .30f, .10f), .06f);
            c.Face(eyes, at + V(0, .42f, -.06f), 5.2f, 3.3f);
            c.M.At(Wheel).Yarn(0x3E9AA8).Strand(.10f, .10f, at + V(-.42f, -.42f, .16f), at + V(0, -.38f, .30f), at + V(.42f, -.42f, .16f))
                .Strand(.09f, .09f, at + V(-.42f, -.50f, .16f), at + V(0, -.52f, .28f), at + V(.42f, -.50f, .16f))
                .Strand(.09f, .05f, at + V(.42f, -.44f, .18f), at + V(.76f, -.78f, .36f), at + V(.86f, -1.2f, .42f), at + V(1.14f, -1.36f, .40f));
            // A piece of the coat came with it.
            c.M.At(Wheel).Felt(0x4E5A9A).Box(at + V(-.30f, .20f, -.34f), V(1.0f, .92f, .05f), .06f, .02f, Turned(0, 0, 14))
                .Box(at + V(.42f, -.62f, -.36f), V(.62f, .66f, .05f), .05f, .06f, Turned(0, 0, -22));
            foreach (var x in Creature.Sides)
                c.M.At(Wheel).Felt(0x5A2E4A).Ball(V(x * .46f, .16f, .18f), V(.26f, .17f, .40f)).Cone(V(x * .44f, .22f, .04f), V(x * .40f, .46f, 0), .11f, .11f);
            c.Patch(at + V(.96f, .62f, .22f), .15f, Wheel);
        }),
    };
}
