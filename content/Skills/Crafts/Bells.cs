/*
 * Builds the skills, shields and some body parts of the bell tower units. The tower overload of
 * Wrap stores skill names in the controller and hands the shield to the general overload, which
 * other units can use with their own numbers and size. Rings builds the skills behind those names,
 * so Clappers, Lands, Bursts and Hangs all begin with it and add what their own kind needs.
 * Controllers and templates are joined by these names alone. The array quilts and ClappersAt feed
 * both the knack texts and the battle values. The remaining methods fit a bell, a hanging place or
 * a row of following bells to a unit.
 */
using Vantoria.Content.Art.Modelling;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.Belfries;
using static Vantoria.Content.Art.Modelling.Place;
using Flight = Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController;
using Order = Vantoria.Game.Battle.Skills.Targets.Search.QorSkillAreaTargetElement2.TargetSelectMode;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills of the walking belfries: they ring, wear quilts, throw clappers, jump, and land.</summary>
internal static class Bells
{
    /// <summary>Name of the quilt among the models of <see cref="SkillThings"/>.</summary>
    public const string Quilt = "Quilt";

    const float Middle = CompanionSkills.Middle;

    public static readonly Knack GetsUpAngry =
        new(("Gets up again once, then strikes harder.", "倒れても1回起き上がり、そのあと攻撃アップ。"));

    /// <summary>Quilts by the owner's level, each of which swallows a heavy blow.</summary>
    static readonly int[] quilts = [1, 1, 2, 2, 3];

    /// <summary>
    /// The sentence shows the number for level 1, and Levels lists the whole array. The tower
    /// overload of Wrap gives the same array to the shield, so what is written is what is worn.
    /// </summary>
    public static readonly Knack IsWrappedUp = new(Words.Around(("Shield: stops {0} blow(s) in each battle.", "盾：バトルごとに攻撃を{0}回防ぐ。"), quilts[0]))
        { Levels = (EffectWords.Shields, quilts) };

    public static readonly Knack ThrowsClappers = new(Words.Around(
        ("Then throws {0} clappers at the first foe in their way.", "そのあと鐘のおもりを{0}個投げ、手前の敵に当てる。"), ClappersAt(1)))
    {
        // ClappersAt is passed as a function here, to be asked for each level; the sentence above
        // uses only its result for level 1, which is 4.
        Levels = (("{0} clappers", "おもり{0}個"), EffectWords.EachLevel(ClappersAt)),
    };

    public static readonly Knack IsTheShot = new(("With the weapon made for it, goes off harder at the first thing it touches, and is gone until the next wave.",
        "専用の武器なら、最初に何かにふれたとき強く攻撃し、次のウェーブまで退場。"));

    public static readonly Knack LandsOnThem = new(Whom.AtItsWeakSpot) { IsInsteadOfPattern = true, FindsWeakSpots = true };

    public static readonly Knack HangsOverThem = new(("Strikes from the middle of all foes.", "敵の真ん中に移って攻撃。"));

    public static readonly Knack KeepsTime =
        new(Words.Around(("Strikes {0} times in all from above, at one foe after another.", "空から合わせて{0}回、敵を1体ずつ順番に攻撃。"), CompanionMove.Drops))
        {
            IsInsteadOfPattern = true,
            VisitsEach = true,
        };

    const int Tiles = 3;

    public static readonly Knack ShedsTiles = new(Words.Around(("Then {0} tiles fall on the nearest foes.", "そのあと、近い敵に瓦が{0}枚落ちる。"), Tiles))
    {
        // Adds throws the thing called "Tile", and Needs builds it under that name, so the two
        // belong together. The tiles leave at .8, .9 and 1.0, after the main blow.
        SendsMore = true,
        Adds = (skill, unit) => Throws(skill, unit, "Tile", Tiles, .8f, .1f).From(2.2f, .3f),
        Needs = unit => Sent.Aimed(unit, "Tile", .17f, unit.Name.En, Flight.MoveType.Homing100, CommonSkills.Scratched),
    };

    /// <summary>
    /// The negative second number in From moves the blow behind him; it comes at .75 and is added
    /// to the usual skill instead of replacing it.
    /// </summary>
    public static readonly Knack PecksBehind = new(("Then strikes those behind him once more.", "そのあと、後ろの敵をもう一度攻撃。"))
    {
        Adds = (skill, _) => skill.Strikes(.75f, 2.4f, .7f, CommonSkills.Struck).From(Middle, -2),
    };

    public static readonly Knack Untouched = new(("Nothing harms him while he strikes.", "攻撃のあいだ、ダメージを受けない。"));

    /// <summary>Of all towers: how they ring, stand and are wrapped up.</summary>
    public static void Wrap(QorEvaPlayerBattleController tower, UnitDef who)
    {
        (tower.standbySkillName, tower.attackCutInSkillName) = (Wards.Own(who, "Settles"), Wards.Own(who, "Rings"));
        (tower.offsetShotSetPosition, tower.winPositionX, tower.isLimitedInputTouchInScreen) = (new(-1.2f, 0, 0), -1.2f, true);
        (tower.shotColliderHeight, tower.shotColliderCenter) = (1.1f, new(0, .6f, 0));
        // A unit without a weapon of its own gets 0 here.
        tower.mySpecialWeapon = who.OwnWeapon != null ? who.OwnWeaponId : 0;
        // Both arrays have five entries, one per level, and must stay equally long. At level 3,
        // for example, there are two quilts that bear 60 each.
        Wrap(tower.Object, tower.ATFieldSys, quilts, [30, 45, 60, 80, 110], Wards.Own(who, "Quilted"), Wards.Own(who, "Torn"));
    }

    /// <param name="counts">Number of quilts by the owner's level; <paramref name="bear"/> is the damage that each quilt bears.</param>
    /// <param name="size">Size of the unit that wears them, relative to a companion.</param>
    public static void Wrap(SceneObject unit, QorEvaATFieldSystem quilts, int[] counts, int[] bear, string struck, string torn, float size = 1)
    {
        // In this method quilts is the shield system that was passed in, and hides the static
        // array of the same name. The numbers come from counts, so that other units can bring
        // their own.
        quilts.maxCountByLevel = counts;
        quilts.limitDamageByLevel = bear;
        quilts.damageCutSkillName = struck;
        quilts.breakFieldSkillName = torn;
        unit.With<Quilts>(worn =>
        {
            // One measure grows with the square root of the size and the other in proportion, so
            // quilts on large units don't become huge: size 4 gives .52 and 4.8, where size 1
            // gives .26 and 1.2.
            Wards.Surround(unit, worn.ring, Quilt, .26f * MathF.Sqrt(size), 1.2f * size, 24);
            worn.ring.ofudaYOffset = 1.2f * size;
            // This one is multiplied, not set, so it builds on the value that the ring holds after
            // Surround. It has to stay behind that call; at size 1 it changes nothing.
            worn.ring.ofudaXOffset *= size;
        });
    }

    /// <summary>
    /// Holds the skills that the tower overload of Wrap names: "Rings", "Settles", "Quilted" and
    /// "Torn". A tower set up by it needs them whatever else it can do.
    /// </summary>
    public static IEnumerable<Template> Rings(UnitDef unit) =>
    [
        SkillKit.Skill("Rings", .4f, skill =>
        {
            skill.Motion(0, "charge");
            skill.Face(0, QorAvatar.LooksType.Attack, 1);
            skill.Shows(0, "Toll", Middle).offsetX = 3;
            skill.Sound(0, "P_SE_Gift_Ring");
        }),
        SkillKit.Skill("Settles", .4f, skill => skill.Shows(0, "Dust", .1f)),
        SkillKit.Skill("Quilted", .4f, skill =>
        {
            skill.Shows(0, "Puff", Middle, .8f);
            skill.Sound(0, "P_SE_Bounce_Felt_1");
        }),
        Wards.Shown(unit, "Torn", "P_SE_Bounce_Felt_3", .8f), Wards.Leaps(unit, "TornShown", .7f, 1.5f, 1.2f, Quilt),
    ];

    /// <summary>
    /// From 4 at level 1 to 8 at level 5.
    /// </summary>
    static int ClappersAt(int level) => 3 + level;

    /// <summary>One after the other, each at a foe.</summary>
    static QorSkillAreaTargetSpawnElement Throws(SceneObject skill, UnitDef unit, string thing, int count, float time, float each) =>
        skill.Every<QorSkillAreaTargetSpawnElement>(each, count, time, throws =>
            (throws.areaLength, throws.generateSkillAssetNames, throws.targetSelectMode) = (14, [Wards.Own(unit, thing)], Order.NearToFar));

    public static IEnumerable<Template> Clappers(UnitDef unit) =>
    [
        .. Rings(unit),
        .. Enumerable.Range(1, 5).Select(level => SkillKit.Skill("Throws" + level, .8f, skill =>
        {
            skill.Motion(0, "attack3");
            skill.Sound(0, "P_SE_Whoosh_2");
            // The clappers leave .08 apart from .05 on. At level 5 the eighth goes at .61, still
            // within the skill's .8; more clappers or a wider spacing must leave room for the
            // last.
            Throws(skill, unit, "Clapper", ClappersAt(level), .05f, .08f).From(1.4f, .4f);
        }, skill => skill.hitEnemy = true)),
        .. Sent.Flipped(unit, "Clapper", .22f),
        Steps("StepsBack"), Steps("StepsUp"), Steps("GoesUp"), Steps("ComesDown"),
        // The clapper of the great bell comes down in her place.
        .. Enumerable.Range(1, 5).Select(level => SkillKit.Skill("Great" + level, 1, skill =>
        {
            // Shows the falling clapper from the start, though the blow comes only at .4. Sound,
            // toll, quake and strike below wait for that moment, in which "GreatShown" has its
            // clapper at the bottom.
            skill.Keeps(Wards.Own(unit, "GreatShown"), 1).offsetX = 7;
            skill.Sound(0, "P_SE_Whoosh_3");
            skill.Shows(.4f, "Toll").offsetX = 5;
            skill.Sound(.4f, "P_SE_Boss");
            skill.Quake(.4f, .35f);
            // It falls on one of them, and strikes whoever stands about.
            skill.Strikes(.4f, 3, 2.4f * (.75f + .25f * level), CommonSkills.StruckHard);
            // Starts the second blow where the target is, .04 after the first. The level in the
            // name picks the "Lands" skill of equal strength below.
            skill.StartsAtTarget(.44f, Wards.Own(unit, "Lands" + level)).spawnBasePosition =
                QorSkillVectorSpawnElement.SpawnBasePosition.SkillTargetPosition;
        }, skill => (skill.hitEnemy, skill.hitGimmick, skill.intervalTime) = (true, true, .7f))),
        .. Enumerable.Range(1, 5).Select(level => SkillKit.Skill("Lands" + level, .4f,
            skill =>
            {
                // Grows in both reach and strength: 3.4 and .9 at level 1, 4.2 and 1.8 at level 5.
                // The narrow blow after it reaches only .7, but has 2.6 to 5.2, so most of the
                // harm goes to whoever is right under the clapper.
                skill.Strikes(.02f, 3.2f + .2f * level, .9f * (.75f + .25f * level), CommonSkills.Struck);
                // A single foe would take all of what she throws otherwise.
                skill.Strikes(.02f, .7f, 2.6f * (.75f + .25f * level), CommonSkills.Struck);
            },
            skill => (skill.hitEnemy, skill.hitGimmick) = (true, true))),
        SkillKit.Effect("GreatShown", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            // The clapper falls from 9 to 1.6 by .4, springs back a little and shrinks to nothing
            // by .9. The first .4 has to agree with the times in the "Great" skills, which know
            // nothing of these keys.
            score.Piece("Thing", unit.Name.En, 2.1f,
                [new(0, 0, 9, 1, 180), new(.4f, 0, 1.6f, 1, 180, .9f), new(.46f, 0, 2, 1, 180, 1.05f), new(.75f, 0, 1.8f, 1, 180),
                    new(.9f, 0, 1.8f, 0, 180)]);
            score.Play(1);
        }),
        // Her skill after she has got up.
        .. CompanionSkills.Again(unit, "Rages", 1.7f, 1.3f),
        Wards.Shown(unit, "GetsUp", "P_SE_Gift_Ring", 1.5f, skill =>
        {
            // Three tolls, each with sound and quake. The rising motion below starts at .45,
            // together with the second.
            foreach (var time in (ReadOnlySpan<float>)[0, .45f, .9f])
            {
                skill.Shows(time, "Toll", Middle).offsetX = 3;
                skill.Sound(time, "P_SE_Boss");
                skill.Quake(time, .15f);
            }
            skill.Motion(.45f, "rise");
            skill.Face(0, QorAvatar.LooksType.Attack, 1.4f);
        }), Wards.Leaps(unit, "GetsUpShown", .9f, 2.6f, 0),
        SkillKit.Skill("Clangs", .5f, skill =>
        {
            skill.Motion(0, "hurt");
            skill.Shows(0, "Spark", Middle);
            skill.Sound(0, "P_SE_Bounce_Brass_2");
        }),
        SkillKit.Skill("LastToll", 1.6f, skill =>
        {
            // ClampForever holds the last pose, so she doesn't spring back to another one when the
            // clip is over.
            skill.Motion(0, "dead", WrapMode.ClampForever);
            skill.Shows(0, "Toll", Middle);
            skill.Sound(0, "P_SE_Boss");
        }),
        SkillKit.Skill("Peals", 1.5f, skill =>
        {
            skill.Motion(0, "win");
            skill.Shows(.2f, "Toll", Middle);
            skill.Sound(.2f, "P_SE_Gift_Ring");
        }),
    ];

    /// <summary>Her bell swings below her roof, but only when she is angry.</summary>
    public static void HasBell(SceneObject body)
    {
        // Inactive nodes are searched too, so a hidden head is found. The body must have a node
        // named "Head": without it Find gives null and the next step throws. The bell hangs from
        // the head and moves with it, under the name that the controller's constant gives.
        var bell = Array.Find(body.GetAllBelow<Transform>(inactive: true),
            node => node.Name == "Head")!.Object.Child(QorEva1stPlayerBattleController.Bell).At(0, .86f, .62f);
        var model = new Model(null, 220);
        // A flared skirt, with one ball at its top and a smaller one below as the clapper.
        model.Metal(0xFFC83E).Skirt(V(0, 0, 0), .15f, .22f, .10f, .04f).Ball(V(0, .16f, 0), .07f).Ball(V(0, -.18f, 0), .06f);
        bell.With<MeshHolder>(holder => holder.SharedMesh = model.Build().ToMesh(bell.Name));
        bell.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
        // The bell is built in full but starts switched off; nothing in this method shows it.
        bell.SetActive(false);
    }

    public static IEnumerable<Template> Lands(UnitDef unit) =>
    [
        .. Rings(unit), Touches("GetsOff"), Steps("JumpsHome"), Touches("IsHome"),
        .. Enumerable.Range(1, 5).Select(level => SkillKit.Skill("Crouches" + level, .25f, skill =>
        {
            // The level goes only into the name. All five skills are alike, so that a choice by
            // level finds one at each.
            skill.Motion(0, "jump", WrapMode.Loop);
            skill.Shows(0, "Puff", .1f);
            skill.Sound(0, "P_SE_Whoosh_1");
        })),
    ];

    /// <summary>All that it has for a whole wave.</summary>
    public static IEnumerable<Template> Bursts(UnitDef unit) => [.. Rings(unit), .. CompanionSkills.Again(unit, "Once", 1.5f, 1.35f), Steps("Rolls")];

    /// <summary>
    /// Shares "JumpsHome" and "IsHome" with Lands, but has no crouch before the jump.
    /// </summary>
    public static IEnumerable<Template> Hangs(UnitDef unit) => [.. Rings(unit), Steps("JumpsHome"), Touches("IsHome")];

    /// <summary>The place at which she hangs.</summary>
    public static void HasPlace(SceneObject body) => body.With<QorEvaAwaked1stPlayerBodyData>(place =>
    {
        place.m_WaitTimeStartMoveToPosition = .05f;
        place.m_MoveToOffsetPosition = new(0, 1.6f, 0);
        place.m_UpperLimitHeight = 5;
        place.m_EnableInitializeRigidbodyStartTapSkill = true;
    });

    /// <summary>Lower and nearer than the tower is wide, so that each is seen for half of its way.</summary>
    public static void FollowHim(QorEva13thPlayerBattleController tower)
    {
        var bells = tower.RSHopperManager;
        // The bells get a root below the tower itself, while their place is taken from the node
        // "Spine".
        bells.unitRoot = tower.Object.Child("Bells").Transform;
        (bells.rootNodeName, bells.rootOffset, bells.RSHopperPrefab) = ("Spine", new(0, .2f, 0), bell.Value);
        // Four places, .5 apart, from .4 up to 1.9. The angles in the next array are in the same
        // order and lean to and fro by turns; keep both arrays equally long.
        bells.unitBasePosArray = [new(0, .4f, 0), new(0, .9f, 0), new(0, 1.4f, 0), new(0, 1.9f, 0)];
        bells.unitAngleArray = [new(8, 0, 0), new(-6, 0, 0), new(10, 0, 0), new(-8, 0, 0)];
    }

    /// <summary>
    /// Built when FollowHim first asks for its value, then kept: later towers get the same
    /// template, so it must not be changed for a single one.
    /// </summary>
    static readonly Lazy<Template> bell = new(() => Author.Template("Hand bell", o => o.With<QorEvaRSHopperConrtoller>(round =>
    {
        var brass = o.Child("Bell").At(0, 0, 1.4f).Scaled(.26f, .26f, .26f);
        brass.With<MeshHolder>(holder => holder.SharedMesh = SkillThings.Of("Alder"));
        // The controller gets the renderer and the node of the brass child, not of the outer
        // object, so the bell's offset and scale stay apart from the object that carries it.
        round.myRenderer = brass.With<MeshRenderer>(renderer => renderer.SharedMaterials = [ToyParts.Felt()]);
        round.myBone = brass.Transform;
    })));

    /// <summary>The ground, or a head.</summary>
    static Template Touches(string name) => SkillKit.Skill(name, .4f, skill =>
    {
        // The short blend brings the landing pose almost at once, together with the dust.
        skill.Motion(0, "land", blend: .02f);
        skill.Shows(0, "Dust", .1f);
    });

    /// <summary>
    /// One and the same hop under several names, since the phases of a jump are looked up
    /// separately.
    /// </summary>
    static Template Steps(string name) => SkillKit.Skill(name, .3f, skill =>
    {
        skill.Motion(0, "jump");
        skill.Shows(0, "Puff", .1f);
        skill.Sound(0, "P_SE_Whoosh_1");
    });
}
