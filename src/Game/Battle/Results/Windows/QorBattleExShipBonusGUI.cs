/*
 * Runs the offer of a paid bonus wave in two steps: the first card picks the kind of ticket, the
 * second the number to bet. Open takes the offer, resets everything through Init and shows the
 * window; a tap on a ticket leads through GoToBet to the second card, where plus and minus go
 * through Bet, and TapChallengeButton asks a question that HearAnswer settles. The methods share
 * selectInfo, useTicketNum and ChoiceEnd, which decide which taps count at the moment.
 * TapBackButton returns to the first card, and ActiveButtonWindow1 resets those three when its
 * tween has ended.
 */
using ButtonBox = Vantoria.Game.Battle.Results.Windows.QorBattleExShipBonusGUI.Window2ButtonBoxInfo;

namespace Vantoria.Game.Battle.Results.Windows;

/// <summary>Offers a wave full of tiaras: the player chooses a kind of ticket, and then how many to bet.</summary>
public partial class QorBattleExShipBonusGUI : QorBattleGUIBase
{
    /// <summary>The choice, and the bet.</summary>
    public SceneObject? window1, window2;
    public PositionTween? window1Tween, window2Tween;

    /// <summary>The choice is seen where it begins, the bet where it ends.</summary>
    public Vector3 window1TweenFrom, window1TweenTo, window2TweenFrom, window2TweenTo;

    /// <summary>
    /// Anchor of the back button in a corner of the screen; the button slides by changing its distance, in multiples of the screen's width.
    /// </summary>
    public Anchor? window2BackButtonAnchor;
    public PositionTween? window2TweenBackButton;
    public Vector3 window2TweenBackButtonFrom, window2TweenBackButtonTo;

    public Label? labelPlayerLevel, labelPlayerLevel2, labelTiaraAllGetCoinNum, labelTiaraAllGetCoinNum2;
    public Label? labelUseNum, labelUseNum2, labelUseTicketSetMax;
    public int useTicketNumMin = 1, useTicketNumMax = 50;
    public DialogType dialogTypeRed = DialogType.YES_NO, dialogTypeBule = DialogType.YES_NO;
    public int dialogRedTextID = 2008039, dialogRedTitleTextID = 2008040, dialogBuleTextID = 2008041, dialogBuleTitleTextID = 2008042;
    public int titleLabelRedTextID = 2008031, titleLabelBuleTextID = 2008032;

    /// <summary>Stands behind the number of tickets; around it; and tells the largest bet.</summary>
    public int labelUseNumTextID = 2008027, useTicketNumTextID_2_1 = 2008033, useTicketNumTextID_2_2 = 2008034, labelUseTicketSetMaxTextID = 2008043;

    /// <summary>Marks in the last of them the place of the number.</summary>
    public string CheckTextChangeName = "%d";

    /// <summary>Buttons and their places, by <see cref="ButtonPosInfo"/>.</summary>
    public SceneObject?[] buttonPosObjList = [];
    /// <summary>
    /// Read at the same index as buttonPosObjList; an index missing from either list is skipped.
    /// </summary>
    public Vector3[] buttonPosList = [];

    public Collider?[] window1ButtonBoxList = [];

    /// <summary>Grey while the player has too few red tickets; while the bet can't be raised; and while it can't be lowered.</summary>
    public RestingButton? RedButton, MoreButton, LessButton;

    /// <summary>Colliders, indexed by <see cref="Window2ButtonBoxInfo"/>.</summary>
    public Collider?[] window2ButtonBoxList = [];

    public QorBattleNeedCoinPopUp? needCoinPopUp;

    /// <summary>Root of the window; off between offers.</summary>
    public SceneObject? myObject;
    public bool myActive;

    /// <summary>The bet.</summary>
    internal int useTicketNum = 1;

    internal long tiaraAllCoinGetNum2;
    /// <summary>
    /// Guards the choice, whose buttons work only at NONE. It stays RED or BULE throughout the bet,
    /// where Held, the title and the reported answer depend on it.
    /// </summary>
    internal SelectInfo selectInfo;

    TiaraParam tiaraParam = new();

    long tiaraAllCoinGetNum;

    /// <summary>The offer of a wave.</summary>
    public class TiaraParam
    {
        public int playerLevel = 100;

        /// <summary>Coins for one tiara.</summary>
        public int price = 10000;

        /// <summary>Tiaras in the wave.</summary>
        public int allNum = 100;

        public int needTicketNum = 1;
    }

    /// <summary>Means of payment.</summary>
    public enum SelectInfo
    {
        NONE = 0,
        RED = 1,
        BULE = 2,
        CANCEL = 3,
    }

    /// <summary>Buttons of the choice; the last two places are for two buttons only.</summary>
    public enum ButtonPosInfo
    {
        RED = 0,
        BULE = 1,
        CANCEL = 2,
        RED2 = 3,
        CANCEL2 = 4,
        MAX = 5,
    }

    /// <summary>Buttons of the bet.</summary>
    public enum Window2ButtonBoxInfo
    {
        BACK = 0,
        PLUS = 1,
        MINUS = 2,
        CHALLENGE = 3,
        MAX = 4,
    }

    /// <summary>The bet has been made, or the window is on its way back to the choice.</summary>
    public bool ChoiceEnd { get; private set; }

    static QorBattleManager Battle => QorBattleManager.Instance;

    /// <summary>
    /// Tickets of the chosen kind. Before a choice it counts the red ones, as for anything but
    /// BULE.
    /// </summary>
    int Held => selectInfo == SelectInfo.BULE ? User.ContinueTicketNum : User.getTicket(true);

    public void SetAllActive(bool sw)
    {
        myActive = sw;
        myObject.Alive()?.SetActiveTree(sw);
        changeDisp(sw);
    }

    public bool IsActive() => myActive;

    public void Open(TiaraParam tiaraParam)
    {
        if (window2BackButtonAnchor.Alive() is { UiCamera: null } corner)
            corner.UiCamera = Camera.Main;
        this.tiaraParam = tiaraParam;
        useTicketNum = 1;
        // Widened to long before multiplying, as a product such as 10,000 * 300,000 =
        // 3,000,000,000 is beyond an int. Bet and totals are set before Init, which writes them to
        // the labels.
        tiaraAllCoinGetNum = tiaraAllCoinGetNum2 = (long)tiaraParam.price * tiaraParam.allNum;
        Init();
        ShowWindow(true);
    }

    public void Close() => ShowWindow(false);

    public void Init()
    {
        ChoiceEnd = false;
        // Reset before SetNeedTicketNum, whose title depends on it; NONE gives the red title.
        selectInfo = SelectInfo.NONE;
        SetNeedTicketNum(tiaraParam.needTicketNum);
        window1Tween.Alive()?.Play(false);
        Slide(false);
        ShowChoice();
        window2.Alive()?.SetActiveTree(false);

        Write(labelPlayerLevel, tiaraParam.playerLevel);
        Write(labelPlayerLevel2, tiaraParam.playerLevel);
        Write(labelTiaraAllGetCoinNum, tiaraAllCoinGetNum);
        Write(labelTiaraAllGetCoinNum2, tiaraAllCoinGetNum2);
        labelUseNum.Alive()?.Text = useTicketNum + Tables.GetText(labelUseNumTextID);
        // Puts the largest bet in place of the mark, so a text with %d shows 50 by default; upper
        // or lower case in the mark makes no difference.
        labelUseTicketSetMax.Alive()?.Text = Tables.GetText(labelUseTicketSetMaxTextID)
            .Replace(CheckTextChangeName, useTicketNumMax.ToString(), StringComparison.OrdinalIgnoreCase);
        ShowBet();
    }

    void SetNeedTicketNum(int num)
    {
        if (needCoinPopUp.Alive() is not { } price)
            return;
        price.SetUp(0, QorBattleNeedCoinPopUp.Mode.TicketOnly);
        price.SetNeedNum(num);
        price.setTitleLabelText(getSelectTitleStr());
    }

    string getSelectTitleStr() => Tables.GetText(selectInfo == SelectInfo.BULE ? titleLabelBuleTextID : titleLabelRedTextID);

    bool HasRedTickets => User.getTicket(true) >= tiaraParam.needTicketNum;

    /// <summary>
    /// One blue ticket is enough here, while the red ones are measured against needTicketNum.
    /// </summary>
    bool getBuleButtonAcitve() => User.ContinueTicketNum > 0;

    public void TapRedTicketChallenge()
    {
        // With too few tickets the window stays open.
        if (selectInfo == SelectInfo.NONE && HasRedTickets)
            GoToBet(SelectInfo.RED);
    }

    public void TapBuleTicketChallenge()
    {
        if (selectInfo == SelectInfo.NONE)
            GoToBet(SelectInfo.BULE);
    }

    /// <summary>Declines.</summary>
    public void TapCancelButton0()
    {
        if (selectInfo != SelectInfo.NONE)
            return;
        // Leaving NONE makes the buttons of the choice deaf at once, so a second tap while the
        // window closes can't pay or decline again.
        selectInfo = SelectInfo.CANCEL;
        pushButton(BattleMenu.PayExCancel, 0);
        Close();
        window1Tween.Alive()?.Play();
    }

    /// <summary>
    /// The wish is first held between minimum and maximum, then cut to the tickets held. With 7
    /// held and 7 bet, 8 comes back as 7, which Bet ignores as no change; with none held the result
    /// is 0, which Bet refuses too.
    /// </summary>
    public void TapPlusButton() => Bet(getTicketRangeNum(useTicketNum + 1));

    public void TapMinusButton() => Bet(getTicketRangeNum(useTicketNum - 1));

    /// <summary>As many tickets as the player may bet and has.</summary>
    int getTicketRangeNum(int use_ticket_num) => Math.Min(Math.Clamp(use_ticket_num, useTicketNumMin, useTicketNumMax), Held);

    public void TapChallengeButton()
    {
        // ChoiceEnd stays false while the question is open: nothing is settled until HearAnswer
        // gets YES, and any other answer leaves the bet as it was.
        if (ChoiceEnd || useTicketNum < 0 || useTicketNum > useTicketNumMax)
            return;
        var isBlue = selectInfo == SelectInfo.BULE;
        QorPopUpManager.Instance.CreateDialog(isBlue ? dialogTypeBule : dialogTypeRed, HearAnswer, isBlue ? dialogBuleTextID : dialogRedTextID,
            isBlue ? dialogBuleTitleTextID : dialogRedTitleTextID, [useTicketNum]);
    }

    public void TapBackButton()
    {
        if (ChoiceEnd)
            return;
        // Blocks the bet's buttons on the way back. selectInfo also keeps its value until
        // ActiveButtonWindow1, so the choice can't be answered before its tween has ended.
        ChoiceEnd = true;
        Slide(false);
        EnableBet(false);
        CallLater(nameof(DisableWindow2), Length(window2Tween));
        window1.Alive()?.SetActiveTree(true);
        window1Tween.Alive()?.Play(false);
        CallLater(nameof(ActiveButtonWindow1), Length(window1Tween));
    }

    /// <summary>The shop that lay over the window is closed.</summary>
    public void ticketShopCancel() => EnableButton();

    public void continueTicketZeroErrorDialogMessage(CallBackType Type) => QorPopUpManager.Instance.RemoveDialog();

    public override void setButtonEnabled(bool sw)
    {
        base.setButtonEnabled(sw);
        // Only one card gets its buttons back. While both are active during a slide the bet has
        // precedence, as window2's own active flag decides.
        var isBet = window2.Alive() is { ActiveSelf: true };
        EnableChoice(sw && !isBet);
        EnableBet(sw && isBet);
    }

    Collider? getWindow2ButtonBox(ButtonBox box_info) =>
        (int)box_info < window2ButtonBoxList.Length ? window2ButtonBoxList[(int)box_info].Alive() : null;

    void enableWindow2BoxCollider(ButtonBox box_info, bool enable) => getWindow2ButtonBox(box_info).Alive()?.Enabled = enable;

    void setAutoTicketNumCollderAll(SelectInfo select_info)
    {
        setAutoTicketNumCollder(select_info, ButtonBox.MINUS, useTicketNum);
        setAutoTicketNumCollder(select_info, ButtonBox.PLUS, useTicketNum);
    }

    /// <summary>Limits the bet to at least one ticket and at most those that the player has.</summary>
    void setAutoTicketNumCollder(SelectInfo select_info, ButtonBox box_info, int use_ticket_num)
    {
        if (select_info is SelectInfo.RED or SelectInfo.BULE)
        {
            // Minus needs a ticket and a bet above the minimum; plus needs a bet below both the
            // tickets held and the maximum. With 7 held and a maximum of 50, a bet of 7 turns plus
            // off and leaves minus on.
            enableWindow2BoxCollider(box_info, box_info == ButtonBox.MINUS
                ? Held > 0 && use_ticket_num > useTicketNumMin
                : use_ticket_num < Math.Min(Held, useTicketNumMax));
        }
    }

    void DisableWindow1() => window1.Alive()?.SetActiveTree(false);

    void DisableWindow2() => window2.Alive()?.SetActiveTree(false);

    /// <summary>Back at the choice, everything begins anew.</summary>
    void ActiveButtonWindow1()
    {
        (ChoiceEnd, useTicketNum, selectInfo) = (false, 1, SelectInfo.NONE);
        ShowChoice();
        // Runs after the reset to one ticket and NONE, so the total and the grey buttons fit the
        // new state.
        ShowBet();
    }

    void ActiveButtonWindow2() => EnableBet(true);

    protected override void StartStep()
    {
        Battle?.battleExShipBonusGUI = this;
        // Fills in the default offer. Open replaces the whole object, so a caller's offer brings
        // its own needTicketNum.
        tiaraParam.needTicketNum = QorDynamicStatusManager.Instance.needContinueTicketNum;
        SetWay(window1Tween, window1TweenFrom, window1TweenTo);
        SetWay(window2Tween, window2TweenFrom, window2TweenTo);
        SetWay(window2TweenBackButton, window2TweenBackButtonFrom, window2TweenBackButtonTo);
        SetAllActive(myActive);
    }

    protected override void DestructionStep()
    {
        if (Battle?.battleExShipBonusGUI == this)
            Battle.battleExShipBonusGUI = null;
    }

    protected override void PhysicsStep()
    {
        // The tween moves only its own transform; its X is copied into the anchor's offset, where
        // 0.5 means half a screen's width. Without this step the back button would stay put while
        // the bet slides.
        if (myActive && window2BackButtonAnchor.Alive() is { } corner && window2TweenBackButton.Alive() is { } slide)
            corner.RelativeOffset = corner.RelativeOffset with { X = slide.Transform.LocalPosition.X };
    }

    static void SetWay(PositionTween? tween, Vector3 from, Vector3 to)
    {
        if (tween.Alive() is { } slide)
            (slide.From, slide.To) = (from, to);
    }

    /// <summary>
    /// Groups the digits by the current culture and keeps a lone zero: 1234567 becomes 1,234,567 in
    /// English, and 0 stays 0.
    /// </summary>
    static void Write(Label? label, long number) => label.Alive()?.Text = $"{number:#,0}";

    static float Length(Tweener? tween) => tween.Alive()?.Duration ?? 0;

    void ShowChoice()
    {
        window1.Alive()?.SetActiveTree(true);
        EnableChoice(true);
        EnableBet(false);
        RedButton.Alive()?.Show(!HasRedTickets);
        var hasBlue = getBuleButtonAcitve();
        // Without blue tickets the two remaining buttons use the entries RED2 and CANCEL2, which
        // hold object and place for the layout of two.
        ButtonPosInfo[] shown = hasBlue ? [ButtonPosInfo.RED, ButtonPosInfo.BULE, ButtonPosInfo.CANCEL] : [ButtonPosInfo.RED2, ButtonPosInfo.CANCEL2];
        foreach (int i in shown)
        {
            if (i < buttonPosObjList.Length && i < buttonPosList.Length)
                buttonPosObjList[i].Alive()?.Transform.LocalPosition = buttonPosList[i];
        }
        if ((int)ButtonPosInfo.BULE < buttonPosObjList.Length)
            buttonPosObjList[(int)ButtonPosInfo.BULE].Alive()?.SetActiveTree(hasBlue);
    }

    void GoToBet(SelectInfo choice)
    {
        // Must come before the price and ShowBet, as the title and Held are read from it.
        selectInfo = choice;
        window1Tween.Alive()?.Play();
        CallLater(nameof(DisableWindow1), Length(window1Tween));
        EnableChoice(false);
        SetNeedTicketNum(tiaraParam.needTicketNum);
        ShowBet();
        window2.Alive()?.SetActiveTree(true);
        // Off until the tween has ended, so a tap can't hit a button that is still sliding in;
        // ActiveButtonWindow2 then turns them on.
        EnableBet(false);
        Slide(true);
        CallLater(nameof(ActiveButtonWindow2), Length(window2Tween));
    }

    void Bet(int number)
    {
        if (ChoiceEnd || number <= 0 || number == useTicketNum)
            return;
        useTicketNum = number;
        ShowBet();
        setAutoTicketNumCollderAll(selectInfo);
    }

    void ShowBet()
    {
        // Tries the step: a button rests when the range hands back the present bet. At 1, the wish
        // for 0 is raised to 1, so LessButton rests; at 50 with 80 held, 51 is lowered to 50, so
        // MoreButton does.
        LessButton.Alive()?.Show(useTicketNum == getTicketRangeNum(useTicketNum - 1));
        MoreButton.Alive()?.Show(useTicketNum == getTicketRangeNum(useTicketNum + 1));
        labelUseNum2.Alive()?.Text = Tables.GetText(useTicketNumTextID_2_1) + useTicketNum + Tables.GetText(useTicketNumTextID_2_2);
        tiaraAllCoinGetNum2 = (long)tiaraParam.price * tiaraParam.allNum * useTicketNum;
        Write(labelTiaraAllGetCoinNum2, tiaraAllCoinGetNum2);
    }

    void HearAnswer(CallBackType answer)
    {
        QorPopUpManager.Instance.RemoveDialog();
        if (answer != CallBackType.YES)
            return;
        // From here the bet is settled: Bet, TapChallengeButton and TapBackButton do nothing until
        // Init lowers ChoiceEnd for the next offer.
        ChoiceEnd = true;
        // The kind of ticket picks the message; the number is not passed along and stays in
        // useTicketNum.
        pushButton(selectInfo == SelectInfo.BULE ? BattleMenu.PayExContinueOk : BattleMenu.PayExOk, 0);
        Close();
        Slide(false);
        EnableBet(false);
    }

    /// <summary>The bet comes in or leaves, and its back button with it.</summary>
    void Slide(bool comes)
    {
        window2Tween.Alive()?.Play(comes);
        window2TweenBackButton.Alive()?.Play(comes);
    }

    void EnableChoice(bool sw)
    {
        foreach (var button in window1ButtonBoxList)
            button.Alive()?.Enabled = sw;
    }

    void EnableBet(bool sw)
    {
        foreach (var button in window2ButtonBoxList)
            button.Alive()?.Enabled = sw;
        // Comes after the loop, which has switched on plus and minus as well; the limits then take
        // back what the bet forbids.
        if (sw)
            setAutoTicketNumCollderAll(selectInfo);
    }
}
