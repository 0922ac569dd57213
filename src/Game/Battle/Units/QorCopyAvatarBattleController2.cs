namespace Vantoria.Game.Battle.Units;

/// <summary>A copy of a unit's figure.</summary>
public partial class QorCopyAvatarBattleController2 : QorBattleController2;
