using System.Collections;

namespace Vantoria.Game.Data.SharedRules;

// Warns once before each large download from afar.
public partial class QorGenericFunction
{
    const int DownloadDialog = 20000060;

    public IEnumerator WaitDownloadDialogCheck(LOADING_TYPE _type)
    {
        var (key, size) = _type switch
        {
            // An update of the app brings a new world map.
            LOADING_TYPE.WORLD_MAP => (Tables.GetText(800002074) + User.AppVersion, 800002075),
            LOADING_TYPE.CASION_SLOT => (Tables.GetText(800002072), 800002073),
            LOADING_TYPE.FRONTIER => (Tables.GetText(800002077), 800002078),
            _ => ("", 0),
        };
        if (size == 0 || QorPatchManager.Instance.Alive() is { IsNear: true } || QorCryptPlayerPrefs.Instance.HasKey(key))
            yield break;

        loadingWarningDialogClose = false;
        // The text counts in tenths.
        JsonList megabytes = [ToInt(Tables.GetText(size)) / 10f];
        QorPopUpManager.Instance.CreateDialog(DialogType.C_OK, loadingWarningDialogMessage, DownloadDialog, megabytes);
        QorFadeSingleton.Instance.Alive()?.ShowTip(false);
        while (!loadingWarningDialogClose)
            yield return Wait.FrameEnd;
        QorFadeSingleton.Instance.Alive()?.ShowTip(true);
        QorCryptPlayerPrefs.Instance.SetInt(key, 1);
        QorCryptPlayerPrefs.Instance.Flash();
    }

    /// <summary>The answer to the warning.</summary>
    public void loadingWarningDialogMessage(CallBackType Type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        loadingWarningDialogClose = true;
    }
}
