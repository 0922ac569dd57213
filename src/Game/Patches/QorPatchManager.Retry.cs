using System.Collections;

namespace Vantoria.Game.Patches;

// Handles failed downloads: retries automatically once in a while, and otherwise asks the player.
public partial class QorPatchManager
{
    const float AutomaticRetryTime = 1;

    /// <summary>The questions below are asked by the system the game runs on, not by its own dialogs.</summary>
    public bool systemRetryDialog = true;

    /// <summary>Failures in a row, of any bundles, after which the player is not asked yet.</summary>
    public int autoRetryCount = 1;

    public float networkErrorDummyWaitTime = 5;

    /// <summary>A question is open, or an unasked repetition is about to begin.</summary>
    bool isRetryDialog;

    bool isRetryFlag;
    int nowAutoRetryCount;

    /// <summary>Texts of the dialogs.</summary>
    public enum ErrorTextCode
    {
        e_Patch_ErrorDialogTitle = 2000000000,
        s_Patch_RestartText = 2000000080,
        s_Patch_RestartTitle = 2000000081,
        e_Patch_ErrorUrl = 2000000800,
        e_Patch_ErrorTimeOut = 2000000801,
        e_Patch_ErrorResource = 2000000802,
        e_Patch_ErrorABVersion = 2000000803,
        e_Patch_ErrorNoAssetBundle = 2000000804,
        e_Patch_ErrorPatchList = 2000000805,
        e_Patch_ErrorLoading = 2000000806,
        e_Patch_ErrorException = 2000000807,
        e_Patch_ErrorUnknown = 2000000808,
    }

    public bool IsRetry() => isRetryFlag;

    /// <summary>A failed download isn't repeated, because nobody could be asked.</summary>
    internal bool IsFailureFinal => noNetworkError || Dialogs == null;

    /// <summary>Ends when the failed download is to be repeated; when the player rather restarts the game, never.</summary>
    public IEnumerator DispRetryDialog(ResultCode resultCode)
    {
        var isAnswered = false;
        while (!systemRetryDialog && (isRetryDialog || PopUps?.IsDialogOpen == true))
        {
            isAnswered |= isRetryDialog;
            yield return null;
        }
        // Stored bundles that prove damaged are fetched all at once: the player is not asked about each of them.
        if (isAnswered)
            yield break;

        if (nowAutoRetryCount < autoRetryCount)
        {
            nowAutoRetryCount++;
            isRetryDialog = true;
            try
            {
                yield return Wait.Seconds(AutomaticRetryTime);
            }
            finally
            {
                isRetryDialog = false;
            }
            isRetryFlag = true;
            yield break;
        }

        nowAutoRetryCount = 0;
        isRetryDialog = true;
        if (!systemRetryDialog)
            Tell(DialogType.YES_NO, dialogMessage, TextOf(resultCode), ErrorTextCode.e_Patch_ErrorDialogTitle);
        while (isRetryDialog)
            yield return null;
    }

    public void dialogMessage(CallBackType Type)
    {
        CloseDialog();
        if (Type != CallBackType.YES)
        {
            restartGame();
            return;
        }
        isRetryDialog = false;
        isRetryFlag = true;
    }

    /// <summary>The server's content has changed while the game runs; there is only one answer.</summary>
    IEnumerator DispRestartDialog()
    {
        while (!systemRetryDialog && PopUps?.CheckDrawPopUp() == true)
            yield return null;

        if (systemRetryDialog || !isRetryDialog)
        {
            isRetryDialog = true;
            if (!systemRetryDialog)
            {
                Tell(DialogType.OK, Restart, ErrorTextCode.s_Patch_RestartText, ErrorTextCode.s_Patch_RestartTitle);
                // Whatever was being loaded doesn't go on.
                PopUps!.DrawWaitCircleNonText(false);
            }
        }
        while (isRetryDialog)
            yield return null;

        void Restart(CallBackType answer)
        {
            CloseDialog();
            restartGame();
        }
    }

    static ErrorTextCode TextOf(ResultCode resultCode) => resultCode is >= ResultCode.ErrorUrl and <= ResultCode.ErrorException
        ? ErrorTextCode.e_Patch_ErrorUrl + (resultCode - ResultCode.ErrorUrl) : ErrorTextCode.e_Patch_ErrorUnknown;

    static QorPopUpManager? PopUps => QorPopUpManager.Instance.Alive();

    static QorDialogManager? Dialogs => PopUps?.DialogManager;

    static void Tell(DialogType type, CallBack answer, ErrorTextCode text, ErrorTextCode title) =>
        PopUps!.CreateDialog(type, answer, (int)text, (int)title, null, out _);

    static void CloseDialog() => PopUps!.RemoveDialog();
}
