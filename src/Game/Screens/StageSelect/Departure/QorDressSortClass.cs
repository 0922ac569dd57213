namespace Vantoria.Game.Screens.StageSelect.Departure;

/// <summary>Sorts helpers by the effects of their dresses; those who pass the filter come first.</summary>
public class QorDressSortClass(QorSelectBacker selectBacker)
{
    /// <summary>More than any rank.</summary>
    protected const int Passed = 10000;

    /// <summary>Sort key by the dress's effect.</summary>
    protected static readonly int[] TypePower = [1000, 1001, 1005, 1002, 1007, 1003, 1004, 1006, 1115, 1215, 1010, 1011, 1012, 1013, 1014, 1015];

    public int Compare(QorFriendBase x, QorFriendBase y)
    {
        var (a, b) = (KeyOf(x), KeyOf(y));
        return (b.Power != 0, b.Score, b.Power, b.Code).CompareTo((a.Power != 0, a.Score, a.Power, a.Code));
    }

    /// <summary>Higher comes first.</summary>
    protected virtual int Score(int rank, bool passes) => rank + (passes ? Passed : 0);

    (int Power, int Score, int Code) KeyOf(QorFriendBase row)
    {
        int dress = row.FriendData.Int("princess_id"), code = row.FriendCode;
        var power = Tables.GetIntFromLabel("itemdatas", dress, "power_lv" + row.FriendData.Int("princess_level"));
        var type = Tables.GetIntFromLabel("mst_princess_datas", dress, "pow_type");
        var filter = selectBacker.dressFilterPopup;
        var isOpen = filter == null || filter.IsFilterAllEnable();
        if (!selectBacker.IsFriendSortCache(code) && (isOpen || power != 0))
            selectBacker.SetFriendSortCache(code, isOpen || filter!.isFilter(type, SecondTypeOf(dress, row.FriendData.Int("chara_sup"))));
        return power == 0 ? (0, 0, code) : (power, Score(TypePower.ElementAtOrDefault(type), selectBacker.GetFriendSortCache(code)), code);
    }

    /// <summary>Where a dress has no second effect, the row tells that of the pet.</summary>
    static int SecondTypeOf(int dress, int pet) =>
        Rules.HasSecondEffect(dress) ? Rules.GetDressSecondMainParam(dress) : QorGenericFunction.EffectOf(pet);
}
