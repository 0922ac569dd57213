namespace Vantoria.Game.Screens;

// Lists that the login makes from the master tables, so that later screens need not search them.
public partial class QorDynamicStatusManager
{
    /// <summary>How much a vampire drains: by the rate's row and the member's copies.</summary>
    internal readonly float[][] VampireAtkPowerRate = [.. Enumerable.Range(0, 5).Select(_ => Enumerable.Repeat(1f, 11).ToArray())];

    // Event stages that get notifications, by kind.
    internal List<int> TreasureBoxAttackLocalNotificationStageID = [];
    internal List<int> NightMareHalloweenLocalNotificationStageID = [];
    internal List<int> TreasureHouseLocalNotificationStageID = [];
    internal List<int> IceLandNotificationStageID = [];
    internal List<int> GuerrillaBossNotificationStageID = [];

    /// <summary>All members, ascending.</summary>
    internal List<int> CharacterIDList = [];
    internal List<int> EvolutionPossibleSupporterList = [];

    internal List<int> VisitedAdvertisementIDList = [];
    internal List<int> AdvertisementDisplayList = [];

    /// <summary>Rankings that run now, by stage.</summary>
    internal Dictionary<int, int> InSessionLimitRankingIDList = [];
    internal int InSessionLimitRankingID = -1;
    internal int RankingPercnetDataIndex = -1;

    internal bool OpenPointExchangeSystem;
    internal bool OpenFrontierExchangeSystem;
    internal bool NormalTreasureShipEvent;
    internal bool EventTreasureShipEvent;
    internal bool MapleShipEvent;
    internal bool DreamCircusShipEvent;
    internal bool SearchEventFlag;

    /// <summary>Members by ability.</summary>
    internal Dictionary<int, List<int>> CharaIDDictionaryFromCharacteristicID = [];

    /// <summary>Exchange points by item.</summary>
    internal Dictionary<int, int> QZValueDictionaryFromItemID = [];

    // Places in the member filters, by job.
    internal Dictionary<int, int> LapsFilterSortIDDictionary = [];
    internal Dictionary<int, int> TreasureBoxFilterSortIDDictionary = [];
    internal Dictionary<int, int> BossFilterSortIDDictionary = [];

    internal Dictionary<int, List<int>> RewardIDListFromStageID = [];
    internal List<QorEventBannerSortClass> WorldMapBannerDataIDList = [];
    internal List<QorEventBannerSortClass> EventBannerInfoDataIDList = [];
    internal List<int> LeaderSkillHaveWeaponIDList = [];

    // Weapons of evolved jobs, by category.
    internal Dictionary<int, List<int>> PlayerEvolutionWeaponIDList = [];
    internal Dictionary<int, List<int>> MemberEvolutionWeaponIDList = [];

    /// <summary>Rows of the frontier exchange; the key is the item's id followed by the planet's.</summary>
    internal Dictionary<string, int> FrontierExChageIDList = [];

    public void SetVampireDrainAtkPowerRate() => throw new NotImplementedException();

    public void SetNotificationEventStageID() => throw new NotImplementedException();

    public void SetCharacterIDList() => throw new NotImplementedException();

    public void SetEvolutionPossibleSupporterList() => throw new NotImplementedException();

    public void SetAdvertisementDisplayList() => throw new NotImplementedException();

    public void CheckInSessionLimitRanking() => throw new NotImplementedException();

    public void CheckOpenPointExchangeSystem() => throw new NotImplementedException();

    public void CheckOpenFrontierExchangeSystem() => throw new NotImplementedException();

    public void CreateCharaIDDictionaryFromCharacteristicID() => throw new NotImplementedException();

    public void CreateQZValueDictionaryFromItemID() => throw new NotImplementedException();

    public void CreateFilterSortIDDictionary() => throw new NotImplementedException();

    /// <summary>999 for a job that the filter does not name.</summary>
    public int GetFilterSortIDDictionary(int jobId, int type) => throw new NotImplementedException();

    public void SetRewardIDListFromStageID() => throw new NotImplementedException();

    public void SetWorldMapEventBannerDataIDList() => throw new NotImplementedException();

    public void CheckTreasureShipEvent() => throw new NotImplementedException();

    public void CheckSearchEventFlag() => throw new NotImplementedException();

    public void CheckItemMixedEventFlag() => throw new NotImplementedException();

    public void CheckItemMixedEventItems() => throw new NotImplementedException();

    public void CreateLeaderSkillHaveWeaponIDList() => throw new NotImplementedException();

    public void CreateEvolutionWeaponIDList() => throw new NotImplementedException();

    public void CreateFrontierExChangeIDList() => throw new NotImplementedException();
}
