namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>
/// Some attributes hurt it more than others, or not at all. In battles that turn on attributes it wears an armour, until that is broken.
/// </summary>
public partial class QorExAttributeAndRevivalBattlteController : QorRevivalEnemyBattleController
{
    /// <summary>A unit that is fainter than this shows no idle skill.</summary>
    const float Faint = 0.5f;

    /// <summary>Percent of the damage.</summary>
    public int resistGoo = 100, resistChoki = 100, resistPar = 100;

    /// <summary>Damage skills that replace the usual one.</summary>
    public string resistGooDamageSkillName = "", resistChokiDamageSkillName = "", resistParDamageSkillName = "";

    /// <summary>Skill for a hit without damage.</summary>
    public string noDamageSkillName = "";

    /// <summary>Seen only in battles that turn on attributes, as the idle skill.</summary>
    public SceneObject? techArmor;
    public string extraIdleSkillName = "";

    /// <summary>Comes and goes with the bar of hit points.</summary>
    [Passing]
    SceneObject? extraIdleSkillObject;

    /// <summary>Attribute of the hit being processed.</summary>
    AttributeType attackAttribute;

    static bool IsAttributeBattle => QorBattleManager.Instance.Alive()?.IsAttributeBattle() == true;

    protected override void StartStep()
    {
        base.StartStep();
        techArmor.Alive()?.SetActive(IsAttributeBattle);
        // It tells of attributes, which count for nothing elsewhere.
        if (!IsAttributeBattle)
            hintText = 0;
    }

    public override bool DefiesSkillsOf(QorBattleController2? unit) => GetAttributeRate(AttributeOf(unit)) <= 0;

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        // Without its armour every attribute is strong against it.
        if (GetBuff(BuffType.AttributeBreak) != null)
            addDamageData.AtkAttribute = GetBadAttribute();
        attackAttribute = addDamageData.AtkAttribute;
        var result = base.AddDamage(addDamageData);
        attackAttribute = AttributeType.None;
        return GetAttributeRate(addDamageData.AtkAttribute) > 0 ? result : QorDamageData.Refused(NotifyBlockType.AttributeResist);
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        var rate = GetAttributeRate(attackAttribute) / 100f;
        if (rate <= 0)
            return Refuse(noDamageSkillName, hit, NotifyBlockType.AttributeResist);
        damage *= rate;
        attributeDamage *= rate;
        return null;
    }

    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType,
        QorBattleController2? assailantBC) => attackAttribute switch
        {
            AttributeType.Goo when resistGooDamageSkillName != "" => resistGooDamageSkillName,
            AttributeType.Choki when resistChokiDamageSkillName != "" => resistChokiDamageSkillName,
            AttributeType.Par when resistParDamageSkillName != "" => resistParDamageSkillName,
            _ => base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC),
        };

    int GetAttributeRate(AttributeType attr)
    {
        var rate = attr switch
        {
            AttributeType.Goo => resistGoo,
            AttributeType.Choki => resistChoki,
            AttributeType.Par => resistPar,
            _ => 100,
        };
        // What would be strong against it may be the very one that it resists.
        return GetBuff(BuffType.AttributeBreak) != null ? Math.Max(rate, 100) : rate;
    }

    public override void SetAlphaAnimation(float alpha, float animeTime, bool no2)
    {
        base.SetAlphaAnimation(alpha, animeTime, no2);
        if (alpha < Faint)
            ClearExtraIdleSkill();
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode == CharaMode.Dead)
            ClearExtraIdleSkill();
    }

    public override void NotifyChangeBuff(bool isShow, BuffType[]? deleteBuffs)
    {
        base.NotifyChangeBuff(isShow, deleteBuffs);
        if (GetBuff(BuffType.AttributeBreak) != null)
            ClearExtraIdleSkill();
    }

    public override void NotifyShowHPGUI()
    {
        base.NotifyShowHPGUI();
        if (extraIdleSkillObject.Alive() == null && extraIdleSkillName != "" && IsAttributeBattle && GetBuff(BuffType.AttributeBreak) == null)
            extraIdleSkillObject = GoDirectSkill(extraIdleSkillName, false, false);
    }

    public override void NotifyHideHPGUI()
    {
        base.NotifyHideHPGUI();
        ClearExtraIdleSkill();
    }

    void ClearExtraIdleSkill()
    {
        extraIdleSkillObject.Alive()?.Get<QorSkill2>()?.EndSkill();
        extraIdleSkillObject = null;
    }
}
