/*
 * Fills the board of a bell from info: its words, featured and promised items, end time and the
 * buttons by which it can be rung. ShowThings has to run before ShowWays, which reads whether the
 * promised reward is visible. The buttons' active state is also what TapBell reads to choose a
 * way. Taps pass through Ring or the line-up and preview calls, and each is dropped while
 * SlotScene.CanTap is false.
 */
using static Vantoria.Game.Data.Running.QorSlotTypes;

namespace Vantoria.Game.Screens.Draws.Frames;

// Texts and buttons of the board.
public partial class QorSlotFrameManager
{
    const int RingText = 2015023, PromiseText = 2015065, FreeUsedText = 2015068, TollUsedText = 2015069, UntilText = 2015166,
        ListText = 2095678, ChancesText = 2095680;

    /// <summary>Between the parts of a date: after the month, the day, the day of the week, the hour and the minute.</summary>
    const int Month = 2015031, Day = 2015032, Week = 2015033, Hour = 2015034, Minute = 2015022;

    /// <summary>Weekdays, beginning with Sunday.</summary>
    static readonly int[] WeekTextID = [2015030, 2015024, 2015025, 2015026, 2015027, 2015028, 2015029];

    public Label ItemName, Message, TimeLabel, SlotCountLabel, FinishSlotNumLabel;

    /// <summary>The note with the time until which the bell hangs here.</summary>
    public SceneObject TimeBG;

    /// <summary>Places for the bell's featured items, from the rarest.</summary>
    public Transform[] Featured = [];

    /// <summary>Shows the reward that is guaranteed after a number of draws.</summary>
    public SceneObject ItemInfoRoot;
    public Transform ItemIconRoot;

    public SceneObject LineupButton, FinishOneTimeObject;
    public Label LineupWords;

    public PriceButton OneButton, TenButton, FreeButton, TollButton, EnjoyButton;

    /// <summary>
    /// Borrowed from the icon pool. AddIcon enters them, and GiveBack returns them before others
    /// are shown.
    /// </summary>
    readonly List<SceneObject> icons = [];

    /// <summary>
    /// Both values must be above 0; while info is null this is false.
    /// </summary>
    internal bool IsTimeTold => info is { DisplayLimitTime: > 0, slotEndTime: > 0 };

    /// <summary>Opens the preview of the featured items.</summary>
    void TapMovieButton()
    {
        if (SlotScene.CanTap)
            SlotScene.DrawItemPreView(info.FeaturedProductItemID);
    }

    public void TapLineupButton()
    {
        if (!SlotScene.CanTap)
            return;
        // This kind has a line-up view of its own.
        if (Kind == RedrawSlotPlus)
            SlotScene.DrawRedrawSlotLineup(info.slotId);
        else
            SlotScene.DrawSlotLineup(info.slotId);
    }

    public void Tap1RunButton() => Ring(one: true);

    public void Tap10RunButton() => Ring();

    public void TapFreeRunButton() => Ring(free: true);

    public void TapTollRunButton() => Ring(toll: true);

    public void TapEnjoyRunButton() => Ring();

    /// <summary>The bell itself was tapped. Its first way to be rung asks before anything is paid.</summary>
    internal void TapBell() => Ring(OneButton.Object.ActiveSelf, FreeButton.Object.ActiveSelf, TollButton.Object.ActiveSelf);

    /// <summary>
    /// With no flag set this is the ten-draw button or the one for Enjoy; the arguments don't tell
    /// these two apart.
    /// </summary>
    void Ring(bool one = false, bool free = false, bool toll = false)
    {
        if (SlotScene.CanTap)
            SlotScene.CheckSlotRun(one, free, toll);
    }

    void ShowWords()
    {
        ItemName.Text = Tables.GetText(info.slotTextId);
        // The text is filled in only if it has all of %d1, %d2 and %d3; with one missing it is
        // shown as it stands. Both kinds of event bell use the values of EventSlot.
        var words = Tables.GetText(info.slotInfoTextId);
        // Prizes in coins grow with the player.
        Message.Text = Kind is EventSlot or EventSlotPlus && words.Contains("%d1") && words.Contains("%d2") && words.Contains("%d3")
            ? User.GetCoinClearanceRateLevelStringMultiple(QorSlotTypes.EventSlot, true, words) : words;
    }

    void ShowThings()
    {
        GiveBack();
        // The first ID that isn't positive ends the row, so a gap hides what comes after it.
        // Without such an end, info needs at least as many IDs as there are places.
        for (var i = 0; i < Featured.Length && info.FeaturedProductItemID[i] > 0; i++)
            AddIcon(info.FeaturedProductItemID[i], Featured[i])?.SetIconClick(Object, nameof(TapMovieButton));
        var isPromised = info is { NextItemGetSlotCount: > 0, NextGetItem: > 0 };
        ItemInfoRoot.SetActive(isPromised);
        if (!isPromised)
            return;
        AddIcon(info.NextGetItem, ItemIconRoot);
        SlotCountLabel.Text = Tables.GetText(PromiseText).Put("%d", info.NextItemGetSlotCount.ToString());
    }

    void ShowTime()
    {
        TimeBG.SetActive(IsTimeTold);
        if (IsTimeTold)
            TimeLabel.Text = Tables.GetText(UntilText).Replace("%p0", Date(info.slotEndTime));
    }

    /// <summary>In the player's time zone.</summary>
    static string Date(long second)
    {
        var time = TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(second), Clock.Zone);
        // DayOfWeek is 0 on Sunday, which fits the order of WeekTextID. For Sunday, 3 May, 9:05
        // the numbers are 5, 3, 9 and 05, each followed by its text; only the minute is padded.
        return $"{time.Month}{Text(Month)}{time.Day}{Text(Day)}{Text(WeekTextID[(int)time.DayOfWeek])}{Text(Week)}{time.Hour}{Text(
            Hour)}{time.Minute:00}{Text(Minute)}";

        static string Text(int id) => Tables.GetText(id);
    }

    void ShowWays()
    {
        // Hidden for bells rung for fun, for those of friends and for gold bells other than the
        // new one. It also waits until User.GetTutorialsList reports SlotRun, and stays away while
        // a tutorial runs.
        LineupButton.SetActive(!IsForFun && Kind != FriendSlot && (Kind != GoldSlot || IsNewGoldSlot())
            && User.GetTutorialsList(TutorialsType2.SlotRun) && !SlotScene.TutorialManager.NowTutorials);
        LineupWords.Text = Tables.GetText(IsNewGoldSlot() ? ListText : ChancesText);

        // An offer for the first time replaces the usual buttons, and a free one goes before a
        // paid one. The flags are also the number of draws: FirstPayonlyFlag 10 at 3 tickets each
        // makes one button for 10 draws at a price of 30.
        var isFree = IsNew && info.FirstFreeFlag > 0;
        var isToll = IsNew && !isFree && info.FirstPayonlyFlag > 0;
        var isOnce = isFree || isToll;
        Show(FreeButton, isFree, info.FirstFreeFlag, 0, 0);
        Show(TollButton, isToll, info.FirstPayonlyFlag, info.FirstPayonlyFlag * useTicketCount, Run.BuyTicket);
        Show(EnjoyButton, !isOnce && Kind == Enjoy, 1, 0, 0);
        // Enjoy has just its own button, RedrawSlotPlus just the ten draws, and the new gold bell
        // just the single one. Other kinds show both single and ten.
        Show(OneButton, !isOnce && Kind is not (RedrawSlotPlus or Enjoy), 1, useTicketCount, HaveNum);
        Show(TenButton, !isOnce && Kind != Enjoy && !IsNewGoldSlot(), Many, MaxUse, HaveNum);
        // Alone it stands in the middle.
        if (Kind == RedrawSlotPlus)
            TenButton.Transform.LocalPosition = EnjoyButton.Transform.LocalPosition;
        else if (IsNewGoldSlot())
            OneButton.Transform.LocalPosition = EnjoyButton.Transform.LocalPosition;
        // The bell had an offer for the first time, but is no longer new. The usual buttons are
        // back then, and the note tells why the offer is gone, unless the promised reward is
        // shown.
        var isOver = !IsNew && (info.FirstFreeFlag > 0 || info.FirstPayonlyFlag > 0);
        FinishOneTimeObject.SetActive(isOver && !ItemInfoRoot.ActiveSelf);
        // Beside the button to the list, if that is there.
        FinishOneTimeObject.Transform.LocalPosition = FinishOneTimeObject.Transform.LocalPosition with { X = LineupButton.ActiveSelf ? -46 : 0 };
        if (isOver)
            FinishSlotNumLabel.Text = Tables.GetText(info.FirstFreeFlag > 0 ? FreeUsedText : TollUsedText);
    }

    void Show(PriceButton button, bool on, int rings, int price, int owned)
    {
        button.Object.SetActive(on);
        if (!on)
            return;
        button.Ticket.SpriteName = getTicketImageName(m_SlotType);
        // For a single draw the words on the button stay as they are. Rings turns Many into "10 +
        // 1" only if both the setting in Run and CheckElevenSlot allow the extra draw.
        if (rings > 1)
            button.Words.Text = Tables.GetText(RingText).Replace("%d", Rings(rings));
        button.Show(price, owned);
    }

    /// <summary>Number of draws as the player gets them.</summary>
    internal string Rings(int count) => count == Many && Run.IsEnableTenSlotPlusOne() && CheckElevenSlot(count) ? "10 + 1" : count.ToString();

    QorItemIcon? AddIcon(int item, Transform place)
    {
        // Without a living pool, or if it gives nothing, the place stays empty; callers must
        // expect null.
        if (QorIconPoolManager.Instance.Alive()?.CreateItemIcon(item, false, false, -1, -1, -1, false, place) is not { } made)
            return null;
        // Noted at once, so that GiveBack finds the icon again.
        icons.Add(made);
        made.Transform.LocalPosition = Vector3.Zero;
        var icon = made.Get<QorItemIcon>()!;
        icon.DisableZIcon();
        icon.DisableMaxSprite();
        icon.SetDisableAllText();
        return icon;
    }

    void GiveBack()
    {
        foreach (var icon in icons)
            QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(icon, true);
        // Emptied, so that a second call can't return the same icon twice.
        icons.Clear();
    }
}
