namespace Vantoria.Game.Battle.Families.Matinee;

/// <summary>The Door, which opens into the largest one.</summary>
public class QorBC315BattleController : CastMember
{
    public override float GetAtkPower() => base.GetAtkPower() * (GetGiantKillingSystem()?.GetAtkUpPlusNumberRate(Rehearsals) ?? 1);
}
