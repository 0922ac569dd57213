namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Shields around a unit, each of which takes one blow; the ring shows how many are left.</summary>
public class ShieldStack : ThingRing
{
    /// <summary>Shown while one stands, when a blow falls one, and when it falls the last.</summary>
    public string buffIdleSkillName = "", buffDamageSkillName = "", buffDamageBreakSkillName = "";

    /// <summary>Shown when a bad effect does not reach the unit, and the second attack that shields give.</summary>
    public string buffInvalidSkillName = "", buffAttackSkillName = "";

    protected override int Count => Left(Unit);

    /// <summary>Restores lost shields up to the given number; a larger number is kept.</summary>
    public void Restore(QorBattleController2 unit, int most, int level)
    {
        // The maximum counts only when shields are added to existing ones.
        if (Left(unit) == 0 && most > 0)
            Add(unit, 1, level);
        if (Left(unit) < most)
            Add(unit, most - Left(unit), level);
    }

    static int Left(QorBattleController2 unit) => unit.GetBuff(BuffType.BehemothShield)?.repeatCount ?? 0;

    void Add(QorBattleController2 unit, int count, int level) => unit.SetSkillBuff(BuffType.BehemothShield,
        QorBuff2.RestTurnTypes.Default, count, 0, level,
        buffIdleSkillName, buffInvalidSkillName, buffDamageBreakSkillName, buffDamageSkillName, buffAttackSkillName, "", 0,
        AttributeType.None, NewAttributeType.None);
}
