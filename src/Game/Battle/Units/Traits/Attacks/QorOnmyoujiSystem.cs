namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>Talismans that protect a unit: repeats of one effect, each with a model in the ring.</summary>
public class QorOnmyoujiSystem : ThingRing
{
    /// <summary>The most, by skill level.</summary>
    public int[] ofudaCounts = [];

    /// <summary>New ones after an attack.</summary>
    public int attackRestoreCount = 1;

    public string buffIdleSkillName = "", buffInvalidSkillName = "", buffBreakSkillName = "", buffDamageSkillName = "", buffAttackSkillName = "";
    public string ofudaRestoreSkillName = "";

    /// <summary>The effect whose repeat count is the number of talismans.</summary>
    protected virtual BuffType Talisman => BuffType.Onmyouji;

    protected override int Count => CountOn(Unit);

    public void SetNowMode(QorPlayerBattleController2 pbc)
    {
        if (pbc.nowMode == CharaMode.Win)
            pbc.ResetAllSkillBuff(false);
    }

    /// <summary>A unit that waits for its shot has all of them again.</summary>
    public void battleChangeMode(QorBattleController2 bc, int skilllv)
    {
        if (bc.nowMode.IsInLine())
            RestoreOfuda(bc, skilllv);
    }

    public virtual void RestartSkillPreView(QorPlayerBattleController2 pbc, int skilllv) => RestoreOfuda(pbc, skilllv);

    /// <summary>Sets the number of talismans to the maximum of the skill level.</summary>
    public virtual void RestoreOfuda(QorBattleController2 bc, int skilllv) => SetCount(bc, MaxCount(skilllv));

    /// <summary>Adds talismans, up to the maximum of the skill level.</summary>
    public virtual void RestoreOfuda(QorBattleController2 bc, int num, int skilllv)
    {
        var before = CountOn(bc);
        SetCount(bc, Math.Min(before + num, MaxCount(skilllv)));
        if (CountOn(bc) > before)
            bc.GoDirectSkill(ofudaRestoreSkillName, false, false);
    }

    void AddOfuda(QorBattleController2 bc) => bc.SetSkillBuff(Talisman, QorBuff2.RestTurnTypes.Default, 1, 0, 1,
        buffIdleSkillName, buffInvalidSkillName,
        buffBreakSkillName, buffDamageSkillName, buffAttackSkillName, "", 0, AttributeType.None, NewAttributeType.None);

    /// <summary>Removes one talisman.</summary>
    public virtual void RemoveOfuda(QorBattleController2 bc) => bc.DamageSkillBuff(Talisman);

    protected int CountOn(QorBattleController2 bc) => bc.GetBuff(Talisman)?.repeatCount ?? 0;

    int MaxCount(int skilllv) => ofudaCounts.ElementAtOrDefault(skilllv - 1);

    void SetCount(QorBattleController2 bc, int count)
    {
        // Counted here and not on the unit, which may refuse the effect.
        for (var left = count - CountOn(bc); left > 0; left--)
            AddOfuda(bc);
        for (var over = CountOn(bc) - count; over > 0; over--)
            RemoveOfuda(bc);
    }
}
