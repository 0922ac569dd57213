namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Flies on his own heat when he has his own hammer.</summary>
[StillToCome]
public partial class Qor621PlayerBattleController : QorEvolvedPlayerBattleController;
