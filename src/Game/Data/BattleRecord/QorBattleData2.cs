namespace Vantoria.Game.Data.BattleRecord;

/// <summary>The record of one battle from its plan to its result. There is one for the whole run, cleared for each plan.</summary>
public partial class QorBattleData2
{
    public const int MAX_WAVE_POP = 10;

    /// <summary>Drop slots of one enemy: ordinary ones first, then one for each special box.</summary>
    public const int MAX_POP_INFO_INDEX = 58;
    public const int LIMIT_NORMAL_POP_INDEX = 50;
    public const int INDEX_RAG_BAG = 53;
    public const int INDEX_PLATINUM = 54;

    public const int MissionMax = 3;

    /// <summary>Value of a big stage coin in small ones.</summary>
    public const int CoinTypeBMul = 5;

    /// <summary>Bonuses for coins are worth their number up to this price, and grow with that of others. The server has the same rule.</summary>
    internal const int PlainCoin = 80;

    public const int FrontierBonusNum = 6;
    const int SlotOutcomes = 7;
    const int DropItemSystems = 5;

    // Designs of ancient boxes, as the tables name them.
    public const string ANCIENT_BOX_DESIGN_PRESENT = "PresentBox";
    public const string ANCIENT_BOX_DESIGN_EGG01 = "egg01";
    public const string ANCIENT_BOX_DESIGN_EGG02 = "egg02";

    /// <summary>Box slots in the order in which thieves take them.</summary>
    public static readonly int[] INDEX_THIEF_BOX = [50, 51, 52, 55, 56, 57];

    /// <summary>The plan and the result as the server sent them.</summary>
    public JsonTable? BattlePlanningHash;
    public JsonTable? BattleResultHash;

    public DataState state;
    public int token;

    /// <summary>The server has booked the win already: it only tells the game again what it has brought.</summary>
    internal bool IsBooked;

    /// <summary>Token of a battle against a raid boss, which many players fight.</summary>
    public int otr_token;

    public BattleStageType battleStageType;
    public SkillPreviewType skillPreviewType;
    public string? resultBgmName;
    public float resultBgmVolume = 0.5f;

    /// <summary>The last one is the extra wave when the plan has one.</summary>
    public QorBattleWaveData[]? waveDatas;
    public bool exWaveFlag;

    /// <summary>Above 0 when the player chose the extra wave.</summary>
    public int exWaveSelectResult;

    public int[]? missions;
    public int[]? missionValues;

    // Above 0 for a mission that was completed: before this battle, and in it.
    public int[]? oldCompleteMissions;
    public int[]? completeMissions;

    public int itemIdForPerfectClearBonus;
    public int itemClearanceForPerfectClearBonus;

    /// <summary>The helper; one without a level means that there is none.</summary>
    public QorCharacterInfo? friendInfo;

    public QorPrincessEquipItems PlayerPrincessBuff = new();
    public QorPrincessEquipItems FriendPrincessBuff = new();

    /// <summary>Party buffs in force, and as the pause shows them.</summary>
    public List<QorNpcBuff> NpcBuffs = [];
    public List<QorNpcBuff> PauseNpcBuffs = [];

    /// <summary>Buffs that the stage grants, and as the screen lists them.</summary>
    public List<QorSpecialStageDressBuff> SpecialStageDressBuffs = [];
    public List<QorSpecialStageDressBuff> LabelGUISpecialStageDressBuffs = [];

    public int playerPrincessAcceID;
    public int coinBuff = 1;
    public int dropBuff = 1;

    /// <summary>Results of the gambler's slot that the server drew, one digit each, and how many were used.</summary>
    public int[]? resultGamblerSlot;
    public int IndexGamblerSlot;

    /// <summary>How often each outcome came; the last is golden time.</summary>
    public int[] summaryGamblerSlot = new int[SlotOutcomes];

    public int[]? gamblerDropInfo;
    public int[]? gamblerDropInfoEX;

    /// <summary>Coins of one golden time.</summary>
    public int gamblerGoldenTimeValue = 1;

    public QorGamblerGirlsSlotData GamblerGirlsSlotData = new();
    public QorEvolvedGamblerSlotData EvolvedGamblerSlotData = new();
    public QorGekiChitoseRouletteData GekiChitoseRouletteData = new();

    // Contents of boxes in the normal waves and in the extra wave: platinum boxes, jewel boxes, rag bags.
    public int[]? extend_box_drops0;
    public int[]? extend_box_drops1;
    public int[]? extend_box_drops_ejbd_0;
    public int[]? extend_box_drops_ejbd_1;
    public int[]? extend_box_drops_ebbd_0;
    public int[]? extend_box_drops_ebbd_1;

    // Items that certain members find, and those of them to report.
    public int[]? extend_box_drops_mtb_0;
    public int[]? extend_box_drops_mtb_1;
    public int[]? extend_box_drops_mtb_send_0;
    public int[]? extend_box_drops_mtb_send_1;

    public int[]? extend_box_drops_plusone_tb;
    public int[]? extend_box_drops_ftbd;

    public int[] summaryDropItemSystem = new int[DropItemSystems];
    public long goldSumDropItemSystem;

    /// <summary>Old boxes, each as enemy, drop item and count; beside it whether the box dropped.</summary>
    public int[][]? ancient_box_drops_abd;
    public int[]? ancient_box_drops_abd_get;

    public int[]? rare_ten_dress_drop_id;

    /// <summary>One entry for each planned enemy.</summary>
    public int[]? defeated_enemy_ids;

    public int[] poolEXP = new int[4];

    public UltimateInfo ultimateInfo = new();
    public int PlayerPrincessSkillCount;
    public int FriendPrincessSkillCount;
    public int PlayerPrincessKickNum;
    public int FriendPrincessKickNum;
    public bool isPlayerUnitsNoDead = true;

    // Each a pair: which dress or job, and how often.
    public int[]? PlayerPrincessOrderSkillCount;
    public int[]? FriendPrincessOrderSkillCount;
    public int[]? PlayerPuchiHermeSkillCount;

    public int FrontierStageSweetsBaseVal;

    // Attack that a power stage of the frontier asks for.
    public int FrontierPowerStageLowerLimit;
    public int FrontierPowerStageUpperLimit;

    public int[]? FrontierStageBonusList;
    public int FrontierFriendCount;
    public int FrontierBossPoweBonus;
    public int[]? FrontierBossZuboBonusList;

    public int PlayerPrincessDreamCount;
    public int FriendPrincessDreamCount;
    public int PlayerPrincessDreamCondition1Count;
    public int PlayerPrincessDreamCondition2Count;
    public int FriendPrincessDreamCondition1Count;
    public int FriendPrincessDreamCondition2Count;
    public int PrincessDreamDropGet;
    public bool PrincessDreamUsedNowWave;

    /// <summary>What contests ask for: damage of the heaviest blow, most blows after one kick, and those after the last one.</summary>
    public int HeaviestBlow, LongestChain, Chain;

    public QorBattleDropIncreaseData dropIncreaseData = new();
    public int Anniv17GaugeOpenIndex;
    public int Anniv17GaugeOpenIndexNotYet;

    /// <summary>Progress of the exchange with the server.</summary>
    public enum DataState
    {
        None = 0,
        Download = 1,
        Result = 2,
        Success = 3,
        ErrorTimeout = 4,
        ErrorServer = 5,
    }

    /// <summary>Makes room for a new plan. The factors for coins and drops hold until a plan names others.</summary>
    public void Init(bool clearFriendInfo)
    {
        exWaveFlag = false;
        waveDatas = null;
        missions = new int[MissionMax];
        missionValues = new int[MissionMax];
        token = otr_token = 0;
        BattlePlanningHash?.Clear();
        BattleResultHash?.Clear();
        if (clearFriendInfo || friendInfo is null)
            friendInfo = new();

        PlayerPrincessBuff.clear();
        FriendPrincessBuff.clear();
        playerPrincessAcceID = 0;
        NpcBuffs.Clear();
        PauseNpcBuffs.Clear();
        SpecialStageDressBuffs.Clear();
        LabelGUISpecialStageDressBuffs.Clear();

        resultGamblerSlot = gamblerDropInfo = gamblerDropInfoEX = null;
        gamblerGoldenTimeValue = 0;
        GamblerGirlsSlotData.Initialize();
        EvolvedGamblerSlotData.Initialize();
        GekiChitoseRouletteData.Initialize();
        ResetData();

        PlayerPrincessSkillCount = FriendPrincessSkillCount = PlayerPrincessKickNum = FriendPrincessKickNum = 0;
        PlayerPrincessOrderSkillCount = new int[2];
        FriendPrincessOrderSkillCount = new int[2];
        PlayerPuchiHermeSkillCount = new int[2];
        FrontierStageSweetsBaseVal = FrontierPowerStageLowerLimit = FrontierPowerStageUpperLimit = 0;
        FrontierStageBonusList = new int[FrontierBonusNum];
        FrontierBossZuboBonusList = new int[FrontierBonusNum];
        PlayerPrincessDreamCount = PlayerPrincessDreamCondition1Count = PlayerPrincessDreamCondition2Count = 0;
        FriendPrincessDreamCount = FriendPrincessDreamCondition1Count = FriendPrincessDreamCondition2Count = 0;
        PrincessDreamDropGet = 0;
        PrincessDreamUsedNowWave = false;
        FrontierFriendCount = FrontierBossPoweBonus = 0;
        Anniv17GaugeOpenIndex = Anniv17GaugeOpenIndexNotYet = 0;
    }

    /// <summary>The party has struck an enemy.</summary>
    public void CountBlow(long damage)
    {
        HeaviestBlow = (int)Math.Clamp(damage, HeaviestBlow, int.MaxValue);
        LongestChain = Math.Max(LongestChain, ++Chain);
    }

    /// <summary>Starts the planned battle, also again.</summary>
    public void ResetData()
    {
        foreach (var wave in waveDatas ?? [])
        {
            wave.InitTotalHp();
            wave.ResetData();
        }
        HeaviestBlow = LongestChain = Chain = 0;
        completeMissions = new int[MissionMax];
        oldCompleteMissions = new int[MissionMax];
        exWaveSelectResult = 0;
        IndexGamblerSlot = 0;
        summaryGamblerSlot = new int[SlotOutcomes];
        GamblerGirlsSlotData.ResetData();
        EvolvedGamblerSlotData.ResetData();
        GekiChitoseRouletteData.ResetData();
        isPlayerUnitsNoDead = true;
        summaryDropItemSystem = new int[DropItemSystems];
        goldSumDropItemSystem = 0;
        if (ancient_box_drops_abd_get is { } taken)
            Array.Clear(taken);
    }

    public bool IsSuccess() => state == DataState.Success;

    /// <summary>Looks up the reward for a perfect clear of the chosen stage.</summary>
    public void InitializeForPerfectClearBonus()
    {
        var tables = QorDataTableManager.Instance;
        var run = QorDynamicStatusManager.Instance;
        if (tables == null || run == null)
        {
            QorLogManager.Instance?.LogError("logic error: QorBattleData2->InitializeForPerfectClearBonus");
            return;
        }
        itemIdForPerfectClearBonus = tables.GetIntFromLabel("perfectclearbonus", run.SelectStageID, "clearbonus_rank" + run.SelectStageLV);
        itemClearanceForPerfectClearBonus = tables.GetIntFromLabel("itemdatas", itemIdForPerfectClearBonus, "clearance");
    }

    /// <summary>A treasure must be taken there; beating the enemies is not enough.</summary>
    public bool IsSpecialTreasureStage() => battleStageType == BattleStageType.Lupin;

    public bool CheckSpecialRuleVictory() => !IsSpecialTreasureStage() || waveDatas?[^1].enemyPops[0].getCount > 0;

    public int GetStageCoinBuff() => coinBuff;

    public int GetStageDropBuff() => dropBuff;
}
