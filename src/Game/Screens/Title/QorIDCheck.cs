/*
 * Opening takes one of three ways: rows the server has filled are shown again at once, an offline
 * device shows the codes handed in by the caller, and otherwise the slot check brings names and
 * codes, after login ids were made if there were none. All ways end in ShowList, which slides the
 * page in and frees it for taps.
 */
using System.Collections;

namespace Vantoria.Game.Screens.Title;

/// <summary>Names and friend codes of the save slots, for players who ask for help or change their device.</summary>
public class QorIDCheck : TitlePage
{
    const int NoInstallId = 2000000108, RecordsTitle = 2000000109;

    public QorIDCheckList[] IDCheckList = [];

    internal bool DrawIDList;

    int[] FriendCodeList = new int[QorUserData.SLOTS];
    /// <summary>
    /// Indexed by slot like the codes, so it needs an entry for each slot.
    /// </summary>
    readonly string[] UserNameList = ["", "", ""];

    /// <summary>The rows have the server's data.</summary>
    bool FinishGetCode;

    public void StartDrawIDList(IReadOnlyList<int> list)
    {
        if (WaitTween || isNetworking || DrawIDList)
            return;
        ShowMask(true);
        // From the first answered slot check on, the list handed in is ignored.
        if (FinishGetCode)
        {
            foreach (var row in IDCheckList)
                row.ClearPassWord();
            ShowList();
            return;
        }
        FriendCodeList = [.. list];
        isNetworking = true;
        if (!Device.Online)
            StartRoutine(ShowStored());
        else if (!User.HasLoginIDs())
            CreateUIID();
        else
            StartRoutine(GetFriendCodes());
    }

    public void CloseIDCheck()
    {
        if (WaitTween || isNetworking || !DrawIDList)
            return;
        DrawIDList = false;
        Slide(false);
        ShowMask(false);
        // Codes are cleared when the page closes.
        foreach (var row in IDCheckList)
            row.ClearPassWord();
    }

    public void CreateUIID()
    {
        var id = Rules.CreateUIID();
        // Without an id there is nothing to log in with: the dialog's answer quits the game.
        if (id == "")
        {
            PopUps.CreateDialog(DialogType.OK, ErrorCallBack, NoInstallId, RecordsTitle, null);
            return;
        }
        User.CreateLoginIDs(id);
        QorCryptPlayerPrefs.Instance.SetCryptKey(id);
        isNetworking = true;
        StartRoutine(GetFriendCodes());
    }

    public void ErrorCallBack(CallBackType Type)
    {
        PopUps.RemoveDialog();
        App.Quit();
    }

    /// <summary>
    /// Names are still empty here, since only an answered slot check fills them and later openings
    /// don't come this way.
    /// </summary>
    IEnumerator ShowStored()
    {
        yield return LoadTexts();
        FillRows();
        ShowList();
    }

    IEnumerator GetFriendCodes()
    {
        yield return LoadTexts();
        yield return AskServer(Server.SlotCheck);
        var codes = Run.FriendCodeList;
        for (var slot = 0; hasAnswer && slot < QorUserData.SLOTS; slot++)
        {
            UserNameList[slot] = User.IsAnableUserData(slot) ? User.getUserName(slot) : "";
            // A slot without a name gets 0 even if a code was sent, and so does one past the end
            // of the codes: with two codes, slot 2 gets 0.
            FriendCodeList[slot] = UserNameList[slot] != "" && slot < codes.Count ? codes[slot] : 0;
        }
        FillRows();
        ShowList();
        // After a failed check the rows show what was held before, and the next opening asks
        // again.
        FinishGetCode = hasAnswer;
    }

    void FillRows()
    {
        for (var slot = 0; slot < IDCheckList.Length; slot++)
            IDCheckList[slot].InitIDCheckList(FriendCodeList[slot], UserNameList[slot]);
    }

    void ShowList()
    {
        DrawIDList = true;
        Slide(true);
        isNetworking = false;
    }
}
