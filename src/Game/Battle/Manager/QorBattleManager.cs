namespace Vantoria.Game.Battle.Manager;

/// <summary>Runs one battle, from its start until the player leaves it, or the preview of a skill.</summary>
/// <remarks>
/// All random events of a battle are drawn from the engine's <see cref="Rand"/> only: after <see cref="SeedBattle"/> the same inputs give the same
/// battle. Effects that are only seen or heard draw from <see cref="Rand.Aside"/>.
/// </remarks>
public partial class QorBattleManager : Component
{
    static QorBattleManager? instance;

    /// <summary>Loaded before the units.</summary>
    public string[] preloadAssetBundles = [];

    /// <summary>Windows that are loaded with the battle.</summary>
    public string[] expansionUIAssetPaths = [];

    /// <summary>Asset paths, indexed by <see cref="StageItem"/>.</summary>
    public List<string> stageItemAssetPaths = [];

    /// <summary>Raised with every change of the state.</summary>
    public BattleStateEvent OnChangedBattleState = new();

    internal BattleMode battleMode;

    /// <summary>True from a turn's first shot until its end is reported.</summary>
    [Passing]
    internal bool isInBattleTime;

    /// <summary>Id of the stage; in a preview the job that is shown.</summary>
    internal int nowStageID;

    /// <summary>The rank of the stage; in a preview the level of the skill.</summary>
    internal int nowStageLv;

    internal int nowAreaNo, nowStageNo;

    /// <summary>Played again, an event stage costs a ticket.</summary>
    internal bool EventStageisSecond;

    public enum BattleMode
    {
        Game = 0,

        /// <summary>Shows a skill outside of any battle.</summary>
        Preview = 1,
    }

    /// <remarks>Nothing leads into WinWait, Restart, Continue and MvpBounus.</remarks>
    public enum BattleState
    {
        None = 0,
        Init = 1,
        Enter = 2,
        Battle = 3,
        WinWait = 4,
        Win = 5,
        WinGUI = 6,
        Lose = 7,
        Restart = 8,
        Continue = 9,
        Result = 10,
        MvpBounus = 11,
        PreView = 12,
        LoseToWorld = 13,
        NextWave = 14,
        SelectExWave = 15,
        ResumeRecovery = 16,
        SelectPayWave = 17,
        ScoreGUI = 18,
        DamageTrialGUI = 19,
    }

    /// <summary>Parts of a turn. Nothing uses it yet.</summary>
    public enum BattlePhase
    {
        Shot = 0,
        Camera = 1,
        PlayerAttack = 2,
        EnemyAttack = 3,
        Check = 4,
    }

    public static QorBattleManager Instance => Objects.Only(ref instance);

    static QorBattleData2 BattleRecord => Run.BattleData;

    public int BattleTurn => battleTurn;

    public bool FirstWaveEndFlag => firstWaveEndFlag;

    /// <summary>Adds bundles that are not in the list yet.</summary>
    public void AddPreLoadAssetBundle(List<string>? assetBundles)
    {
        if (assetBundles is { Count: > 0 })
            preloadAssetBundles =
            [
                .. preloadAssetBundles, .. assetBundles.Where(name => !string.IsNullOrEmpty(name)).Distinct().Except(preloadAssetBundles),
            ];
    }

    /// <summary>The same seed and the same inputs repeat a battle.</summary>
    public static void SeedBattle(int seed) => Rand.Seed(seed);

    public void StartBattle(int stageid, int rank, int startWaveIndex, bool resumeRecovery) =>
        Beginning.Begin(stageid, rank, startWaveIndex, resumeRecovery);

    /// <param name="stopCoroutine">False when the caller itself is a routine of the manager and must go on.</param>
    public void DestroyBattle(bool stopCoroutine = true) => Exit.TakeDown(stopCoroutine);

    public void EndBattle() => Exit.Leave();

    protected override void CreationStep()
    {
        instance = this;
        PhysicsWorld.Gravity = new(0, -gravity, 0);
        debugNoTutorialCheck = false;
        ShowArrow(false);
        ShowCameras(false);
        QorLayerCollisionMatrixManager.Instance.SetDefaultLayerCollisionMatrixDatas();
        AddPreLoadAssetBundle(stageItemAssetPaths);
    }

    protected override void EnableStep() => QorInputManager.inputTouchDownEvent += inputTouchDownEvent;

    protected override void DisableStep() => QorInputManager.inputTouchDownEvent -= inputTouchDownEvent;

    protected override void DestructionStep()
    {
        if (instance == this)
            instance = null;
    }
}
