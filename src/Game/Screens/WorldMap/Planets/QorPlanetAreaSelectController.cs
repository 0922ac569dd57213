/*
 * Builds the land of one planet and takes it down again. LoadArea removes the previous land, waits
 * for the bonus data, creates the new land from its bundle, draws the stages and then starts
 * Welcome, which runs beside it and sets the waiting announcements going. The field land carries
 * the state: it is null while no land stands, and the other methods check it before they touch
 * stages or figures. OnControllerDisable clears the land, its icons and its timer.
 */
using System.Collections;

namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>Shows the land of a planet with its stages, and the party on it.</summary>
public partial class QorPlanetAreaSelectController : Component
{
    /// <summary>Landing on the first planet is itself an achievement.</summary>
    const int FirstPlanet = 300101, LandingFeat = 12200000;

    public QorStageSelectManager sManager;

    /// <summary>The stage that the last battle has opened.</summary>
    internal int openStageID;

    internal readonly List<QorStageIcon> StageIconList = [];

    QorFrontierStageIconBase? land;

    public bool IsLoadSuccess() => land != null;

    /// <summary>For the back key. False when the guide says nothing.</summary>
    internal bool HushGuide() => land.Alive()?.Guide.Close() == true;

    public IEnumerator LoadArea(int areaId)
    {
        OnControllerDisable();
        // areaId counts from 0 and the columns from 1: area 0 reads planet_id_1.
        var planet = Tables.GetIntFromLabel("galaxy_datas", sManager.SelectGalaxyID, "planet_id_" + (areaId + 1));
        bonusStageId = Tables.GetIntFromLabel("planet_datas", planet, "bonus_stage_id");
        // Set before AskForBonuses, which reads and clears it; |= keeps a request that is still
        // open.
        forcedBonusUpdate |= sManager.CheckTask(STAGE_PHASE.FRONTIER_SWEET_RESULT) || QorStageSelectDecision.HasSweetResult;
        yield return AskForBonuses();

        var (patches, path) = (QorPatchManager.Instance, Tables.GetStringFromLabel("planet_datas", planet, "stage_prefab_name") ?? "");
        yield return patches.WaitLoadAssetBundleObject(Object, path, false);
        // Without a template land stays null, and IsLoadSuccess tells the caller so.
        if (patches.GetAssetBundleObject(Object, path) is not SceneObject template)
            yield break;
        land = Instantiate(template, sManager.PlanetAreaSelectRoot!.Transform)!.Get<QorFrontierStageIconBase>()!;
        foreach (var edge in land.GetAllBelow<Anchor>(inactive: true))
            edge.UiCamera = QorSceneManager.Instance.UICamera;
        foreach (var stage in land.Stages)
        {
            stage.Init(sManager);
            stage.Draw();
            StageIconList.Add(stage);
        }
        if (land.Guardian.Alive() is { } guardian)
        {
            guardian.Init(sManager);
            guardian.Draw();
        }
        PutAvater();
        // Has to come before TellOfBonuses, which sets the sleeper's effect going: a chamber
        // already listed in Awake isn't announced.
        AnnounceChamber();
        TellOfBonuses();
        // Comes after the draws, since it picks stages by the OpenStage that Draw sets, and
        // TellOfBonuses would draw a hidden bonus stage open again.
        HideNewStages();
        Run.FrontierOldSelectPlanetId = SlotMark.Planet.Value = areaId;
        if (!User.GetChallengedStageIDList(planet))
            User.SetChallengedStageIDList(planet);
        StartRoutine(Welcome(planet));
    }

    /// <summary>The figures belong to the map of the isles again.</summary>
    public void OnControllerDisable()
    {
        if (land.Alive() is not { } left)
            return;
        StopTimer();
        opening.Clear();
        // The figures hang below the land since PutAvater, so they have to leave before Destroy
        // takes the land with all that is under it.
        sManager.sModel.ReturnToIsles();
        StageIconList.Clear();
        Destroy(left.Object);
        land = null;
    }

    public void PutAvater()
    {
        if (land == null)
            return;
        foreach (var figure in (QorAvatar?[])[sManager.Princess, sManager.Player, sManager.Pet])
        {
            figure.Alive()?.Transform.SetParent(land.ModelRoot, keepWorld: false);
            figure.Alive()?.Object.SetActive(true);
        }
        sManager.sBattle.SetFrontierModelPos();
    }

    public int TargetBattleType(int stageID) => Tables.GetIntFromLabel("mst_frontier_stagedatas", stageID * 100 + 1, "stage_type");

    /// <summary>
    /// Gives null without a land or for an unknown id, so callers use it with ?.
    /// </summary>
    QorFrontierStageIcon? Stage(int id) => Array.Find(land.Alive()?.Stages ?? [], stage => stage.StageID == id);

    /// <summary>The land is seen first. During the lesson the lesson gives the reward.</summary>
    IEnumerator Welcome(int planet)
    {
        while (sManager.sTutorialManager.IsTutorial)
            yield return null;
        if (planet == FirstPlanet)
            yield return RewardLanding();
        while (sManager.sMenuController.resourceLoadWait)
            yield return null;
        if (opening.Count > 0)
            sManager.SetTask(STAGE_PHASE.FRONTIER_AREA_OPEN_CHECK);
        // Else the queue comes to it by itself.
        if (sManager.StagePhase == STAGE_PHASE.SELECT_STAGE && sManager.GetTask() is { Count: > 0 })
            sManager.sController.CheckEffectCount();
    }

    IEnumerator RewardLanding()
    {
        if (User.GetClearAchievementList(LandingFeat))
            yield break;
        var isSaved = false;
        QorNetWorkAPI.Instance.AchievementClear(LandingFeat.ToString(), code => isSaved = code == ErrorCode.s_OK);
        for (var end = Time.SteadyNow + LongestWait; !isSaved && Time.SteadyNow < end;)
            yield return null;
        // Without an s_OK in time the feat isn't noted, so the next landing on this planet asks
        // again.
        if (!isSaved)
            yield break;
        User.SetClearAchievementList(LandingFeat);
        Run.Untold.AddFeat(LandingFeat);
        sManager.SetTask(STAGE_PHASE.ACHIEVEMENT_CLEAR);
    }
}
