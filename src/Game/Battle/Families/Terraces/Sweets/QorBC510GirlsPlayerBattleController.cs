namespace Vantoria.Game.Battle.Families.Terraces.Sweets;

/// <summary>Sloe: Pricks, and pulls back.</summary>
public class QorBC510GirlsPlayerBattleController : QorGirlsPlayerBattleController;
