namespace Vantoria.Game.Ui.Icons;

/// <summary>An icon for results and upgrades, which shows the new or upgraded item.</summary>
public class QorItemIconGUI : ResultItemIcon
{
    public Sprite? maxSprite, endSprite;

    /// <summary>Drop rate factor; above 1 it is shown in place of the level.</summary>
    public int dropIncreaseRate = 1;

    public override void Init(int id, bool anime, bool newicon, int level)
    {
        base.Init(id, anime, newicon, level);
        SetMaxSprite();
    }

    public void SetMaxSprite()
    {
        Show(maxSprite, false);
        Show(endSprite, false);
        // Materials learn nothing, so there is nothing of theirs to be full.
        if (User?.GetItemInfo(iconId) is { } owned && Tables.ContainsId("itemdatas", iconId)
            && Tables.GetIntFromLabel("itemdatas", iconId, "expball_lv" + owned.itemLevel) is > 0 and var full && owned.itemExp >= full)
            Show(owned.itemLevel < Run.MaxItemLevel ? maxSprite : endSprite, true);
    }

    public override void changeComit(bool isAnimation)
    {
        DrawPicture(isAnimation);
        DrawLevel();
        DrawNew(isAnimation);
    }

    public void HideAll()
    {
        dispNew = false;
        Show(newSprite, false);
        Show(endSprite, false);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        Show(endSprite, false);
    }

    void DrawLevel()
    {
        if (levelLabel == null)
            return;
        var category = User.GetItemCategory(iconId);
        levelLabel.Text = dropIncreaseRate > 1 ? $"x{dropIncreaseRate}"
            : (ItemCategory)category is ItemCategory.ContinueTicket or ItemCategory.FriendTicket or ItemCategory.PremiumTicket
                or ItemCategory.SLOT_REDRAW_TICKET
                ? $"×{User.GetItemClearance(iconId)}"
            : category != (int)ItemCategory.SlotGold && dispLevel >= 1 ? $"+{dispLevel}"
            : "";
        levelLabel.Enabled = levelLabel.Text != "";
    }

    /// <summary>Shows the "maximum level" mark instead of the "new" one at the last level.</summary>
    protected override void DrawNew(bool isAnimation)
    {
        base.DrawNew(isAnimation);
        if (!dispNew || dispLevel < Run.MaxItemLevel)
            return;
        Show(newSprite, false);
        Show(endSprite, true);
    }
}
