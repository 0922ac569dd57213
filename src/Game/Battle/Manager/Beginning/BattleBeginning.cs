/*
 * Brings a battle from the chosen stage to its first moving state. Begin stores the stage, rank
 * and modes, settles the price and the score, and then asks the manager for Init or
 * ResumeRecovery. PlayBeginning runs as a coroutine and goes through fixed steps: reset, stage,
 * units, windows, camera, and last either the stored battle or the state Enter. The steps pass
 * nothing to each other directly but share the manager, its field and the global Run, so each
 * relies on what those before it have left there. TakenUp.IsLoading decides at several points
 * whether values start fresh or come from the snapshot.
 */
using System.Collections;
using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Battle.Manager;

/// <summary>A battle begins: a planned one is loaded, or one that was interrupted is put together again.</summary>
internal sealed class BattleBeginning(QorBattleManager battle)
{
    const float UncoverTime = 0.35f;

    /// <summary>
    /// Read once when this object is made, so the manager needs its field before that.
    /// </summary>
    readonly BattleField field = battle.Field;

    /// <summary>Above 0 in trials that leave the waves before it out.</summary>
    public int FirstWave { get; private set; }

    /// <summary>
    /// Both kinds of battle go through all of this; isTakenUp only picks the state at the end.
    /// </summary>
    public void Begin(int stage, int rank, int wave, bool isTakenUp)
    {
        FirstWave = wave;
        Objects.AreBegunAhead = true;
        battle.battleMode = QorBattleManager.BattleMode.Game;
        battle.Music.Forget();
        battle.NoteBeginning(wave);
        (battle.nowStageID, battle.nowStageLv) = (stage, rank);
        Run.BattleData.skillPreviewType = SkillPreviewType.NONE;
        battle.PauseMenu.FreeButton();

        // Asleep since the game began, the camera wakes only now.
        battle.StartCameras();
        // A preview may have left it without the layer of the stage.
        battle.battleCameraScr.GetCamera().Mask |= 1 << (int)Layer.Default;

        // Reads Run.SelectBattleType and Run.eventStagePrice, which have to be set before Begin is
        // called.
        PayEventStage();
        PrepareScore(stage);
        QorBattleManager.SetFrames(isBattle: true);
        Run.IsAnniv17Gauge = QorGenericFunction.Instance.CheckUseAnniv17GaugeStageID(stage);
        battle.Tutorial.endTutorial();
        battle.Tutorial.LoadClientTutorialData();
        if (Run.SelectBattleType == BattleType.FrontierStage)
            battle.Frontier.Prepare();

        // Comes last, so that the new state finds the stage, the score and the tutorial data
        // ready.
        battle.changeBattleState(isTakenUp ? BattleState.ResumeRecovery : BattleState.Init);
    }

    /// <summary>
    /// Charges the price of an event stage once. With a price of 300, SetGold gets -300 and the
    /// price drops to 0, so another call ends at the check.
    /// </summary>
    void PayEventStage()
    {
        var isPaid = Run.SelectBattleType is BattleType.EventStage or BattleType.Guerrilla or BattleType.Week
            or BattleType.Collabo or BattleType.Seasonal
            or BattleType.OneTime or BattleType.BanKakusei or BattleType.LevelChange_Collabo or BattleType.PlayTimeLimit or BattleType.ClearOneTime
            or BattleType.CoinDungeon or BattleType.DamageTrial or BattleType.TowerCollapse or BattleType.ClearOneTimeConnection
            or BattleType.ClearTwoTime;
        // A type outside the list leaves the price in Run untouched.
        if (!isPaid || Run.eventStagePrice <= 0)
            return;
        // A second battle has cost a ticket instead.
        if (!battle.EventStageisSecond)
            User.SetGold(-Run.eventStagePrice);
        // Cleared for a ticket as well, or the next paid battle could still find this price.
        Run.eventStagePrice = 0;
    }

    /// <summary>
    /// Score ratios are loaded for the Ultimate rank only, while the score is cleared for every
    /// rank.
    /// </summary>
    void PrepareScore(int stage)
    {
        var score = Run.BattleData.ultimateInfo;
        if (battle.nowRankType == BattleRankType.Ultimate)
            score.LoadScoreRatio();
        // Clearing comes before the high score is written, so it can't wipe it. A stage without
        // clear data keeps what ClearScore leaves.
        score.ClearScore();
        if (User.GetStageClearData(stage) is { } reached)
            score.HishScore = reached.HighScore;
    }

    /// <summary>The first state.</summary>
    public IEnumerator PlayBeginning()
    {
        battle.poisonTable.CreateTable();
        battle.Expected.Expect(battle.nowStageID);
        // There is no builder when the models were made elsewhere, for example in tests.
        if (battle.bchara.Alive() is { } builder)
        {
            // A missing friend, or one at level 0, gets no model here; PlaceParty then closes the
            // gap in the line.
            if (Run.BattleData.friendInfo is { charaLevel: > 0 } friend)
                builder.CreateFriendAvatar(friend, 0);
            yield return battle.StartRoutine(builder.CreatePetAvatar());
        }

        // Has to come before the units are loaded: it fills the dress bonuses that they are given
        // when they line up.
        ResetBattle();
        yield return battle.StartRoutine(battle.Stages.Load(battle.nowStageID));
        // Needs the stage loaded just above. If it can't be put back, the coroutine ends here: no
        // units are loaded and no further state is asked for.
        if (battle.TakenUp.IsLoading && !battle.TakenUp.PutStageBack())
            yield break;

        yield return LoadUnits();
        // Some get up once more for each gift.
        battle.PartyEffects.CountCopies();
        yield return InitializeUnits();
        // Only a table value of exactly 1 turns the clear time on.
        battle.drawStageClearTimeFlag = Tables.GetIntFromLabel("stagedatas", battle.nowStageID, "stage_clear_time") == 1;
        Run.SelectStageClearTime = 0;
        PrepareWindows();
        battle.Music.Play(battle.nowWaveIndex);
        yield return battle.StartRoutine(battle.Stages.Warm());
        // A stage without waves skips this step and goes on.
        if (field.Waves.Alive() is { } stage)
            yield return battle.StartRoutine(stage.StartInitStage(battle.nowWaveIndex));
        ShowEnemyArea();
        Garbage.MakeRoom();
        yield return null;

        // A battle taken up again gets no Enter, effects or hit points from this method; PutBack
        // is waited for instead.
        if (battle.TakenUp.IsLoading)
        {
            yield return battle.StartRoutine(battle.TakenUp.PutBack());
        }
        else
        {
            // Looks at the units in the field, so it can't move ahead of LoadUnits. GiveHitPoints
            // multiplies what it collects: two HP effects of 1.2 and 1.5 give 1.8, and an empty
            // list gives 1.
            battle.PartyEffects.Collect();
            battle.PartyEffects.GiveHitPoints();
            battle.changeBattleState(BattleState.Enter);
            // Started without waiting, so the steps below run while the screen is still covered.
            battle.StartRoutine(UncoverWhenDrawn());
        }

        // After the change on purpose: the state's first step sees the units without these buffs.
        battle.setCostNavigatingTickets();
        battle.StageBonuses.Collect();
        battle.StageBonuses.ApplyDresses();
        battle.StageBonuses.ShortenRest();
        battle.battleMenuGUI_H.Alive()?.BunnerInit();
        battle.battleMenuGUI_V.Alive()?.BunnerInit();
        battle.battleSystemGUI.Alive()?.EnemyPopErrorLabel.Alive()?.Object.SetActive(false);
        if (App.IsDebugBuild)
            StartCheck.ReportMissingEnemies(field.Waves);
    }

    /// <summary>
    /// Area and number come from the stage ID by dividing by 100: 1203 gives area 12 and stage 3.
    /// </summary>
    void ResetBattle()
    {
        Input.MultiTouch = true;
        (battle.nowAreaNo, battle.nowStageNo) = (battle.nowStageID / 100, battle.nowStageID % 100);
        Run.SelectBattleResult = QorDynamicStatusManager.BattleResult.None;
        battle.PauseMenu.FreeButton();
        battle.Tricks.Begin(battle.TakenUp.IsLoading);
        // Without option settings the comparison with true yields false, so the camera isn't out.
        battle.isCameraOut = QorOptionSettings.Instance?.GetOptionCameraOut() == true;
        // The snapshot has the values of a battle that is taken up again.
        if (!battle.TakenUp.IsLoading)
        {
            ResetCounters();
            ResetRecord();
        }
        // Runs for a stored battle too. It follows ResetRecord, so that resetting the record can't
        // take the bonuses away again.
        battle.DressBonuses.Fill(Run.BattleData);
        PrepareView();
    }

    /// <summary>Loads the units one after the other: the princess comes before the party that waits behind her, enemies last.</summary>
    IEnumerator LoadUnits()
    {
        battle.battleCameraScr.SetAutoCameraToPlayerArea(0, false);
        if (field.Waves.Alive() is { } waves)
            waves.bgManager.Alive()?.ChangeBGMaterial(field.Stage!.bgMaterialType, battle.nowRankType);
        battle.PlayCameraParticle(true);
        battle.PauseMenu.IsOffered = true;
        yield return battle.StartRoutine(battle.Stages.LoadCommonThings());
        battle.battleMenuGUI_H.Alive()?.Init();
        battle.battleMenuGUI_V.Alive()?.Init();
        // All enemy assets are waited for before anyone is placed; the enemies themselves are
        // loaded further down.
        if (field.Waves.Alive() is { } stage)
            yield return battle.StartRoutine(stage.PreLoadingAllEnemyAssets());
        battle.PartyLine.PlacePrincess();
        yield return battle.StartRoutine(battle.PartyLine.PlaceParty());
        yield return battle.StartRoutine(battle.PrincessOrders.Load());
        battle.battlePrincessSkillGUI.Alive()?.InitPrincessDressSkillData(battle.TakenUp.IsLoading);
        battle.battleNpcSkillGUI.Alive()?.InitBattleNpcSkillDisply(battle.TakenUp.IsLoading);
        battle.battleRouletteGUI.Alive()?.Open();
        yield return battle.StartRoutine(battle.Stages.LoadEnemies(battle.TakenUp.IsLoading));
        yield return battle.StartRoutine(battle.WaitPlayerPrincessNpcFriendCharacter());
        if (battle.expansionUIAssetPaths.Length > 0)
            yield return battle.StartRoutine(battle.Stages.LoadWindows(battle.expansionUIAssetPaths));
    }

    IEnumerator InitializeUnits()
    {
        battle.SetInstallationEquipParam();
        battle.Boxes.LookAtEnemies();
        battle.Boxes.LookAtParty();
        // Each unit finishes its own beginning before the next one starts. Count is read again
        // after each wait, so a party that shrinks meanwhile doesn't lead past its end.
        for (var i = 0; i < field.Party.Count; i++)
        {
            if (field.Party[i].Alive() is QorPlayerBattleController2 unit)
                yield return battle.StartRoutine(unit.NotifyBattleInitialize());
        }
        if (field.Princess.Alive() is { } princess)
            yield return battle.StartRoutine(princess.NotifyBattleInitialize());
        battle.ResetPlayerCharacterSkillSecondForce(true);
    }

    void ResetCounters()
    {
        battle.Tickets.Clear();
        battle.Frontier.Begin();
        battle.Report.Begin();
    }

    /// <summary>
    /// Only for a battle that starts fresh. Missions achieved earlier are carried into the cleared
    /// record, so they count as complete from the start.
    /// </summary>
    void ResetRecord()
    {
        var record = Run.BattleData;
        record.ResetData();
        Run.GetBattleFreeTicket = Run.GetBattleRedTicket = false;
        var ranks = User.GetStageClearData(Run.SelectStageID)?.Mission;
        // Ranks count from 1 and the list from 0, so rank 1 reads entry 0. A rank without an entry
        // yields null and skips the loop.
        if (record.oldCompleteMissions is { } complete && ranks?.ElementAtOrDefault(Run.SelectStageLV - 1) is { } achieved)
        {
            // The shorter of the two lists sets the limit. Achieved values of 1, 0 and 2 mark the
            // first and third mission and leave the second as it was.
            for (var i = 0; i < Math.Min(complete.Length, achieved.Count); i++)
            {
                if (achieved[i] > 0)
                    complete[i] = 1;
            }
        }
        // Follows the loop, so it finds the earlier missions already marked.
        record.InitializeForPerfectClearBonus();
    }

    void PrepareView()
    {
        // Without a scene manager, the windows and the camera keep the rotation they have.
        if (QorSceneManager.Instance is { } scenes)
        {
            battle.setGUIRotation(scenes.ScreenAcpect);
            battle.battleCameraScr.SetScreenRotation(scenes.ScreenAcpect, false);
        }
        battle.battleCameraScr.SetAllLimmit(true);
        QorCameraQuakeManager.Instance?.StopCameraQuake();
        battle.SwitchElsaMariaShader();
    }

    void PrepareWindows()
    {
        if (battle.battleStageGUI.Alive() is { } stageWindow)
        {
            var record = Run.BattleData;
            var wave = record.GetWaveData(battle.nowWaveIndex);
            var hasTiaras = QorBattleManager.CheckTiaraMode(battle.nowWaveIndex);
            // A wave without data shows 0 of 0 hit points.
            stageWindow.Init(wave?.totalHp ?? 0, wave?.nowHp ?? 0, CountCrowns(record, hasTiaras), hasTiaras);
            stageWindow.SetPanelZ(false);
        }
        battle.battleSystemGUI.Alive()?.Init();
        battle.Exit.Offer();
        battle.dispMask(false);
        if (!battle.CheckForceTutorialFinish())
            battle.battlePauseGUI.Alive()?.TutorialsSet();
        battle.ShowGauges();
    }

    /// <summary>
    /// In a coin search the count belongs to the wave: its tiaras in tiara mode, otherwise its
    /// coins. Outside a coin search an extra wave still counts its own coins, while the other waves
    /// share one count for the stage.
    /// </summary>
    int CountCrowns(QorBattleData2 record, bool hasTiaras) => battle.CheckCoinSearch()
        ? hasTiaras ? record.GetStageTiaraPutCount(battle.nowWaveIndex) : record.GetStageCoinPutCount(battle.nowWaveIndex)
        : record.CheckExWave(battle.nowWaveIndex) ? record.GetStageCoinPutCount(battle.nowWaveIndex) : record.GetStageCoinCountNotEx();

    // A stage may have a place of its own to look at when its battle starts; afterwards its enemies count again.
    void ShowEnemyArea()
    {
        if (field.Stage.Alive() is not { } stage)
            return;
        // Kept so that the last line can put it back. The camera call has to stay between the two
        // changes, or the stage's own target would have no effect.
        var area = battle.battleCameraScr.GetEnemyArea();
        if (stage.waveStartCustomCameraTarget.Alive() is { } own)
            battle.battleCameraScr.SetEnemyArea(own);
        battle.battleCameraScr.SetAutoCameraToEnemyArea(0, stage.startCameraSize, false);
        battle.battleCameraScr.SetEnemyArea(area);
    }

    /// <summary>By then the units stand there, and what is drawn for the first time has not held up anything that is seen.</summary>
    IEnumerator UncoverWhenDrawn()
    {
        yield return Wait.Seconds(battle.coveredStageTime);
        // The two frames after this pass behind the cover, before the fade begins.
        Graphics.DrawBehindCover();
        yield return null;
        yield return null;
        Uncover();
    }

    /// <summary>
    /// Needs no instance, so it can be called without a BattleBeginning. A missing fade or popup
    /// manager is skipped.
    /// </summary>
    public static void Uncover()
    {
        QorFadeSingleton.Instance?.FadeIn(UncoverTime);
        QorPopUpManager.Instance?.DrawWaitCircle(false);
    }
}
