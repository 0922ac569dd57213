using Vantoria.Window.Tests.Players;

namespace Vantoria.Bench;

/// <summary>
/// The map of a player who owns everything, on a day with many events: banners, kites, ships, the pet and all timers. Drawing isn't included.
/// </summary>
sealed class MovingMap() : Benchmark("Map: everything on it moves", mark: 16)
{
    readonly Matrix4x4[] plain = new Matrix4x4[20_000];
    WalkedGame game = null!;

    public override long GarbageMark => 0;

    public override bool IsOneThread => true;

    public override void Prepare()
    {
        game = new(hasDemo: true);
        game.EnterRichMap();
        game.Run.Seconds(Settled);
        // Where nothing is heard each track ends at once, and the next one is loaded.
        QorSpecialItemBGMManager.Instance.StopAllBGMCoroutine();
    }

    public override void Round() => game.Run.Frames(1);

    public override void PlainRound()
    {
        var turn = Matrix4x4.CreateRotationY(1);
        foreach (ref var place in plain.AsSpan())
            place = turn * turn;
    }

    public override void End() => game.Dispose();
}
