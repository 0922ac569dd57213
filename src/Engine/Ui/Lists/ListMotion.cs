namespace Vantoria.Engine.Ui.Lists;

/// <summary>
/// Moves a list's container. All rows share this motion: a touch on any row stops it, and it continues when the touched row has left the view and was
/// disabled.
/// </summary>
sealed class ListMotion
{
    static readonly List<ListMotion> all = [];

    readonly Transform list;
    Scroller scroller;

    ListMotion(Transform list)
    {
        this.list = list;
        scroller.Free();
    }

    internal bool IsHeld => scroller.IsHeld;

    internal static void Connect()
    {
        // Before the lists' own steps, which may pull one back.
        Host.On(FramePhase.Frame, StepAll);
        Host.OnStop(all.Clear);
    }

    internal static ListMotion Of(Transform list)
    {
        if (Find(list) is { } known)
            return known;
        var motion = new ListMotion(list);
        all.Add(motion);
        return motion;
    }

    internal static void Stop(Transform list)
    {
        if (Find(list) is { IsHeld: false } motion)
            motion.scroller.Stop();
    }

    internal void Hold() => scroller.Hold(Place);

    internal void Release(float momentum) => scroller.Release(momentum);

    internal void Pull(Vector2 by) => Place = scroller.Pull(by);

    internal void Push(Vector2 by) => scroller.Push(Place, by);

    Vector2 Place
    {
        get => new(list.LocalPosition.X, list.LocalPosition.Y);
        set => list.LocalPosition = new(value, list.LocalPosition.Z);
    }

    static ListMotion? Find(Transform list)
    {
        foreach (var motion in all)
        {
            if (ReferenceEquals(motion.list, list))
                return motion;
        }
        return null;
    }

    static void StepAll()
    {
        for (var i = all.Count - 1; i >= 0; i--)
        {
            var motion = all[i];
            if (motion.list != null && motion.scroller.IsMoving)
                motion.Place = motion.scroller.Step(motion.Place, Time.SteadyFrame);
            else
                all.RemoveAt(i);
        }
    }
}
