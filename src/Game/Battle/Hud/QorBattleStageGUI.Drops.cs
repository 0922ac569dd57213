/*
 * Counts dropped items by kind, with one icon for each, and lays the icons out in pages of which
 * one is shown at a time. AddBox raises the count of an icon or makes a new one in the order of
 * DropItemIndex; CalculateBoxPosition then divides boxScrs into the pages of boxDispList by width,
 * and UpdateDropItemList places the icons and shows the current page. TurnPage moves on to the
 * next page and flips the kick and crown counter with it.
 */
namespace Vantoria.Game.Battle.Hud;

// Dropped items: an icon with a number for each kind, in pages.
public partial class QorBattleStageGUI
{
    const int DropItemNumberGUIDefaultDigit = 3, DropItemListIconMax = 8;
    const float DropItemListPageMaxWidth = 600;

    public Transform? boxTransform;
    public SceneObject? boxTemplate;

    /// <summary>Width of an icon with its number.</summary>
    public float boxWidthH = 75;

    public float expAndBoxOffsetH = -18, expAndBoxOffsetV;

    /// <summary>Seconds until the next page.</summary>
    public float iconSwitchTime = 10;

    /// <summary>Part of the gauge's width that a page doesn't use; 0 when only icons stand there.</summary>
    public float boxMargin;

    internal readonly List<QorBattleDropItemDispGUI> boxScrs = [];
    internal readonly List<List<QorBattleDropItemDispGUI>> boxDispList = [];

    float nextSwitchTime;
    int nowIconPage;

    /// <summary>Width of a number with as many digits as an icon has room for.</summary>
    float dropItemNumberGUIDefaultWidth = -1;

    /// <summary>The order of the icons.</summary>
    public enum DropItemIndex
    {
        Rare10DreasDrop = 80,
        Ancient = 90,
        AncientPresent = 90,
        AncientEgg01 = 90,
        AncientEgg02 = 90,
        Rainbow = 100,
        Platinum = 110,
        Rag = 120,
        Jewel = 130,
        Gold = 140,
        Thief = 150,
        Silver = 160,
        Wood = 170,
        WeaponExp = 210,
        AcceExp = 220,
        PrincessExp = 230,
        PrincessAcceExp = 240,
    }

    public void AddBox(DropItemType btype)
    {
        // The battle is told first, so the drop counts there even if no icon can be made for it.
        Battle?.UpdateBattleClearExp(btype, 1);
        foreach (var icon in boxScrs)
        {
            if (icon != null && icon.GetIconType() == btype)
            {
                icon.AddCount(1);
                return;
            }
        }
        if (Instantiate(boxTemplate, boxTransform)?.Get<QorBattleDropItemDispGUI>() is not { } made)
            return;
        made.Object.At(0, 0);
        made.Init(btype);
        made.SetCount(1);
        // The new icon goes before the first one of a higher index: gold (140) lands between jewel
        // (130) and silver (160). Kinds of equal index stay in the order in which they came, and
        // with no higher one the icon goes to the end.
        var place = boxScrs.FindIndex(icon => GetDropItemIndex(icon.GetIconType()) > GetDropItemIndex(btype));
        boxScrs.Insert(place < 0 ? boxScrs.Count : place, made);
        // Measured once, on the first icon, since the font comes from its label; IconWidth needs
        // it before the pages are made.
        if (dropItemNumberGUIDefaultWidth < 0)
            dropItemNumberGUIDefaultWidth = PrintedWidth(made, new('9', DropItemNumberGUIDefaultDigit));
        CalculateBoxPosition();
        UpdateDropItemList();
    }

    /// <summary>Puts the icons into pages.</summary>
    public void CalculateBoxPosition()
    {
        boxDispList.Clear();
        var widest = boxMargin > 0 ? Math.Min(GetHpWidth() - boxMargin, DropItemListPageMaxWidth) : DropItemListPageMaxWidth;
        var width = 0f;
        foreach (var icon in boxScrs)
        {
            var own = IconWidth(icon);
            // The test for no pages has to stand first, as boxDispList[^1] would throw on an empty
            // list. With icons 75 wide and a limit of 600, the eighth still fits (525 + 75 = 600)
            // and the ninth opens a new page.
            if (boxDispList.Count == 0 || width + own > widest || boxDispList[^1].Count > DropItemListIconMax)
            {
                boxDispList.Add([]);
                width = 0;
            }
            boxDispList[^1].Add(icon);
            width += own;
        }
    }

    /// <summary>Shows the icons of the page.</summary>
    public void UpdateDropItemList()
    {
        if (boxDispList.Count == 0)
            return;
        // New pages may be fewer than before, so the current one is held within them.
        nowIconPage = Math.Min(nowIconPage, boxDispList.Count - 1);
        for (var page = 0; page < boxDispList.Count; page++)
        {
            // Pages lie on top of each other, each beginning at 0; ChangeDisp tells an icon
            // whether its page is the current one.
            var x = 0f;
            foreach (var icon in boxDispList[page])
            {
                icon.ChangeDisp(page == nowIconPage);
                icon.Transform.LocalPosition = new(x, 0, 0);
                x += IconWidth(icon);
            }
        }
    }

    static DropItemIndex GetDropItemIndex(DropItemType type) => type switch
    {
        DropItemType.ExpWeapon => DropItemIndex.WeaponExp,
        DropItemType.ExpAcce => DropItemIndex.AcceExp,
        DropItemType.ExpPrincess => DropItemIndex.PrincessExp,
        DropItemType.ExpPrincessAcce => DropItemIndex.PrincessAcceExp,
        DropItemType.WoodBox => DropItemIndex.Wood,
        DropItemType.SilverBox => DropItemIndex.Silver,
        DropItemType.GoldBox => DropItemIndex.Gold,
        DropItemType.RainbowBox => DropItemIndex.Rainbow,
        DropItemType.ThiefBox => DropItemIndex.Thief,
        DropItemType.JewelBox => DropItemIndex.Jewel,
        DropItemType.RagBag => DropItemIndex.Rag,
        DropItemType.PlatinumBox => DropItemIndex.Platinum,
        DropItemType.AncientBox or DropItemType.AncientBoxPresent or DropItemType.AncientBoxEgg01 or DropItemType.AncientBoxEgg02 =>
            DropItemIndex.Ancient,
        DropItemType.rare10DressDrop => DropItemIndex.Rare10DreasDrop,
        _ => 0,
    };

    static float PrintedWidth(QorBattleDropItemDispGUI icon, string text) =>
        icon.numberGUI.Alive()?.label.Alive() is { } label ? (label.Font.Alive() ?? Font.BuiltIn).PrintedSize(text).X : 0;

    float IconWidth(QorBattleDropItemDispGUI icon)
    {
        // Up to three digits fit into boxWidthH. The pattern also fails without a label, which is
        // why label! below can't be null.
        if (icon.numberGUI.Alive() is not { label.Text.Length: > DropItemNumberGUIDefaultDigit } number)
            return boxWidthH;
        // Only the excess is added: if 999 printed 30 wide and 1000 printed 40, a scale of 0.5
        // would give 75 + (40 - 30) * 0.5 = 80.
        return boxWidthH + (PrintedWidth(icon, number.label!.Text) - dropItemNumberGUIDefaultWidth) * number.GetBaseScale().X;
    }

    void RemoveBoxes()
    {
        foreach (var icon in boxScrs)
            Destroy(icon.Alive()?.Object);
        boxScrs.Clear();
        boxDispList.Clear();
        nowIconPage = 0;
    }

    void TurnPage()
    {
        nextSwitchTime = 0;
        // Three icon pages run 0, 1, 2, 0 while kicks and crowns alternate, so the two aren't tied
        // to each other; with one icon page only the counter changes.
        nowIconPage = nowIconPage + 1 < boxDispList.Count ? nowIconPage + 1 : 0;
        nowIconPageKickCrown = nowIconPageKickCrown == KickPage ? CrownPage : KickPage;
        UpdateDropItemList();
        adjustLabel();
    }
}
