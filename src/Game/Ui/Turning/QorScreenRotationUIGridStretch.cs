namespace Vantoria.Game.Ui.Turning;

/// <summary>Adjusts the grid on its own object to the screen's orientation. For template authors; no template uses it yet.</summary>
public class QorScreenRotationUIGridStretch : QorScreenRotationGridStretch
{
    Grid? myGrid;

    protected override Grid? Target => myGrid.Alive();

    protected override void CreationStep()
    {
        myGrid = Object.Get<Grid>();
        base.CreationStep();
    }
}
