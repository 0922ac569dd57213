/*
 * Describes a set of named craft figures, each made of a body build, a face, a way of standing and
 * moving, and two delegates. The first delegate dresses the figure itself, placing pieces by its
 * waist, neck and head; the second models a separate object, such as a hammer, ladder or lantern,
 * around its own origin with no reference to the figure. Building the table runs neither delegate,
 * so shapes appear when a caller invokes them. Within a delegate the statements work as a script:
 * At picks a bone, a material starts a piece, and chained shapes add to that piece or, through
 * Cut, take away from it. Order therefore matters.
 */
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Figures;

internal static partial class Trades
{
    /// <summary>
    /// Entries are written through the indexer, so a second entry under the same name would
    /// silently replace the first instead of throwing. Lookups are case-sensitive, as no comparer
    /// is given. The with expressions copy a shared manner or build before changing it, so tuning
    /// one figure leaves the others alone.
    /// </summary>
    static readonly Dictionary<string, Trade> wood = new()
    {
        ["Brisa"] = new(Build.Common, new(0x3E9E7A, 0x8A5A2A, Eyes: Eyes.Happy, Mouth: Mouth.Open),
            Manner.Common with { Stance = Stances.Spread, Habit = Habit.Hop }, f =>
        {
            f.Head(0xFBCBA6);
            f.Legs(0xFFF1D6, 0xE8607E);
            f.Torso(0xF7C744, .12f, .05f);
            f.Arms(0xFFF1D6, 0xFBCBA6, 0xF7C744);
            f.Collar(0xE8607E, 1.05f, .06f);
            f.Bell(V(0, f.Neck - .1f, .24f), .06f);
            f.Cap(0xF0E0B0, .38f);
            f.Fringe(0xF0E0B0, .34f, -.8f, -.45f, -.05f, .4f);
            // The whole tail is offset by one height. With up = .35 the braid passes heights .35,
            // .70 and .50, and with up = -.25 it passes -.25, .10 and -.10.
            foreach (var up in (ReadOnlySpan<float>)[.35f, -.25f])  // two tails in the wind
            {
                f.Braid(0xF0E0B0, .10f, "HairTip", f.H(1.0f, up, -.3f), f.H(1.75f, up + .35f, -.5f), f.H(2.45f, up + .15f, -.6f));
                // The ribbon end repeats the braid's last point, moved .05 outward and .01 down,
                // and rides the same HairTip bone. Change the braid's end or bone and this must
                // follow, or the two come apart when the hair swings.
                f.M.At("HairTip").Felt(0xE8607E).Ball(f.H(2.5f, up + .14f, -.6f), V(.05f, .1f, .1f));
            }
            // Box sizes count from the centre, so a .70 square turned 45 degrees reaches about .99
            // to each corner. The lower corner lands at Neck + .50 - .99 = Neck - .49, which is
            // where the tail string below starts. The sticks, boss and tail name no bone, so keep
            // them after this At.
            f.M.At("Cape").Felt(0xF0805A).Box(V(0, f.Neck + .50f, -.44f), V(.70f, .70f, .024f), .02f, .02f, Turned(0, 0, 45));  // the kite
            f.M.Felt(0x3DB8A8).Box(V(0, f.Neck + .50f, -.40f), V(.03f, .96f, .025f), .02f)
                .Box(V(0, f.Neck + .50f, -.40f), V(.96f, .03f, .025f), .02f);
            f.M.Felt(0xFFF1D6).Ball(V(0, f.Neck + 1.02f, -.40f), V(.15f, .15f, .035f));
            f.M.Yarn(0xFF8A5A).Strand(.022f, .018f, V(0, f.Neck - .5f, -.4f), V(-.16f, f.Neck - .66f, -.5f), V(-.42f, f.Neck - .62f, -.55f),
                V(-.62f, f.Neck - .78f, -.55f));
            // The two bows repeat points of the string above: the second sits exactly on its end,
            // the first about midway between its second and third points. Move the string and
            // these have to move with it.
            f.M.Felt(0xE8607E).Ball(V(-.32f, f.Neck - .63f, -.53f), V(.1f, .055f, .03f)).Ball(V(-.62f, f.Neck - .78f, -.55f), V(.1f, .055f, .03f));
        }, m =>
        {
            // The flanges are wider than the core, .09 against .05, and sit at the core's two
            // ends, which gives the reel its shape.
            m.Wood(0xB8743E).Skirt(V(0, 0, 0), .10f, .05f, .05f, .02f).Skirt(V(0, .1f, 0), .02f, .09f, .09f, .015f)
                .Skirt(V(0, -.1f, 0), .02f, .09f, .09f, .015f);
        }),
        ["Odo"] = new(Build.Broad, new(0x5A6A78, 0x4A3A34, Mouth: Mouth.None, Tilt: -4, BrowWidth: .075f),
            Manner.Broad with { Stance = Stances.Shouldered, Habit = Habit.Stretch }, f =>
        {
            f.Head(0xE8AE84, .06f, 0xD98A6E);
            f.Legs(0x6A5A66, 0x4A3A44, 1.25f);
            f.Torso(0x8FA8B8);
            f.Arms(0x8FA8B8, 0xE8AE84, 0x6A7F90);
            f.Cloth(f.M.Felt(0xB86A3A).Ball(V(0, f.Waist + .10f, .12f), V(.30f, .36f, .30f)));  // leather apron
            // The first ball is the cloth over the skull and the second is the one Cut removes.
            // The cutter sits lower and further forward, so the face opens while crown and back
            // stay covered. Both sizes are multiplied by the build's head size, so cover and
            // opening scale together.
            f.M.At("Head").Felt(0xF5C95A).Ball(f.H(0, .40f, -.04f), f.B.Head * V(1.1f, .82f, 1.1f))
                .Ball(f.H(0, -.72f, .3f), f.B.Head * V(1.4f, 1.0f, 1.5f), .03f).Cut();
            // The pairs are signs, not positions. For (-1, 1) the knot runs from (-.72, .62, .66)
            // to (-.98, .92, .86), outward and up, and it thickens from .05 to .085 on the way.
            foreach (var (x, z) in (ReadOnlySpan<(float, float)>)[(-1f, 1f), (1f, 1f), (-1f, -1f), (1f, -1f)])  // four knots in his cloth
                f.M.Felt(0xF5C95A).Cone(f.H(x * .72f, .62f, z * .66f), f.H(x * .98f, .92f, z * .86f), .05f, .085f, .02f);
            // The moustache is two chains of two cones. The outer cones begin at the point and
            // radius where the inner ones end, (.78, -.62, .72) and .05 on one side, so edit those
            // numbers in pairs to avoid a break in the curl.
            f.M.Yarn(0x6A4A3A).Cone(f.H(-.05f, -.45f, 1.0f), f.H(-.78f, -.62f, .72f), .09f, .05f, .04f)
                .Cone(f.H(.05f, -.45f, 1.0f), f.H(.78f, -.62f, .72f), .09f, .05f, .04f)
                .Cone(f.H(-.78f, -.62f, .72f), f.H(-.98f, -.36f, .62f), .05f, .03f, .03f)
                .Cone(f.H(.78f, -.62f, .72f), f.H(.98f, -.36f, .62f), .05f, .03f, .03f);
            f.Bell(V(.26f, f.Waist + .30f, .30f), .06f);
        }, m =>
        {
            m.Wood(0xA8683A).Cone(V(0, -.35f, 0), V(0, .62f, 0), .045f, .05f);
            // Turned by 90 degrees, the head lies across the handle. The handle stops at .62,
            // inside the stone, whose lower side is at .80 - .23 = .57. The wooden band on the
            // next line has radius .25 and so stands .02 proud of the stone.
            m.Felt(0xB9B4C4).Skirt(V(0, .80f, 0), .30f, .23f, .23f, .06f, Turned(90, 0, 0));  // stone head
            m.Wood(0x8A5230).Skirt(V(0, .80f, 0), .05f, .25f, .25f, .02f, Turned(90, 0, 0));
        }),
        ["Sorrel"] = new(Build.Round, new(0x4E9A4A, 0x6A3A22, Mouth: Mouth.Tongue, Eyes: Eyes.Wink),
            Manner.Round with { Stance = Stances.Proud, Habit = Habit.RingBell }, f =>
        {
            f.Head(0xC98A5E);
            f.Legs(0x7A4A3A, 0x5A342A, 1.1f);
            f.Torso(0x7FB04A);
            f.Arms(0xF6E8CB, 0xC98A5E, 0x7FB04A);
            f.Cloth(f.M.Felt(0xFFF6E4).Ball(V(0, f.Waist + .17f, .12f), V(.35f, .30f, .33f)));  // apron on a good belly
            f.Cloth(f.M.Felt(0xE8483F).Ball(V(.08f, f.Waist + .22f, .44f), V(.07f, .08f, .03f)));
            f.Cap(0x5A2E1E, .28f, 1.08f);
            // The loop value acts as a sign, so one set of offsets gives a mirrored pair. Multiply
            // sideways positions and sideways tilts by it, and leave heights and depths alone.
            foreach (var x in Figure.Sides)
                f.Braid(0x5A2E1E, .11f, "Head", f.H(x * .95f, -.1f, -.2f), f.H(x * 1.15f, -.85f, .0f));
            f.M.At("Head").Metal(0xB4552E).Skirt(f.H(0, .98f, -.05f), .22f, .50f, .44f, .07f);  // copper pot
            f.M.Metal(0xE88A4A).Ring(f.H(0, 1.47f, -.05f), .455f, .04f).Ring(f.H(-1.22f, 1.05f, -.05f), .10f, .035f, Turned(90, 0, 0))
                .Ring(f.H(1.22f, 1.05f, -.05f), .10f, .035f, Turned(90, 0, 0));
            // Each triple is sideways place, depth and leaf height. Stem and leaf spread from the
            // same x by growing factors: for x = -.5 and h = 2.05 the stem goes from (-.35, 1.4)
            // to (-.55, 1.85), and the leaf sits at (-.625, 2.05) tilted 22.5 degrees outward. The
            // stems start at 1.4, just below the rim ring at 1.47, so their lower ends stay inside
            // the pot.
            foreach (var (x, z, h) in (ReadOnlySpan<(float, float, float)>)[(-.5f, .1f, 2.05f), (.05f, .2f, 2.35f), (.55f, .0f, 2.0f),
                (-.2f, -.4f, 2.2f)])
                f.M.Felt(0x6CC04A).Ball(f.H(x * 1.25f, h, z), V(.10f, .19f, .045f), .02f, Turned(0, 0, -x * 45))
                .Cone(f.H(x * .7f, 1.4f, z), f.H(x * 1.1f, h - .2f, z), .025f, .025f);
            f.Bell(V(0, f.Neck - .05f, .26f), .055f);
        }, m =>
        {
            m.Wood(0xB8743E).Cone(V(0, -.2f, 0), V(0, .62f, 0), .032f, .032f);
            // The cutting ball is centred .12 above the bowl and is slightly smaller, so it scoops
            // out the top and leaves a rounded bottom. Its .02 sideways shift makes one wall
            // thinner than the other.
            m.Metal(0xC9D3E4).Ball(V(.05f, .72f, 0), .15f).Ball(V(.07f, .84f, 0), V(.13f, .12f, .13f), .01f).Cut();
        }),
        ["Hazel"] = new(Build.Common, new(0x8A5A2A, 0x6A4028, Mouth: Mouth.Grin, Tilt: 5),
            Manner.Common with { Stance = Stances.Ready, Habit = Habit.Hop }, f =>
        {
            f.Head(0xF2C49A);
            f.Legs(0xF2C49A, 0xB5543A);
            f.Torso(0xB5543A, .16f, .02f);
            f.Cloth(f.M.Felt(0xF7D9A0).Ring(V(0, f.Waist - .03f, 0), .39f, .04f));
            f.Arms(0xF7D9A0, 0xF2C49A, 0xB5543A);
            f.Cap(0x7A4A2C, .36f);
            f.Fringe(0x7A4A2C, .30f, -.75f, -.4f, 0, .4f, .75f);
            foreach (var x in Figure.Sides)
            {
                f.Hair(0x7A4A2C).Ball(f.H(x * 1.12f, .62f, -.1f), .225f);  // two nut-shaped buns with caps
                // The tilt is mirrored along with the position, -38 degrees on one side and 38 on
                // the other, so both caps slope away from the middle of the head.
                f.M.Felt(0xC98A4A).Ball(f.H(x * 1.26f, .86f, -.1f), V(.20f, .14f, .20f), .01f, Turned(0, 0, -x * 38))
                .Cone(f.H(x * 1.3f, 1.0f, -.1f), f.H(x * 1.45f, 1.3f, -.1f), .03f, .025f);
            }
            // The hoop gets a bone of its own under the root rather than sharing a body bone, so
            // it can be moved apart from the body. It has to be added before the next line asks
            // for it by name.
            f.Skeleton.Add(Skeleton.Root, Hoop, V(0, .45f, -.1f));
            f.M.At(Hoop).Wood(0xD99A4E).Ring(V(0, 1.0f, -.30f), .98f, .05f, Turned(90, 0, 0));  // the hoop
            // Six beads in alternating colours sit on the hoop, sharing its centre and .98 radius.
            // Sin and Cos take radians while Turned takes degrees, so the .3 offset reappears as
            // 17. For i = 1 the bead is at about (.96, 1.22) and is turned 13 degrees, which lays
            // its long side along the rim. Change the offset in both units or the beads will stand
            // crooked.
            foreach (var i in (ReadOnlySpan<int>)[0, 1, 2, 3, 4, 5])
                f.M.Felt(i % 2 == 0 ? 0x3E9E93 : 0xE8607E).Ball(V(Sin(i * PI / 3 + .3f) * .98f, 1.0f + Cos(i * PI / 3 + .3f) * .98f, -.30f),
                    V(.075f, .10f, .075f), .01f, Turned(0, 0, -(i * 60 + 17) + 90));
            f.Bell(V(0, f.Neck - .08f, .22f), .06f);
        }, m =>
        {
            m.Wood(0x8A5230).Cone(V(0, -.1f, 0), V(0, .55f, 0), .028f, .024f).Ball(V(0, .56f, 0), .05f);
        }),
        ["Dunnock"] = new(Build.Small, new(0x6A5A2A, 0x8A6A3A, Mouth: Mouth.Flat, Eyes: Eyes.Felt, Gaze: .4f, BrowWidth: .06f),
            Manner.Small with { Stance = Stances.Leaning, Habit = Habit.Yawn }, f =>
        {
            f.Head(0xE8B088);
            f.Legs(0x5A6A4A, 0x6A4630, 1.15f);
            f.Torso(0x9A6A44, .03f);
            f.Arms(0xC9B080, 0xE8B088, 0x9A6A44);
            f.Cloth(f.M.Felt(0x5A6A4A).Ring(V(0, f.Waist + .08f, 0), .25f, .045f));
            f.Cap(0xB88A4A, .34f, 1.06f);
            // The two slabs tilt 37 degrees in opposite directions and meet above the head. The
            // straw roll on the following line runs front to back along that meeting line and
            // covers the joint.
            foreach (var x in Figure.Sides)  // a thatched roof with eaves and a chimney
                f.M.At("Head").Yarn(0xE8C062).Box(f.H(x * .80f, 1.12f, -.02f), V(.50f, .085f, .56f), .07f, .03f, Turned(0, 0, -x * 37));
            f.M.Yarn(0xC99A44).Cone(f.H(0, 1.78f, -1.2f), f.H(0, 1.78f, 1.2f), .10f, .10f);
            f.M.Felt(0xB5543A).Box(f.H(.62f, 1.72f, -.3f), V(.10f, .22f, .10f), .03f);
            f.M.Felt(0x8A3A2E).Box(f.H(.62f, 2.24f, -.3f), V(.13f, .04f, .13f), .02f);
            // The smoke rides HairTip, so it can sway while the chimney stays with the head. That
            // is why the next piece asks for Head again; without that call the green tuft would be
            // left to the hair bone.
            f.M.At("HairTip").Felt(0xFFFFFF).Ball(f.H(.72f, 2.62f, -.3f), .09f).Ball(f.H(1.0f, 2.92f, -.3f), .125f);
            f.M.At("Head").Felt(0x7FB04A).Ball(f.H(-.95f, 1.05f, .95f), V(.13f, .06f, .1f));
            f.Bell(V(0, f.Neck - .05f, .22f), .055f);
        }, m =>
        {
            // The uprights stand at -.11 and .11, and the rungs span exactly that width at heights
            // -.3, 0, .3 and .6. Widening the ladder means changing the uprights and all the
            // rungs.
            m.Wood(0xA8683A).Cone(V(-.11f, -.55f, 0), V(-.11f, .85f, 0), .032f, .032f)
                .Cone(V(.11f, -.55f, 0), V(.11f, .85f, 0), .032f, .032f)
                .Cone(V(-.11f, -.3f, 0), V(.11f, -.3f, 0), .026f, .026f).Cone(V(-.11f, 0, 0), V(.11f, 0, 0), .026f, .026f)
                .Cone(V(-.11f, .3f, 0), V(.11f, .3f, 0), .026f, .026f).Cone(V(-.11f, .6f, 0), V(.11f, .6f, 0), .026f, .026f);
        }),
        ["Wren"] = new(Build.Small, new(0x7A4A9A, 0x6A3A5A, Mouth: Mouth.Grin, Eyes: Eyes.Felt, Gaze: -.3f),
            Manner.Small with { Stance = Stances.AtEase, Habit = Habit.RingBell }, f =>
        {
            f.Head(0xFBCBA6);
            f.Legs(0x4A3A5A, 0x3A2E4A);
            f.Torso(0x7A5AA8, .20f, .04f);
            f.Cloth(f.M.Felt(0xF5C044).Ring(V(0, f.Waist - .07f, 0), .41f, .04f));
            f.Arms(0x7A5AA8, 0xFBCBA6, 0xF5C044);
            f.Cap(0x8A4A5A, .2f, 1.07f);
            // These braids are tied to Head, unlike the wind-blown tails elsewhere that use
            // HairTip, so they hang with the head.
            foreach (var x in Figure.Sides)
                f.Braid(0x8A4A5A, .085f, "Head", f.H(x * .92f, -.1f, .25f), f.H(x * 1.08f, -.85f, .35f));
            // she wears the bell
            f.M.At("Head").Metal(0xF6BE3E).Skirt(f.H(0, .92f, -.04f), .30f, .66f, .36f, .12f).Ball(f.H(0, 1.45f, -.04f), V(.36f, .2f, .36f), .08f);
            f.M.Metal(0xD98A2A).Ring(f.H(0, .30f, -.04f), .68f, .06f).Ring(f.H(0, 1.02f, -.04f), .47f, .022f);
            f.M.Metal(0xF6BE3E).Ring(f.H(0, 2.08f, -.04f), .10f, .035f, Turned(90, 0, 0));
        }, m =>
        {
            m.Felt(0xE8483F).Cone(V(0, -.10f, 0), V(0, .16f, 0), .05f, .045f);  // and rings another
            // The bell's lower edge is at .36 - .17 = .19, and the handle's end at .16 with its
            // .045 radius just reaches into it, so the two pieces join.
            m.Metal(0xF6BE3E).Skirt(V(0, .36f, 0), .17f, .11f, .23f, .04f).Ball(V(0, .56f, 0), .075f);
        }),
        ["Marl"] = new(Build.Tall, new(0x7A4A3A, 0x8A4630, Mouth: Mouth.Smile, Tilt: -3, Freckles: true),
            Manner.Tall with { Stance = Stances.Proud, Habit = Habit.Stretch }, f =>
        {
            f.Head(0xD99A72);
            f.Legs(0x8A6A5A, 0xC4643E);
            f.Torso(0xF0E0C8, .03f);
            f.Arms(0xF0E0C8, 0xD99A72, 0xC4643E);
            f.Cloth(f.M.Felt(0x6A86A8).Skirt(V(0, f.Waist + .06f, .0f), .30f, .31f, .27f, .06f));
            f.Cap(0xC4643E, .38f, 1.1f, false);
            var coil = f.M.At("Head").Felt(0xC4643E);  // hair built like a coil pot
            float[] wide = [.40f, .47f, .45f, .35f, .25f, .24f, .30f];
            // The rings climb from .72 in steps of .31 to 2.58, so a longer list also makes a
            // taller pot. Subtracting .05 and adding the .085 tube puts the outer edge .035 beyond
            // the listed width: .47 gives a ring of radius .42 and an edge at .505. The pale band
            // at 1.18 fills the groove between the rings at 1.03 and 1.34, and it has to move if
            // the spacing changes.
            for (var i = 0; i < wide.Length; i++)
                coil.Ring(f.H(0, .72f + i * .31f, -.05f), wide[i] - .05f, .085f, null, .012f);
            f.M.Felt(0xFFE2B8).Ring(f.H(0, 1.18f, -.05f), .45f, .035f);
            foreach (var x in Figure.Sides)
                f.M.Felt(0xC4643E).Ring(f.H(x * 1.13f, 1.62f, -.05f), .14f, .045f, Turned(90, 0, 0));
            f.Bell(V(0, f.Neck - .09f, .21f), .06f);
        }, m =>
        {
            // The outer wall spans heights -.01 to .27 and the removed shape .12 to .36, so the
            // pot is open at the top and keeps a solid base.
            m.Felt(0xC4643E).Skirt(V(0, .13f, 0), .14f, .10f, .21f, .04f).Skirt(V(0, .24f, 0), .12f, .08f, .17f, .02f).Cut();
            m.Felt(0x48A8A0).Ring(V(0, .22f, 0), .19f, .03f);
        }),
        ["Thistle"] = new(Build.Common, new(0x8A4AB8, 0x5A3A6A, Tilt: -12, Mouth: Mouth.Smirk),
            Manner.Common with { Stance = Stances.Ready, Habit = Habit.Stretch }, f =>
        {
            f.Head(0xF7CDAE);
            f.Legs(0x5A7A5A, 0x3A5A44);
            f.Torso(0x5A8A5E, .0f);
            f.Arms(0xC9E0B0, 0xF7CDAE, 0x9A5AC8);
            var leaves = f.M.Felt(0x4E9A5A);  // a coat of pointed leaves
            // Eight leaves at 45-degree steps start at radius .20 above the waist and flare to .44
            // below it. For i = 1 the x value goes from about .14 to .31. They share one piece,
            // which is handed to Cloth after the loop has filled it.
            for (var i = 0; i < 8; i++)
                leaves.Cone(V(Sin(i * PI / 4) * .20f, f.Waist + .10f, Cos(i * PI / 4) * .20f),
                    V(Sin(i * PI / 4) * .44f, f.Waist - .19f, Cos(i * PI / 4) * .44f), .11f, .025f, .03f);
            f.Cloth(leaves);
            // The hood works by subtraction: the larger ball wraps the head, and the lower,
            // forward one is cut out for the face. The thorns below start a piece of their own, so
            // this Cut does not touch them.
            f.M.At("Head").Felt(0x6FAE62).Ball(f.H(0, .34f, -.05f), f.B.Head * V(1.14f, .98f, 1.14f))
                .Ball(f.H(0, -.62f, .5f), f.B.Head * V(1.15f, 1.0f, 1.1f), .03f).Cut();
            var thorns = f.M.Felt(0x6FAE62);
            // The step of .7 radians is close to a ninth of a turn, since 9 * .7 = 6.3 against
            // 6.283 for the full circle. The spacing therefore looks even; another thorn count
            // needs another step.
            for (var i = 0; i < 9; i++)
                thorns.Cone(f.H(Sin(i * .7f) * .95f, .55f, Cos(i * .7f) * .95f),
                    f.H(Sin(i * .7f) * 1.35f, .78f, Cos(i * .7f) * 1.35f), .065f, .012f, .02f);
            var tuft = f.M.Yarn(0xB05AE0);  // the flower
            // A step of 2.4 radians is about 137.5 degrees, the golden angle, so successive petals
            // do not line up. As i goes from 0 to 10 the sideways reach grows from .25 to 1.0 and
            // the tip drops from 2.25 to 1.90, giving a domed flower. Raising the count makes the
            // outer petals longer and lower as well.
            for (var i = 0; i < 11; i++)
                tuft.Cone(f.H(0, 1.0f, -.05f), f.H(Sin(i * 2.4f) * (.25f + i * .075f), 2.25f - i * .035f,
                    Cos(i * 2.4f) * (.25f + i * .07f)), .14f, .05f, .035f);
            f.Bell(V(0, f.Neck - .1f, .22f), .06f);
        }, m =>
        {
            m.Wood(0x4E9A5A).Cone(V(0, .05f, 0), V(0, 1.45f, 0), .032f, .010f).Cone(V(0, .5f, 0), V(.09f, .62f, 0), .025f, .008f)
                .Cone(V(0, .85f, 0), V(-.07f, .95f, 0), .02f, .008f);
            m.Felt(0xB05AE0).Ball(V(0, .05f, 0), V(.13f, .05f, .13f));
        }),
        ["Larch"] = new(Build.Small, new(0x3A7A6A, 0x6A4A34, Mouth: Mouth.Grin, Tilt: 6, BrowWidth: .06f),
            Manner.Small with { Stance = Stances.Leaning, Habit = Habit.LookAbout, Back = .78f }, f =>
        {
            f.Head(0xE0A67C, .02f, 0xD9806A);
            f.Legs(0x7A6A4A, 0x5A3A2E, 1.2f);
            f.Torso(0x3E8A7A, .04f);
            f.Arms(0xE8D0A0, 0xE0A67C, 0x3E8A7A);
            f.Cap(0x4A3028, .3f, 1.07f);
            // wide flat hat
            f.M.At("Head").Felt(0xC4643E).Skirt(f.H(0, .66f, .05f), .03f, .66f, .62f, .025f).Ball(f.H(0, .86f, -.05f), V(.44f, .24f, .42f));
            f.M.Felt(0xF2D9A0).Ring(f.H(0, .78f, -.02f), .44f, .04f);
            // The pack spans Neck - .38 to Neck + .94. The rug's underside is at 1.03 - .16 = .87,
            // so it sinks .07 into the top instead of floating. Everything up to the bell is
            // placed against this box, and the pieces name no bone, so keep them after this At.
            f.M.At("Cape").Felt(0xA8683A).Box(V(0, f.Neck + .28f, -.55f), V(.48f, .66f, .25f), .12f);  // the shop on his back
            f.M.Felt(0xF0C060).Box(V(0, f.Neck + .55f, -.53f), V(.50f, .05f, .27f), .04f)
                .Box(V(0, f.Neck + .02f, -.53f), V(.50f, .05f, .27f), .04f);
            f.M.Felt(0xE8607E).Cone(V(-.62f, f.Neck + 1.03f, -.52f), V(.62f, f.Neck + 1.03f, -.52f), .16f, .16f);  // a rolled rug
            f.M.Felt(0xFFF1D6).Ring(V(-.32f, f.Neck + 1.03f, -.52f), .155f, .03f, Turned(0, 0, 90))
                .Ring(V(.32f, f.Neck + 1.03f, -.52f), .155f, .03f, Turned(0, 0, 90));
            f.M.Metal(0x8FA4B8).Skirt(V(.66f, f.Neck + .42f, -.50f), .10f, .15f, .17f, .03f);  // a pan, a lamp, a saw, a brush
            f.M.Metal(0xFFD04A).Skirt(V(-.66f, f.Neck + .30f, -.48f), .12f, .11f, .11f, .04f).Lit(.7f);
            f.M.Wood(0x8A5230).Cone(V(-.30f, f.Neck + 1.1f, -.55f), V(-.42f, f.Neck + 1.55f, -.6f), .03f, .03f)
                .Cone(V(.25f, f.Neck + 1.1f, -.6f), V(.38f, f.Neck + 1.48f, -.62f), .03f, .03f);
            // Brush and saw blade are placed by hand near the tips of the two handles above, at
            // (-.42, 1.55) and (.38, 1.48) over the neck. Shift a handle and its end piece must be
            // shifted too.
            f.M.Felt(0x48A8C8).Ball(V(-.45f, f.Neck + 1.62f, -.6f), V(.11f, .13f, .08f));
            f.M.Metal(0xC9D3E4).Box(V(.42f, f.Neck + 1.58f, -.62f), V(.15f, .08f, .03f), .02f);
            f.Bell(V(0, f.Neck - .06f, .22f), .06f);
        }, m =>
        {
            m.Wood(0x8A5230).Cone(V(0, -.62f, 0), V(0, .45f, 0), .035f, .04f).Ball(V(0, .47f, 0), .07f);
        }),
        ["Bramble"] = new(new Build(.20f, .95f, .52f, .60f, V(.34f, .30f, .32f), .16f, .20f),
            new(0x4A7A2A, 0x3A5A2A, Mouth: Mouth.Open, Eyes: Eyes.Bead, BrowWidth: .07f),
            Manner.Broad with { Stance = Stances.Spread, Habit = Habit.LookAbout, Pace = 1.35f }, f =>
        {
            f.Head(0xE8B890);
            f.Legs(0x6A4A34, 0x7A5638, 1.6f);
            // This body is the hedge itself, with no Torso call. Cloth gives back the piece it was
            // handed, so the balls in the loop go into it afterwards. They overlap widely, and
            // their heights are counted from the waist.
            var hedge = f.Cloth(f.M.Yarn(0x4E9A4A));
            foreach (var (x, y, z, r) in (ReadOnlySpan<(float, float, float, float)>)[(0f, .35f, 0f, .56f), (-.32f, .62f, .05f, .36f),
                (.34f, .60f, .04f, .37f), (0f, .72f, -.12f, .46f),
                (-.30f, .18f, .16f, .36f), (.32f, .16f, .14f, .37f), (0f, .15f, .24f, .38f)])
                hedge.Ball(V(x, f.Waist + y, z), r, .05f);
            f.Arms(0x5FAE52, 0x8A6038, 0x4E9A4A, 1.25f);
            // roses
            foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)[(-.34f, .34f, .52f), (.28f, .22f, .56f), (.02f, .58f, .52f),
                (.48f, .60f, .34f), (-.54f, .72f, .25f)])
                f.M.At("Spine").Felt(0xFF8AA8).Ball(V(x, f.Waist + y, z), V(.085f, .085f, .06f)).Lit(.3f);
            // The second ball is cut away to open the leaves over the face. The bird house that
            // follows is placed around x = .05, its roof halves at -.28 and .40, so it sits
            // slightly off centre and has to be moved as a group.
            f.M.At("Head").Yarn(0x3E8A44).Ball(f.H(0, .35f, -.1f), f.B.Head * V(1.2f, 1.0f, 1.15f))
                .Ball(f.H(0, -.75f, .6f), f.B.Head * V(1.3f, 1.1f, 1.1f), .03f).Cut();
            f.M.Wood(0xD98A4E).Box(f.H(.05f, 1.72f, -.05f), V(.17f, .15f, .15f), .03f);  // a bird house
            f.M.Felt(0xD8483F).Box(f.H(-.28f, 2.42f, -.05f), V(.16f, .035f, .2f), .02f, .02f, Turned(0, 0, 38))
                .Box(f.H(.40f, 2.42f, -.05f), V(.16f, .035f, .2f), .02f, .02f, Turned(0, 0, -38));
            f.M.Felt(0x3A2030).Ball(f.H(.05f, 1.76f, .45f), V(.055f, .055f, .03f));
            // The bird sits on the shoulder, so the bone goes back to Spine after the head pieces.
            // Its beak on the next statement uses the same x of -.62 and needs to stay behind this
            // At.
            f.M.At("Spine").Felt(0x5AB8E8).Ball(V(-.62f, f.Neck + .14f, .05f), V(.12f, .11f, .14f))
                .Cone(V(-.62f, f.Neck + .18f, -.05f), V(-.62f, f.Neck + .26f, -.25f), .05f, .03f);
            f.M.Felt(0xFFB03A).Cone(V(-.62f, f.Neck + .15f, .16f), V(-.62f, f.Neck + .14f, .25f), .03f, .01f);
            f.Bell(V(0, f.Neck - .12f, .50f), .085f);
        }, m =>
        {
            m.Wood(0x8A5A34).Cone(V(0, -.35f, 0), V(0, 1.05f, 0), .20f, .22f);
            // The pale discs form the sawn ends. They lie beyond the two points given to the cone,
            // at 1.25 against 1.05 and -.53 against -.35, because the cone's rounded ends reach
            // out by about their radius.
            m.Wood(0xE8C08A).Skirt(V(0, 1.25f, 0), .03f, .19f, .19f, .02f).Skirt(V(0, -.53f, 0), .03f, .17f, .17f, .02f);
            m.Felt(0x6FB54A).Ball(V(.19f, .62f, .08f), V(.11f, .17f, .10f)).Ball(V(-.17f, .12f, .12f), V(.10f, .13f, .10f));
        }),
        ["Cobb"] = new(Build.Broad, new(0x7A5A2A, 0x6A4A2E, Mouth: Mouth.Grin, Tilt: -6, BrowWidth: .07f),
            Manner.Broad with { Stance = Stances.Leaning, Habit = Habit.Stretch }, f =>
        {
            f.Head(0xE2A67A, .05f, 0xD07E62);
            f.Legs(0x5A6A7A, 0x5A3A2E, 1.2f);
            f.Torso(0xF0E0C0);
            f.Arms(0xF0E0C0, 0xE2A67A, 0x9A5A3A);
            f.Cap(0x8A4A2A, .30f, 1.06f);
            f.M.At("Head").Felt(0x4E8A6A).Ball(f.H(0, .62f, .02f), f.B.Head * V(1.12f, .56f, 1.14f))
                .Ball(f.H(0, .42f, .95f), V(.34f, .06f, .20f), .05f);
            // He is the cart: its box around his waist, a wheel at each side.
            f.M.At("Hips").Wood(0xC4804A).Box(V(0, f.Waist + .05f, .02f), V(.58f, .20f, .50f), .05f)
                .Box(V(0, f.Waist + .20f, .02f), V(.42f, .22f, .36f), .03f).Cut();
            f.M.Wood(0x9A5A34).Box(V(0, f.Waist + .23f, .02f), V(.62f, .05f, .54f), .03f)
                .Box(V(0, f.Waist + .25f, .02f), V(.44f, .12f, .38f), .03f).Cut();
            foreach (var x in Figure.Sides)
            {
                // With its centre at .47, a ring radius of .40 and a tube of .062, the wheel's
                // lowest point is .008 above height zero. Raise the radius and the hub must rise
                // with it. The spokes run .38 each way and so end inside the rim.
                var hub = V(x * .70f, .47f, .02f);
                f.M.Wood(0xE0A860).Ring(hub, .40f, .062f, Turned(0, 0, 90)).Cone(hub - V(0, .38f, 0), hub + V(0, .38f, 0), .036f, .036f)
                    .Cone(hub - V(0, 0, .38f), hub + V(0, 0, .38f), .036f, .036f);
                f.M.Metal(0xC8D0DC).Ball(hub, V(.09f, .11f, .11f));
            }
            f.M.Yarn(0xE8C062).Ball(V(-.24f, f.Waist + .26f, .30f), V(.20f, .10f, .16f)).Ball(V(.26f, f.Waist + .28f, -.2f), V(.20f, .12f, .18f));
            // The bell is given the Hips bone so that it moves with the cart. At z = .56 it hangs
            // just in front of the box, whose front is at .02 + .50 = .52.
            f.Bell(V(0, f.Waist + .05f, .56f), .07f, "Hips");
        }, m =>
        {
            m.Wood(0xA8683A).Cone(V(0, -.5f, 0), V(0, .95f, 0), .045f, .045f).Cone(V(-.24f, .95f, 0), V(.24f, .95f, 0), .05f, .05f);
            m.Felt(0xD8483F).Cone(V(0, -.12f, 0), V(0, .12f, 0), .06f, .06f);
        }),
        ["Bracken"] = new(Build.Broad with { Legs = .26f }, new(0x4A7A3A, 0x5A4A2A, Mouth: Mouth.Flat, Eyes: Eyes.Bead, Tilt: -9, BrowWidth: .065f),
            Manner.Broad with { Stance = Stances.Ready, Habit = Habit.LookAbout }, f =>
        {
            f.Head(0xC98E66);
            f.Legs(0x6A5A3A, 0x4A3A2A, 1.3f);
            f.Torso(0x5E8A4A, .06f, .06f);
            f.Cloth(f.M.Felt(0xC9A05A).Ring(V(0, f.Waist + .12f, 0), .335f, .05f));
            f.Arms(0x5E8A4A, 0xC98E66, 0x8A5A34, 1.2f);
            // A stump for a helmet; it has not noticed yet and still puts out leaves.
            f.M.At("Head").Wood(0x9A6238).Skirt(f.H(0, .78f, -.02f), .26f, .50f, .44f, .07f)
                .Ball(f.H(0, -.22f, .78f), f.B.Head * V(1.0f, .92f, .8f), .03f).Cut();
            f.M.Wood(0xF0D09A).Skirt(f.H(0, 1.52f, -.02f), .022f, .385f, .385f, .015f);
            f.M.Wood(0xB87A48).Ring(f.H(0, 1.58f, -.02f), .25f, .02f).Ring(f.H(0, 1.58f, -.02f), .12f, .018f);
            foreach (var x in Figure.Sides)
            {
                // The side branch starts at (1.78, 1.3), close to the main antler's bend at (1.75,
                // 1.25), so it appears to grow out of it. The two leaves sit a little past the
                // tips at (1.95, 2.15) and (2.55, 1.6), and depend on those points.
                f.M.Wood(0x8A5230).Strand(.095f, .06f, f.H(x * .9f, .95f, 0), f.H(x * 1.75f, 1.25f, 0), f.H(x * 1.95f, 2.15f, 0))
                    .Strand(.06f, .035f, f.H(x * 1.78f, 1.3f, 0), f.H(x * 2.55f, 1.6f, 0));
                f.M.Felt(0x7FC04A).Ball(f.H(x * 1.95f, 2.45f, 0), V(.17f, .13f, .05f), .02f, Turned(0, 0, x * 30))
                    .Ball(f.H(x * 2.75f, 1.72f, 0), V(.15f, .11f, .05f), .02f, Turned(0, 0, -x * 20));
            }
            f.Bell(V(0, f.Neck - .14f, .35f), .065f);
        }, m =>
        {
            // The flattened ball tops out at .1 + .62 = .72, and the removed box begins at .76 -
            // .16 = .60, which leaves a shield with a straight upper edge. The branching mark is
            // laid at about z = .25, just in front of the face at .23.
            m.Wood(0xB8743E).Ball(V(0, .1f, .13f), V(.50f, .62f, .10f)).Box(V(0, .76f, .1f), V(.6f, .16f, .3f), .02f).Cut();
            m.Wood(0xE0A860).Cone(V(0, -.42f, .25f), V(0, .50f, .24f), .03f, .03f).Cone(V(0, .02f, .25f), V(.24f, .28f, .22f), .025f, .02f)
                .Cone(V(0, .02f, .25f), V(-.24f, .28f, .22f), .025f, .02f).Cone(V(0, -.22f, .25f), V(.20f, 0, .22f), .025f, .02f)
                .Cone(V(0, -.22f, .25f), V(-.20f, 0, .22f), .025f, .02f);
        }),
        ["Yarrow"] = new(Build.Tall, new(0x8A6AC8, 0x4A3A5A, Eyes: Eyes.Sleepy, Mouth: Mouth.Smirk, Tilt: 4),
            Manner.Tall with { Stance = Stances.Spread, Habit = Habit.LookAbout }, f =>
        {
            f.Head(0xE8C09A);
            f.Legs(0x4A3A5A, 0x3A2E4A);
            f.Torso(0x6E9A5A, .16f, .24f);
            f.Arms(0x6E9A5A, 0xE8C09A, 0xF5D06A, 1.4f);
            f.Collar(0x4E7A4A, 1.2f, .08f);
            // Cut comes between the balls and the cone: it removes the second ball for the face,
            // and the hood's trailing point is added afterwards so that the cut leaves it whole.
            f.M.At("Head").Felt(0x4E7A4A).Ball(f.H(0, .16f, -.08f), f.B.Head * V(1.18f, 1.16f, 1.14f))
                .Ball(f.H(0, -.32f, .90f), f.B.Head * V(.92f, .86f, .8f), .03f).Cut()
                .Cone(f.H(0, .95f, -.4f), f.H(0, .6f, -1.9f), .22f, .06f, .1f);
            // Two paper shapes on sticks over his shoulders: a hare and a fish.
            foreach (var x in Figure.Sides)
                f.M.At("Cape").Wood(0xA8683A).Strand(.03f, .025f, V(x * .06f, f.Neck - .35f, -.26f), V(x * .82f, f.Neck + .78f, -.34f));
            // The hare's other parts are offsets from this point, as the fish's are from its own,
            // so a shape can be moved by one vector. The sticks are not tied to it: they end at x
            // = -.82 and .82, Neck + .78, and need a matching change. The eyes are set .03 forward
            // so that they show through the front of the thin shapes.
            var hare = V(-.95f, f.Neck + 1.02f, -.34f);
            f.M.Felt(0x3A2E5A).Ball(hare, V(.30f, .22f, .035f)).Ball(hare + V(.28f, .16f, 0), V(.16f, .14f, .035f), .04f)
                .Ball(hare + V(.24f, .44f, 0), V(.05f, .22f, .035f), .03f, Turned(0, 0, 8))
                .Ball(hare + V(.37f, .42f, 0), V(.05f, .20f, .035f), .03f, Turned(0, 0, -14));
            var fish = V(.95f, f.Neck + .98f, -.34f);
            f.M.Felt(0x3A2E5A).Ball(fish, V(.36f, .20f, .035f)).Cone(fish + V(.30f, 0, 0), fish + V(.54f, .20f, 0), .04f, .07f, .04f)
                .Cone(fish + V(.30f, 0, 0), fish + V(.54f, -.20f, 0), .04f, .07f, .04f);
            f.M.Felt(0xFFE08A).Ball(hare + V(.32f, .19f, .03f), .028f).Ball(fish + V(-.18f, .05f, .03f), .032f).Lit(1);
            f.Bell(V(0, f.Neck - .15f, .24f), .06f);
        }, m =>
        {
            m.Metal(0xB87A3E).Skirt(V(0, -.10f, 0), .03f, .15f, .15f, .02f).Skirt(V(0, .26f, 0), .07f, .17f, .06f, .02f)
                .Ring(V(0, .40f, 0), .08f, .022f, Turned(90, 0, 0));
            // The glowing glass spans -.06 to .20 and so fills the gap between the base, whose top
            // is at -.07, and the lid, whose lower edge is at .19. A taller glass needs the lid
            // and its ring raised.
            m.Felt(0xFFD86A).Skirt(V(0, .07f, 0), .13f, .12f, .13f, .04f).Lit(1.2f);
        }),
    };
}
