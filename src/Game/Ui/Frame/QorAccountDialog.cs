namespace Vantoria.Game.Ui.Frame;

/// <summary>
/// Shows a spinner while an operation on the account runs, and lets the player continue after it.
/// For template authors; no template uses it yet.
/// </summary>
public partial class QorAccountDialog : Component
{
    public SceneObject OKButton, KuruKuru;

    public enum CommunicationType
    {
        Wait = 0,
        Success = 1,
        Failed = 2,
        Error = 3,
    }

    // Bound in layouts; the code that opened the dialog closes it.
    public void TapClose() { }
}
