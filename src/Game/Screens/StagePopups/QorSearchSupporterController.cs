namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Lets the searching companion walk over the map.</summary>
public class QorSearchSupporterController : Component
{
    public void SetSearchSupporterData(QorSearchPoint origin, QorPetBattleController? pbc) => throw new NotImplementedException();

    public void TrySearchSupporterController() => throw new NotImplementedException();

    public void StopSearchSupporterController() => throw new NotImplementedException();

    public void StopSearchSupproterAction() => throw new NotImplementedException();
}
