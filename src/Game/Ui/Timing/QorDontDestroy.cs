namespace Vantoria.Game.Ui.Timing;

/// <summary>Marks what stays; the scene manager keeps it.</summary>
public class QorDontDestroy : Component;
