using System.Collections.Concurrent;
using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Units.Traits;
using Key = Vantoria.Content.Skills.SkillScore.Key;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Shields of companions, and their effects when they are hit.</summary>
internal static class Wards
{
    const float Middle = CompanionSkills.Middle;

    static readonly ConcurrentDictionary<(string, float), Template> things = [];

    /// <summary>Hangs a ring about a unit: of the things with this name, as large and as far from its middle.</summary>
    /// <param name="speed">Degrees a second.</param>
    /// <param name="from">Degrees from the top, ahead of companions, at which the first one is.</param>
    public static void Surround(SceneObject unit, ThingRing ring, string thing, float size, float radius, float speed, float from = 0)
    {
        ring.ofudaPrefab = things.GetOrAdd((thing, size),
            _ => Author.Template(FormattableString.Invariant($"Ward of {thing} {size}"), o => SkillScore.Model(o, thing, size)));
        ring.ofudaCenterTransform = unit.Child("Wards").Transform;
        ring.ofudaRotationTransform = ring.ofudaCenterTransform.Object.Child("Turns").Turned(from, 0, 0).Transform;
        (ring.ofudaLength, ring.ofudaRotationSpeed, ring.ofudaYOffset) = (radius, speed, Middle);
    }

    /// <summary>Hurdles stand in an arch over their unit, like a gate in a hedge.</summary>
    /// <param name="from">Degrees from the top, ahead of companions, at which the arch has its middle.</param>
    public static void Fence(SceneObject unit, ShieldStack hurdles, UnitDef who, float from)
    {
        Surround(unit, hurdles, who.Name.En, .46f, 1.6f, 0, from);
        (hurdles.archStep, hurdles.ofudaBillboard) = (33, false);
        (hurdles.buffDamageSkillName, hurdles.buffDamageBreakSkillName) = (Own(who, "Hurdle"), Own(who, "LastHurdle"));
    }

    /// <summary>The first of the numbers by which the game knows how much of a blow goes back, in percent by skill level.</summary>
    const int Splashed = 800001411;

    static readonly int[] splashed = [.. Enumerable.Range(Splashed, CompanionSkills.Levels).Select(EffectWords.Setting)];

    public static readonly Knack SplashesBack = new(
        Words.Around(("Whoever strikes him takes up to {0}% of that blow, too.", "攻撃してきた敵にも、最大でその{0}%のダメージ。"), splashed[0]))
    {
        Levels = (("up to {0}% thrown back", "最大{0}%を返す"), splashed),
    };

    /// <summary>The water about the raft leaps at attackers.</summary>
    public static IEnumerable<Template> Splashes(UnitDef unit) =>
    [
        Shown(unit, "Splash", "P_SE_Wave", .7f), Leaps(unit, "SplashShown", .55f, 1.6f, 1.3f),
    ];

    /// <summary>A hurdle is knocked over; with the last one the hedge lies open.</summary>
    public static IEnumerable<Template> Hurdles(UnitDef unit) =>
    [
        Shown(unit, "Hurdle", "P_SE_Bounce_Wood_1", .7f), Leaps(unit, "HurdleShown", .8f, .9f, 1.6f),
        Shown(unit, "LastHurdle", "P_SE_Hit_Heavy_2", .8f, skill =>
        {
            skill.Motion(0, "hurt");
            skill.Quake(0, .15f);
        }), Leaps(unit, "LastHurdleShown", 1.1f, 1.2f, 1.8f),
        .. Sprouts(unit),
    ];

    /// <summary>Of a neighbour who stays where he stands: whom he pushed away, he would never reach again.</summary>
    public const string Sprout = "SproutTurn";

    /// <summary>He stamps, and where the nearest foe is the hedge comes up.</summary>
    static IEnumerable<Template> Sprouts(UnitDef unit) => CompanionSkills.Again(unit, Sprout, CompanionSkills.Turn, 1, move =>
    {
        var hedge = move.Brings("Comes", .8f, comes =>
        {
            comes.Keeps(Own(unit, "HurdleShown"), .7f);
            comes.Shows(.1f, "Wave");
            comes.Strikes(.2f, 2 * move.Reach, move.Power, move.StruckHard, move.StruckWeak);
        }, comes => comes.hitEnemy = comes.hitGimmick = true);
        move.Skill.Motion(0, "attack2");
        move.Skill.Quake(CompanionMove.BlowOf(SkillPattern.Shove), .2f);
        move.Skill.Sound(CompanionMove.BlowOf(SkillPattern.Shove), "P_SE_Hit_Heavy_2");
        move.Skill.StartsAtTarget(CompanionMove.BlowOf(SkillPattern.Shove), hedge);
    });

    /// <summary>A charm has taken the blow: it unfolds and flies away.</summary>
    public static IEnumerable<Template> Charms(UnitDef unit) =>
    [
        Shown(unit, "Charm", "P_SE_Page", .9f), Leaps(unit, "CharmShown", .6f, 3.4f, -.8f),
        SkillKit.Skill("Rustle", .4f, skill => skill.Face(0, QorAvatar.LooksType.Joy, .4f)),
    ];

    public static readonly Knack ShadesFriends = new(Words.Around(("When struck, raises own defence and that of friends behind ({0} turn(s)). Few ailments take hold.",
        "攻撃を受けると、自分と後ろの仲間の防御アップ（{0}ターン）。状態異常になりにくい。"), EffectWords.Turns(BuffType.Guard)));

    /// <summary>How often of 100 blows another leaf stood there.</summary>
    public const int FromBehind = 35;

    public static readonly Knack AnswersFromBehind = new(Bubbles.StrikesBack(FromBehind));

    public static readonly Knack HangsScreens = new(("Shield: stops the next blow and throws it back.", "盾：次の攻撃を防いで、はね返す。"))
    {
        Levels = (EffectWords.Shields, Walls.Charms),
    };

    public static readonly Knack AnswersTheStrong = new(("Blows of bosses don't harm her: she strikes back.", "ボスの攻撃ではダメージを受けず、お返しする。"));

    /// <summary>Shapes of green that go where she went.</summary>
    public static void IsFollowed(QorMonkGirlsPlayerBattleController unit, UnitDef who)
    {
        StandsBehind(unit.Shade, who);
        unit.trailShadow = unit.Object.Child("Shapes");
        unit.trailTrans = new Transform[5];
        for (var i = 0; i < unit.trailTrans.Length; i++)
        {
            var shape = unit.trailShadow.Child("Shape" + i);
            SkillScore.Model(shape, who.Name.En, .8f - i * .08f);
            unit.trailTrans[i] = shape.Transform;
        }
        unit.trailSize = 1;
        unit.trailStart = .05f;
        unit.trailStartTap = .05f;
        unit.trailDelay = .08f;
        unit.indexAdjust = 0;
    }

    /// <summary>The higher the skill level, the more of his strength stands behind it.</summary>
    public static void StandsBehind(GuardLine door, UnitDef who)
    {
        door.didaziDefenses = [.. Enumerable.Range(1, 5)
            .Select(level => new GuardLine.DidaziDefense { didaziDefenseSkillName = Own(who, "Door"), guardAtkPowerRate = .2f + .1f * level })];
        (door.guardHitSkillName, door.guardBuffDamageSkillName) = (Own(who, "Shutter"), Own(who, "Knocks"));
        door.didaziIgnoreBuffs = [BuffType.Stun, BuffType.Poison, BuffType.Darkness, BuffType.AttackDown, BuffType.DefenceDown];
    }

    /// <summary>The door falls shut ahead of him, and each friend behind it gets a shutter.</summary>
    public static IEnumerable<Template> Doors(UnitDef unit) =>
    [
        SkillKit.Skill("Door", .9f, skill =>
        {
            skill.Motion(0, "land");
            skill.Keeps(Own(unit, "DoorShown"), .9f).offsetX = SkillKit.Front;
            skill.Sound(.08f, "P_SE_Bounce_Wood_1");
            skill.Quake(.08f, .12f);
        }),
        SkillKit.Effect("DoorShown", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            score.Piece("Thing", unit.Name.En, 1.5f, [new(0, 1.9f, 4.6f, 1), new(.08f, 1.9f, 1.3f, 1, 0, .8f), new(.16f, 1.9f, 1.55f, 1, 0, 1.06f),
                new(.24f, 1.9f, 1.5f), new(.6f, 1.9f, 1.5f), new(.72f, 1.9f, 1.9f, 1.05f), new(.82f, 1.9f, 1.5f, 0)]);
            score.Play(.85f);
            BattleEffects.Add(o.Child("Dust").At(0, .2f, 1.9f), "Dust", BattleEffects.Wool, 12, .5f, .8f, p =>
            {
                p.Shape = EmitShape.Circle;
                p.Radius = .4f;
                p.Arc = 180;
                p.StartDelay = .08f;
                p.StartSpeed = MinMax.Between(3, 8);
                p.Drag = 4;
                p.ColorOverLife = BattleEffects.Fades();
            });
        }),
        Shown(unit, "Shutter", "P_SE_Bounce_Wood_2", .5f),
        SkillKit.Effect("ShutterShown", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            score.Piece("Thing", unit.Name.En, .62f, [new(0, .9f, -.2f, .4f), new(.1f, .9f, 1.1f, 1.15f), new(.18f, .9f, .95f), new(.42f, .9f, .95f),
                new(.5f, .9f, .95f, 0)]);
            score.Play(.55f);
        }),
        SkillKit.Skill("Knocks", .4f, skill =>
        {
            skill.Shows(0, "Spark", Middle, .8f);
            skill.Sound(0, "P_SE_Bounce_Wood_2");
        }),
    ];

    public static string Own(UnitDef unit, string name) => $"{CompanionSkills.Bundle(unit.Job)}:{name}";

    /// <summary>Beside the unit's own skill: the effect of the same name.</summary>
    public static Template Shown(UnitDef unit, string name, string sound, float seconds, Action<SceneObject>? more = null) =>
        SkillKit.Skill(name, seconds, skill =>
        {
            skill.Keeps(Own(unit, name + "Shown"), seconds).offsetX = SkillKit.Front;
            skill.Sound(0, sound);
            more?.Invoke(skill);
        });

    /// <summary>The thing that took the blow leaps up, turns over and is gone; scraps stay for a moment.</summary>
    /// <param name="thing">If it is not that of its skill.</param>
    public static Template Leaps(UnitDef unit, string name, float size, float high, float ahead, string? thing = null) =>
        SkillKit.Effect(name, 0, o =>
        {
            var dye = BattleEffects.Dye.Of(unit.Attribute);
            var score = new SkillScore(o, dye);
            score.Ribbon(score.Piece("Thing", thing ?? unit.Name.En, size, [new(0, ahead * .4f, Middle, .7f),
                new(.06f, ahead * .6f, Middle + .3f, 1.35f, 20),
                new(.14f, ahead * .8f, Middle + high * .6f, 1, 90), new(.32f, ahead * 1.4f, Middle + high, .9f, 260),
                new(.5f, ahead * 2.1f, Middle + high * .5f, .5f, 430),
                new(.54f, ahead * 2.2f, Middle + high * .4f, 0, 460)]), .05f, .4f, .2f);
            score.Play(.6f);
            BattleEffects.Add(o.Child("Where").At(0, Middle, ahead * .5f), "Scraps", BattleEffects.Wool, 9, .5f, .45f, p =>
                BattleEffects.Scatter(p, size, SkillThings.ScrapsOf(thing ?? unit.Name.En)));
        });
}
