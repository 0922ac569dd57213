namespace Vantoria.Game.Battle.Results;

/// <summary>Categories by which the result screen sorts items.</summary>
public static class QorBattleResultConst
{
    /// <summary>The four things that the player wears.</summary>
    public enum ResultType
    {
        weapon = 0,
        acce = 1,
        prince = 2,
        princeAcce = 3,
        ResultTypeNum = 4,
    }

    /// <summary>Look of a treasure.</summary>
    public enum TreasureType
    {
        none = -1,
        cheap = 0,
        normal = 1,
        rich = 2,
        rainbow = 3,
        thief = 4,
        jewel = 5,
        platinum = 6,
        ragBag = 7,
        ancient = 8,
        ancientPresent = 9,
        ancientEgg01 = 10,
        ancientEgg02 = 11,
        evoRich = 600,
        evoPlatinum = 601,
        evoJewel = 602,
        evoragBag = 603,
        rare10DressDrop = 995,
        plusForcedThief = 996,
        plusRagbag = 997,
        plusJewel = 998,
        plusplatinum = 999,
        doubleThief = 1000,
    }
}
