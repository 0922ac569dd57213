/*
 * Builds the costumes and hand tools of one group of characters out of balls, boxes, cones, rings
 * and strands. Methods that take a Figure hang their shapes on a bone named with At, and that
 * choice stays in force for later shapes until the next At. Apart from the helper Tag, methods
 * that take a Model build a tool about its own origin, along Y. Tag draws on whichever bone is
 * current, so its caller must choose one first. The four whole bodies, Tongs, Purse, TagCoat and
 * ThinBottle, also set BellPlace from the same measures as their shapes.
 */
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Modelling;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Clothes and tools of the Lost Property Office, and of the Bottle Post's people.</summary>
internal static class LostThings
{
    /// <summary>
    /// Shared by the ledger's pages, the band of the tongs' hat, the coat's tags and the bottle's
    /// letters, so a new value recolours them together.
    /// </summary>
    const int Paper = 0xFFF3DC;

    /// <summary>A numbered tag on a string.</summary>
    static void Tag(Model m, Vector3 from, Vector3 to, int color, float turn = 0)
    {
        // The card hangs from `to` and is not centred on it: its middle lies .06 lower and its
        // half height is .14, so it reaches from .20 below to .08 above. The string ends a little
        // over that edge.
        m.Yarn(0xC8A070).Cone(from, to + V(0, .12f, 0), .018f, .018f);
        m.Felt(color).Box(to - V(0, .06f, 0), V(.085f, .14f, .02f), .03f, .02f, Turned(0, turn, 0));
        // The step of .025 along Z is turned with the card, whose half thickness is .02. Left
        // unturned, the eyelet would slip off the front face as soon as `turn` is not zero. The
        // angle is in degrees.
        m.Felt(Dye.Deep(color, .6f)).Ball(to + V(0, .03f, 0) + Vector3.Transform(V(0, 0, .025f), Turned(0, turn, 0)), V(.025f, .025f, .012f));
    }

    /// <summary>As large as a door: everything is in it that ever stayed on a bench.</summary>
    public static void GreatLedger(Figure f, Dye c)
    {
        // The book has fixed measures and takes only the model from the figure. With a half height
        // of 1.02 about 1.06 its lower edge stays .04 above the ground.
        var middle = V(0, 1.06f, -.46f);
        f.M.At("Cape").Felt(c.Large).Box(middle, V(.84f, 1.02f, .05f), .05f).Box(middle - V(0, 0, .26f), V(.84f, 1.02f, .05f), .05f)
            .Box(middle + V(-.82f, 0, -.13f), V(.06f, 1.02f, .17f), .05f);
        // The first box is the block of pages between the covers. The second is a sheet on the
        // outside of the front cover: it reaches to .08, and the lines at .085 lie just proud of
        // it.
        f.M.Felt(Paper).Box(middle + V(.02f, 0, -.13f), V(.78f, .96f, .10f), .02f).Box(middle + V(.03f, 0, .06f), V(.70f, .90f, .02f), .02f);
        // One solid collects the seven lines, which run from .70 above the middle down to .70 - 6
        // * .22 = -.62.
        var lines = f.M.Felt(0xB8A890);
        for (var i = 0; i < 7; i++)
            lines.Cone(middle + V(-.54f, .70f - i * .22f, .085f), middle + V(.62f, .70f - i * .22f, .085f), .014f, .014f);
        // Fetched, after all.
        f.M.Felt(c.Accent).Cone(middle + V(-.60f, .50f, .10f), middle + V(.68f, .56f, .10f), .03f, .03f)
            .Strand(.05f, .05f, middle + V(.40f, 1.0f, .04f), middle + V(.46f, 1.20f, .10f), middle + V(.58f, 1.08f, .16f));
        // Sides supplies the sign of Y here, while both X values are written out, so each pass
        // makes two of the corner fittings.
        foreach (var y in Figure.Sides)
            f.M.Metal(Dye.Brass).Ball(middle + V(.80f, y * .96f, .02f), V(.10f, .10f, .08f))
                .Ball(middle + V(-.80f, y * .96f, .02f), V(.10f, .10f, .08f));
    }

    public static void RedPencil(Model m, Dye c)
    {
        m.Felt(c.Accent).Cone(V(0, -.34f, 0), V(0, .74f, 0), .085f, .085f);
        m.Wood(0xF0C890).Cone(V(0, .74f, 0), V(0, .96f, 0), .085f, .03f);
        // The lead starts at .95, inside the wood that ends at .96, so that no gap shows between
        // them.
        m.Felt(Dye.Deep(c.Accent)).Cone(V(0, .95f, 0), V(0, 1.06f, 0), .032f, .008f);
        m.Metal(Dye.Brass).Ring(V(0, -.30f, 0), .085f, .03f);
    }

    /// <summary>Two legs, one spring, and a hat for the office.</summary>
    public static void Tongs(Figure f, Dye c)
    {
        var top = f.Height + .04f;
        var head = V(0, f.HeadHeight, 0);
        foreach (var x in Figure.Sides)
        {
            f.M.At("Spine").Metal(c.Large)
                .Strand(.12f, .10f, V(x * .10f, top - .10f, -.05f), V(x * .44f, f.HeadHeight - .16f, -.05f), V(x * .52f, f.Waist + .34f, 0),
                    V(x * .28f, .40f, .02f));
            // Each foot hangs on its own bone, picked by the sign of x, and can move apart from
            // the leg above it, which belongs to the spine.
            f.M.At(x < 0 ? "FootL" : "FootR").Felt(c.Accent).Ball(V(x * .25f, .16f, .06f), V(.15f, .17f, .20f));
        }
        // The loop leaves a foot as the current bone, so the head has to be named again. The solid
        // is kept because Face needs the surface it is drawn on.
        var spring = f.M.At("Head").Felt(c.Answer).Ball(head, V(.44f, .40f, .34f)).Lit(.4f);
        f.M.Face(spring, head - V(0, .02f, .10f), 1.9f, 1.5f);
        f.M.Metal(Dye.Brass).Ball(V(0, f.Waist + .42f, 0), V(.12f, .12f, .10f))
            .Cone(V(-.48f, f.Waist + .42f, 0), V(.48f, f.Waist + .42f, 0), .045f, .045f);
        // The head ball has a half height of .40, so the brim rests exactly on its top.
        var hat = head + V(0, .40f, 0);
        f.M.Felt(c.Accent).Skirt(hat, .04f, .50f, .48f, .03f).Ball(hat + V(0, .10f, 0), V(.34f, .34f, .32f));
        f.M.Felt(Paper).Ring(hat + V(0, .10f, 0), .34f, .04f);
        Tag(f.M, hat + V(.34f, .10f, .10f), hat + V(.56f, -.16f, .16f), 0xFFD86A);
        f.Arms(c.Large, c.Accent);
        f.BellPlace = V(0, f.Waist + .26f, .10f);
    }

    public static void LuggageTag(Model m, Dye c)
    {
        m.Yarn(0xC8A070).Strand(.03f, .03f, V(0, -.34f, 0), V(.06f, 0, 0), V(-.03f, .24f, 0), V(0, .44f, 0));
        // The card spans .72 - .28 = .44 to 1.00, and the string from the grip ends at .44, right
        // at its lower edge.
        m.Felt(0xFFD86A).Box(V(0, .72f, 0), V(.22f, .28f, .04f), .06f).Cone(V(-.10f, .46f, 0), V(.10f, .46f, 0), .05f, .05f);
        m.Felt(c.Accent).Cone(V(-.12f, .78f, .045f), V(.12f, .78f, .045f), .02f, .02f).Cone(V(-.12f, .66f, .045f), V(.06f, .66f, .045f), .02f, .02f);
    }

    /// <summary>The clasp is his moustache. It snaps.</summary>
    public static void Purse(Figure f, Dye c)
    {
        Vector3 middle = V(0, f.HeadHeight - .24f, 0), half = V(.70f, .66f, .46f);
        // The second ball sits lower and is wider, .78 against .70, and the blend of .10 melts
        // both into one sagging bag.
        var bag = f.M.At("Spine").Felt(c.Large).Ball(middle, half).Ball(middle - V(0, .22f, 0), V(.78f, .48f, .50f), .10f).Lit(.3f);
        f.M.Face(bag, middle + V(0, .16f, -.14f), 1.7f, 1.2f);
        f.M.At("Spine").Metal(Dye.Brass)
            .Strand(.065f, .065f, middle + V(-.66f, .20f, 0), middle + V(-.44f, .58f, 0), middle + V(0, .70f, 0), middle + V(.44f, .58f, 0),
                middle + V(.66f, .20f, 0));
        // Half a moustache for each side, mirrored by x. The halves start .02 from the centre and
        // so meet, and Z falls from .52 to .40 to follow the round of the bag.
        foreach (var x in Figure.Sides)
            f.M.Metal(Dye.Brass)
                .Strand(.085f, .035f, middle + V(x * .02f, -.10f, .52f), middle + V(x * .26f, -.17f, .50f), middle + V(x * .48f, -.06f, .44f),
                    middle + V(x * .58f, .12f, .40f))
                .Ball(middle + V(x * .07f, -.06f, .54f), .085f);
        f.M.At("HairTip").Yarn(c.Accent)
            .Strand(.055f, .055f, middle + V(-.30f, .66f, 0), middle + V(-.36f, 1.06f, 0), middle + V(0, 1.28f, 0), middle + V(.36f, 1.06f, 0),
                middle + V(.30f, .66f, 0));
        f.M.At("Spine").Felt(c.Accent).Box(middle + V(.34f, -.44f, .40f), V(.13f, .12f, .04f), .03f, .02f, Turned(14, 26, 10));
        f.Arms(c.Large, c.Answer);
        f.Legs(c.Answer, c.Accent, 1.3f);
        f.BellPlace = middle + V(-.20f, -.46f, .46f);
    }

    /// <summary>A black coat, and on it everything that he has tied up so far.</summary>
    public static void TagCoat(Figure f, Dye c)
    {
        float low = .20f;
        // Centre and half height come from the hem and the neck, with .04 added so that the coat
        // reaches a little past both. The solid also goes to Cloth.
        f.Cloth(f.M.Felt(c.Large).Skirt(V(0, (f.Neck + low) / 2, 0), (f.Neck - low) / 2 + .04f, f.B.Belly + .30f, f.B.Chest + .05f, .05f));
        // The second skirt is narrower and .06 higher than the first, so cutting it out leaves a
        // wall and an open top. The box starts at Z .10 and opens the collar in front.
        f.M.At("Spine").Felt(Dye.Pale(c.Large, .18f)).Skirt(V(0, f.Neck + .12f, -.06f), .20f, .22f, .50f, .03f)
            .Skirt(V(0, f.Neck + .18f, -.06f), .20f, .20f, .48f, .02f).Cut()
            .Box(V(0, f.Neck + .3f, .56f), V(1, .6f, .46f), .06f, .03f).Cut();
        int[] colors = [Paper, 0xFFD86A, c.Accent, 0x8AC8D8];
        // Stands alone because Tag names no bone: without it the tags would follow the collar on
        // the spine.
        f.M.At("Hips");
        for (var i = 0; i < 9; i++)
        {
            // `turn` is a part of a full circle, from -.34 to .34, which leaves the back free.
            // Heights repeat after three tags and colours after four, so no two of the nine share
            // both.
            var (turn, y) = ((i - 4) * .085f, f.Waist + .26f - i % 3 * .20f);
            Tag(f.M, Around.Waist(turn, f.B.Belly + .05f, y + .20f), Around.Waist(turn, f.B.Belly + .24f, y), colors[i % 4], turn * 360);
        }
        f.BellPlace = V(0, f.Neck - .10f, f.B.Chest + .10f);
    }

    public static void OfficeHat(Figure f, Dye c)
    {
        var at = f.H(0, .86f, -.04f);
        // The crown has a half height of .36 and is raised by .36, so its foot is level with the
        // middle of the brim.
        f.M.At("Head").Felt(c.Large).Skirt(at, .04f, .68f, .66f, .03f).Skirt(at + V(0, .36f, 0), .36f, .40f, .46f, .04f);
        f.M.Felt(c.Accent).Ring(at + V(0, .10f, 0), .41f, .055f);
        Tag(f.M, at + V(.36f, .56f, .26f), at + V(.56f, .22f, .34f), 0xFFD86A, 30);
    }

    public static void OfficeStamp(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.22f, 0), V(0, .40f, 0), .055f, .06f).Ball(V(0, -.28f, 0), .11f);
        // The printing end points up, away from the grip: the block ends at .66 and the pad begins
        // at .655, just inside it.
        m.Wood(c.Large).Box(V(0, .54f, 0), V(.27f, .12f, .20f), .03f);
        m.Felt(c.Accent).Box(V(0, .70f, 0), V(.24f, .045f, .17f), .02f);
    }

    /// <summary>A thin bottle with its sender inside. The post is faster on long legs.</summary>
    public static void ThinBottle(Figure f, Dye c)
    {
        float low = f.Waist - .10f, shoulder = f.Height - .02f, middle = (low + shoulder) / 2;
        // The three skirts overlap before they blend: the body ends at the shoulder, the next
        // begins .06 below it, and the neck begins .26 above it, where the second still reaches to
        // .38. The ball cuts the window for the face.
        f.Shell(f.M.At("Spine").Metal(c.Large).Skirt(V(0, middle, -.02f), middle - low, .47f, .50f, .12f)
            .Skirt(V(0, shoulder + .16f, -.02f), .22f, .46f, .15f, .05f, blend: .12f)
            .Skirt(V(0, shoulder + .52f, -.02f), .26f, .15f, .15f, .03f, blend: .08f)
            .Ball(f.H(0, -.06f, 1.30f), f.B.Head * V(.98f, .94f, 1.0f), .04f).Cut().Lit(.45f));
        f.M.At("Head").Metal(Dye.Deep(c.Large)).Ring(V(0, shoulder + .72f, -.02f), .155f, .05f)
            .Ring(f.H(0, -.06f, 1.20f), .38f, .04f, Turned(84, 0, 0), .002f);
        // The cork begins .74 above the shoulder and the glass ends at .78, so it sits inside the
        // neck.
        f.M.Wood(0xD9A066).Skirt(V(0, shoulder + .88f, -.02f), .14f, .12f, .18f, .03f);
        // Five letters, on edge.
        int[] colors = [Paper, c.Accent, Paper, c.Answer, Paper];
        // The letters follow the round wall: from the middle outwards each step goes .06 back and
        // turns by 18 degrees, so the outer ones stand at 36. Odd ones are .05 higher.
        for (var i = 0; i < colors.Length; i++)
            f.M.At("Spine").Felt(colors[i])
                .Box(V((i - 2) * .155f, f.Neck - .24f + i % 2 * .05f, .46f - MathF.Abs(i - 2) * .06f), V(.075f, .17f, .045f), .02f, .004f,
                    Turned(0, (i - 2) * 18, (i - 2) * -4));
        f.M.Yarn(c.Accent).Ring(V(0, f.Neck - .34f, -.02f), .51f, .05f);
        f.BellPlace = V(0, low + .14f, .52f);
    }

    public static void WaxSeal(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Cone(V(0, -.30f, 0), V(0, .34f, 0), .06f, .07f).Ball(V(0, -.34f, 0), .09f);
        m.Metal(Dye.Brass).Skirt(V(0, .44f, 0), .09f, .12f, .17f, .02f);
        // The second, smaller ball is a blob off centre, so the wax does not look like a clean
        // disc.
        m.Felt(c.Accent).Ball(V(0, .58f, 0), V(.24f, .07f, .22f)).Ball(V(.20f, .56f, .08f), V(.08f, .05f, .08f)).Lit(.2f);
    }
}
