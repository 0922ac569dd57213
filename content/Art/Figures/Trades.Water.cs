/*
 * Keeps a second table of looks by name, in the same form as the flame table: preset figures, some
 * altered, with one lambda for the body and one for the item in the hand. A body lambda can ask
 * the figure what it is, as Tam's does with IsPlayer, or add a bone to its skeleton, as Moss's
 * does for her frog; an item lambda sees only the model. Larger things are built round a local
 * point such as keel, vane or moon, so that their parts move together. The order of statements
 * matters where a bone, a local point or a cut is used later on.
 */
using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Figures;

internal static partial class Trades
{
    /// <summary>
    /// The lambdas capture no local variables, so one entry can dress any number of figures. What
    /// differs from one to the next has to come from the figure itself; a changing value kept
    /// outside would be shared by all who wear the look.
    /// </summary>
    static readonly Dictionary<string, Trade> water = new()
    {
        ["Tam"] = new(Build.Small, new(0x2F7FA8, 0x5A3A28, Mouth: Mouth.Grin, Tilt: -5, Freckles: true),
            Manner.Small with { Stance = Stances.Proud, Habit = Habit.Hop }, f =>
        {
            // The player begins in this trade, and Tam walks beside him.
            var (sea, hat, cork) = f.IsPlayer ? (0x8E3E5C, 0xC24E68, 0xF2C24A) : (0x3E6FA0, 0x4A8AC0, 0xF08A3C);
            f.Head(0xF0B98C);
            // Only what is coloured with sea, hat or cork tells the player from Tam: the legs,
            // neck ring, cuffs, cork ring, hat and pennant. Skin, shirt and hair are the same for
            // both.
            f.Legs(sea, 0xE8B05A);
            f.Torso(0xF6EFDD);
            f.Cloth(f.M.Felt(sea).Ring(V(0, f.Neck - .12f, 0), .185f, .035f));
            f.Arms(0xF6EFDD, 0xF0B98C, sea);
            f.Cloth(f.M.Felt(cork).Ring(V(0, f.Waist + .10f, 0), .345f, .12f));  // cork ring
            // The patches stand at .8 radians, about 46 degrees, plus a quarter turn each. Their
            // own turn starts at 136, which is 46 + 90, so the thin side (.075) runs along the
            // ring and the wide one (.135) wraps its tube of .12. Change .8 and the 136 has to
            // change too.
            foreach (var i in (ReadOnlySpan<int>)[0, 1, 2, 3])
                f.Cloth(f.M.Felt(0xFFF6E4).Ball(V(Sin(i * PI / 2 + .8f) * .345f, f.Waist + .10f, Cos(i * PI / 2 + .8f) * .345f),
                    V(.135f, .135f, .075f), .01f, Turned(0, i * 90 + 136, 0)));
            f.Cap(0x5A3A28, .3f, 1.09f);
            f.Fringe(0x5A3A28, .32f, -.6f, -.1f, .5f);
            // a hat folded like a boat, with a sail
            f.M.At("Head").Felt(hat).Cone(f.H(0, .86f, 0), f.H(-.85f, 1.02f, 0), .29f, .20f)
                .Cone(f.H(-.85f, 1.02f, 0), f.H(-1.62f, 1.66f, 0), .20f, .05f, .05f).Cone(f.H(0, .86f, 0), f.H(.85f, 1.02f, 0), .29f, .20f)
                .Cone(f.H(.85f, 1.02f, 0), f.H(1.62f, 1.66f, 0), .20f, .05f, .05f);
            f.M.Felt(0xFFF6E4).Cone(f.H(0, 1.2f, 0), f.H(.05f, 2.35f, 0), .27f, .03f, .05f);
            f.M.Felt(cork).Ball(f.H(.22f, 2.5f, 0), V(.12f, .065f, .035f));
            // This bell hangs from the hat's left point, .34 below the tip at 1.66, and not from
            // the chest, so the bone is named.
            f.Bell(f.H(-1.62f, 1.32f, 0), .06f, "Head");
        }, m =>
        {
            // The blade spans .94 to 1.54 and the shaft ends at 1.0, inside it.
            m.Wood(0xB8743E).Cone(V(0, -.72f, 0), V(0, 1.0f, 0), .038f, .038f).Box(V(0, 1.24f, 0), V(.13f, .30f, .035f), .034f, .05f);
            // This colour is fixed. The lambda gets no figure and can't ask for IsPlayer, so the
            // band matches Tam's cork but not the player's.
            m.Felt(0xF08A3C).Box(V(0, 1.44f, 0), V(.14f, .045f, .045f), .03f);
        }),
        ["Rill"] = new(Build.Common, new(0x2F86B8, 0x2F4F6E, Mouth: Mouth.Smile, Tilt: 4),
            Manner.Common with { Stance = Stances.Spread, Habit = Habit.Stretch }, f =>
        {
            f.Head(0xA86E4A);
            f.Legs(0xF6EFDD, 0x3E86A8);
            f.Torso(0x48A8C8, .13f, .10f);
            f.Arms(0xF6EFDD, 0xA86E4A, 0x48A8C8);
            f.Cap(0x2A2E4A, .36f);
            f.Fringe(0x2A2E4A, .38f, -.7f, -.3f, .1f, .5f, .8f);
            foreach (var x in Figure.Sides)  // braids worn as loops
                f.Hair(0x2A2E4A).Ring(f.H(x * 1.06f, -.52f, -.15f), .17f, .075f, Turned(90, 0, 0));
            f.M.Felt(0xFFE08A).Ball(f.H(-.78f, .75f, .55f), V(.1f, .1f, .05f)).Ball(f.H(-.55f, .92f, .55f), V(.08f, .08f, .05f));
            // yoke and two buckets
            f.M.At("Spine").Wood(0xB8743E).Strand(.05f, .05f, V(-1.0f, f.Neck - .07f, -.12f), V(-.4f, f.Neck + .02f, -.17f),
                V(.4f, f.Neck + .02f, -.17f), V(1.0f, f.Neck - .07f, -.12f));
            // The sign x hangs one bucket at each end of the yoke. The .96 is repeated in each
            // part and must stay below the yoke's half length of 1.0.
            foreach (var x in Figure.Sides)
            {
                // The rope ends at .40 below the neck, which is the bucket's rim: its centre at
                // -.56 plus the half height .16.
                f.M.Yarn(0xF2D9A0).Cone(V(x * .96f, f.Neck - .1f, -.12f), V(x * .96f, f.Neck - .40f, -.12f), .02f, .02f);
                f.M.Wood(0xC98A4E).Skirt(V(x * .96f, f.Neck - .56f, -.12f), .16f, .16f, .21f, .03f);
                // The hoop's radius follows the wall, which widens from .16 at the bottom to .21
                // at the rim. At .06 above the centre the wall is about .194 from the middle,
                // hence .195. A hoop moved up or down needs a new radius.
                f.M.Metal(0x8FB4C8).Ring(V(x * .96f, f.Neck - .50f, -.12f), .195f, .022f);
                // The water's radius of .175 is less than the rim's .21, and its rounded top rises
                // .05 above the rim so that it can be seen from the side.
                f.M.Metal(0x7FE0F4).Ball(V(x * .96f, f.Neck - .41f, -.12f), V(.175f, .06f, .175f)).Lit(.6f);
            }
            f.Bell(V(0, f.Neck - .1f, .23f), .06f);
        }, m =>
        {
            m.Yarn(0xF2D9A0).Cone(V(0, .04f, 0), V(0, -.26f, 0), .022f, .022f).Ring(V(0, .06f, 0), .06f, .02f, Turned(90, 0, 0));
            // This bucket hangs below the grip, so its heights are negative. Its rim is at -.42 +
            // .16 = -.26, where the rope ends.
            m.Wood(0xC98A4E).Skirt(V(0, -.42f, 0), .16f, .15f, .20f, .03f);
            m.Metal(0x8FB4C8).Ring(V(0, -.36f, 0), .19f, .022f);
            m.Metal(0x7FE0F4).Ball(V(0, -.27f, 0), V(.17f, .05f, .17f)).Lit(.6f);
        }),
        ["Juniper"] = new(Build.Tall, new(0x4A5AC8, 0x2A3058, Eyes: Eyes.Felt, Mouth: Mouth.Round, Gaze: .25f, Tilt: 8),
            Manner.Tall with { Stance = Stances.AtEase, Habit = Habit.LookAbout }, f =>
        {
            f.Head(0x8A5A42);
            f.Legs(0x2A3058, 0xE0A63A);
            f.Torso(0x3A4A8E, .14f, .26f);
            f.Arms(0x3A4A8E, 0x8A5A42, 0xBFE4F0, 1.5f);
            f.Collar(0xBFE4F0, 1.2f, .07f);
            f.Cap(0xE4ECF8, .34f, 1.13f);
            f.Fringe(0xE4ECF8, .34f, -.8f, -.45f, -.1f, .3f, .7f);
            f.Hair(0xE4ECF8).Ball(f.H(-.7f, -.25f, -.3f), f.B.Head * V(.55f, .6f, .7f))
                .Ball(f.H(.7f, -.25f, -.3f), f.B.Head * V(.55f, .6f, .7f));
            // the sky's rings
            f.M.Metal(0xF5C044).Ring(f.H(0, .25f, -.1f), .80f, .028f, Turned(66, 0, 20)).Ring(f.H(0, .25f, -.1f), .70f, .024f, Turned(100, 0, -30));
            // Each triple holds the angle on the ring in radians, the ball's radius and its
            // colour. The uneven angles keep the three from standing in a regular triangle.
            foreach (var (a, r, c) in (ReadOnlySpan<(float, float, int)>)[(.5f, .10f, 0xFFE88A), (2.3f, .08f, 0xFF9F7A), (4.1f, .12f, 0x8AD8F0)])
            {
                // The point is first set on a flat circle of radius .80 and then given the same
                // turn as the larger ring, so the ball lies on that ring. For a = .5 the flat
                // point is (.70, 0, .38). Both the .80 and the (66, 0, 20) repeat the ring's own
                // numbers and must be changed with them.
                var at = Vector3.Transform(V(Cos(a) * .80f, 0, Sin(a) * .80f), Turned(66, 0, 20));
                f.M.Felt(c).Ball(f.H(0, .25f, -.1f) + at, r).Lit(.5f);
            }
            f.Bell(V(0, f.Neck - .13f, .24f), .06f);
        }, m =>
        {
            // The lower tube ends at .24 and the upper begins at .18, so they overlap by .06 as if
            // one slid into the other. The rings below mark the joint, at .2, and the far end, at
            // .62.
            m.Metal(0xD98A2A).Skirt(V(0, .0f, 0), .24f, .06f, .075f, .02f).Skirt(V(0, .40f, 0), .22f, .085f, .10f, .02f);
            m.Metal(0xFFE08A).Ring(V(0, .62f, 0), .10f, .025f).Ring(V(0, .2f, 0), .085f, .02f);
        }),
        ["Moss"] = new(Build.Small, new(0x5A8A2A, 0x3A5A3A, Mouth: Mouth.Smile, Eyes: Eyes.Bead),
            Manner.Small with { Stance = Stances.Spread, Habit = Habit.Hop }, f =>
        {
            f.Head(0xFBCBA6);
            f.Legs(0xF5C044, 0xF5C044, 1.2f);
            f.Torso(0x5FA85A, .20f, .05f);
            f.Arms(0x5FA85A, 0xFBCBA6, 0xBFE08A);
            // The hood is a ball somewhat larger than the head; a second one, low and far forward,
            // is cut out of it for the face.
            f.M.At("Head").Felt(0x6CC05A).Ball(f.H(0, .16f, -.06f), f.B.Head * V(1.17f, 1.16f, 1.14f))
                .Ball(f.H(0, -.45f, .92f), f.B.Head * V(.9f, .82f, .8f), .03f).Cut();
            // The friend sits on top and looks about; there is more of it than of her.
            f.Skeleton.Add("Head", Frog, f.H(0, 1.7f, .1f) - f.Skeleton["Head"]);
            // The Frog bone must be in the skeleton before it is named here, so the Add stays
            // above. Its offset there is the difference from the head's own position, while the
            // shapes are placed without that subtraction.
            f.M.At(Frog).Felt(0x8ED85A).Ball(f.H(0, 1.48f, .05f), V(.60f, .27f, .42f)).Ball(f.H(-.78f, 2.16f, .25f), .19f, .05f)
                .Ball(f.H(.78f, 2.16f, .25f), .19f, .05f)
                .Cone(f.H(-.95f, 1.3f, .35f), f.H(-1.50f, .75f, .55f), .10f, .08f).Cone(f.H(.95f, 1.3f, .35f), f.H(1.50f, .75f, .55f), .10f, .08f);
            foreach (var x in Figure.Sides)
            {
                f.M.Felt(0xFFFFFF).Ball(f.H(x * .80f, 2.24f, .52f), V(.13f, .13f, .09f)).Lit(.5f);
                // The pupil is further forward than the white, .72 against .52, or the white would
                // cover it. It is also a little nearer the middle, .75 against .80, and so the
                // eyes turn slightly inwards.
                f.M.Metal(0x3A2030).Ball(f.H(x * .75f, 2.24f, .72f), V(.065f, .07f, .035f));
                // The frog's hands lie just beyond the ends of its arms at (1.50, .75, .55), which
                // they cover.
                f.M.Felt(0x6CC05A).Ball(f.H(x * 1.58f, .66f, .62f), V(.12f, .06f, .12f));
            }
            f.M.Felt(0xE8788A).Cone(f.H(-.42f, 1.42f, .96f), f.H(.42f, 1.42f, .96f), .022f, .022f);
            f.Bell(V(0, f.Neck - .05f, .25f), .06f);
        }, m =>
        {
            m.Wood(0x5A9A4A).Strand(.03f, .026f, V(0, -.45f, 0), V(.02f, .5f, 0), V(0, 1.2f, 0));  // a bulrush
            // The brown head runs on to 1.22, past the end of the stem at 1.2, so the tip is
            // hidden.
            m.Felt(0x9A5A34).Cone(V(0, .92f, 0), V(0, 1.22f, 0), .085f, .08f);
            m.Felt(0x48B07A).Ball(V(.16f, .30f, 0), V(.05f, .34f, .03f), .02f, Turned(0, 0, -24));
        }),
        ["Kestrel"] = new(Build.Common, new(0xC87A2A, 0x7A4A2E, Mouth: Mouth.Open, Tilt: -6),
            Manner.Common with { Stance = Stances.Spread, Habit = Habit.Stretch }, f =>
        {
            f.Head(0xF2C49A);
            f.Legs(0xF0E6D0, 0x7A4A2E, 1.1f);
            f.Torso(0x2F8FA0, .03f);
            f.Arms(0x2F8FA0, 0xF2C49A, 0xF0E6D0);
            f.Collar(0xFFF6E4, 1.15f, .085f);
            f.M.At("Head").Felt(0x9A5A34).Ball(f.H(0, .16f, -.06f), f.B.Head * V(1.12f, 1.06f, 1.10f))
                .Ball(f.H(0, -.56f, .80f), f.B.Head * V(.98f, .90f, .88f), .03f).Cut();
            foreach (var x in Figure.Sides)
            {
                // The turn x * 24 is mirrored like the place, and each ring faces a little
                // outwards.
                f.M.Metal(0xF5C044).Ring(f.H(x * .42f, .66f, .84f), .125f, .035f, Turned(62, x * 24, 0));  // goggles
                f.M.Metal(0x8AE0F0).Ball(f.H(x * .42f, .66f, .82f), V(.12f, .10f, .06f)).Lit(.5f);
                // wings of sailcloth on yards
                f.M.At("Cape").Wood(0xB8743E).Strand(.035f, .025f, V(x * .10f, f.Neck - .30f, -.28f), V(x * .62f, f.Neck + .16f, -.34f),
                    V(x * 1.30f, f.Neck + .72f, -.38f));
                // The sail is a square with one corner cut away. The cutting box is turned by 39
                // degrees, close to the slope of the yard's outer half, which climbs .56 over .68.
                // Its half depth of .3 is far more than the sail's .026, so it goes right through.
                // The factor x mirrors both turns for the other wing.
                f.M.Felt(0xFFF3DC).Box(V(x * .80f, f.Neck + .20f, -.36f), V(.46f, .46f, .026f), .022f, .02f, Turned(0, 0, x * 84))
                .Box(V(x * .42f, f.Neck + .78f, -.36f), V(1.1f, .42f, .3f), .01f, .01f, Turned(0, 0, x * 39)).Cut();
                // The stripe runs at the same 39 degrees. Its half depth of .04 exceeds the sail's
                // and lets it show on both faces.
                f.M.Felt(0xF2763E).Box(V(x * .82f, f.Neck + .02f, -.355f), V(.36f, .075f, .04f), .03f, .02f, Turned(0, 0, x * 39));
            }
            f.M.At("HairTip").Felt(0xF2763E).Strand(.07f, .03f, f.H(0, 1.1f, -.5f), f.H(-.35f, 1.5f, -.9f),
                f.H(-1.0f, 1.55f, -1.1f));  // a wind sock
            f.Bell(V(0, f.Neck - .13f, .24f), .06f);
        }, m =>
        {
            m.Wood(0xB8743E).Cone(V(0, -.45f, 0), V(0, 1.0f, 0), .035f, .03f);
            m.Felt(0xFFF3DC).Box(V(.22f, .58f, 0), V(.24f, .30f, .02f), .015f, .01f, Turned(0, 0, 12))
                .Cone(V(.02f, .90f, 0), V(.46f, .30f, 0), .03f, .03f);
            // The stripe repeats the flag's turn of 12 degrees, or it would run askew across the
            // cloth.
            m.Felt(0xF2763E).Box(V(.22f, .52f, .012f), V(.20f, .06f, .025f), .02f, .01f, Turned(0, 0, 12));
        }),
        ["Quill"] = new(Build.Common, new(0x2F7FA8, 0x8A8AA0, Mouth: Mouth.Open, Tilt: -5),
            Manner.Common with { Stance = Stances.Ready, Habit = Habit.Hop, Pace = .85f }, f =>
        {
            f.Head(0xF5C8A0);
            f.Legs(0xF6EFDD, 0x3E7FB0);
            f.Torso(0x5AA0D0, .02f);
            f.Arms(0xF6EFDD, 0xF5C8A0, 0x5AA0D0);
            f.Cap(0xC8A070, .34f);
            f.Fringe(0xC8A070, .36f, -.6f, -.15f, .35f, .75f);
            // The letter is his hat until it is delivered.
            f.M.At("Head").Felt(0xFFF8E8).Box(f.H(0, 1.30f, -.05f), V(.74f, .32f, .15f), .04f);
            // The flap is drawn as two lines from the upper corners, at -1.5 and 1.5, that meet at
            // (0, 1.22). The seal below sits on that same point, slightly in front, to cover the
            // join.
            f.M.Felt(0xEAD9BE).Cone(f.H(-1.5f, 1.98f, .32f), f.H(0, 1.22f, .34f), .026f, .026f)
                .Cone(f.H(1.5f, 1.98f, .32f), f.H(0, 1.22f, .34f), .026f, .026f);
            f.M.Felt(0xE8483F).Ball(f.H(0, 1.22f, .36f), V(.12f, .12f, .045f));
            // The vane's centre (.95, 2.6) is nearly the middle of the shaft, which runs from (.6,
            // 1.6) to (1.3, 3.5). Move the two together.
            f.M.At("HairTip").Yarn(0x3E7FB0).Ball(f.H(.95f, 2.6f, -.05f), V(.12f, .40f, .05f), .02f, Turned(0, 0, -24))
                .Cone(f.H(.6f, 1.6f, -.05f), f.H(1.3f, 3.5f, -.05f), .022f, .01f);
            foreach (var x in Figure.Sides)  // wings of paper at his heels
                f.M.At(x < 0 ? "FootL" : "FootR").Felt(0xFFFFFF).Ball(V(x * .26f, .20f, -.06f), V(.17f, .06f, .03f), .02f, Turned(0, 0, x * 34))
                    .Ball(V(x * .24f, .12f, -.06f), V(.13f, .05f, .03f), .02f, Turned(0, 0, x * 12));
            f.M.At("Hips").Felt(0xB8743E).Box(V(-.27f, f.Waist + .02f, .08f), V(.09f, .15f, .18f), .05f);
            // The strap ends at .15 above the waist, just under the top of the bag at .17. Bag and
            // strap name different bones, Hips and Spine, so this small overlap hides the joint
            // between them.
            f.M.At("Spine").Felt(0xB8743E).Cone(V(.17f, f.Neck - .04f, .12f), V(-.23f, f.Waist + .15f, .19f), .028f, .028f);
            f.Bell(V(.02f, f.Neck - .09f, .21f), .055f);
        }, m =>
        {
            // The horn's mouth is turned by -34 degrees to carry on the line of its tube, which
            // goes .16 across for .24 up; that is about 34 degrees from upright.
            m.Metal(0xF6BE3E).Ring(V(0, .14f, 0), .15f, .035f, Turned(90, 0, 0)).Cone(V(.14f, .20f, 0), V(.30f, .44f, 0), .035f, .05f)
                .Skirt(V(.36f, .52f, 0), .10f, .05f, .17f, .02f, Turned(0, 0, -34));
            m.Felt(0xE8483F).Ball(V(-.15f, .14f, 0), V(.05f, .05f, .05f));
        }),
        ["Sedge"] = new(Build.Tall, new(0x3A8A7A, 0x4A5A3A, Eyes: Eyes.Bead, Mouth: Mouth.Smile, Tilt: 2),
            Manner.Tall with { Stance = Stances.AtEase, Habit = Habit.Yawn }, f =>
        {
            f.Head(0xE0B488);
            f.Legs(0xC8D0A0, 0x6A7A4A);
            f.Torso(0x3E9A9A, .10f, .22f);
            // Each band is .14 higher and .028 narrower than the one below, from .335 to .279, to
            // follow the body as it narrows. With three bands the outer two share a colour.
            for (var i = 0; i < 3; i++)  // woven bands
                f.Cloth(f.M.Yarn(i % 2 == 0 ? 0xE8D08A : 0xD8E0B0).Ring(V(0, f.Waist - .12f + i * .14f, 0), .335f - i * .028f, .032f));
            f.Arms(0x3E9A9A, 0xE0B488, 0xE8D08A, 1.3f);
            f.Cap(0x5A6A4A, .34f);
            f.Fringe(0x5A6A4A, .40f, -.55f, 0, .55f);
            // Under this hat it never rains.
            f.M.At("Head").Yarn(0xD8B45A).Skirt(f.H(0, 1.08f, -.05f), .27f, 1.16f, .14f, .03f).Skirt(f.H(0, .92f, -.05f), .27f, 1.12f, .10f, .02f)
                .Cut();
            f.M.Yarn(0xA8C05A).Ring(f.H(0, .50f, -.05f), 1.12f, .045f).Ring(f.H(0, 1.12f, -.05f), .60f, .03f);
            // These angles lie around pi, from about 109 to 252 degrees, where the cosine is
            // negative. The straws therefore hang only from the back half of the brim and leave
            // the face free.
            foreach (var a in (ReadOnlySpan<float>)[1.9f, 2.5f, 3.14f, 3.8f, 4.4f])
                f.M.Felt(0x7FA84A).Cone(f.H(0, .48f, -.05f) + V(Sin(a) * 1.1f, 0, Cos(a) * 1.1f), f.H(0, -.6f, -.05f) + V(Sin(a) * 1.14f, 0,
                    Cos(a) * 1.14f), .045f, .02f);
            // The bell hangs at the peak of the hat, so the place is taken from the head and the
            // bone is named.
            f.Bell(f.H(0, 2.05f, -.05f), .06f, "HairTip");
        }, m =>
        {
            // The points climb to .8, bend over at 1.0 and come back down to .74, which gives the
            // staff its crook.
            m.Wood(0xC9A05A).Strand(.035f, .03f, V(0, -.5f, 0), V(0, .8f, 0), V(.07f, .98f, 0), V(.22f, 1.0f, 0), V(.28f, .86f, 0),
                V(.22f, .74f, 0));
            m.Yarn(0x3E9A9A).Ball(V(0, .45f, 0), V(.075f, .12f, .075f));
        }),
        ["Otter"] = new(Build.Common with { Chest = .22f }, new(0x3A6A5A, 0x6A4A34, Mouth: Mouth.Grin, Tilt: -7, Freckles: true),
            Manner.Common with { Stance = Stances.Proud, Habit = Habit.Stretch }, f =>
        {
            f.Head(0xB88058, 0, 0x8A5444);
            f.Legs(0xF0C060, 0x8A5A3A);
            f.Torso(0x2F9A94, .02f);
            f.Cloth(f.M.Felt(0xF7E8CC).Ring(V(0, f.Waist + .10f, 0), .25f, .04f));
            f.Arms(0xB88058, 0xB88058, 0x2F9A94);
            f.Cap(0x5A3A2A, .34f, 1.09f);
            f.Fringe(0x5A3A2A, .38f, -.65f, -.2f, .25f, .7f);
            // Where the water ends he carries the boat as it carried him.
            var keel = f.H(0, 1.36f, -.05f);
            // The boat is carried upside down. The box takes off all that lies lower than .10
            // under keel, leaving the rounded bottom as the upper side. It is wider and longer
            // than the hull, .6 against .37 and 1.5 against 1.28, so no edge is left standing.
            f.M.At("Head").Wood(0xD98A4A).Ball(keel, V(.37f, .30f, 1.28f)).Box(keel - V(0, .34f, 0), V(.6f, .24f, 1.5f), .03f, .03f).Cut();
            // The keel strip runs level at .28, close under the hull's top of .30, then slopes
            // down to .05 near the two ends. The second and third pieces start at the first one's
            // ends, so the strip has no break.
            f.M.Wood(0xFFE0A0).Cone(keel + V(0, .28f, -.62f), keel + V(0, .28f, .62f), .045f, .045f)
                .Cone(keel + V(0, .28f, .62f), keel + V(0, .05f, 1.26f), .045f, .06f)
                .Cone(keel + V(0, .28f, -.62f), keel + V(0, .05f, -1.26f), .045f, .06f);
            foreach (var x in Figure.Sides)
                f.M.Felt(0x2F9A94).Ball(keel + V(x * .27f, .10f, .55f), V(.09f, .12f, .12f));
            f.Bell(V(0, f.Neck - .09f, .24f), .06f);
        }, m =>
        {
            m.Wood(0xB8743E).Cone(V(0, -.62f, 0), V(0, .70f, 0), .036f, .036f);
            // The blades overlap the shaft at both ends: the upper one begins at .62 where the
            // shaft goes on to .70, and the lower one ends at -.52 where the shaft goes down to
            // -.62.
            m.Felt(0xF0C060).Ball(V(0, .92f, 0), V(.16f, .30f, .035f)).Ball(V(0, -.82f, 0), V(.16f, .30f, .035f));
            m.Felt(0x2F9A94).Box(V(0, 1.0f, 0), V(.165f, .05f, .045f), .02f).Box(V(0, -.9f, 0), V(.165f, .05f, .045f), .02f);
        }),
        ["Swift"] = new(Build.Common with { Legs = .36f }, new(0x4A6A9A, 0x3A4A5A, Eyes: Eyes.Felt, Mouth: Mouth.Smirk, Gaze: .35f, Tilt: -6),
            Manner.Common with { Stance = Stances.Leaning, Habit = Habit.LookAbout, Pace = .85f }, f =>
        {
            f.Head(0xF0C4A0);
            f.Legs(0x4A5A7A, 0xE0643E, 1.05f);
            f.Torso(0x7A92B0, .03f);
            for (var row = 0; row < 3; row++)  // a coat of roof tiles
                for (var i = 0; i < 8; i++)
                {
                    // Eight tiles stand 45 degrees apart, and row % 2 * .5f moves the middle row
                    // by half a tile, or 22.5 degrees, to cover the gaps as on a roof. Each row is
                    // .045 nearer the body than the one below: .30, .255, .21. Sin and Cos take a
                    // in radians; the turn further down needs degrees, hence the 180 / PI.
                    float a = (i + row % 2 * .5f) * PI / 4, wide = .30f - row * .045f;
                    // The lowest row goes with the hips and the upper two with the spine, so the
                    // coat can bend at the waist.
                    f.M.At(row == 0 ? "Hips" : "Spine").Felt(row % 2 == 0 ? 0x5A7498 : 0x7A92B0)
                        .Ball(V(Sin(a) * wide, f.Waist + .02f + row * .15f, Cos(a) * wide), V(.115f, .115f, .035f), .01f,
                        Turned(-14, a * 180 / PI, 0));
                }
            f.Arms(0x4A5A7A, 0xF0C4A0, 0xE0643E);
            f.Collar(0xE0643E, 1.15f, .075f);
            f.M.At("Cape").Yarn(0xE0643E).Strand(.075f, .05f, V(-.05f, f.Neck, -.2f), V(-.25f, f.Neck + .1f, -.55f),
                V(-.15f, f.Neck - .05f, -.95f));
            f.Cap(0x2E3A4E, .34f);
            f.Fringe(0x2E3A4E, .30f, -.8f, -.45f, -.1f, .3f);
            // The weathercock came along when he jumped off its roof.
            f.M.At("Head").Metal(0xF0B23A).Cone(f.H(0, .95f, -.1f), f.H(0, 2.3f, -.1f), .03f, .03f);
            var vane = f.H(0, 1.72f, -.1f);
            // The arrow is built along z from vane: the shaft goes .72 both ways, the point starts
            // at .66 to overlap it, and the tail plate sits at -.76.
            f.M.At("HairTip").Metal(0xF0B23A).Cone(vane - V(0, 0, .72f), vane + V(0, 0, .72f), .032f, .032f)
                .Cone(vane + V(0, 0, .66f), vane + V(0, 0, .92f), .12f, .01f)
                .Box(vane - V(0, 0, .76f), V(.03f, .13f, .13f), .02f);
            var cock = f.H(0, 2.5f, -.1f);
            // Body, head and tail are all placed from cock, as are the beak and comb below, so the
            // bird can be moved by that one point.
            f.M.Felt(0xE8484A).Ball(cock, V(.07f, .21f, .28f)).Ball(cock + V(0, .22f, .24f), V(.065f, .15f, .11f), .06f)
                .Cone(cock + V(0, .05f, -.2f), cock + V(0, .36f, -.46f), .09f, .05f, .06f);
            f.M.Felt(0xFFC83E).Cone(cock + V(0, .24f, .33f), cock + V(0, .22f, .46f), .04f, .01f)
                .Ball(cock + V(0, .40f, .24f), V(.04f, .07f, .09f));
            f.Bell(V(0, f.Neck - .11f, .25f), .055f);
        }, m =>
        {
            // The second coil is smaller, slightly shifted and turned by 82 degrees, not 90, so
            // that it doesn't vanish inside the first.
            m.Yarn(0xD9B07A).Ring(V(0, -.10f, 0), .17f, .05f, Turned(90, 0, 0)).Ring(V(.02f, -.13f, .05f), .16f, .045f, Turned(82, 0, 0))
                .Cone(V(0, .05f, 0), V(0, .45f, 0), .032f, .032f);
            m.Metal(0x8A9CB8).Cone(V(0, .45f, 0), V(0, .60f, 0), .035f, .035f).Strand(.035f, .02f, V(0, .60f, 0), V(.16f, .66f, 0), V(.2f, .52f, 0))
                .Strand(.035f, .02f, V(0, .60f, 0), V(-.16f, .66f, 0), V(-.2f, .52f, 0));
        }),
        ["Reed"] = new(Build.Tall with { Torso = .70f }, new(0x5A7A9A, 0xF0F0F0, Eyes: Eyes.Happy, Mouth: Mouth.Smile, BrowWidth: .07f),
            Manner.Tall with { Stance = Stances.AtEase, Habit = Habit.Yawn, Pace = 1.25f }, f =>
        {
            f.Head(0xDDA880, 0, 0xC88468);
            f.Legs(0xD8C08A, 0x8A6A4A);
            f.Torso(0x7AB0B8, .14f, .26f);
            f.Arms(0x7AB0B8, 0xDDA880, 0xF0E0B0, 1.6f);
            f.Collar(0xF0E0B0, 1.2f, .08f);
            f.Cap(0xF4F2EC, .52f, 1.06f);
            f.Hair(0xF4F2EC).Cone(f.H(0, -.72f, .80f), f.H(0, -1.75f, .85f), .17f, .04f, .05f).Ball(f.H(-.35f, -.48f, .92f), V(.15f, .06f, .08f))
                .Ball(f.H(.35f, -.48f, .92f), V(.15f, .06f, .08f));
            // His first pupils' flutes, from the smallest to the tallest.
            for (var i = 0; i < 7; i++)
            {
                // Seven pipes are centred on i = 3, .185 apart, a little more than twice their
                // radius of .088. The height peaks off the middle because 2.4 is subtracted: i = 2
                // reaches 1.62 above the neck, i = 0 about 1.14 and i = 6 only .86. They all start
                // at the same level.
                float x = (i - 3) * .185f, top = f.Neck + 1.72f - Abs(i - 2.4f) * .24f;
                f.M.At("Cape").Wood(i % 2 == 0 ? 0xE0C070 : 0xC8A052).Cone(V(x, f.Neck - .45f, -.42f), V(x, top, -.42f), .088f, .088f);
                // The dark mouth sits on the pipe's top. The hole's depth of -.335 is the pipe's
                // front surface, -.42 + .088, so a thicker pipe would swallow it.
                f.M.Felt(0x6A4A34).Ball(V(x, top + .07f, -.42f), V(.06f, .03f, .06f)).Ball(V(x, top - .28f, -.335f), V(.032f, .05f, .02f));
            }
            f.M.Yarn(0x3E7A8A).Cone(V(-.62f, f.Neck + .55f, -.36f), V(.62f, f.Neck + .70f, -.36f), .06f, .06f)
                .Cone(V(-.62f, f.Neck - .15f, -.36f), V(.62f, f.Neck - .15f, -.36f), .06f, .06f);
            f.Bell(V(0, f.Neck - .22f, .26f), .06f);
        }, m =>
        {
            m.Wood(0xD8B45A).Cone(V(0, -.35f, 0), V(0, 1.05f, 0), .05f, .045f);
            // The holes are .16 apart, and at .045 they lie on the flute's front, since its radius
            // goes from .05 to .045.
            m.Felt(0x5A3A2E).Ball(V(0, .80f, .045f), .025f).Ball(V(0, .64f, .045f), .025f).Ball(V(0, .48f, .045f), .025f)
                .Ball(V(0, .32f, .045f), .025f);
            m.Yarn(0x3E7A8A).Ring(V(0, .95f, 0), .05f, .025f).Cone(V(0, -.33f, 0), V(.1f, -.52f, 0), .025f, .05f);
        }),
        ["Pike"] = new(Build.Tall with { Chest = .24f, Belly = .27f }, new(0x5A6AB8, 0x4A4A6A, Mouth: Mouth.Grin, Tilt: -9, BrowWidth: .06f),
            Manner.Tall with { Stance = Stances.Proud, Habit = Habit.LookAbout }, f =>
        {
            f.Head(0xD0986E, .05f, 0xB87458);
            f.Legs(0xF0F0F6, 0x2E3A66, 1.15f);
            f.Torso(0x34508E, .08f, .16f);
            // The upper pair of buttons is set .02 further back than the lower, as the chest is
            // narrower there than the belly.
            f.Cloth(f.M.Metal(0xF6BE3E).Ball(V(-.10f, f.Waist + .12f, .27f), .036f).Ball(V(.10f, f.Waist + .12f, .27f), .036f)
                .Ball(V(-.10f, f.Waist + .32f, .25f), .036f)
                .Ball(V(.10f, f.Waist + .32f, .25f), .036f));
            f.Arms(0x34508E, 0xD0986E, 0xF0F0F6, 1.3f);
            f.Cap(0x9AA4C0, .30f, 1.07f);
            f.M.At("Head").Felt(0xF4F6FF).Skirt(f.H(0, .92f, -.02f), .12f, .42f, .50f, .07f);
            f.M.Felt(0x2E3A66).Ring(f.H(0, .62f, -.02f), .42f, .045f).Ball(f.H(0, .55f, .98f), V(.24f, .035f, .15f), .03f, Turned(14, 0, 0));
            f.M.Metal(0xF6BE3E).Star(f.H(0, .95f, 1.16f), .075f);
            // The moon sails behind him, or he before it.
            var moon = V(.06f, f.Neck + .30f, -.50f);
            // The crescent is a flat disc with a second one cut out of it, moved right and up by
            // (.46, .20). About .62 is left at the thickest place, lower left, and nothing at the
            // upper right. The cutter's half depth of .4 has to exceed the disc's .09 to leave no
            // skin behind.
            f.M.At("Cape").Metal(0xDCE4F8).Ball(moon, V(1.10f, 1.10f, .09f)).Ball(moon + V(.46f, .20f, 0), V(.98f, .98f, .4f), .02f).Cut();
            // The star hangs in the open side of the crescent: it is about .77 from the centre of
            // the cut, whose radius is .98.
            f.M.Felt(0xFFE08A).Star(moon + V(.72f, .92f, .0f), .15f).Lit(1);
            f.M.Yarn(0xF0F0F6).Cone(moon + V(.72f, 1.05f, 0), moon + V(.38f, 1.12f, 0), .016f, .016f);
            f.Bell(V(0, f.Neck - .12f, .27f), .06f);
        }, m =>
        {
            // The anchor is held by its shank with the ring below and the arms above. The arms
            // leave the top at .85, and the small cones at their ends are the flukes, turned back
            // inwards. Left and right differ only in the sign of x.
            m.Metal(0xC8D4EC).Cone(V(0, -.25f, 0), V(0, .80f, 0), .045f, .05f).Ring(V(0, -.36f, 0), .09f, .03f, Turned(90, 0, 0))
                .Cone(V(-.20f, -.12f, 0), V(.20f, -.12f, 0), .035f, .035f)
                .Strand(.06f, .035f, V(0, .85f, 0), V(.26f, .74f, 0), V(.42f, .46f, 0))
                .Strand(.06f, .035f, V(0, .85f, 0), V(-.26f, .74f, 0), V(-.42f, .46f, 0))
                .Cone(V(.42f, .44f, 0), V(.30f, .58f, 0), .03f, .05f).Cone(V(-.42f, .44f, 0), V(-.30f, .58f, 0), .03f, .05f);
        }),
    };
}
