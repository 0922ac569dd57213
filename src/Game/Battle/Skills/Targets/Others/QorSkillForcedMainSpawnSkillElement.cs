/*
 * Hands the configured skill name to the owning unit's GoDirectSkill as a main skill; an empty
 * name starts nothing, though GetAssetBundles still adds it to the list.
 */
namespace Vantoria.Game.Battle.Skills.Targets.Others;

/// <summary>Starts a skill as the main one of its unit.</summary>
public class QorSkillForcedMainSpawnSkillElement : QorSkillBaseElement2
{
    public string m_GenerateSkillName = "";

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.Add(m_GenerateSkillName);
    }

    public override void RunElement()
    {
        if (IsLive && m_GenerateSkillName != "")
            parentBattleController.Alive()?.GoDirectSkill(m_GenerateSkillName, true, false);
    }
}
