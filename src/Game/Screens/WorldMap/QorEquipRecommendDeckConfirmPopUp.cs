namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Asks which party shall wear the recommended items.</summary>
[StillToCome]
public class QorEquipRecommendDeckConfirmPopUp : Component
{
    public void ShowDialog() { }

    public void CloseBack(TapBackButtonType type) { }
}
