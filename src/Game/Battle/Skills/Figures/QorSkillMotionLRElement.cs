namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Has another clip for an owner that faces left.</summary>
public class QorSkillMotionLRElement : QorSkillMotionElement2
{
    public string leftPlayAnimationName = "";

    protected override string ClipName =>
        parentSkill.Alive() is { } skill && skill.Transform.Forward.Z < 0 ? leftPlayAnimationName : playAnimationName;
}
