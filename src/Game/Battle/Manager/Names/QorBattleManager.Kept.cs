namespace Vantoria.Game.Battle.Manager;

// The battle outlasts the program's end, under the names by which units and screens ask for it.
public partial class QorBattleManager
{
    /// <summary>A stored battle is loaded: its data comes from the snapshot.</summary>
    internal bool resumeRecoveryFlag => TakenUp.IsLoading;

    public void ResumeSnapshot(bool battleResult, bool saving) => Keeper.Keep(battleResult, saving);

    public void ResumeRecoveryDataMember() => QorBattleResume.Instance.GetBattleManagerData(this);

    internal void NoteChange() => Keeper.NoteChange();
}
