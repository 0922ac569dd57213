namespace Vantoria.Game.Ui.Icons;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorIconManager2
{
    public int iconDict1FrameCreateCount = 200;

    public bool ApplyBackIcon(Sprite? sprite) => ApplySplite(sprite, "icon_back");
}
