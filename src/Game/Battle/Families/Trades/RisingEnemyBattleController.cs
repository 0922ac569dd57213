namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Gets up again, as often as the rank of its stage allows.</summary>
public abstract partial class RisingEnemyBattleController : QorRankUpEnemyBattleController
{
    public SuperRobotReviveSystem spRobotReviveSys = new();

    public override QorReviveController GetReviveController() => spRobotReviveSys.ReviveController;

    public override void NotifyRevive()
    {
        base.NotifyRevive();
        spRobotReviveSys.NotifyRevive();
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        spRobotReviveSys.Serve(this);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        spRobotReviveSys.Update();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(spRobotReviveSys.GetAssetBundleNames());
    }
}
