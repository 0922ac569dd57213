namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Asks whether the recommended items shall be used.</summary>
[StillToCome]
public class QorEquipRecommendUseConfirmPopUp : Component
{
    public void ShowDialog() { }

    public void CloseBack(TapBackButtonType type) { }
}
