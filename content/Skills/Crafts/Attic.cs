/*
 * Builds the skills of fighters that change costume around a dash, flash after three hops, or send
 * tin figures off a music box. A Knack holds the words shown for a skill and, where it acts by
 * itself, its timed Moves and the effects these name in Needs. Undresses and Turns write skill
 * names and timings into battle controllers, while Costumes and Figures build the templates that
 * answer to those names. The two sides meet through strings alone, so a name changed on one side
 * has to change on the other. Figures builds each tin figure with Tin and gives it blows through
 * Strikes.
 */
using Vantoria.Content.Skills.Knacks;
using Vantoria.Content.World;
using Vantoria.Engine.Tweens;
using Vantoria.Game.Battle.Families.CostumeAttic;
using Flight = Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController;

namespace Vantoria.Content.Skills.Crafts;

/// <summary>Skills of the people of the costume attic, with the things of the attic.</summary>
internal static class Attic
{
    /// <summary>Nodes and clips: the costumes of Ruffle, and the figures on the lid of Crank's box.</summary>
    public const string OneOff = "start_attack", TwoOff = "end_attack", Dancer = "Dancer", Drummer = "Drummer", Mouse = "Mouse";

    /// <summary>
    /// Far serves twice, as the reach of the flash in GlowsUp and as the Sight of OneForEachLeap,
    /// so a new number changes both.
    /// </summary>
    const float Middle = CompanionSkills.Middle, Far = 12;

    /// <summary>Each of them strikes once.</summary>
    const int Feet = 2;

    public static readonly Knack IsLetOut =
        new(("Comes only when the “Fitting Gown” calls. Sweets make it larger than anybody else.",
            "「仮縫いのドレス」に呼ばれたときだけ来る。お菓子で、だれよりも大きくなる。"));

    /// <summary>
    /// Three hops lead to a single blow at .78 s (3 × .24 + .06). The effect in Needs runs on its
    /// own clock beside these steps, so its keys at .24 and .48 and its star delay repeat the times
    /// by hand and have to move with them.
    /// </summary>
    public static readonly Knack GlowsUp = new(Whom.Everyone)
    {
        Moves = move =>
        {
            const float hop = .24f, flash = 3 * hop + .06f;
            var skill = move.Skill;
            skill.Motion(0, "jump", WrapMode.Loop);
            for (var i = 0; i < 3; i++)
            {
                // The hops start at 0, .24 and .48 s and rise by .5, .85 and 1.2, each higher than
                // the last.
                var (from, high) = (i * hop, .5f + .35f * i);
                skill.At<QorSkillMovingElement2>(from, up => (up.movingPosition, up.hokanTime) = (new(0, high, 0), hop * .5f));
                // The fall takes back exactly what the rise gave, so no height is left over after
                // three hops. The rise ends .12 s into the hop, and the fall runs from about .125
                // to .226, clear of both the rise and the next hop at .24.
                skill.At<QorSkillMovingElement2>(from + hop * .52f, down => (down.movingPosition, down.hokanTime) = (new(0, -high, 0), hop * .42f));
                skill.Sound(from, "P_SE_Bounce_Brass_" + (i + 1));
                skill.Shows(from + hop, "Puff", .1f);
            }
            skill.Motion(flash, "land");
            // Kept for 1.3 s because the score plays for 1.1; a time below that would cut off its
            // fading end.
            skill.Keeps(move.Own("GlowShown"), 1.3f).offsetX = -1;
            skill.Sound(flash, "P_SE_Star_2");
            skill.Quake(flash, .3f);
            skill.Strikes(flash, Far, 1.6f * move.Power, move.StruckHard, move.StruckWeak).From(Middle);
        },
        Needs = unit =>
        [
            SkillKit.Effect("GlowShown", 0, o =>
            {
                var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
                score.Piece("Lamp", unit.Name.En, 1,
                    [new(0, 0, .4f, .1f), new(.24f, 0, .5f, .35f), new(.48f, 0, .6f, .7f), new(.74f, 0, .9f, 1), new(.8f, 0, 1.1f, 2.2f),
                        new(.9f, 0, 1.1f, 1.9f), new(1.05f, 0, 1.1f, 0)]);
                score.Play(1.1f);
                BattleEffects.Add(o.Child("Stars").At(0, 1, 0), "Stars", BattleEffects.Wool, 16, .6f, .5f, p =>
                {
                    BattleEffects.Scatter(p, 1.8f, SkillThings.ScrapsOf(unit.Name.En));
                    // The same moment as flash in Moves, written out because that const is local
                    // to the other lambda.
                    p.StartDelay = .78f;
                });
            }),
        ],
    };

    public static readonly Knack OneForEachLeap = new(Whom.AroundOne(Feet))
    {
        Sight = Far,
        Moves = move =>
        {
            var skill = move.Skill;
            skill.Keeps(move.Own("WhirlShown"), .6f).offsetX = SkillKit.Front;
            skill.Quake(.08f, .25f);
            skill.Sound(.08f, "P_SE_Hit_Heavy_2");
            // The blows fall at .08 and .22 s, the first together with the quake and the sound.
            // Feet also goes into the words through Whom.AroundOne, so the promised count and the
            // real one stay equal.
            skill.Every<QorSkillSphereHitElement2>(.14f, Feet, .08f, feet =>
            {
                feet.hitRadius = 2 * move.Reach;
                feet.atkPowerRate = .8f * move.Power;
                feet.normalHitSkillAssetName = move.StruckHard;
                feet.weakHitSkillAssetName = move.StruckWeak;
                feet.hitSkillPosition = HitSkillPos.HitPoint;
            });
        },
        Needs = unit =>
        [
            SkillKit.Effect("WhirlShown", 0, o =>
            {
                var score = new SkillScore(o, BattleEffects.Dye.Of(unit.Attribute));
                score.Ribbon(score.Piece("Cape", unit.Name.En, 1.1f,
                    [new(0, -1.4f, .4f, .5f, -40), new(.1f, 0, .2f, 1.2f, 90), new(.25f, .5f, .9f, 1, 250), new(.42f, .9f, 1.9f, .8f, 420),
                        new(.5f, 1, 2.1f, 0, 470)]), .02f, .5f, .2f);
                score.Play(.55f);
            }),
        ],
    };

    /// <summary>Blows of the tin drummer and of the dancer.</summary>
    const int Beats = 3, Turnings = 4;

    /// <summary>
    /// Has no Moves, since the blows come from the figures themselves. {0} takes Beats and {1}
    /// takes Turnings, the same consts that Figures passes to Strikes, so words and blows cannot
    /// drift apart.
    /// </summary>
    public static readonly Knack LetsTinDoIt = new(Words.Around((
        "By chance, a tin drummer strikes all foes around {0} times, or a tin mouse runs through a row of them. With the weapon made for her, a dancer strikes {1} times, and farther away.",
        "ブリキの太鼓たたきがまわりの敵をすべて{0}回攻撃するか、ブリキのねずみが一列の敵を走り抜ける（運しだい）。専用の武器なら、踊り子が{1}回、もっと遠くまで攻撃。"), Beats, Turnings)) { Sight = 4.2f, IsInsteadOfPattern = true };

    public static void Undresses(QorElzaScarletPlayerBattleController unit, UnitDef who)
    {
        unit.backStepSkillName = Wards.Own(who, "StepsBack");
        unit.backStepLength = 1.5f;
        Undresses(unit.elzaSystem, who);
    }

    /// <summary>
    /// Every skill named here is built by Costumes under the same short name, so a unit set up this
    /// way needs those templates as well.
    /// </summary>
    public static void Undresses(QorElzaSystem way, UnitDef who)
    {
        way.transformInTapSkillName = way.transformInNormalSkillName = Wards.Own(who, "TakesOneOff");
        way.attackMoveSkillName = Wards.Own(who, "SetsOff");
        way.attackMove2SkillName = Wards.Own(who, "GoesThrough");
        way.enemyBackstepSkillName = Wards.Own(who, "StepsBack");
        way.attackOffsetX = 2;
        way.attackMoveOffsetY = .2f;
        way.attackMoveDelayTime = .08f;
        way.attackMoveUnifomDistance = 3;
        way.attackMoveUnifomSpeed = 26;
        way.attackMove2Length = 2.2f;
        way.attackMove2Time = .24f;
        way.attackMove2WaitTime = .06f;
        way.attackMove2EaseType = EaseType.easeOutQuad;
        (way.landingRotationTime, way.landingWaitTime, way.enemyBackStepLength) = (.2f, .1f, 2);
        way.Landing.landingSkillName = Wards.Own(who, "ComesHome");
        way.Landing.landingSearchPos = new(0, .8f, -3);
        way.Landing.landingSearchWidth = new(-5, 3);
        way.Landing.landingSearchHeight = 14;
        // The flight home takes .45 s to fit ComesHome, which begins its land motion at .4 and
        // shows its Puff at .45.
        way.Landing.landingMoveTime = .45f;
        way.Landing.landingHeightTime = .45f;
        way.Landing.landingHeight = 2;
        way.Landing.landingMoveEaseType = EaseType.easeOutQuad;
    }

    /// <summary>
    /// The costume becomes OneOff at .12 s of TakesOneOff and TwoOff at .1 s of ComesHome. SetsOff
    /// and GoesThrough leave it alone, so the first change lasts through the whole dash.
    /// </summary>
    public static IEnumerable<Template> Costumes(UnitDef unit) =>
    [
        SkillKit.Skill("TakesOneOff", .6f, skill =>
        {
            skill.Motion(0, "charge");
            skill.Face(0, QorAvatar.LooksType.Joy, .8f);
            skill.Sound(0, "P_SE_Page");
            skill.At<QorSkillAvatarCostumeElement>(.12f, coat => coat.changeCostumeName = OneOff);
            skill.Keeps(Wards.Own(unit, "OffShown"), .6f).offsetX = SkillKit.Front;
        }, skill => skill.intervalTime = .26f),
        Wards.Leaps(unit, "OffShown", .75f, 1.8f, -.7f),
        SkillKit.Skill("SetsOff", .7f, skill =>
        {
            skill.Motion(0, "jump", WrapMode.Loop, .05f);
            skill.Sound(0, "P_SE_Whoosh_2");
            skill.Shows(0, "Puff", .1f);
            skill.At<QorSkillTrailElement>(.02f, wind => (wind.trailEffectPrefab, wind.linkMode, wind.linkTime) =
                (BattleEffects.Wind(unit.Attribute), QorSkillTrailElement.TrailLinkMode.CenterTrace, .6f));
        }, skill => skill.linkMode = LinkMode.RootTrace),
        SkillKit.Skill("GoesThrough", .4f, skill =>
        {
            skill.Motion(0, "attack1", blend: 0);
            skill.Sound(0, "P_SE_Whoosh_3");
        }),
        SkillKit.Skill("ComesHome", .7f, skill =>
        {
            skill.Motion(0, "jump", WrapMode.Loop, .05f);
            skill.Motion(.4f, "land");
            skill.Sound(0, "P_SE_Whoosh_1");
            skill.At<QorSkillAvatarCostumeElement>(.1f, coat => coat.changeCostumeName = TwoOff);
            skill.Shows(.45f, "Puff", .1f);
        }),
        SkillKit.Skill("StepsBack", .5f, skill =>
        {
            skill.Motion(0, "jump");
            skill.Motion(.25f, "land");
            skill.At<QorSkillMovingElement2>(0, back =>
            {
                back.movingPosition = new(0, 0, -1.6f);
                // The step ends just as the land motion begins.
                back.hokanTime = .25f;
                back.enableEscapeCollider = true;
            });
            skill.Shows(0, "Puff", .1f);
        }, skill => skill.intervalTime = .3f),
    ];

    /// <summary>
    /// Gives two winding skills, the quicker first, and an end skill for each of them. The figures
    /// go to the box with the dancer at index 0.
    /// </summary>
    public static void Turns(QorLucyHeartfiliaPlayerBattleController unit, UnitDef who)
    {
        unit.m_AquariusWeaponItemId = who.OwnWeaponId;
        unit.m_SummonStartSkillNames = [Wards.Own(who, "WindsFast"), Wards.Own(who, "Winds")];
        unit.m_SummonEndSkillNames = [Wards.Own(who, "Nods"), Wards.Own(who, "Nods")];
        Holds(unit.Box, who, Dancer, Drummer, Mouse);
    }

    public static void Holds(MusicBox box, UnitDef who, params string[] figures)
    {
        box.keyCostumeNames = figures;
        // ConvertAll keeps length and order, so the name at each index belongs to the key costume
        // at the same index. A figure passed in needs a template from Figures.
        box.m_SummonStarSpiritAssetNames = Array.ConvertAll(figures, figure => Wards.Own(who, figure));
        box.m_SummonStarSpiritOffsetPosition = new(0, .7f, 1.2f);
    }

    public static IEnumerable<Template> Figures(UnitDef unit) =>
    [
        Winds("WindsFast", .25f), Winds("Winds", .45f),
        SkillKit.Skill("Nods", .4f, skill =>
        {
            skill.Motion(0, "idle2");
            skill.Face(0, QorAvatar.LooksType.Joy, .5f);
        }, skill => skill.intervalTime = .2f),
        // She turns among them all.
        .. Tin(unit, Dancer, 1, new(0, 900, 0), dancer =>
        {
            dancer.moveType = Flight.MoveType.StraightZ;
            dancer.moveSpeed = 3.4f;
            // At 3.4 a second this path takes about .88 s: longer than her last blow at .76 s, and
            // inside her 1 s on stage.
            dancer.maxMoveLength = 3;
            dancer.turnsToNext = true;
        },
            (skill, power) =>
            {
                skill.Sound(.05f, "P_SE_Star_1");
                skill.Every<QorSkillParticleElement2>(.22f, Turnings, .1f, ring => ring.particleName = BattleEffects.Bundle + ":Ring");
                Strikes(skill, unit, .22f, Turnings, 3.4f, .62f * power);
            }),
        .. Tin(unit, Drummer, .9f, default, drummer => drummer.moveType = Flight.MoveType.None, (skill, power) =>
        {
            // Repeats the .1 start and .24 step of the Strikes call after the loop, so sound, toll
            // and quake fall on the blows at .1, .34 and .58 s.
            for (var beat = 0; beat < Beats; beat++)
            {
                skill.Sound(.1f + .24f * beat, "P_SE_Bounce_Felt_3");
                skill.Shows(.1f + .24f * beat, "Toll");
                skill.Quake(.1f + .24f * beat, .15f, .15f);
            }
            Strikes(skill, unit, .24f, Beats, 3.8f, .82f * power);
        }),
        .. Tin(unit, Mouse, .8f, default, mouse =>
        {
            mouse.moveType = Flight.MoveType.StraightZ;
            mouse.moveSpeed = 11;
            // 8.5 at speed 11 takes about .77 s, just inside the .8 s that the mouse lasts.
            mouse.maxMoveLength = 8.5f;
            mouse.turnsToNext = true;
        }, (skill, power) =>
        {
            skill.Sound(0, "P_SE_Whoosh_1");
            skill.Every<QorSkillParticleElement2>(.1f, 7, .05f, dust => dust.particleName = BattleEffects.Bundle + ":Puff").From(-.4f);
            // Six blows from .1 to .7 s along the run. The call after it adds two at .1 and .14 s,
            // which makes eight, with two of them together at .1.
            Strikes(skill, unit, .12f, 6, 1.5f, .52f * power);
            // It has passed whoever stands at the box before it could bite again.
            Strikes(skill, unit, .04f, 2, 1.5f, .52f * power);
        }),
    ];

    /// <summary>
    /// The first blow falls at .1 s whatever the caller passes, and the later ones follow at steps
    /// of every. Callers that time sounds to the blows count on that start.
    /// </summary>
    static void Strikes(SceneObject skill, UnitDef unit, float every, int times, float reach, float power) =>
        skill.Every<QorSkillSphereHitElement2>(every, times, .1f, hit =>
        {
            hit.hitRadius = reach;
            hit.atkPowerRate = power;
            hit.normalHitSkillAssetName = CompanionMove.StruckBy(unit, CommonSkills.Struck);
            hit.weakHitSkillAssetName = CompanionMove.StruckBy(unit, CommonSkills.StruckWeak);
            hit.hitSkillPosition = HitSkillPos.HitPoint;
        });

    /// <summary>It comes off the lid, does one thing for so many seconds, and is gone.</summary>
    static Template[] Tin(UnitDef unit, string name, float seconds, Vector3 turns, Action<Flight> goes, Action<SceneObject, float> plays) =>
    [
        Author.Template(name, o =>
        {
            Sent.Show(o, unit, .7f, thing: $"{unit.Name.En} {name}");
            // The drummer and the mouse pass default, the zero vector, and get no rotator. It sits
            // on the Model child, so the dancer's look spins while her body keeps its straight
            // heading.
            if (turns != default)
                o.Child("Model").With<QorBattleObjectRotator>(turn => turn.speed = turns);
            o.With<Flight>(tin =>
            {
                // These are the level skills built at the end of Tin, named name + level. Their
                // power is 1.7 × (.85 + .15 × level) times the unit's weight, so before the weight
                // it is 1.7 at level 1 and 2.72 at level 5.
                tin.extraEnterSkillName = unit.SkillNames(name);
                tin.enterWaitTime = 0;
                tin.maxMoveTime = seconds;
                tin.exitFadeOutTime = -1;
                tin.exitWaitTime = .2f;
                // Runs last, so a figure's own settings win over the shared ones above.
                goes(tin);
            });
        }),
        .. Enumerable.Range(1, 5)
            .Select(level => SkillKit.Skill(name + level, seconds, skill => plays(skill, 1.7f * (.85f + .15f * level) * SkillWeights.Of(unit)),
                skill =>
                {
                    skill.hitEnemy = true;
                    skill.hitGimmick = true;
                    // Ties the skill to the moving figure, so its blows land where the figure is
                    // and not where it set out.
                    skill.linkMode = LinkMode.RootTrace;
                    skill.intervalTime = seconds;
                })),
    ];

    static Template Winds(string name, float seconds) => SkillKit.Skill(name, seconds + .2f, skill =>
    {
        skill.TurnsToTarget();
        skill.Motion(0, "idle2");
        skill.Face(0, QorAvatar.LooksType.Attack, seconds);
        // The cast rounds down: .25 s gives 3 ticks and .45 s gives 5, the last at .16 and .32 s,
        // so the ticking is over before the Puff at the end.
        skill.Every<QorSkillSoundElement2>(.08f, (int)(seconds / .08f), 0, tick => tick.audioName = "P_SE_Bounce_Wood_1");
        skill.Shows(seconds, "Puff", 1.9f, -.5f);
    }, skill => skill.intervalTime = seconds);
}
