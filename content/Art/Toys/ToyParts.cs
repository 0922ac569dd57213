using Vantoria.Content.Art.Figures;
using Vantoria.Content.Packing;

namespace Vantoria.Content.Art.Toys;

/// <summary>The templates that toys are put together from: nodes with their clips, skins that are bound to them, things for the hand.</summary>
internal static class ToyParts
{
    const float PartRadius = .35f;

    /// <summary>How much more a blow there does; a chalked spot is worth as much.</summary>
    const float Weak = 1.3f;

    /// <summary>Every toy can be dyed by its unit's skills.</summary>
    static readonly QorAvatarBodyEx.CostumeInfo[] costumes =
        [Costume("init", Color.White, 0), Costume("light", new(1.18f, 1.12f, .92f), .4f), Costume("dark", new(.62f, .56f, .80f), .4f)];

    /// <summary>
    /// Nodes and clips without a skin. From top to bottom: Stand hops and leans about the feet, Felt deforms with the unit's speed, Ball turns
    /// somersaults about the centre, Turn turns the figure to the player.
    /// </summary>
    /// <param name="wears">Clothes that can be taken off.</param>
    /// <returns>The nodes by name.</returns>
    public static Dictionary<string, SceneObject> AddBody(SceneObject body, Skeleton skeleton, float height, Clip[] clips, Trade? wears = null)
    {
        var middle = height * .48f;
        var idle = Array.Find(clips, clip => clip.Name.EndsWith("idle", StringComparison.Ordinal));
        body.With<ClipPlayer>(player => (player.Clips, player.Default) = (clips, idle));
        var felt = body.Child("Stand").Child("Felt").At(0, middle);
        felt.With<Felt>();
        var turn = felt.Child("Ball").Child(Skeleton.Root).At(0, -middle);
        turn.With<ViewTurn>();
        // Effects on the ground look for a node of this name.
        body.Child("Bip001 Footsteps");
        var nodes = skeleton.BuildBelow(turn);
        AddPoints(nodes, height);
        body.With<QorAvatarBodyEx>(b =>
        {
            b.costumeInfos = wears is { Costumes.Length: > 0 } ? [.. CostumesOf(wears), .. costumes] : costumes;
            b.initCostumeName = "init";
        });
        return nodes;
    }

    /// <summary>Adds the target point, and parts that can be hit separately.</summary>
    static void AddPoints(Dictionary<string, SceneObject> nodes, float height)
    {
        nodes["Target"].With<QorAvatarTargetPoint>(point => point.radius = height * .4f);
        nodes["Name"].With<QorAvatarNamePoint>();
        for (var part = PartsType.Parts1; part <= PartsType.Parts3; part++)
        {
            if (!nodes.TryGetValue($"{part}", out var node))
                continue;
            node.With<SphereCollider>(c => c.Radius = PartRadius);
            node.With<QorAvatarWeakPoint>(point => (point.pointType, point.damagePartsTarget, point.atkPowerRate) = (PointType.WeakDamagePoint, part, Weak));
            // A figure turns towards the camera, and with it an arm out of the plane in which skills strike.
            node.With<QorColliderProjection>();
        }
    }

    static QorAvatarBodyEx.CostumeInfo Costume(string name, Color color, float time) => new()
    {
        costumeName = name,
        animationSteps = [new() { targetColor = color, animationTime = time, colorAnimationType = QorAvatarRequest.CostumeAnimationType.Curve }],
    };

    /// <summary>Each layer is a skin, after that of the body.</summary>
    static IEnumerable<QorAvatarBodyEx.CostumeInfo> CostumesOf(Trade trade) => trade.Costumes.Select(costume => new QorAvatarBodyEx.CostumeInfo
    {
        costumeName = costume.Name,
        animationSteps = [new(), .. trade.Layers.Select((_, i) => new QorAvatarBodyEx.CostumeAnimeStep
            { rendererIndex = i + 1, targetColor = costume.Layers.Contains(i) ? Color.White : Color.White with { A = 0 } })],
    });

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

    /// <summary>A skin with its own nodes, which are replaced by those of a body with the same names.</summary>
    /// <param name="waits">The first of the other models is hidden until a battle shows it.</param>
    /// <param name="others">Further models, in the order that the game's code expects.</param>
    public static Template Skin(string name, Skeleton skeleton, ModelMesh model, Texture[] faces, bool waits = false, params ModelMesh[] others) =>
        Author.Template(name, o =>
        {
            var nodes = skeleton.BuildBelow(o.Child(Skeleton.Root));
            AddSkin(o, model, nodes, Felt(), Face(faces[0]));
            foreach (var (i, other) in others.Index())
            {
                var skin = AddSkin(o, other, nodes, Felt());
                skin.SharedMesh!.Name = $"{name}_{i}";
                skin.Object.SetActive(i > 0 || !waits);
            }
            AddFaces(o, faces);
        });

    /// <summary>Pictures of the moods, which the second material of the skin shows.</summary>
    public static void AddFaces(SceneObject o, Texture[] faces) => o.With<QorAvatarSkinEquip>(skin => skin.faceTextures = faces);

    /// <summary>A stiff thing that is put on a node of a body, and perhaps on a second one.</summary>
    public static Template Thing<T>(string name, ModelMesh model, string node, string node2 = "", float size = 1, Action<T>? set = null)
        where T : QorAvatarNormalEquip => Author.Template(name, o =>
    {
        o.Scaled(size, size, size);
        o.With<T>(equip =>
        {
            (equip.attachNodeName, equip.attachNodeName2) = (node, node2);
            set?.Invoke(equip);
        });
        o.With<MeshHolder>(holder => holder.SharedMesh = model.ToMesh(name));
        o.With<MeshRenderer>(renderer => renderer.SharedMaterials = [Felt()]);
    });

    public static Material Felt() => new(Shader.Find("Toon/Figure")!) { Name = "felt" };

    /// <summary>Felt with a coat of sugar, for sweets that are hard after a hit.</summary>
    public static Material Glaze()
    {
        var sugar = Felt();
        sugar.Name = "glaze";
        sugar.SetColor(Shader.PropertyId("_RimCol"), new(3.4f, 3.4f, 3.6f));
        sugar.SetColor(Shader.PropertyId("_LightCol"), new(1.16f, 1.16f, 1.2f));
        return sugar;
    }

    public static Material Face(Texture face) => new(Shader.Find("Toon/Face")!) { Name = "face", MainTexture = face };

    /// <summary>The pictures of all its moods, under their numbers.</summary>
    public static Texture[] Faces(FaceLook look) => [.. look.Moods().Select((mood, i) => FacePainter.Texture(mood, "face" + i))];

    /// <summary>Adds the code that all figures depend on to the inputs; enemies need that of their tricks as well.</summary>
    public static void AddCode(Inputs inputs)
    {
        inputs.AddFiles("Art/Modelling", "*.cs");
        inputs.AddFiles("Art/Toys", "*.cs", except: nameof(FoeTricks));
        inputs.AddFile("Art/FacePainter.cs");
        inputs.AddFiles("../src/Game/Figures", "QorAvatar*.cs");
        inputs.AddStoredForms();
    }
}
