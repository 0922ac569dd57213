/*
 * Checks what lies or flies about in a battle: who may take a drop, coin or item, what a shot
 * touches and where it ends, and what a copy collects. The things stand on the z axis, so a test
 * reads from the distances which of them were on the way. Movers are set to a new place between
 * frames, and the stretch between the two places has to count, not only its ends. Coin and Shot
 * build the objects with the colliders and layers that contact needs.
 */
namespace Vantoria.Game.Tests.Battle.Units;

/// <summary>Loose objects of a battle: drops, coins, shots and copies.</summary>
public sealed class LooseThingTests : IDisposable
{
    readonly SkillElementRun run = new();

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(DropItemType.Coin, 0.5f)]
    [InlineData(DropItemType.GoldBox, 1.5f)]
    public void A_drop_flies_to_who_took_it_and_can_be_used_again(DropItemType type, float wait)
    {
        var template = Author.Template("box", o =>
        {
            // Without gravity the drop stays at z 8 until it flies, so its first change of place
            // marks the end of the wait.
            o.With<RigidBody>().UseGravity = false;
            o.With<QorDropController2>();
        });
        template.Prepare();
        var pool = QorObjectPoolManager.Instance;
        var drop = pool.Spawn(template, new(0, 0, 8), Quaternion.Identity, null)!.Get<QorDropController2>()!;
        // The wait is one of people: a battle in slow motion does not stretch it.
        var started = Time.RealNow;
        // At a tenth of the speed a wait in battle time would last 5 s instead of 0.5 s.
        Time.Scale = 0.1f;
        drop.setOwnerTransform(run.Owner, type);
        run.Run.Until(() => drop.Transform.Position.Z < 8, 5);
        Assert.Equal(wait, Time.RealNow - started, 0.1f);

        Time.Scale = 1;
        // The drop shrinks to nothing first and is switched off afterwards, which gives it back to
        // the pool.
        run.Run.Until(() => drop.Transform.LocalScale == Vector3.Zero, 2);
        run.Run.Until(() => !drop.Object.Active, 5);
        // The pool hands out the same object, so what the first flight left behind, above all the
        // scale of zero, must be undone before it is seen again.
        Assert.Same(drop, pool.Spawn(template)!.Get<QorDropController2>());
        run.Run.Frames(2);
        Assert.Equal((Vector3.One, false, true), (drop.Transform.LocalScale, drop.m_IsProgrammableUpdate, drop.Object.Active));
    }

    [Fact]
    public void Helpers_leave_coins_to_the_party()
    {
        var coin = Coin(3);
        var helper = run.Unit();
        helper.myUnitType = UnitType.Supporter;
        coin.HitBullet(helper);
        Assert.False(coin.IsHit());

        // Taking a coin also switches off its collider, so that it meets nobody else.
        coin.HitBullet(run.Owner);
        Assert.Equal((true, false), (coin.IsHit(), coin.Object.Get<Collider>()!.Enabled));
    }

    [Fact]
    public void A_thing_goes_to_whoever_is_in_the_battle_also_through_a_pet()
    {
        var item = run.Run.Make<QorItemBattleController2>();
        var helper = run.Unit();
        helper.myUnitType = UnitType.Supporter;
        var master = run.Unit<QorPlayerBattleController2>(Layer.Player, 0, -5, unit => unit.SetNowMode(CharaMode.RouletteWait));
        var pet = run.Unit<QorPetBattleController>(Layer.PrincessAndPet, 0, -5);
        pet.ChangeMyMaster(master);
        // The pet's skills name the pet itself as their owner, so the item has to find the master
        // through the pet.
        pet.mySkillManager!.topOwnerID = pet.GetID();

        item.HitBullet(helper);
        item.HitBullet(pet);
        Assert.False(item.IsHit());
        // Only the master's mode changes between the two tries of the pet, so it alone decides.
        master.SetNowMode(CharaMode.Standby);
        item.HitBullet(pet);
        Assert.True(item.IsHit());
    }

    [Theory]
    [InlineData(CharaMode.TapSkill, true)]
    [InlineData(CharaMode.SecondSkill, true)]
    [InlineData(CharaMode.RouletteWait, false)]
    public void Whoever_strikes_takes_the_coins_on_his_way(CharaMode mode, bool takes)
    {
        // The jump from 0 to 8 passes the coin at 4 without a frame near it; the one at 12 lies
        // beyond.
        QorCoinBattleController2[] coins = [Coin(4), Coin(12)];
        var member = run.Unit<QorPlayerBattleController2>(Layer.Player, 0, 0, unit => unit.SetNowMode(mode));
        run.Run.Frames(2);
        member.Transform.Position = new(0, 0, 8);
        run.Run.Frames(2);

        Assert.Equal([takes, false], coins.Select(coin => coin.IsHit()));
    }

    [Fact]
    public void A_shot_in_a_line_takes_coins_along_and_ends_at_a_wall()
    {
        QorCoinBattleController2[] coins = [Coin(3), Coin(5), Coin(12)];
        // The wall is 2 deep around z 9, so its front is at 8. A line of 20 would otherwise reach
        // the coin at 12.
        new SceneObject("Wall").At(0, 0, 9).With<BoxCollider>().Size = new(4, 4, 2);
        var shot = Shot(Layer.PlayerBullet);
        shot.SetBattleController(run.Owner);

        shot.SetLineMove(20);
        run.Run.Until(() => !shot.isLineForce, 1);
        Assert.Equal([true, true, false], coins.Select(coin => coin.IsHit()));
        // The last argument is an int, which xUnit takes as decimal places: the shot must end at
        // 8.0 after rounding, not within 1 of it.
        Assert.Equal(8, shot.Transform.Position.Z, 1);
    }

    [Fact]
    public void A_shot_in_a_line_strikes_also_whom_it_begins_in()
    {
        // Foe and shot both stand at the origin, so the shot begins inside the sphere and must
        // stop there instead of going on to 2.
        new SceneObject("Foe").On((int)Layer.Enemy).With<SphereCollider>().Radius = 1;
        var shot = Shot(Layer.PlayerBullet);

        shot.SetLineMove(2);
        run.Run.Until(() => !shot.isLineForce, 1);
        Assert.Equal(0, shot.Transform.Position.Z, 1);

        // Skills ask in each frame, the first time when it has struck already.
        var late = run.Run.Make<Listener>(listener => listener.Shot = shot);
        run.Run.Frames(3);
        Assert.True(late.Hears);
    }

    [Fact]
    public void A_shot_sticks_in_what_it_hits()
    {
        run.Dress(run.Owner, "P_Body");
        // The owner serves as the target here and needs a layer that a shot of the players' side
        // strikes.
        run.Owner.Object.Layer = (int)Layer.Enemy;
        var shot = Shot(Layer.Player);
        shot.Transform.Position = new(0, 0, -4);
        shot.pierceDestroyTime = 0.5f;
        shot.GetRigidbody()!.Velocity = new(0, 0, 20);

        run.Run.Until(() => shot.pierceFlag, 2);
        Assert.NotNull(shot.GetPierceTarget());
        // It hangs on the part it hit, moves with it and touches nothing more.
        Assert.Equal((shot.GetPierceTarget(), true, false),
            (shot.Transform.Parent, shot.GetRigidbody()!.IsKinematic, shot.bulletColliders[0].Enabled));
        run.Run.Seconds(0.6f);
        // The variable still holds its reference, so this relies on the component's own ==
        // operator, which treats a destroyed object as null; Assert.Null would fail.
        Assert.True(shot == null);
    }

    [Fact]
    public void A_copy_gathers_for_its_original()
    {
        QorCoinBattleController2[] coins = [Coin(2), Coin(6), Coin(12)];
        var copy = run.Run.Make<QorCopyAvatarBattleController2>(copy => (copy.getItem, copy.maxLifeTime) = (true, 1));
        copy.SetOriginalBattleController(run.Owner);
        // In its first frame its place does not count yet.
        run.Run.Frames(1);
        copy.Transform.Position = new(0, 0, 4);
        run.Run.Frames(3);
        copy.Transform.Position = new(0, 0, 9);
        run.Run.Frames(2);

        // The coin at 2 is left lying because the copy's first place does not count; only the way
        // from 4 to 9 does, and 12 is beyond it.
        Assert.Equal([false, true, false], coins.Select(coin => coin.IsHit()));
        run.Run.Seconds(1.1f);
        Assert.True(copy == null);
    }

    QorCoinBattleController2 Coin(float z) => run.Run.Make<QorCoinBattleController2>(coin =>
    {
        var o = coin.Object.At(0, 0, z);
        o.Layer = (int)Layer.StageCoin;
        o.With<SphereCollider>(ball => (ball.Radius, ball.IsTrigger) = (0.5f, true));
        o.With<RigidBody>().IsKinematic = true;
        coin.mySkillManager = o.With<QorSkillManager2>(skills => skills.myBattleController = coin);
        coin.myUnitType = UnitType.Coin;
    });

    /// <summary>
    /// The side is the layer, which decides whom the shot can strike. Gravity is off to keep its
    /// flight straight.
    /// </summary>
    QorBulletBattleController2 Shot(Layer side) => run.Run.Make<QorBulletBattleController2>(shot =>
    {
        shot.Object.Layer = (int)side;
        shot.myRigidbody = shot.Object.With<RigidBody>(body => body.UseGravity = false);
        shot.bulletColliders = [shot.Object.With<SphereCollider>(ball => ball.Radius = 0.2f)];
    });

    sealed class Listener : Component
    {
        public QorBulletBattleController2 Shot { get; set; } = null!;

        /// <summary>
        /// Overwritten in each frame, so it shows whether the latest one still reported the hit.
        /// </summary>
        public bool Hears { get; private set; }

        protected override void FrameStep() => Hears = Shot.CheckCollision();
    }
}
