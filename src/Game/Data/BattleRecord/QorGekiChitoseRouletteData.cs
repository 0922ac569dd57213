/*
 * Tallies the roulette results, boxes and coins of a battle and pairs the box tallies with
 * contents planned beforehand. The setters for drops fill four lists; the Add methods then raise
 * the counters, and GetAllDropItemDatas hands each list with its counter to the base class. Boxes
 * of the extra wave have their own counters because their contents come from separate lists.
 * Exchange passes the tallies to a snapshot, but neither the lists nor the job number.
 */
namespace Vantoria.Game.Data.BattleRecord;

/// <summary>The roulette of one battle: its rewards, and the planned contents of its boxes.</summary>
public partial class QorGekiChitoseRouletteData : WonBoxData
{
    public const long JACK_POT_COIN_RATE = 10_000_000;
    public const long FANTASTIC_COIN_RATE = 5_000_000;
    public const long LUCKY_COIN_RATE = 1_000_000;
    public const long MISS_COIN_RATE = 10;

    /// <summary>
    /// AddResultCount indexes by distance from the jackpot, so this length must cover
    /// GEKI_C_JACK_POT through GEKI_C_MISS.
    /// </summary>
    const int Results = 4;

    // Order of the win counters, which the report to the server shares.
    const int GoldBoxes = 0, ExGoldBoxes = 1, PlatinumBoxes = 2, ExPlatinumBoxes = 3, Counters = 4;

    readonly List<DropItemData> m_DropGoldBoxItemDatas = [];
    readonly List<DropItemData> m_DropGoldBoxExItemDatas = [];
    readonly List<DropItemData> m_DropPlatinumBoxItemDatas = [];
    readonly List<DropItemData> m_DropPlatinumBoxExItemDatas = [];
    /// <summary>
    /// Neither Initialize nor ResetData touches this, so it keeps its value until JobId is set
    /// again.
    /// </summary>
    int m_JobId;

    /// <summary>Jackpots, fantastic ones, lucky ones, misses.</summary>
    int[] m_RouletteResultCounts = new int[Results];

    /// <summary>Number of drops won so far, by kind.</summary>
    int[] m_DropItemCounts = new int[Counters];

    /// <summary>
    /// An int would overflow after 215 additions of JACK_POT_COIN_RATE.
    /// </summary>
    long m_GetCoinValue;

    /// <summary>Reported to the server.</summary>
    public int JobId
    {
        set => m_JobId = value;
    }

    /// <summary>Coins won.</summary>
    public long GetCoinValue => m_GetCoinValue;

    public void Initialize()
    {
        m_DropGoldBoxItemDatas.Clear();
        m_DropGoldBoxExItemDatas.Clear();
        m_DropPlatinumBoxItemDatas.Clear();
        m_DropPlatinumBoxExItemDatas.Clear();
        // The plan is emptied above; the tallies go with it, as they would otherwise count boxes
        // without contents.
        ResetData();
    }

    /// <summary>Starts the planned battle again.</summary>
    public void ResetData()
    {
        m_RouletteResultCounts = new int[Results];
        m_DropItemCounts = new int[Counters];
        m_GetCoinValue = 0;
    }

    public void SetDropGoldBoxItemDatas(string? text) => SetDropItemDatas(m_DropGoldBoxItemDatas, text);

    public void SetDropGoldBoxExItemDatas(string? text) => SetDropItemDatas(m_DropGoldBoxExItemDatas, text);

    public void SetDropPlatinumBoxItemDatas(string? text) => SetDropItemDatas(m_DropPlatinumBoxItemDatas, text);

    public void SetDropPlatinumBoxExItemDatas(string? text) => SetDropItemDatas(m_DropPlatinumBoxExItemDatas, text);

    public void AddResultCount(GamblerSlotType result)
    {
        // Other slot machines' results share the enum and are ignored here. The subtraction relies
        // on consecutive enum values: a jackpot raises index 0, a miss index 3.
        if (result is >= GamblerSlotType.GEKI_C_JACK_POT and <= GamblerSlotType.GEKI_C_MISS)
            m_RouletteResultCounts[result - GamblerSlotType.GEKI_C_JACK_POT]++;
    }

    public void AddGoldBoxCount(GamblerSlotType result, int addCount, bool isExWave)
    {
        // Only a jackpot gives boxes; with any other result addCount has no effect.
        if (result == GamblerSlotType.GEKI_C_JACK_POT)
            m_DropItemCounts[isExWave ? ExGoldBoxes : GoldBoxes] += addCount;
    }

    public void AddPlatinumBoxCount(GamblerSlotType result, int addCount, bool isExWave)
    {
        if (result == GamblerSlotType.GEKI_C_JACK_POT)
            m_DropItemCounts[isExWave ? ExPlatinumBoxes : PlatinumBoxes] += addCount;
    }

    /// <summary>
    /// Takes the finished amount; no rate is applied here.
    /// </summary>
    public void AddCoinValue(long value) => m_GetCoinValue += value;

    public int GetGoldBoxCount() => m_DropItemCounts[GoldBoxes] + m_DropItemCounts[ExGoldBoxes];

    public int GetPlatinumBoxCount() => m_DropItemCounts[PlatinumBoxes] + m_DropItemCounts[ExPlatinumBoxes];

    /// <summary>
    /// Misses count too, so a single miss makes this true while GetDropItemTotalCount stays 0.
    /// </summary>
    public bool IsPlayRoulette() => m_RouletteResultCounts.Sum() > 0;

    public int GetDropItemTotalCount() => m_DropItemCounts.Sum();

    /// <summary>The contents of all boxes won.</summary>
    public List<DropItemData> GetAllDropItemDatas() =>
    [
        .. Contents(m_DropGoldBoxItemDatas, m_DropItemCounts[GoldBoxes]),
        .. Contents(m_DropGoldBoxExItemDatas, m_DropItemCounts[ExGoldBoxes]),
        .. Contents(m_DropPlatinumBoxItemDatas, m_DropItemCounts[PlatinumBoxes]),
        .. Contents(m_DropPlatinumBoxExItemDatas, m_DropItemCounts[ExPlatinumBoxes]),
    ];

    /// <summary>
    /// Ten numbers told apart by position only: job, four results, four box counts, coins. Job 7
    /// with one jackpot, two misses, one normal gold box and 10,000,020 coins gives
    /// "7,1,0,0,2,1,0,0,0,10000020".
    /// </summary>
    public string GetDataForServer() =>
        $"{m_JobId},{string.Join(',', m_RouletteResultCounts)},{string.Join(',', m_DropItemCounts)},{m_GetCoinValue}";

    /// <summary>Shows the earlier rewards again after an interruption.</summary>
    public void RecoveryGUI(QorBattleStageGUI? gui)
    {
        ShowBoxes(gui, DropItemType.GoldBox, GetGoldBoxCount());
        ShowBoxes(gui, DropItemType.PlatinumBox, GetPlatinumBoxCount());
    }

    private protected override void Exchange(SnapshotPass s)
    {
        // The same calls serve saving and restoring, hence the ref arguments. Renaming a key would
        // lose that tally from snapshots already stored.
        s.Counters("gcrd_rrc", ref m_RouletteResultCounts);
        s.Counters("gcrd_dic", ref m_DropItemCounts);
        s.Long("gcrd_gcv", ref m_GetCoinValue);
    }
}
