using CompareType = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.CompareType;
using Condition = Vantoria.Game.Data.Achievements.QorQuestAchievementManagerParamater.QuestAchievementCondition;

namespace Vantoria.Game.Screens.Party.Members;

// What is bought counts here at once. The server hears of it whenever a page is closed, and before the program rests or ends.
public partial class QorNPCUpgradeEquipScene
{
    /// <summary>Quests that ask for a companion's level have his number and this.</summary>
    const int LevelQuests = 500;

    /// <summary>Behind them stand members for whom there are no quests, and between them four numbers that mean something else.</summary>
    const int LastWithQuest = 499, FirstOther = 400, LastOther = 403;

    TrainingBill bill = new();

    /// <summary>Is on its way.</summary>
    long sentGold;

    /// <summary>That can still be spent.</summary>
    internal long NowGold => User.Gold - sentGold - bill.TotalNeedGold;

    /// <summary>The shown companion climbs to a level whose price has been settled.</summary>
    internal void FinLevelUpNPCOther(int level, long price)
    {
        var member = Member;
        var (before, skill, weapon) = (member.Level, member.SkillLevelAt(member.Level), member.Weapon);
        if (level <= before || price > NowGold)
            return;
        bill.AddLevels(member.JobID, level - before, price);
        member.Level = level;
        Gold.Text = $"{NowGold:N0}";
        UpgradeFrame.Settle();
        StartRoutine(Rejoice(member, level - before, skill, weapon));
    }

    /// <summary>The shown companion takes a weapon, or with 0 what he came with.</summary>
    internal void SetChangeNPCWeapon(int weapon)
    {
        var job = Member.Job;
        User.SetNPCWeaponInfo(job, weapon);
        bill.SetWeapon(job, weapon);
        var category = User.GetItemCategory(weapon);
        var taller = User.GetJobFromWeaponID(weapon);
        if (weapon != 0 && Rules.MemberTransmigrationCategoryCheck(category) && !User.GetMemberTransmigrationEffectList(taller))
        {
            growsTaller = true;
            User.SetMemberTransmigrationEffectList(taller);
        }
        GoBack();
    }

    protected override void PauseStep(bool paused)
    {
        if (paused)
            Save();
    }

    /// <returns>Null when the server knows everything.</returns>
    ServerAnswer? Save()
    {
        if (bill.IsEmpty)
            return null;
        var sent = bill;
        bill = new();
        sentGold += sent.TotalNeedGold;
        return Ask(answer => QorNetWorkAPI.Instance.LevelUPNPC(sent.TotalNeedGold, User.Gold - sent.TotalNeedGold, sent.PostNPCID, sent.PostNPCLV,
            sent.PostWeaponNPC, sent.PostWeaponID, Run.MemberUpGradeCostOffValGM, code =>
            {
                FinLevelUpNPCPost(sent, code);
                answer(code);
            }));
    }

    void FinLevelUpNPCPost(TrainingBill sent, ErrorCode code)
    {
        sentGold -= sent.TotalNeedGold;
        if (code != ErrorCode.s_OK)
        {
            sent.Add(bill);
            bill = sent;
            return;
        }
        CheckQuests(sent.PostNPCID);
        QorBattleManager.Instance.Alive()?.UpdateNpcStatus();
        QorBattleManager.Instance.Alive()?.UpdateNpcAvatar();
        UpdateDeckInfo();
        // Who has grown has another number now.
        var shown = SortNPCList.Count > 0 ? Member.Job : 0;
        FillList();
        nowIndex = Math.Max(GetListIndex(shown), 0);
        if (SceneType == SCENE_TYPE.LVUP && SortNPCList.Count > 0)
            UpgradeFrame.UpdateFrame(Member, isOther: false);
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
