namespace Vantoria.Game.Screens.Draws.Frames;

/// <summary>All that a bell can give, with the chance of each thing and of each group of things. It slides in by itself, with a dark of its own.</summary>
public abstract partial class LineupList : SlidingDialog
{
    /// <summary>Out of what lies in front, or out of the list: its back button, and the back key while <see cref="IsOpen"/>.</summary>
    public void GoBack() => throw new NotImplementedException();

    /// <summary>From the moment it begins to slide in until it begins to slide out.</summary>
    internal bool IsOpen => isShowMove;
}
