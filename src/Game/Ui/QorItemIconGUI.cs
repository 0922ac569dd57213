/*
 * Draws an item's icon with its level or count, a mark for something new and marks for enough
 * experience. Init takes the item and should come before the drawing; StartStep then draws through
 * drawIcon, and changeComit can draw again later. DrawLevel and DrawNew work from the fields that
 * Init left, while SetMaxSprite asks the player's status for the owned item.
 */
namespace Vantoria.Game.Ui;

/// <summary>The icon of results and upgrades: what has just been won or refined.</summary>
public class QorItemIconGUI : Component
{
    const float NewDelay = 0.5f;

    static readonly Vector3 hiddenNew = new(0.001f), shownNew = new(1.2f, 1.2f, 1);

    public Sprite iconSprite;
    public Tweener? iconTween, newTween;
    public Label? levelLabel;
    public Sprite? newSprite, maxSprite, endSprite, zIcon;

    /// <summary>Above 1 it is shown in place of the level.</summary>
    public int dropIncreaseRate = 1;

    internal int iconId, dispLevel, ImageID;
    internal bool iconAnime, dispNew;
    internal Transform myTransform;

    static QorDataTableManager Tables => QorDataTableManager.Instance;

    static QorGenericFunction Rules => QorGenericFunction.Instance;

    static int MaxLevel => QorUpGradeScene.MaxUpgradeLevel;

    public void Init(int id, bool anime, bool newicon, int level)
    {
        (iconId, iconAnime, dispNew, dispLevel) = (id, anime, newicon, level);
        ImageID = Tables.GetIntFromLabel("itemdatas", id, "icon");
        SetMaxSprite();
        if (zIcon == null || !Rules.CheckOpenRank6())
            return;
        // Hidden first, so that an item that is no weapon shows no sign from an earlier Init.
        zIcon.Enabled = false;
        var category = Tables.GetIntFromLabel("itemdatas", id, "category");
        if (!Rules.WeaponCategoryCheck(category))
            return;
        zIcon.SpriteName = Rules.GetCharaAttributeIconByJobAndWeapon(Rules.ChangeTransJobIDtoNormalJobID(category), id);
        zIcon.Enabled = true;
    }

    /// <summary>
    /// The experience needed stands in a column named after the level: at level 3 it is
    /// expball_lv3, and a value of 0 or below marks nothing. A full item shows maxSprite below
    /// MaxLevel and endSprite from there on.
    /// </summary>
    public void SetMaxSprite()
    {
        Show(maxSprite, false);
        Show(endSprite, false);
        // Materials learn nothing, so there is nothing of theirs to be full.
        if (QorUserStatusManager.Instance?.GetItemInfo(iconId) is { } owned && Tables.ContainsId("itemdatas", iconId)
            && Tables.GetIntFromLabel("itemdatas", iconId, "expball_lv" + owned.itemLevel) is > 0 and var full && owned.itemExp >= full)
            Show(owned.itemLevel < MaxLevel ? maxSprite : endSprite, true);
    }

    public void changeComit(bool isAnimation)
    {
        // An item whose row names no icon uses its own id as the picture.
        if (ImageID == 0)
            ImageID = iconId;
        // An empty place has no picture.
        if (ImageID != 0)
            QorIconManager2.Instance.Alive()?.ApplyIcon(iconSprite, ImageID);
        if (isAnimation && iconAnime)
            Show(iconTween, true);
        DrawLevel();
        DrawNew(isAnimation);
    }

    public void drawIcon() => changeComit(App.IsPlaying);

    public void ShowNew()
    {
        dispNew = true;
        DrawNew(true);
    }

    public void ShowMAX() => ShowNew();

    public void HideAll()
    {
        // Cleared so that a later changeComit does not bring the mark back.
        dispNew = false;
        Show(newSprite, false);
        Show(endSprite, false);
    }

    protected override void CreationStep()
    {
        myTransform = Transform;
        Show(endSprite, false);
    }

    protected override void StartStep() => drawIcon();

    static void Show(Component? part, bool on) => part.Alive()?.Enabled = on;

    /// <summary>
    /// The first case that fits wins: a rate of 3 gives x3, a ticket shows its clearance, and level
    /// 2 gives +2. Slot gold and level 0 leave the text empty, which hides the label.
    /// </summary>
    void DrawLevel()
    {
        if (levelLabel == null)
            return;
        var category = Tables.GetIntFromLabel("itemdatas", iconId, "category");
        levelLabel.Text = dropIncreaseRate > 1 ? $"x{dropIncreaseRate}"
            : (ItemCategory)category is ItemCategory.ContinueTicket or ItemCategory.FriendTicket or ItemCategory.PremiumTicket or ItemCategory.SLOT_REDRAW_TICKET
                ? $"×{Tables.GetIntFromLabel("itemdatas", iconId, "clearance")}"
            : category != (int)ItemCategory.SlotGold && dispLevel >= 1 ? $"+{dispLevel}"
            : "";
        levelLabel.Enabled = levelLabel.Text != "";
    }

    /// <summary>
    /// From MaxLevel on, endSprite takes the place of newSprite. When nothing is new, endSprite
    /// stays as SetMaxSprite left it.
    /// </summary>
    void DrawNew(bool isAnimation)
    {
        Show(newSprite, dispNew && dispLevel < MaxLevel);
        if (!dispNew)
            return;
        Show(endSprite, dispLevel >= MaxLevel);
        if (!isAnimation || newTween == null)
            return;
        // Shrunk to almost nothing until the tween starts half a second later, so that the mark
        // does not stand there at full size before it.
        newTween.Transform.LocalScale = hiddenNew;
        CallLater(nameof(StartNewTween), NewDelay);
    }

    void StartNewTween() => Show(newTween, true);
}
