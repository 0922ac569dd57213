using System.Collections;

namespace Vantoria.Game.Ui.Icons;

/// <summary>Knows in which of its atlases an icon is. Everything is loaded once, so that showing an icon searches nothing.</summary>
public abstract partial class IconAtlases : Component
{
    internal readonly Dictionary<string, int> iconStorageDic = [];

    bool initFlag;

    /// <summary>Whether atlases are being loaded; reset also after a failure.</summary>
    public bool LoadingFlag { get; set; }

    /// <summary>Empty places are atlases that could not be loaded.</summary>
    internal abstract Atlas?[]? Atlases { get; }

    public void Init()
    {
        if (initFlag)
            return;
        initFlag = true;
        if (!Prepare())
            return;
        iconStorageDic.Clear();
        LoadingFlag = true;
        StartRoutine(LoadIconAsset());
    }

    public bool CheckIconLoading() => !LoadingFlag;

    /// <summary>False, and nothing changes, when no atlas has the icon.</summary>
    public bool ApplySplite(Sprite? sprite, string iconName)
    {
        if (sprite == null || FindAtlas(iconName) is not { } atlas)
            return false;
        (sprite.Atlas, sprite.SpriteName) = (atlas, iconName);
        return true;
    }

    int GetAtlasIndexFromIconName(string iconName) => iconStorageDic.GetValueOrDefault(iconName, -1);

    Atlas? GetAtlasFromAtlasIndex(int index) => Atlases is { } all && (uint)index < all.Length ? all[index].Alive() : null;

    /// <summary>Creates the list of atlases; false when there are none.</summary>
    private protected abstract bool Prepare();

    private protected virtual IEnumerator LoadIconAsset()
    {
        if (QorPatchManager.Instance != null)
            FindIcons();
        LoadingFlag = false;
        yield break;
    }

    /// <summary>Indexes all icons by name; the last atlas with a name counts.</summary>
    private protected void FindIcons()
    {
        iconStorageDic.Clear();
        for (var i = 0; i < Atlases!.Length; i++)
        {
            if (Atlases[i].Alive() is not { } atlas)
                continue;
            foreach (var sprite in atlas.SpriteList)
                if (!string.IsNullOrEmpty(sprite.Name))
                    iconStorageDic[sprite.Name] = i;
        }
    }

    private protected Atlas? FindAtlas(string iconName)
    {
        var atlas = GetAtlasFromAtlasIndex(GetAtlasIndexFromIconName(iconName));
        if (atlas == null)
            QorLogManager.Instance.Alive()?.LogWarning($"アイコン{iconName}は、アトラス内にありません");
        return atlas;
    }
}
