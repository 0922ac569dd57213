/*
 * Loads the asset bundle of a stage, puts the stage into the shared field and shows the wave at
 * which the battle begins. Load finds the bundle with PathOf, instantiates the stage, then sets up
 * collisions, cameras and rank before ShowWave makes the wave active. LoadEnemies works on the
 * field's current stage, so it belongs after Load. LoadCommonThings, LoadWindows and Warm fetch or
 * create other assets ahead of their use. The loading methods are routines that wait for one
 * bundle after another.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>Puts up the stage of a battle, and what all battles need besides.</summary>
internal sealed class StageLoader(QorBattleManager battle)
{
    const string StageTable = "stagedatas", RandomStages = "random_stage_datas", NoRandomStage = "none";

    const int WarmupCopies = 10;

    readonly BattleField field = battle.Field;

    public static bool Exists(int stage) => Tables.ContainsId(StageTable, stage);

    /// <summary>Stages of a group share a bundle, others are in the bundle of their area.</summary>
    public static string PathOf(int stage)
    {
        // The name WaveStage12-70 is cut to 12-70, which gives area 12 and group 70. Text that
        // isn't a number parses to 0, so a name without a dash has group 0, and a missing name has
        // area 0 as well.
        var name = (Tables.GetStringFromLabel(StageTable, stage, "stage_prefab1") ?? "").Replace("Stage", "").Replace("Wave", "");
        var parts = name.Split('-');
        _ = int.TryParse(parts[0], out var area);
        var groupName = parts.ElementAtOrDefault(1) ?? "";
        _ = int.TryParse(groupName, out var group);

        var random = Tables.ContainsId(RandomStages, stage) ? RandomStageOf(stage) : NoRandomStage;
        if (random != NoRandomStage)
            return $"P_Area{area:D2}:WaveStage{random}";
        // A group above 69 counts for any stage, one from 20 to 69 only for stage ids from 100 to
        // 9999. So 12-70 gives P_AreaGroup70:WaveStage12-70, while 3-5 gives
        // P_Area03:WaveStage3-5.
        var isOfGroup = group > 69 || group >= 20 && stage is >= 100 and <= 9999;
        return isOfGroup ? $"P_AreaGroup{groupName}:WaveStage{name}" : $"P_Area{area:D2}:WaveStage{name}";
    }

    /// <summary>The stage that goes with an enemy of the plan.</summary>
    static string RandomStageOf(int stage)
    {
        if (Tables.GetTableData(RandomStages) is not { } stages)
            return NoRandomStage;
        var enemies = (Run.BattleData.waveDatas ?? []).SelectMany(wave => wave.enemyPops).Select(pop => pop.enemyID).ToHashSet();
        // Empty places of the plan are no match for empty cells.
        enemies.Remove(0);
        // The lowest numbered column whose enemy is in the plan wins, and the wave_stage_id of the
        // same number is the answer; later matches aren't looked at.
        for (var i = 1; i <= 10; i++)
        {
            if (stages.ContainsKey($"enemy_id{i}") && enemies.Contains(stages.GetIntFromId(stage, $"enemy_id{i}"))
                && stages.ContainsKey($"wave_stage_id{i}"))
                return stages.GetStringFromId(stage, $"wave_stage_id{i}") ?? NoRandomStage;
        }
        return NoRandomStage;
    }

    public IEnumerator Load(int stage)
    {
        if (!Exists(stage))
        {
            // An id such as 1203 is logged as area 12, stage 3.
            Log.Warn($"ステージプレハブ名がテーブルから見つかりません！ area:{stage / 100} stage:{stage % 100}");
            yield break;
        }
        var path = PathOf(stage);
        PrepareField();
        yield return battle.StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundleObject(battle.Object, path, false));
        // Failure ends the routine just as success does, so a caller can tell only from the log or
        // from the field, which was given no new stage.
        if (QorPatchManager.Instance.GetAssetBundleObject(battle.Object, path) is not SceneObject template)
        {
            Log.Error("Stage not found!!->" + path);
            yield break;
        }

        // PutUp has to come before the next line, which reads the field's Waves and relies on
        // their being there.
        field.PutUp(Objects.Instantiate(template, battle.Transform)!);
        var (waves, record) = (field.Waves!, Run.BattleData);
        QorLayerCollisionMatrixManager.Instance.ChangeLayerCollisionMatrixDatasForStage(waves.battleStageType);
        record.battleStageType = waves.battleStageType;
        ShowCameras(isQuick: false, screenBox: null);
        waves.SetBattleRank(battle.nowRankType);
        ShowWave(battle.nowWaveIndex);
        if (battle.nowWaveIndex > 0)
            SkipEarlierWaves(waves);
        battle.battleShotLineManagerGUI.Alive()?.ShowWindow(true);
        (record.resultBgmName, record.resultBgmVolume) = (waves.ResultBgmName, waves.ResultBgmVolume);
        battle.SetCameraControl(false);
        yield return Wait.FrameEnd;
    }

    public void PrepareField()
    {
        battle.ShowArrow(false);
        // The node is looked up once and kept while it lives, so calling this again, as Load does,
        // doesn't replace it.
        if (field.Node.Alive() == null)
            field.Node = battle.Object.Child("BattleObjects").Transform;
    }

    /// <summary>Shows a wave without the way to it.</summary>
    public void ShowWave(int wave)
    {
        field.GoToWave(wave);
        if (field.Stage.Alive() is not { } stage)
            return;
        // A preview is drawn over its screen, a battle over the sky that the stage has drawn.
        var isPreview = battle.IsSkillPreView();
        battle.battleCameraScr.SetupStageParam(isPreview, stage.cameraMinSize, stage.cameraMaxSize, stage.startCameraSize, isPreview ? 2 : -10,
            isPreview ? ClearMode.Depth : ClearMode.Nothing);
        field.Shooter = null;
        battle.UpdateArrowPosition();
        battle.battleShotLineManagerGUI.Alive()?.DelAllShotLine();
        field.Waves.Alive()?.ActiveWave(wave);
    }

    public void ShowCameras(bool isQuick, Collider? screenBox)
    {
        battle.ShowCameras(true);
        battle.battleCameraScr.isQuickAdjust = isQuick;
        battle.ResetBattleCamera(true);
        // A collider that isn't a box becomes null here, the same as when none is given.
        battle.battleCameraScr.SetViewportBoxCollider(screenBox as BoxCollider);
    }

    // A battle that is taken up again begins behind its first waves.
    void SkipEarlierWaves(QorWaveStage waves)
    {
        // Both steps address the wave before the current one, so nowWaveIndex must be at least 1;
        // Load calls this only then.
        if (battle.IsExWaveBattle() && field.Stage.Alive()?.CheckExWaveDispShip() == false)
            waves.GetStageScr(battle.nowWaveIndex - 1).DispShip(true);
        if (!battle.firstWaveEndFlag)
            waves.SkipAnimationForNextWave(battle.nowWaveIndex - 1);
    }

    public IEnumerator LoadCommonThings()
    {
        foreach (var path in battle.preloadAssetBundles)
        {
            if (!string.IsNullOrEmpty(path))
                yield return battle.StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundleObject(battle.Object, path, false));
        }
    }

    public IEnumerator LoadWindows(string[] paths)
    {
        // Windows are loaded for the battle scene's object if it is alive, otherwise for the
        // manager's, which the common assets use.
        var owner = battle.battleScene.Alive()?.Object ?? battle.Object;
        foreach (var path in paths)
            yield return battle.StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundleObject(owner, path, false));
        yield return null;
    }

    public IEnumerator LoadEnemies(bool isTakenUp)
    {
        if (field.Stage.Alive() is { } stage)
            yield return battle.StartRoutine(stage.LoadingStageResource(isTakenUp, battle.nowStageLv));
    }

    /// <summary>Creates the assets of the first hits while the loading screen still covers the battle: the first instance of each is slow.</summary>
    public IEnumerator Warm()
    {
        // The index into dropItemPrefabs doubles as the DropItemType; types without a template are
        // skipped.
        for (var type = 0; type < battle.dropItemPrefabs.Length; type++)
        {
            if (battle.Drops.TemplateOf((DropItemType)type) is not { } template)
                continue;
            var copy = Objects.Instantiate(template)!;
            copy.SetLayerTree((int)Layer.SkillWarmUp);
            // The delay of 0.05 seconds keeps the copy alive past this loop; destroyed at once, it
            // would not last into the yield below.
            Objects.Destroy(copy, 0.05f);
            QorObjectPoolManager.Instance?.PrePooled(template, WarmupCopies, true);
        }
        yield return null;

        if (battle.battleDamageManagerGUI.Alive() is { } numbers)
        {
            var place = battle.mainBattleCamera.Alive()?.Transform.Position ?? default;
            foreach (var type in (ReadOnlySpan<QorBattleDamageGUI.DamageType>)
                [QorBattleDamageGUI.DamageType.EnemyDamage, QorBattleDamageGUI.DamageType.PlayerDamage, QorBattleDamageGUI.DamageType.Coin])
            {
                // The number 1234567890 holds each digit once, so one call for each type brings up
                // all ten.
                numbers.AddDamage(null, type, 1234567890, 0, place, null, QorBattleDamageGUI.AnimeType.None, false);
            }
        }
        yield return null;

        battle.battleDamageManagerGUI.Alive()?.PrePoolTemplates();
        if (battle.arrowObject.Alive() != null)
        {
            // The arrow is active for one frame and then hidden again, so its first activation is
            // over before play.
            battle.ShowArrow(true);
            yield return null;
            battle.ShowArrow(false);
        }
        yield return null;
        battle.battleRouletteGUI.Alive()?.Close();
        yield return Wait.Seconds(battle.warmupEndTime);
    }
}
