namespace Vantoria.Game.Battle.Hud;

/// <summary>The windows in which the player chooses and aims a shot.</summary>
public partial class QorBattleShotUIManager : Component;
