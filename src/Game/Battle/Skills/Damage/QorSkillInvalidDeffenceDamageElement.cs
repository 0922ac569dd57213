/*
 * With InvalidDeffenct set, marks the critical data of each blow as penetrating and passes it
 * through DamageRules.GoThroughDefence.
 */
namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Can go through defence with every blow.</summary>
public class QorSkillInvalidDeffenceDamageElement : QorSkillBuffTypeDamageElement
{
    public bool InvalidDeffenct;

    protected override QorCriticalData CreateCriticalData(int rate, QorCriticalData.Type cType, bool isPenetration)
    {
        // The switch only adds penetration; a blow that has it already keeps it.
        var critical = base.CreateCriticalData(rate, cType, InvalidDeffenct || isPenetration);
        return InvalidDeffenct ? DamageRules.GoThroughDefence(critical) : critical;
    }
}
