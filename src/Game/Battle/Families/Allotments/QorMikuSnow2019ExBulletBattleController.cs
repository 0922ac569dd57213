namespace Vantoria.Game.Battle.Families.Allotments;

/// <summary>A shot that has tricks on its way, each once.</summary>
public class QorMikuSnow2019ExBulletBattleController : QorExBulletBattleController
{
    /// <summary>In the order of the way. What is left when the shot ends comes then.</summary>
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
        if (getTargetLockPosition(out var target))
            lengthToTarget = Vector3.Distance(spawnPosition, target);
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
