namespace Vantoria.Game.Ui.Sorting;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorRangeGUI
{
    public void ClearMaxScale() => (GUITrans, Icon, xScale, yScale) = (null!, null, 0, 0);
}
