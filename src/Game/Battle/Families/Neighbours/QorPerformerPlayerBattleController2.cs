namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>Tumble: Wants to be looked at.</summary>
public partial class QorPerformerPlayerBattleController2 : QorPlayerBattleController2
{
    const float Farthest = 100;

    /// <summary>Called by his skill: the eye goes with him.</summary>
    public void adjustCamera()
    {
        if (Battle is { battleMode: QorBattleManager.BattleMode.Game } battle)
            battle.battleCameraScr.Alive()?.SetAutoCameraToObjectLock(Object, Farthest);
    }
}
