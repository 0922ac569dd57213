namespace Vantoria.Game.Battle.Hud.Aiming;

/// <summary>An arrow at the edge of the screen to the nearest enemy, while the player aims and no enemy is in view.</summary>
/// <remarks>Its node lies at the middle of the screen's lower edge.</remarks>
public class EnemyPointer : Component
{
    /// <summary>Part of the picture's width that an enemy must be inside of to be seen.</summary>
    const float Inside = 0.03f;

    /// <summary>Design units: from the edges, and how far it swings.</summary>
    const float FromEdge = 52, Swing = 7;

    /// <summary>Parts of the height between which it stays: above and below are other signs.</summary>
    const float Lowest = 0.2f, Highest = 0.7f;

    const float Beat = 6;

    /// <summary>Looks to the right.</summary>
    public SceneObject? sign;

    protected override void LateStep()
    {
        if (sign == null)
            return;
        var place = Find();
        if (sign.ActiveSelf != place.HasValue)
            sign.SetActive(place.HasValue);
        if (place is not { } at)
            return;
        var side = MathF.Sign(at.X);
        sign.Transform.LocalPosition = at with { X = at.X + side * Swing * MathF.Sin(Time.RealNow * Beat) };
        sign.Transform.LocalScale = new(side, 1, 1);
    }

    /// <summary>Null when it isn't needed.</summary>
    static Vector3? Find()
    {
        if (QorBattleManager.Instance.Alive() is not { battleState: QorBattleManager.BattleState.Battle } battle
            || battle.nowShotPlayer.Alive() is not { nowMode: CharaMode.Set or CharaMode.Pull }
            || battle.battleCameraScr.Alive()?.nowCamera.Alive() is not { } camera)
            return null;
        Vector3? nearest = null;
        foreach (var unit in battle.enemyUnits)
        {
            if (unit.Alive() is not { } enemy || !enemy.IsRunning())
                continue;
            var seen = camera.WorldToViewport(enemy.GetTargetPoint());
            if (seen.X is > Inside and < 1 - Inside)
                return null;
            if (nearest is not { } best || MathF.Abs(seen.X - 0.5f) < MathF.Abs(best.X - 0.5f))
                nearest = seen;
        }
        if (nearest is not { } away)
            return null;
        var view = new HudView(camera);
        var edge = view.Place(new(away.X > 0.5f ? 1 : 0, Math.Clamp(away.Y, Lowest, Highest), 0));
        return edge with { X = edge.X - MathF.Sign(edge.X) * FromEdge };
    }
}
