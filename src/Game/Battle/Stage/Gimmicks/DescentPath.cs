using Vantoria.Engine.Physics;

namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>
/// The area below a solid gimmick that comes down: companions there are rolled out of it, so that they aren't pressed into the ground.
/// </summary>
/// <param name="rollSpeed">Units a second: from its middle to its edge before it arrives.</param>
[Passing]
sealed class DescentPath(QorBattleController2 gimmick, float rollSpeed)
{
    float? lowest;

    /// <summary>Called after each step of the way.</summary>
    public void Clear()
    {
        if (Measure() is not { } solid)
            return;
        var sinks = solid.Min.Y < lowest - 0.001f;
        lowest = solid.Min.Y;
        if (!sinks || QorBattleManager.Instance.Alive() is not { } battle)
            return;
        foreach (var unit in battle.playerUnits)
        {
            if (unit != null && unit.nowMode != CharaMode.Shot)
                RollOut(unit, solid);
        }
    }

    void RollOut(QorBattleController2 unit, Bounds solid)
    {
        if (unit.GetAvatar() is not { } avatar)
            return;
        avatar.GetTargetPointAndRadius(out var middle, out var radius);
        var away = middle.Z - solid.Center.Z;
        var left = solid.Extents.Z + radius - MathF.Abs(away);
        if (left > 0 && middle.Y < solid.Center.Y)
            unit.Transform.Position += new Vector3(0, 0, MathF.CopySign(Math.Min(rollSpeed * Time.Frame, left), away));
    }

    Bounds? Measure()
    {
        Bounds? all = null;
        foreach (var collider in gimmick.GetAvatar()?.myColliders ?? [])
        {
            if (collider == null || collider.IsTrigger || !collider.Enabled)
                continue;
            var grown = all ?? collider.Bounds;
            grown.Include(collider.Bounds);
            all = grown;
        }
        return all;
    }
}
