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

    internal readonly BattleTickets Tickets = new();

    /// <summary>Played again, an event stage costs a ticket.</summary>
    internal bool EventStageisSecond;

    /// <summary>Asset requests of the stage are made for it.</summary>
    SceneObject? mySceneObject;

    public enum BattleMode
    {
        Game = 0,

        /// <summary>Shows a skill outside of any battle.</summary>
        Preview = 1,
    }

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

    /// <summary>The same seed and the same inputs repeat a battle.</summary>
    public static void SeedBattle(int seed) => Rand.Seed(seed);
}
