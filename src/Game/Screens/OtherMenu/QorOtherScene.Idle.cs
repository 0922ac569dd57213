namespace Vantoria.Game.Screens.OtherMenu;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorOtherScene
{
    public void TapCopyright() => Go(OTHER_TYPE.OT_COPYRIGHT);
}
