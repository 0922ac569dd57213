namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>Whizz: Up it goes, and sparks over all foes.</summary>
public partial class QorHanabidamaPlayerBattleController : QorOdateButaPlayerBattleController2
{
    public override QorDamageData AddDamage(QorAddDamageData addDamageData) =>
        IsRunning() ? base.AddDamage(addDamageData) : QorDamageData.Refused(NotifyBlockType.AlreadyDied);
}
