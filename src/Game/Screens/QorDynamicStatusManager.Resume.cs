namespace Vantoria.Game.Screens;

// An interrupted battle is continued from a snapshot; the casino and the draws have their own.
public partial class QorDynamicStatusManager
{
    internal bool isBattleResume;
    internal bool isBattleAbort;
    internal bool isCasinoResume;
    internal bool isSlotRedrawResume;

    /// <summary>Writes the chosen battle and its record into the snapshot.</summary>
    public void Resume(JsonTable ht) => throw new NotImplementedException();

    /// <summary>Takes the battle back from a snapshot. A damaged one gives false and changes nothing.</summary>
    public bool Recovery(JsonTable ht) => throw new NotImplementedException();
}
