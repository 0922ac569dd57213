using System.Collections;

namespace Vantoria.Game.Patches;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorPatchManager
{
    public int GetLoadingAssetBundleCount() => loadingAssetBundleCount;

    /// <summary>Whether the bundle holds something to be seen that has a size.</summary>
    public bool isSizeCheckPrefab(string name) =>
        !notSized.Exists(part => name.Contains(part, StringComparison.OrdinalIgnoreCase)) && !QorDataTableManager.Instance.CheckDataTablePrefab(name);

    public int GetLoadingAssetBundleObjectCount() => loadingAssetBundleObjectCount;

    public void SetOldQueryStringFlag(bool sw) => oldQueryString = sw;

    public bool GetOldQueryStringFlag() => oldQueryString;

    public IEnumerator RetryDummyWait()
    {
        if (networkErrorDummyWaitTime >= 0.01f)
            yield return Wait.Seconds(networkErrorDummyWaitTime);
    }
}
