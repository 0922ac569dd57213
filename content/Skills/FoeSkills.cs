using Vantoria.Content.Art.Creatures;
using Vantoria.Content.Packing;
using Vantoria.Content.World;

namespace Vantoria.Content.Skills;

/// <summary>How the Hush strikes back: each kind has habits of its own, which follow each other from turn to turn.</summary>
internal static partial class FoeSkills
{
    /// <summary>Time at which the strike of their clip hits, at the usual pace.</summary>
    public const float Touch = .54f;

    /// <summary>So long a last blow is looked at before the next ones begin.</summary>
    const float Seen = .12f;

    /// <summary>Seconds in which an enemy throws itself forward.</summary>
    const float Rush = .15f;

    /// <summary>Longest time between the start of the strike's effects and its hit.</summary>
    const float Swing = .15f;

    /// <summary>In order; units come back to the first after the last.</summary>
    static readonly Dictionary<string, Action<SceneObject>[]> habits = new()
    {
        ["P_Mothling"] = [Dust(3, 7, .5f)],
        ["P_Mossling"] = [Bite(2.6f, 1.1f), Spit("Leaf", 1, 9)],
        ["P_Buttoncap"] = [Spit("Blob", 1, 14), Ram(2.4f, 1.2f)],
        ["P_OldThickcap"] = [Spit("Blob", 1, 14), Ram(2.4f, 1.2f)],
        ["P_Pocketful"] = [Bite(2.6f, 1.1f), Ram(2.4f, 1.2f)],
        ["P_Scribble"] = [Ram(2.4f, 1.1f), Dust(3, 7, .4f)],
        ["P_Knotling"] = [Hook(9), Bite(2.6f, 1)],
        ["P_Wickmoth"] = [Dust(2, 8, .6f), Spit("Ember", 2, 10)],
        ["P_LampMoth"] = [Spit("Ember", 2, 10), Dust(2, 8, .6f)],
        ["P_Pithling"] = [Bite(2.4f, 1.3f), Ram(3, 1.1f)],
        ["P_Lidling"] = [Mend(5), Spit("Blob", 1, 12)],
        ["P_Reedling"] = [Spit("Drop", 2, 12), Bite(3, .9f)],
        ["P_Siltback"] = [Split(5), Stamp(5, .9f)],
        ["P_Emberling"] = [Spit("Ember", 3, 14), Ram(2.6f, 1.2f)],
        ["P_Claybell"] = [Toll(7, .8f), Split(4)],
        ["P_Sootwing"] = [Bristles(Spit("Ember", 2, 16)), Dust(2, 9, .5f)],
        ["P_Sockling"] = [Bite(2.8f, 1.1f), Ram(2.6f, 1.1f)],
        ["P_Soapling"] = [Spit("Drop", 2, 10), Ram(3, 1)],
        ["P_Sidler"] = [Charge(5.5f, 1.2f), Dust(2, 8, .6f)],
        ["P_Stairling"] = [Stamp(4, .9f), Bite(3, 1.1f)],
        ["P_Nutling"] = [Ram(3, 1.2f), Split(4)],
        ["P_Rootling"] = [Ram(3, 1.2f), Split(4)],
        ["P_BrickHeap"] = [Stamp(4.5f, 1), Split(5)],
        ["P_Butterball"] = [Spit("Blob", 2, 12), Ram(3, 1.1f)],
        ["P_LayerCake"] = [Spit("Blob", 3, 14), Mend(5)],
        ["P_Drumskin"] = [Toll(7, .7f), Stamp(5, .8f)],
        ["P_SkittleKing"] = [Ram(3.4f, 1.1f), Stamp(4.5f, .9f)],
        ["P_BigTop"] = [Toll(9, .6f), SpitAtEach("Blob", 3, 16)],
        ["P_ClimbingFrog"] = [Hook(9), Ram(3, 1.1f)],
        ["P_NaptimeCat"] = [Toll(6, .5f), Bite(3.2f, 1.2f)],
        ["P_LastStitch"] = [Hook(11), Spit("Drop", 3, 14)],
        ["P_ChessPebble"] = [Ram(3.4f, 1.3f), Stamp(5, .9f)],
        ["P_Muff"] = [Mend(6), Dust(3, 8, .5f)],
        ["P_Combling"] = [Spit("Blob", 2, 12), Ram(2.8f, 1.1f)],
        ["P_Waxguard"] = [Stamp(4, .9f), Bite(3, 1.1f)],
        ["P_Humbug"] = [Ram(3.4f, 1.1f), Spit("Blob", 2, 12)],
        ["P_StickyHumbug"] = [Hook(9), Ram(3, 1.1f)],
        ["P_WrappedHumbug"] = [Dust(3, 8, .5f), Ram(3.4f, 1.1f)],
        ["P_Sourling"] = [Spit("Drop", 2, 12), Ram(3, 1.1f)],
        ["P_OldRind"] = [Hook(11), Ram(3, 1.1f), Bite(2.4f, 1.3f)],
        ["P_RingOfNotes"] = [Spit("Leaf", 4, 14), Bite(3, 1.1f)],
        ["P_MillWork"] = [Split(7), Stamp(7, .9f), SpitAtEach("Blob", 4, 20)],
        ["P_OldMuffler"] = [Stamp(6, .8f), SpitAtEach("Blob", 3, 20), Bite(4.5f, 1.2f)],
        ["P_Snuffer"] = [ByTheLantern(SpitAtEach("Ember", 4, 20)), Toll(8, .8f, BossSkills.Snuffed)],
        ["P_LockKeepersCoat"] = [PutsOn(BuffType.PermanentDefenceUp, SpitAtEach("Drop", 5, 20)), Stamp(7, .9f), Bite(5, 1.2f)],
        ["P_TheGreatHush"] = [PutsOn(BuffType.PermanentAttackUp, Toll(12, .8f)), SpitAtEach("Blob", 6, 24), Rage(Stamp(9, 1)), BreathesIn],
        ["P_PoleSnail"] = [VisitorSkills.Lean, Bite(3, 1)],
        ["P_TeaLeaf"] = [Spit("Leaf", 2, 14), Dust(2, 8, .5f)],
        ["P_Haggler"] = [Hook(9), Ram(3, 1.1f)],
        ["P_Potling"] = [Spit("Leaf", 3, 12), Ram(3, 1.1f)],
        ["P_Buzz"] = [Ram(5, 1.1f), Spit("Drop", 2, 14)],
        ["P_EndlessScarf"] = [Hook(14), Toll(7, .9f, BossSkills.Snuffed), SpitAtEach("Blob", 4, 20)],
        ["P_RunawayBoat"] = [Stamp(8, .9f), SpitAtEach("Blob", 5, 22), Toll(9, .7f)],
        ["P_Quilt"] = [Ram(3, 1), Dust(2, 8, .6f)],
        ["P_QuiltedSidler"] = [Ram(5, 1.2f), Hook(9)],
        ["P_QuiltedTower"] = [Stamp(7, .9f), SpitAtEach("Blob", 4, 20), ShakesOut],
        ["P_QueensEcho"] = [Toll(9, .8f), ComesBack, SpitAtEach("Blob", 5, 22), Hook(13)],
        ["P_WetBlanket"] = OneForEachLevel(level => Behind(Spit("Covers", 1 + level, 12))),
        ["P_StraySheet"] = [Dust(3, 9, .6f), Hook(9)],
        ["P_BroodingHush"] = [Struts, Struts],
        ["P_GreatLull"] = [Stamp(7, .9f), SpitAtEach("Blob", 4, 20), Toll(9, .7f)],
        ["P_Undelivered"] = [Ram(3.4f, 1.1f), Spit("Blob", 2, 14)],
        ["P_Static"] = [Ram(3, 1), Bite(2.8f, 1), TrickSkills.Charges, TrickSkills.LetsGo],
        ["P_DoorDraught"] = [Ram(5, 1.1f), Dust(3, 9, .5f)],
        ["P_CoatWithTooManySleeves"] = [TrickSkills.ThrowsButtons, Hook(9)],
        ["P_StoveDoor"] = OneForEachLevel(level => Behind(Spit("Ember", 1 + level, 12))),
        ["P_IceFisher"] = [Casts, Casts],
        ["P_ColdButterball"] = [Ram(3, 1.1f), Spit("Drop", 3, 12)],
        ["P_Trunk"] = [Bite(4, 1.2f), Spit("Blob", 3, 14)],
        ["P_SlipperySidler"] = [TrickSkills.LosesItsSoap, Charge(5, 1.1f)],
        ["P_PaintedBrickHeap"] = [Split(5), Spit("Blob", 3, 12)],
        ["P_PatchBag"] = [Ram(3.2f, 1.2f), Hook(9)],
        ["P_FrostLamp"] = [TrickSkills.RollsSnow, Dust(3, 9, .5f)],
        ["P_SundayJar"] = [Spit("Ember", 2, 12), Ram(3.2f, 1.1f)],
        ["P_Coalmouse"] = [Split(4), Ram(3.4f, 1.1f)],
        ["P_QuickwittedSockling"] = [Bite(2.8f, 1.1f), Ram(3, 1.1f), Spit("Blob", 3, 12)],
        ["P_TinWaistcoat"] = [Stamp(4.5f, 1), Ram(3.4f, 1.2f)],
        ["P_FlatIron"] = [Stamp(4, 1), Ram(3.2f, 1.1f)],
        // The last act of those that run off is only the sign for it.
        ["P_Pennymoth"] = [Dust(3, 7, .5f), Hangs],
        ["P_Goldpip"] = [Ram(3, 1.1f), Hangs],
        ["P_TinMinnow"] = [Spit("Drop", 2, 12), Hangs],
        ["P_GlazeMouse"] = [Ram(3.4f, 1.1f), Hangs],
        ["P_OldBollard"] = [Hook(11), Stamp(4.6f, .9f)],
        ["P_Strawjack"] = [Spit("Leaf", 4, 14), Bite(3.4f, 1.1f)],
        ["P_OldPump"] = [SpitAtEach("Drop", 4, 18), Rage(Stamp(4.6f, .9f))],
        ["P_BellowsJack"] = [SpitAtEach("Ember", 4, 18), Ram(3.4f, 1.1f)],
        ["P_SeaChest"] = [Bite(2.6f, 1.1f)],
        ["P_CiderCrate"] = [Bite(2.6f, 1.1f)],
        ["P_PadlockClam"] = [Bite(2.8f, 1.1f)],
        ["P_KilnSafe"] = [Bite(2.8f, 1.1f)],
        ["P_PracticeBag"] = [Hangs],
        ["P_LostEcho"] = [TrickSkills.Listens(Toll(9, .7f)), SpitAtEach("Drop", 3, 20)],
    };

    /// <summary>With those of the planets.</summary>
    static readonly Dictionary<string, Action<SceneObject>[]> everywhere = new([.. habits, .. Latecomers, .. Below, .. Yarn, .. Quarry, .. Burrow, .. Tides]);

    public static IEnumerable<PackStep> Steps => everywhere.Select(kind => CommonSkills.Step(Bundle(kind.Key), () =>
        [.. kind.Value.Select((habit, i) => SkillKit.Skill("Turn" + (i + 1), 1.5f, skill =>
        {
            var isBoss = Enemies.All.Any(enemy => enemy.Model == kind.Key && enemy.Boss);
            skill.Motion(0, "attack");
            // In front of a boss's body, which would hide it.
            skill.Shows(0, isBoss ? "Menace" : "Threat", isBoss ? 1.8f : .7f).offsetX = isBoss ? 3 : 0;
            skill.Sound(0, "P_SE_Threat");
            habit(skill);
            Ailing.AddTo(skill, kind.Key, i + 1);
            Delay(skill, LateBy(kind.Key));
            // A sign that comes while somebody else's ball still flies would be taken for that one's.
            skill.GivesWay(Seen, overlaps: true, isAwaited: true);
        }, skill => (skill.hitEnemy, skill.intervalTime) = (true, 1 + LateBy(kind.Key))))],
        inputs => inputs.AddFiles("Art/Creatures", "*.cs")));

    /// <summary>Seconds by which heavy ones come down later than others.</summary>
    static float LateBy(string model) => Touch * (Hush.Of(model).Manner.Pace - 1);

    /// <summary>Damage comes only when the blow is seen to land.</summary>
    static void Delay(SceneObject skill, float time)
    {
        skill.Get<QorSkill2>()!.endTime += time;
        foreach (var element in skill.GetAllBelow<QorSkillBaseElement2>())
        {
            if (element.runTime >= Touch - Swing)
                element.runTime += time;
        }
    }

    /// <summary>Thrown objects, for the shared bundle.</summary>
    public static IEnumerable<Template> Things =>
    [
        .. ((string[])["Leaf", "Blob", "Ember", "Drop"]).Select(thing => Falling(thing, thing)),
        Falling("Covers", "Drop", CommonSkills.Foes + ":Covered"), Covered(), .. BossSkills.All, .. Ailing.Skills, Loop(), Hooked(), Mended(), Split(), Raging(),
        Opening("DrumRoll", "Toll", "P_SE_Boss"), Opening("FirstPuff", "Puff", "P_SE_Whoosh_2"), Freezes(), Frosted(),
        .. TrickSkills.All, .. TrickSkills.Sticky, .. TrickSkills.Buttons, .. TrickSkills.Cousins, .. TrickSkills.Woolen, .. TrickSkills.Weighed, .. TrickSkills.Lamplit,
        .. TrickSkills.Salty,
    ];

    /// <summary>Skills of an enemy. One with a stolen voice uses the companion's. Empty for enemies with a class of their own.</summary>
    public static IEnumerable<string> Names(string model) => Array.Find(Enemies.All, enemy => enemy.Model == model)?.Voice is { } voice
        ? Units.Named(voice).SkillNames("Turn") : everywhere.GetValueOrDefault(model, []).Select((_, i) => $"{Bundle(model)}:Turn{i + 1}");

    static string Bundle(string model) => "P_Skill_" + model[2..];

    /// <summary>The same thing, whose blow leaves something behind.</summary>
    public static IEnumerable<Template> Carrying(string thing, Ailment ailment)
    {
        var name = ailment.Name;
        return thing switch
        {
            "Split" => [Split(name)],
            "Loop" => [Loop(name), Hooked(name, ailment.Leaves)],
            _ => [Falling(thing + name, thing, $"{CommonSkills.Foes}:{name}")],
        };
    }

    static Template Falling(string name, string thing, string struck = CommonSkills.Struck) => SkillKit.Skill(name, .9f, skill =>
    {
        skill.Shows(0, "Thrown" + thing);
        skill.Strikes(BattleEffects.ThrowTime, 1.1f, 1, struck);
    }, skill => skill.hitEnemy = true);

    /// <summary>A unit that falls below something wet and heavy does not revive by itself. The effect must be there before the revival.</summary>
    static Template Covered() => CommonSkills.Blow("Covered", "P_SE_Hit_Light_1", .075f, .25f, blow =>
    {
        blow.At<QorSkillBuffElement2>(0, wet => (wet.buffType, wet.noCritical) = (BuffType.DownLock, true));
        blow.At<QorSkillDamageElement2>(.02f);
    });

    /// <summary>A part of the crack in the ground.</summary>
    static Template Split(string leaves = "") => SkillKit.Skill("Split" + leaves, .7f, skill =>
    {
        skill.Shows(0, "Puff", .3f);
        var struck = leaves == "" ? CommonSkills.Scratched : $"{CommonSkills.Foes}:{leaves}";
        skill.Strikes(0, .9f, .15f, struck, struck).From(.5f);
    }, skill => skill.hitEnemy = true);

    static Template Raging() => SkillKit.Skill("Raging", 1.5f, SpitAtEach("Ember", 4, 24), skill => skill.hitEnemy = true);

    /// <summary>
    /// For whoever strikes before the first kick. The party still waits in line then, where other blows don't reach; and until it has come into view, nothing
    /// touches it at all.
    /// </summary>
    static Template Opening(string name, string seen, string heard) => SkillKit.Skill(name, 2.4f, skill =>
    {
        const float inView = 1.8f;
        skill.Motion(0, "attack");
        skill.Shows(Touch, seen, .6f);
        skill.Sound(Touch, heard);
        skill.Motion(inView - Touch, "attack");
        skill.Shows(inView, seen, 1.6f);
        skill.Sound(inView, heard);
        skill.Strikes(inView + .1f, SkillKit.WholeField, .5f, CommonSkills.Struck).reachesWaiting = true;
    }, skill => skill.hitEnemy = true);

    /// <summary>The loop that falls over units.</summary>
    static Template Loop(string leaves = "") => SkillKit.Skill("Loop" + leaves, .6f, skill =>
    {
        skill.Shows(0, "ThrownCord");
        skill.Strikes(.05f, .8f, 1, $"{CommonSkills.Foes}:Hooked{leaves}", $"{CommonSkills.Foes}:Hooked{leaves}");
    }, skill => skill.hitEnemy = true);

    /// <summary>Drawn out of the line, towards the one with the rope.</summary>
    static Template Hooked(string name = "", Action<SceneObject>? leaves = null) => SkillKit.Skill("Hooked" + name, 1, skill =>
    {
        skill.At<QorSkillDamageElement2>(0);
        leaves?.Invoke(skill);
        skill.Sound(0, "P_SE_Hit_Light_2");
        skill.Carries(.08f, -1.6f, .4f);
    });

    static Template Mended() => SkillKit.Skill("Mended", 1, skill =>
    {
        skill.At<QorSkillRecoveryElement2>(0, heal => heal.recoveryRitu = .15f);
        skill.Shows(0, "Heal");
        skill.Sound(0, "P_SE_Heal");
    });

    /// <summary>Throws a loop over the nearest unit.</summary>
    static Action<SceneObject> Hook(float reach) => skill =>
    {
        skill.Sound(Touch - .1f, "P_SE_Whoosh_2");
        skill.At<QorSkillAreaTargetElement2>(Touch, loop => (loop.areaLength, loop.targetSelectMode, loop.generateSkillAssetNames) =
            (reach, QorSkillAreaTargetElement2.TargetSelectMode.NearToFar, [CommonSkills.Foes + ":Loop"]));
    };

    /// <summary>The ground bursts open ahead of it, up to the next wall. Units in the air are safe.</summary>
    static Action<SceneObject> Split(int length) => skill =>
    {
        skill.Quake(Touch, .25f, .7f);
        skill.Sound(Touch, "P_SE_Hit_Heavy_3");
        skill.Every<QorSkillGroundFitSpawnElement2>(.06f, length, Touch, crack =>
            (crack.spawnAssetNames, crack.spawnWidth, crack.checkCharacter) = ([CommonSkills.Foes + ":Split"], 1.3f, false)).From(.3f, .8f);
    };

    /// <summary>Also throws objects when it has few hit points left.</summary>
    static Action<SceneObject> Rage(Action<SceneObject> habit) => skill =>
    {
        habit(skill);
        skill.At<QorSkillHpPercentSpawnElement>(Touch, rage => rage.SpawnSkillList =
            [new() { limitHPRate = 1 }, new() { limitHPRate = .4f, m_GenerateSkillName = CommonSkills.Foes + ":Raging" }]);
    };

    /// <summary>Harmless, but it makes the fight harder while it lives.</summary>
    static Action<SceneObject> Mend(float reach) => skill =>
    {
        var own = skill.Get<QorSkill2>()!;
        (own.hitEnemy, own.hitFriend) = (false, true);
        skill.Shows(Touch, "Rise", .7f);
        skill.At<QorSkillSphereHitElement2>(Touch, heal =>
        {
            heal.hitRadius = reach;
            heal.normalHitSkillAssetName = CommonSkills.Foes + ":Mended";
            heal.weakHitSkillAssetName = CommonSkills.Foes + ":Mended";
            heal.hitSkillPosition = HitSkillPos.HitCharacterCenter;
        }).From(.8f);
    };

    /// <summary>Her chicks do the rest.</summary>
    static void Struts(SceneObject skill)
    {
        skill.Shows(Touch, "Puff", .3f);
        skill.Sound(Touch - .1f, "P_SE_Whoosh_1");
    }

    /// <summary>For enemies whose attack depends on the stage's level.</summary>
    static Action<SceneObject>[] OneForEachLevel(Func<int, Action<SceneObject>> habit) => [.. Enumerable.Range(1, 5).Select(habit)];

    /// <summary>Shields itself before each action, against two hits.</summary>
    static Action<SceneObject> Behind(Action<SceneObject> habit) => skill =>
    {
        habit(skill);
        skill.Every<QorSkillLimitRepeatBuffElement>(.05f, 2, Touch, ward =>
        {
            ward.Lays(BuffType.ATField, 1);
            ward.defaultlimitbufftype = [new() { bufftype = BuffType.ATField, maxrepeat = 2 }];
        });
        skill.Shows(Touch, "Puff", 1.6f);
        skill.Sound(Touch, "P_SE_Whoosh_1");
    };

    /// <summary>Gives itself a lasting effect. Items on its field can remove it.</summary>
    static Action<SceneObject> PutsOn(BuffType lasting, Action<SceneObject> habit) => skill =>
    {
        habit(skill);
        skill.At<QorSkillBuffElement2>(.1f, worn => worn.Lays(lasting, 1.2f));
        skill.Shows(.1f, "Rise", 1.8f).offsetX = 3;
    };

    /// <summary>Its feathers stand up as well. While they do, a blow from near by shakes soot out of them.</summary>
    static Action<SceneObject> Bristles(Action<SceneObject> habit) => skill =>
    {
        habit(skill);
        skill.At<QorSkillBuffElement2>(Touch, feathers => feathers.Lays(BuffType.Revenge, 1));
        skill.Shows(Touch, "Dust", 1.6f);
    };

    /// <summary>Whoever is beside it may be gone with its breath; those further away only feel it.</summary>
    static void BreathesIn(SceneObject skill)
    {
        skill.Shows(Touch, "Toll", 1.4f);
        skill.Shows(Touch, "Wave", .4f);
        skill.Quake(Touch, .3f);
        skill.Sound(Touch, "P_SE_Boss");
        skill.Strikes(Touch + .2f, 4.5f, .7f, CommonSkills.Struck).From(.9f);
    }

    /// <summary>Only swings.</summary>
    static void Hangs(SceneObject skill) => skill.Sound(Touch, "P_SE_Bounce_Felt_1");

    /// <summary>Only plays the animation; its lines do the attack.</summary>
    static void Casts(SceneObject skill)
    {
        skill.Sound(Touch - .1f, "P_SE_Whoosh_2");
        skill.Shows(Touch, "Puff", .6f, 1);
    }

    /// <summary>Ice grows on all enemies that came with it, and bears a share of the first blows.</summary>
    static Template Freezes() => SkillKit.Skill("Freezes", 1.2f, skill =>
    {
        skill.Shows(.1f, "Wave", .2f);
        skill.Sound(.1f, "P_SE_Star_1");
        skill.At<QorSkillSphereHitElement2>(.2f, cold =>
        {
            cold.hitRadius = 30;
            cold.normalHitSkillAssetName = CommonSkills.Foes + ":Frosted";
            cold.weakHitSkillAssetName = CommonSkills.Foes + ":Frosted";
            cold.hitSkillPosition = HitSkillPos.HitCharacterCenter;
        });
    }, skill => skill.hitFriend = true);

    static Template Frosted() => SkillKit.Skill("Frosted", .8f, skill =>
    {
        skill.At<QorSkillBuffElement2>(0, ice => ice.Lays(BuffType.ReduceDamage, .75f));
        skill.Shows(0, "Rise", .2f);
    });

    static Action<SceneObject> Bite(float reach, float power) => skill =>
    {
        skill.Sound(Touch - .1f, "P_SE_Whoosh_3");
        skill.Shows(Touch, "Puff", .7f, reach / 2);
        skill.Strikes(Touch, reach / 2 + .8f, power, CommonSkills.Struck).From(.7f, reach / 2);
    };

    /// <summary>Throws itself forward and hops back.</summary>
    static Action<SceneObject> Ram(float way, float power) => skill =>
    {
        skill.At<QorSkillPositionGoAndReturnMovingElement2>(Touch - .12f, run =>
        {
            (run.movingPosition, run.coinAndItemHitCheck) = (new(0, 0, way), false);
            (run.movingInTime, run.stopTime, run.movingOutTime, run.keepTime) = (Rush, .35f, .3f, 1);
        });
        RunsOver(skill, way, power);
    };

    /// <summary>Throws itself forward and stays there: for those who find their way back by themselves.</summary>
    static Action<SceneObject> Charge(float way, float power) => skill =>
    {
        skill.At<QorSkillMovingElement2>(Touch - .12f, run => (run.movingPosition, run.hokanTime, run.isDisableCollider) = (new(0, 0, way), Rush, true));
        RunsOver(skill, way, power);
    };

    /// <summary>Strikes whoever stands on its way, and not only at its end.</summary>
    static void RunsOver(SceneObject skill, float way, float power)
    {
        skill.Shows(Touch, "Puff", .4f);
        skill.At<QorSkillMovingHitElement2>(Touch - .12f, body =>
        {
            (body.hitRadius, body.atkPowerRate, body.keepTime, body.itemHit) = (1, power, Rush + .1f, false);
            (body.normalHitSkillAssetName, body.weakHitSkillAssetName) = (CommonSkills.StruckHard, CommonSkills.StruckWeak);
            body.hitSkillPosition = HitSkillPos.HitPoint;
        }).From(.7f).Object.With<ClipPlayer>(player => player.Clips = [player.Default = new()
        {
            Name = "Rush",
            Length = Rush,
            Wrap = WrapMode.ClampForever,
            Tracks = [new() { Target = "position", Curves = [Curve.Constant(0), Curve.Constant(.7f), Curve.Line(0, 0, Rush, way)] }],
        }]);
    }

    /// <summary>Things come down on units nearby.</summary>
    static Action<SceneObject> Spit(string thing, int count, float reach) => Spit(thing, count, reach, oneEach: false);

    /// <summary>The great ones strike so hard that several would fell a healthy companion: nobody gets more than one.</summary>
    static Action<SceneObject> SpitAtEach(string thing, int count, float reach) => Spit(thing, count, reach, oneEach: true);

    static Action<SceneObject> Spit(string thing, int count, float reach, bool oneEach) => skill =>
    {
        skill.Sound(Touch - .1f, "P_SE_Whoosh_2");
        skill.Every<QorSkillAreaTargetElement2>(.12f, count, Touch, throws =>
        {
            (throws.areaLength, throws.limmitOfTargetHitCounts) = (reach, oneEach);
            throws.targetSelectMode = QorSkillAreaTargetElement2.TargetSelectMode.Random2;
            throws.generateSkillAssetNames = [$"{CommonSkills.Foes}:{thing}"];
        });
    };

    /// <summary>It lights up as a warning, and goes out with the last spark.</summary>
    static Action<SceneObject> ByTheLantern(Action<SceneObject> habit) => skill =>
    {
        habit(skill);
        skill.At<QorSkillChangePartsElement2>(.05f, light => light.changePartsNo = 1);
        skill.At<QorSkillChangePartsElement2>(Touch + .6f, dark =>
        {
            dark.changePartsNo = 1;
            dark.changeMode = QorSkillChangePartsElement2.ChangeMode.Off;
        });
    };

    static Action<SceneObject> Dust(int times, float reach, float power) => skill =>
    {
        skill.Shows(Touch, "Dust", .8f, 1);
        skill.Every<QorSkillSphereHitElement2>(.15f, times, Touch, dust =>
        {
            dust.hitRadius = reach / 2;
            dust.atkPowerRate = power;
            dust.normalHitSkillAssetName = CommonSkills.Struck;
            dust.weakHitSkillAssetName = CommonSkills.StruckWeak;
            dust.hitSkillPosition = HitSkillPos.HitPoint;
        }).From(.7f, reach / 3);
    };

    static Action<SceneObject> Stamp(float reach, float power) => skill =>
    {
        skill.Quake(Touch, .35f);
        skill.Shows(Touch, "Wave", .2f);
        skill.Shows(Touch, "Puff", .1f);
        skill.Sound(Touch, "P_SE_Hit_Heavy_3");
        skill.Strikes(Touch, reach, power, CommonSkills.StruckHard).From(.3f);
    };

    /// <summary>Dust over all units, and new quilts.</summary>
    static void ShakesOut(SceneObject skill)
    {
        Dust(3, 12, .4f)(skill);
        skill.Shows(Touch, "Confetti", 2.4f);
        skill.Sound(Touch, "P_SE_Bounce_Felt_3");
    }

    static Action<SceneObject> Toll(float reach, float power, string struck = CommonSkills.Struck) => skill =>
    {
        skill.Shows(Touch, "Toll", .9f);
        skill.Sound(Touch, "P_SE_Boss");
        skill.Strikes(Touch + .2f, reach, power, struck).From(.9f);
    };

    /// <summary>The hum that she tolled with her last blow returns from the wall and runs over everybody on its way to her.</summary>
    static void ComesBack(SceneObject skill)
    {
        const float wall = 12, step = 3.4f;
        skill.Sound(Touch - .2f, "P_SE_Star_1");
        for (var ring = 0; ring < 4; ring++)
        {
            var (time, z) = (Touch + .16f * ring, wall - step * ring);
            skill.Shows(time, "Toll", .9f, z);
            skill.Strikes(time + .1f, step / 2, .8f, CommonSkills.Struck).From(.9f, z);
        }
    }
}
