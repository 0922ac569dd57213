using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.World;
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Cameras;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Skills;

/// <summary>Further skills of some companions, which their classes start.</summary>
internal static class RoleSkills
{
    const int Cream = 0xFFF1D6, Red = 0xE8483F;

    static readonly Lazy<Mesh> sail = Shape("sail", m =>
    {
        m.Felt(0xA9D8F5).Ball(V(0, 2.05f, 0), V(.42f, .20f, .95f));
        m.Felt(Cream).Ball(V(0, 2.12f, 0), V(.44f, .18f, .34f));
        foreach (var z in (ReadOnlySpan<float>)[-.72f, .72f])
            m.Yarn(Red).Cone(V(0, 1.98f, z), V(0, 1.05f, z * .3f), .025f, .025f);
    });

    /// <summary>Asset name of the skill that plays while a unit hovers.</summary>
    public static string Hover(UnitDef unit) => Own(unit, "Hover");

    /// <summary>Letters circle him as long as he is in the air.</summary>
    public static IEnumerable<Template> Letters(UnitDef unit) =>
    [
        Hovering(o =>
        {
            const int count = 3;
            const float size = .36f;
            var ring = o.Child("Ring").At(0, CompanionSkills.Middle);
            ring.With<QorBattleObjectRotator>(turn => turn.speed = new(0, 150, 0));
            for (var i = 0; i < count; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
                Show(ring.Child("Letter"), SkillThings.Of(unit.Name.En)).At(.15f * i, 1.05f * cos, 1.05f * sin).Scaled(size, size, size);
            }
        }),
    ];

    public static IEnumerable<Template> Sails(UnitDef unit) => [Hovering(o => Show(o.Child("Sail"), sail.Value))];

    /// <summary>With her own ladle the kettle steams.</summary>
    public static IEnumerable<Template> Steam(UnitDef unit) =>
    [
        SkillKit.Skill("Steam", -1, skill =>
            skill.Every<QorSkillParticleElement2>(.8f, -1, 0, steam => steam.particleName = BattleEffects.Bundle + ":Rise").From(1.6f),
            skill => skill.linkMode = LinkMode.RootTrace),
    ];

    /// <summary>Nodes of a gardener's body: her good mood, and her strength when she has eaten sweets.</summary>
    public const string Petals = "Petals", Bloom = "Bloom";

    public static void Blossoms(SceneObject body)
    {
        var petals = body.Child(Petals).At(0, CompanionSkills.Middle);
        Rising(petals, new(1, .72f, .84f), 2, .14f);
        var bloom = body.Child(Bloom).At(0, CompanionSkills.Middle);
        // Sweets have made her tall, and it has to be seen beside her.
        Rising(bloom, new(1, .86f, .4f), 14, .24f, around: 1.6f);
        bloom.With<QorAvatarParticleScaling>(scaling => scaling.Enabled = false);
    }

    /// <summary>Above her pans, for as long as she holds the one that is made for her.</summary>
    public static void Embers(SceneObject body)
    {
        var hot = body.Child(QorRemPlayerBattleController.Embers).At(0, 1.1f);
        Rising(hot, new(1, .56f, .2f), 9, .16f);
        hot.SetActive(false);
    }

    /// <summary>A head that can follow a target up and down.</summary>
    public static void Swivel(SceneObject body) => Array.Find(body.GetAllBelow<Transform>(inactive: true), node => node.Name == "Head")!.Object
        .With<QorAvatarNodeDirection>(head => (head.baseTransform, head.resetUpdate, head.manualUpdate) = (body.Transform, true, true));

    /// <param name="isAlwaysThere">Without anybody's doing.</param>
    internal static void Rising(SceneObject o, Color color, float rate, float size, bool isAlwaysThere = true, float around = .7f) =>
        BattleEffects.Add(o, "Up", BattleEffects.Wool, 0, 1.3f, size, p =>
    {
        p.PlayAtStart = isAlwaysThere;
        p.Loop = true;
        p.Duration = 5;
        p.Bursts = [];
        p.Rate = rate;
        p.InWorld = true;
        p.Shape = EmitShape.Circle;
        p.Radius = around;
        p.StartSpeed = .3f;
        p.GravityModifier = -.06f;
        p.StartColor = color;
        p.StartColor2 = Color.White;
        p.ColorOverLife = BattleEffects.Fades();
    });

    static string Own(UnitDef unit, string name) => $"{CompanionSkills.Bundle(unit.Job)}:{name}";

    /// <param name="around">The effects are below the node with the sound, because a skill may only have elements as direct children.</param>
    static Template Hovering(Action<SceneObject> around) => SkillKit.Skill("Hover", -1, skill =>
    {
        var things = skill.At<QorSkillSoundElement2>(0, opens => (opens.audioName, opens.audioVolume) = ("P_SE_Whoosh_1", .4f)).Object;
        things.With<FaintWithOwner>();
        around(things);
    }, skill => skill.linkMode = LinkMode.RootTraceModelScale);

    static SceneObject Show(SceneObject o, Mesh mesh)
    {
        o.With<MeshHolder>(holder => holder.SharedMesh = mesh);
        o.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
        return o;
    }

    static Lazy<Mesh> Shape(string name, Action<Model> recipe) => new(() =>
    {
        var model = new Model(null, 500);
        recipe(model);
        return model.Build().ToMesh(name);
    });
}
