namespace Vantoria.Game.Data.Running;

// New rewards and achievements: announcements, additions to the inventory, and items with a "new" effect.
public partial class QorDynamicStatusManager
{
    const string Achievements = "mst_achievements";

    /// <summary>An achievement that the first tutorial would clear too early.</summary>
    const int AfterTutorial = 10004890;

    /// <summary>Items up to this id are members, of which a player can own several.</summary>
    const int LastMemberID = 999;

    internal List<QorRewardSalariesClass> ClearRewardList = [];
    internal List<QorAcievementSalariesClass> ClearAchievementList = [];
    internal List<int> ClearAchievementIDList = [];

    // Items to show as new, by reward and by achievement, and how often each item was put there in this run.
    internal Dictionary<int, List<QorNewGetEffectfromRewardClass>> NewGetEffectItemIDListFromRewardDialog = [];
    internal Dictionary<int, int> AlreadySetRewardNewGetEffectItemIDList = [];
    internal Dictionary<int, List<QorNewGetEffectfromAchievementClass>> NewGetEffectItemIDListFromAchievementDialog = [];
    internal Dictionary<int, int> AlreadySetNewGetEffectItemIDList = [];
    internal List<int> NewGetEffectAchievementIDRegistrationOrder = [];

    /// <summary>The achievement whose item starts the transmigration tutorial; -1 none.</summary>
    internal int DrawNPCTransmigrationAchievementID = -1;

    /// <summary>Categories of the job-change weapons that the player owns.</summary>
    internal List<int> HavePlayerTransWeapon = [];

    /// <summary>Achievements that are out of service count too.</summary>
    bool debugAchievement;

    public bool IsDebugAchievement
    {
        get => debugAchievement;
        set => debugAchievement = value;
    }

    /// <summary>What the player owns already, and the map has still to show on the cards of feats and on the calendar.</summary>
    internal IEnumerable<(int Item, int Count)> GiftsOnCards() =>
    [
        .. ClearAchievementList.SelectMany(feat => ItemsOf(Achievements, feat.AcievementID)
            .Select((item, index) => (item, Math.Max(Tables.GetIntFromLabel(Achievements, feat.AcievementID, $"item_num_{index + 1}"), 1)))),
        .. UnseenGifts().Select(day => (LoginBonusList[day - 1], Math.Max(LoginBonusNumbers.ElementAtOrDefault(day - 1), 1))),
    ];

    // Both add to the waiting announcements, because the map may have had no room for those yet.
    public void SetBattleClearReward() =>
        SetClearRewardData(Entries(BattleData.BattleResultHash, "crl"), Entries(BattleData.BattleResultHash, "crl_item"));

    public void SetBattleClearAcievement() => SetMixedClearAcievement(BattleData.BattleResultHash);

    public void SetMixedClearAcievement(JsonTable? ht) => SetClearAchievementData(Entries(ht, "cal"), Entries(ht, "cal_item"));

    /// <summary>Adds items of a reply to the inventory.</summary>
    public void SetItemData(JsonList? items)
    {
        foreach (var item in items?.Tables() ?? [])
            if (CanBeKept(item.Int("item_id")))
                User.SaveItemData(item);
    }

    void SetClearRewardID(int id)
    {
        const string rewards = "mst_rewards";
        if (id <= 0 || ClearRewardList.Exists(reward => reward.RewardID == id) || Tables.GetIntFromLabel(rewards, id, "mflg") <= 0)
            return;

        var item = Tables.GetIntFromLabel(rewards, id, "item_id_1");
        ClearRewardList.Add(new()
        {
            RewardID = id,
            ItemID = item,
            SortID = Tables.GetIntFromLabel(rewards, id, "sort"),
            Plus10 = IsCompleteMember(item),
        });
    }

    public void SetClearAchievementID(int id)
    {
        if (id <= 0 || ClearAchievementList.Exists(achievement => achievement.AcievementID == id) || !Tables.ContainsId(Achievements, id)
            || (!debugAchievement && Tables.GetIntFromLabel(Achievements, id, "mflg") <= 0))
            return;

        var next = Tables.GetIntFromLabel(Achievements, id, "next");
        var achievement = AchievementOf(id);
        achievement.Plus10 = IsCompleteMember(achievement.ItemID, AlreadySetNewGetEffectItemIDList);
        achievement.NextPlus10 = Tables.ContainsId(Achievements, next)
            && IsCompleteMember(Tables.GetIntFromLabel(Achievements, next, "item_id_1"), AlreadySetNewGetEffectItemIDList);
        ClearAchievementList.Add(achievement);
        KeepUntoldAchievements();
    }

    /// <summary>The game may end before the map tells of them.</summary>
    internal void KeepUntoldAchievements()
    {
        if (ClearAchievementList.Count > 0)
            SlotMark.UntoldFeats.Values = [.. ClearAchievementList.Select(achievement => achievement.AcievementID)];
        else
            SlotMark.UntoldFeats.Delete();
    }

    void SetNewGetEffectItemIDListFromRewardDialog(int id) =>
        MarkNewItems("mst_rewards", id, NewGetEffectItemIDListFromRewardDialog, AlreadySetRewardNewGetEffectItemIDList,
            (item, copies) => SetZazNewGetEffectfromRewardClass(item, duplicate: copies >= 0));

    public void SetNewGetEffectItemIDListFromAchievementDialog(int id)
    {
        if (Tables.GetStringFromLabel(Achievements, id, "mIconImageID") != "-")
            return;

        FindTransmigrationItem(id);
        MarkNewItems(Achievements, id, NewGetEffectItemIDListFromAchievementDialog, AlreadySetNewGetEffectItemIDList,
            (item, copies) => SetZazNewGetEffectfromAchievementClass(item, duplicate: copies >= 0, id, copies));
    }

    QorNewGetEffectfromRewardClass SetZazNewGetEffectfromRewardClass(int item, bool duplicate)
    {
        CountUp(AlreadySetRewardNewGetEffectItemIDList, item);
        return new() { itemID = item, newFlg = !duplicate };
    }

    QorNewGetEffectfromAchievementClass SetZazNewGetEffectfromAchievementClass(int item, bool duplicate, int achievementId, int getMemberNum)
    {
        CountUp(AlreadySetNewGetEffectItemIDList, item);
        AddOnce(NewGetEffectAchievementIDRegistrationOrder, achievementId);
        return new() { itemID = item, newFlg = !duplicate, getMemberNum = getMemberNum };
    }

    public void CheckHavePlayerTransWeapon()
    {
        HavePlayerTransWeapon.Clear();
        foreach (var item in User.InventoryInfoDict.Keys.Where(item => Tables.ContainsId("itemdatas", item)))
        {
            var category = CategoryOf(item);
            if (category > MaxOriginalNPCID && Rules.CategoryCheck(category) && Rules.CheckWeaponCategory(category))
                AddOnce(HavePlayerTransWeapon, category);
        }
    }

    static JsonList Entries(JsonTable? reply, string key) => reply?.GetValueOrDefault(key) as JsonList ?? [];

    static int CategoryOf(int item) => Tables.GetIntFromLabel("itemdatas", item, "category");

    static void CountUp(Dictionary<int, int> counts, int item) => counts[item] = counts.GetValueOrDefault(item) + 1;

    static QorAcievementSalariesClass AchievementOf(int id) => new()
    {
        AcievementID = id,
        ItemID = Tables.GetIntFromLabel(Achievements, id, "item_id_1"),
        SortID = Tables.GetIntFromLabel(Achievements, id, "sort"),
    };

    static bool CanBeKept(int item) => Tables.ContainsId("itemdatas", item) && Rules.CheckStackItem(CategoryOf(item));

    void SetClearRewardData(JsonList rewards, JsonList items)
    {
        foreach (var id in rewards.Ints())
        {
            SetClearRewardID(id);
            SetNewGetEffectItemIDListFromRewardDialog(id);
        }
        ClearRewardList.Sort(new QorRewardSalariesSortAscendingOrderClass());
        SetItemData(items);
    }

    /// <summary>The server tells once what it has granted by itself. An answer that was lost with the game is made up for here.</summary>
    /// <param name="all">Whatever the player has reached.</param>
    internal void TakeMissedAchievements(JsonList all)
    {
        // A device that doesn't know the player yet has missed nothing.
        if (SlotMark.KnownFeats.Values is { Length: > 0 } known)
            SetClearAchievementData([.. all.Ints().Except(known).Where(id => !IsBox(id)).Cast<object?>()], []);

        // They are seen when they are opened.
        static bool IsBox(int id) => Tables.GetIntFromLabel(Achievements, id, "type") == (int)AchievementType.TreasureChallenge;
    }

    void SetClearAchievementData(JsonList achievements, JsonList items)
    {
        var order = new QorAcievementSalariesSortAscendingOrderClass();
        var cleared = achievements.Ints()
            .Where(id => id != AfterTutorial || User.GetTutorialsList((int)TutorialsType2.FinishTutorial))
            .Where(id => !Tables.ContainsId(Achievements, id) || Tables.GetIntFromLabel(Achievements, id, "mflg") > 0)
            .Select(AchievementOf)
            .Order(order);
        foreach (var achievement in cleared)
        {
            SetClearAchievementID(achievement.AcievementID);
            User.SetClearAchievementList(achievement.AcievementID);
            SetNewGetEffectItemIDListFromAchievementDialog(achievement.AcievementID);
        }
        ClearAchievementList.Sort(order);

        SetItemData(items);
        foreach (var item in items.Tables().Select(item => item.Int("item_id")).Where(CanBeKept))
            if (Rules.CheckTransJobCategory(CategoryOf(item)))
                AddOnce(HavePlayerTransWeapon, CategoryOf(item));
    }

    // With the copies that were given but are not yet in the inventory.
    internal bool IsCompleteMember(int item, Dictionary<int, int>? given = null) =>
        CategoryOf(item) == 0 && Copies(item, given) >= MostCopiesOfMember;

    static int Copies(int item, Dictionary<int, int>? given) =>
        (given?.GetValueOrDefault(item) ?? 0) + User.GetItemNumInfo(item);

    void FindTransmigrationItem(int achievement)
    {
        if (DrawNPCTransmigrationAchievementID == -1
            && User.GetTutorialsList((int)TutorialsType2.FinishTutorial) && !User.GetTutorialsList((int)TutorialsType2.NPCTransmigration)
            && ItemsOf(Achievements, achievement).Any(item => Rules.MemberTransmigrationCategoryCheck(CategoryOf(item))))
            DrawNPCTransmigrationAchievementID = achievement;
    }

    static IEnumerable<int> ItemsOf(string table, int id)
    {
        for (var n = 1; Tables.ContainsKey(table, "item_id_" + n) && Tables.GetIntFromLabel(table, id, "item_id_" + n) is not 0 and var item; n++)
            yield return item;
    }

    // An item is shown when the player has not had it; a member also again, until the copies are complete. Copies are -1 for a new item.
    void MarkNewItems<T>(string table, int id, Dictionary<int, List<T>> marks, Dictionary<int, int> given, Func<int, int, T> mark)
    {
        if (marks.ContainsKey(id))
            return;

        List<T> items = [];
        foreach (var item in ItemsOf(table, id).TakeWhile(item => Rules.CheckStackItem(CategoryOf(item))))
        {
            var copies = Copies(item, given);
            // What has been used up keeps its entry in the inventory.
            if (item > LastMemberID && (copies > 0 || User.GetItemInfo(item) != null))
                continue;
            marks[id] = items;
            if (copies < MostCopiesOfMember)
                items.Add(mark(item, copies > 0 ? copies : -1));
        }
    }
}
