namespace Vantoria.Game.Screens.StageMap;

/// <summary>Runs a line of news over the map.</summary>
public class QorTickerController : Component;
