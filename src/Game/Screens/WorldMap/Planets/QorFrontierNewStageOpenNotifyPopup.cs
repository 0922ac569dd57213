namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>Tells of new stages of a planet.</summary>
public class QorFrontierNewStageOpenNotifyPopup : Component;
