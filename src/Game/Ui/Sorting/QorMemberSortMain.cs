using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorMemberSortController.SCENE_TYPE;

namespace Vantoria.Game.Ui.Sorting;

/// <summary>Sorts and filters the member lists. Members that fail the filter are left out.</summary>
public static partial class QorMemberSortMain
{
    /// <summary>1 for each kind of member that is chosen, by <see cref="MemberFilterType"/>.</summary>
    static List<int> MemberFilterState = [];

    /// <summary>1 for each attribute that is shown, by <see cref="AttributeType"/>.</summary>
    static List<int> MemberAttributeState = [];

    internal static MEMBER_SORT_TYPE SortType;
    static OFD<QorNPCSortClass>[] SortFunction = [];

    internal static SCENE_TYPE SceneType;

    /// <summary>No kind of member is chosen, so all kinds pass.</summary>
    static bool isDefaultFilter;

    /// <summary>At least one kind of member is selected.</summary>
    static bool SetMemberFilter;

    /// <summary>How far the buttons of the pop-up were scrolled on each screen.</summary>
    internal static Vector3 UpgradeListRootPos, FormListRootPos;

    public enum MEMBER_SORT_TYPE
    {
        /// <summary>The party first.</summary>
        NORMAL = 0,
        ATK = 1,
        LEVEL = 2,
    }

    public static void SetSortSettings(MEMBER_SORT_TYPE type, List<int> list, List<int> alist)
    {
        SortType = type;
        MemberFilterState = [.. list];
        MemberAttributeState = [.. Enumerable.Range(0, (int)AttributeType.MAX).Select(i => i < alist.Count ? alist[i] : 1)];
        isDefaultFilter = CheckDefaultFilter();
    }

    /// <summary>Resets the sorting for a new list.</summary>
    public static void SetSortFunction(SCENE_TYPE sceneType)
    {
        SceneType = sceneType;
        SetMemberFilter = !CheckDefaultFilter();
        SortFunction =
        [
            SortType switch
            {
                MEMBER_SORT_TYPE.ATK => CompareAtk,
                MEMBER_SORT_TYPE.LEVEL => CompareLevel,
                // Also for an unknown number in the settings.
                _ => CompareSelect,
            },
            CompareNormal,
        ];
    }

    /// <summary>The number on a member's face: what the list is sorted by.</summary>
    internal static int FigureOf(QorNPCSortClass member) => SortType == MEMBER_SORT_TYPE.ATK ? member.Atk : member.sLV;

    public static int CompareItem(QorNPCSortClass x, QorNPCSortClass y) => QorSortMain.Compare(SortFunction, x, y);

    static int CompareSelect(QorNPCSortClass x, QorNPCSortClass y) => SetMemberFilter ? 0 : x.isSelect.CompareTo(y.isSelect);

    static int CompareNormal(QorNPCSortClass x, QorNPCSortClass y) => UsualPlace(x).CompareTo(UsualPlace(y));

    static int CompareAtk(QorNPCSortClass x, QorNPCSortClass y) => y.Atk.CompareTo(x.Atk);

    static int CompareLevel(QorNPCSortClass x, QorNPCSortClass y) => y.sLV.CompareTo(x.sLV);

    static bool CheckDefaultFilter() => !MemberFilterState.Contains(1);

    /// <summary>The filters for a kind of stage bring the best members for it to the front.</summary>
    static int UsualPlace(QorNPCSortClass member) =>
        IsOn(MemberFilterType.Laps) ? member.LapsSortID
        : IsOn(MemberFilterType.TreasureBox) ? member.TreasureBoxSortID
        : IsOn(MemberFilterType.Boss) ? member.BossSortID
        : member.Sort;

    static bool IsOn(MemberFilterType kind) => MemberFilterState.Count > (int)kind && MemberFilterState[(int)kind] == 1;
}
