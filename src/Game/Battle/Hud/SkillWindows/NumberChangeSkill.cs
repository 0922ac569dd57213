namespace Vantoria.Game.Battle.Hud.SkillWindows;

/// <summary>A small effect for each step of a counting number.</summary>
public class NumberChangeSkill
{
    public QorSkillManager2? skillManager;
    public string numberChangeSkillName = "";

    /// <summary>Position of the skill.</summary>
    public Transform? numberChangeSkillNode;

    /// <summary>The skill's effect follows the node.</summary>
    public bool numberChangeSkillTrace = true;
}
