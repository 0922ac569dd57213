namespace Vantoria.Game.Screens.Draws.Redraw;

/// <summary>After one undecided redraw another one waits: leads on to it.</summary>
public class QorSlotRedrawRedumeConfirmPopUp : SlidingDialog
{
    public QorSlotScene2 slotScene;

    public void ShowDialog() => Open();

    public void TapOkButton()
    {
        if (CanTap)
            Close();
    }

    protected override void Closed() => slotScene.SlotRun.StartRoutine(slotScene.SlotRun.StartSlotRedrawRedume());
}
