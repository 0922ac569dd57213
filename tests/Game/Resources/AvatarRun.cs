/*
 * Sets up the managers of bundles and models against a patch server that lives in memory, and
 * offers small templates to put on it. Pack writes assets into the bundles table, and Answer
 * serves from it both the version list and the bundles themselves. Dressed then sends a model
 * through the whole path, from request to finished equipment. The answering method is put in place
 * before the managers are made, so that their requests find it.
 */
using System.Text;

namespace Vantoria.Game.Tests.Resources;

/// <summary>A run with the managers of models and bundles, and a patch server that has small templates made here.</summary>
sealed class AvatarRun : IDisposable
{
    readonly Dictionary<string, byte[]> bundles = [];

    public AvatarRun(params Template[] templates) : this(new HeadlessRun(), templates) { }

    /// <summary>
    /// Takes a run made elsewhere, for tests that need tables as well; Dispose ends that run too.
    /// </summary>
    public AvatarRun(HeadlessRun run, params Template[] templates)
    {
        Run = run;
        foreach (var template in templates)
            Pack(template.Name, template);
        WebRequest.Answer = Answer;
        Patches = Run.Make<QorPatchManager>(patches => (patches.SaleUrl, patches.loadingResourcePatchList) = ("http://patch/", false));
        Avatars = Run.Make<QorAvatarManager>(avatars => avatars.avatarShaderPairs =
            [new() { avatarNonAlphaShader = Shader.Find("Toon/Figure")!, avatarAlphaShader = Shader.Find("Toon/Figure Fade")! }]);
    }

    public HeadlessRun Run { get; }

    public QorPatchManager Patches { get; }

    public QorAvatarManager Avatars { get; }

    /// <summary>Bundles whose downloads never end.</summary>
    public HashSet<string> Stuck { get; } = [];

    public void Dispose() => Run.Dispose();

    public void Pack(string bundle, params EngineObject[] assets)
    {
        var writer = new BundleWriter(bundle);
        foreach (var asset in assets)
        {
            // A template has to be prepared before it is written. Packing under a name already in
            // use replaces the earlier bundle.
            if (asset is Template template)
                template.Prepare();
            writer.Add(asset);
        }
        bundles[bundle] = writer.ToBytes();
    }

    /// <summary>A model that wears this, with a unit where one is asked for.</summary>
    public QorAvatar Dressed(string body, params string[] things)
    {
        var avatar = Avatars.CreateAvatar("", true);
        avatar.LoadAvatar(body, things);
        // Ends as well when the body could not be loaded, so a caller may get a model without one.
        Run.Until(() => avatar.CheckCompleteEquip());
        return avatar;
    }

    /// <summary>Gives a model a unit; it stands still when the skill manager's flag is set.</summary>
    public static T AddUnit<T>(QorAvatar avatar) where T : QorBattleController2
    {
        var unit = avatar.Object.Add<T>();
        // Model, unit and skill manager must know one another: the model reads a hit stop from the
        // same skill manager that the unit uses.
        var skills = avatar.mySkillManager = unit.mySkillManager = avatar.Object.Add<QorSkillManager2>();
        skills.myBattleController = unit;
        unit.myAvatar = avatar;
        return unit;
    }

    /// <summary>A body with nodes right below it and a renderer of its own.</summary>
    public static Template Body(string name, params string[] nodes) => Author.Template(name, o =>
    {
        o.With<QorAvatarBodyEx>(body =>
        {
            body.initCostumeName = "plain";
            // Plain applies at once; night waits half a second and then darkens over one second.
            // The tests of the dye count on these numbers.
            body.costumeInfos = [Costume("plain", Color.White, 0, 0), Costume("night", Color.Black, 1, .5f)];
        });
        o.With<ClipPlayer>(player => player.Clips = [Clip("idle", WrapMode.Loop), Clip("strike", WrapMode.Once), Clip("spin", WrapMode.Loop)]);
        o.Child("Own").With<MeshRenderer>(renderer => renderer.SharedMaterials = [Felt()]);
        foreach (var node in nodes)
            o.Child(node);
    });

    public static Template Thing<T>(string name, Action<T> set) where T : QorAvatarNormalEquip => Author.Template(name, o =>
    {
        o.With(set);
        o.With<MeshRenderer>(renderer => renderer.SharedMaterials = [Felt()]);
    });

    /// <summary>Clothes whose second material is the face.</summary>
    public static Template Clothes(string name, params string[] bones) => Author.Template(name, o =>
    {
        // The bones are children of the clothes themselves, named like nodes of a body, so that
        // dressing can exchange them for the body's nodes by name.
        Transform?[] nodes = [.. bones.Select(bone => o.Child(bone).Transform)];
        Texture[] faces = [.. Enumerable.Range(0, 5).Select(Face)];
        o.Child("Mesh").With<SkinnedMeshRenderer>(renderer =>
            (renderer.Bones, renderer.SharedMaterials) = (nodes, [Felt(), new(Felt()) { Name = "face", MainTexture = faces[0] }]));
        o.With<QorAvatarSkinEquip>(skin => skin.faceTextures = faces);
    });

    static QorAvatarBodyEx.CostumeInfo Costume(string name, Color color, float time, float delay) => new()
    {
        costumeName = name,
        animationSteps =
            [new()
            {
                targetColor = color,
                animationTime = time,
                startTime = delay,
                colorAnimationType = QorAvatarRequest.CostumeAnimationType.Curve,
            }],
    };

    static Clip Clip(string name, WrapMode wrap) => new() { Name = name, Length = 1, Wrap = wrap };

    static Material Felt() => new(Shader.Find("Toon/Figure")!) { Name = "felt" };

    static Texture Face(int number)
    {
        // The width carries the number through packing and loading: face 0 is 1 pixel wide and
        // face 4 is 5. AvatarLookTests reads it back.
        var picture = new Picture(number + 1, 1);
        var texture = picture.ToTexture();
        texture.Name = "face" + number;
        return texture;
    }

    WebReply Answer(WebCall call)
    {
        var name = Path.GetFileNameWithoutExtension(new Uri(call.Address).AbsolutePath);
        // The list is put together at the moment of the request, so bundles packed after the
        // constructor are in it if they come before the game asks. A name that is neither the list
        // nor packed throws a KeyNotFoundException.
        var body = name == "version_info"
            ? Encoding.UTF8.GetBytes(string.Concat(bundles.Keys.Select(bundle => $"{bundle}.csv:1:N\n"))) : bundles[name];
        // A stuck download counts as running for int.MaxValue frames, which no test reaches;
        // others take one frame.
        return new() { Body = body, Frames = Stuck.Contains(name) ? int.MaxValue : 1 };
    }
}
