/*
 * Sums small poses from Moves into six fixed rest positions, each built once, when the static
 * fields are initialised; a way that no term sets stays at zero.
 */
using static Vantoria.Content.Motion.Moves;

namespace Vantoria.Content.Motion;

/// <summary>Positions of the hands at rest, by trade.</summary>
internal static class Stances
{
    /// <summary>
    /// Terms that touch the same way add up; the later one does not win.
    /// </summary>
    public static readonly Pose AtEase = ArmR(10, -18, 12) + ArmL(0, -22, 8) + Tool(-8, 8) + Head(0, 0, 3);
    public static readonly Pose Proud = ArmR(30, 24, 20, 30) + ArmL(-6, 4, 0, -95) + Tool(0, 6) + Chest(-5) + Head(-5, 0, -5) + Legs(0, 0, 5);
    public static readonly Pose Shouldered = ArmR(50, -24, 95) + ArmL(-8, -26, 6) + Tool(-38, -4) + Hips(0, 0, 3) + Head(0, 0, -6);
    public static readonly Pose Leaning = ArmR(44, 0, 24) + ArmL(-10, -20, 10) + Tool(4, -10) + Hips(0, 0, -5) + Chest(4, 0, -3) + Head(-3, 0, 9);
    public static readonly Pose Ready = ArmR(38, -6, 50) + ArmL(30, -4, 60) + Tools(24, 6) + Chest(9) + Head(-8) + Legs(9, -9, 4);
    public static readonly Pose Spread = Arms(6, 6, 0, 12) + Tools(-4, 20) + Head(-3, 0, 5);
}
