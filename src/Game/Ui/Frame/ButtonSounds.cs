namespace Vantoria.Game.Ui.Frame;

/// <summary>What most buttons play.</summary>
internal static class ButtonSounds
{
    /// <summary>Chosen, opened, agreed.</summary>
    public const string Yes = "P_SE01_003";

    /// <summary>Closed, refused, gone back.</summary>
    public const string No = "P_SE01_006";
}
