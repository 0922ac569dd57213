namespace Vantoria.Game.Screens.WorldMap;

/// <summary>Names the items that a stage asks for.</summary>
public class QorEquipRecommendItemListPopUp : Component
{
    public void ShowDialog() => throw new NotImplementedException();

    public void CloseBack(TapBackButtonType type) => throw new NotImplementedException();
}
