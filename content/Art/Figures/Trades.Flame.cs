/*
 * Keeps a table of looks keyed by name, each joining a build, a face and a manner to two lambdas:
 * one models the dressed body on a Figure, the other the hand's item on a bare Model. Filling the
 * table models nothing; the lambdas run later, through Trade.Dress and Trade.Tool or inside the
 * wrappers that Trade.After puts round them. Each body lambda begins with head and legs, adds
 * clothes and hair, and hangs the bell last. Waist and neck heights are read from the figure while
 * it is being dressed, so the shapes follow its build. The lambdas share no state; what they make
 * goes into the object passed to them.
 */
using Vantoria.Content.Motion;
using static System.MathF;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Art.Figures;

internal static partial class Trades
{
    /// <summary>
    /// The index form of the initialiser overwrites: if a name is entered twice, the later look
    /// wins without an error. C# sets no order between static field initialisers in different parts
    /// of a partial class, so no such initialiser elsewhere in Trades may read this table. A look
    /// that says "with" works on a copy, so the shared Build and Manner presets stay as they are.
    /// </summary>
    static readonly Dictionary<string, Trade> flame = new()
    {
        ["Pell"] = new(Build.Tall, new(0xE0762A, 0x5A4A5A, Eyes: Eyes.Sleepy, Mouth: Mouth.Smirk, Tilt: 3),
            Manner.Tall with { Stance = Stances.Leaning, Habit = Habit.Yawn }, f =>
        {
            f.Head(0xF5D0B2);
            f.Legs(0x4A4460, 0x2F2A44);
            f.Torso(0x6A5A90, .05f, .10f);
            f.Arms(0x6A5A90, 0xF5D0B2, 0xF5C044);
            // candle dish
            f.M.At("Spine").Metal(0xF0B23A).Skirt(V(0, f.Neck + .01f, 0), .035f, .34f, .38f, .02f)
                .Ring(V(.40f, f.Neck + .01f, 0), .07f, .025f, Turned(90, 0, 0));
            f.Cap(0xFFF6E8, .40f, 1.08f, false);  // wax-white hair, drips at the sides
            // Each pair is the side of the head and the height where the drip ends. Every drip
            // starts at .5, so a lower y makes a longer one: -.45 runs down .95, while .1 runs
            // down only .4. The uneven values keep the two sides from matching.
            foreach (var (x, y) in (ReadOnlySpan<(float, float)>)[(-1.02f, -.45f), (-.86f, .0f), (1.02f, -.3f), (.84f, .1f)])
                f.M.Felt(0xFFF6E8).Cone(f.H(x, .5f, .25f), f.H(x * 1.0f, y, .32f), .075f, .07f, .04f);
            f.M.Yarn(0x4A3A44).Strand(.055f, .04f, f.H(0, .95f, 0), f.H(.05f, 1.5f, 0), f.H(-.14f, 2.0f, 0), f.H(.18f, 2.42f, 0))
                .On("Head", f.H(0, 1, 0), f.H(0, 1.4f, 0)).On("HairTip", f.H(0, 2.2f, 0), f.H(0, 2.5f, 0));
            // The flame sits at (.2, 2.5), just past the last point of the wick at (.18, 2.42), so
            // the two overlap. Move one and the other must follow.
            f.M.At("HairTip").Felt(0xFF7A2E).Ball(f.H(.2f, 2.5f, 0), V(.075f, .09f, .075f)).Lit(1);
            f.Bell(V(0, f.Neck - .17f, .24f), .06f);
        }, m =>
        {
            // The blades cross because each starts on one side of x = 0 and ends on the other. The
            // second lies .02 further forward, so that they pass beside each other instead of
            // running through one another.
            m.Metal(0xC9D3E4).Cone(V(-.03f, .22f, 0), V(.13f, .92f, 0), .045f, .02f)
                .Cone(V(.03f, .22f, .02f), V(-.13f, .92f, .02f), .045f, .02f);
            // The finger rings stand upright at x = -.13 and .13. From each a short arm climbs to
            // (0, .24), where both meet at the crossing of the blades.
            m.Felt(0xE8483F).Ring(V(-.13f, -.02f, 0), .12f, .038f, Turned(90, 0, 0)).Ring(V(.13f, -.02f, 0), .12f, .038f, Turned(90, 0, 0))
                .Cone(V(-.06f, .1f, 0), V(.0f, .24f, 0), .04f, .04f).Cone(V(.06f, .1f, 0), V(0, .24f, 0), .04f, .04f);
        }),
        ["Barley"] = new(Build.Round with { Chest = .37f }, new(0x8A4A22, 0x7A4A2A, Eyes: Eyes.Happy, Mouth: Mouth.Open),
            Manner.Round with { Stance = Stances.Ready, Habit = Habit.Hop }, f =>
        {
            f.Head(0xF9C296, 0, 0xF29A80);
            f.Legs(0xFFF6E4, 0x8A4A2E, 1.1f);
            f.Cloth(f.M.Felt(0xD8483F).Skirt(V(0, f.Waist + .15f, 0), .22f, .45f, .45f, .05f));  // a drum for a coat
            // The two hoops sit just inside the drum's ends. The drum is centred at .15 above the
            // waist with half height .22, so it spans -.07 to .37, and the hoops lie at -.05 and
            // .35.
            f.Cloth(f.M.Wood(0xF5C98A).Ring(V(0, f.Waist - .05f, 0), .44f, .05f).Ring(V(0, f.Waist + .35f, 0), .44f, .05f));
            var cord = f.Cloth(f.M.Yarn(0xFFF1D6));
            for (var i = 0; i < 12; i++)
            {
                // Twelve steps of 30 degrees make a zigzag. For even i, up is 0 and the cord
                // climbs from .02 to .28; for odd i, up is .26 and it falls from .28 to .02, so
                // each piece starts where the last one ended. The number of steps must stay even,
                // or the ends won't meet at the same height.
                float a = i * PI / 6, b = (i + 1) * PI / 6, up = i % 2 * .26f;
                // The radius .46 is a little more than the drum's .45, which keeps the cord on the
                // outside of the felt.
                cord.Cone(V(Sin(a) * .46f, f.Waist + .02f + up, Cos(a) * .46f), V(Sin(b) * .46f, f.Waist + .28f - up, Cos(b) * .46f), .02f, .02f);
            }
            f.Arms(0xFFF6E4, 0xF9C296, 0xD8483F);
            f.Torso(0xFFF6E4);
            f.Collar(0xD8483F, .9f, .075f);
            // a round loaf with three cuts
            f.M.At("Head").Felt(0xE09A4A).Ball(f.H(0, .98f, 0), V(.58f, .30f, .52f))
                .Ball(f.H(0, -.1f, .3f), f.B.Head * V(1.2f, .78f, 1.2f), .03f).Cut();
            // The cuts follow the round of the loaf: taking off a share of Abs(x) lowers the outer
            // ones. At x = 0 a cut starts at height 1.58, at .55 it starts at 1.58 - .1375, about
            // 1.44. The shift of .16 to either side sets them aslant.
            foreach (var x in (ReadOnlySpan<float>)[-.55f, 0, .55f])
                f.M.Felt(0xFFE2AE).Cone(f.H(x - .16f, 1.58f - Abs(x) * .25f, .35f), f.H(x + .16f, 1.55f - Abs(x) * .3f, -.3f), .05f, .05f)
                    .Ball(f.H(x - .2f, 1.40f - Abs(x) * .22f, .62f), .05f);
            f.Bell(V(0, f.Neck - .08f, .37f), .06f);
        }, m =>
        {
            // The roller is centred at .30 with half height .22, so it reaches from .08 to .52.
            // The lower handle ends at .1, inside it, and the upper one starts at .52, so neither
            // leaves a gap.
            m.Wood(0xF0C080).Skirt(V(0, .30f, 0), .22f, .085f, .085f, .03f);
            m.Wood(0xB5643A).Cone(V(0, -.04f, 0), V(0, .1f, 0), .035f, .035f).Cone(V(0, .52f, 0), V(0, .60f, 0), .035f, .035f);
        }, InBothHands: true),
        ["Tallow"] = new(new Build(.10f, .72f, .30f, .36f, V(.37f, .34f, .36f), .07f, .085f),
            new(0xE8903A, 0xC9A070, Eyes: Eyes.Sleepy, Mouth: Mouth.Round),
            Manner.Tall with { Stance = Stances.AtEase, Habit = Habit.Yawn }, f =>
        {
            f.Head(0xFFDDB8);
            f.Legs(0xF7E3C0, 0xD98A6A);
            // This look has no Torso call; the gown stands in for it. It is .46 high to each side
            // of its centre and narrows from .41 at the hem to .31 at the top.
            f.Cloth(f.M.Felt(0x6A62B8).Skirt(V(0, f.Waist + .30f, 0), .46f, .41f, .31f, .08f));  // a gown of wax
            var drips = f.Cloth(f.M.Felt(0xFFF0D0).Ring(V(0, f.Neck - .07f, 0), .27f, .085f));
            // Eight drips, .785 radians or 45 degrees apart. The term i * 5 % 4 is read from left
            // to right as (i * 5) % 4, giving 0, 1, 2, 3 and then the same again, so the tips hang
            // between .26 and .47 below the neck. Brackets round 5 % 4 would make them longer and
            // longer instead.
            for (var i = 0; i < 8; i++)
                drips.Cone(V(Sin(i * .785f) * .30f, f.Neck - .08f, Cos(i * .785f) * .30f),
                    V(Sin(i * .785f) * .365f, f.Neck - .26f - i * 5 % 4 * .07f, Cos(i * .785f) * .365f), .065f, .06f, .03f);
            f.Arms(0x6A62B8, 0xFFE0BC, 0xFFF0D0);
            foreach (var (x, y, z) in (ReadOnlySpan<(float, float, float)>)[(-.20f, .12f, .34f), (.24f, .20f, .30f), (.05f, -.04f, .40f)])
                f.Cloth(f.M.Felt(0xFFD86A).Ball(V(x, f.Waist + y, z), V(.05f, .05f, .03f)).Lit(.5f));
            // The hood is larger than the head by its factors, and the second ball, wider still
            // but lower and further forward, is cut away to free the face. The two cones are the
            // wax running down beside that opening.
            f.M.At("Head").Felt(0xFFF0D0).Ball(f.H(0, .42f, -.03f), f.B.Head * V(1.15f, .85f, 1.15f))
                .Ball(f.H(0, -.55f, .35f), f.B.Head * V(1.3f, .95f, 1.35f), .03f).Cut()
                .Cone(f.H(-.95f, .45f, .45f), f.H(-1.0f, -.1f, .45f), .07f, .06f)
                .Cone(f.H(.9f, .45f, .55f), f.H(.95f, .12f, .55f), .065f, .055f).Lit(.2f);
            f.M.Yarn(0x4A3A44).Cone(f.H(0, 1.1f, 0), f.H(0, 1.55f, 0), .035f, .03f);
            f.M.At("HairTip").Felt(0xFF9A3A).Ball(f.H(0, 1.95f, 0), V(.17f, .19f, .17f))
                .Cone(f.H(0, 2.1f, 0), f.H(.14f, 3.05f, 0), .15f, .015f, .08f).Lit(1);
            // The pale core needs its forward shift of about .24; at the depth of the orange flame
            // it would be hidden inside the larger ball.
            f.M.Felt(0xFFE88A).Ball(f.H(0, 1.92f, .24f), V(.105f, .14f, .12f))
                .Cone(f.H(0, 2.0f, .26f), f.H(.05f, 2.6f, .2f), .08f, .015f, .05f).Lit(1);
            // The wax collar reaches .27 + .085 = .355 from the middle, so the bell is set out at
            // .42 to hang clear in front of it.
            f.Bell(V(0, f.Neck - .2f, .42f), .06f);
        }, m =>
        {
            m.Metal(0xF0B23A).Skirt(V(0, .02f, 0), .03f, .13f, .19f, .02f).Ring(V(.22f, .02f, 0), .07f, .024f, Turned(90, 0, 0));
            // The candle spans .03 to .25 and the dish's upper edge is at .05, so its foot stands
            // inside the dish.
            m.Felt(0xE8607E).Skirt(V(0, .14f, 0), .11f, .07f, .07f, .02f);
        }),
        ["Ember"] = new(Build.Tall, new(0xC8502A, 0x6A3A2A, Mouth: Mouth.Grin, Tilt: -10, Freckles: true),
            Manner.Tall with { Stance = Stances.Proud, Habit = Habit.Stretch }, f =>
        {
            f.Head(0xC08058);
            f.Legs(0x5A3A44, 0x3E2A34, 1.15f);
            f.Torso(0xF2E2C4, .02f);
            f.Cloth(f.M.Felt(0x8A4434).Skirt(V(0, f.Waist + .10f, .01f), .26f, .29f, .25f, .06f));  // a leather apron
            f.Arms(0xC08058, 0xC08058);
            // The sign of x picks the bone as well as the offset: a negative side goes to the left
            // hand, and x * .04 moves each mitt outwards by the same amount.
            foreach (var x in Figure.Sides)  // oven mitts
                f.M.At(x < 0 ? "HandL" : "HandR").Felt(0xE8543A).Ball(f.Palm(x) + V(x * .04f, -.06f, .01f), V(.15f, .19f, .14f));
            f.Cap(0x3A2A2E, .34f, 1.07f);
            f.M.At("Head").Felt(0xE8403A).Ball(f.H(0, .46f, -.06f), f.B.Head * V(1.15f, .76f, 1.14f))
                .Ball(f.H(0, -.62f, .45f), f.B.Head * V(1.4f, .96f, 1.3f), .03f).Cut();
            f.M.At("HairTip").Felt(0xE8403A).Cone(f.H(.2f, .5f, -1.1f), f.H(.55f, .9f, -1.75f), .07f, .11f)
                .Cone(f.H(-.2f, .5f, -1.1f), f.H(-.65f, .65f, -1.7f), .07f, .11f);
            // Bellows as large as herself.
            var heart = V(0, f.Neck + .10f, -.42f);
            // All the parts of the bellows are measured from heart, so changing that one point
            // moves the whole thing. The wooden neck ends at 1.02 above it, and the metal nozzle
            // begins at .95 to overlap it.
            f.M.At("Cape").Wood(0xC4804A).Ball(heart, V(.78f, .80f, .055f)).Cone(heart + V(0, .5f, 0), heart + V(0, 1.02f, 0), .40f, .09f, .2f);
            f.M.Felt(0x6A3A34).Ball(heart - V(0, 0, .14f), V(.66f, .70f, .12f));
            f.M.Metal(0xF0B040).Cone(heart + V(0, .95f, 0), heart + V(0, 1.42f, 0), .085f, .055f)
                .Ball(heart + V(.0f, .12f, .05f), V(.15f, .15f, .04f));
            // Both handles point down, though one is subtracted and the other added. Subtracting
            // (.17, .7) gives (-.17, -.7), and adding (.17, -.7) gives its mirror image. Keep the
            // signs in step when changing the length.
            f.M.Wood(0x9A5A34).Cone(heart - V(.17f, .7f, 0), heart - V(.22f, 1.12f, 0), .05f, .06f)
                .Cone(heart + V(.17f, -.7f, 0), heart + V(.22f, -1.12f, 0), .05f, .06f);
            f.Bell(V(0, f.Neck - .10f, .21f), .06f);
        }, m =>
        {
            m.Metal(0x6A6478).Cone(V(0, -.35f, 0), V(0, 1.05f, 0), .03f, .03f).Cone(V(0, .88f, 0), V(.17f, 1.0f, 0), .03f, .022f);
            // The glowing tip spans 1.01 to 1.23 and so swallows the end of the rod at 1.05.
            m.Felt(0xFFA03A).Ball(V(0, 1.12f, 0), V(.05f, .11f, .05f)).Lit(1.2f);
            // The ring's centre lies its own radius below the rod: -.44 + .09 = -.35, where the
            // rod begins.
            m.Wood(0x8A5230).Ring(V(0, -.44f, 0), .09f, .03f, Turned(90, 0, 0));
        }),
        ["Linnet"] = new(Build.Common, new(0xB8622A, 0x7A4A2A, Eyes: Eyes.Happy, Mouth: Mouth.Open, Tilt: 5),
            Manner.Common with { Stance = Stances.Spread, Habit = Habit.RingBell }, f =>
        {
            f.Head(0xF7CBA4);
            f.Legs(0xF7E8CC, 0xC4503A);
            f.Torso(0xF08A3C, .18f, .05f);
            f.Cloth(f.M.Yarn(0xFFF1D6).Ring(V(0, f.Waist - .06f, 0), .41f, .045f));
            f.Arms(0xFFF1D6, 0xF7CBA4, 0xF08A3C);
            f.Cap(0xA8482E, .34f);
            f.Fringe(0xA8482E, .34f, -.75f, -.35f, .1f, .55f);
            foreach (var x in Figure.Sides)
                f.Hair(0xA8482E).Ball(f.H(x * 1.05f, -.25f, -.1f), V(.14f, .24f, .17f));
            // The horn that carries her songs over three isles.
            f.M.At("Cape").Metal(0xD98A2A).Strand(.05f, .08f, V(.05f, f.Neck - .38f, -.27f), V(.10f, f.Neck + .1f, -.56f),
                V(.06f, f.Neck + .62f, -.58f), V(0, f.Neck + .98f, -.44f));
            // The horn's mouth leans forward by 28 degrees, and its narrow end comes down close to
            // the last point of the tube. The second cone is moved along the same slant, .06 up
            // and .03 forward, and cut out to leave a hollow funnel.
            f.M.Metal(0xF6BE3E).Skirt(V(0, f.Neck + 1.26f, -.30f), .27f, .10f, .66f, .03f, Turned(28, 0, 0))
                .Skirt(V(0, f.Neck + 1.32f, -.27f), .27f, .04f, .60f, .02f, Turned(28, 0, 0)).Cut();
            // The rim has to share the funnel's tilt. It lies .23 up and .12 forward of the
            // funnel's centre, about .26 along the axis, which is just short of the half height
            // .27.
            f.M.Metal(0xE8743A).Ring(V(0, f.Neck + 1.49f, -.18f), .645f, .04f, Turned(28, 0, 0));
            f.Bell(V(0, f.Neck - .09f, .23f), .06f);
        }, m =>
        {
            m.Felt(0xFFF6E0).Box(V(-.10f, .28f, 0), V(.17f, .24f, .02f), .015f, .01f, Turned(0, 0, 22))
                .Box(V(.10f, .28f, .035f), V(.17f, .24f, .02f), .015f, .01f, Turned(0, 0, -18));
            // The notes belong on the nearer sheet. Its face is at .035 + .02 = .055, so at .062
            // with a radius of .012 they stand half out of the paper.
            m.Felt(0x4A3A5A).Cone(V(.02f, .34f, .062f), V(.18f, .30f, .062f), .012f, .012f)
                .Cone(V(0, .24f, .062f), V(.16f, .20f, .062f), .012f, .012f)
                .Ball(V(.06f, .40f, .062f), V(.03f, .025f, .015f));
        }),
        ["Tansy"] = new(Build.Small, new(0x8A6A1A, 0x6A4A2A, Eyes: Eyes.Felt, Mouth: Mouth.Round, Gaze: .2f, Tilt: 6),
            Manner.Small with { Stance = Stances.AtEase, Habit = Habit.LookAbout }, f =>
        {
            f.Head(0xF9D0A8);
            f.Legs(0xF7E3C0, 0xC46A3A);
            f.Torso(0xF7C83C, .18f, .06f);
            f.Cloth(f.M.Felt(0xD8584A).Ring(V(0, f.Waist + .12f, 0), .28f, .06f));
            f.Arms(0xF7C83C, 0xF9D0A8, 0xFFF6E0, 1.6f);
            f.Cap(0x4A2E34, .30f);
            f.Fringe(0x4A2E34, .22f, -.8f, -.48f, -.16f, .16f, .48f, .8f);
            foreach (var x in Figure.Sides)
                f.Hair(0x4A2E34).Ball(f.H(x * 1.02f, -.42f, .05f), V(.13f, .26f, .24f));
            // A pinwheel folded from one great sheet; it turns when she is thrown.
            var hub = f.H(0, 2.35f, -.15f);
            // The stick stops .05 behind the hub, leaving room for the leaves to lie in front of
            // it.
            f.M.At("Head").Wood(0xB8743E).Cone(f.H(0, .95f, -.2f), hub - V(0, 0, .05f), .035f, .03f);
            for (var i = 0; i < 4; i++)
            {
                // The offset is turned first and the hub added afterwards, so the leaf circles the
                // hub and not the origin. Note the order: along goes to y and aside to x. With .36
                // and .13 each large leaf is centred about .38 from the hub, whatever its angle.
                Vector3 Leaf(float along, float aside) => hub + Vector3.Transform(V(aside, along, 0), Turned(0, 0, i * 90 + 20));
                // The leaf's own turn is 12 degrees less than the turn that places it, which sets
                // it slantwise to its spoke. The colours alternate, so an odd number of leaves
                // would put two of the same side by side.
                f.M.At("HairTip").Felt(i % 2 == 0 ? 0xE8584A : 0xFFF1D0)
                    .Ball(Leaf(.36f, .13f), V(.21f, .33f, .035f), .02f, Turned(0, 0, i * 90 + 8));
                f.M.Felt(i % 2 == 0 ? 0xFFB04A : 0x4EB0A8).Ball(Leaf(.30f, .22f), V(.10f, .20f, .05f), .02f, Turned(0, 0, i * 90 + 8));
            }
            f.M.Metal(0xF6BE3E).Ball(hub + V(0, 0, .07f), .075f);
            f.Bell(V(0, f.Neck - .07f, .24f), .055f);
        }, m =>
        {
            m.Felt(0xFFF6E0).Box(V(0, .26f, 0), V(.10f, .26f, .025f), .02f);
            // The band and the spot reach further forward than the paper, to .042 and .04 against
            // .025, or they would be buried in it.
            m.Felt(0xE8483F).Box(V(0, .30f, .012f), V(.115f, .035f, .03f), .02f).Ball(V(0, .42f, .025f), V(.045f, .045f, .015f));
            m.Yarn(0xE8483F).Cone(V(0, .52f, 0), V(0, .64f, 0), .02f, .02f).Cone(V(0, 0, 0), V(0, -.16f, 0), .02f, .045f);
        }),
        ["Flint"] = new(Build.Small with { Chest = .22f, Limb = .09f }, new(0xE07A2A, 0x3A2A2E, Mouth: Mouth.Grin, Tilt: -8, BrowWidth: .06f),
            Manner.Small with { Stance = Stances.Shouldered, Habit = Habit.Hop }, f =>
        {
            f.Head(0xD99A70, .03f, 0xC8785C);
            f.Legs(0x5A4A5A, 0x3A2E3A, 1.25f);
            f.Torso(0xC8502E, .03f);
            f.Cloth(f.M.Felt(0x5A3A3A).Ball(V(0, f.Waist + .14f, .12f), V(.21f, .25f, .18f)));
            f.Arms(0xF0D8B0, 0xD99A70, 0x5A3A3A, 1.2f);
            f.Cap(0x2E2230, .30f, 1.07f);
            foreach (var x in Figure.Sides)
            {
                // The factor x mirrors both the place and the turn, so each ring faces a little
                // outwards. The lens below has radius .12 and fits within the ring's .13.
                f.M.At("Head").Metal(0xE8B040).Ring(f.H(x * .42f, .56f, .92f), .13f, .038f, Turned(66, x * 22, 0));
                f.M.Metal(0xFFA050).Ball(f.H(x * .42f, .56f, .90f), V(.12f, .12f, .05f)).Lit(.8f);
            }
            // An anvil is heavy, but one always knows where it is.
            f.M.Metal(0x8A8CA4).Box(f.H(0, 1.14f, -.05f), V(.30f, .07f, .24f), .04f).Box(f.H(0, 1.36f, -.05f), V(.17f, .14f, .17f), .05f, .06f)
                .Box(f.H(.06f, 1.80f, -.05f), V(.46f, .13f, .23f), .045f, .05f)
                .Cone(f.H(-.7f, 1.86f, -.05f), f.H(-1.75f, 2.0f, -.05f), .135f, .025f, .06f);
            f.M.Felt(0xFFC04A).Star(f.H(.55f, 2.35f, .0f), .13f).Star(f.H(1.15f, 2.62f, .0f), .08f).Lit(1.2f);
            f.Bell(V(0, f.Neck - .07f, .25f), .055f);
        }, m =>
        {
            m.Wood(0x9A5A34).Cone(V(0, -.3f, 0), V(0, .56f, 0), .04f, .04f);
            // The hammer's head reaches down to .535 and the handle up to .56, so the wood is
            // seated in the metal.
            m.Metal(0x7A7C94).Box(V(0, .66f, 0), V(.27f, .125f, .125f), .04f);
            // The hot face spans .24 to .32 along x, while the head ends at .27; the rest stands
            // out as a glowing end.
            m.Felt(0xFFA03A).Box(V(.28f, .66f, 0), V(.04f, .10f, .10f), .03f).Lit(1.2f);
        }),
        ["Copper"] = new(Build.Small, new(0x9A4A2A, 0x8A4A2A, Eyes: Eyes.Wink, Mouth: Mouth.Smirk, Tilt: 6),
            Manner.Small with { Stance = Stances.Proud, Habit = Habit.Hop }, f =>
        {
            f.Head(0xF2BE94);
            f.Legs(0x7A4A5A, 0x4A2E3A, 1.1f);
            f.Torso(0xB85A34, .02f);
            f.Cloth(f.M.Metal(0xF6BE3E).Ball(V(0, f.Waist + .08f, .25f), .035f).Ball(V(0, f.Waist + .22f, .22f), .035f));
            f.Arms(0xFFF1D6, 0xF2BE94, 0xB85A34);
            f.Collar(0x3E9E93, 1.0f, .055f);
            f.Cap(0xD98A3E, .36f);
            f.Fringe(0xD98A3E, .36f, -.7f, -.3f, .15f, .6f);
            // All that he ever won, balanced.
            for (var i = 0; i < 7; i++)
                f.M.At(i < 4 ? "Head" : "HairTip").Metal(i % 3 == 1 ? 0xF6BE3E : i % 3 == 2 ? 0xD8DCEA : 0xD9743E)
                    .Skirt(f.H(Sin(i * 2.2f) * .16f, 1.10f + i * .32f, Cos(i * 1.7f) * .12f), .056f, .40f - i % 2 * .05f, .40f - i % 2 * .05f,
                    .03f, Turned(Sin(i * 3f) * 5, 0, Cos(i * 2.1f) * 6));
            f.Bell(V(0, f.Neck - .07f, .23f), .055f);
        }, m =>
        {
            m.Metal(0xD9743E).Skirt(V(0, .36f, 0), .055f, .38f, .38f, .03f, Turned(90, 0, 0));
            // The small bell on the coin is .15 wide below and .07 above and ends at .20. The ball
            // at .18 shows beneath it as the clapper.
            m.Metal(0xF6BE3E).Ring(V(0, .36f, 0), .31f, .05f, Turned(90, 0, 0)).Skirt(V(0, .33f, .04f), .13f, .15f, .07f, .03f)
                .Ball(V(0, .18f, .05f), .045f);
        }),
        ["Fennel"] = new(Build.Tall with { Legs = .52f, Torso = .56f }, new(0xC83A4A, 0x5A2E2E, Eyes: Eyes.Happy, Mouth: Mouth.Grin, Tilt: -4),
            Manner.Tall with { Stance = Stances.Ready, Habit = Habit.Hop, Give = 1.4f, Pace = .95f }, f =>
        {
            f.Head(0xB87A52);
            f.Legs(0xF7E8CC, 0xE0A052);
            foreach (var x in Figure.Sides)  // clogs that two could sleep in
            {
                // Each clog is placed from toe, so a change here carries the tip, the opening and
                // the red spot along with it.
                var toe = V(x * .17f, .15f, .10f);
                // The raised ball at the back is cut out last, and that makes the opening for the
                // foot.
                f.M.At(x < 0 ? "FootL" : "FootR").Wood(0xE0A052).Ball(toe, V(.165f, .15f, .34f))
                    .Cone(toe + V(0, .02f, .28f), toe + V(0, .17f, .42f), .07f, .03f, .08f)
                    .Ball(toe + V(0, .15f, -.12f), V(.12f, .10f, .14f), .02f).Cut();
                f.M.Felt(0xE8483F).Ball(toe + V(0, .13f, .14f), V(.05f, .03f, .05f));
            }
            f.Torso(0xE8483F, .02f);
            for (var i = 0; i < 10; i++)  // a skirt of ribbons
            {
                // Sine and cosine are kept as x and z because each ribbon uses its direction
                // twice: it leaves the waist at radius .22 and ends at .62, falling .16 on the
                // way. Ten ribbons stand 36 degrees apart, and the even number lets the two
                // colours alternate all round.
                float a = i * PI / 5, x = Sin(a), z = Cos(a);
                f.M.At("Hips").Felt(i % 2 == 0 ? 0xFFC83E : 0xF07A3A)
                    .Cone(V(x * .22f, f.Waist + .06f, z * .22f), V(x * .62f, f.Waist - .10f, z * .62f), .075f, .085f, .03f);
            }
            f.Arms(0xFFF1D6, 0xB87A52, 0xE8483F);
            f.Cap(0x2E1E2A, .36f);
            f.Fringe(0x2E1E2A, .42f, -.5f, .0f, .5f);
            f.Hair(0x2E1E2A).Ball(f.H(0, 1.15f, -.35f), V(.20f, .18f, .20f));
            f.M.At("HairTip").Felt(0xFFC83E).Strand(.05f, .03f, f.H(0, 1.2f, -.7f), f.H(.5f, 1.6f, -1.4f), f.H(.2f, 1.2f, -2.1f),
                f.H(.8f, 1.3f, -2.7f));
            f.Bell(V(0, f.Neck - .09f, .20f), .055f);
        }, m =>
        {
            // The second shell is turned by -16 degrees, so the pair gapes at the top and stays
            // close near the cord.
            m.Wood(0xE0A052).Ball(V(-.03f, .16f, 0), V(.05f, .24f, .13f)).Ball(V(.08f, .17f, 0), V(.05f, .24f, .13f), .01f, Turned(0, 0, -16));
            m.Yarn(0xE8483F).Ring(V(0, -.02f, 0), .06f, .03f);
        }, InBothHands: true),
        ["Gorse"] = new(Build.Broad, new(0xA87A1A, 0x7A5A2A, Mouth: Mouth.Flat, Eyes: Eyes.Felt, Tilt: -7, BrowWidth: .075f),
            Manner.Broad with { Stance = Stances.Leaning, Habit = Habit.Yawn, Back = .5f }, f =>
        {
            f.Head(0xF0BC90, .06f, 0xE08E70);
            f.Legs(0x6A4A5A, 0x4A3040, 1.3f);
            f.Torso(0xD8483F, .03f, .05f);
            f.Cloth(f.M.Felt(0xF7D04A).Skirt(V(0, f.Waist + .22f, .02f), .27f, .35f, .36f, .06f));
            f.Arms(0xD8483F, 0xF0BC90, 0xF7D04A, 1.1f);
            f.M.At("Head").Metal(0xF0B23A).Ball(f.H(0, .44f, -.03f), f.B.Head * V(1.14f, .84f, 1.14f))
                .Ball(f.H(0, -.66f, .30f), f.B.Head * V(1.5f, 1.0f, 1.6f), .03f).Cut();
            f.M.Metal(0xD98A2A).Ring(f.H(0, .36f, -.03f), .48f, .045f).Ball(f.H(0, 1.34f, -.03f), .07f);
            f.M.Yarn(0x9A6A2A).Ball(f.H(0, -.72f, .78f), V(.27f, .13f, .13f)).Ball(f.H(0, -.95f, .62f), V(.17f, .13f, .12f), .06f);
            // Carries the door on his back.
            f.M.At("Cape").Wood(0xE8A83A).Box(V(0, f.Neck + .12f, -.58f), V(.70f, .92f, .06f), .03f)
                .Ball(V(0, f.Neck + 1.0f, -.58f), V(.70f, .58f, .06f), .03f);
            // The layers are built up in depth on the side towards his back. The door's face is at
            // -.52; the grooves reach -.50, the hinges -.485 and the knob about -.395. Pushing the
            // door forward alone would bury them.
            f.M.Wood(0xA8602E).Box(V(-.24f, f.Neck + .35f, -.515f), V(.016f, .98f, .015f), .01f)
                .Box(V(.24f, f.Neck + .35f, -.515f), V(.016f, .98f, .015f), .01f);
            f.M.Metal(0x8A8CA4).Box(V(-.42f, f.Neck + .82f, -.51f), V(.27f, .05f, .025f), .02f)
                .Box(V(-.42f, f.Neck - .35f, -.51f), V(.27f, .05f, .025f), .02f);
            f.M.Metal(0xF6BE3E).Ball(V(.52f, f.Neck + .42f, -.47f), .075f);
            f.Bell(V(0, f.Neck - .12f, .39f), .065f);
        }, m =>
        {
            m.Wood(0x9A5A34).Box(V(0, .26f, 0), V(.085f, .92f, .085f), .03f);
            // The beam spans -.66 to 1.18. The iron caps are .02 thicker on each side and end .01
            // beyond it, so no wood shows through.
            m.Metal(0x8A8CA4).Box(V(0, 1.08f, 0), V(.105f, .11f, .105f), .03f).Box(V(0, -.56f, 0), V(.105f, .11f, .105f), .03f);
        }),
    };
}
