namespace Vantoria.Game.Data.Running;

// Prizes of the point exchange and the frontier exchange, with the server's tag for each list.
public partial class QorDynamicStatusManager
{
    const int MaxMaterials = 10;

    public struct PointPrizeInfo
    {
        public int eID;
        public int ItemID;
        public int PointCost;
        public int RemainingNumber;
        public string? StartTime;
        public string? EndTime;
        public int SortID;
    }

    public struct FrontierPrizeInfo
    {
        public int eID;
        public int ItemID;

        /// <summary>Planet whose materials are the price.</summary>
        public int planetID;

        public int RemainingNumber;
        public string? StartTime;
        public string? EndTime;
        public int SortID;
        public List<int> MaterialID;
        public List<int> MaterialNum;
    }

    internal List<PointPrizeInfo> PointPrizeInfoList = [];
    internal List<FrontierPrizeInfo> FrontierPrizeInfoList = [];

    // "-1" asks for the whole list.
    internal string? PointPrizeInfoHash = "-1";
    internal string? FrontierPrizeInfoHash = "-1";
    internal string? CasinoPrizeInfoHash = "-1";

    /// <summary>A reply without rows says that the list has not changed.</summary>
    public void SetPointPrizeInfoList(JsonTable _ht)
    {
        if (PrizeRows(_ht, "pil") is { } rows)
            PointPrizeInfoList =
            [
                .. rows.Select(CreatePointPrizeInfoData).Where(prize => prize.eID != 0 && prize.ItemID != 0).OrderBy(prize => prize.SortID),
            ];
    }

    public void SetFrontierPrizeInfoList(JsonTable _ht)
    {
        if (PrizeRows(_ht, "fpil") is { } rows)
            FrontierPrizeInfoList =
            [
                .. rows.Select(CreateFrontierPrizeInfoData).Where(prize => prize.eID != 0 && prize.ItemID != 0).OrderBy(prize => prize.SortID),
            ];
    }

    PointPrizeInfo CreatePointPrizeInfoData(JsonTable h) => new()
    {
        eID = h.Int("eid"),
        ItemID = h.Int("iid"),
        PointCost = h.Int("pc"),
        RemainingNumber = h.Int("rn"),
        StartTime = h.Text("st"),
        EndTime = h.Text("et"),
        SortID = h.Int("sort"),
    };

    FrontierPrizeInfo CreateFrontierPrizeInfoData(JsonTable h)
    {
        var prize = new FrontierPrizeInfo
        {
            eID = h.Int("eid"),
            ItemID = h.Int("iid"),
            planetID = h.Int("pid"),
            RemainingNumber = h.Int("rn"),
            StartTime = h.Text("st"),
            EndTime = h.Text("et"),
            SortID = h.Int("sort"),
            MaterialID = [],
            MaterialNum = [],
        };
        if (!FrontierExChageIDList.TryGetValue(FrontierKey(prize.ItemID, prize.planetID), out var union))
            return prize;

        const string table = "mst_frontier_item_unions";
        for (var n = 1; n <= MaxMaterials && Tables.GetIntFromLabel(table, union, "mid_" + n) is not 0 and var material; n++)
        {
            prize.MaterialID.Add(material);
            prize.MaterialNum.Add(Tables.GetIntFromLabel(table, union, "mnum_" + n));
        }
        return prize;
    }

    static IEnumerable<JsonTable>? PrizeRows(JsonTable reply, string key) =>
        reply.GetValueOrDefault(key) is JsonList { Count: > 0 } list ? list.Tables() : null;
}
