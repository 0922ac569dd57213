namespace Vantoria.Game.Battle.Manager;

/// <summary>
/// Whether the player may choose whom to throw. Only then the wheel with the party is shown, and the buttons of the skills that come before a throw.
/// </summary>
internal sealed class ShooterChoice
{
    /// <summary>Also while something lies over it.</summary>
    public bool IsDue { get; private set; }

    /// <summary>No menu and no window lies over it. True again when one closes, also while no choice is due.</summary>
    public bool IsFree { get; set; }

    public bool IsOpen => IsDue && IsFree;

    public void Open() => IsDue = IsFree = true;

    public void Close() => IsDue = IsFree = false;
}
