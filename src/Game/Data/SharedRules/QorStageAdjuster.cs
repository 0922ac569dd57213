namespace Vantoria.Game.Data.SharedRules;

/// <summary>Keeps the higher ranks of some stages closed, and sets the ranks of a stage in rows.</summary>
public class QorStageAdjuster
{
    /// <summary>Texts that list stages, and the highest rank of each.</summary>
    const int AdjustStageInformations = 800001502, AdjustRankInformations = 800001503;

    /// <summary>Ranks in a row, and how far apart they stand.</summary>
    const int MaxRank = 5;
    internal const float MinWidth = 170;

    static readonly Dictionary<int, int> mRankLimitDatas = [];

    public static QorStageAdjuster Instance { get; } = new();

    /// <summary>Initializes the layout; call it once the tables are loaded.</summary>
    public void initialize()
    {
        mRankLimitDatas.Clear();
        var stages = Tables.GetText(AdjustStageInformations).Split('$');
        var ranks = Tables.GetText(AdjustRankInformations).Split('$');
        if (stages.Length != ranks.Length)
            return;
        for (var i = 0; i < stages.Length; i++)
            if (int.TryParse(stages[i], out var stage) && int.TryParse(ranks[i], out var rank) && stage > 0 && rank > 0)
                mRankLimitDatas[stage] = rank;
    }

    public bool isRankLimited(int stageId, int rank) => getLimitRank(stageId) < rank;

    public int getLimitRank(int stageId) => mRankLimitDatas.GetValueOrDefault(stageId, int.MaxValue);

    /// <summary>Centres every row; hidden ranks take no space.</summary>
    public void adjustPositionLevelBases(ref QorLevelBase[] bases)
    {
        var x = RowStart(bases, 0);
        for (var i = 0; i < bases.Length; i++)
        {
            if (bases[i].Object.Active)
            {
                var node = bases[i].Transform;
                node.LocalPosition = node.LocalPosition with { X = x };
                x += MinWidth;
            }
            if ((i + 1) % MaxRank == 0)
                x = RowStart(bases, i + 1);
        }
    }

    /// <summary>Distance between the first and the last shown level; 0 when the row is not full.</summary>
    float getDistanceBetweenLevelBases(QorLevelBase[] bases, int start, int end)
    {
        if (end - start <= 0 || end >= bases.Length)
            return 0;
        var shown = 0;
        for (var i = start; i <= end; i++)
            if (bases[i].Object.Active)
                shown++;
        return shown == 0 ? 0 : MinWidth * (shown - 1);
    }

    public void print()
    {
        Log.Write($"rank limit data length->{mRankLimitDatas.Count}");
        foreach (var (stage, rank) in mRankLimitDatas)
            Log.Write($"key->{stage} value->{rank}");
    }

    float RowStart(QorLevelBase[] bases, int first) => -0.5f * getDistanceBetweenLevelBases(bases, first, first + MaxRank - 1);

    /// <summary>Collision setting of two layers before a stage changed it.</summary>
    public class LayerCollisionMatrixData
    {
        public Layer Layer1, Layer2;
        public bool Ignore;
    }
}
