namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Asks whether the recommended items shall be used.</summary>
public class QorEquipRecommendUseConfirmPopUp : Component
{
    public void ShowDialog() => throw new NotImplementedException();

    public void CloseBack(TapBackButtonType type) => throw new NotImplementedException();
}
