namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>The same for what a unit carries, with steps of its own.</summary>
public class QorOhineriComponentForEquip : QorOhineriComponent
{
    public QorOhineriSystem ohineriSystemEquip = new();

    public override QorOhineriSystem GetSystem() => ohineriSystemEquip;

    protected override void ServeUnit(QorBattleController2? unit)
    {
        base.ServeUnit(unit);
        ohineriSystemEquip.SetUp(unit);
    }
}
