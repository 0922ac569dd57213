namespace Vantoria.Game.Battle.Units.Party;

// Effects that absorb whole hits: the shield of sweets, and invincibility.
public partial class QorPlayerBattleController2
{
    /// <summary>Units of this attribute can't take revenge on it.</summary>
    public NewAttributeType fearsNoRevengeOf;

    /// <summary>Sets whether its damage can't be reflected. Where the stage grants that to all units, it stays on.</summary>
    public void SetInvalidReflectDamage(bool enable)
    {
        if (enable)
            AddFeature(UnitFeature.InvalidReflectDamage);
        else if (QorDynamicStatusManager.Instance.Alive()?.BattleData?.ExistSpecialStageDressBuff(QorSpecialStageDressBuff.Types.InvalidReflectDamage)
            != true)
            DeleteFeature(UnitFeature.InvalidReflectDamage);
    }

    ATFieldComponent? Field => GetCharacterComponent<ATFieldComponent>();

    public override bool IsEnabledATField() => Field?.ATFieldSys.FieldCount > 0;

    public override QorDamageData execDamage(float alldamage, float attributeDamage, bool damageBuffBreak, BuffType blockBuffType, bool allowReflect,
        QorBattleDamageGUI.AnimeType animeTypeDamageGUI, QorAddDamageData addDamageData, int modifiedHpPower) =>
        fearsNoRevengeOf != NewAttributeType.None && addDamageData.IsRevengeOf(fearsNoRevengeOf) || Field?.Forbids(addDamageData) == true
            ? QorDamageData.Refused(NotifyBlockType.BattleController)
            : Field?.Guards(this, alldamage, addDamageData) == true ? new(true, alldamage, attributeDamage, NotifyBlockType.Shield)
            : base.execDamage(alldamage, attributeDamage, damageBuffBreak, blockBuffType, allowReflect, animeTypeDamageGUI,
                addDamageData, modifiedHpPower);

    public override bool IsEnabledSweetsShield() => GetBuff(BuffType.SweetsShield) != null;

    /// <summary>
    /// A hit within its strength does not harm the shield; a stronger one wears off one layer. A strength between 0 and 1 is a share of the unit's hit
    /// points.
    /// </summary>
    public override bool IsSuccessSweetsShield(float damageValue)
    {
        if (GetBuff(BuffType.SweetsShield) is not { repeatCount: >= 1 } shield)
            return false;
        var strength = shield.GetBuffValue();
        if ((strength is > 0 and < 1 ? strength * GetMaxHp() : strength) >= damageValue)
        {
            GoDirectSkill(sweetsShieldSkillName, false, false);
            return true;
        }
        if (--shield.repeatCount <= 0)
        {
            shield.ClearIdleSkill();
            buffStatus.Remove(shield);
        }
        GoDirectSkill(sweetsShieldBreakSkillName, false, false);
        return true;
    }
}
