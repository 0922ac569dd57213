namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>
/// Reed: Has three skills: for near foes, for foes with a very high defence, and for all others. Charms absorb hits for him, and with the flute made
/// for him they reflect them.
/// </summary>
public partial class QorIemotoPlayerBattleController : QorEvolvedPlayerBattleController
{
    /// <summary>Radius in which a foe is near, and its factor while sweets make him larger.</summary>
    public float closeRangeLine, scaleUpRate = 1.5f;

    /// <summary>By skill level: against near foes, and against those with a very high defence.</summary>
    public string[] closeRangeTapSkillNames = [], closeRangeSkillNames = [], fixDamageTapSkillNames = [], fixDamageSkillNames = [];

    /// <summary>In percent, the chance that he uses the skill against a high defence on a near foe that has one.</summary>
    public int fixDamageRate = 50;

    /// <summary>Lowest defence that counts as very high.</summary>
    public float fixDamageDefense;

    /// <summary>The second one is used with the weapon that is made for him.</summary>
    public QorOnmyoujiSystem onmyoujiSystem = new();
    public QorOnmyoujiSystem2 onmyoujiSystem2 = new();

    /// <summary>With that weapon he comes back when he is thrown out of the stage.</summary>
    public OutLanding Landing = new();

    readonly PaperRing ring = new();

    public enum SkillType
    {
        Normal = 0,
        CloseRange = 1,
        FixDamage = 2,
    }

    /// <summary>Indices of the weapon's skill lists: for far and for near foes.</summary>
    enum Own
    {
        Far = 0,
        Near = 2,
    }

    QorOnmyoujiSystem Charms => ring.IsWrapped ? onmyoujiSystem2 : onmyoujiSystem;

    public override void GoTapSkill(int index)
    {
        Charms.RestoreOfuda(this, Charms.attackRestoreCount, skillLevel);
        base.GoTapSkill(index);
    }

    public override void GoNormalSkill(int index, bool isMain)
    {
        Charms.RestoreOfuda(this, Charms.attackRestoreCount, skillLevel);
        base.GoNormalSkill(index, isMain);
    }

    public override void GoHitSkill()
    {
        Charms.RestoreOfuda(this, Charms.attackRestoreCount, skillLevel);
        base.GoHitSkill();
    }

    public override string GetTapSKillName(int index) =>
        Lesson(closeRangeTapSkillNames, fixDamageTapSkillNames, index) ?? base.GetTapSKillName(index);

    public override string? GetNormalSkillName(int index) =>
        Lesson(closeRangeSkillNames, fixDamageSkillNames, index) ?? base.GetNormalSkillName(index);

    SkillType CheckUseSkillType()
    {
        if (!CheckUseCloseRangeSkill())
            return SkillType.Normal;
        return !ring.IsWrapped && Rand.Range(0, 100) < fixDamageRate && UnitOf(targetId) is { } target
            && (target.GetDefPower() is var hard && (hard < 0 || hard >= fixDamageDefense))
            ? SkillType.FixDamage : SkillType.CloseRange;
    }

    bool CheckUseCloseRangeSkill() => isTargetPos
        && Vector3.Distance(Transform.Position with { X = 0 }, targetPos with { X = 0 })
            - targetR < closeRangeLine * (powerUpSweets ? scaleUpRate : 1);

    public override GiantKillingSystem? GetGiantKillingSystem() => ring.IsWrapped ? base.GetGiantKillingSystem() : null;

    public override void SetOutMode(bool deadHeart)
    {
        if (!ring.IsWrapped || !Landing.Catch(this))
            base.SetOutMode(deadHeart);
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        // He lines up for the first wave before his start step.
        if (!ring.IsWrapped && IsEquippedSpecialWeapon())
            ring.Wrap(onmyoujiSystem2);
        base.battleChangeMode(oldmode);
        Charms.battleChangeMode(this, skillLevel);
        if (ring.IsWrapped)
            onmyoujiSystem2.RestartOfudaHp(this, skillLevel);
    }

    public override void RestartSkillPreView() => Charms.RestartSkillPreView(this, skillLevel);

    protected override bool EndsEffects(CharaMode mode) => mode.IsBeaten() || mode == CharaMode.Win;

    string? Lesson(string[] near, string[] hard, int index)
    {
        var lesson = CheckUseSkillType();
        if (ring.IsWrapped)
            return NameOf(weapon => weapon.GetExpantionSkillName((int)(lesson == SkillType.Normal ? Own.Far : Own.Near), index));
        return lesson switch
        {
            SkillType.CloseRange => ByLevel(near, index),
            SkillType.FixDamage => ByLevel(hard, index),
            _ => null,
        };
    }
}
