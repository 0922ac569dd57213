using CardType = Vantoria.Game.Battle.Hud.Aiming.EvolvedGamblerCardUI.CardType;

namespace Vantoria.Game.Data.BattleRecord;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorEvolvedGamblerSlotData
{
    public void SetDropJewel(int itemId, CardType type, int unitId) => Add(dropJewelBox, itemId, DefaultBox, type, unitId);

    public void SetDropRagbag(int itemId, CardType type, int unitId) => Add(dropRagBag, itemId, DefaultBox, type, unitId);
}
