namespace Vantoria.Game.Ui.Timing;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorObjectRangeCheckController
{
    public void ClearChild() => child.Clear();
}
