namespace Vantoria.Game.Data.SharedRules;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorAvatarStatusViewData
{
    public float statusViewScale = 1;
}
