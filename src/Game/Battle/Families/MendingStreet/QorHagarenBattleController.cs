namespace Vantoria.Game.Battle.Families.MendingStreet;

/// <summary>A mender from Mending Street.</summary>
public partial class QorHagarenBattleController : QorPlayerBattleController2;
