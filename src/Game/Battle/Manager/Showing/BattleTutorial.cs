/*
 * Reads the lessons from a table, starts the one that fits the place and moment of the battle, and
 * keeps its state in tutorialType, tutorialPhase and nowTutorialData. InitTutorialData has to run
 * first, then LoadClientTutorialData once the player is known; without them no lesson is found, or
 * those stored on the device seem unseen. startTutorialWaveStart and StartSkillReady go through
 * StartHere to startTutorial, which enters a step; the steps then lead on to one another until
 * endTutorial clears the state. Meanwhile the Check methods tell which actions of the player the
 * present step allows.
 */
using System.Collections;
using TutorialData = Vantoria.Game.Battle.Manager.QorBattleManager.TutorialData;
using TutorialPhaseType = Vantoria.Game.Battle.Manager.QorBattleManager.TutorialPhaseType;

namespace Vantoria.Game.Battle.Manager;

/// <summary>Teaches new players to fight, step by step. The server or the device stores which tutorials were seen.</summary>
internal sealed partial class BattleTutorial(QorBattleManager battle)
{
    /// <summary>Ids of tutorials that the device remembers, the last excluded.</summary>
    const int MIN_CLIENT_SAVE_ID = 1000, MAX_CLIENT_SAVE_ID = 1160;

    /// <summary>
    /// Five ints of 32 bits hold the 160 ids from 1000 to 1159; a higher MAX_CLIENT_SAVE_ID needs a
    /// higher count.
    /// </summary>
    const int CLIENT_SAVE_INT_COUNT = 5;

    /// <summary>Tutorials from 1 to this one the server remembers.</summary>
    const int LAST_SERVER_SAVE_ID = 36;

    /// <summary>
    /// Place of the step among the lesson's phases, from 0; in the lesson of the first lost battle,
    /// a value of BattleTutorialPhase.
    /// </summary>
    internal int tutorialPhase;

    internal TutorialData? nowTutorialData;

    /// <summary>0 without a tutorial.</summary>
    int tutorialType;

    /// <summary>A help picture is open.</summary>
    bool tutorialPopup;

    /// <summary>The server is being told.</summary>
    bool tutorialServer;

    readonly List<TutorialData> tutorialDatas = [];
    Dictionary<string, TutorialPhaseType> tutorialPhaseDict = [];
    readonly int[] tutorialClientSaveData = new int[CLIENT_SAVE_INT_COUNT];

    /// <summary>Friend code of the player whose device data is loaded; 0 for none.</summary>
    int tutorialFriendCode;

    /// <summary>
    /// Routines that endTutorial stops by name. A new step routine belongs here, or it would run on
    /// into the next lesson. The routines that save a table lesson are left out, so a report once
    /// begun is finished.
    /// </summary>
    static readonly string[] tutorialRoutines =
    [
        nameof(waitTutorialPreShot), nameof(startTutorialLoseInfo), nameof(startTutorialSendServer),
        nameof(startTutorialPhaseWait), nameof(startTutorialPhaseInfo), nameof(startTutorialPhaseCameraPos), nameof(startTutorialPhaseCameraPlayer),
        nameof(startTutorialPhasePullInfo), nameof(startTutorialPhaseShotWait), nameof(startTutorialPhaseWinWait), nameof(startTutorialPhaseTapInfo),
        nameof(startTutorialPhaseTapWait), nameof(StartDrawTutorial),
    ];

    TutorialPhaseType? NowTutorialPhase => tutorialType != 0 ? nowTutorialData?.GetNowPhaseType(tutorialPhase) : null;

    /// <summary>Reads the tutorials, once the tables are loaded.</summary>
    public void InitTutorialData()
    {
        // Also sets tutorialFriendCode to 0, so that the next LoadClientTutorialData reads the
        // device again.
        ResetClientTutorialData();
        tutorialPhaseDict = Enum.GetValues<TutorialPhaseType>().ToDictionary(type => type.ToString());
        tutorialPhaseDict["none"] = TutorialPhaseType.None;
        tutorialDatas.Clear();
        if (QorDataTableManager.Instance.GetTableData("stagetutorialdata") is not { } rows)
            return;
        for (var row = 0; row < rows.GetDataCount(); row++)
        {
            var tutorial = new TutorialData
            {
                tutorialId = Number("tutorial_id"),
                saveId = Number("save_id"),
                saveFlag = Number("save_flg"),
                startType = (TutorialData.StartType)Number("start_type"),
                areaId = Number("start_area"),
                stageId = Number("start_stage"),
                waveNo = Number("start_wave"),
                rankMin = Number("start_rank_min"),
                rankMax = Number("start_rank_max"),
            };
            var steps = 0;
            while (steps < TutorialData.MAX_PHASE_DATA && rows.GetStringFromIndex(row, $"phase{steps + 1}_comm") is { } command
                && command is not ("None" or "none"))
            {
                // Raised before the values are read, as the columns count from 1. An empty command
                // adds no phase: Info, empty, Wait become phases 0 and 1, and Wait still takes its
                // values from data3_1 to data3_5.
                steps++;
                if (command == "")
                    continue;
                if (tutorialPhaseDict.TryGetValue(command, out var type))
                    SetTutorialData(tutorial, type, Value(1), Value(2), Value(3), Value(4), Value(5));
                else
                    QorLogManager.Instance.Alive()?.LogError("定義されていないチュートリアルコマンドです->" + command);

                int Value(int place) => Number($"data{steps}_{place}");
            }
            if (steps > 0)
                tutorialDatas.Add(tutorial);

            int Number(string column) => rows.GetIntFromIndex(row, column);
        }
    }

    /// <summary>Clears the device's data for another player.</summary>
    public void ResetClientTutorialData()
    {
        clearClientTutorialData();
        tutorialFriendCode = 0;
    }

    void SetTutorialData(TutorialData tdata, TutorialPhaseType phaseType, int param0, int param1, int param2, int param3, int param4) =>
        tdata.SetData(tdata.phaseCount++, phaseType, param0, param1, param2, param3, param4);

    void clearClientTutorialData()
    {
        Array.Clear(tutorialClientSaveData);
        foreach (var tutorial in tutorialDatas)
            tutorial.isComplete = false;
    }

    /// <summary>Loads the device's data once for each player.</summary>
    internal void LoadClientTutorialData()
    {
        var player = User.FriendCode;
        // A code other than 0 counts as loaded, even if it is another player's;
        // ResetClientTutorialData must come between two players.
        if (player == 0 || tutorialFriendCode != 0)
            return;
        clearClientTutorialData();
        tutorialFriendCode = player;
        for (var i = 0; i < tutorialClientSaveData.Length; i++)
            tutorialClientSaveData[i] = Preferences.GetInt($"TC{player}{i}", 0);
    }

    void SaveClientTutorialData()
    {
        if (tutorialFriendCode == 0)
            return;
        for (var i = 0; i < tutorialClientSaveData.Length; i++)
            Preferences.SetInt($"TC{tutorialFriendCode}{i}", tutorialClientSaveData[i]);
        Preferences.Save();
    }

    void SetClientTutorialData(int id)
    {
        // Id 1033 is number 33, so bit 1 of int 1 is set. Id 1159 is the last, bit 31 of int 4. An
        // id outside the range is only logged.
        if (IsClientSave(id))
            tutorialClientSaveData[(id - MIN_CLIENT_SAVE_ID) / 32] |= 1 << (id - MIN_CLIENT_SAVE_ID) % 32;
        else
            QorLogManager.Instance.Alive()?.LogError($"範囲外のクライアントチュートリアルデータ設定. ID->{id - MIN_CLIENT_SAVE_ID}");
    }

    public bool GetClientTutorialData(int id)
    {
        // With bit 31 set the int is negative and the shift fills up with ones, but & 1 keeps just
        // the bit asked for.
        if (IsClientSave(id))
            return (tutorialClientSaveData[(id - MIN_CLIENT_SAVE_ID) / 32] >> (id - MIN_CLIENT_SAVE_ID) % 32 & 1) != 0;
        QorLogManager.Instance.Alive()?.LogError($"範囲外のクライアントチュートリアル取得データ. ID->{id - MIN_CLIENT_SAVE_ID}");
        return false;
    }

    static bool IsClientSave(int id) => id is >= MIN_CLIENT_SAVE_ID and < MAX_CLIENT_SAVE_ID;

    static bool IsServerSave(int id) => id is >= 1 and <= LAST_SERVER_SAVE_ID;

    public bool CheckForceTutorialFinish() => User.GetTutorialsList(TutorialsType2.FinishTutorial);

    bool CheckTutorialFinish(int ttype) => User.GetTutorialsList(ttype);

    public bool CheckTutorial() => tutorialType != 0;

    /// <summary>
    /// True for 0 without a lesson, and so is CheckTutorialPhase, since ClearTutorial sets both to
    /// 0. CheckTutorialTypePhase with the lesson's type tells its step 0 from no lesson.
    /// </summary>
    public bool CheckTutorialType(int t) => tutorialType == t;

    public bool CheckTutorialPhase(int p) => tutorialPhase == p;

    public bool CheckTutorialTypePhase(int t, int p) => tutorialType == t && tutorialPhase == p;

    public bool CheckTutorialTapPhase() => TutorialStep is TutorialPhaseType.TapInfo or TutorialPhaseType.TapWait;

    /// <summary>
    /// Ends the present lesson even if startTutorial then refuses the new one, so CheckTutorial has
    /// to be asked afterwards.
    /// </summary>
    void goTutorial(TutorialData tdata)
    {
        endTutorial();
        startTutorial(tdata.tutorialId, 0, tdata);
    }

    /// <summary>Enters a step; nothing when the player knows it all.</summary>
    /// <param name="tdata">None for the tutorial of the first lost battle, which has steps of its own.</param>
    void startTutorial(int ttype, int tphase, TutorialData? tdata)
    {
        // Checked again at each step, not only the first. The type must not be 0, or CheckTutorial
        // would see no lesson and startTutorialPhase would not go on.
        if (tdata == null ? User.GetTutorialsList(ttype) : tdata.isComplete || IsKnown(tdata.saveId))
            return;
        (tutorialType, tutorialPhase, nowTutorialData) = (ttype, tphase, tdata);
        if (tdata == null)
            StartLoseStep(tphase);
        else
            StartTutorialStep(tdata);

        // An id in neither range, such as 0 or 500, isn't known from storage; isComplete alone
        // holds such a lesson back.
        bool IsKnown(int id) => IsServerSave(id) && User.GetTutorialsList(id) || IsClientSave(id) && GetClientTutorialData(id);
    }

    void startTutorialPhase(int p)
    {
        // A step that finishes after endTutorial finds type 0 and starts nothing.
        if (CheckTutorial())
            startTutorial(tutorialType, p, nowTutorialData);
    }

    void startTutorialNextPhase() => startTutorialPhase(tutorialPhase + 1);

    void startTutorialPrevPhase() => startTutorialPhase(tutorialPhase - 1);

    internal void stopTutorialCoroutine()
    {
        foreach (var name in tutorialRoutines)
            battle.StopRoutine(name);
    }

    /// <summary>
    /// Doesn't mark the lesson as complete, so one that is cut off can start again;
    /// CompleteTutorial sets the mark beforehand.
    /// </summary>
    internal void endTutorial()
    {
        CloseTutorialPopup();
        stopTutorialCoroutine();
        ClearTutorial();
        battle.battleSystemGUI.Alive()?.StopTutorial();
    }

    internal void CloseTutorialPopup()
    {
        // Help that no lesson has opened stays open.
        if (tutorialPopup)
            QorPopUpManager.Instance?.CloseHelp();
        tutorialPopup = false;
    }

    void ClearTutorial()
    {
        tutorialType = tutorialPhase = 0;
        nowTutorialData = null;
    }

    public bool CheckTutorialCameraOperation() => TutorialAllows(TutorialStep is TutorialPhaseType.PullInfo or TutorialPhaseType.WinWait);

    public bool CheckTutorialRouletOperatoin() => TutorialAllows(false);

    /// <summary>
    /// PullInfo is over as soon as the pull begins, so ShotWait has to allow it too, or the player
    /// couldn't finish the shot.
    /// </summary>
    public bool CheckTutorialPlayerPullOperation() =>
        TutorialAllows(TutorialStep is TutorialPhaseType.PullInfo or TutorialPhaseType.ShotWait or TutorialPhaseType.WinWait);

    public bool CheckTutorialPlayerTapOperation() => TutorialAllows(TutorialStep is TutorialPhaseType.TapWait);

    /// <summary>Starts the tutorial of a wave's beginning; the battle doesn't wait for it.</summary>
    internal void startTutorialWaveStart() => StartHere(TutorialData.StartType.WaveStart);

    /// <summary>A companion who stands in the field can be called.</summary>
    internal void StartSkillReady()
    {
        // A running lesson isn't interrupted here, while a wave's beginning ends it if a row fits.
        if (!CheckTutorial())
            StartHere(TutorialData.StartType.SkillReady);
    }

    void StartHere(TutorialData.StartType moment)
    {
        if (battle.debugNoTutorialCheck)
            return;
        foreach (var row in tutorialDatas)
        {
            if (row.startType != moment || !IsHere(row))
                continue;
            // A lesson the player knows doesn't start, and the search goes on; the first in the
            // table's order that starts wins.
            goTutorial(row);
            if (CheckTutorial())
                break;
        }

        // Zero or less in a column fits everything. nowWaveIndex counts from 0 and start_wave from
        // 1, so index 2 fits 3. Ranks include both ends: 5 and 0 mean 5 and higher.
        bool IsHere(TutorialData row) => IsAnyOr(row.areaId, battle.nowAreaNo) && IsAnyOr(row.stageId, battle.nowStageNo)
            && IsAnyOr(row.waveNo, battle.nowWaveIndex + 1)
            && (row.rankMin <= 0 || battle.nowStageLv >= row.rankMin) && (row.rankMax <= 0 || battle.nowStageLv <= row.rankMax);

        static bool IsAnyOr(int wanted, int now) => wanted <= 0 || wanted == now;
    }

    /// <summary>
    /// Moves a waiting lesson on before the shot. False means that none was waiting, and nothing
    /// has changed.
    /// </summary>
    internal bool startTutorialPreShot()
    {
        if (battle.debugNoTutorialCheck || NowTutorialPhase is not (TutorialPhaseType.WaveWait or TutorialPhaseType.TurnWait))
            return false;
        startTutorialNextPhase();
        return true;
    }

    internal IEnumerator waitTutorialPreShot()
    {
        // Lasts through steps that need no shooter. PullInfo ends it, as that step itself waits
        // for nowShotPlayer.
        while (NowTutorialPhase is TutorialPhaseType.WaveWait or TutorialPhaseType.Info or TutorialPhaseType.Wait or TutorialPhaseType.CameraPos
            or TutorialPhaseType.CameraPlayer)
        {
            yield return null;
        }
    }

    /// <summary>
    /// None also in the lesson of the first lost battle, which has no row; TutorialAllows then
    /// refuses the actions.
    /// </summary>
    TutorialPhaseType TutorialStep => nowTutorialData?.GetNowPhaseType(tutorialPhase) ?? TutorialPhaseType.None;

    /// <summary>True for an allowed action; without a tutorial all are.</summary>
    bool TutorialAllows(bool inThisStep) => !CheckTutorial() || inThisStep;
}
