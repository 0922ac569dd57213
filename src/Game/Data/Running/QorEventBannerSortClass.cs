namespace Vantoria.Game.Data.Running;

/// <summary>An event banner and its place in the order.</summary>
public class QorEventBannerSortClass
{
    /// <summary>Row of the event details table.</summary>
    public int ID;

    public int sortID;
}
