using static Vantoria.Game.Data.Running.QorDynamicStatusManager;

namespace Vantoria.Game.Data.Running;

/// <summary>Rewards and feats that the map has still to tell of, and the things among them that it reveals as new.</summary>
internal sealed class UntoldGifts
{
    const string Achievements = "mst_achievements";

    /// <summary>An achievement that the first tutorial would clear too early.</summary>
    const int AfterTutorial = 10004890;

    /// <summary>Items up to this id are members, of which a player can own several.</summary>
    const int LastMemberID = 999;

    /// <summary>Windows of these are on their way.</summary>
    public readonly List<int> QueuedFeats = [];

    public readonly List<QorRewardSalariesClass> Rewards = [];
    public readonly List<QorAcievementSalariesClass> Feats = [];

    /// <summary>Things to reveal, by reward and by feat.</summary>
    public readonly Dictionary<int, List<QorNewGetEffectfromRewardClass>> NewFromRewards = [];
    public readonly Dictionary<int, List<QorNewGetEffectfromAchievementClass>> NewFromFeats = [];

    /// <summary>How often each thing was put there in this run: the server may give it only later.</summary>
    readonly Dictionary<int, int> givenByRewards = [], givenByFeats = [];

    bool isTakenUp;

    /// <summary>The feat with the first thing that lets a companion evolve; -1 none.</summary>
    public int EvolvingFeat { get; private set; } = -1;

    /// <summary>The map has revealed all that it had room for. What belongs to rewards waits with them for the next visit.</summary>
    public void ForgetThings()
    {
        NewFromFeats.Clear();
        givenByFeats.Clear();
        if (Rewards.Count == 0)
        {
            NewFromRewards.Clear();
            givenByRewards.Clear();
        }
        EvolvingFeat = -1;
    }

    public void ForgetEvolvingFeat() => EvolvingFeat = -1;

    /// <summary>What the player owns already, and the map has still to show on the cards of feats and on the calendar.</summary>
    public IEnumerable<(int Item, int Count)> GiftsOnCards() =>
    [
        .. Feats.SelectMany(feat => ItemsOf(Achievements, feat.AcievementID)
            .Select((item, index) => (item, Math.Max(Tables.GetIntFromLabel(Achievements, feat.AcievementID, $"item_num_{index + 1}"), 1)))),
        .. Run.Calendar.Unseen().Select(day => (Run.Calendar.ItemOf(day), Math.Max(Run.Calendar.NumberOf(day), 1))),
    ];

    // Both add to those that wait, because the map may have had no room for them yet.
    public void TakeRewards(JsonTable? reply) => TakeRewards(Entries(reply, "crl"), Entries(reply, "crl_item"));

    public void TakeFeats(JsonTable? reply) => TakeFeats(Entries(reply, "cal"), Entries(reply, "cal_item"));

    void AddReward(int id)
    {
        TakeUp();
        const string rewards = "mst_rewards";
        if (id <= 0 || Rewards.Exists(reward => reward.RewardID == id) || Tables.GetIntFromLabel(rewards, id, "mflg") <= 0)
            return;

        var item = Tables.GetIntFromLabel(rewards, id, "item_id_1");
        Rewards.Add(new()
        {
            RewardID = id,
            ItemID = item,
            SortID = Tables.GetIntFromLabel(rewards, id, "sort"),
            Plus10 = IsCompleteMember(item),
        });
        Keep();
    }

    public void AddFeat(int id)
    {
        TakeUp();
        if (id <= 0 || Feats.Exists(achievement => achievement.AcievementID == id) || !Tables.ContainsId(Achievements, id)
            || (!Run.IsDebugAchievement && Tables.GetIntFromLabel(Achievements, id, "mflg") <= 0))
            return;

        var next = Tables.GetIntFromLabel(Achievements, id, "next");
        var achievement = AchievementOf(id);
        achievement.Plus10 = IsCompleteMember(achievement.ItemID, givenByFeats);
        achievement.NextPlus10 = Tables.ContainsId(Achievements, next)
            && IsCompleteMember(Tables.GetIntFromLabel(Achievements, next, "item_id_1"), givenByFeats);
        Feats.Add(achievement);
        Keep();
    }

    /// <summary>What the game had not told when it ended; before anything else is kept in its place.</summary>
    public void TakeUp()
    {
        if (isTakenUp)
            return;
        isTakenUp = true;
        var (feats, rewards) = (SlotMark.UntoldFeats.Values, SlotMark.UntoldRewards.Values);
        Array.ForEach(feats, AddFeat);
        Array.ForEach(rewards, AddReward);
    }

    /// <summary>The game may end before the map tells of them.</summary>
    public void Keep()
    {
        Keep(SlotMark.UntoldFeats, Feats.Select(achievement => achievement.AcievementID));
        Keep(SlotMark.UntoldRewards, Rewards.Select(reward => reward.RewardID));
    }

    static void Keep(SlotMark mark, IEnumerable<int> ids)
    {
        if (ids.Any())
            mark.Values = [.. ids];
        else
            mark.Delete();
    }

    void RevealThingsOfReward(int id) =>
        MarkNewItems("mst_rewards", id, NewFromRewards, givenByRewards,
            (item, copies) => NewOfReward(item, duplicate: copies >= 0));

    public void RevealThingsOf(int id)
    {
        if (Tables.GetStringFromLabel(Achievements, id, "mIconImageID") != "-")
            return;

        FindTransmigrationItem(id);
        MarkNewItems(Achievements, id, NewFromFeats, givenByFeats,
            (item, copies) => NewOfFeat(item, duplicate: copies >= 0, copies));
    }

    QorNewGetEffectfromRewardClass NewOfReward(int item, bool duplicate)
    {
        CountUp(givenByRewards, item);
        return new() { itemID = item, newFlg = !duplicate };
    }

    QorNewGetEffectfromAchievementClass NewOfFeat(int item, bool duplicate, int getMemberNum)
    {
        CountUp(givenByFeats, item);
        return new() { itemID = item, newFlg = !duplicate, getMemberNum = getMemberNum };
    }

    static JsonList Entries(JsonTable? reply, string key) => reply?.GetValueOrDefault(key) as JsonList ?? [];

    static void CountUp(Dictionary<int, int> counts, int item) => counts[item] = counts.GetValueOrDefault(item) + 1;

    static QorAcievementSalariesClass AchievementOf(int id) => new()
    {
        AcievementID = id,
        ItemID = Tables.GetIntFromLabel(Achievements, id, "item_id_1"),
        SortID = Tables.GetIntFromLabel(Achievements, id, "sort"),
    };

    void TakeRewards(JsonList rewards, JsonList items)
    {
        foreach (var id in rewards.Ints())
        {
            AddReward(id);
            RevealThingsOfReward(id);
        }
        Rewards.Sort(new QorRewardSalariesSortAscendingOrderClass());
        Run.SetItemData(items);
    }

    /// <summary>The server tells once what it has granted by itself. An answer that was lost with the game is made up for here.</summary>
    /// <param name="all">Whatever the player has reached.</param>
    public void TakeMissedFeats(JsonList all)
    {
        // A device that doesn't know the player yet has missed nothing.
        if (SlotMark.KnownFeats.Values is { Length: > 0 } known)
            TakeFeats([.. all.Ints().Except(known).Where(id => !IsBox(id)).Cast<object?>()], []);

        // They are seen when they are opened.
        static bool IsBox(int id) => Tables.GetIntFromLabel(Achievements, id, "type") == (int)AchievementType.TreasureChallenge;
    }

    void TakeFeats(JsonList achievements, JsonList items)
    {
        var order = new QorAcievementSalariesSortAscendingOrderClass();
        var cleared = achievements.Ints()
            .Where(id => id != AfterTutorial || User.GetTutorialsList((int)TutorialsType2.FinishTutorial))
            .Where(id => !Tables.ContainsId(Achievements, id) || Tables.GetIntFromLabel(Achievements, id, "mflg") > 0)
            .Select(AchievementOf)
            .Order(order);
        foreach (var achievement in cleared)
        {
            AddFeat(achievement.AcievementID);
            User.SetClearAchievementList(achievement.AcievementID);
            RevealThingsOf(achievement.AcievementID);
        }
        Feats.Sort(order);

        Run.SetItemData(items);
        foreach (var item in items.Tables().Select(item => item.Int("item_id")).Where(CanBeKept))
            if (Rules.CheckTransJobCategory(CategoryOf(item)))
                AddOnce(Run.HavePlayerTransWeapon, CategoryOf(item));
    }

    // With the copies that were given but are not yet in the inventory.
    public bool IsCompleteMember(int item, Dictionary<int, int>? given = null) =>
        CategoryOf(item) == 0 && Copies(item, given) >= Run.MostCopiesOfMember;

    static int Copies(int item, Dictionary<int, int>? given) =>
        (given?.GetValueOrDefault(item) ?? 0) + User.GetItemNumInfo(item);

    void FindTransmigrationItem(int achievement)
    {
        if (EvolvingFeat == -1
            && User.GetTutorialsList((int)TutorialsType2.FinishTutorial) && !User.GetTutorialsList((int)TutorialsType2.NPCTransmigration)
            && ItemsOf(Achievements, achievement).Any(item => Rules.MemberTransmigrationCategoryCheck(CategoryOf(item))))
            EvolvingFeat = achievement;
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
            if (copies < Run.MostCopiesOfMember)
                items.Add(mark(item, copies > 0 ? copies : -1));
        }
    }
}
