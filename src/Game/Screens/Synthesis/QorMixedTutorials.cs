using ARROW_TYPE = Vantoria.Game.Ui.QorTutorialsArrow.ARROW_TYPE;

namespace Vantoria.Game.Screens.Synthesis;

/// <summary>The first tutorial of the kitchen: a single recipe, lent ingredients, and a finger that shows the next tap.</summary>
public class QorMixedTutorials : Component
{
    /// <summary>The recipe of the lesson.</summary>
    public int TutorialsItemID;

    public QorTutorialsArrow Arrow;

    /// <summary>Targets of the finger, step by step: the recipe, and the button that cooks it.</summary>
    public SceneObject[] Marks = [];

    /// <summary>The player learns it right now.</summary>
    internal bool TutorialsFlag { get; private set; }

    public void setMixedTutorials()
    {
        TutorialsFlag = !User.GetTutorialsList(TutorialsType2.ItemMixed) && User.GetLevel() >= Run.ItemMixedLevel;
        if (!TutorialsFlag)
            Arrow.DisabledArrow();
    }

    public void setStep(int step)
    {
        if (TutorialsFlag && step < Marks.Length)
            Arrow.PointAt(ARROW_TYPE.LEFT, Marks[step].Transform);
    }
}
