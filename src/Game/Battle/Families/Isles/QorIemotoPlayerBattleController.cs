namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Reed: Near, far or hard: three lessons. Charms take blows for him meanwhile, and with the flute of his master they throw them back.</summary>
public partial class QorIemotoPlayerBattleController : QorEvolvedPlayerBattleController
{
    /// <summary>Around the unit, and how much farther when it has eaten sweets.</summary>
    public float closeRangeLine = 10, scaleUpRate = 1.5f;

    /// <summary>By skill level: for who is near, and for who is hard. For all others he has his ordinary skills.</summary>
    public string[] closeRangeTapSkillNames = [], closeRangeSkillNames = [], fixDamageTapSkillNames = [], fixDamageSkillNames = [];

    /// <summary>In percent, the chance that he notices a hard target nearby.</summary>
    public int fixDamageRate = 50;

    /// <summary>A lower defence is not hard.</summary>
    public float fixDamageDefense = 100000000;

    /// <summary>The second with the weapon that is made for him.</summary>
    public QorOnmyoujiSystem onmyoujiSystem = new();
    public QorOnmyoujiSystem2 onmyoujiSystem2 = new();

    /// <summary>With it he can't be thrown out of the stage.</summary>
    public OutLanding Landing = new();

    readonly PaperRing ring = new();

    public enum SkillType
    {
        Normal = 0,
        CloseRange = 1,
        FixDamage = 2,
    }

    /// <summary>Lists of the own weapon: for who is far, and for who is near.</summary>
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

    public override string? GetNormalSkillName(int index) => Lesson(closeRangeSkillNames, fixDamageSkillNames, index) ?? base.GetNormalSkillName(index);

    SkillType CheckUseSkillType()
    {
        if (!CheckUseCloseRangeSkill())
            return SkillType.Normal;
        return !ring.IsWrapped && Rand.Range(0, 100) < fixDamageRate && UnitOf(targetId) is { } target && (target.GetDefPower() is var hard && (hard < 0 || hard >= fixDamageDefense))
            ? SkillType.FixDamage : SkillType.CloseRange;
    }

    bool CheckUseCloseRangeSkill() => isTargetPos
        && Vector3.Distance(Transform.Position with { X = 0 }, targetPos with { X = 0 }) - targetR < closeRangeLine * (powerUpSweets ? scaleUpRate : 1);

    public override GiantKillingSystem? GetGiantKillingSystem() => ring.IsWrapped ? base.GetGiantKillingSystem() : null;

    public override void SetOutMode(bool deadHeart)
    {
        if (!ring.IsWrapped || !Landing.Catch(this))
            base.SetOutMode(deadHeart);
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        Charms.battleChangeMode(this, skillLevel);
        if (ring.IsWrapped)
            onmyoujiSystem2.RestartOfudaHp(this, skillLevel);
    }

    public override void RestartSkillPreView() => Charms.RestartSkillPreView(this, skillLevel);

    protected override bool EndsEffects(CharaMode mode) => mode is CharaMode.Dead or CharaMode.Out or CharaMode.DeadOut or CharaMode.LoseAWave or CharaMode.Win;

    protected override void StartStep()
    {
        if (IsEquippedSpecialWeapon())
            ring.Wrap(onmyoujiSystem2);
        base.StartStep();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        AddSkillNames(abnames, closeRangeTapSkillNames, closeRangeSkillNames, fixDamageTapSkillNames, fixDamageSkillNames);
    }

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
