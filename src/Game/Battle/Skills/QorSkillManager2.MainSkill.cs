namespace Vantoria.Game.Battle.Skills;

// One main skill at a time; a new one of at least its priority replaces it.
public partial class QorSkillManager2
{
    internal bool nowSkillFlag;
    internal QorSkill2? nowSkillScr;

    /// <summary>On the manager's clock.</summary>
    internal float nowSkillEndTime, nowSkillIntervalTime;

    public bool CheckSkillRun() => nowSkillFlag;

    public bool IsIdol() => !nowSkillFlag;

    public QorSkill2? GetRunningSkill() => nowSkillScr.Alive();

    /// <summary>Too early for the unit's next action.</summary>
    public bool IsSkillInterval() => nowSkillFlag && nowTime < nowSkillIntervalTime;

    public void EndSkill() => throw new NotImplementedException();

    /// <summary>Breaks the main skill off.</summary>
    public void ForceEndSkill() => throw new NotImplementedException();

    /// <summary>Called by a skill at its end.</summary>
    public void ClearSkill(QorSkill2? targetSkill) => throw new NotImplementedException();
}
