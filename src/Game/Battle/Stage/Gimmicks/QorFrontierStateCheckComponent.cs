/*
 * Polls a condition each frame during Battle or WinWait and, the first time it holds, changes the
 * achievement and its flag once. Subclasses supply the condition through CheckState.
 */
namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Sets or takes back an achievement once something holds.</summary>
public abstract class QorFrontierStateCheckComponent : QorCharacterComponentBase
{
    public QorFrontierAchieveSetSkillElement.AchieveSetMode setMode;

    /// <summary>Below 0 for none, and below 1.</summary>
    public int achiveFlagIndex = -1, achiveId = -1;

    bool checkEnd;

    protected override void FrameStep()
    {
        base.FrameStep();
        // CheckState comes last, so it is asked only with a live battle in one of these two
        // states, and not again after it has held.
        if (checkEnd || QorBattleManager.Instance.Alive() is not
            { battleState: QorBattleManager.BattleState.Battle or QorBattleManager.BattleState.WinWait } battle || !CheckState(battle))
        {
            return;
        }
        checkEnd = true;
        var adds = setMode == QorFrontierAchieveSetSkillElement.AchieveSetMode.Add;
        if (adds)
            battle.AddFrontierAchieve(achiveId);
        else
            battle.RemoveFrontierAchive(achiveId);
        // The flag becomes true for Add and false for any other mode.
        battle.SetFrontierAchieveFlag(achiveFlagIndex, adds);
    }

    protected abstract bool CheckState(QorBattleManager battle);
}
