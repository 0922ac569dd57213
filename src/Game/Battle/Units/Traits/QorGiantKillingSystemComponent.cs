namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Makes its unit stronger against strong enemies.</summary>
public class QorGiantKillingSystemComponent : QorCharacterComponentBase
{
    public GiantKillingSystem giantKillingSystem = new();

    public override float AttackRate => giantKillingSystem.GetAtkUpRate();

    public GiantKillingSystem GetSystem() => giantKillingSystem;
}
