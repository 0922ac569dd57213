namespace Vantoria.Game.Battle.Families.ReedParliament;

/// <summary>Soot Hern: The same bird, out of a chimney: it has no colour but its own.</summary>
public partial class QorGaouDarkBattleController : QorGaouBattleController;
