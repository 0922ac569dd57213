/*
 * Fills sprites and pop-ups from the item tables and from the discounts held in Run. The short
 * overloads for discounts pick the announced one whenever it exists and hand that choice on as
 * patch. An announced CostOff.Varies is a marker and not a percentage: the rate is then looked up
 * for the item, or a message takes its place. An item number below 1 erases the percentage.
 */
namespace Vantoria.Game.Data.SharedRules;

// Stars for the rank of an item, effects of dresses and of items that support a search, and discounts on upgrades.
public partial class QorGenericFunction
{
    const string Dresses = "mst_princess_datas", Accessories = "mst_accessory_datas";

    static readonly NumberedColumns itemRatioColumns = new("item_ratio_");

    /// <summary>
    /// ShowStars indexes this with 0 to 4, so it needs five names, ordered from low rank to high.
    /// </summary>
    static readonly string[] bigStars = ["ic_itemget_star", "ic_itemget_star_02", "ic_itemget_star_03", "ic_itemget_star_04", "ic_itemget_star_05"];

    /// <summary>Shows how large the sub effect of a dress is.</summary>
    public void UpdateDressSubParamIcon(int id, Sprite image, float val)
    {
        // Without a sub effect the sprite is only hidden; its name and scale stay as they were.
        image.Enabled = DressValue(id, "sub_pow_type") != 0;
        if (!image.Enabled)
            return;
        image.SpriteName = Tables.GetStringFromLabel(Dresses, id, "sub_param_icon") ?? "";
        // The width follows from a digit in the sprite's name. '1' is tested first, and a name
        // with neither digit, even an empty one, gets 93. A name with '2' and a val of 0.5 gives
        // 34 by 22.
        var width = image.SpriteName.Contains('1') ? 43 : image.SpriteName.Contains('2') ? 68 : 93;
        image.Transform.LocalScale = new Vector3(width * val, 44 * val, val);
    }

    public int GetDressSecondMainParam(int id) => Tables.GetIntFromLabel(DressLooks, id, "pow2_type");

    public void UpdateRankStarSpriteIconBig(int rank, Sprite[] sprites) => ShowStars(rank, sprites, bigStars);

    /// <summary>Effect of an item that supports a search; times are stored in minutes and shown in hours.</summary>
    public string CreateParamaterText(QorTableData tdata, int ID)
    {
        // Whole hours only: 90 minutes are shown as 1.
        var value = tdata.GetIntFromId(ID, "val");
        return TextWith(tdata.GetIntFromId(ID, "text"), tdata.GetIntFromId(ID, "type") == 1 ? value / 60 : value);
    }

    public void SetCostOffPopUp(int itemID, QorCostOffPopUp popup) => SetCostOffPopUp(itemID, popup, Run.ItemUpGradeCostOff.Announced != null);

    /// <summary>With <paramref name="patch"/> the discount announced for everybody is shown, else the one that the server has granted.</summary>
    public void SetCostOffPopUp(int itemID, QorCostOffPopUp popup, bool patch)
    {
        // Where the discount varies, the row is the item's category and the column that of the
        // next rank, so an item of rank 3 takes the value for 4. If the rank or the value can't be
        // found, the pop-up keeps what it showed before.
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
        // Varies must be caught before the last branch, which would otherwise show the marker as a
        // percentage.
        if (itemID < 1)
            popup.ErasePercent();
        else if (patch && Run.ItemUpGradeCostOff.Announced == CostOff.Varies)
            popup.SetMessage(true);
        else
            popup.SetPercent(PercentOf(Run.ItemUpGradeCostOff, patch), true);
    }

    public void SetCostOffPopUpSupporter(int itemID, QorCostOffPopUp popup) =>
        SetCostOffPopUpSupporter(itemID, popup, Run.PetUpGradeCostOff.Announced != null);

    public void SetCostOffPopUpSupporter(int itemID, QorCostOffPopUp popup, bool patch)
    {
        // The table's own cost_ratio may hold the Varies marker too, and is then shown as 0. A
        // value that can't be found leaves the pop-up unchanged.
        if (itemID < 1)
            popup.ErasePercent();
        else if (!patch || Run.PetUpGradeCostOff.Announced != CostOff.Varies)
            popup.SetPercent(PercentOf(Run.PetUpGradeCostOff, patch), true);
        else if (TryValue(SupporterLevels, Tables.GetSupporterDataID(itemID, 1), "cost_ratio", out var percent))
            popup.SetPercent(percent == CostOff.Varies ? 0 : percent, true);
    }

    /// <summary>
    /// With patch set but nothing announced, the result is 0.
    /// </summary>
    static int PercentOf(CostOff discount, bool patch) => patch ? discount.Announced ?? 0 : discount.Granted;

    static int DressValue(int dress, string column) => Tables.GetIntFromLabel(Dresses, dress, column);

    static void ShowStars(int rank, Sprite[] sprites, string[] stars)
    {
        // Ranks from 10 up leave the sprites untouched. Below that, all sprites get the same
        // picture: ranks up to 4 the first, 7 and 8 both the fourth, 9 the fifth.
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
}
