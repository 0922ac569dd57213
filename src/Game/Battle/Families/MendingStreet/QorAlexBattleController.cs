namespace Vantoria.Game.Battle.Families.MendingStreet;

/// <summary>Presses.</summary>
public class QorAlexBattleController : QorHagarenBattleController;
