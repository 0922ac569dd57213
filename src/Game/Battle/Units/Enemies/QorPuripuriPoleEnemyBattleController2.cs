namespace Vantoria.Game.Battle.Units.Enemies;

/// <summary>Pole Snail: Loses one hit point to each hit; only the pole of its stage strikes it hard.</summary>
public class QorPuripuriPoleEnemyBattleController2 : QorEnemyBattleController2
{
    protected override QorDamageData? WeighHit(ref float damage, ref float attributeDamage, ref int hpLeft, in QorAddDamageData hit)
    {
        if (hit.PercentType != PercentDamageType.Constant || hit.TopAssailantBc.Alive() is not QorPuripuriPoleGimmickBattleController2)
            (damage, attributeDamage, hpLeft) = (1, 0, OneLess);
        return null;
    }
}
