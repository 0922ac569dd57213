/*
 * Sets the grid's cells from cellSizeV when upright, else from cellSizeH, and repositions it.
 */
namespace Vantoria.Game.Ui.Turning;

/// <summary>Gives the grid beside it other cells when the screen is turned.</summary>
public class QorScreenRotationGridStretch : TurnedLayout
{
    public bool cellSizeStretch;
    public Vector2 cellSizeH, cellSizeV;

    protected virtual Grid? Target => Object.Get<Grid>();

    public override void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa)
    {
        if (Target is not { } grid)
            return;
        if (cellSizeStretch)
        {
            var size = IsUpright(sa) ? cellSizeV : cellSizeH;
            (grid.CellWidth, grid.CellHeight) = (size.X, size.Y);
        }
        // Runs even without cellSizeStretch, so a turn lays the grid out again with its old cells.
        grid.Reposition();
    }
}
