/*
 * Counts what the roulette gives during a battle and matches the boxes won with contents planned
 * beforehand. The setters replace the planned lists, the Add methods count results, boxes and
 * coins, and GetAllDropItemDatas and GetDataForServer read the outcome. Each kind of box has a
 * fixed place in the counts, 0 to 3, and its own list, and the pairing of the two is written out
 * by hand. Resume and Recovery carry only the counts and the coins through a snapshot, so the job
 * and the contents have to be set separately.
 */
namespace Vantoria.Game.Controllers.Girls;

/// <summary>The roulette of one battle: what it gave, and the contents that the server planned for its boxes.</summary>
public partial class QorGekiChitoseRouletteData
{
    public const long JACK_POT_COIN_RATE = 10_000_000;
    public const long FANTASTIC_COIN_RATE = 5_000_000;
    public const long LUCKY_COIN_RATE = 1_000_000;
    public const long MISS_COIN_RATE = 10;

    const int Results = 4;
    const int Boxes = 4;

    internal readonly List<DropItemData> m_DropGoldBoxItemDatas = [];
    internal readonly List<DropItemData> m_DropGoldBoxExItemDatas = [];
    internal readonly List<DropItemData> m_DropPlatinumBoxItemDatas = [];
    internal readonly List<DropItemData> m_DropPlatinumBoxExItemDatas = [];
    internal int m_JobId;

    /// <summary>Jackpots, fantastic ones, lucky ones, misses.</summary>
    internal int[] m_RouletteResultCounts = new int[Results];

    /// <summary>Gold boxes, those of the extra wave, platinum boxes, those of the extra wave.</summary>
    internal int[] m_DropItemCounts = new int[Boxes];

    internal long m_GetCoinValue;

    /// <summary>What a box holds.</summary>
    public class DropItemData(DropItemType type, int itemId)
    {
        public DropItemType Type { get; set; } = type;

        public int ItemId { get; set; } = itemId;
    }

    /// <summary>Reported to the server.</summary>
    public int JobId
    {
        set => m_JobId = value;
    }

    /// <summary>Coins won.</summary>
    public long GetCoinValue => m_GetCoinValue;

    /// <summary>
    /// Also forgets the planned contents, which ResetData keeps. The job stays as it is in both.
    /// </summary>
    public void Initialize()
    {
        m_DropGoldBoxItemDatas.Clear();
        m_DropGoldBoxExItemDatas.Clear();
        m_DropPlatinumBoxItemDatas.Clear();
        m_DropPlatinumBoxExItemDatas.Clear();
        ResetData();
    }

    /// <summary>Starts the planned battle again.</summary>
    public void ResetData()
    {
        m_RouletteResultCounts = new int[Results];
        m_DropItemCounts = new int[Boxes];
        m_GetCoinValue = 0;
    }

    public void SetDropGoldBoxItemDatas(string? text) => SetDropItemDatas(m_DropGoldBoxItemDatas, text);

    public void SetDropGoldBoxExItemDatas(string? text) => SetDropItemDatas(m_DropGoldBoxExItemDatas, text);

    public void SetDropPlatinumBoxItemDatas(string? text) => SetDropItemDatas(m_DropPlatinumBoxItemDatas, text);

    public void SetDropPlatinumBoxExItemDatas(string? text) => SetDropItemDatas(m_DropPlatinumBoxExItemDatas, text);

    public void AddResultCount(GamblerSlotType result)
    {
        // The check keeps the index inside the array, and the subtraction turns a jackpot into
        // place 0. This needs the four results to follow each other in the enum in the order of
        // the counts. Other results are ignored.
        if (result is >= GamblerSlotType.GEKI_C_JACK_POT and <= GamblerSlotType.GEKI_C_MISS)
            m_RouletteResultCounts[result - GamblerSlotType.GEKI_C_JACK_POT]++;
    }

    public void AddGoldBoxCount(GamblerSlotType result, int addCount, bool isExWave)
    {
        // Only a jackpot gives boxes, so callers may pass on any result. Two boxes won in the
        // extra wave raise place 1 by 2, in a plain wave place 0.
        if (result == GamblerSlotType.GEKI_C_JACK_POT)
            m_DropItemCounts[isExWave ? 1 : 0] += addCount;
    }

    public void AddPlatinumBoxCount(GamblerSlotType result, int addCount, bool isExWave)
    {
        // Platinum boxes use places 2 and 3, behind the gold ones.
        if (result == GamblerSlotType.GEKI_C_JACK_POT)
            m_DropItemCounts[isExWave ? 3 : 2] += addCount;
    }

    /// <summary>
    /// Takes the final amount: no rate from GetCoinRate is applied here.
    /// </summary>
    public void AddCoinValue(long value) => m_GetCoinValue += value;

    public int GetGoldBoxCount() => m_DropItemCounts[0] + m_DropItemCounts[1];

    public int GetPlatinumBoxCount() => m_DropItemCounts[2] + m_DropItemCounts[3];

    public long GetCoinRate(GamblerSlotType result) => result switch
    {
        GamblerSlotType.GEKI_C_JACK_POT => JACK_POT_COIN_RATE,
        GamblerSlotType.GEKI_C_FANTASTIC => FANTASTIC_COIN_RATE,
        GamblerSlotType.GEKI_C_LUCKY => LUCKY_COIN_RATE,
        GamblerSlotType.GEKI_C_MISS => MISS_COIN_RATE,
        _ => 0,
    };

    /// <summary>
    /// Misses count as well, so this turns true with the first counted result, even if it won
    /// nothing.
    /// </summary>
    public bool IsPlayRoulette() => m_RouletteResultCounts.Sum() > 0;

    public int GetDropItemTotalCount() => m_DropItemCounts.Sum();

    /// <summary>The contents of all boxes won.</summary>
    public List<DropItemData> GetAllDropItemDatas()
    {
        // Can end up shorter than GetDropItemTotalCount: a kind of box without planned contents
        // adds nothing, however many were won.
        List<DropItemData> all = [];
        GetDropItemDatas(all, m_DropGoldBoxItemDatas, m_DropItemCounts[0]);
        GetDropItemDatas(all, m_DropGoldBoxExItemDatas, m_DropItemCounts[1]);
        GetDropItemDatas(all, m_DropPlatinumBoxItemDatas, m_DropItemCounts[2]);
        GetDropItemDatas(all, m_DropPlatinumBoxExItemDatas, m_DropItemCounts[3]);
        return all;
    }

    /// <summary>
    /// Ten values in a fixed order: job, four results, four box counts, coins. Job 12 with one
    /// jackpot, two misses, three gold boxes of plain waves and 500 coins gives
    /// 12,1,0,0,2,3,0,0,0,500.
    /// </summary>
    public string GetDataForServer() =>
        $"{m_JobId},{string.Join(',', m_RouletteResultCounts)},{string.Join(',', m_DropItemCounts)},{m_GetCoinValue}";

    /// <summary>
    /// Writes the counts into the table, from which Recovery reads them back. Without a table
    /// nothing happens.
    /// </summary>
    public void Resume(JsonTable? ht)
    {
        if (ht is not null)
            Exchange(new(ht, Writes: true));
    }

    /// <summary>The contents come with the recovery plan.</summary>
    public void Recovery(JsonTable? ht)
    {
        if (ht is not null)
            Exchange(new(ht, Writes: false));
    }

    // More boxes than contents begin again with the first.
    static void GetDropItemDatas(List<DropItemData> dst, List<DropItemData> src, int count)
    {
        // Three contents and five boxes take the places 0, 1, 2, 0, 1. The check for an empty
        // source also keeps the remainder from dividing by zero. Repeats are the same object, so
        // changing one changes the plan too.
        for (int i = 0; i < count && src.Count > 0; i++)
            dst.Add(src[i % src.Count]);
    }

    static void SetDropItemDatas(List<DropItemData> list, string? text)
    {
        // Clearing first makes a second call replace the plan instead of lengthening it.
        list.Clear();
        foreach (var (type, item) in ScrambledText.Drops(text))
            list.Add(new(type, item));
    }

    /// <summary>
    /// Serves both directions, so that writing and reading can't differ in their keys. A renamed
    /// key no longer matches tables written before.
    /// </summary>
    void Exchange(SnapshotPass s)
    {
        s.Counters("gcrd_rrc", ref m_RouletteResultCounts);
        s.Counters("gcrd_dic", ref m_DropItemCounts);
        s.Long("gcrd_gcv", ref m_GetCoinValue);
    }

    /// <summary>Shows again what was won before the battle was interrupted.</summary>
    public void RecoveryGUI(QorBattleStageGUI? gui)
    {
        // Works from the counts alone, so Recovery has to put them back first. Boxes of the extra
        // wave are shown like the others.
        for (int i = 0; i < GetGoldBoxCount(); i++)
            gui.Alive()?.AddBox(DropItemType.GoldBox);
        for (int i = 0; i < GetPlatinumBoxCount(); i++)
            gui.Alive()?.AddBox(DropItemType.PlatinumBox);
    }
}
