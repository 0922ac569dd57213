namespace Vantoria.Game.Screens.StageMap;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorLevelBase
{
    public void ResetBase()
    {
        EraseBase();
        Base.Enabled = true;
        openFlg = false;
    }
}
