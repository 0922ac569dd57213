/*
 * Checks how skill elements pick their targets and what they start there. A test opens a
 * SkillElementRun, usually places units by height y and forward distance z, runs an element, and
 * then reads the owner's target ID or the objects that came into being. Mark and Shot author
 * templates whose names the elements are given, and Begun lists the started skills with their
 * places, in an order that the assertions rely on.
 */
using Vantoria.Game.Tests.Resources;

namespace Vantoria.Game.Tests.Battle;

/// <summary>Elements that choose the targets of their skills and shots.</summary>
public class AimedSpawnTests
{
    /// <summary>
    /// The fan reaches 30 degrees up and 60 down: 20 and -45 lie within it, 45 and -80 outside.
    /// </summary>
    [Theory]
    [InlineData(20, true)]
    [InlineData(45, false)]
    [InlineData(-45, true)]
    [InlineData(-80, false)]
    public void A_fan_is_as_wide_to_the_left_as_to_the_right(float angle, bool isFound)
    {
        using var run = new SkillElementRun();
        // SinCos gives the sine first, so y is the height and z the way ahead: 20 degrees put the
        // unit at about y 3.4, z 9.4.
        var (y, z) = MathF.SinCos(float.DegreesToRadians(angle));
        foreach (var side in new[] { 1, -1 })
        {
            // The unit of the first side has to go, or it would still be there for the second.
            run.Battle.enemyUnits.Clear();
            run.Owner.Transform.Rotation = Maths.Look(new(0, 0, side));
            run.Unit(y: y * 10, z: z * 10 * side);
            var element = run.Element<QorSkillTriangleTargetSpawnElement2>(fan =>
                (fan.targetUpAngle, fan.targetDownAngle, fan.setTargetData, fan.useSukaSkill) = (30, 60, true, false));
            element.Transform.Rotation = run.Owner.Transform.Rotation;

            element.RunElement();

            Assert.Equal(isFound, run.Owner.GetEnemyTargetID() != 0);
        }
    }

    [Fact]
    public void How_far_a_target_is_decides_what_is_started_there()
    {
        using var run = new SkillElementRun(Mark("close"), Mark("distant"), Mark("miss"));
        var element = run.Element<QorSkillTriangleTargetSpawnElement2>(fan =>
        {
            (fan.generateSkills, fan.sukaSkillName) =
                ([new() { range = 5, generateSkillAssetName = "close" }, new() { range = 15, generateSkillAssetName = "distant" }], "miss");
            fan.MaximumSpawnOfTargetHitCounts = true;
        });
        run.Unit(z: 10);
        run.Unit(z: 4);
        run.Unit(z: 18);

        for (var i = 0; i < 5; i++)
            element.RunElement();

        // The nearest comes first, whatever the order of placing. 4 lies within range 5, 10 within
        // 15, and 18 within neither, so the skill of sukaSkillName is started, at z 0 and not at a
        // unit. Of the five runs, two start nothing.
        Assert.Equal([("close", 4), ("distant", 10), ("miss", 0)], Begun(element));
    }

    [Fact]
    public void Whoever_stands_ahead_is_aimed_at_after_those_in_the_fan()
    {
        using var run = new SkillElementRun();
        var inFan = run.Unit(z: 8);
        // At y 3, z 1 this unit is about 72 degrees up, far outside the 20, but still ahead; the
        // next one has a negative z and is not chosen.
        var beside = run.Unit(y: 3, z: 1);
        run.Unit(y: -3, z: -1.5f);
        var element = run.Element<QorSkillTriangleTargetSetElement>(aim => aim.targetUpAngle = aim.targetDownAngle = 20);

        var aimedAt = new int[3];
        for (var i = 0; i < aimedAt.Length; i++)
        {
            element.RunElement();
            aimedAt[i] = run.Owner.GetEnemyTargetID();
        }

        // The unit in the fan comes before the nearer one beside it, and the third run begins
        // again at the front.
        Assert.Equal([inFan.GetID(), beside.GetID(), inFan.GetID()], aimedAt);
    }

    [Fact]
    public void Copies_are_shared_out_and_the_nearest_get_more()
    {
        using var run = new SkillElementRun(Author.Template("copy", o => o.With<QorCopyAvatarBattleController2>(copy =>
            copy.mySkillManager = o.With<QorSkillManager2>(skills => skills.myBattleController = copy))));
        run.Unit(z: 15);
        run.Unit(z: 5);
        run.Unit(z: 10);
        var element = run.Element<QorSkillTriangleTargetCopyAvatarElement2>(copies => (copies.generateCopyAvatarAssetName, copies.runCount,
            copies.targetSelectMode) =
            ("copy", 5, QorSkillTriangleTargetCopyAvatarElement2.TargetSelectMode.NearToFarAverage));

        for (var i = 0; i < 5; i++)
            element.RunElement();

        var made = Objects.All<QorCopyAvatarBattleController2>();
        // Five copies for three targets are one each and two over, which go to the nearest: 2, 2
        // and 1. They are listed target by target, not in turns.
        Assert.Equal([5, 5, 10, 10, 15], made.Select(copy => copy.Transform.Position.Z));
        Assert.All(made, copy => Assert.Equal(run.Owner, copy.originalBattleController));
    }

    /// <summary>
    /// Within the 30 degrees a shot goes straight for the unit, beyond them it stops at the edge.
    /// In the last row the owner is 0.5 higher than a unit 1.5 ahead: atan(-0.5 / 1.5) is -18.4
    /// degrees.
    /// </summary>
    [Theory]
    [InlineData(10, 10)]
    [InlineData(60, 30)]
    [InlineData(-40, -30)]
    [InlineData(0, -18.4f, .5f)]
    public void A_shot_flies_from_where_its_owner_is_by_now_and_never_leaves_the_fan(float angle, float shotAngle, float hasRisen = 0)
    {
        using var run = new SkillElementRun(Shot());
        var (y, z) = MathF.SinCos(float.DegreesToRadians(angle));
        // Near enough to reach into the fan.
        run.Unit(y: y * 1.5f, z: z * 1.5f);
        var element = run.Element<QorSkillTriangleRotationSpawnElement2>(fan =>
        {
            (fan.spawnAssetNames, fan.targetUpAngle, fan.targetDownAngle) = (["shot"], 30, 30);
            fan.targetSearchMode = QorSkillTriangleRotationSpawnElement2.TargetSearchMode.RunTime;
        });
        // Moved after the element was made: a position remembered from then would give 0 degrees
        // in the last row.
        run.Owner.Transform.Position += new Vector3(0, hasRisen, 0);

        element.RunElement();

        var forward = Objects.All<QorExBulletBattleController>().Single().Transform.Forward;
        Assert.Equal(shotAngle, float.RadiansToDegrees(MathF.Atan2(forward.Y, forward.Z)), 0.1f);
    }

    [Theory]
    [InlineData(10, 0)]
    [InlineData(25, 6)]
    public void A_throw_comes_down_at_its_target(float z, float y)
    {
        using var run = new SkillElementRun(Author.Template("ball", o => o.With<QorParabolaBulletBattleController2>()));
        run.Owner.SetEnemyTargetData(run.Unit(y: y, z: z).GetID());
        var element = run.Element<QorSkillParabolaSpawnElement2>(thrower => (thrower.spawnAssetNames, thrower.isContainedOffset, thrower.vx_ratio) =
            (["ball"], false, 0.5f));

        element.RunElement();

        var push = Objects.All<QorParabolaBulletBattleController2>().Single().v0;
        // With a vx_ratio of 0.5 the forward push is half the distance per second: 5 for z 10 and
        // 12.5 for z 25. Both therefore land after 2 s, and the upward push has to make up for
        // gravity and for the target's height.
        const float time = 2;
        Assert.Equal(new(0, y, z), push * time + PhysicsWorld.Gravity * (time * time / 2), Near);
    }

    [Theory]
    [InlineData(1)]
    [InlineData(1.5f)]
    public void What_a_large_one_throws_flies_no_nearer_to_the_camera(float scale)
    {
        using var run = new SkillElementRun(Author.Template("ball", o =>
        {
            o.With<RigidBody>();
            o.Child("Model").With<MeshRenderer>();
            o.With<QorSkillManager2>();
            o.With<QorParabolaBulletBattleController2>();
        }));
        run.Owner.mySkillManager!.skillScaleSize = scale;
        run.Owner.SetEnemyTargetData(run.Unit(z: 9).GetID());

        run.Element<QorSkillParabolaSpawnElement2>(thrower => thrower.spawnAssetNames = ["ball"]).RunElement();
        run.Run.Seconds(0.1f);

        Assert.Equal(35, Objects.All<MeshRenderer>().Single(model => model.Object.Name == "Model").Transform.Position.X, 0.1f);
    }

    [Fact]
    public void Whoever_is_drawn_twice_gets_the_better_skill()
    {
        using var run = new SkillElementRun(Mark("once"), Mark("twice"), Mark("nobody"));
        var element = run.Element<QorSkillTargetChoiceCountSpawnElement>(draw =>
        {
            draw.m_SpawnAssetDatas = [new() { name = "once", type = QorSkillTargetChoiceCountSpawnElement.SpawnAllType.ParallelSkill },
                new() { name = "twice", type = QorSkillTargetChoiceCountSpawnElement.SpawnAllType.ParallelSkill }];
            draw.m_SpawnSukaAssetData = new() { name = "nobody", type = QorSkillTargetChoiceCountSpawnElement.SpawnAllType.ParallelSkill };
            (draw.m_IsSearchEnemy, draw.m_TargetChoiceCount) = (true, 5);
            draw.m_SpawnPositionMode = QorSkillTargetChoiceCountSpawnElement.SpawnPositionMode.Target;
        });
        element.RunElement();
        Assert.Equal([("nobody", 0)], Begun(element));

        run.Unit(z: 6);
        run.Unit(z: 3);
        run.Unit(z: 9);
        element.RunElement();
        // Five draws over three units give 2, 2 and 1, the nearer ones first. The number of draws
        // picks the entry of m_SpawnAssetDatas: one draw the first, two the second. The skill of
        // the run without targets is still alive and so still listed.
        Assert.Equal([("nobody", 0), ("twice", 3), ("twice", 6), ("once", 9)], Begun(element));
    }

    /// <summary>
    /// With loops 0 the base element fills all five spawns in turn. The other element stops after
    /// its loops: 1 x 2 targets, then 2 x 2, both under the limit of 5.
    /// </summary>
    [Theory]
    [InlineData(0, "3 7 3 7 3")]
    [InlineData(1, "3 7")]
    [InlineData(2, "3 7 3 7")]
    [InlineData(0, "3 7 7 7 7", true)]
    public void Skills_go_round_among_the_targets_that_are_left(int loops, string places, bool falls = false)
    {
        using var run = new SkillElementRun(Mark("mark"), Mark("last"));
        run.Unit(z: 7);
        var first = run.Unit(z: 3);
        QorSkillSearchTargetsSpawnElement element = loops == 0 ? run.Element<QorSkillSearchTargetsSpawnElement>(Set)
            : run.Element<QorSkillSearchTargetsOneSpawnElement>(one =>
            {
                Set(one);
                one.m_MaxLoopSpawnCount = loops;
            });

        element.RunElement();
        // The first skill has begun inside RunElement, so one 3 remains; the later ones, the
        // "last" skills included, go to 7.
        if (falls)
            first.nowMode = CharaMode.Dead;
        // Outlasts five spawns at 0.05 s and two last skills at 0.1 s, 0.45 s together.
        run.Run.Seconds(0.5f);

        var begun = Begun(element);
        Assert.Equal(places, string.Join(' ', begun.Where(skill => skill.Name == "mark").Select(skill => skill.Z)));
        Assert.Equal([falls ? 7 : 3, 7], begun.Where(skill => skill.Name == "last").Select(skill => skill.Z));

        static void Set(QorSkillSearchTargetsSpawnElement search)
        {
            (search.m_MaxTargetCount, search.m_MaxSpawnCount, search.m_SpawnSkillName, search.m_2ndSpawnSkillName) = (2, 5, "mark", "last");
            (search.m_SpawnDelayTime, search.m_2ndSpawnDelayTime) = (0.05f, 0.1f);
        }
    }

    [Fact]
    public void The_same_few_are_struck_again_and_again_the_nearer_the_harder()
    {
        using var run = new SkillElementRun();
        var (near, far, left) = (run.Unit(z: 2), run.Unit(z: 4), run.Unit(z: -5));
        run.Run.Frames(2);
        var element = run.Element<QorSkillAreaRangeTargetElement2>(area =>
        {
            (area.hitRadius, area.HitEnemyNum) = (8, 2);
            area.generateNormalSkills =
            [
                new() { range = 3, atkPowerRate = 2, generateSkillAssetName = "blow" }, new() { range = 8, generateSkillAssetName = "blow" },
            ];
        });

        run.Strike(element);
        run.Strike(element);

        // The unit at 2 lies within range 3 and is struck at rate 2; the one at 4 falls to the
        // entry for range 8. The unit at -5 is inside the radius of 8 too, but HitEnemyNum takes
        // two, and the second strike returns to the same two instead of moving on.
        Assert.Equal([200, 200], near.Blows.Select(blow => blow.Atk));
        Assert.Equal([100, 100], far.Blows.Select(blow => blow.Atk));
        Assert.Empty(left.Blows);
    }

    [Fact]
    public void Later_runs_shoot_something_else()
    {
        using var run = new SkillElementRun(Mark("early"), Mark("late"));
        var element = run.Element<QorSkillRuncountTargetSpawnElement2>(spawn =>
        {
            spawn.setSkillDataType = QorSkillTargetSpawnElement2.SetSkillDataType.ParentSkill;
            spawn.spawnAssetGroup =
            [
                new() { startRunCount = 1, endRunCount = 3, assetList = [new() { assetPath = "early" }] },
                new() { startRunCount = 4, endRunCount = 9, assetList = [new() { assetPath = "late", rate = 1 }, new() { assetPath = "early" }] },
            ];
        });

        for (var i = 0; i < 4; i++)
        {
            element.AddRunFrameCount();
            element.RunElement();
        }

        // Four runs, three skills: counted from 1, the end of a group does not belong to it. Runs
        // 1 and 2 are early, 3 falls between the groups, 4 is late. In the second group "late" is
        // the entry that is given a rate.
        Assert.Equal(["early", "early", "late"], Begun(element).Select(skill => skill.Name));
    }

    static bool Near(Vector3 x, Vector3 y) => Vector3.Distance(x, y) < 0.01f;

    static string NameOf(QorSkill2 skill) => skill.Object.Name.Replace("(Clone)", "");

    /// <summary>
    /// An endTime of 5 s outlasts the half second that a test with marks runs at most, so Begun
    /// still finds the skills.
    /// </summary>
    static Template Mark(string name) => Author.Template(name, o => o.With<QorSkill2>(skill => skill.endTime = 5));

    static Template Shot() => Author.Template("shot", o => o.With<QorExBulletBattleController>(shot =>
        shot.mySkillManager = o.With<QorSkillManager2>(skills => skills.myBattleController = shot)));

    /// <summary>
    /// A skill counts once it has an owner; the parentSkill under which the element itself runs is
    /// left out.
    /// </summary>
    static (string Name, float Z)[] Begun(QorSkillBaseElement2 maker) =>
        [.. Objects.All<QorSkill2>().Where(skill => skill.ownerID != 0 && skill != maker.parentSkill)
            .Select(skill => (NameOf(skill), skill.Transform.Position.Z))];
}
