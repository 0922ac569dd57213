namespace Vantoria.Game.Battle.Families.MendingStreet;

/// <summary>Pins.</summary>
public class QorEdwardBattleController : QorHagarenBattleController;
