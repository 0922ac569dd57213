namespace Vantoria.Game.Screens.StageSelect.Departure;

/// <summary>The same with the lowest ranks first; helpers that pass the filter still lead.</summary>
public class QorDressSortClassDesc(QorSelectBacker selectBacker) : QorDressSortClass(selectBacker)
{
    protected override int Score(int rank, bool passes) => (passes ? Passed : 0) - rank;
}
