/*
 * Runs single skill elements by hand and checks what they spawn, where it appears and whom it aims
 * at. Each test builds a SkillElementRun from templates, sets up the owner and its foes, creates
 * an element with its settings and calls RunElement once for each spawn it wants. The results are
 * then read from the element, the owner or the scene-wide list of living objects. The helpers at
 * the end make the templates: a light marks a plain child, a bullet controller a shot and a
 * QorSkill2 a started skill. Elements that count their own steps also need AddRunFrameCount before
 * each run.
 */
namespace Vantoria.Game.Tests.Battle;

public class SpawnElementTests
{
    /// <summary>
    /// Four runs over three names show what happens past the end of the list: Loop goes back to
    /// "a", Clamp stays on "c".
    /// </summary>
    [Theory]
    [InlineData(SpawningElement.SpawnMode.Loop, "abca")]
    [InlineData(SpawningElement.SpawnMode.Clamp, "abcc")]
    public void Children_come_in_their_order(SpawningElement.SpawnMode mode, string order)
    {
        using var run = new SkillElementRun(Thing("a"), Thing("b"), Thing("c"));
        var element = run.Element<QorSkillSpawnElement2>(spawn => (spawn.spawnAssetNames, spawn.spawnMode) = (["a", "b", "c"], mode));

        var made = "";
        for (var i = 0; i < order.Length; i++)
        {
            element.RunElement();
            // The first letter is enough to tell the children apart, and it leaves out whatever
            // instantiation appends to the name.
            made += element.spawnedObject!.Name[0];
        }

        Assert.Equal(order, made);
    }

    /// <summary>
    /// The offset is added to the owner's position without scaling, (0, 5, 0) + (0, 1, 3) = (0, 6,
    /// 3), although skillScaleSize doubles the shot itself. The shot also takes over the owner's
    /// layer and its ID as topOwnerID, and hangs below the node for battle objects.
    /// </summary>
    [Fact]
    public void A_new_unit_fights_for_its_owner()
    {
        using var run = new SkillElementRun(Shot("shot"));
        run.Owner.mySkillManager!.skillScaleSize = 2;
        run.Owner.Transform.Position = new(0, 5, 0);
        var element = run.Element<QorSkillSpawnElement2>(spawn => (spawn.spawnAssetNames, spawn.positionOffset) = (["shot"], new(0, 1, 3)));

        element.RunElement();

        var shot = element.spawnedObject!.Get<QorExBulletBattleController>()!;
        Assert.Equal((new Vector3(0, 6, 3), 2, (int)Layer.Player), (shot.Transform.Position, shot.Transform.LocalScale.X, shot.Object.Layer));
        Assert.Equal((run.Owner, run.Owner.GetID(), run.Battle.battleObjectsNode),
            (shot.parentBattleController, shot.mySkillManager!.topOwnerID, shot.Transform.Parent));
    }

    /// <summary>
    /// The owner stands at y 5, the princess at (0, 3, -20) and the enemy at (0, 1, 9), so each
    /// expected place tells whose position was used. Princess borrows only her height and leaves z
    /// at 0, while PrincessXYZ takes her whole position.
    /// </summary>
    [Theory]
    [InlineData(QorSkillSpawnElement2.PositionAdjustMode.Default, 5, 0)]
    [InlineData(QorSkillSpawnElement2.PositionAdjustMode.FitParentFoot, 5.7f, 0)]
    [InlineData(QorSkillSpawnElement2.PositionAdjustMode.Princess, 3, 0)]
    [InlineData(QorSkillSpawnElement2.PositionAdjustMode.PrincessXYZ, 3, -20)]
    [InlineData(QorSkillSpawnElement2.PositionAdjustMode.TargetPointBottomLowerPrincess, 0, 0)]
    [InlineData(QorSkillSpawnElement2.PositionAdjustMode.TargetLink, 1, 9)]
    public void A_child_appears_where_its_mode_says(QorSkillSpawnElement2.PositionAdjustMode mode, float y, float z)
    {
        using var run = new SkillElementRun(Thing("child"));
        run.Owner.Transform.Position = new(0, 5, 0);
        run.Battle.Field.Princess = run.Run.Make<QorPrincessBattleController2>(princess => princess.Object.At(0, 3, -20));
        var enemy = run.Unit(y: 1, z: 9);
        run.Owner.SetEnemyTargetData(enemy.GetID());
        var element = run.Element<QorSkillSpawnElement2>(spawn => (spawn.spawnAssetNames, spawn.positionAdjustMode) = (["child"], mode));
        element.parentSkill!.Transform.LocalScale = new(2);
        // The enemy is both the owner's target and the skill's target node, so a mode finds the
        // same place through either one.
        element.parentSkill.SetSkillTargetNode(enemy.Transform);

        element.RunElement();

        Assert.Equal(new Vector3(0, y, z), element.spawnedObject!.Transform.Position);
    }

    /// <summary>
    /// The element's default limit is 20 degrees up or down. A target at 10 gets the "aimed" child
    /// turned to exactly 10, while one at 30 gets the "out" child, turned only to 20.
    /// </summary>
    [Theory]
    [InlineData(0, "aimed", 0)]
    [InlineData(10, "aimed", 10)]
    [InlineData(30, "out", 20)]
    [InlineData(-30, "out", -20)]
    public void A_target_too_steep_gets_another_child_shot_at_the_limit(float angle, string child, float shotAngle)
    {
        using var run = new SkillElementRun(Thing("aimed"), Thing("out"));
        // SinCos returns the sine first, so y is the height and z the distance ahead. At 30
        // degrees the enemy stands at about (0, 25, 43.3), always 50 away from the origin.
        var (y, z) = MathF.SinCos(float.DegreesToRadians(angle));
        var enemy = run.Unit(y: y * 50, z: z * 50);
        run.Owner.SetEnemyTargetData(enemy.GetID());
        var element = run.Element<QorSkillTargetSpawnElement2>(spawn => (spawn.spawnAssetNames, spawn.spawnOutAssetNames) = (["aimed"], ["out"]));

        element.RunElement();

        // Single also proves that just one of the two children was made.
        var made = Objects.All<Light>().Single().Object;
        var forward = made.Transform.Forward;
        Assert.StartsWith(child, made.Name);
        // The angle is measured from the z axis towards y, the same way the enemy was placed, so
        // both can be compared in degrees.
        Assert.Equal(shotAngle, float.RadiansToDegrees(MathF.Atan2(forward.Y, forward.Z)), 0.1f);
    }

    /// <summary>
    /// The owner is given no target here, so the shot's transform can only come from the element's
    /// own selector.
    /// </summary>
    [Fact]
    public void A_shot_follows_the_target_that_the_element_found()
    {
        using var run = new SkillElementRun(Shot("shot"));
        var enemy = run.Unit(z: 9);
        var element = run.Element<QorSkillTargetSpawnElement2>(spawn => (spawn.spawnAssetNames, spawn.isEnabledTargetSelector, spawn.setTargetType) =
            (["shot"], true, QorSkillTargetSpawnElement2.SetTargetType.Transform));

        element.RunElement();

        Assert.Equal(enemy.GetTargetTransform(), Objects.All<QorExBulletBattleController>().Single().targetTransform);
    }

    /// <summary>
    /// Units at z 3 and z -10.5 are within the default area and the one at z 12 is not. The area
    /// reaches behind the element as well as ahead.
    /// </summary>
    [Fact]
    public void Each_target_in_the_area_gets_one_skill()
    {
        using var run = new SkillElementRun(Author.Template("mark", o => o.With<QorSkill2>(skill => skill.endTime = 5)));
        var (near, far) = (run.Unit(z: 3), run.Unit(z: -10.5f));
        run.Unit(z: 12);
        var element = run.Element<QorSkillAreaTargetElement2>(area => (area.generateSkillAssetNames, area.limmitOfTargetHitCounts) =
            (["mark"], true));

        // Four runs for two reachable targets: limmitOfTargetHitCounts keeps the two spare runs
        // from marking anyone a second time.
        for (var i = 0; i < 4; i++)
            element.RunElement();

        // Skills without a hit target are dropped. The order matters too, since the nearer unit
        // has to be marked first.
        Assert.Equal([near.GetID(), far.GetID()], Objects.All<QorSkill2>().Select(skill => skill.hitTargetID).Where(id => id != 0));
    }

    /// <summary>
    /// The element hangs 8 above the ground with a reach of 5, and the near unit is at z 3.
    /// Measured in space it is about 8.5 away and out of reach, which is the result for moment 0.
    /// With moment 1 the height doesn't count, so the distance is 3 and it is struck. The unit at z
    /// 12 is too far either way.
    /// </summary>
    [Theory]
    [InlineData(1, 1)]    // by a tap: in mid-air
    [InlineData(0, 0)]
    public void Height_keeps_nobody_who_is_tapped_in_a_flight_from_foes_below(int moment, int struck)
    {
        using var run = new SkillElementRun(Author.Template("mark", o => o.With<QorSkill2>(skill => skill.endTime = 5)));
        run.Unit(z: 3);
        run.Unit(z: 12);
        var element = run.Element<QorSkillAreaTargetElement2>(area => (area.areaLength, area.generateSkillAssetNames, area.limmitOfTargetHitCounts) =
            (5, ["mark"], true));
        element.parentSkill!.moment = moment;
        element.Transform.Position = new(0, 8, 0);

        for (var i = 0; i < 2; i++)
            element.RunElement();

        Assert.Equal(struck, Objects.All<QorSkill2>().Count(skill => skill.hitTargetID != 0));
    }

    /// <summary>
    /// The element steps through the foes on each run and begins again after the last one, skipping
    /// whoever is dead.
    /// </summary>
    [Fact]
    public void Whoever_has_fallen_is_passed_over_as_long_as_others_stand()
    {
        using var run = new SkillElementRun();
        var foes = new[] { run.Unit(z: 3), run.Unit(z: 6), run.Unit(z: 9) };
        var element = run.Element<QorSkillTriangleTargetSetElement>();

        // Foe 0 falls after the first run, so the fourth run wraps past it to 1. Foe 2 falls after
        // the fourth, which leaves only 1 for the fifth.
        Assert.Equal([0, 1, 2, 1, 1], new[] { Next(falls: 0), Next(), Next(), Next(falls: 2), Next(falls: 1) });
        // Now all three are down, and the owner must still have foe 1 as its target. A missing
        // target would give -1 here.
        Assert.Equal(1, Next());

        int Next(int falls = -1)
        {
            element.RunElement();
            // The fall comes after the run, so it changes the choice of the next call and not the
            // one returned now.
            if (falls >= 0)
                foes[falls].nowMode = CharaMode.Dead;
            return Array.FindIndex(foes, foe => foe.GetID() == run.Owner.GetEnemyTargetID());
        }
    }

    /// <summary>
    /// Only the first case leaves the thing open to harm, and then it is the nearest target at z 3.
    /// Made invulnerable, or with nothing but a trigger as its collider, it must be passed over for
    /// an enemy at z 6. The rule is checked for two elements and for the selector on its own.
    /// </summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(false, true)]
    public void Nothing_is_aimed_at_a_thing_that_nothing_can_harm(bool isSafe, bool isArea)
    {
        using var run = new SkillElementRun(Author.Template("mark", o => o.With<QorSkill2>(skill => skill.endTime = 5)));
        var thing = run.Unit<QorGimmickBattleController2>(Layer.Gimmick, 0, 3, thing =>
        {
            thing.SetMuteki(isSafe);
            var shape = thing.Object.Get<SphereCollider>()!;
            shape.IsTrigger = isArea;
            thing.myAvatar = thing.Object.With<QorAvatar>(model => model.myColliders = [shape]);
        });
        // The thing is moved from the enemies' list to the gimmicks' so that searches meet it as a
        // gimmick.
        run.Battle.enemyUnits.Remove(thing);
        run.Battle.gimmickUnits.Add(thing);
        // The second unit is created only when the thing can't be a target, so the first case has
        // no other candidate.
        var nearest = isSafe || isArea ? run.Unit(z: 6).GetID() : thing.GetID();

        Aim<QorSkillTriangleTargetSetElement>(_ => { });
        Assert.Equal(nearest, run.Owner.GetEnemyTargetID());
        Aim<QorSkillAreaTargetElement2>(area => area.generateSkillAssetNames = ["mark"]);
        Assert.Contains(Objects.All<QorSkill2>(), skill => skill.hitTargetID == nearest);

        var selector = new QorSkillTargetSelector();
        selector.SearchTarget(Vector3.Zero, Layers.Mask((int)Layer.Enemy, (int)Layer.Gimmick), 1, searchCoin: false);
        Assert.Equal(nearest, selector.ChoiceTarget());

        void Aim<T>(Action<T> set) where T : QorSkillBaseElement2
        {
            var element = run.Element(set);
            // The gimmick layer is added to the skill's mask, which keeps the layers already in
            // it. Without it the thing might be passed over for its layer alone, and the test
            // would prove nothing.
            element.parentSkill!.hitLayerMask |= Layers.Mask((int)Layer.Gimmick);
            element.RunElement();
        }
    }

    /// <summary>
    /// SkillScale multiplies the default radius by skillScaleSize, 5 x 3 = 15, while None leaves it
    /// at 5.
    /// </summary>
    [Theory]
    [InlineData(QorSkillScaleSphereSpawnElement.ScaleMode.None, 5)]
    [InlineData(QorSkillScaleSphereSpawnElement.ScaleMode.SkillScale, 15)]
    public void Children_spread_in_the_plane_of_the_battle(QorSkillScaleSphereSpawnElement.ScaleMode mode, float radius)
    {
        using var run = new SkillElementRun(Shot("shot"));
        run.Owner.mySkillManager!.skillScaleSize = 3;
        var element = run.Element<QorSkillScaleSphereSpawnElement>(spawn =>
            (spawn.spawnAssetNames, spawn.isBulletSpawn, spawn.scaleMode) = (["shot"], true, mode));

        for (var i = 0; i < 60; i++)
            element.RunElement();

        var places = Objects.All<QorExBulletBattleController>().Select(shot => shot.Transform.Position).ToArray();
        Assert.All(places, place => Assert.Equal(0, place.X));
        // The furthest of 60 shots has to lie in the outer half of the radius but not beyond it.
        // That catches a scale that is left out as well as one applied where it shouldn't be.
        Assert.InRange(places.Max(place => place.Length()), radius / 2, radius);
    }

    /// <summary>
    /// With ModelScale the shot's transform stays at scale 1, although the owner's skillScaleSize
    /// of 2 is still handed on to the shot's skill manager. The target is kept as a fixed point,
    /// (0, 0, 9), and not only as a unit to follow.
    /// </summary>
    [Fact]
    public void A_shot_out_of_a_part_flies_to_where_the_target_was()
    {
        using var run = new SkillElementRun(Shot("shot"));
        run.Owner.mySkillManager!.skillScaleSize = 2;
        run.Owner.SetEnemyTargetData(run.Unit(z: 9).GetID());
        var element = run.Element<QorSkillNodeSpawnElement>(spawn => (spawn.spawnAssetNames, spawn.scaleType, spawn.targetType) =
            (["shot"], QorSkillNodeSpawnElement.ScaleType.ModelScale, QorSkillNodeSpawnElement.TargetType.DependOnBCAndLockTargetPosition));

        element.RunElement();

        var shot = Objects.All<QorExBulletBattleController>().Single();
        Assert.Equal((1, 2), (shot.Transform.LocalScale.X, shot.mySkillManager!.skillScaleSize));
        Assert.Equal(new Vector3(0, 0, 9), shot.targetLockPosition);
    }

    /// <summary>
    /// The owner is turned by 180 degrees and faces -z. A ship that ignores this looks along +z,
    /// any other takes over the owner's direction.
    /// </summary>
    [Theory]
    [InlineData(true, 1)]
    [InlineData(false, -1)]
    public void A_called_ship_faces_its_own_way_or_the_owners(bool ignoresOwner, float z)
    {
        using var run = new SkillElementRun(Author.Template("ship", o => o.With<QorShipBattleController2>(ship =>
            ship.mySkillManager = o.With<QorSkillManager2>(skills => skills.myBattleController = ship))));
        run.Owner.Transform.Rotation = Maths.AngleAxis(180, Vector3.UnitY);
        var element = run.Element<QorSkillShipSpawnElement2>(spawn =>
            (spawn.spawnAssetNames, spawn.skillLevel, spawn.ignoreRightLeftDirection) = (["ship"], 3, ignoresOwner));

        element.RunElement();

        var ship = Objects.All<QorShipBattleController2>().Single();
        // The skill index counts from zero, so level 3 selects index 2.
        Assert.Equal((3, 2), (ship.skillLevel, ship.normalSkillIndex));
        Assert.Equal(z, ship.Transform.Forward.Z, 0.001f);
    }

    /// <summary>
    /// The look ahead passes over neither unit's order of creation nor distance: the one at z 9 was
    /// made second but is met first. The skill starts at z 8, just before it, with x taken from
    /// offsetX.
    /// </summary>
    [Fact]
    public void A_look_ahead_starts_one_skill_at_the_nearest_thing()
    {
        using var run = new SkillElementRun(Mark());
        run.Owner.Transform.Position = new(0, 20, 0);
        run.Unit(z: 12);
        run.Unit(z: 9);
        run.Run.Frames(2);
        var element = run.Element<QorSkillRaycastSpawnElement2>(look => (look.spawnSkillName, look.offsetX) = ("mark", 1));

        // Three runs must leave a single skill, so the element stops once it has found something.
        // The frames between the runs give a second one time to show.
        for (var i = 0; i < 3; i++)
        {
            element.RunElement();
            run.Run.Frames(5);
        }

        Assert.Equal([new(1, 0, 8)], Marks(element));
    }

    /// <summary>
    /// Skills start at z 1 and advance by 1 with each run. The first floor ends at z 3.5 unless
    /// there is a wall, so at the edge the fourth step, at z 4, has no ground and no skill is made.
    /// A wall instead holds the later skills at its face, z 3.5.
    /// </summary>
    [Theory]
    [InlineData("edge", "1 2 3")]
    [InlineData("low step", "1 2 3 4 5 6")]
    [InlineData("wall", "1 2 3 3.5 3.5 3.5")]
    public void Skills_walk_along_the_ground(string way, string steps)
    {
        using var run = new SkillElementRun(Mark());
        run.Owner.Transform.Position = new(0, 40, 0);
        // A block's top is its middle plus half its height: -1 + 1 = 0. Along z the shorter floor
        // covers -10.5 to 3.5, the one before the wall -20 to 20.
        Block(new(0, -1, way == "wall" ? 0 : -3.5f), new(4, 2, way == "wall" ? 40 : 14));
        // The second block begins at z 3.5, which is 8.5 less half of 10. As a low step its top is
        // at y 1 and can be climbed, as a wall it is at y 15.
        if (way != "edge")
            Block(new(0, way == "wall" ? 5 : -0.5f, 8.5f), new(4, way == "wall" ? 20 : 3, 10));
        run.Run.Frames(2);
        var element = run.Element<QorSkillGroundFitSpawnElement2>(walk => walk.spawnAssetNames = ["mark"]);
        element.Transform.Position = new(0, 0.5f, 1);

        for (var i = 0; i < 6; i++)
        {
            // The frame count has to move on before every run, as the walk is made of counted
            // steps.
            element.AddRunFrameCount();
            element.RunElement();
        }

        Assert.Equal(steps, string.Join(' ', Marks(element).Select(place => MathF.Round(place.Z, 2))));
    }

    /// <summary>
    /// Four runs with 90 degrees between them put shots on four sides of the enemy, each one facing
    /// it.
    /// </summary>
    [Fact]
    public void Shots_come_from_all_around_and_fly_back_to_the_middle()
    {
        using var run = new SkillElementRun(Shot("shot"));
        run.Owner.mySkillManager!.skillScaleSize = 2;
        var enemy = run.Unit(y: 3, z: 30);
        var element = run.Element<QorSkillVectorSpawnElement>(around =>
        {
            (around.spawnAssetNames, around.spawnType, around.runCount, around.rotationIntervalAngle) =
                (["shot"], QorSkillVectorSpawnElement.SpawnType.Bullet, 4, 90);
            around.spawnBasePosition = QorSkillVectorSpawnElement.SpawnBasePosition.SkillTargetPosition;
            around.spawnObjectSetType = QorSkillVectorSpawnElement.SpawnObjectSetType.TargetIdAndNodeAndLength;
            // The base position is SkillTargetPosition, so the enemy has to be set on the skill.
            // The owner has no target in this test.
            around.parentSkill!.skillTargetId = enemy.GetID();
        });

        for (var i = 0; i < 4; i++)
            element.RunElement();

        var shots = Objects.All<QorExBulletBattleController>();
        // Rounding to whole numbers hides small errors in a direction but keeps directions 90
        // degrees apart distinct.
        Assert.Equal(4, shots.Select(shot => Rounded(Maths.Normal(Way(shot)))).Distinct().Count());
        Assert.All(shots, shot =>
        {
            Assert.InRange(Way(shot).Length(), 11, 31);
            // The distance differs from case to case, so each shot's maxMoveLength is compared
            // with its own way to the middle, where its flight has to end.
            Assert.Equal(Way(shot).Length(), shot.maxMoveLength, 0.001f);
            // Way points from the enemy to the shot, so a product of -1 means that the shot looks
            // straight back at the enemy.
            Assert.Equal(-1, Vector3.Dot(Maths.Normal(Way(shot)), shot.Transform.Forward), 0.001f);
        });

        Vector3 Way(QorExBulletBattleController shot) => shot.Transform.Position - enemy.GetTargetPoint();
        static Vector3 Rounded(Vector3 way) => new(MathF.Round(way.X), MathF.Round(way.Y), MathF.Round(way.Z));
    }

    /// <summary>
    /// The lowest limit that is not below the health wins, and the limit itself counts. At 0.3 both
    /// 0.8 and 0.5 qualify and 0.5 is taken; at 0.8 exactly it is "high"; at 0.9 no limit qualifies
    /// and nothing starts.
    /// </summary>
    [Theory]
    [InlineData(0.9f, "")]
    [InlineData(0.8f, "high")]
    [InlineData(0.5f, "middle")]
    [InlineData(0.3f, "middle")]
    [InlineData(0.1f, "low")]
    public void The_health_that_is_left_chooses_the_skill(float health, string skill)
    {
        using var run = new SkillElementRun(Mark("high"), Mark("middle"), Mark("low"));
        run.Owner.hpPower = run.Owner.GetMaxHp() * health;
        var element = run.Element<QorSkillHpPercentSpawnElement>(choice => choice.SpawnSkillList =
        [
            new() { limitHPRate = 0.8f, m_GenerateSkillName = "high" },
            new() { limitHPRate = 0.5f, m_GenerateSkillName = "middle" },
            new() { limitHPRate = 0.2f, m_GenerateSkillName = "low" },
        ]);

        element.RunElement();

        // The element's parent skill and skills without an owner are left out. SingleOrDefault
        // fails if two skills were started, and none at all is read as the empty name.
        Assert.Equal(skill,
            Objects.All<QorSkill2>().SingleOrDefault(begun => begun.ownerID != 0 && begun != element.parentSkill)?.Object.Name.Replace("(Clone)", "")
                ?? "");
    }

    /// <summary>
    /// The search keeps the two nearest units, so the third shot goes back to the first of them and
    /// the unit at z 12 never gets one.
    /// </summary>
    [Fact]
    public void Shots_take_the_nearest_targets_in_turn_and_a_new_one_when_theirs_has_fallen()
    {
        using var run = new SkillElementRun(Shot("shot"));
        var (near, far) = (run.Unit(z: 4), run.Unit(z: 8));
        run.Unit(z: 12);
        var element = run.Element<QorSkillTargetZedareSpawnElement>(volley =>
        {
            (volley.spawnAssetNames, volley.targetMode, volley.searchSize) =
                (["shot"], QorSkillTargetZedareSpawnElement.TargetMode.AreaSearch, new(20));
            (volley.searchSortMode, volley.searchMaxCount) = (QorBattleManager.SearchUnitSortMode.MinLength, 2);
            (volley.reTargetMode, volley.reTargetTimes) = (QorSkillTargetZedareSpawnElement.ReTargetMode.TargetDead, [0.2f]);
        });

        for (var i = 0; i < 3; i++)
        {
            element.AddRunFrameCount();
            element.RunElement();
        }
        var shots = Objects.All<QorExBulletBattleController>();
        Assert.Equal([near.GetID(), far.GetID(), near.GetID()], shots.Select(shot => shot.GetEnemyTargetID()));

        near.nowMode = CharaMode.Dead;
        // The shots look for a new target 0.2 seconds after their start, so 0.3 is enough. Those
        // aimed at the fallen unit change to the far one, and the shot already aimed there keeps
        // it.
        run.Run.Seconds(0.3f);
        Assert.All(shots, shot => Assert.Equal(far.GetID(), shot.GetEnemyTargetID()));
    }

    /// <summary>
    /// Without a target the shot heads for a point 20 ahead of the owner at the same height: from
    /// (0, 5, 5) to (0, 5, 25).
    /// </summary>
    [Theory]
    [InlineData(false, 5, 25)]
    [InlineData(true, 7, 9)]
    public void A_shot_follows_the_owners_target_or_flies_ahead(bool hasTarget, float y, float z)
    {
        using var run = new SkillElementRun(Author.Template("shot", o => o.With<QorBulletBattleController2>(shot =>
            shot.mySkillManager = o.With<QorSkillManager2>(skills => skills.myBattleController = shot))));
        run.Owner.Transform.Position = new(0, 5, 5);
        if (hasTarget)
            run.Owner.SetEnemyTargetData(run.Unit(y: 7, z: 9).GetID());
        var element = run.Element<QorSkillTargetHomingSpawnElement2>(spawn => spawn.spawnAssetNames = ["shot"]);

        element.RunElement();

        Assert.Equal(new Vector3(0, y, z), Objects.All<QorBulletBattleController2>().Single().homingTargetPosition);
    }

    /// <summary>
    /// Nested settings must survive the way through the template and its instantiation. If two
    /// copies held the same selector, changing it for one skill would change it for the other.
    /// </summary>
    [Fact]
    public void Settings_in_records_come_out_of_a_template_and_are_not_shared()
    {
        using var run = new SkillElementRun(Author.Template("skill", o =>
        {
            o.With<QorSkillTargetSpawnElement2>(spawn => spawn.skillTargetSelector.areaWidth = 50);
            o.With<QorSkillLimitRepeatBuffElement>(buff => buff.defaultlimitbufftype = [new() { bufftype = BuffType.Guard, maxrepeat = 2 }]);
            o.With<QorSkillMultiMovingElement>(dash => dash.moveInfoArray = [new() { length = 4 }]);
            o.With<QorSkillSphereHitElement4>(ball => ball.hitCustomTarget.hitFriend = true);
        }));
        var template = (SceneObject)QorPatchManager.Instance.GetAssetBundleObject(null, "skill")!;

        var (one, other) = (Objects.Instantiate(template)!, Objects.Instantiate(template)!);

        Assert.Equal(50, one.Get<QorSkillTargetSpawnElement2>()!.skillTargetSelector.areaWidth);
        // The entry is compared by value, so a copy passes.
        Assert.Equal([new() { bufftype = BuffType.Guard, maxrepeat = 2 }], one.Get<QorSkillLimitRepeatBuffElement>()!.defaultlimitbufftype);
        Assert.Equal(4, one.Get<QorSkillMultiMovingElement>()!.moveInfoArray[0].length);
        Assert.True(one.Get<QorSkillSphereHitElement4>()!.hitCustomTarget.hitFriend);
        // Both copies come from one template, so equal values alone wouldn't show that each has a
        // selector of its own.
        Assert.NotSame(one.Get<QorSkillTargetSpawnElement2>()!.skillTargetSelector, other.Get<QorSkillTargetSpawnElement2>()!.skillTargetSelector);
    }

    /// <summary>
    /// The light has no part in the spawning; it gives tests a component by which to find the
    /// child.
    /// </summary>
    static Template Thing(string name) => Author.Template(name, o => o.With<Light>());

    /// <summary>
    /// The shot and its skill manager are linked inside the template, so every instance arrives
    /// with both references set.
    /// </summary>
    static Template Shot(string name) => Author.Template(name, o => o.With<QorExBulletBattleController>(shot =>
        shot.mySkillManager = o.With<QorSkillManager2>(skills => skills.myBattleController = shot)));

    /// <summary>
    /// An end time of 5 keeps the skill alive while a test runs its element several times and then
    /// counts.
    /// </summary>
    static Template Mark(string name = "mark") => Author.Template(name, o => o.With<QorSkill2>(skill => skill.endTime = 5));

    /// <summary>
    /// Returns only the places of skills the element has started: the maker's own parent skill and
    /// skills without an owner don't count.
    /// </summary>
    static Vector3[] Marks(QorSkillBaseElement2 maker) =>
        [.. Objects.All<QorSkill2>().Where(skill => skill.ownerID != 0 && skill != maker.parentSkill).Select(skill => skill.Transform.Position)];

    /// <summary>
    /// The size is the full extent of the box, half of it on each side of the middle. The default
    /// layer marks it as ground and not as a unit.
    /// </summary>
    static void Block(Vector3 middle, Vector3 size)
    {
        var block = new SceneObject("Block").At(middle.X, middle.Y, middle.Z);
        block.Layer = (int)Layer.Default;
        block.With<BoxCollider>(box => box.Size = size);
    }
}
