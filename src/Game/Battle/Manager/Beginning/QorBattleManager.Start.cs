/*
 * Sets the manager up in its scene and begins a battle. CreationStep publishes the instance with
 * arrow and cameras switched off; StartBattle then notes the stage and rank, switches the cameras
 * on, charges the stage's price, prepares the score and, last, changes the battle state to hand
 * control on. PrepareScore reads nowRankType, which StartBattle doesn't set, so InitializeRankType
 * has to run before it.
 */
namespace Vantoria.Game.Battle.Manager;

// The start of a battle: the price of its stage, and rules that apply before anything is loaded.
public partial class QorBattleManager
{
    protected override void CreationStep()
    {
        instance = this;
        mySceneObject = Object;
        // The gravity field is a magnitude: 9 there becomes a pull of -9 along y, which is
        // downward.
        PhysicsWorld.Gravity = new(0, -gravity, 0);
        debugNoTutorialCheck = false;
        ShowArrow(false);
        ShowCameras(false);
        QorLayerCollisionMatrixManager.Instance.SetDefaultLayerCollisionMatrixDatas();
        AddPreLoadAssetBundle(stageItemAssetPaths);
    }

    protected override void EnableStep() => QorInputManager.inputTouchDownEvent += inputTouchDownEvent;

    /// <summary>
    /// The event is static, so without this step it would go on calling a disabled manager and keep
    /// a reference to it.
    /// </summary>
    protected override void DisableStep() => QorInputManager.inputTouchDownEvent -= inputTouchDownEvent;

    protected override void DestructionStep()
    {
        mySceneObject = null;
        // If another manager has published itself in its own CreationStep meanwhile, instance
        // belongs to that one and must stay.
        if (instance == this)
            instance = null;
    }

    public void StartBattle(int stageid, int rank, int startWaveIndex, bool resumeRecovery)
    {
        Objects.AreBegunAhead = true;
        battleMode = BattleMode.Game;
        nowBattleBgmName = null;
        NoteBeginning(startWaveIndex);
        (nowStageID, nowStageLv) = (stageid, rank);
        BattleRecord.skillPreviewType = SkillPreviewType.NONE;
        PauseMenu.FreeButton();

        // Asleep since the game began, the camera wakes only now.
        StartCameras();
        // A preview may have left it without the layer of the stage.
        battleCameraScr.GetCamera().Mask |= 1 << (int)Layer.Default;

        PayEventStage();
        PrepareScore(stageid);
        SetFrames(isBattle: true);
        Run.IsAnniv17Gauge = QorGenericFunction.Instance.CheckUseAnniv17GaugeStageID(stageid);
        Tutorial.endTutorial();
        Tutorial.LoadClientTutorialData();
        if (Run.SelectBattleType == BattleType.FrontierStage)
            Frontier.Prepare();

        changeBattleState(resumeRecovery ? BattleState.ResumeRecovery : BattleState.Init);
    }

    /// <summary>As many pictures a second as the player wants; the battle goes alike with any number.</summary>
    internal static void SetFrames(bool isBattle)
    {
        QorOptionSettings.Instance.Alive()?.ReflectionOptionFrameRate(isBattle);
        App.FrameLength = isBattle ? BattlePace.Frame : 0;
    }

    internal void ShowArrow(bool sw) => arrowObject.Alive()?.SetActiveTree(sw);

    void ShowCameras(bool sw)
    {
        battleCameraScr.Alive()?.Object.SetActive(sw);
        battle2DCamera.Alive()?.Object.SetActive(sw);
    }

    internal void StartCameras()
    {
        ShowCameras(true);
        battleCameraScr.SetAllLimmit(true);
        battleCameraScr.NotifyStartBattle();
        ResetReplacementShader();
    }

    /// <summary>
    /// Charges once per price: the price is set to 0 at the end, so a further StartBattle finds
    /// nothing to pay until a new price is set. With a price of 500, SetGold gets -500; on a second
    /// battle gold is left alone, yet the price is still cleared.
    /// </summary>
    void PayEventStage()
    {
        var isPaid = Run.SelectBattleType is BattleType.EventStage or BattleType.Guerrilla or BattleType.Week
            or BattleType.Collabo or BattleType.Seasonal
            or BattleType.OneTime or BattleType.BanKakusei or BattleType.LevelChange_Collabo or BattleType.PlayTimeLimit or BattleType.ClearOneTime
            or BattleType.CoinDungeon or BattleType.DamageTrial or BattleType.TowerCollapse or BattleType.ClearOneTimeConnection
            or BattleType.ClearTwoTime;
        if (!isPaid || Run.eventStagePrice <= 0)
            return;
        // A second battle has cost a ticket instead.
        if (!EventStageisSecond)
            User.SetGold(-Run.eventStagePrice);
        Run.eventStagePrice = 0;
    }

    void PrepareScore(int stage)
    {
        var score = BattleRecord.ultimateInfo;
        if (nowRankType == BattleRankType.Ultimate)
            score.LoadScoreRatio();
        // Clearing has to come before the stored best is written back; a stage without clear data
        // keeps what ClearScore left.
        score.ClearScore();
        if (User.GetStageClearData(stage) is { } reached)
            score.HishScore = reached.HighScore;
    }
}
