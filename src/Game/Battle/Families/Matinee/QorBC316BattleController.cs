namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Well: goes down, and comes up.</summary>
public class QorBC316BattleController : CastMember
{
    public QorBC310ReviveSystem reviveSystem = new();

    public override QorReviveController GetReviveController() => reviveSystem.ReviveController;

    protected override void CreationStep()
    {
        base.CreationStep();
        reviveSystem.Serve(this);
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        reviveSystem.Update();
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(reviveSystem.GetAssetBundleNames());
    }
}
