namespace Vantoria.Game.Battle.Manager;

/// <summary>
/// Whether the player may choose whom to throw. Only then the wheel with the party is shown, and the buttons of the skills that come before a throw.
/// </summary>
internal sealed class ShooterChoice
{
    bool isDue;

    /// <summary>No menu and no window lies over it. True again when one closes, also while no choice is due.</summary>
    public bool IsFree { get; set; }

    public bool IsOpen => isDue && IsFree;

    public void Open() => isDue = IsFree = true;

    public void Close() => isDue = IsFree = false;
}
