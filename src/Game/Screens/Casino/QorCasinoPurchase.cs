/*
 * Sells medals for coins, and stamina, a higher medal limit or a higher bet for tickets. The till
 * has no routines of its own: Screen runs them and sends the requests. Opening asks the server for
 * the prices, fills the offers and then shows the window. Each tap checks whether the offer is
 * possible and affordable and asks the player; both ways of paying end in Buy, which refreshes the
 * till, tells the screen and thanks. Prices and limits are read from the shared Run.casinoInfo.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Casino;

/// <summary>The till of the medal house: medals for coins; for tickets stamina, higher bets and the right to buy more medals.</summary>
public class QorCasinoPurchase : RoomWindow
{
    const int ChooseText = 20000119, LacksCoinsText = 20000120, FullText = 20000121, HighestLimitText = 20000122, HighestBetText = 20000123,
        RestedText = 20000124, LacksTicketsText = 20000036, ToShopText = 20000129, TermsText = 2015120, StillFullText = 2021034;

    /// <summary>Only the reels are played for medals.</summary>
    const CasinoGameType Game = CasinoGameType.Slot;

    const string CoinSound = "P_SE_Casino_Common_Medal";

    /// <summary>Question before the purchase, and message after it.</summary>
    static readonly Dictionary<PURCHASE_TYPE, (int Question, int Thanks)> texts = new()
    {
        [PURCHASE_TYPE.EXCHANGE_MEDAL_LIMIT_UP] = (2021024, 2021031),
        [PURCHASE_TYPE.BET_LIMIT_UP] = (2021025, 2021032),
        [PURCHASE_TYPE.STAMINA_RECOVERY] = (2021026, 2021033),
    };

    public RoomScreen Screen;
    /// <summary>What the player can pay with.</summary>
    public Label Coins, Tickets;

    public TillOffer BuyMedal, StaminaRecovery, LimitUp, BetLimitUp;
    public MedalCount Count;

    /// <summary>
    /// The numbers are sent to the server as they stand, so they can't be renumbered freely.
    /// </summary>
    public enum PURCHASE_TYPE
    {
        BUY_MEDAL = 1,
        EXCHANGE_MEDAL_LIMIT_UP = 2,
        STAMINA_RECOVERY = 3,
        BET_LIMIT_UP = -1,
    }

    static QorCasinoInfo Casino => Run.casinoInfo;

    /// <summary>Medals that the player may still buy.</summary>
    static int Room => (int)Math.Clamp(Casino.MedalExChangeNow - User.CasinoMedal, 0, int.MaxValue);

    /// <summary>
    /// The limit after one more step: with 1,000 now and steps of 500 it is 1,500.
    /// </summary>
    static int NextLimit => Casino.MedalExChangeNow + Casino.oneTimeUpgradeMedalExchangeNum;

    static int Bet => Casino.GetNowBETMax(Game);

    static int NextBet => Bet + Casino.GetOneTimeOpenBet(Game);

    /// <summary>
    /// A rate below 1 yields 0 instead of a division by zero. Parts of a medal are dropped: 1,050
    /// coins at a rate of 100 buy 10. The cap comes before the cast, which could overflow
    /// otherwise.
    /// </summary>
    static int Affordable => Casino.ExchangeRateCoin < 1 ? 0 : (int)Math.Min(User.Gold / Casino.ExchangeRateCoin, int.MaxValue);

    /// <summary>
    /// Blocks the buttons while the screen is busy or the dialog for the number of medals is open.
    /// </summary>
    bool CanUse => CanTap && !Screen.IsBusy && !Count.DrawDialog;

    /// <summary>Opens the till from a button of its screen.</summary>
    public void TapCasinoPurchaseButton()
    {
        if (!isShowMove && !Screen.IsBusy)
            Screen.StartRoutine(SetCasinoPurchase());
    }

    /// <summary>The player went for tickets from here, and goes on where he was.</summary>
    internal void ReturnFromShop(QorCasinoInfo.CHANGE_TYPE screen)
    {
        if (Casino.OldSceneType != screen)
            return;
        // Cleared before the till opens, so that one trip to the shop reopens it only once.
        Casino.OldSceneType = QorCasinoInfo.CHANGE_TYPE.NONE;
        TapCasinoPurchaseButton();
    }

    /// <summary>Opens once the prices are known.</summary>
    internal IEnumerator SetCasinoPurchase()
    {
        Casino.GemeType = Game;
        var answer = Screen.Ask(done => QorNetWorkAPI.Instance.CasinoPurchaseInfo((int)Game, done));
        yield return answer;
        // Without an answer the till stays shut, as its prices would be missing or old.
        if (!answer.IsGranted)
            yield break;
        ShowOffers();
        Open();
    }

    public void TapBuyMedalButton()
    {
        if (!CanUse)
            return;
        // The limit is checked before the coins, so a player who lacks both hears about the limit.
        // Otherwise the smaller of the two numbers is the most he can choose.
        if (Room < 1)
            PrizeExchange.Say(FullText);
        else if (Affordable < 1)
            PrizeExchange.Say(LacksCoinsText);
        else
            Count.Ask(Math.Min(Room, Affordable));
    }

    public void TapStaminaRecoveryButton()
    {
        if (CanUse && IsPossible(!Casino.IsMaxStamina(), RestedText, Casino.needStaminaUpdateTicketNum))
            AskToBuy(PURCHASE_TYPE.STAMINA_RECOVERY, Casino.needStaminaUpdateTicketNum, Casino.maxStamina);
    }

    public void TapMedalChangeLimitUpButton()
    {
        // A step that lands exactly on the maximum is still sold. ShowOffers repeats this test,
        // and the one for bets, so change them together.
        if (CanUse && IsPossible(NextLimit <= Casino.MedalExchangeMax, HighestLimitText, Casino.needUpgradeMedalExchangeTicketNum))
            AskToBuy(PURCHASE_TYPE.EXCHANGE_MEDAL_LIMIT_UP, Casino.needUpgradeMedalExchangeTicketNum, NextLimit);
    }

    public void TapBetLimitUpButton()
    {
        // Unlike the medal limit, the next bet has to stay below its bound: with a bound of 100, a
        // step to 100 is refused.
        if (CanUse && IsPossible(NextBet < Casino.GetBETMaxLimit(Game), HighestBetText, Casino.GetNeedOpenBetTicketNum(Game)))
            AskToBuy(PURCHASE_TYPE.BET_LIMIT_UP, Casino.GetNeedOpenBetTicketNum(Game), NextBet);
    }

    /// <summary>Shows the legally required information about the shop.</summary>
    public void OnClickKaiTokuBtn()
    {
        if (CanUse)
            QorKaiTokuDialogManager.Instance.Alive()?.InitTextPanel(string.Join('\n', PurchaseTerms.Lines(TermsText).Select(Tables.GetText))
                .Replace("%d", Casino.needStaminaUpdateTicketNum.ToString()), null);
    }

    public override void TapBackButton()
    {
        if (CanUse)
            Close();
    }

    /// <summary>First the number of medals, then the till.</summary>
    internal override bool GoBack() => isShowMove && Count.GoBack() || base.GoBack();

    /// <summary>
    /// Not a mere test: it also tells the player to choose a number when there is none.
    /// </summary>
    internal static bool CanSell(int medals)
    {
        if (medals < 1)
            PrizeExchange.Say(ChooseText);
        return medals > 0;
    }

    internal void SellMedals(int medals)
    {
        // Widened before multiplying: 50,000 medals at 100,000 coins cost 5,000,000,000, too much
        // for an int.
        var price = (long)medals * Casino.ExchangeRateCoin;
        Screen.StartRoutine(Buy(PURCHASE_TYPE.BUY_MEDAL, 2021030, [$"{medals:N0}"], done =>
            QorNetWorkAPI.Instance.CasinoPurchase((int)Game, (int)PURCHASE_TYPE.BUY_MEDAL, medals, price, User.Gold - price, -1, -1, done)));
    }

    /// <summary>Shows the reason when the purchase isn't possible.</summary>
    static bool IsPossible(bool isOffered, int refusal, int tickets)
    {
        if (!isOffered)
            PrizeExchange.Say(refusal);
        // A negative ticket price stops the purchase without a message.
        return isOffered && tickets >= 0;
    }

    /// <summary>
    /// The type needs an entry in texts; BUY_MEDAL has none, and looking it up would throw. A
    /// raised limit may still be of no use: with 1,800 medals and a new limit of 1,500, Room stays
    /// 0, so the question is a different one.
    /// </summary>
    void AskToBuy(PURCHASE_TYPE type, int tickets, int after)
    {
        if (User.getTicket(true) < tickets)
        {
            OfferShop();
            return;
        }
        QorPopUpManager.Instance.CreateDialog(DialogType.YES_NO, answer =>
        {
            QorPopUpManager.Instance.RemoveDialog();
            // Unused values go out as -1: here medals and coins, in SellMedals the tickets. The
            // remaining tickets are counted when the request is sent, not when the question is
            // shown.
            if (answer == CallBackType.YES)
                Screen.StartRoutine(Buy(type, texts[type].Thanks,
                    type == PURCHASE_TYPE.BET_LIMIT_UP ? [Casino.GetCasinoGameName(Game), $"{after:N0}"] : [$"{after:N0}"], done =>
                        QorNetWorkAPI.Instance.CasinoPurchase((int)Game, (int)type, -1, -1, -1, tickets, User.getTicket(true) - tickets, done)));
        }, IsInVain(type, after) ? StillFullText : texts[type].Question, [$"{tickets}", $"{after:N0}", $"{User.CasinoMedal:N0}"]);
    }

    /// <summary>Many have won more medals than the next limit lets them buy.</summary>
    static bool IsInVain(PURCHASE_TYPE type, int after) => type == PURCHASE_TYPE.EXCHANGE_MEDAL_LIMIT_UP && User.CasinoMedal >= after;

    void OfferShop()
    {
        if (!QorSceneManager.Instance.CanShow(SCENE.TICKET))
        {
            PrizeExchange.Say(LacksTicketsText);
            return;
        }
        QorPopUpManager.Instance.CreateDialog(DialogType.YES_NO, answer =>
        {
            QorPopUpManager.Instance.RemoveDialog();
            if (answer != CallBackType.YES)
                return;
            Casino.SetTherCurrentCasinoScene();
            // The destination has to be set before the screen is left.
            Run.Handover.NextAddScene = SCENE.TICKET;
            Screen.Leave();
        }, ToShopText, null);
    }

    IEnumerator Buy(PURCHASE_TYPE type, int thanks, JsonList words, Action<NetWorkCallBack> send)
    {
        var answer = Screen.Ask(send);
        yield return answer;
        if (!answer.IsGranted)
            yield break;
        if (type == PURCHASE_TYPE.BUY_MEDAL)
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(CoinSound, 1, 1);
        ShowOffers();
        // Found by name: the screens of the casino declare a public UpdateCasinoPurchase, and
        // renaming it there alone would cut them off. It follows a granted purchase only.
        Screen.Object.Send("UpdateCasinoPurchase", this);
        PrizeExchange.Say(thanks, words);
    }

    void ShowOffers()
    {
        var tickets = User.getTicket(true);
        (Coins.Text, Tickets.Text) = ($"{User.Gold:N0}", $"{tickets:N0}");
        BuyMedal.Show($"{User.CasinoMedal:N0} / {Casino.MedalExChangeNow:N0}", Casino.ExchangeRateCoin, User.Gold, isReady: Room > 0);
        StaminaRecovery.Show(Casino.stamina, Casino.maxStamina, Casino.needStaminaUpdateTicketNum, tickets);
        // 0 takes the place of the next value when no further step is sold.
        LimitUp.Show(Casino.MedalExChangeNow, NextLimit <= Casino.MedalExchangeMax ? NextLimit : 0,
            Casino.needUpgradeMedalExchangeTicketNum, tickets);
        BetLimitUp.Show(Bet, NextBet < Casino.GetBETMaxLimit(Game) ? NextBet : 0, Casino.GetNeedOpenBetTicketNum(Game), tickets);
    }
}
