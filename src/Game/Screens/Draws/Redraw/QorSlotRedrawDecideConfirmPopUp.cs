namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>Asks before a roll is kept and the others are gone.</summary>
public class QorSlotRedrawDecideConfirmPopUp : SlidingDialog
{
    /// <param name="num">Of the roll, from 1.</param>
    public void ShowDialog(int num) => throw new NotImplementedException();

    public void TapOkButton() => throw new NotImplementedException();

    public void TapCloseButton() => throw new NotImplementedException();
}
