namespace Vantoria.Game.Battle.Manager;

// Keeps the battle for the case that the program ends.
public partial class QorBattleManager
{
    /// <param name="battleResult">The result is shown: units are not kept.</param>
    public void ResumeSnapshot(bool battleResult, bool saving) { }
}
