namespace Vantoria.Game.Data.Player;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorUserData
{
    public int MaxSkillLevel = 5;
}
