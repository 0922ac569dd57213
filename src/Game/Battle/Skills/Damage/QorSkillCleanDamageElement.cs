/*
 * Looks up the unit's poison value by skill level and resistance, and deals it as a share of its
 * full or current hit points.
 */
namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Takes a share of the hit points that depends on how well the unit resists poison.</summary>
public class QorSkillCleanDamageElement : PercentDamagingElement
{
    /// <summary>
    /// Turns a table value into a share: 500 becomes 0.05, so 5 percent of the chosen hit points.
    /// </summary>
    const float TableShare = 0.0001f;

    public int cleanLevel;
    public CleanPercentDamageType cleanPercentDamageType;

    public enum CleanPercentDamageType
    {
        MaxHP = 0,
        NowHP = 1,
    }

    protected override void AddDamage(QorBattleController2 unit)
    {
        if (onceFlag || QorBattleManager.Instance.Alive() is not { } battle)
            return;
        var share = battle.poisonTable.GetPoisonValueFromLevel(cleanLevel, unit.poisonResistNo, QorBattlePoisonTable.PoisonType.Clean) * TableShare;
        AddPercentDamage(unit, AdjustAttackPowerForTargetUnitFeature(share),
            cleanPercentDamageType == CleanPercentDamageType.NowHP ? PercentDamageType.NowHP : PercentDamageType.MaxHP);
    }
}
