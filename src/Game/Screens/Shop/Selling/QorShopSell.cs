using System.Collections;
using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorSortController.SCENE_TYPE;

namespace Vantoria.Game.Screens.Shop.Selling;

/// <summary>The counter where the player sells spare items: they are marked on their pages and sold together.</summary>
public partial class QorShopSell : RoomScreen
{
    const int Title = 2008000, NothingMarkedText = 2008053, NoTradeText = 2008055, TooManyText = 20000063, RareText = 4000085, ShellsText = 20000170;

    const string Coins = "P_SE_Coin_1";

    /// <summary>Seconds in which the purse follows a sale.</summary>
    const float RollTime = 2f / 3;

    public IconPages Pages;
    public SaleQuestion Question;
    public QorShopSellNumberSelection NumberSelection;
    public QorBackButton BackButton;
    public Label HaveCoin, PageName, PlusCoin, MarkedPieces;

    /// <summary>Attribute of the companion that carries the weapons of this page.</summary>
    public QorZokuseiPlate Attribute;

    /// <summary>Grey while nothing is marked.</summary>
    public RestingButton SellButton;

    /// <summary>Hidden when there is nothing to sell.</summary>
    public SceneObject SortButton;

    /// <summary>Marks plain things, on pages with any.</summary>
    public SceneObject PlainButton;

    /// <summary>Leads to the rare materials, while there are any to spare and another page is open.</summary>
    public SceneObject MaterialsButton;

    /// <summary>The page is empty because there is nothing at all, or because of the player's filter.</summary>
    public SceneObject NothingToSell;

    /// <summary>Coins before the last sale.</summary>
    long before;

    float rolled = RollTime;

    public enum SELL_TYPE
    {
        COIN = 1,
        POINT = 2,
    }

    internal SaleChoice Choice { get; private set; }

    internal override bool IsBusy => base.IsBusy || Pages.IsMoving;

    SalePage? Page => Choice.Pages.ElementAtOrDefault(Pages.Page);

    int MaterialsPage => Choice.Pages.FindIndex(page => Rules.UltimateMaterialCategoryCheck(page.Category));

    /// <summary>Points are only worth something where they can be spent.</summary>
    internal static bool CanTrade => Run.OpenPointExchangeSystem && QorSceneManager.Instance.CanShow(SCENE.POINT_EXCHANGE);

    protected override IEnumerator Prepare()
    {
        Run.Handover.NextAddScene = SCENE.STAGE_SELECT;
        (Pages.Open, Pages.Turned) = (OpenPage, _ => ShowPage());
        BackButton.SetTitleLabel(Title);
        HaveCoin.Text = $"{User.Gold:N0}";
        Lay();
        yield break;
    }

    protected override void FrameStep()
    {
        if (rolled >= RollTime)
            return;
        rolled = Math.Min(rolled + Time.Frame, RollTime);
        HaveCoin.Text = $"{before + (long)((User.Gold - before) * (double)(rolled / RollTime)):N0}";
    }

    /// <summary>Marks all plain things of the page, or none of them.</summary>
    public void TapRankButton()
    {
        if (IsBusy || Page is not { } page)
            return;
        Choice.MarkPlain(page);
        ShowMarks();
    }

    /// <summary>Opens the page of rare materials.</summary>
    public void TapMaterialsButton()
    {
        if (!IsBusy)
            Pages.Show(Choice.Pages.Count, MaterialsPage);
    }

    public void TapSell()
    {
        if (IsBusy)
            return;
        if (Choice.Sum.Pieces == 0)
            QorPopUpManager.Instance.Hint(NothingMarkedText);
        else if (Run.Calendar.today / 100 != Rules.Today / 100)
            StartRoutine(AskInNewMonth());
        else
            AskWhatFor();
    }

    /// <summary>At the turn of the month everything can be swapped again, which the server tells with the map.</summary>
    IEnumerator AskInNewMonth()
    {
        var answer = Ask(QorNetWorkAPI.Instance.WorldMap);
        yield return answer;
        if (answer.IsGranted)
            AskWhatFor();
    }

    void AskWhatFor()
    {
        var sum = Choice.Sum;
        if (sum.Rare == 0)
            Question.Ask(sum, CanTrade);
        else
            QorPopUpManager.Instance.CreateDialog(DialogType.YES_NO, answer =>
            {
                QorPopUpManager.Instance.RemoveDialog();
                if (answer == CallBackType.YES)
                    Question.Ask(sum, CanTrade);
            }, RareText, new JsonList { sum.Rare });
    }

    internal void Mark(QorItemClass thing, int count)
    {
        thing.SellNum = count;
        ShowMarks();
    }

    /// <summary>Otherwise the player is told why not.</summary>
    internal bool CanSell(SELL_TYPE type)
    {
        if (IsBusy)
            return false;
        if (type == SELL_TYPE.COIN || Choice.Sum.Pieces <= User.QZExchangeremainingNumber)
            return true;
        if (User.QZExchangeremainingNumber < 1)
            QorPopUpManager.Instance.Hint(NoTradeText);
        else
            Say(TooManyText, User.QZExchangeremainingNumber);
        return false;
    }

    internal void Sell(SELL_TYPE type) => StartRoutine(Selling(type));

    protected override void GoBack()
    {
        if (SortController.Alive() is { } sort)
            sort.InputBackButton();
        else if (Question.isShowMove)
            Question.TapCancelButton();
        else if (!NumberSelection.GoBack())
            Leave();
    }

    protected override void CleanUp() => Pages.Clear();

    IEnumerator Selling(SELL_TYPE type)
    {
        var sum = Choice.Sum;
        var (coins, points) = type == SELL_TYPE.COIN ? (sum.Coins, 0L) : (0L, sum.Points);
        var things = Choice.Marked.ToDictionary(thing => thing.itemId, thing => thing.SellNum);
        var answer = Ask(done =>
            QorNetWorkAPI.Instance.SellItem(coins, User.Gold + coins, points, User.PlumoraPoint + points, things, (int)type, done));
        yield return answer;
        // After an error everything stays marked.
        if (!answer.IsGranted)
            yield break;
        if (coins > 0)
            QorSoundManager2.Instance.Alive()?.PlayAssetSe(Coins, 1, 1);
        else
            QorPopUpManager.Instance.Hint(ShellsText, $"{User.PlumoraPoint:N0}");
        (before, rolled) = (User.Gold - coins, 0);
        Lay(Page!.Category);
    }

    /// <summary>Everything that can be spared now lies on the pages, and nothing is marked.</summary>
    /// <param name="seen">Category of the open page, which stays open while there is anything on it.</param>
    void Lay(int seen = -1)
    {
        Choice = new();
        Pages.Renew(Choice.Pages.Count, Choice.Pages.FindIndex(page => page.Category == seen));
        ShowMarks();
    }

    IconPage OpenPage(int index)
    {
        var page = Choice.Pages[index];
        var things = page.Things;
        things.Sort(SCENE_TYPE.ITEM_SELL, page.Category);
        var worth = page.Worth;
        return new(page.IsFilteredOut ? 0 : things.Items.Count, things.Passed, place => CreateIcon(things.Items[place], worth),
            place => Tap(things.Items[place]));
    }

    static QorItemIcon? CreateIcon(QorItemClass thing, Func<QorItemClass, long>? worth)
    {
        var level = Rules.SupporterCategoryCheck(thing.Category) ? 0 : thing.itemLevel;
        var icon = QorIconPoolManager.Instance.CreateItemIcon(thing.itemId, false, false, level, SaleChoice.SpareOf(thing), thing.SellNum, false,
            null)?.Get<QorItemIcon>();
        if (icon == null)
            return null;
        icon.DisableZIcon();
        icon.SetDisableUse(true);
        if (worth != null)
            icon.ShowWorth(worth(thing));
        ShowMark(icon, thing);
        return icon;
    }

    /// <summary>Shows the number of marked pieces and of all pieces.</summary>
    static void ShowMark(QorItemIcon icon, QorItemClass thing)
    {
        var spare = SaleChoice.SpareOf(thing);
        icon.SelectIconSet(thing.SellNum > 0);
        icon.SetHaveNum(spare);
        icon.ShowMastery();
        if (thing.SellNum > 0)
            icon.DrawPart(thing.SellNum, spare);
    }

    void Tap(QorItemClass thing)
    {
        // Items that fail the filter can't be marked, but what was marked before can be taken back.
        if (IsBusy || !thing.Passes && thing.SellNum == 0)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        NumberSelection.SetNumberSelection(thing, Choice.Sum.Coins);
    }

    void ShowPage()
    {
        PageName.Text = Page?.Name ?? "";
        var isWeapon = Page != null && Rules.WeaponCategoryCheck(Page.Category);
        Attribute.Object.SetActive(isWeapon);
        if (isWeapon)
            Attribute.SetZokusei(Page!.Category);
        NothingToSell.SetActive(Page == null);
        SortButton.SetActive(Page != null);
        PlainButton.SetActive(Page is { } page && Choice.HasPlain(page));
        MaterialsButton.SetActive(MaterialsPage >= 0 && MaterialsPage != Pages.Page);
    }

    void ShowMarks()
    {
        var sum = Choice.Sum;
        (PlusCoin.Text, MarkedPieces.Text) = ($"+{sum.Coins:N0}", $"×{sum.Pieces:N0}");
        SellButton.Show(sum.Pieces == 0);
        if (Page is not { } page || Pages.Front is not { } front)
            return;
        foreach (var (place, icon) in front.Shown)
            ShowMark(icon, page.Things.Items[place]);
    }
}
