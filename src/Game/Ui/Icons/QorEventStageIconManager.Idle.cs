namespace Vantoria.Game.Ui.Icons;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorEventStageIconManager
{
    public bool ApplyIconSplite(Sprite? sprite, string iconName) => ApplySplite(sprite, iconName);
}
