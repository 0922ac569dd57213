namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>After one undecided redraw another one waits: leads on to it.</summary>
public class QorSlotRedrawRedumeConfirmPopUp : SlidingDialog
{
    public void ShowDialog() => throw new NotImplementedException();

    public void TapOkButton() => throw new NotImplementedException();
}
