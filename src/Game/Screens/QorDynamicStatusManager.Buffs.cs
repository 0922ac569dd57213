namespace Vantoria.Game.Screens;

// Stages that have an event buff or a drop list now, as the world map marks them, and the frontier's bonus stages.
public partial class QorDynamicStatusManager
{
    internal List<int> WorldMapEventBuffStageIDList = [];

    /// <summary>Buff rows by stage.</summary>
    internal Dictionary<int, List<int>> WorldMapEventBuffDataIDList = [];

    /// <summary>Categories by area.</summary>
    internal Dictionary<int, List<int>> WorldMapEventBuffLargeCategoryList = [];

    /// <summary>Buff types by row.</summary>
    internal Dictionary<int, List<int>> WorldMapEventBuffSmallCategoryList = [];

    internal Dictionary<int, List<int>> WorldMapEventBuffLargeCategoryListEachStageID = [];
    internal List<int> WorldMapDropItemListStageIDList = [];

    /// <summary>Drop rows by stage.</summary>
    internal Dictionary<int, List<int>> WorldMapDropItemListDataIDList = [];

    // Items by area; the maple ship has its own.
    internal Dictionary<int, List<int>> WorldMapDropItemIDList = [];
    internal Dictionary<int, List<int>> MapleShipDropItemIDList = [];

    /// <summary>The maple ship's first drop row, by area.</summary>
    internal Dictionary<int, int> MapleDropItemStageIDList = [];

    internal List<int> RankWorldMapDropItemIDList = [];

    /// <summary>By stage.</summary>
    internal Dictionary<int, QorSSSBonusStageInfoClass> SSSBonusStageInfoList = [];

    /// <summary>By planet.</summary>
    internal Dictionary<int, QorSSSFriendBonusInfoClass> SSSFriendBonusInfoList = [];

    /// <summary>Bonus stages whose opening was shown.</summary>
    internal List<int> isExcedSSSBonusStageOpenEffectList = [];
    internal Dictionary<int, bool> BonusStageOpenList = [];

    public void SetWorlMapEventBuffStageID() => throw new NotImplementedException();

    public void SetWorlMapDropItemListStageID() => throw new NotImplementedException();

    public bool CheckEventBuffStageIsOpen(int sid, int battletype) => throw new NotImplementedException();

    public int ChangeWorldMapEventBuffTypeToLeargCategory(int type) => throw new NotImplementedException();

    public void SetSSSBonusStageInfoListData(JsonTable ht) => throw new NotImplementedException();

    public void SetSSSFriendBonusInfoListData(JsonTable ht) => throw new NotImplementedException();

    public void SetBonusStageOpenList(JsonTable ht) => throw new NotImplementedException();

    public bool GetBonusStageOpenList(int index) => throw new NotImplementedException();
}
