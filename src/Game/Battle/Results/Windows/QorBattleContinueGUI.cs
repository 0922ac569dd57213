namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>Offers to continue a lost battle for a ticket. The battle takes the ticket.</summary>
public partial class QorBattleContinueGUI : QorBattleGUIBase
{
    internal const int TooFewRedTickets = 20000036;

    /// <summary>Lets the pressed button be seen before anything is paid.</summary>
    internal const float PayDelay = 0.3f;

    const int TotalText = 2005012, MessageText = 2005004, ChaseMessageText = 2005023, HuntMessageText = 2005029, ContinueText = 2005007;

    /// <summary>Distances of the buttons when there are two, and when there are three; and of the boxes beside the lone ticket.</summary>
    const float NarrowButtons = 100, WideButtons = 200, LoneBoxes = -82;

    public QorNumberAnimationGUI? ticketCountGUI, continueticketCountGUI;

    /// <summary>Number of all tickets with which the player could pay.</summary>
    public Label? CapLabel;

    public QorTextController? ticketMessageLabel;
    public SceneObject? okButtonObject, cancelButtonObject, challengeTicketContinueButtonObject;

    /// <summary>The button for continue tickets, grey while there are none.</summary>
    public RestingButton? ContinueTicketButton;

    /// <summary>The price, and the player's stock.</summary>
    public SceneObject? necessaryObject, haveObject;

    /// <summary>Boxes, indexed by <see cref="TicketBoxIndex"/>.</summary>
    public TicketBox[] ticketBoxs = [];

    public Label? TitleLabel, MatterLabel, TicketLabel, OkButtonLabel, CancelButtonLabel;

    internal SelectButtonInfo selectButtonInfo;

    int ticketCount;

    /// <summary>Tickets may be bought while the window is open.</summary>
    int oldTicketNum;
    float nextCheckTime, nextCheckTimeInterval = 3;

    /// <summary>Nothing lay over the window in the last frame: the key that closes a notice must not close the window, too.</summary>
    bool isInFront;

    /// <summary>The answer that is being dealt with.</summary>
    public enum SelectButtonInfo
    {
        None = 0,
        TapContinueOk = 1,
        TapOk = 2,
        TapCancel = 3,
        TapKaiToku = 4,
    }

    /// <summary>The boxes with a ticket and a number.</summary>
    public enum TicketBoxIndex
    {
        NecessaryPremiumTicket = 0,
        NecessaryChallengeTicket = 1,
        HavePremiumTicket = 2,
        HaveChallengeTicket = 3,
    }

    /// <summary>A ticket, its number and the cross between them.</summary>
    public class TicketBox
    {
        public SceneObject? BgSprite, TicketSprite, PekeSprite, TicketNumberLabel;
    }

    /// <summary>It opens under the button that asks for it, and a second click would pay or give up.</summary>
    protected override float Rest => SecondClick.Seconds;

    static QorBattleManager Battle => QorBattleManager.Instance;

    static bool IsHunt => QorDynamicStatusManager.Instance.subjugationData.IsSubjugation();

    static bool IsChase => QorDynamicStatusManager.Instance.IsChaseTreasureShipBattle();

    public void SetTicketCount(int num, bool anime, bool buttonCheck)
    {
        // A chase or a hunt can be continued only with premium tickets.
        var onlyPremium = IsChase || IsHunt;
        Show(ticketCountGUI, ticketCount = num, anime);
        Show(continueticketCountGUI, User.ContinueTicketNum, anime);
        CapLabel.Alive()?.Text = MissionText.Put(Tables.GetText(TotalText), onlyPremium ? ticketCount : ticketCount + User.ContinueTicketNum);
        if (buttonCheck)
            okButtonObject.Alive()?.SetActiveTree(num >= 1);

        challengeTicketContinueButtonObject.Alive()?.SetActiveTree(!onlyPremium);
        ContinueTicketButton.Alive()?.Show(User.ContinueTicketNum <= 0);
        ShowBox(TicketBoxIndex.NecessaryChallengeTicket, !onlyPremium);
        ShowBox(TicketBoxIndex.HaveChallengeTicket, !onlyPremium);
        var side = onlyPremium ? NarrowButtons : WideButtons;
        MoveTo(cancelButtonObject, -side);
        MoveTo(okButtonObject, side);
        MoveTo(necessaryObject, onlyPremium ? LoneBoxes : 0);
        MoveTo(haveObject, onlyPremium ? LoneBoxes : 0);
        if (ticketMessageLabel.Alive() is not { } message)
            return;
        message.TextID = IsChase ? ChaseMessageText : !IsHunt ? MessageText : ChosenHunt.CanCostLevels ? HuntMessageText : ContinueText;
        message.UpdateText();
    }

    public void AddTicketCount(int add) => Show(ticketCountGUI, ticketCount = Math.Max(0, ticketCount + add), true);

    public override void ShowWindow(bool sw)
    {
        if (sw)
            selectButtonInfo = SelectButtonInfo.None;
        base.ShowWindow(sw);
    }

    /// <summary>The player has paid, and sees what is left.</summary>
    internal void CloseWith(int tickets)
    {
        SetTicketCount(tickets, true, false);
        ShowWindow(false);
    }

    /// <summary>Tells why nothing was paid; then the buttons answer again.</summary>
    internal static void Refuse(int text) => QorPopUpManager.Instance.CreateDialog(DialogType.OK, _ =>
    {
        QorPopUpManager.Instance.RemoveDialog();
        if (Battle?.battleContinueGUI.Alive() is not { } window)
            return;
        window.EnableButton();
        window.selectButtonInfo = SelectButtonInfo.None;
    }, text, null);

    /// <summary>Continues for a premium ticket.</summary>
    public void TapOkButton() => Answer(SelectButtonInfo.TapOk, BattleMenu.ContinueOk);

    public void TapContinueOkButton() => Answer(SelectButtonInfo.TapContinueOk, BattleMenu.ContinueTicketOk);

    public void TapCancelButton() => Answer(SelectButtonInfo.TapCancel, BattleMenu.ContinueCancel);

    /// <summary>Shows the legally required information about the shop.</summary>
    public void OnClickKaiTokuBtn()
    {
        if (selectButtonInfo != SelectButtonInfo.None)
            return;
        selectButtonInfo = SelectButtonInfo.TapKaiToku;
        var (price, received) = IsChase || IsHunt ? (2015123, 2015124) : (2015113, 2015114);
        QorKaiTokuDialogManager.Instance.Alive()?.InitTextPanel(string.Join('\n',
            PurchaseTerms.Lines(ContinueText, price, received).Select(Tables.GetText)), () => selectButtonInfo = SelectButtonInfo.None);
    }

    protected override void StartStep()
    {
        Battle?.battleContinueGUI = this;
        oldTicketNum = User?.getTicket(true) ?? 0;
        nextCheckTime = nextCheckTimeInterval;
        selectButtonInfo = SelectButtonInfo.None;
    }

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += TapBackButton;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= TapBackButton;

    protected override void DestructionStep()
    {
        if (Battle?.battleContinueGUI == this)
            Battle.battleContinueGUI = null;
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        isInFront = isWindow && selectButtonInfo == SelectButtonInfo.None && BattleMenus.AreFree(Battle) && !BattleMenus.IsMaskOpen;
        nextCheckTime -= Time.Frame;
        if (nextCheckTime >= 0)
            return;
        nextCheckTime = nextCheckTimeInterval;
        var tickets = User?.getTicket(true) ?? oldTicketNum;
        if (tickets != oldTicketNum)
            SetTicketCount(oldTicketNum = tickets, true, true);
    }

    void TapBackButton()
    {
        if (!isInFront)
            return;
        BattleMenus.PlaySe(ButtonSounds.No);
        TapCancelButton();
    }

    static void Show(QorNumberAnimationGUI? counter, int number, bool counts)
    {
        if (counts)
            counter.Alive()?.SetNumberAnime1(number, true);
        else
            counter.Alive()?.SetNumber(number, true);
    }

    static void MoveTo(SceneObject? part, float x)
    {
        if (part.Alive()?.Transform is { } place)
            place.LocalPosition = place.LocalPosition with { X = x };
    }

    void ShowBox(TicketBoxIndex index, bool sw)
    {
        if ((int)index >= ticketBoxs.Length)
            return;
        var box = ticketBoxs[(int)index];
        foreach (var part in (ReadOnlySpan<SceneObject?>)[box.BgSprite, box.TicketSprite, box.PekeSprite, box.TicketNumberLabel])
            part.Alive()?.SetActive(sw);
    }

    void Answer(SelectButtonInfo button, BattleMenu answer)
    {
        if (selectButtonInfo != SelectButtonInfo.None)
            return;
        selectButtonInfo = button;
        pushButton(answer, 0);
    }
}
