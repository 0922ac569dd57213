namespace Vantoria.Game.Ui;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorMixedRouteTextData
{
    public QorMixedRouteTextData getMixedItemRouteTextIDIndex(int itemid, int index) => getMixedItemRouteTextID(itemid, 0);

    public int GetTextID(int index) => IsTextIDActive(index) ? textid[index] : RouteTextIDErrorID;

    public int GetTextIDForce(int index) => textid[index];
}
