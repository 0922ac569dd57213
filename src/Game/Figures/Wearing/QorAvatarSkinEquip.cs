namespace Vantoria.Game.Figures.Wearing;

/// <summary>Clothes: meshes that are bound to the skeleton of the body that wears them, and textures of the face.</summary>
public class QorAvatarSkinEquip : Component
{
    static readonly int edgeSizeId = Shader.PropertyId("_EdgeSize");

    public SkinnedMeshRenderer?[] skinnedMeshs = [];

    /// <summary>Material of the first renderer that shows the face, when no pairs are given.</summary>
    public int indexFaceMaterial = 1;

    /// <summary>By <see cref="QorAvatar.LooksType"/>.</summary>
    public Texture?[] faceTextures = new Texture?[5];

    /// <summary>With <see cref="faceMaterialIndexs"/> the pairs of renderer and material that show the face.</summary>
    public List<int> faceRendererIndexs = [];

    public List<int> faceMaterialIndexs = [];

    public void SetUpByEditor() => collectSkinnedMesh();

    void editorSetup() => collectSkinnedMesh();

    void collectSkinnedMesh() => skinnedMeshs = Object.GetAllBelow<SkinnedMeshRenderer>(inactive: true);

    /// <summary>Gives a copy its own arrays, so that changes don't affect other wearers.</summary>
    internal void Separate()
    {
        skinnedMeshs = new SkinnedMeshRenderer?[skinnedMeshs.Length];
        faceTextures = [.. faceTextures];
        faceRendererIndexs = [.. faceRendererIndexs];
        faceMaterialIndexs = [.. faceMaterialIndexs];
    }

    public void DestroyMaterial()
    {
        foreach (var mesh in skinnedMeshs)
        {
            foreach (var material in mesh.Alive()?.Materials ?? [])
                Objects.DestroyNow(material);
        }
    }

    public void ChangeEdgeSize(float size)
    {
        foreach (var mesh in skinnedMeshs)
        {
            foreach (var material in mesh.Alive()?.Materials ?? [])
            {
                if (material != null && material.Has(edgeSizeId))
                    material.SetFloat(edgeSizeId, size);
            }
        }
    }

    /// <summary>Changes the face texture; ignored if there is none for this expression.</summary>
    public void ChangeFace(QorAvatarRequest req, QorAvatar.LooksType type)
    {
        if (type < 0 || (int)type >= faceTextures.Length || faceTextures[(int)type].Alive() is not { } texture)
            return;
        if (faceRendererIndexs.Count == 0)
        {
            faceRendererIndexs.Add(0);
            faceMaterialIndexs.Clear();
            faceMaterialIndexs.Add(indexFaceMaterial);
        }

        for (var i = 0; i < faceRendererIndexs.Count && i < faceMaterialIndexs.Count; i++)
        {
            var materials = req.GetBodyRenderer(faceRendererIndexs[i])?.Materials ?? [];
            var index = faceMaterialIndexs[i];
            if (index >= 0 && index < materials.Length)
                materials[index].Alive()?.MainTexture = texture;
        }
    }
}
