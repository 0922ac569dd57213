/*
 * Queues enabled components for their start and enters them in a step list for each repeated step
 * their kind has. RunPhysics, RunFrame and RunLate first carry out the waiting starts, then run
 * their own list, which passes over components that have not started. The nested structs tell
 * StepList which method to call and which slot of a component holds its place.
 */
namespace Vantoria.Engine;

/// <summary>Gives the running components their start, physics, per-frame and late steps.</summary>
static class Steps
{
    static readonly StepList<PhysicsSteps> physics = new();
    static readonly StepList<FrameSteps> frame = new();
    static readonly StepList<LateSteps> late = new();
    static readonly List<Component> starting = [];

    internal static void Add(Component component)
    {
        var kind = component.Kind;
        if (!kind.Starts)
            return;
        // IsStarting prevents a second entry when a component goes off and on again before its
        // start.
        if (!component.HasStarted && !component.IsStarting)
        {
            component.IsStarting = true;
            starting.Add(component);
        }
        if (kind.HasPhysicsStep)
            physics.Add(component);
        if (kind.HasFrameStep)
            frame.Add(component);
        if (kind.HasLateStep)
            late.Add(component);
    }

    /// <summary>
    /// The waiting list is left alone, as RunStarts passes over a component that is off.
    /// </summary>
    internal static void Remove(Component component)
    {
        physics.Remove(component);
        frame.Remove(component);
        late.Remove(component);
    }

    internal static void RunPhysics()
    {
        RunStarts();
        // Counted after the starts, so components they enable can take part at once, unlike in
        // RunFrame.
        physics.Run(physics.Count);
    }

    internal static void RunFrame()
    {
        // A component enabled by a start step starts in this frame, but gets its first per-frame steps in the next one.
        var count = frame.Count;
        RunStarts();
        frame.Run(count);
    }

    internal static void RunLate()
    {
        RunStarts();
        late.Run(late.Count);
    }

    internal static void Clear()
    {
        physics.Clear();
        frame.Clear();
        late.Clear();
        starting.Clear();
    }

    static void RunStarts()
    {
        for (var i = 0; i < starting.Count;)
        {
            try
            {
                while (i < starting.Count)
                {
                    // The index moves on before the call, so after an exception the outer loop
                    // resumes with the next component. If a lone waiting component enables
                    // another, Count grows from 1 to 2 and that one is reached in the same pass.
                    var component = starting[i++];
                    component.IsStarting = false;
                    if (component.IsOn && !component.HasStarted && !Scene.IsGoing(component))
                        component.Start();
                }
            }
            catch (Exception e)
            {
                Host.Report(e);
            }
        }
        starting.Clear();
    }

    struct PhysicsSteps : IRepeatedStep
    {
        public static int Slot => 0;

        public static void Run(Component component) => component.PhysicsStep();
    }

    struct FrameSteps : IRepeatedStep
    {
        public static int Slot => 1;

        public static void Run(Component component) => component.FrameStep();
    }

    struct LateSteps : IRepeatedStep
    {
        public static int Slot => 2;

        public static void Run(Component component) => component.LateStep();
    }
}
