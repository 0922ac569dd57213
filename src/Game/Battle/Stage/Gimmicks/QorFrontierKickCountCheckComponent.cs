namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>So many kicks were needed. A skill of the princess counts as one, and the extra wave doesn't.</summary>
public class QorFrontierKickCountCheckComponent : QorFrontierStateCheckComponent
{
    public int kickCount;

    protected override bool CheckState(QorBattleManager battle) => QorDynamicStatusManager.Instance.Alive()?.BattleData is { } record
        && record.GetTotalShotCount(false) + record.PlayerPrincessSkillCount + record.FriendPrincessSkillCount >= kickCount;
}
