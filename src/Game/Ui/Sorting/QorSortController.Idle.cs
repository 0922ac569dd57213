namespace Vantoria.Game.Ui.Sorting;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorSortController
{
    public void TapClearButton() { }
}
