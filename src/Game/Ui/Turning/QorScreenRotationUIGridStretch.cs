namespace Vantoria.Game.Ui.Turning;

/// <summary>The same for the grid that it has found at its creation. For template authors; no template uses it yet.</summary>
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
