/*
 * Creates an icon's object at once but gives it mesh and picture later, which spreads the work
 * over frames. A new icon waits in DelayIconList, with its id and name in two queues; FrameStep
 * serves up to MaxLoadCount entries, and Finish moves the icon to CreateList. Icons queued in
 * DeleateList are destroyed after that. CreationStep has to run first, as it finds the shader and
 * indexes the textures.
 */
namespace Vantoria.Game.Ui.Icons;

/// <summary>Draws icons as single quads, with pictures that the scene holds. For template authors; no template uses it yet.</summary>
public partial class QorIconManager : Component
{
    public Texture?[] TextureChash = [];
    public int DrawLayer = 12;

    /// <summary>Icons that get their picture in one frame.</summary>
    public int MaxLoadCount = 5;

    /// <summary>Letters of a texture's name before the icon's id.</summary>
    public int EraseNameLength = 5;

    Shader? shader;
    /// <summary>
    /// Index in TextureChash by the rest of the texture's name: with 5 letters skipped, icon_1234
    /// is found by id 1234. Of two equal keys the later texture wins.
    /// </summary>
    readonly Dictionary<string, int> TextureIndex = [];
    readonly Queue<int> DelayIconID = [];
    readonly Queue<string> DelayIconCount = [];
    readonly Queue<SceneObject> DeleateList = [];
    readonly Dictionary<string, SceneObject> CreateList = [], DelayIconList = [];
    int DelayCnt;

    static QorIconManager? instance;

    Mesh? quad;

    public static QorIconManager Instance => Objects.Only(ref instance);

    /// <summary>Creates an icon; its texture is set in one of the next frames.</summary>
    SceneObject CreateIconToID(int ID)
    {
        var icon = new SceneObject($"{ID}{DelayCnt++}") { Layer = DrawLayer };
        icon.Transform.SetParent(Transform);
        icon.Add<MeshHolder>();
        icon.Add<MeshRenderer>().Material = new Material(shader!) { Color = new(0.5f, 0.5f, 0.5f) };
        // Both queues must grow and shrink together, as FrameStep pairs id and name by their order
        // alone.
        DelayIconID.Enqueue(ID);
        DelayIconCount.Enqueue(icon.Name);
        DelayIconList.Add(icon.Name, icon);
        return icon;
    }

    public Texture? GetIconTexture(int ItemID) =>
        ItemID > 0 && TextureIndex.TryGetValue(ItemID.ToString(), out var index) ? TextureChash[index] : null;

    protected override void CreationStep()
    {
        instance = this;
        shader = Shader.Find("Sprite/Vertex Colored");
        for (var i = 0; i < TextureChash.Length; i++)
            if (TextureChash[i].Alive() is { } texture && texture.Name.Length > EraseNameLength)
                TextureIndex[texture.Name[EraseNameLength..]] = i;
    }

    protected override void FrameStep()
    {
        for (var served = 0; served < MaxLoadCount && DelayIconID.Count > 0; served++)
            Finish(DelayIconCount.Dequeue(), GetIconTexture(DelayIconID.Dequeue()));

        while (DeleateList.TryDequeue(out var icon))
        {
            if (icon == null)
                continue;
            // Leaving the dictionary comes first, so an icon queued twice is destroyed once.
            if (CreateList.Remove(icon.Name) || DelayIconList.Remove(icon.Name))
                Destroy(icon);
        }
    }

    /// <summary>
    /// Without a picture the icon stays in DelayIconList, where a deletion still finds it.
    /// </summary>
    void Finish(string name, Texture? picture)
    {
        // The icon may have been deleted while it waited.
        if (picture == null || !DelayIconList.Remove(name, out var icon) || icon == null)
            return;
        icon.Get<MeshRenderer>()!.Material!.MainTexture = picture;
        // The icons share one quad, made anew only if it is gone; a change to it would show in all
        // of them.
        icon.Get<MeshHolder>()!.SharedMesh = quad.Alive() ?? (quad = Quad());
        CreateList.Add(name, icon);
    }

    static Mesh Quad() => new()
    {
        Name = "Icon",
        Vertices = [new(-0.5f, -0.5f, 0), new(-0.5f, 0.5f, 0), new(0.5f, 0.5f, 0), new(0.5f, -0.5f, 0)],
        Normals = [-Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ, -Vector3.UnitZ],
        Uv = [new(0, 0), new(0, 1), new(1, 1), new(1, 0)],
        Colors = [Color.White, Color.White, Color.White, Color.White],
        Triangles = [0, 1, 2, 0, 2, 3],
    };
}
