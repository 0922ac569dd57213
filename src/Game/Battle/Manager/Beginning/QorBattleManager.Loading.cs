/*
 * Brings a battle's stage, units and windows into memory and sets them up in the scene.
 * ExpectStage and ExpectUnits ask for bundles early under mySceneObject, and the loading routines
 * later wait for what they need under the same owner. loadBattleStage has to come first: it puts
 * up the stage and calls activeWave, and the princess, the party and the enemies take their places
 * from nowStageScr. The warm-up comes last, when the units are there but the screen is still
 * covered. Without a live stage most steps leave out their work instead of failing.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Loads the stage and the assets of its units, one after the other.
public partial class QorBattleManager
{
    internal const string stageACoinAssetPath = "P_Common:StageCoinA";
    internal const string stageBCoinAssetPath = "P_Common:StageCoinB";
    internal const string stageTiaraAssetPath = "P_Common:StageTiara";

    /// <summary>
    /// The word "none" is also a possible cell of the table: GetStagePath then takes the ordinary
    /// path, just as when no enemy matches.
    /// </summary>
    const string StageTable = "stagedatas", RandomStages = "random_stage_datas", NoRandomStage = "none";

    /// <summary>Default pet for players without one; the real one is known to its model.</summary>
    const int PetId = 2500000;

    const float PrincessX = 2.5f;
    internal const float PartyHeight = 0.7f;

    const int WarmupCopies = 10;

    /// <summary>Windows that are loaded with the battle.</summary>
    public string[] expansionUIAssetPaths = [];

    internal bool loadingWarningDialogClose;

    /// <summary>Bytes downloaded for a battle, for test scenes.</summary>
    bool CheckBattlePatchDownloadSize;
    int BattlePatchDownloadSizeValue;

    /// <summary>Adds bundles that are not in the list yet.</summary>
    public void AddPreLoadAssetBundle(List<string>? assetBundles)
    {
        // Keeps the order of the names and builds a new collection: a, b with b, "", c, c added
        // becomes a, b, c. A startPreloadAssetBundles that is already running goes on with the old
        // one and does not wait for c.
        if (assetBundles is { Count: > 0 })
            preloadAssetBundles =
            [
                .. preloadAssetBundles, .. assetBundles.Where(name => !string.IsNullOrEmpty(name)).Distinct().Except(preloadAssetBundles),
            ];
    }

    /// <summary>The stage and what every battle needs come while the screen is still being covered.</summary>
    internal void ExpectStage(int stage) => Expect(NeededIn(stage));

    /// <summary>The player is still choosing who comes along, and may go back.</summary>
    internal void ExpectChosenStage(int stage)
    {
        // Lets go of what an earlier choice has loaded, so that bundles do not pile up while the
        // player tries one stage after another.
        ForgetExpected();
        QorPatchManager.Instance.ReadAhead(Object, NeededIn(stage));
    }

    string[] NeededIn(int stage)
    {
        // An unknown stage gives no path here. GetStagePath would still build one from the empty
        // name, "P_Area00:WaveStage".
        string[] place = Tables.ContainsId(StageTable, stage) ? [GetStagePath(stage)] : [];
        return [.. place, .. preloadAssetBundles, .. expansionUIAssetPaths];
    }

    /// <summary>
    /// Begins to load the units as soon as the plan is there: a story may be read before the battle, and meanwhile all of them arrive.
    /// </summary>
    internal void ExpectUnits()
    {
        Objects.AreBegunAhead = true;
        // Needs the plan in the record; without waves only the pets are left. An id of 0 is an
        // empty place, and ids that the enemy table lacks are dropped before their names are
        // looked up.
        var foes = (BattleRecord.waveDatas ?? []).SelectMany(wave => wave.enemyPops).Select(pop => pop.enemyID).Where(id => id != 0).Distinct();
        var figures = PutPoint.Enemies is { } table ? foes.Where(table.ContainsId).Select(id => table.GetStringFromId(id, "enemy_name") ?? "") : [];
        var pets = ((int[])[User.GetSupporterItemId(), Run.SelectFrinedSupporter]).Where(pet => pet > 0).Select(QorAvatarManager.PetPath);
        Expect([.. figures, .. pets]);
    }

    /// <summary>The battle does not begin after all.</summary>
    internal void ForgetExpected() => QorPatchManager.Instance.ReleaseAssetBundleObject(mySceneObject);

    // Held by the manager until the battle is taken down.
    void Expect(string[] paths)
    {
        // Only asks for the bundles and waits for none; that is left to the routines that use
        // them.
        foreach (var path in paths)
            QorPatchManager.Instance.LoadAssetBundleObject(mySceneObject, path, false);
    }

    IEnumerator loadBattleStage(int stageID)
    {
        // This exit and the one for a missing prefab only log and end the routine, with no stage
        // put up. The steps that follow therefore ask whether nowStageScr is alive.
        if (!Tables.ContainsId(StageTable, stageID))
        {
            Log.Warn($"ステージプレハブ名がテーブルから見つかりません！ area:{stageID / 100} stage:{stageID % 100}");
            yield break;
        }
        var path = GetStagePath(stageID);
        PrepareField();
        yield return StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundleObject(mySceneObject, path, false));
        if (QorPatchManager.Instance.GetAssetBundleObject(mySceneObject, path) is not SceneObject template)
        {
            Log.Error("Stage not found!!->" + path);
            yield break;
        }

        // Has to come before nowWaveScr is read, which from here on is taken to be there.
        Field.PutUp(Instantiate(template, Transform)!);
        var waves = nowWaveScr!;
        var battle = BattleRecord;
        QorLayerCollisionMatrixManager.Instance.ChangeLayerCollisionMatrixDatasForStage(waves.battleStageType);
        battle.battleStageType = waves.battleStageType;
        // Resets the camera, so it goes before activeWave, which gives the camera the sizes of the
        // wave's own stage.
        ShowStageCameras(isQuick: false, screenBox: null);
        waves.SetBattleRank(nowRankType);
        activeWave(nowWaveIndex);
        // The first wave has none before it, and SkipEarlierWaves works on the index less one.
        if (nowWaveIndex > 0)
            SkipEarlierWaves(waves);
        battleShotLineManagerGUI.Alive()?.ShowWindow(true);
        (battle.resultBgmName, battle.resultBgmVolume) = (waves.ResultBgmName, waves.ResultBgmVolume);
        SetCameraControl(false);
        yield return Wait.FrameEnd;
    }

    /// <summary>Stages of a group share a bundle, others are in the bundle of their area.</summary>
    internal string GetStagePath(int stageID)
    {
        // "WaveStage3-5" becomes "3-5", with area 3 and group 5, and so "P_Area03:WaveStage3-5". A
        // part that is no number counts as 0, so a group such as "70b" leads to the bundle of the
        // area.
        var name = (Tables.GetStringFromLabel(StageTable, stageID, "stage_prefab1") ?? "").Replace("Stage", "").Replace("Wave", "");
        var parts = name.Split('-');
        _ = int.TryParse(parts[0], out var area);
        var groupName = parts.ElementAtOrDefault(1) ?? "";
        _ = int.TryParse(groupName, out var group);

        // The choice depends on the enemies in the plan. While the record has no waves nothing
        // matches, and the ordinary path is returned.
        var random = Tables.ContainsId(RandomStages, stageID) ? GetRandomStagePrefabName(stageID) : NoRandomStage;
        if (random != NoRandomStage)
            return $"P_Area{area:D2}:WaveStage{random}";
        // The limits of the stage's number apply only to groups 20 to 69. "12-25" is in
        // "P_AreaGroup25" for stage 1225 but in "P_Area12" for stage 12025, while "12-70" is in
        // "P_AreaGroup70" for both.
        var isOfGroup = group > 69 || group >= 20 && stageID is >= 100 and <= 9999;
        return isOfGroup ? $"P_AreaGroup{groupName}:WaveStage{name}" : $"P_Area{area:D2}:WaveStage{name}";
    }

    /// <summary>The stage that goes with an enemy of the plan.</summary>
    string GetRandomStagePrefabName(int stageId)
    {
        if (Tables.GetTableData(RandomStages) is not { } stages)
            return NoRandomStage;
        var enemies = (BattleRecord.waveDatas ?? []).SelectMany(wave => wave.enemyPops).Select(pop => pop.enemyID).ToHashSet();
        // Empty places of the plan are no match for empty cells.
        enemies.Remove(0);
        for (var i = 1; i <= 10; i++)
        {
            // The lowest column that matches wins, and its number picks the stage: a hit in
            // enemy_id3 returns wave_stage_id3, even if enemy_id7 would match as well.
            if (stages.ContainsKey($"enemy_id{i}") && enemies.Contains(stages.GetIntFromId(stageId, $"enemy_id{i}"))
                && stages.ContainsKey($"wave_stage_id{i}"))
                return stages.GetStringFromId(stageId, $"wave_stage_id{i}") ?? NoRandomStage;
        }
        return NoRandomStage;
    }

    internal void PrepareField()
    {
        ShowArrow(false);
        // A node that is still alive is kept, so this can be called again without losing what
        // hangs below it.
        if (battleObjectsNode.Alive() == null)
            Field.Node = Object.Child("BattleObjects").Transform;
    }

    /// <summary>Shows a wave without the way to it.</summary>
    internal void activeWave(int waveIndex)
    {
        Field.GoToWave(waveIndex);
        if (nowStageScr.Alive() is not { } stage)
            return;
        // A preview is drawn over its screen, a battle over the sky that the stage has drawn.
        var isPreview = IsSkillPreView();
        battleCameraScr.SetupStageParam(isPreview, stage.cameraMinSize, stage.cameraMaxSize, stage.startCameraSize, isPreview ? 2 : -10,
            isPreview ? ClearMode.Depth : ClearMode.Nothing);
        // Read after SetupStageParam, so that the 2D camera stays one step above the battle camera
        // in its present setting.
        battle2DCamera.Alive()?.Depth = battleCameraScr.GetCamera().Depth + 1;
        Field.Shooter = null;
        UpdateArrowPosition();
        battleShotLineManagerGUI.Alive()?.DelAllShotLine();
        nowWaveScr.Alive()?.ActiveWave(waveIndex);
    }

    internal void ShowStageCameras(bool isQuick, Collider? screenBox)
    {
        ShowCameras(true);
        battleCameraScr.isQuickAdjust = isQuick;
        ResetBattleCamera(true);
        // Any collider that is not a box arrives as null, just like the null that a battle passes.
        battleCameraScr.SetViewportBoxCollider(screenBox as BoxCollider);
        battle2DCamera.Alive()?.Rect = battleCameraScr.GetCamera().Rect;
    }

    // A battle that is taken up again begins behind its first waves.
    void SkipEarlierWaves(QorWaveStage waves)
    {
        // Needs an index of at least 1. The comparison with false also rules out a missing stage,
        // so the stage before is shown only when the present one has answered no.
        if (IsExWaveBattle() && nowStageScr.Alive()?.CheckExWaveDispShip() == false)
            waves.GetStageScr(nowWaveIndex - 1).DispShip(true);
        if (!firstWaveEndFlag)
            waves.SkipAnimationForNextWave(nowWaveIndex - 1);
    }

    internal IEnumerator startPreloadAssetBundles()
    {
        // Waits for one bundle at a time; those that ExpectStage has asked for may have arrived by
        // now.
        foreach (var path in preloadAssetBundles)
        {
            if (!string.IsNullOrEmpty(path))
                yield return StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundleObject(mySceneObject, path, false));
        }
    }

    IEnumerator loadBattleExpansionUI(List<string> patchList)
    {
        foreach (var path in patchList)
            yield return StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundleObject(battleScene.Alive()?.Object ?? mySceneObject, path, false));
        yield return null;
    }

    internal void loadBattleStagePrincessResource()
    {
        if (nowStageScr.Alive()?.PrincessAreaObject.Alive()?.Transform is not { } place)
            return;
        // Only X differs from the area's place, and only for the avatar: with an area at X 0 she
        // is created at 2.5, while her base position below stays at 0.
        setAvatar("princess", place.Position with { X = PrincessX }, UnitType.Princess, false);
        if (princessUnit.Alive() is not { } princess)
            return;
        princess.SetBaseComaPosition(place);
        princess.SetBasePosition(place.Position);
        if (nowStageScr!.playerComaAreaObject.Alive()?.Transform is { } party)
        {
            princess.SetPlayerComaTransform(party);
            princess.SetPlayerPosition(party.Position);
        }
    }

    internal IEnumerator loadBattleStagePlayerResource()
    {
        var place = nowStageScr.Alive()?.PrincessAreaObject.Alive()?.Transform.Position ?? default;
        // The units stand in a row towards smaller Z. With the area at Y 1 and Z 10, a start of 2
        // and an interval of 1.5, the hero gets (0, 1.7, 8), the friend Z 6.5 and the first member
        // Z 5. A friend or member that could not be created uses up no place, so the row has no
        // gaps.
        var slot = new Vector3(0, place.Y + PartyHeight, place.Z - playerComaStartZ);
        setAvatar("player", slot, UnitType.Player, true, PetId, "player_pet");
        slot.Z -= playerComaIntervalZ;
        yield return null;
        if (setAvatar("friend", slot, UnitType.Player, true, PetId, "friend_pet") != null)
            slot.Z -= playerComaIntervalZ;
        yield return null;
        // Takes the party as the stage adjusts it, the same that UpdateDeckEffectDatas counts. The
        // pauses spread the creation over several frames.
        foreach (var job in AdjustFixedDeckStageNpcJobIds(User.CharaInfo?.partyNpcIds) ?? [])
        {
            if (job < 1)
                continue;
            if (setAvatar("npc_" + job, slot, UnitType.Player, true) != null)
                slot.Z -= playerComaIntervalZ;
            yield return null;
        }

        // Waits until the whole party has been created. The bonuses are worked out first, because
        // the loop below hands them to each unit.
        Run.LeaderSkill.UpdateLeaderSkillData();
        Run.subjugationData.SetBattleFriendBonus();
        Run.subjugationData.UpdateBattleFriendBonus();
        foreach (var unit in playerUnits)
        {
            unit.Alive()?.SetLeaderSkillBuff();
            unit.Alive()?.SetFriendBonusBuff();
        }
    }

    internal IEnumerator loadBattleStageEnemyResource(bool recoveryFlag, int stageRank)
    {
        if (nowStageScr.Alive() is { } stage)
            yield return StartRoutine(stage.LoadingStageResource(recoveryFlag, stageRank));
    }

    /// <summary>Creates the assets of the first hits while the loading screen still covers the battle: the first instance of each is slow.</summary>
    IEnumerator startBattleWarmup()
    {
        for (var type = 0; type < dropItemPrefabs.Length; type++)
        {
            if (Drops.TemplateOf((DropItemType)type) is not { } template)
                continue;
            // This copy lives for a moment on the warm-up layer and is then destroyed; the pool
            // makes its own copies for the battle. Item types without a template are passed over.
            var copy = Instantiate(template)!;
            setWarmupLayer(copy);
            Destroy(copy, 0.05f);
            QorObjectPoolManager.Instance?.PrePooled(template, WarmupCopies, true);
        }
        yield return null;

        if (battleDamageManagerGUI.Alive() is { } numbers)
        {
            var place = mainBattleCamera.Alive()?.Transform.Position ?? default;
            foreach (var type in (ReadOnlySpan<QorBattleDamageGUI.DamageType>)
                [QorBattleDamageGUI.DamageType.EnemyDamage, QorBattleDamageGUI.DamageType.PlayerDamage, QorBattleDamageGUI.DamageType.Coin])
            {
                // The number holds each of the ten digits once, so one call for each type shows
                // them all.
                numbers.AddDamage(null, type, 1234567890, 0, place, null, QorBattleDamageGUI.AnimeType.None, false);
            }
        }
        yield return null;

        battleDamageManagerGUI.Alive()?.PrePoolTemplates();
        if (arrowObject.Alive() != null)
        {
            // The arrow has to stay on for a frame, or it would be hidden again before it was ever
            // drawn.
            ShowArrow(true);
            yield return null;
            ShowArrow(false);
        }
        yield return null;
        // LoadUnits has opened the roulette, which stays open through the loading and the warm-up
        // until here.
        battleRouletteGUI.Alive()?.Close();
        yield return Wait.Seconds(warmupEndTime);
    }

    void setWarmupLayer(SceneObject obj) => obj.SetLayerTree((int)Layer.SkillWarmUp);

    public void SetCheckBattlePatchDownloadSize() => (BattlePatchDownloadSizeValue, CheckBattlePatchDownloadSize) = (0, true);
}
