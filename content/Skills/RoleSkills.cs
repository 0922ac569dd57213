using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.World;
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Cameras;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Skills;

/// <summary>What some companions can do beside the pattern of their skill, because of the class that plays them.</summary>
internal static class RoleSkills
{
    const int Cream = 0xFFF1D6, Red = 0xE8483F;

    static readonly Lazy<Mesh> letter = Shape("letter", m =>
    {
        m.Felt(Cream).Box(V(0, 0, 0), V(.22f, .15f, .03f), .02f);
        m.Felt(Red).Ball(V(0, 0, .03f), V(.05f, .05f, .02f));
    });

    static readonly Lazy<Mesh> sail = Shape("sail", m =>
    {
        m.Felt(0xA9D8F5).Ball(V(0, 2.05f, 0), V(.42f, .20f, .95f));
        m.Felt(Cream).Ball(V(0, 2.12f, 0), V(.44f, .18f, .34f));
        foreach (var z in (ReadOnlySpan<float>)[-.72f, .72f])
            m.Yarn(Red).Cone(V(0, 1.98f, z), V(0, 1.05f, z * .3f), .025f, .025f);
    });

    /// <summary>Of what plays while a unit hovers.</summary>
    public static string Hover(UnitDef unit) => Own(unit, "Hover");

    /// <summary>They circle him as long as he is in the air. What he sends finds its reader: a straight line from up there would miss everybody.</summary>
    public static IEnumerable<Template> Letters(UnitDef unit) =>
    [
        .. Seekers(unit, letter.Value, 1.5f, 12, 2, (skill, level, thing) => skill.Every<QorSkillTargetSpawnElement2>(.12f, 2 + (level + 1) / 2, .18f, spawn =>
        {
            (spawn.spawnAssetNames, spawn.rotationRandomAngle, spawn.isEnabledTargetSelector) = ([thing], 20, true);
            (spawn.setTargetType, spawn.upRangeAngle, spawn.downRangeAngle) = (QorSkillTargetSpawnElement2.SetTargetType.Transform, 90, 90);
        }).From(1.2f, .4f)),
        Hovering(o =>
        {
            const int count = 3;
            var ring = o.Child("Ring").At(0, CompanionSkills.Middle);
            ring.With<QorBattleObjectRotator>(turn => turn.speed = new(0, 150, 0));
            for (var i = 0; i < count; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / count);
                Show(ring.Child("Letter"), letter.Value).At(.15f * i, 1.05f * cos, 1.05f * sin);
            }
        }),
    ];

    /// <summary>He hangs on his sail, and from there paper darts seek one foe after another.</summary>
    public static IEnumerable<Template> Darts(UnitDef unit) =>
    [
        Hovering(o => Show(o.Child("Sail"), sail.Value)),
        .. Seekers(unit, SkillThings.Of(unit.Name.En), .42f, 17, 1, (skill, level, thing) => skill.Every<QorSkillHomingSpawnElement2>(.09f, 3 + level, .15f, spawn =>
            (spawn.spawnAssetNames, spawn.rotationRandomAngle, spawn.enemySearchRadius) = ([thing], 50, 16)).From(1.2f, .4f)),
    ];

    /// <summary>With her own ladle nobody is left out, and the kettle steams.</summary>
    public static IEnumerable<Template> Bowls(UnitDef unit)
    {
        for (var level = 1; level <= 5; level++)
        {
            var reach = 9 + level;
            yield return SkillKit.Skill("Bowl" + level, 1.6f, skill =>
            {
                skill.Face(0, QorAvatar.LooksType.Joy, 1.4f);
                skill.Motion(0, "attack2");
                skill.Sound(.2f, "P_SE_Heal");
                skill.At<QorSkillSphereHitElement2>(.5f, bowl => (bowl.hitRadius, bowl.normalHitSkillAssetName, bowl.weakHitSkillAssetName,
                    bowl.hitSkillPosition) = (reach, CommonSkills.Heal, CommonSkills.Heal, HitSkillPos.HitCharacterCenter)).From(CompanionSkills.Middle);
            }, skill => (skill.hitFriend, skill.intervalTime) = (true, 1));
        }
        yield return SkillKit.Skill("Steam", -1, skill =>
            skill.Every<QorSkillParticleElement2>(.8f, -1, 0, steam => steam.particleName = BattleEffects.Bundle + ":Rise").From(1.6f),
            skill => skill.linkMode = LinkMode.RootTrace);
    }

    /// <summary>Nodes of a gardener's body: her good mood, and her strength when she has eaten sweets.</summary>
    public const string Petals = "Petals", Bloom = "Bloom";

    public static void Blossoms(SceneObject body)
    {
        var petals = body.Child(Petals).At(0, CompanionSkills.Middle);
        Rising(petals, new(1, .72f, .84f), 2, .14f);
        var bloom = body.Child(Bloom).At(0, CompanionSkills.Middle);
        Rising(bloom, new(1, .86f, .4f), 14, .24f);
        bloom.With<QorAvatarParticleScaling>(scaling => scaling.Enabled = false);
    }

    static void Rising(SceneObject o, Color color, float rate, float size) => BattleEffects.Add(o, "Up", BattleEffects.Wool, 0, 1.3f, size, p =>
    {
        (p.Loop, p.Duration, p.Bursts, p.Rate, p.InWorld, p.Shape, p.Radius) = (true, 5, [], rate, true, EmitShape.Circle, .7f);
        (p.StartSpeed, p.GravityModifier, p.StartColor, p.StartColor2, p.ColorOverLife) = (.3f, -.06f, color, Color.White, BattleEffects.Fades());
    });

    static string Own(UnitDef unit, string name) => $"{CompanionSkills.Bundle(unit.Job)}:{name}";

    /// <param name="around">What is seen stands below the node that is heard: a skill has elements only.</param>
    static Template Hovering(Action<SceneObject> around) => SkillKit.Skill("Hover", -1, skill =>
        around(skill.At<QorSkillSoundElement2>(0, opens => (opens.audioName, opens.audioVolume) = ("P_SE_Whoosh_1", .4f)).Object),
        skill => skill.linkMode = LinkMode.RootTrace);

    /// <summary>A skill for each level sends several things, each to a foe of its own choice.</summary>
    /// <param name="sends">Into a skill, for a level, the asset with this name.</param>
    static IEnumerable<Template> Seekers(UnitDef unit, Mesh thing, float size, float speed, float power, Action<SceneObject, int, string> sends)
    {
        yield return Author.Template("Seeker", o =>
        {
            o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
            Show(o.Child("Model"), thing).Scaled(size, size, size);
            o.With<QorSkillManager2>();
            o.With<QorExBulletBattleController>(flight =>
            {
                (flight.moveType, flight.moveSpeed, flight.maxMoveTime) = (QorExBulletBattleController.MoveType.Homing100, speed, 24 / speed);
                (flight.startHomingPower, flight.accelerationHomingPower) = (.2f, .03f);
                flight.rotationMode = QorExBulletBattleController.RotationMode.MoveDirection;
                (flight.enterWaitTime, flight.moveEndRadius, flight.moveEndSkillName, flight.stopMovingAtTheEnd) = (0, .6f, Own(unit, "Lands"), true);
                (flight.exitFadeOutTime, flight.exitWaitTime) = (-1, .8f);
            });
        });
        yield return SkillKit.Skill("Lands", .7f, skill =>
        {
            skill.Shows(0, "Puff");
            skill.Strikes(0, 1, power, CommonSkills.Struck);
        }, skill => skill.hitEnemy = true);
        for (var level = 1; level <= 5; level++)
        {
            var strength = level;
            yield return SkillKit.Skill("Seek" + level, 1.8f, skill =>
            {
                skill.Face(0, QorAvatar.LooksType.Attack, 1.2f);
                skill.Motion(0, "attack3");
                skill.Keeps(Own(unit, "Wake"), .7f, CompanionSkills.Middle);
                skill.Sound(.1f, "P_SE_Whoosh_1");
                sends(skill, strength, Own(unit, "Seeker"));
            }, skill => (skill.hitEnemy, skill.intervalTime) = (true, 1.3f));
        }
    }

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
