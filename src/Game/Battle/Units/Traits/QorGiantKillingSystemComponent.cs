namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Makes its unit stronger against strong enemies.</summary>
public class QorGiantKillingSystemComponent : QorCharacterComponentBase
{
    public GiantKillingSystem giantKillingSystem = new();

    /// <summary>Some rates grow with the number of copies of their unit.</summary>
    public override float AttackRate =>
        giantKillingSystem.PlusChangeMode ? giantKillingSystem.GetAtkUpPlusNumberRate(Copies) : giantKillingSystem.GetAtkUpRate();

    int Copies => userBC.Alive() is { } unit && !unit.IsFriend() ? QorBattleManager.Instance.Alive()?.GetNpcPlusNum(unit.charaJob) ?? 0 : 0;

    /// <summary>Its percent is that for the copies there are, also before the unit's first blow.</summary>
    public GiantKillingSystem GetSystem()
    {
        giantKillingSystem.PlusNumber = Copies;
        return giantKillingSystem;
    }
}
