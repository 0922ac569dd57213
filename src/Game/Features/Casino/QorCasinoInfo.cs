namespace Vantoria.Game.Features.Casino;

/// <summary>The casino's state for the whole run.</summary>
public partial class QorCasinoInfo
{
    internal int stamina;

    /// <summary>Stamina that one spin costs.</summary>
    internal int slotCP;

    /// <summary>Of the planned results; 0: none are held, the next spin asks for some.</summary>
    internal int token;

    /// <summary>Spins played on the planned results.</summary>
    internal int executionCount;

    internal readonly QorCasinoSlotData casinoSlotData = new();
}
