namespace Vantoria.Game.Ui.Timing;

/// <summary>Marks an object that the scene manager must keep.</summary>
public class QorDontDestroy : Component;
