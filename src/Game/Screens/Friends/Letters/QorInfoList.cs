/*
 * Loads the player's letters, shows them by tab, and opens the windows for reading, answering and
 * receipts. Prepare waits for the server, builds the LetterBox and shows the first tab; Begin then
 * reveals new items and opens the receipts if gifts have come. ShowTab picks the letters for the
 * rows, and ShowNew brings counters, rows and buttons up to date whenever something was read or
 * thrown away. Taps are ignored while a request, the reveal or one of the windows is in the way.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Friends.Letters;

/// <summary>The post hatch: letters by kind, the one that is read, the answer to it, and the receipts of all gifts.</summary>
public class QorInfoList : PostRoom
{
    const int Title = 2004000;

    public RoomTabs Tabs;
    public QorInfoTab[] Counts = [];
    public RowList Rows;
    public SceneObject AllReadButton, ReceiptHistoryButton;
    public QorInfoPopUp Letter;
    public QorPopupSendMessage ReturnMessage;
    public ReceiptList Receipts;
    public Template newItemGetPrefab;

    /// <summary>
    /// Made in Prepare after the answer, because its letters are taken from Run.InfoList once, when
    /// it is constructed.
    /// </summary>
    LetterBox box;
    /// <summary>
    /// Letters of the open tab. Rows.Make looks them up by place, so this list has to be replaced
    /// before Rows.Show.
    /// </summary>
    List<PostedLetter> shown = [];
    QorNewItemGet? reveal;
    bool hasNewGifts;

    /// <summary>
    /// The news_type of a letter. The numbers are also places in the tables for tabs, headings and
    /// wax, so a new kind needs an entry in each of them.
    /// </summary>
    public enum INFO_TYPE
    {
        FRIEND = 0,
        GIFT_PLAYER = 1,
        GIFT_GM = 2,
        MESSAGE_PLAYER = 3,
        EVENT_TEXT = 4,
        EVENT_IMAGE = 5,
        ACHIEVEMENT = 6,
    }

    /// <summary>
    /// The numbers are places of tabs, and index Counts and the result of CountNew. They differ
    /// from INFO_TYPE: MESSAGE_PLAYER is 3 there, but its tab is 2.
    /// </summary>
    public enum SORT_TYPE
    {
        NEW = 0,
        FRIEND = 1,
        MESSAGE = 2,
        GIFT = 3,
        ACHIEVEMENT = 4,
    }

    internal override bool IsBusy => base.IsBusy || reveal.Alive() != null;

    bool IsWindowOpen => Letter.isShowMove || ReturnMessage.isShowMove || Receipts.isShowMove;

    public void TapTabButton(SceneObject tab)
    {
        if (!IsBusy && !IsWindowOpen)
            ShowTab(Tabs.IndexOf(tab), fromTop: true);
    }

    public void TapAllReadButton()
    {
        if (IsBusy || IsWindowOpen)
            return;
        // The button is offered on the NEW tab, which holds unread letters; once they are marked,
        // ShowTab finds that tab empty.
        User.SetReadInfoID(shown.ConvertAll(letter => letter.Id));
        ShowTab(Tabs.Open, fromTop: true);
    }

    public void TapReceiptHistoryButton()
    {
        if (!IsBusy && !IsWindowOpen)
            Receipts.Show(box.WithGifts());
    }

    /// <summary>Told by the reveal.</summary>
    public void ItemGetPerformEnd() => reveal = null;

    internal void TapMenuButton(PostedLetter letter)
    {
        if (IsBusy || IsWindowOpen)
            return;
        // Marked before ShowNew, so that counters and row show it as read at once. The rows aren't
        // picked anew, so the letter stays in the NEW list until a tab is shown again.
        User.SetReadInfoID(letter.Id);
        ShowNew();
        Letter.Open(letter);
    }

    /// <summary>A letter was thrown away, or has brought a friend.</summary>
    internal void Refresh() => ShowTab(Tabs.Open, fromTop: false);

    protected override IEnumerator Prepare()
    {
        Run.Handover.NextAddScene = SCENE.STAGE_SELECT;
        BackButton.SetTitleLabel(Title);
        Rows.Make = place =>
        {
            var row = Rows.Take<QorInfoMenu>();
            row.SetInfoMenu(this, shown[place], !LetterBox.IsNew(shown[place]));
            return row;
        };
        var answer = Ask(QorNetWorkAPI.Instance.GetNewsList);
        yield return answer;
        if (!answer.IsGranted)
        {
            Leave();
            yield break;
        }
        box = new();
        // NoteNewest moves the stored last id forward, so a second call would report no new gifts.
        // That is why its result is kept for Begin.
        hasNewGifts = box.NoteNewest();
        // When all letters are read, the list opens on the kept ones.
        var first = box.CountNew()[(int)SORT_TYPE.NEW] > 0 ? SORT_TYPE.NEW : SORT_TYPE.MESSAGE;
        ShowTab((int)first, fromTop: true);
    }

    protected override void Begin()
    {
        // Letters of thanks hold gifts, too.
        if (hasNewGifts || Run.GetInfoNewItemList.Count > 0)
            StartRoutine(ShowGifts());
    }

    protected override void GoBack()
    {
        // The chain stops at the first window that takes the tap, so one tap back deals with one
        // window; the room is left when none does.
        if (!ReturnMessage.GoBack() && !Letter.GoBack() && !Receipts.GoBack())
            Leave();
    }

    protected override void CleanUp() => Rows.Clear();

    /// <summary>Things that the player has never had are revealed; then the receipts tell of all that has come.</summary>
    IEnumerator ShowGifts()
    {
        // ToList copies the pairs before both lists are cleared; a lazy Zip would find them empty.
        // It pairs by place and stops at the shorter list.
        var gifts = Run.GetInfoNewItemList.Zip(Run.GetInfoNewFlagItemList, (item, isNew) => new QorItemGetInfo(item, isNew)).ToList();
        Run.GetInfoNewItemList.Clear();
        Run.GetInfoNewFlagItemList.Clear();
        if (gifts.Count > 0 && PutInFront(newItemGetPrefab)?.Get<QorNewItemGet>() is { } show)
        {
            // Set before Init, so that an early ItemGetPerformEnd isn't overwritten. The loop
            // below also ends if the reveal is destroyed without reporting.
            reveal = show;
            show.SetFinishEventReceiver(Object, nameof(ItemGetPerformEnd));
            show.Init(gifts, true, true, true);
            while (reveal.Alive() != null)
                yield return null;
        }
        if (hasNewGifts)
            Receipts.Show(box.WithGifts(), atNewest: true);
    }

    void ShowTab(int tab, bool fromTop)
    {
        Tabs.Show(tab);
        shown = box.On((SORT_TYPE)tab);
        Rows.Show(shown.Count, fromTop: fromTop);
        ShowNew();
    }

    void ShowNew()
    {
        // Two new messages and one new gift give 3, 0, 2, 1, 0: the total comes first, then the
        // tabs.
        var counts = box.CountNew();
        SlotMark.UnreadLetters.Value = counts[0];
        for (var i = 0; i < Counts.Length; i++)
            Counts[i].SetNewInfo(counts[i]);
        foreach (var row in Rows.Shown.Values.Cast<QorInfoMenu>())
            row.SetInfoMenu(this, row.Letter, !LetterBox.IsNew(row.Letter));
        // Without a letter about quests the player has not done one yet.
        Tabs.Tabs[(int)SORT_TYPE.ACHIEVEMENT].SetActive(box.On(SORT_TYPE.ACHIEVEMENT).Count > 0);
        AllReadButton.SetActive(Tabs.Open == (int)SORT_TYPE.NEW && counts[0] > 0);
        ReceiptHistoryButton.SetActive(box.WithGifts().Count > 0);
    }
}
