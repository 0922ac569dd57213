using System.Collections;
using Vantoria.Game.Screens.Draws.Preview;
using Vantoria.Game.Screens.Draws.Pulls;

namespace Vantoria.Game.Screens.Shop;

/// <summary>
/// Exchanges items on shelves for other currencies than money. The exchanges differ in their currency, their shelves and their texts.
/// </summary>
public abstract class PrizeExchange : RoomScreen
{
    const int SoldOutText = 2023009, SoldOutForGoodText = 20000116, LacksToolText = 2023007, OwnedEnoughText = 2023008,
        ForNobodyText = 2095894;

    /// <summary>Seconds by which the server's clock may be behind this one's, and between two looks at it.</summary>
    const int ClockGap = 2, LookTime = 1;

    /// <summary>A counter for each currency.</summary>
    public Label[] HavePointLabels = [];

    public Label ItemName, Facts;
    public RoomTabs CategoryButton;
    public RowList Things;

    /// <summary>Shows the selected item.</summary>
    public RoomFigure Figure;

    /// <summary>Buttons for the selected item.</summary>
    public SceneObject Ways;

    public PriceButton ExChangeButton;
    public PrizeCount PrizeExChangeNumSelectDialog;
    public PrizeThanks Thanks;
    public Template ItemPreviewPrafab, newItemGetPrefab;

    /// <summary>By entry, since the server was asked: what was taken is missing on each shelf.</summary>
    readonly Dictionary<int, Prize> known = [];

    Prize[] offers = [], shelf = [];
    DateTime day;
    float looksAt;
    Prize? chosen;
    QorSlotScene2ItemPreView? preview;
    QorNewItemGet? reveal;

    internal override bool IsBusy => base.IsBusy || reveal.Alive() != null;

    /// <summary>The player's stock of each of the exchange's currencies.</summary>
    internal abstract long[] Owned { get; }

    /// <summary>Told when it isn't enough.</summary>
    protected abstract int TooPoorText { get; }

    /// <summary>Asks whether so many things shall be taken for so much, where there is no number to choose.</summary>
    protected abstract int QuestionText { get; }

    protected abstract QorSlotScene2ItemPreView.SCENE_TYPE PreviewType { get; }

    protected bool IsWindowOpen => preview.Alive() != null || PrizeExChangeNumSelectDialog.DrawDialog || Thanks.isShowMove;

    public void TapPrizeCategoryButton(SceneObject tab)
    {
        if (!IsBusy && !IsWindowOpen)
            ShowShelf(CategoryButton.IndexOf(tab));
    }

    public void TapItemInfoButton()
    {
        if (!IsBusy && !IsWindowOpen && chosen != null)
            preview = QorSlotScene2ItemPreView.Open(ItemPreviewPrafab, Object, PreviewType, [chosen.Item]);
    }

    public void TapExChangeButton()
    {
        if (IsBusy || IsWindowOpen || chosen is not { } prize)
            return;
        if (ObstacleTo(prize) is not 0 and var obstacle)
            Say(obstacle);
        else if (prize.IsForNobody)
            Question(ForNobodyText, null, () => AskPrice(prize));
        else
            AskPrice(prize);
    }

    /// <summary>Told by the reveal.</summary>
    public void ItemGetPerformEnd() => reveal = null;

    /// <summary>The number was chosen with its price in view, so nothing more is asked.</summary>
    internal void Buy(Prize prize, int count) => StartRoutine(Take(prize, count));

    /// <summary>Text with the reason why it can't be taken now; 0 for none.</summary>
    int ObstacleTo(Prize prize) => prize.IsSoldOut ? prize.ComesAgain ? SoldOutText : SoldOutForGoodText
        : prize.LacksTool ? LacksToolText
        : prize.IsOwnedEnough ? OwnedEnoughText
        : prize.MostFor(Owned) < 1 ? TooPoorText
        : 0;

    void AskPrice(Prize prize)
    {
        if (prize.MostFor(Owned) == 1)
            Question(QuestionText, [Tables.GetItemNameFromID(prize.Item), "1", PriceOf(prize)], () => Buy(prize, 1));
        else
            PrizeExChangeNumSelectDialog.Ask(prize);
    }

    static void Question(int text, JsonList? words, Action yes) => QorPopUpManager.Instance.CreateDialog(DialogType.YES_NO, answer =>
    {
        QorPopUpManager.Instance.RemoveDialog();
        if (answer == CallBackType.YES)
            yes();
    }, text, words);

    protected abstract void AskOffers(NetWorkCallBack done);

    protected abstract IEnumerable<Prize> Offers();

    /// <param name="price">Total price in the first currency.</param>
    protected abstract void Exchange(Prize prize, int count, int price, NetWorkCallBack done);

    /// <summary>As the question tells it.</summary>
    protected virtual string PriceOf(Prize prize) => $"{prize.Prices[0]:N0}";

    /// <summary>Weapons, dresses, materials and all the rest.</summary>
    protected virtual int ShelfOf(Prize prize) => Math.Clamp(prize.Sort / 10_000, 0, CategoryButton.Tabs.Length - 1);

    protected override IEnumerator Prepare()
    {
        Run.Handover.NextAddScene = SCENE.STAGE_SELECT;
        Things.Make = place =>
        {
            var menu = Things.Take<PrizeMenu>();
            Fill(menu, shelf[place]);
            return menu;
        };
        var answer = AskAnew();
        yield return answer;
        if (!answer.IsGranted)
        {
            Leave();
            yield break;
        }
        FillShelves();
    }

    /// <summary>Prizes of a month end and come at midnight, and the shelves are full again.</summary>
    protected override void FrameStep()
    {
        if (SceneMove || Time.Now < looksAt)
            return;
        looksAt = Time.Now + LookTime;
        Facts.Text = chosen?.Facts ?? "";
        if (Today > day && !IsBusy && !IsWindowOpen)
            StartRoutine(Renew());
    }

    protected void FillShelves()
    {
        ReadOffers();
        // The open shelf, or the first one that has prizes.
        var open = CategoryButton.Open;
        ShowShelf(offers.Length == 0 || Array.Exists(offers, prize => ShelfOf(prize) == open) ? open : offers.Min(ShelfOf));
    }

    protected override void GoBack()
    {
        if (preview.Alive() is { } open)
            open.TapBackButton();
        else if (!PrizeExChangeNumSelectDialog.GoBack() && !Thanks.GoBack())
            StepOut();
    }

    /// <summary>Nothing is open any more.</summary>
    protected virtual void StepOut() => Leave();

    static DateTime Today => Rules.GetOffsetNowClientTime().AddSeconds(-ClockGap).Date;

    ServerAnswer AskAnew()
    {
        day = Today;
        return Ask(AskOffers);
    }

    IEnumerator Renew()
    {
        var answer = AskAnew();
        yield return answer;
        if (!answer.IsGranted)
            yield break;
        known.Clear();
        ReadOffers();
        ShowShelf(CategoryButton.Open, chosen?.Entry ?? 0);
    }

    void ReadOffers() => offers =
    [
        .. Offers().Select(prize => known.TryGetValue(prize.Entry, out var same) ? same : known[prize.Entry] = prize).Where(prize => prize.IsOffered),
    ];

    /// <param name="entry">Stays chosen while it is there.</param>
    void ShowShelf(int place, int entry = 0)
    {
        CategoryButton.Show(place);
        shelf = [.. offers.Where(prize => ShelfOf(prize) == place)];
        chosen = Array.Find(shelf, prize => prize.Entry == entry) ?? shelf.FirstOrDefault();
        Things.Show(shelf.Length, fromTop: chosen?.Entry != entry);
        ShowChosen();
    }

    void Choose(Prize prize)
    {
        if (IsBusy || IsWindowOpen)
            return;
        chosen = prize;
        ShowChosen();
    }

    /// <summary>Shows the player's stock, the selected item, and which of the visible offers the player can pay.</summary>
    protected virtual void ShowChosen()
    {
        foreach (var (label, owned) in HavePointLabels.Zip(Owned))
            label.Text = $"{owned:N0}";
        foreach (var menu in Things.Shown.Values)
            Fill((PrizeMenu)menu, ((PrizeMenu)menu).Prize);
        CategoryButton.Tell([.. offers.Where(prize => prize.IsNew).Select(ShelfOf).Distinct()]);
        Ways.SetActive(chosen != null);
        (ItemName.Text, Facts.Text) = chosen == null ? ("", "") : (Tables.GetItemNameFromID(chosen.Item), chosen.Facts);
        if (chosen == null)
            return;
        ExChangeButton.Show(chosen.Prices, Owned, ObstacleTo(chosen) == 0);
        Figure.TryOn(chosen.Item);
    }

    void Fill(PrizeMenu menu, Prize prize) => menu.Show(prize, Owned, prize == chosen, () => Choose(prize));

    IEnumerator Take(Prize prize, int count)
    {
        var isTicket = Rules.TicketCategoryCheck(prize.Category);
        var isFirst = !isTicket && User.GetItemInfo(prize.Item) == null;
        Unseen.Expect();
        var answer = Ask(done => Exchange(prize, count, count * prize.Prices[0], done));
        yield return answer;
        if (!answer.IsGranted)
            yield break;
        prize.Take(count);
        ShowChosen();
        if ((isFirst || prize.IsMember) && PutInFront(newItemGetPrefab)?.Get<QorNewItemGet>() is { } show)
        {
            reveal = show;
            show.SetFinishEventReceiver(Object, nameof(ItemGetPerformEnd));
            show.Init([new QorItemGetInfo(prize.Item, isFirst)], true, true, true);
            while (reveal.Alive() != null)
                yield return null;
        }
        Unseen.Forget();
        if (TransmigrationLesson.PageFor(prize.Category) is not 0 and var page)
        {
            QorPopUpManager.Instance.DrawHelp(page, () =>
            {
                TransmigrationLesson.Learn(page, _ => { });
                Thanks.Show(prize, count);
            });
        }
        else
            Thanks.Show(prize, count);
    }
}
