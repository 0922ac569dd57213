namespace Vantoria.Game.Ui.Frame;

/// <summary>What the server says to a screen. A refusal comes once the player has read it.</summary>
public sealed class ServerAnswer : IWork
{
    public bool Done { get; private set; }

    public ErrorCode Code { get; private set; }

    public bool IsGranted => Done && Code == ErrorCode.s_OK;

    internal void Take(ErrorCode code) => (Code, Done) = (code, true);
}
