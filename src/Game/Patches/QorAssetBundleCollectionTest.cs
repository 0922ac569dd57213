namespace Vantoria.Game.Patches;

/// <summary>Needs whatever assets it is told to. For whoever builds templates; none uses it so far.</summary>
public class QorAssetBundleCollectionTest : QorAssetBundleCollection
{
    public List<string> testAssetBundlePaths = [];

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(testAssetBundlePaths);
    }
}
