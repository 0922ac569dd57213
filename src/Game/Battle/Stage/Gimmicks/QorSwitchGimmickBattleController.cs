namespace Vantoria.Game.Battle.Stage.Gimmicks;

/// <summary>Has as many states as attacks: which one comes next can be seen.</summary>
public class QorSwitchGimmickBattleController : QorGimmickBattleController2
{
    /// <summary>State at the start, and the skills that show each state.</summary>
    public int startNormalSkillIndex;
    public string[] enterSkillNames = [];

    /// <summary>A broken one shows nothing.</summary>
    public bool noEnterSkillBattleRetire = true;

    public override void ResetData()
    {
        base.ResetData();
        normalSkillIndex = startNormalSkillIndex;
    }

    public override void GoEnterSkill()
    {
        if (!noEnterSkillBattleRetire || IsRunning())
            GoDirectSkill(enterSkillNames.ElementAtOrDefault(normalSkillIndex), true, false);
    }
}
