namespace Vantoria.Game.Battle.Skills;

/// <summary>Goes on while time is stopped for all others.</summary>
public class QorSkill2Zedare : QorSkill2
{
    protected internal override bool checkParentHitStop() => GetSkillManager()?.IsSceneHitStop() == true;
}
