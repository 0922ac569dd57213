namespace Vantoria.Engine.Tweens;

/// <summary>Steps all tweens once a frame: widget tweeners in the order in which they were enabled, then key-value tweens.</summary>
static class TweenLoop
{
    // Tweeners that were switched off leave a gap until the end of the phase, so the list may change while it is gone through.
    static readonly List<Tweener?> tweeners = new(256);
    static readonly List<TweenRun> runs = new(256);

    static bool hasGaps;

    internal static List<TweenRun> Runs => runs;

    internal static void Connect()
    {
        Host.On(FramePhase.Tween, Step);
        Host.OnStop(runs.Clear);
    }

    internal static void Add(Tweener tweener)
    {
        tweener.Place = tweeners.Count;
        tweeners.Add(tweener);
    }

    internal static void Remove(Tweener tweener)
    {
        if (tweener.Place < 0)
            return;
        tweeners[tweener.Place] = null;
        tweener.Place = -1;
        hasGaps = true;
    }

    static void Step()
    {
        // Tweens that are enabled during this phase have their first step in the next one.
        var count = tweeners.Count;
        for (var i = 0; i < count; i++)
        {
            try
            {
                tweeners[i]?.Advance();
            }
            catch (Exception e)
            {
                Host.Report(e);
            }
        }
        CloseGaps();

        var now = Time.NowExact;
        count = runs.Count;
        for (var i = 0; i < count; i++)
        {
            try
            {
                runs[i].Step(now);
            }
            catch (Exception e)
            {
                Host.Report(e);
            }
        }
        runs.RemoveAll(static run => !run.Running);
    }

    static void CloseGaps()
    {
        if (!hasGaps)
            return;
        hasGaps = false;
        var kept = 0;
        for (var i = 0; i < tweeners.Count; i++)
        {
            if (tweeners[i] is not { } tweener)
                continue;
            tweener.Place = kept;
            tweeners[kept++] = tweener;
        }
        tweeners.RemoveRange(kept, tweeners.Count - kept);
    }
}
