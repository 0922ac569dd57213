/*
 * Builds skills, effects and unit settings for several companions, who share little but this
 * setting. For each trade, a setup method such as HasDoors, Serves or Floats fills a controller or
 * body with skill names or models, and a method returning templates, such as Doors, Pans or Steam,
 * makes the skills under those names. The two sides meet by name alone, so a renamed skill must be
 * renamed in both. Constants such as Step, Whistled and MostPillows feed several places at once,
 * which keeps flight and blow, or text and chance, in agreement.
 */
using System.Collections.Concurrent;
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Engine.Tweens;
using Order = Vantoria.Game.Battle.Units.Traits.Attacks.QorSearchTargetTriangle.TargetSelectMode;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills of the guests of the All-Night Inn: they knock, sleep, serve, and hide among the pillows.</summary>
internal static class Lodging
{
    const float Middle = CompanionSkills.Middle;

    /// <summary>Distance within which a target is searched.</summary>
    const float Far = 12;

    /// <summary>Seconds from door to door.</summary>
    const float Step = .22f;

    /// <summary>More would make her invulnerable.</summary>
    const int MostPillows = 3;

    /// <summary>Percent of the foes into which she runs that hear a whistle first.</summary>
    const int Whistled = 30;

    /// <summary>Rings of pillows, by their number.</summary>
    static readonly ConcurrentDictionary<int, Template> rings = [];

    /// <summary>Skills at one door after another.</summary>
    static readonly string[] knocks = ["Turn", "Second", "Third"];

    /// <summary>
    /// Reads knocks while the class is being initialized, and static fields are set in the order in
    /// which they stand, so knocks has to stay above this one.
    /// </summary>
    public static readonly Knack KnocksThrice = new(Words.Around(("Strikes {0} times, at one foe after another, each time harder.", "敵を1体ずつ順に{0}回攻撃。だんだん強くなる。"), knocks.Length))
    {
        // The first door is this move; Doors builds the second and third with the same method and
        // larger factors.
        Moves = Knocks,
        Sight = Far,
    };

    /// <summary>
    /// Holds words alone. The getting up is built by Wakes, and for the knack below by
    /// WakesWithPost, which adds the blow.
    /// </summary>
    public static readonly Knack SleepsOn =
        new(Lives.NeverStaysDown);

    public static readonly Knack WakesSwinging =
        new(Words.Joined([Lives.NeverStaysDown, ("Strikes all foes around as he gets up.", "起き上がるとき、まわりの敵をすべて攻撃。")]));

    public static readonly Knack ServesAnother = new(("With the weapon made for her, strikes again when a foe gets up.",
        "専用の武器なら、敵が起き上がるともう一度攻撃。"));

    public static readonly Knack WhistlesFirst = new(Words.Around(("When she runs into a foe: critical hit on all around ({0}%).", "敵にぶつかると、{0}%の確率で、まわりの敵すべてにクリティカル。"), Whistled));

    public static readonly Knack HidesInFeathers = new(Words.Joined([("Nothing harms her while she strikes.", "攻撃のあいだ、ダメージを受けない。"), EffectWords.StopsNext]))
    {
        // Laid at the moment at which a blow of the unit's pattern falls, one layer per use. The
        // repeat limit stops it at three, and Floats has a ring for each number up to that.
        Adds = (skill, unit) => skill.At<QorSkillLimitRepeatBuffElement>(CompanionMove.BlowOf(unit.Pattern), pillow =>
        {
            pillow.Lays(BuffType.ATField, 1);
            pillow.defaultlimitbufftype = [new() { bufftype = BuffType.ATField, maxrepeat = MostPillows }];
        }),
    };

    /// <summary>On the body of the unit that knocks.</summary>
    public static void HasDoors(SceneObject body, int job) => body.With<QorWilhelmPlayerBodyData>(way =>
    {
        (way.m_EnableEscapeCollider, way.m_HeightFromValueForITweenSystem) = (true, .04f);
        // Select also hands over the position: "Turn" comes with 0, "Second" with 1, "Third" with
        // 2.
        way.m_Attacks = [.. knocks.Select(Door)];

        QorWilhelmPlayerBodyData.Door Door(string skill, int index)
        {
            // The first door alone has skills for a tap; the others get an empty list. All share
            // NobodyIn and GoodNight, which Doors must supply in the bundle of the same job. The
            // flight takes Step, the time by which Knocks sets its blow.
            QorWilhelmPlayerBodyData.Door door = new()
            {
                m_AttackSkillNames = [.. CompanionSkills.Names(job, skill)],
                m_TapSkillNames = index == 0 ? [.. CompanionSkills.Names(job, CompanionSkills.Tapped)] : [],
                m_SukaSkillNames = [$"{CompanionSkills.Bundle(job)}:NobodyIn"],
                m_EndSkillNames = [$"{CompanionSkills.Bundle(job)}:GoodNight"],
                m_Move = new() { m_MoveTime = Step, m_MoveEaseType = EaseType.easeOutQuad, m_Height = .6f },
            };
            // A door stays where it is.
            door.m_SkillTargetSetMode = Dashes.SkillTargetSetMode.TargetIdAndPosition;
            // In flight he finds a door below him.
            var search = door.m_Search.m_SearchTargetTriangle;
            (door.m_Search.m_TargetSelectMode, search.m_SearchDistance, search.m_SearchAngle) = (Order.NearToFar, Far, 170);
            // The owner stops in front of the door.
            door.m_Search.m_Offset = [new(0, -.4f, 1.5f), new(0, -.6f, 2.4f), new(0, -1, 3.6f)];
            return door;
        }
    });

    /// <summary>Percent of his attack against bosses.</summary>
    public const int OnGreatDoors = 130;

    /// <summary>
    /// The list of ranks holds Boss alone, so the higher strength is tied to that rank.
    /// </summary>
    public static void KnocksHarderOnGreatDoors(QorWilhelmPlayerBattleController unit, UnitDef who) =>
        unit.Object.With<QorGiantKillingSystemComponent>(giants =>
            (giants.giantKillingSystem.atkUpPercent, giants.giantKillingSystem.targetRareType) = (OnGreatDoors, [QorBattleHpGUI.RareType.Boss]));

    /// <summary>
    /// The first door isn't among these, since the knack's own move makes it. The factors 1.45 and
    /// 1.7 make the later knocks harder. DoorShown is built once and shown by Knocks at whichever
    /// door.
    /// </summary>
    public static IEnumerable<Template> Doors(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Second", 1.45f, 1, Knocks), .. CompanionSkills.Again(unit, "Third", 1.7f, 1.2f, Knocks),
        SkillKit.Skill("NobodyIn", .6f, skill =>
        {
            skill.Motion(0, "attack1");
            skill.Face(.2f, QorAvatar.LooksType.Hurt, .4f);
            skill.Sound(.2f, "P_SE_Bounce_Wood_2");
        }, skill => skill.intervalTime = .5f),
        SkillKit.Skill("GoodNight", .6f, skill =>
        {
            skill.Motion(0, "win");
            skill.Face(0, QorAvatar.LooksType.Joy, .6f);
        }),
        SkillKit.Effect("DoorShown", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            // Keys run by time: the door springs up to 1.1 in .05 s, settles, stands until .37 and
            // shrinks to nothing at .45, when the score ends.
            score.Piece("Door", unit.Name.En, .95f, [new(0, 1.5f, .4f, .5f), new(.05f, 1.5f, 1, 1.1f), new(.1f, 1.66f, .95f, 1, 5),
                new(.16f, 1.5f, .95f), new(.37f, 1.5f, .95f), new(.45f, 1.5f, -.1f, 0)]);
            score.Play(.45f);
        }),
    ];

    /// <summary>One door: it is there as he comes, and he knocks once.</summary>
    static void Knocks(CompanionMove move)
    {
        // All times below count from the start of the flight. The door appears at .22 - .05 = .17
        // and reaches its greatest size .05 s later, just as he arrives. Sound and knock come at
        // .22, the blow at .24.
        var (skill, knock) = (move.Skill, move.Skill.Get<QorSkill2>()!);
        (knock.linkMode, knock.intervalTime, knock.endTime) = (LinkMode.RootTrace, .42f, .6f);
        skill.Motion(0, "attack1", blend: 0);
        // Sooner it would stand where he comes from.
        var door = skill.Keeps(move.Own("DoorShown"), .45f);
        (door.runTime, door.offsetX) = (Step - .05f, SkillKit.Front);
        skill.Sound(.02f, "P_SE_Whoosh_1");
        skill.Sound(Step, "P_SE_Bounce_Wood_1");
        skill.Shows(Step, "Knock", Middle, 1.2f);
        // Tied to Step, so that a longer flight delays the blow as well; with a fixed time he
        // would strike before he is there.
        skill.Strikes(Step + .02f, 2.2f * move.Reach, .7f * move.Power, move.Struck, move.StruckWeak).From(Middle, 1);
    }

    /// <summary>A yawn, and he stands.</summary>
    public static IEnumerable<Template> Wakes(UnitDef unit) => [Wakes(unit, _ => { }), Wards.Leaps(unit, "WakesShown", .7f, 1.6f, .5f)];

    /// <summary>The post goes round before his eyes are open.</summary>
    public static IEnumerable<Template> WakesWithPost(UnitDef unit) =>
    [
        Wakes(unit, skill =>
        {
            // The common waking skill strikes nobody, so hitting is switched on here.
            skill.Get<QorSkill2>()!.hitEnemy = true;
            skill.Shows(1, "Ring", Middle);
            skill.Sound(1, "P_SE_Whoosh_3");
            // Falls between the keys at .95 and 1.1 of the effect below, while the post swings
            // from one side to the other.
            var post = skill.Strikes(1.05f, 4.2f, 1.75f, CommonSkills.StruckHard);
            post.From(Middle);
            post.GrowsWithOwner();
        }),
        SkillKit.Effect("WakesShown", 0, o =>
        {
            var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
            // Nearly invisible until .8, while he still sleeps. The angle climbs from -90 to 420,
            // almost one and a half turns; written as 60, the last key would make the post spin
            // back.
            score.Ribbon(score.Piece("Post", unit.Name.En, 1, [new(0, 0, 0, 0), new(.8f, 0, .4f, .3f), new(.95f, -1.4f, 1, 1.1f, -90),
                new(1.1f, 1.6f, 1.2f, 1.2f, 120), new(1.25f, -1.2f, 1.3f, 1.1f, 340),
                new(1.4f, 0, 2, 0, 420)]), .9f, 1.35f, .25f);
            score.Play(1.4f);
        }),
    ];

    /// <summary>
    /// What both ways of waking have in common. Each caller must also yield an effect named
    /// WakesShown, which goes with this skill. The additions run last, so they find the skill
    /// already furnished and may change it.
    /// </summary>
    static Template Wakes(UnitDef unit, Action<SceneObject> more) => Wards.Shown(unit, "Wakes", "P_SE_Page", 1.4f, skill =>
    {
        // Eyes stay shut for .9 s, just until the body moves.
        skill.Face(0, QorAvatar.LooksType.Blink, .9f);
        skill.Motion(.9f, "attack2");
        skill.Shows(.9f, "Puff", .1f);
        more(skill);
    });

    /// <summary>
    /// The lists for the left are copied from the others, so those must be set first. Another, Last
    /// and WipesPan have to exist in Pans.
    /// </summary>
    public static void Serves(QorRemPlayerBattleController cook, UnitDef who)
    {
        Lines.Arms(cook.Object, who);
        (cook.extra1SkillNames, cook.extra2SkillNames) = (who.SkillNames("Another"), who.SkillNames("Last"));
        (cook.extra1LeftSkillNames, cook.extra2LeftSkillNames) = (cook.extra1SkillNames, cook.extra2SkillNames);
        cook.attackEndSkill = [.. Enumerable.Repeat(Wards.Own(who, "WipesPan"), 3)];
        // A revival happens within the first blow.
        cook.watchStartTime = 0;
    }

    public static IEnumerable<Template> Pans(UnitDef unit) =>
    [
        .. CompanionSkills.Again(unit, "Another", 1.4f, 1.1f), .. CompanionSkills.Again(unit, "Last", 1.8f, 1.3f),
        SkillKit.Skill("WipesPan", .5f, skill =>
        {
            skill.Face(0, QorAvatar.LooksType.Joy, .5f);
            skill.Shows(0, "Puff", Middle, .5f);
            skill.Sound(0, "P_SE_Bounce_Brass_2");
        }, skill => skill.intervalTime = .3f),
    ];

    /// <summary>
    /// Names the skill and no more; the chance for it is set on the body by Boils, so a unit needs
    /// both.
    /// </summary>
    public static void Whistles(QorRamPlayerBattleController kettle, UnitDef who) =>
        kettle.criticalSys.m_CriticalHitSkillName = Wards.Own(who, "Whistles");

    /// <summary>Critical chance in ten-thousandths, and the steam at the spout, which only her skill shows.</summary>
    public static void Boils(SceneObject body)
    {
        RoleSkills.Rising(body.Child("Spout").At(.2f, 1.9f), new(.95f, .95f, 1), 26, .5f, isAlwaysThere: false);
        body.With<QorBodyParticleControllComponent>();
        // 30 percent times 100 gives 3000 of 10000. The same constant stands in the text of
        // WhistlesFirst, so the two can't drift apart.
        body.With<QorVadiroPlayerBodyData>(heat => heat.idatas = [100 * Whistled]);
    }

    /// <summary>Replaces an ordinary bump.</summary>
    public static IEnumerable<Template> Steam(UnitDef unit) =>
    [
        SkillKit.Skill("Whistles", 1.2f, skill =>
        {
            skill.Sound(0, "P_SE_Threat");
            skill.Motion(0, "bounce", blend: 0);
            skill.Face(0, QorAvatar.LooksType.Attack, 1);
            skill.Shows(0, "Rise", 1.6f);
            // Ring, quake, sound and blow share the time .2, so that they are felt as one; move
            // them together.
            skill.Shows(.2f, "Ring", Middle);
            skill.Quake(.2f, .3f);
            skill.Sound(.2f, "P_SE_Hit_Heavy_2");
            skill.Strikes(.2f, 2.4f, 1.2f * CommonSkills.BumpPower, CommonSkills.StruckHard).From(.7f);
            skill.Motion(.4f, "jump", WrapMode.Loop);
        }, skill =>
        {
            skill.hitEnemy = true;
            skill.hitGimmick = true;
            skill.intervalTime = .8f;
            // The jump that begins at .4 loops and has no end of its own, so the skill has to stop
            // it.
            skill.stopAnimationAtTheEnd = true;
        }),
    ];

    /// <summary>The ring shows as many pillows as can still take a blow.</summary>
    public static void Floats(QorEmiliaPlayerBattleController unit, UnitDef who)
    {
        var pillows = unit.bitSys;
        pillows.modelCenterTransform = unit.Object.Child("Pillows").Transform;
        // The turning node lies below the centre, so the spin leaves the centre itself unturned.
        pillows.modelRotationTransform = pillows.modelCenterTransform.Object.Child("Turns").At(0, .65f).Transform;
        pillows.rotationSpeed = new(0, 70, 0);
        // The list begins with one pillow at index 0 and ends with three. A ring is kept under its
        // number, and a later call with that number gets the template already there.
        pillows.modelPrefabList = [.. Enumerable.Range(1, MostPillows).Select(count => rings.GetOrAdd(count, _ => Ring(who, count)))];
    }

    /// <summary>About her waist: above is her name, and upright it would turn through the ground.</summary>
    static Template Ring(UnitDef who, int count) => Author.Template($"Pillows {count}", o =>
    {
        // Spreads them evenly: three stand at 0, 120 and 240 degrees, two at 0 and 180. The holder
        // is turned first and the model set 1.2 out from it, which puts each one on the circle.
        for (var i = 0; i < count; i++)
            SkillScore.Model(o.Child("Pillow" + i).Turned(0, 360f / count * i, 0).Child("Edge").At(1.2f, 0), who.Name.En, .34f);
    });
}
