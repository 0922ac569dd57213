namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>The credits.</summary>
public class QorOtherCredit : QorOtherBase;
