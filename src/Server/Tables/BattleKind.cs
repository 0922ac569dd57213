namespace Vantoria.Server.Tables;

/// <summary>Kinds of battles. The kind of an event stage selects one. Kinds without special rules on the server have no name.</summary>
internal enum BattleKind
{
    TreasureShip = 3,

    /// <summary>A stage that is open for a few hours of a day.</summary>
    ShortVisit = 4,

    RunawayShip = 5,

    /// <summary>A stage without a battle.</summary>
    MedalHouse = 10,

    Hunt = 13,

    /// <summary>A stage that can be played only for some minutes after it has opened.</summary>
    Hourglass = 14,

    /// <summary>A stage that is bought for a limited time.</summary>
    CoinStage = 16,

    Planet = 17,

    /// <summary>The guardian on the way to the next planet.</summary>
    Guardian = 18,

    DamageTrial = 19,
    FallingTower = 20,

    /// <summary>A stage with a limited number of wins a day.</summary>
    FewPlays = 22,
}
