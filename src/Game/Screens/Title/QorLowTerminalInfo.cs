namespace Vantoria.Game.Screens.Title;

/// <summary>A weak device: parts of its model's name and of its graphics chip's.</summary>
public record QorLowTerminalInfo
{
    public string deviceModel = "", graphicsDeviceName = "";
}
