namespace Vantoria.Game.Screens.Friends.Rankings;

/// <summary>One of the two best players on his block, with his princess beside him.</summary>
public class PodiumPlace : Component
{
    public QorRankingSubViewChildListItem Plate;
    public RoomFigure Player, Princess;

    /// <summary>Null while the place is empty.</summary>
    internal void Show(RankedPlayer? ranked)
    {
        Object.SetActive(ranked != null);
        if (ranked == null)
            return;
        Plate.Show(ranked);
        Player.TryOn(ranked.Weapon);
        Princess.ShowPrincess(ranked.Dress, ranked.Goods, ranked.MoreGoods);
    }
}
