using Vantoria.Content.Art.Figures;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Small marks that all members of a family wear.</summary>
internal static class FamilyMarks
{
    /// <summary>The Terraces hang on ropes; all companions from there wear a hook.</summary>
    public static void Rope(Figure f, Dye c)
    {
        f.Cloth(f.M.Yarn(0xE8C48A).Ring(V(0, f.Waist + f.B.Torso * .30f, 0), f.B.Belly + .06f, .042f));
        f.M.At("Hips").Yarn(0xE8C48A).Strand(.038f, .045f, V(.14f, f.Waist + f.B.Torso * .28f, f.B.Belly + .06f),
            V(.19f, f.Waist + .02f, f.B.Belly + .13f));
    }

    /// <summary>A strip of the curtain.</summary>
    public static void Valance(Figure f, Dye c)
    {
        f.M.At("Spine").Felt(0xC8384A).Skirt(V(0, f.Neck - .05f, 0), .07f, f.B.Chest + .17f, f.B.Chest + .02f, .03f);
        var fringe = f.M.Yarn(Dye.Brass);
        for (var i = 0; i < 10; i++)
            fringe.Ball(Around.Waist(i / 10f, f.B.Chest + .17f, f.Neck - .12f), V(.06f, .055f, .06f), .01f);
    }

    public static void Label(Figure f, Dye c) =>
        f.M.At("Hips").Wood(0xFFF8E8).Box(V(f.B.Belly + .10f, f.Waist + .10f, .12f), V(.07f, .20f, .02f), .02f, .02f, Turned(0, 10, -14));

    /// <summary>A tape measure, worn by all companions of Mending Street.</summary>
    public static void Tape(Figure f, Dye c)
    {
        var y = f.Neck + .0f;
        f.M.At("Spine").Felt(0xFFD84A).Ring(V(0, y, .01f), f.B.Chest * .72f + .06f, .045f);
        foreach (var x in Figure.Sides)
            f.Cloth(f.M.Felt(0xFFD84A).Strand(.04f, .04f, V(x * .14f, y - .03f, f.B.Chest), V(x * .17f, y - .20f, f.B.Belly + .05f),
                V(x * .17f, y - .34f + x * .06f, f.B.Belly + .07f)));
    }

    public static void RoomKey(Figure f, Dye c)
    {
        var at = V(-f.B.Belly - .05f, f.Waist + .02f, .14f);
        f.M.At("Hips").Metal(Dye.Brass).Ring(at, .06f, .022f, Turned(90, 0, 0)).Cone(at - V(0, .06f, 0), at - V(0, .24f, 0), .022f, .022f)
            .Box(at - V(-.04f, .21f, 0), V(.045f, .03f, .015f), .01f);
        f.M.Felt(0xC8384A).Ball(at + V(-.06f, -.10f, .03f), V(.055f, .075f, .02f));
    }

    /// <summary>At the Frost Fair all companions and things are on runners.</summary>
    public static void Runners(Figure f, Dye c)
    {
        foreach (var x in Figure.Sides)
        {
            var at = x * f.B.Belly * .46f;
            f.M.At(x < 0 ? "FootL" : "FootR").Metal(Dye.Tin)
                .Strand(.036f, .03f, V(at, .02f, -.26f), V(at, .02f, .12f), V(at, .05f, .34f), V(at, .18f, .44f), V(at, .24f, .36f));
        }
    }

    /// <summary>A mask, worn by all companions of the attic; pushed up, so that the face is seen.</summary>
    public static void HalfMask(Figure f, Dye c)
    {
        f.M.At("Head").Felt(0xFFF8EC).Ball(f.H(0, .74f, 1.0f), f.B.Head * V(.72f, .26f, .16f), .02f, Turned(-34, 0, -6));
        foreach (var x in Figure.Sides)
            f.M.Felt(Dye.Ink).Ball(f.H(x * .32f, .78f - x * .03f, 1.14f), f.B.Head * V(.19f, .12f, .09f), .01f, Turned(-34, 0, 0));
    }
}
