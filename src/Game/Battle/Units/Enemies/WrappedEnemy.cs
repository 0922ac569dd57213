/*
 * Routes an enemy's skills, buff checks and incoming hits through its wrapping before the base
 * class sees them. CreationStep hands Papers to the ring, and GoNormalSkill then lets the ring
 * attack for as long as it reports being wrapped. Quilts are looked up at each use through
 * IQuilted, so a subclass without that interface keeps the base behaviour.
 */
using Vantoria.Game.Battle.Families.Belfries;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Base of enemies that may have papers, which reflect hits when they tear, or quilts, which absorb hits.</summary>
public abstract class WrappedEnemy : QorEnemyBattleController2
{
    readonly PaperRing ring = new();

    /// <summary>Null for enemies without papers.</summary>
    protected virtual QorOnmyoujiSystem2? Papers => null;

    QorEvaATFieldSystem? Quilts => (this as IQuilted)?.ATFieldSystem;

    public override void GoNormalSkill(int index, bool isMain)
    {
        if (ring.IsWrapped)
            ring.Attack(GetNormalSkillName(index), isMain);
        else
            base.GoNormalSkill(index, isMain);
    }

    /// <summary>Skills that remove effects also remove quilts.</summary>
    public override BuffType IsBuff(BuffType[] buffTypes) =>
        Quilts is { FieldCount: > 0 } && buffTypes.Contains(BuffType.ATField) ? BuffType.ATField : base.IsBuff(buffTypes);

    public override bool DeleteSkillBuff(BuffType[]? buffTypes, bool isShow)
    {
        // The result comes from the base alone; broken quilts don't show in it.
        var isGone = base.DeleteSkillBuff(buffTypes, isShow);
        if (buffTypes?.Contains(BuffType.ATField) == true)
            Quilts?.BreakAllATField();
        return isGone;
    }

    /// <summary>
    /// A null from Swallow passes the hit on to the base.
    /// </summary>
    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit) =>
        Quilts?.Swallow(damage, attributeDamage, hit) ?? base.WeighHit(ref damage, ref attributeDamage, ref hpLeft, hit);

    protected override void CreationStep()
    {
        base.CreationStep();
        if (Papers is { } papers)
            ring.Wrap(papers);
    }
}
