/*
 * Two yes/no questions stand before the clearing: each yes goes through Next to the following
 * step, and a no takes the mask away. ClearCache then cancels the patch manager's work, empties
 * the bundle cache and, once the player has confirmed the result, restarts the game from the logo.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Title;

/// <summary>Deletes all downloads, for a game with damaged data. The player's progress is kept.</summary>
public class QorDataRecovery : TitlePage
{
    const int TitleText = 2000000151, Question = 2000000152, SecondQuestion = 2000000153, Cleared = 2000000154, NotCleared = 2000000155;

    public void StartDataRecovery()
    {
        ShowMask(true);
        PopUps.CreateDialog(DialogType.YES_NO, answer => Next(answer, nameof(AskAgain)), Question, TitleText, null);
    }

    void AskAgain() =>
        PopUps.CreateDialog(DialogType.YES_NO, answer => Next(answer, nameof(Clear)), SecondQuestion, TitleText, null);

    public void Clear() => StartRoutine(ClearCache());

    void Next(CallBackType answer, string step)
    {
        PopUps.RemoveDialog();
        // The mask stays on for the SlideTime between the removed dialog and the next step.
        if (answer == CallBackType.YES)
            CallLater(step, SlideTime);
        else
            ShowMask(false);
    }

    static IEnumerator ClearCache()
    {
        PopUps.DrawWaitCircleNonText(true);
        QorPatchManager.Instance.AllCancelAndClear();
        yield return Wait.Seconds(0.1f);
        Assets.UnloadUnused();
        yield return Wait.Seconds(0.5f);
        // A false result changes only the message: the restart follows either way.
        var isCleared = BundleCache.Clear();
        PopUps.DrawWaitCircleNonText(false);
        yield return Wait.Seconds(SlideTime);
        PopUps.CreateDialog(DialogType.OK, _ =>
        {
            PopUps.RemoveDialog();
            QorSceneManager.Instance.GameRestart(false, QorSceneManager.RestartType.Logo);
        }, isCleared ? Cleared : NotCleared, TitleText, null);
    }
}
