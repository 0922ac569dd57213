namespace Vantoria.Game.Battle.Units;

/// <summary>Builds the models of the party, the princess, the friend and the pets.</summary>
public partial class QorBattleCharacter : Component;
