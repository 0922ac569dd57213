/*
 * Checks the parts that units are put together from: jumps, attack modes, criticals, counters,
 * teleports, ropes, growth, target search, rings and traits. Most tests take a unit and enemies
 * from FieldRun, join or initialize one part with the unit, let frames or seconds pass and compare
 * positions and counters. Where a part is not left to the frames, the test calls its FrameStep or
 * LateStep itself. The talisman test runs in a UnitRun instead. Small unit classes at the end of
 * their tests record what the engine would show or call.
 */
using System.Collections;
using Vantoria.Engine.Tweens;
using Vantoria.Game.Battle.Units.Traits;

namespace Vantoria.Game.Tests.Battle.Units;

/// <summary>Parts that several kinds of units share: moves, ropes, rings and rules.</summary>
public sealed class UnitSystemTests : IDisposable
{
    readonly FieldRun field = new();

    public void Dispose() => field.Dispose();

    /// <summary>
    /// The heights fit an arc of 2 over the way, 2 * 4p(1 - p). From 0, half time is p = 0.5 and
    /// gives 2; from 0.5 it is p = 0.75 and gives 1.5. The height of the third case is not
    /// compared.
    /// </summary>
    [Theory]
    [InlineData(0f, EaseType.linear, 2f)]
    [InlineData(0.5f, EaseType.linear, 1.5f)]    // begins at the top and only falls
    [InlineData(0f, EaseType.easeOutBack, 0f)]    // overshoots its end, but only in height
    public void A_jump_leads_over_its_way_and_ends_exactly_on_its_mark(float from, EaseType ease, float heightHalfWay)
    {
        var unit = field.Unit<QorPlayerBattleController2>();
        unit.Attack.LeavePlane(true, true);
        unit.Transform.Position = new(0, 5, 0);
        QorITweenSystem tween = new();
        tween.Initialize(unit, from);
        var farthest = 0f;

        tween.Start(new(0, 5, 10), 1, ease, 2);
        // The jump takes one second, so this is its middle and one beat more; the tolerance of
        // 0.15 covers that beat.
        field.Run.Seconds(0.5f + FieldRun.Beat);
        if (ease == EaseType.linear)
            Assert.Equal(5 + heightHalfWay, unit.Transform.Position.Y, 0.15f);
        // Runs past the end and keeps the greatest Z of each frame. An ease that overshoots would
        // show here as more than 10, even though the final position is right.
        for (var i = 0; i < 30; i++)
        {
            field.Run.Frames(1);
            farthest = Math.Max(farthest, unit.Transform.Position.Z);
        }
        Assert.Equal(new Vector3(0, 5, 10), unit.Transform.Position);
        Assert.Equal(10, farthest, 3);
        // No tween may stay behind on the object, or it would go on moving the unit.
        Assert.Equal(0, Tween.Count(unit.Object));
    }

    [Fact]
    public void An_attack_in_modes_ends_with_its_last_one_and_lets_go_of_its_target()
    {
        var unit = field.Unit<QorPlayerBattleController2>();
        unit.SetNowMode(CharaMode.Standby);
        var enemy = field.Enemy(10);
        field.Run.Frames(2);
        List<string> told = [];
        QorBattleCommon common = new();
        common.Init(unit);
        // A mode is a number with a routine. A routine hands on with ChangeMode; one that returns
        // without it ends the whole attack, as Strike does.
        common.AddMode(1, Dash);
        common.AddMode(2, Strike);

        common.StartAttack(1, QorBattleCommon.AttackType.TapSkill, 2, 3);
        Assert.True(common.IsAttack() && common.IsTapSkill() && unit.Is2ndAttackMode());
        // Dash waits 0.2 seconds, so the enemy moves from 10 to 12 while the hook already holds
        // it. Strike must read 12: the hook follows the enemy and does not keep its first place.
        field.Run.Seconds(0.1f);
        enemy.Transform.Position = new(0, 0, 12);
        field.Run.Seconds(0.3f);
        Assert.Equal(["dash", "strike at 12"], told);
        // Once Strike has returned, the hook, the type and the level are cleared. X is still 0,
        // since the dash ran straight along Z.
        Assert.Equal((false, 0, QorBattleCommon.AttackType.None, 0, 0),
            (common.IsAttack(), common.GetHookTarget(), common.attackType, common.attackSkillLv, unit.Transform.Position.X));

        // A number without a mode would never end.
        common.ChangeMode(7);
        // Checked without another frame: the attack is over as soon as ChangeMode returns.
        Assert.False(common.IsAttack() || unit.Is2ndAttackMode());

        IEnumerator Dash()
        {
            told.Add("dash");
            common.StartMove(false, false, false, 20);
            // The target is given by id, and the position is left at its default, so the place
            // read later comes from the enemy.
            Assert.True(common.SetHookTarget(default, enemy.GetID(), false, true, HookRotationMode.Ortho));
            yield return common.WaitTime(0.2f);
            common.ChangeMode(2);
        }

        IEnumerator Strike()
        {
            told.Add($"strike at {common.GetHookTargetPosition().Z}");
            yield return common.WaitTime(0.1f);
        }
    }

    /// <summary>
    /// Chances are in ten-thousandths, and 10000 is certain. With penetration, 12000 counts as a
    /// full 20000 and not as 12000; a negative chance counts as 0.
    /// </summary>
    [Theory]
    [InlineData(0, false, 0)]
    [InlineData(10000, false, 10000)]
    [InlineData(12000, true, 20000)]
    [InlineData(-500, true, 0)]
    public void An_attack_is_critical_as_a_whole(int chance, bool penetrates, int power)
    {
        QorCriticalSystem system = new() { m_IsPenetration = penetrates, m_CriticalTapSkillNames = ["one", "two"], m_CriticalHitSkillName = "hit" };
        var enemy = field.Enemy(5);
        system.Join(enemy, enemy);
        system.SetAddCriticalPower(chance);
        // Judges twenty times, because a result left to chance might be right once.
        for (var i = 0; i < 20; i++)
        {
            system.Judge();
            Assert.Equal(power, system.GetCriticalPower());
        }
        // An index outside the list, below or above, gives an empty name instead of throwing.
        Assert.Equal(("two", "", ""), (system.GetCriticalTapSkillName(1), system.GetCriticalTapSkillName(2), system.GetCriticalNormalSkillName(-1)));
        Assert.Equal(["one", "two", "hit"], system.AssetNames.Where(name => name != ""));
    }

    /// <summary>
    /// The text of a case steers the setup below by its beginning and its end. An ending of "may"
    /// lifts both the limit to Standby and the refusal of deadly attacks. For "poison" the unit
    /// itself is passed as the attacker.
    /// </summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("in flight", false)]
    [InlineData("in flight, may", true)]
    [InlineData("uncounterable", false)]
    [InlineData("deadly", false)]
    [InlineData("deadly, may", true)]
    [InlineData("from a boss", false)]
    [InlineData("from a gimmick", false)]
    [InlineData("never", false)]
    [InlineData("poison", false)]
    public void A_unit_strikes_back_only_where_its_rules_let_it(string hit, bool answers)
    {
        var (unit, enemy) = (field.Unit<QorPlayerBattleController2>(), field.Enemy(5));
        unit.nowMode = hit.StartsWith("in flight", StringComparison.Ordinal) ? CharaMode.Shot : CharaMode.Standby;
        // Only the boss gets the rare value 2, which m_CannotUseCounterByRareTypes shuts out; with
        // 0 the enemy passes that rule.
        enemy.rare = (byte)(hit == "from a boss" ? 2 : 0);
        enemy.myUnitType = hit == "from a gimmick" ? UnitType.Gimmick : UnitType.Enemy;
        QorCounterSkillSystem system = new()
        {
            m_OnlyStandbyMode = !hit.EndsWith("may", StringComparison.Ordinal),
            m_IsEnabledCounterInstantDeathAttack = hit.EndsWith("may", StringComparison.Ordinal),
            m_CannotUseCounterByRareTypes = [(QorBattleHpGUI.RareType)2],
            m_TargetUnitTypes = hit == "poison" ? [] : [UnitType.Enemy],
            m_CounterRate = hit == "never" ? -1 : 100,
            m_CounterSkillNames = ["weak", "strong"],
        };
        var feature = hit == "uncounterable" ? AttackFeature.InvalidCounterAttackSkill
            : hit.StartsWith("deadly", StringComparison.Ordinal) ? AttackFeature.InstantDeath : AttackFeature.None;
        Assert.Equal(answers, system.UseCounterSkill(unit, hit == "poison" ? unit : enemy, feature));

        // Targets are handed out in the order in which they came, each once, and then 0.
        // UseCounterSkill above has added none.
        system.SetTargetId(4);
        system.SetTargetId(5);
        Assert.Equal((4, 5, 0), (system.GetTargetId(), system.GetTargetId(), system.GetTargetId()));
        // A level beyond the list takes the last name.
        Assert.Equal(("weak", "strong"), (system.GetCounterSkillName(0), system.GetCounterSkillName(9)));
    }

    /// <summary>
    /// The offset is 2 along Z. Facing -Z, the unit ends at -2; as a global offset it ends at 2.
    /// From the enemy at 10 it leads to 12. The unit that falls on the way stays at 0.
    /// </summary>
    [Theory]
    [InlineData(QorTeleportSystem.TeleportType.ToOffset, false, false, -2)]
    [InlineData(QorTeleportSystem.TeleportType.ToOffset, true, false, 2)]
    [InlineData(QorTeleportSystem.TeleportType.ToTarget, true, false, 12)]
    [InlineData(QorTeleportSystem.TeleportType.ToTargetWeak, false, true, 0)]    // struck down on the way: it never appears there
    public void A_teleport_ends_where_it_leads_and_the_unit_is_seen_again(QorTeleportSystem.TeleportType type, bool asGlobal, bool falls, float z)
    {
        var unit = field.Unit<Seen>();
        unit.SetNowMode(CharaMode.Standby);
        unit.SetDir(new(0, 0, -1));
        var enemy = field.Enemy(10);
        field.Run.Frames(1);
        unit.SetEnemyTargetData(enemy.GetID());
        // The enemy stands at +Z, and -2 is only right for a unit that looks to -Z when the offset
        // is taken, so the direction is set again here and once more after Play.
        unit.SetDir(new(0, 0, -1));
        unit.Attack.LeavePlane(true, true);
        unit.Transform.Position = Vector3.Zero;
        QorTeleportSystem system = new() { type = type, useAsGlobal = asGlobal, offsetPos = new(0, 1, 2) };
        system.Init(unit);

        unit.Attack.Play(system.GoTeleport());
        unit.SetDir(new(0, 0, -1));
        field.Run.Seconds(0.2f);
        // After 0.2 seconds the unit is hidden and on its way, which is the moment at which the
        // last case strikes it down.
        Assert.Equal((QorTeleportSystem.TeleportState.Moving, 0f), (system.State, unit.Alpha));
        if (falls)
            unit.SetDeadMode();
        field.Run.Seconds(0.6f);
        // Holds for the fallen unit too: the teleport still runs to its end and makes it visible.
        Assert.Equal((QorTeleportSystem.TeleportState.End, 1f), (system.State, unit.Alpha));
        Assert.Equal(z, unit.Transform.Position.Z, 0.1f);
    }

    [Fact]
    public void Ropes_share_the_hits_and_arrive_by_their_distance()
    {
        var unit = field.Unit<QorPlayerBattleController2>();
        unit.SetNowMode(CharaMode.Standby);
        unit.Transform.Position = Vector3.Zero;
        var (near, far) = (field.Enemy(2), field.Enemy(30));
        var rope = Author.Template("Rope", o => o.With<QorRozorizWire>(wire => wire.myTransform = o.Transform));
        // The index of the skill selects the number of hits: 0 gives none, so the first TargetLock
        // fails, and 1 gives three for at most two wires.
        QorZenigataSystem system = new() { m_WirePrefab = rope, m_MaxWireNum = 2, m_HitCountsBySkillLevel = [0, 3] };
        system.m_SkillTargetSelector.targetSelectMode = QorSkillTargetSelector.TargetSelectMode.NearToFar;
        (system.m_SkillTargetSelector.areaWidth, unit.normalSkillIndex) = (100, 0);
        system.Initialize(unit);
        Assert.False(system.TargetLock(1 << (int)Layer.Enemy));

        unit.normalSkillIndex = 1;
        Assert.True(system.TargetLock(1 << (int)Layer.Enemy));
        // Three hits on two targets go round from near to far and begin again: the near enemy gets
        // two, the far one gets one.
        Assert.Equal([near.GetID(), far.GetID(), near.GetID()], system.GetTargetIds());
        // The time returned is that of the last arrival: the ropes need 0.2 and 0.4 seconds.
        Assert.Equal(0.4f, system.StartWireShot());
        system.LateStep();
        Assert.Equal([(near.GetID(), 2, 0.2f), (far.GetID(), 1, 0.4f)],
            system.m_Wires.Select(wire => (wire.targetId, wire.hitCount, wire.arrivalTime)));
        Assert.True(system.m_Wires[1].GetWireTargetPosition(out var place) && place.Z == 30);

        system.Reset();
        Assert.All(system.m_Wires, wire => Assert.Equal((0, 0), (wire.targetId, wire.hitCount)));
    }

    [Fact]
    public void Each_sweet_makes_larger_until_the_last_one_and_a_battle_taken_up_again_knows_how_many()
    {
        field.Run.Make<QorBattleResume>();
        var unit = field.Unit<QorPlayerBattleController2>();
        unit.SetStatus(1, 100, 10, 0, 0, 0, 0);
        unit.SetNowMode(CharaMode.Standby);
        // Each scale applies to the base value and not to the last one: with 100 hit points, the
        // steps give 200 and 300, not 200 and 600.
        QorExDonutsSystem system = new() { powerUpState = [new() { hpScale = 2, modelScale = 3 }, new() { hpScale = 3, modelScale = 4 }] };
        system.Join(unit, unit);

        Eat(1, 200, 3);
        Eat(2, 300, 4);
        // There are only two steps, so a third sweet changes nothing.
        Eat(2, 300, 4);
        // Resume stores the count while it is 2, so it has to come before the clearing. Recovery
        // reads it back and applies the growth again: 100 times 3.
        system.Resume("P1");
        system.ClearBodyScaling(unit);
        Assert.Equal((0, 100f, 1f), (system.powerUpCount, unit.GetMaxHp(), system.GetNowModelScale(false)));
        system.Recovery("P1");
        Assert.Equal((2, 300f), (system.powerUpCount, unit.GetMaxHp()));

        void Eat(int count, float hp, float size)
        {
            system.StartBodyScalingIn(unit, PowerUpType.Donuts, false, false);
            Assert.Equal((count, hp, size), (system.powerUpCount, unit.GetMaxHp(), system.GetNowModelScale(false)));
        }
    }

    /// <summary>
    /// The cases at 8.66 and 5 are both 10 away, at 30 and 60 degrees. Only the first is near
    /// enough to the wedge for the width of the enemy to reach in.
    /// </summary>
    [Theory]
    [InlineData(40, 0, true)]
    [InlineData(52, 0, false)]    // beyond its reach
    [InlineData(-20, 0, true)]    // behind
    [InlineData(8.66f, 5, true)]    // 30 degrees up, but wide enough to reach into the wedge
    [InlineData(5, 8.66f, false)]
    public void A_wedge_finds_whom_it_touches(float z, float y, bool isFound)
    {
        var unit = field.Unit<QorPlayerBattleController2>();
        var enemy = field.Enemy(z);
        unit.Transform.Position = Vector3.Zero;
        enemy.Transform.Position = new(0, y, z);
        // This enemy at 3 is found in each case, so found[0] exists even if the other is missed.
        // All others are farther away, so FarToNear puts them first.
        field.Enemy(3);
        QorSearchTargetTriangle search = new();
        var found = search.Search(unit, QorSearchTargetTriangle.TargetSelectMode.FarToNear);
        Assert.Equal(isFound, found[0].BattleController == enemy);
        Assert.Equal(isFound ? 2 : 1, found.Count);

        // Without the reversed search, the enemy behind at -20 drops out, and the one at 3
        // remains.
        search.m_IsReversedSearch = false;
        Assert.Equal(isFound && z > 0 ? 2 : 1, search.Search(unit).Count);
    }

    [Fact]
    public void Talismans_wear_down_one_by_one_and_are_whole_again_for_the_next_shot()
    {
        using UnitRun run = new();
        run.Rules.Run.Make<QorBattleResume>();
        var unit = run.Unit<QorPlayerBattleController2>(UnitType.Player);
        var center = new SceneObject("Ring");
        QorOnmyoujiSystem2 system = new()
        {
            ofudaPrefab = Author.Template("Talisman", o => { }),
            ofudaCounts = [2, 3],
            ofudaMaxHitPoint = [50, 100],
        };
        (system.ofudaCenterTransform, system.ofudaRotationTransform) = (center.Transform, center.Child("Turning").Transform);

        system.Join(unit, unit);
        unit.nowMode = CharaMode.Set;
        // Level 2 takes the second entry of both lists: three talismans of 100 hit points.
        system.battleChangeMode(unit, 2);
        system.RestartOfudaHp(unit, 2);
        Expect(3, 100);
        Assert.Equal(system.ofudaLength, system.ofudas[0].Transform.LocalPosition.Y);
        Assert.NotNull(unit.GetBuff(BuffType.DamageReflect));

        Hit(60);
        Expect(3, 40);
        // 45 is more than the 40 left, so one talisman goes. The next starts at its full 100; the
        // 5 left over do not carry on.
        Hit(45);
        Expect(2, 100);
        // Counted as a percentage, 1000 takes just 1 point off 100, where a plain hit would break
        // the talisman.
        Hit(1000, percent: true);
        Expect(2, 99);
        system.Resume("P1");
        // Five are asked for, but level 2 stops at three.
        system.RestoreOfuda(unit, 5, 2);
        system.RestartOfudaHp(unit, 2);
        Expect(3, 100);
        // Recovery brings back the stored 99 hit points, but not the stored count of 2: the ring
        // keeps its three.
        system.Recovery("P1");
        Expect(3, 99);

        // A lower level allows fewer.
        system.RestoreOfuda(unit, 1);
        Expect(2, 99);

        void Hit(float atk, bool percent = false) => system.ofudaAddDamage(new() { Atk = atk }, unit, 2, percent);

        void Expect(int count, float hitPoints)
        {
            // Steps the system once by hand, so that the ring has dealt with the last change
            // before it is read.
            system.FrameStep();
            Assert.Equal((count, hitPoints), (system.ofudas.Count, system.ofudaNowHitPoint));
        }
    }

    /// <summary>One forgotten line once left a unit without its shields.</summary>
    [Fact]
    public void A_trait_hears_its_unit_though_the_class_of_that_calls_no_base()
    {
        var unit = field.Unit<Forgetful>();
        unit.SetNowMode(CharaMode.Standby);
        field.Run.Frames(2);
        unit.Object.SetActive(false);
        // Frames repeat "frame" and "late", so Distinct leaves the order in which each call was
        // first heard.
        Assert.Equal(["creation", "mode", "frame", "late", "disable"], unit.Heard.Distinct());
    }

    /// <summary>
    /// Overrides four steps without calling the base, and nothing here joins the trait, which is
    /// only a private field. The calls therefore have to reach it without any help from this class.
    /// </summary>
    sealed class Forgetful : QorEnemyBattleController2
    {
        readonly Listener trait = new();

        internal List<string> Heard => trait.Heard;

        public override void battleChangeMode(CharaMode oldmode) { }

        protected override void FrameStep() { }

        protected override void LateStep() { }

        protected override void DisableStep() { }
    }

    sealed class Listener : UnitPart
    {
        internal readonly List<string> Heard = [];

        protected override void CreationStep() => Heard.Add("creation");

        internal override void ModeChanged(CharaMode oldMode) => Heard.Add("mode");

        internal override void FrameStep() => Heard.Add("frame");

        internal override void LateStep() => Heard.Add("late");

        internal override void DisableStep() => Heard.Add("disable");
    }

    [Fact]
    public void A_ring_has_a_model_for_each_number_and_stands_still_with_time()
    {
        var unit = field.Unit<QorPlayerBattleController2>();
        var (center, turning) = (new SceneObject("Ring"), new SceneObject("Turning"));
        turning.Transform.Parent = center.Transform;
        QorBitSystem system = new()
        {
            modelPrefabList = [Author.Template("One", o => { }), null, Author.Template("Three", o => { })],
            rotationSpeed = new(0, 90, 0),
        };
        (system.modelCenterTransform, system.modelRotationTransform) = (center.Transform, turning.Transform);
        system.Join(unit, unit);
        // The model for a count stands at index count - 1. Counts 0 and 4 lie outside the list,
        // and 2 has a null entry, so all three show nothing.
        foreach (var (count, shown) in ((int, string)[])[(0, ""), (1, "One(Clone)"), (2, ""), (3, "Three(Clone)"), (4, "")])
        {
            system.adjustBitCount(count);
            // Lets a frame pass, so that the model of the count before is gone when the first
            // child is read.
            field.Run.Frames(1);
            Assert.Equal(shown, turning.Transform.Count == 0 ? "" : turning.Transform[0].Name);
        }

        system.LateStep();
        var turned = turning.Transform.Rotation;
        Assert.NotEqual(Quaternion.Identity, turned);
        // Stopped time must hold the ring even though LateStep is still called.
        unit.GetSkillManager()!.StartZedareTimeStop();
        system.LateStep();
        Assert.Equal(turned, turning.Transform.Rotation);
    }

    [Fact]
    public void What_is_held_on_an_axis_follows_on_the_others_and_never_turns()
    {
        var (node, held) = (new SceneObject("Node"), new SceneObject("Held"));
        held.Transform.Parent = node.Transform;
        held.With<QorObjectPosFix>(fix => (fix.parentTransform, fix.applyPos, fix.fixPos) =
            (node.Transform, QorObjectPosFix.ApplyPos.X, new(5, 0, 0)));
        node.At(2, 3, 4).Transform.Rotation = Maths.Euler(0, 90, 0);
        field.Run.Frames(1);
        // X is the 5 of fixPos less the 2 of the node, while Y and Z are the node's own. If the
        // turn of 90 degrees counted, the offset on X would have gone into Z.
        Assert.Equal(0, Vector3.Distance(new(3, 3, 4), held.Transform.Position), 3);
    }

    /// <summary>
    /// Takes over each alpha at once instead of fading, so a test can read whether the unit is
    /// meant to be visible at that moment.
    /// </summary>
    sealed class Seen : QorPlayerBattleController2
    {
        public float Alpha { get; private set; } = 1;

        public override void SetAlphaAnimation(float alpha, float animeTime, bool no2) => Alpha = alpha;

        /// <summary>Keeps the target that the test gives it.</summary>
        public override void updateEnemySearch() { }
    }
}
