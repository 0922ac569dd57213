namespace Vantoria.Game.Screens.Title;

/// <summary>Who owns what.</summary>
public class QorCopyRight : QorOtherBase;
