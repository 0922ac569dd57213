/*
 * Binds the unit through ServeUnit, in CreationStep or SetUp as isUseBodyComponent decides, and
 * reads the rate through GetSystem.
 */
namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Makes its unit stronger with every coin of the battle.</summary>
public class QorOhineriComponent : QorCharacterComponentBase
{
    public QorOhineriSystem ohineriSystem = new();

    public override float AttackRate => GetSystem().GetCurrentAtkUpRate();

    protected override void CreationStep()
    {
        base.CreationStep();
        if (!isUseBodyComponent)
            ServeUnit(userBC);
    }

    public override void SetUp(QorBattleController2 bc)
    {
        base.SetUp(bc);
        if (isUseBodyComponent)
            ServeUnit(bc);
    }

    public virtual QorOhineriSystem GetSystem() => ohineriSystem;

    /// <summary>
    /// An override has to bind each system that its GetSystem can return: an unbound one gives rate
    /// 1, whatever the coins.
    /// </summary>
    protected virtual void ServeUnit(QorBattleController2? unit) => ohineriSystem.SetUp(unit);
}
