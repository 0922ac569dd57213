using PoisonType = Vantoria.Game.Battle.Units.Effects.QorBattlePoisonTable.PoisonType;

namespace Vantoria.Game.Battle.Skills.Status.Ailments;

/// <summary>
/// Poisons a unit: at the end of each turn it loses a share of its full hit points, and can die of it. Tables define how much poison a hit
/// brings, and its damage to each kind of unit.
/// </summary>
public class QorSkillPoisonBuffElement2 : LastingDamageElement
{
    /// <summary>Strength is told in ten thousandths.</summary>
    const float Share = 0.0001f;

    public PoisonType poisonType;
    public float atkPowerRate = 1;

    /// <summary>None for types that this element doesn't know.</summary>
    protected internal virtual BuffType Effect => poisonType switch
    {
        PoisonType.NormalPoison => BuffType.Poison,
        PoisonType.DeadlyPoison => BuffType.DeadlyPoison,
        _ => BuffType.None,
    };

    protected virtual bool ShowsCritical => true;

    protected override void Give(QorBattleController2 unit, QorBattleController2? attacker)
    {
        var (type, table) = (Effect, QorBattleManager.Instance.poisonTable);
        if (type == BuffType.None || !unit.CheckAddBuff(type) || table.GetPoisonValueFromLevel(1, unit.poisonResistNo, poisonType) == 0)
            return;

        var added = AddedBy(PowerAgainst(unit, type), table) + MoreBy(attacker);
        if (type == BuffType.Poison && unit.GetBuff(BuffType.DeadlyPoison) != null)
        {
            type = BuffType.DeadlyPoison;
        }
        else if (type == BuffType.DeadlyPoison && unit.GetBuff(BuffType.Poison) is { } weaker)
        {
            added += weaker.repeatCount;
            unit.DeleteSkillBuff(BuffType.Poison, true);
        }
        var level = table.GetPoisonLevel(added + (unit.GetBuff(type)?.repeatCount ?? 0));
        var strength = table.GetPoisonValueFromLevel(level, unit.poisonResistNo, type switch
        {
            BuffType.DeadlyPoison => PoisonType.DeadlyPoison,
            BuffType.HighDeadlyPoison => PoisonType.HighDeadlyPoison,
            _ => PoisonType.NormalPoison,
        });
        Give(unit, attacker, type, added, strength * Share, level);
    }

    protected virtual int AddedBy(float power, QorBattlePoisonTable table) => table.GetPoisonAdd((int)power, poisonType);

    /// <summary>Additional poison from the attacker's copies.</summary>
    protected virtual int MoreBy(QorBattleController2? attacker) => 0;

    float PowerAgainst(QorBattleController2 unit, BuffType type)
    {
        var power = parentSkill!.atkPower * atkPowerRate;
        if (!unit.CheckCritical(parentSkill.atkCriticalPower, out var rate))
            return power;
        power *= rate;
        if (ShowsCritical)
            QorBattleManager.Instance.NotifySkillBuff(unit, type, 1, power, unit.GetTargetPoint(), true);
        return power;
    }
}
