using Vantoria.Game.Battle.Families.Belfries;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Kinds of enemies that stand on this one may be wrapped in papers, which throw back what tears them, or in quilts, which swallow blows.</summary>
public abstract class WrappedEnemy : QorEnemyBattleController2
{
    PaperRing? ring;

    /// <summary>Null for those without.</summary>
    protected virtual QorOnmyoujiSystem2? Papers => null;

    QorEvaATFieldSystem? Quilts => (this as IQuilted)?.ATFieldSystem;

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (ring != null)
            ring.Attack(GetNormalSkillName(index), isMain);
        else
            base.GoNormalSkill(index, isMain);
    }

    public override QorDamageData AddDamage(QorAddDamageData addDamageData)
    {
        if (ring == null)
            return base.AddDamage(addDamageData);
        ring.Before(addDamageData);
        return ring.After(base.AddDamage(addDamageData), addDamageData, false);
    }

    public override QorDamageData AddPercentDamage(QorAddDamageData addDamageData)
    {
        if (ring == null)
            return base.AddPercentDamage(addDamageData);
        ring.Before(addDamageData);
        return ring.After(base.AddPercentDamage(addDamageData), addDamageData, true);
    }

    public override string? getDamageSkillName(bool weak, bool damageBuffBreak, BuffType blockBuffType, QorBattleController2? assailantBC) =>
        ring.Alive()?.DamageSkill() ?? base.getDamageSkillName(weak, damageBuffBreak, blockBuffType, assailantBC);

    public override void ReflectDamage(QorBattleController2? assailantBC, float damage, bool forceExec)
    {
        if (ring == null)
            base.ReflectDamage(assailantBC, damage, forceExec);
        // Damage is reflected only when the paper tears.
        else if (forceExec && ring.ThrownBack(ref assailantBC, damage) is > 0 and var back)
            base.ReflectDamage(assailantBC, back, true);
    }

    /// <summary>A quilt is an effect like others to those who can take effects away.</summary>
    public override BuffType IsBuff(BuffType[] buffTypes) =>
        Quilts is { FieldCount: > 0 } && buffTypes.Contains(BuffType.ATField) ? BuffType.ATField : base.IsBuff(buffTypes);

    public override bool DeleteSkillBuff(BuffType[]? buffTypes, bool isShow)
    {
        var isGone = base.DeleteSkillBuff(buffTypes, isShow);
        if (buffTypes?.Contains(BuffType.ATField) == true)
            Quilts?.BreakAllATField();
        return isGone;
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit) =>
        Quilts?.Swallow(damage, attributeDamage, hit) ?? base.WeighHit(ref damage, ref attributeDamage, ref hpLeft, hit);

    protected override void CreationStep()
    {
        if (Papers is { } papers)
            ring = PaperRing.Around(this, papers);
        base.CreationStep();
    }
}
