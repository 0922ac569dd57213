namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>Skewer: S.</summary>
public class QorFateGilgameshPlayerBattleController : QorFatePlayerBattleController;
