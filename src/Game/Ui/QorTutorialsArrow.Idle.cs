namespace Vantoria.Game.Ui;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorTutorialsArrow
{
    public bool debugAspectLock;
}
