namespace Vantoria.Game.Battle.Families.MendingStreet;

/// <summary>Tack: Pins.</summary>
public class QorEdwardBattleController : QorHagarenBattleController;
