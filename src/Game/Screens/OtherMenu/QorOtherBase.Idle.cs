namespace Vantoria.Game.Screens.OtherMenu;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorOtherBase
{
    public bool IsUseLayoutChange() => useLayoutChange;

    public bool IsOtherPerform() => IsPlayPerform();
}
