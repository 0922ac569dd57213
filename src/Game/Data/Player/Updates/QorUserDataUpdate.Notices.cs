/*
 * Remembers which notices, banners and campaign marks the player has met, in fields that are
 * mirrored in storage. A setter changes its field and passes the value on under the field's own
 * name: the InSlot helpers keep it per save slot, SaveOnDevice and Preferences for all slots
 * together. LoadNotices and LoadTaps read the values back by the same names, so renaming a field
 * also changes its storage key and orphans what was stored. The lists are changed in place and
 * then written as a whole.
 */
namespace Vantoria.Game.Data.Player.Updates;

// News, banners, and announcements that are shown only once.
public partial class QorUserDataUpdate
{
    /// <summary>
    /// Limits ReadInfoID and DeleateInfoID, each by itself; the lists written through MarkInSlot do
    /// not pass this check.
    /// </summary>
    const int MaxNoticeIds = 10_000;

    /// <summary>
    /// An id that is already known is neither stored again nor moved to the end, so its age in the
    /// list counts from the first reading.
    /// </summary>
    public void SetReadInfoID(int _id)
    {
        if (!ReadInfoID.Contains(_id))
            AddNotice(nameof(ReadInfoID), ReadInfoID, _id);
    }

    /// <summary>Marks several notices as read at once, because each single mark stores the whole list.</summary>
    public void SetReadInfoID(IEnumerable<int> ids)
    {
        // The set does two jobs: Add returns false for ids already in the list and for repeats
        // within ids. With 1 and 2 known, the input 2, 3, 3 appends a single 3.
        var known = ReadInfoID.ToHashSet();
        ReadInfoID.AddRange(ids.Where(known.Add));
        // The oldest ids are at the front, so the surplus is cut there: 10,003 entries lose the
        // first 3. Math.Max turns a negative surplus into 0, because RemoveRange throws on a
        // negative count.
        ReadInfoID.RemoveRange(0, Math.Max(ReadInfoID.Count - MaxNoticeIds, 0));
        SaveInSlot(nameof(ReadInfoID), ReadInfoID);
    }

    /// <summary>
    /// Hands out the live list and not a copy, so a change made by the caller alters the marks
    /// without storing them.
    /// </summary>
    public List<int> GetReadInfoID() => ReadInfoID;

    public bool GetReadInfoID(int _id) => ReadInfoID.Contains(_id);

    public void DeleteReadInfoID() => DeleteFromSlot(nameof(ReadInfoID), ReadInfoID);

    public void SetDeleateInfoID(int _id) => AddNotice(nameof(DeleateInfoID), DeleateInfoID, _id);

    public bool GetDeleateInfoID(int _id) => DeleateInfoID.Contains(_id);

    public void DeleteDeleateInfoID() => DeleteFromSlot(nameof(DeleateInfoID), DeleateInfoID);

    public void SetTechnicalBattleOoenNotice(int id) => MarkInSlot(nameof(TechnicalBattleOoenNotice), TechnicalBattleOoenNotice, id);

    public bool GetTechnicalBattleOoenNotice(int id) => TechnicalBattleOoenNotice.Contains(id);

    public void DeleteTechnicalBattleOoenNotice() => DeleteFromSlot(nameof(TechnicalBattleOoenNotice), TechnicalBattleOoenNotice);

    public void SetUltimateBattleOoenNotice(int id) => MarkInSlot(nameof(UltimateBattleOoenNotice), UltimateBattleOoenNotice, id);

    public bool GetUltimateBattleOoenNotice(int id) => UltimateBattleOoenNotice.Contains(id);

    public void DeleteUltimateBattleOoenNotice() => DeleteFromSlot(nameof(UltimateBattleOoenNotice), UltimateBattleOoenNotice);

    /// <summary>
    /// The assignment is itself the argument, so the field and the stored value get the same
    /// number. The other one-line setters rely on this form too.
    /// </summary>
    public void SetLastNewsID(int id) => SaveInSlot(nameof(LastNewsID), LastNewsID = id);

    public int GetLastNewsID() => LastNewsID;

    /// <summary>
    /// Goes through the setter, so 0 is written over the old id and the field is reset in the same
    /// step.
    /// </summary>
    public void DeleteLastNewsID() => SetLastNewsID(0);

    public void SetNewBannerID(int id) => SaveOnDevice(nameof(NewBannerID), NewBannerID = id);

    /// <summary>Counts one more tap.</summary>
    public void SetTapMoreNum() => SaveTapMoreNum(TapMoreNum + 1);

    public void ResetTapMoreNum() => SaveTapMoreNum(0);

    /// <param name="type">0 on a lying screen.</param>
    public void SetTapTitleBannerNum(int id, int type)
    {
        // Each screen orientation has its own list; any type other than 0 counts for the V list.
        if (type == 0)
            AddTap(nameof(TapTitleBannerNum_H), TapTitleBannerNum_H, id);
        else
            AddTap(nameof(TapTitleBannerNum_V), TapTitleBannerNum_V, id);
    }

    public void ResetTapTitleBannerNum()
    {
        ResetTaps(nameof(TapTitleBannerNum_H), TapTitleBannerNum_H);
        ResetTaps(nameof(TapTitleBannerNum_V), TapTitleBannerNum_V);
    }

    public void ResetTapBattleBannerNum()
    {
        ResetTaps(nameof(TapBattleBannerNum_H), TapBattleBannerNum_H);
        ResetTaps(nameof(TapBattleBannerNum_V), TapBattleBannerNum_V);
    }

    public void SetPreReviewed()
    {
        // Only the first call writes; once the mark is 1, further calls cost no saving.
        if (PreReviewed == 0)
            SaveInSlot(nameof(PreReviewed), PreReviewed = 1);
    }

    public int GetPreReviewed() => PreReviewed;

    public void DeletePreReviewed()
    {
        DeleteFromSlot(nameof(PreReviewed));
        // DeleteFromSlot gets only the name here and cannot reach the field. Without this line
        // GetPreReviewed would go on returning 1, and SetPreReviewed would skip its saving.
        PreReviewed = 0;
    }

    public void SetReLoginVersion(int ver) => SaveOnDevice(nameof(ReLoginVersion), ReLoginVersion = ver);

    public void SetFinishCheckPush(int flg) => SaveInSlot(nameof(FinishCheckPush), FinishCheckPush = flg);

    // The menus set their marks together and save once.

    public void SetItemUpgradeCampaignIconFlg(int num) => StoreInSlot(nameof(ItemUpgradeCampaignIconFlg), ItemUpgradeCampaignIconFlg = num);

    public int GetItemUpgradeCampaignIconFlg() => ItemUpgradeCampaignIconFlg;

    public void SetSkillUpgradeCampaignIconFlg(int num) => StoreInSlot(nameof(SkillUpgradeCampaignIconFlg), SkillUpgradeCampaignIconFlg = num);

    public int GetSkillUpgradeCampaignIconFlg() => SkillUpgradeCampaignIconFlg;

    public void SetMemberUpgradeCampaignIconFlg(int num) => StoreInSlot(nameof(MemberUpgradeCampaignIconFlg), MemberUpgradeCampaignIconFlg = num);

    public int GetMemberUpgradeCampaignIconFlg() => MemberUpgradeCampaignIconFlg;

    public void SetSlotEventCampaignIconFlg(int num) => StoreInSlot(nameof(SlotEventCampaignIconFlg), SlotEventCampaignIconFlg = num);

    public int GetSlotEventCampaignIconFlg() => SlotEventCampaignIconFlg;

    public void SetItemsCreatedAppealPopupDisplayTime(int time) =>
        SaveInSlot(nameof(ItemsCreatedAppealPopupDisplayTime), ItemsCreatedAppealPopupDisplayTime = time);

    /// <summary>
    /// Counting up and resetting both end here, so the stored count follows the field at each tap.
    /// </summary>
    void SaveTapMoreNum(int num)
    {
        Preferences.SetInt(nameof(TapMoreNum), TapMoreNum = num);
        Crypt.Flash();
    }

    /// <summary>The oldest give way when the list is full.</summary>
    void AddNotice(string name, List<int> notices, int id)
    {
        // One leaves for one that comes, so a list of 10,000 stays at 10,000. This would not
        // shorten a list that is already longer; the bulk SetReadInfoID cuts the whole surplus.
        if (notices.Count >= MaxNoticeIds)
            notices.RemoveAt(0);
        notices.Add(id);
        SaveInSlot(name, notices);
    }

    /// <summary>
    /// Repeated ids are kept, one entry for each tap, so the number of taps on a banner is how
    /// often its id occurs in the list.
    /// </summary>
    static void AddTap(string name, List<int> taps, int id)
    {
        taps.Add(id);
        Preferences.SetInts(name, taps);
        Preferences.Save();
    }

    /// <summary>-1 stands for no tap: an empty list would leave the stored one.</summary>
    static void ResetTaps(string name, List<int> taps)
    {
        // Clears the caller's list in place, so the field keeps the same list object. Afterwards
        // it holds a single -1, and a tap on banner 5 makes it -1, 5: whoever counts entries has
        // to leave out the -1.
        taps.Clear();
        AddTap(name, taps, -1);
    }

    /// <summary>Loads the values shared by all save slots.</summary>
    private protected void LoadTaps()
    {
        ReLoginVersion = Preferences.GetInt(nameof(ReLoginVersion));
        TapMoreNum = Preferences.GetInt(nameof(TapMoreNum));
        TapTitleBannerNum_H = Taps(nameof(TapTitleBannerNum_H));
        TapTitleBannerNum_V = Taps(nameof(TapTitleBannerNum_V));
        TapBattleBannerNum_H = Taps(nameof(TapBattleBannerNum_H));
        TapBattleBannerNum_V = Taps(nameof(TapBattleBannerNum_V));

        // The stored array is copied into a list, because AddTap and ResetTaps add and remove
        // entries.
        static List<int> Taps(string name) => [.. Preferences.GetInts(name, -1, 1)];
    }

    /// <summary>
    /// Overwrites every field named here with the stored value, so a mark that was set but not
    /// stored before this call is lost. A new mark kept per slot needs its own line here, under the
    /// name its setter uses.
    /// </summary>
    private protected void LoadNotices()
    {
        ReadInfoID = LoadListFromSlot(nameof(ReadInfoID));
        DeleateInfoID = LoadListFromSlot(nameof(DeleateInfoID));
        LastNewsID = LoadFromSlot(nameof(LastNewsID));
        GetQuestID = LoadFromSlot(nameof(GetQuestID));
        PreReviewed = LoadFromSlot(nameof(PreReviewed));
        FinishCheckPush = LoadFromSlot(nameof(FinishCheckPush));
        TechnicalBattleOoenNotice = LoadListFromSlot(nameof(TechnicalBattleOoenNotice));
        UltimateBattleOoenNotice = LoadListFromSlot(nameof(UltimateBattleOoenNotice));
        ItemUpgradeCampaignIconFlg = LoadFromSlot(nameof(ItemUpgradeCampaignIconFlg));
        SkillUpgradeCampaignIconFlg = LoadFromSlot(nameof(SkillUpgradeCampaignIconFlg));
        MemberUpgradeCampaignIconFlg = LoadFromSlot(nameof(MemberUpgradeCampaignIconFlg));
        SlotEventCampaignIconFlg = LoadFromSlot(nameof(SlotEventCampaignIconFlg));
        PetUpgradeCampaignIconFlg = LoadFromSlot(nameof(PetUpgradeCampaignIconFlg));
        ItemsCreatedAppealPopupDisplayTime = LoadFromSlot(nameof(ItemsCreatedAppealPopupDisplayTime));
    }
}
