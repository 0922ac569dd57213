using CompareType = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.CompareType;
using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Game.Screens.Party.Members;

/// <summary>What the player buys for his companions counts on a screen at once. The server hears of it whenever the books are sent.</summary>
/// <param name="screen">Waits for the answer.</param>
/// <param name="booked">The server has taken over what was sent.</param>
internal sealed class TrainingBooks(RoomScreen screen, Action booked)
{
    /// <summary>Quests that ask for a companion's level have his number and this.</summary>
    const int LevelQuests = 500;

    /// <summary>Behind them stand members for whom there are no quests, and between them four numbers that mean something else.</summary>
    const int LastWithQuest = 499, FirstOther = 400, LastOther = 403;

    /// <summary>Is on its way.</summary>
    long sentGold;

    /// <summary>What the server does not know yet.</summary>
    public TrainingBill Bill { get; private set; } = new();

    /// <summary>That can still be spent.</summary>
    public long NowGold => User.Gold - sentGold - Bill.TotalNeedGold;

    /// <summary>What is refused goes out again with the next bill.</summary>
    /// <returns>Null when the server knows everything.</returns>
    public ServerAnswer? Send()
    {
        if (Bill.IsEmpty)
            return null;
        var sent = Bill;
        Bill = new();
        sentGold += sent.TotalNeedGold;
        return screen.Ask(answer => QorNetWorkAPI.Instance.LevelUPNPC(sent.TotalNeedGold, User.Gold - sent.TotalNeedGold, sent.PostNPCID, sent.PostNPCLV,
            sent.PostWeaponNPC, sent.PostWeaponID, Run.MemberUpGradeCostOffValGM, code =>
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
