using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

// What followed the guests of a barometer, a washing line and a post bag.
internal static partial class Hush
{
    static readonly Dictionary<string, Kind> followers = new()
    {
        // It has an umbrella, and is wet all the same.
        ["P_WetBlanket"] = new(2600, .45f, 1.05f, .5f, 1.9f, Manner.Round with { Loose = 1.3f }, Look(0xD8F0FF, 0x3A4A6A, 10), c =>
        {
            var cloth = c.Body(c.M.Felt(0x6A8AB0), .25f, 1.4f).Ball(V(0, .70f, 0), V(.66f, .62f, .50f)).Skirt(V(0, .26f, 0), .20f, .80f, .60f, .08f, blend: .14f);
            c.Face(cloth, V(0, .84f, 0), 1.9f, 1.2f);
            for (var i = 0; i < 3; i++)
                c.M.At("Hips").Yarn(0xE8DCC8).Ring(V(0, .20f + i * .13f, 0), .80f - i * .055f, .035f);
            // One corner over the mouth, the others hang.
            c.M.Yarn(0x4E6A94).Ring(V(0, .62f, .02f), .62f, .10f, Turned(-6, 0, -4));
            foreach (var x in Creature.Sides)
            {
                c.M.At("HairTip").Felt(0x4E6A94).Cone(V(x * .34f, 1.20f, 0), V(x * .84f, .92f, .04f), .17f, .07f, .06f);
                c.M.Felt(0x8AD0F4).Cone(V(x * .88f, .84f, .05f), V(x * .90f, .66f, .05f), .03f, .075f).Lit(.4f);
            }
            c.M.At("Hips").Metal(0x8AC0E0).Ball(V(.20f, .03f, .30f), V(.86f, .035f, .52f)).Lit(.3f);
            c.Patch(V(-.34f, .44f, .50f), .09f);
        }),
        // The wind had it first. Nobody has told it where its eyes should be.
        ["P_StraySheet"] = new(2800, .8f, 1.5f, .6f, 2.4f, Manner.Tall with { Loose = 1.5f }, Look(0xFFE8A0, 0x5A5A8A, -6), c =>
        {
            var sheet = c.Body(c.M.Felt(0xF4F0E4), .5f, 1.9f).Ball(V(0, 1.66f, 0), V(.50f, .46f, .42f)).Skirt(V(0, 1.0f, 0), .60f, .74f, .44f, .10f, blend: .12f).Lit(.25f);
            c.Face(sheet, V(0, 1.66f, 0), 1.9f, 1.3f);
            for (var i = 0; i < 7; i++)
                c.M.At("Tail").Felt(0xF4F0E4).Cone(V(Sin(i * Tau / 7) * .62f, .62f, Cos(i * Tau / 7) * .50f), V(Sin(i * Tau / 7) * .78f, .24f + i % 3 * .09f, Cos(i * Tau / 7) * .56f), .21f, .07f, .05f);
            foreach (var x in Creature.Sides)
            {
                c.M.At(x < 0 ? "WingL" : "WingR").Felt(0xF4F0E4).Cone(V(x * .46f, 1.30f, 0), V(x * 1.02f, 1.56f, .02f), .19f, .07f, .06f);
                // It pulled them off with it.
                c.M.At("HairTip").Wood(0xD8A060).Cone(V(x * .30f, 1.96f, .04f), V(x * .38f, 2.34f, .02f), .065f, .05f).Cone(V(x * .38f, 1.94f, .04f), V(x * .46f, 2.32f, .02f), .06f, .045f);
            }
            c.M.At("Head").Yarn(0xE86A5A).Ring(V(0, 1.36f, .02f), .46f, .085f, Turned(-6, 0, 5));
            c.Patch(V(.30f, .96f, .56f), .10f);
        }, Air: .2f),
        // It has eaten what was in the bag with it.
        ["P_Undelivered"] = new(2600, .5f, 1.1f, .5f, 1.9f, Manner.Common, Look(0xFFF0A0, 0x6A3A2A, -8), c =>
        {
            var box = c.Body(c.M.Felt(0xD8A468), .3f, 1.3f).Box(V(0, .82f, 0), V(.66f, .54f, .48f), .10f);
            c.Face(box, V(0, .98f, -.40f), 1.05f, .80f);
            c.M.At("Hips").Yarn(0xF4E8D0).Box(V(0, .82f, 0), V(.685f, .05f, .50f), .04f).Box(V(-.30f, .82f, 0), V(.05f, .56f, .50f), .04f);
            c.M.At("HairTip").Yarn(0xF4E8D0).Strand(.05f, .03f, V(-.30f, 1.38f, 0), V(-.62f, 1.66f, .04f), V(-.72f, 1.42f, .06f), V(-.32f, 1.38f, .02f))
                .Strand(.05f, .03f, V(-.30f, 1.38f, 0), V(.02f, 1.68f, .04f), V(.12f, 1.44f, .06f), V(-.28f, 1.38f, .02f));
            // A stamp over the mouth, and three that say it was sent back.
            c.M.At("Hips").Felt(0xE8504A).Box(V(.06f, .62f, .50f), V(.22f, .12f, .03f), .02f, .02f, Turned(0, 0, -5));
            foreach (var (x, y, color) in (ReadOnlySpan<(float, float, int)>)[(.44f, 1.18f, 0x6AA8D0), (.46f, .92f, 0x7AB86A), (.44f, .44f, 0xF0C04A)])
                c.M.Felt(color).Box(V(x, y, .49f), V(.10f, .11f, .02f), .02f, .02f, Turned(0, 0, x * y * 20));
            foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(.28f, -.06f), (.44f, .10f)])
                c.M.At("Head").Felt(0xFFF8EC).Box(V(x, 1.46f, z), V(.16f, .20f, .025f), .02f, .02f, Turned(0, 12, -x * 50));
            c.Feet(0x9A6A40, .26f);
            c.Patch(V(-.50f, .44f, .49f), .09f);
        }),
    };
}
