using System.Collections;

namespace Vantoria.Game.Battle.Manager;

/// <summary>Shows a skill on a stage of its own, again and again, until the screen that wants it ends the battle.</summary>
[Passing]
internal sealed class PreviewBattle(QorBattleManager battle)
{
    const int StageLayer = (int)Layer.SkillPreView;

    readonly BattleField field = battle.Field;

    int job, level;

    /// <summary>The skill of somebody who comes along, not of the player.</summary>
    bool isMember;

    /// <summary>Ends the name of the stage.</summary>
    string suffix = "";

    /// <summary>The part of the screen that the preview fills.</summary>
    Collider? picture;

    /// <summary>The circle turns.</summary>
    bool isLoading;

    /// <summary>Number of the skill's variants, which are shown in turn.</summary>
    internal int variants = 1;

    public event QorBattleManager.UpdateSkillPreviewLabelEventHandler Changed = (_, _, _, _) => { };

    /// <summary>The variant shown, from 0.</summary>
    public int Variant { get; private set; }

    /// <summary>The shown weapon, or 0.</summary>
    public int Weapon { get; set; }

    /// <summary>False while a stage is loaded: a battle stopped then leaves objects behind.</summary>
    public bool IsReady { get; private set; } = true;

    public void Begin(int job, int level, bool isMember, int weapon, Collider? picture, SkillPreviewType type, int variant)
    {
        battle.battleMode = QorBattleManager.BattleMode.Preview;
        battle.BattleRules.Attributes.Initialize();
        battle.poisonTable.CreateTable();
        if (battle.skillPreViewJobChangeTable.ElementAtOrDefault(job) is > 0 and var other)
            job = other;
        battle.PartyEffects.CountCopies([job]);
        (this.job, this.level, this.isMember, this.picture, Weapon, Variant) = (job, level, isMember, picture, weapon, variant);
        suffix = User.GetPreviewSuffix(job, weapon);
        variants = 1 + QorGenericFunction.Instance.GetSkillPreviewLoopCount(job, weapon);
        battle.BattleRules.Rank = BattleRankType.Normal;
        TellBattle();
        battle.PauseMenu.FreeButton();
        Run.BattleData.skillPreviewType = type;
        battle.StartCameras();
        QorBattleManager.SetFrames(isBattle: true);
        battle.Tutorial.endTutorial();
        battle.changeBattleState(QorBattleManager.BattleState.PreView);
    }

    /// <summary>Units and screens ask the battle whose skill it is.</summary>
    void TellBattle() => (battle.nowStageID, battle.nowStageLv) = (job, level);

    public IEnumerator Play()
    {
        IsReady = false;
        battle.battleCameraScr.GetCamera().Enabled = false;
        QorCameraQuakeManager.Instance?.StopCameraQuake();
        TellVariant();
        ShowThatItLoads();
        yield return battle.StartRoutine(battle.Stages.LoadCommonThings());

        var show = new SkillShow(battle, !isMember);
        for (bool isFirst = true, reload = true; ; isFirst = false)
        {
            if (reload)
            {
                IsReady = false;
                yield return battle.StartRoutine(PutUpStage(isFirst));
                show.Begin();
                IsReady = true;
            }
            yield return battle.StartRoutine(show.Play());

            reload = variants > 1 && Run.BattleData.skillPreviewType != SkillPreviewType.PREVIEW_TEST;
            if (reload)
                Variant = (Variant + 1) % variants;
            TellVariant();
            if (!reload)
                show.Reset();
        }
    }

    /// <summary>The preview goes before its stage was there, or between two of them.</summary>
    public void HideCircle()
    {
        if (!isLoading)
            return;
        isLoading = false;
        QorPopUpManager.Instance.Alive()?.DrawWaitCircle(false);
    }

    void ShowThatItLoads()
    {
        isLoading = true;
        if (picture.Alive() is { } part)
            QorPopUpManager.Instance?.DrawWaitCircleOn(part.Transform);
        else
            QorPopUpManager.Instance?.DrawWaitCircle(true);
    }

    void TellVariant() => Changed(job, Weapon, Variant, level);

    IEnumerator PutUpStage(bool isFirst)
    {
        ShowThatItLoads();
        battle.NoteBeginning(0);
        Run.SelectBattleResult = QorDynamicStatusManager.BattleResult.None;
        Run.BattleData.Init(false);

        yield return battle.StartRoutine(LoadStage(isFirst));
        QorSceneManager.Instance?.SetSkillPreViewUICamera(true);
        yield return null;

        battle.battleCameraScr.GetCamera().Enabled = true;
        if (field.Stage.Alive() is { } stage)
            yield return battle.StartRoutine(stage.LoadingStageResourceSkillPreView(job, level, isMember, Weapon));
        isLoading = false;
        QorPopUpManager.Instance?.DrawWaitCircle(false);
        foreach (var unit in field.Enemies)
            unit.Alive()?.SetDisplay(true, false);
    }

    IEnumerator LoadStage(bool isFirst)
    {
        var path = $"P_PreViewStage:PreView{job}{suffix}-{level}{(Variant > 0 ? $"-{Variant}" : "")}";
        battle.Stages.PrepareField();
        yield return battle.StartRoutine(QorPatchManager.Instance.WaitLoadAssetBundleObject(battle.Object, path, false));
        if (QorPatchManager.Instance.GetAssetBundleObject(battle.Object, path) is not SceneObject template)
        {
            Log.Error("Stage not found!!->" + path);
            yield break;
        }

        if (!isFirst)
        {
            // This routine goes on, on the new stage.
            battle.DestroyBattle(false);
            TellBattle();
            battle.Stages.PrepareField();
        }
        var stage = Objects.Instantiate(template, battle.Transform)!;
        field.PutUp(stage);
        field.GoToWave(0);
        foreach (var mesh in stage.GetAllBelow<MeshRenderer>(inactive: true))
            mesh.Object.Layer = StageLayer;
        battle.Stages.ShowCameras(isQuick: true, picture);
        battle.Stages.ShowWave(0);
        battle.SetCameraControl(false);
        battle.battleCameraScr.UpdateNow();
    }
}
