namespace Vantoria.Game.Data.Running;

// The next battle as the player has chosen it on the map, and its outcome.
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

    /// <summary>The battle that is planned, played or just over: what happens in it, for the report.</summary>
    internal readonly QorBattleData2 BattleData = new();

    // What the server is told of the choice, with the request for a plan or with the result.

    internal int SelectStageID;

    /// <summary>The stage's rank.</summary>
    internal int SelectStageLV = 1;

    internal BattleType SelectBattleType;
    internal int SelectStageWeek;
    internal int SelectStageRatioEnt, SelectStageRatioCoin;
    internal bool UseNavigationTicket;

    /// <summary>The helper as the server described them: see <see cref="TakeHelper"/>.</summary>
    internal JsonTable SelectFriendData = [];

    internal int SelectFriendCode;

    /// <summary>Whether the helper is a friend.</summary>
    internal int SelectFriendFlag;

    // The helper's pet; its bonuses come with the server's plan.
    internal int SelectFrinedSupporter, SelectFrinedSupporterLV;
    internal int SelectFrinedSupporterAtk, SelectFrinedSupporterHP;

    internal ChosenHunt Hunt = ChosenHunt.None;
    internal readonly QorSubjugationData subjugationData = new();
    internal readonly QorSubjugationGimmickData subjugationGimmickData = new();

    // What the server isn't told, but is stored with the battle.

    internal BattleResult SelectBattleResult;
    internal bool isChallengeStage;

    /// <summary>Seconds that the battle has taken on stages that measure them.</summary>
    internal float SelectStageClearTime;

    internal long DamageTrialMaxDmage;

    /// <summary>The battle has brought tickets, which the map tells.</summary>
    internal bool GetBattleFreeTicket, GetBattleRedTicket;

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
        SelectStageID = FirstStage;
        SelectStageLV = 1;
        SelectStageWeek = SelectStageRatioEnt = SelectStageRatioCoin = 0;
        UseNavigationTicket = isChallengeStage = false;
        TakeHelper([], 0, 0);
        Hunt = ChosenHunt.None;
        SelectBattleType = BattleType.NormalBattle;
        SelectBattleResult = BattleResult.None;
        BattleData.Init(clearFriendInfo: true);
        (SelectStageClearTime, DamageTrialMaxDmage) = (0, 0);
        GetBattleFreeTicket = GetBattleRedTicket = false;
        InterruptedBattle = InterruptedBattle.None;
    }
}
