using Vantoria.Content.Preview;
using Vantoria.Window.Tests.Players;

namespace Vantoria.Bench;

/// <summary>The map of somebody who owns everything, on a full day: banners, kites, ships, the pet and all timers. What it costs to draw is not in it.</summary>
sealed class MovingMap() : Benchmark("Map: everything on it moves", mark: 16)
{
    /// <summary>Seconds until nothing of the start is left.</summary>
    const float Rest = 5;

    const string Screens = "BuiltIn.bundle";

    readonly Matrix4x4[] plain = new Matrix4x4[20_000];
    WalkedGame game = null!;

    /// <summary>Nearly all frames make none; every few seconds something begins that takes some hundred bytes.</summary>
    public override long GarbageMark => 32;

    public override bool IsOneThread => true;

    public override void Prepare()
    {
        BattleGround.PutBesideProgram(PackedWorld.Folder, pictures: true);
        // The other benchmarks start without the game's first screens.
        File.Copy(Path.Combine(PackedWorld.Folder, "program", Screens), Path.Combine(App.ContentFolder, Screens), overwrite: true);
        game = new(hasDemo: true);
        game.EnterRichMap();
        game.Run.Seconds(Rest);
    }

    public override void Round() => game.Run.Frames(1);

    public override void PlainRound()
    {
        var turn = Matrix4x4.CreateRotationY(1);
        foreach (ref var place in plain.AsSpan())
            place = turn * turn;
    }

    public override void End()
    {
        game.Dispose();
        File.Delete(Path.Combine(App.ContentFolder, Screens));
    }
}
