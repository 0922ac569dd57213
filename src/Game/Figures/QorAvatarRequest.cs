namespace Vantoria.Game.Figures;

/// <summary>One set that a model wears: its body and the things on it, first loaded and then put together.</summary>
public partial class QorAvatarRequest : Component
{
    internal QorAvatar parentAvatar;

    /// <summary>Empty for a body that came with the avatar's own template.</summary>
    internal string bodyAssetName = "";

    internal SceneObject? bodyObject;
    internal QorAvatarBody? bodyScr;

    /// <summary>Requested equipment assets; entries may be empty.</summary>
    internal string?[] equipAssetNames = [];

    /// <summary>All things worn, by their asset paths; further copies of one have a number behind it.</summary>
    internal readonly OrderedDictionary<string, SceneObject?> equip2obj = [];

    /// <summary>Clothes. While there are any, lists of renderers leave out those of the body.</summary>
    internal readonly List<SkinnedMeshRenderer> equipSkinRenderers = [];

    /// <summary>The pictures of the face, from the last clothes that have any.</summary>
    QorAvatarSkinEquip? faceEquip;

    static QorPatchManager Patch => QorPatchManager.Instance;

    protected override void FrameStep() => UpdateCostume(Time.Frame);

    protected override void DestructionStep() => DestroyObject();

    public void SetAvatarRequest(string? bname, string?[]? enames)
    {
        (bodyAssetName, equipAssetNames) = (bname ?? "", enames ?? []);
        (bodyObject, bodyScr) = (null, null);
        equipSkinRenderers.Clear();
        foreach (var name in equipAssetNames)
        {
            if (!string.IsNullOrEmpty(name))
                equip2obj.TryAdd(name, null);
        }
    }

    public void StartLoading()
    {
        if (bodyAssetName != "")
            Patch.LoadAssetBundleObject(Object, bodyAssetName, false);
        foreach (var path in equip2obj.Keys)
            Patch.LoadAssetBundleObject(Object, path, false);
    }

    /// <summary>Everything is there or has failed.</summary>
    public bool CheckLoading() => Patch == null || Patch.IsDoneAssetBundleObject(Object);

    /// <summary>Puts the set together on the avatar. The body goes on when the present set has the same.</summary>
    /// <returns>False when there is no body, and so nothing to put the rest on.</returns>
    public bool ChangeEquip(QorAvatarRequest? nowEquip)
    {
        TakeBody(nowEquip);
        if (bodyScr == null)
            return false;

        equipSkinRenderers.Clear();
        foreach (var path in equip2obj.Keys.ToArray())
        {
            if (Patch.GetAssetBundleObject(Object, path) is Template template)
                Wear(path, template);
        }
        return true;
    }

    void TakeBody(QorAvatarRequest? nowEquip)
    {
        if (nowEquip != null && nowEquip.bodyAssetName == bodyAssetName)
        {
            (bodyObject, bodyScr) = (nowEquip.bodyObject, nowEquip.bodyScr);
            (nowEquip.bodyObject, nowEquip.bodyScr) = (null, null);
            // The bundle has to outlive the old set's use of it.
            if (bodyAssetName != "")
                Patch.GetAssetBundleObject(Object, bodyAssetName);
        }
        else if (bodyAssetName != "" && Patch.GetAssetBundleObject(Object, bodyAssetName) is Template template)
        {
            bodyObject = Instantiate(template, parentAvatar.Transform);
            bodyObject.Transform.AttachTo(parentAvatar.Transform);
            bodyScr = bodyObject.Get<QorAvatarBody>();
        }
    }

    public void DestroyObject()
    {
        Destroy(bodyObject);
        (bodyObject, bodyScr, bodyAssetName) = (null, null, "");
        equipSkinRenderers.Clear();
        foreach (var worn in equip2obj.Values)
            Destroy(worn);
        equip2obj.Clear();
        // At the end of the run the patch manager may have gone first.
        Patch.Alive()?.ReleaseAssetBundleObject(Object);
    }

    public void SetRendererLayer(int setlayer)
    {
        bodyScr.Alive()?.SetRendererLayer(setlayer);
        foreach (var renderer in EquipRenderers())
            renderer.Object.Layer = setlayer;
        foreach (var worn in equip2obj.Values)
            worn.Alive()?.Get<QorAvatarParticleScaling>()?.SetRendererLayer(setlayer);
    }

    public void SetOffsetPosition(Vector3 offset) => bodyObject.Alive()?.Transform.LocalPosition = offset;

    public void SetActiveEquipSkinRenderers(int index, bool isActive)
    {
        if (index >= 0 && index < equipSkinRenderers.Count)
            equipSkinRenderers[index].Alive()?.Object.SetActive(isActive);
    }
}
