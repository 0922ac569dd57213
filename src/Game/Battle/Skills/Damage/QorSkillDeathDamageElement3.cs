namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>Its chance can depend on how well the unit resists being stunned.</summary>
public class QorSkillDeathDamageElement3 : QorSkillDeathDamageElement2
{
    public bool useEnemyTypeRate;
    public bool useNormalDamage = true;

    /// <summary>Percent by the unit's class of resistance; classes beyond are like the last one.</summary>
    public int[] enemyTypeRateTable = new int[9];

    protected override bool DealsNormalDamage => useNormalDamage;

    protected override float GetOdds(QorBattleController2 assailant, QorBattleController2 unit) =>
        checkType == CheckType.Direct && useEnemyTypeRate ? AtLevel(enemyTypeRateTable, unit.stunResistNo, 0) : base.GetOdds(assailant, unit);

    protected override void AddDeathDamage()
    {
        // Scenery that can get up again stays where it is: the show of a death would lie.
        if (Kill(blockBuffs, notifyTarget, callMethodName) && !(nonStopRevival && Choose(skillTarget).Alive()?.myUnitType == UnitType.Gimmick))
            StartSkill(skillTarget, deathDamageSkillName);
    }
}
