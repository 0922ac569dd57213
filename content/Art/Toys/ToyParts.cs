using Vantoria.Content.Packing;

namespace Vantoria.Content.Art.Toys;

/// <summary>The templates that toys are put together from: nodes with their clips, skins that are bound to them, things for the hand.</summary>
internal static class ToyParts
{
    /// <summary>
    /// Nodes and clips without a skin. From top to bottom: Stand hops and leans about the feet, Felt gives with the unit's speed, Ball turns
    /// somersaults about the middle, Turn shows the toy to the player.
    /// </summary>
    /// <returns>The nodes of the skeleton by name.</returns>
    public static Dictionary<string, SceneObject> AddBody(SceneObject body, Skeleton skeleton, float height, Clip[] clips)
    {
        var middle = height * .48f;
        body.With<ClipPlayer>(player => (player.Clips, player.Default) = (clips, Array.Find(clips, clip => clip.Name == "idle")));
        var felt = body.Child("Stand").Child("Felt").At(0, middle);
        felt.With<Felt>();
        var turn = felt.Child("Ball").Child(Skeleton.Root).At(0, -middle);
        turn.With<ViewTurn>();
        // Effects on the ground look for a node of this name.
        body.Child("Bip001 Footsteps");
        return skeleton.BuildBelow(turn);
    }

    /// <summary>A mesh that follows nodes.</summary>
    public static SkinnedMeshRenderer AddSkin(SceneObject o, ModelMesh model, Dictionary<string, SceneObject> nodes,
        params ReadOnlySpan<Material> materials)
    {
        var skin = o.Child("Skin").With<SkinnedMeshRenderer>();
        (skin.SharedMesh, skin.SharedMaterials) = (model.ToMesh(o.Name), [.. materials]);
        skin.Bones = Array.ConvertAll(model.Bones, bone => nodes[bone].Transform);
        skin.LocalBounds = skin.SharedMesh.Bounds;
        return skin;
    }

    /// <summary>A skin with nodes of its own, which are exchanged for those of a body by their names.</summary>
    public static Template Skin(string name, Skeleton skeleton, ModelMesh model, params Material[] materials) =>
        Author.Template(name, o => AddSkin(o, model, skeleton.BuildBelow(o.Child(Skeleton.Root)), materials));

    /// <summary>A stiff thing.</summary>
    public static Template Thing(string name, ModelMesh model, Material material, float size = 1) => Author.Template(name, o =>
    {
        o.Scaled(size, size, size);
        o.With<MeshHolder>(holder => holder.SharedMesh = model.ToMesh(name));
        o.With<MeshRenderer>(renderer => renderer.SharedMaterials = [material]);
    });

    public static Material Felt() => new(Shader.Find("Toon/Figure")!) { Name = "felt" };

    public static Material Face(Texture face) => new(Shader.Find("Toon/Face")!) { Name = "face", MainTexture = face };

    /// <summary>The pictures of all its moods, under their numbers.</summary>
    public static Texture[] Faces(FaceLook look) => [.. look.Moods().Select((mood, i) => FacePainter.Texture(mood, "face" + i))];

    /// <summary>What all toys depend on beside their own recipes.</summary>
    public static void AddCode(Inputs inputs)
    {
        inputs.AddFiles("Art/Modelling", "*.cs");
        inputs.AddFiles("Art/Toys", "*.cs");
        inputs.AddFile("Art/FacePainter.cs");
        inputs.AddProjectOf(typeof(Template));
    }
}
