namespace Vantoria.Game.Ui.Icons;

// Parts of the icon that depend only on the item: picture, level, attribute, mark of mastery.
public partial class QorItemIcon
{
    /// <summary>Seconds until a new icon says that it is new.</summary>
    const float NewDelay = 0.5f;

    /// <summary>Longer counts get smaller letters.</summary>
    const int LongestTicketCount = 99;

    static readonly Vector3 hiddenNew = new(0.001f), shownNew = new(1.2f, 1.2f, 1), smallLetters = new(24, 24, 1);

    public void InitLevelLabelPosition()
    {
        levelLabelPos = new(47, 10, -40);
        levelLabelPosTicket = LEVEL_LABEL_POS_TIECKT;
        PlaceLevelLabel();
    }

    /// <summary>Whether items of a category have a counter of their own instead of copies.</summary>
    internal static bool IsTicket(int category) => (ItemCategory)category is ItemCategory.ContinueTicket or ItemCategory.FriendTicket
        or ItemCategory.PremiumTicket or ItemCategory.HAMMER or ItemCategory.NAVIGATING_TICKET or ItemCategory.SLOT_REDRAW_TICKET;

    /// <summary>The attribute of a companion, a weapon or a pet; other things have none.</summary>
    internal static void ShowAttribute(Sprite badge, Atlas? basic, Atlas? others, int item)
    {
        badge.Enabled = false;
        var category = User.GetItemCategory(item);
        if (item <= 0)
            return;
        if (Rules.WeaponCategoryCheck(category) || category == (int)ItemCategory.CHARA)
        {
            var job = category == (int)ItemCategory.CHARA ? item : category;
            ShowBadge(badge, basic, others, Rules.IsNewAttributeTypeAtJob(job), Rules.GetCharaAttributeIcon(job));
        }
        else if (Rules.SupporterCategoryCheck(category) && Tables.GetSupporterDataID(item) is var row
            && Tables.GetTableData("supporter_data") is { } pets && pets.ContainsId(row) && pets.ContainsKey("Attribute"))
        {
            var attribute = pets.GetIntFromId(row, "Attribute");
            ShowBadge(badge, basic, others, Rules.IsNewAttributeType(attribute), Run.zIcon(attribute));
        }
    }

    /// <summary>The badge of an attribute comes from one of two atlases.</summary>
    internal static void ShowBadge(Sprite badge, Atlas? basic, Atlas? others, bool isOther, string icon)
    {
        var atlas = isOther && others != null ? others : basic;
        if (atlas != null)
            badge.Atlas = atlas;
        badge.SpriteName = icon;
        badge.Enabled = true;
    }

    void setImages(bool isAnimation)
    {
        if (ImageID == 0)
            ImageID = iconId < 1 ? iconId : Value("icon") is var icon and not 0 ? icon : iconId;
        Show(iconSprite, true);
        // An empty icon waits in its row until it gets an item.
        if (ImageID != 0)
            QorIconManager2.Instance.Alive()?.ApplyIcon(iconSprite, ImageID);
        var appears = isAnimation && iconAnime;
        if (appears)
            Show(iconTween, true);

        DrawLevel();
        if (!dispNew)
        {
            Show(newSprite, false);
            return;
        }
        Show(newSprite, dispLevel < Run.MaxItemLevel);
        Show(endSprite, dispLevel >= Run.MaxItemLevel);
        newTween.Alive()?.Transform.LocalScale = appears ? hiddenNew : shownNew;
        if (appears)
            CallLater(nameof(StartNewTween), NewDelay);
        else
            Show(newTween, false);
    }

    void StartNewTween() => Show(newTween, true);

    void DrawLevel()
    {
        if (levelLabel == null)
            return;
        levelLabel.Transform.LocalPosition = levelLabelPos;
        var category = iconId < 1 ? 0 : Value("category");
        if (IsTicket(category))
        {
            var count = Value("clearance");
            levelLabel.Enabled = levelLabelTicketEnabled && !DisableUse;
            levelLabel.Text = counts[count];
            levelLabel.Transform.LocalPosition = levelLabelPosTicket;
            if (count > LongestTicketCount)
                levelLabel.Transform.LocalScale = smallLetters;
            return;
        }
        levelLabel.Enabled = category != (int)ItemCategory.SlotGold && dispLevel >= 1;
        levelLabel.Text = levelLabel.Enabled ? levels[dispLevel] : "";
        // Pets reach levels that would hide them.
        if (dispLevel > 9)
            levelLabel.Transform.LocalScale = smallLetters;
    }

    void PlaceLevelLabel()
    {
        if (levelLabel == null)
            return;
        levelLabel.Transform.LocalPosition = levelLabelPos;
        levelLabel.Transform.LocalScale = LEVEL_LABEL_DEF_SCALE;
    }

    internal void ShowMastery() => ShowMastery(User?.GetItemInfo(iconId));

    /// <param name="owned">As it is with whoever carries it.</param>
    internal void ShowMastery(QorInventoryInfo? owned)
    {
        DisableMaxSprite();
        if (owned is { itemMaster: 1 }
            && Category != (int)ItemCategory.FRONTIER_SWEETS && Rules.NonSaleCategoryCheck(Category))
            Show(owned.itemLevel < Run.MaxItemLevel ? maxSprite : endSprite, true);
    }

    void ShowAttribute()
    {
        if (zIcon != null && Rules.CheckOpenRank6())
            ShowAttribute(zIcon, atlas01, atlas02, iconId);
    }
}
