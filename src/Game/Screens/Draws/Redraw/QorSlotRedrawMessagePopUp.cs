namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>Asks before a redraw ticket is spent. The draw screen slides it in and answers.</summary>
public class QorSlotRedrawMessagePopUp : Component
{
    public void TapSlotRedrawOK() => throw new NotImplementedException();

    public void TapSlotRedrawNO() => throw new NotImplementedException();

    public void SetSkipButtonActive(bool active) => throw new NotImplementedException();

    public void DisableBtn() => throw new NotImplementedException();
}
