namespace Vantoria.Game.Ui.Turning;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorScreenAnchor
{
    public Mode anchorMode;
}
