using CompareType = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.CompareType;
using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Game.Screens.Party.Members;

/// <summary>Purchases for companions count on the screen at once. They are sent to the server later, in one bill.</summary>
/// <param name="screen">Waits for the reply.</param>
/// <param name="booked">Called when the server has accepted a bill.</param>
internal sealed class TrainingBooks(RoomScreen screen, Action booked)
{
    /// <summary>Quests that ask for a companion's level have his number and this.</summary>
    const int LevelQuests = 500;

    /// <summary>Range of members with quests; four numbers within it have another meaning.</summary>
    const int LastWithQuest = 499, FirstOther = 400, LastOther = 403;

    /// <summary>Is on its way.</summary>
    long sentGold;

    /// <summary>Purchases that the server doesn't know yet.</summary>
    public TrainingBill Bill { get; private set; } = new();

    /// <summary>Coins that the player can still spend.</summary>
    public long NowGold => User.Gold - sentGold - Bill.TotalNeedGold;

    /// <summary>Sends the bill. A refused one is sent again with the next.</summary>
    /// <returns>Null when there is nothing to send.</returns>
    public ServerAnswer? Send()
    {
        if (Bill.IsEmpty)
            return null;
        var sent = Bill;
        Bill = new();
        sentGold += sent.TotalNeedGold;
        return screen.Ask(answer => QorNetWorkAPI.Instance.LevelUPNPC(sent.TotalNeedGold, User.Gold - sent.TotalNeedGold,
            sent.PostNPCID, sent.PostNPCLV,
            sent.PostWeaponNPC, sent.PostWeaponID, Run.MemberUpGradeCostOff.Granted, code =>
            {
                FinLevelUpNPCPost(sent, code);
                answer(code);
            }));
    }

    /// <summary>After a refusal all companions return to their state on the server.</summary>
    public void Forget() => Bill = new();

    void FinLevelUpNPCPost(TrainingBill sent, ErrorCode code)
    {
        sentGold -= sent.TotalNeedGold;
        if (code != ErrorCode.s_OK)
        {
            sent.Add(Bill);
            Bill = sent;
            return;
        }
        CheckQuests(sent.PostNPCID);
        QorBattleManager.Instance.Alive()?.UpdateNpcStatus();
        QorBattleManager.Instance.Alive()?.UpdateNpcAvatar();
        UpdateDeckInfo();
        booked();
    }

    static void CheckQuests(List<int> trained)
    {
        if (QorQuestAchievementManager.Instance.Alive() is not { } quests)
            return;
        foreach (var id in trained)
        {
            var hasQuest = Rules.CheckTransJobCategory(id)
                || Tables.GetIntFromLabel("itemdatas", id, "sort") <= LastWithQuest && id is < FirstOther or > LastOther;
            if (hasQuest)
                quests.CheckQuestNewClearedByCondition((Condition)(id + LevelQuests), User.GetItemLevel(id), CompareType.MoreThanAndEqual);
        }
        quests.RequestUpdateQuestListData(null);
    }

    /// <summary>In every deck stands the self that carries the weapon.</summary>
    static void UpdateDeckInfo()
    {
        foreach (var deck in User.GetDeckInfo() ?? [])
            CheckChangeTransJob(deck.NpcIDs);
        foreach (var deck in Run.Handover.TempDeckInfo)
            CheckChangeTransJob(deck.NpcIDs);
        CheckChangeTransJob(User.CharaInfo!.partyNpcIds);
    }

    static void CheckChangeTransJob(int[] ids)
    {
        for (var i = 0; i < ids.Length; i++)
        {
            if (User.GetNPCWeaponInfo(ids[i]) is not { } carried)
                continue;
            var isTaller = carried.Weapon > 0 && Rules.IsEvolvedJob(User.GetJobFromWeaponID(carried.Weapon));
            ids[i] = isTaller ? Rules.GetEvolvedJobID(ids[i]) : Rules.GetBaseJobID(ids[i]);
        }
    }
}
