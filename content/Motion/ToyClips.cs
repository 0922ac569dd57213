/*
 * Describes motion as chains of timed Poses and hands a figure its named clips through For. The
 * common clips lie in one table; if the Blow of a Manner is not Usual, the table's attacks are
 * left out and Struck builds others from that blow's three poses and the touch beats. For then
 * adds idle, made of breath and the habit looked up for the Manner, and idle2, which is the boxed
 * clip if the Manner folds and the habit alone if not. The tables and shared poses are static and
 * built once, while For puts together a new list at each call.
 */
using static Vantoria.Content.Motion.Eases;
using static Vantoria.Content.Motion.Moves;

namespace Vantoria.Content.Motion;

/// <summary>The clips of all figures with arms and legs. Times are beats of 1/40 second.</summary>
internal static class ToyClips
{
    /// <summary>
    /// The closed ball, shared by jump and bounce. Static fields are initialised from top to
    /// bottom, so this pose and the ones below it must stay above the table of clips, which reads
    /// them. Moved beneath it, a pose would still compile but be read as a default Pose, which adds
    /// nothing: jump would go on spinning without folding up, and no error would tell. In jump the
    /// ball lasts from Spin(130) to Spin(640), 15 of the loop's 30 beats. Bounce both starts and
    /// ends with it, so the figure leaves that clip folded as it came.
    /// </summary>
    static readonly Pose tuck = Chest(34) + Head(22) + Arms(70, -26, 80) + Legs(96, 96, 6) + Feet(-20, -20) + Tools(40);
    /// <summary>
    /// The open counterpart of tuck, used by jump, bounce and land, so a change here shows in all
    /// three. Jump ends on it with Squash(-.10f) and land starts from it with Squash(-.14f), so
    /// arms, legs, chest and head already agree where land follows jump. Bounce takes star * 1.1f,
    /// which enlarges each amount in it by a tenth, tools and head included; as * binds before +,
    /// the Spin(-24) and Squash(-.12f) beside it keep their size.
    /// </summary>
    static readonly Pose star = Arms(10, 78) + Legs(8, -8, 30) + Chest(-10) + Head(-12) + Tools(-10, 40);
    /// <summary>
    /// Three settings of Aside and Level that are added on top of the body's pose: away for pull,
    /// arrow for dash and fly, blow for leap, kick and the attacks. Dash, fly and pull carry theirs
    /// in each step, so it stays constant through the loop. The attacks carry blow only in the
    /// steps that strike; the wind-up and the recovery lack it, so it comes and goes with the blow
    /// itself. Struck writes the same .6 and .5 out by hand, so a change to blow must be made there
    /// too if both kinds of attack are to match.
    /// </summary>
    static readonly Pose away = Aside(.25f) + Level(.75f), arrow = Aside(.3f) + Level(.5f), blow = Aside(.6f) + Level(.5f);
    /// <summary>
    /// The moment the feet meet the target, and the joint between two clips: leap ends on it and
    /// kick starts from it, so an edit here keeps both sides together. It has no Squash of its own,
    /// so the clips set that freely: leap arrives with -.16, kick begins at .14 and is at -.12 two
    /// beats later. Only blow is scaled by 1.3, not the terms before it. It reads blow and so has
    /// to stand below it. The next step of kick is written out in full near these numbers,
    /// Spin(-66) after Spin(-58) and Legs(18, 90) after Legs(14, 80), and does not follow a change
    /// made here.
    /// </summary>
    static readonly Pose touch = Spin(-58) + Hop(.30f, .10f) + Legs(14, 80) + Feet(10, 0) + Arms(-70, 40) + Tool(-90, 20) + blow * 1.3f;
    /// <summary>
    /// Flat on the ground: dead ends on it and rise starts from it, so the figure gets up from just
    /// where it fell. In dead it is first reached after 3 + 7 + 8 + 5 + 6 = 29 beats, left for 4
    /// beats with Lying(.84f) and a small Hop, met again at beat 36 and settled by beat 44, which
    /// is 1.1 seconds. The Legs(40, 50) of the first impact is added to the Legs(20, 8, 16) in here
    /// and does not replace it, so raising the legs here raises them at the impact as well.
    /// </summary>
    static readonly Pose lying = Lying(1) + Arms(0, 50) + Legs(20, 8, 16) + Head(8, 0, 8) + Tools(-20, 60);

    /// <summary>Two breaths: the weight goes to one leg, then to the other.</summary>
    static readonly Movement breath = Movement.Loop(stance: 1)
        .To(26, Squash(-.028f) + Hips(0, 0, 4) + Chest(-3, 3) + Head(-3, -5, -6) + Arms(0, 7))
        .To(34, Squash(.040f) + Hips(0, 0, 6) + Chest(4, 4) + Head(4, -6, -4) + Arms(3, -4))
        .AndMirrored();

    /// <summary>
    /// For passes these keys on as clip names. It appends idle and idle2 itself, so adding either
    /// here would give a figure the same name twice. A key that starts with "attack" reaches only
    /// figures with the usual blow; for others it is dropped, and just the names in touches come
    /// back. When beats are changed, the sum up to the blow has to stay in step with touches:
    /// attack1 gets to its first strike pose after 8 + 3 + 3 = 14 beats, attack2 comes down after 6
    /// + 8 + 3 + 4 + 2 = 23.
    /// </summary>
    static readonly Dictionary<string, Movement> all = new()
    {
        // A toy has short legs: it falls from one to the other and is thrown up a little each time.
        ["walk"] = Movement.Loop(stance: .55f)
            .To(3, Squash(.09f) + Legs(34, -30) + Feet(16, -22) + Hips(5, -9, 5) + Chest(3, 12) + Head(5, -3, -5) + ArmR(-26) + ArmL(26, 0, 16),
            Out)
            .To(6, Hop(.13f) + Squash(-.06f) + Legs(4, 10) + Feet(0, -14) + Hips(3, 0, 11) + Head(-3, 0, -8) + Arms(0, 8), Out)
            .To(4, Hop(.03f) + Legs(-20, 30) + Hips(4, 6, 4) + Chest(2, -6) + Head(0, 0, -2) + ArmR(12) + ArmL(-12), In)
            .AndMirrored(),

        ["run"] = Movement.Loop(stance: .15f)
            .To(2, Lean(12) + Squash(.17f) + Legs(30, -44) + Hips(0, -14, 4) + Chest(8, 20) + Head(0, -6) + ArmR(-50, -10, 60)
                + ArmL(56, -10, 80), Out)
            .To(5, Lean(15) + Hop(.24f) + Squash(-.10f) + Legs(-62, 66) + Feet(-30, 20) + Hips(0, 12, 5) + Chest(4, -14) + Head(-8, 4)
                + ArmR(50, 0, 80) + ArmL(-54, 0, 50), Out)
            .To(3, Lean(13) + Hop(.07f) + Legs(-40, 44) + Hips(0, 14) + Chest(6, -18) + Head(-3, 5) + ArmR(56, 0, 80) + ArmL(-50, 0, 60), In)
            .AndMirrored(),

        // The princess comes for the kick: arms out behind like a child playing a bird.
        ["dash"] = Movement.Loop()
            .To(2, Lean(24) + Squash(.12f) + Legs(40, -50) + Chest(6, 8) + Head(-2) + Arms(-50, 26) + Tools(-70) + arrow, Out)
            .To(4, Lean(27) + Hop(.18f) + Squash(-.10f) + Legs(-70, 74) + Chest(4, -8) + Head(-5) + Arms(-58, 36) + Tools(-76) + arrow, Out)
            .AndMirrored(),

        // Her legs are short, so she throws the whole of herself, feet first, and is surprised every time that it works.
        ["leap"] = Movement.Once().Stay()
            .From(Lean(16) + Hop(.08f) + Squash(.14f) + Legs(-40, 50) + Chest(10, 14) + Arms(-60, 20) + Tool(-60) + blow)
            .To(1, Spin(-14) + Hop(.22f) + Squash(-.22f) + Legs(-20, 60) + Arms(-66, 30) + Tool(-80, 10) + blow, Out)
            .To(3, touch + Squash(-.16f), Out),

        // Knees give way at the touch and push off.
        ["kick"] = Movement.Once()
            .From(touch + Squash(.14f))
            .To(2, touch + Squash(-.12f) + LongLegs(.9f, 0), Snap)
            .To(6, Spin(-66) + Hop(.36f, .16f) + Squash(-.06f) + Legs(18, 90) + LongLegs(.6f, 0) + Feet(20, 0) + Arms(-60, 60) + Tool(-84, 30)
                + blow * 1.3f, Out)
            .To(6, Spin(-10) + Hop(0, .10f) + Squash(.26f) + Legs(10, -10, 16) + Chest(4) + Head(4) + Arms(0, 60) + Tool(0, 20), In)
            .To(12, Rest, Wobble),

        // In the loop of the rope: drawn back by the belt, everything else would rather stay.
        ["pull"] = Movement.Loop()
            .To(20, Lean(-29) + Squash(.08f) + Hips(-8) + Chest(6) + Head(-4, 0, 3) + Legs(80, 62, 8) + Feet(26, 20) + Arms(56, -30, 20)
                + Tools(112, 8) + away)
            .To(20, Lean(-34) + Squash(.12f) + Hips(-10) + Chest(8) + Head(-2, 0, -3) + Legs(68, 84, 8) + Feet(20, 26) + Arms(62, -30, 14)
                + Tools(117, 8) + away)
            .Tremble(Lean(1.8f) + Head(0, 0, 2.6f) + Squash(.014f)),

        // Like an arrow: straight after the kick, and whenever a skill flings a unit.
        ["fly"] = Movement.Loop()
            .To(5, Spin(62) + Squash(-.16f) + Chest(-10) + Head(-6) + Arms(150, -34) + Legs(-8, -30, 4) + Feet(-40, -50) + Tools(6) + arrow)
            .To(5, Spin(66) + Squash(-.20f) + Chest(-12) + Head(-9) + Arms(156, -28) + Legs(-30, -8, 4) + Feet(-50, -40) + Tools(2) + arrow),

        // A ball that opens once a turn, so that the figure inside is visible.
        ["jump"] = Movement.Loop()
            .To(7, Spin(40) + star + Squash(-.06f), Even)
            .To(4, Spin(130) + tuck, In)
            .To(15, Spin(640) + tuck + Squash(.05f), Even)
            .To(4, Spin(720) + star + Squash(-.10f), Out),

        // The felt does the flattening; arms and legs go on without the body.
        ["bounce"] = Movement.Once()
            .From(tuck)
            .To(2, Chest(44) + Head(36) + Arms(110, 40, 10) + Legs(110, 110, 26) + Tool(70, 30), Snap)
            .To(5, Spin(-24) + star * 1.1f + Squash(-.12f), Out)
            .To(5, Spin(0) + tuck),

        ["land"] = Movement.Once()
            .From(star + Squash(-.14f))
            .To(2, Squash(.26f) + Chest(12) + Head(12) + Arms(10, 70) + Legs(10, -10, 30) + Tool(10, 40), Snap)
            .Hold(1)
            .To(6, Hop(.16f) + Squash(-.15f) + Chest(-6) + Head(-10) + Arms(0, 20) + Legs(0, 0, 8), Out)
            .To(4, Squash(.14f) + Head(8) + Arms(0, 24), In)
            .To(12, Rest, Wobble),

        // Gathers while the cut-in plays.
        ["charge"] = Movement.Loop()
            .To(14, Squash(.17f) + Lean(-7) + Chest(10, 30) + Head(-6, -26) + Legs(-20, 22, 12) + ArmR(-34, 20, 40) + ArmL(60, -6, 50) + Tools(-46))
            .To(14, Squash(.24f) + Lean(-11) + Chest(13, 38) + Head(-9, -34) + Legs(-22, 24, 12) + ArmR(-42, 26, 46) + ArmL(68, -6,
            56) + Tools(-56))
            .Tremble(Squash(.014f) + Head(0, 0, 1.8f) + Tool(3)),

        // Long things sweep: staff, oar, ladder, hoop.
        ["attack1"] = Movement.Once(stance: .2f)
            .To(8, Lean(-12) + Squash(.18f) + Hips(0, 20) + Chest(4, 44) + Head(0, -46) + Legs(-18, 24, 8) + ArmR(-40, 60, 10) + ArmL(60, 0, 40)
                + Tool(-40, 64))
            .Hold(3)
            .To(3, Lean(16) + Hop(.10f, .42f) + Squash(-.12f) + Chest(6, -14) + Head(-4, 14) + Legs(46, -36) + ArmR(92, 20)
                + ArmL(-60, 40) + Tool(84, 10) + blow, Snap)
            .To(3, Lean(19) + Hop(0, .50f) + Squash(.16f) + Chest(6, -26) + Head(-8, 46) + Legs(46, -36) + ArmR(100, -10, 10)
                + ArmL(-66, 50) + Tool(92, -44) + blow, Out)
            .Hold(5)
            .To(7, Hop(.08f, .14f) + Chest(2, -8) + Arms(0, 14))
            .To(9, Rest, Wobble),

        // Heavy things fall: hammer, pot, bell. They are slow to lift, and they pull their owner along.
        ["attack2"] = Movement.Once(stance: .2f)
            .To(6, Squash(.22f) + Lean(6) + Chest(12) + Head(-6) + Legs(10, -10, 12) + ArmR(30, -20, 20) + ArmL(40, -20, 20) + Tool(60))
            .To(8, Hop(.10f) + Squash(-.16f) + Lean(-16) + Chest(-16) + Head(2) + Legs(10, -12, 6) + Feet(-30, -30) + Arms(172, -20, 24)
                + Tool(-50), Out)
            .Hold(3)
            .To(4, Hop(.42f, .20f) + Squash(-.20f) + Lean(2) + Chest(-10) + Legs(-40, -50) + Arms(164, -20, 10) + Tool(-36) + blow, Out)
            .To(2, Hop(0, .40f) + Squash(.34f) + Lean(20) + Chest(20) + Head(-8) + Legs(26, -30, 14) + Arms(74, -30) + Tool(72) + blow, In)
            .Hold(6)
            .To(4, Hop(.10f, .32f) + Squash(-.08f) + Lean(8) + Chest(8) + Arms(56, -20, 10) + Tool(50), Out)
            .To(12, Rest, Wobble),

        // Light things prick: needle, scissors, spoon. Thrice, the last one meant.
        ["attack3"] = Movement.Once(stance: .2f)
            .To(5, Lean(-12) + Squash(.14f) + Chest(0, 34) + Head(0, -34) + Legs(-14, 26) + ArmR(-30, 0, 110) + ArmL(50, 20) + Tool(84))
            .To(2, Lean(14) + Hop(.04f, .26f) + Squash(-.10f) + Chest(4, -20) + Head(0, 20) + Legs(50, -40) + ArmR(88, 6) + ArmL(-60, 40)
                + Tool(74) + blow, Snap)
            .Hold(2)
            .To(3, Lean(-4) + Hop(0, .16f) + Squash(.08f) + Chest(0, 14) + Head(0, -14) + Legs(10, 10) + ArmR(0, 0, 100) + ArmL(20, 20) + Tool(84))
            .To(2, Lean(16) + Hop(.04f, .34f) + Squash(-.10f) + Chest(0, -22) + Head(0, 22) + Legs(54, -42) + ArmR(104, 12) + ArmL(-66, 46)
                + Tool(64) + blow, Snap)
            .Hold(2)
            .To(7, Lean(-17) + Hop(0, .12f) + Squash(.24f) + Chest(4, 46) + Head(0, -46) + Legs(-20, 24) + ArmR(-40, 6, 120) + ArmL(60, 20)
                + Tool(86))
            .Hold(3)
            .To(2, Lean(28) + Hop(.12f, .66f) + Squash(-.22f) + Chest(6, -26) + Head(-2, 26) + Legs(64, -62) + ArmR(92, 6) + ArmL(-80, 60)
                + Tool(58) + blow, Snap)
            .Hold(6)
            .To(6, Hop(.12f, .22f) + Arms(0, 20) + Tool(20), Soft)
            .To(9, Rest, Wobble),

        // The blow takes the middle, the head follows late, the face last.
        ["hurt"] = Movement.Once()
            .To(2, Lean(-22) + Hop(.05f, -.14f) + Squash(.16f) + Chest(34) + Head(26) + Legs(40, 30, 10) + Arms(80, 0) + Tools(60), Snap)
            .To(4, Lean(-30) + Hop(.14f, -.26f) + Squash(-.08f) + Chest(-16) + Head(-26, 0, 10) + Legs(50, 10, 16) + Arms(30, 60) + Tool(10, 50),
            Out)
            .To(4, Lean(-14) + Hop(0, -.26f) + Squash(.18f) + Chest(6) + Head(12, 0, -8) + Legs(16, -14, 14) + Arms(20, 34), In)
            .To(12, Rest, Wobble),

        // A skittle: it nearly stays up.
        ["dead"] = Movement.Once().Stay()
            .To(3, Lean(-20) + Squash(.14f) + Chest(14) + Head(14) + Arms(50, 20) + Legs(26, 10), Snap)
            .To(7, Lean(14) + Squash(-.04f) + Chest(-4) + Head(-8, 0, 12) + Arms(-20, 70) + Legs(-8, 20))
            .To(8, Lean(-13) + Squash(-.05f) + Chest(4) + Head(4, 0, -14) + Arms(30, 80) + Legs(30, 0))
            .To(5, Lean(-16) + Squash(-.08f) + Head(-8) + Arms(20, 86) + Legs(20, 10))
            .To(6, lying + Squash(.12f) + Legs(40, 50), In)
            .To(4, Lying(.84f) + Hop(.14f) + Legs(50, 40, 16) + Head(20) + Arms(20, 60) + Tool(-20, 60), Out)
            .To(3, lying + Squash(.06f) + Legs(10, 0), In)
            .To(8, lying, Wobble),

        // Legs up, a roll, and on its feet before it has thought about it.
        ["rise"] = Movement.Once()
            .From(lying)
            .To(8, Lying(1.08f) + Legs(100, 112, 10) + Chest(14) + Head(16) + Arms(30, -40))
            .Hold(2)
            .To(5, Lean(-8) + Hop(.52f) + Squash(-.20f) + Legs(30, 20) + Arms(50, 50) + Head(-6), Out)
            .To(4, Squash(.34f) + Legs(6, -6, 26) + Chest(8) + Head(12) + Arms(10, 60), In)
            .To(5, Squash(-.08f) + Head(0, 34, 8) + Arms(0, 14), Out)
            .To(4, Head(0, -34, -8))
            .To(4, Head(0, 20, 5))
            .To(6, Rest),

        ["win"] = Movement.Loop()
            .To(7, Squash(.26f) + Chest(16) + Head(10) + Arms(-30, -10, 30) + Legs(10, -10, 12) + Tools(20))
            .To(6, Hop(.60f) + Squash(-.20f) + Chest(-10, 30) + Head(-14) + ArmR(20, 118) + ArmL(0, 70) + Legs(-30, 50, 10) + Feet(-30, 10)
                + Tool(0, 24), Out)
            .To(3, Hop(.63f) + Squash(-.06f) + Chest(-8, 10) + Head(-10) + ArmR(20, 124) + ArmL(0, 90) + Legs(-50, -40, 24) + Tool(0, 40))
            .To(5, Squash(.30f) + Chest(6) + Head(14) + ArmR(20, 96) + ArmL(0, 40) + Legs(8, -8, 26) + Tool(0, 10), In)
            .To(4, Squash(-.08f) + Hips(0, 0, -6) + Head(-6, 0, 12) + ArmR(20, 124) + ArmL(0, 4, 0, -95) + Legs(0, 0, 8) + Tool(0, 16), Out)
            .To(8, Hips(0, 0, 6) + Head(-4, 0, -10) + ArmR(20, 112) + ArmL(0, 4, 0, -95) + Legs(0, 0, 8) + Tool(0, -16))
            .To(8, Hips(0, 0, -6) + Head(-4, 0, 10) + ArmR(20, 124) + ArmL(0, 4, 0, -95) + Legs(0, 0, 8) + Tool(0, 16)),

        // The air goes out; one look up, and it was true.
        ["lose"] = Movement.Loop()
            .To(22, Squash(.15f) + Hips(1) + Chest(6) + Head(3, 0, 9) + Arms(14, -34) + Tools(64, 10))
            .To(20, Squash(.21f) + Hips(2) + Chest(9) + Head(6, 0, 13) + Arms(18, -36) + Tools(70, 10))
            .To(10, Squash(.08f) + Chest(2) + Head(-12, 10, 2) + Arms(10, -32) + Tools(60, 10))
            .Hold(12)
            .To(7, Squash(.24f) + Hips(2) + Chest(10) + Head(9, 0, 13) + Arms(18, -36) + Tools(68, 10), In)
            .To(15, Squash(.17f) + Hips(1) + Chest(7) + Head(4, 0, 10) + Arms(14, -34) + Tools(66, 10), Wobble),

        // On the edge of a shelf; the legs hang over it and swing.
        ["sit"] = Movement.Loop()
            .To(24, Hop(-.34f) + Legs(86, 66, 5) + Feet(8, -6) + Hips(0, 0, 3) + Chest(4, 4) + Head(-2, -4, 5) + Arms(24, -26, 20) + Tools(6, 6))
            .To(24, Hop(-.34f) + Legs(66, 86, 5) + Feet(-6, 8) + Hips(0, 0, -3) + Chest(2, -2) + Head(-2, 4, -4) + Arms(22, -28, 20) + Tools(8, 6)),

        // Nods deeper and deeper, starts up, has seen nothing.
        ["sleep"] = Movement.Loop()
            .To(34, Squash(.18f) + Hips(0, 0, 4) + Chest(12, 0, 4) + Head(18, 0, 12) + Arms(20, -34, 20) + Legs(20, 14, 16) + Tools(20))
            .To(26, Squash(.15f) + Hips(0, 0, 5) + Chest(10, 0, 5) + Head(20, 0, 15) + Arms(20, -32, 20) + Legs(20, 14, 16) + Tools(18))
            .To(34, Squash(.21f) + Hips(0, 0, 8) + Chest(18, 0, 8) + Head(32, 0, 22) + Arms(22, -36, 20) + Legs(20, 14, 16) + Tools(26))
            .To(4, Squash(.10f) + Hips(0, 0, -2) + Chest(4, 0, -2) + Head(-6, 0, -6) + Arms(20, -20, 20) + Legs(20, 14, 16) + Tools(10), Out)
            .To(22, Squash(.16f) + Chest(9) + Head(10, 0, 4) + Arms(20, -32, 20) + Legs(20, 14, 16) + Tools(18)),
    };

    /// <summary>Idle animations.</summary>
    static readonly Dictionary<Habit, Movement> habits = new()
    {
        [Habit.LookAbout] = Movement.Once(stance: 1)
            .To(5, Squash(.03f) + Head(4, 10))
            .To(6, Chest(0, 16) + Head(-4, 44, 8), Over)
            .Hold(14)
            .To(4, Squash(.03f) + Head(6, 0))
            .To(6, Chest(0, -16) + Head(-4, -46, -8), Over)
            .Hold(16)
            .To(10, Rest),
        [Habit.RingBell] = Movement.Once(stance: 1)
            .To(8, Squash(.05f) + Head(-4, 0, 6) + ArmR(40, 60) + Tool(0, -10))
            .To(3, Head(-4, 0, 10) + ArmR(40, 66) + Tool(0, 34), Out)
            .To(4, Head(-4, 0, 2) + ArmR(40, 62) + Tool(0, -30))
            .To(4, Head(-4, 0, 10) + ArmR(40, 66) + Tool(0, 30))
            .To(4, Head(-4, 0, 4) + ArmR(40, 62) + Tool(0, -20))
            .Hold(10)
            .To(12, Rest),
        [Habit.Hop] = Movement.Once(stance: 1)
            .To(5, Squash(.16f) + Arms(-10, 10))
            .To(4, Hop(.26f) + Squash(-.12f) + Arms(0, 44) + Head(-6) + Legs(10, -10, 14), Out)
            .To(4, Squash(.20f) + Arms(0, 20) + Head(8), In)
            .To(4, Hop(.18f) + Squash(-.10f) + Arms(0, 40) + Head(-6, 0, 8) + Legs(-10, 10, 14), Out)
            .To(4, Squash(.18f) + Arms(0, 20) + Head(8), In)
            .To(12, Rest, Wobble),
        [Habit.Stretch] = Movement.Once(stance: 1)
            .To(9, Squash(.10f) + Chest(14) + Head(14) + Arms(20, -10, 20))
            .To(14, Squash(-.13f) + Chest(-18) + Head(-22) + Arms(20, 108) + Feet(-30, -30) + Tools(-10, 30))
            .Hold(8)
            .To(4, Squash(.10f) + Chest(8) + Head(8) + Arms(0, 10), In)
            .To(10, Rest, Wobble),
        [Habit.Yawn] = Movement.Once(stance: 1)
            .To(16, Squash(-.07f) + Chest(-10) + Head(-26, 0, 4) + ArmL(96, -20, 70))
            .Hold(14)
            .To(8, Squash(.08f) + Chest(8) + Head(12, 0, -4) + ArmL(60, -20, 60))
            .To(3, Squash(.04f) + Head(2, 24) + ArmL(20, -10, 20))
            .To(3, Squash(.04f) + Head(2, -24))
            .To(10, Rest),
        [Habit.Rock] = Movement.Once(stance: 1)
            .To(8, Lean(9) + Chest(-5) + Head(-4) + Feet(16, 16) + Arms(-8, 4))
            .To(9, Lean(-9) + Chest(5) + Head(5) + Feet(-20, -20) + Arms(10, 4))
            .To(9, Lean(10) + Chest(-5) + Head(-4) + Feet(16, 16) + Arms(-8, 4))
            .To(9, Lean(-8) + Chest(5) + Head(5) + Feet(-18, -18) + Arms(10, 4))
            .To(12, Rest, Wobble),
        [Habit.Shuffle] = Movement.Once(stance: 1)
            .To(4, Hop(.05f) + Hips(0, 0, 8) + Legs(0, 18, 10) + Head(0, 10, -6))
            .To(3, Squash(.06f) + Hips(0, 10, 4) + Head(0, 16, -4))
            .To(4, Hop(.05f) + Hips(0, 14, -8) + Legs(18, 0, 10) + Head(0, 20, 6))
            .To(3, Squash(.08f) + Hips(0, 18) + Head(0, 24))
            .Hold(12)
            .To(4, Hop(.05f) + Hips(0, 8, 8) + Legs(0, 18, 10) + Head(0, 4, -6))
            .To(4, Hop(.04f) + Hips(0, 2, -6) + Legs(16, 0, 10) + Head(0, -4, 4))
            .To(10, Rest, Wobble),
        [Habit.Flutter] = Movement.Once(stance: 1)
            .To(6, Squash(.14f) + Head(6) + Arms(-10, -8))
            .To(2, Hop(.08f) + Squash(-.06f) + Arms(0, 84) + Head(-8), Out)
            .To(2, Hop(.12f) + Arms(0, 20) + Head(-6))
            .To(2, Hop(.17f) + Squash(-.08f) + Arms(0, 88) + Head(-10) + Legs(-10, 10, 8))
            .To(2, Hop(.19f) + Arms(0, 20) + Head(-8) + Legs(10, -10, 8))
            .To(2, Hop(.16f) + Squash(-.08f) + Arms(0, 84) + Head(-10) + Legs(-10, 10, 8))
            .To(4, Squash(.22f) + Arms(0, 30) + Head(10), In)
            .To(12, Rest, Wobble),
        [Habit.Tick] = Movement.Once(stance: 1)
            .To(2, Chest(0, 0, 7) + Head(0, 0, 14), Snap).Hold(8)
            .To(2, Chest(0, 0, -7) + Head(0, 0, -14), Snap).Hold(8)
            .To(2, Chest(0, 0, 7) + Head(0, 0, 14), Snap).Hold(8)
            .To(2, Chest(0, 0, -7) + Head(0, 0, -14), Snap).Hold(8)
            .To(8, Rest, Wobble),
        [Habit.CurlUp] = Movement.Once(stance: 1)
            .To(10, Squash(.30f) + Chest(26) + Head(30) + Arms(46, -30, 60) + Legs(20, 20, 6) + Tools(30))
            .Hold(16)
            .To(5, Squash(.26f) + Chest(20) + Head(4, 20) + Arms(40, -30, 50) + Legs(20, 20, 6) + Tools(30))
            .Hold(8)
            .To(4, Hop(.10f) + Squash(-.12f) + Chest(-8) + Head(-10) + Arms(0, 40), Out)
            .To(12, Rest, Wobble),
        [Habit.Polish] = Movement.Once(stance: 1)
            .To(8, Chest(8) + Head(12, -16) + ArmR(54, -20, 50) + ArmL(64, -34, 40) + Tool(10, -20))
            .To(3, Chest(8) + Head(14, -16, 3) + ArmR(54, -20, 50) + ArmL(76, -34, 20) + Tool(14, -20))
            .To(3, Chest(8) + Head(12, -16, -3) + ArmR(54, -20, 50) + ArmL(58, -34, 54) + Tool(8, -20))
            .To(3, Chest(8) + Head(14, -16, 3) + ArmR(54, -20, 50) + ArmL(76, -34, 20) + Tool(14, -20))
            .To(3, Chest(8) + Head(12, -16, -3) + ArmR(54, -20, 50) + ArmL(58, -34, 54) + Tool(8, -20))
            .To(5, Chest(-4) + Head(-4, -18, 8) + ArmR(60, 20, 40) + ArmL(10, -10, 10) + Tool(0, -10))
            .Hold(10)
            .To(10, Rest),
        [Habit.Count] = Movement.Once(stance: 1)
            .To(7, Head(12, 18) + ArmL(70, -10, 70))
            .To(2, Head(18, 18) + ArmL(78, -10, 60)).To(4, Head(12, 18) + ArmL(70, -10, 74))
            .To(2, Head(18, 16) + ArmL(80, -4, 60)).To(4, Head(12, 16) + ArmL(70, -4, 74))
            .To(2, Head(18, 14) + ArmL(82, 4, 60)).To(4, Head(12, 14) + ArmL(70, 4, 74))
            .To(5, Squash(-.03f) + Head(-12, 0, 12) + ArmL(60, 0, 80))
            .Hold(10)
            .To(10, Rest),
        [Habit.Sniff] = Movement.Once(stance: 1)
            .To(7, Lean(5) + Chest(6) + Head(-16, 20))
            .To(2, Lean(6) + Chest(5) + Head(-22, 20)).To(3, Lean(6) + Chest(6) + Head(-14, 20))
            .To(2, Lean(7) + Chest(5) + Head(-22, 4)).To(3, Lean(7) + Chest(6) + Head(-14, 4))
            .To(2, Lean(7) + Chest(5) + Head(-22, -16)).To(3, Lean(6) + Chest(6) + Head(-14, -16))
            .Hold(6)
            .To(12, Rest),
        [Habit.Sway] = Movement.Once(stance: 1)
            .To(12, Hips(0, 0, 9) + Chest(0, 0, 5) + Head(-4, 0, -14) + Arms(0, 12))
            .To(14, Hips(0, 0, -9) + Chest(0, 0, -5) + Head(-4, 0, 14) + Arms(0, 12))
            .To(14, Hips(0, 0, 9) + Chest(0, 0, 5) + Head(-4, 0, -14) + Arms(0, 12))
            .To(14, Rest),
        [Habit.Peek] = Movement.Once(stance: 1)
            .To(5, Squash(.26f) + Chest(12) + Head(10) + Arms(20, -20, 20), Out)
            .Hold(8)
            .To(6, Squash(.16f) + Hips(0, 0, 10) + Chest(4, 0, 8) + Head(-4, 24, 10), Over)
            .Hold(10)
            .To(4, Squash(.26f) + Chest(12) + Head(10))
            .To(6, Squash(.16f) + Hips(0, 0, -10) + Chest(4, 0, -8) + Head(-4, -24, -10), Over)
            .Hold(10)
            .To(12, Rest, Wobble),
        [Habit.Drip] = Movement.Once(stance: 1)
            .To(6, Squash(.10f) + Chest(12) + Head(14) + Arms(-6, 20))
            .To(2, Squash(.08f) + Hips(0, 10) + Chest(8, 20) + Head(8, -30, 10) + Arms(0, 44))
            .To(2, Squash(.08f) + Hips(0, -10) + Chest(8, -22) + Head(8, 34, -10) + Arms(0, 50))
            .To(2, Squash(.06f) + Hips(0, 10) + Chest(6, 24) + Head(6, -36, 10) + Arms(0, 54))
            .To(2, Squash(.06f) + Hips(0, -10) + Chest(6, -20) + Head(6, 30, -10) + Arms(0, 46))
            .To(2, Squash(.04f) + Hips(0, 6) + Chest(4, 12) + Head(4, -18, 6) + Arms(0, 34))
            .To(14, Rest, Wobble),
        [Habit.FanSelf] = Movement.Once(stance: 1)
            .To(9, Chest(-6) + Head(-10, -8, 6) + ArmR(70, -4, 70) + Tool(-6, -24))
            .To(3, Chest(-6) + Head(-12, -8, 6) + ArmR(74, -4, 70) + Tool(20, -24))
            .To(3, Chest(-6) + Head(-10, -8, 8) + ArmR(70, -4, 70) + Tool(-10, -24))
            .To(3, Chest(-6) + Head(-12, -8, 6) + ArmR(74, -4, 70) + Tool(20, -24))
            .To(3, Chest(-6) + Head(-10, -8, 8) + ArmR(70, -4, 70) + Tool(-10, -24))
            .To(3, Chest(-6) + Head(-12, -8, 6) + ArmR(74, -4, 70) + Tool(20, -24))
            .To(12, Rest),
        [Habit.Bow] = Movement.Once(stance: 1)
            .To(7, Squash(-.04f) + Chest(-8) + Head(-6) + ArmL(10, 70) + ArmR(10, 30))
            .To(9, Squash(.08f) + Hips(10) + Chest(30) + Head(18) + ArmL(60, -30, 70) + ArmR(-20, 50) + Legs(-16, 10) + Tool(0, 50))
            .Hold(12)
            .To(7, Squash(-.03f) + Chest(-6) + Head(-8, 0, 6) + Arms(0, 20))
            .To(10, Rest, Wobble),
        [Habit.WindUp] = Movement.Once(stance: 1)
            .To(2, Hips(0, 9) + Chest(0, 6) + Squash(.03f), Snap).Hold(4)
            .To(2, Hips(0, 18) + Chest(0, 12) + Squash(.06f), Snap).Hold(4)
            .To(2, Hips(0, 27) + Chest(0, 18) + Squash(.09f), Snap).Hold(4)
            .To(2, Hips(0, 36) + Chest(0, 24) + Squash(.13f), Snap).Hold(8)
            .To(4, Hop(.12f) + Squash(-.12f) + Hips(0, -24) + Chest(0, -18) + Head(-6) + Arms(0, 50), Out)
            .To(16, Rest, Wobble),
        [Habit.Twirl] = Movement.Once(stance: 1)
            .To(6, Squash(.10f) + Hips(0, -20) + Chest(0, -14) + Arms(-6, 10))
            .To(9, Hop(.07f) + Squash(-.08f) + Hips(0, 150) + Head(-4, 20) + Arms(0, 56) + Legs(10, -10, 6), Out)
            .Hold(8)
            .To(9, Hop(.07f) + Squash(-.08f) + Hips(0, 14) + Head(-4, -20) + Arms(0, 56) + Legs(-10, 10, 6), Out)
            .To(12, Rest, Wobble),
    };

    /// <summary>A travelling box with a passenger who looks out.</summary>
    static readonly Movement boxed = Movement.Loop()
        .To(18, Squash(.035f))
        .To(18, Squash(-.02f))
        .To(18, Squash(.035f))
        .To(7, Squash(.02f) + Hips(0, 20), Over)
        .Hold(12)
        .To(8, Squash(.02f) + Hips(0, -20), Over)
        .Hold(14)
        .To(6, Squash(.14f))
        .To(4, Hop(.16f) + Squash(-.12f) + Hips(0, 0, 5), Out)
        .To(4, Squash(.18f) + Hips(0, 0, -2), In)
        .To(14, Rest, Wobble);

    /// <summary>Poses before, during and after a strike.</summary>
    static readonly Dictionary<Blow, (Pose Before, Pose Strike, Pose After)> blows = new()
    {
        [Blow.Swing] = (Hop(.46f, -.42f) + Lean(-34) + Arms(150, -6) + Legs(-20, -36) + Feet(-30, -30),
            Hop(.16f, .60f) + Lean(-24) + Arms(156, -6) + Legs(96, 78, 8) + Squash(-.10f),
            Hop(.52f, .78f) + Lean(26) + Arms(150, -6) + Legs(60, 84, 8)),
        [Blow.FoldOut] = (Squash(.46f) + Chest(30) + Head(32) + Arms(50, -34, 70) + Legs(40, 40, 4) + Tools(40),
            Hop(.34f, .42f) + Squash(-.30f) + Chest(-12) + Head(-14) + Arms(30, 104) + Legs(-20, 26, 34) + Tools(20, 40),
            Hop(0, .36f) + Squash(.24f) + Chest(8) + Head(10) + Arms(10, 60) + Legs(8, -8, 20)),
        [Blow.Ram] = (Hop(.05f, -.32f) + Lean(-14) + Squash(.14f) + Hips(0, 0, 9) + Head(14) + Arms(-30, 24) + Legs(-26, 30),
            Hop(.05f, .84f) + Lean(38) + Squash(-.10f) + Head(26) + Arms(-64, 30) + Legs(40, -54),
            Hop(.10f, .50f) + Lean(-10) + Squash(.16f) + Head(-14, 0, 8) + Arms(0, 50)),
        [Blow.Deal] = (Squash(.08f) + Chest(4, 46) + Head(0, -42) + ArmR(56, -40, 92) + ArmL(40, -10, 60) + Tool(40, -40),
            Hop(0, .26f) + Lean(8) + Chest(0, -34) + Head(0, 30) + ArmR(92, 34) + ArmL(-30, 30) + Tool(84, 40) + Legs(24, -20),
            Hop(0, .20f) + Chest(0, -38) + Head(-6, 34) + ArmR(80, 60) + ArmL(-20, 30) + Tool(60, 60)),
        [Blow.Stamp] = (Hop(.26f) + Squash(-.12f) + Lean(-10) + Chest(-10) + Legs(104, -6, 6) + Arms(20, 66) + Head(8),
            Hop(0, .30f) + Squash(.36f) + Lean(10) + Chest(16) + Head(-8) + Legs(12, -16, 18) + Arms(30, 10) + Tools(50),
            Hop(.08f, .26f) + Squash(-.08f) + Arms(0, 40)),
        [Blow.Glide] = (Hop(0, -.34f) + Lean(-16) + Squash(.18f) + Legs(40, -34) + Arms(50, 20) + Chest(0, 24) + Head(0, -20),
            Hop(.04f, .92f) + Lean(22) + Legs(28, -70) + Arms(-30, 76) + Head(-12) + Chest(0, -14),
            Hop(0, 1.10f) + Lean(-22) + Squash(.10f) + Legs(30, 20, 12) + Arms(20, 90)),
        [Blow.Door] = (Hips(0, -74) + Squash(.05f) + Arms(4, -20) + Head(0, 50),
            Hop(0, .40f) + Hips(0, 62) + Lean(6) + ArmR(40, 84) + ArmL(-10, 20) + Head(0, -44) + Tool(40, 50),
            Hop(0, .34f) + Hips(0, 46) + ArmR(20, 60) + Head(0, -30)),
        [Blow.Toll] = (Lean(-34) + Hop(0, -.16f) + Arms(-20, 20) + Legs(20, 20) + Head(10),
            Lean(36) + Hop(0, .46f) + Squash(-.08f) + Arms(40, 30) + Head(-16) + Legs(-20, -20),
            Lean(-22) + Hop(0, .30f) + Arms(-10, 26) + Head(8)),
        [Blow.Stitch] = (Lean(-10) + Squash(.10f) + Chest(0, 38) + Head(6, -34) + ArmR(-34, 4, 118) + ArmL(70, -10, 20) + Tool(86),
            Lean(24) + Hop(.06f, .58f) + Squash(-.14f) + Chest(4, -26) + Head(-2, 24) + ArmR(94, 6) + ArmL(-60, 40) + Legs(56, -54) + Tool(72),
            Lean(4) + Hop(.06f, .30f) + ArmR(120, 30) + ArmL(0, 20) + Tool(10) + Head(-14)),
        [Blow.Pour] = (Lean(-14) + Squash(-.10f) + Chest(-14) + Head(-10) + Arms(158, -24, 20) + Tools(-20),
            Lean(20) + Hop(0, .36f) + Chest(16) + Head(4) + Arms(86, -24) + Tools(126) + Legs(30, -24),
            Lean(16) + Hop(0, .34f) + Chest(14) + Arms(80, -20, 14) + Tools(140)),
        [Blow.Stumble] = (Hop(.12f, -.10f) + Lean(-14) + Arms(20, 100) + Legs(40, -20, 10) + Head(-10),
            Hop(0, .62f) + Lean(66) + Squash(.08f) + Arms(130, 40) + Legs(-20, 10, 16) + Head(-30),
            Hop(0, .50f) + Lean(40) + Squash(.20f) + Arms(60, 30) + Head(20, 0, 10)),
        [Blow.Peck] = (Hop(.22f, -.10f) + Lean(-16) + Squash(-.10f) + Arms(0, 116) + Head(-26),
            Hop(.04f, .58f) + Lean(40) + Arms(-40, 40) + Head(24) + Legs(20, -30) + Tools(60),
            Hop(.12f, .36f) + Lean(-4) + Arms(0, 84) + Head(-18)),
    };

    /// <summary>When the three attacks touch, the same for all figures, as skills rely on it.</summary>
    static readonly (string Clip, float Touch)[] touches = [("attack1", 14), ("attack2", 23), ("attack3", 9)];

    /// <summary>
    /// Makes one attack clip for a figure with a blow of its own. For calls it once for each row of
    /// touches with the same blow, so the three attacks of such a figure share their poses and
    /// differ only in the time before the touch. What comes after is fixed at 5 + 7 + 12 = 24
    /// beats, so touches of 14, 23 and 9 give clips of 38, 47 and 33 beats. The parameters hide the
    /// static poses blow and touch within this method, which is why the Aside and Level of the
    /// strike are spelled out below.
    /// </summary>
    static Movement Struck(Blow blow, float touch)
    {
        // Blow.Usual has no row in blows, and the lookup throws KeyNotFoundException for a blow
        // without one. For keeps Usual away from here by taking the attacks from the common table
        // instead, so a new Blow needs its row before any Manner uses it. The rows hold only the
        // body's own pose; the Aside and Level of the strike are added afterwards, to the middle
        // pose alone, and need not be repeated in each row.
        var (before, strike, after) = blows[blow];
        // The three stretches before the impact add up to touch: .55 of it to draw back, .45 of it
        // less 3 to wait, and 3 to strike. For a touch of 14 that is 7.7 + 3.3 + 3, for 23 it is
        // 12.65 + 7.35 + 3, and for 9 it is 4.95 + 1.05 + 3. The 3 taken from the Hold is the
        // length of the strike step, so the two must change together or the blow misses its beat.
        // Below a touch of about 6.7 the Hold would turn negative. The stance of .2 is the one the
        // common attacks use.
        return Movement.Once(stance: .2f).To(touch * .55f, before, Out).Hold(touch * .45f - 3)
            .To(3, strike + Moves.Aside(.6f) + Level(.5f), Snap).Hold(5)
            .To(7, after, Out).To(12, Rest, Wobble);
    }

    /// <summary>The clips of a figure. In the idle clip every third breath is followed by the figure's own habit.</summary>
    public static IEnumerable<KeyValuePair<string, Movement>> For(Manner manner) =>
    [
        .. manner.Blow == Blow.Usual ? all : all.Where(clip => !clip.Key.StartsWith("attack"))
            .Concat(touches.Select(attack => KeyValuePair.Create(attack.Clip, Struck(manner.Blow, attack.Touch)))),
        new("idle", Movement.Loop(stance: 1).Then(breath, 3).Then(habits[manner.Habit])),
        new("idle2", manner.Folds ? boxed : habits[manner.Habit]),
    ];
}
