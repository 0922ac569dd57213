using System.Collections;

namespace Vantoria.Game.Screens.Party.Decks;

/// <summary>Asks before another shelf is bought, and tells when it hangs. Without enough tickets it leads to their shop.</summary>
public class DeckExtension : SlidingDialog
{
    const int QuestionText = 2009012, OpenedText = 2009013, LackingText = 2009014, ProductText = 2015110;

    /// <summary>Seconds until the shelf is nailed on.</summary>
    const float NailingTime = 1.1f;

    public QorPartyScene PartyScene;
    public Label PopUpLabel;

    /// <summary>Tickets before and after.</summary>
    public ValueChange HaveTicketNum;

    /// <summary>Pay, or go to the tickets; not now; and the only one where there is nothing to choose.</summary>
    public SceneObject OKButton, ShopButton, NOButton, OKButton2;

    /// <summary>The terms.</summary>
    public SceneObject _gobjKaiTokuBtn;

    public enum POPUP_TYPE
    {
        NONE = 0,

        /// <summary>There are enough tickets.</summary>
        EXTENTION_OK = 1,
        EXTENTION_NG = 2,
    }

    internal POPUP_TYPE PopUpType { get; private set; }

    internal void Ask()
    {
        if (!Open())
            return;
        var (owned, price) = (User.getTicket(true), Run.NeedExtensionDeckNum);
        PopUpType = owned < price ? POPUP_TYPE.EXTENTION_NG : POPUP_TYPE.EXTENTION_OK;
        var canPay = PopUpType == POPUP_TYPE.EXTENTION_OK;
        Show(canPay ? QuestionText : LackingText, Run.OpenDeckNum + 1);
        if (canPay)
            HaveTicketNum.Show(owned, owned - price);
        else
            HaveTicketNum.Show(owned);
        Buttons(canPay, toShop: !canPay && QorSceneManager.Instance.CanShow(SCENE.TICKET));
    }

    public void TapOKButton()
    {
        if (!CanTap)
            return;
        Leave();
        if (PopUpType == POPUP_TYPE.EXTENTION_OK)
            PartyScene.StartRoutine(Buy());
        else
            PartyScene.GoToTickets();
    }

    /// <summary>Also called by the back key, and by a tap beside the window.</summary>
    public void TapNOButton()
    {
        if (CanTap)
            Leave();
    }

    /// <summary>Shows the legally required information about the shop.</summary>
    public void OnClickKaiTokuBtn()
    {
        if (CanTap)
            QorKaiTokuDialogManager.Instance.Alive()?.InitTextPanel(
                string.Join('\n', PurchaseTerms.Lines(ProductText).Select(Tables.GetText)).Replace("%d", Run.NeedExtensionDeckNum.ToString()), null);
    }

    IEnumerator Buy()
    {
        var bought = PartyScene.Ask(answer => QorNetWorkAPI.Instance.ExtensionDeck(Run.OpenDeckNum + 1, answer));
        yield return bought;
        if (!bought.IsGranted)
            yield break;
        yield return PartyScene.StartRoutine(PartyScene.HangShelf());
        yield return Wait.Seconds(NailingTime);
        while (!Open())
            yield return null;
        Show(OpenedText, Run.OpenDeckNum);
        HaveTicketNum.Show(User.getTicket(true));
        Buttons(canPay: false, toShop: false);
    }

    void Show(int text, int party) => PopUpLabel.Text = Tables.GetText(text).Replace("%d", party.ToString());

    void Buttons(bool canPay, bool toShop)
    {
        _gobjKaiTokuBtn.SetActive(canPay);
        OKButton.SetActive(canPay);
        ShopButton.SetActive(toShop);
        NOButton.SetActive(canPay || toShop);
        OKButton2.SetActive(!canPay && !toShop);
    }

    void Leave()
    {
        RestButtons();
        Close();
    }
}
