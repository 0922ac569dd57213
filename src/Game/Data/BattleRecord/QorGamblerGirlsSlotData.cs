using System.Globalization;

namespace Vantoria.Game.Data.BattleRecord;

/// <summary>The slot machine of the gambling girls in one battle. The server has drawn all its results beforehand.</summary>
public class QorGamblerGirlsSlotData : WonBoxData
{
    // Order of the win counters, which the report to the server shares.
    const int PlatinumBoxes = 0, RedBoxes = 1, WoodBoxes = 2, Crowns = 3, ExPlatinumBoxes = 4, Counters = 5;

    /// <summary>Result for the planned digit 0.</summary>
    const int FirstResult = (int)GamblerSlotType.G_PLATINUM_BOX - 1;

    // Stands for each of the ten results that an unreadable text held.
    const string Unreadable = "8888888888";

    internal int[] m_LotResults = [(int)GamblerSlotType.G_OH_MY_GOD];

    /// <summary>Coins of one crown.</summary>
    internal int m_CrownValue;

    /// <summary>Which platinum results really give a box: 0 none, 1 every odd one, 2 every even one.</summary>
    internal int m_LotResultPlatinumBoxFlag;

    /// <summary>Number of drops won so far, by kind.</summary>
    internal int[] m_DropItemCounts = new int[Counters];

    /// <summary>Draws used so far.</summary>
    int m_LotResultIndex;

    readonly List<DropItemData> m_DropPlatinumBoxItemDatas = [];
    readonly List<DropItemData> m_DropRedBoxItemDatas = [];
    readonly List<DropItemData> m_DropWoodBoxItemDatas = [];
    readonly List<DropItemData> m_DropPlatinumBoxExItemDatas = [];

    public int[] LotResults => m_LotResults;

    public int LotResultIndex
    {
        get => m_LotResultIndex;
        set => m_LotResultIndex = value;
    }

    public int CrownValue => m_CrownValue;

    public int LotResultPlatinumBoxFlag => m_LotResultPlatinumBoxFlag;

    public void Initialize()
    {
        m_LotResults = [(int)GamblerSlotType.G_OH_MY_GOD];
        m_CrownValue = m_LotResultPlatinumBoxFlag = 0;
        m_DropPlatinumBoxItemDatas.Clear();
        m_DropRedBoxItemDatas.Clear();
        m_DropWoodBoxItemDatas.Clear();
        m_DropPlatinumBoxExItemDatas.Clear();
        ResetData();
    }

    /// <summary>Starts the planned battle again.</summary>
    public void ResetData()
    {
        m_LotResultIndex = 0;
        m_DropItemCounts = new int[Counters];
    }

    /// <summary>Each text is a hexadecimal number, each digit of its decimal form a result.</summary>
    public void SetLotResults(JsonList? data)
    {
        var digits = new StringBuilder();
        foreach (var text in data ?? [])
        {
            if (long.TryParse(ScrambledText.Plain(text?.ToString()), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out var number))
                digits.Append(CultureInfo.InvariantCulture, $"{number}");
            else
                digits.Append(Unreadable);
        }

        m_LotResults = digits.Length == 0
            ? [(int)GamblerSlotType.G_OH_MY_GOD]
            : [.. digits.ToString().Select(digit => char.IsAsciiDigit(digit) ? FirstResult + digit - '0' : (int)GamblerSlotType.G_OH_MY_GOD)];
    }

    public void SetCrownValue(string? text) => m_CrownValue = string.IsNullOrEmpty(text) ? 0 : ScrambledText.Number(text, 1);

    public void SetLotResultPlatinumBoxFlag(string? text) => m_LotResultPlatinumBoxFlag = ScrambledText.Number(text, 0);

    public void SetDropPlatinumBoxItemDatas(string? text) => SetDropItemDatas(m_DropPlatinumBoxItemDatas, text);

    public void SetDropRedBoxItemDatas(string? text) => SetDropItemDatas(m_DropRedBoxItemDatas, text);

    public void SetDropWoodBoxItemDatas(string? text) => SetDropItemDatas(m_DropWoodBoxItemDatas, text);

    public void SetDropPlatinumBoxExItemDatas(string? text) => SetDropItemDatas(m_DropPlatinumBoxExItemDatas, text);

    /// <summary>-1 for results that give nothing.</summary>
    public int GetDropItemCount(GamblerSlotType type) => type switch
    {
        GamblerSlotType.G_PLATINUM_BOX => m_DropItemCounts[PlatinumBoxes] + m_DropItemCounts[ExPlatinumBoxes],
        _ => CounterOf(type) is { } counter ? m_DropItemCounts[counter] : -1,
    };

    public void AddDropItemCount(GamblerSlotType type, int addCount, bool isExWave)
    {
        if (CounterOf(type) is { } counter)
            m_DropItemCounts[counter == PlatinumBoxes && isExWave ? ExPlatinumBoxes : counter] += addCount;
    }

    public int GetDropItemTotalCount() => m_DropItemCounts.Sum();

    public long GetTotalCrownValue() => (long)m_CrownValue * m_DropItemCounts[Crowns];

    public string GetDropItemCountsForServer() => string.Join(',', m_DropItemCounts);

    /// <summary>The contents of all boxes won.</summary>
    public List<DropItemData> GetAllDropItemDatas() =>
    [
        .. Contents(m_DropPlatinumBoxItemDatas, m_DropItemCounts[PlatinumBoxes]),
        .. Contents(m_DropRedBoxItemDatas, m_DropItemCounts[RedBoxes]),
        .. Contents(m_DropWoodBoxItemDatas, m_DropItemCounts[WoodBoxes]),
        .. Contents(m_DropPlatinumBoxExItemDatas, m_DropItemCounts[ExPlatinumBoxes]),
    ];

    /// <summary>Shows the earlier rewards again after an interruption.</summary>
    public void RecoveryGUI(QorBattleStageGUI? gui)
    {
        ShowBoxes(gui, DropItemType.PlatinumBox, m_DropItemCounts[PlatinumBoxes]);
        ShowBoxes(gui, DropItemType.SilverBox, m_DropItemCounts[RedBoxes]);
        ShowBoxes(gui, DropItemType.WoodBox, m_DropItemCounts[WoodBoxes]);
        ShowBoxes(gui, DropItemType.PlatinumBox, m_DropItemCounts[ExPlatinumBoxes]);
    }

    static int? CounterOf(GamblerSlotType type) => type switch
    {
        GamblerSlotType.G_PLATINUM_BOX => PlatinumBoxes,
        GamblerSlotType.G_RED_BOX => RedBoxes,
        GamblerSlotType.G_WOOD_BOX => WoodBoxes,
        GamblerSlotType.G_GOLDEN_TIME => Crowns,
        _ => null,
    };

    private protected override void Exchange(SnapshotPass s)
    {
        s.Int("ggsd_lri", ref m_LotResultIndex);
        s.Counters("ggsd_dic", ref m_DropItemCounts);
    }
}
