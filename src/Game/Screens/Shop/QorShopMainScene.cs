using System.Collections;

namespace Vantoria.Game.Screens.Shop;

/// <summary>The shop, with what the player has to pay with, and the way to the draws.</summary>
public partial class QorShopMainScene : RoomScreen
{
    const int ShopTitle = 2008010, ListTitle = 2015054, DataUpdated = 2015052;

    public ShopPage? Ticket;
    public BoxCollider? BackButton;
    public QorBackButton? BackButtonScr;
    public BoxCollider?[] MenuCollider = [];

    /// <summary>The page is there, and the screen isn't on its way.</summary>
    bool IsFree => !IsBusy && Ticket.Alive() is { isNetWorking: false };

    protected override void FrameStep() => CheckTicketNum();

    public override void ChangeScreenRotation(SCREEN_ACPECT acpect)
    {
        base.ChangeScreenRotation(acpect);
        EraseTicketGUI();
        EraseHammerGUI();
        UpdateTicketGUI();
    }

    public void BackTicketScene() => TapBack();

    public override void inputBackButtonEvent()
    {
        if (!IsFree || Ticket!.isStopped)
            return;
        PlayBackSound();
        if (Ticket.HasWebView)
            Ticket.CloseWebView();
        else
            GoBack();
    }

    /// <summary>On to the draws.</summary>
    public void OnBtnSlotClicked()
    {
        if (!IsFree)
            return;
        SceneMove = true;
        StartRoutine(MoveSlotScene());
    }

    /// <summary>The player was away, and the shop may have changed meanwhile.</summary>
    public void NotifyFinishResumeUpdate()
    {
        if (!IsBusy)
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, LeaveAfterUpdate, DataUpdated, null);
    }

    protected override IEnumerator Prepare()
    {
        Ticket.Alive()?.Init(BackButtonScr, ShopTitle);
        EraseTicketGUI();
        EraseHammerGUI();
        UpdateTicketGUI();
        Ticket.Alive()?.Show();
        BackButtonScr.Alive()?.SetTitleLabel(Ticket.Alive() is { isOpenedOnList: true } ? ListTitle : ShopTitle);
        RememberCounts();
        while (Ticket.Alive() is { FinishInitScene: true })
            yield return null;
    }

    /// <summary>First out of the page's own windows, then out of the shop.</summary>
    protected override void GoBack()
    {
        if (Ticket != null)
        {
            if (Ticket.IsMoving)
                return;
            if (Ticket.HasLayer)
            {
                Ticket.CloseLayer();
                return;
            }
            Ticket.isStopped = true;
        }
        Leave();
    }

    protected override IEnumerator GoDark()
    {
        if (Ticket.Alive() is { HasWebView: true } page)
            page.CloseWebView();
        if (Run.casinoInfo.OldSceneType == QorCasinoInfo.CHANGE_TYPE.NONE)
        {
            yield return base.GoDark();
            yield break;
        }
        Run.casinoInfo.SetSceneOfCasinoReturningFromTheTicketPurchase();
        yield return QorFadeSingleton.Instance.WaitTipsOut(Run.FadeTime, true);
        if (Run.Handover.NextAddScene != SCENE.CASINO_PRIZE && QorSpecialItemBGMManager.Instance is { } music)
            music.StopAllBGMCoroutine();
    }

    protected override void CleanUp() => Ticket.Alive()?.isOpenedOnList = false;

    void LeaveAfterUpdate(CallBackType Type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        if (QorBattleManager.Instance is { battleMode: QorBattleManager.BattleMode.Preview } battle)
            battle.DestroyBattle(true);
        Run.Handover.NextAddScene = SCENE.STAGE_SELECT;
        Run.casinoInfo.OldSceneType = QorCasinoInfo.CHANGE_TYPE.NONE;
        Leave();
    }

    IEnumerator MoveSlotScene()
    {
        yield return QorFadeSingleton.Instance.WaitBlackOut(Run.FadeTime);
        Run.EventSlotMainFrameIndex = -1;
        // The draws take this screen's place; it leaves by itself.
        QorSceneManager.Instance.AddingScene(SCENE.SLOT);
        Run.casinoInfo.OldSceneType = QorCasinoInfo.CHANGE_TYPE.NONE;
        MoveOut();
        Destroy(Object);
    }
}
