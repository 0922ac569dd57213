using System.Collections;
using System.Globalization;
using static Vantoria.Game.Patches.QorPatchManager;

namespace Vantoria.Game.Patches;

// The way of a bundle to this device: after the lists, one at a time, again after a failure.
public partial class QorAssetContents
{
    /// <summary>Share of a download above which only its end is news.</summary>
    const float NearlyDone = 0.99f;

    /// <summary>A download is running, or the player is asked about a failed one. Bundles from this device don't wait for it.</summary>
    static bool mutexFlag;

    WebRequest? nowLoadingWWW;
    bool retryFlag, isLoading, isFetchedAgain;

    /// <summary>Whether the download has failed for good.</summary>
    internal bool HasFailed => IsError() && !isLoading;

    /// <summary>An earlier run has downloaded it.</summary>
    bool IsKept => BundleCache.Has(patches.GetPlatformPath(assetName) ?? "", patches.file2version.GetValueOrDefault(assetName));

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

    /// <summary>The disk has lost a part of it, perhaps a picture that others need.</summary>
    internal bool IsWorthFetchingAgain => assetBundle.Alive() is { IsDamaged: true } && !isFetchedAgain;

    /// <summary>
    /// After an asset could not be read whole. The cache forgets a bundle that proves damaged on disk; then it is fetched anew, once. False when
    /// that is not the reason or did not help.
    /// </summary>
    internal bool FetchAgain(string asset)
    {
        if (!IsSuccess())
            return true;
        if (assetBundle == null || !assetBundle.Has(asset) || IsKept)
            return false;
        if (isFetchedAgain)
        {
            patches.SaveErrorException();
            return false;
        }
        isFetchedAgain = true;
        // Not from the copy that was installed with the program: if it was that, it is still damaged.
        patches.file2loc[assetName] = PatchLocation.Network;
        UnloadBundle(withAssets: false);
        StartRoutine(loadAssetBundle());
        return true;
    }

    IEnumerator loadAssetBundle()
    {
        (resultCode, isLoading) = (ResultCode.Download, true);
        try
        {
            yield return WaitForLists();
            if (!FindVersion(out var query))
                yield break;
            patches.AddTotalDownloadCount();
            patches.SetProgress(assetName, 0);
            try
            {
                yield return Download(query);
            }
            finally
            {
                patches.DelProgress(assetName);
            }
            patches.AddCompleteDownloadCount();
        }
        finally
        {
            isLoading = false;
        }
    }

    /// <summary>The hashes come first, then the patch list, then all else.</summary>
    IEnumerator WaitForLists()
    {
        while (Packing != null)
            yield return null;
        if (patches.ComparePatchHashFileName(assetName))
            yield break;
        if (patches.patchHashResult == PatchHashResult.Wait)
            patches.CheckHashList();
        while (patches.patchHashResult == PatchHashResult.Loading)
            yield return null;

        if (patches.ComparePatchListFileName(assetName))
            yield break;
        if (patches.patchListResult == PatchListResult.Wait)
            patches.LoadPatchList();
        while (patches.patchListResult == PatchListResult.Loading)
            yield return null;
    }

    /// <summary>
    /// Finds the version query of the address, which prevents caches from returning an earlier version. False for an unknown bundle.
    /// </summary>
    bool FindVersion(out string query)
    {
        if (patches.ComparePatchHashFileName(assetName))
            query = "";
        else if (patches.ComparePatchListFileName(assetName))
            query = patches.versionMD5;
        else if (!FindInList(out query))
            return false;
        if (patches.oldQueryString && patches.urlType <= UrlType.QorDebug)
            query = Rand.Aside.Range(0, 600_000_000).ToString(CultureInfo.InvariantCulture);
        return true;
    }

    bool FindInList(out string query)
    {
        query = "";
        if (patches.patchListResult != PatchListResult.Success)
        {
            Log.Error("loadAssetBundle error. patch list result error!");
            resultCode = ResultCode.ErrorPatchList;
            return false;
        }
        if (!patches.file2version.TryGetValue(assetName, out var version))
        {
            Log.Error("このアセットバンドルはパッチリストに存在しません！->" + assetName);
            resultCode = ResultCode.ErrorNoAssetBundle;
            return false;
        }
        query = version.ToString(CultureInfo.InvariantCulture);
        return true;
    }

    /// <summary>Bundles come one after the other, each until it is there or the player gives up.</summary>
    IEnumerator Download(string query)
    {
        if (IsKept)
            yield return downloadUrlWWW(query);
        else
            retryFlag = true;
        while (retryFlag)
        {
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
    }

    IEnumerator downloadUrlWWW(string query)
    {
        retryFlag = false;
        var isListed = patches.file2version.TryGetValue(assetName, out var version);
        var isInstalled = isListed && patches.file2loc[assetName] == PatchLocation.Resource;
        var address = isInstalled ? patches.GetResourcePath(assetName) : patches.GetPlatformPath(assetName);
        if (query != "")
            address += "?" + Uri.EscapeDataString(query);

        while (patches.IsMaxLoadingAssetBundleCount())
            yield return null;

        var request = isListed && !isInstalled ? WebRequest.GetBundle(address ?? "", version) : WebRequest.Get(address ?? "");
        request.StallTime = patches.networkTimeOutTime;
        if (!isInstalled && patches.file2size.TryGetValue(assetName, out var size))
            request.LongestAnswer = size;
        nowLoadingWWW = request;
        patches.IncLoadingAssetBundleCount();
        try
        {
            request.Send();
            while (!request.Done)
            {
                if (request.Progress < NearlyDone)
                    patches.SetProgress(assetName, request.Progress);
                yield return null;
            }
            if (patches.assetCompleteIdolTime > 0.001f)
                yield return Wait.Seconds(patches.assetCompleteIdolTime);
        }
        finally
        {
            patches.DecLoadingAssetBundleCount();
        }

        resultCode = Take(request, isListed);
        // The request would keep the whole download in memory.
        StopnowLoadingWWW();
        if (IsSuccess())
        {
            patches.SetProgress(assetName, 1);
            yield break;
        }

        Log.Warn($"アセットバンドル読み込みエラー!!!->{assetName} ,resultCode->{resultCode} error->{request.Error}");
        if (patches.noNetworkError)
            Log.Warn("noNetworkError フラグが立っているのでアセットエラーをスルーします");
        if (patches.IsFailureFinal)
            yield break;
        yield return patches.DispRetryDialog(resultCode);
        if (patches.IsRetry())
            (retryFlag, resultCode) = (true, ResultCode.Download);
    }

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
        if (assetBundle == null && request.Error == null)
            assetBundle = OpenInstalled(request.Bytes);
        if (assetBundle == null)
            Log.Warn("www.assetBundle is null! ->" + assetName);
        return assetBundle != null;
    }

    Bundle? OpenInstalled(byte[] content)
    {
        try
        {
            return Bundle.Open(content);
        }
        catch (InvalidDataException e)
        {
            Log.Warn($"パッチ読み込み例外発生(2)!!->{assetName} {e.Message}");
            // The next attempt takes the server's copy.
            patches.file2loc[assetName] = PatchLocation.Network;
            return null;
        }
    }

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
