namespace Vantoria.Game.Core.Enums;

/// <summary>
/// Kind of device, held in the player state; set once by the title screen from the running platform while it is still NONE (an
/// Android device gives Android); sent as "platform_type" with the start-game request.
/// </summary>
public enum TerminalType
{
    NONE = 0,
    iPhone = 1,
    Android = 2,
    WebPlayer = 3,
    NaCl = 4,
    MAX = 5,
}
