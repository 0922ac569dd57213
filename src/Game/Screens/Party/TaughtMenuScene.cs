namespace Vantoria.Game.Screens.Party;

/// <summary>An older menu that a tutorial leads through: a finger points at one button, and the others are crossed out.</summary>
public abstract class TaughtMenuScene : PageMenuScene
{
    public QorTutorialsArrow? TutorialsArrow;

    /// <summary>One for each button of the top.</summary>
    public Sprite?[] TutorialsCross = [];

    /// <summary>-1: none.</summary>
    internal int TutorialsStep = -1;

    public override void SceneInit()
    {
        base.SceneInit();
        EraseTutorials();
    }

    public void EraseTutorials()
    {
        TutorialsArrow.Alive()?.DisabledArrow();
        foreach (var cross in TutorialsCross)
            cross.Alive()?.Enabled = false;
    }
}
