namespace Vantoria.Game.Ui.Frame;

/// <summary>A notice that can be declined; the back button does not answer it. For whoever builds templates; none uses it so far.</summary>
public class QorDialogOkCancel : QorDialogBase
{
    public void TapOK() => Answer(CallBackType.OK);

    public void TapCancel() => Answer(CallBackType.CANCEL);
}
