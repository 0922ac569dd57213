namespace Vantoria.Game.Figures;

// Things are put on nodes of the body, clothes are bound to its skeleton.
public partial class QorAvatarRequest
{
    /// <summary>A thing of many pieces has at most so many.</summary>
    const int MaximumPieces = 99;

    /// <summary>Half of the least size that clothes are taken for: they move away from where they were modelled.</summary>
    static readonly Vector3 leastSkinExtents = new(3);

    /// <summary>Pieces that need a higher skill level of the unit; they stay hidden in any colour.</summary>
    readonly List<Renderer> hiddenPieces = [];

    /// <summary>All of them, in their order.</summary>
    readonly List<Renderer> pieces = [];

    void Wear(string path, Template template)
    {
        if (template.Get<QorAvatarSkinEquip>() is { } skin)
            WearSkin(path, template, skin);
        else if (template.Get<QorAvatarMultipleEquip>() is { } pieces)
            WearPieces(path, template, pieces);
        else
            WearThing(path, template);
    }

    void WearThing(string path, Template template)
    {
        AttachNormalEquip(Instantiate(template), path, template);
        if (template.Get<QorAvatarVariousNormalEquip>() is not { } various)
            return;
        foreach (var subPath in various.GetAllSubEquipNames())
        {
            if (!string.IsNullOrEmpty(subPath) && Patch.GetAssetBundleObject(Object, subPath) is Template sub)
                AttachNormalEquip(Instantiate(sub), subPath, sub);
        }
    }

    void AttachNormalEquip(SceneObject worn, string path, Template template)
    {
        var equip = template.Get<QorAvatarNormalEquip>();
        attachNormalObject(worn, equip.Alive()?.attachNodeName);
        SetWorn(path, worn);
        if (equip == null)
            return;
        AttachCopy(template, equip.attachNodeName2, path, 2);
        for (var i = 0; i < equip.attachNodeNameEx.Length; i++)
            AttachCopy(template, equip.attachNodeNameEx[i], path, i + 3);
    }

    void AttachCopy(Template template, string nodeName, string path, int number)
    {
        if (string.IsNullOrEmpty(nodeName))
            return;
        var copy = Instantiate(template);
        attachNormalObject(copy, nodeName);
        SetWorn(path + number, copy);
    }

    void attachNormalObject(SceneObject tempobj, string? attachname) => tempobj.Transform.AttachTo(GetNode(attachname) ?? parentAvatar.Transform);

    /// <summary>As many pieces as the body has numbered nodes for; how many are seen depends on the unit's skill.</summary>
    void WearPieces(string path, Template template, QorAvatarMultipleEquip equip)
    {
        for (var i = 1; i <= MaximumPieces && GetNode($"{equip.GetAttachName()}{i:D2}") is { } node; i++)
        {
            var piece = Instantiate(template);
            piece.Transform.AttachTo(node);
            SetWorn(path + i, piece);
            if (piece.Get<Renderer>() is { } renderer)
                pieces.Add(renderer);
        }
        ShowPieces(equip.GetAttachNum(parentAvatar.SkillLevel));
    }

    /// <summary>Shows so many pieces of a thing that has several.</summary>
    public void ShowPieces(int count)
    {
        hiddenPieces.Clear();
        for (var i = 0; i < pieces.Count; i++)
        {
            pieces[i].Enabled = i < count;
            if (i >= count)
                hiddenPieces.Add(pieces[i]);
        }
    }

    void WearSkin(string path, Template template, QorAvatarSkinEquip skin)
    {
        faceEquip = CopySkinEquip(skin, Object)!;
        faceEquip.Separate();
        for (var i = 0; i < skin.skinnedMeshs.Length; i++)
        {
            if (skin.skinnedMeshs[i].Alive() is not { } mesh)
                continue;
            var copy = copySkinMesh(bodyScr!, mesh, i == 0 ? template.Name : $"{template.Name}_{i}");
            faceEquip.skinnedMeshs[i] = copy;
            SetWorn(i == 0 ? path : $"{path}_{i}", copy.Object);
            equipSkinRenderers.Add(copy);
        }
        template.Get<QorAvatarSkinEquipAdditionalData>()?.AddCopyedComponent(Object);
    }

    /// <summary>The mesh alone: it follows the body's nodes of the same names as its own.</summary>
    SkinnedMeshRenderer copySkinMesh(QorAvatarBody body, SkinnedMeshRenderer smr, string name)
    {
        var copy = new SceneObject(name) { Layer = smr.Object.Layer };
        copy.Transform.AttachTo(parentAvatar.Transform);

        var renderer = copy.Add<SkinnedMeshRenderer>();
        renderer.SharedMesh = smr.SharedMesh;
        renderer.SharedMaterials = smr.SharedMaterials;
        renderer.Bones = Array.ConvertAll(smr.Bones, bone => body.GetNode(bone.Alive()?.Name));
        renderer.LocalBounds = smr.LocalBounds with { Extents = Vector3.Max(smr.LocalBounds.Extents, leastSkinExtents) };
        CopySkinEquip(faceEquip, copy);
        // Objects that only a battle shows are inactive until then.
        copy.SetActive(smr.Object.ActiveSelf);
        return renderer;
    }

    static QorAvatarSkinEquip? CopySkinEquip(QorAvatarSkinEquip? origin, SceneObject? target)
    {
        if (origin == null || target == null)
            return null;
        var copy = target.Add<QorAvatarSkinEquip>();
        copy.skinnedMeshs = origin.skinnedMeshs;
        copy.faceTextures = origin.faceTextures;
        copy.indexFaceMaterial = origin.indexFaceMaterial;
        copy.faceRendererIndexs = origin.faceRendererIndexs;
        copy.faceMaterialIndexs = origin.faceMaterialIndexs;
        return copy;
    }

    /// <summary>Stores worn equipment by name and removes an older one of the same name.</summary>
    void SetWorn(string key, SceneObject worn)
    {
        if (equip2obj.TryGetValue(key, out var old))
            Destroy(old);
        equip2obj[key] = worn;
    }
}
