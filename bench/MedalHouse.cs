/*
 * Measures single frames of the slot machine room. Prepare opens the room, gives the player its
 * strips, sets the reels spinning and steps frames until the entrance is over. TurningReels
 * measures just that, and FlyingButtons adds a win that is kept going for as long as the rounds
 * last.
 */
using Vantoria.Game.Screens.Casino.Reels;
using Vantoria.Game.Screens.Casino.Show;

namespace Vantoria.Bench;

/// <summary>A frame before the reels, which turn.</summary>
abstract class MedalHouse(string what) : RoomBenchmark(what, mark: 16)
{
    /// <summary>Seconds until everything is in its place.</summary>
    const float ComingIn = 4;

    protected QorCasinoSlotPlayer Player { get; private set; } = null!;

    public override void Prepare()
    {
        base.Prepare();
        var room = Create<QorCasinoSlotScene>(SCENE.CASINO_SLOT);
        room.Entrance!.Open();
        room.DrawAddScene();
        Player = room.slotPlayer;
        // The strips must be loaded before the loop below starts the reels.
        Player.Init(ReelStrips.Load());
        foreach (var reel in Player.arySlotReel)
            reel.StartRoutine(reel.StartSpin(isMax: true));
        // Waits by the game's clock, which the frames move on, so the loop has to step them
        // itself.
        for (var begins = Time.Now + ComingIn; Time.Now < begins;)
            Host.StepFrame();
    }

    public override void Round() => Host.StepFrame();
}

sealed class TurningReels() : MedalHouse("Medal house: the reels turn")
{
    /// <summary>A few bytes fall now and then.</summary>
    public override long GarbageMark => 64;
}

sealed class FlyingButtons() : MedalHouse("Medal house: a win with thirty buttons in the air")
{
    const int Medals = 3000;

    /// <summary>The number counts along.</summary>
    public override long GarbageMark => 1024;

    public override void Prepare()
    {
        base.Prepare();
        Player.animSymbolHit.Play(Medals);
    }

    /// <summary>
    /// Starts the win again once nothing flies any more. Done here, the start is not measured, and
    /// the next round has buttons in the air again.
    /// </summary>
    public override void TidyUp()
    {
        if (!Player.animSymbolHit.IsFlying)
            Player.animSymbolHit.Play(Medals);
    }
}
