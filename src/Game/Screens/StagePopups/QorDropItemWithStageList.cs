/*
 * Builds a cell for each drop of the place in sManager.DorpItemWithStageID and slides the list in.
 * StartDrawDropItemWithStageList is the way in and TapBackButton the way out. Changing between
 * isle and ship rebuilds the cells through Fill, while a tab only shows or hides the present ones
 * through Show. The listType set at the opening decides where the drops come from and which phase
 * follows the closing.
 */
using System.Collections;

namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Lists the drops of a stage. Items that the player has never had are dark shapes; a tap opens the details of an item.</summary>
public class QorDropItemWithStageList : Component
{
    const int NothingFoundText = 2025007, AllFoundText = 2025008;

    /// <summary>
    /// The cells are cleared 0.01 seconds after the time given to the mask's fade.
    /// </summary>
    const float FadeTime = 0.3f, ClosingTime = 0.31f;

    static readonly Color unknown = new(0.2f, 0.2f, 0.2f);

    public QorStageSelectManager sManager;
    public PositionTween tPosition;

    /// <summary>One tab for each filter.</summary>
    public ImageButton[] Tabs = [];

    public Template CellPrefab, ItemPreviewPrafab;
    public Grid Cells;
    public DraggablePanel Scroll;

    /// <summary>Switch between the drops of an isle and those of the maple ship over it.</summary>
    public SceneObject ToShip, ToIsle;

    /// <summary>The share of items that the player has found, and the text for an empty tab.</summary>
    public Label lAcquisition, EmptyMessageLabel;

    /// <summary>Phase to which the list returns.</summary>
    internal STAGE_PHASE OldPhase;

    internal readonly List<DropItemCell> Items = [];

    ViewMode currentViewMode;

    LIST_TYPE listType;

    internal QorSlotScene2ItemPreView? ItemPreViewScr { get; private set; }

    public enum LIST_TYPE
    {
        WORLD_MAP = 0,
        RANK_LIST = 1,
    }

    /// <summary>
    /// The values are also indexes into Tabs, so their order must match that of the tabs.
    /// </summary>
    public enum ViewMode
    {
        ALL = 0,
        NOT_GET = 1,
        GET = 2,
    }

    protected override void CreationStep() => tPosition.Object.SetActive(false);

    public void StartDrawDropItemWithStageList(LIST_TYPE listtype)
    {
        listType = listtype;
        // A closing that still waits would otherwise recycle the new cells and hide the reopened
        // list.
        StopRoutine(nameof(WaitCloseDropItemList));
        tPosition.Object.SetActive(true);
        currentViewMode = ViewMode.ALL;
        Fill(ofShip: false);
        tPosition.Play(true);
    }

    public void TapShip() => Turn(toShip: true);

    public void TapIsle() => Turn(toShip: false);

    public void TapAll() => TapTab(ViewMode.ALL);

    public void TapMissing() => TapTab(ViewMode.NOT_GET);

    public void TapFound() => TapTab(ViewMode.GET);

    public void TapBackButton()
    {
        // An open preview takes the back key first, and the list stays.
        if (ItemPreViewScr.Alive() is { } preview)
        {
            preview.TapBackButton();
            return;
        }
        // A tap during the slide is dropped, so the closing steps do not run twice for it.
        if (tPosition.Enabled)
            return;
        QorSoundManager2.Instance.PlayPresetSe(ButtonSounds.No, 1, 1);
        tPosition.Play(false);
        sManager.UpdateDragStageState(true);
        // The ranking gets its own phase back together with the OldPhase kept here; the map goes
        // back to selecting a stage.
        if (listType == LIST_TYPE.RANK_LIST)
        {
            (sManager.StagePhase, sManager.PopUpPhase, sManager.OldPhase) = (STAGE_PHASE.RANK_LIST, STAGE_PHASE.RANK_LIST, OldPhase);
            if (sManager.RankListController.Alive() is { } ranks)
                QorMaskManager.Instance.CloseMask(ranks.ma, FadeTime);
        }
        else
        {
            sManager.UpdateMask(false);
            sManager.sController.ChangeStagePhase(STAGE_PHASE.SELECT_STAGE, STAGE_PHASE.NONE);
        }
        sManager.sMenuController.SetWaitTapBackKey();
        StartRoutine(nameof(WaitCloseDropItemList));
    }

    internal void ShowItem(int item)
    {
        // One preview at a time, and none while the list slides.
        if (!tPosition.Enabled && ItemPreViewScr.Alive() == null)
            ItemPreViewScr = QorSlotScene2ItemPreView.Open(ItemPreviewPrafab, Object, QorSlotScene2ItemPreView.SCENE_TYPE.DROP_ITEM_LIST, [item]);
    }

    /// <summary>
    /// Lets the list slide out with its cells still in it, and only then clears and hides it.
    /// </summary>
    IEnumerator WaitCloseDropItemList()
    {
        yield return Wait.Seconds(ClosingTime);
        RecycleIcons();
        tPosition.Object.SetActive(false);
    }

    void Turn(bool toShip)
    {
        QorSoundManager2.Instance.PlayPresetSe(ButtonSounds.Yes, 1, 1);
        Fill(toShip);
    }

    /// <summary>
    /// ofShip may be true only where ShipDrops has the place, as that branch indexes without a
    /// fallback. ToShip, which asks for it, is shown only in that case. An isle without entries
    /// gives an empty list.
    /// </summary>
    void Fill(bool ofShip)
    {
        var place = sManager.DorpItemWithStageID;
        var hasShip = listType == LIST_TYPE.WORLD_MAP && Run.Gains.ShipDrops.ContainsKey(place);
        ToShip.SetActive(hasShip && !ofShip);
        ToIsle.SetActive(hasShip && ofShip);
        var (drops, rows) = listType == LIST_TYPE.RANK_LIST ? (Run.RankWorldMapDropItemIDList, [place])
            : ofShip ? (Run.Gains.ShipDrops[place], [Run.Gains.ShipRow[place]])
            : (Run.Gains.Drops.GetValueOrDefault(place) ?? [], Run.Gains.DropRows.GetValueOrDefault(place) ?? []);
        var boxes = StageGains.BoxesOf(rows);
        // Must come before the loop: it empties Items, from which the share and the tabs are
        // worked out.
        RecycleIcons();
        // Reversed because Add wants the best box first; an item without boxes gets an empty
        // array.
        foreach (var item in drops)
            Add(item, [.. (boxes.GetValueOrDefault(item) ?? []).Reverse()]);
        lAcquisition.Text = DoneShare.Told(Items.Count(cell => cell.IsFound), Items.Count);
        Show(currentViewMode);
    }

    void TapTab(ViewMode mode)
    {
        if (mode == currentViewMode)
            return;
        QorSoundManager2.Instance.PlayPresetSe(ButtonSounds.Yes, 1, 1);
        Show(mode);
    }

    void Show(ViewMode mode)
    {
        currentViewMode = mode;
        for (var i = 0; i < Tabs.Length; i++)
            Tabs[i].NormalSprite = i == (int)mode ? "bt_if_tab_b" : "bt_if_tab_a";
        // For GET the comparison keeps cells with IsFound true, for NOT_GET those with false. ALL
        // keeps both.
        foreach (var cell in Items)
            cell.Object.SetActive(mode == ViewMode.ALL || cell.IsFound == (mode == ViewMode.GET));
        // NothingFoundText also serves ALL when the place has no drops.
        EmptyMessageLabel.Text = Items.Exists(cell => cell.Object.ActiveSelf) ? ""
            : Tables.GetText(mode == ViewMode.NOT_GET ? AllFoundText : NothingFoundText);
        Cells.Reposition();
        Scroll.ResetPosition();
    }

    /// <param name="boxes">The best first.</param>
    void Add(int item, DropItemType[] boxes)
    {
        var cell = Instantiate(CellPrefab, Cells.Transform)!.Get<DropItemCell>()!;
        (cell.Item, cell.IsFound, cell.List) = (item, User.GetItemInfo(item) != null, this);
        cell.Drag.Panel = Scroll;
        // Added before the icon is asked for, so a cell without one still counts in the share and
        // is cleared later.
        Items.Add(cell);
        if (QorIconPoolManager.Instance.CreateItemIcon(item, anime: false, newicon: false, level: -1, have: -1, use: -1, point: false,
            cell.Transform, boxes) is not { } made)
            return;
        (made.Transform.LocalPosition, made.Transform.LocalScale) = (Vector3.Zero, Vector3.One);
        var icon = cell.Icon = made.Get<QorItemIcon>()!;
        icon.DisableZIcon();
        icon.SetDisableAllText();
        icon.DisableMaxSprite();
        icon.SetColor(cell.IsFound ? Color.White : unknown);
        // The cell takes the touches: it also drags the list.
        icon.bCollider.Alive()?.Enabled = false;
    }

    void RecycleIcons()
    {
        foreach (var cell in Items)
        {
            // The icon hangs under the cell, so it goes back to the pool before the cell is
            // destroyed.
            if (cell.Icon != null)
                QorIconPoolManager.Instance.RecycleItemIcon(cell.Icon.Object, isVisible: false);
            // It is still there in this frame, and the next cells take its place.
            cell.Object.SetActive(false);
            Destroy(cell.Object);
        }
        Items.Clear();
    }
}
