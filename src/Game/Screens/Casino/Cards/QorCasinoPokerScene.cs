/*
 * Runs a game of poker from one main button, whose tap picks the next step by pokerState: deal,
 * change the chosen cards, or clear the table. Each step is a coroutine inside Play, which keeps
 * IsBusy true so that taps are refused until it ends. The steps ask PokerHand for cards and the
 * result, start each card's own animation, and wait in WaitCards. A new joker in the final hand
 * sets isBonusGame, and GameEnd then deals again without returning to the bet. Stock and bet are
 * plain fields of the screen, starting at 1,000,000 and 100.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Casino.Cards;

/// <summary>
/// The card table. It has coins of its own, which are worth nothing elsewhere and forgotten when the player leaves: cards are played for fun.
/// </summary>
public class QorCasinoPokerScene : RoomScreen
{
    const int FirstCoins = 1_000_000, BetStep = 100;

    /// <summary>Texts of the results, in their order.</summary>
    const int ResultTexts = 2021230;

    const int BetText = 2021241, ShowText = 2021242, ToBonusText = 2021243, NextText = 2021244, KeepText = 2021245, ChangeText = 2021246;

    /// <summary>Seconds for each letter of a hand's name, and in which it is read.</summary>
    const float LetterTime = 0.04f, ReadTime = 1.4f;

    const string Won = "P_SE_Casino_Common_Win", Lost = "P_SE03_032", Chosen = "P_SE_Casino_Common_Button1";

    /// <summary>Times the bet, by result.</summary>
    static readonly int[] ResultHandRatio = [0, 2, 3, 5, 7, 8, 10, 12, 15, 20, 25];

    static readonly Color kept = Color.White, changed = new(109 / 255f, 247 / 255f, 156 / 255f);

    public QorCasinoPokerCard[] pokerCards = [];
    public Label[] labelChanges = [];
    public QorNumberAnimationGUI labelCoin;
    public Label labelBetCoin, labelPlusCoin, labelResult, labelMainButton;
    public SceneObject objMainButton, labelBonusGame;
    public SceneObject[] betArrowButtons = [];
    public HouseGuest Dealer;
    public QorCasinoStageList CasinoStageList;

    /// <summary>List of payouts.</summary>
    public HandPays Pays;

    readonly PokerHand hand = new();
    /// <summary>
    /// By place, like pokerCards, labelChanges and the hand's Cards: one index means the same card
    /// in each.
    /// </summary>
    readonly bool[] changes = new bool[PokerHand.Size];
    POKER_STATE pokerState;
    bool isPlaying, isBonusGame;
    int haveCoin = FirstCoins, betCoin = BetStep;

    public enum POKER_STATE
    {
        PS_BET = 0,
        PS_CHANGE = 2,
        PS_END = 4,
    }

    /// <summary>Cards are on their way.</summary>
    internal override bool IsBusy => base.IsBusy || isPlaying;

    /// <summary>Deals, shows the hand or clears the table. While cards move it does nothing.</summary>
    public void TapMainButton()
    {
        if (!IsBusy)
            StartRoutine(Play(pokerState switch
            {
                POKER_STATE.PS_BET => DealCard(),
                POKER_STATE.PS_CHANGE => CardChange(),
                _ => GameEnd(),
            }));
    }

    public void TapArrowButtonL() => SetBet(betCoin - BetStep);

    public void TapArrowButtonR() => SetBet(betCoin + BetStep);

    /// <summary>Chooses a card to be changed, or keeps it after all.</summary>
    public void TapCard(SceneObject place)
    {
        var index = Array.FindIndex(pokerCards, card => card.Transform.Parent!.Object == place);
        if (IsBusy || pokerState != POKER_STATE.PS_CHANGE || pokerCards[index].IsAnimation)
            return;
        changes[index] = !changes[index];
        pokerCards[index].StartRoutine(pokerCards[index].ChangeCardTarget(changes[index]));
        ShowChange(index);
        PlaySound(Chosen);
    }

    protected override IEnumerator Prepare()
    {
        Run.Handover.NextAddScene = SCENE.STAGE_SELECT;
        labelCoin.SetNumber(haveCoin, false);
        foreach (var card in pokerCards)
            card.Hide();
        ShowChanges(false);
        ShowBets(true);
        yield break;
    }

    protected override void GoBack()
    {
        // The payout list gets the key first, then the stage list; only when neither takes it is
        // the stage list set up.
        if (!Pays.GoBack() && !CasinoStageList.GoBack())
            CasinoStageList.SetUpStageList();
    }

    protected override IEnumerator GoDark() => QorFadeSingleton.Instance.WaitTipsOut(Run.FadeTime, true);

    /// <summary>
    /// HandPays lists the same figure that a win uses. A full house (6) pays 10 times the bet, or
    /// 20 with lucky cards.
    /// </summary>
    internal static int PayOf(POKER_RESULT result) => ResultHandRatio[(int)result] * (Run.HasLuckyCards ? 2 : 1);

    static void PlaySound(string sound) => QorSoundManager2.Instance.Alive()?.PlayAssetSe(sound, 1, 1);

    /// <summary>The button is away until the cards lie again.</summary>
    IEnumerator Play(IEnumerator step)
    {
        isPlaying = true;
        objMainButton.SetActive(false);
        yield return StartRoutine(step);
        objMainButton.SetActive(true);
        isPlaying = false;
    }

    IEnumerator DealCard()
    {
        ShowBets(false);
        labelPlusCoin.Text = "";
        hand.Begin(isBonusGame);
        // Counts only cards that are dealt, so kept jokers leave no gap: the third card flies
        // after 2 × 0.14 = 0.28 seconds.
        var dealt = 0;
        for (var i = 0; i < PokerHand.Size; i++)
        {
            // Begin has emptied every place but those of kept jokers, so a joker here already lies
            // on the table.
            if (hand.Cards[i].IsJoker)
                continue;
            hand.Draw(i);
            pokerCards[i].StartRoutine(pokerCards[i].StartCard(hand.Cards[i], dealt++));
        }
        yield return WaitCards();
        // The last game's choices must go before ShowChanges, which writes the labels from them.
        Array.Clear(changes);
        ShowChanges(true);
        Enter(POKER_STATE.PS_CHANGE, ShowText);
    }

    IEnumerator CardChange()
    {
        ShowChanges(false);
        var changed = 0;
        for (var i = 0; i < PokerHand.Size; i++)
        {
            if (!changes[i])
                continue;
            // The dropped card stays in the hand's list of drawn ones and can't return. A game
            // uses at most 10 of the 57 cards, so the search finds a free one.
            hand.Draw(i);
            pokerCards[i].StartRoutine(pokerCards[i].ChangeCard(hand.Cards[i], changed++));
        }
        yield return WaitCards();
        yield return Result(hand.JudgeHand());
        // Read after the changes: a joker that was swapped away doesn't count, nor does one kept
        // from the previous game.
        isBonusGame = hand.BringsBonus;
        Enter(POKER_STATE.PS_END, isBonusGame ? ToBonusText : NextText);
    }

    IEnumerator Result(POKER_RESULT result)
    {
        // Results 0 to 10 reach texts 2021230 to 2021240, right below BetText; a flush (5) reads
        // 2021235.
        var name = Tables.GetText(ResultTexts + (int)result);
        labelBonusGame.SetActive(false);
        for (var letters = 1; letters <= name.Length; letters++)
        {
            labelResult.Text = name[..letters];
            yield return Wait.Seconds(LetterTime);
        }
        ReflectionResultCoin(result);
        Dealer.Play(result == POKER_RESULT.PR_NO_PAIR ? "yawn" : "hop");
        PlaySound(result == POKER_RESULT.PR_NO_PAIR ? Lost : Won);
        yield return Wait.Seconds(ReadTime);
    }

    /// <summary>A win is added to the player's stock, up to the largest number; the bet is only taken after a loss.</summary>
    void ReflectionResultCoin(POKER_RESULT result)
    {
        // With a bet of 100, no pair gives −100, and one pair +200 or, with lucky cards, +400. The
        // long keeps a large bet times its payout from overflowing before the clamp.
        var change = result == POKER_RESULT.PR_NO_PAIR ? -betCoin : (long)betCoin * PayOf(result);
        haveCoin = (int)Math.Clamp(haveCoin + change, 0, int.MaxValue);
        labelCoin.SetNumberAnime1(haveCoin, false);
        labelPlusCoin.Text = change < 0 ? $"−{-change:N0}" : $"+{change:N0}";
    }

    /// <summary>Jokers stay for a bonus game, which is dealt at once and costs nothing.</summary>
    IEnumerator GameEnd()
    {
        (labelResult.Text, labelPlusCoin.Text) = ("", "");
        // The cards left lying must be those that Begin keeps, because DealCard starts no
        // animation for them.
        var taken = 0;
        for (var i = 0; i < PokerHand.Size; i++)
            if (!isBonusGame || !hand.Cards[i].IsJoker)
                pokerCards[i].StartRoutine(pokerCards[i].EndCard(taken++));
        yield return WaitCards();
        // Stays lit through the bonus game: ShowBets(false) returns before it would hide the
        // label, and Result puts it out.
        labelBonusGame.SetActive(isBonusGame);
        if (isBonusGame)
            yield return DealCard();
        else
        {
            SetBetNow(betCoin);
            ShowBets(true);
        }
    }

    IEnumerator WaitCards()
    {
        // Needs the cards' routines to have set IsAnimation by the first check, or the step would
        // go on at once.
        while (Array.Exists(pokerCards, card => card.IsAnimation))
            yield return null;
    }

    void Enter(POKER_STATE state, int caption) => (pokerState, labelMainButton.Text) = (state, Tables.GetText(caption));

    void SetBet(int bet)
    {
        if (IsBusy || pokerState != POKER_STATE.PS_BET)
            return;
        SetBetNow(bet);
        PlaySound(Chosen);
    }

    void SetBetNow(int bet)
    {
        // After a loss the bet shrinks to what is left: with 50 coins, 100 becomes 50, and with
        // none it is 0.
        betCoin = Math.Clamp(bet, 0, haveCoin);
        labelBetCoin.Text = $"{betCoin:N0}";
    }

    void ShowBets(bool canChange)
    {
        foreach (var arrow in betArrowButtons)
            arrow.SetActive(canChange);
        if (!canChange)
            return;
        SetBetNow(betCoin);
        labelBonusGame.SetActive(false);
        Enter(POKER_STATE.PS_BET, BetText);
    }

    void ShowChanges(bool isShown)
    {
        for (var i = 0; i < labelChanges.Length; i++)
        {
            labelChanges[i].Enabled = isShown;
            ShowChange(i);
        }
    }

    void ShowChange(int index) =>
        (labelChanges[index].Text, labelChanges[index].Color) = changes[index] ? (Tables.GetText(ChangeText), changed)
            : (Tables.GetText(KeepText), kept);
}
