/*
 * Starts an event skill on each named unit when QorStage3 sends its camera to the stop that holds
 * this data. Any other skill type, and an empty name, does nothing.
 */
namespace Vantoria.Game.Battle.Stage;

/// <summary>Skills that a stage lets units play between two waves.</summary>
public class QorTriggerSkillData
{
    /// <summary>Names of the units' objects.</summary>
    public List<string> m_TargetObjectNames = [];

    public TargetControllerType m_TargetControllerType;
    public TargetSkillType m_TargetSkillType;
    public bool m_IsTargetSkillMain = true;
    public int m_TargetSkillIndex;

    public enum TargetControllerType
    {
        None = 0,
        BattleController = 1,
    }

    public enum TargetSkillType
    {
        None = 0,
        EventSkill = 1,
    }

    public void TriggerSkill()
    {
        if (m_TargetSkillType != TargetSkillType.EventSkill)
            return;
        foreach (var name in m_TargetObjectNames)
        {
            if (name != "")
                GetBattleController(name)?.GoEventSkill(m_TargetSkillIndex, m_IsTargetSkillMain, false);
        }
    }

    /// <summary>
    /// Gives null when the pool manager is gone or knows no such unit; TriggerSkill then passes
    /// over that name and goes on with the rest.
    /// </summary>
    static QorBattleController2? GetBattleController(string name) =>
        QorSkillPoolManager.Instance.Alive()?.GetSkillManager(name)?.GetBattleController();
}
