/*
 * Holds the ids of cleared achievements and four lists of marks, and answers whether an id is
 * among them. The cleared list is shared state: each setter sorts it before calling KeepFeats,
 * because the lookup by id is a binary search. The marks work differently: a setter hands key,
 * list and id to MarkInSlot, and LoadMarks replaces all four lists with what LoadListFromSlot
 * returns for the same keys.
 */
namespace Vantoria.Game.Data.Player.Updates;

// Achievements, and items that the player has opened or worn before.
public partial class QorUserDataUpdate
{
    /// <summary>Sets the cleared achievements, without duplicates.</summary>
    public void SetClearAchievementList(JsonList list)
    {
        ClearAchievementList.Clear();
        ClearAchievementList.AddRange(list.Ints().Distinct().Order());
        KeepFeats();
    }

    public void SetClearAchievementList(List<int> list)
    {
        // Takes over the caller's list without a copy, so the sort reorders that list too, and ids
        // added later appear in it.
        ClearAchievementList = list;
        ClearAchievementList.Sort();
        KeepFeats();
    }

    public void SetClearAchievementList(int id)
    {
        ClearAchievementList.Add(id);
        ClearAchievementList.Sort();
        KeepFeats();
    }

    public void AddClearAchievementList(List<int> list)
    {
        ClearAchievementList.AddRange(list);
        ClearAchievementList.Sort();
        KeepFeats();
    }

    void KeepFeats()
    {
        // An empty list leaves KnownFeats as it was. Otherwise it receives a copy, which later
        // changes to the list do not touch.
        if (ClearAchievementList.Count > 0)
            SlotMark.KnownFeats.Values = [.. ClearAchievementList];
    }

    public List<int> GetClearAchievementList() => ClearAchievementList;

    /// <summary>
    /// Needs ascending order. BinarySearch gives a negative number for a missing id, so 0, the
    /// first place, counts as found.
    /// </summary>
    public bool GetClearAchievementList(int id) => ClearAchievementList.BinarySearch(id) >= 0;

    public void SetCheckNewAchievementList(int id) => MarkInSlot(nameof(CheckNewAchievementList), CheckNewAchievementList, id);

    public bool GetCheckNewAchievementList(int id) => CheckNewAchievementList.Contains(id);

    public void SetEquipItemIDList(int id) => MarkInSlot(nameof(EquipItemIDList), EquipItemIDList, id);

    public bool GetEquipItemIDList(int id) => EquipItemIDList.Contains(id);

    public void SetPlayerTransmigrationEffectList(int id) =>
        MarkInSlot(nameof(PlayerTransmigrationEffectList), PlayerTransmigrationEffectList, id);

    public bool GetPlayerTransmigrationEffectList(int id) => PlayerTransmigrationEffectList.Contains(id);

    public void SetMemberTransmigrationEffectList(int id) =>
        MarkInSlot(nameof(MemberTransmigrationEffectList), MemberTransmigrationEffectList, id);

    public bool GetMemberTransmigrationEffectList(int id) => MemberTransmigrationEffectList.Contains(id);

    private protected void LoadMarks()
    {
        EquipItemIDList = LoadListFromSlot(nameof(EquipItemIDList));
        CheckNewAchievementList = LoadListFromSlot(nameof(CheckNewAchievementList));
        PlayerTransmigrationEffectList = LoadListFromSlot(nameof(PlayerTransmigrationEffectList));
        MemberTransmigrationEffectList = LoadListFromSlot(nameof(MemberTransmigrationEffectList));
    }
}
