using LIST_TYPE = Vantoria.Game.Ui.Icons.QorCharacteristicInfo.LIST_TYPE;

namespace Vantoria.Game.Ui.Icons;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorCharacteristicIcon
{
    public void SetCharacteristicIconPlus(int aid, LIST_TYPE type, int plus)
    {
        SetCharacteristicIcon(aid, type);
        ShowBack(plus: true);
    }
}
