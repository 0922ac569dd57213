namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Bramble: Rolls on behind his hurdles: one falls for each blow, and before each shot they all stand again.</summary>
public partial class QorBehemothPlayerBattleController2 : QorTWPlayerBattleController
{
    /// <summary>By skill level.</summary>
    public int[] shieldCounts = [1, 2, 3, 4, 5];

    public ShieldStack shields = new();

    public int maxShieldCount => shieldCounts.ElementAtOrDefault(skillLevel - 1);

    public void RestoreShield() => shields.Restore(this, maxShieldCount, skillLevel);

    public override int GetOwnBehemothShield() => maxShieldCount;

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (nowMode.IsInLine())
            RestoreShield();
    }

    public override void RestartSkillPreView() => RestoreShield();

    protected override bool EndsEffects(CharaMode mode) => mode.IsBeaten() || mode == CharaMode.Win;
}
