namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>Hushed Reed: Charms take the blows that were meant for it, and with each of its attacks there are more again.</summary>
public partial class QorIemotoEnemyBattleController : QorRankUpEnemyBattleController
{
    public QorOnmyoujiSystem onmyoujiSystem = new();

    bool initOfuda;

    public override void GoNormalSkill(int index, bool isMain)
    {
        onmyoujiSystem.RestoreOfuda(this, onmyoujiSystem.attackRestoreCount, skillLevel);
        base.GoNormalSkill(index, isMain);
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        if (initOfuda || nowMode != CharaMode.Enter)
            return;
        initOfuda = true;
        onmyoujiSystem.RestoreOfuda(this, skillLevel);
    }
}
