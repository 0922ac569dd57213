using System.Collections;
using LOADING_TYPE = Vantoria.Game.Data.SharedRules.QorGenericFunction.LOADING_TYPE;

namespace Vantoria.Game.Ui.Frame;

/// <summary>Warns once before each large download from a server that is not on this machine.</summary>
internal static class DownloadWarning
{
    const int Text = 20000060;

    /// <summary>Ends when the player has answered, or at once when there is nothing to warn of.</summary>
    public static IEnumerator Show(QorGenericFunction rules, LOADING_TYPE download)
    {
        var (key, size) = download switch
        {
            // An update of the app brings a new world map.
            LOADING_TYPE.WORLD_MAP => (Tables.GetText(800002074) + User.AppVersion, 800002075),
            LOADING_TYPE.CASION_SLOT => (Tables.GetText(800002072), 800002073),
            LOADING_TYPE.FRONTIER => (Tables.GetText(800002077), 800002078),
            _ => ("", 0),
        };
        if (size == 0 || QorPatchManager.Instance.Alive() is { IsNear: true } || QorCryptPlayerPrefs.Instance.HasKey(key))
            yield break;

        rules.loadingWarningDialogClose = false;
        // The text counts in tenths.
        JsonList megabytes = [NumbersInText.Parse(Tables.GetText(size)) / 10f];
        QorPopUpManager.Instance.CreateDialog(DialogType.C_OK, rules.loadingWarningDialogMessage, Text, megabytes);
        while (!rules.loadingWarningDialogClose)
            yield return Wait.FrameEnd;
        QorCryptPlayerPrefs.Instance.SetInt(key, 1);
        QorCryptPlayerPrefs.Instance.Flash();
    }
}
