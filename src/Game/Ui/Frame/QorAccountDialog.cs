namespace Vantoria.Game.Ui.Frame;

/// <summary>
/// Shows a spinner while an operation on the account runs, and lets the player continue after it.
/// For template authors; no template uses it yet.
/// </summary>
public class QorAccountDialog : Component
{
    public SceneObject OKButton, KuruKuru;

    public enum CommunicationType
    {
        Wait = 0,
        Success = 1,
        Failed = 2,
        Error = 3,
    }

    public void UpdateCommunication(CommunicationType type)
    {
        var waits = type == CommunicationType.Wait;
        OKButton.SetActive(!waits);
        KuruKuru.SetActive(waits);
        if (KuruKuru.Get<ClipPlayer>() is not { } spinner)
            return;
        if (waits)
            spinner.Play();
        else
            spinner.Stop();
    }

    // Bound in layouts; the code that opened the dialog closes it.
    public void TapClose() { }
}
