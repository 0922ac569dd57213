namespace Vantoria.Game.Screens;

/// <summary>Keeps the higher ranks of some stages closed.</summary>
public partial class QorStageAdjuster
{
    /// <summary>Texts that list stages, and the highest rank of each.</summary>
    const int AdjustStageInformations = 800001502, AdjustRankInformations = 800001503;

    static readonly Dictionary<int, int> mRankLimitDatas = [];

    public static QorStageAdjuster Instance { get; } = new();

    /// <summary>Once the tables are loaded.</summary>
    public void initialize()
    {
        mRankLimitDatas.Clear();
        var stages = QorDataTableManager.Instance.GetText(AdjustStageInformations).Split('$');
        var ranks = QorDataTableManager.Instance.GetText(AdjustRankInformations).Split('$');
        if (stages.Length != ranks.Length)
            return;
        for (int i = 0; i < stages.Length; i++)
            if (int.TryParse(stages[i], out int stage) && int.TryParse(ranks[i], out int rank) && stage > 0 && rank > 0)
                mRankLimitDatas[stage] = rank;
    }

    public bool isRankLimited(int stageId, int rank) => getLimitRank(stageId) < rank;

    public int getLimitRank(int stageId) => mRankLimitDatas.GetValueOrDefault(stageId, int.MaxValue);
}
