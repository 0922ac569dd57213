namespace Vantoria.Game.Controllers.Jobs;

/// <summary>Its attacks are never thrown back.</summary>
public partial class QorDidaziPlayerBattleController2 : QorPlayerBattleController2;
