namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>Another look for one and the same figure: a mesh that follows the same nodes.</summary>
public class QorSkinChange : Component
{
    public Mesh? skinMesh;

    /// <summary>Materials of the skin; empty: the figure keeps its own.</summary>
    public Material[] skinMaterials = [];

    /// <summary>Model scale of the unit with this skin.</summary>
    public float modelScale = 1;

    /// <summary>Bones in the order of the mesh.</summary>
    public string[] boneNames = [];

    public void ChangeSkin(QorAvatar? avatar)
    {
        if (avatar.Alive()?.GetAvatarBody() is not { } body || body.myRenderers.ElementAtOrDefault(0) is not SkinnedMeshRenderer skin)
            return;
        skin.SharedMesh = skinMesh;
        skin.Bones = Array.ConvertAll(boneNames, body.GetNode);
        if (skinMaterials.Length > 0)
            skin.SharedMaterials = skinMaterials;
    }
}
