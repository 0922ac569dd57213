/*
 * Adds a burr to a companion's attack, by a chain of templates that call each other by name. The
 * attack searches for one foe and starts Hooks there, Hooks spawns the Burr linked to that target,
 * and the Burr's controller then uses Scratches. A burr that lands on one already hanging uses
 * Grows and ScratchesMore instead. Needs has to list each template of this chain, and the mesh is
 * built once and shared by the burrs.
 */
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Engine.Physics;
using static Vantoria.Content.Art.Modelling.Place;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>A seed with hooks, which hangs on a struck foe and scratches in each turn. The next one takes its place and is larger.</summary>
internal static class HangingBurr
{
    /// <summary>
    /// Read by the knack's words and by destroyTurnCount, so the promise and the burr's life agree.
    /// </summary>
    const int Turns = 3;

    /// <summary>Names of its clips.</summary>
    const string Small = "small", Grown = "grown";

    /// <summary>
    /// Built when the first burr template asks for it, and kept for later ones.
    /// </summary>
    static readonly Lazy<Mesh> shape = new(() =>
    {
        var m = new Model(null, 700);
        m.Yarn(0x9A7A3E).Ball(V(0, 0, 0), V(.2f, .22f, .2f));
        var hooks = m.Wood(0x6A4A2A);
        for (var i = 0; i < 14; i++)
        {
            // Spreads 14 hooks evenly over a ball: height falls from about .93 at i = 0 to -.93 at
            // i = 13, and each hook is turned 2.4 radians, roughly the golden angle, from the one
            // before, so they don't line up.
            var (height, turn) = (1 - (i + .5f) / 7, i * 2.4f);
            var (sin, cos) = MathF.SinCos(turn);
            // The root shrinks the circle towards the poles, which keeps the direction at length
            // 1.
            var way = V(cos * MathF.Sqrt(1 - height * height), height, sin * MathF.Sqrt(1 - height * height));
            // Starts at .17, inside the ball of about .2, so no gap shows, and ends at .34.
            hooks.Cone(way * .17f, way * .34f, .035f, .012f, .01f);
        }
        return m.Build().ToMesh("hanging_burr");
    });

    public static readonly Knack StaysOnThem = new(Words.Around(("A burr stays on the nearest foe and hurts it for {0} turn(s); the next one hurts more.",
        "いちばん近い敵に実がくっつき、{0}ターンのあいだダメージ。次の実はもっと痛い。"), Turns))
    {
        // Waits a tenth of a second after the blow of the unit's own pattern, so the burr follows
        // the hit.
        Adds = (skill, unit) => skill.At<QorSkillSearchTargetsSpawnElement>(CompanionMove.BlowOf(unit.Pattern) + .1f, hooks =>
        {
            hooks.m_MaxTargetCount = 1;
            hooks.m_MaxSpawnCount = 1;
            hooks.m_SpawnSkillName = Wards.Own(unit, "Hooks");
            hooks.m_IsSearchCoin = false;
            hooks.m_SkillTargetSelector.areaWidth = 6;
        }),
        Needs = unit =>
        [
            SkillKit.Skill("Hooks", .4f, skill =>
            {
                skill.At<QorSkillSpawnElement2>(0, burr => (burr.spawnAssetNames, burr.positionAdjustMode) =
                    ([Wards.Own(unit, "Burr")], QorSkillSpawnElement2.PositionAdjustMode.TargetLinkOverwrite));
                skill.Sound(0, "P_SE_Hit_Light_2");
            }),
            Scratches("Scratches", .25f), Scratches("ScratchesMore", .45f),
            SkillKit.Skill("Grows", .5f, skill =>
            {
                skill.Shows(0, "Rise");
                // ClampForever holds the larger size after this skill of half a second has ended.
                skill.Motion(0, Grown, WrapMode.ClampForever, .2f);
            }),
            Make(unit),
        ],
    };

    static Template Scratches(string name, float power) => SkillKit.Skill(name, .8f, skill =>
    {
        skill.Shows(0, "Knock");
        skill.Sound(0, "P_SE_Hit_Light_1");
        skill.Strikes(.1f, .9f, power, CommonSkills.Scratched, CommonSkills.Scratched);
    }, skill => (skill.hitEnemy, skill.intervalTime) = (true, .5f));

    static Template Make(UnitDef unit) => Author.Template("Burr", o =>
    {
        o.Layer = (int)Layer.PrincessAndPet;
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        o.With<QorSkillManager2>();
        // The burr hangs in front of the unit's body.
        o.Child("Body", body =>
        {
            // The clips scale the node at the path "Model", so this name has to match the one in
            // Sized. Scaling the child itself leaves its distance of 1.6 unchanged.
            var model = body.Child("Model").At(1.6f, 0, 0);
            model.With<MeshHolder>(holder => holder.SharedMesh = shape.Value);
            model.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
            var clips = new[] { Sized(Small, 1), Sized(Grown, 1.8f) };
            body.With<ClipPlayer>(player => (player.Clips, player.Default) = (clips, clips[0]));
            body.Child("Target").With<QorAvatarTargetPoint>(point => point.radius = .3f);
            body.With<QorAvatarBody>();
        });
        // The avatar has no name, so it isn't reused.
        o.With<QorAvatar>();
        o.With<QorSummonBattleController2>(burr =>
        {
            burr.destroyTurnCount = Turns;
            burr.destroyInvalidAttachLink = true;
            burr.hangsStill = true;
            burr.forceMuteki = true;
            burr.dontUseGravity = true;
            (burr.myAssetPath, burr.deadSkillName) = (Wards.Own(unit, "Burr"), CommonSkills.HelperGoes);
            // All five entries name one skill, so whichever is picked the power is .25. Only a
            // burr laid over another gets ScratchesMore, with .45.
            burr.normalSkillNames = [.. Enumerable.Repeat(Wards.Own(unit, "Scratches"), 5)];
            burr.overwriteEnterSkillNames = [Wards.Own(unit, "Grows")];
            burr.overwriteNormalSkillNames = [new() { normalSkillNames = [.. Enumerable.Repeat(Wards.Own(unit, "ScratchesMore"), 5)] }];
        });
    });

    /// <summary>
    /// One constant curve for each of the three axes, so the burr keeps its shape at any size.
    /// </summary>
    static Clip Sized(string name, float size) => new()
    {
        Name = name, Length = .2f, Wrap = WrapMode.ClampForever,
        Tracks = [new() { Path = "Model", Target = "scale", Curves = [Curve.Constant(size), Curve.Constant(size), Curve.Constant(size)] }],
    };
}
