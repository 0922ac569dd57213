namespace Vantoria.Game.Battle.Units;

/// <summary>A coin on the stage.</summary>
public partial class QorCoinBattleController2 : QorBattleController2;
