using System.Globalization;

namespace Vantoria.Game.Controllers.Girls;

/// <summary>The slot machine of the gambling girls in one battle. The server has drawn all its results beforehand.</summary>
public partial class QorGamblerGirlsSlotData
{
    const int Boxes = 5;
    const int Crowns = 3;
    const int ExPlatinumBoxes = 4;

    // Stands for each of the ten results that an unreadable text held.
    const string Unreadable = "8888888888";

    internal int[] m_LotResults = [(int)GamblerSlotType.G_OH_MY_GOD];

    /// <summary>Draws used so far.</summary>
    internal int m_LotResultIndex;

    /// <summary>Coins of one crown.</summary>
    internal int m_CrownValue;

    /// <summary>Which platinum results really give a box: 0 none, 1 every odd one, 2 every even one.</summary>
    internal int m_LotResultPlatinumBoxFlag;

    internal readonly List<DropItemData> m_DropPlatinumBoxItemDatas = [];
    internal readonly List<DropItemData> m_DropRedBoxItemDatas = [];
    internal readonly List<DropItemData> m_DropWoodBoxItemDatas = [];
    internal readonly List<DropItemData> m_DropPlatinumBoxExItemDatas = [];

    /// <summary>Won so far: platinum boxes, red boxes, wood boxes, crowns, platinum boxes of the extra wave.</summary>
    internal int[] m_DropItemCounts = new int[Boxes];

    /// <summary>What a box holds.</summary>
    public class DropItemData(DropItemType type, int itemId)
    {
        public DropItemType Type { get; set; } = type;

        public int ItemId { get; set; } = itemId;
    }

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
        m_DropItemCounts = new int[Boxes];
    }

    /// <summary>Each text is a hexadecimal number, each digit of its decimal form a result.</summary>
    public void SetLotResults(JsonList? data)
    {
        var digits = new StringBuilder();
        foreach (object? text in data ?? [])
            if (long.TryParse(ScrambledText.Plain(text?.ToString()), NumberStyles.HexNumber, CultureInfo.InvariantCulture, out long number))
                digits.Append(CultureInfo.InvariantCulture, $"{number}");
            else
                digits.Append(Unreadable);

        m_LotResults = digits.Length == 0
            ? [(int)GamblerSlotType.G_OH_MY_GOD]
            : [.. digits.ToString().Select(digit => char.IsAsciiDigit(digit) ? 500 + digit - '0' : (int)GamblerSlotType.G_OH_MY_GOD)];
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
        GamblerSlotType.G_PLATINUM_BOX => m_DropItemCounts[0] + m_DropItemCounts[ExPlatinumBoxes],
        GamblerSlotType.G_RED_BOX => m_DropItemCounts[1],
        GamblerSlotType.G_WOOD_BOX => m_DropItemCounts[2],
        GamblerSlotType.G_GOLDEN_TIME => m_DropItemCounts[Crowns],
        _ => -1,
    };

    public void AddDropItemCount(GamblerSlotType type, int addCount, bool isExWave)
    {
        int place = type switch
        {
            GamblerSlotType.G_PLATINUM_BOX => isExWave ? ExPlatinumBoxes : 0,
            GamblerSlotType.G_RED_BOX => 1,
            GamblerSlotType.G_WOOD_BOX => 2,
            GamblerSlotType.G_GOLDEN_TIME => Crowns,
            _ => -1,
        };
        if (place >= 0)
            m_DropItemCounts[place] += addCount;
    }

    public int GetDropItemTotalCount() => m_DropItemCounts.Sum();

    public long GetTotalCrownValue() => (long)m_CrownValue * m_DropItemCounts[Crowns];

    public string GetDropItemCountsForServer() => string.Join(',', m_DropItemCounts);

    /// <summary>The contents of all boxes won.</summary>
    public List<DropItemData> GetAllDropItemDatas()
    {
        List<DropItemData> all = [];
        GetDropItemDatas(all, m_DropPlatinumBoxItemDatas, m_DropItemCounts[0]);
        GetDropItemDatas(all, m_DropRedBoxItemDatas, m_DropItemCounts[1]);
        GetDropItemDatas(all, m_DropWoodBoxItemDatas, m_DropItemCounts[2]);
        GetDropItemDatas(all, m_DropPlatinumBoxExItemDatas, m_DropItemCounts[ExPlatinumBoxes]);
        return all;
    }

    public void Resume(JsonTable? ht)
    {
        if (ht is not null)
            Exchange(new(ht, Writes: true));
    }

    /// <summary>The results and contents come with the recovery plan.</summary>
    public void Recovery(JsonTable? ht)
    {
        if (ht is not null)
            Exchange(new(ht, Writes: false));
    }

    // More boxes than contents begin again with the first.
    static void GetDropItemDatas(List<DropItemData> dst, List<DropItemData> src, int count)
    {
        for (int i = 0; i < count && src.Count > 0; i++)
            dst.Add(src[i % src.Count]);
    }

    static void SetDropItemDatas(List<DropItemData> list, string? text)
    {
        list.Clear();
        foreach (var (type, item) in ScrambledText.Drops(text))
            list.Add(new(type, item));
    }

    void Exchange(SnapshotPass s)
    {
        s.Int("ggsd_lri", ref m_LotResultIndex);
        s.Counters("ggsd_dic", ref m_DropItemCounts);
    }

    /// <summary>Shows again what was won before the battle was interrupted.</summary>
    public void RecoveryGUI(QorBattleStageGUI? gui)
    {
        foreach (var (counter, type) in (ReadOnlySpan<(int, DropItemType)>)
            [(0, DropItemType.PlatinumBox), (1, DropItemType.SilverBox), (2, DropItemType.WoodBox), (4, DropItemType.PlatinumBox)])
        {
            for (int i = 0; i < m_DropItemCounts[counter]; i++)
                gui.Alive()?.AddBox(type);
        }
    }
}
