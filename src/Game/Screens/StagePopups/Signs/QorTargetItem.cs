namespace Vantoria.Game.Screens.StagePopups.Signs;

/// <summary>
/// The player's goal at the map's edge: a thing that a recipe still needs, and how many there are. A tap leads to the stove, and a finger that stays
/// learns where the thing is found. Without a goal the note is empty and leads to all recipes.
/// </summary>
public class QorTargetItem : Component
{
    /// <summary>Seconds of a long press.</summary>
    const float KeepPressTime = 0.4f;

    public QorStageSelectManager sManager;

    /// <summary>The visible icon with its collider.</summary>
    public SceneObject TargetItem;

    public IconPlace ItemIcon;
    public Label ItemNumber;

    /// <summary>On the empty note.</summary>
    public SceneObject Nothing;

    float pressTime = float.MaxValue;

    static QorOptionSettings Options => QorOptionSettings.Instance;

    public void UpdateTargetItem()
    {
        var (item, recipe) = (Options.GetTargetItemId(), Options.GetTargetMixedRecipeId());
        var canCook = User.GetTutorialsList(TutorialsType2.ItemMixed);
        var need = item < 1 || recipe < 1 || !canCook ? 0 : NeedOf(item, recipe);
        TargetItem.SetActive(canCook);
        Nothing.SetActive(need == 0);
        if (need == 0)
        {
            ItemIcon.Clear();
            ItemNumber.Text = "";
            return;
        }
        var held = QorNeedCoinPopUp.CountFree(item);
        ItemIcon.Show(item);
        ItemNumber.Text = $"{held}/{need}";
        ItemNumber.Color = held < need ? RoomColors.Worse : RoomColors.Better;
    }

    /// <summary>Another screen needs the icon.</summary>
    public void RecycleIcon() => ItemIcon.Clear();

    public void PressIcon() => pressTime = Time.RealNow;

    public void ReleaseIcon()
    {
        var isTap = Time.RealNow - pressTime < KeepPressTime;
        pressTime = float.MaxValue;
        if (isTap)
            sManager.sMenuController.TapTargetItemButton();
    }

    protected override void FrameStep()
    {
        if (Time.RealNow - pressTime < KeepPressTime)
            return;
        pressTime = float.MaxValue;
        if (Options.GetTargetItemId() > 0)
            sManager.sMenuController.PressTargetItemButton();
    }

    /// <summary>0 when the item is no longer needed.</summary>
    static int NeedOf(int item, int recipe)
    {
        var union = new QorMixedItemDataUnion();
        if (User.GetItemNumInfo(recipe) > 0 && union.updateSelectMixedRecipeItemData(recipe)
            && Array.Find(union.material, need => need.isActive() && need.mid == item) is { } found)
            return found.mnum;
        Options.SetTargetItemAndMixedRecipeId(0, 0);
        return 0;
    }
}
