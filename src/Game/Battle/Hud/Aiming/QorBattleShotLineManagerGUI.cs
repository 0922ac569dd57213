namespace Vantoria.Game.Battle.Hud.Aiming;

/// <summary>Shows in the field where a shot will go, where the last one went, and where enemies are weak.</summary>
public partial class QorBattleShotLineManagerGUI : QorBattleGUIBase
{
    static QorBattleManager? Battle => QorBattleManager.Instance.Alive();

    protected override void StartStep() => Battle?.battleShotLineManagerGUI = this;

    protected override void FrameStep()
    {
        base.FrameStep();
        FollowUnit();
    }

    protected override void DestructionStep()
    {
        if (Battle is { } battle && battle.battleShotLineManagerGUI == this)
            battle.battleShotLineManagerGUI = null;
    }
}
