/*
 * Fills one evolution entry from a row of the evolution table. SetData reads the row into the
 * properties, lets Check find the first obstacle, then shows the next form, its bonuses, the
 * material count and the price. A tap hands the whole menu to the callback given to SetData,
 * whatever the obstacle, so the receiver can read ErrorType and the ids from it.
 */
namespace Vantoria.Game.Screens.Pets;

/// <summary>One evolution of a pet: the next form and its materials. Missing ones are red.</summary>
public class QorPetEvolutionMenu : Component
{
    const string Ways = "mst_supporter_evolution";

    public IconPlace ItemIcon, ItemIcon2;
    public Label PetName, AtkLabel, HPLabel, PetSkillName, ItemNum;
    public PriceButton EvolutionButton;

    /// <summary>
    /// Does nothing until SetData replaces it, so an early tap is harmless and needs no null check.
    /// </summary>
    Action<QorPetEvolutionMenu> chosen = _ => { };

    /// <summary>Reasons why the evolution isn't possible, in the order of their texts.</summary>
    public enum ERROR_TYPE
    {
        NONE = 0,
        ID = 1,
        LV = 2,
        ITEM_NUM = 3,
        ITEM_NON = 4,
        SEARCH = 5,
        GOLD = 6,
    }

    /// <summary>
    /// Worked out once per SetData; later changes to gold or materials show only after another
    /// call.
    /// </summary>
    internal ERROR_TYPE ErrorType { get; private set; }

    internal int AfterSupporterID { get; private set; }

    internal int MaterialID { get; private set; }

    internal int MaterialNum { get; private set; }

    internal int NeedCoin { get; private set; }

    /// <summary>Into something else altogether.</summary>
    internal bool IsOther { get; private set; }

    public void TapEvolutionButton() => chosen(this);

    /// <param name="way">Row of the table.</param>
    internal void SetData(int way, Action<QorPetEvolutionMenu> chosen)
    {
        this.chosen = chosen;
        (AfterSupporterID, MaterialID, MaterialNum, NeedCoin) = (Value("evol_id"), Value("e_item_id"), Value("e_item_num"), Value("coin"));
        IsOther = Value("type") == 1;
        // Check reads the properties set above, so the row must be unpacked before this call.
        ErrorType = Check(Value("s_id"));
        // It keeps its level, unless there is a stronger one already.
        var level = Math.Max(User.GetItemLevel(Value("s_id")), User.GetItemLevel(AfterSupporterID));
        var gain = User.GainOfEvolving(AfterSupporterID);
        ItemIcon.Show(AfterSupporterID);
        PetName.Text = Tables.GetItemNameFromID(AfterSupporterID);
        AtkLabel.Text = $"+{Rules.GetSupporterPlusParam(AfterSupporterID, level, true, true) + gain.Atk:N0}";
        HPLabel.Text = $"+{Rules.GetSupporterPlusParam(AfterSupporterID, level, false, true) + gain.Hp:N0}";
        PetSkillName.Text = Rules.GetSupporterSkillNameWithEffect(AfterSupporterID, level);
        ItemIcon2.Show(MaterialID);
        var owned = User.GetItemNumInfo(MaterialID);
        ItemNum.Text = $"{owned}/{MaterialNum}";
        ItemNum.Color = owned < MaterialNum ? RoomColors.Worse : RoomColors.Better;
        EvolutionButton.Show(NeedCoin, User.Gold, ErrorType == ERROR_TYPE.NONE);

        int Value(string column) => Tables.GetIntFromLabel(Ways, way, column);
    }

    /// <summary>
    /// The first failing test decides, so a pet that lacks both level and gold reports LV. The
    /// tests don't follow the numeric order of the enum.
    /// </summary>
    ERROR_TYPE Check(int before)
    {
        if (AfterSupporterID < 1)
            return ERROR_TYPE.ID;
        if (MaterialID < 1)
            return ERROR_TYPE.ITEM_NON;
        // Owning exactly the required number is enough: 5 of 5 passes, 4 of 5 gives ITEM_NUM.
        if (User.GetItemNumInfo(MaterialID) < MaterialNum)
            return ERROR_TYPE.ITEM_NUM;
        if (User.GetItemLevel(before) < Rules.GetSupporterMaxLevel(User.GetItemRank(before)))
            return ERROR_TYPE.LV;
        // A token of -1 means no search is running; otherwise only the pet that was sent out is
        // held back.
        if (Run.SearchToken != -1 && Run.SSD.SupporterID == before)
            return ERROR_TYPE.SEARCH;
        return User.Gold < NeedCoin ? ERROR_TYPE.GOLD : ERROR_TYPE.NONE;
    }
}
