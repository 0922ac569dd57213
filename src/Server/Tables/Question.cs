namespace Vantoria.Server.Tables;

/// <summary>What a contest asks for, numbered as in its table.</summary>
internal enum Question
{
    HeaviestBlow = 1,

    /// <summary>Blows that one kick has led to.</summary>
    LongestChain = 2,

    FewestKicks = 3,
    MostCoins = 4,
    MostDamage = 5,
    QuickestWin = 6,
    WinsOnOneDay = 7,

    /// <summary>Wins with all three missions.</summary>
    PerfectWins = 8,

    DamageForEachKick = 9,

    /// <summary>Damage of a battle as near to a number as possible.</summary>
    NearestDamage = 10,

    DaysWithWin = 11,
    Wins = 12,
}
