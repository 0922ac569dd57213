namespace Vantoria.Game.Battle.Skills.Targets.Search;

/// <summary>Later blows of the skill have the strength that the owner has by now, not when the skill began.</summary>
public class QorSkillSetParameterElement : QorSkillBaseElement2
{
    public bool m_AtkBattleControllerToSkill;

    public override void RunElement()
    {
        if (IsLive && m_AtkBattleControllerToSkill && parentBattleController.Alive() is { } owner && parentSkill.Alive() is { } skill)
        {
            skill.SetSkillAtkPower(owner.GetAtkPower(), skill.atkAttributeType, skill.atkTarget, skill.atkWeak, skill.atkWeakRitu,
                skill.atkCriticalPower, skill.atkHitRitu);
        }
    }
}
