namespace Vantoria.Game.Battle.Skills;

/// <summary>Grows and shrinks with its owner.</summary>
public class QorSkill2UpdateScale : QorSkill2
{
    public bool updateSkillScale;
}
