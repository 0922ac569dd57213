namespace Vantoria.Game.Data.Running;

/// <summary>The casino's state for the whole run.</summary>
public partial class QorCasinoInfo
{
    internal int stamina;
    internal int maxStamina;

    /// <summary>Seconds until a point of stamina comes back.</summary>
    internal int staminaRecoveryTime;

    /// <summary>From when that is counted, by the clock of the schedules.</summary>
    internal DateTime staminaUpdateTime;

    /// <summary>The highest bet now, of each game.</summary>
    internal int maxBet, maxBetPoker;

    /// <summary>Stamina that one spin costs.</summary>
    internal int slotCP;

    /// <summary>Of the planned results; 0: none are held, the next spin asks for some.</summary>
    internal int token;

    /// <summary>Spins played on the planned results.</summary>
    internal int executionCount;

    /// <summary>The game being played; 0 none.</summary>
    internal CasinoGameType GemeType;

    internal readonly QorCasinoSlotData casinoSlotData = new();

    public void SetStaminaUpdateTime(string? text)
    {
        if (Rules.GetFreeWordNotificationYMD(text, out var time))
            staminaUpdateTime = time;
    }

    public void SetGameBetMax(int value)
    {
        if (GemeType == CasinoGameType.Poker)
            maxBetPoker = value;
        else if (GemeType == CasinoGameType.Slot)
            maxBet = value;
    }
}
