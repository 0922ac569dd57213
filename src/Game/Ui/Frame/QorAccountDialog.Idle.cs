namespace Vantoria.Game.Ui.Frame;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorAccountDialog
{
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
}
