using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

// Rare ones, lesser bosses and chests: each isle has its own.
internal static partial class Hush
{
    static readonly Dictionary<string, Kind> sought = new()
    {
        // A purse that flies on its savings.
        ["P_Pennymoth"] = new(2200, 1.0f, 1.3f, .45f, 2.2f, Manner.Small, Look(0xFFF0B0, 0x8A4A2A, 8), c =>
        {
            var purse = c.M.At("Hips").Felt(0xC8485E).Ball(V(0, .92f, 0), V(.46f, .46f, .40f)).Cone(V(0, .92f, 0), V(0, 1.34f, 0), .42f, .26f, .10f);
            c.Face(purse, V(0, 1.00f, 0), 2.0f, 1.3f);
            // Its clasp is shut.
            c.M.Metal(0xFFC83E).Ring(V(0, 1.38f, 0), .27f, .06f).Ball(V(-.07f, 1.50f, .06f), .09f).Ball(V(.08f, 1.50f, -.02f), .09f);
            foreach (var x in Creature.Sides)
            {
                var wing = c.M.At("Wing" + (x < 0 ? "L" : "R")).Metal(0xF0B83A);
                wing.Skirt(V(x * .88f, 1.18f, -.08f), .04f, .46f, .46f, .03f, Turned(90, x * 18, 0))
                    .Skirt(V(x * .74f, .62f, -.04f), .04f, .28f, .28f, .03f, Turned(90, x * 18, 0));
                c.M.Metal(0xFFE08A).Ring(V(x * .88f, 1.18f, -.04f), .34f, .045f, Turned(90, x * 18, 0)).Star(V(x * .90f, 1.18f, .02f), .15f);
                c.M.At("HairTip").Yarn(0x8A4A2A).Strand(.035f, .025f, V(x * .10f, 1.52f, .06f), V(x * .24f, 1.80f, .10f), V(x * .46f, 1.92f, .12f));
                c.M.Metal(0xFFC83E).Ball(V(x * .48f, 1.94f, .12f), .07f);
            }
            c.Patch(V(.20f, .66f, .32f), .09f);
        }, Air: .35f),
        // It has swallowed its key, and the moss of ten voyages sits on its lid.
        ["P_SeaChest"] = new(2600, .45f, .72f, .5f, 1.45f, Manner.Common, Look(0xFFE08A, 0x5A3A2A, 4), c =>
        {
            c.M.At("Hips").Wood(0xB8743E).Box(V(0, .42f, 0), V(.74f, .30f, .48f), .06f);
            c.M.Metal(0x4E7FB8).Box(V(-.52f, .42f, 0), V(.08f, .32f, .50f), .04f).Box(V(.52f, .42f, 0), V(.08f, .32f, .50f), .04f);
            var lid = c.M.At("Head").Wood(0xC8844A).Skirt(V(0, .76f, 0), .68f, .47f, .47f, .05f, Turned(0, 0, 90));
            c.Face(lid, V(0, .98f, .30f), 2.0f, 1.1f);
            c.M.Metal(0x4E7FB8).Skirt(V(-.52f, .76f, 0), .07f, .50f, .50f, .04f, Turned(0, 0, 90))
                .Skirt(V(.52f, .76f, 0), .07f, .50f, .50f, .04f, Turned(0, 0, 90));
            // The padlock over its mouth.
            c.M.At("Hips").Metal(0xFFC83E).Box(V(0, .46f, .54f), V(.19f, .17f, .08f), .06f).Ring(V(0, .66f, .54f), .13f, .045f, Turned(90, 0, 0));
            c.M.Felt(0x4A2F3A).Ball(V(0, .50f, .62f), V(.05f, .05f, .03f)).Box(V(0, .41f, .62f), V(.022f, .07f, .03f), .01f);
            c.M.At("Head").Yarn(0x7A9A4A).Ball(V(-.28f, 1.20f, -.06f), V(.30f, .12f, .26f)).Ball(V(.10f, 1.23f, -.10f), V(.22f, .09f, .2f), .08f);
            c.M.At("HairTip").Felt(0xF2C692).Star(V(.34f, 1.26f, .12f), .13f);
            c.Feet(0x8A5A34, .46f, 1.2f);
            c.Patch(V(.62f, .30f, .46f), .08f);
        }),
    };
}
