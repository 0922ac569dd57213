using static Vantoria.Content.Motion.Eases;
using static Vantoria.Content.Motion.Moves;

namespace Vantoria.Content.Motion;

/// <summary>The clips of the Hush, from moth to boss: bags of something soft that would rather not be moved.</summary>
internal static class CreatureClips
{
    static readonly Dictionary<string, Movement> all = new()
    {
        // Sulks: a slow sigh, a short look to the side.
        ["idle"] = Movement.Loop()
            .To(24, Squash(-.045f) + Head(-3, 0, 3) + Arms(0, 7) + Wings(16))
            .To(26, Squash(.060f) + Head(5, -6, -2) + Arms(4, -5) + Wings(-14))
            .To(20, Squash(-.030f) + Head(-2, -14, -4) + Arms(0, 5) + Wings(14))
            .To(26, Squash(.050f) + Head(4, 0, 2) + Arms(4, -5) + Wings(-14)),

        // Heaves itself up, falls forward.
        ["step"] = Movement.Loop()
            .To(7, Squash(.20f) + Lean(-5) + Head(8) + Arms(-14, 6) + Wings(40))
            .To(5, Hop(.30f) + Squash(-.16f) + Lean(9) + Hips(0, 0, 7) + Head(-6) + Arms(20, 20) + Wings(-44) + Feet(-30, -30), Out)
            .To(4, Squash(.24f) + Lean(4) + Head(12) + Arms(16, -4) + Wings(20), In)
            .To(6, Squash(-.04f) + Head(-2) + Wings(0), Out)
            .AndMirrored(),

        // A punched cushion: in at once, out slowly, and it shudders.
        ["hurt"] = Movement.Once()
            .To(2, Lean(-16) + Hop(0, -.16f) + Squash(.30f) + Head(20) + Arms(50, 20) + Wings(50), Snap)
            .To(4, Lean(-22) + Hop(.18f, -.30f) + Squash(-.18f) + Head(-18, 0, 8) + Arms(30, 60) + Wings(-40), Out)
            .To(3, Lean(-6) + Hop(0, -.28f) + Squash(.20f) + Head(10, 0, -6) + Arms(10, 10) + Wings(20), In)
            .To(14, Rest, Wobble),

        // The sound gets out: shivers, swells, rings, and there is less of it than before.
        ["burst"] = Movement.Once()
            .To(5, Squash(.16f) + Head(12) + Arms(20, -20))
            .To(2, Squash(.12f) + Hips(0, 0, 7) + Head(8, 0, -8))
            .To(2, Squash(.10f) + Hips(0, 0, -7) + Head(8, 0, 8))
            .To(2, Squash(.06f) + Hips(0, 0, 8) + Head(4, 0, -8))
            .To(2, Squash(.02f) + Hips(0, 0, -8) + Head(0, 0, 8))
            .To(3, Hop(.34f) + Squash(-.34f) + Head(-30) + Arms(0, 110) + Wings(70), Snap)
            .To(5, Hop(.40f) + Squash(-.22f) + Head(-26, 0, 8) + Arms(0, 120) + Wings(50), Out)
            .To(4, Squash(.40f) + Head(28) + Arms(20, -10) + Wings(-30), In)
            .To(8, Squash(.26f) + Hips(0, 0, 4) + Head(18, 0, 8) + Arms(10, -20), Wobble)
            .Hold(20)
            .To(14, Rest),

        // Flat on its belly, and the blanket goes up and down.
        ["sleep"] = Movement.Loop()
            .To(30, Squash(.34f) + Lean(6) + Head(16, 0, 8) + Arms(10, -20) + Wings(-24))
            .To(34, Squash(.20f) + Lean(4) + Head(12, 0, 6) + Arms(8, -14) + Wings(-18)),

        // Longer and longer, without looking at the target.
        ["yawn"] = Movement.Once()
            .To(12, Squash(.16f) + Head(14) + Arms(0, -10))
            .To(16, Squash(-.20f) + Lean(-10) + Head(-26, 0, 6) + Arms(-10, 80) + Wings(50), Out)
            .Hold(12)
            .To(12, Squash(.14f) + Head(10, 0, -4) + Arms(6, -8))
            .To(10, Rest),

        // Aside before it lands, and innocent afterwards.
        ["hop"] = Movement.Once()
            .To(2, Squash(.22f) + Arms(10, -10), Snap)
            .To(5, Hop(.62f, -.24f) + Squash(-.20f) + Hips(0, 0, 14) + Arms(0, 60) + Wings(60), Out)
            .To(4, Squash(.26f) + Head(8) + Wings(-20), In)
            .To(8, Rest, Wobble),

        // Empty cloth: up once more, and down in folds.
        ["dead"] = Movement.Once().Stay()
            .To(2, Lean(-20) + Squash(.24f) + Head(24) + Arms(50, 20) + Wings(60), Snap)
            .To(7, Lean(-36) + Hop(.74f, -.40f) + Squash(-.24f) + Head(-20, 0, 12) + Arms(20, 100) + Wings(-30) + Feet(-50, -50), Out)
            .To(3, Lean(-30) + Hop(.78f, -.48f) + Squash(-.14f) + Hips(0, 40) + Head(-10, 0, 12) + Arms(20, 110) + Wings(40))
            .To(6, Lean(-8) + Hop(0, -.62f) + Squash(.50f) + Hips(0, 60) + Head(20) + Arms(10, 40) + Wings(20), In)
            .To(4, Lean(-4) + Hop(.05f, -.64f) + Squash(.34f) + Hips(0, 60) + Head(10) + Arms(10, 20) + Wings(10), Out)
            .To(10, Hop(0, -.64f) + Squash(.66f) + Hips(0, 60) + Head(26, 0, 10) + Arms(10, -20) + Wings(-24)),
    };

    /// <summary>By kind of strike; the contact comes after 21 or 22 beats.</summary>
    static readonly Dictionary<Strike, Movement> strikes = new()
    {
        // Swells with all it holds back, then throws the whole of itself.
        [Strike.Usual] = Movement.Once()
            .To(8, Lean(-14) + Hop(0, -.20f) + Squash(.22f) + Head(10) + Arms(-30, 30) + Wings(30))
            .To(6, Lean(-20) + Hop(.06f, -.30f) + Squash(-.10f) + Head(-12) + Arms(-50, 70) + Wings(64))
            .Hold(3)
            .To(3, Lean(30) + Hop(.26f, .66f) + Squash(-.20f) + Head(-8) + Arms(80, 20) + Wings(-50) + Feet(-40, -40), Snap)
            .To(2, Lean(18) + Hop(0, .78f) + Squash(.36f) + Head(22) + Arms(96, -10) + Wings(-20), In)
            .Hold(3)
            .To(7, Lean(-4) + Hop(.16f, .30f) + Squash(-.08f) + Arms(20, 10) + Wings(30), Out)
            .To(4, Squash(.14f) + Head(6), In)
            .To(10, Rest, Wobble),

        // The higher it goes, the flatter it comes down.
        [Strike.Hop] = Movement.Once()
            .To(6, Squash(.32f) + Lean(-4) + Head(12) + Arms(-20, -10) + Wings(-24))
            .Hold(3)
            .To(7, Hop(1.1f, .26f) + Squash(-.26f) + Lean(-8) + Head(-8) + Arms(20, 90) + Wings(70) + Feet(-50, -50), Out)
            .To(2, Hop(1.16f, .40f) + Squash(-.10f) + Lean(4) + Head(10) + Arms(30, 110) + Wings(50) + Feet(20, 20))
            .To(3.5f, Hop(0, .62f) + Squash(.52f) + Head(16) + Arms(10, 60) + Wings(-40), In)
            .Hold(5)
            .To(5, Hop(.42f, .26f) + Squash(-.14f) + Arms(0, 30) + Wings(40), Out)
            .To(4, Squash(.20f) + Head(6), In)
            .To(10, Rest, Wobble),

        // Stays in its place and only moves its cheeks.
        [Strike.Spit] = Movement.Once()
            .To(9, Lean(-14) + Squash(-.20f) + Head(-22) + Arms(-10, 50) + Wings(40))
            .To(5, Lean(-22) + Hop(0, -.12f) + Squash(-.30f) + Head(-30) + Arms(-20, 70) + Wings(60), Out)
            .Hold(4)
            .To(3, Lean(26) + Hop(0, .14f) + Squash(.30f) + Head(20) + Arms(-50, 30) + Wings(-50), Snap)
            .Hold(3)
            .To(4, Lean(2) + Squash(-.06f) + Head(-10) + Wings(10))
            .To(2, Lean(17) + Hop(0, .08f) + Squash(.20f) + Head(16) + Arms(-30, 20) + Wings(-30), Snap)
            .Hold(2)
            .To(12, Rest, Wobble),

        // Back for a run-up, over its own head, and home the same way.
        [Strike.Roll] = Movement.Once()
            .To(8, Hop(0, -.40f) + Spin(-34) + Squash(.14f) + Arms(-20, -20) + Wings(-30))
            .Hold(3)
            .To(4.5f, Hop(.03f, .10f) + Spin(90) + Arms(-30, -30) + Wings(-50) + Feet(40, 40), In)
            .To(6, Hop(.06f, .80f) + Spin(352) + Arms(-30, -30) + Wings(-50) + Feet(40, 40), Even)
            .To(2, Hop(0, .86f) + Spin(366) + Squash(.34f) + Arms(30, 40) + Wings(20), Snap)
            .Hold(3)
            .To(12, Hop(0, -.06f) + Spin(-12) + Wings(-30))
            .To(8, Rest, Wobble),

        // Wide open for a moment, then shut with all there is between.
        [Strike.Clap] = Movement.Once()
            .To(9, Lean(-16) + Hop(.10f, -.20f) + Squash(.20f) + Head(-12) + Arms(-60, 100) + Wings(64), Out)
            .Hold(9)
            .To(3, Lean(18) + Hop(.14f, .46f) + Squash(-.30f) + Head(12) + Arms(96, -40) + Wings(-78), Snap)
            .Hold(3)
            .To(4, Lean(4) + Hop(.10f, .30f) + Squash(.10f) + Arms(30, 60) + Wings(40), Out)
            .To(2, Lean(12) + Hop(.06f, .34f) + Squash(-.18f) + Arms(90, -30) + Wings(-60), Snap)
            .Hold(2)
            .To(12, Rest, Wobble),

        // Its sound hits the wall of its body.
        [Strike.Ring] = Movement.Once()
            .To(5, Lean(-16) + Head(8) + Arms(0, 20) + Wings(20))
            .To(6, Lean(18) + Head(-10) + Arms(0, 30) + Wings(-10))
            .To(7, Lean(-32) + Hop(0, -.10f) + Head(14) + Arms(0, 50) + Wings(40))
            .To(3.5f, Lean(38) + Hop(0, .34f) + Squash(-.12f) + Head(-20) + Arms(20, 70) + Wings(-30), In)
            .To(2, Lean(30) + Hop(0, .30f) + Squash(.16f) + Head(16) + Arms(10, 50), Snap)
            .To(6, Lean(-18) + Head(10) + Arms(0, 30) + Wings(20))
            .To(6, Lean(10) + Head(-6) + Arms(0, 16))
            .To(9, Rest, Wobble),

        [Strike.Swing] = Movement.Once().From(Hips(0, -360))
            .To(9, Hips(0, -420) + Lean(-12) + Squash(.16f) + Head(6) + Arms(-30, 20) + Wings(10))
            .Hold(3)
            .To(9.5f, Hips(0, -40) + Lean(14) + Hop(.16f, .56f) + Squash(-.14f) + Arms(20, 110) + Wings(76) + Feet(-20, 20), In)
            .To(4, Hips(0, 46) + Lean(8) + Hop(0, .50f) + Squash(.14f) + Arms(30, 90) + Wings(50), Out)
            .Hold(2)
            .To(13, Rest, Wobble),
    };

    public static IEnumerable<KeyValuePair<string, Movement>> For(Manner manner) => all.Append(new("attack", strikes[manner.Strike]));
}
