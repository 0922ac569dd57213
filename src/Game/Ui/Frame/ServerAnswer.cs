namespace Vantoria.Game.Ui.Frame;

/// <summary>The server's reply to a screen. After an error it completes once the player has closed the message.</summary>
public sealed class ServerAnswer : IWork
{
    public bool Done { get; private set; }

    public ErrorCode Code { get; private set; }

    public bool IsGranted => Done && Code == ErrorCode.s_OK;

    internal void Take(ErrorCode code) => (Code, Done) = (code, true);
}
