/*
 * Gives access to the player's data through short methods on the fields that the whole class
 * shares. The names do not tell how a setter works: some replace a value, others add to it, and
 * some only change memory while others also write to the slot or the device. Getters of lists
 * return the list itself, so changes made by a caller show up here. Notifications are grouped by
 * type, with the enum value as the index. The two methods for a member's status build the values
 * in a fixed order: level, ratio, then weapon and bonuses.
 */
namespace Vantoria.Game.Data.Player.Updates;

// Nothing in the game uses these operations yet. Most are second names for values that it reads and writes directly.
public partial class QorUserDataUpdate
{
    /// <summary>
    /// Only 1 means on. LoadSwitches also takes 1 when nothing is stored, so music starts switched
    /// on.
    /// </summary>
    public bool getBGM() => BGM == 1;

    public bool getSE() => SE == 1;

    public List<int> GetCheckNewAchievementList() => CheckNewAchievementList;

    public List<int> GetEquipItemIDList() => EquipItemIDList;

    public List<int> GetPlayerTransmigrationEffectList() => PlayerTransmigrationEffectList;

    public List<int> GetMemberTransmigrationEffectList() => MemberTransmigrationEffectList;

    /// <summary>
    /// Adds to the level, whereas SaveLevel replaces it: at level 10, SetLevel(2) gives 12 and
    /// SaveLevel(2) gives 2.
    /// </summary>
    public void SetLevel(int level) => Character.charaLevel += level;

    /// <summary>
    /// Adds to the experience, whereas SaveExp replaces it. The level is not recalculated.
    /// </summary>
    public void SetExp(int exp) => Character.charaExp += exp;

    public void SaveDef(int def) => Character.charaDef = def;

    public int GetDef() => Character.charaDef;

    /// <summary>
    /// The index is not checked against the array, so it must be one of its places.
    /// </summary>
    public void SetPrincessAcceItemLv(int index, int _lv) => Character.princessAcceItemLv[index] = _lv;

    public int GetPrincessAcceItemLv(int index) => Character.princessAcceItemLv[index];

    public void SetSupporterItemId(int _id) => Character.supporterItemId = _id;

    /// <summary>
    /// Keeps the caller's list itself, not a copy.
    /// </summary>
    public void SetTitleNameList(List<int> _list) => TitleNameList = _list;

    public List<int> GetTitleNameList() => TitleNameList;

    public float getTotalPlayTime() => TotalPlayTime;

    List<int> GetTSkillLevel() => TSkillLevel;

    public List<int> GetHSkillLevel() => HSkillLevel;

    public List<int> GetDouwaSkillLevel() => DouwaSkillLevel;

    /// <summary>
    /// Takes the place in the list directly, without the conversion from a job that GetSkillLevel
    /// does. A place outside the list gives 1.
    /// </summary>
    int GetTSkillLevel(int _index) => LevelAt(TSkillLevel, _index);

    public string GetTempFriendPassCode() => TempFriendPassCode;

    public string GetTempDelPassCode() => TempDelPassCode;

    public int GetTotalFriendRequstCount() => TotalFriendRequstCount;

    public void DeleteTotalFriendRequstCount()
    {
        // Clears the slot as well as the field, so the old count cannot return from there.
        DeleteFromSlot(nameof(TotalFriendRequstCount));
        TotalFriendRequstCount = 0;
    }

    public string GetMyTwitterID() => myTwitterID;

    /// <summary>Players are shown by their screen names.</summary>
    public string GetMyTwitterName() => myTwitterScreenName;

    public List<string> GetOtherTwitterName() => FollowEachOtherName;

    public string GetOtherTwitterScreenName(int index) => TextAt(FollowEachOtherScreenName, index);

    public void SetInviteTwitterID(string id)
    {
        // Writes only when the id is new. The whole list is encrypted again, not just the added
        // id.
        if (AddNew(InviteTwitterID, id))
            EncryptInSlot(nameof(InviteTwitterID), InviteTwitterID);
    }

    public string GetMyFaceBookID() => myFaceBookID;

    public string GetFaceBookFriendName(int index) => TextAt(FaceBookFriendName, index);

    public void SetInviteFaceBookID(string id)
    {
        // As for Twitter, an id invited before causes no write.
        if (AddNew(InviteFaceBookID, id))
            EncryptInSlot(nameof(InviteFaceBookID), InviteFaceBookID);
    }

    /// <summary>
    /// Replaces the list with the caller's own, to which AddPostTwitterQuestID then adds.
    /// </summary>
    public void SetPostTwitterQuestID(List<int> list) => PostTwitterQuestID = list;

    public void SetPostFaceBookQuestID(List<int> list) => PostFaceBookQuestID = list;

    /// <summary>Counts one more invitation.</summary>
    public void SetSNSInviteNum() => SaveSNSInviteNum(SNSInviteNum + 1);

    public int GetSNSInviteNum() => SNSInviteNum;

    public void SetMaxSupporterInventoryNum(int num) => MaxSupporterInventoryNum = num;

    public int GetMaxSupporterInventoryNum() => MaxSupporterInventoryNum;

    public void SetNPCList(List<int> _list) => NPCList = _list;

    public List<int> GetNPCList() => NPCList;

    /// <summary>
    /// Looks up the item's category first, as the check knows categories and not items.
    /// </summary>
    public bool CheckUpgradeBallItem(int _itemId) => CheckUpgradeBallCategory(GetItemCategory(_itemId));

    /// <summary>
    /// Replaces the whole list, in memory and in the slot, unlike setters that mark a single id.
    /// </summary>
    public void SetFilterSortAutoHelpFlg(List<int> _id) => SaveInSlot(nameof(FilterSortAutoHelpFlg), FilterSortAutoHelpFlg = _id);

    public List<int> GetFilterSortAutoHelpFlg() => FilterSortAutoHelpFlg;

    List<int> GetMemberUpgradFilterSettings() => MemberUpgradFilterSettings;

    bool GetMemberUpgradFilterSettings(int _id) => MemberUpgradFilterSettings.Contains(_id);

    public List<int> GetMemberFormFilterSettings() => MemberFormFilterSettings;

    public bool GetMemberFormFilterSettings(int _id) => MemberFormFilterSettings.Contains(_id);

    List<int> GetMemberUpgradeAttributeSettings() => MemberUpgradAttributeSettings;

    bool GetMemberUpgradeAttributeSettings(int _id) => MemberUpgradAttributeSettings.Contains(_id);

    public List<int> GetMemberFormAttributeSettings() => MemberFormAttributeSettings;

    public bool GetMemberFormAttributeSettings(int _id) => MemberFormAttributeSettings.Contains(_id);

    public int GetPrincessAppearanceDress() => PrincessAppearanceDress;

    public bool GetUsePrincessAppearance() => UsePrincessAppearance;

    /// <summary>
    /// Gives null for a category without items in the master data, so callers must tell that from
    /// an empty list.
    /// </summary>
    public List<QorItemSortClass>? GetCategoryMasterItemList(int category) => GetAllMasterItemList().GetValueOrDefault(category);

    /// <summary>
    /// Replaces the number, while setContinueTicket adds to it: with 3 tickets, save with 2 leaves
    /// 2 and set with 2 leaves 5. The other tickets, the hammers, material points and friend points
    /// follow the same pair of names.
    /// </summary>
    public void saveContinueTicket(int num) => ContinueTicketNum = num;

    public void setContinueTicket(int num) => ContinueTicketNum += num;

    public int getContinueTicket() => ContinueTicketNum;

    public void saveGoldTicket(int num) => GoldTicketNum = num;

    /// <summary>
    /// Adds, and a negative number takes away. No lower limit is applied, so the caller must see to
    /// it that enough are there.
    /// </summary>
    public void setGoldTicket(int num) => GoldTicketNum += num;

    public int getGoldTicket() => GoldTicketNum;

    public void saveNavigatingTicket(int num) => NavigatingTicketNum = num;

    public void setNavigatingTicket(int num) => NavigatingTicketNum += num;

    public int getNavigatingTicket() => NavigatingTicketNum;

    public void saveGoldHammer(int num) => GoldHammerNum = num;

    /// <summary>
    /// Adds to the hammers held; saveGoldHammer is the one that sets a total.
    /// </summary>
    public void setGoldHammer(int num) => GoldHammerNum += num;

    public int getGoldHammer() => GoldHammerNum;

    public void saveIronHammerCanUseCount(int num) => IronHammerCanUseCount = num;

    public int getIronHammerCanUseCount() => IronHammerCanUseCount;

    public void saveEventIronHammerCanUseCount(int num) => EventIronHammerCanUseCount = num;

    public int getEventIronHammerCanUseCount() => EventIronHammerCanUseCount;

    public void saveIronHammerResetTime(long time) => IronHammerResetTime = time;

    public long getIronHammerResetTime() => IronHammerResetTime;

    public void saveIronHammerEventInfo(int id) => IronHammerEventInfo = id;

    public int getIronHammerEventInfo() => IronHammerEventInfo;

    public void SaveGold(long gold) => Gold = gold;

    public long GetGold() => Gold;

    public void SaveMaterialPoint(long point) => MaterialPoint = point;

    /// <summary>
    /// Adds to the points, in memory alone; a total belongs in SaveMaterialPoint.
    /// </summary>
    public void SetMaterialPoint(long point) => MaterialPoint += point;

    public long GetMaterialPoint() => MaterialPoint;

    public void SaveFriendPoint(int point) => FriendPoint = point;

    /// <summary>
    /// Adds to the points, in contrast to SaveFriendPoint.
    /// </summary>
    public void SetFriendPoint(int point) => FriendPoint += point;

    public int GetFriendPoint() => FriendPoint;

    void SetPoolEXP(List<int> exp) => PoolEXP = exp;

    void SetPoolEXP(int exp, int index)
    {
        // An index past the end is ignored and the list does not grow: with 3 entries, index 3
        // changes nothing. A negative index passes this test and throws.
        if (index < PoolEXP.Count)
            PoolEXP[index] = exp;
    }

    public List<int> GetPoolEXP() => PoolEXP;

    public long GetCasinoMedal() => CasinoMedal;

    /// <summary>
    /// Replaces the points although its name begins with Set, unlike SetMaterialPoint and
    /// SetFriendPoint.
    /// </summary>
    public void SetPlumoraPoint(long point) => PlumoraPoint = point;

    public long GetPlumoraPoint() => PlumoraPoint;

    public void SetQZExchangeremainingNumber(int num) => QZExchangeremainingNumber = num;

    public int GetQZExchangeremainingNumber() => QZExchangeremainingNumber;

    public List<int> GetTechnicalBattleOoenNotice() => TechnicalBattleOoenNotice;

    public List<int> GetUltimateBattleOoenNotice() => UltimateBattleOoenNotice;

    public void SetOldNewsID(int id) => OldNewsID = id;

    public int GetoldNewsID() => OldNewsID;

    public int GetNewBannerID() => NewBannerID;

    public int GetTapMoreNum() => TapMoreNum;

    /// <summary>
    /// Type 0 selects the list ending in _H, and any other number the one ending in _V.
    /// </summary>
    public List<int> GetTapTitleBannerNum(int type) => type == 0 ? TapTitleBannerNum_H : TapTitleBannerNum_V;

    /// <inheritdoc cref="SetTapTitleBannerNum"/>
    public void SetTapBattleBannerNum(int id, int type)
    {
        // Key and list must be chosen together, or the taps of one kind would be stored under the
        // name of the other. The split is the same as in GetTapBattleBannerNum.
        if (type == 0)
            AddTap(nameof(TapBattleBannerNum_H), TapBattleBannerNum_H, id);
        else
            AddTap(nameof(TapBattleBannerNum_V), TapBattleBannerNum_V, id);
    }

    public List<int> GetTapBattleBannerNum(int type) => type == 0 ? TapBattleBannerNum_H : TapBattleBannerNum_V;

    public int GetReLoginVersion() => ReLoginVersion;

    public int GetFinishCheckPush() => FinishCheckPush;

    /// <summary>
    /// Can only raise the flag: it sets 1 in memory and in the slot and takes no value.
    /// </summary>
    public void SetGetQuestID() => SaveInSlot(nameof(GetQuestID), GetQuestID = 1);

    public void SetPetUpgradeCampaignIconFlg(int num) => StoreInSlot(nameof(PetUpgradeCampaignIconFlg), PetUpgradeCampaignIconFlg = num);

    public int GetPetUpgradeCampaignIconFlg() => PetUpgradeCampaignIconFlg;

    public int GetItemsCreatedAppealPopupDisplayTime() => ItemsCreatedAppealPopupDisplayTime;

    /// <summary>
    /// A type without a list gives a new empty one. An id added to that result is lost, as the list
    /// is not put back into the store.
    /// </summary>
    public List<string> GetLoginBonusNotificationID(LoginBonusNotificationType type) => LoginBonusNotificationID[(int)type] ?? [];

    public bool GetLoginBonusNotificationID(LoginBonusNotificationType type, string id) => LoginBonusNotificationID.Has((int)type, id);

    public void ClearLoginBonusNotificationID(LoginBonusNotificationType type) => LoginBonusNotificationID.Clear((int)type);

    /// <summary>
    /// Unlike the login bonus getter, this passes on null for a type that has no list.
    /// </summary>
    public List<string>? GetEventStageNotificationID(EventStageNoticeType type) => EventStageNotificationID[(int)type];

    public bool GetTreasureBoxAttackNotificationID(string id, EventStageNoticeType type) => EventStageNotificationID.Has((int)type, id);

    public void ClearEventStageNotificationID(EventStageNoticeType type) => EventStageNotificationID.Clear((int)type);

    public List<string>? GetOtherNotificationID(OtherNotificationType type) => OtherNotificationID[(int)type];

    public bool GetOtherOtherNotificationID(string id, OtherNotificationType type) => OtherNotificationID.Has((int)type, id);

    public void ClearOtherNotificationID(OtherNotificationType type) => OtherNotificationID.Clear((int)type);

    /// <summary>
    /// Free words have no types, so all their methods use group 0. The result is declared as never
    /// null, so that group must have a list before this is called.
    /// </summary>
    List<string> GetFreeWordNotificationID() => FreeWordNotificationID[0]!;

    bool GetFreeWordNotificationID(string id) => FreeWordNotificationID.Has(0, id);

    public string GetEventStageLocalNotificationHash() => EventStageLocalNotificationHash;

    public int GetEventStageLocalNotificationHashSetTime() => EventStageLocalNotificationHashSetTime;

    /// <summary>Level, weapon and accessory alone.</summary>
    public void GetPlayerCharacterStatus(out int atk, out int def, out int hp) => (atk, def, hp) = PlainStatus(Character, 0);

    /// <summary>Opens the stage and counts; the levels are not needed.</summary>
    public void AddStageClearData(int stageid, int clear, int openlevel, int lastlevel)
    {
        // A stage without a record is skipped, and none is created for it.
        if (GetStageClearData(stageid) is not { } stage)
            return;
        // The value -1 means that no clear is to be counted: with 3 clears, 2 gives 5 and -1
        // leaves 3. The stage is opened in either case.
        if (clear != -1)
            stage.Clear += clear;
        stage.Open = true;
    }

    public int GetSelectStageID() => SelectStageID;

    /// <summary>
    /// Stored as plain text under a key of the slot, so each slot remembers its own casino.
    /// </summary>
    public void SetLastSelectCasino(string name) => Preferences.SetString(SlotKey(nameof(LastSelectCasino)), LastSelectCasino = name);

    public string GetLastSelectCasino() => LastSelectCasino;

    public void SetTutorialsBonusEffect()
    {
        // Writes only on the step from 0 to 1, so repeated calls cost no further write.
        if (TutorialsBonusEffect == 0)
            SaveInSlot(nameof(TutorialsBonusEffect), TutorialsBonusEffect = 1);
    }

    public int GetTutorialsBonusEffect() => TutorialsBonusEffect;

    /// <summary>True until the effect has been shown.</summary>
    public bool GetFirstPlayEffect() => FirstPlayEffect != 1;

    /// <summary>A member before and after it is doubled up.</summary>
    public void GetCharacterStatusPlusMember(int job, int level, out int atk, out int def, out int hp, bool isTrans, bool doubleUpMinus)
    {
        (atk, def, hp) = LevelStatus(job, level);
        // Runs on the bare level values, before weapon and bonuses come in. Moved below
        // AddBonuses, it would work on those as well.
        SetCollabpCharaPowerUpRatio(ref atk, ref def, ref hp, job);
        // Only a job below EVOLVE_JOB_ID_BASE that is shown as isTrans gets the weapon from the
        // table. The base itself and all jobs above it get the usual one, as does any job without
        // isTrans.
        var weapon = isTrans && job < QorDataTableManager.EVOLVE_JOB_ID_BASE ? TableWeapon(job, level) : UsualWeapon(job, level);
        // Whether double-ups count as before or after is decided by doubleUpMinus alone, which
        // DoubleUps receives; weapon and level stay the same for both views.
        AddBonuses(job, weapon, Rules.IsEvolvedJob(job), DoubleUps(job, doubleUpMinus), ref atk, ref def, ref hp);
    }

    /// <summary>A member as the collection book shows it.</summary>
    public void GetCharacterStatusCollection(int job, int level, out int atk, out int def, out int hp, bool isTrans)
    {
        (atk, def, hp) = LevelStatus(job, level);
        SetCollabpCharaPowerUpRatio(ref atk, ref def, ref hp, job);
        // The book shows both forms of a member. The one that the player does not use now has its first weapon.
        const int evolved = QorDataTableManager.EVOLVE_JOB_ID_BASE;
        // With isTrans, a job one below the base is the other form and the base itself is not.
        // Without isTrans it is the reverse: the base counts as the other form, and is named
        // separately so that this does not depend on IsEvolvedJob.
        var otherForm = isTrans ? job < evolved : job == evolved || Rules.IsEvolvedJob(job);
        var weapon = otherForm ? TableWeapon(job, level) : UsualWeapon(job, level);
        // The comparison is strict, so the base job itself is passed on as not evolved, although
        // the line above groups it with the evolved ones.
        AddBonuses(job, weapon, job > evolved, DoubleUps(job, false), ref atk, ref def, ref hp);
    }

    public void setBGM(bool bgm)
    {
        BGM = bgm ? 1 : 0;
        // Uses the key that LoadSwitches reads. It carries no slot number, so the switch holds for
        // all slots of the device.
        Preferences.SetInt(MusicKey, BGM);
    }

    public void setSE(bool se)
    {
        SE = se ? 1 : 0;
        // Stores the number just set, 1 or 0, so that memory and device agree.
        Preferences.SetInt(SoundsKey, SE);
    }

    public void SetFreeWordNotificationID(string id) => FreeWordNotificationID.Add(0, id);

    public void CancelFreeWordNotifications() => FreeWordNotificationID.Cancel(0);

    /// <summary>
    /// An index outside the list gives an empty text. The index is the same as for
    /// GetFaceBookFriendName, as both lists are shuffled alike.
    /// </summary>
    public string GetFaceBookFriendID(int index) => TextAt(FaceBookFriendID, index);
}
