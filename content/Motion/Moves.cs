namespace Vantoria.Content.Motion;

/// <summary>The words of the language. Forward, up and outward are positive; a positive side tips towards the toy's left.</summary>
internal static class Moves
{
    /// <summary>Standing at ease, in the way of this toy.</summary>
    public static readonly Pose Rest = default;

    /// <summary>The whole toy about its feet.</summary>
    public static Pose Lean(float forward) => Pose.Of((Way.Lean, forward));

    /// <summary>The whole toy off its place, in units.</summary>
    public static Pose Hop(float up, float forward = 0) => Pose.Of((Way.Hop, up), (Way.Step, forward));

    /// <summary>Share of its height that it loses; it grows wider by as much. Negative stretches.</summary>
    public static Pose Squash(float flat) => Pose.Of((Way.Squash, flat));

    /// <summary>The whole toy about its middle; 360 is a somersault.</summary>
    public static Pose Spin(float forward) => Pose.Of((Way.Spin, forward));

    /// <summary>1: flat on its back, at the height of its clothes there.</summary>
    public static Pose Lying(float share) => Pose.Of((Way.Lying, share));

    /// <summary>0: turned to the player as usual; 1: pure side view. Blows need some of it, or they go towards the player's nose.</summary>
    public static Pose Aside(float share) => Pose.Of((Way.Aside, share));

    /// <summary>Share of the body's lean that the head does not follow, so that the face stays in sight.</summary>
    public static Pose Level(float share) => Pose.Of((Way.Level, share));

    public static Pose Hips(float bow, float turn = 0, float side = 0) => Pose.Of((Way.HipsBow, bow), (Way.HipsTurn, turn), (Way.HipsSide, side));

    public static Pose Chest(float bow, float turn = 0, float side = 0) => Pose.Of((Way.ChestBow, bow), (Way.ChestTurn, turn),
        (Way.ChestSide, side));

    public static Pose Head(float nod, float turn = 0, float side = 0) => Pose.Of((Way.Nod, nod), (Way.Turn, turn), (Way.Tilt, side));

    /// <summary>First raised sideways, then swung forward; the elbow bends forward, the curl brings the hand up.</summary>
    public static Pose ArmR(float swing, float raise = 0, float elbow = 0, float curl = 0) =>
        Pose.Of((Way.SwingR, swing), (Way.RaiseR, raise), (Way.ElbowR, elbow), (Way.CurlR, curl));

    public static Pose ArmL(float swing, float raise = 0, float elbow = 0, float curl = 0) => ArmR(swing, raise, elbow, curl).Mirrored();

    public static Pose Arms(float swing, float raise = 0, float elbow = 0, float curl = 0) =>
        ArmR(swing, raise, elbow, curl) + ArmL(swing, raise, elbow, curl);

    public static Pose Legs(float right, float left, float spread = 0) =>
        Pose.Of((Way.LegR, right), (Way.LegL, left), (Way.SpreadR, spread), (Way.SpreadL, spread));

    /// <summary>Felt legs stretch by this share of their length.</summary>
    public static Pose LongLegs(float right, float left) => Pose.Of((Way.LongR, right), (Way.LongL, left));

    public static Pose Feet(float right, float left) => Pose.Of((Way.FootR, right), (Way.FootL, left));

    /// <summary>Where the thing in the right hand points, independent of the arm: 0 up, 90 forward.</summary>
    public static Pose Tool(float tip, float outward = 0) => Pose.Of((Way.TipR, tip), (Way.OutR, outward));
    public static Pose Tools(float tip, float outward = 0) => Tool(tip, outward) + Tool(tip, outward).Mirrored();

    public static Pose Wings(float up) => Pose.Of((Way.Wings, up));
}
