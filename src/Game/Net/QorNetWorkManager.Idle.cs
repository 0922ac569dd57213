namespace Vantoria.Game.Net;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorNetWorkManager
{
    public bool useHTTPSNetWork;
}
