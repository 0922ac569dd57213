/*
 * Compares the device's model and graphics chip with a list of weak ones when it is created, and
 * keeps the result. SetPerformanceSetting then uses it to lower the patch manager's times and
 * loading limits. It has to be called after creation, once a patch manager exists, or it changes
 * nothing.
 */
namespace Vantoria.Game.Screens.Title;

/// <summary>Knows weak devices, and makes loading lighter on them.</summary>
public class QorQualityManager : Component
{
    public List<QorLowTerminalInfo>? lowTerminalInfos;

    /// <summary>Off: weak devices load like all others, but the player is still warned.</summary>
    public bool lowPerformanceSetting = true;

    /// <summary>For developers: treats every device as a weak one.</summary>
    public bool debugLowMemoryEnabled;

    bool isLowMemory;

    static QorQualityManager? instance;

    public static QorQualityManager Instance => Objects.Only(ref instance);

    /// <summary>
    /// The developers' switch counts only in a debug build; a match in the list counts in every
    /// build.
    /// </summary>
    public bool CheckLowPerformance() => isLowMemory || App.IsDebugBuild && debugLowMemoryEnabled;

    public void SetPerformanceSetting()
    {
        if (!lowPerformanceSetting || !CheckLowPerformance() || QorPatchManager.Instance is not { } patches)
            return;
        QorLogManager.Instance.Alive()?.Log("Setup Low Performance.");
        patches.assetDestroyTime = patches.assetObjectDestroyTime = 0;
        patches.assetCompleteIdolTime = patches.assetObjectCollectionIdolTime = patches.assetOtherIdolTime = 0.05f;
        (patches.maxLoadingAssetBundleCount, patches.maxLoadingAssetBundleObjectCount) = (3, 4);
    }

    protected override void CreationStep()
    {
        instance = this;
        var (model, graphics) = (Device.Model, Device.GraphicsName);
        // Both parts of an entry must occur in the names, in any case of letters. An empty part
        // fits every name, so an entry can go by the model alone. Without a list the device isn't
        // weak.
        isLowMemory = lowTerminalInfos?.Exists(weak => model.Contains(weak.deviceModel, StringComparison.OrdinalIgnoreCase)
            && graphics.Contains(weak.graphicsDeviceName, StringComparison.OrdinalIgnoreCase)) == true;
        if (isLowMemory)
            QorLogManager.Instance.Alive()?.LogWarning($"低メモリ端末. model->{model} graphics->{graphics}");
    }

    protected override void DestructionStep()
    {
        // A newer instance may have taken the place already and must keep it.
        if (instance == this)
            instance = null;
    }
}
