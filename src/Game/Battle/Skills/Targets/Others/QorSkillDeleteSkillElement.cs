namespace Vantoria.Game.Battle.Skills.Targets.Others;

/// <summary>Ends skills and effects by their names, wherever they are in the battle.</summary>
public class QorSkillDeleteSkillElement : QorSkillBaseElement2
{
    /// <summary>Deletes the skill at once, without fading.</summary>
    public bool m_IsInstant;
    public List<string> m_DeleteSkillNames = [];

    public override void RunElement() => QorSkillPoolManager.Instance.Alive()?.RemoveSkillsByName(m_DeleteSkillNames, m_IsInstant);
}
