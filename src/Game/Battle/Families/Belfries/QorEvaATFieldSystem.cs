namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>A few blankets around a unit. Each hit is swallowed whole, and a heavy one tears a blanket off.</summary>
public class QorEvaATFieldSystem : UnitPart
{
    /// <summary>Damage that one field absorbs, and the number of fields, by level.</summary>
    public int[] limitDamageByLevel = new int[5], maxCountByLevel = new int[5];

    public string damageCutSkillName = "", breakFieldSkillName = "";

    /// <summary>Seconds; hits that follow each other faster are shown once.</summary>
    public float limitTimeUseSkillATField = 0.3f;

    QorBattleController2? ownerBattleController;
    int limitDamage, maxCount;

    /// <summary>Left. Taken back after <see cref="Init"/>, which sets the limits.</summary>
    [Lasts("at_field_count", Late = true)]
    int fieldCount;

    bool isEnemy;

    /// <summary>The level, from 0.</summary>
    int selectedIndex;

    float lastTimeUseSkillATField;

    public int LimitDamage => limitDamage;

    public int FieldCount => fieldCount;

    public int SelectedIndex => selectedIndex;

    /// <summary>Restores all fields.</summary>
    public void Init(QorBattleController2? owner, int skillLevel)
    {
        if (owner == null)
            return;
        ownerBattleController = owner;
        selectedIndex = skillLevel - 1;
        limitDamage = limitDamageByLevel.ElementAtOrDefault(selectedIndex);
        fieldCount = maxCount = maxCountByLevel.ElementAtOrDefault(selectedIndex);
        isEnemy |= owner is QorEnemyBattleController2;
    }

    /// <summary>Whether the hit is swallowed; also the one that tears the last field.</summary>
    public bool GuardDamage(ATFieldDamageInfo? info)
    {
        if (info == null || ownerBattleController == null || info.isPoison || fieldCount <= 0
            || isEnemy && info.assailantBC.Alive() is QorEvaPlayerBattleController { disabledATFieldNeutralize: false })
        {
            return false;
        }
        var breaks = info.damageValue > limitDamage;
        if (breaks)
            fieldCount--;
        UseSkillATField(breaks);
        return true;
    }

    /// <summary>Result of an absorbed hit; null when the hit goes through.</summary>
    internal QorDamageData? Swallow(float damage, float attributeDamage, in QorAddDamageData hit) =>
        GuardDamage(new() { assailantBC = hit.TopAssailantBc, damageValue = damage, isPoison = hit.IsAilment })
            ? new(true, damage, attributeDamage, NotifyBlockType.Shield) : null;

    /// <summary>Shows the fields on the bar of their owner.</summary>
    internal void Show(QorBattleHpGUI gui)
    {
        gui.hpAnimation.Alive()?.SetNewShieldCount(fieldCount);
        gui.hpAnimation.Alive()?.ShowNewShieldCounter(fieldCount > 0);
    }

    void UseSkillATField(bool isBreak)
    {
        if (ownerBattleController.Alive() is not { } owner)
            return;
        if (isBreak)
        {
            owner.goSkill(breakFieldSkillName, false, false);
        }
        else if (Time.Now - lastTimeUseSkillATField > limitTimeUseSkillATField)
        {
            lastTimeUseSkillATField = Time.Now;
            owner.goSkill(damageCutSkillName, false, false);
        }
    }

    public void BreakATField(int count)
    {
        if (fieldCount <= 0)
            return;
        fieldCount -= Math.Min(count, fieldCount);
        UseSkillATField(true);
    }

    public void BreakAllATField() => BreakATField(fieldCount);

    public void AddATField(int count) => fieldCount = fieldCount < maxCount ? Math.Min(fieldCount + count, maxCount) : fieldCount;

    /// <summary>Ignores a count that is not below the maximum.</summary>
    public void SetATField(int count)
    {
        if (count >= 0 && count < maxCount)
            fieldCount = count;
    }

    public void TestATFieldSkill(bool isBreak) => UseSkillATField(isBreak);
}
