namespace Vantoria.Game.Ui.Frame;

/// <summary>Sounds of most buttons.</summary>
internal static class ButtonSounds
{
    /// <summary>Sound for choosing, opening and agreeing.</summary>
    public const string Yes = "P_SE01_003";

    /// <summary>Sound for closing, refusing and going back.</summary>
    public const string No = "P_SE01_006";
}
