/*
 * Checks the small records that go along with a hit: whether it is critical, through how many
 * further lives it may pass, and how far two kinds of guard lower it. The records are built
 * directly from literal arguments, while the guards are components made in the run that each test
 * instance owns and disposes. Results are mostly factors on the damage, so a guard that answers 1
 * leaves the hit as it is.
 */
using static Vantoria.Game.Battle.Units.Hits.QorCriticalData.Type;
using static Vantoria.Game.Battle.Units.Hits.QorReduceCriticalData.ReduceCriticalTypes;

namespace Vantoria.Game.Tests.Battle.Units;

public sealed class HitRecordTests : IDisposable
{
    readonly RulesRun run = new();

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(0, false, false)]
    [InlineData(10000, true, true)]
    [InlineData(20000, true, true)]
    public void A_critical_hit_is_rolled_once(int rate, bool isCritical, bool penetrates)
    {
        for (var i = 0; i < 50; i++)
        {
            // Rates of 0 and from 10000 up leave nothing to chance, so fifty fresh records must
            // answer alike. At rate 0 the hit does not penetrate although isPenetration is true:
            // without a critical the flag has no effect, and the power stays 1 instead of 15.
            QorCriticalData critical = new(rate, OverCritical, isPenetration: true);
            Assert.Equal((isCritical, penetrates, isCritical ? 15 : 1),
                (critical.IsCriticalAttack(), critical.IsPenetrationAttack(), critical.GetAttackUpPower()));
        }
        // A normal critical without the flag penetrates too, once its rate reaches 20000; 10000 is
        // not enough.
        Assert.Equal(rate >= 20000, new QorCriticalData(rate, NormalAttack, isPenetration: false).IsPenetrationAttack());
    }

    [Fact]
    public void A_hit_goes_on_through_as_many_lives_as_it_may()
    {
        QorAddDamageData Hit(bool goesOn, int limit) =>
            new(null, 10, AttributeType.None, PartsType.Body, default, false, 1, null, 10000, false, false, false, AttackFeature.None, goesOn, limit);
        // Asks before each life and counts it afterwards, since the limit is compared with what
        // AddRevivalCount has added. The cap of 9 ends the loop for a hit that has no limit.
        int Lives(QorAddDamageData hit)
        {
            var lives = 0;
            for (; lives < 9 && hit.CanNonStopRevival(); lives++)
                hit.AddRevivalCount();
            return lives;
        }

        // Without goesOn the limit of 2 is worth nothing; a limit of 0 means no limit, so that hit
        // runs into the cap.
        Assert.Equal((0, 2, 9), (Lives(Hit(false, 2)), Lives(Hit(true, 2)), Lives(Hit(true, 0))));
        // With 10 and 15 the rest is held at 0 and does not become -5.
        Assert.Equal(0, new QorDamageData(true, 10, 15, NotifyBlockType.None).DamageValueWithoutAttributeDamage);
    }

    /// <summary>
    /// The rate is the share taken off: 0.4 leaves 0.6, and 1.5 leaves 0, not -0.5. Normal hits
    /// keep their factor of 1 in each row.
    /// </summary>
    [Theory]
    [InlineData(OnlyCritical, 0.4f, 1, 0.6f, 1, 1)]
    [InlineData(OnlyOverCritical, 0.4f, 1, 1, 0.6f, 1)]
    [InlineData(AllCritical, 1.5f, 1, 0, 0, 0)]
    [InlineData(AllCritical, 0, 1, 1, 1, 1)]
    [InlineData(None, 0.4f, 1, 1, 1, 1)]
    public void Some_units_take_less_from_critical_hits(QorReduceCriticalData.ReduceCriticalTypes type, float rate, float normal,
        float critical, float over, float super)
    {
        var guard = run.Run.Make<QorReduceCriticalData>(data => (data.m_ReduceCriticalType, data.m_ReduceRate) = (type, rate));
        // Enum.GetValues goes by numeric value, so the four expected factors must stand in the
        // order of the enum's values.
        Assert.Equal([normal, critical, over, super],
            Enum.GetValues<QorCriticalData.Type>().Select(kind => guard.GetReduceRate(new QorCriticalData { type = kind })));
        Assert.Equal(1, guard.GetReduceRate(null));
    }

    [Fact]
    public void Some_effects_do_their_percent_damage_in_spite_of_a_guard()
    {
        // Unlike the critical guard, this rate is itself the factor that remains: 0.3 gives 0.3.
        var first = run.Run.Make<QorReducePercentDamageData>(data => (data.reduceRate, data.ignoreBuffType) = (0.3f, BuffType.Poison));
        var second = run.Run.Make<QorReducePercentDamageData2>(data => (data.reduceRate, data.ignoreBuffType) = (0.3f, [BuffType.Poison]));
        QorAddDamageData Hit(BuffType cause, PercentDamageType type = PercentDamageType.MaxHP) =>
            new(null, 1, type, null, AttributeType.None, PartsType.Body, default, false, 1, null, 10000, false,
                AttackFeature.None, false, false, 0, cause);

        // Templates of the first kind are tuned to its bits: poison is 4, the third bit.
        Assert.Equal([0.3f, 0.3f, 1, 1],
            new[] { BuffType.None, BuffType.Poison, BuffType.Curse, BuffType.AttackDownOneTurn }.Select(cause => first.GetReduceRate(Hit(cause))));
        // The second kind compares whole values with its list, so poison comes through in full and
        // curse is guarded.
        Assert.Equal([0.3f, 1, 0.3f], new[] { BuffType.None, BuffType.Poison, BuffType.Curse }.Select(cause => second.GetReduceRate(Hit(cause))));
        // Both guard against damage by maximum hit points only; a share of the present ones passes
        // with 1.
        Assert.Equal((1, 1),
            (first.GetReduceRate(Hit(BuffType.None, PercentDamageType.NowHP)), second.GetReduceRate(Hit(BuffType.None, PercentDamageType.NowHP))));
    }
}
