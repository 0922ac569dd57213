namespace Vantoria.Game.Screens.StageSelect.Departure;

/// <summary>Switches one kind of dress of the filter on or off.</summary>
public class QorSelectBackerDressFilterPopupButton : Component
{
    public int buttonId = -1;
    public QorSelectBackerDressFilterPopup parentPopup;

    public void OnButtonClick() => parentPopup.OnDressFilterFilterButton(buttonId);
}
