namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Old Hedge: A supporter with a very large number of hurdles.</summary>
public partial class QorBehemothSupporterBattleController2 : QorSupporterBattleController2
{
    const int Level = 5;

    public int shieldCount;

    public ShieldStack shields = new();

    public void RestoreShield() => shields.Restore(this, shieldCount, Level);

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode == CharaMode.Enter || nowMode.IsInLine())
            RestoreShield();
    }

    /// <summary>Unlike the party he is not lined up again, so nothing else would put up his hurdles.</summary>
    public override void ResetSkillBuffAtContinue()
    {
        base.ResetSkillBuffAtContinue();
        RestoreShield();
    }

    public override void NotifyShowHPGUI()
    {
        base.NotifyShowHPGUI();
        NotifyChangeBuff();
    }

    protected override bool EndsEffects(CharaMode mode) => mode.IsBeaten() || mode == CharaMode.Win;
}
