/*
 * QorIDCheck fills the row with a friend code and a name, and has the pass code wiped when the
 * page closes or opens again. A tap on the button logs in to this row's slot, asks for the pass
 * code and shows it in the button's place. A friend code of 0 or less counts as none and hides the
 * parts that depend on one.
 */
using System.Collections;
using System.Globalization;

namespace Vantoria.Game.Screens.Title;

/// <summary>One record's row. Its pass code is asked for, and shown, only when the player wants it.</summary>
public class QorIDCheckList : TitlePage
{
    const int RecordText = 2000000104;

    public Label SaveDataTitle, IDTitle, Name2, ID, Passward;
    public SceneObject PasswardButton, ButtonFriendCodeCopy;

    /// <summary>Stands where there is no record.</summary>
    public SceneObject? Vacant;

    /// <summary>The save slot.</summary>
    public int ListNO;

    int fdCode;

    /// <summary>As in the profile, and where it is typed.</summary>
    string ShownCode => TakeoverFields.Grouped(Rules.ShuffleFriendCode(fdCode.ToString(CultureInfo.InvariantCulture)));

    public void InitIDCheckList(int code, string name)
    {
        fdCode = code;
        // Slots count from 0, records from 1: slot 0 is shown as 1.
        SaveDataTitle.Text = Tables.GetText(RecordText).Replace("%d", (ListNO + 1).ToString(CultureInfo.InvariantCulture));
        Name2.Text = name;
        ID.Text = code > 0 ? ShownCode : "";
        foreach (var part in (ReadOnlySpan<SceneObject>)[IDTitle.Object, ButtonFriendCodeCopy, PasswardButton])
            part.SetActive(code > 0);
        // A name without a code is still a record, so the row isn't vacant then.
        Vacant.Alive()?.SetActive(code <= 0 && name == "");
        Passward.Object.SetActive(false);
    }

    public void ClearPassWord()
    {
        Passward.Text = "";
        Passward.Object.SetActive(false);
        PasswardButton.SetActive(fdCode > 0);
    }

    public void OnCLickPasswardButton()
    {
        if (isNetworking)
            return;
        if (Device.Online)
            StartRoutine(GetPassCode());
        else
            ShowNoConnection();
    }

    public void OnClickFriendCodeCopy() => Device.Clipboard = ShownCode;

    IEnumerator GetPassCode()
    {
        // The row's own flag stops a second tap on it; the page's flag keeps the page from closing
        // during the request.
        isNetworking = TitleScene.IDCheck!.isNetworking = true;
        User.SelectSlot = ListNO;
        yield return AskServer(answer => Server.LoginForTitle(answer, ListNO, fdCode));
        // The pass code is only asked for after an answered login; if either request fails, the
        // button stays for another try.
        if (hasAnswer)
            yield return AskServer(Server.TakeoverViewForTitle);
        if (hasAnswer)
        {
            Passward.Text = User.TempFriendPassCode;
            Passward.Object.SetActive(true);
            PasswardButton.SetActive(false);
        }
        isNetworking = TitleScene.IDCheck!.isNetworking = false;
    }
}
