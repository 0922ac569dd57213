/*
 * Asks the player to confirm the price of a stage, in coins, tickets or materials according to the
 * mode. SetUp fills in the price, the stage's text, the danger sign and the materials, then slides
 * the window in. TapOKButton either refuses with a dialog or opens the helpers. Closing goes
 * through CloseNeedPopUp, which hides the window after the slide. EnabledNeedCoinPopUp has to come
 * before SetUp: it switches the OK area on, and would undo a block set by the materials.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Shows the price of a stage before the player chooses a helper. The payment follows later.</summary>
public partial class QorNeedCoinPopUp : MapNotice
{
    const string Stages = "stagedatas";

    /// <summary>Seconds for which a tap locks the pop-up, and in which it slides away.</summary>
    const float TapLock = 0.51f, SlideTime = 0.31f;

    const int NeedCoins = 2002039, HaveCoins = 2002040, NeedTickets = 2002080, HaveTickets = 2002081;

    const int TooFewCoins = 20000017, TooFewTickets = 20000066, TooFewMaterials = 20000167, MissingMember = 20000058, MissingEvolvedMember = 20000090;

    public Label HaveLabel, NeedLabel, InfoLabel;

    /// <summary>Captions of the price and of the player's stock.</summary>
    public Label[] CoinTitleLabel = [];

    public Sprite[] IconCoin = [], IconTicket = [];

    /// <summary>Warns of a boss beyond the stage's level.</summary>
    public Sprite? Denger;

    /// <summary>Both numbers.</summary>
    public SceneObject PriceInfo;

    /// <summary>Behind the text.</summary>
    public SceneObject tInfoBG;

    public QorCostOffPopUp? CostOffPopUp;

    /// <summary>Collider of the OK button.</summary>
    public BoxCollider OkArea;

    /// <summary>
    /// Set first in SetUp, because the methods that fill the window all choose by it.
    /// </summary>
    Mode mode;
    bool WaitTapAction;

    /// <summary>Of a price that the player can pay.</summary>
    (Color Ink, Color Edge) payable;

    public enum Mode
    {
        Coin = 0,
        Ticket = 1,
        TicketOnly = 2,
        Material = 3,
    }

    protected override void CreationStep()
    {
        // Taken before ShowPrice can recolour the label; a price too high overwrites both colours,
        // and this copy brings them back.
        payable = (NeedLabel.Color, NeedLabel.EffectColor);
        DisabledNeeCoinCPopUp();
    }

    public void EnabledNeedCoinPopUp()
    {
        Object.SetActiveTree(true);
        OkArea.Enabled = true;
    }

    void DisabledNeeCoinCPopUp() => Object.SetActiveTree(false);

    public void SetUp(long _coin, bool isSecond)
    {
        ItemRouteDialog.Alive()?.SetActive(false);
        // The battle type goes before isSecond, which is ignored for a stage paid with materials.
        SetUp(_coin, Rules.GetBattleType(Run.SelectStageID) == BattleType.CheckerBasters ? Mode.Material : isSecond ? Mode.Ticket : Mode.Coin);
    }

    public void SetUp(long _coin, Mode mode)
    {
        this.mode = mode;
        ShowPrice(_coin);
        // Only the numbers are refreshed in this mode; the window neither slides nor unlocks.
        if (mode == Mode.TicketOnly)
            return;
        if (Tables.ContainsId(Stages, Run.SelectStageID))
            ShowStage();
        else
            Denger.Alive()?.Enabled = false;
        ShowMaterials();
        tPosition.Play();
        // A lock may be left from the last visit: the window is hidden 0.31 seconds after a
        // closing tap, which ends the countdown of 0.51 seconds before it can free the taps.
        WaitTapAction = false;
    }

    /// <summary>
    /// The first test that fails speaks: member, materials, then tickets or coins. The last two go
    /// by the values in Map, not by the mode or the amount given to SetUp, so these have to agree.
    /// Owning exactly the price is enough.
    /// </summary>
    public void TapOKButton()
    {
        if (WaitTapAction || tPosition.Enabled)
            return;
        StartWaitTapAction(TapLock);
        var member = Map.StageNeedNPC;
        // The value -1 asks for no member.
        if (member != -1 && !QorStageSelectBattle.HasMember(member))
        {
            var isEvolved = Rules.CheckTransJobCategory(member);
            Refuse(isEvolved ? MissingEvolvedMember : MissingMember, [isEvolved ? Tables.GetText(member) : Tables.GetItemNameFromID(member)]);
        }
        else if (mode == Mode.Material && IsShortageMaterial)
            Refuse(TooFewMaterials);
        else if (Map.EventStageisSecond && User.getTicket(true) < Run.NeedEventStageTicketNum)
            Refuse(TooFewTickets);
        else if (!Map.EventStageisSecond && User.Gold < Map.StageNeedCoin)
            Refuse(TooFewCoins);
        else
        {
            // The helpers are opened here, so the closing below gets false and doesn't call
            // LeavePrice.
            Map.ShowHelpers();
            StartRoutine(CloseNeedPopUp(false, TapBackButtonType.NONE));
        }
    }

    public void TapCancelButton()
    {
        if (WaitTapAction)
            return;
        StartWaitTapAction(TapLock);
        ClosePopUp(TapBackButtonType.NONE);
    }

    public void ClosePopUp(TapBackButtonType type)
    {
        // The dialog over it goes first.
        if (tPosition.Enabled || ItemRouteDialog.Alive() is { Object.Active: true })
            return;
        Run.SetRetryStage(0, 0);
        // A tap on the mask leads to the map in any case, other ways only outside a hunt;
        // cancelling during a hunt returns to the subjugation window.
        var toMap = type == TapBackButtonType.MASK_AREA || !Run.Hunt.IsOn;
        StartRoutine(CloseNeedPopUp(toMap, type));
        if (!toMap)
            StartRoutine(BackToSubjugationInfo());
    }

    void StartWaitTapAction(float _time)
    {
        // An older countdown can still run after SetUp has freed the taps, and would lift the new
        // lock too early.
        StopRoutine(nameof(StartWaitTapActionFunction));
        WaitTapAction = true;
        StartRoutine(nameof(StartWaitTapActionFunction), StartWaitTapActionFunction(_time));
    }

    IEnumerator StartWaitTapActionFunction(float time)
    {
        yield return Wait.Seconds(time);
        WaitTapAction = false;
    }

    /// <param name="isSelectStage">Back to where the player came from; otherwise the caller has opened the next window.</param>
    IEnumerator CloseNeedPopUp(bool isSelectStage, TapBackButtonType type)
    {
        // LeavePrice is called at once, but the action it returns waits for the end of the slide.
        var next = isSelectStage ? Map.LeavePrice(type) : null;
        tPosition.Play(false);
        Map.SetWaitTapBackKey();
        yield return Wait.Seconds(SlideTime);

        // Hidden last: its routines end with it.
        next?.Invoke();
        DisabledNeeCoinCPopUp();
    }

    IEnumerator BackToSubjugationInfo()
    {
        // Must stay shorter than SlideTime, since hiding the window ends this routine as well.
        yield return Wait.Seconds(0.01f);
        sManager.sController.ChangeStagePhase(STAGE_PHASE.SUBJUGATION_INFO, STAGE_PHASE.SUBJUGATION_INFO);
    }

    /// <summary>
    /// Follows each refusal once it is confirmed, and leads back to the map even during a hunt.
    /// </summary>
    void CloseNeedCoinError(CallBackType Type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        StartRoutine(CloseNeedPopUp(true, TapBackButtonType.NONE));
    }

    void Refuse(int text, JsonList? param = null) => QorPopUpManager.Instance.CreateDialog(DialogType.OK, CloseNeedCoinError, text, param);

    void ShowPrice(long coins)
    {
        var isTicket = mode is Mode.Ticket or Mode.TicketOnly;
        foreach (var icon in IconTicket)
            icon.Enabled = isTicket;
        if (mode != Mode.TicketOnly)
            foreach (var icon in IconCoin)
                icon.Enabled = mode == Mode.Coin;
        // ShowMaterials hides both numbers in this mode, so they needn't be written.
        if (mode == Mode.Material)
            return;
        // With tickets the given coins are ignored. A price of 3 against 3 owned keeps the payable
        // colours; against 2 it turns to the warning ones.
        var (price, owned) = isTicket ? (Run.NeedEventStageTicketNum, User.getTicket(true)) : (coins, User.Gold);
        (NeedLabel.Text, HaveLabel.Text) = ($"{price:#,0}", $"{owned:#,0}");
        // Red alone is lost on the dark ground.
        (NeedLabel.Color, NeedLabel.EffectColor) = price > owned ? (RoomColors.Worse, Color.White) : payable;
        CoinTitleLabel[0].Text = Tables.GetText(isTicket ? NeedTickets : NeedCoins);
        CoinTitleLabel[1].Text = Tables.GetText(isTicket ? HaveTickets : HaveCoins);
    }

    void ShowStage()
    {
        var stage = Run.SelectStageID;
        InfoLabel.Text = Tables.GetText(Tables.GetIntFromLabel(Stages, stage, mode == Mode.Ticket ? "event_stage_text_second" : "event_stage_text"));
        var record = User.GetStageClearData(stage);
        // The percentage is erased in the other cases, or that of the stage before would remain.
        if (mode == Mode.Coin && record is { RatioEnt: not 0 })
            CostOffPopUp.Alive()?.SetPercent(record.RatioEnt, false);
        else
            CostOffPopUp.Alive()?.ErasePercent();
        ShowDanger(Tables.GetIntFromLabel(Stages, stage, "stage_boss_id"), record);
    }

    void ShowDanger(int boss, StageStatusStr? record)
    {
        if (Denger == null)
            return;
        // Switched off first, so that each early return below leaves no sign.
        Denger.Enabled = false;
        // A stage without a record counts as group type 0.
        if (boss == 0 || !Tables.ContainsId("enemys", boss) || Rules.CheckGroupStageType(record?.GroupType ?? 0) == GroupStageType.Subjugation)
            return;
        var danger = QorBattleExBossGUI.GetDangerType(false, boss, false);
        if (!QorBattleExBossGUI.ShowDanger(Denger, danger))
            return;
        // The kind of danger matters for the height only when materials are shown.
        var y = mode != Mode.Material ? -173.5f : danger == QorBattleExBossGUI.DangerTypes.Danger ? -190 : -201;
        Denger.Transform.LocalPosition = Denger.Transform.LocalPosition with { Y = y };
    }
}
