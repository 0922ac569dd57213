/*
 * Builds roofs, belfries, weathercocks and other parts of towers as costumes, and small matching
 * things for the hand. Methods on a Figure are run by Dressed.Wear one after the other, methods on
 * a Model build the held item, and both take their colours from the same Dye. Pieces tied to the
 * head are placed with f.H, larger ones from the neck, waist or height, so they follow the build.
 * Parts of one piece may hang on different bones: a bell or a weathercock on HairTip can move
 * apart from its support on Head.
 */
using Vantoria.Content.Art.Figures;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Clothing;

/// <summary>Towers and parts of towers. They are worn over a quilt.</summary>
internal static class BellTowers
{
    /// <summary>
    /// Stone is shared by the gable, the arch and the coping stone, so a stone in the hand matches
    /// the building.
    /// </summary>
    const int Stone = 0xE8DCC8, Glow = 0xFFE08A;

    /// <summary>Patches around the waist.</summary>
    public static void Quilt(Figure f, Dye c)
    {
        // An odd number: the second row then starts with the other colour, and patches above each
        // other differ.
        const int around = 9;
        float top = f.Waist + .20f, low = .16f, wide = f.B.Belly + .17f;
        f.M.At("Hips").Felt(c.Answer).Skirt(V(0, (top + low) / 2, 0), (top - low) / 2, wide, f.B.Belly + .04f, .05f);
        var patches = f.M.Felt(Dye.Pale(c.Large, .25f));
        var others = f.M.Felt(c.Accent);
        for (var i = 0; i < around * 2; i++)
        {
            // i counts through both rows: i = 10 is place 1 of row 1, at turn 1.5 / 9. The upper
            // row sits .06 closer because the quilt narrows upwards, and each patch is turned by
            // the same share of 360 degrees to face outwards.
            var (turn, row) = ((i % around + .5f) / around, i / around);
            (i % 2 == 0 ? patches : others).Box(Around.Waist(turn, wide - .04f - row * .06f, low + .12f + row * .22f), V(.12f, .105f, .05f), .03f,
                .003f, Turned(0, turn * 360, 0));
        }
    }

    /// <summary>The front of a house, in steps up to its chimney, on two beams.</summary>
    public static void StepGable(Figure f, Dye c)
    {
        var foot = V(0, f.Neck - .06f, -.44f);
        var wall = f.M.At("Cape").Felt(c.Large);
        // Steps are .42 high but only .40 apart, so they overlap. Each is .26 narrower on both
        // sides than the one below.
        for (var i = 0; i < 4; i++)
            wall.Box(foot + V(0, .26f + i * .40f, 0), V(1.04f - i * .26f, .21f, .12f), .03f, .002f);
        var caps = f.M.Felt(Stone);
        // A cap sticks out .04 past its step and reaches .04 under the next one. On the top step
        // the two caps meet in the middle and close it.
        for (var i = 0; i < 4; i++)
            foreach (var x in Figure.Sides)
                caps.Box(foot + V(x * (.91f - i * .26f), .50f + i * .40f, 0), V(.17f, .045f, .16f), .03f, .002f);
        f.M.Felt(Glow).Ball(foot + V(0, 1.22f, .11f), V(.15f, .19f, .04f)).Lit(.8f);
        // The bars lie at .16, just in front of the pane, which bulges to .15.
        f.M.Wood(Dye.Deep(Dye.Oak)).Cone(foot + V(-.17f, 1.22f, .16f), foot + V(.17f, 1.22f, .16f), .022f, .022f)
            .Cone(foot + V(0, 1.02f, .16f), foot + V(0, 1.42f, .16f), .022f, .022f);
        // The lower ends are measured from the ground and not from the foot of the wall, so the
        // beams get longer on a taller figure.
        foreach (var x in Figure.Sides)
            f.M.Wood(Dye.Oak).Cone(foot + V(x * .62f, .10f, .02f), V(x * .74f, .07f, -.50f), .075f, .075f);
    }

    /// <summary>Newly tiled, to a ridge with two horns.</summary>
    public static void TiledRoof(Figure f, Dye c)
    {
        var ridge = f.H(0, 2.55f, -.1f);
        foreach (var x in Figure.Sides)
        {
            var lean = Turned(0, 0, x * -43);
            // Half the board is .80 long, which at 43 degrees is about .59 across and .55 up. From
            // this middle its upper edge therefore ends at the ridge, where it meets the other
            // side. Angle, length and middle belong together.
            var middle = ridge + V(x * .56f, -.52f, 0);
            f.M.At("Head").Felt(Dye.Deep(c.Large)).Box(middle, V(.80f, .055f, .50f), .03f, .002f, lean);
            // Row 0 is next to the ridge on both sides, as x mirrors the offset before it is
            // turned into the slope. Tiles are .46 long at a distance of .40, so rows overlap;
            // sideways a gap of .02 stays.
            for (var row = 0; row < 4; row++)
                for (var i = 0; i < 3; i++)
                    f.M.Felt((row + i) % 2 == 0 ? c.Large : Dye.Pale(c.Large, .22f)).Box(middle
                        + Vector3.Transform(V(x * (row * .40f - .60f), .07f, (i - 1) * .33f), lean),
                        V(.23f, .045f, .155f), .03f, .002f, lean);
            // Here x chooses front or back instead of left or right, so each pass adds one horn at
            // one end of the ridge.
            f.M.Metal(Dye.Brass).Strand(.05f, .02f, ridge + V(0, .06f, x * .42f), ridge + V(0, .24f, x * .56f), ridge + V(0, .42f, x * .50f));
        }
        f.M.Felt(c.Accent).Cone(ridge + V(0, .05f, -.50f), ridge + V(0, .05f, .50f), .075f, .075f);
    }

    /// <summary>The doors are open, and there is light inside.</summary>
    public static void OpenBelfry(Figure f, Dye c)
    {
        Vector3 floor = f.H(0, 1.02f, -.02f), roof = floor + V(0, .84f, 0);
        f.M.At("Head").Wood(c.Answer).Box(floor, V(.60f, .06f, .54f), .03f);
        var posts = f.M.Felt(c.Large);
        foreach (var x in Figure.Sides)
        {
            // The posts lean inwards a little. The door leaf after them is turned so that its
            // inner edge comes to z .44, beside the front post, as if hinged there.
            posts.Cone(floor + V(x * .50f, 0, .44f), roof + V(x * .46f, 0, .40f), .065f, .06f)
                .Cone(floor + V(x * .50f, 0, -.44f), roof + V(x * .46f, 0, -.40f), .065f, .06f);
            // two leaves of a door
            f.M.Wood(c.Accent).Box(floor + V(x * .92f, .40f, .30f), V(.34f, .34f, .04f), .03f, .002f, Turned(0, x * 24, 0));
            // Written out for a leaf turned by 24 degrees; with another angle the knob would leave
            // the wood.
            f.M.Metal(Dye.Brass).Ball(floor + V(x * 1.12f, .38f, .28f), .05f);
        }
        f.M.Felt(c.Large).Skirt(roof + V(0, .28f, 0), .28f, .74f, .06f, .03f);
        f.M.Felt(Dye.Deep(c.Large)).Ring(roof + V(0, .04f, 0), .74f, .055f);
        f.M.Metal(Dye.Brass).Cone(roof + V(0, .54f, 0), roof + V(0, .70f, 0), .028f, .022f).Ball(roof + V(0, .74f, 0), .07f);
        // The bell is .31 wide to each side and hangs free between posts at .50. Its clapper at
        // .19 shows below the edge at .23.
        f.M.At("HairTip").Metal(0xFFD86A).Skirt(floor + V(0, .42f, 0), .19f, .31f, .16f, .06f).Ball(floor + V(0, .62f, 0), .12f)
            .Ball(floor + V(0, .19f, 0), .08f).Lit(1.1f);
    }

    /// <summary>Four legs, boards between them, and a small hat of boards: it was only meant for one summer.</summary>
    public static void Scaffold(Figure f, Dye c)
    {
        float top = f.Height + .62f, low = .06f;
        var wood = f.M.At("Spine").Wood(c.Large);
        // Gives a point on one of the four legs: x and z are -1 or 1 and choose the corner, share
        // goes from 0 at the ground to 1 at the top. Halfway up the front right leg, x is .62.
        // Braces and boards take their ends from here and so stay on the legs when the height or
        // the taper changes.
        Vector3 Leg(float x, float z, float share) =>
            V(x * Maths.Lerp(.78f, .46f, share), Maths.Lerp(low, top, share), -.04f + z * Maths.Lerp(.60f, .38f, share));
        foreach (var x in Figure.Sides)
        {
            wood.Cone(Leg(x, 1, 0), Leg(x, 1, 1), .055f, .045f).Cone(Leg(x, -1, 0), Leg(x, -1, 1), .055f, .045f);
            // On each side two braces climb from the front leg to the back one.
            f.M.Wood(Dye.Deep(c.Large)).Cone(Leg(x, 1, .06f), Leg(x, -1, .42f), .035f, .035f).Cone(Leg(x, 1, .46f), Leg(x, -1, .80f), .035f, .035f);
        }
        foreach (var share in (ReadOnlySpan<float>)[.30f, .96f])
            f.M.Wood(c.Accent).Cone(Leg(-1, 1, share), Leg(1, 1, share), .05f, .05f).Cone(Leg(-1, -1, share), Leg(1, -1, share), .05f, .05f);
        f.M.Wood(c.Accent).Skirt(V(0, top + .20f, -.04f), .20f, .70f, .10f, .03f);
        f.M.Metal(Dye.Brass).Ball(V(0, top + .44f, -.04f), .07f);
        f.BellPlace = V(0, f.Waist + .34f, f.B.Belly + .12f);
    }

    /// <summary>A flying buttress: it stands wherever he leans.</summary>
    public static void LeaningArch(Figure f, Dye c)
    {
        var shoulder = V(-.20f, f.Neck + .16f, -.20f);
        // In order from the shoulder to the ground. The first three points move with the shoulder,
        // while the last has a fixed height so that the block on it stands on the floor. The
        // pinnacle uses point 2 and the block the last one.
        Vector3[] arch =
        [
            shoulder, shoulder + V(-.52f, .34f, -.04f), shoulder + V(-1.04f, .10f, -.06f), V(-1.40f, f.Waist + .30f, -.26f), V(-1.52f, .16f, -.26f),
        ];
        f.M.At("Cape").Felt(c.Large).Strand(.15f, .17f, arch).Box(arch[^1] + V(0, .02f, 0), V(.32f, .17f, .28f), .04f);
        var stones = f.M.Felt(Stone);
        // Six bands at shares .08 to .88 of the path. Their tilt goes from 74 to -76 degrees to
        // follow the bend, so a new shape for the arch needs new angles.
        for (var i = 0; i < 6; i++)
            stones.Ring(Around.Path(arch, .08f + i * .16f), .165f, .03f, Turned(0, 0, 74 - i * 30));
        f.M.Felt(c.Large).Cone(arch[2] + V(-.10f, .06f, 0), arch[2] + V(-.12f, .62f, 0), .17f, .13f)
            .Cone(arch[2] + V(-.12f, .70f, 0), arch[2] + V(-.12f, 1.14f, 0), .17f, .02f);
        f.M.Metal(Dye.Brass).Ball(arch[2] + V(-.12f, 1.18f, 0), .06f);
    }

    /// <summary>The tower below it hardly counts.</summary>
    public static void GreatCock(Figure f, Dye c)
    {
        var foot = f.H(0, 1.0f, 0);
        var middle = foot + V(0, .70f, 0);
        f.M.At("Head").Felt(c.Answer).Skirt(foot + V(0, .06f, 0), .16f, .46f, .12f, .03f);
        // The rod ends inside the bird's body, so the joint stays hidden when the bird moves.
        f.M.Metal(Dye.Tin).Cone(foot, middle, .04f, .04f).Cone(foot + V(-.62f, .30f, 0), foot + V(.62f, .30f, 0), .03f, .03f)
            .Cone(foot + V(.50f, .30f, 0), foot + V(.78f, .30f, 0), .09f, .01f);
        f.M.At("HairTip").Metal(c.Large).Ball(middle + V(.04f, .06f, 0), V(.56f, .34f, .13f))
            .Cone(middle + V(.34f, .16f, 0), middle + V(.56f, .74f, 0), .21f, .15f, .08f);
        var tail = f.M.Metal(Dye.Deep(c.Large, .84f));
        // Four feathers from one root: the tips rise from .10 to 1.06 and come closer to the body,
        // which opens them into a fan.
        for (var i = 0; i < 4; i++)
            tail.Strand(.09f, .05f, middle + V(-.34f, .08f, 0), middle + V(-.72f, .34f + i * .16f, 0),
                middle + V(-.92f + i * .10f, .10f + i * .32f, 0));
        f.M.Felt(c.Accent).Ball(middle + V(.46f, .94f, 0), V(.10f, .14f, .05f)).Ball(middle + V(.60f, .98f, 0), V(.09f, .13f, .05f))
            .Ball(middle + V(.68f, .48f, 0), V(.07f, .12f, .05f));
        f.M.Metal(Dye.Brass).Cone(middle + V(.66f, .72f, 0), middle + V(.94f, .66f, 0), .085f, .015f);
        foreach (var z in Figure.Sides)
            f.M.Felt(Dye.Ink).Ball(middle + V(.60f, .78f, z * .13f), V(.045f, .05f, .02f));
    }

    public static void KeyRing(Figure f, Dye c)
    {
        var hub = V(0, f.Neck + .40f, -.40f);
        f.M.At("Cape").Metal(c.Accent).Ring(hub, .82f, .06f, Turned(90, 0, 0));
        for (var i = 0; i < 7; i++)
        {
            // Key 3 is at turn 0 and the others spread evenly to both sides, up to .345, so part
            // of the ring stays empty.
            var turn = (i - 3) * .115f;
            // Distances from the hub along this key's spoke. The eye reaches from .86 to 1.10 and
            // so overlaps the big ring, and the shaft starts inside the eye. The bit is pushed
            // sideways in the spoke's own direction.
            Vector3 At(float radius) => Around.Wheel(hub, turn, radius);
            f.M.Metal(i % 2 == 0 ? Dye.Brass : Dye.Tin).Ring(At(.98f), .12f, .04f, Turned(90, 0, 0)).Cone(At(1.08f), At(1.52f), .045f, .045f)
                .Box(At(1.46f) + Vector3.Transform(V(.10f, 0, 0), Around.Spoke(turn)), V(.09f, .05f, .03f), .02f, .002f, Around.Spoke(turn));
        }
    }

    public static void CopingStone(Model m, Dye c)
    {
        m.Felt(Stone).Box(V(0, .34f, 0), V(.30f, .15f, .20f), .04f).Box(V(0, .54f, 0), V(.19f, .09f, .14f), .04f);
        // Ends at .22 inside the stone, whose underside is at .19.
        m.Wood(Dye.Oak).Cone(V(0, -.26f, 0), V(0, .22f, 0), .045f, .045f);
        m.Felt(c.Accent).Ring(V(0, .44f, 0), .20f, .035f);
    }

    public static void RoofTile(Model m, Dye c)
    {
        m.Felt(c.Large).Box(V(0, .36f, 0), V(.21f, .30f, .05f), .04f).Ball(V(0, .08f, 0), V(.21f, .14f, .05f), .02f);
        m.Felt(Dye.Pale(c.Large, .4f)).Cone(V(-.12f, .56f, .05f), V(.12f, .56f, .05f), .03f, .03f);
    }

    /// <summary>Things that stand there lean on a support.</summary>
    public static void Prop(Model m, Dye c)
    {
        m.Wood(Dye.Oak).Box(V(0, .34f, 0), V(.10f, .76f, .10f), .03f);
        m.Metal(c.Accent).Box(V(0, .98f, 0), V(.125f, .06f, .125f), .02f).Box(V(0, -.28f, 0), V(.125f, .06f, .125f), .02f);
    }

    public static void BellRope(Model m, Dye c)
    {
        m.Yarn(Dye.Cream).Strand(.05f, .05f, V(0, 1.10f, 0), V(.03f, .50f, 0), V(0, -.10f, 0));
        m.Yarn(c.Accent).Cone(V(.02f, .30f, 0), V(0, -.14f, 0), .085f, .11f).Cone(V(0, -.18f, 0), V(0, -.42f, 0), .06f, .11f);
    }

    public static void HandBell(Model m, Dye c)
    {
        m.Wood(c.Accent).Cone(V(0, -.24f, 0), V(0, .14f, 0), .05f, .06f);
        // Held with its mouth up: the first radius of a Skirt is the lower one, so it widens from
        // .12 to .25, and the clapper shows at the top.
        m.Metal(Dye.Brass).Skirt(V(0, .42f, 0), .19f, .12f, .25f, .05f).Ball(V(0, .64f, 0), .07f);
    }

    /// <summary>Points where the wind comes from.</summary>
    public static void Arrow(Model m, Dye c)
    {
        m.Metal(Dye.Tin).Cone(V(0, -.36f, 0), V(0, .80f, 0), .035f, .035f);
        m.Metal(c.Accent).Cone(V(0, .78f, 0), V(0, 1.10f, 0), .14f, .01f).Box(V(0, -.22f, 0), V(.13f, .13f, .02f), .02f, .002f, Turned(0, 0, 45));
    }
}
