namespace Vantoria.Game.Screens.Collection;

/// <summary>Pages of pockets, a page for each kind of thing. What the player owns is in colour, of what is missing there is only a print.</summary>
public abstract class QorCollectionListControl : BookPage
{
    /// <summary>Hardly more than a print on the linen.</summary>
    static readonly Color missing = new(0.36f, 0.28f, 0.2f, 0.3f);

    public PageStrip Pages;

    /// <summary>Three, which take turns: more are never seen.</summary>
    public IconGrid[] Frames = [];

    /// <summary>Owned of all.</summary>
    public Label labelItemCount;

    public QorListItemPreView ItemPreView;

    internal readonly List<CollectionPage> itemList = [];

    /// <summary>The page that each frame shows; -1 for none.</summary>
    int[] shown = [];

    /// <summary>By frame, what is on that page.</summary>
    List<QorCollectionObjectInfo>[] things = [];

    internal CollectionPage? NowPage => itemList.ElementAtOrDefault(Pages.Page);

    internal int itemCount => Entries.Count(thing => thing.possessionFlag);

    internal int maxItemCount => Entries.Count();

    /// <summary>A thing that lies on several pages counts once.</summary>
    IEnumerable<QorCollectionObjectInfo> Entries => itemList.SelectMany(page => page.Things).DistinctBy(thing => thing.dataId);

    public override void Init(QorListScene listScene)
    {
        base.Init(listScene);
        CreateItemListData();
        labelItemCount.Text = $"{itemCount}/{maxItemCount}";
        (shown, things) = ([.. Frames.Select(_ => -1)], new List<QorCollectionObjectInfo>[Frames.Length]);
        for (var i = 0; i < Frames.Length; i++)
        {
            var frame = i;
            Frames[i].Make = thing => MakeIcon(things[frame][thing]);
            Frames[i].Tapped = thing => Tap(things[frame][thing]);
        }
        ItemPreView.Init(listScene, EndPreview);
        Pages.Turned = Arrive;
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

    internal override void Leave()
    {
        Array.Fill(shown, -1);
        foreach (var frame in Frames)
            frame.Clear();
    }

    protected abstract void CreateItemListData();

    /// <summary>What of a page is shown now.</summary>
    private protected virtual List<QorCollectionObjectInfo> Shown(CollectionPage page) => page.Things;

    protected virtual bool CanTake(QorCollectionObjectInfo thing) => thing.possessionFlag;

    private protected virtual void ShowTitle(CollectionPage page) => ListScene.SetTitleLabel(page.Title);

    protected override void FrameStep()
    {
        if (!Pages.IsMoving)
            return;
        var left = (int)MathF.Floor(-Pages.Strip.Transform.LocalPosition.X / Pages.Width);
        ShowPage(left);
        ShowPage(left + 1);
    }

    /// <summary>The page that is seen has other things on it than before.</summary>
    protected void Refresh()
    {
        Array.Fill(shown, -1);
        Arrive(Pages.Page);
    }

    static QorCollectionObjectInfo Entry(int id, int sort) => new() { dataId = id, sortId = sort, dataObject = User.GetItemInfo(id) };

    /// <summary>One thing for a page; null while the world does not know it yet.</summary>
    protected static QorCollectionObjectInfo? Take(int id, int sort) => Rules.getCalendarCollectOpenItem(id) ? Entry(id, sort) : null;

    void Arrive(int page)
    {
        if (NowPage is not { } now)
            return;
        ShowPage(page);
        for (var i = 0; i < Frames.Length; i++)
        {
            if (shown[i] == page)
                continue;
            shown[i] = -1;
            Frames[i].Clear();
            Frames[i].Object.SetActive(false);
        }
        ShowTitle(now);
    }

    void ShowPage(int page)
    {
        var turn = page % Frames.Length;
        if (page < 0 || page >= itemList.Count || shown[turn] == page)
            return;
        (shown[turn], things[turn]) = (page, Shown(itemList[page]));
        var frame = Frames[turn];
        frame.Object.SetActive(true);
        frame.Transform.LocalPosition = frame.Transform.LocalPosition with { X = Pages.Width * page };
        frame.Show(things[turn].Count, fromTop: true);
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
        Lock(true);
    }

    void EndPreview() => Lock(false);

    void Lock(bool isLocked)
    {
        Pages.IsLocked = isLocked;
        foreach (var frame in Frames)
            frame.IsLocked = isLocked;
    }
}
