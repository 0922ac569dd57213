namespace Vantoria.Game.Screens.StagePopups.Signs;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorAreaIconController
{
    public Transform? TweenRoot;
}
