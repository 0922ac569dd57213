namespace Vantoria.Game.Data.Running;

/// <summary>The slot machine's game in progress.</summary>
public partial class QorCasinoSlotData
{
    /// <summary>The fewest and the most free games that the lottery runs through.</summary>
    internal int[] freeGameLimitCount = new int[2];

    /// <summary>The planned results, one for each spin: three symbols, then the free games that it starts.</summary>
    internal List<string> listSlotResult = [];

    /// <summary>The bets played since the last report.</summary>
    internal List<int> listBetNumber = [];

    /// <summary>The server gives it and gets it back.</summary>
    internal int defeatEventId;

    internal int enemyId;
    internal int enemyHp;

    /// <summary>Each defeat makes the enemy stronger.</summary>
    internal int enemyDefeatCount;

    /// <summary>Damage since the last report.</summary>
    internal int enemyTotalDamage;

    /// <summary>Defeats since the last report.</summary>
    internal int enemyAddDefeatCount;

    public string GetBetNumberString() => string.Join(',', listBetNumber);

    public void SetFreeGameCountFromServer(JsonList? list)
    {
        if (list is [int fewest, int most])
            (freeGameLimitCount[0], freeGameLimitCount[1]) = (fewest, most);
    }

    /// <summary>The text may still hold the server's marker.</summary>
    public void SetSlotResultString(string text)
    {
        if (text != "")
            listSlotResult = [.. Rules.RemoveKey(text).Split(',')];
    }
}
