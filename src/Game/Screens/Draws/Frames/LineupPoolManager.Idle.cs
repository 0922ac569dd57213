namespace Vantoria.Game.Screens.Draws.Frames;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class LineupPoolManager<T>
{
    public void AllDeleatePoolSlotLineupInfoMenu() => DestroyAll(SlotLineupInfoMenuPoolList);
}
