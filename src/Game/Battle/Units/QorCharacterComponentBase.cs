namespace Vantoria.Game.Battle.Units;

/// <summary>Gives a unit one more rule; sits on the unit or on its model's body.</summary>
public partial class QorCharacterComponentBase : Component;
