namespace Vantoria.Game.Battle.Families.WashingLine;

/// <summary>Stray Sheet: Finds its way also with a sheet over its head.</summary>
public class QorBeastTitanEnemyBattleController : QorEnemyBattleController2
{
    /// <summary>Share of the damage by dark attacks that it takes.</summary>
    public float m_DownHitPowerRate;

    public override float GetAtkHitPower() => hitRituPower - Math.Max(hitRituPower - base.GetAtkHitPower(), 0) * m_DownHitPowerRate;
}
