/*
 * Puts a question with two answers and runs the callback of the chosen one from Closed. ShowDialog
 * stores both callbacks, writes the texts for the mode and opens the window. A tap goes through
 * Answer, which keeps the callback and closes; the back key closes with no answer kept, so neither
 * callback runs.
 */
using static Vantoria.Game.Screens.Equipment.Hub.QorItemEquipUpGradeActhiveController;

namespace Vantoria.Game.Screens.Equipment.Lists;

/// <summary>Asks which slot recommended accessories shall take, or whether a pet shall be chosen.</summary>
public class QorItemEquipChangeRecommendConfirmDialog : SlidingDialog
{
    const int WhichHookText = 2017080, FirstText = 2017081, SecondText = 2017082,
        ThingOrPetText = 2017085, ThingText = 2017086, PetText = 2017087;

    public QorItemEquipUpgrade EquipScene;
    public Label MessageLabel, MainButtonLabel, SubButtonLabel;

    Action? callbackMain, callbackSub, answer;

    public enum Mode
    {
        PrincessAccseParts = 1,

        /// <summary>Either is enough for the stage.</summary>
        ThingOrPet = 2,
    }

    public bool DrawEquipChangeRecommendConfirmationDialog => isShowMove;

    /// <param name="cbMain">For the first answer; <paramref name="cbSub"/> is for the other.</param>
    public void ShowDialog(Mode mode, Action? cbMain, Action? cbSub)
    {
        (callbackMain, callbackSub, answer) = (cbMain, cbSub, null);
        // Any mode but ThingOrPet gets the question about the slot, so a further mode needs a case
        // of its own here.
        var (message, main, sub) = mode == Mode.ThingOrPet ? (ThingOrPetText, ThingText, PetText) : (WhichHookText, FirstText, SecondText);
        (MessageLabel.Text, MainButtonLabel.Text, SubButtonLabel.Text) = (Tables.GetText(message), Tables.GetText(main), Tables.GetText(sub));
        EquipScene.ActhiveController.SetActive(OBJECT_INDEX.RECOMMEND_CONFIRM);
        Open();
    }

    public void TapMainButton()
    {
        if (!CanTap)
            return;
        Answer(callbackMain);
    }

    public void TapSubButton()
    {
        if (!CanTap)
            return;
        Answer(callbackSub);
    }

    /// <summary>The back key, which answers nothing.</summary>
    public void CloseDialog()
    {
        if (CanTap)
            Close();
    }

    protected override void Closed()
    {
        // Marked inactive before the answer runs, so that a callback which opens another panel
        // finds this one signed off.
        EquipScene.ActhiveController.SetNotActive(OBJECT_INDEX.RECOMMEND_CONFIRM);
        answer?.Invoke();
    }

    void Answer(Action? heard)
    {
        // Must be set before Close, since Closed reads it.
        answer = heard;
        Close();
    }
}
