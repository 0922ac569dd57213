namespace Vantoria.Game.Ui.Frame;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorPublicManager
{
    public Camera? MainCamera;
}
