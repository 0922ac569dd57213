using Vantoria.Game.Battle.Families.Trades;

namespace Vantoria.Game.Battle.Families.WashingLine;

/// <summary>Peg: Swings, and pinches.</summary>
public class QorArminHarlertPlayerBattleController : QorRozorizPlayerBattleController2;
