/*
 * Plays a skill's preview in an endless loop, on a stage loaded for it. StartSkillPreview stores
 * what is to be shown and changes the battle's state; startPreViewState relies on those values,
 * loads the stage through setupPreViewStage and loadPreViewStage, and lets SkillShow play. During
 * a preview nowStageID and nowStageLv hold the job and the skill's level. A skill with several
 * variants gets a new stage for each showing, except in PREVIEW_TEST; otherwise the same stage is
 * used again. InitSkillPreView is false while a stage is being loaded.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Manager;

// Shows a skill on a stage of its own, again and again, until the screen that wants it ends the battle.
public partial class QorBattleManager
{
    const int PreviewLayer = (int)Layer.SkillPreView;

    /// <summary>Shorter times of the princess's put point mean: not at all.</summary>
    const float ShortestPreviewTime = 0.01f;

    /// <summary>Indexed by job id: the job whose preview is shown instead.</summary>
    public int[] skillPreViewJobChangeTable = [];

    /// <summary>Number of the skill's variants.</summary>
    internal int preViewLoopCount = 1;

    /// <summary>The variant shown, from 0.</summary>
    internal int preViewStartSkillNo;

    /// <summary>The preview can be used.</summary>
    internal bool InitSkillPreView = true;

    bool npcPreView;

    /// <summary>The circle turns while the preview loads.</summary>
    bool preViewLoadingCircle;

    /// <summary>Ends the name of the preview's stage.</summary>
    string preViewSuffix = "";

    /// <summary>The part of the screen that a preview fills.</summary>
    Collider? screenBoxCollider;

    public delegate void UpdateSkillPreviewLabelEventHandler(int jobId, int equipItemId, int previewLoopIndex, int skillLv);

    /// <summary>
    /// Begins with an empty handler, so it can be raised without a null check.
    /// </summary>
    public event UpdateSkillPreviewLabelEventHandler UpdateSkillPreviewLabelCallback = (_, _, _, _) => { };

    public int preViewEquipItemID { get; set; }

    public int GetpreViewEquipItemID() => preViewEquipItemID;

    public bool IsSkillPreView() => battleMode == BattleMode.Preview;

    public void StartSkillPreview(int job, int lv, bool npc, int equipItemID, Collider? screenBox, SkillPreviewType skillPreviewType, int skillNo = 0)
    {
        battleMode = BattleMode.Preview;
        BattleRules.Attributes.Initialize();
        poisonTable.CreateTable();
        // Outside the table ElementAtOrDefault gives 0, and 0 keeps the job. With the table [0, 0,
        // 7], job 2 becomes 7, while jobs 1 and 5 stay. Everything below uses the new job.
        if (skillPreViewJobChangeTable.ElementAtOrDefault(job) is > 0 and var other)
            job = other;
        PartyEffects.CountCopies([job]);
        preViewStartSkillNo = skillNo;
        preViewSuffix = User.GetPreviewSuffix(job, equipItemID);
        // The count leaves out the basic variant: 2 means three variants, numbered 0 to 2.
        preViewLoopCount = 1 + QorGenericFunction.Instance.GetSkillPreviewLoopCount(job, equipItemID);
        (nowStageID, nowStageLv, BattleRules.Rank) = (job, lv, BattleRankType.Normal);
        npcPreView = npc;
        screenBoxCollider = screenBox;
        PauseMenu.FreeButton();
        preViewEquipItemID = equipItemID;
        BattleRecord.skillPreviewType = skillPreviewType;
        StartCameras();
        SetFrames(isBattle: true);
        Tutorial.endTutorial();
        // Comes last, so that all the preview's routine reads is stored before the state changes.
        changeBattleState(BattleState.PreView);
    }

    IEnumerator startPreViewState()
    {
        InitSkillPreView = false;
        // Stays off until setupPreViewStage has put up the stage and turns it on again.
        battleCameraScr.GetCamera().Enabled = false;
        QorCameraQuakeManager.Instance?.StopCameraQuake();
        // Made once, before the loop. Its Job, Level and Suffix are written back to the battle
        // before each load, so every round shows the same skill.
        var show = new SkillShow(this);
        UpdateSkillPreviewLabel();
        ShowThatItLoads();
        yield return StartRoutine(startPreloadAssetBundles());

        // Has no end of its own; it runs until the routine is stopped. The first round always
        // loads, and only that one has no earlier preview to destroy.
        for (bool isFirst = true, reload = true; ; isFirst = false)
        {
            if (reload)
            {
                InitSkillPreView = false;
                (nowStageID, nowStageLv, preViewSuffix) = (show.Job, show.Level, show.Suffix);
                yield return StartRoutine(setupPreViewStage(!isFirst));
                show.Begin();
                InitSkillPreView = true;
            }
            yield return StartRoutine(show.Play());

            // With a single variant, or in PREVIEW_TEST, the stage stays and show.Reset prepares
            // it for the next round.
            reload = preViewLoopCount > 1 && BattleRecord.skillPreviewType != SkillPreviewType.PREVIEW_TEST;
            // With three variants the number goes 0, 1, 2 and back to 0. It moves on before the
            // label is told and the next path is built, as both read it.
            if (reload)
                preViewStartSkillNo = (preViewStartSkillNo + 1) % preViewLoopCount;
            UpdateSkillPreviewLabel();
            if (!reload)
                show.Reset();
        }
    }

    /// <summary>
    /// Called for the common bundles and again for each stage; setupPreViewStage takes the circle
    /// away once the stage has its resources.
    /// </summary>
    void ShowThatItLoads()
    {
        preViewLoadingCircle = true;
        if (screenBoxCollider.Alive() is { } picture)
            QorPopUpManager.Instance?.DrawWaitCircleOn(picture.Transform);
        else
            QorPopUpManager.Instance?.DrawWaitCircle(true);
    }

    IEnumerator setupPreViewStage(bool isDestroyBattle)
    {
        ShowThatItLoads();
        NoteBeginning(0);
        Run.SelectBattleResult = QorDynamicStatusManager.BattleResult.None;
        BattleRecord.Init(false);

        yield return StartRoutine(loadPreViewStage(nowStageID, preViewSuffix, nowStageLv, PreviewLayer, isDestroyBattle));
        QorSceneManager.Instance?.SetSkillPreViewUICamera(true);
        yield return null;

        battleCameraScr.GetCamera().Enabled = true;
        // loadPreViewStage can end without putting up a stage. The steps here still run then, so
        // the circle doesn't turn forever.
        if (nowStageScr.Alive() is { } stage)
            yield return StartRoutine(stage.LoadingStageResourceSkillPreView(nowStageID, nowStageLv, npcPreView, preViewEquipItemID));
        QorPopUpManager.Instance?.DrawWaitCircle(preViewLoadingCircle = false);
        foreach (var unit in enemyUnits)
            unit.Alive()?.SetDisplay(true, false);
    }

    IEnumerator loadPreViewStage(int job, string suffix, int skilllv, int stageLayer, bool isDestroyBattle)
    {
        // Job 12 with suffix "_a" and level 3 gives "P_PreViewStage:PreView12_a-3"; variant 2 adds
        // "-2", while variant 0 adds nothing.
        var path = $"P_PreViewStage:PreView{job}{suffix}-{skilllv}{(preViewStartSkillNo > 0 ? $"-{preViewStartSkillNo}" : "")}";
        PrepareField();
        yield return StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundleObject(mySceneObject, path, false));
        if (QorPatchManager.Instance.GetAssetBundleObject(mySceneObject, path) is not SceneObject template)
        {
            Log.Error("Stage not found!!->" + path);
            yield break;
        }

        // The old battle is destroyed only once the new template has been found. Job, level and
        // suffix are then set again from the parameters, since setupPreViewStage still reads the
        // fields after this routine.
        if (isDestroyBattle)
        {
            // This routine goes on, on the new stage.
            DestroyBattle(false);
            (nowStageID, nowStageLv, preViewSuffix) = (job, skilllv, suffix);
            PrepareField();
        }
        var stage = Instantiate(template, Transform)!;
        Field.PutUp(stage);
        Field.GoToWave(0);
        // Layer 0 leaves the template's layers alone. Otherwise each object with a MeshRenderer is
        // moved, inactive ones too, so that parts shown later are already on the right layer.
        if (stageLayer != 0)
        {
            foreach (var mesh in stage.GetAllBelow<MeshRenderer>(inactive: true))
                mesh.Object.Layer = stageLayer;
        }
        ShowStageCameras(isQuick: true, screenBoxCollider);
        activeWave(nowWaveIndex);
        SetCameraControl(false);
        battleCameraScr.UpdateNow();
    }

    /// <summary>
    /// Passes nowStageID as the job, after any replacement from skillPreViewJobChangeTable.
    /// </summary>
    void UpdateSkillPreviewLabel() => UpdateSkillPreviewLabelCallback(nowStageID, preViewEquipItemID, preViewStartSkillNo, nowStageLv);
}
