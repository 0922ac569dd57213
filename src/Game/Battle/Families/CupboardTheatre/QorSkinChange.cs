namespace Vantoria.Game.Battle.Families.CupboardTheatre;

/// <summary>Another look for one and the same figure: a mesh that follows the same nodes.</summary>
public class QorSkinChange : Component
{
    public Mesh? skinMesh;

    /// <summary>Without any the figure keeps its own.</summary>
    public Material[] skinMaterials = [];

    /// <summary>Of the unit that wears the skin.</summary>
    public float modelScale = 1;

    /// <summary>In the order of the mesh's bones.</summary>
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
