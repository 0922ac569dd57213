namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Gives its effect to the player's unit that attacks next, while another one is being shot.</summary>
public class QorSkillPowerStarterBuffElement : QorSkillBuffElement2
{
    protected override bool CanTake(QorBattleController2 unit)
    {
        if (!base.CanTake(unit) || unit.myUnitType != UnitType.Player
            || QorBattleManager.Instance.Alive() is not { } battle || battle.nowShotPlayer.Alive() is not { } shot || shot == unit)
        {
            return false;
        }
        QorBattleController2? next = null;
        foreach (var player in battle.playerUnits)
        {
            if (player != null && !player.nowMode.IsInLine() && (next == null || player.atkOrder <= next.atkOrder))
                next = player;
        }
        return next == unit;
    }
}
