namespace Vantoria.Game.Data.SharedRules;

// Texts and icons for the effects of dresses and accessories, the rank of an item, and discounts on its upgrade.
public partial class QorGenericFunction
{
    const int NothingText = 4000052, HiddenText = 2002311;

    /// <summary>A discount that differs from item to item.</summary>

    const string Dresses = "mst_princess_datas", Accessories = "mst_accessory_datas";

    static readonly NumberedColumns secondPowerColumns = new("power2_lv"), accessoryPowerColumns = new("pow_param_lv");
    static readonly NumberedColumns itemRatioColumns = new("item_ratio_");

    static readonly Color mainColor = new(252 / 255f, 102 / 255f, 0), subColor = new(34 / 255f, 1, 0);

    static readonly string[] bigStars = ["ic_itemget_star", "ic_itemget_star_02", "ic_itemget_star_03", "ic_itemget_star_04", "ic_itemget_star_05"];

    static readonly string[] smallStars =
        ["ic_mission_star01_b", "ic_mission_star02_b", "ic_mission_star03_b", "ic_mission_star04_b", "ic_mission_star05_b"];

    static readonly string[] equipStars =
        ["ic_equip_rank_star", "ic_equip_rank_star_2", "ic_equip_rank_star_3", "ic_equip_rank_star_4", "ic_equip_rank_star_5"];

    public void SetDressParamater(int id, int lv, Sprite main, Sprite sub, Label mainlabel, Label sublabel)
    {
        ShowDressMain(id, lv, main, mainlabel);
        ShowDressSub(id, sub, sublabel);
    }

    /// <summary>The sub effects of other players stay hidden.</summary>
    public void SetDressParamaterForFriend(int id, int lv, Sprite main, Label mainlabel, Label sublabel, bool isMainDisable = false)
    {
        sublabel.Text = Tables.GetText(HiddenText);
        if (id < 1 || isMainDisable)
            ShowNothing(main, mainlabel, HiddenText);
        else
            ShowDressMain(id, lv, main, mainlabel);
    }

    public void SetDressParamaterDobuleMain(int id, int lv, Sprite main, Sprite main2, Sprite sub, Label mainlabel, Label mainlabel2,
        Label sublabel, bool isDress2Disp = false)
    {
        ShowBothMains(id, lv, main, main2, mainlabel, mainlabel2, sublabel, isDress2Disp);
        ShowDressSub(id, sub, sublabel);
    }

    public void SetDressParamaterDobuleMainForFriend(int id, int lv, Sprite main, Sprite main2, Label mainlabel, Label mainlabel2,
        Label sublabel, bool isDress2Disp = false)
    {
        ShowBothMains(id, lv, main, main2, mainlabel, mainlabel2, sublabel, isDress2Disp);
        sublabel.Text = Tables.GetText(id < 1 ? NothingText : HiddenText);
    }

    public void SetMyAccessoryParamater(int id, int lv, Sprite? main, Sprite? sub, Label mainlabel, Label sublabel)
    {
        ShowAccessoryMain(id, lv, main, mainlabel);
        // A screen without a place for the icon writes something else into the label.
        if (id >= 1 && sub == null)
            return;
        int type = AccessoryValue(id, "sub_pow_type"), value = AccessoryValue(id, "sub_pow_param");
        if (type < 1 || value < 1)
            ShowNothing(sub, sublabel, NothingText);
        else
            ShowEffect(sub, QorPrincessEquipItem.getIconSpriteNameSubEffectType(type), sublabel,
                QorPrincessEquipItem.getTextValueSubEffectTypeForMyAccessory(type, value));
    }

    public void SetMyAccessoryParamaterForFriend(int id, int lv, Sprite main, Label mainlabel, Label sublabel)
    {
        ShowAccessoryMain(id, lv, main, mainlabel);
        sublabel.Text = Tables.GetText(id < 1 ? NothingText : HiddenText);
    }

    /// <summary>Shows how large the sub effect of a dress is.</summary>
    public void UpdateDressSubParamIcon(int id, Sprite image, float val)
    {
        image.Enabled = DressValue(id, "sub_pow_type") != 0;
        if (!image.Enabled)
            return;
        image.SpriteName = Tables.GetStringFromLabel(Dresses, id, "sub_param_icon") ?? "";
        var width = image.SpriteName.Contains('1') ? 43 : image.SpriteName.Contains('2') ? 68 : 93;
        image.Transform.LocalScale = new Vector3(width * val, 44 * val, val);
    }

    public int GetDressSecondMainParam(int id) => Tables.GetIntFromLabel(DressLooks, id, "pow2_type");

    public void UpdateRankStarSpriteIconBig(int rank, Sprite[] sprites) => ShowStars(rank, sprites, bigStars);

    public void UpdateRankStarSpriteIconSmall(int rank, Sprite[] sprites) => ShowStars(rank, sprites, smallStars);

    public void UpdateRankStarSpriteIconEquipDialog(int rank, Sprite[] sprites) => ShowStars(rank, sprites, equipStars);

    /// <summary>Effect of an item that supports a search; times are stored in minutes and shown in hours.</summary>
    public string CreateParamaterText(QorTableData tdata, int ID)
    {
        var value = tdata.GetIntFromId(ID, "val");
        return TextWith(tdata.GetIntFromId(ID, "text"), tdata.GetIntFromId(ID, "type") == 1 ? value / 60 : value);
    }

    public string GetParamaterTypeText(QorTableData tdata, int ID) =>
        tdata.GetIntFromId(ID, "type") is >= 1 and <= 3 and var type ? Tables.GetText(2090084 + type) : "";

    public void SetCostOffPopUp(int itemID, QorCostOffPopUp popup) => SetCostOffPopUp(itemID, popup, Run.ItemUpGradeCostOff.Announced != null);

    /// <summary>With <paramref name="patch"/> the discount is that of the special campaign.</summary>
    public void SetCostOffPopUp(int itemID, QorCostOffPopUp popup, bool patch)
    {
        if (itemID < 1)
            popup.ErasePercent();
        else if (!patch || Run.ItemUpGradeCostOff.Announced != CostOff.Varies)
            popup.SetPercent(PercentOf(Run.ItemUpGradeCostOff, patch), true);
        else if (HasItemValue(itemID, "rank")
            && TryValue("mst_item_upgrade_ratio", User.GetItemCategory(itemID), itemRatioColumns[User.GetItemRank(itemID) + 1], out var percent))
            popup.SetPercent(percent, true);
    }

    public void SetCostOffPopUpForHammer(int itemID, QorCostOffPopUp popup) =>
        SetCostOffPopUpForHammer(itemID, popup, Run.ItemUpGradeCostOff.Announced != null);

    public void SetCostOffPopUpForHammer(int itemID, QorCostOffPopUp popup, bool patch)
    {
        if (itemID < 1)
            popup.ErasePercent();
        else if (patch && Run.ItemUpGradeCostOff.Announced == CostOff.Varies)
            popup.SetMessage(true);
        else
            popup.SetPercent(PercentOf(Run.ItemUpGradeCostOff, patch), true);
    }

    public void SetCostOffPopUpSupporter(int itemID, QorCostOffPopUp popup) => SetCostOffPopUpSupporter(itemID, popup, Run.PetUpGradeCostOff.Announced != null);

    public void SetCostOffPopUpSupporter(int itemID, QorCostOffPopUp popup, bool patch)
    {
        if (itemID < 1)
            popup.ErasePercent();
        else if (!patch || Run.PetUpGradeCostOff.Announced != CostOff.Varies)
            popup.SetPercent(PercentOf(Run.PetUpGradeCostOff, patch), true);
        else if (TryValue(SupporterLevels, Tables.GetSupporterDataID(itemID, 1), "cost_ratio", out var percent))
            popup.SetPercent(percent == CostOff.Varies ? 0 : percent, true);
    }

    static int PercentOf(CostOff discount, bool patch) => patch ? discount.Announced ?? 0 : discount.Granted;

    static int DressValue(int dress, string column) => Tables.GetIntFromLabel(Dresses, dress, column);

    static int AccessoryValue(int accessory, string column) => Tables.GetIntFromLabel(Accessories, accessory, column);

    static void ShowStars(int rank, Sprite[] sprites, string[] stars)
    {
        if (rank >= 10)
            return;
        var star = rank switch
        {
            < 5 => 0,
            5 => 1,
            6 => 2,
            7 or 8 => 3,
            _ => 4,
        };
        foreach (var sprite in sprites)
            sprite.SpriteName = stars[star];
    }

    static void ShowBothMains(int id, int lv, Sprite main, Sprite main2, Label mainlabel, Label mainlabel2, Label sublabel, bool isDress2Disp)
    {
        (mainlabel.Color, mainlabel2.Color, sublabel.Color) = (mainColor, mainColor, subColor);
        ShowDressMain(id, lv, main, mainlabel);

        var value = Tables.GetIntFromLabel(DressLooks, id, secondPowerColumns[lv]);
        if (value >= 1)
            ShowMain(main2, Tables.GetIntFromLabel(DressLooks, id, "pow2_type"), mainlabel2, value);
        else
        {
            ShowNothing(main2, mainlabel2, NothingText);
            // Most dresses have no second effect: their place stays empty where it is not looked for.
            if (id >= 1 && !isDress2Disp)
                mainlabel2.Text = "";
        }
    }

    static void ShowDressMain(int id, int lv, Sprite main, Label label)
    {
        var value = User.GetItemPower(id, lv);
        if (value < 1)
            ShowNothing(main, label, NothingText);
        else
            ShowMain(main, DressValue(id, "pow_type"), label, value);
    }

    static void ShowDressSub(int id, Sprite sub, Label label)
    {
        var type = DressValue(id, "sub_pow_type");
        if (type < 1)
            ShowNothing(sub, label, NothingText);
        else
            ShowEffect(sub, QorPrincessEquipItem.getIconSpriteNameSubEffectType(type), label,
                QorPrincessEquipItem.getTextValueSubEffectType(type, DressValue(id, "sub_pow_param")));
    }

    static void ShowAccessoryMain(int id, int lv, Sprite? main, Label label)
    {
        int type = AccessoryValue(id, "pow_type"), value = AccessoryValue(id, accessoryPowerColumns[lv]);
        if (type < 1 || value < 1)
            ShowNothing(main, label, NothingText);
        else
            ShowMain(main, type, label, value);
    }

    static void ShowMain(Sprite? sprite, int type, Label label, int value) =>
        ShowEffect(sprite, QorPrincessEquipItem.getIconSpriteNameMainEffectType(type), label, $"+{value}");

    static void ShowEffect(Sprite? sprite, string name, Label label, string text)
    {
        if (sprite != null)
            Show(sprite, name);
        label.Text = text;
    }

    static void ShowNothing(Sprite? sprite, Label label, int text)
    {
        sprite.Alive()?.Enabled = false;
        label.Text = Tables.GetText(text);
    }
}
