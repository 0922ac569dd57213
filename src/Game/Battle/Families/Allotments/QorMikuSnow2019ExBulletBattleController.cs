namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>A shot that has tricks on its way, each once.</summary>
public class QorMikuSnow2019ExBulletBattleController : QorExBulletBattleController
{
    /// <summary>Skills by distance flown, in ascending order. Those not yet played when the shot ends are played then.</summary>
    public List<LengthSkillSetting> m_LengthSkills = [];

    int played;

    float lengthToTarget;

    public override void setStatus(Status newStatus)
    {
        base.setStatus(newStatus);
        if (newStatus == Status.Dead)
            PlayUpTo(1);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (nowStatus != Status.Move || (GetTopBattleController() ?? this).IsInHitStop())
            return;
        // It may have turned to another foe on its way.
        if (getTargetLockPosition(out var target))
            lengthToTarget = nowMoveLength + Vector3.Distance(Transform.Position, target);
        if (lengthToTarget > 0)
            PlayUpTo(nowMoveLength / lengthToTarget);
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(m_LengthSkills.Select(trick => trick.m_SkillName));
    }

    void PlayUpTo(float share)
    {
        while (played < m_LengthSkills.Count && m_LengthSkills[played].m_Rate <= share)
            goSkill(m_LengthSkills[played++].m_SkillName, false, false);
    }

    public class LengthSkillSetting
    {
        /// <summary>Share of the way to the target.</summary>
        public float m_Rate;

        public string m_SkillName = "";
    }
}
