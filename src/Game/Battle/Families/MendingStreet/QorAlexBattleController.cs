namespace Vantoria.Game.Battle.Families.MendingStreet;

/// <summary>Press: Es.</summary>
public class QorAlexBattleController : QorHagarenBattleController;
