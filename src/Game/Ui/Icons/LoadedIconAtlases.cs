using System.Collections;

namespace Vantoria.Game.Ui.Icons;

/// <summary>Icons whose atlases are downloaded.</summary>
public abstract partial class LoadedIconAtlases : IconAtlases
{
    /// <summary>Asset names.</summary>
    public string[]? atlasNameArray;

    internal Atlas?[]? atlasArray;

    internal override Atlas?[]? Atlases => atlasArray;

    /// <summary>Atlases that need no loading; they come first.</summary>
    private protected virtual Atlas?[] Presets => [];

    public abstract string CreateIconName(int iconId);

    /// <summary>True also when there is no such icon, which leaves the sprite as it was.</summary>
    public bool ApplyIcon(Sprite? sprite, int iconId)
    {
        ApplySplite(sprite, CreateIconName(iconId));
        return true;
    }

    private protected override bool Prepare()
    {
        if (atlasNameArray is null)
            return false;
        atlasArray = new Atlas?[Presets.Length + atlasNameArray.Length];
        return true;
    }

    private protected override IEnumerator LoadIconAsset()
    {
        if (QorPatchManager.Instance is { } patches)
        {
            Presets.CopyTo(atlasArray!, 0);
            var next = Presets.Length;
            foreach (var name in atlasNameArray!)
                patches.LoadAssetBundleObject(Object, name, false);
            foreach (var name in atlasNameArray!)
            {
                while (!patches.IsDoneAssetBundleObject(name))
                    yield return Wait.FrameEnd;
                if (patches.GetAssetBundleObject(Object, name) is not Atlas atlas)
                    break;
                atlasArray![next++] = atlas;
            }
            // Half of the icons would look like a mistake of the tables: a manager has all of them or none.
            if (next == atlasArray!.Length)
                FindIcons();
        }
        LoadingFlag = false;
    }
}
