/*
 * Strikes single enemies inside a battle run without a screen and checks how much life, or what
 * other state, the blow leaves. Enemy makes a unit with its special settings and passes it to
 * Ready, which gives it 1000 life, puts it in Standby and enters it in the battle. Hit then sends
 * plain damage straight to execDamage, while tests that depend on attribute, attacker, position or
 * feature build a Blow and send it through AddDamage. The field member is the attacker unless a
 * Blow names another, so its nowMode, job, effects and place are part of many rules. What is read
 * from the battle state, such as the stage level or rank, is set before the enemy is made.
 */
using Vantoria.Engine.Physics;
using Vantoria.Game.Battle.Families.LostProperty;
using Vantoria.Game.Battle.Families.TallerSelves;
using Vantoria.Game.Battle.Families.Trades;
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Battle.Stage.Gimmicks;

namespace Vantoria.Game.Tests.Battle.Units;

/// <summary>Enemies that ask for a certain way of being beaten.</summary>
public sealed class EnemyTrickTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each case, and for each row of a theory, so
    /// turns, modes and effects set by one test do not reach the next.
    /// </summary>
    readonly UnitRun run = new();
    readonly QorPlayerBattleController2 member;

    /// <summary>
    /// The attacker gets no nowMode here. A test whose enemy cares how it is struck has to set it
    /// first.
    /// </summary>
    public EnemyTrickTests()
    {
        run.Battle.isInBattleTime = true;
        run.Rules.State.BattleData.AddWaveData();
        member = run.Unit<QorPlayerBattleController2>(UnitType.Player);
        run.Battle.playerUnits.Add(member);
    }

    public void Dispose() => run.Dispose();

    [Fact]
    public void A_shell_takes_the_blows_until_it_cracks()
    {
        run.Effects((BuffType.Poison, "buff_feature -1"));
        var nut = Enemy<QorClashEnemyBattleController>();
        // While the shell is whole, its gauge stands at 100 percent and poison is refused; the
        // same question is answered with true once the gauge is at 0.
        Assert.Equal((100, false), ((int)nut.GetClashHpPercent(), nut.CheckAddBuff(BuffType.Poison)));

        // The gauge pays for the blow and falls to 700, while life stays at 1000.
        Hit(nut, 400);
        Assert.Equal((1000f, 700f), (nut.hpPower, nut.ClashGaugeNowHp));
        nut.Resume("nut");
        // 5000 is far more than the 700 left in the gauge, yet life is still 1000 afterwards: the
        // excess is dropped, not carried over. Only the next blow of 400 reaches life and leaves
        // 600.
        Hit(nut, 5000);
        Assert.Equal((1000f, 0f, true), (nut.hpPower, nut.ClashGaugeNowHp, nut.CheckAddBuff(BuffType.Poison)));
        Hit(nut, 400);
        Assert.Equal(600, nut.hpPower);

        // Recovery brings the gauge back but not the life: the next 400 is taken by the gauge
        // again and life stays at 600.
        nut.Recovery("nut");
        Hit(nut, 400);
        Assert.Equal((600f, 400f), (nut.hpPower, nut.ClashGaugeNowHp));
    }

    [Fact]
    public void No_blow_goes_down_two_steps()
    {
        // The rates are percentages of full life, so with 1000 life the steps lie at 750, 500 and
        // 250. Each blow of 5000 stops at the next step below, and the fourth finds none left and
        // kills.
        var stairs = Enemy<QorStepGutsEnemyBattleController>(unit => unit.GutsHpRate = [75, 50, 25]);
        var left = new List<float>();
        // The loop ends only through the death of the enemy, so a step that held for good would
        // keep the test running forever.
        while (stairs.hpPower > 0)
        {
            Hit(stairs, 5000);
            left.Add(stairs.hpPower);
        }
        Assert.Equal([750, 500, 250, 0], left);
    }

    [Fact]
    public void A_stopped_blow_leaves_a_shield_for_a_moment()
    {
        // With a MutekiTime of half a second, the second blow, struck in the same moment, changes
        // nothing and life stays at 750. After 0.6 seconds the shield has run out and the third
        // blow goes down to the step at 500.
        var stairs = Enemy<QorStepGutsEnemyBattleController>(unit => (unit.GutsHpRate, unit.MutekiTime) = ([75, 50], 0.5f));
        Hit(stairs, 5000);
        Hit(stairs, 5000);
        Assert.Equal(750, stairs.hpPower);
        run.Rules.Run.Seconds(0.6f);
        Hit(stairs, 5000);
        Assert.Equal(500, stairs.hpPower);
    }

    [Fact]
    public void Its_attacks_follow_from_what_it_sees()
    {
        var coat = Enemy<QorExEnemyBattleController2>(unit =>
        {
            // The first set counts only below 50 percent of life; the second has no condition and
            // is what remains at full life. Its two rows are taken in turn, which gives one, two,
            // one.
            unit.exNormalSkillSets =
            [
                new() { aiSet = [new() { aiType = EnemyAI.HpLessPercent, aiParameter = 50 }], normalSkillSets = [Row("a", "b", "c")] },
                new() { normalSkillSets = [Row("one"), Row("two")] },
            ];
            unit.exSwitchSkillSets = [new()
            {
                skillSwitchType = EnemyAI.HpLessPercent,
                skillSwitchParameter = 30,
                skillSwitchBefore = "b",
                skillSwitchAfter = "rage",
            }];
        });
        Assert.Equal(["one", "two", "one"], Enumerable.Range(0, 3).Select(_ => coat.choiceSkillSet()!.GetSkillSequenceAssetName(0)!));
        // 400 of 1000 is 40 percent: below 50, so the row with three skills is in force, but above
        // 30, so "b" is not yet exchanged.
        coat.hpPower = 400;
        Assert.Equal((3, "b"), (coat.GetNromalSkillSequenceCount(), coat.checkSwitchSkill("b")));
        // 20 percent is below the switch at 30, so "b" becomes "rage". "a" is not the
        // skillSwitchBefore of any entry and comes back unchanged.
        coat.hpPower = 200;
        Assert.Equal(("rage", "a"), (coat.checkSwitchSkill("b"), coat.checkSwitchSkill("a")));
        // Without another life it stays down.
        Hit(coat, 5000);
        Assert.True(coat.IsDead());

        // The names in one row are one sequence played in order, whereas separate rows are
        // choices; that is why "a", "b", "c" count as 3.
        static QorExNormalSkills Row(params string[] skills) => new() { normalSkills = skills };
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Whoever_was_seen_is_led_off_the_stage_unless_the_wave_ends_before(bool hasEnded)
    {
        // The body is needed because the watchman makes it kinematic while leading its target
        // away, and the test checks that this is undone.
        var seen = run.Rules.Run.Make<QorPlayerBattleController2>(unit => unit.myRigidbody = unit.Object.At(0, 2, 5).With<RigidBody>());
        var watchman = run.Rules.Run.Make<QorAutoZenigata>(npc =>
        {
            npc.Object.At(0, 2, 30);
            (npc.m_MoveTimeSeconds, npc.m_RotateTimeSeconds, npc.m_WaitForSeconds) = (0.5f, 0.2f, 0.1f);
        });
        // It has grown, and is hurt.
        seen.hpMaxPower = 1000;
        seen.SetPowerUp(1.5f, 1.5f, 1);
        // Life is set after SetPowerUp, so 450 is the life of the grown unit. Being led off takes
        // the growth back, and 450 / 1.5 gives the 300 expected below; if the wave ends before,
        // 450 stays.
        seen.hpPower = 450;
        watchman.Target = seen;
        watchman.StartRoutine(watchman.Run());
        // After 0.4 seconds the routine is still under way, so the target is held: kinematic and
        // exempt from the out check. Destroying the watchman at this point must release both as
        // well, though the routine never comes to its end.
        run.Rules.Run.Seconds(0.4f);
        Assert.Equal((true, true), (seen.GetRigidbody()!.IsKinematic, seen.disableOutCheck));
        if (hasEnded)
            Objects.Destroy(watchman.Object);
        run.Rules.Run.Seconds(1.2f);
        Assert.Equal((hasEnded, !hasEnded), (seen.Object.Active, seen.nowMode == CharaMode.LoseAWave));
        Assert.Equal((false, false), (seen.GetRigidbody()!.IsKinematic, seen.disableOutCheck));
        Assert.Equal(hasEnded ? 450 : 300, seen.hpPower, 1f);
    }

    [Fact]
    public void The_last_thread_is_cut_only_by_whoever_is_thrown()
    {
        var button = Enemy<QorNeedFinishBlowEnemyBattleController>();
        // However great the blows, life stops at 1 and isFinishBlow is set. Only an attacker in
        // Shot mode takes that last point, and then a blow of 1 is enough.
        Hit(button, 5000);
        Hit(button, 5000);
        Assert.Equal((1f, true), (button.hpPower, button.isFinishBlow));
        member.nowMode = CharaMode.Shot;
        Hit(button, 1);
        Assert.Equal(0, button.hpPower);
    }

    [Fact]
    public void Butter_softens_when_it_was_knocked_often_enough()
    {
        run.Effects((BuffType.Poison, "buff_feature -1"));
        // The stage level chooses the entry of nankaCountList, counted from 1: level 2 takes the
        // 3, not the 9. Three knocks therefore bring nankaCnt to 0 without any loss of life.
        run.Rules.State.SelectStageLV = 2;
        var butter = Enemy<QorSoftEnemyBattleController>(unit => (unit.nankaCountList, unit.NankaTime) = ([9, 3], 0.5f));
        run.Rules.Run.Frames(2);
        for (var knock = 0; knock < 3; knock++)
            Hit(butter, 100);
        Assert.Equal((1000f, 0), (butter.hpPower, butter.nankaCnt));
        // The change to soft needs frames to take place; after them a blow of 100 hurts and poison
        // can be given.
        run.Rules.Run.Frames(2);
        Hit(butter, 100);
        butter.Give(BuffType.Poison);
        Assert.Equal(900, butter.hpPower);

        // 0.6 seconds outlast the NankaTime of 0.5, so it is hard again: life stays at 900, the
        // poison is gone, and the count has begun anew at 3, of which this knock took one.
        run.Rules.Run.Seconds(0.6f);
        Hit(butter, 100);
        Assert.Equal((900f, 2, null), (butter.hpPower, butter.nankaCnt, butter.GetBuff(BuffType.Poison)));
    }

    [Fact]
    public void A_cat_is_hurt_only_while_it_is_not_awake()
    {
        var cat = Enemy<QorCheshireCatEnemyBattleController>(unit => unit.m_StatusRankDatas = [new() { awakeTime = 1, akubiMotionTime = 0.5f }]);
        run.Rules.Run.Frames(3);
        Assert.Equal(NotifyBlockType.Dodge, Hit(cat, 100).NotifyBlockType);
        // The wait is chosen to end after the awake second but within the half second of Akubi
        // that follows, where the same blow is no longer dodged.
        run.Rules.Run.Seconds(1.2f);
        Hit(cat, 100);
        Assert.Equal((900f, QorCheshireCatEnemyBattleController.MotionState.Akubi), (cat.hpPower, cat.currentState));
    }

    /// <summary>
    /// Each blow is 500 against 1000 life. So 500 left means an ordinary hit, 999 that the blow
    /// counted for a single point, 1000 that it was ignored, and 0 that it killed outright although
    /// it was only half the life.
    /// </summary>
    [Theory]
    [InlineData(typeof(QorTowerCollapseDamageOneEnemyBattleController), CharaMode.Shot, 999)]
    [InlineData(typeof(QorCheckerKingEnemyBattleController), CharaMode.Shot, 999)]
    [InlineData(typeof(QorTeaLeafCatEnemyBattleController), CharaMode.Shot, 0)]
    [InlineData(typeof(QorTeaLeafCatEnemyBattleController), CharaMode.Standby, 1000)]
    [InlineData(typeof(QorHitSkillOnlyEnemyBattleController), CharaMode.HitSkill, 500)]
    [InlineData(typeof(QorHitSkillOnlyEnemyBattleController), CharaMode.TapSkill, 1000)]
    [InlineData(typeof(QorDreamCircusTentEnemyBattleController), CharaMode.HitSkill, 1000)]
    [InlineData(typeof(QorPuripuriPoleEnemyBattleController2), CharaMode.HitSkill, 999)]
    public void Each_has_its_rule(Type kind, CharaMode attacker, int left)
    {
        // The type is known only at run time, so the generic Enemy cannot be used. The component
        // is added by its Type and then goes through the same Ready.
        var enemy = Ready((QorEnemyBattleController2)new SceneObject(kind.Name).Add(kind));
        member.nowMode = attacker;
        Hit(enemy, 500);
        Assert.Equal(left, enemy.hpPower);
    }

    [Fact]
    public void A_king_falls_only_while_nobody_stands_beside_him()
    {
        // With the guard standing the king loses 1 point (999), with the guard dead the full 500
        // (499), and when the guard stands again only 1 (498). The guard is found through the
        // enemies of the battle, where Ready has entered it.
        var king = Enemy<QorCheckerKingEnemyBattleController>(unit => unit.aloneSkillName = "totters");
        var guard = Enemy<QorEnemyBattleController2>();
        var left = new List<float>();
        foreach (var mode in (ReadOnlySpan<CharaMode>)[CharaMode.Standby, CharaMode.Dead, CharaMode.Standby])
        {
            guard.nowMode = mode;
            // The king needs frames to notice that the mode of the guard has changed.
            run.Rules.Run.Frames(2);
            Hit(king, 500);
            left.Add(king.hpPower);
        }
        Assert.Equal([999, 499, 498], left);
    }

    [Fact]
    public void A_colour_that_it_is_deaf_to_does_nothing()
    {
        // The resistances are percentages of the damage: 0 stops a Goo blow altogether, and 150
        // turns 100 Par into 150, which leaves 850. The range below allows up to ten points more.
        var cake = Enemy<QorExAttributeAndRevivalBattlteController>(unit => (unit.resistGoo, unit.resistPar) = (0, 150));
        Assert.Equal(NotifyBlockType.AttributeResist, cake.AddDamage(Blow(100, AttributeType.Goo)).NotifyBlockType);
        Assert.Equal(1000, cake.hpPower);
        cake.AddDamage(Blow(100, AttributeType.Par));
        Assert.InRange(cake.hpPower, 840, 850);
    }

    [Fact]
    public void Whoever_snips_through_papers_is_answered_once_for_each_that_tears()
    {
        run.Rules.State.SelectStageLV = 1;
        run.Rules.Text(800001403, "1:100");
        member.Transform.Position = new(0, 0, 5);
        var notes = Enemy<QorSuperOfudaEnemyBattleController2>(unit =>
        {
            var papers = unit.onmyoujiSystem;
            // There are two papers of 150 each. A blow of 100 leaves the first at 50 and the
            // second blow tears it, then the same happens to the other paper; so the attacker
            // loses life on blows two and four only.
            papers.ofudaPrefab = Author.Template("Paper", o => { });
            // Of a blow from there such an enemy throws back 16 ten-thousandths.
            (papers.ofudaCounts, papers.ofudaMaxHitPoint, papers.ReflectPowerRate, unit.stunResistNo) = ([2], [150], [625], 3);
        });
        // Ready has already put the enemy in Standby, so the entrance is gone through here with
        // SetNowMode before either side strikes.
        notes.SetNowMode(CharaMode.Enter);
        notes.nowMode = member.nowMode = CharaMode.Standby;
        var left = new List<float>();
        for (var i = 0; i < 4; i++)
        {
            notes.AddDamage(Blow(100, AttributeType.None, AttackFeature.InvalidSuperOnmyouji));
            left.Add(MathF.Round(member.hpPower));
        }
        Assert.Equal([1000, 900, 900, 800], left);
    }

    [Theory]
    [InlineData(BuffType.SSSHero02, false)]
    [InlineData(BuffType.SSSHero01, true)]
    public void Only_the_treat_of_its_planet_goes_through_the_paper_of_a_sweet(BuffType treat, bool isHurt)
    {
        run.Effects((BuffType.SuperOnmyouji, "muteki 1"));
        run.Rules.State.SelectStageLV = 1;
        // The list names SSSHero01 alone, so an attacker carrying SSSHero02 is stopped by the
        // paper. ReflectPowerRate is 0 to keep answers to the attacker out of this test.
        var sweet = Enemy<QorSSSAlienSuperOfudaEnemyBattleController>(unit =>
        {
            var papers = unit.onmyoujiSystem;
            papers.ofudaPrefab = Author.Template("Paper", o => { });
            (papers.ofudaCounts, papers.ofudaMaxHitPoint, papers.ReflectPowerRate) = ([2], [150], [0]);
            (unit.HeroBuffList, unit.useAllHeroBuffList) = ([BuffType.SSSHero01], false);
        });
        sweet.SetNowMode(CharaMode.Enter);
        sweet.nowMode = member.nowMode = CharaMode.Standby;
        member.buffStatus.Add(Giving.Effect(treat));
        var before = sweet.hpPower;
        sweet.AddDamage(Blow(100, AttributeType.None));
        Assert.Equal(isHurt, sweet.hpPower < before);
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void The_blow_of_a_pet_hardens_a_sweet_only_while_its_player_has_no_treat(bool isTreated, bool isHard)
    {
        member.Object.Name = "player";
        if (isTreated)
            member.buffStatus.Add(Giving.Effect(BuffType.SSSHero01));
        var sweet = Enemy<QorSSSAlienEnemyBattleController>(unit => unit.MutekiTime = 1);
        // The pet strikes but carries no effect itself; the treat is on the player. The enemy
        // therefore has to look at the player to decide whether to harden.
        sweet.AddDamage(Blow(1, AttributeType.None, by: run.Unit<QorBattleController2>(UnitType.Pet)));
        Assert.Equal(isHard, sweet.IsMuteki());
    }

    [Fact]
    public void A_thimble_waits_for_a_blow_of_the_party()
    {
        var guard = Enemy<ThimbleguardEnemyBattleController>();
        guard.AddDamage(Blow(5, AttributeType.None, by: run.Unit<QorBattleController2>(UnitType.Pet)));
        // Damage by percentage, here a tenth of full life from poison, must leave no dent either;
        // only the blow of the member brings the count to 1.
        guard.AddPercentDamage(new(guard, .1f, PercentDamageType.MaxHP, null, AttributeType.None, PartsType.Body, default, false, 1, null, Chance.Sure, false,
            AttackFeature.None, false, false, 0, BuffType.Poison));
        Assert.Equal(0, guard.dents);
        guard.AddDamage(Blow(5, AttributeType.None));
        Assert.Equal(1, guard.dents);
    }

    [Theory]
    [InlineData(BattleRankType.Normal, 0)]
    [InlineData(BattleRankType.Technical, 1)]
    public void A_line_about_attributes_is_told_only_where_they_count(BattleRankType rank, int told)
    {
        run.Battle.BattleRules.Rank = rank;
        // All four start with a line to tell. Under Normal the first two lose theirs within two
        // frames, as attributes do not count there, while the other two keep theirs under both
        // ranks.
        QorEnemyBattleController2[] foes =
        [
            Enemy<QorExAttributeAndRevivalBattlteController>(unit => unit.hintText = 1),
            Enemy<QorSSSAlienEnemyBattleController>(unit => unit.hintText = 1),
            // Their lines are about papers, and about a second life.
            Enemy<QorSSSAlienSuperOfudaEnemyBattleController>(unit => unit.hintText = 1),
            Enemy<QorSSSAlienRevivaEnemyBattleController>(unit => unit.hintText = 1),
        ];
        run.Rules.Run.Frames(2);
        Assert.Equal([told, told, 1, 1], foes.Select(foe => foe.hintText));
    }

    [Fact]
    public void A_sweet_and_a_drum_tell_why_a_blow_does_nothing()
    {
        // The entry sends text numbers from 4000000 to 4999999 to the table "news", so both
        // 4000351 and 4000352 are looked up there.
        run.Rules.Tables.textDataEntryArray = [new() { textTableName = "news", andOverId = 4000000, andUnderId = 4999999 }];
        run.Rules.Table("news", "id mText_JPN", "4000351 hard", "4000352 deaf");
        var told = run.Rules.Run.Make<Label>();
        run.Battle.battleStageGUI = run.Rules.Run.Make<QorBattleStageGUI>(strip => (strip.exMessageObject, strip.exMessageLabel) = (told.Object, told));
        var sweet = Enemy<QorSSSAlienEnemyBattleController>(unit => unit.MutekiTime = 1);
        // The first blow hurts and starts the second of MutekiTime; the next falls within it. The
        // text is read in between to prove that the message came from the blow that did nothing.
        Hit(sweet, 100);
        var (left, before) = (sweet.hpPower, told.Text);
        Hit(sweet, 100);
        Assert.Equal((left, "hard", true), (sweet.hpPower, told.Text, before != told.Text));

        // A HitSkill normally hurts this enemy, as the rows of Each_has_its_rule show. With the
        // order of the princess set to Player it does nothing, and the label says so.
        var drum = Enemy<QorHitSkillOnlyEnemyBattleController>();
        run.Battle.Field.Princess = run.Rules.Run.Make<QorPrincessBattleController2>(princess =>
            princess.m_UsingPrincessOrder = QorPrincessBattleController2.PrincessType.Player);
        member.nowMode = CharaMode.HitSkill;
        Hit(drum, 100);
        Assert.Equal((1000f, "deaf"), (drum.hpPower, told.Text));
    }

    [Fact]
    public void A_painted_heap_loses_a_brick_to_each_colour_but_one()
    {
        // A resistance of 0 ignores Par, but 300 does not triple anything: any blow that counts
        // takes one point, even 500 of Goo.
        var heap = Enemy<QorTowerCollapseDamageOneEnemyBattleController2>(unit => (unit.resistGoo, unit.resistPar) = (300, 0));
        foreach (var (colour, left) in new[] { (AttributeType.Par, 1000f), (AttributeType.Goo, 999), (AttributeType.Choki, 998) })
        {
            heap.AddDamage(Blow(500, colour));
            Assert.Equal(left, heap.hpPower);
        }
    }

    [Fact]
    public void One_that_is_weak_to_shears_is_gone_at_once_and_guards_nobody_any_more()
    {
        var muff = Enemy<QorGuardGimmickBattleController>(unit => unit.weakJobIDArray = [7]);
        Hit(muff, 1);
        Assert.True(muff.hpPower > 0);
        // A blow of 1 kills only because the job of the attacker is in weakJobIDArray; the same
        // blow without it, just before, left life over.
        member.charaJob = 7;
        Hit(muff, 1);
        Assert.Equal((0f, true), (muff.hpPower, muff.weakJobDead));
    }

    [Fact]
    public void A_knot_opens_from_all_its_sides_and_is_pulled_tight_only_by_a_throw_at_the_wrong_one()
    {
        var knot = Enemy<GreatKnotEnemyBattleController>();
        var thrown = run.Battle.Field.Shooter = run.Unit<QorPlayerBattleController2>(UnitType.Player);
        (Vector3 above, Vector3 behind, Vector3 front) = (new(0, 5, 0), new(0, 0, 3), new(0, 0, -3));
        foreach (var (by, from, open) in ((QorBattleController2, Vector3, int)[])
        [
            (member, behind, 0), (thrown, above, 1), (thrown, above, 1), (member, front, 1), (thrown, front, 0),
            // Whoever lies behind it reaches what no throw does.
            (thrown, above, 1), (member, behind, 2), (thrown, front, 3),
        ])
        {
            // Each blow gets a turn of its own, so that none is taken for a repetition within the
            // same turn.
            run.Battle.battleTurn++;
            by.Transform.Position = from;
            knot.AddDamage(Blow(1, AttributeType.None, by: by));
            Assert.Equal(open, knot.open);
        }
    }

    [Fact]
    public void A_thread_wears_through_by_turns_not_by_blows()
    {
        var toggle = run.Unit<ThreadToggle>(UnitType.Gimmick);
        toggle.hanging = toggle.end = toggle.Object.Child("Hanging").Transform;
        // The tassel is never handed its toggle; the list of gimmicks is the link between them, so
        // the toggle is entered before the tassel comes in.
        run.Battle.gimmickUnits.Add(toggle);
        var tassel = Enemy<ThreadlingEnemyBattleController>(unit => unit.bears = 2);
        tassel.battleChangeMode(CharaMode.Enter);
        // bears = 2 counts turns with a blow in them: the three blows of turn 1 use up one, and
        // the first of turn 2 tears the thread.
        foreach (var (turn, isTorn) in ((int, bool)[])[(1, false), (1, false), (1, false), (2, true)])
        {
            run.Battle.battleTurn = turn;
            tassel.AddDamage(Blow(1, AttributeType.None));
            Assert.Equal(isTorn, toggle.IsDead());
        }
    }

    T Enemy<T>(Action<T>? set = null) where T : QorEnemyBattleController2 => Ready(run.Rules.Run.Make(set));

    /// <summary>
    /// The 1000 given to SetStatus is the full life that the numbers in the tests count from. It is
    /// applied after the settings passed to Enemy, and nowMode is assigned directly.
    /// </summary>
    T Ready<T>(T enemy) where T : QorEnemyBattleController2
    {
        enemy.myUnitType = UnitType.Enemy;
        enemy.SetStatus(1, 1000, 100, 0, 0, 0, 0, 0);
        enemy.nowMode = CharaMode.Standby;
        run.Battle.enemyUnits.Add(enemy);
        return enemy;
    }

    /// <summary>
    /// The damage is given twice, as the amount to apply and inside the Blow that describes its
    /// source. The attacker is always the member and the attribute None.
    /// </summary>
    QorDamageData Hit(QorBattleController2 unit, float damage) =>
        unit.execDamage(damage, 0, false, BuffType.None, false, QorBattleDamageGUI.AnimeType.None, Blow(damage, AttributeType.None), 0);

    /// <summary>
    /// Without a living unit in by, the blow comes from the member.
    /// </summary>
    QorAddDamageData Blow(float damage, AttributeType attribute, AttackFeature feature = AttackFeature.None, QorBattleController2? by = null) =>
        new(by.Alive() ?? member, damage, attribute, PartsType.Body, default, false, 1, null, Chance.Sure, false, false, false, feature, false, 0);
}
