/*
 * Reads a unit's state and passes it to the signs and counters of its bar. UpdateCharacterInfo is
 * the way through: hit points first, then states, lives and powers, and last the buff counters and
 * the field, which write to this bar themselves. Values are asked anew each time and not kept,
 * except for the change of state in shownChange, since a new one makes the bar start over with
 * ReInit. The short setters pass single signs on and do nothing without an animation.
 */
namespace Vantoria.Game.Battle.Hud.Life;

// Values of the unit that the bar shows, updated in each frame.
public partial class QorBattleHpGUI
{
    /// <summary>
    /// The change whose sign was last set. Init and ReInit put it back to None, so a unit that is
    /// already changed gets its sign at the next update.
    /// </summary>
    ChangeStateType shownChange;

    public void UpdateCharacterInfo()
    {
        if (myBattleController.Alive() is not { } unit)
            return;
        SetHp(unit.GetHpPercent(), false);
        if (hpAnimation == null)
            return;
        ShowStates(hpAnimation, unit);
        UpdateRevivalCounter(unit, false);
        ShowPowers(hpAnimation, unit);
        (unit as QorIBuffCountUpdater)?.UpdateBuffCount(this);
        unit.GetCharacterComponent<ATFieldComponent>()?.Show(this);
    }

    public void UpdateRevivalCounter(QorBattleController2 bc, bool immediate)
    {
        // A unit without a revive controller leaves the counter of lives as it is.
        if (hpAnimation == null || bc.GetReviveController() is not { } lives)
            return;
        hpAnimation.SetRevivalObject(lives.CurrentRevivalCount > 0, lives.SpriteRevivalType, lives.GetIronHeartNow());
        hpAnimation.SetRevivalNumber(lives.CurrentRevivalCount, immediate);
    }

    public void UpdateDouwaUnitEnemyIcon(QorBattleController2 bc) =>
        hpAnimation.Alive()?.ShowDouwaUnitFeatureIcon(bc.CheckFeature(UnitFeature.Douwa));

    public void UpdateSSSAlienBuffIcon(QorBattleController2 bc)
    {
        var isAlien = bc is QorSSSAlienEnemyBattleController;
        // For other units the buff is a mere filler: with the sign disabled it is not looked at.
        hpAnimation.Alive()?.showSSSAlienBuffIcon(isAlien, isAlien ? ((QorSSSAlienEnemyBattleController)bc).MyAlienBuff : default);
    }

    public void SetBreakAttribute(bool enable, int count) => hpAnimation.Alive()?.SetAttributeBreakIcon(enable, count);

    public void SetBreakNewAttribute(bool enable, int count) => hpAnimation.Alive()?.SetNewAttributeBreakIcon(enable, count);

    public void SetUndead(bool enable) => hpAnimation.Alive()?.SetUndead(enable);

    public void SetReduceCritical(bool enable) => hpAnimation.Alive()?.SetReduceCritical(enable);

    public void SetReducePercentDamage(bool enable) => hpAnimation.Alive()?.SetReducePercentDamage(enable);

    public void SetDamageReflect(bool enable) => hpAnimation.Alive()?.SetDamageReflect(enable);

    public void SetChangeState(bool enable, ChangeStateType type) => hpAnimation.Alive()?.SetChangeState(enable, type);

    /// <summary>Plays the breaking of each effect where its icon was.</summary>
    public void GoBreakBuffSkill(ReadOnlySpan<BuffType> buffTypes)
    {
        if (hpAnimation == null || QorBattleManager.Instance.Alive() is not { } battle || battle.battleDamageManagerGUI.Alive() is not { } labels)
            return;
        foreach (var type in buffTypes)
        {
            // Types without an icon in the row are passed over. The icon's place is in the
            // interface, so it is converted to a point in the battle before the label is put
            // there.
            if (hpAnimation.GetBuffIconSprite(type) is { } icon)
                labels.AddBreakBuff(battle.UIPointToBattlePoint(icon.Transform.Position), type);
        }
    }

    void ShowStates(QorBattleHpAnimation bar, QorBattleController2 unit)
    {
        var attributeBreak = unit.GetBuff(BuffType.AttributeBreak);
        // The 0 for a missing buff is not shown, as the sign is disabled in that case.
        bar.SetAttributeBreakIcon(attributeBreak != null, attributeBreak?.restTurn ?? 0);
        var newAttributeBreak = unit.GetBuff(BuffType.NewAttributeBreak);
        bar.SetNewAttributeBreakIcon(newAttributeBreak != null, newAttributeBreak?.restTurn ?? 0);
        bar.SetUndead(unit.CheckFeature(UnitFeature.Undead));
        bar.SetReduceCritical(unit.IsReduceCritical());
        bar.SetReducePercentDamage(unit.IsReducePercentDamage());
        // Players get no sign for reflected damage, even when they have the buff.
        bar.SetDamageReflect(unit.myUnitType != UnitType.Player && unit.GetBuff(BuffType.DamageReflect) != null);
        // changeType counts only while changedState is set, so the end of a change is seen as a
        // step to None.
        var change = unit.changedState ? unit.changeType : ChangeStateType.None;
        if (change != shownChange)
        {
            // Its attribute may be another now, or its own again.
            ReInit(unit);
            bar.SetChangeState(unit.changedState, change);
            // Must come after ReInit, which sets the field to None. Stored earlier, the value
            // would be lost and the bar would start over at each update.
            shownChange = change;
        }
        // This just switches the sign on; UpdateDouwaUnitEnemyIcon can also switch it off.
        if (unit.CheckFeature(UnitFeature.Douwa))
            bar.ShowDouwaUnitFeatureIcon(true);
        bar.ShowHitSkillOnlyIcon(unit is QorHitSkillOnlyEnemyBattleController or QorTeaLeafCatEnemyBattleController);
    }

    /// <summary>
    /// Each power is a component that a unit may lack. Its counter is then not touched and stays
    /// hidden as InitLeftSide left it.
    /// </summary>
    static void ShowPowers(QorBattleHpAnimation bar, QorBattleController2 unit)
    {
        if (unit.GetGutsSystem() is { } guts)
        {
            // For NONE the number goes to 0, and the next call hides the counter.
            bar.SetGutsCount(guts.IconType == QorGutsSystemComponent.ICON_TYPE.NONE ? 0 : guts.NowReviveCount, guts.IconType);
            bar.ShowGutsCounter(true, guts.IconType);
        }
        // The percentage here is passed as a whole number, while the systems below give factors
        // that the counter turns into percent and rounds down, so 1.259 shows as 125.
        if (unit.GetGiantKillingSystem() is { } giant)
            bar.ShowGiantKillingIcon(giant.isEnable, giant.PlusChangeMode ? giant.AtkUpPlusNumberPercent : giant.AtkUpPercent, giant.IsWeakEnemy);
        if (unit.GetAdversitySystem()?.GetSystem() is { } adversity)
            bar.ShowAdversityIcon(adversity.IsEnable(), adversity.GetCurrentAtkUpRate());
        if (unit.GetOhineriSystem()?.GetSystem() is { } coins)
            bar.ShowOhineriIcon(coins.IsEnable(), coins.GetCurrentAtkUpRate());
        if (unit.GetMaxpowerSystem()?.GetSystem() is { } maxpower)
            bar.ShowMaxpowerIcon(maxpower.IsEnable(), maxpower.GetCurrentAtkUpRate());
        if (unit.isHeroConnectOn && unit.IsPlayer())
            bar.ShowHeroConnectIcon(true, unit.GetHeroConnectAtkUpRate());
        if (unit.GetIndomitableSpiritSystem()?.GetSystem() is { } spirit)
            bar.ShowIndomitableSpiritIcon(spirit.IsEnable(), spirit.GetCurrentAtkUpRate());
    }
}
