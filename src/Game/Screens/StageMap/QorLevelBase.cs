namespace Vantoria.Game.Screens.StageMap;

/// <summary>One rank of a stage, to be chosen.</summary>
public class QorLevelBase : Component;
