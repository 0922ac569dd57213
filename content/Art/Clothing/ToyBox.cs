/*
 * Builds uniforms, costumes and tools for toy figures, some of them only trimmings and some nearly
 * a whole body. Pieces that take a Figure are placed by its measures and hung on a bone with At,
 * which later parts go on using until another bone is named. Those that take a Model lie around
 * its origin, and a few of them get no Dye because their colours are fixed. Long rows, such as
 * plume, fringe and lacing, are worked out in loops from a share between 0 and 1. Several costumes
 * move the bell to the front of what they add.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Uniforms of the Moth-Eaten Guard, and clothes of other toys.</summary>
internal static class ToyBox
{
    /// <summary>Straw shows where the moths were.</summary>
    public static void MothHoles(Figure f, Dye c)
    {
        foreach (var (turn, up, size) in (ReadOnlySpan<(float, float, float)>)[(.13f, .30f, .085f), (-.10f, .12f, .065f), (.30f, .16f, .075f)])
        {
            // The radius shrinks a little with height, by .036 at up = .30, and the straw and the
            // darker ring around it share this place. A turn of -.10 lies as far to one side of
            // the front as .10 does to the other.
            var at = Around.Waist(turn, f.B.Belly + .025f - up * .12f, f.Waist + up);
            f.M.At("Spine").Yarn(0xF0D28A).Ball(at, V(size, size, size * .6f), .01f, Turned(0, turn * 360, 0));
            f.M.Felt(Dye.Deep(c.Answer, .5f)).Ring(at, size, .02f, Turned(90, turn * 360, 0));
        }
    }

    public static void GreatPlume(Figure f, Dye c)
    {
        Vector3 brim = f.H(0, .62f, .02f), top = f.H(0, 1.70f, 0);
        // The middle and half the height are both worked out from brim and top, so the hat follows
        // when either of them is moved.
        f.M.At("Head").Felt(Dye.Deep(c.Answer, .8f)).Skirt((brim + top) / 2, (top.Y - brim.Y) / 2, f.B.Head.X * 1.02f, f.B.Head.X * 1.16f, .05f);
        f.M.Metal(Dye.Brass).Ring(brim, f.B.Head.X * 1.04f, .05f).Ball(f.H(0, 1.12f, 1.16f), V(.17f, .17f, .05f));
        f.M.Felt(Dye.Ink).Ball(f.H(0, .62f, 1.0f), V(.40f, .05f, .26f), .02f, Turned(14, 0, 0));
        ReadOnlySpan<Vector3> way =
        [
            top + V(0, -.04f, .10f), top + V(0, .42f, .20f), top + V(0, .84f, .04f), top + V(0, .98f, -.44f), top + V(0, .66f, -.90f),
            top + V(0, .14f, -1.04f),
        ];
        for (var i = 0; i < 15; i++)
        {
            // Dividing by 14 for fifteen tufts lets share reach both 0 and 1, the two ends of the
            // path. The thickness goes from .16 at the ends to .31 in the middle, at i = 7.
            var share = i / 14f;
            var (at, thick) = (Around.Path(way, share), .16f + Sin(share * PI) * .15f);
            f.M.At("HairTip").Yarn(i % 3 == 1 ? Dye.Pale(c.Large, .3f) : c.Large).Ball(at, thick, .08f).Lit(.25f);
            // The barbs hang outwards, longest where it bends.
            var ahead = Maths.Normal(Around.Path(way, MathF.Min(share + .06f, 1)) - Around.Path(way, MathF.Max(share - .06f, 0)));
            // Four directions square to ahead. The first two swap Y and Z with one sign changed,
            // and that works because the points of the path differ only in Y and Z; a plume bent
            // sideways would need other sides.
            foreach (var side in (ReadOnlySpan<Vector3>)[V(0, ahead.Z, -ahead.Y), V(0, -ahead.Z, ahead.Y), V(1, 0, 0), V(-1, 0, 0)])
                f.M.Yarn(i % 2 == 0 ? c.Large : Dye.Deep(c.Large, .86f))
                    .Cone(at, at + side * (thick * 2) + ahead * (thick * .9f), thick * .62f, .035f, .03f);
        }
    }

    public static void ButtonBrush(Model m, Dye c)
    {
        m.Wood(0xC88448).Cone(V(0, -.34f, 0), V(0, .12f, 0), .055f, .07f, .03f).Box(V(0, .42f, 0), V(.10f, .30f, .13f), .06f);
        for (var i = 0; i < 6; i++)
            m.Felt(Dye.Cream).Cone(V(.08f, .20f + i * .09f, 0), V(.28f, .20f + i * .09f, 0), .075f, .06f, .01f);
    }

    /// <summary>Folded out of yesterday's news.</summary>
    public static void PaperHat(Figure f, Dye c)
    {
        var low = f.H(0, .50f, 0);
        // Two sheets lean against each other, and both end in one point.
        foreach (var x in Figure.Sides)
        {
            var sheet = f.M.At("Head").Felt(x < 0 ? 0xF4EBD6 : 0xFFF8E8)
                .Box(low + V(x * .26f, .56f, 0), V(.05f, .60f, 1.12f), .03f, turn: Turned(0, 0, x * 20));
            // Two boxes turned by 45 degrees take off the front and back upper corners, which
            // leaves a triangle. They are .8 wide to each side, so the slant of the thin sheet
            // does not carry it out of the cut.
            foreach (var z in Figure.Sides)
                sheet.Box(low + V(x * .26f, 1.10f, z * 1.08f), V(.8f, .62f, .98f), .01f, .005f, Turned(z * 45, 0, 0)).Cut();
        }
        f.M.Felt(0xFFF8E8).Box(low + V(0, .10f, 0), V(f.B.Head.X * 1.06f, .12f, f.B.Head.Z * 1.16f), .07f).Lit(.3f);
        // The printed lines follow the sheet inwards and get shorter towards the point: half
        // lengths of .50, .37 and .24.
        foreach (var x in Figure.Sides)
            for (var i = 0; i < 3; i++)
                f.M.Felt(0x9A94A6).Box(low + V(x * (.42f - i * .05f), .34f + i * .17f, .04f), V(.02f, .022f, .50f - i * .13f), .01f);
        f.M.Felt(c.Large).Ball(low + V(.48f, .14f, .62f), V(.05f, .13f, .13f)).Ball(low + V(-.48f, .14f, .62f), V(.05f, .13f, .13f));
    }

    /// <summary>As large as the rest of him, and sewn on with one stitch.</summary>
    public static void LooseArm(Figure f, Dye c)
    {
        foreach (var x in Figure.Sides)
            f.M.At("Spine").Yarn(c.Accent).Ball(V(x * (f.B.Chest + .06f), f.Neck - .06f, 0), V(.17f, .07f, .17f));
        // Sleeve and hand hang on two bones but are measured from the same palm, so they fit
        // together. The sleeve ends at -.02, and the ring at .02 covers the seam.
        var palm = f.Palm(1);
        f.M.At("ForeR").Felt(c.Large).Cone(palm + V(-.06f, .16f, 0), palm + V(.02f, -.02f, 0), .15f, .20f, .05f);
        f.M.At("HandR").Felt(Dye.Cream).Ball(palm + V(.03f, -.16f, .02f), V(.20f, .24f, .22f))
            .Ball(palm + V(-.10f, -.08f, .20f), V(.10f, .13f, .10f), .05f).Lit(.3f);
        f.M.Yarn(c.Accent).Ring(palm + V(.02f, .02f, 0), .19f, .045f);
    }

    /// <summary>The arm by itself, while it is on its way.</summary>
    public static void FlyingArm(Model m)
    {
        // The arm lies along Z with the hand at the positive end. The torn thread starts at -.84,
        // just inside the sleeve's end at -.86, and trails away behind.
        m.Felt(0x3E9A8A).Cone(V(0, 0, -.86f), V(0, 0, .02f), .20f, .30f, .06f);
        m.Yarn(0xF0B83A).Ring(V(0, 0, .08f), .30f, .08f, Turned(90, 0, 0))
            .Strand(.04f, .03f, V(0, 0, -.84f), V(.05f, .20f, -1.02f), V(-.05f, .02f, -1.16f), V(.04f, .24f, -1.32f));
        m.Felt(Dye.Cream).Ball(V(0, 0, .48f), V(.34f, .36f, .44f)).Ball(V(0, .34f, .30f), V(.15f, .20f, .17f), .06f).Lit(.3f);
    }

    public static void LooseThread(Model m)
    {
        m.Yarn(0xF0B83A).Strand(.035f, .03f, V(0, 0, 0), V(.12f, -.12f, .06f), V(.04f, -.22f, -.06f), V(.16f, -.34f, .05f), V(.08f, -.48f, -.02f));
        m.Yarn(0xF0D28A).Ball(V(0, 0, 0), .08f);
    }

    public static void Drum(Figure f, Dye c)
    {
        var middle = V(-.06f, f.Waist + .10f, f.B.Belly + .34f);
        f.M.At("Spine").Felt(c.Answer).Skirt(middle, .26f, .42f, .42f, .04f);
        // Sides serves here for below and above: the rims sit at -.26 and .26, which is the drum's
        // half height.
        foreach (var y in Figure.Sides)
            f.M.Metal(Dye.Brass).Ring(middle + V(0, y * .26f, 0), .42f, .045f);
        f.M.Felt(Dye.Cream).Skirt(middle + V(0, .27f, 0), .02f, .40f, .40f, .01f).Lit(.3f);
        // The cord zigzags: even pieces climb, odd ones fall, and each starts where the last one
        // ended. The count must stay even, so that the tenth ends low at turn 1, where the first
        // begins.
        for (var i = 0; i < 10; i++)
            f.M.Yarn(Dye.Cream)
                .Cone(middle + Around.Waist(i / 10f, .44f, i % 2 == 0 ? -.24f : .24f),
                    middle + Around.Waist((i + 1) / 10f, .44f, i % 2 == 0 ? .24f : -.24f), .022f, .022f);
        f.BellPlace = middle + V(0, .02f, .46f);
    }

    public static void Drumstick(Model m, Dye c)
    {
        m.Wood(0xC88448).Cone(V(0, -.30f, 0), V(0, .86f, 0), .055f, .04f).Ball(V(0, .92f, 0), V(.085f, .11f, .085f));
        m.Felt(c.Accent).Ring(V(0, .02f, 0), .055f, .03f);
    }

    public static void WornBusby(Figure f, Dye c)
    {
        Vector3 low = f.H(0, .66f, -.02f), top = f.H(0, 2.5f, -.04f);
        f.M.At("Head").Felt(Dye.Pale(c.Large, .35f)).Cone(low, top, f.B.Head.X * .98f, f.B.Head.X * .80f, .08f);
        var wool = f.M.At("Head").Yarn(c.Large);
        for (var row = 0; row < 6; row++)
            for (var i = 0; i < 5; i++)
            {
                // The fur is still thick at the back and on the other side.
                var turn = .30f + i * .075f + row % 2 * .035f;
                // Dividing by 5.2 rather than 5 stops the sixth row at about .96 of the cap's
                // height, leaving the crown to the single ball that follows.
                wool.Ball(Around.Waist(turn, f.B.Head.X * 1.08f, low.Y + .04f + row * (top.Y - low.Y) / 5.2f), .235f, .05f);
            }
        wool.Ball(top + V(-.10f, .04f, -.16f), .30f, .08f);
        f.M.Metal(Dye.Brass)
            .Strand(.035f, .035f, f.H(-.96f, .40f, .30f), f.H(-.52f, -.62f, .84f), f.H(0, -.98f, .78f),
                f.H(.52f, -.62f, .84f), f.H(.96f, .40f, .30f));
        var back = f.M.At("Cape").Yarn(c.Large);
        for (var i = 0; i < 5; i++)
            back.Ball(Around.Waist(.40f + i * .06f, f.B.Belly + .10f, f.Neck - .12f - i % 3 * .17f), .17f, .05f);
    }

    public static void CorkGun(Model m, Dye c)
    {
        m.Wood(0xA8643A).Cone(V(0, -.40f, 0), V(0, .10f, 0), .12f, .07f, .03f).Box(V(0, -.40f, -.03f), V(.05f, .13f, .13f), .03f);
        m.Metal(Dye.Tin).Cone(V(0, .06f, 0), V(0, .94f, 0), .065f, .075f);
        // The cork starts at .92, inside the barrel that ends at .94, and widens from .075 to .10,
        // so it stands out over the muzzle.
        m.Felt(0xD8A468).Cone(V(0, .92f, 0), V(0, 1.10f, 0), .075f, .10f);
        m.Yarn(c.Accent).Strand(.025f, .02f, V(0, 1.06f, .08f), V(0, .84f, .20f), V(0, .66f, .08f));
    }

    /// <summary>On five eggs, though there are five chicks already.</summary>
    public static void BroodyHen(Figure f, Dye c)
    {
        var middle = V(0, f.Waist + .34f, -.08f);
        f.M.At("Spine").Felt(c.Large).Ball(middle, V(.80f, .50f, .82f))
            .Cone(middle + V(0, .16f, -.58f), middle + V(0, .72f, -1.10f), .36f, .10f, .16f);
        var tail = f.M.At("Cape").Felt(0xC8885A).Lit(.2f);
        foreach (var x in (ReadOnlySpan<float>)[-.20f, 0, .20f])
            tail.Cone(middle + V(x, .40f, -.84f), middle + V(x * 1.8f, 1.02f, -1.20f), .16f, .07f, .03f);
        var head = f.M.At("Head").Felt(c.Large).Ball(f.H(0, .02f, -.02f), f.B.Head * .98f).Lit(.35f);
        f.M.Face(head, f.H(0, -.02f, 0), 2.2f, 1.6f);
        f.M.Felt(0xF0A030).Cone(f.H(0, -.18f, .92f), f.H(0, -.34f, 1.42f), .11f, .03f);
        f.M.Felt(0xE0483E).Ball(f.H(.05f, -.62f, 1.02f), V(.07f, .13f, .07f)).Ball(f.H(-.18f, -.58f, .98f), V(.06f, .11f, .06f));
        // The comb runs from front to back at .52, .18, -.16 and -.50, with the two middle lobes
        // .14 higher, so that it makes an arch.
        for (var i = 0; i < 4; i++)
            f.M.At("HairTip").Felt(0xE0483E).Ball(f.H(0, 1.10f + (i is 1 or 2 ? .14f : 0), .52f - i * .34f), V(.09f, .19f, .15f), .05f);
        f.Arms(c.Large, Dye.Deep(c.Large, .84f), null, 1.5f);
        f.Legs(0xF0A030, 0xF0A030, 1.3f);
    }

    /// <summary>Crossed in front and knotted behind, with a warm place for five.</summary>
    public static void Shawl(Figure f, Dye c)
    {
        // The same middle as the body in BroodyHen, whose half sizes of .80, .50 and .82 are
        // smaller than the shawl's .87, .55 and .90. If one is moved, move the other.
        var middle = V(0, f.Waist + .34f, -.08f);
        // The box takes away the lower part: its upper face lies .74 - .70 = .04 below the middle,
        // and its tilt of 8 degrees makes the edge hang lower in front.
        f.M.At("Spine").Yarn(c.Answer).Ball(middle - V(0, .06f, .02f), V(.87f, .55f, .90f))
            .Box(middle - V(0, .74f, 0), V(1.2f, .70f, 1.2f), .02f, .02f, Turned(8, 0, 0)).Cut().Lit(.25f);
        for (var i = 0; i < 20; i++)
        {
            var turn = i / 20f;
            // Places the fringe along that tilted edge. In front the cosine is 1 and the height
            // -.14, behind it is -1 and the height .10, close to what 8 degrees give over a depth
            // of .89. A new tilt needs a new .12.
            var at = middle + V(Sin(turn * Tau) * .87f, -.02f - Cos(turn * Tau) * .12f, Cos(turn * Tau) * .89f);
            f.M.Yarn(c.Accent).Ball(at - V(0, .07f, 0), V(.085f, .10f, .085f), .02f);
        }
        f.M.Yarn(c.Accent).Ring(V(0, f.Neck - .10f, .02f), .44f, .055f);
        f.BellPlace = middle + V(0, .22f, .88f);
    }

    public static void KnittingBasket(Model m, Dye c)
    {
        m.Wood(0xD8A05A).Skirt(V(0, .26f, 0), .17f, .20f, .29f, .04f).Cone(V(-.10f, .46f, 0), V(-.30f, .88f, 0), .035f, .025f)
            .Cone(V(-.06f, .46f, 0), V(.06f, .92f, 0), .035f, .025f);
        m.Yarn(c.Accent).Ball(V(-.11f, .48f, .04f), .18f);
        m.Yarn(c.Answer).Ball(V(.14f, .46f, -.03f), .15f);
    }

    /// <summary>Measured for walls, and worn behind the ear.</summary>
    public static void GreatPencil(Figure f, Dye c)
    {
        Vector3 from = f.H(1.12f, -.40f, -1.9f), to = f.H(1.12f, 1.06f, 2.1f);
        // Gives a point along the pencil, 0 at the rubber and 1 at the tip. Most pieces overlap by
        // a hundredth, and the brass band, .165 against .15, covers the joint between rubber and
        // wood.
        Vector3 At(float share) => Maths.Lerp(from, to, share);
        f.M.At("Head").Wood(c.Large).Cone(At(.12f), At(.84f), .15f, .15f);
        f.M.Felt(0xF4A0A8).Cone(At(0), At(.07f), .15f, .15f, .02f);
        f.M.Metal(Dye.Brass).Cone(At(.06f), At(.13f), .165f, .165f);
        f.M.Wood(0xF4D8A8).Cone(At(.84f), At(.94f), .15f, .08f);
        f.M.Felt(Dye.Ink).Cone(At(.93f), At(1), .09f, .03f);
    }

    /// <summary>With a loop for everything, and nothing in any of them.</summary>
    public static void EmptyToolBelt(Figure f, Dye c)
    {
        f.M.At("Hips").Felt(0x9A5A34).Ring(V(0, f.Waist + .08f, 0), f.B.Belly + .06f, .065f);
        // The turns leave the front free for the buckle, and turn * 360 swings each loop round to
        // face outwards.
        foreach (var turn in (ReadOnlySpan<float>)[-.22f, -.10f, .12f, .24f])
            f.M.Felt(0xB87040).Ring(Around.Waist(turn, f.B.Belly + .12f, f.Waist - .06f), .075f, .025f, Turned(90, turn * 360, 0));
        f.M.Metal(Dye.Brass).Box(V(0, f.Waist + .08f, f.B.Belly + .10f), V(.075f, .06f, .025f), .02f);
    }

    public static void WorkGlove(Model m, Dye c)
    {
        var glove = m.Felt(0xE8B04A).Ball(V(0, 0, 0), V(.15f, .14f, .15f)).Cone(V(0, .02f, -.06f), V(0, .14f, -.16f), .10f, .14f, .03f)
            .Cone(V(.10f, .02f, 0), V(.23f, .06f, .08f), .055f, .045f);
        // The factors .9 and 1.3 spread the fingers: the outer ones go from about .10 to .15
        // sideways, while the middle one stays straight.
        foreach (var x in (ReadOnlySpan<float>)[-.115f, 0, .115f])
            glove.Cone(V(x * .9f, -.04f, .06f), V(x * 1.3f, -.17f, .22f), .058f, .05f);
        m.Felt(0xB87040).Ring(V(0, .14f, -.16f), .12f, .035f, Turned(-50, 0, 0));
    }

    public static void Broom(Model m)
    {
        m.Wood(0xD8A05A).Cone(V(0, -.50f, 0), V(0, 1.05f, 0), .05f, .05f);
        // The box begins at Z = .16 and the brush is up to .27 thick, so the Cut gives the
        // bristles one flat side.
        m.Yarn(0xE8C46A).Skirt(V(0, 1.34f, 0), .28f, .09f, .27f, .05f).Box(V(0, 1.34f, .30f), V(.4f, .4f, .14f), .02f).Cut();
        m.Felt(0xD8503F).Ring(V(0, 1.12f, 0), .11f, .035f).Ring(V(0, 1.26f, 0), .16f, .03f);
    }

    public static void Ladder(Model m)
    {
        foreach (var z in Figure.Sides)
            m.Wood(0xC88448).Box(V(0, .52f, z * .20f), V(.045f, 1.15f, .045f), .02f);
        // The rungs go from -.36 to 1.40 in steps of .44, with the third at .52, the middle of the
        // rails. They end at .20 to each side, where the rails stand.
        for (var i = 0; i < 5; i++)
            m.Wood(0xE0A868).Cone(V(0, -.36f + i * .44f, -.20f), V(0, -.36f + i * .44f, .20f), .038f, .038f);
    }

    public static void GreatUmbrella(Model m)
    {
        m.Wood(0x9A5A34).Strand(.045f, .045f, V(0, -.30f, .16f), V(0, -.46f, .10f), V(0, -.40f, 0), V(0, 0, 0), V(0, 1.50f, 0));
        m.Felt(0x3E7AC0).Skirt(V(0, .98f, 0), .52f, .30f, .07f, .05f);
        // The stripes follow the folded cloth, which narrows from .30 at .46 to .07 at 1.50. Six
        // of them let the two colours alternate all the way round; an odd number would put two
        // alike together.
        for (var i = 0; i < 6; i++)
            m.Felt(i % 2 == 0 ? 0xFFF3DC : 0xE8607E).Cone(Around.Waist(i / 6f, .30f, .48f), Around.Waist(i / 6f, .08f, 1.48f), .05f, .02f);
        m.Metal(Dye.Brass).Cone(V(0, 1.48f, 0), V(0, 1.72f, 0), .04f, .015f);
    }
}
