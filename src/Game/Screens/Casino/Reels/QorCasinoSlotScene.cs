using System.Collections;
using SLOT_STATE = Vantoria.Game.Data.Running.QorCasinoSlotData.SLOT_STATE;

namespace Vantoria.Game.Screens.Casino.Reels;

/// <summary>
/// The reels of the medal house. The server hears the bet and plans the results, and the reels only show them. Each spin is stored on the device
/// before it is shown, and played results are reported, so ending the program neither gains nor loses medals.
/// </summary>
public partial class QorCasinoSlotScene : RoomScreen
{
    const string Music = "P_Casino";
    const float Volume = 0.25f;

    /// <summary>Seconds between two updates of values that change with time.</summary>
    const float LookTime = 1;

    public QorCasinoSlotPlayer slotPlayer;
    public QorCasinoCommonGUI guiCommon;
    public QorCasinoPurchase CasinoPurchase;
    public QorCasinoStageList CasinoStageList;
    public QorHelpButton HelpButton;

    ReelGame game = null!;
    bool isResumed;
    float looksAt;

    internal override bool IsBusy => base.IsBusy || Slot.slotState != SLOT_STATE.SS_BET;

    static QorCasinoInfo Casino => Run.casinoInfo;

    static QorCasinoSlotData Slot => Casino.casinoSlotData;

    protected override void FrameStep()
    {
        if (SceneMove || Time.Now < looksAt)
            return;
        looksAt = Time.Now + LookTime;
        RefreshMainButton();
        if (Casino.IsCasinoToken() && game.IsOld && !IsBusy)
            StartRoutine(SendCasinoSlotResult());
    }

    protected override void KeepChanges()
    {
        if (!IsBusy && !CasinoPurchase.IsShowDialog && Casino.IsCasinoToken())
            Keep();
    }

    /// <summary>Told by the till: medals, stamina or the highest bet have changed.</summary>
    public void UpdateCasinoPurchase() => Refresh();

    /// <summary>Opens the till after the played results are booked.</summary>
    public void TapCasinoPurchaseButton()
    {
        if (!IsBusy)
            StartRoutine(MoveCasinoPurchase());
    }

    protected override IEnumerator Prepare()
    {
        // Not everybody comes from the map, which asks before it opens them.
        yield return Rules.StartRoutine(Rules.WaitDownloadDialogCheck(QorGenericFunction.LOADING_TYPE.CASION_SLOT));
        Run.Handover.NextAddScene = SCENE.STAGE_SELECT;
        // Read again: since the login the medals are those from before the interrupted game.
        isResumed = Casino.CheckData(User.SelectSlot) && Casino.LoadAndConsistency(User.SelectSlot, User.getLoginID());
        game = new();
        HelpButton.tcb = StopAuto;
        if (isResumed)
            Casino.RecoveryStamina();
        else
        {
            (Casino.token, Casino.executionCount, Casino.betMedal, Casino.rateIndex, Casino.GemeType) = (0, 0, 0, 0, CasinoGameType.Slot);
            (Slot.freeGameCount, Slot.slotState, Slot.isAutoPlay, Slot.toldBet) = (0, SLOT_STATE.SS_BET, false, 0);
            var answer = Ask(done => QorNetWorkAPI.Instance.CasinoInfo((int)CasinoGameType.Slot, done));
            yield return answer;
            if (!answer.IsGranted)
            {
                Leave();
                yield break;
            }
            Casino.LoadMini(User.SelectSlot, User.getLoginID());
        }
        CreateRateArray();
        if (Casino.betMedal == 0)
            Casino.betMedal = FirstBet;
        Slot.UpdateDefeatInfo();
        slotPlayer.Init(game.Strips);
        yield return slotPlayer.guiDefeat.WaitGuest();
        Refresh();
        // What Oriane wears may play its own music, piece after piece.
        QorSpecialItemBGMManager.Instance.Alive()?.StopAllBGMCoroutine();
        QorSoundManager2.Instance.Alive()?.PlayAssetBgm(Music, Volume);
    }

    protected override void Begin()
    {
        if (isResumed && Casino.IsCasinoToken())
            StartRoutine(Slot.IsPostCalcResult() ? Resume() : SendCasinoSlotResult());
        else
            CasinoPurchase.ReturnFromShop(QorCasinoInfo.CHANGE_TYPE.SLOT);
    }

    /// <summary>Closes the innermost open window first; then asks where to go.</summary>
    protected override void GoBack()
    {
        if (!CasinoPurchase.GoBack() && !dialogOdds.GoBack() && !windowRate.GoBack() && !CasinoStageList.GoBack())
            CasinoStageList.SetUpStageList();
    }

    protected override IEnumerator GoDark()
    {
        if (Casino.IsCasinoToken())
            yield return SendCasinoSlotResult();
        Casino.Delete(User.SelectSlot);
        Casino.SaveMini(User.SelectSlot, User.getLoginID());
        yield return QorFadeSingleton.Instance.WaitTipsOut(Run.FadeTime, true);
    }

    protected override void CleanUp() => Rules.ChangeWorldMapBGM(true, null, true);

    /// <summary>Reports the played results. The next spin requests new ones.</summary>
    IEnumerator SendCasinoSlotResult()
    {
        var guest = Slot.enemyId;
        var answer = Ask(QorCasinoNetwork.Report);
        yield return answer;
        Casino.Delete(User.SelectSlot);
        game.HasReported = true;
        if (!answer.IsGranted)
        {
            // The server has another game stored, and that one counts.
            Leave();
            yield break;
        }
        if (guest != Slot.enemyId)
            yield return slotPlayer.guiDefeat.WaitGuest();
        Refresh();
    }

    IEnumerator MoveCasinoPurchase()
    {
        if (Casino.IsCasinoToken())
            yield return SendCasinoSlotResult();
        yield return CasinoPurchase.SetCasinoPurchase();
    }

    /// <summary>The state of the game, to be restored at the next start of the program.</summary>
    void Keep()
    {
        Casino.Save(User.SelectSlot, User.getLoginID());
        Casino.SaveMini(User.SelectSlot, User.getLoginID());
    }

    void Refresh()
    {
        Slot.UpdateDefeatInfo();
        guiCommon.RefreshUI();
        slotPlayer.guiDefeat.RefreshUI();
        ShowBet();
        RefreshMainButton();
    }
}
