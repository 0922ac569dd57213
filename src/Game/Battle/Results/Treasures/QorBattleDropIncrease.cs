/*
 * Lets the player choose a number of tickets and shows the rewards multiplied by the factor that
 * belongs to it. Init builds the page once and starts a fresh choice; arrows and typed numbers
 * then change useTicketNum and ratePow as a pair, and DispTicketNum redraws what depends on them.
 * TapNextButton opens the question, and a yes in TicketCheckCallBack stores the number and
 * notifies the battle. The flags isPopupOpen and isWindowMove lock the controls meanwhile, so each
 * path that ends a popup has to clear its flag.
 */
namespace Vantoria.Game.Battle.Results.Treasures;

/// <summary>
/// Offers to multiply the rewards of a battle for tickets. The page only asks: the battle takes the tickets, and the clear window shows the result.
/// </summary>
public partial class QorBattleDropIncrease : QorOtherBase
{
    const int HelpPage = 68, TicketItem = 950_000, TicketsText = 2005103, TimesText = 2005105, MostText = 2008043, ManyTickets = 99_999;

    public QorBattleClearGUI? battleClearGui;
    public Label HeaderWeaponLabel, HeaderAcceLabel, HeaderDressLabel, HeaderGoodsLabel, HeaderCoinLabel;
    public Label getWeaponLabel, getAcceLabel, getDressLabel, getGoodsLabel, getCoinLabel;
    public Label WeaponPow, AccsePow, DressPow, GoodsPow;

    /// <summary>The chosen tickets of those that the player has, the number typed in, and the resulting factor.</summary>
    public Label usenowTcketLabel, useInputTcketLabel, useRatePowLabel;

    /// <summary>Any number can be typed, but only a few have a rate.</summary>
    public Label MostLabel;

    /// <summary>Grey while no other number can be chosen there.</summary>
    public RestingButton? LessButton, MoreButton;

    public SceneObject? TicketIconObj;
    public TextInput? Input;
    public SceneObject? nextCrossObject;
    public Collider? nextButtonCollider;
    public ImageButton? nextButtonImage;
    public QorDropIncreaseConfirmPopup? DropIncreaseConfirmPopup;
    public SceneObject? _gobjKaiTokuBtn;

    internal long numMissionGetCoin;
    internal int useTicketNum;
    internal int ratePow = 1;

    bool completeInit;

    /// <summary>Time at which the rates blink next, and whether they are seen now.</summary>
    float endTime;
    bool updateFlg;

    long numWeapon, numAcce, numDress, numGoods, numCoin;
    int nowTicketNum;
    QorBattleDropIncreaseData? dropIncreaseData;

    /// <summary>The page is leaving.</summary>
    bool isWindowMove;

    /// <summary>The question or a help page is open.</summary>
    bool isPopupOpen;

    public int RatePow => ratePow;

    Label[] Rates => [WeaponPow, AccsePow, DressPow, GoodsPow];

    bool IsBusy => isWindowMove || isPopupOpen;

    public override void Init(QorOtherMainScene? mainScene)
    {
        // MakePage may run only once: it instantiates the icons and removes none, so a second run
        // would put another set into the grid.
        if (!completeInit)
        {
            MakePage();
            completeInit = true;
        }
        dropIncreaseData = Run.BattleData.dropIncreaseData;
        nowTicketNum = User.getTicket(true);
        var offers = dropIncreaseData?.settingDatas ?? [];
        // Max throws on an empty list, hence the check for offers first.
        MostLabel.Text = offers.Count > 0 ? Tables.GetText(MostText).Put("%d", offers.Max(offer => offer.useTicket).ToString()) : "";
        SetOpenDispInit();
        base.Init(mainScene);
    }

    /// <summary>There were too few tickets after all: the player chooses anew.</summary>
    public void Refuse()
    {
        // Takes back the number that TicketCheckCallBack had stored.
        dropIncreaseData?.SetUseTicket(0);
        nowTicketNum = User.getTicket(true);
        SetOpenDispInit();
    }

    /// <summary>A new choice begins.</summary>
    public void SetOpenDispInit()
    {
        (useTicketNum, ratePow) = (0, 1);
        // Draws from the pair reset just before, so it has to come after it.
        DispTicketNum();
        isPopupOpen = isWindowMove = false;
        ResetScrollView();
    }

    /// <summary>
    /// Hides the base method for callers that hold this type; it does nothing.
    /// </summary>
    public new void Active(bool sw) { }

    public void StartTutrial()
    {
        if (!User.GetTutorialsList(TutorialsType2.DropIncrease))
            TapHelpButton();
    }

    public void TapHelpButton()
    {
        // Stays set after the help is closed, until FinSaveUserTutorial hears that saving has
        // ended.
        isPopupOpen = true;
        QorPopUpManager.Instance.DrawHelp(HelpPage, CloseTutorial);
    }

    public void SetResultExpAndGold(long weaponNum, long acceNum, long dressNum, long goodsNum, long goldNum, int missionGetCoin)
    {
        (numWeapon, numAcce, numDress, numGoods, numMissionGetCoin) = (weaponNum, acceNum, dressNum, goodsNum, missionGetCoin);
        // Mission coins are taken out because the factor must not multiply them. Of 500 coins with
        // 120 from missions, 380 remain; a negative mission number counts as 0 and leaves 500.
        numCoin = goldNum - Math.Max(missionGetCoin, 0);
        foreach (var (label, number) in Gains())
            label.Text = $"{number:N0}";
    }

    /// <summary>
    /// A rate given as empty text is left out of the blinking in FrameStep.
    /// </summary>
    public void SetResultExpPow(string weaponPow, Color weaponColor, string accePow, Color acceColor, string dressPow, Color dressColor,
        string goodsPow, Color goodsColor)
    {
        (WeaponPow.Text, WeaponPow.Color) = (weaponPow, weaponColor);
        (AccsePow.Text, AccsePow.Color) = (accePow, acceColor);
        (DressPow.Text, DressPow.Color) = (dressPow, dressColor);
        (GoodsPow.Text, GoodsPow.Color) = (goodsPow, goodsColor);
    }

    public void SetNowTicket(int ticketNum)
    {
        // The choice itself is kept; if it now exceeds the tickets, the redraw bars the next
        // button.
        nowTicketNum = ticketNum;
        DispTicketNum();
    }

    public void TapArrowButtonL() => Step(-1);

    public void TapArrowButtonR() => Step(1);

    /// <summary>Changes the number of tickets; skips numbers for which the battle has no rate.</summary>
    void ChangeUseTicketNum(int plus)
    {
        var count = useTicketNum + plus;
        // The upper limit is the larger of tickets owned and tickets chosen: with 5 owned and 10
        // typed, 9 is allowed if it has a rate, but 11 is not. A refused step changes nothing, so
        // with rates for 1 and 3 only, a step up from 1 stays at 1. Passing this check also
        // guarantees that the setting read next exists for a count above 0.
        if (!CanUse(count))
            return;
        (useTicketNum, ratePow) = (count, count == 0 ? 1 : dropIncreaseData!.GetSetting(count)!.rate);
        DispTicketNum();
    }

    /// <summary>A typed number that is too high can be lowered step by step.</summary>
    bool CanUse(int count) =>
        count == 0 || count > 0 && count <= Math.Max(nowTicketNum, useTicketNum) && dropIncreaseData?.GetSetting(count) != null;

    /// <summary>Heard from the typed number. Whether there are as many tickets is asked when the choice is confirmed.</summary>
    public void OnItemNumToNuseSubmit(string inputStr)
    {
        // Text that is no number, or one too large for an int, keeps the present choice; empty
        // text counts as 0.
        var count = int.TryParse(inputStr, out var typed) ? typed : inputStr == "" ? 0 : useTicketNum;
        // A number without a setting leaves both values as they were, so the factor still fits the
        // tickets.
        if (dropIncreaseData?.GetSetting(count) is { } setting)
            (useTicketNum, ratePow) = (count, setting.rate);
        DispTicketNum();
        Input.Alive()?.Text = "";
    }

    public void TapNextButton()
    {
        // Typed numbers may exceed the tickets owned, so the amount is checked here once more.
        if (IsBusy || dropIncreaseData == null || useTicketNum <= 0 || useTicketNum > nowTicketNum)
            return;
        _gobjKaiTokuBtn.Alive()?.SetActive(true);
        // Set before the question opens, because TicketCheckCallBack ignores answers while it is
        // clear. Without a question it is cleared again, or the page would stay locked.
        isPopupOpen = true;
        PlaySe003();
        if (DropIncreaseConfirmPopup.Alive() is { } question)
            question.Setup(ratePow);
        else
            isPopupOpen = false;
    }

    /// <summary>The answer to the question.</summary>
    public void TicketCheckCallBack(CallBackType Type)
    {
        if (!isPopupOpen)
            return;
        // Cleared at the first answer, so a second one is ignored.
        isPopupOpen = false;
        if (Type != CallBackType.YES)
            return;
        // Locks the page until SetOpenDispInit clears it, for example through Refuse.
        isWindowMove = true;
        // Stored before the battle is notified, so the number is already there when it reacts.
        dropIncreaseData!.SetUseTicket(useTicketNum);
        QorBattleManager.Instance.Alive()?.NortifyMenuButton(BattleMenu.DropIncreaseTicketOk, useTicketNum);
    }

    public override void TapBackButton()
    {
        // The order matters: an open question takes the key first, and the last test then holds
        // the page while help is open.
        if (isWindowMove || tryPushBackPopup() || isPopupOpen)
            return;
        isWindowMove = true;
        battleClearGui.Alive()?.TapDropIncereaseBackButton();
        base.TapBackButton();
    }

    /// <returns>The key was for the question.</returns>
    bool tryPushBackPopup()
    {
        if (!isPopupOpen || DropIncreaseConfirmPopup.Alive() is not { isClosePopup: false } question)
            return false;
        question.TapCancelButton();
        // The cancel may leave the question open; then the flag has to stay set.
        if (question.isClosePopup)
        {
            PlaySe006();
            isPopupOpen = false;
        }
        // The key is used up in both cases, so the same press does not also leave the page.
        return true;
    }

    void PlaySe003() => BattleMenus.PlaySe(ButtonSounds.Yes);

    void PlaySe006() => BattleMenus.PlaySe(ButtonSounds.No);

    void DispTicketNum()
    {
        // The cap is for display alone; nowTicketNum keeps the full number for the checks.
        usenowTcketLabel.Text = $"{useTicketNum:N0}/{Math.Min(nowTicketNum, ManyTickets):N0}";
        useInputTcketLabel.Text = useTicketNum + Tables.GetText(TicketsText);
        useRatePowLabel.Text = ratePow + Tables.GetText(TimesText);
        // The arrows rest when their step would be refused: at 0 the lower one does, since -1
        // cannot be used.
        LessButton.Alive()?.Show(!CanUse(useTicketNum - 1));
        MoreButton.Alive()?.Show(!CanUse(useTicketNum + 1));
        // More may be typed than there are.
        SetNextButtonAccess(useTicketNum > 0 && useTicketNum <= nowTicketNum);
        foreach (var (label, number) in Gains())
        {
            label.Text = $"{number * ratePow:N0}";
            // The length includes the separators, so 999 keeps the large digits and 1,000, with
            // five characters, gets the small ones. Coins keep their scale.
            if (label != getCoinLabel)
                CangeLabelScale(label);
        }
        SetDispItemIconNumNow(ratePow);
    }

    void SetNextButtonAccess(bool sw)
    {
        BattleMenus.Allow(sw, nextCrossObject, nextButtonCollider);
        // Puts the normal sprite back, whatever the button showed when it was barred.
        if (!sw && nextButtonImage.Alive() is { Target: { } look } button)
            look.SpriteName = button.NormalSprite;
    }

    /// <summary>Long numbers need smaller digits.</summary>
    void CangeLabelScale(Label target) => target.Transform.LocalScale = target.Text.Length > 4 ? new(21, 21, 1) : new(25, 25, 1);

    void CloseTutorial()
    {
        User.SetTutorialsList(TutorialsType2.DropIncrease);
        QorNetWorkAPI.Instance.SaveUserTutorial(FinSaveUserTutorial);
    }

    /// <summary>
    /// Unlocks the page whatever the error code, so a failed save cannot leave it locked.
    /// </summary>
    void FinSaveUserTutorial(ErrorCode eCode) => isPopupOpen = false;

    protected override void EnableStep() => QorInputManager.inputBackButtonEvent += TapBackButton;

    protected override void DisableStep() => QorInputManager.inputBackButtonEvent -= TapBackButton;

    protected override void FrameStep()
    {
        // The input field covers the label.
        if (Input.Alive() is { } field)
            useInputTcketLabel.Enabled = !field.Selected;
        if (Time.Now <= endTime)
            return;
        // Flips about once a second, so a rate is seen for one second and hidden for the next.
        updateFlg = !updateFlg;
        endTime = Time.Now + 1;
        foreach (var label in Rates)
        {
            if (label.Text.Length > 0)
                label.Object.SetActive(updateFlg);
        }
    }

    (Label Label, long Number)[] Gains() =>
        [(getWeaponLabel, numWeapon), (getAcceLabel, numAcce), (getDressLabel, numDress), (getGoodsLabel, numGoods), (getCoinLabel, numCoin)];

    void Step(int by)
    {
        if (!IsBusy)
            ChangeUseTicketNum(by);
    }

    void MakePage()
    {
        // Needs at least four pools, in the order weapon, accessory, dress, goods.
        var pools = Run.BattleData.poolEXP;
        (HeaderWeaponLabel.Text, HeaderAcceLabel.Text, HeaderDressLabel.Text, HeaderGoodsLabel.Text) =
            ($"{pools[0]:N0}", $"{pools[1]:N0}", $"{pools[2]:N0}", $"{pools[3]:N0}");
        HeaderCoinLabel.Text = $"{User.Gold:N0}";
        // Empty rates do not blink; SetResultExpPow fills them.
        foreach (var label in Rates)
            label.Text = "";
        CreateList();
        if (TicketIconObj.Alive() is not { } place || Instantiate(treasurePanelPrefab, place.Transform) is not { } ticket)
            return;
        ticket.Name = "i_ticket_000";
        (ticket.Transform.LocalPosition, ticket.Transform.LocalScale) = (Vector3.Zero, Vector3.One);
        // This icon is not added to dispIconList, so changes of the factor do not reach it.
        ticket.Get<QorDropIncreaseItemIconGUI>()?.Init(TicketItem, false, false, 0);
        ticket.Get<QorDropIncreaseItemIconGUI>()?.changeComit(true);
    }
}
