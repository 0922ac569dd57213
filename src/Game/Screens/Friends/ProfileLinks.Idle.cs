namespace Vantoria.Game.Screens.Friends;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class ProfileLinks
{
    public POPUPTYPE GetOldType() => oldType;
}
