namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Gets up again, as often as the rank of its stage allows.</summary>
public abstract partial class RisingEnemyBattleController : QorRankUpEnemyBattleController
{
    public SuperRobotReviveSystem spRobotReviveSys = new();

    public override QorReviveController GetReviveController() => spRobotReviveSys.ReviveController;

    protected override void CreationStep()
    {
        base.CreationStep();
        spRobotReviveSys.Init(this, false);
    }
}
