/*
 * After the inherited cancel and its helper skills, starts m_RunSkill in parallel with the attack
 * values of the skill that was just ended.
 */
namespace Vantoria.Game.Battle.Skills.Moves.Forces;

/// <summary>Starts another skill in place of the cancelled one, as strong as that was.</summary>
public class QorSkillCancelElement3 : QorSkillCancelElement
{
    public string m_RunSkill = "";

    /// <summary>
    /// An owner that is null counts as having left; the base alone would answer false for it.
    /// </summary>
    protected override bool HasOwnerLeft => parentBattleController == null || base.HasOwnerLeft;

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.Add(m_RunSkill);
    }

    protected override void CancelSkill()
    {
        base.CancelSkill();
        // An owner that no longer runs gets no new skill.
        if (m_RunSkill == "" || parentSkillManagerScr.Alive() is not { } manager || parentBattleController.Alive()?.IsRunning() != true)
            return;
        var skill = parentSkill!;
        manager.ExecParallelAssetPoolSkill(Transform.Position, Transform.Rotation, GetTopOwnerID(), manager.uniqueID, m_RunSkill,
            skill.atkPower, skill.atkAttributeType, skill.atkCriticalPower, skill.atkHitRitu, 0);
    }
}
