/*
 * Builds the ropes, bags and machines of a stage, as loads on a Figure or as single Models. Worn
 * pieces choose a bone with At before their parts, and take height, neck, waist and belly from the
 * figure so that ropes and belts meet the body. The sandbags at the hips and the one on a rope
 * both go through Bag, which draws on whatever model and bone it is handed.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Clothes and tools of the Cupboard Theatre: ropes, pulleys and weather machines.</summary>
internal static class StageHands
{
    const int Sack = 0xD8B078, Rope = 0xF0D8A0;

    /// <summary>Of tin, and twice as high as he is. It is never quite still.</summary>
    public static void ThunderSheet(Figure f, Dye c)
    {
        const int folds = 9;
        float low = .30f, high = f.Height * 1.62f, step = (high - low) / folds;
        var tin = f.M.At("Cape").Metal(c.Large);
        for (var i = 0; i < folds; i++)
        {
            // Each fold runs from its own bend to the next one's, so neighbouring panels meet: the
            // next of fold 0, about .119, is the bend of fold 1. The lean is turned into degrees,
            // as Turned takes them.
            var (bend, next) = (Sin(i * 1.15f) * .13f, Sin((i + 1) * 1.15f) * .13f);
            var lean = Atan2(next - bend, step) * 180 / PI;
            // The panel sits halfway between both bends. Its half height is .56 of a step, not .5,
            // so the panels overlap and no slit opens where the sheet changes its lean.
            tin.Box(V(0, low + (i + .5f) * step, -.42f + (bend + next) / 2), V(.74f, step * .56f, .035f), .02f, .03f, Turned(lean, 0, 0));
        }
        tin.Lit(.35f);
        f.M.Wood(Dye.Oak).Box(V(0, high + .02f, -.42f), V(.84f, .07f, .09f), .03f);
        foreach (var x in Figure.Sides)
        {
            f.M.Metal(Dye.Brass).Ball(V(x * .62f, high + .02f, -.32f), .055f);
            f.M.Felt(c.Accent)
                .Strand(.045f, .045f, V(x * .24f, f.Neck - .34f, f.B.Chest), V(x * .22f, f.Neck, f.B.Chest * .4f), V(x * .30f, f.Neck + .02f, -.36f));
        }
        // A patch where it was shaken too well.
        f.M.Metal(c.Accent).Box(V(.38f, high - .42f, -.31f), V(.17f, .15f, .03f), .03f, .004f, Turned(0, 0, 12));
    }

    public static void Beater(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.44f, 0), V(0, .56f, 0), .045f, .04f);
        m.Yarn(Dye.Cream).Ball(V(0, .72f, 0), V(.25f, .23f, .23f)).Lit(.2f);
        m.Felt(c.Accent).Ring(V(0, .54f, 0), .085f, .035f);
    }

    /// <summary>From the wheel above his head down to the belt: he could be pulled out of the picture at any time.</summary>
    public static void Pulley(Figure f, Dye c)
    {
        var wheel = V(0, f.Height + .60f, -.10f);
        f.M.At("Cape").Wood(c.Large).Skirt(wheel, .09f, .42f, .42f, .03f, Turned(90, 0, 0)).Ring(wheel, .42f, .075f, Turned(90, 0, 0));
        f.M.Metal(Dye.Brass).Ball(wheel, V(.13f, .13f, .16f)).Cone(wheel, wheel + V(0, .66f, 0), .07f, .05f)
            .Ring(wheel + V(0, .78f, 0), .13f, .045f, Turned(90, 0, 0));
        for (var i = 0; i < 5; i++)
            f.M.Felt(c.Accent).Ball(Around.Wheel(wheel + V(0, 0, .11f), i / 5f, .24f), V(.055f, .055f, .03f), .004f);
        // The ropes leave the wheel at its radius of .42 and end at Belly + .06, the radius of the
        // belt ring below; change these in pairs.
        foreach (var x in Figure.Sides)
            f.M.Yarn(Rope)
                .Strand(.05f, .05f, wheel + V(x * .42f, 0, 0), V(x * .50f, f.Neck + .10f, -.14f), V(x * (f.B.Belly + .06f), f.Waist + .12f, 0));
        f.Cloth(f.M.Yarn(Rope).Ring(V(0, f.Waist + .10f, 0), f.B.Belly + .06f, .06f));
    }

    public static void Sandbags(Figure f, Dye c)
    {
        for (var i = 0; i < 4; i++)
        {
            // The turns mirror each other, .12 with .88 and .30 with .70, which leaves the front
            // and the back free. Bands alternate by i, so mirrored bags differ in colour.
            var turn = i switch { 0 => .12f, 1 => .30f, 2 => .70f, _ => .88f };
            Bag(f.M.At("Hips"), Around.Waist(turn, f.B.Belly + .16f, f.Waist + .02f), .15f, i % 2 == 0 ? c.Accent : c.Large);
        }
    }

    /// <summary>On a rope, so that it comes back.</summary>
    public static void Sandbag(Model m, Dye c)
    {
        m.Yarn(Rope).Strand(.04f, .04f, V(0, .40f, 0), V(.03f, .22f, 0), V(0, .08f, 0));
        Bag(m, V(0, -.22f, 0), .23f, c.Accent);
    }

    /// <summary>
    /// All lengths are multiples of size, so one shape serves for .15 and .23. The neck reaches 1.5
    /// sizes up: for Sandbag that is -.22 + .345 = .125, and its rope, which ends at .08, is
    /// therefore tucked in.
    /// </summary>
    static void Bag(Model m, Vector3 at, float size, int band)
    {
        m.Yarn(Sack).Ball(at, V(size, size * 1.1f, size * .92f), .02f)
            .Cone(at + V(0, size * .8f, 0), at + V(0, size * 1.5f, 0), size * .3f, size * .5f, .03f);
        m.Felt(band).Ring(at + V(0, size * 1.06f, 0), size * .34f, size * .16f).Ring(at, size * .97f, size * .14f);
    }
}
