using TreasureType = Vantoria.Game.Battle.Results.QorBattleResultConst.TreasureType;

namespace Vantoria.Game.Battle.Results.Treasures;

/// <summary>A treasure that waits where the stack is no longer seen.</summary>
/// <param name="itemId">What is in it.</param>
/// <param name="rate">By how much drops were increased.</param>
public struct ST_TREASURE_ICON_DATA(int itemId, TreasureType type, int rate)
{
    public int itemId = itemId;
    public TreasureType type = type;
    public int rate = rate;
}
