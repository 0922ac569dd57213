namespace Vantoria.Game.Battle.Units;

/// <summary>What poison takes, by its rank.</summary>
public partial class QorBattlePoisonTable;
