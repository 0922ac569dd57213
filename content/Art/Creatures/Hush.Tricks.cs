/*
 * Fills a table that maps string keys to Kind values, each made of numbers, a Manner, a look and a
 * lambda that sculpts the creature. Filling the table merely stores the lambdas; shapes arise when
 * one is called with a c. Inside a lambda, At picks a skeleton node, a material call such as Felt
 * or Wood starts a coloured piece, and shapes are chained onto it. The piece that bears the face
 * goes to c.Face, and later shapes can still be added through a local that holds a piece. Many
 * statements leave out At, so their place after an earlier At matters. Nodes that a creature
 * brings itself must be added before At names them.
 */
using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Creatures;

/// <summary>The Hush with special abilities, which their materials show.</summary>
internal static partial class Hush
{
    /// <summary>
    /// The entries are set through the indexer, so a repeated key would silently replace the
    /// earlier creature instead of throwing. Keep the keys unique, and remember that they are
    /// matched exactly, case included.
    /// </summary>
    static readonly Dictionary<string, Kind> tricky = new()
    {
        // However hard one knocks, a pebble loses one crumb.
        ["P_ChessPebble"] = new(1900, .4f, .7f, .5f, 1.65f, Manner.Small, Look(0xE8F0FF, 0x5A4A6E, -8), c =>
        {
            var stone = c.M.At("Hips").Felt(0x9C93B4).Ball(V(0, .56f, 0), V(.68f, .50f, .58f)).Ball(V(.30f, .74f, -.05f), V(.36f, .28f, .40f), .15f);
            c.Face(stone, V(0, .66f, 0), 1.8f, 1.4f);
            // a chequered ribbon over its mouth
            for (var i = 0; i < 18; i++)
                c.M.Felt(i % 2 == 0 ? 0xFFF1D6 : 0x4A3A5A).Box(V(Sin(i * PI / 9) * .685f, .34f, Cos(i * PI / 9) * .59f),
                    V(.125f, .10f, .05f), .02f, .02f, Turned(0, i * 20, 0));
            // The outer skirt spans y 1.03 to 1.29 and the narrower one 1.06 to 1.38. Cut
            // therefore takes away the middle and the top but leaves a thin floor, and the crown
            // is hollow. The prongs are added after the Cut so that it doesn't touch them.
            var crown = c.M.At("Head").Felt(0xFFF1D6).Skirt(V(.04f, 1.16f, 0), .13f, .36f, .40f, .03f)
                .Skirt(V(.04f, 1.22f, 0), .16f, .30f, .34f, .02f).Cut();
            for (var i = 0; i < 6; i++)
            {
                // Six prongs stand PI/3 apart, turned by half a radian so that none points
                // straight along z. For i = 0, x is about .479 and z about .878, so the prong
                // leans outwards from (.217, 1.24, .325) to (.260, 1.54, .404).
                float x = Sin(i * PI / 3 + .5f), z = Cos(i * PI / 3 + .5f);
                crown.Cone(V(.04f + x * .37f, 1.24f, z * .37f), V(.04f + x * .46f, 1.54f, z * .46f), .11f, .03f, .03f);
                // The bobble repeats the .46 reach and the .04 shift of the prong's tip and sits
                // .03 above it. Change them together, or the bobbles come off the points.
                c.M.Felt(0xE8584A).Ball(V(.04f + x * .46f, 1.57f, z * .46f), .07f);
            }
            c.Feet(0x5A4A6E, .28f);
            c.Patch(V(.50f, .74f, .34f), .09f);
        }),
        // Drawn on the harbour wall by a child who was called to supper. It has stood there since, and has got down.
        ["P_Scribble"] = new(1900, .7f, 1.1f, .5f, 2.0f, Manner.Tall, Look(0xFFF6C8, 0x3A4A7A, 12), c =>
        {
            // The ring round the head, the arms and the fingers share the chalk constant, so they
            // stay one colour when it is changed.
            const int slate = 0x4A66A8, chalk = 0xFFF6E8, pink = 0xFF8FA8, yellow = 0xFFD24A;
            var head = c.M.At("Head").Felt(slate).Ball(V(0, 1.22f, 0), V(.56f, .50f, .16f));
            c.Face(head, V(0, 1.24f, -.42f), 2.1f, 1.4f);
            // A ring lies flat, like a belt, unless it is turned. The 90 degrees about x stand it
            // upright round the edge of the flat head, whose half-width is the same .56.
            c.M.Yarn(chalk).Ring(V(0, 1.22f, .04f), .56f, .07f, Turned(90, 0, 0));
            // Its hair was drawn without lifting the chalk.
            c.M.At("HairTip").Yarn(yellow).Strand(.075f, .06f, V(-.44f, 1.70f, 0), V(-.40f, 2.06f, 0), V(-.22f, 1.78f, 0), V(-.10f, 2.18f, 0), V(.08f, 1.80f, 0),
                V(.22f, 2.14f, 0), V(.34f, 1.76f, 0), V(.56f, 1.98f, 0));
            c.M.At("Hips").Yarn(pink).Strand(.085f, .085f, V(0, .74f, 0), V(-.02f, .52f, 0), V(.02f, .34f, 0));
            // The legs start at y .36, a little above the end of the body stroke at .34, so the
            // lines overlap and leave no gap.
            c.M.Yarn(pink).Strand(.07f, .06f, V(0, .36f, 0), V(-.34f, .22f, 0), V(-.30f, .10f, .02f)).Strand(.07f, .06f, V(0, .36f, 0), V(.34f, .22f, 0), V(.30f, .10f, .02f));
            foreach (var x in Creature.Sides)
            {
                // The two arms differ on purpose of the test on x: for x = -1 the hand is at
                // (-.84, .34, .10) and hangs, for x = 1 it is at (.84, .80, .10) and is raised.
                // The arm ends at this point and the fingers start from it, so moving it moves
                // them both.
                var hand = V(x * .84f, x < 0 ? .34f : .80f, .10f);
                c.M.At(x < 0 ? "ArmL" : "ArmR").Yarn(chalk).Strand(.065f, .055f, V(x * .02f, .58f, 0), V(x * .50f, .62f, .04f), hand);
                // Three fingers: nobody had time for five.
                for (var i = -1; i < 2; i++)
                    c.M.Yarn(chalk).Cone(hand, hand + V(x * .17f, i * .14f, .02f), .045f, .03f);
            }
            c.Feet(yellow, .32f, 1.1f);
            c.Patch(V(0, .52f, .12f), .09f);
        }),
        ["P_NaptimeCat"] = new(2100, .4f, .7f, .6f, 1.65f, Manner.Round, new(0xFFD86A, 0x6A3A5A, Eyes.Closed, Mouth.None, 6, Cheek: null), c =>
        {
            var cushion = c.M.At("Hips").Felt(0xB07AC8).Box(V(0, .64f, 0), V(.74f, .54f, .42f), .34f);
            // The ears are added to the cushion itself, before the face is set, and so belong to
            // the same piece of felt.
            foreach (var x in Creature.Sides)
                cushion.Cone(V(x * .48f, .98f, 0), V(x * .70f, 1.44f, -.02f), .20f, .05f, .08f);
            c.Face(cushion, V(0, .78f, -.22f), 1.9f, 1.3f);
            // The piping follows the edge of the cushion, which reaches x ±.74 and y .10 to 1.18.
            // Its last point repeats the first, (-.46, 1.17, .02), and that closes the loop; move
            // one and the other has to follow.
            c.M.Yarn(0xFFD98A).Strand(.05f, .05f, V(-.46f, 1.17f, .02f), V(.46f, 1.17f, .02f), V(.70f, 1.0f, .02f), V(.76f, .64f, .02f),
                V(.70f, .28f, .02f), V(.46f, .11f, .02f),
                V(-.46f, .11f, .02f), V(-.70f, .28f, .02f), V(-.76f, .64f, .02f), V(-.70f, 1.0f, .02f), V(-.46f, 1.17f, .02f));
            foreach (var x in Creature.Sides)
            {
                c.M.Felt(0xFFB8C8).Cone(V(x * .50f, 1.08f, .12f), V(x * .65f, 1.34f, .06f), .10f, .03f);
                // A knot at the lower corner, then a cone that widens from .05 to .10 as it falls,
                // which makes a tassel.
                c.M.Yarn(0xFFD98A).Ball(V(x * .74f, .20f, .04f), .10f).Cone(V(x * .76f, .16f, .04f), V(x * .92f, .02f, .06f), .05f, .10f);
                c.M.Felt(0xE8D0F0).Ball(V(x * .24f, .30f, .46f), V(.17f, .12f, .14f));
            }
            // the corner of a blanket
            c.M.Felt(0x4EA8B8).Box(V(0, .44f, .44f), V(.46f, .13f, .05f), .05f, .03f, Turned(-10, 0, -5));
            c.M.At("Tail").Felt(0xB07AC8).Strand(.13f, .11f, V(-.50f, .30f, -.2f), V(-1.02f, .34f, -.2f), V(-1.20f, .78f, -.15f),
                V(-.98f, 1.12f, -.1f));
            // The tuft is centred close to the last point of the tail, (-.98, 1.12, -.1), and
            // hides its blunt end.
            c.M.Felt(0xFFD98A).Ball(V(-.94f, 1.18f, -.09f), V(.15f, .17f, .15f));
            c.Patch(V(.48f, .52f, .42f), .09f);
        }),
        // It has been sent up to look, and does not want to look.
        ["P_ClimbingFrog"] = new(2200, .6f, 1.0f, .4f, 2.9f, Manner.Common, new(0xFFD86A, 0x3A5A3A, Eyes.Hush, Mouth.None, -8, Cheek: null), c =>
        {
            // The frog gets a node of its own under Hips, apart from the pole. This has to run
            // before At and Patch use FoeNodes.Climber below.
            c.Skeleton.Add("Hips", FoeNodes.Climber, V(0, -.1f, 0));
            // The pole stands at z -.12, behind the frog. Its foot, its knob and the yarn rings
            // repeat that z and have to move with it.
            c.M.At("Hips").Wood(0xC98A4E).Cone(V(0, .02f, -.12f), V(0, 2.75f, -.12f), .11f, .09f, .03f).Ball(V(0, 2.82f, -.12f), .17f);
            c.M.Felt(0x8A6A4A).Skirt(V(0, .08f, -.12f), .08f, .50f, .42f, .05f);
            foreach (var y in (ReadOnlySpan<float>)[1.35f, 1.85f, 2.35f])
                c.M.Yarn(0xE8607E).Ring(V(0, y, -.12f), .11f, .045f);
            var frog = c.M.At(FoeNodes.Climber).Felt(0x6AB04A).Ball(V(0, .62f, .06f), V(.56f, .46f, .44f), .08f)
                .Ball(V(0, .95f, .08f), V(.46f, .30f, .38f), .12f);
            c.Face(frog, V(0, .92f, .06f), 1.9f, 1.2f);
            foreach (var x in Creature.Sides)
            {
                c.M.Felt(0x7FC85A).Ball(V(x * .26f, 1.24f, .10f), V(.17f, .17f, .16f));
                // Arms and legs start at the frog's sides and end at z -.16 and -.14, level with
                // the pole at -.12, so that they seem to clasp it.
                c.M.Felt(0x4E8A3E).Strand(.10f, .07f, V(x * .42f, .66f, .1f), V(x * .60f, .86f, .06f), V(x * .22f, 1.0f, -.16f))
                    .Strand(.13f, .08f, V(x * .40f, .40f, .06f), V(x * .74f, .50f, .02f), V(x * .30f, .22f, -.14f));
            }
            c.M.Yarn(0xF2C84A).Ring(V(0, .74f, .08f), .45f, .10f, Turned(-6, 0, 0));
            // The node is named here because the patch lies on the frog and has to go where the
            // frog goes, not stay with the pole.
            c.Patch(V(.20f, .50f, .47f), .10f, FoeNodes.Climber);
        }),
        // It came on the wrong way round: the toes point to where it goes.
        ["P_Sidler"] = new(2300, .6f, 1.5f, .4f, 2.55f, Manner.Tall, Look(0xFFE07A, 0x3A2A5A, 8), c =>
        {
            var folds = c.Body(c.M.Felt(0x2F8A8E), .3f, 1.9f);
            // Seven folds spread as they fall: the tops run from x -.54 to .54, the hems from -.66
            // to .66. The expression i % 2 * .14f is read as (i % 2) * .14f, so the odd folds end
            // .14 further forward and the hem looks pleated. For i = 1 the fold goes from x -.36
            // to -.44 and ends at z .14.
            for (var i = 0; i < 7; i++)
                folds.Cone(V(-.54f + i * .18f, 2.02f, -.04f), V(-.66f + i * .22f, .34f, i % 2 * .14f), .13f, .16f, .05f);
            c.Face(folds, V(0, 1.56f, -.62f), 1.25f, .85f);
            c.M.At("Hips").Felt(0xF2C27A).Cone(V(-.64f, .20f, .0f), V(.64f, .20f, .12f), .09f, .09f);
            // the cord that keeps it shut
            c.M.Yarn(0xE8645A).Cone(V(-.62f, 1.16f, .12f), V(.62f, 1.10f, .14f), .10f, .10f).Cone(V(.46f, 1.08f, .24f),
                V(.52f, .72f, .28f), .05f, .06f)
                .Ball(V(.53f, .62f, .28f), V(.10f, .15f, .09f));
            c.M.At("Head").Wood(0xA8683A).Cone(V(-.92f, 2.22f, 0), V(.92f, 2.22f, 0), .075f, .075f).Ball(V(-.98f, 2.22f, 0), .15f)
                .Ball(V(.98f, 2.22f, 0), .15f);
            // Four rings at x -.51, -.17, .17 and .51. Turned by 90 degrees about z they circle
            // the rod, which runs along x, and their centres lie .02 below its own as if they hung
            // from it.
            for (var i = 0; i < 4; i++)
                c.M.Wood(0xE8C890).Ring(V(-.51f + i * .34f, 2.20f, 0), .15f, .035f, Turned(0, 0, 90));
            // The long ball of the shoe is at z -.20 and the small heel at z .06, so the toes
            // point away from the side with the cord and the patch. Swapping the signs would turn
            // the feet the usual way, like those of P_Drumskin.
            foreach (var x in Creature.Sides)
                c.M.At(x < 0 ? "FootL" : "FootR").Felt(0x3A2A5A).Ball(V(x * .26f, .09f, -.20f), V(.14f, .09f, .24f)).Ball(V(x * .26f, .12f, .06f),
                    V(.11f, .12f, .10f), .04f);
            c.Patch(V(-.34f, .66f, .26f), .09f);
        }),
        ["P_Soapling"] = new(2200, .4f, .9f, .45f, 1.95f, Manner.Small, Look(0xFFF0A0, 0x3A6A8A, 10), c =>
        {
            var soap = c.Body(c.M.Metal(0x4EB0C0), .4f, 1.3f).Box(V(0, .98f, 0), V(.45f, .54f, .27f), .20f);
            c.Face(soap, V(0, 1.08f, -.15f), 1.7f, 1.1f);
            var sock = c.M.At("Hips").Yarn(0xFFF1D6).Skirt(V(0, .42f, .02f), .30f, .45f, .52f, .14f);
            sock.Ball(V(.10f, .20f, .28f), V(.36f, .20f, .42f), .12f);
            // The sock's skirt is centred at y .42 with a half-height of .30 and so ends at .72;
            // the upper ring at .74 covers that rim.
            c.M.Yarn(0xE8607A).Ring(V(0, .74f, .02f), .47f, .10f).Ring(V(0, .46f, .02f), .49f, .05f);
            c.M.Felt(0xE8607A).Ball(V(.12f, .17f, .60f), V(.25f, .17f, .16f));
            // Each triple is x, y and radius of one bubble. They sit on HairTip and not on the
            // soap's own node, and z is the same for all five.
            foreach (var (x, y, r) in (ReadOnlySpan<(float, float, float)>)[(-.24f, 1.62f, .20f), (.08f, 1.74f, .24f), (.34f, 1.58f, .15f),
                (.62f, 1.30f, .11f), (-.60f, 1.16f, .09f)])
                c.M.At("HairTip").Metal(0xF4FCFF).Ball(V(x, y, .02f), r).Lit(.5f);
            c.Patch(V(-.30f, .34f, .42f), .09f);
        }),
        // The shell first, then the kernel.
        ["P_Nutling"] = new(2400, .4f, .8f, .55f, 1.65f, Manner.Common, Look(0xFFE89A, 0x6A3A2A, -6), c =>
        {
            // The face goes on this kernel and not on a shell half, so it shows only in the gap
            // that the two cuts below leave open.
            var felt = c.M.At("Hips").Felt(0xF08A9A).Ball(V(0, .76f, .02f), V(.60f, .42f, .56f));
            c.Face(felt, V(0, .80f, 0), 1.9f, 1.0f);
            // The box spans y .62 to 1.54 and is wider than the ball, whose top is at 1.10.
            // Cutting it away leaves the lower bowl, with a rim at about .62.
            var low = c.M.Wood(0xB87A46).Ball(V(0, .60f, 0), V(.68f, .50f, .62f)).Box(V(0, 1.08f, 0), V(1, .46f, 1), .02f, .05f).Cut();
            // Has to come before the next statement, which puts the upper half on FoeNodes.Shell.
            c.Shell("Head", V(0, 1.1f, -.06f));
            // Here the box takes away what lies below about y 1.0, and its tilt of -12 degrees
            // lifts the rim on one side. With the lower rim at .62 this leaves a mouth for the
            // face at .80. Stalk and ball come before the Cut, but the stalk is too high to be
            // reached by it.
            var high = c.M.At(FoeNodes.Shell).Wood(0xC88A52).Ball(V(0, .92f, -.06f), V(.68f, .52f, .62f)).Cone(V(0, 1.36f, -.06f),
                V(.04f, 1.60f, -.06f), .14f, .04f, .08f)
                .Box(V(0, .50f, 0), V(1, .50f, 1), .02f, .05f, Turned(-12, 0, 0)).Cut();
            // The grooves climb from y to y + .26 while their distance from the middle shrinks
            // from .70 to .26, so they meet near the stalk. The factors .8 and 1.2 on the angle
            // give them a bend. The angles stay within a quarter turn of +z, where Cos is
            // positive, so the back has none.
            foreach (var (a, y) in (ReadOnlySpan<(float, float)>)[(-.9f, 1.16f), (-.3f, 1.22f), (.35f, 1.20f), (.95f, 1.14f)])
                c.M.Wood(0xA46C42).Strand(.05f, .03f, V(Sin(a) * .70f, y, Cos(a) * .56f - .04f),
                    V(Sin(a * .8f) * .50f, y + .16f, Cos(a) * .42f - .04f), V(Sin(a * 1.2f) * .26f, y + .26f, Cos(a) * .22f - .04f));
            // At returns to Hips because these grooves belong to the lower half, which must stay
            // behind when the shell node moves. They run downwards, from y .54 to .20.
            foreach (var a in (ReadOnlySpan<float>)[-1.1f, -.45f, .2f, .85f])
                c.M.At("Hips").Wood(0xA46C42).Strand(.05f, .03f, V(Sin(a) * .69f, .54f, Cos(a) * .63f),
                    V(Sin(a + .16f) * .62f, .36f, Cos(a + .16f) * .56f), V(Sin(a) * .46f, .20f, Cos(a) * .42f));
            c.Feet(0x6A3A2A, .24f);
            c.Patch(V(.50f, .74f, .34f), .08f);
        }),
        // Can only be felled when no other enemy stands beside him.
        ["P_SkittleKing"] = new(3000, .9f, 2.0f, .5f, 3.1f, Manner.Tall, Look(0xFFD86A, 0x5A2A3A, -12), c =>
        {
            // The cone widens from .34 at the foot to .60. The box reaches up to y .04 and cuts
            // the rounded end flat, so the pin can stand. Neck and head are chained after the Cut
            // and aren't touched by it.
            var pin = c.Body(c.M.Wood(0xFFF0D6), .4f, 2.0f).Cone(V(0, .30f, 0), V(0, .86f, 0), .34f, .60f).Box(V(0, -.38f, 0),
                V(1, .42f, 1), .02f, .05f).Cut()
                .Cone(V(0, 1.2f, 0), V(0, 1.80f, 0), .38f, .30f, .24f).Ball(V(0, 2.08f, 0), V(.46f, .44f, .44f), .16f);
            c.Face(pin, V(0, 2.10f, 0), 2.0f, 1.4f);
            c.M.At("Hips").Yarn(0xD8404A).Ring(V(0, 1.58f, 0), .36f, .14f, Turned(-4, 0, 0)).Ring(V(0, 1.40f, .02f), .42f, .12f, Turned(5, 0, 0))
                .Cone(V(.26f, 1.40f, .38f), V(.38f, .90f, .62f), .10f, .14f);
            c.M.Felt(0x4A6AB8).Ring(V(0, .78f, 0), .56f, .06f).Ring(V(0, .56f, 0), .465f, .06f);
            // The outer skirt spans y 2.40 to 2.72, the inner one 2.50 to 2.82. After the Cut the
            // crown is open at the top and has a floor .10 thick.
            var crown = c.M.At("HairTip").Felt(0xF2A83A).Skirt(V(0, 2.56f, 0), .16f, .38f, .44f, .04f).Skirt(V(0, 2.66f, 0), .16f, .32f, .38f, .02f)
                .Cut();
            for (var i = 0; i < 5; i++)
            {
                // PI * .4 is 72 degrees, a fifth of a turn, and the first prong points straight
                // along +z. For i = 1, x is about .951 and z about .309, so the base lies at
                // (.380, 2.66, .124) and the tip at (.476, 2.98, .155).
                float x = Sin(i * PI * .4f), z = Cos(i * PI * .4f);
                crown.Cone(V(x * .40f, 2.66f, z * .40f), V(x * .50f, 2.98f, z * .50f), .12f, .04f, .04f);
                c.M.Felt(0xD8404A).Ball(V(x * .50f, 3.02f, z * .50f), .08f);
            }
            c.Patch(V(-.30f, .98f, .52f), .11f);
        }),
        ["P_Drumskin"] = new(2400, .5f, .9f, .6f, 1.9f, Manner.Round, Look(0x9AE8E0, 0x7A3A2A, 4), c =>
        {
            var skin = c.M.At("Hips").Felt(0xFFEFD0).Ball(V(0, 1.0f, .30f), V(.70f, .70f, .16f));
            c.Face(skin, V(0, 1.10f, -.40f), 1.0f, .7f);
            // The quarter turn about x lays the drum on its side, from z -.34 to .34. The second,
            // narrower skirt runs from z .10 to .50 and is cut out, which leaves a wall of about
            // .10 round a hollow front that the skin covers.
            c.M.Wood(0xC8443A).Skirt(V(0, 1.0f, 0), .34f, .76f, .76f, .05f, Turned(90, 0, 0))
                .Skirt(V(0, 1.0f, .30f), .2f, .66f, .66f, .02f, Turned(90, 0, 0)).Cut();
            c.M.Wood(0x4E7AB0).Ring(V(0, 1.0f, .32f), .76f, .085f, Turned(90, 0, 0));
            c.M.Wood(0x4E7AB0).Ring(V(0, 1.0f, -.32f), .76f, .085f, Turned(90, 0, 0));
            // Ten cords zigzag between the hoops: .628 is about a tenth of a full turn, and .31
            // about half of that. Each cord thus starts at the front, z .26, and ends at the back,
            // z -.26, half a step further round. The radius .82 keeps them outside the drum's .76.
            for (var i = 0; i < 10; i++)
                c.M.Yarn(0xFFE9A8).Cone(V(Sin(i * .628f) * .82f, 1 + Cos(i * .628f) * .82f, .26f),
                    V(Sin(i * .628f + .31f) * .82f, 1 + Cos(i * .628f + .31f) * .82f, -.26f), .035f, .035f);
            // the cloth that muffles it
            c.M.Yarn(0x7A6AA8).Box(V(0, .66f, .47f), V(.36f, .15f, .07f), .05f, .03f, Turned(0, 0, 4));
            // Two crossed threads at z .54, which is just the front of the cloth: its centre at
            // .47 plus its half-depth of .07.
            c.M.Yarn(0xFFE9A8).Cone(V(-.30f, .74f, .54f), V(.30f, .58f, .54f), .025f, .025f)
                .Cone(V(-.30f, .58f, .54f), V(.30f, .74f, .54f), .025f, .025f);
            foreach (var x in Creature.Sides)
            {
                c.M.At(x < 0 ? "FootL" : "FootR").Wood(0x8A5A3A).Cone(V(x * .34f, .36f, .05f), V(x * .46f, .10f, .10f), .07f, .07f)
                    .Ball(V(x * .47f, .08f, .14f), V(.15f, .09f, .19f));
                // The drumsticks use the wing nodes, so whatever moves WingL and WingR moves the
                // sticks. Their heads in the next statement name no node and must stay directly
                // after it.
                c.M.At(x < 0 ? "WingL" : "WingR").Wood(0xE0B070).Cone(V(x * .76f, 1.02f, .1f), V(x * 1.14f, 1.58f, .1f), .05f, .05f);
                c.M.Yarn(0xFFF1D6).Ball(V(x * 1.18f, 1.66f, .1f), V(.16f, .18f, .16f));
            }
            c.Patch(V(.38f, 1.38f, .44f), .09f);
        }),
        // Three colours, each deaf to another one.
        ["P_LayerCake"] = new(2500, .5f, 1.1f, .6f, 2.25f, Manner.Round, Look(0xFFF0B0, 0x6A3A5A, -4), c =>
        {
            // The tiers span y .08 to .60, .64 to 1.20 and 1.24 to 1.68. The cream rings at .63
            // and 1.22 fill the gaps between them, so a change of one tier's height shifts the
            // rings too.
            c.M.At("Hips").Felt(0xE0584A).Skirt(V(0, .34f, 0), .26f, .80f, .78f, .09f);
            var middle = c.Body(c.M.Felt(0x5AAE5A), .5f, 1.2f).Skirt(V(0, .92f, 0), .28f, .66f, .64f, .09f);
            c.Face(middle, V(0, .96f, 0), 1.7f, .9f);
            c.M.At("Head").Felt(0x4A90D8).Skirt(V(0, 1.46f, 0), .22f, .48f, .46f, .09f);
            // cream between them runs over its mouth
            var cream = c.M.At("Hips").Yarn(0xFFF4E0).Ring(V(0, .63f, 0), .66f, .09f);
            // Nine drips at .7 radians make 6.3, close enough to a full turn of 6.28 that the
            // spacing looks even. The remainder i % 3 gives three lengths in turn, with ends at y
            // .46, .39 and .32.
            for (var i = 0; i < 9; i++)
                cream.Cone(V(Sin(i * .7f) * .72f, .62f, Cos(i * .7f) * .72f),
                    V(Sin(i * .7f) * .80f, .46f - i % 3 * .07f, Cos(i * .7f) * .80f), .09f, .075f, .05f);
            var top = c.M.At("Head").Yarn(0xFFF4E0).Ring(V(0, 1.22f, 0), .50f, .08f).Skirt(V(0, 1.70f, 0), .06f, .47f, .44f, .05f);
            // The same trick with seven drips at .9 radians, again 6.3 in all. They end at y 1.56
            // and 1.48 by turns.
            for (var i = 0; i < 7; i++)
                top.Cone(V(Sin(i * .9f) * .42f, 1.70f, Cos(i * .9f) * .42f),
                    V(Sin(i * .9f) * .47f, 1.56f - i % 2 * .08f, Cos(i * .9f) * .47f), .08f, .06f, .04f);
            c.M.At("HairTip").Felt(0xF2A0B8).Cone(V(0, 1.74f, 0), V(.02f, 2.08f, 0), .075f, .07f);
            c.M.Yarn(0x4A3A4A).Strand(.03f, .02f, V(.02f, 2.10f, 0), V(.06f, 2.22f, 0), V(.16f, 2.24f, 0));
            c.Feet(0x6A3A5A, .34f);
            c.Patch(V(-.52f, .32f, .62f), .10f);
        }),
        ["P_Sockling"] = new(2100, .5f, 1.3f, .4f, 2.1f, Manner.Small, Look(0xF0FFB0, 0x2A5A6A, 6), c =>
        {
            var sock = c.Body(c.M.Yarn(0x5AB0C8), .3f, 1.5f).Cone(V(-.10f, .30f, 0), V(-.12f, 1.34f, 0), .38f, .40f).Ball(V(.16f, 1.50f, .10f),
                V(.62f, .40f, .46f), .22f);
            c.Face(sock, V(.14f, 1.52f, .05f), 1.8f, 1.2f);
            c.M.At("Head").Felt(0xF2C24A).Ball(V(.72f, 1.46f, .12f), V(.22f, .32f, .38f)).Ball(V(-.42f, 1.66f, -.02f), V(.20f, .24f, .30f));
            // the lining that shows, and the seam that holds its mouth
            c.M.At("Hips").Yarn(0xFFE6C8).Ring(V(-.10f, .24f, 0), .40f, .14f);
            // The leg leans from x -.10 at the bottom to -.12 at the top; the stripes are centred
            // on -.11 to follow it.
            c.M.Felt(0xE8604E).Ring(V(-.11f, .58f, 0), .375f, .05f).Ring(V(-.11f, .78f, 0), .38f, .05f);
            c.M.At("Head").Yarn(0x2A4A5A).Cone(V(-.16f, 1.19f, .45f), V(.48f, 1.22f, .48f), .03f, .03f);
            // Five stitches, .13 apart, from x -.10 to .42. They cross the seam at y 1.2 from 1.12
            // to 1.28 and stay inside its ends at -.16 and .48.
            for (var i = 0; i < 5; i++)
                c.M.Yarn(0x2A4A5A).Cone(V(-.10f + i * .13f, 1.12f, .46f), V(-.08f + i * .13f, 1.28f, .50f), .024f, .024f);
            c.M.At("HairTip").Yarn(0x5AB0C8).Strand(.035f, .025f, V(.0f, 1.88f, 0), V(-.10f, 2.08f, 0), V(.06f, 2.14f, 0));
            c.Feet(0x2A5A6A, .20f, .9f);
            c.Patch(V(-.34f, .98f, .30f), .085f);
        }),
        // Her chicks are buttons, and she has a whole box of them.
        ["P_BroodingHush"] = new(2600, .5f, 1.1f, .6f, 2.0f, Manner.Round, Look(0xFFE07A, 0x7A3A2A, -8), c =>
        {
            var hen = c.M.At("Hips").Felt(0xF0B070).Ball(V(0, .78f, 0), V(.72f, .52f, .56f)).Cone(V(-.44f, .90f, -.08f),
                V(-.94f, 1.36f, -.10f), .26f, .10f, .14f);
            c.Face(c.M.At("Head").Felt(0xF8C890).Ball(V(.26f, 1.34f, .12f), V(.40f, .38f, .36f)), V(.24f, 1.38f, .12f), 2.0f, 1.3f);
            c.M.Felt(0xE0483E).Ball(V(.10f, 1.74f, .08f), V(.10f, .14f, .08f)).Ball(V(.28f, 1.82f, .08f), V(.11f, .17f, .08f), .04f)
                .Ball(V(.46f, 1.72f, .08f), V(.09f, .13f, .08f), .04f);
            c.M.At("Head").Yarn(0x5A8AC0).Ring(V(.24f, 1.06f, .14f), .34f, .13f, Turned(-10, 0, -6)).Ball(V(.30f, 1.14f, .46f), V(.18f, .12f, .12f));
            c.M.At("WingL").Felt(0xD88A4A).Ball(V(-.36f, .78f, .46f), V(.36f, .26f, .10f), .03f, Turned(0, -18, -14));
            // The local still stands for the body on Hips, so the belly joins it although Head and
            // WingL have been used since. Its underside at y .2 sinks into the nest, whose upper
            // ring is at .32.
            hen.Ball(V(-.1f, .5f, 0), V(.5f, .3f, .45f), .1f);
            var nest = c.M.At("Hips").Yarn(0xC89A5A).Ring(V(0, .32f, 0), .66f, .17f);
            // The lower ring is slightly smaller and tilted by three degrees both ways, which
            // makes the nest look wound by hand.
            nest.Ring(V(0, .16f, 0), .60f, .15f, Turned(3, 0, -3));
            c.Patch(V(.40f, .72f, .50f), .10f);
        }),
        // Fell from the moon, and tastes of it.
        ["P_Humbug"] = new(2300, .4f, .7f, .5f, 1.45f, Manner.Round, Look(0xFFF0C0, 0x4A2A3A, 8), c =>
        {
            var sweet = c.M.At("Hips").Metal(0xFFE0A0).Ball(V(0, .70f, 0), V(.74f, .56f, .55f));
            c.Face(sweet, V(0, .78f, 0), 1.9f, 1.1f);
            // The radii follow the curve of the sweet, whose half-width is .74. At x .43 its
            // cross-section is about .55 * Sqrt(1 - (.43/.74)²), or .45, and a ring of .425 with a
            // thickness of .068 lies half sunk in that surface. Other sizes for the sweet need new
            // radii here.
            foreach (var (x, r) in (ReadOnlySpan<(float, float)>)[(0, .525f), (-.43f, .425f), (.43f, .425f), (-.64f, .255f), (.64f, .255f)])
                c.M.Metal(0x8A2E56).Ring(V(x, .70f, 0), r, .068f, Turned(0, 0, 90));
            // the rest of its paper
            c.M.Felt(0x5AB89A).Box(V(.02f, .46f, .50f), V(.40f, .13f, .05f), .04f, .03f, Turned(16, 0, -5))
                .Cone(V(-.38f, .48f, .48f), V(-.62f, .60f, .40f), .05f, .10f, .04f).Cone(V(.42f, .44f, .48f), V(.64f, .34f, .42f), .05f, .10f, .04f);
            c.Feet(0x7A3A5E, .26f);
            c.Patch(V(.24f, 1.04f, .42f), .09f);
        }),
        // Hard until it has been knocked about.
        ["P_Butterball"] = new(2300, .4f, .8f, .6f, 1.65f, Manner.Round, Look(0xFFFFFF, 0xA86A1E, -4), c =>
        {
            var butter = c.Body(c.M.Felt(0xFFD84E), .4f, 1.1f).Box(V(0, .86f, 0), V(.56f, .42f, .42f), .12f).Lit(.25f);
            c.Face(butter, V(0, .94f, -.25f), 1.5f, .9f);
            var melted = c.M.At("Hips").Felt(0xFFE98A).Ball(V(0, .47f, 0), V(.87f, .09f, .87f));
            // Three drips at uneven angles and lengths, all on the +z side. They move outwards
            // from .82 to .86 and so run over the rim of the dish, whose ring has a radius of .84.
            foreach (var (a, y) in (ReadOnlySpan<(float, float)>)[(-.75f, .30f), (-.35f, .20f), (.70f, .26f)])
                melted.Cone(V(Sin(a) * .82f, .46f, Cos(a) * .82f), V(Sin(a) * .86f, y, Cos(a) * .86f), .10f, .085f, .07f);
            // The dish widens from .56 at the foot to .86 at the top. It ends at y .43, where the
            // pale ring of the rim sits.
            c.M.Felt(0x5A8ED0).Skirt(V(0, .28f, 0), .15f, .56f, .86f, .06f);
            c.M.Felt(0xFFF6E8).Ring(V(0, .42f, 0), .84f, .06f);
            // a paper with the maker's stripes
            c.M.Felt(0xFFF6E8).Box(V(0, .64f, .40f), V(.60f, .12f, .06f), .03f, .02f, Turned(-5, 0, 3));
            c.M.Felt(0x5A8ED0).Cone(V(-.54f, .61f, .47f), V(.54f, .66f, .47f), .02f, .02f);
            c.M.At("HairTip").Felt(0xFFE06A).Strand(.11f, .07f, V(-.20f, 1.28f, 0), V(.10f, 1.36f, .02f), V(.26f, 1.52f, 0), V(.08f, 1.62f, -.02f),
                V(-.04f, 1.50f, 0)).Lit(.25f);
            c.Feet(0x3A5A8A, .30f);
            c.Patch(V(.40f, 1.10f, .43f), .09f);
        }),
        // The largest button of a coat; one thread holds it, and one friend can cut that.
        ["P_LastStitch"] = new(2500, 1.5f, 2.05f, .3f, 4.6f, Manner.Small, Look(0xC8F0FF, 0x5A3A5A, 8), c =>
        {
            var button = c.M.At("Head").Felt(0x5A9AD8).Ball(V(0, 1.78f, 0), V(.86f, .86f, .34f));
            c.Face(button, V(0, 1.74f, -.25f), 2.2f, 1.3f);
            c.M.Felt(0xE8A84A).Ring(V(0, 1.78f, 0), .86f, .13f, Turned(90, 0, 0));
            // Two dark balls stand for the holes at x ±.20, y 2.24. The threads below begin and
            // end at these points, so they have to be moved together.
            foreach (var x in Creature.Sides)
                c.M.Felt(0x2E4A78).Ball(V(x * .20f, 2.24f, .24f), V(.10f, .10f, .07f));
            // whole threads, and torn ones
            c.M.Yarn(0xF2C230).Strand(.05f, .04f, V(-.20f, 2.24f, .33f), V(0, 2.36f, .40f), V(.20f, 2.24f, .33f))
                .Strand(.045f, .035f, V(0, 2.34f, .38f), V(.04f, 3.1f, .1f), V(0, 4.0f, 0))
                .Strand(.045f, .02f, V(.20f, 2.24f, .33f), V(.46f, 2.50f, .36f), V(.62f, 2.34f, .34f), V(.74f, 2.52f, .30f));
            c.M.Metal(0xD8E0F0).Cone(V(-.22f, 3.94f, 0), V(.24f, 4.42f, 0), .025f, .055f).Ring(V(.29f, 4.47f, 0), .075f, .03f, Turned(90, 0, 0));
            c.M.At("Hips").Felt(0x6A5AA8).Box(V(.04f, 1.36f, .36f), V(.24f, .09f, .05f), .04f, .02f, Turned(-6, 0, 4));
            c.Patch(V(-.50f, 1.42f, .26f), .09f);
        }, Air: .66f),
        // A figure on the top step is out of reach of the lowest.
        ["P_Stairling"] = new(2400, .5f, 1.2f, .7f, 2.0f, Manner.Common, Look(0xFFE89A, 0x5A3A5A, -6), c =>
        {
            int[] carpet = [0xE0606E, 0xF0A84A, 0x5AA0C8];
            for (var i = 0; i < 3; i++)
            {
                // The steps rise to the right: x is -.56, 0 and .56, and top is .62, 1.16 and
                // 1.70.
                float x = -.56f + i * .56f, top = .62f + i * .54f;
                // With a centre at top / 2 + .06 and a half-height of top / 2, the box reaches
                // from y .06 to top + .06 whatever the step. The highest step goes on Head, the
                // other two on Hips.
                var step = c.M.At(i == 2 ? "Head" : "Hips").Felt(i == 1 ? 0xB8A0D0 : 0xA88CC4).Box(V(x, top / 2 + .06f, 0),
                    V(.30f, top / 2, .42f), .06f);
                c.M.Felt(carpet[i]).Box(V(x, top + .05f, .03f), V(.33f, .07f, .45f), .05f).Box(V(x, top - .10f, .44f),
                    V(.20f, .12f, .05f), .03f, .03f);
                // Just the highest step gets the real face. The lower two have painted eyes, made
                // of a white, a pupil and a lid, which aren't passed to c.Face.
                if (i == 2)
                    c.Face(step, V(x, top - .42f, -.20f), .92f, .8f);
                else
                    foreach (var side in Creature.Sides)
                    {
                        c.M.Felt(0xFFE89A).Ball(V(x + side * .12f, top - .32f, .42f), V(.085f, .075f, .04f));
                        // The pupil is .02 lower than the white and further forward, z .46 against
                        // .42, so it isn't buried and the gaze goes down.
                        c.M.Felt(0x3E2A3E).Ball(V(x + side * .12f, top - .34f, .46f), V(.035f, .035f, .02f));
                        c.M.Felt(0x8A6EAC).Box(V(x + side * .12f, top - .275f, .45f), V(.10f, .035f, .04f), .02f);
                    }
            }
            // Three feet share two nodes. The test is x < 0, so the middle one at x 0 goes on
            // FootR and moves with the right foot.
            foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-.62f, .2f), (0, .26f), (.62f, .2f)])
                c.M.At(x < 0 ? "FootL" : "FootR").Felt(0x5A3A5A).Ball(V(x, .07f, z), V(.15f, .08f, .20f));
            c.Patch(V(.56f, .66f, .44f), .10f);
        }),
        ["P_BrickHeap"] = new(2600, .5f, 1.2f, .7f, 2.2f, Manner.Common, Look(0xFFE07A, 0x5A2A2A, -10), c =>
        {
            // The bricks are listed from the bottom up as centre, half-width, half-height, turn in
            // degrees and colour. The height also decides the node, and the half-height decides
            // which brick bears the face.
            foreach (var (x, y, wide, high, turn, color) in (ReadOnlySpan<(float, float, float, float, float, int)>)[(-.44f, .32f,
                .41f, .21f, 2, 0xD0684A),
                (.44f, .32f, .41f, .21f, -3, 0xE89A6A), (.02f, .88f, .68f, .30f, 3, 0xC8503E), (-.40f, 1.42f, .39f, .20f, -5, 0xE89A6A),
                    (.42f, 1.43f, .39f, .20f, 6, 0xD0684A),
                (.05f, 1.88f, .42f, .21f, -9, 0xF0B080)])
            {
                // Bricks above y 1.2 go on Head: those at 1.42, 1.43 and 1.88. The turn is used in
                // full about y and at seven tenths about z, so a brick with 6 is twisted by 6 and
                // tipped by 4.2 degrees.
                var brick = c.M.At(y > 1.2f ? "Head" : "Hips").Felt(color).Box(V(x, y, 0),
                    V(wide, high, .36f), .07f, .02f, Turned(0, turn, turn * .7f));
                // Of the listed half-heights only .30 passes, so the wide brick in the middle gets
                // the face. Another brick thicker than .25 would get one too.
                if (high > .25f)
                    c.Face(brick, V(x, y + .02f, -.26f), 1.35f, .84f);
            }
            // wool for mortar, thick where its mouth is
            c.M.At("Hips").Yarn(0xFFEFD8).Box(V(0, .56f, .02f), V(.74f, .06f, .38f), .055f).Ball(V(.06f, .55f, .40f), V(.36f, .11f, .08f), .05f);
            // The upper mortar fills the joints: the face brick ends at y 1.18 and the next pair
            // begins at about 1.22, then that pair ends at about 1.62 and the top brick begins at
            // 1.67.
            c.M.At("Head").Yarn(0xFFEFD8).Box(V(0, 1.20f, 0), V(.70f, .045f, .35f), .04f).Box(V(0, 1.65f, 0), V(.56f, .045f, .34f), .04f);
            c.M.At("HairTip").Felt(0x6AB05A).Ball(V(.20f, 2.18f, .04f), V(.16f, .07f, .05f), .02f, Turned(0, 0, 34)).Ball(V(-.04f, 2.18f, .04f),
                V(.14f, .06f, .05f), .02f, Turned(0, 0, -30));
            c.Feet(0x6A3A3A, .40f);
            c.Patch(V(-.56f, .36f, .36f), .10f);
        }),
        // Units beside it are warmed and protected.
        ["P_Muff"] = new(2200, .5f, .8f, .8f, 1.6f, Manner.Round, Look(0xFFF0B0, 0x7A3A4A, 4), c =>
        {
            var fur = c.M.At("Hips").Yarn(0xF0E0D0).Cone(V(-.44f, .76f, 0), V(.44f, .76f, 0), .56f, .56f);
            // Nine tufts from x -.64 to .64 form an arch: the middle one, i = 4, is at y 1.22 and
            // the outermost are at 1.08. Odd ones stand .12 further forward.
            for (var i = 0; i < 9; i++)
                fur.Ball(V(-.64f + i * .16f, 1.22f - Abs(i - 4) * .035f, i % 2 * .12f), .14f, .08f);
            c.Face(fur, V(0, .84f, 0), 1.9f, 1.2f);
            foreach (var x in Creature.Sides)
            {
                c.M.Felt(0xC85A7A).Ring(V(x * .92f, .76f, 0), .34f, .11f, Turned(0, 0, 90));
                // A flat dark disc just inside the cuff, with a radius of .32 against .34, makes
                // the end of the muff look open.
                c.M.Felt(0x6A2A4A).Ball(V(x * .90f, .76f, 0), V(.08f, .32f, .32f));
                // hands for the neighbours
                c.M.At(x < 0 ? "ArmL" : "ArmR").Felt(0xF0A84A).Strand(.13f, .15f, V(x * .94f, .74f, .04f), V(x * 1.22f, .70f, .10f))
                    .Ball(V(x * 1.32f, .76f, .12f), V(.17f, .19f, .14f)).Ball(V(x * 1.24f, .92f, .16f), V(.07f, .10f, .07f), .03f);
            }
            c.M.At("Hips").Felt(0x5AA8B0).Box(V(0, .52f, .50f), V(.50f, .12f, .09f), .05f, .03f, Turned(22, 0, 3));
            c.M.Felt(0xFFE0A0).Cone(V(-.40f, .54f, .62f), V(.40f, .50f, .62f), .022f, .022f);
            c.Feet(0x7A3A4A, .30f);
            c.Patch(V(-.48f, .98f, .53f), .10f);
        }),

        ["P_BigTop"] = new(4200, 1.2f, 2.6f, 1.6f, 5.4f, Manner.Round, Look(0xFFD86A, 0x4A2A4A, -10), c =>
        {
            for (var i = 0; i < 16; i++)
            {
                // Sixteen panels, 22.5 degrees apart. The half step puts a seam, not a panel,
                // straight at +z, where the dark opening is. For i = 0, x is about .195 and z
                // about .981. An even count is needed so that the two colours also alternate where
                // the circle closes.
                float a = (i + .5f) * PI / 8, x = Sin(a), z = Cos(a);
                c.Body(c.M.Felt(i % 2 == 0 ? 0xE0483E : 0xFFF0D6), .3f, 3.2f).Cone(V(x * 1.80f, .42f, z * 1.50f),
                    V(x * 1.62f, 2.1f, z * 1.34f), .40f, .36f, .05f);
                // The roof panels run in from the wall to a small circle at y 4.25, the foot of
                // the mast being a little lower at 4.2 so that no gap shows.
                c.M.At("Head").Felt(i % 2 == 0 ? 0xE0483E : 0xFFF0D6).Cone(V(x * 2.02f, 2.30f, z * 1.68f),
                    V(x * .22f, 4.25f, z * .20f), .42f, .14f, .05f);
                // Sin and Cos take radians but Turned takes degrees, hence the conversion. For i =
                // 0 the scallop turns by 11.25 degrees and so faces outwards.
                c.M.Felt(i % 2 == 0 ? 0xF2B03A : 0x4A78B8).Ball(V(x * 2.20f, 2.02f, z * 1.86f),
                    V(.30f, .30f, .16f), .05f, Turned(0, a * 180 / PI, 0));
            }
            // eyes in the dark behind the flaps
            var dark = c.M.At("Hips").Felt(0x3E2A48).Ball(V(0, 1.12f, 1.42f), V(.86f, 1.02f, .58f));
            c.Face(dark, V(0, 1.30f, .90f), 1.5f, .9f);
            foreach (var x in Creature.Sides)
                c.M.Felt(0xF2B03A).Strand(.16f, .13f, V(x * .22f, 2.08f, 1.84f), V(x * .72f, 1.50f, 1.98f), V(x * .90f, .70f, 1.96f),
                    V(x * 1.12f, .16f, 1.90f));
            c.M.Yarn(0x7A6AB8).Ball(V(0, .56f, 1.98f), V(.78f, .26f, .22f)).Ball(V(0, .34f, 1.96f), V(.90f, .24f, .26f), .06f);
            c.M.At("HairTip").Wood(0xB8743E).Cone(V(0, 4.2f, 0), V(0, 5.3f, 0), .07f, .06f);
            c.M.Felt(0x4A78B8).Cone(V(-.06f, 5.08f, 0), V(-.82f, 4.90f, .05f), .20f, .04f).Cone(V(-.06f, 4.90f, 0), V(-.7f, 4.86f, .05f), .16f, .04f);
            c.Patch(V(.98f, 1.02f, 1.78f), .20f);
        }),
        // Two stones that have ground everything, the last sound too.
        ["P_MillWork"] = new(3600, 1.3f, 2.7f, 1.3f, 4.3f, Manner.Round, Look(0xFFE07A, 0x4A3A3A, -12), c =>
        {
            foreach (var x in Creature.Sides)
            {
                var middle = V(x * 1.22f, 1.34f, .1f);
                var wheel = x < 0 ? "LargeWheel" : "MiddleWheel";
                // The wheel's node is given relative to Hips, so the hip position is subtracted
                // from the wheel's centre. That puts the node in the middle of the stone, and
                // turning it spins the stone on the spot. It has to be added before At(wheel).
                // Despite the two names, both stones are the same size.
                c.Skeleton.Add("Hips", wheel, middle - c.Skeleton["Hips"]);
                c.M.At(wheel).Felt(0xC4BAC8).Skirt(middle, .34f, 1.10f, 1.10f, .12f, Turned(90, 0, 0));
                c.M.Felt(0x5E5A7A).Ring(middle + V(0, 0, .26f), 1.10f, .085f, Turned(90, 0, 0));
                for (var i = 0; i < 8; i++)
                {
                    // Each groove starts at angle a, .42 from the centre, and ends half a radian
                    // further on at .92, which gives the slanted pattern of a millstone. For i = 0
                    // it runs from (0, .42) to (.441, .807) within the wheel. The z of .33 lies
                    // just at the front face, .34 from the centre.
                    float a = i * PI / 4, b = a + .5f;
                    c.M.Felt(0x8A7E9A)
                        .Cone(middle + V(Sin(a) * .42f, Cos(a) * .42f, .33f), middle + V(Sin(b) * .92f, Cos(b) * .92f, .33f), .05f, .07f);
                }
                c.M.Wood(0xA8683E).Skirt(middle + V(0, 0, .34f), .12f, .34f, .34f, .05f, Turned(90, 0, 0));
                c.M.Metal(0x8A90A8).Ball(middle + V(0, 0, .48f), .15f);
            }
            var hood = c.M.At("Head").Felt(0x4E8A86).Cone(V(-.66f, 2.62f, -.02f), V(.66f, 2.62f, -.02f), .76f, .76f, .10f).Cone(V(0, 3.1f, 0),
                V(.35f, 3.95f, -.1f), .56f, .12f, .30f);
            c.Face(hood, V(0, 2.74f, -.25f), 1.6f, .95f);
            c.M.Felt(0xF2C27A).Strand(.13f, .13f, V(-1.36f, 2.20f, .42f), V(-.5f, 2.02f, .70f), V(.5f, 2.02f, .70f), V(1.36f, 2.20f, .42f));
            // the sack it ground last, which bursts
            c.Part(1, "Hips", V(0, .7f, .5f));
            // Needs the Part call above, which comes first. Sack, tie and patch belong together:
            // the patch names Parts1 as well, and its z of .98 is the front of the sack, .56 +
            // .42.
            c.M.At("Parts1").Yarn(0xE8D0A0).Ball(V(0, .56f, .56f), V(.60f, .54f, .42f)).Cone(V(0, 1.02f, .56f), V(0, 1.34f, .56f), .16f, .28f, .08f);
            c.M.Yarn(0xD8504A).Ring(V(0, 1.08f, .56f), .20f, .06f);
            c.M.At("HairTip").Yarn(0xFFF1D6).Ball(V(.40f, 4.04f, -.1f), .24f);
            c.M.At("Hips").Wood(0x9A6440).Box(V(0, .12f, 0), V(2.2f, .13f, .56f), .06f).Box(V(0, 1.2f, -.2f), V(.16f, 1.1f, .16f), .05f);
            c.Patch(V(0, .56f, .98f), .17f, "Parts1");
        }),
        ["P_GreatLull"] = new(5200, 1.8f, 3.2f, 2.2f, 6.6f, Manner.Round, Look(0xBFD8FF, 0x3A3A6A, 10), c =>
        {
            foreach (var z in (ReadOnlySpan<float>)[-.9f, .95f])
                c.M.At("Hips").Wood(0x8A4E42).Strand(.20f, .20f, V(-3.35f, 1.02f, z), V(-2.5f, .46f, z), V(-1.3f, .22f, z), V(0, .16f, z),
                    V(1.3f, .22f, z), V(2.5f, .46f, z), V(3.35f, 1.02f, z));
            // The second box is cut out from y 2.28 upwards, so the cradle is hollow at the top.
            // It is shifted by -.2 in x: it passes through the wall at the left end, but leaves
            // about .22 standing at the right, under the hood.
            var side = c.M.Wood(0xB87048).Box(V(0, 1.52f, 0), V(2.72f, 1.02f, 1.20f), .22f).Box(V(-.2f, 2.9f, 0), V(2.7f, .62f, 1.04f), .1f, .1f)
                .Cut();
            // Nine slats centred from x -2.36 to 2.36. With a step of .59 and a half-width of .25,
            // gaps of .09 remain between them.
            for (var i = 0; i < 9; i++)
                c.M.Wood(i % 2 == 0 ? 0xD08A58 : 0xC47C4E).Box(V(-2.36f + i * .59f, 1.42f, 1.22f), V(.25f, .80f, .07f), .05f);
            c.M.Wood(0x8A4E42).Cone(V(-2.75f, 2.34f, 1.18f), V(2.75f, 2.34f, 1.18f), .15f, .15f).Cone(V(-2.7f, .60f, 1.20f),
                V(2.7f, .60f, 1.20f), .13f, .13f);
            // the hood, with the night inside
            c.M.At("Head").Felt(0x7484D8).Ball(V(1.25f, 2.9f, -.1f), V(1.72f, 2.25f, 1.28f)).Ball(V(-.10f, 3.0f, .62f),
                V(1.50f, 1.86f, 1.40f), .08f).Cut().Box(V(1.2f, .9f, 0), V(3, 1.05f, 3), .02f, .05f).Cut();
            // Each star has its own z, because the hood curves back towards its sides and top.
            foreach (var (x, y, z, size) in (ReadOnlySpan<(float, float, float, float)>)[(1.62f, 3.1f, 1.16f, .26f), (2.28f, 2.7f, .96f, .18f),
                (1.75f, 4.15f, .92f, .20f), (2.42f, 3.6f, .74f, .15f)])
                c.M.Felt(0xF6E6A8).Star(V(x, y, z), size);
            var dark = c.M.Felt(0x2E2A52).Ball(V(.42f, 3.30f, .06f), V(1.12f, 1.36f, 1.02f));
            c.Face(dark, V(.30f, 3.50f, .0f), 1.8f, 1.05f);
            // a quilt drawn up to its mouth
            int[] quilt = [0xE88A8A, 0xF4DCA8, 0x7AB8A8, 0xE8B05A, 0xF4DCA8, 0xB08AD0];
            // The loop count has to match the six colours. The sine makes the quilt swell: its
            // centre is at y 2.46 for i = 0 and about 2.67 for i = 3.
            for (var i = 0; i < 6; i++)
                c.M.At("Hips").Felt(quilt[i]).Box(V(-2.25f + i * .62f, 2.46f + Sin(i * .62f) * .22f, .22f), V(.34f, .42f, 1.10f), .28f);
            // moons that never ring
            c.M.At("HairTip").Wood(0x8A4E42).Strand(.08f, .06f, V(1.1f, 5.0f, -.1f), V(.5f, 6.1f, 0), V(-1.2f, 6.3f, 0), V(-2.1f, 5.9f, 0));
            // The third value is where the thread meets the bow above, so it has to follow the
            // bow's course when that is changed. The first, 5.9 at x -2.1, is the bow's very end.
            foreach (var (x, y, top) in (ReadOnlySpan<(float, float, float)>)[(-2.1f, 4.8f, 5.9f), (-1.35f, 5.2f, 6.25f), (-.6f, 5.5f, 6.2f)])
            {
                c.M.Yarn(0xFFF1D6).Cone(V(x, top, 0), V(x, y + .2f, 0), .025f, .025f);
                // The second ball is shifted sideways and cut away, which leaves a crescent. Its
                // half-depth of .4 exceeds the moon's .16, so it cuts right through.
                c.M.Yarn(0xC8C0E0).Ball(V(x, y, 0), V(.28f, .28f, .16f)).Ball(V(x + .14f, y + .08f, .05f), V(.22f, .22f, .4f), .03f).Cut();
            }
            c.ThinPatch(V(-1.75f, 1.45f, 1.32f), .28f);
        }),
    };
}
