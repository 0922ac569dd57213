namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>Skewers.</summary>
public class QorFateGilgameshPlayerBattleController : QorFatePlayerBattleController;
