namespace Vantoria.Game.Data.Running;

/// <summary>The casino's state for the whole run.</summary>
public partial class QorCasinoInfo
{
    public const long MAX_CASINO_MEDAL = 9_000_000_000_000_000_000;

    internal int betMedal;

    /// <summary>Index of the step that changes the bet.</summary>
    internal int rateIndex;

    /// <summary>The highest bet now, of each game.</summary>
    internal int maxBet, maxBetPoker;

    /// <summary>Stamina that one spin costs.</summary>
    internal int slotCP;

    /// <summary>Token of the planned results; 0 when there are none and the next spin requests some.</summary>
    internal int token;

    /// <summary>Spins played on the planned results.</summary>
    internal int executionCount;

    /// <summary>The game being played; 0 none.</summary>
    internal CasinoGameType GemeType;

    internal readonly QorCasinoSlotData casinoSlotData = new();

    public bool IsCasinoToken() => token != 0;

    /// <summary>The player's medals after an addition, limited to the valid range.</summary>
    public long GetAddCasinoMedal(long add) =>
        add > MAX_CASINO_MEDAL - User.CasinoMedal ? MAX_CASINO_MEDAL : Math.Max(User.CasinoMedal + add, 0);

    public void SetGameBetMax(int value)
    {
        if (GemeType == CasinoGameType.Poker)
            maxBetPoker = value;
        else if (GemeType == CasinoGameType.Slot)
            maxBet = value;
    }
}
