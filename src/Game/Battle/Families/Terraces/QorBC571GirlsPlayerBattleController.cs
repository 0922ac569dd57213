namespace Vantoria.Game.Battle.Families.Terraces;

/// <summary>Wraps friend and foe, each another way.</summary>
public class QorBC571GirlsPlayerBattleController : QorGirlsPlayerBattleController;
