/*
 * Checks the sums behind a unit's strength without a field or a flight. Each test builds a unit
 * with plain base values through UnitRun, lays buffs, power-ups and effects on it and reads the
 * result from the getters. The order of calls matters for hit points, because a change of the
 * maximum also moves the points that are there at that moment.
 */
namespace Vantoria.Game.Tests.Battle.Units;

/// <summary>A unit's attack, defence and hit points, and its healing.</summary>
public sealed class StrengthTests : IDisposable
{
    readonly UnitRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void Effects_raise_and_lower_attack()
    {
        var unit = run.Unit(atk: 100);
        unit.SetBuff(0, 20, 0, 0);
        unit.SetPowerUp(1, 2, 1);
        unit.SetLeaderSkillBuff(1.5f, 1);
        // The flat 20 is added before anything multiplies: (100 + 20) * 2 * 1.5 = 360.
        Assert.Equal(360, unit.GetAtkPower());
        unit.buffStatus.Add(Giving.Effect(BuffType.AttackUp, 1.3f));
        unit.buffStatus.Add(Giving.Effect(BuffType.AttackDown, 10, count: 2));
        unit.buffStatus.Add(Giving.Effect(BuffType.AttackDownOneTurn, 30));
        // AttackUp raises only the base, 100 to 130. The lowering effects are added up as percent,
        // with the count multiplying its own: 10 * 2 + 30 = 50, which leaves half.
        Assert.Equal((130 + 20) * 2 * 0.5f * 1.5f, unit.GetAtkPower(), 0.01f);
        unit.buffStatus.Add(Giving.Effect(BuffType.AttackDownUnlimitOneTurn, 70));
        // Now 120 percent are taken away, and the result stops at 0 and does not turn negative.
        Assert.Equal(0, unit.GetAtkPower());
    }

    [Fact]
    public void Effects_raise_and_lower_defence()
    {
        var unit = run.Unit(def: 50);
        unit.SetBuff(0, 0, 10, 0);
        unit.buffStatus.Add(Giving.Effect(BuffType.Guard, 40));
        unit.buffStatus.Add(Giving.Effect(BuffType.PermanentDefenceUp, 2));
        // Guard and buff are added before the doubling: (50 + 10 + 40) * 2 = 200. The 25 percent
        // below then take off 50.
        Assert.Equal(200, unit.GetDefPower());
        unit.buffStatus.Add(Giving.Effect(BuffType.DefenceDown, 25));
        Assert.Equal(150, unit.GetDefPower());
        // A negative defence comes back as it is, and no effect changes it.
        unit.defPower = -3;
        Assert.Equal(-3, unit.GetDefPower());
    }

    [Fact]
    public void Hit_points_follow_their_maximum()
    {
        var unit = run.Unit(hp: 1000);
        unit.hpPower = 500;
        unit.SetPowerUp(2, 1, 1);
        // The points gain what the maximum gains and are not scaled: 500 + 1000 = 1500.
        Assert.Equal((1500, 2000), (unit.hpPower, unit.GetMaxHp()));
        unit.SetPowerUp(0.1f, 1, 1);
        // The maximum falls by 1900, more than the 1500 there are, so the points end at 0.
        Assert.Equal((0, 100), (unit.hpPower, unit.GetMaxHp()));

        // With -1 the next SetStatus fills the unit up; any real value, such as the 30 below, is
        // kept.
        unit.OverwriteNowHP(-1);
        unit.SetStatus(5, 700, 1, 1, 0, 0, 0);
        Assert.Equal(700, unit.hpPower);
        unit.OverwriteNowHP(30);
        unit.SetStatus(5, 700, 1, 1, 0, 0, 0);
        Assert.Equal(30, unit.hpPower);
    }

    /// <summary>In some of these sums a hair is lost.</summary>
    [Fact]
    public void Whoever_is_unhurt_grows_unhurt() => Assert.All(Enumerable.Range(1990, 50), hp =>
    {
        var unit = run.Unit(hp: hp);
        unit.SetLeaderSkillBuff(1, 1.15f);
        unit.hpPower = unit.GetMaxHp();
        // Grows after the points were filled, so the gain has to land exactly on the new maximum;
        // the comparison below allows no tolerance.
        unit.SetPowerUp(1.13f, 1, 1);
        Assert.Equal(1, unit.GetHpPercent());
    });

    [Fact]
    public void A_unit_changes_when_few_hit_points_are_left()
    {
        var unit = run.Unit(hp: 1000, atk: 100);
        (unit.changeType, unit.changePoint, unit.changeValue) = (ChangeStateType.AttackUp, 30, 150);
        // Exactly 30 percent is not yet few; the change begins below it and is gone at 0. The 150
        // is a percentage of the attack.
        unit.hpPower = 300;
        Assert.Equal((false, 100), (unit.IsChangeState(), unit.GetAtkPower()));
        unit.hpPower = 299;
        Assert.Equal((true, 150), (unit.IsChangeState(), unit.GetAtkPower()));
        unit.hpPower = 0;
        Assert.False(unit.IsChangeState());
    }

    [Fact]
    public void Healing_fills_up_to_the_maximum()
    {
        var unit = run.Unit(hp: 1000);
        unit.hpPower = 100;
        // The share is taken of the maximum, not of what is left: 100 + 0.2 * 1000 = 300.
        unit.HpRecovery(0, 0.2f, default, null);
        Assert.Equal(300, unit.hpPower);
        // A critical heals double: 300 + 2 * 200 = 700.
        unit.HpRecoveryValue(0, 200, default, new() { type = QorCriticalData.Type.Critical });
        Assert.Equal(700, unit.hpPower);
        unit.HpRecoveryValue(0, 9000, default, null);
        Assert.Equal(1000, unit.hpPower);

        unit.hpPower = 0;
        unit.HpRecovery(0, 0.2f, default, null);
        unit.HpRecoveryValue(0, 200, default, null);
        Assert.Equal(0, unit.hpPower);
        // Nobody at 0 is healed, except in Resurrection, and there only by a fixed value and not
        // by a share.
        unit.nowMode = CharaMode.Resurrection;
        unit.HpRecovery(0, 0.2f, default, null);
        Assert.Equal(0, unit.hpPower);
        unit.HpRecoveryValue(0, 200, default, null);
        Assert.Equal(200, unit.hpPower);
    }
}
