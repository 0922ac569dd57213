namespace Vantoria.Game.Screens.StageSelect.Departure;

/// <summary>The same with the lowest ranks first; who passes the filter still leads.</summary>
public class QorDressSortClassDesc(QorSelectBacker selectBacker) : QorDressSortClass(selectBacker)
{
    protected override int Score(int rank, bool passes) => (passes ? Passed : 0) - rank;
}
