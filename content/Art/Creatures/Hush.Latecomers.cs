using Vantoria.Content.Motion;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

// Those who come out behind the last wave: larger than the rest, and all at home where they are met.
internal static partial class Hush
{
    static Dictionary<string, Kind> Latecomers => new()
    {
        // She has moved into a buoy, and its bell hangs dumb over her children.
        ["P_MotherPinch"] = new(2800, .8f, 1.3f, 1.0f, 3.1f, Manner.Broad, Look(0xFFF0B0, 0x6A2A3A, 6), c =>
        {
            var crab = c.Body(c.M.Felt(0xE8705A), .3f, 1.3f).Ball(V(0, .82f, .12f), V(1.0f, .50f, .66f));
            c.Face(crab, V(0, .98f, .20f), 2.1f, 1.2f);
            // The buoy on her back: stripes, a cage and its lamp.
            c.M.At("Head").Metal(0xF4F0E4).Skirt(V(0, 1.44f, -.28f), .26f, .78f, .66f, .06f);
            c.M.Metal(0xC8404E).Skirt(V(0, 1.90f, -.28f), .22f, .66f, .52f, .06f);
            c.M.Metal(0xF4F0E4).Skirt(V(0, 2.26f, -.28f), .16f, .51f, .42f, .05f).Skirt(V(0, 2.98f, -.28f), .05f, .30f, .26f, .03f);
            foreach (var x in Creature.Sides)
                c.M.Metal(0xC8404E).Cone(V(x * .36f, 2.38f, -.10f), V(x * .20f, 2.98f, -.16f), .05f, .045f)
                    .Cone(V(x * .36f, 2.38f, -.46f), V(x * .20f, 2.98f, -.40f), .05f, .045f);
            c.M.At("HairTip").Metal(0xFFC83E).Skirt(V(0, 2.66f, -.28f), .13f, .19f, .09f, .04f).Ball(V(0, 2.50f, -.28f), .06f);
            c.M.Felt(0xFFD86A).Ball(V(0, 3.10f, -.28f), .12f).Lit(1);
            foreach (var x in Creature.Sides)
            {
                c.M.At("Hips").Felt(0xC8504A);
                for (var i = 0; i < 3; i++)
                    c.M.Felt(0xC8504A).Strand(.10f, .06f, V(x * .70f, .58f, .22f - i * .26f), V(x * 1.18f, .72f, .30f - i * .34f), V(x * 1.42f, .08f, .34f - i * .40f));
                c.M.At(x < 0 ? "ArmL" : "ArmR").Felt(0xE8705A).Strand(.15f, .13f, V(x * .86f, .94f, .34f), V(x * 1.32f, 1.02f, .60f), V(x * 1.44f, 1.30f, .78f));
            }
            // One claw is for the house, the large one for visitors.
            c.M.At("ArmR").Felt(0xF08A5A).Ball(V(1.46f, 1.52f, .82f), V(.24f, .30f, .18f)).Box(V(1.50f, 1.78f, .82f), V(.05f, .22f, .3f), .02f, .02f).Cut();
            c.M.At("ArmL").Felt(0xF08A5A).Ball(V(-1.50f, 1.74f, .84f), V(.46f, .56f, .28f)).Box(V(-1.40f, 2.18f, .84f), V(.09f, .42f, .4f), .03f, .02f, Turned(0, 0, -14)).Cut();
            c.M.Yarn(0xF4E0C0).Ring(V(-1.46f, 1.22f, .76f), .20f, .08f, Turned(20, 0, 14));
            c.Part(1, "ArmL", V(-1.50f, 1.70f, .84f));
            c.ThinPatch(V(.42f, .60f, .74f), .15f);
        }),
        // A cider press. What it squeezes now is whoever comes near.
        ["P_OldSqueeze"] = new(3000, .8f, 1.7f, .8f, 3.3f, Manner.Tall, Look(0xFFD88A, 0x5A2A2A, 8), c =>
        {
            c.M.At("Hips").Wood(0x9A6238).Box(V(0, .22f, 0), V(1.06f, .14f, .72f), .05f);
            foreach (var x in Creature.Sides)
                c.M.Wood(0xB8743E).Box(V(x * .96f, 1.42f, -.10f), V(.13f, 1.16f, .17f), .05f);
            // The basket, with juice between its staves.
            var basket = c.M.At("Hips").Wood(0xD89A5A).Skirt(V(0, .92f, .06f), .54f, .74f, .70f, .05f);
            c.Face(basket, V(0, 1.06f, .10f), 2.1f, 1.3f);
            c.M.Metal(0x6A6E8E).Ring(V(0, .48f, .06f), .74f, .055f).Ring(V(0, 1.40f, .06f), .71f, .055f);
            c.M.Felt(0xE88A2E).Ball(V(0, 1.46f, .06f), V(.62f, .14f, .58f), .05f).Ball(V(.30f, 1.58f, .20f), .16f).Ball(V(-.26f, 1.58f, .10f), .18f);
            // Plate, screw and the long lever, which go up and down as it breathes.
            c.M.At("Head").Wood(0x9A6238).Skirt(V(0, 1.86f, .02f), .09f, .66f, .62f, .04f);
            c.M.Metal(0x8A90A8).Cone(V(0, 1.90f, 0), V(0, 3.02f, 0), .14f, .13f);
            for (var i = 0; i < 5; i++)
                c.M.Metal(0xB8C0D8).Ring(V(0, 2.02f + i * .19f, 0), .15f, .045f, Turned(9, 0, 6));
            c.M.At("Head").Wood(0xB8743E).Box(V(0, 2.52f, -.10f), V(1.12f, .13f, .19f), .05f);
            c.M.At("HairTip").Wood(0xD89A5A).Cone(V(-1.12f, 3.10f, 0), V(1.12f, 3.10f, 0), .09f, .09f).Ball(V(-1.18f, 3.10f, 0), .15f).Ball(V(1.18f, 3.10f, 0), .15f);
            // Its jug below the spout.
            c.M.At("ArmL").Metal(0x4E7FB8).Skirt(V(-1.42f, .58f, .46f), .28f, .30f, .24f, .10f).Skirt(V(-1.42f, .94f, .46f), .10f, .15f, .19f, .03f)
                .Ring(V(-1.74f, .66f, .46f), .16f, .05f, Turned(90, 0, 0));
            c.M.Felt(0xFFB43E).Ball(V(-1.42f, 1.02f, .46f), V(.15f, .06f, .15f)).Lit(.4f);
            c.Part(1, "ArmL", V(-1.42f, .66f, .46f));
            c.ThinPatch(V(.40f, .62f, .66f), .13f);
        }),
        // The moss has grown over him where he sat, with the footbridge for a hat.
        ["P_TollTaker"] = new(3000, .8f, 1.7f, .8f, 3.3f, Manner.Tall, Look(0xFFE88A, 0x3A4A2A, 14), c =>
        {
            var troll = c.Body(c.M.Yarn(0x5A9A6A), .3f, 1.8f).Ball(V(0, .86f, 0), V(.92f, .80f, .72f)).Ball(V(0, 1.74f, .06f), V(.74f, .56f, .62f), .20f);
            c.Face(troll, V(0, 1.80f, .10f), 2.1f, 1.3f);
            // A nose that has smelled every boot.
            c.M.At("Head").Felt(0xC8885A).Ball(V(0, 1.52f, .74f), V(.15f, .15f, .19f));
            // Three planks and a rail.
            foreach (var (z, color) in (ReadOnlySpan<(float, int)>)[(-.36f, 0x9A6A42), (0, 0xB8804E), (.36f, 0x9A6A42)])
                c.M.At("HairTip").Wood(color).Box(V(0, 2.38f + (z == 0 ? .05f : 0), z), V(1.28f, .075f, .16f), .03f, .01f, Turned(0, 0, -5));
            foreach (var x in Creature.Sides)
                c.M.Wood(0x8A5A34).Cone(V(x * 1.06f, 2.40f - x * .09f, -.40f), V(x * 1.06f, 3.04f - x * .09f, -.42f), .075f, .07f);
            c.M.Yarn(0xE2BE86).Strand(.05f, .05f, V(-1.06f, 3.06f, -.42f), V(0, 2.78f, -.42f), V(1.06f, 2.88f, -.42f));
            // His till hangs on a strap, and one hand is always open.
            c.M.At("Hips").Yarn(0x8A4A5A).Ring(V(0, .98f, 0), .84f, .08f, Turned(6, 0, 20));
            c.M.Wood(0xC8844A).Box(V(.46f, .62f, .70f), V(.30f, .20f, .15f), .05f, .02f, Turned(-6, 20, 0));
            c.M.Metal(0xFFC83E).Box(V(.50f, .84f, .72f), V(.13f, .03f, .06f), .02f).Ball(V(.52f, .96f, .72f), V(.12f, .12f, .04f));
            foreach (var x in Creature.Sides)
                c.M.At(x < 0 ? "ArmL" : "ArmR").Yarn(0x5A9A6A).Strand(.24f, .20f, V(x * .78f, 1.34f, .06f), V(x * 1.24f, .98f, .34f), V(x * 1.34f, .80f, .72f))
                    .Ball(V(x * 1.36f, .78f, .86f), V(.27f, .15f, .25f));
            c.M.At("ArmL").Metal(0xFFC83E).Ball(V(-1.36f, .95f, .88f), V(.15f, .045f, .15f)).Ball(V(-1.32f, 1.02f, .90f), V(.14f, .045f, .14f));
            c.Feet(0x4A7A5A, .46f, 2.2f);
            c.ThinPatch(V(-.40f, .82f, .68f), .14f);
        }),
        // Nobody waited until it was cold.
        ["P_CrackedBell"] = new(2800, .9f, 1.8f, .9f, 3.4f, Manner.Boss, Look(0xFF9A3A, 0x5A2A1A, 12), c =>
        {
            var bell = c.Body(c.M.Metal(0xD8963E), .4f, 2.2f).Skirt(V(0, 1.30f, 0), .92f, 1.10f, .62f, .16f).Ball(V(0, 2.20f, 0), V(.60f, .34f, .60f), .12f);
            c.Face(bell, V(0, 1.52f, 0), 2.2f, 1.3f);
            c.M.At("Hips").Metal(0xB8742E).Ring(V(0, .46f, 0), 1.08f, .14f).Ring(V(0, .78f, 0), .98f, .05f);
            c.M.At("Head").Metal(0xB8742E).Ring(V(0, 2.04f, 0), .64f, .05f);
            // The crack runs from its rim past one eye, and the fire is still in it.
            c.M.At("Hips").Felt(0xFF7A2A).Strand(.075f, .06f, V(-.62f, .40f, .98f), V(-.42f, .74f, .94f), V(-.66f, 1.02f, .78f)).Lit(1.3f);
            c.M.At("Head").Felt(0xFF7A2A).Strand(.06f, .02f, V(-.66f, 1.02f, .78f), V(-.56f, 1.22f, .76f), V(-.74f, 1.50f, .50f), V(-.60f, 1.78f, .42f)).Lit(1.3f);
            // Half of its mould still sits on it.
            c.M.At("Head").Felt(0x8A5A4A).Ball(V(-.24f, 2.40f, -.10f), V(.66f, .34f, .62f), .05f, Turned(0, 0, 14)).Ball(V(-.70f, 2.10f, -.10f), V(.26f, .40f, .46f), .10f);
            c.M.At("HairTip").Metal(0xD8963E).Ring(V(.10f, 2.82f, 0), .22f, .09f, Turned(90, 0, 0));
            foreach (var x in Creature.Sides)
                c.M.At(x < 0 ? "ArmL" : "ArmR").Felt(0x8A5A4A).Strand(.17f, .15f, V(x * .86f, 1.52f, .06f), V(x * 1.32f, 1.30f, .26f), V(x * 1.48f, .92f, .46f))
                    .Ball(V(x * 1.50f, .80f, .50f), V(.24f, .22f, .22f));
            c.M.At("Hips").Metal(0x6A5A5A).Ball(V(0, .22f, .10f), V(.24f, .22f, .24f));
            c.ThinPatch(V(.12f, .84f, .98f), .15f);
        }),
    };
}
