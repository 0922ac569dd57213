namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Betony: Wraps friend and foe, each another way.</summary>
public class QorBC571GirlsPlayerBattleController : QorGirlsPlayerBattleController;
