using MemberFilterType = Vantoria.Game.Ui.Sorting.QorMemberSortMain.MemberFilterType;
using MEMBER_SORT_TYPE = Vantoria.Game.Ui.Sorting.QorMemberSortMain.MEMBER_SORT_TYPE;
using SCENE_TYPE = Vantoria.Game.Ui.Sorting.QorMemberSortController.SCENE_TYPE;

namespace Vantoria.Game.Ui.Lists;

/// <summary>The player's companions, as one list of a screen shows them: those that pass its filter, in the chosen order.</summary>
public sealed class OwnedMembers
{
    /// <summary>Sort key of members who are not in the party.</summary>
    const int NoPlace = 999;

    static readonly Comparison<QorNPCSortClass> order = QorNPCSortClass.Compare;

    /// <summary>Each owned member once; one with the weapon of an evolved job is listed as that job.</summary>
    public List<QorNPCSortClass> All { get; } = [];

    public List<QorNPCSortClass> Shown { get; } = [];

    public void Fill()
    {
        All.Clear();
        User.EnableAcceHPCache();
        foreach (var job in Run.CharacterIDList)
        {
            if (!Rules.CheckTransJobCategory(job) && User.GetItemInfo(job) is { } owned && Of(owned) is { } member)
                All.Add(member);
        }
        User.DisableAcceHPCache();
    }

    /// <summary>Refreshes the rows without filtering again: a member who no longer passes the filter keeps his place.</summary>
    public void Renew()
    {
        Fill();
        for (var i = 0; i < Shown.Count; i++)
        {
            var job = Rules.GetBaseJobID(Shown[i].JobID);
            Shown[i] = All.Find(member => Rules.GetBaseJobID(member.JobID) == job) ?? Shown[i];
        }
    }

    /// <summary>Sorts and filters by the player's settings for this kind of list.</summary>
    /// <param name="party">Members of the party, who come first in the usual order.</param>
    /// <param name="everybody">Ignores the filter.</param>
    public void Sort(SCENE_TYPE scene, int[] party, bool everybody = false)
    {
        var isForm = scene == SCENE_TYPE.MEMBER_FORM;
        List<int> kinds = everybody ? [] : [.. isForm ? User.MemberFormFilterSettings : User.MemberUpgradFilterSettings];
        // A list that was never filtered has no settings yet.
        while (kinds.Count < (int)MemberFilterType.MAX)
            kinds.Add(0);
        QorMemberSortMain.SetSortSettings((MEMBER_SORT_TYPE)(isForm ? User.GetMemberFormSortType() : User.GetMemberUpgradeSortType()), kinds,
            everybody ? [] : isForm ? User.MemberFormAttributeSettings : User.MemberUpgradAttributeSettings);
        QorMemberSortMain.SetSortFunction(scene);

        Shown.Clear();
        foreach (var member in All)
        {
            var place = Array.IndexOf(party, member.ID);
            member.isSelect = place < 0 ? NoPlace : place;
            if (QorMemberSortMain.SetFilterState(member))
                Shown.Add(member);
        }
        Shown.Sort(order);
    }

    /// <summary>A member as he is now. Null for one whose evolved job doesn't exist any more.</summary>
    internal static QorNPCSortClass? Of(QorInventoryInfo owned)
    {
        var evolved = User.GetItemInfo(owned.itemId + QorDataTableManager.EVOLVE_JOB_ID_BASE);
        // The weapons of storybook folk count as those of evolved jobs, but they have only the one.
        var isEvolved = Rules.CheckEqupTransJobItem(owned.itemId, owned.itemLevel) && !Rules.IsDouwaJobID(owned.itemId);
        if ((isEvolved ? evolved : owned) is not { } shown)
            return null;
        User.GetCharacterBaseStatus(shown.itemId, shown.itemLevel, out var atk, out _, out _, isEvolved);
        return new()
        {
            ID = shown.itemId, JobID = shown.itemId, LV = owned.itemLevel, tLV = evolved?.itemLevel ?? 0, sLV = shown.itemLevel, Atk = atk,
            Weapon = Rules.GetNPCWeapon(shown.itemId, shown.itemLevel), Sort = Tables.GetIntFromLabel("itemdatas", shown.itemId, "sort"),
            LapsSortID = PlaceUnder(MemberFilterType.Laps), TreasureBoxSortID = PlaceUnder(MemberFilterType.TreasureBox),
            BossSortID = PlaceUnder(MemberFilterType.Boss),
        };

        int PlaceUnder(MemberFilterType filter) => Run.GetFilterSortIDDictionary(shown.itemId, (int)filter);
    }
}
