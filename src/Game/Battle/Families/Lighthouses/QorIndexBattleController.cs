namespace Vantoria.Game.Battle.Families.Lighthouses;

/// <summary>Bellow: Can cancel the great spell that ends a battle.</summary>
public partial class QorIndexBattleController : QorPlayerBattleController2
{
    public string m_RightCancelLargeScaleMagicSkillName = "", m_LeftCancelLargeScaleMagicSkillName = "";

    /// <summary>Seconds that the skill lasts; 0 without one.</summary>
    public float GoCancelLargeScaleMagicSkill()
    {
        var skill = CheckRightDirection() ? m_RightCancelLargeScaleMagicSkillName : m_LeftCancelLargeScaleMagicSkillName;
        if (mySkillManager.Alive() is not { } skills || skill == "")
            return 0;
        skills.ExecParallelAssetPoolSkill(skill, out var endTime, out _);
        return endTime;
    }
}
