/*
 * Declares the checks on single items, such as rank, creation and possession, and one general
 * lookup of a rate value in a table. The rank checks come with a fixed limit in the name or with
 * the limit as an argument.
 */
namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    public bool CheckCollaboCharaOnlyWeapon(int id) => throw new NotImplementedException();

    public bool CheckItemRankIsOver8(int id) => throw new NotImplementedException();

    public bool CheckItemRankIsOver9(int id) => throw new NotImplementedException();

    public bool CheckItemRankIsOver10(int id) => throw new NotImplementedException();

    /// <summary>
    /// The rank limit goes first and the item id second, as in the equality check below; both are
    /// ints, so a swap compiles.
    /// </summary>
    public bool CheckItemRankIsOverNum(int num, int id) => throw new NotImplementedException();

    public bool CheckItemRankIsEqualNum(int num, int id) => throw new NotImplementedException();

    public bool CheckItemCanBeCreated(int _id) => throw new NotImplementedException();

    public bool CheckHaveResultItem(int rid) => throw new NotImplementedException();

    public bool CheckMaxItem(int rid) => throw new NotImplementedException();

    public int GetItemQZValue(int id) => throw new NotImplementedException();

    /// <summary>
    /// The out value sits in the middle of the list, and the bool is the return value. targetId and
    /// itemID are neighbouring ints, so naming the arguments at the call guards against a swap.
    /// </summary>
    public bool GetItemTableDataRateVaule(DataType data_type, string targetTableName, QorTableData? tdata, int targetId, int itemID,
        bool percent, out int data_value, bool contains_key_check, int check_category, float value_rate, string get_vaule_key_name) => throw new NotImplementedException();
}
