namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>
/// Gives its effect to the friend who acts next. When nobody on the field does, that is whoever will be thrown next: all who wait have it until then.
/// </summary>
public class QorSkillPowerStarterBuffElement : QorSkillBuffElement2
{
    protected override bool CanTake(QorBattleController2 unit) =>
        base.CanTake(unit) && unit.myUnitType == UnitType.Player && QorBattleManager.Instance.Alive() is { } battle
        && (FindNext(battle) is { } next ? next == unit : unit.nowMode == CharaMode.RouletteWait);

    static QorBattleController2? FindNext(QorBattleManager battle)
    {
        // After a throw all others act, in the order in which they were thrown; in the turn of one of them, those behind it. After the last one it
        // is the first one's turn again.
        // The one before may still be at it.
        var acting = battle.playerUnits.FindAll(unit => unit != null && unit.Is2ndSkillRunning()).MaxBy(unit => unit.atkOrder);
        return (acting == null ? null : First(acting.atkOrder)).Alive() ?? First(int.MinValue);

        QorBattleController2? First(int after)
        {
            QorBattleController2? next = null;
            foreach (var unit in battle.playerUnits)
            {
                if (unit != null && unit != battle.nowShotPlayer && unit.Check2ndSkillExec() && unit.atkOrder > after
                    && (next == null || unit.atkOrder < next.atkOrder))
                {
                    next = unit;
                }
            }
            return next;
        }
    }
}
