/*
 * Passes damage to the base class only while the unit is running, and otherwise returns a refusal
 * marked AlreadyDied.
 */
namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>Ribbons: Opens, and streamers come out.</summary>
public partial class QorKusudamaPlayerBattleController : QorOdateButaPlayerBattleController2
{
    public override QorDamageData AddDamage(QorAddDamageData addDamageData) =>
        IsRunning() ? base.AddDamage(addDamageData) : QorDamageData.Refused(NotifyBlockType.AlreadyDied);
}
