/*
 * Follows a single hit through execDamage: who may be hurt, what softens or blocks the blow, how
 * hit points and parts are lowered, and what happens at zero. The tests go through Apply, which
 * has Hit build the description of the blow and returns the resulting QorDamageData. They then
 * compare that result with the state of the unit and, for a ListeningUnit, with the list of events
 * it has heard. Defences are put on the unit before the blow, and many tests strike several times
 * because uses and hit points run down between blows.
 */
using Vantoria.Game.Battle.Stage;

namespace Vantoria.Game.Tests.Battle.Units;

public sealed class ApplyDamageTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each case, so every case has its own run and
    /// Dispose ends it.
    /// </summary>
    readonly UnitRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Both_sides_hear_of_a_hit()
    {
        var (hero, enemy) = (run.Unit<ListeningUnit>(UnitType.Player), run.Unit<ListeningUnit>(hp: 10.5f));
        (enemy.normalDamageSkillName, enemy.weakDamageSkillName) = ("ouch", "OUCH");
        Apply(enemy, 0.3f, hero);
        Apply(enemy, 0.7f, hero, weak: true);
        Apply(enemy, 100, hero);
        // The second number counts whole points lost. From 10.5 to 10.2 the whole part stays 10,
        // so it is 0; from 10.2 to 9.5 it drops by 1; the last blow takes the remaining 9. The one
        // who strikes hears "killed" in place of the third hit.
        Assert.Equal(["hurt 0.3 0", "plays ouch", "hurt 0.7 1 weak", "plays OUCH", "hurt 100 9 dead", "plays "], enemy.heard);
        Assert.Equal(["hit 0.3", "hit 0.7", "killed"], hero.heard);
        Assert.Equal((0, CharaMode.Dead), (enemy.hpPower, enemy.GetNowMode()));
    }

    [Theory]
    [InlineData(QorBattleManager.BattleState.Battle, true, true)]
    [InlineData(QorBattleManager.BattleState.NextWave, false, true)]    // the party's own late blows still count
    [InlineData(QorBattleManager.BattleState.Win, false, false)]
    public void Whoever_has_won_is_hurt_by_nothing_that_a_foe_has_thrown(QorBattleManager.BattleState state, bool isHeroHurt, bool isFoeHurt)
    {
        var (hero, foe) = (run.Unit(UnitType.Player), run.Unit());
        // The state must be set before the blows, as the same two blows are judged differently in
        // each state.
        run.Battle.battleState = state;
        Assert.Equal((isHeroHurt, isFoeHurt), (Apply(hero, 10, foe).IsSuccessDamage, Apply(foe, 10, hero).IsSuccessDamage));
    }

    [Fact]
    public void Barriers_and_cuts_soften_a_hit_but_never_take_it_away()
    {
        var (hero, enemy) = (run.Unit(UnitType.Player), run.Unit());
        var barrier = run.Rules.Run.Make<QorMagicBarrierGimmick>();
        barrier.damageCutRate = 50;
        enemy.AddMagicBarrier(barrier);
        // Half of 100 is 50, and half of 1 is raised to 1, but a hit of 0 stays 0. An instant
        // death is cut down to a single point instead of a half.
        Assert.Equal([50, 1, 0, 1], [Damage(100), Damage(1), Damage(0), Damage(100, AttackFeature.InstantDeath)]);
        // The barrier is removed so that the next defence is measured alone.
        enemy.RemoveMagicBarrier(barrier);

        // damageReduction is the share that gets through: 0.1 leaves 10 of 100.
        var fairy = run.Rules.Run.Make<QorFairyBarrierGimmick>(stage => stage.damageReduction = 0.1f);
        enemy.AddFairyBarrier(fairy);
        Assert.Equal(10, Damage(100));
        // An attacker who stands inside the barrier is not softened by it, so the full 100
        // arrives.
        fairy.enterBarrierCharacters.Add(hero);
        Assert.Equal(100, Damage(100));

        (enemy.isCriticalDamageCut, enemy.criticalDamageCutPowerRate) = (true, 250);
        // The cut for critical hits is already on, and a plain hit must not feel it.
        Assert.Equal(100, Damage(100));
        // Even a rate of 250 leaves one point of a critical hit.
        Assert.Equal(1, Damage(100, critical: new() { type = QorCriticalData.Type.Critical }));

        float Damage(float damage, AttackFeature feature = AttackFeature.None, QorCriticalData? critical = null) =>
            Apply(enemy, damage, hero, feature: feature, critical: critical).DamageValue;
    }

    [Fact]
    public void Protectors_of_the_party_add_up()
    {
        var hood = run.Unit<QorDouwaRedRidingHoodPlayerBattleController>(UnitType.Player);
        hood.SetJob((int)Job.RedRidingHood, 0);
        (hood.skillLevel, hood.RedRidingHoodProtectEffectRate) = (2, [0, 25, 0, 0, 0]);
        run.Battle.playerUnits.AddRange([hood]);
        // The rates are listed by skill level, beginning with level 1, so level 2 reads the 25 and
        // 75 of 100 remain. The enemy has no share in the protection.
        Assert.Equal((75, 100), (Apply(run.Unit(UnitType.Player), 100).DamageValue, Apply(run.Unit(), 100).DamageValue));
    }

    [Fact]
    public void An_energy_field_takes_hits_until_strong_ones_break_it()
    {
        var unit = run.Unit<ListeningUnit>();
        unit.ATFieldData = run.Rules.Run.Make<QorATFieldData>(data => (data.m_ShieldSkillName, data.m_BreakShieldSkillName) = ("holds", "cracks"));
        // The field holds a blow of up to 50 at no cost, and each stronger one is still blocked
        // but uses up one of its two counts. After the second break the effect is gone from the
        // list, so the next 51 goes through.
        unit.buffStatus.Add(Giving.Effect(BuffType.ATField, power: 50, count: 2));
        Assert.Equal(NotifyBlockType.Shield, Apply(unit, 50).NotifyBlockType);
        Assert.Equal(NotifyBlockType.Shield, Apply(unit, 51).NotifyBlockType);
        Assert.Equal(NotifyBlockType.Shield, Apply(unit, 51).NotifyBlockType);
        Assert.Equal((1000, 0), (unit.hpPower, unit.buffStatus.Count));
        Assert.Equal(["plays holds", "plays cracks", "plays cracks"], unit.heard);
        Assert.Equal((true, NotifyBlockType.None), (Apply(unit, 51).IsSuccessDamage, Apply(unit, 51).NotifyBlockType));
    }

    /// <summary>
    /// 60 is taken as plain points, while .06 is a share of the hit points: 0.06 * 500 = 30.
    /// </summary>
    [Theory]
    [InlineData(60, 60)]
    [InlineData(.06f, 30)]    // grows with its owner, who has 500 hit points
    public void A_crust_bears_light_blows(float strength, float heaviest)
    {
        var unit = run.Unit<QorPlayerBattleController2>(UnitType.Player, hp: 500);
        var crust = Giving.Effect(BuffType.SweetsShield, power: strength, count: 2);
        unit.buffStatus.Add(crust);
        Apply(unit, heaviest);
        // A blow exactly at the limit costs nothing. One point more uses up one repeat, yet the
        // unit still loses no hit points.
        Assert.Equal(2, crust.repeatCount);
        Apply(unit, heaviest + 1);
        Assert.Equal((500, 1), (unit.hpPower, crust.repeatCount));
    }

    [Fact]
    public void Who_gave_a_counter_strikes_back()
    {
        var (guard, unit) = (run.Unit<ListeningUnit>(UnitType.Player), run.Unit(UnitType.Player));
        // The effect names its giver only by ID, and the guard needs a skill manager of its own to
        // answer with.
        guard.mySkillManager = Knows(guard);
        unit.buffStatus.Add(Giving.Effect(BuffType.CounterShield, source: guard.GetID()));
        // As long as the guard does not counter, the shield stops nothing and 100 points are lost.
        // The two later blows are countered, so 900 remain.
        Assert.True(Apply(unit, 100).IsSuccessDamage);
        guard.countersHits = true;
        Assert.Equal((false, 0), (Apply(unit, 100).IsSuccessDamage, Apply(unit, 100).DamageValue));
        Assert.Equal(900, unit.hpPower);
    }

    [Fact]
    public void A_part_breaks_with_its_own_reaction()
    {
        var unit = run.Unit<ListeningUnit>();
        unit.partsStatus1 = new() { hpPower = 150, hpMaxPower = 150, baseHpPower = 1, destructDamageSkillName = "crash" };
        Apply(unit, 100, part: PartsType.Parts1);
        Apply(unit, 100, part: PartsType.Parts1);
        // The second blow is larger than the 50 left in the part, which stops at 0. The body loses
        // the full 100 both times.
        Assert.Equal((0, 800), (unit.partsStatus1.hpPower, unit.hpPower));
        Assert.Contains("plays crash", unit.heard);
        Assert.True(unit.CheckAllPartsDead());
    }

    [Fact]
    public void An_invincible_unit_keeps_its_hit_points()
    {
        var unit = run.Unit<ListeningUnit>();
        unit.SetMuteki(true);
        Assert.Equal(NotifyBlockType.MutekiUnit, Apply(unit, 100).NotifyBlockType);
        // execDamage is called directly because Apply always passes true as the third argument and
        // 0 as the last. The protection must hold on this path too.
        unit.execDamage(999, 0, false, BuffType.None, false, QorBattleDamageGUI.AnimeType.None, Hit(), 1);
        Assert.Equal((1000, "hurt 0 0"), (unit.hpPower, unit.heard[0]));
    }

    [Fact]
    public void A_unit_with_guts_stands_after_its_last_hit_and_strikes_harder()
    {
        var (hero, enemy) = (run.Unit(UnitType.Player, hp: 100, atk: 10), run.Unit());
        // MaxReviveCount only sets the limit; RecoveryReviveCount then fills the count up to it,
        // so the order matters.
        hero.Object.With<QorGutsSystemComponent>(guts => guts.MaxReviveCount = 1).RecoveryReviveCount();
        hero.Object.With<QorAdversitySystemComponent>(rule =>
            rule.adversitySystem.atkUpRateSettings = [new()
            {
                hpRateType = AttackByHitPoints.HpRateType.PERCENT,
                limitHPRate = 0.1f,
                atkUpRate = 3,
            }]);
        // One frame passes before the attack is read, so that the added components have taken part
        // in it.
        run.Rules.Run.Frames(1);
        Assert.Equal(10, hero.GetAtkPower());

        Apply(hero, 1000, enemy);
        // The unit is left with 1 of 100 points, which is below the limit of 0.1, so its attack of
        // 10 is tripled.
        Assert.Equal((1, CharaMode.Standby, 30), (hero.hpPower, hero.nowMode, hero.GetAtkPower()));
        run.Rules.Run.Seconds(1.1f);
        // The only revival is spent, so the same blow now kills.
        Apply(hero, 1000, enemy);
        Assert.Equal(CharaMode.Dead, hero.nowMode);
    }

    [Fact]
    public void A_supporter_never_dies()
    {
        var unit = run.Unit<ListeningUnit>(UnitType.Supporter);
        Apply(unit, 5000);
        // The blow is reported as taking all 1000 points, and yet one point is left.
        Assert.Equal((1, "hurt 5000 1000"), (unit.hpPower, unit.heard[0]));
    }

    /// <summary>
    /// 3500 points meet a unit with 1000 a life and three revivals. A blow that stops costs one
    /// life and leaves the next one full. One that goes on without a limit, given as 0, uses up
    /// three lives and leaves 4000 - 3500 = 500. With a limit of 1 it ends after the second life,
    /// and the third is full.
    /// </summary>
    [Theory]
    [InlineData(false, 0, 2, 1000)]    // ends with one life
    [InlineData(true, 0, 0, 500)]    // goes on
    [InlineData(true, 1, 1, 1000)]    // through one more
    public void A_hit_may_go_on_through_the_next_lives(bool goesOn, int limit, int left, float hp)
    {
        var unit = run.Unit<RevivingUnit>();
        unit.lives.SetParameters(3, 100);
        Apply(unit, 3500, goesOn: goesOn, limit: limit);
        Assert.Equal((left, hp), (unit.lives.CurrentRevivalCount, unit.hpPower));
    }

    /// <summary>
    /// Fills in the values that no test varies; a missing assailant means a blow that comes from
    /// nobody.
    /// </summary>
    static QorAddDamageData Hit(QorBattleController2? assailant = null, bool weak = false, AttackFeature feature = AttackFeature.None,
        QorCriticalData? critical = null,
        PartsType part = PartsType.Body, bool goesOn = false, int limit = 0) =>
        new(assailant, 0, AttributeType.None, part, default, weak, 1, critical, 10000, false, false, false, feature, goesOn, limit);

    static QorDamageData Apply(QorBattleController2 unit, float damage, QorBattleController2? assailant = null, bool weak = false,
        AttackFeature feature = AttackFeature.None, QorCriticalData? critical = null, PartsType part = PartsType.Body,
        bool goesOn = false, int limit = 0) =>
        unit.execDamage(damage, 0, true, BuffType.None, false, QorBattleDamageGUI.AnimeType.None,
            Hit(assailant, weak, feature, critical, part, goesOn, limit), 0);

    QorSkillManager2 Knows(QorBattleController2 unit)
    {
        var sm = unit.Object.Add<QorSkillManager2>();
        sm.myBattleController = unit;
        // The pool is reached through a shared instance, so the manager has to be registered there
        // before it can be found by others.
        QorSkillPoolManager.Instance.AddSkillManager(sm);
        return sm;
    }

    public class RevivingUnit : QorBattleController2
    {
        internal readonly QorReviveController lives = new();

        /// <summary>
        /// The unit hands out its own controller, so a test can set the number of lives and read
        /// what is left of them.
        /// </summary>
        public override QorReviveController? GetReviveController() => lives;
    }
}
