using Vantoria.Game.Battle.Units.Party;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>What a throw weighs: as much as it was pulled back.</summary>
internal static class HeavyBlows
{
    /// <summary>
    /// Share of a full pull from which on a throw is heavy. On a wide screen a finger that pulls steeply down has no more room than this.
    /// </summary>
    public const float Full = .7f;

    /// <summary>Whatever falls, rolls or explodes is heavy, too; only the party can be light, and is so together.</summary>
    public static bool IsHeavy(QorBattleController2? assailant)
    {
        var battle = QorBattleManager.Instance;
        return assailant.Alive() is not { myUnitType: UnitType.Player } || battle.nowShotPlayer.Alive() is not QorPlayerBattleController2 thrown
            || battle.maxPullDistance <= 0 || thrown.shootVector.Length() >= Full * battle.maxPullDistance;
    }
}
