namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Asks which party shall wear the recommended items.</summary>
public class QorEquipRecommendDeckConfirmPopUp : Component
{
    public void ShowDialog() => throw new NotImplementedException();

    public void CloseBack(TapBackButtonType type) => throw new NotImplementedException();
}
