/*
 * Brings one bundle or list file to the device as a routine. loadAssetBundle first waits for the
 * lists that the file depends on, then takes its turn through the static mutexFlag and repeats
 * downloadUrlWWW while that sets retryFlag. Each attempt leaves its outcome in resultCode, and
 * Take turns the finished request into assetBundle or assetText. The hash list and the patch list
 * pass through the same routine, but wait for fewer lists.
 */
using System.Collections;
using System.Globalization;
using static Vantoria.Game.Resources.QorPatchManager;

namespace Vantoria.Game.Resources;

// The way of a bundle to this device: after the lists, one at a time, again after a failure.
public partial class QorAssetContents
{
    /// <summary>Share of a download above which only its end is news.</summary>
    const float NearlyDone = 0.99f;

    /// <summary>Some bundle is being downloaded, or the player is asked about its failure.</summary>
    static bool mutexFlag;

    WebRequest? nowLoadingWWW;
    /// <summary>
    /// isLoading stays true through the retry question, so HasFailed does not report an error that
    /// may still be repeated.
    /// </summary>
    bool retryFlag, isLoading, isFetchedAgain;

    /// <summary>Nothing will come any more.</summary>
    internal bool HasFailed => IsError() && !isLoading;

    public static void ClearMutexFlag() => mutexFlag = false;

    public void LoadAssetBundle()
    {
        if (!IsSuccess() && assetBundle == null)
            StartRoutine(loadAssetBundle());
    }

    public void StopnowLoadingWWW()
    {
        nowLoadingWWW?.Dispose();
        nowLoadingWWW = null;
    }

    /// <summary>
    /// After an asset could not be read. The cache forgets a bundle that proves damaged on disk; then it is fetched anew, once. False when
    /// that is not the reason or did not help.
    /// </summary>
    internal bool FetchAgain()
    {
        // Nothing new is started here: a second reader of the same bundle joins the fetch that the
        // first one began.
        if (!IsSuccess())
            return true;
        // The cache still holds this version, so damage on disk is not the reason.
        if (BundleCache.Has(Patches.GetPlatformPath(assetName) ?? "", Patches.file2version.GetValueOrDefault(assetName)))
            return false;
        if (isFetchedAgain)
        {
            Patches.SaveErrorException();
            return false;
        }
        isFetchedAgain = true;
        // Assets already read from the bundle stay. The routine is started directly, past the
        // guard in LoadAssetBundle.
        UnloadBundle(withAssets: false);
        StartRoutine(loadAssetBundle());
        return true;
    }

    IEnumerator loadAssetBundle()
    {
        (resultCode, isLoading) = (ResultCode.Download, true);
        try
        {
            // The query depends on the file: none for the hash list, versionMD5 for the patch
            // list, the version number for a bundle, so version 12 asks for "?12".
            var query = "";
            if (!Patches.ComparePatchHashFileName(assetName))
            {
                // Only the first to find the state Wait starts the list; the others just wait
                // until it is no longer Loading.
                if (Patches.patchHashResult == PatchHashResult.Wait)
                    Patches.CheckHashList();
                while (Patches.patchHashResult == PatchHashResult.Loading)
                    yield return null;
                query = Patches.versionMD5;

                if (!Patches.ComparePatchListFileName(assetName))
                {
                    if (Patches.patchListResult == PatchListResult.Wait)
                        Patches.LoadPatchList();
                    while (Patches.patchListResult == PatchListResult.Loading)
                        yield return null;
                    // Leaving here comes before the download is counted, so the totals stay even.
                    if (!FindInList(out query))
                        yield break;
                }
            }
            // A random number makes the address a new one for caches along the way. It is drawn
            // once, so retries repeat it.
            if (Patches.oldQueryString && Patches.urlType <= UrlType.QorDebug)
                query = Rand.Range(0, 600_000_000).ToString(CultureInfo.InvariantCulture);

            // Counted before queueing, so bundles still waiting for their turn are in the total.
            Patches.AddTotalDownloadCount();
            Patches.SetProgress(assetName, 0);
            try
            {
                do
                {
                    // Nothing yields between this test and taking the flag, so two routines cannot
                    // both pass. For the same reason a retry takes the flag again at once, ahead
                    // of those waiting.
                    while (mutexFlag)
                        yield return null;
                    mutexFlag = true;
                    try
                    {
                        yield return downloadUrlWWW(query);
                    }
                    finally
                    {
                        // Also when this bundle is dropped on its way: the others would wait for ever.
                        mutexFlag = false;
                    }
                }
                while (retryFlag);
            }
            finally
            {
                Patches.DelProgress(assetName);
            }
            // Also reached after a final failure; the count means finished, not successful.
            Patches.AddCompleteDownloadCount();
        }
        finally
        {
            // Runs on the early exit and when the routine is dropped, too; otherwise HasFailed
            // would stay false.
            isLoading = false;
        }
    }

    /// <summary>
    /// On failure it sets resultCode itself, and the caller only has to stop.
    /// </summary>
    bool FindInList(out string query)
    {
        query = "";
        if (Patches.patchListResult != PatchListResult.Success)
        {
            Log.Error("loadAssetBundle error. patch list result error!");
            resultCode = ResultCode.ErrorPatchList;
            return false;
        }
        if (!Patches.file2version.TryGetValue(assetName, out var version))
        {
            Log.Error("このアセットバンドルはパッチリストに存在しません！->" + assetName);
            resultCode = ResultCode.ErrorNoAssetBundle;
            return false;
        }
        query = version.ToString(CultureInfo.InvariantCulture);
        return true;
    }

    IEnumerator downloadUrlWWW(string query)
    {
        // Cleared for each attempt, or one retry would repeat for ever.
        retryFlag = false;
        var isListed = Patches.file2version.TryGetValue(assetName, out var version);
        // Looked up anew on each attempt, because OpenInstalled may have moved the bundle to the
        // network since the last one.
        var isInstalled = isListed && Patches.file2loc[assetName] == PatchLocation.Resource;
        var address = isInstalled ? Patches.GetResourcePath(assetName) : Patches.GetPlatformPath(assetName);
        if (query != "")
            address += "?" + Uri.EscapeDataString(query);

        // The slot is taken below without a yield in between, which keeps the limit exact.
        while (Patches.IsMaxLoadingAssetBundleCount())
            yield return null;

        // Only listed bundles from the server go through GetBundle with their version; installed
        // ones arrive as bytes, and the lists as text.
        using var request = isListed && !isInstalled ? WebRequest.GetBundle(address ?? "", version) : WebRequest.Get(address ?? "");
        request.StallTime = Patches.networkTimeOutTime;
        nowLoadingWWW = request;
        Patches.IncLoadingAssetBundleCount();
        try
        {
            request.Send();
            while (!request.Done)
            {
                // Full progress is set only once the content has been accepted, not when the bytes
                // are in.
                if (request.Progress < NearlyDone)
                    Patches.SetProgress(assetName, request.Progress);
                yield return null;
            }
            if (Patches.assetCompleteIdolTime > 0.001f)
                yield return Wait.Seconds(Patches.assetCompleteIdolTime);
        }
        finally
        {
            // The slot is returned even when the routine is dropped, or the limit would shrink for
            // the others.
            Patches.DecLoadingAssetBundleCount();
        }

        resultCode = Take(request, isListed);
        if (IsSuccess())
        {
            Patches.SetProgress(assetName, 1);
            yield break;
        }

        Log.Warn($"アセットバンドル読み込みエラー!!!->{assetName} ,resultCode->{resultCode} error->{request.Error}");
        if (Patches.noNetworkError)
            Log.Warn("noNetworkError フラグが立っているのでアセットエラーをスルーします");
        if (Patches.IsFailureFinal)
            yield break;
        // The caller still holds mutexFlag, so no other bundle downloads or asks while this
        // question is open.
        yield return Patches.DispRetryDialog(resultCode);
        if (Patches.IsRetry())
            (retryFlag, resultCode) = (true, ResultCode.Download);
    }

    /// <summary>
    /// The order of the tests decides the code. An error with status 404 gives ErrorUrl; an error
    /// with status 200 and 500 bytes goes on to TakeBundle, finds no bundle and gives
    /// ErrorException.
    /// </summary>
    ResultCode Take(WebRequest request, bool isBundle)
    {
        if (request.Stalled)
            return ResultCode.ErrorTimeOut;
        if (request.Error?.Contains("references scripts that are not compatible", StringComparison.OrdinalIgnoreCase) == true)
            return ResultCode.ErrorABVersion;
        // Bytes without a bundle: the download came whole but did not pass its checks.
        if (request.Error != null && request is not { Status: 200, Bytes.Length: > 0 })
            return ResultCode.ErrorUrl;

        if (isBundle ? TakeBundle(request) : TakeText(request.Text))
            return ResultCode.Success;
        Log.Warn("アセットバンドル読み込み例外!!!->" + assetName);
        return ResultCode.ErrorException;
    }

    bool TakeBundle(WebRequest request)
    {
        assetBundle = request.Bundle;
        // An installed bundle has only bytes and is opened here. After an error the bytes are not
        // tried.
        if (assetBundle == null && request.Error == null)
            assetBundle = OpenInstalled(request.Bytes);
        if (assetBundle == null)
            Log.Warn("www.assetBundle is null! ->" + assetName);
        return assetBundle != null;
    }

    Bundle? OpenInstalled(byte[] content)
    {
        // Only InvalidDataException counts as a damaged copy; other exceptions leave the routine.
        try
        {
            return Bundle.Open(content);
        }
        catch (InvalidDataException e)
        {
            Log.Warn($"パッチ読み込み例外発生(2)!!->{assetName} {e.Message}");
            // The next attempt takes the server's copy.
            Patches.file2loc[assetName] = PatchLocation.Network;
            return null;
        }
    }

    /// <summary>
    /// Rejected text leaves assetText untouched, and the result is judged by that field.
    /// </summary>
    bool TakeText(string text)
    {
        if (text == "")
            Log.Warn("www.text is null or empty! ->" + assetName);
        // A page of a hotel's network, say, that came in place of the file.
        else if (text.StartsWith("<html>", StringComparison.Ordinal))
            Log.Warn("www.text is error text! ->" + text);
        else
            assetText = text;
        return assetText != null;
    }
}
