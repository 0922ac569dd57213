namespace Vantoria.Game.Battle.Results;

/// <summary>Gives the grid beside it other cells when the screen is turned.</summary>
public class QorScreenRotationGridStretch : Component
{
    public bool cellSizeStretch;
    public Vector2 cellSizeH, cellSizeV;

    /// <summary>Heard from the screen when it was turned.</summary>
    public void ChangeScreenRotationStretch()
    {
        if (QorSceneManager.Instance is { } scenes)
            ChangeScreenRotationStretch(scenes.ScreenAcpect);
    }

    public void ChangeScreenRotationStretch(QorSceneManager.SCREEN_ACPECT sa)
    {
        if (Object.Get<Grid>() is not { } grid)
            return;
        if (cellSizeStretch)
        {
            var size = sa == QorSceneManager.SCREEN_ACPECT.VERTICAL ? cellSizeV : cellSizeH;
            (grid.CellWidth, grid.CellHeight) = (size.X, size.Y);
        }
        grid.Reposition();
    }

    protected override void CreationStep() => ChangeScreenRotationStretch();
}
