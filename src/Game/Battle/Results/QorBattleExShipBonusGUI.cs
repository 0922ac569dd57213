namespace Vantoria.Game.Battle.Results;

/// <summary>Offers a wave that costs tickets.</summary>
public partial class QorBattleExShipBonusGUI : QorBattleGUIBase;
