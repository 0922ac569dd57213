using System.Collections;

namespace Vantoria.Game.Data.SharedRules;

// The warning before a large download.
public partial class QorGenericFunction
{
    public IEnumerator WaitDownloadDialogCheck(LOADING_TYPE _type) => DownloadWarning.Show(this, _type);

    /// <summary>The answer to the warning.</summary>
    public void loadingWarningDialogMessage(CallBackType Type)
    {
        QorPopUpManager.Instance.RemoveDialog();
        loadingWarningDialogClose = true;
    }
}
