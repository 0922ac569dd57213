/*
 * Checks what enemies do beyond taking damage: dropping, dying, running away, moving, avenging
 * themselves and throwing damage back. Most tests make an enemy with MakeEnemy in a UnitRun and
 * strike it with the Hit helper, which calls execDamage directly. The test of a killed enemy runs
 * a whole SmallBattle, because it looks at the battle record. Each test disposes of its own run or
 * battle, so nothing is shared between them.
 */
using Vantoria.Game.Battle.Manager;
using Vantoria.Game.Battle.Stage;
using Vantoria.Game.Tests.Battle.Manager;

namespace Vantoria.Game.Tests.Battle.Units;

public class EnemyTests
{
    /// <summary>
    /// Without shares the three drops fit steps of a third, at 1000, 667 and 333, so 700 releases
    /// one and 600 two. The given shares are parts of 10000: 5000 and 2000 mean 500 and 200 hit
    /// points, and there are then only two drops.
    /// </summary>
    [Theory]
    [InlineData(null, 990, 1)]              // the first scratch releases the first one
    [InlineData(null, 700, 1)]
    [InlineData(null, 600, 2)]
    [InlineData(null, 100, 3)]              // one blow releases all
    [InlineData(new[] { 5000, 2000 }, 600, 0)]
    [InlineData(new[] { 5000, 2000 }, 100, 2)]
    public void Drops_fall_while_hit_points_do(int[]? shares, int left, int dropped)
    {
        using var run = new UnitRun();
        var enemy = MakeEnemy(run, 1000);
        enemy.SetDrops(3, 1, 5);
        // The drop rules are read from the first pop of the wave, so they have to be there before
        // the blow.
        var pop = run.Rules.State.BattleData.AddWaveData().enemyPops[0];
        (pop.hpDropCount, pop.DropHpPercentages) = (3, shares?.ToList());

        run.Battle.isInBattleTime = true;
        Hit(enemy, 1000 - left);

        Assert.Equal((left, dropped), ((int)enemy.hpPower, enemy.GetNowDropCount()));
    }

    [Fact]
    public void A_killed_enemy_is_written_down_with_its_quest()
    {
        using var battle = new SmallBattle();
        battle.Start();
        battle.Until(QorBattleManager.BattleState.Battle);
        var enemy = Assert.IsType<QorEnemyBattleController2>(battle.Manager.enemyUnits.Single());
        // Zeros are free places. The killed enemy must take the first of them and leave the 7
        // alone.
        battle.Record.defeated_enemy_ids = [7, 0, 0];

        enemy.SetOutMode(true);

        Assert.Equal((CharaMode.Out, 0f, false), (enemy.GetNowMode(), enemy.hpPower, enemy.IsActive()));
        Assert.Equal([7, SmallBattle.EnemyId, 0], battle.Record.defeated_enemy_ids);
        Assert.True(battle.Record.GetEnemyPopInfo(0, 1)!.deadFlg);
        Assert.Equal(0, battle.Record.GetTotalHpPercent(0));
    }

    [Fact]
    public void Who_runs_away_is_not_hit_any_more()
    {
        using var run = new UnitRun();
        var enemy = MakeEnemy(run, 1000);
        enemy.runawayRate = 100;
        // The stun keeps the enemy from fleeing although its rate is 100, so this first blow
        // lands. Once the stun is gone, the next blow sets it running and costs no hit points.
        enemy.Give(BuffType.Stun);
        Hit(enemy, 100);
        Assert.Equal(900, enemy.hpPower);

        enemy.DeleteSkillBuff(BuffType.Stun, false);
        Assert.Equal(NotifyBlockType.Dodge, Hit(enemy, 100).NotifyBlockType);
        Assert.Equal((CharaMode.Runaway, 900f), (enemy.GetNowMode(), enemy.hpPower));
    }

    [Fact]
    public void A_spring_wears_out_and_grows_again()
    {
        using var run = new UnitRun();
        var enemy = run.Rules.Run.Make<QorEnemyBattleController2>(unit =>
        {
            unit.Object.With<RigidBody>().UseGravity = false;
            unit.Object.With<SpringJoint>().Spring = 100;
            (unit.damageSpringJoint, unit.minSpringPower, unit.recoverySpringPower) = (true, 20, 30);
        });
        enemy.SetStatus(1, 1000, 1, 0, 0, 0, 0);
        var (joint, full) = (enemy.mySpringJoint!, enemy.maxSpringPower);

        enemy.notifyDamage(500, 500, false, false);
        // Half of the 1000 hit points moves the spring halfway from full to its minimum of 20
        // percent, which is 60.
        Assert.Equal(0.6f, joint.Spring / full, 3);
        // Each recovery gives 30: from 60 to 90, then to 100 and no further. At full strength the
        // call answers false.
        Assert.True(enemy.RecoverySpring());
        Assert.True(enemy.RecoverySpring());
        Assert.Equal((full, false), (joint.Spring, enemy.RecoverySpring()));

        var damper = joint.Damper;
        enemy.NotifyStartHitStop();
        // The second start must not remember the already changed damper as the old one, or the
        // single end would bring back the wrong value.
        enemy.NotifyStartHitStop();
        enemy.NotifyEndHitStop();
        Assert.Equal(damper, joint.Damper);

        enemy.notifyDamage(900, 500, true, false);
        // This blow loosens the enemy altogether: no spring is left, and the gravity switched off
        // above is on again.
        Assert.Equal((0f, true), (joint.Spring, enemy.GetRigidbody()?.UseGravity ?? true));
    }

    [Theory]
    [InlineData(CharaMode.Pull, true)]
    [InlineData(CharaMode.RouletteWait, true)]
    [InlineData(CharaMode.Standby, false)]
    public void Enemies_on_a_way_move_while_somebody_takes_aim(CharaMode mode, bool moves)
    {
        using var run = new UnitRun();
        run.Battle.Field.Princess = run.Unit<QorPrincessBattleController2>(UnitType.Princess);
        var player = run.Unit<QorPlayerBattleController2>(UnitType.Player);
        player.nowMode = mode;
        run.Battle.playerUnits.Add(player);
        var enemy = MakeEnemy(run, 1000);
        enemy.mySkillManager = enemy.Object.Add<QorSkillManager2>();
        (enemy.isMoveEnemy, enemy.endX, enemy.moveSpeed) = (true, 10, 20);

        // Half the way there and back takes a hundredth of the speed for each frame of thirty.
        run.Rules.Run.Seconds(1);
        // 30 frames × 20 / 100 = 6. After two seconds that is 12 on a way of 10, so the enemy has
        // turned and stands at 8. The X of the way appears as Z in the scene, and positions are
        // compared to the nearest whole number.
        Assert.Equal(moves ? 6 : 0, enemy.Transform.Position.Z, 0);
        run.Rules.Run.Seconds(1);
        Assert.Equal(moves ? 8 : 0, enemy.Transform.Position.Z, 0);

        // It does not jump back when it has been pushed.
        enemy.Transform.Position += new Vector3(0, 0, 5);
        run.Rules.Run.Frames(1);
        Assert.Equal(moves ? 13 : 5, enemy.Transform.Position.Z, 0);
    }

    /// <summary>
    /// A critical hit picks the critical skill. An enemy that answers only one kind of hit stays
    /// quiet after the other.
    /// </summary>
    [Theory]
    [InlineData(false, false, true, "critical")]
    [InlineData(false, false, false, "plain")]
    [InlineData(true, false, false, null)]
    [InlineData(false, true, true, null)]
    public void An_enemy_avenges_itself(bool criticalOnly, bool plainOnly, bool isCritical, string? skill)
    {
        using var run = new UnitRun();
        var enemy = run.Rules.Run.Make<AvengingEnemy>(unit => unit.Object.With<QorRevengeSystemComponent>(revenge =>
            (revenge.revengeSkillName, revenge.revengeCriticalSkillName, revenge.targetType) = ("plain", "critical", [UnitType.Player])));
        enemy.SetStatus(1, 1000, 1, 0, 0, 0, 0);
        enemy.nowMode = CharaMode.Standby;
        (enemy.isCriticalOnlyCounter, enemy.isNomalOnlyCounter) = (criticalOnly, plainOnly);
        run.Rules.Run.Frames(1);
        run.Battle.isInBattleTime = true;
        var attacker = run.Unit(UnitType.Player);
        var skills = attacker.Object.Add<QorSkillManager2>();
        skills.myBattleController = attacker;
        QorSkillPoolManager.Instance.AddSkillManager(skills);
        Hit(enemy, 10, attacker, isCritical);
        // Without the Revenge effect the same blow triggers nothing, so the skill found later is
        // due to the effect.
        Assert.Empty(enemy.Skills);

        enemy.Give(BuffType.Revenge);
        Hit(enemy, 10, attacker, isCritical);
        Assert.Equal(skill == null ? [] : [skill], enemy.Skills);
        // The attacker becomes the target in the rows without a skill too.
        Assert.Equal(attacker.GetID(), enemy.GetEnemyTargetID());
    }

    [Theory]
    [InlineData(3, 0)]
    [InlineData(8, 0.032f)]      // 16 of 10000, at level 20 and all of it
    [InlineData(30, 0.064f)]
    public void The_farther_the_attacker_the_more_comes_back(float distance, float rate)
    {
        using var run = new UnitRun();
        // The text holds steps of distance and percentage: nothing below 5, 100 percent from 5 and
        // 200 percent from 20. At level 20 that is 16 × 20 = 320 of 10000, or 0.032, and twice as
        // much for the farthest row.
        run.Rules.Text(800001403, "5:100$20:200");
        var enemy = MakeEnemy(run, 1000);
        (enemy.level, enemy.stunResistNo) = (20, 3);
        var attacker = run.Unit(UnitType.Player);
        attacker.Transform.Position = new(0, 0, distance + 2);

        Assert.Equal(rate, enemy.GetDamageReflectRate(attacker), 4);
    }

    [Fact]
    public void Hits_that_release_nothing_leave_no_garbage()
    {
        using var run = new UnitRun();
        var (enemy, attacker) = (MakeEnemy(run, 1e9f), run.Unit(UnitType.Player));
        // A drop count of 0 keeps drops out of the measurement, and the first Strike takes the
        // costs that arise only once.
        enemy.SetDrops(0, 3, 5);
        Strike();
        Assert.Equal(0, Garbage.Of(Strike));

        void Strike()
        {
            for (var i = 0; i < 50; i++)
                Hit(enemy, 100, attacker);
        }
    }

    [Fact]
    public void An_interrupted_enemy_is_as_it_was()
    {
        using var run = new UnitRun();
        var enemy = MakeEnemy(run, 1000);
        (enemy.nowDropCount, enemy.isFirstMoveEnemy, enemy.startX, enemy.endY, enemy.moveNow) = (2, false, 1.5f, -3, 40);
        // The call itself uses up the first blow, so it has to come before Resume. The new enemy
        // would otherwise answer true, which shows that the mark was restored.
        Assert.True(enemy.IsFirstBlow());
        enemy.Resume("wolf_");
        var again = MakeEnemy(run, 1000);
        again.Recovery("wolf_");
        Assert.Equal((2, false, 1.5f, -3f, 40f), (again.nowDropCount, again.isFirstMoveEnemy, again.startX, again.endY, again.moveNow));
        Assert.False(again.IsFirstBlow());
    }

    /// <summary>
    /// The damage is handed to execDamage ready-made, so no defence or spread is worked out and the
    /// hit points fall by exactly this number.
    /// </summary>
    static QorDamageData Hit(QorEnemyBattleController2 enemy, float damage, QorBattleController2? attacker = null, bool critical = false) =>
        enemy.execDamage(damage, 0, false, BuffType.None, true, QorBattleDamageGUI.AnimeType.None, new(attacker, damage,
            AttributeType.None, PartsType.Body, default,
            false, 1, critical ? new() { type = QorCriticalData.Type.Critical } : null, 10000, false, false, false, AttackFeature.None, false, 0), 0);

    static QorEnemyBattleController2 MakeEnemy(UnitRun run, float hp)
    {
        var enemy = run.Unit<QorEnemyBattleController2>(UnitType.Enemy, hp);
        enemy.popID = 1;
        run.Battle.enemyUnits.Add(enemy);
        return enemy;
    }

    /// <summary>
    /// Records the revenge skills instead of starting them. Other names are passed over, so the
    /// list holds nothing but revenge, and null tells the caller that no skill object was made.
    /// </summary>
    sealed class AvengingEnemy : QorEnemyBattleController2
    {
        public List<string> Skills { get; } = [];

        public override SceneObject? goSkill(string? skillname, bool isMain, bool isWait)
        {
            if (skillname is "plain" or "critical")
                Skills.Add(skillname);
            return null;
        }
    }
}
