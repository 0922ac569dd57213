/*
 * Checks how skill elements find their targets and what the blows they deal carry. Most tests put
 * recording units at chosen distances along Z, run an element through Strike, and read each unit's
 * Blows. An element remembers whom it has struck until RepeatElement, so the order of strikes,
 * repeats and moves is part of what is tested. The collider tests drive the element frame by frame
 * instead, since physics reports the contacts.
 */
using Vantoria.Game.Tests.Resources;

namespace Vantoria.Game.Tests.Battle;

public class HitElementTests
{
    /// <summary>
    /// Feeds both the theory on reach and the garbage test, so a new shape is covered by both once
    /// Make knows it.
    /// </summary>
    static readonly string[] shapes = ["capsule", "ball", "critical ball", "moving ball", "moving capsule"];

    public static TheoryData<string> Shapes => new(shapes);

    [Theory]
    [MemberData(nameof(Shapes))]
    public void Whoever_is_in_reach_is_struck_once_until_the_element_repeats(string shape)
    {
        using var run = new SkillElementRun();
        var near = run.Unit(z: 3);
        var far = run.Unit(z: 30);
        var friend = run.Unit(Layer.Player, z: 2);
        // Close enough to be struck, but ShotWait must spare it, as the layer must spare the
        // friend.
        var waiting = run.Unit(z: -2, set: unit => unit.nowMode = CharaMode.ShotWait);
        var element = Make(run, shape);

        run.Strike(element);
        // The second strike must add nothing, because the element still remembers the first.
        run.Strike(element);

        var blow = Assert.Single(near.Blows);
        // Make gives the elements an atkPowerRate of 0.5, which turns an attack of 100 into 50.
        Assert.Equal((50, AttributeType.Goo, 9000, run.Owner), (blow.Atk, blow.AtkAttribute, blow.AtkHitRitu, blow.TopAssailantBc));
        Assert.Empty(far.Blows.Concat(friend.Blows).Concat(waiting.Blows));

        // Clears the memory of who was struck, so the next strike counts again.
        element.RepeatElement();
        run.Strike(element);

        Assert.Equal(2, near.Blows.Count);
    }

    [Fact]
    public void Colliders_strike_what_touches_them_while_the_element_runs()
    {
        using var run = new SkillElementRun();
        var enemy = run.Unit(z: 2);
        var element = run.Element<QorSkillHitElement2>(hit =>
        {
            // The collider starts disabled, so the element has to switch it on while it runs, or
            // no contact comes about.
            hit.Object.With<SphereCollider>(ball => (ball.Radius, ball.IsTrigger, ball.Enabled) = (3, true, false));
            hit.Object.Layer = (int)Layer.SkillHit;
            hit.hitColliders = hit.Object.GetAll<Collider>();
        });

        RunFor(10);
        // Ten frames of lasting contact still make one blow.
        Assert.Single(enemy.Blows);

        element.RepeatElement();
        RunFor(10);
        Assert.Equal(2, enemy.Blows.Count);

        element.SetRunningFlag(false);
        // Switching off takes effect on a later frame, not within the call.
        run.Run.Frames(1);
        Assert.False(element.hitColliders[0].Enabled);

        // The flag is set anew before each run, and the frame afterwards lets physics report the
        // contacts.
        void RunFor(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                element.SetRunningFlag(true);
                element.RunElement();
                run.Run.Frames(1);
            }
        }
    }

    [Fact]
    public void Colliders_elsewhere_strike_for_an_element_and_nobody_twice()
    {
        using var run = new SkillElementRun();
        var (near, far) = (run.Unit(z: 2), run.Unit(z: 8));
        var element = run.Element<QorSkillHitElement2>(hit => Area(hit.Object, 3));
        var lent = new SceneObject("Lent").At(0, 0, 6).With<QorSkillHitNotify>(notify => notify.sendSkillHitElement = element);
        // At z 6 with a radius of 5 this area covers both units, while the element's own radius of
        // 3 reaches only the near one. The near unit is thus touched twice and may be struck once.
        Area(lent.Object, 5).Enabled = true;

        for (var i = 0; i < 10; i++)
        {
            element.SetRunningFlag(true);
            element.RunElement();
            run.Run.Frames(1);
        }
        Assert.Equal((1, 1), (near.Blows.Count, far.Blows.Count));

        static SphereCollider Area(SceneObject o, float radius)
        {
            o.Layer = (int)Layer.SkillHit;
            o.With<RigidBody>(body => (body.IsKinematic, body.UseGravity) = (true, false));
            return o.With<SphereCollider>(ball => (ball.Radius, ball.IsTrigger) = (radius, true));
        }
    }

    /// <summary>
    /// The second row shows that a normal point still names its part and rate, just without
    /// counting as weak. In the third the head is 30 up, where only an element that looks for weak
    /// points finds it.
    /// </summary>
    [Theory]
    [InlineData(PointType.WeakDamagePoint, 1, false, true)]
    [InlineData(PointType.NormalDamagePoint, 1, false, false)]
    [InlineData(PointType.WeakDamagePoint, 30, true, true)]    // looked for
    public void A_point_of_the_body_takes_the_blow(PointType point, float height, bool isLookedFor, bool isWeak)
    {
        var body = AvatarRun.Body("body");
        body.Child("Head").At(0, height).With<SphereCollider>().Object.With<QorAvatarWeakPoint>(head =>
            (head.pointType, head.damagePartsTarget, head.atkPowerRate) = (point, PartsType.Parts2, 3));
        using var run = new SkillElementRun(body);
        var enemy = run.Unit(z: 3);
        run.Dress(enemy, "body");

        var element = Make(run, "ball");
        element.findsWeakPoints = isLookedFor;
        run.Strike(element);

        var blow = Assert.Single(enemy.Blows);
        Assert.Equal((isWeak, PartsType.Parts2, 3), (blow.Weak, blow.DamageTarget, blow.WeakRitu));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_weak_point_far_from_its_body_is_struck_only_by_those_who_look_for_it(bool isLookedFor)
    {
        const float height = 30;
        var body = AvatarRun.Body("body");
        body.Child("Head").At(0, height).With<SphereCollider>().Object.With<QorAvatarWeakPoint>(head => head.pointType = PointType.WeakDamagePoint);
        using var run = new SkillElementRun(body);
        var enemy = run.Unit(z: 1);
        run.Dress(enemy, "body");
        // Moving the unit down by the height of its head brings the head level with the element
        // and takes the body out of reach.
        enemy.Transform.Position = new(0, -height, 1);

        var element = Make(run, "ball");
        element.findsWeakPoints = isLookedFor;
        run.Strike(element);

        // Without the search there must be no blow at all, not even an ordinary one.
        Assert.Equal(isLookedFor ? [true] : [], enemy.Blows.Select(blow => blow.Weak));
    }

    [Fact]
    public void A_part_passes_the_blow_on_to_the_whole_which_takes_one()
    {
        using var run = new SkillElementRun();
        // Out of reach by itself, so its blow can only come through a part.
        var whole = run.Unit(z: 30);
        var parts = new[] { run.Unit(z: 2), run.Unit(z: -2) };
        foreach (var part in parts)
            part.parentBattleController = whole;
        var element = Make(run, "ball");

        run.Strike(element);
        Assert.Single(whole.Blows);

        // Now the whole and both its parts are in reach: three ways to be struck, yet one more
        // blow in all.
        whole.Transform.Position = Vector3.Zero;
        element.RepeatElement();
        run.Strike(element);
        Assert.Equal(2, whole.Blows.Count);
        Assert.Empty(parts.SelectMany(part => part.Blows));
    }

    [Fact]
    public void What_moves_fast_strikes_what_it_passes()
    {
        using var run = new SkillElementRun();
        // At 20 the unit is out of reach from both ends of the way, 0 and 40. Only the sweep
        // between them can strike it.
        var passed = run.Unit(z: 20);
        var element = Make(run, "moving ball");
        run.Strike(element);

        // The way of a stop is swept afterwards.
        run.Owner.mySkillManager!.StartHitStop(0.2f);
        element.Transform.Position = new(0, 0, 40);
        element.RunElement();
        run.Run.Seconds(0.3f);
        // Though the stop of 0.2 seconds is over, time alone must not deliver the blow; the
        // element has to run again.
        Assert.Empty(passed.Blows);

        run.Strike(element);
        Assert.Single(passed.Blows);
    }

    [Fact]
    public void Whoever_moves_takes_coins_along()
    {
        using var run = new SkillElementRun();
        var coin = run.Unit<NotingCoin>(Layer.StageCoin, 0, 20, coin => coin.myUnitType = UnitType.Coin);
        var element = Make(run, "moving capsule");
        // The first run marks where the movement starts, with the coin still out of reach.
        element.RunElement();
        Assert.Null(coin.Taker);

        element.Transform.Position = new(0, 0, 40);
        element.RunElement();

        Assert.Equal(run.Owner, coin.Taker);
    }

    [Fact]
    public void Who_is_gone_before_the_blow_arrives_is_no_fault()
    {
        using var run = new SkillElementRun();
        var (gone, stays) = (run.Unit(z: 2), run.Unit(z: 4));
        var element = run.Element<QorSkillCapsuleHitElement>(capsule => (capsule.hitHeight, capsule.hitSkillPosition, capsule.delayMode,
            capsule.distanceDelayTime) = (20, HitSkillPos.HitPoint, QorSkillCapsuleHitElement.DelayMode.CharacterDistance, 0.1f));

        run.Strike(element);
        // Destroyed between the strike and the delayed blow, so the element holds a target that no
        // longer exists when the delay ends.
        Objects.Destroy(gone.Object);
        // Nothing has arrived yet, which shows that the blow really is delayed.
        Assert.Empty(stays.Blows);
        run.Run.Seconds(0.6f);

        Assert.Single(stays.Blows);
    }

    /// <summary>
    /// Add would give 12000 + 3000 = 15000 but stops at 10000, while Normal passes on the skill's
    /// 12000 without a cap. Value ignores the skill, and its -5 becomes 0.
    /// </summary>
    [Theory]
    [InlineData(QorSkillSphereCriticalHitElement2.CriticalMode.Add, 3000, 10000)]
    [InlineData(QorSkillSphereCriticalHitElement2.CriticalMode.Normal, 3000, 12000)]
    [InlineData(QorSkillSphereCriticalHitElement2.CriticalMode.Value, -5, 0)]
    [InlineData(QorSkillSphereCriticalHitElement2.CriticalMode.AllwaysInvalidDeffence, 0, 20000)]
    public void A_blow_can_have_a_critical_chance_of_its_own(QorSkillSphereCriticalHitElement2.CriticalMode mode, int value, int chance)
    {
        using var run = new SkillElementRun();
        var enemy = run.Unit(z: 2);
        var element = run.Element<QorSkillSphereCriticalHitElement2>(ball => (ball.criticalMode, ball.criticalValue) = (mode, value));
        element.parentSkill!.atkCriticalPower = 12000;

        run.Strike(element);

        Assert.Equal(chance, enemy.Blows[0].CriticalData!.rate);
    }

    /// <summary>
    /// The rate runs from 1.5 near the middle to 0.5 at the edge, so an attack of 100 gives 150 at
    /// 4 and 100 at 7.5. At 10.9 the unit's centre is beyond the radius of 10, yet it is still
    /// struck, at the lowest rate.
    /// </summary>
    [Theory]
    [InlineData(4, 150)]
    [InlineData(7.5f, 100)]
    [InlineData(10.9f, 50)]
    public void A_blow_can_be_harder_near_the_middle(float distance, float strength)
    {
        using var run = new SkillElementRun();
        var enemy = run.Unit(z: distance);

        run.Strike(run.Element<QorSkillSphereHitRangeAtkPowerElement>(ball => (ball.hitRadius, ball.atkPowerRateMinMax) = (10, new(0.5f, 1.5f))));

        Assert.Equal(strength, enemy.Blows[0].Atk, 0.01f);
    }

    [Fact]
    public void A_lasting_touch_makes_no_garbage()
    {
        using var run = new SkillElementRun();
        run.Unit(z: 2);
        StrikingElement[] elements = [.. shapes.Select(shape => Make(run, shape))];
        // Strikes and one more run come before the measuring, so that the first contact and
        // anything set up only once do not count as garbage.
        foreach (var element in elements)
            run.Strike(element);
        foreach (var element in elements)
            element.RunElement();

        Assert.Equal(0, Garbage.Of(() =>
        {
            foreach (var element in elements)
                element.RunElement();
        }));
    }

    /// <summary>
    /// Any name not listed falls through to the moving capsule, so a new shape needs an arm of its
    /// own or it silently tests that one again.
    /// </summary>
    static StrikingElement Make(SkillElementRun run, string shape)
    {
        return shape switch
        {
            "capsule" => Half<QorSkillCapsuleHitElement>(),
            "ball" => Half<QorSkillSphereHitElement3>(),
            "critical ball" => Half<QorSkillSphereCriticalHitElement2>(),
            "moving ball" => Half<QorSkillMovingHitElement4>(),
            _ => Half<QorSkillMovingCapsuleHitElement2>(),
        };

        T Half<T>() where T : StrikingElement => run.Element<T>(element => element.atkPowerRate = 0.5f);
    }

    /// <summary>
    /// Records who takes the coin instead of collecting it, so a test can tell whether and by whom
    /// it was touched.
    /// </summary>
    sealed class NotingCoin : QorCoinBattleController2
    {
        public QorBattleController2? Taker { get; private set; }

        public override void HitManual(QorBattleController2? pbc) => Taker = pbc;
    }

    [Theory]
    [InlineData(false, 1)]
    [InlineData(true, 2)]
    public void A_beam_strikes_whom_it_crosses_until_a_wall_stops_it(bool goesThrough, int struck)
    {
        using var run = new SkillElementRun();
        var (near, far) = (run.Unit(z: 6), run.Unit(z: 14));
        // Stands between the units at 6 and 14, so a stopped beam reaches only the first.
        new SceneObject("Wall").At(0, 0, 10).With<BoxCollider>(box => box.Size = new(1, 4, 1));
        run.Run.Frames(1);
        var beam = run.Element<QorSkillHitLaserElement2>(beam => beam.dontLanding = goesThrough);
        beam.SetRunningFlag(true);

        beam.UpdateElement();
        run.Strike(beam);

        Assert.Equal(struck, near.Blows.Count + far.Blows.Count);
        // Rules out that a sum of 2 comes from striking the near unit twice.
        Assert.Single(near.Blows);
    }
}
