namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells of new stages of a planet.</summary>
public class QorFrontierNewStageOpenNotifyPopup : Component;
