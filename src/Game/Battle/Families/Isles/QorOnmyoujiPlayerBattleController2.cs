namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Tansy: Folded charms turn beside her. Each of them takes one blow and flies off; before each shot all are there again.</summary>
public partial class QorOnmyoujiPlayerBattleController2 : QorPlayerBattleController2
{
    public QorOnmyoujiSystem onmyoujiSystem = new();

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        onmyoujiSystem.battleChangeMode(this, skillLevel);
    }

    public override void RestartSkillPreView() => onmyoujiSystem.RestartSkillPreView(this, skillLevel);

    protected override bool EndsEffects(CharaMode mode) => mode.IsBeaten() || mode == CharaMode.Win;
}
