namespace Vantoria.Game.Battle.Skills;

// One main skill at a time; a new one of at least its priority replaces it.
public partial class QorSkillManager2
{
    internal bool nowSkillFlag;
    internal QorSkill2? nowSkillScr;

    /// <summary>On the manager's clock.</summary>
    internal float nowSkillIntervalTime;

    public bool CheckSkillRun() => nowSkillFlag;

    public bool IsIdol() => !nowSkillFlag;

    public QorSkill2? GetRunningSkill() => nowSkillScr.Alive();

    /// <summary>Too early for the unit's next action.</summary>
    public bool IsSkillInterval() => nowSkillFlag && nowTime < nowSkillIntervalTime;

    /// <summary>Its last blow is still to be seen. A skill that does not say when that is strikes until its end.</summary>
    internal bool IsStriking => nowSkillFlag && (IsSkillInterval() || nowSkillScr.Alive()?.intervalTime is not > 0);

    /// <summary>The unit may act at once.</summary>
    internal void EndInterval() => nowSkillIntervalTime = nowTime;

    /// <summary>Seconds until the unit's next action.</summary>
    internal float IntervalLeft => IsSkillInterval() ? nowSkillIntervalTime - nowTime : 0;

    public void EndSkill()
    {
        if (nowSkillScr == null)
            return;
        nowSkillScr.EndSkill();
        ClearMainSkill();
    }

    /// <summary>Breaks the main skill off.</summary>
    public void ForceEndSkill()
    {
        if (nowSkillScr == null)
            return;
        nowSkillScr.CancelSkill();
        ClearMainSkill();
    }

    /// <summary>Called by a skill at its end.</summary>
    public void ClearSkill(QorSkill2? targetSkill)
    {
        if (nowSkillScr != null && nowSkillScr == targetSkill)
            ClearMainSkill();
    }

    /// <summary>Ends the main skill for this one; false when that is more important.</summary>
    bool GiveWayTo(QorSkill2 next)
    {
        if (nowSkillScr == null)
            return true;
        if (next.priority < nowSkillScr.priority)
            return false;
        ForceEndSkill();
        return true;
    }

    void SetMainSkill(QorSkill2 skill)
    {
        (nowSkillFlag, nowSkillScr) = (true, skill);
        nowSkillIntervalTime = nowTime + Math.Max(skill.intervalTime, 0);
        GetBattleController()?.ResetInvalidSkillSpeedLimit();
    }

    void ClearMainSkill()
    {
        (nowSkillFlag, nowSkillScr) = (false, null);
        nowSkillIntervalTime = 0;
    }
}
