namespace Vantoria.Game.Battle.Families.Belfries;

/// <summary>Slips away below its quilts, and sees only whom its search box reaches.</summary>
public partial class QorEva9thEnemyBattleController : QorWrathEnemyBattleController, IQuilted
{
    public QorEvaATFieldSystem ATFieldSys = new();

    public QorEvaATFieldSystem ATFieldSystem => ATFieldSys;

    /// <summary>With that of the stage.</summary>
    public int fieldLevel => Math.Clamp(QorBattleManager.Instance.Alive()?.nowStageLv ?? 1, 1, 5);

    /// <summary>A quilt is an effect like others to those who can take effects away.</summary>
    public override BuffType IsBuff(BuffType[] buffTypes) =>
        ATFieldSys.FieldCount > 0 && buffTypes.Contains(BuffType.ATField) ? BuffType.ATField : base.IsBuff(buffTypes);

    public override bool DeleteSkillBuff(BuffType[]? buffTypes, bool isShow)
    {
        var isGone = base.DeleteSkillBuff(buffTypes, isShow);
        if (buffTypes?.Contains(BuffType.ATField) == true)
            ATFieldSys.BreakAllATField();
        return isGone;
    }

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit) =>
        ATFieldSys.Swallow(damage, attributeDamage, hit) ?? base.WeighHit(ref damage, ref attributeDamage, ref hpLeft, hit);

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(new[] { ATFieldSys.damageCutSkillName, ATFieldSys.breakFieldSkillName }.Where(name => name != ""));
    }
}
