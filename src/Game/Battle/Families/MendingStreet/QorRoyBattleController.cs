namespace Vantoria.Game.Battle.Families.MendingStreet;

/// <summary>Chalk: Looks for the thin spot, and keeps looking while he cuts.</summary>
public class QorRoyBattleController : QorHagarenBattleController
{
    protected override bool AimsAtWeakPoints => true;
}
