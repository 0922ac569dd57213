/*
 * Drives the princess controller through her modes on a FieldRun and checks where she stands and
 * how an order moves on. Both tests take her from Princess(), set modes by hand and let simulated
 * time pass before they look. The run is a field shared by helper and test, and xUnit builds the
 * class anew for each case, so no place or mode carries over.
 */
namespace Vantoria.Game.Tests.Battle.Units;

public sealed class PrincessTests : IDisposable
{
    readonly FieldRun run = new();

    public void Dispose() => run.Dispose();

    /// <summary>Pulled by so much the unit stands at 4, her place is at 2.</summary>
    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 2)]
    [InlineData(3, 1)]
    public void She_steps_back_with_the_pull_runs_up_and_kicks(float pull, float back)
    {
        var princess = Princess();
        princess.SetNowMode(CharaMode.Pull);
        princess.SetShotVector(new(0, 0, pull));
        // She needs time to walk. The rows fit the smaller of 2 and 4 - pull: a pull of 1 gives 3,
        // so she stays at 2, and a pull of 3 brings her to 1.
        run.Run.Seconds(2);
        Assert.Equal(back, princess.Transform.Position.Z, 0.2f);

        List<CharaMode> modes = [];
        // Added only after the pull, so that the list begins with ShotWait.
        princess.OnChangedCharaMode.Add(_ => modes.Add(princess.nowMode));
        princess.SetNowMode(CharaMode.ShotWait);
        run.Run.Until(() => princess.nowMode == CharaMode.Standby, 3);
        Assert.Equal(3, princess.Transform.Position.Z, 0.15f);    // one step before the unit
        run.Run.Until(() => princess.nowMode == CharaMode.Set, 1);
        // Set is reached before she is home. The extra time lets her walk back and would also show
        // a mode too many in the list.
        run.Run.Seconds(2);
        Assert.Equal([CharaMode.ShotWait, CharaMode.Shot, CharaMode.Standby, CharaMode.Set], modes);
        Assert.Equal(2, princess.Transform.Position.Z, 0.2f);
    }

    [Fact]
    public void An_order_waits_for_its_shot_and_ends_with_it()
    {
        var princess = Princess();
        Assert.Equal(0, princess.GoDressSummonSkill(QorPrincessBattleController2.PrincessType.Player));    // a dress without a skill
        Assert.Equal(QorPrincessBattleController2.PrincessType.None, princess.UsingPrincessOrder());

        princess.m_FriendPrincessDressSkillData.SummonSkillName = "call";
        princess.GoDressSummonSkill(QorPrincessBattleController2.PrincessType.Friend);
        Assert.Equal((QorPrincessBattleController2.PrincessType.Friend, QorPrincessBattleController2.PrincessOrderStates.WaitForShot),
            (princess.UsingPrincessOrder(), princess.PrincessOrderState));
        // Until now the order only waited; entering Shot is what moves it on.
        princess.SetNowMode(CharaMode.Shot);
        Assert.Equal(QorPrincessBattleController2.PrincessOrderStates.Shot, princess.PrincessOrderState);

        // The battle is begun anew while the one whom she has called flies: nothing would be won as long as it seems to.
        princess.SetNowMode(CharaMode.None);
        Assert.Equal((QorPrincessBattleController2.PrincessType.None, QorPrincessBattleController2.PrincessOrderStates.None),
            (princess.UsingPrincessOrder(), princess.PrincessOrderState));
    }

    QorPrincessBattleController2 Princess()
    {
        var princess = run.Run.Make<QorPrincessBattleController2>(unit => unit.disableOutCheck = true);
        // The expected places in the rows above are reckoned from these two numbers.
        princess.SetBasePosition(new(0, 0, 2));
        princess.SetPlayerPosition(new(0, 0, 4));
        princess.Transform.Position = new(0, 0, 2);
        princess.SetNowMode(CharaMode.Set);
        return princess;
    }
}
