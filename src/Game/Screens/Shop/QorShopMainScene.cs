using System.Collections;

namespace Vantoria.Game.Screens.Shop;

/// <summary>The shop, with what the player has to pay with, and the way to the draws.</summary>
public partial class QorShopMainScene : QorSceneBase
{
    const int ShopTitle = 2008010, ListTitle = 2015054, DataUpdated = 2015052;

    public ShopPage? Ticket;
    public BoxCollider? BackButton;
    public QorBackButton? BackButtonScr;
    public BoxCollider?[] MenuCollider = [];

    static float FadeTime => Run.FadeTime;

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += inputBackButtonEvent;

    protected override void FrameStep() => CheckTicketNum();

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= inputBackButtonEvent;

    public override void SceneInit()
    {
        SceneMove = true;
        Ticket.Alive()?.Init(BackButtonScr, ShopTitle);
        EraseTicketGUI();
        EraseHammerGUI();
        UpdateTicketGUI();
        Ticket.Alive()?.Show();
        BackButtonScr.Alive()?.SetTitleLabel(Ticket.Alive() is { isOpenedOnList: true } ? ListTitle : ShopTitle);
        RememberCounts();
        StartRoutine(StartDrawScene());
    }

    public override void SceneRelease() => QorSceneManager.Instance.FinSceneRelease();

    public override void ChangeScreenRotation(SCREEN_ACPECT acpect)
    {
        EraseTicketGUI();
        EraseHammerGUI();
        UpdateTicketGUI();
    }

    /// <summary>The back button: first out of the page's own windows, then out of the shop.</summary>
    public void BackTicketScene()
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
        StartRoutine(ChangeScene());
    }

    public void inputBackButtonEvent()
    {
        if (IsBlocked || Ticket == null || Ticket.isNetWorking || Ticket.isStopped)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.No, 1, 1);
        if (Ticket.HasWebView)
            Ticket.CloseWebView();
        else
            BackTicketScene();
    }

    /// <summary>On to the draws.</summary>
    public void OnBtnSlotClicked()
    {
        if (IsBlocked || Ticket == null || Ticket.isNetWorking)
            return;
        SceneMove = true;
        StartRoutine(MoveSlotScene());
    }

    /// <summary>The player was away, and the shop may have changed meanwhile.</summary>
    public void NotifyFinishResumeUpdate()
    {
        if (!IsBlocked)
            QorPopUpManager.Instance.CreateDialog(DialogType.OK, LeaveAfterUpdate, DataUpdated, null);
    }

    bool IsBlocked => SceneMove || QorPopUpManager.Instance.CheckDrawPopUp();

    void LeaveAfterUpdate(CallBackType Type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        if (QorBattleManager.Instance is { battleMode: QorBattleManager.BattleMode.Preview } battle)
            battle.DestroyBattle(true);
        Run.NextAddScene = SCENE.STAGE_SELECT;
        Run.casinoInfo.OldSceneType = QorCasinoInfo.CHANGE_TYPE.NONE;
        StartRoutine(ChangeScene());
    }

    IEnumerator StartDrawScene()
    {
        while (Ticket.Alive() is { FinishInitScene: true })
            yield return null;
        DrawAddScene();
        yield return Wait.Seconds(0.01f);
        QorFadeSingleton.Instance.FadeIn(FadeTime);
        yield return Wait.Seconds(FadeTime);
        SceneMove = false;
    }

    IEnumerator ChangeScene()
    {
        if (SceneMove)
            yield break;
        SceneMove = true;
        if (Ticket.Alive() is { HasWebView: true } page)
            page.CloseWebView();
        if (Run.casinoInfo.OldSceneType != QorCasinoInfo.CHANGE_TYPE.NONE)
        {
            Run.casinoInfo.SetSceneOfCasinoReturningFromTheTicketPurchase();
            yield return QorFadeSingleton.Instance.WaitTipsOut(FadeTime, true);
            if (Run.NextAddScene != SCENE.CASINO_PRIZE && QorSpecialItemBGMManager.Instance is { } music)
                music.StopAllBGMCoroutine();
        }
        else
            yield return QorFadeSingleton.Instance.WaitBlackOut(FadeTime);
        Ticket.Alive()?.isOpenedOnList = false;
        QorSceneManager.Instance.RemoveScene();
    }

    IEnumerator MoveSlotScene()
    {
        yield return QorFadeSingleton.Instance.WaitBlackOut(FadeTime);
        Run.EventSlotMainFrameIndex = -1;
        // The draws take this screen's place; it leaves by itself.
        QorSceneManager.Instance.AddingScene(SCENE.SLOT);
        Run.casinoInfo.OldSceneType = QorCasinoInfo.CHANGE_TYPE.NONE;
        MoveOut();
        Destroy(Object);
    }
}
