namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Waxguard: The player and the helper can only chip at it: companions or something on the stage have to do the rest.</summary>
public class QorFrontierPuzzleEnemyBattleController : QorEnemyBattleController2
{
    /// <summary>Names of the objects that take one hit point each time.</summary>
    public string[] ignoreDamageBattleControllerName =
        ["player", "player_pet", "friend", "friend_pet", "playerPrincessOrderUnit", "friendPrincessOrderUnit", "playerT", "friendT"];

    bool checkIgnoreBattleChara(QorBattleController2? bc) => bc != null && Array.IndexOf(ignoreDamageBattleControllerName, bc.Object.Name) >= 0;

    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (checkIgnoreBattleChara(hit.TopAssailantBc.Alive()))
            (damage, attributeDamage) = (1, 0);
        return null;
    }
}
