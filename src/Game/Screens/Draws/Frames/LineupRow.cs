namespace Vantoria.Game.Screens.Draws.Frames;

/// <summary>A thing that a bell can give, with its chance.</summary>
public abstract class LineupRow : Component
{
    public Label ItemName, CategoryName, NormalProbability;

    /// <summary>Only where ten rings at once have a chance of their own.</summary>
    public Label Normal11Probability;

    public SceneObject ItemIconRoot;

    LineupList SlotLineupInfo;
    SlotLineupData Data;
    SceneObject? ItemIcon;

    /// <param name="_dispRate">Chances are told.</param>
    public void UpdateSlotLineupInfoMenu(SlotLineupData _data, LineupList _SlotLineupInfo, bool _dispRate)
    {
        (Data, SlotLineupInfo) = (_data, _SlotLineupInfo);
        ItemName.Text = Tables.GetItemNameFromID(Data.ItemID);
        CategoryName.Text = ThingFacts.KindOf(Data.ItemID);
        NormalProbability.Text = _dispRate ? LineupList.ChanceText(Data.Normal) : "";
        Normal11Probability.Text = _dispRate && Data.Normal11 != Data.Normal ? $"×10  {LineupList.ChanceText(Data.Normal11)}" : "";
        ShowIcon();
    }

    public void TapInfoMenu() => SlotLineupInfo.TapInfoMenu(Data.ItemID);

    public void RecycleItemIcon()
    {
        QorIconPoolManager.Instance.Alive()?.RecycleItemIcon(ItemIcon, true);
        ItemIcon = null;
    }

    void ShowIcon()
    {
        RecycleItemIcon();
        ItemIcon = QorIconPoolManager.Instance.CreateItemIcon(Data.ItemID, false, Data.NewFlag == 1, 0, -1, -1, false, ItemIconRoot.Transform);
        if (ItemIcon.Alive()?.Get<QorItemIcon>() is not { } icon)
            return;
        icon.Transform.LocalPosition = Vector3.Zero;
        icon.SetDisableAllText();
        // The row is tapped, and its list switches it off outside of the window.
        icon.bCollider.Alive()?.Enabled = false;
        icon.RangeCheck.Alive()?.isCheck = false;
    }
}
