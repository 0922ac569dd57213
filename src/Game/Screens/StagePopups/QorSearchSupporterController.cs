namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Lets the searching companion walk over the map.</summary>
[StillToCome]
public class QorSearchSupporterController : Component
{
    public void SetSearchSupporterData(QorSearchPoint origin, QorPetBattleController? pbc) { }

    public void TrySearchSupporterController() { }

    public void StopSearchSupporterController() { }

    public void StopSearchSupproterAction() { }
}
