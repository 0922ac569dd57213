namespace Vantoria.Game.Screens.Title;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorTouchPanel
{
    public void SetPanelPosByIndexXY(int xIndex, int yIndex)
    {
        Place = targetFirstPosition + new Vector3(moveInterval.X * xIndex, moveInterval.Y * yIndex, 0);
        (currentIndexX, currentIndexY) = (xIndex, yIndex);
        StartRoutine(Settle(PlacingTime));
    }
}
