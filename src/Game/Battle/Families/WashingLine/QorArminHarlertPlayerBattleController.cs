using Vantoria.Game.Battle.Families.Trades;

namespace Vantoria.Game.Battle.Families.WashingLine;

/// <summary>Swings, and pinches.</summary>
public class QorArminHarlertPlayerBattleController : QorRozorizPlayerBattleController2;
