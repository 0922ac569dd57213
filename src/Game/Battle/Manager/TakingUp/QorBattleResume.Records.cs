/*
 * Moves the values of a battle as a whole into the table resumeHt and out again, each under a text
 * key that both directions must spell alike. To take a snapshot, QorBattleManager calls Init, then
 * the Add and Set methods here, then SettingFinish and, where wanted, Save. TakenUpBattle reads
 * the values back when the battle is taken up. The resume mode is a stored phase number, from
 * which the Is properties and GetReopenScene work out what is left of the battle and where the
 * player returns.
 */
namespace Vantoria.Game.Battle.Manager;

// Values of the player, the stage and the battle as a whole in a snapshot.
public partial class QorBattleResume
{
    /// <summary>Writes a value to the snapshot or reads it from there.</summary>
    internal delegate void ValuePass(string key, ref int value);

    /// <summary>
    /// SetString turns a null into an empty text, so both keys exist after this call.
    /// </summary>
    public void AddUserInfo(string? loginID, string? appVersion)
    {
        SetString("login_id", loginID);
        SetString("version", appVersion);
    }

    /// <summary>
    /// KeepPlan passes wave 0, a running battle its current wave. The key "wave_index" is also read
    /// directly by TakenUpBattle and GetBattleAbortData, so a new spelling must reach them too.
    /// </summary>
    public void AddStageInfo(int stageId, int rank, int waveIndex, BattleType battleType, int friendCode, int friendFlag)
    {
        SetInt("stage_id", stageId);
        SetInt("stage_rank", rank);
        SetInt("wave_index", waveIndex);
        SetInt("battle_type", (int)battleType);
        SetInt("friend_code", friendCode);
        SetInt("friend_flag", friendFlag);
    }

    public void GetStageInfo(out int stageId, out int rank, out int waveIndex, out BattleType battleType, out int friendCode,
        out int friendFlag)
    {
        (stageId, rank, waveIndex) = (GetInt("stage_id"), GetInt("stage_rank"), GetInt("wave_index"));
        (battleType, friendCode, friendFlag) = ((BattleType)GetInt("battle_type"), GetInt("friend_code"), GetInt("friend_flag"));
    }

    public void AddBattleManagerData(QorBattleManager battle) => Exchange(battle, isWriting: true);

    /// <summary>
    /// Runs twice while a battle is taken up: before the stage is loaded, to check the wave, and
    /// again once the units are there. Reading must therefore stay repeatable, setting values and
    /// not adding to them.
    /// </summary>
    public void GetBattleManagerData(QorBattleManager battle) => Exchange(battle, isWriting: false);

    // One list for writing and reading, so that both always agree.
    void Exchange(QorBattleManager battle, bool isWriting)
    {
        var (report, frontier) = (battle.Report, battle.Frontier);
        // Course, Tickets and Defeat name their own keys and get Pass as a delegate. It carries
        // the direction with it, so they need not know whether they are being stored or restored.
        battle.ExchangeCourse(Pass);
        Pass("battleRetryCount", ref report.retries);
        Pass("friendTicketCount", ref report.freeTickets);
        Pass("redTicketCount", ref report.redTickets);
        battle.Tickets.Exchange(Pass);
        battle.Defeat.Exchange(Pass);
        Pass("battleTurnToaru", ref battle.FinalSpell.turns);
        Pass("greatSpellWon", ref battle.FinalSpell.beaten);
        Pass("itemReplaceRandomSeed", ref report.seed);
        // Writing stores this count. Reading overwrites it with the stored one, or with 0 if the
        // key is missing, and the loop over the numbered keys below relies on that. Noted
        // conditions 7 and 12 become _cnt = 2, _0 = 7 and _1 = 12.
        var conditions = frontier.Noted.Count;
        Pass("frontierAchieveConditions_cnt", ref conditions);
        if (isWriting)
        {
            for (var i = 0; i < conditions; i++)
                SetInt("frontierAchieveConditions_" + i, frontier.Noted[i]);
            ResumeIntArray(resumeHt, "frontierAchieveFlags", frontier.Flags);
            ResumeIntArray(resumeHt, "mtbResumeLists", report.carried);
            return;
        }
        // Without this, the second reading would append the same conditions again.
        frontier.Noted.Clear();
        frontier.Noted.AddRange(Enumerable.Range(0, conditions).Select(i => GetInt("frontierAchieveConditions_" + i)));
        var flags = RecoveryIntArray(resumeHt, "frontierAchieveFlags") ?? [];
        // The array keeps its length whatever was stored: for three flags, a stored "1,0" gives 1,
        // 0, 0, and surplus numbers are ignored.
        for (var i = 0; i < frontier.Flags.Length; i++)
            frontier.Flags[i] = flags.ElementAtOrDefault(i);
        // Unlike the flags, this array is replaced whole and takes the stored length. A part that
        // is no number makes int.Parse throw, which TakenUpBattle.Try treats as a damaged
        // snapshot.
        report.carried = RecoveryIntArray(resumeHt, "mtbResumeLists") ?? [];

        // When writing, the value is left as it is; when reading, a missing key sets it to 0.
        void Pass(string key, ref int value)
        {
            if (isWriting)
                SetInt(key, value);
            else
                value = GetInt(key);
        }
    }

    /// <summary>
    /// The number itself is stored, so changing a value of ResumeMode would give older snapshots
    /// another meaning. Their order counts as well: PutBack compares with &gt;= BattleExBossWindow.
    /// </summary>
    public void AddResumeMode(ResumeMode mode) => SetInt("resume_mode", (int)mode);

    /// <summary>
    /// A snapshot without a mode reads as 0, which is ResumeMode.None and leads GetReopenScene to
    /// the stage selection.
    /// </summary>
    public int GetResumeMode() => GetInt("resume_mode");

    /// <summary>The battle was requested, but the server's answer never arrived.</summary>
    internal bool IsOnlyAsked => (ResumeMode)GetResumeMode() == ResumeMode.BattleAsked;

    /// <summary>A wave was on its way, or the player was being asked whether it shall come.</summary>
    internal bool IsComingIn =>
        (ResumeMode)GetResumeMode() is ResumeMode.BattleEnter or ResumeMode.BattleExBossWindow or ResumeMode.BattlePayWaveWindow;

    /// <summary>Only the victory's end or the result is left, or the question whether another wave shall follow.</summary>
    internal bool IsWon => (ResumeMode)GetResumeMode() is ResumeMode.BattleExBossWindow or ResumeMode.BattlePayWaveWindow or ResumeMode.BattleWin
        or ResumeMode.ResultExp or ResumeMode.ResultBox;

    /// <summary>The screen to which the player comes back.</summary>
    public SCENE GetReopenScene() => (ResumeMode)GetResumeMode() switch
    {
        ResumeMode.BattleAsked or ResumeMode.BattlePlanned or ResumeMode.BattleRunning or ResumeMode.BattleEnter or ResumeMode.BattleWaveEnter
            or ResumeMode.BattleLoseWindow or ResumeMode.BattleExBossWindow or ResumeMode.BattlePayWaveWindow or ResumeMode.BattleWin => SCENE.BATTLE,
        ResumeMode.ResultExp or ResumeMode.ResultBox => SCENE.BATTLE_RESULT,
        _ => SCENE.STAGE_SELECT,
    };

    /// <summary>
    /// Not to be confused with "redTicketCount" in Exchange, which holds the count from the
    /// battle's report.
    /// </summary>
    public void AddRedTicketCount(int count) => SetInt("red_ticket_count", count);

    public int GetRedTicketCount() => GetInt("red_ticket_count");

    public void AddEventStageisSecond(bool sw) => SetBool("EventStageisSecond", sw);

    public bool GetEventStageisSecond() => GetBool("EventStageisSecond");

    /// <summary>
    /// Gold is a long, so it needs SetLong and GetLong; the hammers below are plain ints.
    /// </summary>
    public void AddGoldCount(long gold) => SetLong("my_gold", gold);

    public long GetGoldCount() => GetLong("my_gold");

    public void AddGoldHammerCount(int count) => SetInt("my_gold_hammer", count);

    public int GetGoldHammerCount() => GetInt("my_gold_hammer");

    public void AddIronHammerCount(int count) => SetInt("my_iron_hammer", count);

    public int GetIronHammerCount() => GetInt("my_iron_hammer");

    public void AddEventIronHammerCount(int count) => SetInt("my_event_iron_hammer", count);

    public int GetEventIronHammerCount() => GetInt("my_event_iron_hammer");

    /// <summary>The jobs that fight.</summary>
    public void AddDeckMemberInfo(int player, int npc1, int npc2, int npc3, int npc4)
    {
        // AddStart fills empty places with 0: a party of 5 and 9 is stored as npc1 = 5, npc2 = 9,
        // npc3 = 0 and npc4 = 0.
        SetInt("deck_player", player);
        SetInt("deck_npc1", npc1);
        SetInt("deck_npc2", npc2);
        SetInt("deck_npc3", npc3);
        SetInt("deck_npc4", npc4);
    }

    public void GetDeckMemberInfo(out int player, out int npc1, out int npc2, out int npc3, out int npc4) =>
        (player, npc1, npc2, npc3, npc4) =
            (GetInt("deck_player"), GetInt("deck_npc1"), GetInt("deck_npc2"), GetInt("deck_npc3"), GetInt("deck_npc4"));

    /// <summary>
    /// Stored as text with seven significant digits, so 123.45678 comes back as 123.4568.
    /// ResumeSnapshot calls this only if the stage is timed; the flag below tells a missing time
    /// from a real 0.
    /// </summary>
    public void SetStageClearTime(float time) => SetFloat("StageClearTime", time);

    public float GetStageClearTime() => GetFloat("StageClearTime");

    /// <summary>The stage counts the time until it is cleared.</summary>
    public void SetMeasurementClearTimeStage(bool flag) => SetBool("MeasurementClearTimeStage", flag);

    public bool GetMeasurementClearTimeStage() => GetBool("MeasurementClearTimeStage");

    /// <summary>
    /// The manager gets the whole table, so its keys share one set of names with those used here
    /// and must not collide with them.
    /// </summary>
    public void AddDynamicStatusManagerData() => QorDynamicStatusManager.Instance.Resume(resumeHt);

    /// <summary>False for a damaged snapshot; then nothing was changed.</summary>
    public bool GetDynamicStatusManagerData() => QorDynamicStatusManager.Instance.Recovery(resumeHt);

    /// <summary>
    /// Without a living stage nothing is written.
    /// </summary>
    public void AddStageData(QorWaveStage? stage) => stage.Alive()?.Resume(resumeHt);

    public void GetStageData(QorWaveStage? stage) => stage.Alive()?.Recovery(resumeHt);

    public int GetToken() => GetInt("token");

    public int GetOneTimeRaidToken() => GetInt("otr_token");

    public void GetSubjugationInfo(out int SubjugationEnemyID, out int SubjugationEnemyLV, out float BattleFriendBonus) =>
        (SubjugationEnemyID, SubjugationEnemyLV, BattleFriendBonus) =
            (GetInt("SelectSubjugationEnemyID"), GetInt("SelectSubjugationEnemyLV"), GetFloat("BattleFriendBonus"));

    /// <summary>Data for the report that the player gives the battle up.</summary>
    public BattleAbortData GetBattleAbortData()
    {
        // This makes the method more than a query: BattleData takes in the snapshot, while the
        // numbers returned below are read from the table itself.
        QorDynamicStatusManager.Instance.BattleData.Recovery(resumeHt);
        return new()
        {
            Token = GetToken(),
            OtrToken = GetOneTimeRaidToken(),
            BattleRetryCount = GetInt("battleRetryCount"),
            NowWaveIndex = GetInt("wave_index"),
            TotalContinueCount = GetInt("totalContinueCount"),
            ClearWaveCount = GetInt("clearWaveCount"),
            UsePremiumTicketNum = GetInt("usePremiumTicketNum"),
            UserContinueTicketNum = GetInt("userContinueTicketNum"),
            UsePayWaveTicket = GetInt("usePayWaveTicket"),
            UseNavigatingTicket = GetInt("useNavigatingTicket"),
            UseTiaraTicketBetNum = GetInt("useTiaraTicketBetNum"),
            SelectBattleType = (BattleType)GetInt("SelectBattleType"),
        };
    }

    /// <summary>
    /// Logs one line for each entry, such as "load resumeHt[wave_index]-&gt;2" for the tag "load".
    /// </summary>
    public void printResumeHashtable(string tag)
    {
        foreach (var (key, value) in resumeHt)
            Log.Note($"{tag} resumeHt[{key}]->{value}");
    }
}
