/*
 * Checks how units rise again: how many lives they have, with how many hit points they stand up
 * and how long they can't be harmed. Most tests work on a revive controller directly and have to
 * call its UpdateProcess themselves. The last one reaches it through a unit instead, whose
 * component fills and empties the lives on battle events.
 */
using Vantoria.Game.Battle.Skills.Damage.Rates;

namespace Vantoria.Game.Tests.Battle.Units;

public sealed class LivesTests : IDisposable
{
    readonly FieldRun run = new();

    public void Dispose() => run.Dispose();

    [Theory]
    [InlineData(50, 5000)]
    [InlineData(150, 10000)]    // never more than a full life
    public void A_unit_stands_up_again_with_a_share_of_its_hit_points(int percent, int hp)
    {
        var unit = run.Unit<QorPlayerBattleController2>();
        unit.hpMaxPower = 10000;
        var lives = new QorReviveController { m_InvincibleTimeSeconds = 2 };
        lives.SetParameters(3, percent);
        lives.UpdateProcess(unit);

        Assert.True(lives.Revive(unit));
        Assert.Equal((hp, 2, true), (unit.hpPower, lives.CurrentRevivalCount, unit.IsMuteki()));
        // The two lives left count with their uncapped share: at 150 % the total is 10000 + 2 *
        // 15000 = 40000, although the unit stands up with 10000.
        Assert.Equal(hp + 2 * (10000L * percent / 100), lives.CalculateTotalHp(unit));
        Assert.Equal(hp, lives.CalculateNowHp(unit, lives.CalculateTotalHp(unit)));

        // It rises half a second before it can be harmed again.
        Seconds(1.3f);
        // After 1.3 s the rise at 2 - 0.5 = 1.5 s is still to come; the next check at 1.7 s lies
        // between it and the end of the protection at 2 s.
        Assert.Equal(hp, lives.m_StackReviveHp);
        Seconds(0.4f);
        Assert.Equal((0, true), (lives.m_StackReviveHp, unit.IsMuteki()));
        Seconds(0.5f);
        Assert.False(unit.IsMuteki());

        // The controller belongs to no unit here, so it is updated by hand after each frame. The
        // loop ends with the first frame at or past the time, hence the wide margins around 1.5
        // and 2 s.
        void Seconds(float time)
        {
            for (var end = Time.Now + time; Time.Now < end; lives.UpdateProcess(unit))
                run.Run.Frames(1);
        }
    }

    [Theory]
    [InlineData(1, 1)]
    [InlineData(0, 1.15f)]    // has got up before
    public void A_last_life_is_an_only_one(int more, float rate)
    {
        var sock = run.Unit<QorRevivalEnemyBattleController>(unit => unit.m_StatusRankDatas = [new()]);
        sock.m_ReviveController.CurrentRevivalCount = more;
        // The factor of 1.15 counts only when no further life is left; with one left it is 1.
        Assert.Equal(rate, DamageRules.CounterToRevival(sock, 1.15f, sparesGimmicks: false));
    }

    [Fact]
    public void Guarded_lives_stop_what_takes_lives_away()
    {
        var lives = new QorReviveController();
        lives.SetParameters(7, 100, 5, 2);

        // 7 - 4 would be 3, but the guard holds the count at 5. The second call finds it there and
        // is refused.
        Assert.Equal((true, 5), (lives.DownRevivalCount(4, false), lives.CurrentRevivalCount));
        Assert.Equal((false, 5), (lives.DownRevivalCount(4, false), lives.CurrentRevivalCount));
        // The flag breaks the upper bound, yet 5 - 4 = 1 is still held at 2. From there the guard
        // is over, and a plain call goes down to 0, not below.
        Assert.Equal((true, 2), (lives.DownRevivalCount(4, true), lives.CurrentRevivalCount));
        Assert.Equal((true, 0), (lives.DownRevivalCount(4, false), lives.CurrentRevivalCount));

        lives.SetParameters(7, 100, 5, 2);
        Assert.Equal((1, 2), (lives.GetLimitIronHeartStart(1), lives.GetLimitIronHeartStart(3)));
    }

    [Fact]
    public void A_units_lives_follow_its_level_and_its_battle()
    {
        var unit = run.Unit<QorPlayerBattleController2>(u => u.Object.With<QorReviveComponent>(lives =>
        {
            (lives.countMode, lives.revivalCount) = (QorReviveComponent.CountMode.AsSkillLevel, [1, 2, 3]);
            (lives.continueType, lives.isResetBattleRetry) = (QorReviveComponent.ContinueTypes.Default, false);
        }));
        var lives = unit.GetReviveController()!;
        // AsSkillLevel picks the entry by level: level 3 gets the third one, 3.
        unit.SetSkillLevel(3);
        unit.OnBattleInitialize.Raise();
        Assert.Equal(3, lives.CurrentRevivalCount);

        unit.SetNowMode(CharaMode.Out);
        Assert.Equal(0, lives.CurrentRevivalCount);
        unit.OnContinue.Raise(false);
        Assert.Equal(3, lives.CurrentRevivalCount);

        // A continue of the Default type fills the lives again, while a retry with
        // isResetBattleRetry off leaves none.
        unit.OnBattleRetry.Raise();
        Assert.Equal(0, lives.CurrentRevivalCount);
    }
}
