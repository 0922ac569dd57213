namespace Vantoria.Game.Screens.Synthesis;

/// <summary>What a recipe makes, with all that it does.</summary>
public class QorMixedSelectItem : Component
{
    public IconPlace SelectItemIcon;
    public Label ItemName;
    public QorMixedCheckItemParam qorMixedCheckItemParam;

    /// <summary>Says that nothing comes out, in place of everything else.</summary>
    public Label NoneLabel;

    public SceneObject[] hideObjectList = [];

    /// <summary>It can be one of several things: only what they share is shown, under a name for all of them.</summary>
    bool firstParamOnly;

    int firstParamItemNameTextID, subParamUpdateTextID;

    /// <summary>With the item's basic values, not the player's.</summary>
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

    /// <param name="textid">Names all things that it can be.</param>
    /// <param name="sub_param_update_textid">Stands for what differs between them.</param>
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
