namespace Vantoria.Game.Battle.Skills.Status;

/// <summary>Heals the unit on which its skill runs.</summary>
public class QorSkillRecoveryElement2 : QorSkillBaseElement2
{
    public RecoveryBase recoveryBase;
    public RecoveryRituMode recoveryRituMode;

    /// <summary>Effect with the rate.</summary>
    public BuffType recoveryRituBuffType;

    /// <summary>Share of the reference value, or an amount.</summary>
    public float recoveryRitu = 1;

    /// <summary>Fails when a party member forbids healing.</summary>
    public bool demeritSatanFlag;

    public DemeritSatanLimitUnitTypes demeritSatanLimitUnitType;

    public enum RecoveryBase
    {
        TargetMaxHp = 0,
        OwnerAttackPower = 1,
        Add = 2,

        /// <summary>Up to so many hit points.</summary>
        Constant = 3,
    }

    public enum RecoveryRituMode
    {
        Percent = 0,
        BuffValue = 1,
    }

    /// <summary>Units whose healing can fail because of a party member's demerit.</summary>
    public enum DemeritSatanLimitUnitTypes
    {
        None = 0,
        OnlyPlayer = 1,
    }

    public override void RunElement()
    {
        if (onceFlag || recoveryFlag || parentSkillManagerScr.Alive()?.myBattleController.Alive() is not { } unit || !IsRunRecovery(unit))
            return;

        var critical = new QorCriticalData(parentSkill!.atkCriticalPower, QorCriticalData.Type.Critical, isPenetration: false);
        var amount = IsSuccessRecovery(unit) ? Math.Max(GetAmount(unit), 0) : 0;
        OnBeforeRecovery(unit);
        // A failed heal counts as one of nothing.
        unit.HpRecoveryValue(parentSkill.ownerID, amount, Transform.Position, critical);
        OnAfterRecovery(unit);
    }

    bool IsSuccessRecovery(QorBattleController2? battleController)
    {
        if (battleController == null || QorBattleManager.Instance.Alive() is not { } battle)
            return true;
        if (battleController.GetBuff(BuffType.NotRecoveryHp) != null)
            return false;
        var isHindered = demeritSatanFlag
            && (demeritSatanLimitUnitType == DemeritSatanLimitUnitTypes.None || battleController.myUnitType == UnitType.Player);
        return !isHindered || !(battle.IsExistInPartySatanOrPuchiHerme() || battleController.IsFailureDemeritSatanRecovery());
    }

    protected virtual bool IsRunRecovery(QorBattleController2 battleController) => true;

    protected virtual void OnBeforeRecovery(QorBattleController2 battleController) { }

    protected virtual void OnAfterRecovery(QorBattleController2 battleController) { }

    float GetAmount(QorBattleController2 unit)
    {
        var rate = recoveryRitu;
        if (recoveryRituMode == RecoveryRituMode.BuffValue)
            rate *= unit.GetBuffValue(recoveryRituBuffType, out var value) ? value : 0;
        return recoveryBase switch
        {
            // Healing by a share of the most hit points gives at least 1.
            RecoveryBase.TargetMaxHp => Math.Max(unit.GetMaxHp() * rate, 1),
            RecoveryBase.OwnerAttackPower => Math.Max(parentSkill!.atkPower * rate, 1),
            RecoveryBase.Add => rate,
            RecoveryBase.Constant => rate - unit.hpPower,
            _ => 0,
        };
    }
}
