namespace Vantoria.Game.Screens.Synthesis;

/// <summary>The result of a recipe, with all its effects.</summary>
public class QorMixedSelectItem : Component
{
    public IconPlace SelectItemIcon;
    public Label ItemName;
    public QorMixedCheckItemParam qorMixedCheckItemParam;

    /// <summary>Says that nothing comes out, in place of everything else.</summary>
    public Label NoneLabel;

    public SceneObject[] hideObjectList = [];

    /// <summary>The result can be one of several items: only their common values are shown, under a common name.</summary>
    bool firstParamOnly;

    int firstParamItemNameTextID, subParamUpdateTextID;

    /// <summary>Shows the item's basic values, not those of the player's own.</summary>
    bool isSlotItemPreView;

    internal int SelectItemID { get; private set; }

    /// <summary>Nothing comes out.</summary>
    public void setNone(bool sw)
    {
        Object.SetActive(true);
        NoneLabel.Object.SetActive(sw);
        foreach (var part in hideObjectList)
            part.SetActive(!sw);
    }

    public void SetItemInfo(int itemid) => SetItemInfo(itemid, false);

    public void SetItemInfo(int itemid, bool isSlotItemPreView)
    {
        (firstParamOnly, this.isSlotItemPreView) = (false, isSlotItemPreView);
        SetItemInfoBase(itemid);
    }

    /// <param name="textid">Common name of all possible items.</param>
    /// <param name="sub_param_update_textid">Text in place of the value in which they differ.</param>
    public void SetItemInfo(int textid, int itemid, int sub_param_update_textid)
    {
        (firstParamOnly, firstParamItemNameTextID, subParamUpdateTextID) = (true, textid, sub_param_update_textid);
        SetItemInfoBase(itemid);
    }

    void SetItemInfoBase(int id)
    {
        setNone(false);
        SelectItemID = id;
        var owned = firstParamOnly || isSlotItemPreView ? null : User.GetItemInfo(id);
        ItemName.Text = firstParamOnly ? Tables.GetText(firstParamItemNameTextID) : Tables.GetItemNameFromID(id);
        var facts = ThingFacts.Of(id, owned);
        qorMixedCheckItemParam.Show(id, firstParamOnly ? [.. facts.Take(1), Tables.GetText(subParamUpdateTextID)] : facts);
        SelectItemIcon.Show(id, owned?.itemLevel ?? 0);
    }
}
