namespace Vantoria.Game.Battle.Results;

// The game was left on this screen, and is taken up here.
public partial class QorBattleResultScene
{
    internal void resumeRecovery()
    {
        if (QorBattleResume.Instance is not { resumeState: QorBattleResume.ResumeState.ConsistencyOk } resume)
            return;
        Log.Write("中断データの復帰（バトルリザルト）");
        resume.StartResumeProcess();
        Run.Recovery(resume.resumeHt);
        Battle.ResumeRecoveryDataMember();

        Player.saveTicket(true, resume.GetInt("red_ticket_count"));
        Player.ContinueTicketNum = Battle.GetUseContinueTicketNum();
        Player.Gold = resume.GetGoldCount();
        Player.GoldHammerNum = resume.GetGoldHammerCount();
        Player.IronHammerCanUseCount = resume.GetIronHammerCount();
        Player.EventIronHammerCanUseCount = resume.GetEventIronHammerCount();
        RecoverExperienceBuffs();
    }

    /// <summary>They are not stored, but what the balls are worth depends on them.</summary>
    void RecoverExperienceBuffs()
    {
        var record = Run.BattleData;
        var members = Battle.AdjustFixedDeckStageNpcJobIds(Player.CharaInfo?.partyNpcIds) ?? [];
        if (members.Length > 0)
            record.NpcBuffs = [];
        record.NpcBuffs ??= [];
        foreach (var job in members)
        {
            if (job > 0)
                Add(job, Math.Clamp(Player.GetItemNumInfo(job) - 1, 0, 11), true);
        }
        if (record.GetFriendLevel() > 0)
            Add(record.GetFriendJobId(), 0, false);
        Add(Player.GetJobID(), 0, false);

        void Add(int job, int plus, bool isNpc) => record.NpcBuffs.AddRange(QorNpcBuffBuilder.CreateExpUpBuff(job, plus, isNpc) ?? []);
    }
}
