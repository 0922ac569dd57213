namespace Vantoria.Game.Battle.Skills.Damage.Rates;

/// <summary>
/// Shows drained hit points on their way back: a skill that begins at the target of the hit and has the attacker as its own target. The elements of
/// that skill decide what is drained.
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
