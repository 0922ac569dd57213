namespace Vantoria.Game.Screens.Title;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorMagicpotSystem
{
    void ConvertItemToPoint(long convertPoint, long afterPoint, JsonTable convertItems, NetWorkCallBack callback)
    {
    }

    void ConvertItemToPoint(long convertPoint, long afterPoint, JsonTable convertItems, ConvertTypes convertType, NetWorkCallBack callback)
    {
    }
}
