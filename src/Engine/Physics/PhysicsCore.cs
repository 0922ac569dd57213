using Jitter2;
using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.DataStructures;
using Jitter2.Dynamics;
using Jitter2.LinearMath;
using JitterBody = Jitter2.Dynamics.RigidBody;

namespace Vantoria.Engine.Physics;

/// <summary>The physics world of one run: applies changes by game code, steps, and moves the nodes.</summary>
sealed partial class PhysicsCore : IBroadPhaseFilter, INarrowPhaseFilter, IDisposable
{
    /// <summary>A body that would go further in one go passes through thin walls: near some, the step is made in parts.</summary>
    const float LongestWay = 0.25f;
    const int MostParts = 4;

    /// <summary>Bodies above others come first.</summary>
    internal readonly List<RigidBody> Bodies = [];
    internal readonly List<SpringJoint> Springs = [];
    internal readonly List<HingeJoint> Hinges = [];
    internal readonly WidgetList Widgets = new();
    internal readonly World World = new() { SolveMode = SolveMode.Deterministic, Gravity = default };

    readonly uint[] meets = new uint[32];
    readonly List<PhysicsNode> moved = [];
    readonly List<Collider> waiting = [];
    readonly List<Collider> triggers = [];

    /// <summary>Counts whole steps, and the parts that Jitter steps.</summary>
    int step, part;
    float partTime = Time.PhysicsFrame;

    internal PhysicsCore()
    {
        Array.Fill(meets, ~0u);
        World.BroadPhaseFilter = this;
        World.NarrowPhaseFilter = this;
    }

    public void Dispose() => World.Dispose();

    internal void Step()
    {
        step++;
        Sync();
        foreach (var spring in Springs)
            spring.Pull();
        foreach (var hinge in Hinges)
            hinge.BeginStep();

        float longest = 0;
        foreach (var body in Bodies)
            longest = MathF.Max(longest, body.BeginStep());
        var parts = longest > LongestWay ? PartsFor(longest) : 1;
        partTime = Time.PhysicsFrame / parts;
        for (var i = 0; i < parts; i++)
        {
            part++;
            foreach (var body in Bodies)
                body.BeginPart(PhysicsWorld.Gravity * partTime);
            World.Step(partTime, multiThread: false);
        }

        // Lower bodies first: then the ones above take them along.
        for (var i = Bodies.Count - 1; i >= 0; i--)
            Bodies[i].EndStep();
        Sync();
        for (var i = Hinges.Count - 1; i >= 0; i--)
            Hinges[i].EndStep(partTime);
        FindTriggers();
        SendSteps();
    }

    /// <summary>Applies the changes by game code since the last call.</summary>
    void Sync()
    {
        if (moved.Count == 0 && waiting.Count == 0)
            return;
        // Bodies first: the colliders stand in their space.
        foreach (var node in moved)
            node.Body?.Follow();
        foreach (var collider in waiting)
            collider.GoIn();
        waiting.Clear();
        foreach (var node in moved)
        {
            node.HasMoved = false;
            foreach (var collider in node.Colliders)
                collider.Follow();
        }
        moved.Clear();
    }

    internal void NodeMoved(PhysicsNode node)
    {
        if (node.HasMoved || node.IsOnWidget && node.Body is null)
            return;
        node.HasMoved = true;
        moved.Add(node);
    }

    /// <summary>Assigns the colliders below a node to their nearest bodies anew.</summary>
    internal void ParentChanged(Transform node)
    {
        if (node.Physics is { } physics)
        {
            if (physics.Body is { } body && Bodies.Remove(body))
                Bodies.Add(body);
            foreach (var collider in physics.Colliders)
                collider.SettleAnew();
        }
        foreach (var child in node)
            ParentChanged(child);
    }

    internal void LayerChanged(PhysicsNode node)
    {
        foreach (var collider in node.Colliders)
        {
            if (collider.WidgetIndex >= 0)
            {
                collider.Settle();
                continue;
            }
            collider.Layer = node.Transform.Object.Layer;
            // A resting body would otherwise keep its floor.
            collider.Jitter?.Disturb();
        }
    }

    internal bool LayersIgnored(int a, int b) => (meets[a] >> b & 1) == 0;

    internal void IgnoreLayers(int a, int b, bool ignore)
    {
        if (LayersIgnored(a, b) == ignore)
            return;
        meets[a] ^= 1u << b;
        if (a != b)
            meets[b] ^= 1u << a;
        foreach (var body in World.RigidBodies)
            body.Disturb();
    }

    /// <summary>
    /// Reads which layers collide. One line for each layer: its number, then the numbers of layers that it collides with, in both directions.
    /// Comments follow a #.
    /// </summary>
    internal void ReadLayers(string table)
    {
        Array.Clear(meets);
        foreach (var line in table.Split('\n'))
        {
            var numbers = line.Split('#')[0].Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(int.Parse).ToArray();
            foreach (var layer in numbers.Skip(1))
            {
                meets[numbers[0]] |= 1u << layer;
                meets[layer] |= 1u << numbers[0];
            }
        }
    }

    /// <summary>The collider goes in, or is fitted anew, with the next query or step.</summary>
    internal void Await(Collider collider)
    {
        if (collider.IsWaiting)
            return;
        collider.IsWaiting = true;
        waiting.Add(collider);
    }

    internal JitterBody CreateScenery()
    {
        var body = World.CreateRigidBody();
        body.MotionType = MotionType.Static;
        return body;
    }

    internal void AddTrigger(Collider collider)
    {
        collider.TriggerIndex = triggers.Count;
        triggers.Add(collider);
    }

    /// <summary>The collider goes out: its contacts end without a word.</summary>
    internal void Forget(Collider collider)
    {
        if (collider.TriggerIndex >= 0)
        {
            triggers[^1].TriggerIndex = collider.TriggerIndex;
            triggers[collider.TriggerIndex] = triggers[^1];
            triggers.RemoveAt(triggers.Count - 1);
            collider.TriggerIndex = -1;
        }
        ForgetPairs(collider);
    }

    /// <summary>Number of substeps for a step in which the fastest body moves so far.</summary>
    int PartsFor(float longest)
    {
        var parts = 1;
        foreach (var body in Bodies)
        {
            var wanted = Math.Min((int)MathF.Ceiling(body.Way.Length() / LongestWay), MostParts);
            // No other body can approach faster than the fastest one.
            if (wanted > parts && MeetsSomething(body, longest))
                parts = wanted;
        }
        return parts;
    }

    bool MeetsSomething(RigidBody body, float margin)
    {
        var way = body.Way.J();
        foreach (var part in body.Jitter!.Shapes)
        {
            var own = OwnerOf(part);
            if (own.IsTrigger)
                continue;
            var box = part.WorldBoundingBox;
            found.Clear();
            World.DynamicTree.Query(ref found, new JBoundingBox(
                JVector.Min(box.Min, box.Min + way) - new JVector(margin), JVector.Max(box.Max, box.Max + way) + new JVector(margin)));
            foreach (var other in found.Parts)
                if (OwnerOf(other) is { IsTrigger: false } collider && !ReferenceEquals(collider.Jitter, own.Jitter) && Meet(own, collider))
                    return true;
        }
        return false;
    }

    static Collider OwnerOf(object part) => part is ConvexPart convex ? convex.Owner : ((TrianglePart)part).Owner;

    bool Meet(Collider a, Collider b) =>
        (meets[a.Layer] >> b.Layer & 1) != 0 && ((a.LetsThrough >> b.Layer | b.LetsThrough >> a.Layer) & 1) == 0;

    /// <summary>Results of a search in Jitter's tree; reused for each search.</summary>
    struct Found() : ISink<IDynamicTreeProxy>
    {
        RigidBodyShape[] parts = new RigidBodyShape[256];
        int count;

        internal readonly ReadOnlySpan<RigidBodyShape> Parts => parts.AsSpan(0, count);

        public void Add(in IDynamicTreeProxy item)
        {
            if (count == parts.Length)
                Array.Resize(ref parts, count * 2);
            parts[count++] = (RigidBodyShape)item;
        }

        internal void Clear() => count = 0;
    }
}
