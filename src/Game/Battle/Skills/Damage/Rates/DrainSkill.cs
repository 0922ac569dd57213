namespace Vantoria.Game.Battle.Skills.Damage.Rates;

/// <summary>
/// What a blow takes runs home: a skill that begins at the struck unit and has the attacker as its target. What is drained is told by the
/// elements of that skill.
/// </summary>
static class DrainSkill
{
    public static void Start(string skill, QorBattleController2? unit, QorBattleController2? assailant)
    {
        if (skill != "" && unit != null && assailant != null && assailant.mySkillManager.Alive() is { } manager)
        {
            manager.ExecParallelAssetPoolSkill(unit.Transform.Position, Quaternion.Identity, assailant.GetID(), assailant.GetID(), skill,
                assailant.GetatkPowerUp(), AttributeType.None, critical: 0, Chance.Sure, assailant.GetID());
        }
    }
}
