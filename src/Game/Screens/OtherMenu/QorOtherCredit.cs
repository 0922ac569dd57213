namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>Who has made the game.</summary>
public class QorOtherCredit : QorOtherBase;
