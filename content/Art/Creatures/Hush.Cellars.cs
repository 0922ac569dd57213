using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

// The Hush of the two cellars: one is full of light, and one of none.
internal static partial class Hush
{
    static readonly Dictionary<string, Kind> cellars = new()
    {
        // Somebody has put up a Sunday, for a day in winter when one would need it.
        ["P_SundayJar"] = new(2800, .5f, 1.1f, .62f, 2.2f, Manner.Common, Look(0xFFFBE0, 0xC8743A, 10), c =>
        {
            var sunshine = c.Body(c.M.Felt(0xFFC83E), .2f, 1.2f).Skirt(V(0, .76f, 0), .60f, .66f, .66f, .16f).Cone(V(0, 1.30f, 0), V(0, 1.52f, 0), .56f, .46f, .10f);
            sunshine.Lit(.7f);
            c.Face(sunshine, V(0, .96f, 0), 2.2f, 1.4f);
            // Slices of what it was made of.
            foreach (var (x, y, z, r) in (ReadOnlySpan<(float, float, float, float)>)[(-.44f, .50f, .48f, .15f), (.46f, .62f, .46f, .17f), (.06f, .32f, .64f, .13f), (-.62f, .98f, .18f, .13f)])
                c.M.At("Hips").Felt(0xFFF3A8).Ball(V(x, y, z), V(r, r, .05f)).Lit(1.1f);
            // The rim of the glass, and a cloth over it, tied before anybody could object.
            c.M.At("Head").Metal(0xE4F6FF).Ring(V(0, 1.50f, 0), .50f, .055f);
            c.M.Felt(0xE8585A).Skirt(V(0, 1.66f, 0), .13f, .72f, .50f, .07f).Ball(V(0, 1.80f, 0), V(.56f, .24f, .56f), .06f);
            for (var i = 0; i < 10; i++)
                c.M.Felt(0xFFF4E0).Box(V(Sin(i * Tau / 10) * .66f, 1.60f, Cos(i * Tau / 10) * .66f), V(.075f, .075f, .05f), .02f, .02f, Turned(0, i * 36, 0));
            c.M.Yarn(0xFFF1D0).Ring(V(0, 1.62f, 0), .56f, .055f).Strand(.05f, .035f, V(.20f, 1.60f, .54f), V(.42f, 1.52f, .66f), V(.50f, 1.30f, .68f));
            // Its label has slipped down before its mouth.
            c.M.At("Hips").Felt(0xFFF6E4).Box(V(0, .62f, .64f), V(.30f, .16f, .04f), .04f, .02f, Turned(0, 0, -5));
            c.M.Felt(0xE8A03A).Ball(V(-.04f, .62f, .69f), V(.09f, .09f, .03f));
            foreach (var x in Creature.Sides)
                c.M.At(x < 0 ? "ArmL" : "ArmR").Felt(0xFFD868).Cone(V(x * .62f, .88f, .14f), V(x * .88f, .70f, .26f), .10f, .12f, .03f);
            c.Feet(0xC8743A, .30f);
            c.Patch(V(.40f, .26f, .50f), .09f);
        }),
        // It lives where the coal is. In fact it is where the coal is.
        ["P_Coalmouse"] = new(2700, .45f, .95f, .60f, 1.9f, Manner.Round, Look(0xFFB45A, 0x2E2A46, 6), c =>
        {
            var soot = c.Body(c.M.Felt(0x4A4668), .2f, 1.1f).Ball(V(0, .62f, 0), V(.70f, .60f, .60f)).Ball(V(0, 1.04f, .10f), V(.50f, .42f, .46f), .14f);
            c.Face(soot, V(0, 1.10f, .08f), 2.2f, 1.4f);
            foreach (var (x, y, z, size, turn) in (ReadOnlySpan<(float, float, float, float, float)>)[(-.52f, .82f, -.16f, .22f, 20), (.50f, .88f, -.20f, .24f, -32), (0, 1.02f, -.46f, .26f, 8),
                (-.62f, .44f, .18f, .17f, 44), (.64f, .40f, .20f, .18f, -14)])
                c.M.At("Hips").Metal(0x5E5A86).Box(V(x, y, z), V(size, size * .8f, size), .07f, .03f, Turned(turn, turn * 2, turn));
            foreach (var x in Creature.Sides)
            {
                c.M.At("Head").Felt(0x4A4668).Ball(V(x * .44f, 1.50f, -.02f), V(.30f, .32f, .09f), .04f, Turned(0, x * 18, x * -12));
                c.M.Felt(0xC8607A).Ball(V(x * .44f, 1.49f, .06f), V(.19f, .21f, .05f), .02f, Turned(0, x * 18, x * -12));
                c.M.At(x < 0 ? "ArmL" : "ArmR").Felt(0x5E5A86).Ball(V(x * .42f, .66f, .50f), V(.13f, .12f, .12f));
            }
            // Its muffler was white, once.
            c.M.At("Hips").Yarn(0xB8B0C8).Ring(V(0, .84f, .10f), .50f, .13f, Turned(-9, 0, -3)).Cone(V(.32f, .78f, .48f), V(.44f, .38f, .58f), .11f, .13f);
            // The end of its tail still glows.
            c.M.At("Tail").Felt(0x3A3656).Strand(.07f, .04f, V(0, .34f, -.50f), V(.40f, .22f, -.70f), V(.74f, .46f, -.62f), V(.78f, .82f, -.50f));
            c.M.Felt(0xFF8A3A).Ball(V(.78f, .90f, -.50f), .10f).Lit(1.4f);
            c.Feet(0x3A3656, .28f, 1.1f);
            c.Patch(V(-.24f, .40f, .56f), .09f);
        }),
    };
}
