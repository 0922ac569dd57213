namespace Vantoria.Game.Screens.Collection;

/// <summary>Pages of pockets, one page for each kind of item. Owned items are in colour, missing ones only a print.</summary>
public abstract class QorCollectionListControl : BookPage
{
    /// <summary>Hardly more than a print on the linen.</summary>
    static readonly Color missing = new(0.36f, 0.28f, 0.2f, 0.3f);

    public IconPages Pages;

    /// <summary>Owned of all.</summary>
    public Label labelItemCount;

    public QorListItemPreView ItemPreView;

    internal readonly List<CollectionPage> itemList = [];

    /// <summary>Not shown yet, but counted: the number of all things is the same from the beginning.</summary>
    protected readonly List<QorCollectionObjectInfo> unread = [];

    internal CollectionPage? NowPage => itemList.ElementAtOrDefault(Pages.Page);

    internal int itemCount => Entries.Count(thing => thing.possessionFlag);

    internal int maxItemCount => Entries.Count();

    /// <summary>A thing that lies on several pages counts once.</summary>
    IEnumerable<QorCollectionObjectInfo> Entries => itemList.SelectMany(page => page.Things).Concat(unread)
        .DistinctBy(thing => thing.dataId);

    public override void Init(BookRoom listScene)
    {
        base.Init(listScene);
        CreateItemListData();
        labelItemCount.Text = $"{itemCount}/{maxItemCount}";
        ItemPreView.Init(listScene, EndPreview);
        Pages.Open = OpenPage;
        Pages.Turned = _ =>
        {
            if (NowPage is { } now)
                ShowTitle(now);
        };
        Pages.Show(itemList.Count, 0);
    }

    public override void SetActiveScene() => Pages.Show(itemList.Count, Pages.Page);

    internal override bool GoBack()
    {
        // While a page passes, the way back waits.
        if (Pages.IsMoving)
            return true;
        return ItemPreView.GoBack();
    }

    internal override void Leave() => Pages.Clear();

    protected abstract void CreateItemListData();

    /// <summary>Items of a page after filtering.</summary>
    private protected virtual List<QorCollectionObjectInfo> Shown(CollectionPage page) => page.Things;

    protected virtual bool CanTake(QorCollectionObjectInfo thing) => thing.possessionFlag;

    private protected virtual void ShowTitle(CollectionPage page) => ListScene.SetTitleLabel(page.Title);

    static QorCollectionObjectInfo Entry(int id, int sort) => new() { dataId = id, sortId = sort, dataObject = User.GetItemInfo(id) };

    /// <summary>One thing for a page; null while the world does not know it yet.</summary>
    protected static QorCollectionObjectInfo? Take(int id, int sort) => Rules.getCalendarCollectOpenItem(id) ? Entry(id, sort) : null;

    IconPage OpenPage(int page)
    {
        var things = Shown(itemList[page]);
        return new(things.Count, things.Count, thing => MakeIcon(things[thing]), thing => Tap(things[thing]));
    }

    QorItemIcon? MakeIcon(QorCollectionObjectInfo thing)
    {
        var icon = QorIconPoolManager.Instance.CreateItemIcon(thing.dataId, false, false, thing.dataObject?.itemLevel ?? 0, -1, -1, false, null)
            ?.Get<QorItemIcon>();
        if (icon == null)
            return null;
        icon.SetDisableAllText();
        icon.DisableZIcon();
        icon.SetColor(thing.possessionFlag ? Color.White : missing);
        // Between the others the page itself is taken by the finger.
        icon.bCollider.Alive()?.Enabled = CanTake(thing);
        return icon;
    }

    void Tap(QorCollectionObjectInfo thing)
    {
        if (!CanTake(thing) || Pages.IsMoving)
            return;
        QorSoundManager2.Instance.Alive()?.PlayAssetSe(ButtonSounds.Yes, 1, 1);
        ItemPreView.SettingItemPreview(thing);
        Pages.Lock(true);
    }

    void EndPreview() => Pages.Lock(false);
}
