namespace Vantoria.Engine;

/// <summary>The routines that wait for a point of the frame, in the order in which they began to wait.</summary>
static class Routines
{
    static readonly List<Routine> waiting = [], physics = [], frameEnd = [];

    internal static void Add(Routine routine, object? value)
    {
        var list = ReferenceEquals(value, Wait.FrameEnd) ? frameEnd : ReferenceEquals(value, Wait.PhysicsStep) ? physics : waiting;
        list.Add(routine);
    }

    internal static void RunFrame() => Run(waiting);

    internal static void RunPhysics() => Run(physics);

    internal static void RunEnd() => Run(frameEnd);

    internal static void Clear()
    {
        waiting.Clear();
        physics.Clear();
        frameEnd.Clear();
    }

    static void Run(List<Routine> list)
    {
        // Routines that begin to wait in the meantime are added after the count and run next time.
        int count = list.Count, kept = 0, i = 0;
        try
        {
            while (i < count)
            {
                var routine = list[i++];
                if (routine.Done || routine.IsStopped)
                    continue;
                if (routine.IsDue())
                    routine.Advance();
                else
                    list[kept++] = routine;
            }
        }
        finally
        {
            list.RemoveRange(kept, i - kept);
        }
    }
}
