namespace Vantoria.Game.Screens.Synthesis;

/// <summary>Asks whether the same is cooked once more. After a yes the question is skipped for the day.</summary>
public class QorContinuousCreateCheckDialog : QorMixedDialog
{
    const int RecipeText = 2008549, QuestionText = 2008520, YesText = 2008529, NoText = 2008530;

    internal void Ask(Action<bool> answered)
    {
        if (SlotMark.CooksAgain.Value == Rules.Today)
            answered(true);
        else
            Ask(RecipeText, QuestionText, YesText, NoText, answered);
    }

    private protected override void Answer(bool goesOn)
    {
        if (goesOn && IsOpen)
        {
            SlotMark.CooksAgain.Value = Rules.Today;
            Preferences.Save();
        }
        base.Answer(goesOn);
    }
}
