using TreasureType = Vantoria.Game.Battle.Results.QorBattleResultConst.TreasureType;

namespace Vantoria.Game.Battle.Results.Treasures;

/// <summary>A treasure for which the stack has no visible place yet.</summary>
/// <param name="itemId">Item in the box.</param>
/// <param name="rate">Factor by which drops were increased.</param>
public struct ST_TREASURE_ICON_DATA(int itemId, TreasureType type, int rate)
{
    public int itemId = itemId;
    public TreasureType type = type;
    public int rate = rate;
}
