/*
 * Checks what a unit answers when it is struck: the amount, the attribute share, the reason for a
 * block, and what the blow leaves of hit points and effects. A test makes units through the shared
 * `run`, gives them effects or features and sends in a blow built by Hit, Thrown or Share, or by
 * hand where an assailant or a weak point matters. Share goes through AddPercentDamage, the others
 * through AddDamage. A blow changes its unit, so the order of calls matters wherever one unit is
 * struck repeatedly.
 */
namespace Vantoria.Game.Tests.Battle.Units;

/// <summary>Damage of a hit. Reflected hits have no random spread, so their numbers are exact.</summary>
public sealed class DamageTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new object of this class for each case, so each case sets its rules, effects
    /// and units on a run of its own, which Dispose ends.
    /// </summary>
    readonly UnitRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Attack_less_defence_spreads_a_little()
    {
        HashSet<float> seen = [];
        // A new unit takes each blow, so no earlier one can influence the result. With 200 draws
        // the values should cover more than 4 of the 5 points that the range allows.
        for (var i = 0; i < 200; i++)
            seen.Add(run.Unit(def: 20).AddDamage(Hit(100)).DamageValue);
        Assert.All(seen, damage => Assert.InRange(damage, 81, 86));
        Assert.True(seen.Max() - seen.Min() > 4);

        // The difference has a floor: 100 against 500 still hurts for 1. A defence of -1 also ends
        // at 1 and does not add to the attack.
        Assert.Equal(1, run.Unit(def: 500).AddDamage(Hit(100)).DamageValue);
        Assert.Equal(1, run.Unit(def: -1).AddDamage(Hit(100)).DamageValue);
    }

    /// <summary>
    /// DefenceDown works twice, on the defence and on the damage: (100 - 20 × 0.75) × 1.25 =
    /// 106.25. The second part is why a unit with no defence still takes 125. At 100 percent the
    /// defence is gone and the factor is 1.5, not 2.
    /// </summary>
    [Theory]
    [InlineData(UnitType.Enemy, 0, 25, 125)]
    [InlineData(UnitType.Enemy, 20, 25, 106.25f)]
    [InlineData(UnitType.Enemy, 20, 100, 150)]
    [InlineData(UnitType.Player, 20, 25, 106.25f)]
    public void Whoever_loses_defence_is_hurt_more_however_little_it_was(UnitType side, float defence, float percent, float damage)
    {
        var unit = run.Unit(side, def: defence);
        unit.buffStatus.Add(Giving.Effect(BuffType.DefenceDown, percent));
        Assert.Equal(damage, unit.AddDamage(Thrown(100)).DamageValue);
    }

    /// <summary>
    /// Without a rate the base is 100 - 20 = 80, which a critical hit doubles to 160. A rate of
    /// 20000 takes defence out, so the strongest kind shows its factor of 15 on the full 100.
    /// </summary>
    [Theory]
    [InlineData(QorCriticalData.Type.NormalAttack, 0, 80)]
    [InlineData(QorCriticalData.Type.NormalAttack, 20000, 100)]    // goes through defence
    [InlineData(QorCriticalData.Type.Critical, 0, 160)]
    [InlineData(QorCriticalData.Type.OverCritical, 20000, 1500)]
    public void Critical_hits_are_multiplied(QorCriticalData.Type type, int rate, float damage)
    {
        QorCriticalData critical = new() { type = type, rate = rate };
        // 9000 hit points leave room for 1500. A thrown hit on an unhurt unit stops one short of
        // its hit points, which would cut the number.
        Assert.Equal(damage, run.Unit(hp: 9000, def: 20).AddDamage(Thrown(100, critical)).DamageValue);

        // Only the strongest critical hits leave more than a scratch on chromium.
        var chromium = run.Unit(hp: 9000, def: 20);
        chromium.AddFeature(UnitFeature.Chromium);
        // On chromium the weaker kinds do exactly their own multiplier, as if the attack were 1,
        // so the expected value is asked from the critical data itself.
        Assert.Equal(type == QorCriticalData.Type.OverCritical ? 1500 : critical.GetAttackUpPower(),
            chromium.AddDamage(Thrown(100, critical)).DamageValue);
    }

    [Theory]
    [InlineData(AttributeType.Goo, AttributeType.Choki, 90, 4, 9)]    // strong
    [InlineData(AttributeType.Goo, AttributeType.Par, 60, -26, -21)]    // weak
    [InlineData(AttributeType.Goo, AttributeType.Goo, 80, 0, 0)]
    [InlineData(AttributeType.None, AttributeType.Par, 80, 0, 0)]
    [InlineData(AttributeType.Goo, AttributeType.Par, 90, 4, 9, true)]    // its colour is broken
    [InlineData(AttributeType.Goo, AttributeType.None, 90, 4, 9, true)]    // or washed out before that
    public void Attributes_count_at_higher_ranks(AttributeType attack, AttributeType defence, float damage, float least, float most,
        bool isBroken = false)
    {
        run.Battle.BattleRules.Rank = BattleRankType.Technical;
        var unit = run.Unit(def: 20);
        // SetAttribute gives the unit Par, and the next line overwrites only the current
        // attribute. That makes the last row possible: a unit that is None now but was set up as
        // Par, and still counts as weak once broken.
        unit.SetAttribute(AttributeType.Par);
        unit.attributeType = defence;
        if (isBroken)
            unit.Give(BuffType.AttributeBreak);
        var answer = unit.AddDamage(Thrown(100, attribute: attack));
        // Thrown keeps the total exact, but the attribute share is still drawn from a range and
        // can only be checked by its bounds. It is negative when the attack is at a disadvantage.
        Assert.Equal(damage, answer.DamageValue);
        Assert.InRange(answer.AttributeDamageValue, least, most);
    }

    [Fact]
    public void Light_and_dark_are_judged_by_their_table()
    {
        // The row of 101 names 102, and 102 names nothing. By the results below, a unit is weak
        // against what its own row names: 102 on 101 doubles, and 101 on 102 is halved.
        run.Rules.Table("newattributesettingdata", "id targetattribute1", "101 102", "102 0");
        var rule = run.Battle.BattleRules.Attributes;
        (rule.m_BattleType, rule.PositiveRateFromStageRank1To5, rule.NegativeRateFromStageRank1To5) =
            (QorForcedAttributeBattleData.BattleTypes.NewAttribute, 2, 0.5f);
        var hero = run.Unit(UnitType.Player);
        float Damage(QorNewAttributeData? attack, int defence, bool noWeak = false, params BuffType[] effects)
        {
            // The hit points must exceed the doubled 20000, or the limit for thrown hits on an
            // unhurt unit would hide the rate.
            var unit = run.Unit(hp: 90000);
            unit.newAttributeType = defence;
            foreach (var effect in effects)
                unit.buffStatus.Add(Giving.Effect(effect));
            // With defence out of the way, 10000 of attack shows the rate directly: 20000 is the
            // positive rate of 2, 5000 the negative one of 0.5.
            QorCriticalData through = new() { rate = 20000 };
            return (float)Math.Round(unit.AddDamage(new(hero, 10000, AttributeType.Goo, PartsType.Body, default, false, 1, through, 10000, true,
                false, true, AttackFeature.None,
                false, 0, newAttributeData: attack, extraDamageData: new() { isNewAttributeToNone = noWeak })).DamageValue);
        }

        Assert.Equal([20000, 5000, 10000], [Damage(new(102), 101), Damage(new(101), 102), Damage(new(101), 101)]);
        // An attack with neither light nor darkness is halved too. Both the extra damage flag and
        // a multi attribute lift the disadvantage back to the plain 10000.
        Assert.Equal([5000, 10000, 10000], [Damage(null, 101), Damage(new(101), 102, noWeak: true), Damage(new(101, isMulti: true), 102)]);

        // An effect makes the unit weak against any light, but not the others that the same attack strikes.
        QorNewAttributeData shared = new(101);
        // The broken unit has to be struck first: if its weakness were written into the shared
        // attack data, the second unit would no longer take the halved 5000.
        Assert.Equal([20000, 5000], [Damage(shared, 102, false, BuffType.NewAttributeBreak), Damage(shared, 102)]);
        // And no longer hard for whoever has neither light nor darkness.
        Assert.Equal(10000, Damage(null, 101, false, BuffType.NewAttributeBreak));
    }

    /// <summary>
    /// The base is 80. ReduceDamage takes its power off (× 0.5) and Hypnosis adds it (× 1.5), while
    /// HeartBreak is itself the factor, so 0.1 weakens the hit to 8.
    /// </summary>
    [Theory]
    [InlineData(BuffType.ReduceDamage, 0.5f, 40)]
    [InlineData(BuffType.Hypnosis, 0.5f, 120)]
    [InlineData(BuffType.HeartBreak, 2, 160)]
    [InlineData(BuffType.HeartBreak, 0.1f, 8)]
    [InlineData(BuffType.PursuitUpDamage, 0.5f, 80)]    // only without defence
    public void Effects_change_the_damage(BuffType effect, float power, float damage)
    {
        var unit = run.Unit(def: 20);
        unit.buffStatus.Add(Giving.Effect(effect, power));
        Assert.Equal(damage, unit.AddDamage(Thrown(100)).DamageValue, 0.01f);
    }

    [Theory]
    [InlineData(UnitType.Pet, 100, 1)]
    [InlineData(UnitType.Player, 200, 0)]
    public void Pets_leave_a_broken_heart_to_the_party(UnitType side, float damage, int left)
    {
        // With attack_break 1 a single blow uses the effect up. The player gets the doubled 200
        // and removes it; the pet does the plain 100 and the effect stays for the next assailant.
        run.Effects((BuffType.HeartBreak, "attack_break 1"));
        var (assailant, foe) = (run.Unit(side), run.Unit(hp: 9000));
        foe.Give(BuffType.HeartBreak, 2);
        Assert.Equal(damage, foe.AddDamage(new(assailant, 100, AttributeType.None, PartsType.Body, default, false, 1, null, 10000, true, false, true,
            AttackFeature.None, false, 0)).DamageValue);
        Assert.Equal(left, foe.buffStatus.Count);
    }

    [Theory]
    [InlineData(NewAttributeType.Yami, 50)]
    [InlineData(NewAttributeType.Hikari, 100)]
    public void Whoever_is_lit_takes_half_from_the_dark_in_every_battle(NewAttributeType side, float damage)
    {
        var (lit, foe) = (run.Unit(UnitType.Player), run.Unit());
        foe.SetNewAttribute((int)side);
        // The attack carries no light or dark data of its own, so the attribute has to come from
        // the foe that strikes. The battle type is left alone too, unlike in the table test, and
        // the protection still works.
        lit.Give(BuffType.ReduceAttribute, .5f, newAttribute: NewAttributeType.Yami);
        Assert.Equal(damage, lit.AddDamage(new(foe, 100, AttributeType.None, PartsType.Body, default, false, 1, null, 10000, true, false, true,
            AttackFeature.None, false, 0)).DamageValue);
    }

    [Fact]
    public void Weak_points_multiply_and_can_be_made()
    {
        var hero = run.Unit(UnitType.Player);
        float Damage(bool weak, params (BuffType, float)[] effects)
        {
            var unit = run.Unit(hp: 9000);
            foreach (var (type, power) in effects)
                unit.buffStatus.Add(Giving.Effect(type, power));
            return unit.AddDamage(new(hero, 100, AttributeType.None, PartsType.Body, default, weak, weak ? 2 : 1, null, 10000, true, false, true,
                AttackFeature.None, false, 0)).DamageValue;
        }

        // WeaknessDamageUp is added to the rate of the weak point, 100 × (2 + 0.5) = 250, and does
        // nothing for a hit elsewhere.
        Assert.Equal([100, 200, 250, 100],
            [Damage(false), Damage(true), Damage(true, (BuffType.WeaknessDamageUp, 0.5f)), Damage(false, (BuffType.WeaknessDamageUp, 0.5f))]);
        // ForceWeakness turns an ordinary hit into a weak one with its power as the rate.
        Assert.Equal(300, Damage(false, (BuffType.ForceWeakness, 3)));
        // The party effect stays in the battle for the rest of the test, so it comes after the
        // checks without it. It raises 200 to 300 and leaves ordinary hits at 100.
        run.Battle.PartyEffects.All.Add(new(0, 1, "A", 0, QorDeckEffectData.EffectTypes.WeakDamage, 150, 0, 0, 0, true, false));
        Assert.Equal([100, 300], [Damage(false), Damage(true)]);
    }

    [Fact]
    public void Thrown_back_damage_does_not_fell_an_unhurt_unit()
    {
        var unit = run.Unit(hp: 100);
        // Full hit points hold the first blow at 99, which leaves 1. The second finds the unit
        // hurt and counts in full, so the third meets a dead one.
        Assert.Equal(99, unit.AddDamage(Thrown(5000)).DamageValue);
        Assert.Equal(5000, unit.AddDamage(Thrown(5000)).DamageValue);
        Assert.Equal(NotifyBlockType.AlreadyDied, unit.AddDamage(Thrown(5000)).NotifyBlockType);
    }

    [Fact]
    public void A_unit_dodges_hits_miss_and_immunities_hold()
    {
        // Up to 200 blows of 10 land below, so the unit needs far more than 2000 hit points to
        // outlive them.
        var unit = run.Unit(hp: 90000);
        QorAddDamageData Tricky(int hitRate, AttackFeature feature = AttackFeature.None) =>
            new(null, 10, AttributeType.None, PartsType.Body, default, false, 1, null, hitRate, false, true, false, feature, false, 0);

        Assert.True(unit.AddDamage(Tricky(10000)).IsSuccessDamage);
        // A rate of 5000 out of 10000 should give about 100 of 200. The wide bounds keep chance
        // from failing the test.
        Assert.InRange(Enumerable.Range(0, 200).Count(_ => unit.AddDamage(Tricky(5000)).NotifyBlockType == NotifyBlockType.Hit), 60, 140);
        unit.buffStatus.Add(Giving.Effect(BuffType.AvoidanceUp));
        Assert.Equal(NotifyBlockType.Dodge, unit.AddDamage(Tricky(10000)).NotifyBlockType);
        // The effect that dodges was given just before, yet the answer has to name the immunity.
        unit.AddFeature(UnitFeature.InvalidInstantDeath);
        Assert.Equal(NotifyBlockType.UnitFeature, unit.AddDamage(Tricky(10000, AttackFeature.InstantDeath)).NotifyBlockType);
    }

    [Fact]
    public void An_invincible_effect_takes_the_hit_and_wears_down()
    {
        run.Effects((BuffType.Onmyouji, "muteki 1, attack_break 1"), (BuffType.SuperOnmyouji, "muteki 1, attack_break 1"));
        var unit = run.Unit();
        // A count of 1 with attack_break 1 stands exactly one blow. The second gets through, so
        // 100 of the 1000 hit points are lost and not 200.
        unit.buffStatus.Add(Giving.Effect(BuffType.Onmyouji, count: 1));
        Assert.Equal((false, NotifyBlockType.MutekiBuff), Answer());
        Assert.Equal((true, NotifyBlockType.None), Answer());
        Assert.Equal(900, unit.hpPower);

        // Nine uses outlast the first blow, so the second one succeeds because of its feature and
        // not because the effect has run out.
        unit.buffStatus.Add(Giving.Effect(BuffType.SuperOnmyouji, count: 9));
        Assert.Equal((false, NotifyBlockType.MutekiBuff), Answer());
        Assert.Equal((true, NotifyBlockType.None), Answer(AttackFeature.InvalidSuperOnmyouji));

        (bool, NotifyBlockType) Answer(AttackFeature feature = AttackFeature.None)
        {
            var answer = unit.AddDamage(Thrown(100, feature: feature));
            return (answer.IsSuccessDamage, answer.NotifyBlockType);
        }
    }

    /// <summary>
    /// Shares are rounded up: 1001 × 0.301 = 301.3 gives 302, and 1001 × 0.5 = 500.5 gives 501.
    /// Dead answers with the full 1001 whatever is left.
    /// </summary>
    [Theory]
    [InlineData(PercentDamageType.MaxHP, 0.301f, 302)]
    [InlineData(PercentDamageType.NowHP, 0.1f, 50)]
    [InlineData(PercentDamageType.Dead, 1, 1001)]
    [InlineData(PercentDamageType.HP1, 1, 499)]
    [InlineData(PercentDamageType.Constant, 7, 7)]
    [InlineData(PercentDamageType.Penetrate, 0.5f, 501)]
    public void Percent_damage_is_measured_in_the_units_own_hit_points(PercentDamageType type, float atk, float damage)
    {
        var unit = run.Unit(hp: 1001);
        // The fraction tells apart what is measured by the present hit points and what by the
        // maximum.
        unit.hpPower = 500.9f;
        // NowHP is compared with 51, which is 500.9 × 0.1 = 50.09 rounded up, and not with the
        // number in its row.
        Assert.Equal(type == PercentDamageType.NowHP ? 51 : damage, unit.AddPercentDamage(Share(type, atk)).DamageValue);
        // HP1 sets the rest to exactly 1, although 500.9 less the reported 499 would be 1.9.
        // Penetrate takes 501 from 500.9, so the rest may fall below zero and is compared from 0
        // up.
        Assert.Equal(type switch
        {
            PercentDamageType.HP1 => 1,
            PercentDamageType.Constant => 493.9f,
            PercentDamageType.NowHP => 449.9f,
            PercentDamageType.MaxHP => 198.9f,
            _ => 0,
        },
            Math.Max(unit.hpPower, 0), 0.01f);
    }

    [Fact]
    public void An_effect_can_take_percent_damage()
    {
        run.Effects((BuffType.Onmyouji, "attack_break 1"));
        var unit = run.Unit();
        unit.buffStatus.Add(Giving.Effect(BuffType.Onmyouji));
        // The block list names the effects that may stop this damage. The effect pays with its
        // only use, so the same blow goes through the second time and leaves 1.
        Assert.Equal(NotifyBlockType.BlockBuff, unit.AddPercentDamage(Share(PercentDamageType.HP1, 1, BuffType.Onmyouji)).NotifyBlockType);
        Assert.Equal((1000, 0), (unit.hpPower, unit.buffStatus.Count));
        unit.AddPercentDamage(Share(PercentDamageType.HP1, 1, BuffType.Onmyouji));
        Assert.Equal(1, unit.hpPower);
    }

    [Theory]
    [InlineData(BuffType.None, true, 2)]
    [InlineData(BuffType.Poison, true, 1)]
    [InlineData(BuffType.DefenceDown, false, 2)]    // left by the blow
    public void What_grows_with_each_blow_taken_does_not_grow_with_poison(BuffType effect, bool isShare, int level)
    {
        var unit = run.Unit();
        unit.buffStatus.Add(Giving.Effect(BuffType.AccumAttackUp, power: .1f, level: 1));
        if (isShare)
            unit.AddPercentDamage(Share(PercentDamageType.Constant, 7) with { BuffMetaData = effect });
        else
            unit.AddDamage(Hit(7) with { BuffMetaData = effect });
        // The accumulating effect was added first, so index 0 remains right even if a blow adds
        // another one.
        Assert.Equal(level, unit.buffStatus[0].buffLevel);
    }

    [Fact]
    public void An_enemy_throws_damage_back_at_the_player()
    {
        var (enemy, hero) = (run.Unit(), run.Unit(UnitType.Player));
        // Without the DamageReflect effect and without force nothing comes back, so the hero keeps
        // all 1000.
        enemy.ReflectDamage(hero, 100, forceExec: false);
        Assert.Equal(1000, hero.hpPower);
        enemy.buffStatus.Add(Giving.Effect(BuffType.DamageReflect));
        enemy.ReflectDamage(hero, 100, forceExec: false);
        Assert.Equal(900, hero.hpPower);
        // The next number starts from a full 1000 again and not from 900: of the 100 thrown back,
        // 7000 out of 10000 are held off and 30 arrive.
        hero.SetBuff(0, 0, 0, 7000);
        enemy.ReflectDamage(hero, 100, forceExec: false);
        Assert.Equal(970, hero.hpPower, 0.01f);

        // Two refusals are checked together: an enemy does not throw damage back at another enemy,
        // nor at a hero who is immune to it.
        var other = run.Unit();
        enemy.ReflectDamage(other, 100, forceExec: false);
        hero.AddFeature(UnitFeature.InvalidReflectDamage);
        enemy.ReflectDamage(hero, 100, forceExec: false);
        Assert.Equal((1000, 970), (other.hpPower, Math.Round(hero.hpPower)));
    }

    [Fact]
    public void Hits_leave_no_garbage()
    {
        // The huge hit points keep the unit alive through both rounds, so every blow takes the
        // whole path.
        var (hero, unit) = (run.Unit(UnitType.Player), run.Unit(hp: 1e9f));
        foreach (var type in (BuffType[])[BuffType.Guard, BuffType.AccumAttackUp, BuffType.ReduceDamage, BuffType.Poison])
            unit.buffStatus.Add(Giving.Effect(type));
        QorAddDamageData hit = new(hero, 100, AttributeType.Goo, PartsType.Body, default, true, 2, null, 10000, false, true, false,
            AttackFeature.None, false, 0);
        // The first round pays for what is made only once, such as compiled code and grown lists.
        // The hit itself is also built beforehand, so only the blows are measured.
        Strike(100);
        Assert.Equal(0, Garbage.Of(() => Strike(100)));

        void Strike(int times)
        {
            for (var i = 0; i < times; i++)
                unit.AddDamage(hit);
        }
    }

    /// <summary>
    /// An ordinary blow without an assailant. Its amount is random within the spread, so compare it
    /// by range unless it ends at the floor of 1.
    /// </summary>
    static QorAddDamageData Hit(float atk) =>
        new(null, atk, AttributeType.None, PartsType.Body, default, false, 1, null, 10000, false, false, false, AttackFeature.None, false, 0);

    /// <summary>
    /// The first and third flags after the hit rate set it apart from Hit and make it the exact
    /// kind.
    /// </summary>
    static QorAddDamageData Thrown(float atk, QorCriticalData? critical = null, AttributeType attribute = AttributeType.None,
        AttackFeature feature = AttackFeature.None) =>
            new(null, atk, attribute, PartsType.Body, default, false, 1, critical, 10000, true, false, true, feature, false, 0);

    /// <summary>
    /// The type decides how `atk` is read: a fraction such as 0.301 for MaxHP, but plain points for
    /// Constant.
    /// </summary>
    static QorAddDamageData Share(PercentDamageType type, float atk, params BuffType[] blocks) =>
        new(null, atk, type, blocks, AttributeType.None, PartsType.Body, default, false, 1, null, 10000, false, AttackFeature.None, false, false, 0);
}
