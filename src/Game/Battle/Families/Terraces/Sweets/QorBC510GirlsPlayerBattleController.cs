namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Pricks, and pulls back.</summary>
public class QorBC510GirlsPlayerBattleController : QorGirlsPlayerBattleController;
