namespace Vantoria.Game.Screens.WorldMap;

public partial class QorEquipRecommendController
{
    /// <summary>Goes on where the player left for another screen.</summary>
    public void ReturnToWorldMap() { }
}
