using Vantoria.Content.Art.Toys;
using Vantoria.Content.Skills;
using Vantoria.Content.World;
using Vantoria.Content.World.Tables;
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Families.LostProperty;
using Vantoria.Game.Battle.Families.WeatherHouse;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Content.Art.Gimmicks;

/// <summary>Gimmicks as units of a stage: their classes, colliders and attacks.</summary>
internal static partial class StageGimmicks
{
    /// <summary>Deeper than any unit.</summary>
    const float Depth = 6;

    /// <summary>Of HP and attack from one rank of the stage to the next, up to the fifth, as for the enemies.</summary>
    const float PerLevel = 1.22f;

    /// <summary>
    /// What the sparks of all lanterns do to each foe, in kicks of a party that suits the stage: the three that it takes to light them pay off.
    /// </summary>
    const float LitKicks = 1.6f;

    /// <summary>A boss stands there alone, and is worth the three as well.</summary>
    const float LitBossKicks = 4.2f;

    /// <summary>The same for what is knocked down on the foes below: it is worth more than the kick that it takes.</summary>
    const float FallKicks = 1.3f;

    /// <summary>For what hangs on two ropes: it pays for both kicks also where a single foe stands below.</summary>
    const float TwiceTiedKicks = 2.2f;

    /// <summary>Height of what carries on a lock gate that is down.</summary>
    internal const float Sill = .75f;

    const string Colleague = "Colleague";

    /// <summary>The unit that fetches members seen by a watchman: another watchman, with a basket.</summary>
    public static Template Watchman => Author.Template(Colleague, o =>
    {
        const string look = "Night Watchman";
        o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        o.With<QorSkillManager2>();
        // He looks where he goes, and his painted side to the player.
        GimmickParts.Add(o, look, "takes you home", 0).Turned(0, 180, 0);
        o.With<QorAutoZenigata>(npc =>
        {
            npc.m_MoveTimeSeconds = 1.2f;
            npc.m_RotateTimeSeconds = .3f;
            npc.m_WaitForSeconds = .2f;
            npc.m_RunInSkillName = GimmickSkills.Of("RunsIn");
            npc.m_RunOutSkillName = GimmickSkills.Of("RunsOut");
        });
    });

    /// <summary>Null without a watchman.</summary>
    public static string? WatchmanOf(StageDef stage) =>
        Enumerable.Range(1, stage.Waves.Length)
            .Any(wave => GimmickPlaces.Of(stage.Layout, wave).Concat(GimmickPlaces.Of(stage.Layout, wave, later: true)).Any(spot => spot.Gimmick is "Night Watchman" or "Lamp Beam"))
            ? GimmickSkills.Of(Colleague) : null;

    /// <summary>Turns a painted object into a unit.</summary>
    /// <param name="Kind">Adds its class.</param>
    /// <param name="Body">Its collider: height of the centre above the ground, and half of its height and length.</param>
    /// <param name="Hits">Hit points, in multiples of an ordinary enemy's in its stage.</param>
    /// <param name="Power">Attack, as a share of those enemies'.</param>
    /// <param name="Moves">The node that moves with the unit while the rest stays. Without it the whole object is the unit, and plays the clips of
    /// its
    /// states.</param>
    sealed record Part(Action<SceneObject, Action<QorGimmickBattleController2>> Kind, (float Y, float HalfHeight, float HalfLength) Body,
                       float Hits = 1, float Power = 1, string? Moves = null)
    {
        /// <summary>What it does to each foe that it strikes, in kicks of a party that suits the stage; takes the place of its power.</summary>
        public float Kicks { get; init; }

        /// <summary>Has no collider.</summary>
        public bool IsArea { get; init; }

        /// <summary>How high above the ground its lower end hangs, which is its place.</summary>
        public float Raised { get; init; }

        /// <summary>A moment in which the node that moves is already so high.</summary>
        public (string Moment, float Up) Risen { get; init; }

        /// <summary>Offset of the collider to the right.</summary>
        public float Ahead { get; init; }

        /// <summary>Hits that it bears, however hard, at every level of its stage.</summary>
        public int Steps { get; init; }

        /// <summary>Its class moves the nodes itself, so it plays no clips.</summary>
        public bool IsStill { get; init; }

        /// <summary>Ahead of it, when it rides to the left.</summary>
        public Vector3[] Track { get; init; } = [];

        /// <summary>Another unit shows it.</summary>
        public bool HasNoLook { get; init; }

        /// <summary>Only the parts that its class adds can be hit.</summary>
        public bool IsBare { get; init; }

        /// <summary>Called when the unit has its model, with the model's nodes.</summary>
        public Action<SceneObject, IReadOnlyDictionary<string, SceneObject>>? Finish { get; init; }
    }

    static readonly Dictionary<string, Part> all = new([.. Isles, .. Orchard, .. Shore, .. Quiet, .. Moon, .. Visiting, .. Hung, .. Below, .. Yarn, .. Quarry, .. Burrow, .. Tides]);

    static Dictionary<string, Part> Isles => new()
    {
        ["Weather Vane"] = new(Is<QorSwitchGimmickBattleController>(vane =>
        {
            vane.normalSkillNames = [GimmickSkills.Of("VaneFlame"), GimmickSkills.Of("VaneWater")];
            // Indexed by the normal skill that was used last, so each turns the vane to the next one.
            vane.enterSkillNames = [GimmickSkills.Of("TurnsWater"), GimmickSkills.Of("TurnsFlame")];
            vane.startNormalSkillIndex = 1;
            vane.eventSkillNames.Add(GimmickSkills.Of("VaneSpins"));
            // It hangs where most throws pass, and broken it would help nobody.
            vane.Object.With<QorGimmickAttachData>(hinge => hinge.m_Unbreakable = true);
        }), (3.1f, .5f, .8f), Power: .4f),
        ["Lantern 1"] = Lantern(1),
        ["Lantern 2"] = Lantern(2),
        ["Lantern 3"] = Lantern(3),
        ["Night Watchman"] = new(Is<QorSearchRobotGimmick>(watchman =>
        {
            (watchman.m_TargetUnitTypes, watchman.m_ToAutoNPCName) = ([UnitType.Player], GimmickSkills.Of(Colleague));
            (watchman.m_FoundSkillName, watchman.m_MarkSkillName) = (GimmickSkills.Of("Sees"), GimmickSkills.Of("Seen"));
            watchman.m_EnableByRank = [.. Enumerable.Repeat(true, 15)];
        }), (1.2f, 1.2f, 1.5f)) { IsArea = true },
        // Only its ropes can be broken.
        ["Bell Beam"] = new(Is<QorDoubleJointGimmickBattleController2>(beam =>
        {
            (beam.deadSkillName, beam.recoveryDeadSkill) = (GimmickSkills.Of("BeamFalls"), GimmickSkills.Of("BeamLies"));
            beam.tiltSkillNames = [GimmickSkills.Of("BeamTiltsLeft"), GimmickSkills.Of("BeamTiltsRight")];
            beam.Object.With<QorGimmickAttachData>(rope => rope.m_Unbreakable = true);
        }), (4.1f, .5f, 1.6f)) { Kicks = TwiceTiedKicks },
        ["Rope Hook"] = new(Is<QorJointAnchorGimmickBattleController2>(hook =>
        {
            hook.deadSkillName = GimmickSkills.Of("RopeSnaps");
            (hook.recoveryDeadSkill, hook.isNoSkillTarget) = ("", true);
        }),
            (5.28f, .45f, .4f), Hits: .7f) { Raised = 5.28f, HasNoLook = true },
        ["Hanging Kettle"] = new(Is<QorHangedGimmick>(kettle =>
        {
            kettle.deadSkillName = GimmickSkills.Of("KettleFalls");
            kettle.recoveryDeadSkill = GimmickSkills.Of("KettleLies");
        }), (4, .7f, .8f)) { Kicks = FallKicks },
        ["Pot Rack"] = new(Is<QorGriamoreGimmickBattleController>(rack =>
        {
            (rack.deadSkillName, rack.recoveryDeadSkill) = (GimmickSkills.Of("PotsFall"), GimmickSkills.Of("PotsLie"));
            (rack.m_IsFadeTarget, rack.m_FadeTargetOption) = (true, QorGimmickBattleController2.FadeTargetOption.AsEverything);
        }), (3.9f, .6f, 1.1f), Hits: .8f) { Kicks = FallKicks },
        ["Bell Jar"] = new(Is<QorMagicBarrierGimmick>(jar =>
        {
            jar.damageCutRates = [.. Enumerable.Range(0, 15).Select(level => Math.Min(60f + level * 2, 80))];
            (jar.enableTime, jar.disableTime, jar.startTime) = (4, 5, 4);
            jar.startAssetName = GimmickSkills.Of("JarShuts");
            jar.endAssetName = GimmickSkills.Of("JarOpens");
            jar.hitSkillName = CommonSkills.Foes + ":Clink";
        }), (1.1f, 1.1f, 1.1f)) { IsArea = true },
        ["Stamp Hammer"] = new(Is<QorPressedGimmick>(hammer =>
        {
            hammer.m_StartSkillName = GimmickSkills.Of("Shivers");
            hammer.m_PressSkillName = GimmickSkills.Of("Stamps");
            // So long one sees whom it has struck.
            (hammer.m_WaitPressedTimeSeconds, hammer.m_BackAcceleration) = (.4f, 20);
            // It only strikes foes: broken it would help nobody.
            hammer.Object.With<QorGimmickAttachData>(beam => beam.m_Unbreakable = true);
        }),
            (2.3f, .5f, .8f), Power: 1.5f, Moves: "Hammer") { Raised = 1.72f },
        ["Lock Gate"] = new(Is<QorPotGimmick>(gate => (gate.YPositionVariations, gate.MoveType) = ([0, 2.3f], QorPotGimmick.MoveTypes.Loop)),
            (.5f, .25f, 1.4f), Moves: "Gate"),
        ["Ore Train"] = new(Is<QorCoasterGimmick>(train => (train.m_InitializeSkillName, train.m_Speed) = (GimmickSkills.Of("Rides"), 19)),
            (.9f, .6f, 1.8f), Power: .8f, Moves: "Train") { IsArea = true, Track = [new(0, 0, 0), new(0, 0, 13), new(0, 0, 26)] },
    };

    /// <summary>Gimmicks that are used in battles.</summary>
    public static string[] Names => [.. all.Keys];

    /// <summary>A single gimmick with its strength in that stage.</summary>
    public static Template Alone(string name, StageDef stage) => Author.Template(name, o =>
        AddUnit(o, stage, new(name, Gimmicks.Make(name).Moments[0].Name, 0), all[name]));

    /// <summary>Adds the gimmicks of a wave at the places in <see cref="GimmickPlaces"/>.</summary>
    /// <param name="later">Those from rank 6 on.</param>
    public static void Add(SceneObject wave, StageDef stage, int number, bool later = false)
    {
        var spots = GimmickPlaces.Of(stage.Layout, number, later);
        var units = new List<SceneObject>();
        var lanterns = new List<QorOrderedObjectNumbersGimmickBattleController>();
        // On another layer their shower of sparks would also rain on the party.
        var parent = spots.Any(spot => spot.Gimmick.StartsWith("Lantern")) ? wave.Child(later ? "Later Lanterns" : "Lanterns").On((int)Layer.Gimmick) : wave;
        foreach (var spot in spots)
        {
            if (!all.TryGetValue(spot.Gimmick, out var part))
            {
                GimmickParts.Add(wave, spot.Gimmick, spot.Moment, spot.Z,
                    id: $"{spot.Gimmick} {spot.Z}").Transform.LocalPosition += new Vector3(spot.Near, 0, 0);
                continue;
            }
            var unit = AddUnit(parent, stage, spot, part);
            if (units.Exists(other => other.Name == unit.Name))
                throw new InvalidDataException($"Stage {stage.Layout}, wave {number}: two gimmicks are called {unit.Name}.");
            units.Add(unit);
            if (unit.Get<QorOrderedObjectNumbersGimmickBattleController>() is not { } lantern)
                continue;
            lanterns.Add(lantern);
            lantern.remains = GimmickParts.Add(wave, spot.Gimmick, "lit", spot.Z, spot.Up, spot.Gimmick + " lit").Off();
            lantern.remains.Transform.LocalPosition += new Vector3(spot.Near, 0, 0);
        }
        Join(units);
        var costs = FeatsOf(stage).Any(feat => feat.NothingInVain);
        Threads.Add(wave, stage.Layout, number, units, costs);
        Weights.Join(stage.Layout, number, units, costs);
        HillLights.Add(wave, stage.Layout, number, units);
        foreach (var unit in units)
            if (FaultOf(unit, units) is { } fault)
                throw new InvalidDataException($"Stage {stage.Layout}, wave {number}: {unit.Name} {fault}.");
        if (lanterns.Count == 0)
            return;
        parent.With<QorSkillManager2>();
        parent.With<QorOrderedObjectNumbersGimmickController>(order =>
        {
            (order.gimmickObjectList, order.conditionTriggerSkillAssetName, order.isFix) = (lanterns, GimmickSkills.Of("AllLit"), true);
            var hasTent = stage.Waves[number - 1].Any(pop => pop?.Choices[0].Enemy == Enemies.BigTop);
            Strengthen(order, stage, (_, _) => 1, (where, rank) => hasTent ? FellsTent(rank)
                : WorthKicks(where, rank, stage.HasBoss(number) ? LitBossKicks : LitKicks));
        });
    }

    /// <summary>A reason why the gimmick would do nothing in play; null when it is complete.</summary>
    static string? FaultOf(SceneObject unit, List<SceneObject> units) => unit.Get<QorGimmickBattleController2>() switch
    {
        QorCoasterGimmick when unit.GetBelow<TrackPath>() is null => "has no track",
        QorPotGimmick lift when lift.YPositionVariations.Distinct().Count() < 2 => "has only one height",
        QorOrderedObjectNumbersGimmickBattleController lantern when Find<QorOrderedObjectNumbersGimmickBattleController>(units)
            .Count(other => other.priorityNumber == lantern.priorityNumber) > 1 => "has the number of another one",
        QorFrontierWormholeInGimmickBattleController { targetWormholeHoleOut: null } => "has no way out",
        QorDoubleJointGimmickBattleController2 { anchor2: null } => "needs two hooks",
        _ => null,
    };

    static Part Lantern(int number) => new(Is<QorOrderedObjectNumbersGimmickBattleController>(lantern =>
    {
        lantern.priorityNumber = number;
        lantern.deadSkillName = GimmickSkills.Of("Lights");
        lantern.mutekiEffectSkillAssetName = GimmickSkills.Of("GoesOut");
    }),
        (3.1f, .6f, .5f));

    static SceneObject AddUnit(SceneObject parent, StageDef stage, GimmickPlaces.Spot spot, Part part)
    {
        var (y, high, along) = part.Body;
        y -= part.Raised;
        var risen = part.Risen.Moment == spot.Moment ? part.Risen.Up : 0;
        var unit = parent.Child(spot.Id ?? spot.Gimmick).At(0, part.Raised + spot.Up + risen, spot.Z).On((int)Layer.Gimmick);
        if (part.Track.Length > 0)
            unit.Turned(0, 180, 0).Child("Track").With<TrackPath>(track => track.points = part.Track);
        unit.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
        if (!part.IsBare)
            unit.Child("Collider").On((int)Layer.Gimmick).At(0, y, part.Ahead).With<BoxCollider>(box =>
            {
                box.Size = new(Depth, high * 2, along * 2);
                box.IsTrigger = part.IsArea;
            });
        unit.With<QorSkillManager2>();
        part.Kind(unit, own =>
        {
            (own.normalDamageSkillName, own.isFix, own.stayOnStageAfterDestroy) = (GimmickSkills.Of("Hurt"), true, true);
            own.eventSkillNames = [GimmickSkills.Of("Hums")];
            own.hintText = WaveHints.TextOf(spot.Gimmick);
            // It is as strong as an enemy there.
            Strengthen(own, stage, (where, rank) => part.Steps > 0 ? part.Steps : where.Enemies.First().Hp1 * part.Hits * Rise(where, rank),
                (where, rank) => MathF.Max(spot.Kicks, part.Kicks) is > 0 and var kicks ? WorthKicks(where, rank, kicks) : where.Enemies.First().Atk1 * part.Power * Rise(where, rank));
        });
        if (Array.FindIndex(Hunts.Things, thing => thing.Gimmick == spot.Gimmick) is >= 0 and var hunted)
            unit.With<QorGimmickExpansionData>(hunt => hunt.subjugationGimmickId = hunted + 1);
        unit.Child("Body", body =>
        {
            // Some stand a little in front of the fighting units, or behind them.
            if (!part.IsBare && !part.HasNoLook)
            {
                var gimmick = Gimmicks.Make(spot.Gimmick);
                var moment = gimmick.Moments.Find(moment => moment.Name == spot.Moment)
                    ?? throw new KeyNotFoundException($"{spot.Gimmick} is never seen as {spot.Moment}");
                var stands = part.Moves == null ? body : parent.Child(unit.Name + " stands").At(0, spot.Up, spot.Z);
                var look = stands.Child("Look").At(spot.Near, part.Moves == null ? -part.Raised : 0);
                var nodes = GimmickParts.AddLook(look, spot.Gimmick, gimmick, moment, part.Moves == null && !part.IsStill ? body : null);
                if (part.Moves != null)
                    nodes[part.Moves].Transform.SetParent(unit.Transform, keepWorld: true);
                // The skin stays at its place while a node of it rides away: there it would count as out of sight.
                foreach (var skin in part.Track.Length > 0 ? look.GetAllBelow<SkinnedMeshRenderer>() : [])
                    skin.LocalBounds = skin.LocalBounds with { Extents = new(part.Track.Max(point => point.Length())) };
                part.Finish?.Invoke(unit, nodes);
            }
            body.Child("Target").At(0, y).With<QorAvatarTargetPoint>(point => point.radius = along);
            body.Child("Name").At(0, y + high + .5f).With<QorAvatarNamePoint>();
            body.With<QorAvatarBody>();
        });
        // Otherwise the stage would only number it, and no skill could call it.
        unit.With<QorAvatar>(look => look.avatarName = unit.Name);
        return unit;
    }

    /// <summary>Sets its strength at each rank of its stage, and of others that are played there.</summary>
    static void Strengthen(QorGimmickBattleController2 own, StageDef stage, Func<StageDef, int, float> health, Func<StageDef, int, float> attack)
    {
        (own.hpMaxPower, own.atkPower) = (health(stage, 1), attack(stage, 1));
        own.hpPower = own.hpMaxPower;
        own.statusRank2 = Rank(2);
        own.statusRank3 = Rank(3);
        own.statusRank4 = Rank(4);
        own.statusRank5 = Rank(5);
        own.statusRank6 = Rank(6);
        own.statusRank7 = Rank(7);
        own.statusRank8 = Rank(8);
        own.statusRank9 = Rank(9);
        own.statusRank10 = Rank(10);
        own.laterRanks = [.. Enumerable.Range(11, Math.Max(Stages.AreaOf(stage).TopRank - 10, 0)).Select(Rank)];
        own.elsewhere = [.. GuestsOf(stage).Select(guest => new StrengthElsewhere
        {
            stageId = guest.Id,
            ranks = [.. Enumerable.Range(1, Stages.AreaOf(guest).TopRank).Select(rank => At(guest, rank))],
        })];

        QorGimmickRankData Rank(int rank) => At(stage, rank);

        QorGimmickRankData At(StageDef where, int rank) => new() { hpPower = health(where, rank), atkPower = attack(where, rank) };
    }

    /// <summary>Other stages in the same landscape.</summary>
    static IEnumerable<StageDef> GuestsOf(StageDef stage) =>
        Stages.Everywhere.Where(other => other.Place == stage.Place && other.Id != stage.Id && other.Enemies.Any());

    static float Rise(StageDef stage, int rank) => EnemyRows.RiseAt(stage.Level, PerLevel, rank);

    /// <summary>Nothing else hurts a tent, and the sparks rain only once: with a single hit point left it would stand for ever.</summary>
    static float FellsTent(int rank) => 2 * EnemyRows.HealthOf(Enemies.BigTop, rank);

    /// <summary>What the gimmicks of a stage take from the figures of the world: they are packed anew when these change.</summary>
    public static string FiguresOf(StageDef stage) => string.Join(' ', GuestsOf(stage).Prepend(stage).SelectMany(where =>
        Enumerable.Range(1, Stages.AreaOf(where).TopRank).Select(rank => $"{WorthKicks(where, rank, 1)} {FellsTent(rank)} {Rise(where, rank)}")
            .Append($"{where.Enemies.First()}")).Concat(FeatsOf(stage).Select(feat => $"{feat}")));

    /// <summary>Attack of a thing that does to a foe what so many kicks would do.</summary>
    static float WorthKicks(StageDef stage, int rank, float kicks)
    {
        var defence = stage.Enemies.Where(foe => !foe.Boss).Select(foe => EnemyRows.DefenceOf(foe, rank)).DefaultIfEmpty().Max();
        return defence + kicks * Balance.HitsPerKick * (Balance.AttackAt(stage.LevelAt(rank)) - defence);
    }

    static Action<SceneObject, Action<QorGimmickBattleController2>> Is<T>(Action<T>? own = null) where T : QorGimmickBattleController2, new() =>
        (o, common) => o.With<T>(unit =>
        {
            common(unit);
            own?.Invoke(unit);
        });
}
