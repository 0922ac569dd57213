namespace Vantoria.Game.Screens.StageSelect.Departure;

// The order of the helpers, the filter by dresses, and the layout of the rows.
public partial class QorSelectBacker
{
    /// <summary>From a row to the next, below the recommended helper, and below the row for no helper.</summary>
    const float RowWidth = 376, RowHeight = 144, RecommendedHeight = 175, UprightRecommendedHeight = 267, EmptyHeight = 89;

    /// <summary>Of the list, by the way in which the screen is held.</summary>
    const float SidewaysHeight = 430, UprightHeight = 570;

    public SceneObject SortButton;
    public Label SortButtonLabel;
    public Sprite? SortButtonImage;
    public SceneObject? DressFilterButton;
    public QorSelectBackerDressFilterPopup? dressFilterPopup;

    // By order.
    public string[] SortButtonName = ["bt_sort01", "bt_sort03", "bt_sort02"];
    public int[] SortButtonTextID = [2002486, 2002487, 2002488];

    /// <summary>By dress, by dress the other way round, by strength.</summary>
    internal int SortType;

    /// <summary>The filter is being changed.</summary>
    internal bool drawDressFilter;

    /// <summary>Helpers that pass the filter, by friend code; only in the orders of dresses.</summary>
    Dictionary<int, bool>? friendSortCache;

    public bool IsFriendSortCache(int code) => friendSortCache?.ContainsKey(code) == true;

    public bool GetFriendSortCache(int code) => friendSortCache?.GetValueOrDefault(code) ?? true;

    public void SetFriendSortCache(int code, bool passes)
    {
        if (friendSortCache != null)
            friendSortCache[code] = passes;
    }

    public void TapSortButton()
    {
        if (!IsInFront())
            return;
        SortType = (SortType + 1) % SortButtonTextID.Length;
        User.SetSortHelperType(SortType);
        Sort();
    }

    public void TapDressFilterButton()
    {
        if (!IsInFront() || drawDressFilter || dressFilterPopup == null)
            return;
        drawDressFilter = true;
        dressFilterPopup.ShowPopup();
    }

    public void TapDressFilterMask() => dressFilterPopup.Alive()?.ClosePopup();

    /// <summary>The rows make room for the filter.</summary>
    public void UpdateDressFilterUI(bool show) => Offset.SetActive(!show);

    public void OnCloseDressFilterPopup(bool isOK)
    {
        drawDressFilter = false;
        if (isOK)
            Sort();
    }

    void SortList()
    {
        friendSortCache = null;
        if (IsDressOrder && !CheckTutorial())
        {
            friendSortCache = [];
            dressFilterPopup.Alive()?.SetDressSortSetting(User.FriendDressFilterSetting);
        }
        ScrList.Sort(SortType switch
        {
            0 => new QorDressSortClass(this).Compare,
            1 => new QorDressSortClassDesc(this).Compare,
            _ => new QorAtkSortClass().Compare,
        });
        SortButtonLabel.Text = Tables.GetText(SortButtonTextID[SortType]);
        SortButtonImage.Alive()?.SpriteName = SortButtonName[SortType];
    }

    void Sort()
    {
        ShowFilterButton();
        UpdateParamPanelChangeState();
        DraggablePanel.ResetPosition();
        SortList();
        SetPos();
    }

    void ShowFilterButton() => DressFilterButton.Alive()?.SetActive(IsDressOrder && !CheckTutorial());

    void UpdateParamPanelChangeState()
    {
        foreach (var row in Rows())
            row.ChangeDispNoAnim(IsDressOrder);
    }

    /// <summary>Two columns, or one when the screen is held upright; the recommended helper and the row for no helper above them.</summary>
    void SetPos()
    {
        var columns = IsUpright ? 1 : 2;
        // With a single column the rows can be larger.
        float width = RowWidth * columns, size = IsUpright ? 1.3f : 1, y = 0;
        if (NPCFriendBase != null)
        {
            var height = IsUpright ? UprightRecommendedHeight : RecommendedHeight;
            NPCFriendBase.Transform.LocalPosition = new(0, y - height / 2, 0);
            y -= height;
        }
        if (EmptyFriendBase != null)
        {
            EmptyFriendBase.Transform.LocalPosition = new(0, y - EmptyHeight / 2, 0);
            y -= EmptyHeight;
        }
        for (var i = 0; i < ScrList.Count; i++)
        {
            ScrList[i].Transform.LocalPosition = new((i % columns + 0.5f) * RowWidth - width / 2, y - (i / columns + 0.5f) * RowHeight * size, 0);
            ScrList[i].Transform.LocalScale = new(size, size, 1);
            ScrList[i].SetFilter(GetFriendSortCache(ScrList[i].FriendCode));
        }
        FitHeight(IsUpright ? UprightHeight : SidewaysHeight);
        DraggablePanel.UpdateBars();
    }

    /// <summary>The list hangs from its upper edge.</summary>
    void FitHeight(float height)
    {
        DraggablePanel.CutOut(MainPanel.ClipRange with { Y = -height / 2, W = height });
        DragArea.Size = DragArea.Size with { Y = height };
        DragArea.Transform.LocalPosition = DragArea.Transform.LocalPosition with { Y = MainPanel.Transform.LocalPosition.Y + MainPanel.ClipRange.Y };
    }
}
