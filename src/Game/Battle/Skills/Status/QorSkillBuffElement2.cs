namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Gives the unit on which its skill runs a lasting effect. The unit stores its effects and decides how two of a kind combine.</summary>
public class QorSkillBuffElement2 : QorSkillBaseElement2
{
    /// <summary>Damage for each level, in ten thousandths.</summary>
    const float LevelShare = 0.0001f;

    const float Always = 100;

    public BuffType buffType;
    public BuffPowerBase buffPowerBase;

    /// <summary>The power, or its share of a reference value; the meaning depends on the effect.</summary>
    public float buffPower = 1;

    public int buffLevel = 1;

    /// <summary>Skills that the effect starts on the unit.</summary>
    public string buffIdleSkillName = "", buffInvalidSkillName = "", buffBreakSkillName = "", buffDamageSkillName = "", buffAttackSkillName = "",
        buffTurnEndSkillName = "";

    public bool noCritical;

    /// <summary>Dead units take it too.</summary>
    public bool runDeadMode;

    /// <summary>Kinds of units that never take it.</summary>
    public List<QorBattleHpGUI.RareType> invalidRareType = [];

    public QorBuff2.RestTurnTypes restTurnType;
    public AttributeType attributeType;
    public NewAttributeType newAttributeType;

    public enum BuffPowerBase
    {
        RealValue = 0,
        OwnerAttackPower = 1,
        DamageValueMultipliedBy10000thOfBuffLevel = 2,
        TargetAttackPower = 3,
    }

    protected QorBattleController2? Unit => parentSkillManagerScr.Alive()?.myBattleController.Alive();

    /// <summary>Companions, scenery and things take no effects.</summary>
    protected internal static bool IsExempt(QorBattleController2 unit) => unit.myUnitType is UnitType.None or UnitType.Princess or UnitType.Gimmick
        or UnitType.Coin or UnitType.Bullet or UnitType.Item or UnitType.Supporter or UnitType.Summon;

    /// <summary>While a companion waits to act by itself, the attacks of the others are void.</summary>
    protected internal static bool IsVoid(QorBattleController2? attacker) =>
        attacker != null && QorBattleManager.Instance.Alive()?.IsInvalidatedDamageByAutoNPC(attacker) == true;

    public override void GetAssetBundles(List<string> list) => list.AddRange(
        [buffIdleSkillName, buffInvalidSkillName, buffBreakSkillName, buffDamageSkillName, buffAttackSkillName, buffTurnEndSkillName]);

    public override void RunElement()
    {
        if (IsLive && buffType != BuffType.None)
            addBuff();
    }

    /// <summary>Adds the effect alone, without damage.</summary>
    protected void addBuff() => addBuff(new QorDamageData(true, 0, 0, NotifyBlockType.None));

    /// <summary>Adds the effect after the damage from which its strength may be calculated.</summary>
    protected void addBuff(QorDamageData damageData)
    {
        var attacker = GetTopOwnerBattleController();
        if (Unit is not { } unit || !CanTake(unit) || IsVoid(attacker) || !unit.CheckAddBuff(buffType)
            || invalidRareType.Contains((QorBattleHpGUI.RareType)unit.rare) || !checkBuffPercent(unit))
        {
            return;
        }

        var power = buffPowerBase switch
        {
            BuffPowerBase.RealValue => buffPower,
            BuffPowerBase.OwnerAttackPower => parentSkill!.atkPower * buffPower,
            BuffPowerBase.DamageValueMultipliedBy10000thOfBuffLevel when damageData.IsSuccessDamage =>
                damageData.DamageValueWithoutAttributeDamage * buffLevel * LevelShare,
            BuffPowerBase.TargetAttackPower => unit.GetAtkPower() * buffPower,
            _ => 0,
        };
        if (!noCritical && unit.CheckCritical(parentSkill!.atkCriticalPower, out var rate))
        {
            power *= rate;
            QorBattleManager.Instance.Alive()?.NotifySkillBuff(unit, buffType, 1, power, unit.GetTargetPoint(), true);
        }
        unit.SetSkillBuff(buffType, restTurnType, 1, power, buffLevel, buffIdleSkillName, buffInvalidSkillName, buffBreakSkillName,
            buffDamageSkillName, buffAttackSkillName, buffTurnEndSkillName, attacker.Alive()?.GetID() ?? 0, attributeType, newAttributeType);
    }

    protected virtual bool CanTake(QorBattleController2 unit) => unit.IsRunning() || (runDeadMode && unit.nowMode == CharaMode.Dead);

    /// <summary>True when the effect is applied.</summary>
    protected virtual bool checkBuffPercent(QorBattleController2? injuredBattleController) => checkBuffPercent(injuredBattleController, Always);

    protected bool checkBuffPercent(QorBattleController2? injuredBattleController, float successRate) =>
        Rand.Range(0, Always) <= successRate - (injuredBattleController.Alive()?.GetResistBuffRate(buffType) ?? 0);
}
