namespace Vantoria.Game.Battle.Skills.Figures;

/// <summary>Has no runs left once the skill is over.</summary>
public class QorSkillAvatarBodyOffsetElement2 : QorSkillAvatarBodyOffsetElement
{
    public override void EndElement()
    {
        runCount = 0;
        base.EndElement();
    }
}
