namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>Who owns what.</summary>
public class QorCopyRight : QorOtherBase;
