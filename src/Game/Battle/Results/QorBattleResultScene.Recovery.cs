/*
 * Brings an interrupted result screen back to its state: first the run and the battle, then the
 * player's counters, and last the experience buffs. The order matters, because the buffs are built
 * from the party and the battle record.
 */
namespace Vantoria.Game.Battle.Results;

// The game was left on this screen, and is taken up here.
public partial class QorBattleResultScene
{
    void resumeRecovery()
    {
        // The pattern also fails when there is no instance, so a normal entry leaves here with
        // nothing changed.
        if (QorBattleResume.Instance is not { resumeState: QorBattleResume.ResumeState.ConsistencyOk } resume)
            return;
        Log.Note("中断データの復帰（バトルリザルト）");
        resume.StartResumeProcess();
        Run.Recovery(resume.resumeHt);
        Battle.ResumeRecoveryDataMember();

        User.saveTicket(true, resume.GetInt("red_ticket_count"));
        User.ContinueTicketNum = Battle.GetUseContinueTicketNum();
        TakenUpBattle.TakeUpPossessions();
        RecoverExperienceBuffs();
    }

    /// <summary>The experience rates are not stored, so they are calculated again.</summary>
    void RecoverExperienceBuffs()
    {
        var record = Run.BattleData;
        var members = Battle.AdjustFixedDeckStageNpcJobIds(User.CharaInfo?.partyNpcIds) ?? [];
        // With members the list starts empty, so restored entries are not counted twice.
        if (members.Length > 0)
            record.NpcBuffs = [];
        record.NpcBuffs ??= [];
        foreach (var job in members)
        {
            // Slots with 0 are skipped; a plus of 15 counts as 11.
            if (job > 0)
                Add(job, Math.Min(User.GetPlus(job), 11), true);
        }
        if (record.GetFriendLevel() > 0)
            Add(record.GetFriendJobId(), 0, false);
        Add(User.GetJobID(), 0, false);

        void Add(int job, int plus, bool isNpc) => record.NpcBuffs.AddRange(QorNpcBuffBuilder.CreateExpUpBuff(job, plus, isNpc) ?? []);
    }
}
