namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>The same with other steps for the weapon that is made for the unit.</summary>
public class QorOhineriComponentForEquip : QorOhineriComponent
{
    public QorOhineriSystem ohineriSystemEquip = new();

    public override QorOhineriSystem GetSystem() =>
        userBC.Alive() is QorEvolvedPlayerBattleController evolved && !evolved.IsEquippedSpecialWeapon() ? ohineriSystem : ohineriSystemEquip;

    protected override void ServeUnit(QorBattleController2? unit)
    {
        base.ServeUnit(unit);
        ohineriSystemEquip.SetUp(unit);
    }
}
