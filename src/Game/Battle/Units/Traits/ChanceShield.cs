namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Now and then it holds: then a blow costs one hit point, and nothing more is seen of it.</summary>
public class ChanceShield : UnitPart
{
    const int Percent = 100;

    /// <summary>Chance by skill level, in percent.</summary>
    public int[] shieldRates = new int[5];

    public string shieldSkillName = "";

    bool isRunShield;

    /// <summary>Asked for each blow, before it is dealt.</summary>
    internal bool Holds(QorPlayerBattleController2 unit, float alldamage, BuffType blockBuffType, bool allowReflect,
        QorBattleController2? assailant) =>
            isRunShield = alldamage != 0 && blockBuffType != BuffType.BehemothShield && !unit.IsEnabledSweetsShield() && allowReflect
                && assailant != null && assailant != unit && IsLucky(unit.GetSkillLevel());

    /// <summary>Shows the shield instead of the usual reaction to a hit. False when the shield didn't absorb it.</summary>
    internal bool Shows(QorPlayerBattleController2 unit)
    {
        if (!isRunShield)
            return false;
        isRunShield = false;
        unit.goSkill(shieldSkillName, false, false);
        return true;
    }

    bool IsLucky(int level) => QorBattleManager.Instance.Alive()?.battleState == QorBattleManager.BattleState.PreView
        || Rand.Range(0, Percent) < shieldRates[Math.Clamp(level - 1, 0, shieldRates.Length - 1)];
}
