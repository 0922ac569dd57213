using System.Collections;

namespace Vantoria.Game.Patches;

// Whether the server's content is still that with which this run began.
public partial class QorPatchManager
{
    const string PatchHashName = "version_hash.txt";

    /// <summary>The content that the player has seen the news of.</summary>
    const string LatestHashKey = "LatestPatchHash";

    public bool enableMD5HashCheck;

    /// <summary>Gets the request to restart, with the one argument false; the scene manager when there is no other.</summary>
    public SceneObject? GameRestartNotifyObject;
    public string GameRestartNotifyFunctionName = "";

    internal PatchHashResult patchHashResult;

    /// <summary>Hash of the content with which this run began.</summary>
    internal string versionMD5 = "";

    /// <summary>Downloads get a random query in place of their version, for servers behind stubborn caches.</summary>
    internal bool oldQueryString;

    /// <summary>The content is not that of which the player has last seen the news.</summary>
    bool changeMD5;

    public enum PatchHashResult
    {
        Wait = 0,
        Loading = 1,
        Success = 2,
        ErrorNetwork = 3,
    }

    public void CheckHashList() => StartRoutine(loadingPatchHash());

    /// <summary>Ends when the check has; new content ends in a restart of the game.</summary>
    public IEnumerator WaitCheckHashList() => loadingPatchHash();

    public bool IsChangeMD5() => changeMD5;

    /// <summary>The player has seen the news of this content.</summary>
    public void SaveAndClearLocalMD5()
    {
        if (versionMD5 != "")
        {
            Preferences.SetString(LatestHashKey, versionMD5);
            Preferences.Save();
        }
        changeMD5 = false;
    }

    public void SetupQueryStringMode()
    {
        oldQueryString = versionMD5.Contains('_');
        if (oldQueryString)
            Log.Write("setup old query string mode.");
    }

    public bool ComparePatchHashFileName(string fname) => fname == PatchHashName;

    /// <summary>Restarts the game; unfinished battles stay.</summary>
    public void restartGame()
    {
        // The managers are made from a template each, so no setting can name the live object of another.
        var receiver = GameRestartNotifyObject != null ? GameRestartNotifyObject : QorSceneManager.Instance.Alive()?.Object;
        if (receiver != null && GameRestartNotifyFunctionName != "")
            receiver.Send(GameRestartNotifyFunctionName, false);
    }

    IEnumerator loadingPatchHash()
    {
        if (!enableMD5HashCheck)
        {
            (patchHashResult, versionMD5) = (PatchHashResult.Success, "abc");
            yield break;
        }

        patchHashResult = PatchHashResult.Loading;
        var file = loadAssetBundleObject(PatchHashName)!;
        while (!file.IsDone())
            yield return null;
        var hash = takeText(file);
        if (hash == "")
        {
            // Offline this says nothing about new content.
            Log.Warn("loadPatchHash() error. no text file->" + PatchHashName);
            patchHashResult = noNetworkError ? PatchHashResult.Success : PatchHashResult.ErrorNetwork;
            yield break;
        }

        changeMD5 = Preferences.GetString(LatestHashKey) != hash;
        if (versionMD5 == "")
            versionMD5 = hash;
        else if (versionMD5 != hash)
            yield return DispRestartDialog();
        patchHashResult = PatchHashResult.Success;
    }
}
