using System.Collections;

namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Opens a stage for coins and for a while. Only one such stage is open at a time: another one is closed for it.</summary>
public class QorPurchaseStagePopUp : MapNotice
{
    const int FirstText = 2002391, TooFewCoins = 20000142;

    public Label InfoText, NeedCoinLabel, HaveCoinLavel;

    /// <summary>Minutes: a stage that ends earlier can't be played for its whole time.</summary>
    public int StageMaxTime = 60;

    PURCHASE_TYPE PurchaseType = PURCHASE_TYPE.HAVE_TIME_HAVE_PURCHASE;

    /// <summary>The server is asked.</summary>
    bool isPostPurchaseStage;

    public enum PURCHASE_TYPE
    {
        NO_TIME_NO_PURCHASE = 0,
        NO_TIME_HAVE_PURCHASE = 1,
        HAVE_TIME_NO_PURCHASE = 2,
        HAVE_TIME_HAVE_PURCHASE = 3,
    }

    static QorNetWorkManager Net => QorNetWorkManager.Instance;

    /// <summary>The stage that is open now.</summary>
    static JsonTable? Opened => Run.PurchaseCoinDungeonData;

    StageStatusStr Stage => User.GetStageClearData(sManager.SelectPurchaseStageID) ?? new();

    bool IsBusy => isPostPurchaseStage || IsMoving;

    QorStageIcon? Island =>
        sManager.StageIconBaseScript.Alive()?.EventStageIconTable.GetValueOrDefault(sManager.CoinDungeonStageIDTop.ToString()).Alive();

    /// <summary>The stage is bought, and its time has not run out.</summary>
    internal static bool IsOpen(int stage) => Rules.CheckIsPurchaseDungeon(stage) && IsRunning;

    static bool IsRunning => Opened is { } stage && StageTime.Of(stage, Run.PurchaseCoinDungeonTime) is { Minutes: > 0 };

    protected override void EnableStep()
    {
        base.EnableStep();
        QorStageSelectManager.TimerUpdateEvent += TimerUpdateEvent;
    }

    protected override void DisableStep()
    {
        base.DisableStep();
        QorStageSelectManager.TimerUpdateEvent -= TimerUpdateEvent;
    }

    /// <summary>The way back leads into the list from which the stage was chosen; a tap beside the card doesn't.</summary>
    public override void GoBack(TapBackButtonType type)
    {
        if (!IsBusy)
            Close(() =>
            {
                if (type == TapBackButtonType.MASK_AREA)
                    Phases.ReturnToMap();
                else
                    Phases.ChangeStagePhase(STAGE_PHASE.STAGE_SELECT_LIST, STAGE_PHASE.STAGE_SELECT_LIST);
            });
    }

    void CheckPurchaseType(StageStatusStr Str) =>
        PurchaseType = (Rules.CheckDifferenceEndTimeAndNowTime(Str.EndTime, StageMaxTime), Opened != null) switch
        {
            (true, false) => PURCHASE_TYPE.NO_TIME_NO_PURCHASE,
            (true, true) => PURCHASE_TYPE.NO_TIME_HAVE_PURCHASE,
            (false, false) => PURCHASE_TYPE.HAVE_TIME_NO_PURCHASE,
            (false, true) => PURCHASE_TYPE.HAVE_TIME_HAVE_PURCHASE,
        };

    /// <summary>Each minute.</summary>
    public void TimerUpdateEvent() =>
        SetText(Rules.CheckDifferenceEndTimeAndNowTime(Stage.EndTime, StageMaxTime, out var left, out _) ? left : Stage.TimeLimit);

    public void SetText(int _timeLimit) => InfoText.Text = Tables.GetText(FirstText + (int)PurchaseType)
        .Put("%s1", Rules.StageName(Opened?.Int("stage_id") ?? 0)).Put("%s2", Rules.StageName(sManager.SelectPurchaseStageID))
        .Put("%s", Rules.StageName(sManager.SelectPurchaseStageID)).Put("%d", _timeLimit.ToString());

    public void TapOKButton()
    {
        if (IsBusy)
            return;
        if (User.Gold < Stage.PurchaseNeedCoin)
        {
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, ErrorCallBack, TooFewCoins, null);
            return;
        }
        isPostPurchaseStage = true;
        if (Opened is { } other)
            QorNetWorkVariable.ForRoom(() => Net.StopCoinStage(other.Int("stage_id"), FinStopStage));
        else
            PurchaseStage();
    }

    /// <summary>On the island of these stages: how long the open one can still be played.</summary>
    void CreateTimeLimit()
    {
        if (Opened is { } stage && Island is { } island)
            sManager.StageIconBaseController.HangLimit(island, isCoin: true)?.SetTimeLimit(stage, EventStageType.CoinDungeon, sManager);
    }

    /// <summary>Its time is over: the next purchase begins anew.</summary>
    internal void ForgetOpened()
    {
        Run.PurchaseCoinDungeonData = null;
        DestroyTimeLimit();
        Mark(isPaid: false);
    }

    public void DestroyTimeLimit()
    {
        if (Island is not { Timilimit: { } countdown } island)
            return;
        Destroy(countdown);
        island.Timilimit = null;
    }

    /// <summary>On the island, too: replies about these stages leave it to the screen.</summary>
    void Mark(bool isPaid)
    {
        Run.PurchaseTimeLimitedStageFlag = isPaid;
        Island?.CheckCoinDungeonEventMark();
    }

    void PurchaseStage() => QorNetWorkVariable.ForRoom(answered =>
        Net.BuyCoinStage(sManager.SelectPurchaseStageID, Stage.PurchaseNeedCoin, User.Gold - Stage.PurchaseNeedCoin, answered), FinPurchaseStage);

    void FinStopStage(ErrorCode eCode)
    {
        if (eCode != ErrorCode.s_OK)
        {
            isPostPurchaseStage = false;
            return;
        }
        DestroyTimeLimit();
        PurchaseStage();
    }

    /// <summary>After a failure, which the player was told of, the pop-up can be answered once more. The other stage has been closed.</summary>
    void FinPurchaseStage(ErrorCode eCode)
    {
        isPostPurchaseStage = false;
        sManager.ShowPurse();
        if (eCode != ErrorCode.s_OK)
        {
            Fill();
            return;
        }
        CreateTimeLimit();
        Mark(isPaid: true);
        var stage = sManager.SelectPurchaseStageID.ToString();
        Close(() => sManager.sBattle.TapEventStageIDButton(stage, true, false));
    }

    void ErrorCallBack(CallBackType type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        TapCloseButton();
    }

    protected override bool Fill()
    {
        if (Opened != null && !IsRunning)
            ForgetOpened();
        CheckPurchaseType(Stage);
        (NeedCoinLabel.Text, HaveCoinLavel.Text) = ($"{Stage.PurchaseNeedCoin:N0}", $"{User.Gold:N0}");
        TimerUpdateEvent();
        return true;
    }
}
