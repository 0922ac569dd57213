namespace Vantoria.Game.Screens.Title;

/// <summary>On an object of the caution scene: while it is there, that screen leads to the title, and the main scene must not.</summary>
public class QorCautionToTitleFlag : Component;
