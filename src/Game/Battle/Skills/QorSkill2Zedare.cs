namespace Vantoria.Game.Battle.Skills;

/// <summary>Goes on while time is stopped for all others. For whoever builds templates; none uses it so far.</summary>
public class QorSkill2Zedare : QorSkill2
{
    protected internal override bool checkParentHitStop() => GetSkillManager()?.IsSceneHitStop() == true;
}
