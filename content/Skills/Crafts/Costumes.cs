/*
 * Builds the empty costumes and sets up the unit that lets them out. LetsThemOut fills the unit's
 * controller with counts, times and asset names, and Wardrobe makes the templates that go by those
 * names, so the two have to agree word for word. Each costume flies under a controller made by
 * Costume and names a skill of its own there; thrown hats or Bumps do the striking. The arrays of
 * throwers and runners feed both the battle and the words for the player.
 */
using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Art.Figures;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Motion;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.CupboardTheatre;
using Flight = Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>The empty costumes of the wardrobe mistress. All are one figure, which gets another look each time.</summary>
internal static class Costumes
{
    /// <summary>
    /// One search radius for throwers and runners, so both look for foes equally far away.
    /// </summary>
    const float Far = 12;

    /// <summary>The mesh of the figure itself.</summary>
    const string FirstLook = "Body";

    /// <summary>By skill level: costumes that throw, and those that run at foes in each of two waves; as many drop from above.</summary>
    static readonly int[] throwers = [3, 3, 3, 4, 4], runners = [2, 2, 2, 3, 3];

    /// <summary>
    /// Used as the number of sets that run and in CostumesAt, so the text follows when it changes.
    /// </summary>
    const int Waves = 2;

    /// <summary>
    /// Has to stay below the two arrays: static fields are set from top to bottom, and
    /// CostumesAt(1) reads both while this one is being made. Above them it would meet null.
    /// </summary>
    public static readonly Knack OpensTheWardrobe = new(Words.Around(("Before that, {0} empty costumes strike foes near and far.", "その前に、中身のない衣装{0}着が、近くや遠くの敵を攻撃。"),
        CostumesAt(1)))
    {
        // Zero at any level, so the costumes add nothing to what Worth is used for.
        Worth = _ => 0,
        Levels = (("{0} costumes", "衣装{0}着"), EffectWords.EachLevel(CostumesAt)),
    };

    /// <summary>
    /// The one added to Waves is the group that drops. Level 1 gives 3 + 3 * 2 = 9 costumes, level
    /// 4 gives 4 + 3 * 3 = 13. Levels count from 1 and end at 5, where the arrays end.
    /// </summary>
    static int CostumesAt(int level) => throwers[level - 1] + (Waves + 1) * runners[level - 1];

    /// <summary>Two lights where a face should be.</summary>
    static readonly Lazy<Texture> lights = new(() => ToyParts.Faces(Looks[0].Face)[0]);

    /// <summary>They are smaller than the troupe, and never stand still.</summary>
    static Kind[] Looks => [.. ((Kind[])[Hush.Of(Hush.Troupe), .. Hush.OtherCostumes]).Select(look => look with { Triangles = 1200 })];

    /// <summary>
    /// Sets only names and numbers. The templates behind the names come from Wardrobe, which has to
    /// be called for the same unit definition.
    /// </summary>
    public static void LetsThemOut(QorDevilZedarePlayerBattleController unit, UnitDef who)
    {
        // The template with one child for each look; the costumes take their meshes from there.
        unit.claraDollsMeshAssetName = Wards.Own(who, "Wardrobe");
        unit.tomato.dollsTomatoBaseScale = unit.attack.dollsAttackBaseScale = unit.drop.dollsDropBaseScale = unit.dollsWinBaseScale = .75f;
        var row = unit.tomato;
        // Tap and ordinary attack open with the same gesture.
        row.zedareTomatoTapSkillName = Wards.Own(who, "Unlocks");
        row.zedareTomatoAttackSkillName = Wards.Own(who, "Unlocks");
        row.dollsTomatoAssetName = Wards.Own(who, "Thrower");
        // The very array that CostumesAt reads: by level, 3 or 4 stand in the row.
        row.dollsTomatoPeopleCount = throwers;
        row.tomatoSearchRadius = Far;
        row.tomatoSearchSortMode = QorBattleManager.SearchUnitSortMode.MinLength;
        (row.dollsTomatoSearchPositionOffset, row.dollsTomatoSearchZLength, row.dollsTomatoSearchYLength) = (new(0, 3, 0), new(-3, 3), 12);
        row.dollsTomatoNoGroundOffsetPos = new(0, 0, -1.5f);
        (row.dollsTomatoWidth, row.dollsTomatoStartOffsetZ, row.dollsTomatoIntervalTime) = (new(.8f, 1.1f), 2.4f, .06f);

        var run = unit.attack;
        run.zedareDollsAttackSkillName = Wards.Own(who, "Claps");
        run.dollsAttackAssetName = Wards.Own(who, "Runner");
        // This is the count for one set. At level 1, two sets of 2 make 4 runners, at level 4 two
        // sets of 3 make 6.
        run.dollsAttackPeopleCount = runners;
        (run.dollsAttackSetCount, run.dollsAttackIntervalTime, run.dollsAttackStartLength) = (Waves, .05f, 4.5f);
        run.dollsAttackStartTime = .04f;
        (run.attackSearchRadius, run.attackSearchSortMode) = (Far, QorBattleManager.SearchUnitSortMode.MinLength);

        (unit.drop.dollsDropAssetName, unit.drop.dollsDropIdleY, unit.drop.dollsDropIdleZ) = (Wards.Own(who, "Dropper"), 5, 0);
        (unit.attackEndWaitTime, unit.attackGlassWaitTime, unit.glassCancelStartTime) = (.1f, 1.5f, .3f);
        (unit.dollsWinAssetName, unit.dollsWinLocalPositions) = (Wards.Own(who, "Bower"), [new(-.8f, -.55f, 2.5f), new(.8f, -.55f, 2.5f)]);
    }

    /// <summary>
    /// Templates get bare names here, while references to them go through Wards.Own with the same
    /// word. Whoever renames one has to change both.
    /// </summary>
    public static IEnumerable<Template> Wardrobe(UnitDef unit) =>
    [
        .. Stagecraft.Lid(unit),
        Author.Template("Wardrobe", o =>
        {
            foreach (var (i, look) in Looks.Index())
            {
                // A model of its own for each look, from which both the mesh and its list of bones
                // are taken, so that they fit together.
                var model = Creature.Make(look).M.Build();
                o.Child("Costume").With<QorSkinChange>(costume =>
                {
                    // Only the first look keeps the name of the figure's own mesh; the next are
                    // "costume 1", "costume 2" and so on, so no two share a name.
                    costume.skinMesh = model.ToMesh(i == 0 ? FirstLook : $"costume {i}");
                    costume.boneNames = model.Bones;
                });
            }
        }),
        Gesture("Unlocks", "attack1", "P_SE_Window_Open", .55f), Gesture("Claps", "attack3", "P_SE_Whoosh_2", .7f),

        Costume("Thrower", doll =>
        {
            doll.moveType = Flight.MoveType.None;
            // A little longer than the 1 second of Throws, so the thrower is still there when its
            // skill ends.
            doll.maxMoveTime = 1.1f;
            doll.normalSkillNames = [Wards.Own(unit, "Throws")];
        }),
        SkillKit.Skill("Throws", 1, skill =>
        {
            // Costume keeps only the clips idle, step and attack. A skill of a costume that asks
            // for another clip would not find it on the body.
            skill.Motion(0, "attack");
            skill.Sound(.2f, "P_SE_Whoosh_1");
            // Two hats, the second at .55 seconds, well within the skill.
            skill.Every<QorSkillTargetSpawnElement2>(.3f, 2, .25f, hat =>
            {
                (hat.spawnAssetNames, hat.rotationRandomAngle, hat.isEnabledTargetSelector) = ([Wards.Own(unit, "Hat")], 20, true);
                (hat.setTargetType, hat.upRangeAngle, hat.downRangeAngle) = (QorSkillTargetSpawnElement2.SetTargetType.Transform, 180, 180);
            }).From(.9f, .2f);
        }, skill => skill.hitEnemy = true),
        .. Sent.Aimed(unit, "Hat", .9f, "Tulle hat", Flight.MoveType.Homing100),

        Costume("Runner", doll =>
        {
            doll.moveType = Flight.MoveType.StraightZ;
            // A way of 8 at a speed of 13 takes about .62 seconds, so all three hits of Bumps fall
            // while the costume still runs.
            doll.moveSpeed = 13;
            doll.maxMoveLength = 8;
            doll.useOffsetX = true;
            doll.offsetX = 2;
            doll.randomRotationMode = QorClaraDollsExBulletBattleController.RandomRotationMode.Attack;
            doll.normalSkillNames = [Wards.Own(unit, "Runs")];
        }),
        SkillKit.Skill("Runs", 1, skill => Bumps(skill, unit, 1.1f), skill => (skill.hitEnemy, skill.linkMode) = (true, LinkMode.RootTrace)),

        Costume("Dropper", doll =>
        {
            doll.moveType = Flight.MoveType.StraightZ;
            // A way of 5.5 at a speed of 9 takes about .61 seconds, nearly as long as a runner's.
            doll.moveSpeed = 9;
            doll.maxMoveLength = 5.5f;
            (doll.useOffsetX, doll.offsetX) = (true, 5);
            doll.normalSkillNames = [Wards.Own(unit, "Falls")];
            doll.randomRotationMode = QorClaraDollsExBulletBattleController.RandomRotationMode.Drop;
            // Speeds for the tumbling, which turns the root node that Costume hands to the
            // controller, and not the whole unit.
            doll.randomRotationSpeedMinMax = new(200, 420);
        }),
        SkillKit.Skill("Falls", 1, skill => Bumps(skill, unit, .9f), skill => (skill.hitEnemy, skill.linkMode) = (true, LinkMode.RootTrace)),

        Costume("Bower", doll =>
        {
            doll.moveType = Flight.MoveType.VictoryGuest;
            doll.maxMoveTime = 60;
            doll.normalSkillNames = [Wards.Own(unit, "Bows")];
        }),
        SkillKit.Skill("Bows", 2, skill => skill.Motion(.2f, "attack")),
    ];

    /// <summary>Into units in the way.</summary>
    static void Bumps(SceneObject skill, UnitDef unit, float power)
    {
        // Looped, as the skill may last longer than one step.
        skill.Motion(0, "step", WrapMode.Loop);
        skill.Every<QorSkillSphereHitElement2>(.2f, 3, .12f, hit => Stagecraft.Hits(hit, unit, 1.1f, power));
    }

    /// <summary>
    /// The skill lasts .3 seconds longer than its interval: Unlocks is .85 long with an interval of
    /// .55, so what follows needn't wait for the end of the motion.
    /// </summary>
    static Template Gesture(string name, string clip, string sound, float seconds) => SkillKit.Skill(name, seconds + .3f, skill =>
    {
        skill.Motion(0, clip);
        skill.Face(0, QorAvatar.LooksType.Joy, seconds);
        skill.Sound(.1f, sound);
    }, skill => skill.intervalTime = seconds);

    /// <summary>
    /// Common ground of the four costumes: body, physics and controller are the same, and flies
    /// adds what sets one apart.
    /// </summary>
    static Template Costume(string name, Action<QorClaraDollsExBulletBattleController> flies) => UnitRoots.Make(name, body =>
    {
        // The body is made from the first look; its skeleton, height and manner serve for the
        // others too, which only bring another mesh.
        var (look, creature) = (Looks[0], Creature.Make(Looks[0]));
        var nodes = ToyParts.AddBody(body, creature.Skeleton, look.Height,
            Array.FindAll(ClipMaker.ForCreature(look.Manner), clip => clip.Name is "idle" or "step" or "attack"));
        ToyParts.AddSkin(body, creature.M.Build(), nodes, ToyParts.Felt(), ToyParts.Face(lights.Value));
        // The controller sits on the parent and is used without a check, so it must have been
        // added there before this step runs.
        body.Transform.Parent!.Object.Get<QorClaraDollsExBulletBattleController>()!.randomRotationTarget = nodes[Skeleton.Root].Transform;
    }, o =>
    {
        // The controller moves the costume; gravity and pushes must not.
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        o.With<QorSkillManager2>();
        o.With<QorClaraDollsExBulletBattleController>(doll =>
        {
            // These values come first and flies last, so a costume can overrule them.
            doll.enterWaitTime = 0;
            doll.enterFadeInTime = .1f;
            doll.exitFadeOutTime = .15f;
            doll.exitWaitTime = .2f;
            doll.skims = .35f;
            flies(doll);
        });
    });
}
