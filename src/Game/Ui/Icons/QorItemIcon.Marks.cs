namespace Vantoria.Game.Ui.Icons;

// Marks that screens switch on and off.
public partial class QorItemIcon
{
    /// <summary>Heights of the mark of mastery.</summary>
    public const float MarkBesideCount = -15, MarkAboveCount = 1;

    const int LongestBesideMark = 99;

    /// <summary>The count of a material that is enough for the next level.</summary>
    static readonly Color enough = new(0.94f, 0.37f, 0.02f);

    static readonly NumberedColumns neededAtLevel = new("gage_lv");

    public void EraseNew()
    {
        if (!dispNew)
            return;
        dispNew = false;
        Show(newSprite, false);
    }

    public void ShowNew()
    {
        if (dispNew)
            return;
        Announce();
        Show(newSprite, true);
    }

    public void CheckIconSet(bool on)
    {
        isEquip = on;
        Show(CheckIcon, on);
    }

    public void SelectIconSet(bool on)
    {
        isEquip = on;
        Show(SelectFrame, on);
    }

    public void SetGrayMask(bool on) => Show(GrayMask, on);

    public void SetPointIcon(bool on = true)
    {
        Show(PointIcon, on);
        Show(PointTween, on);
    }

    /// <summary>Marks items that the player's chosen recipe needs.</summary>
    public void setEnableTargetIcon() =>
        ShowTarget(iconId > 0 && QorOptionSettings.Instance is { } options
            && (iconId == options.GetTargetItemId() || iconId == options.GetTargetMixedRecipeId()));

    public void SetHaveNum(int n)
    {
        HaveNum = n;
        DrawCounts();
    }

    /// <summary>What the item brings, in the place of its level.</summary>
    internal void ShowWorth(long worth)
    {
        if (levelLabel == null)
            return;
        (levelLabel.Enabled, levelLabel.Text) = (true, $"{worth:N0}");
        levelLabel.Transform.LocalPosition = levelLabelPos;
        levelLabel.Transform.LocalScale = smallLetters;
    }

    /// <summary>Two numbers are as wide as the icon, so the mark of mastery makes way for them.</summary>
    internal void DrawPart(int part, int whole)
    {
        DisableMaxSprite();
        itemNumDraw.Alive()?.Text = $"{part}/{whole}";
    }

    public void SetDisableUse(bool b)
    {
        DisableUse = b;
        DrawCounts();
        // Their own number stands where the count is.
        if (b && IsTicket(Category))
            Show(levelLabel, false);
    }

    public void SetEnableHave(bool on)
    {
        Show(itemNumDraw, on);
        // A long count is as wide as the icon: the mark of mastery stands above its end, below the level.
        var makesWay = on && HaveNum > LongestBesideMark;
        foreach (var mark in (ReadOnlySpan<Sprite?>)[maxSprite, endSprite])
            if (mark.Alive() is { Transform: var place })
                place.LocalPosition = place.LocalPosition with
                {
                    X = MathF.CopySign(place.LocalPosition.X, makesWay ? 1 : -1), Y = makesWay ? MarkAboveCount : MarkBesideCount,
                };
    }

    public void SetDisableAllText() => SetEnableHave(false);

    public void DisableMaxSprite()
    {
        Show(maxSprite, false);
        Show(endSprite, false);
    }

    public void DisableZIcon() => Show(zIcon, false);

    /// <summary>The attribute that a weapon gives to whoever carries it.</summary>
    internal void ShowElement(int attribute)
    {
        if (zIcon != null)
            ShowBadge(zIcon, atlas01, atlas02, Rules.IsNewAttributeType(attribute), Run.zIcon(attribute));
    }

    public void SetColor(Color color)
    {
        // Dimmed icons don't shimmer.
        Shimmer.Alive()?.SetActive(Rank >= RarestRank && color == Color.White);
        foreach (var part in (ReadOnlySpan<Sprite?>)[iconSprite, SubIcon, zIcon])
            part.Alive()?.Color = color;
    }

    /// <summary>Colours the count when so many copies would lift the item to its next level.</summary>
    public void ChkItemUpGrade(QorInventoryInfo? SameIDData) => itemNumDraw.Alive()?.Color = IsEnough(SameIDData) ? enough : Color.White;

    static string BoxSprite(DropItemType kind) => kind switch
    {
        DropItemType.WoodBox => "ic_treasurebox01",
        DropItemType.SilverBox => "ic_treasurebox02",
        DropItemType.GoldBox => "ic_treasurebox03",
        DropItemType.ThiefBox => "ic_treasurebox04",
        DropItemType.JewelBox => "ic_treasurebox05",
        DropItemType.RagBag => "ic_treasurebox06",
        DropItemType.PlatinumBox or DropItemType.AncientBox => "ic_treasurebox07",
        DropItemType.AncientBoxPresent => "ic_presentbox09",
        DropItemType.AncientBoxEgg01 => "ic_treasurebox_egg01",
        DropItemType.AncientBoxEgg02 => "ic_treasurebox_egg02",
        _ => "",
    };

    bool IsEnough(QorInventoryInfo? owned)
    {
        if (owned is null || HaveNum <= 0 || Rank <= 2 || User.GetLevel() < Run.DrawItemUpGradeLevel || owned.IsFullyUpgraded)
            return false;
        // Where every copy counts as one item, the last one stays.
        var copies = Rules.UpgradeCategoryCheck(Category) ? HaveNum : HaveNum - 1;
        var needed = Tables.GetIntFromLabel("itemmasters", iconId, neededAtLevel[owned.itemLevel]);
        return copies > 0 && owned.itemGage + copies * 2L * Value("refining_value") >= needed;
    }

    void Announce()
    {
        dispNew = true;
        newTween.Alive()?.Transform.LocalScale = hiddenNew;
        Show(newTween, true);
    }

    void ShowTarget(bool on)
    {
        Show(TargetIcon, on);
        Show(TargetBg, on);
        if (!on)
            TargetIconTween.Alive()?.StopEvent();
    }

    void ShowBoxes(ReadOnlySpan<DropItemType> kinds)
    {
        for (var i = 0; i < boxIcons.Length; i++)
        {
            var sprite = i < kinds.Length ? BoxSprite(kinds[i]) : "";
            if (sprite != "")
                boxIcons[i].Alive()?.SpriteName = sprite;
            Show(boxIcons[i], sprite != "");
        }
    }

    void DrawCounts()
    {
        itemNumDraw.Alive()?.Text = counts[HaveNum];
        SetEnableHave(DisableUse);
    }
}
