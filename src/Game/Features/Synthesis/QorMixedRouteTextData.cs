namespace Vantoria.Game.Features.Synthesis;

/// <summary>Where an item is found, in words.</summary>
[StillToCome]
public class QorMixedRouteTextData
{
    public QorMixedRouteTextData getMixedItemRouteTextID(int itemid, int index) => this;
}
