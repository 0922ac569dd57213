namespace Vantoria.Engine.Ui;

/// <summary>The time by which controls move: it runs on while the game clock stands still.</summary>
static class UiClock
{
    /// <summary>Seconds of this frame, cut after a hitch, so that nothing jumps.</summary>
    internal static float Frame => Math.Min(Time.RealFrame, Time.MaxFrame);
}
