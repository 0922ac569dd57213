namespace Vantoria.Game.Battle.Stage;

/// <summary>Makes its unit stronger for each fallen companion.</summary>
public partial class QorRevengeSystemComponent : QorCharacterComponentBase;
