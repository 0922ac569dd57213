namespace Vantoria.Game.Data.Running;

// Choices for the next battle, and the results of the last one.
public partial class QorDynamicStatusManager
{
    /// <summary>The kind of the stage that is played.</summary>
    public enum BattleType
    {
        NormalBattle = EventStageType.AreaNormal,
        EventStage = EventStageType.Normal,
        TreasureShip = EventStageType.Special,
        Guerrilla = EventStageType.Guerrilla,
        ExTreasureShip = EventStageType.ExTreasureShip,
        Week = EventStageType.Week,
        Collabo = EventStageType.Collabo,
        Seasonal = EventStageType.Seasonal,
        OneTime = EventStageType.OneTime,
        Casino = EventStageType.Casino,
        BanKakusei = EventStageType.BanKakusei,
        LevelChange_Collabo = EventStageType.LevelChange_Collabo,
        ChaseTreasureShip = EventStageType.ChaseTreasureShip,
        PlayTimeLimit = EventStageType.PlayTimeLimit,
        ClearOneTime = EventStageType.ClearOneTime,
        CoinDungeon = EventStageType.CoinDungeon,
        FrontierStage = EventStageType.FrontierStage,
        FrontierOneTime = EventStageType.FrontierOneTime,
        DamageTrial = EventStageType.DamageTrial,
        TowerCollapse = EventStageType.TowerCollapse,
        ClearOneTimeConnection = EventStageType.ClearOneTimeConnection,
        ClearTwoTime = EventStageType.ClearTwoTime,
        CheckerBasters = EventStageType.CheckerBasters,
    }

    public enum BattleResult
    {
        None = 0,
        Lose = 1,
        Win = 2,
    }

    const int FirstStage = 101;

    internal int SelectStageID;

    /// <summary>The stage's rank.</summary>
    internal int SelectStageLV = 1;

    internal int SelectStageWeek;
    internal int SelectStageRatioEnt;
    internal int SelectStageRatioCoin;
    internal EventStageType SelectStageEventType;

    /// <summary>The story told before the stage.</summary>
    internal string SelectStory = "";

    internal BattleType SelectBattleType;
    internal BattleResult SelectBattleResult;
    internal BattleResult oldSelectBattleResult;

    /// <summary>The helper as the server described them: see <see cref="TakeHelper"/>.</summary>
    internal JsonTable SelectFriendData = [];

    internal int SelectFriendCode;

    /// <summary>Whether the helper is a friend.</summary>
    internal int SelectFriendFlag;

    // The helper's pet; its bonuses come with the server's plan.
    internal int SelectFrinedSupporter, SelectFrinedSupporterLV;
    internal int SelectFrinedSupporterAtk, SelectFrinedSupporterHP;

    /// <summary>A battle start is under way.</summary>
    internal bool GotoBattle;

    /// <summary>The stage select is entered after a battle.</summary>
    internal bool isAfterBattle;

    internal bool UseNavigationTicket;
    internal bool isChallengeStage;
    internal bool SelectFixedDeckStage;
    internal bool IsAnniv17Gauge;

    /// <summary>Seconds.</summary>
    internal float SelectStageClearTime;

    internal long eventStagePrice;
    internal bool GetBattleFreeTicket;
    internal bool GetBattleRedTicket;

    /// <summary>The battle that is planned, played or just over.</summary>
    internal readonly QorBattleData2 BattleData = new();

    internal long DamageTrialMaxDmage;
    internal int retrySelectStageID;
    internal int retrySelectStageLV = 1;
    internal bool isRetryKickButton;

    /// <summary>Event row of the coin dungeon that is open at the moment.</summary>
    internal JsonTable? PurchaseCoinDungeonData;

    /// <summary>When the server told of it: its remaining time counts from then.</summary>
    internal DateTime PurchaseCoinDungeonTime;

    internal bool PurchaseTimeLimitedStageFlag;

    internal ChosenHunt Hunt = ChosenHunt.None;
    internal readonly QorSubjugationData subjugationData = new();
    internal readonly QorSubjugationGimmickData subjugationGimmickData = new();

    /// <summary>The enemies that hunts offer until the game is started again, by their place among the candidates.</summary>
    internal readonly List<int> SelectSubjugationEnemyIDList = [];

    public int RetrySelectStageID => retrySelectStageID;

    public int RetrySelectStageLV => retrySelectStageLV;

    public bool IsRetryKickButton
    {
        get => isRetryKickButton;
        set => isRetryKickButton = value;
    }

    /// <summary>Takes a drop value apart, in which the server and the tables pack the kind of a drop and its item.</summary>
    public static void DivideDropItemKindAndId(int _dropValue, out DropItemType _kind, out int _itemId)
    {
        var unit = _dropValue < 10_000_000 ? 1_000_000 : 10_000_000;
        _kind = (DropItemType)(_dropValue / unit);
        _itemId = _dropValue % unit;
    }

    public void SetRetryStage(int id, int level)
    {
        retrySelectStageID = id;
        retrySelectStageLV = level;
    }

    /// <summary>The battle begins: the map must not offer it once more.</summary>
    internal void EndRetryKick()
    {
        if (isRetryKickButton)
            SetRetryStage(0, 0);
        isRetryKickButton = false;
    }

    /// <summary>Another player's companion joins the next battle with their pet. Nobody does when the row is empty.</summary>
    internal void TakeHelper(JsonTable helper, int code, int flag)
    {
        (SelectFriendData, SelectFriendCode, SelectFriendFlag) = (helper, code, flag);
        (SelectFrinedSupporter, SelectFrinedSupporterLV) = (helper.Int("chara_sup"), helper.Int("chara_sup_lv"));
        SelectFrinedSupporterAtk = SelectFrinedSupporterHP = 0;
    }

    public bool IsDamageTrialStage() => SelectBattleType == BattleType.DamageTrial;

    public bool IsChaseTreasureShipBattle() => SelectBattleType == BattleType.ChaseTreasureShip;

    /// <summary>Keeps the best damage and returns it.</summary>
    public long UpdateDamageTrialMaxDamage(long getDamage) => DamageTrialMaxDmage = Math.Max(DamageTrialMaxDmage, getDamage);

    void ClearBattle()
    {
        SelectStory = "";
        GotoBattle = false;
        SelectStageID = FirstStage;
        SelectStageLV = 1;
        TakeHelper([], 0, 0);
        isAfterBattle = false;
        SelectBattleType = BattleType.NormalBattle;
        SelectBattleResult = BattleResult.None;
        BattleData.Init(clearFriendInfo: true);
        GetBattleFreeTicket = GetBattleRedTicket = false;
        isBattleResume = isBattleAbort = false;
        SelectSubjugationEnemyIDList.Clear();
        SetRetryStage(0, 1);
    }
}
