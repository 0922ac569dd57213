namespace Vantoria.Game.Data.Running;

/// <summary>A prize for honeys of one planet.</summary>
internal readonly struct FrontierPrizeInfo
{
    const int MaxMaterials = 10;

    public readonly int eID, ItemID, planetID, RemainingNumber, SortID;
    public readonly string? StartTime, EndTime;

    /// <summary>The honeys that it costs, and how many of each. Without a price in the tables there are none.</summary>
    public readonly List<int> MaterialID = [], MaterialNum = [];

    public FrontierPrizeInfo(JsonTable row)
    {
        (eID, ItemID, planetID) = (row.Int("eid"), row.Int("iid"), row.Int("pid"));
        (RemainingNumber, SortID) = (row.Int("rn"), row.Int("sort"));
        (StartTime, EndTime) = (row.Text("st"), row.Text("et"));
        if (!Run.FrontierExChageIDList.TryGetValue(QorDynamicStatusManager.FrontierKey(ItemID, planetID), out var union))
            return;

        const string table = "mst_frontier_item_unions";
        for (var n = 1; n <= MaxMaterials && Tables.GetIntFromLabel(table, union, "mid_" + n) is not 0 and var material; n++)
        {
            MaterialID.Add(material);
            MaterialNum.Add(Tables.GetIntFromLabel(table, union, "mnum_" + n));
        }
    }
}
