namespace Vantoria.Game.Ui.Frame;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorHelp
{
    public int[] TextLineWidth = [590, 320];

    public void UpdateRotation(bool isH)
    {
        foreach (var part in GetAllBelow<QorScreenRotationStretch>(inactive: true))
            part.ChangeScreenRotationStretch(isH ? SCREEN_ACPECT.HORIZONTAL : SCREEN_ACPECT.VERTICAL);
    }
}
