using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// From one wave to the next.
public partial class QorBattleManager
{
    public bool IsExWaveBattle() => Run.BattleData.CheckExWave(nowWaveIndex);

    internal IEnumerator startNextWaveState() => throw new NotImplementedException();

    internal IEnumerator startSelectExWaveState() => throw new NotImplementedException();

    internal IEnumerator startSelectPayWaveState() => throw new NotImplementedException();

    internal IEnumerator startStageAnimationForNextWave(QorStage2 oldStage) => throw new NotImplementedException();

    internal IEnumerator startWaveCameraAndInactiveCharacter() => throw new NotImplementedException();

    /// <summary>Shows a wave without the way to it.</summary>
    internal void activeWave(int waveIndex)
    {
        if (nowWaveScr.Alive() is { } waves)
            nowStageScr = waves.GetStageScr(waveIndex);
        if (nowStageScr.Alive() is not { } stage)
            return;
        // A preview is drawn over its screen, a battle over the sky that the stage has drawn.
        bool isPreview = IsSkillPreView();
        battleCameraScr.SetupStageParam(isPreview, stage.cameraMinSize, stage.cameraMaxSize, stage.startCameraSize, isPreview ? 2 : -10,
            isPreview ? ClearMode.Depth : ClearMode.Nothing);
        battle2DCamera.Alive()?.Depth = battleCameraScr.GetCamera().Depth + 1;
        nowShotPlayer = null;
        UpdateArrowPosition();
        battleShotLineManagerGUI.Alive()?.DelAllShotLine();
        nowWaveScr.Alive()?.ActiveWave(waveIndex, nowRankType);
    }

    internal IEnumerator payWaveOkProcess()
    {
        usePayWaveTicket = 1;
        TakeBet();
        yield return Wait.Seconds(PayDelay);
        PayPremiumTickets(useTiaraTicketBetNum);
        totalPayWaveTicketCount += useTiaraTicketBetNum;
        ShowTicketsAndClose(Player.getTicket(true));
        battleExShipBonusGUI.Alive()?.SetAllActive(false);
        EnterPaidWave();
    }

    internal IEnumerator payWaveContinueTicketOkProcess()
    {
        usePayWaveTicket = 2;
        TakeBet();
        yield return Wait.Seconds(PayDelay);
        Player.ContinueTicketNum -= useTiaraTicketBetNum;
        totalPayWaveContinueTicketCount += useTiaraTicketBetNum;
        ShowTicketsAndClose(Player.ContinueTicketNum);
        battleExShipBonusGUI.Alive()?.SetAllActive(false);
        EnterPaidWave();
    }

    public bool IsResurrectedPlayerNextWave() => throw new NotImplementedException();
}
