namespace Vantoria.Game.Ui.Icons;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorDropIncreaseItemIconGUI
{
    // This page shows no mastery; its screens treat all icons alike.
    public void SetMaxSprite() { }

    public void HideAll()
    {
        dispNew = false;
        Show(newSprite, false);
    }
}
