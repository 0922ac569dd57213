/*
 * Checks the line of units that wait for their shot, the choice of who shoots, the search for the
 * next attacker, and the fading of those who stand in the way. Waiting puts units at a chosen
 * place in the line and Acting gives them a place in the order of attack. Places and Seen turn the
 * outcome into plain arrays.
 */
using Vantoria.Game.Battle.Cameras;
using Vantoria.Game.Battle.Manager;

namespace Vantoria.Game.Tests.Battle.Manager;

public sealed class LineTests : IDisposable
{
    readonly TurnRun run = new();

    public void Dispose() => run.Dispose();

    [Fact]
    public void The_line_closes_up_behind_who_was_chosen()
    {
        // Made out of order, so that the line must be sorted by Z and not by the order of the
        // list.
        var (back, front, middle) = (Waiting("back", -5), Waiting("front", -1.3f), Waiting("middle", -3));
        // The first place is -3 and each next one lies 1.7 behind: -3, -4.7, -6.4. The front unit
        // moves back from -1.3, and all keep their order.
        run.Battle.ShotOrder.CloseGaps();
        Assert.Equal([-3, -4.7f, -6.4f], Places(front, middle, back));
        Assert.Equal(0.75f, front.GetShotWaitPosition().Y);

        run.Battle.setPlayerID(middle.GetID());
        Assert.Equal((middle, CharaMode.Set), (run.Battle.nowShotPlayer, middle.nowMode));
        // The chosen unit has left the line, so the one at -6.4 moves up to -4.7.
        Assert.Equal([-3, -4.7f], Places(front, back));

        // Another choice: the two change places.
        run.Battle.setPlayerID(back.GetID());
        Assert.Equal((back, CharaMode.RouletteWait), (run.Battle.nowShotPlayer, middle.nowMode));
        Assert.Equal([-3, -4.7f], Places(front, middle));

        // Only units that wait in the line can be chosen.
        front.nowMode = CharaMode.Standby;
        run.Battle.setPlayerID(front.GetID());
        Assert.Equal(back, run.Battle.nowShotPlayer);
    }

    [Fact]
    public void The_next_attacker_is_the_nearest_in_order()
    {
        // The orders have gaps. After 2 comes 3, and after 5 nobody: the search does not begin
        // again at 0.
        var (a, b, c, d) = (Acting(0), Acting(2), Acting(3), Acting(5));
        Assert.Equal(c, run.Battle.GetNextAttackCharacter(b, true));
        Assert.Null(run.Battle.GetNextAttackCharacter(d, true));
        b.nowMode = CharaMode.Shot;
        // Once b is in Shot, the answer is a with order 0, although c with order 3 still stands
        // by.
        Assert.Equal(a, run.Battle.GetNextAttackCharacter(b, true));
        run.Add("supporter", run.Battle.supporterUnits);
        // With true, a supporter in the battle means that there is no next attacker; with false it
        // makes no difference.
        Assert.Null(run.Battle.GetNextAttackCharacter(b, true));
        Assert.Equal(a, run.Battle.GetNextAttackCharacter(b, false));
    }

    [Fact]
    public void Whoever_is_next_is_seen_among_those_who_rest_at_the_mark()
    {
        var (next, near, far, waiting) = (run.Player("next"), Acting(1), Acting(2), run.Player("waiting"));
        (near.Transform.Position, far.Transform.Position) = (new(0, 0, 0.8f), new(0, 0, 4));
        foreach (var unit in run.Battle.playerUnits)
            unit.myAvatar = unit.Object.With<QorAvatar>();
        run.Run.Make<NextInSight>();
        run.Battle.setPlayerID(next.GetID());
        run.Run.Seconds(1);
        // Only the resting unit at 0.8 fades. The one at 4 is too far off, and the last is not at
        // rest.
        Assert.Equal([1, 0.35f, 1, 1], Seen(next, near, far, waiting));

        next.nowMode = CharaMode.Shot;
        run.Run.Seconds(1);
        Assert.Equal([1, 1, 1, 1], Seen(next, near, far, waiting));
    }

    static float[] Seen(params TurnRun.Fighter[] units) => Array.ConvertAll(units, unit => unit.GetAvatar()!.GetNowModelColor().A);

    TurnRun.Fighter Waiting(string name, float z)
    {
        var unit = run.Player(name);
        unit.SetShotWaitPosition(new(0, 0, z));
        return unit;
    }

    TurnRun.Fighter Acting(int order)
    {
        var unit = run.Player($"{order}");
        (unit.atkOrder, unit.battleTurn, unit.nowMode) = (order, 1, CharaMode.Standby);
        return unit;
    }

    /// <summary>
    /// Rounded to two places, since steps of 1.7 don't add up exactly in floats.
    /// </summary>
    static float[] Places(params TurnRun.Fighter[] units) => [.. units.Select(unit => MathF.Round(unit.GetShotWaitPosition().Z, 2))];
}
