/*
 * Measures one host frame of the older stage map at rest, with its stages cleared. Prepare fills
 * in the user's progress, creates the screen and goes through its start by hand, stepping frames
 * while something still loads. Round is a bare frame; the room, the plain work and the cleanup
 * come from the base class.
 */
using Vantoria.Content.World;
using Vantoria.Game.Ui.Frame;

namespace Vantoria.Bench;

/// <summary>Without touches: clouds, birds and the party move.</summary>
sealed class OlderMapStill() : RoomBenchmark("Older map: still", mark: 4)
{
    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
        User.StageDataList = [];
        foreach (var stage in Stages.All)
            User.StageDataList[$"{stage.Id}"] = new() { StageID = stage.Id, OpenRank = 5, Clear = 1 };
        User.SetDeckInfo([new() { DeckID = 1, NpcIDs = [1, 2, 3, 4], WeaponID = Units.Of(1).WeaponId, DressID = Dresses.All[0].Id }]);
        (User.CharaInfo!.charaJob, User.CharaInfo.weaponItemId) = (1, Units.Of(1).WeaponId);
        (Run.SelectDeck, Run.MaxAreaNum, Run.OpenAreaList) = (1, Stages.Areas.Length, [.. Enumerable.Range(1, Stages.Areas.Length)]);
        // Create takes its prefab from this array, so the older screens must be in place before
        // the map is created.
        QorSceneManager.Instance.ScenePrefab = Bundle.OpenFile(Path.Combine(PackedWorld.Folder, "program", "BuiltIn.bundle"))
            .Load<Template>(nameof(OlderScreens))!.Get<OlderScreens>()!.ScenePrefab;

        var map = Create<QorStageSelect>(SCENE.STAGE_SELECT);
        map.StartRoutine(map.LoadIsles());
        while (map.StageIconBaseScript == null)
            Host.StepFrame();
        map.UIScr.SetGUIPos();
        map.CreateModel(false);
        map.UpdateParamater();
        map.InitStageIcon();
        map.SetStartStagePotition();
        // A missing figure doesn't hold up the loop: null == false is false, so only a living one
        // that reports false is waited for.
        while (map.WaitCreateEventStage || map.Princess.Alive()?.CheckLoading() == false || map.Player.Alive()?.CheckLoading() == false)
            Host.StepFrame();
        map.StartAreas();
        map.changeStageSelectState(QorStageSelectVariable.PHASE.SELECT_STAGE);
        for (var end = Time.Now + Settled; Time.Now < end;)
            Host.StepFrame();
    }

    public override void Round() => Host.StepFrame();
}
