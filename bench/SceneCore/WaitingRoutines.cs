/*
 * Measures a frame in which 6,000 endless routines wait on a single component. A third of them
 * wait for a time, the others for the next frame. The plain work moves as many iterators by hand,
 * all of the kind that waits for a frame.
 */
using System.Collections;

namespace Vantoria.Bench.SceneCore;

/// <summary>In a full battle every unit, effect and widget has routines that wait.</summary>
sealed class WaitingRoutines() : RunBenchmark("Frame with 6,000 waiting routines", 0.4)
{
    const int Count = 6000;

    readonly IEnumerator[] plain = [.. Enumerable.Range(0, Count).Select(_ => EachFrame())];

    public override long GarbageMark => 0;

    public override void Prepare()
    {
        base.Prepare();
        var waiting = new SceneObject("Waiting").With<WaitingComponent>();
        // The waits last from 0.1 to 0.7 seconds, so the 2,000 timed routines don't all wake in
        // the same frame.
        for (var i = 0; i < Count; i++)
            waiting.StartRoutine(i % 3 == 0 ? Seconds(0.1f + i % 7 * 0.1f) : EachFrame());
    }

    public override void Round() => Run.Frames(1);

    public override void PlainRound()
    {
        foreach (var steps in plain)
            steps.MoveNext();
    }

    static IEnumerator EachFrame()
    {
        while (true)
            yield return null;
    }

    static IEnumerator Seconds(float t)
    {
        while (true)
            yield return Wait.Seconds(t);
    }
}

public sealed class WaitingComponent : Component;
