namespace Vantoria.Game.Screens.StageMap;

/// <summary>A line of news that runs over the map.</summary>
public class QorTickerClass;
