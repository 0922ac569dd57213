/*
 * Gives an enemy its revival by delegating to a SuperRobotReviveSystem that it owns. The overrides
 * run the base step first and then pass the event on: creation binds the system to this unit,
 * frames update it, and a revival is reported to it.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Falls apart and gets up again.</summary>
public partial class QorMechanicEVEnemyBattleController : QorRankUpEnemyBattleController
{
    public SuperRobotReviveSystem spRobotReviveSys = new();

    public override QorReviveController GetReviveController() => spRobotReviveSys.ReviveController;

    public override void NotifyRevive()
    {
        base.NotifyRevive();
        spRobotReviveSys.NotifyRevive();
    }

    /// <summary>Whatever it loses falls where the party can take it.</summary>
    public override void checkItemDrop(QorBattleController2? assailant, Vector3 hitpos, bool dead, bool isPopUp) =>
        base.checkItemDrop(assailant, hitpos with { X = 0 }, dead, isPopUp);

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

    /// <summary>
    /// Appends the system's bundle names to those of the base, so one list covers both.
    /// </summary>
    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(spRobotReviveSys.GetAssetBundleNames());
    }
}
