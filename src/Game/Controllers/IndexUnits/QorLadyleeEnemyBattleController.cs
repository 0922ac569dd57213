namespace Vantoria.Game.Controllers.IndexUnits;

/// <summary>An enemy that can end the battle by herself.</summary>
public partial class QorLadyleeEnemyBattleController : QorEnemyBattleController2;
