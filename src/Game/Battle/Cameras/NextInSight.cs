namespace Vantoria.Game.Battle.Cameras;

/// <summary>
/// After short kicks many companions rest where the next one is thrown from. They grow faint while it stands there, so that it is seen at once; and so
/// do those who are as large as a house, wherever they rest: foes, things and the way to them are behind them. Sits on the battle's camera.
/// </summary>
public sealed class NextInSight : Component
{
    /// <summary>What is left of the others, and seconds until then.</summary>
    const float Faint = 0.35f, FadeTime = 0.25f;

    /// <summary>Distance along the stage at which two figures no longer cover each other, and the same in height.</summary>
    const float Width = 1.3f, Height = 2.5f;

    // Runs after the modes of this frame.
    protected override void LateStep()
    {
        if (QorBattleManager.Instance.Alive() is not { } battle)
            return;
        var next = battle.nowShotPlayer.Alive();
        if (next != null && !next.nowMode.IsBeforeShot())
            next = null;
        var step = Time.Frame / FadeTime;
        foreach (var unit in battle.playerUnits)
        {
            if (unit.Alive()?.GetAvatar() is { } figure)
                figure.ClearTowards(next != null && IsInTheWay(unit, next) ? Faint : 1, step);
        }
    }

    static bool IsInTheWay(QorBattleController2 unit, QorPlayerBattleController2 next)
    {
        if (unit.nowMode.IsBeforeShot())
            return false;
        if (unit is QorPlayerBattleController2 { powerUpSweets: true })
            return true;
        // Its mark and not its place: it comes running when it has been chosen.
        var (way, size) = (unit.Transform.Position - next.GetShotPosition(), (unit.Transform.LocalScale.Z + next.Transform.LocalScale.Z) / 2);
        return MathF.Abs(way.Z) < Width * size && MathF.Abs(way.Y) < Height * size;
    }
}
