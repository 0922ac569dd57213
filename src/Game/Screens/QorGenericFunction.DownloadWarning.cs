/*
 * Declares a coroutine-style check that takes a loading type, and a warning message chosen by
 * callback type.
 */
using System.Collections;

namespace Vantoria.Game.Screens;

public partial class QorGenericFunction
{
    /// <summary>
    /// The caller has to advance the returned IEnumerator. The body is no iterator block, so it
    /// runs at the call itself and not at the first MoveNext.
    /// </summary>
    public IEnumerator WaitDownloadDialogCheck(LOADING_TYPE _type) => throw new NotImplementedException();

    public void loadingWarningDialogMessage(CallBackType Type) => throw new NotImplementedException();
}
