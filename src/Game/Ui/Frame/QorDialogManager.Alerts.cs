namespace Vantoria.Game.Ui.Frame;

// The device's alerts tell only the label of the pressed button, and tell it on a thread of their own.
public partial class QorDialogManager
{
    const string OkLabel = "OK", NextLabel = "Next";

    /// <summary>Text of the last pressed button; empty once it has been handled.</summary>
    string buttonText = "";

    // The second ids are in the texts that are there before any table is loaded.
    static string YesLabel => FirstText(4000158, 2000000110);

    static string NoLabel => FirstText(4000159, 2000000111);

    void alertButtonClickedEvent(string label)
    {
        isDialog = false;
        CallBackType? answer =
            label == YesLabel ? CallBackType.YES
            : label == NoLabel ? CallBackType.NO
            : label is OkLabel or NextLabel ? CallBackType.OK
            : null;
        if (answer is { } told)
            callBack?.Invoke(told);
    }

    protected override void FrameStep()
    {
        if (buttonText == "")
            return;
        var label = Interlocked.Exchange(ref buttonText, "");
        if (label != "")
            alertButtonClickedEvent(label);
    }

    void ShowAlert(DialogType type, int titleId, int textId, JsonList? param)
    {
        var asks = type == DialogType.YES_NO;
        var yes = asks ? YesLabel : type == DialogType.NEXT ? NextLabel : OkLabel;
        Device.Alerts.Show(Tables.GetText(titleId), MessageOf(textId, param), yes, asks ? NoLabel : null,
            label => Interlocked.Exchange(ref buttonText, label));
    }

    static string FirstText(int id, int other) => Tables.GetText(id) is { Length: > 0 } text ? text : Tables.GetText(other);
}
