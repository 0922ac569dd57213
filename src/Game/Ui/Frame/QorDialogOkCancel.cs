namespace Vantoria.Game.Ui.Frame;

/// <summary>A notice that can be declined; the back button does not answer it. For template authors; no template uses it yet.</summary>
public class QorDialogOkCancel : QorDialogBase
{
    public void TapOK() => Answer(CallBackType.OK);

    public void TapCancel() => Answer(CallBackType.CANCEL);
}
