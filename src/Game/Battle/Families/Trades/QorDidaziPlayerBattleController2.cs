namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>Its attacks are never thrown back.</summary>
public partial class QorDidaziPlayerBattleController2 : QorPlayerBattleController2;
