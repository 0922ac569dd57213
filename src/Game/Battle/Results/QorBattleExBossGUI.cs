namespace Vantoria.Game.Battle.Results;

/// <summary>Offers the extra wave.</summary>
public partial class QorBattleExBossGUI : QorBattleGUIBase;
