/*
 * Opening loads the texts and slides the page in with its button; a tap on that asks the server
 * for the code, which then takes the button's place. isNetworking shuts out taps while a coroutine
 * runs. DrawCode tells whether the page is open, so opening and closing each work only from the
 * opposite state.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Title;

/// <summary>Shows the code with which the player can have all that is known of him deleted, outside of the game.</summary>
public class QorGetDelPassCode : TitlePage
{
    const int NoRecord = 2090125;

    public Label DelPassCode;
    public SceneObject DelPassCodeButton;

    internal bool DrawCode;

    public void StartDrawDelPassCode()
    {
        if (WaitTween || isNetworking || DrawCode)
            return;
        isNetworking = true;
        ShowMask(true);
        StartRoutine(Open());
    }

    public void OnCLickDelPassCodeButton()
    {
        if (isNetworking)
            return;
        if (string.IsNullOrEmpty(User.getUIID()))
            ShowNoRecord();
        else if (!Device.Online)
            ShowNoConnection();
        else
            StartRoutine(GetCode());
    }

    public void CloseDelPassCode()
    {
        if (WaitTween || isNetworking || !DrawCode)
            return;
        DrawCode = false;
        Slide(false);
        ShowMask(false);
    }

    static void ShowNoRecord() => PopUps.CreateDialog(DialogType.OK, _ => PopUps.RemoveDialog(), NoRecord, null);

    IEnumerator Open()
    {
        yield return LoadTexts();
        isNetworking = false;
        // A code from the last opening is hidden again and has to be asked for anew.
        DelPassCodeButton.SetActive(true);
        DelPassCode.Object.SetActive(false);
        DrawCode = true;
        Slide(true);
    }

    IEnumerator GetCode()
    {
        isNetworking = true;
        yield return AskServer(Server.SlotCheck);
        var isKnown = hasAnswer;
        // One slot with a record is enough. An answer without any leads to the no-record dialog;
        // with no answer, nothing more is shown from here.
        if (isKnown && Enumerable.Range(0, QorUserData.SLOTS).Any(User.IsAnableUserData))
        {
            yield return AskServer(Server.GetDelPassGp);
            if (!hasAnswer)
            {
                // Leaving early must free the page too, or its button and its closing would stay
                // blocked.
                isNetworking = false;
                yield break;
            }
            DelPassCode.Text = User.TempDelPassCode;
            DelPassCode.Object.SetActive(true);
            DelPassCodeButton.SetActive(false);
        }
        else if (isKnown)
            ShowNoRecord();
        isNetworking = false;
    }
}
