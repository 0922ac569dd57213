namespace Vantoria.Game.Patches;

/// <summary>Loads a given list of assets. For template authors; no template uses it yet.</summary>
public class QorAssetBundleCollectionTest : QorAssetBundleCollection
{
    public List<string> testAssetBundlePaths = [];

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(testAssetBundlePaths);
    }
}
