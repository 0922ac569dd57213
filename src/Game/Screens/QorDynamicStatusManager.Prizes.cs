namespace Vantoria.Game.Screens;

// What the point exchange and the frontier exchange offer, with the tag under which the server knows the list.
public partial class QorDynamicStatusManager
{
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

        /// <summary>Its materials pay for the prize.</summary>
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

    public void SetPointPrizeInfoList(JsonTable _ht) => throw new NotImplementedException();

    public void SetFrontierPrizeInfoList(JsonTable _ht) => throw new NotImplementedException();
}
