namespace Vantoria.Game.Figures.Wearing;

/// <summary>Gives the additional data of clothes to the avatar that wears them. For template authors; no template uses it yet.</summary>
public class QorAvatarSkinEquipAdditionalData : QorAssetBundleCollection
{
    public QorAvatarAdditionalData additionalData = new();

    public QorAvatarAdditionalData AdditionalData
    {
        get => additionalData;
        set => additionalData = value;
    }

    protected override void getAssetBundleNames(List<string> abnames)
    {
        base.getAssetBundleNames(abnames);
        abnames.AddRange(additionalData.GetAssetBundleNames());
    }

    /// <summary>The copy shares the data.</summary>
    public void AddCopyedComponent(SceneObject? targetObj)
    {
        if (targetObj == null)
            return;
        var copy = targetObj.Add<QorAvatarSkinEquipAdditionalData>();
        (copy.additionalData, copy.useAssetBundleNames) = (additionalData, useAssetBundleNames);
    }
}
