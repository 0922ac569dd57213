using System.Diagnostics;
using System.Runtime;
using Vantoria.Engine.Drawing;
using Vantoria.Window.Tests.Players;
using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Bench;

/// <summary>
/// Sits in the started program, plays its battle and tells which pictures the player had to wait for: how long, how much work each phase was,
/// how long the garbage collector halted the game, and how many methods were compiled meanwhile.
/// </summary>
static class FrameWatch
{
    public const string Mark = "Frame: ";

    /// <summary>Milliseconds between two pictures from which on players notice a delay.</summary>
    const double Noticed = 33;

    const float LongestBattle = 300, SecondsOfResult = 5;

    static readonly FramePhase[] phases = Enum.GetValues<FramePhase>();
    static readonly List<Frame> frames = [];
    static readonly IEnumerator<bool> player = Play().GetEnumerator();

    static double[] times = new double[phases.Length];
    static double last;
    static long lastPicture;

    /// <summary>Before the battle was seen: bytes made, and collections of garbage.</summary>
    static (long Made, int Collections) loaded;

    /// <summary>The first steps of their phases, so each ends the one before.</summary>
    public static void Begin()
    {
        foreach (var phase in phases)
            Host.On(phase, () => Enter(phase));
    }

    static void Enter(FramePhase phase)
    {
        var now = ThreadClock.Milliseconds;
        // The last phase lasts until the next frame begins.
        times[((int)phase + phases.Length - 1) % phases.Length] = now - last;
        last = now;
        if (phase == FramePhase.Input)
            Keep();
        else if (phase == FramePhase.End && !player.MoveNext())
            Tell();
    }

    static void Keep()
    {
        var (state, wave) = (BattleState.None, 0);
        // Long frames behind a cover don't count.
        if (!DrawPhase.IsWaiting && QorBattleManager.Instance.Alive() is { } battle)
            (state, wave) = (battle.battleState, battle.nowWaveIndex + 1);
        if (frames.TrueForAll(frame => frame.State is BattleState.None or BattleState.Init))
            loaded = (GC.GetTotalAllocatedBytes(), GC.CollectionCount(0));
        var now = Stopwatch.GetTimestamp();
        frames.Add(new(lastPicture == 0 ? 0 : Stopwatch.GetElapsedTime(lastPicture, now).TotalMilliseconds, times, GC.GetTotalPauseDuration(),
            JitInfo.GetCompiledMethodCount(currentThread: true), Time.RealNow, state, wave));
        times = new double[phases.Length];
        lastPicture = now;
    }

    /// <summary>Shoots at the nearest enemy and asks for the skill on the way, until the result has been seen.</summary>
    static IEnumerable<bool> Play()
    {
        for (var end = LongestBattle; Time.RealNow < end;)
        {
            yield return true;
            if (QorBattleManager.Instance.Alive() is not { } battle)
                continue;
            if (battle.battleState is BattleState.WinGUI or BattleState.Lose)
                end = MathF.Min(end, Time.RealNow + SecondsOfResult);
            if (Eyes.FindShot(out var from, out var to))
            {
                Input.Press(from);
                for (var part = 0f; part <= 1; part += 0.1f)
                {
                    yield return true;
                    Input.MoveTo(Maths.Lerp(from, to, part));
                }
                yield return true;
                Input.Release();
            }
            else if (battle.nowShotPlayer.Alive() is { nowMode: CharaMode.Shot } flying && Time.Now > flying.Flight.TapsFrom + 0.2f)
            {
                Input.Press(new(Screen.Width / 2f, Screen.Height / 2f));
                yield return true;
                Input.Release();
            }
        }
    }

    static void Tell()
    {
        for (var i = 1; i < frames.Count; i++)
        {
            var (frame, before) = (frames[i], frames[i - 1]);
            if (frame.State is BattleState.None or BattleState.Init || frame.Length < Noticed)
                continue;
            var work = phases.Where(phase => frame.Times[(int)phase] >= 1)
                .Select(phase => FormattableString.Invariant($"{phase} {frame.Times[(int)phase]:0}"));
            Console.WriteLine(FormattableString.Invariant(
                $"{Mark}{frame.At:0.0} s, {frame.State} in wave {frame.Wave}: {frame.Length:0} ms, {frame.Times.Sum():0} of them work ({string.Join(
                    ", ", work)}), garbage {(frame.Pauses - before.Pauses).TotalMilliseconds:0} ms, {frame.Compiled - before.Compiled} compiled"));
        }
        Console.WriteLine($"{Mark}In the battle {GC.GetTotalAllocatedBytes() - loaded.Made >> 20} MB made, {GC.CollectionCount(0)
            - loaded.Collections} collections of garbage");
        App.Quit();
    }

    /// <param name="Length">Time between the pictures.</param>
    /// <param name="Times">Processor time of each phase.</param>
    sealed record Frame(double Length, double[] Times, TimeSpan Pauses, long Compiled, float At, BattleState State, int Wave);
}
