using Vantoria.Game.Battle.Units.Party;

namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>What a throw weighs: as much as it was pulled back.</summary>
internal static class HeavyBlows
{
    /// <summary>
    /// Share of a full pull from which on a throw is heavy. On a wide screen a finger that pulls steeply down has no more room than this.
    /// </summary>
    const float Heavy = .7f;

    /// <summary>Up to this share it is light. In between it is both: whoever nearly got it right got it right.</summary>
    const float Light = .8f;

    public static bool IsHeavy(QorBattleController2? assailant) => PullOf(assailant) >= Heavy;

    public static bool IsLight(QorBattleController2? assailant) => PullOf(assailant) <= Light;

    /// <summary>Whatever falls, rolls or explodes is heavy, too; only the party can be light, and is so together.</summary>
    static float PullOf(QorBattleController2? assailant)
    {
        var battle = QorBattleManager.Instance;
        return assailant.Alive() is { myUnitType: UnitType.Player } && battle.nowShotPlayer.Alive() is QorPlayerBattleController2 thrown
            && battle.maxPullDistance > 0 ? thrown.shootVector.Length() / battle.maxPullDistance : 1;
    }
}
