/*
 * Declares the methods that fill sprites, labels and popups for equipment. The caller owns the
 * widgets and passes them in, and id and level say what to show. Variants for friends take fewer
 * sprites, and the double-main variants take a second main sprite and label.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public void SetDressParamater(int id, int lv, Sprite main, Sprite sub, Label mainlabel, Label sublabel) => throw new NotImplementedException();

    /// <summary>
    /// Has no sub sprite but still takes the sub label. Being optional, isMainDisable is false for
    /// callers that leave it out, and that default is compiled into them.
    /// </summary>
    public void SetDressParamaterForFriend(int id, int lv, Sprite main, Label mainlabel, Label sublabel, bool isMainDisable = false) =>
        throw new NotImplementedException();

    /// <summary>
    /// Sprites come first and labels after them, each group in the order main, main2, sub;
    /// neighbours share a type, so a swap compiles.
    /// </summary>
    public void SetDressParamaterDobuleMain(int id, int lv, Sprite main, Sprite main2,
        Sprite sub, Label mainlabel, Label mainlabel2, Label sublabel, bool isDress2Disp = false) => throw new NotImplementedException();

    public void SetDressParamaterDobuleMainForFriend(int id, int lv, Sprite main, Sprite main2,
        Label mainlabel, Label mainlabel2, Label sublabel, bool isDress2Disp = false) => throw new NotImplementedException();

    /// <summary>
    /// Both sprites may be null here, which the friend variant below does not allow for its one
    /// sprite. The labels are required in both.
    /// </summary>
    public void SetMyAccessoryParamater(int id, int lv, Sprite? main, Sprite? sub, Label mainlabel, Label sublabel) =>
        throw new NotImplementedException();

    public void SetMyAccessoryParamaterForFriend(int id, int lv, Sprite main, Label mainlabel, Label sublabel) => throw new NotImplementedException();

    public void UpdateDressSubParamIcon(int id, Sprite image, float val) => throw new NotImplementedException();

    public int GetDressSecondMainParam(int id) => throw new NotImplementedException();

    public void UpdateRankStarSpriteIconBig(int rank, Sprite[] sprites) => throw new NotImplementedException();

    public void UpdateRankStarSpriteIconSmall(int rank, Sprite[] sprites) => throw new NotImplementedException();

    public void UpdateRankStarSpriteIconEquipDialog(int rank, Sprite[] sprites) => throw new NotImplementedException();

    public string CreateParamaterText(QorTableData tdata, int ID) => throw new NotImplementedException();

    public string GetParamaterTypeText(QorTableData tdata, int ID) => throw new NotImplementedException();

    public void SetCostOffPopUp(int itemID, QorCostOffPopUp popup) => throw new NotImplementedException();

    /// <summary>
    /// The patch flag is a separate overload and not an optional argument, so the short form
    /// carries no default in its signature. The hammer and supporter pairs below follow the same
    /// pattern.
    /// </summary>
    public void SetCostOffPopUp(int itemID, QorCostOffPopUp popup, bool patch) => throw new NotImplementedException();

    public void SetCostOffPopUpForHammer(int itemID, QorCostOffPopUp popup) => throw new NotImplementedException();

    public void SetCostOffPopUpForHammer(int itemID, QorCostOffPopUp popup, bool patch) => throw new NotImplementedException();

    public void SetCostOffPopUpSupporter(int itemID, QorCostOffPopUp popup) => throw new NotImplementedException();

    public void SetCostOffPopUpSupporter(int itemID, QorCostOffPopUp popup, bool patch) => throw new NotImplementedException();
}
