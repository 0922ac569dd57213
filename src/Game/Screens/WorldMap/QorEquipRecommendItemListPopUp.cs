namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Names the items that a stage asks for.</summary>
[StillToCome]
public class QorEquipRecommendItemListPopUp : Component
{
    public void ShowDialog() { }

    public void CloseBack(TapBackButtonType type) { }
}
