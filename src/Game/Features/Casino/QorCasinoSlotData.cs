namespace Vantoria.Game.Features.Casino;

/// <summary>The slot machine's game in progress.</summary>
public partial class QorCasinoSlotData
{
    /// <summary>The bets played since the last report.</summary>
    internal List<int> listBetNumber = [];

    /// <summary>The server gives it and gets it back.</summary>
    internal int defeatEventId;

    internal int enemyId;
    internal int enemyHp;

    /// <summary>Damage since the last report.</summary>
    internal int enemyTotalDamage;

    /// <summary>Defeats since the last report.</summary>
    internal int enemyAddDefeatCount;

    public string GetBetNumberString() => string.Join(',', listBetNumber);
}
