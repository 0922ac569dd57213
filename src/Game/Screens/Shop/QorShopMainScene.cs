using System.Collections;

namespace Vantoria.Game.Screens.Shop;

/// <summary>The shop for tickets and hammers. Screens that need more of them open it; the player pays with shells and returns there.</summary>
public partial class QorShopMainScene : QorPointExChangeScene
{
    const int ShopTitle = 2015054, DataUpdated = 2015052;

    const int TicketShelf = 0, HammerShelf = 1;

    public QorBackButton BackButtonScr;

    /// <summary>Most come for these.</summary>
    public QorNumberAnimationGUI redTicketNumberGUI;

    /// <summary>The party screen has sent the player, who lacks tickets for another shelf.</summary>
    bool isForParty;

    /// <summary>On to the draws.</summary>
    public void OnBtnSlotClicked()
    {
        if (IsBusy)
            return;
        Run.EventSlotMainFrameIndex = -1;
        GoTo(SCENE.SLOT);
    }

    protected override IEnumerator Prepare()
    {
        BackButtonScr.SetTitleLabel(ShopTitle);
        redTicketNumberGUI.SetNumber(User.getTicket(true), true);
        isForParty = Run.Handover.NextAddScene == SCENE.TICKET && Run.casinoInfo.OldSceneType == QorCasinoInfo.CHANGE_TYPE.NONE;
        return base.Prepare();
    }

    protected override IEnumerable<Prize> Offers() => base.Offers().Where(prize => Rules.TicketCategoryCheck(prize.Category) || IsHammer(prize));

    protected override int ShelfOf(Prize prize) => IsHammer(prize) ? HammerShelf : TicketShelf;

    protected override void ShowChosen()
    {
        base.ShowChosen();
        redTicketNumberGUI.SetNumberAnime1(User.getTicket(true), true);
    }

    protected override IEnumerator GoDark()
    {
        if (Run.casinoInfo.OldSceneType == QorCasinoInfo.CHANGE_TYPE.NONE)
        {
            if (isForParty && Run.Handover.NextAddScene == SCENE.STAGE_SELECT)
                Run.Handover.NextAddScene = SCENE.MEMBER_CHANGE;
            yield return base.GoDark();
            yield break;
        }
        Run.casinoInfo.SetSceneOfCasinoReturningFromTheTicketPurchase();
        yield return QorFadeSingleton.Instance.WaitTipsOut(Run.FadeTime, true);
        if (Run.Handover.NextAddScene != SCENE.CASINO_PRIZE && QorSpecialItemBGMManager.Instance is { } music)
            music.StopAllBGMCoroutine();
    }

    static bool IsHammer(Prize prize) => prize.Category == (int)ItemCategory.HAMMER;

    /// <summary>Does not return to the calling screen.</summary>
    void GoTo(SCENE next)
    {
        (Run.Handover.NextAddScene, Run.casinoInfo.OldSceneType) = (next, QorCasinoInfo.CHANGE_TYPE.NONE);
        Leave();
    }
}
