namespace Vantoria.Game.Battle.Families.Neighbours;

/// <summary>A character out of a fairy tale.</summary>
public partial class QorDouwaPlayerBattleController : QorPlayerBattleController2;
