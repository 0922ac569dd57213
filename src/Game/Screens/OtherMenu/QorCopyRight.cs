namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>Copyright notices.</summary>
public class QorCopyRight : QorOtherBase;
