/*
 * Runs single damage elements of a skill against one unit and reads the outcome from the blows and
 * effects which that unit has received. Each test makes a SkillElementRun, prepares its Owner with
 * traits or effects, sets the fields of an element through the callback and calls RunElement. The
 * preparation has to come first, because an element looks at the unit when it runs. An element
 * without a rate of its own strikes with a power of 100, from which the expected numbers follow.
 */
namespace Vantoria.Game.Tests.Battle;

public class DamageElementTests
{
    const UnitFeature Boar = UnitFeature.VadiroMajo, Tale = UnitFeature.Douwa;

    [Theory]
    [InlineData(Boar, FeatureDamagingElement.DamageMode.SuccessFeatureDamage_FailDefaultDamage, 200f)]
    [InlineData(UnitFeature.None, FeatureDamagingElement.DamageMode.SuccessFeatureDamage_FailDefaultDamage, 100f)]
    [InlineData(UnitFeature.None, FeatureDamagingElement.DamageMode.SuccessFeatureDamage_FailNoDamage, null)]
    [InlineData(Boar, FeatureDamagingElement.DamageMode.SuccessNoDamage_FailDefaultDamage, null)]
    public void Units_with_a_trait_are_struck_in_another_way(UnitFeature own, FeatureDamagingElement.DamageMode mode, float? power)
    {
        using var run = new SkillElementRun();
        run.Owner.unitFeature = own;

        run.Element<QorSkillFeatureDamageElement>(damage =>
            (damage.targetUnitFeature, damage.damageMode, damage.attackPowerRate) = (Boar, mode, 2)).RunElement();

        // The cast to float? makes a missing blow null instead of 0, so that no blow differs from
        // a blow without power. SingleOrDefault also fails if the unit was struck twice.
        Assert.Equal(power, run.Owner.Blows.Select(blow => (float?)blow.Atk).SingleOrDefault());
    }

    [Fact]
    public void An_effect_strengthens_each_blow_alike()
    {
        using var run = new SkillElementRun();
        run.Owner.unitFeature = Tale;
        run.Owner.SetSkillBuff(BuffType.DowaPowerRateUp, QorBuff2.RestTurnTypes.Default, 1, 50, 1, "", "", "", "", "", "", 0, default, default);
        var element = run.Element<QorSkillFeatureDamageElement>(damage => damage.targetUnitFeature = Tale);

        element.RunElement();
        // The second run shows that the 50 percent are reckoned from the unchanged power: both
        // blows have 150, whereas a rate kept in the element would give 225 the second time.
        element.RunElement();

        Assert.All(run.Owner.Blows, blow => Assert.Equal(150, blow.Atk, 0.01f));
    }

    /// <summary>
    /// The unit wears both effects. As written, Poison comes first and gives 2, and Stun, which may
    /// not overlap, is left out: 200. Reversed, Stun comes first and counts in spite of its flag,
    /// and Poison multiplies it: 100 * 3 * 2 = 600.
    /// </summary>
    [Theory]
    [InlineData(true, 200)]
    [InlineData(false, 600)]
    public void Of_the_effects_that_a_unit_wears_the_first_entry_counts_and_others_where_they_may(bool strongFirst, float power)
    {
        using var run = new SkillElementRun();
        foreach (var buff in new[] { BuffType.Poison, BuffType.Stun })
            run.Owner.SetSkillBuff(buff, QorBuff2.RestTurnTypes.Default, 1, 1, 1, "", "", "", "", "", "", 0, default, default);
        BuffRates.BuffTypeDamage[] entries =
            [
                new() { selectBuffType = BuffType.Poison, powerRate = 2 },
                new() { selectBuffType = BuffType.Stun, powerRate = 3, attackRateOverlap = false },
            ];

        run.Element<QorSkillBuffTypeDamageElement>(damage => damage.byBuff.buffTypeDamages = [.. strongFirst ? entries : entries.Reverse()])
            .RunElement();

        Assert.Equal(power, run.Owner.Blows.Single().Atk, 0.01f);
    }

    [Fact]
    public void A_blow_can_go_through_any_defence()
    {
        using var run = new SkillElementRun();

        run.Element<QorSkillInvalidDeffenceDamageElement>(damage => damage.InvalidDeffenct = true).RunElement();

        Assert.True(run.Owner.Blows.Single().CriticalData!.IsPenetrationAttack());
    }

    [Theory]
    [InlineData(100, UnitFeature.None, true)]
    [InlineData(0, UnitFeature.None, false)]
    [InlineData(100, UnitFeature.InvalidInstantDeath, false)]
    public void Death_comes_by_chance_and_can_be_refused(int percent, UnitFeature own, bool dies)
    {
        using var run = new SkillElementRun();
        run.Owner.unitFeature = own;
        var element = run.Element<QorSkillDeathDamageElement3>(damage =>
            (damage.checkType, damage.directPercent, damage.useNormalDamage) = (QorSkillDeathDamageElement2.CheckType.Direct, percent, false));

        // The highest number drawn saves even from a chance of 100.
        for (var i = 0; i < 5; i++)
            element.RunElement();

        // With a chance of 0 or a trait that refuses death, none of the five blows may be deadly;
        // with 100 one is enough.
        Assert.Equal(dies, run.Owner.Blows.Any(blow => blow.PercentType == PercentDamageType.Dead));
    }

    /// <summary>
    /// The element is given 30 in both cases. As a share of the MaxHP it reaches the blow divided
    /// by 100, as a constant amount unchanged.
    /// </summary>
    [Theory]
    [InlineData(PercentDamageType.MaxHP, 0.3f)]
    [InlineData(PercentDamageType.Constant, 30)]
    public void A_share_is_told_in_percent(PercentDamageType type, float value)
    {
        using var run = new SkillElementRun();

        run.Element<QorSkillPercentDamageElement2>(damage => (damage.percentType, damage.percentDamage) = (type, 30)).RunElement();

        Assert.Equal(value, run.Owner.Blows.Single().Atk, 0.001f);
    }

    [Theory]
    [InlineData(false, true)]
    [InlineData(true, false)]
    public void An_effect_follows_damage_unless_another_blocks_it(bool isBlocked, bool follows)
    {
        using var run = new SkillElementRun();
        if (isBlocked)
            run.Owner.SetSkillBuff(BuffType.Poison, QorBuff2.RestTurnTypes.Default, 1, 1, 1, "", "", "", "", "", "", 0, default, default);

        run.Element<QorSkillDamageAndBuffElement>(damage =>
        {
            (damage.buffType, damage.buffPercent, damage.noCritical) = (BuffType.AttackUp, 100, true);
            (damage.blockBuffs, damage.abortIfBlockByBuff) = ([BuffType.Poison], true);
        }).RunElement();

        // The block concerns the effect alone: the blow lands in both cases, even with
        // abortIfBlockByBuff set. The chance of 100 keeps luck out of the result.
        Assert.Single(run.Owner.Blows);
        Assert.Equal(follows, run.Owner.GetBuff(BuffType.AttackUp) != null);
    }

    [Fact]
    public void The_first_blow_silences_those_after_it()
    {
        using var run = new SkillElementRun();
        var first = run.Element<QorSkillAttributeTypeDamageElement>(damage => damage.byAttribute.cancelAfterOtherAttributeTypeDamage = true);
        var other = run.Element<QorSkillAttributeTypeDamageElement>();
        var drain = run.Element<QorSkillDrainAttributeTypeDamageElement>();
        // The elements are made one by one; this list joins them into one skill, through which the
        // first can reach the others.
        first.parentSkill!.skillElements = [first, other, drain];

        first.RunElement();

        // Only the first has been run. The second, of the same class, ends with a count of 0,
        // while the drain, of another class, keeps 1.
        Assert.Equal((1, 0, 1), (first.runCount, other.runCount, drain.runCount));
    }
}
