namespace Vantoria.Game.Screens.Title;

/// <summary>Who has made the game.</summary>
public class QorOtherCredit : QorOtherBase;
