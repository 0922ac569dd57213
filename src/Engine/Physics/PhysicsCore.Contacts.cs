using Jitter2.Collision;
using Jitter2.Collision.Shapes;
using Jitter2.Dynamics;
using Jitter2.LinearMath;
using JitterBody = Jitter2.Dynamics.RigidBody;

namespace Vantoria.Engine.Physics;

// Detects contacts, resolves them and sends their messages.
sealed partial class PhysicsCore
{
    /// <summary>Speed that a contact may give to a body in one step, beyond what stops or throws it back anew.</summary>
    const float HardestPush = 5;

    readonly TriangleEdgeCollisionFilter edges = new();
    readonly Dictionary<long, Pair> pairs = [];
    readonly Stack<Pair> sparePairs = [];
    readonly List<Pair> due = [];

    Found found = new();

    // Jitter calls this for every pair of parts whose boxes overlap, from one thread, so contacts may be registered here.
    bool IBroadPhaseFilter.Filter(IDynamicTreeProxy a, IDynamicTreeProxy b)
    {
        Collider x = OwnerOf(a), y = OwnerOf(b);
        if (x.IsTrigger || y.IsTrigger || !Meet(x, y))
            return false;
        if (a is not ConvexPart p || b is not ConvexPart q || p.Kind == PartKind.Box && q.Kind == PartKind.Box)
            return true;

        // The solver's order follows the numbers of the parts, which come in the order of the run.
        if (p.ShapeId > q.ShapeId)
            (p, q) = (q, p);
        JitterBody i = p.RigidBody, j = q.RigidBody;
        if (!IsAwake(i) && !IsAwake(j))
            return false;
        Span<RoundContacts.Hit> hits = stackalloc RoundContacts.Hit[3];
        foreach (ref var hit in hits[..RoundContacts.Find(p, q, hits)])
        {
            JVector onA = hit.OnA.J(), onB = hit.OnB.J(), normal = hit.Normal.J();
            if (!Accept(p, q, ref onA, ref onB, ref normal))
                continue;
            World.GetOrCreateArbiter(p.ShapeId, q.ShapeId, i, j, out var contact);
            Prepare(ref contact.Handle.Data, i);
            World.RegisterContact(contact, onA, onB, normal);
        }
        return false;
    }

    bool INarrowPhaseFilter.Filter(RigidBodyShape a, RigidBodyShape b, ref JVector onA, ref JVector onB, ref JVector normal, ref float depth)
    {
        if ((a is TrianglePart || b is TrianglePart) && !edges.Filter(a, b, ref onA, ref onB, ref normal, ref depth))
            return false;
        if (!Accept(a, b, ref onA, ref onB, ref normal))
            return false;
        if (World.GetArbiter(a.ShapeId, b.ShapeId, out var contact))
            Prepare(ref contact.Handle.Data, a.RigidBody);
        return true;
    }

    static bool IsAwake(JitterBody body) => body.MotionType == MotionType.Dynamic && body.IsActive;

    // Jitter takes the materials from the bodies when a contact is new, and never looks again.
    static void Prepare(ref ContactData contact, JitterBody body)
    {
        (contact.Friction, contact.Restitution) = (body.Friction, body.Restitution);
        // Between two others that don't give way, a body is pressed harder with each step, and would be shot off when one of them goes.
        var used = contact.UsageMask;
        var push = MathF.Max(MathF.Max(Push(ContactData.MaskContact0, contact.Contact0), Push(ContactData.MaskContact1, contact.Contact1)),
            MathF.Max(Push(ContactData.MaskContact2, contact.Contact2), Push(ContactData.MaskContact3, contact.Contact3)));
        if (push * (contact.Body1.Data.InverseMassVector + contact.Body2.Data.InverseMassVector).Length() > HardestPush)
            contact.ResetImpulses();

        float Push(uint point, in ContactData.Contact at) => (used & point) == 0 ? 0 : at.Impulse;
    }

    bool Accept(RigidBodyShape a, RigidBodyShape b, ref JVector onA, ref JVector onB, ref JVector normal)
    {
        normal = new(Clean(normal.X), Clean(normal.Y), Clean(normal.Z));
        Collider x = OwnerOf(a), y = OwnerOf(b);
        JitterBody i = a.RigidBody, j = b.RigidBody;
        PhysicsMaterial m = x.Material, o = y.Material;
        // Set pair by pair: a new contact reads them right after this call.
        i.Friction = j.Friction = MathF.Max(PhysicsMaterial.Mix(m.Friction, o.Friction, m.FrictionCombine, o.FrictionCombine), 0);
        i.Restitution = j.Restitution = Math.Clamp(PhysicsMaterial.Mix(m.Bounciness, o.Bounciness, m.BouncinessCombine, o.BouncinessCombine), 0, 1);

        RigidBody? u = Dynamic(x), w = Dynamic(y);
        if (u is not null && w is null && !Smooth(u, a, ref onA, ref onB, ref normal, -1)
            || w is not null && u is null && !Smooth(w, b, ref onB, ref onA, ref normal, 1))
            return false;
        if (u is not null)
            PushAside(u, y, ref onA, onB, ref normal, -1);
        if (w is not null)
            PushAside(w, x, ref onB, onA, ref normal, 1);

        // Jitter resolves a fifth of the depth in each substep, so depths above the speed limit are reduced.
        var limit = MathF.Min(u?.MaxDepenetrationVelocity ?? float.MaxValue, w?.MaxDepenetrationVelocity ?? float.MaxValue);
        float most = 0.01f + 5 * partTime * limit, depth = JVector.Dot(onA - onB, normal);
        if (depth > most)
        {
            onA -= normal * ((depth - most) / 2);
            onB += normal * ((depth - most) / 2);
        }
        Note(x, y, isTrigger: false, ((onA + onB) * 0.5f).V(), normal.V(), (i.Velocity - j.Velocity).V(), depth);
        return true;
    }

    // Whatever comes down on a body that rests on the ground would press it into that, unless it carries others: it moves it along the stage. normal *
    // sign pushes the body.
    static void PushAside(RigidBody body, Collider other, ref JVector own, JVector onOther, ref JVector normal, float sign)
    {
        if (other.Body is not { IsKinematic: true, Carries: false } || normal.Y * sign > -0.1f || body.Rest.Normal.Y < 0.5f)
            return;
        var depth = -sign * JVector.Dot(own - onOther, normal);
        normal = new(0, 0, normal.Z * sign < 0 ? -sign : sign);
        own = onOther - normal * (sign * depth);
    }

    // Along a frozen axis the solver divides by the body's inverse mass there. A rounding error in the normal makes that almost 0 instead of 0, and
    // the result is NaN.
    static float Clean(float part) => MathF.Abs(part) < 1e-5f ? 0 : part;

    static RigidBody? Dynamic(Collider collider) => collider.Body is { IsKinematic: false } body ? body : null;

    // A body that slides from one flat piece to the next would catch on the edge. A contact point in the surface on which the body rested in the
    // substep before gets that surface's normal. Only values of that substep count, so the order in which contacts are found has no influence. normal
    // * sign pushes the body.
    bool Smooth(RigidBody body, RigidBodyShape shape, ref JVector own, ref JVector other, ref JVector normal, float sign)
    {
        Vector3 push = normal.V() * sign, point = other.V();
        ref var rest = ref body.Rest;
        if (rest.Part != part)
        {
            (rest.Normal, rest.Point) = rest.Part == part - 1 ? (rest.NextNormal, rest.NextPoint) : default;
            (rest.Part, rest.Score) = (part, -9);
        }

        var isKnown = rest.Normal != default;
        var same = Vector3.Dot(push, rest.Normal);
        if (isKnown && same is > 0.5f and < 0.9998f && MathF.Abs(Vector3.Dot(point - rest.Point, rest.Normal)) < 0.03f)
        {
            ref var jitter = ref shape.RigidBody.Data;
            shape.SupportMap(JVector.ConjugatedTransform((-rest.Normal).J(), jitter.Orientation), out var low);
            low = JVector.Transform(low, jitter.Orientation) + jitter.Position;
            var depth = Vector3.Dot(rest.Point - low.V(), rest.Normal);
            if (rest.Score < 1)
                (rest.Score, rest.NextNormal, rest.NextPoint) = (1, rest.Normal, rest.Point);
            if (depth < 0)
                return false;
            own = low;
            other = low + (rest.Normal * depth).J();
            normal = (rest.Normal * sign).J();
            return true;
        }

        var score = isKnown ? same * 0.5f + (same >= 0.9998f ? 1 : 0) : push.Y;
        if (score > rest.Score || score == rest.Score
            && (point.Z, point.Y, push.Y).CompareTo((rest.NextPoint.Z, rest.NextPoint.Y, rest.NextNormal.Y)) < 0)
            (rest.Score, rest.NextNormal, rest.NextPoint) = (score, push, point);
        return true;
    }

    void FindTriggers()
    {
        foreach (var trigger in triggers)
        {
            var own = (ConvexPart)trigger.Parts[0];
            found.Clear();
            World.DynamicTree.Query(ref found, own.WorldBoundingBox);
            foreach (var other in found.Parts)
            {
                var collider = OwnerOf(other);
                // The same jitter body: one body's colliders. Neither has a body: scenery. Of two triggers the older one looks.
                if (ReferenceEquals(collider.Jitter, trigger.Jitter) || collider.Body is null && trigger.Body is null
                    || collider.IsTrigger && collider.Age < trigger.Age || !Meet(trigger, collider))
                    continue;
                if (Overlaps(own, other))
                    Note(trigger, collider, isTrigger: true);
            }
        }
    }

    static bool Overlaps(ConvexPart own, RigidBodyShape other)
    {
        if (other is ConvexPart convex && RoundContacts.Overlap(own, convex) is { } answer)
            return answer;
        ref var place = ref own.RigidBody.Data;
        return Overlaps(own, place.Orientation, place.Position, other);
    }

    /// <summary>The normal leads from a to b, the speed is a's minus b's.</summary>
    void Note(Collider a, Collider b, bool isTrigger, Vector3 point = default, Vector3 normal = default, Vector3 speed = default, float depth = 0)
    {
        if (a.Age > b.Age)
            (a, b, normal, speed) = (b, a, -normal, -speed);
        var key = (long)a.Age << 32 | (uint)b.Age;
        if (!pairs.TryGetValue(key, out var pair))
        {
            pair = sparePairs.TryPop(out var spare) ? spare : new Pair();
            pair.Begin(key, a, b, isTrigger, step);
            pairs.Add(key, pair);
            a.PairCount++;
            b.PairCount++;
        }
        if (pair.Seen != step)
            pair.Speed = speed;     // A later part of the step already sees the bounce.
        else if (depth <= pair.Depth)
            return;
        (pair.Seen, pair.Depth, pair.Point, pair.Normal) = (step, depth, point, normal);
    }

    void ForgetPairs(Collider collider)
    {
        if (collider.PairCount == 0)
            return;
        foreach (var (key, pair) in pairs)
        {
            if (!ReferenceEquals(pair.A, collider) && !ReferenceEquals(pair.B, collider))
                continue;
            pairs.Remove(key);
            End(pair);
        }
    }

    void End(Pair pair)
    {
        pair.A.PairCount--;
        pair.B.PairCount--;
        pair.IsOver = true;
        if (!pair.IsDue)
            Spare(pair);
    }

    void Spare(Pair pair)
    {
        pair.A = pair.B = null!;
        sparePairs.Push(pair);
    }

    void SendSteps()
    {
        foreach (var pair in pairs.Values)
        {
            if (pair.Seen == step)
                pair.What = pair.Began == step ? Happening.Begin : Happening.Touch;
            else if (pair.IsTrigger || !IsResting(pair))
                pair.What = Happening.End;
            else
                continue;
            pair.IsDue = true;
            due.Add(pair);
        }
        // In the order in which they are found it would differ from process to process.
        due.Sort(static (x, y) => x.Key.CompareTo(y.Key));
        foreach (var pair in due)
        {
            Tell(pair, pair.A, pair.B, -pair.Normal, pair.Speed);
            Tell(pair, pair.B, pair.A, pair.Normal, -pair.Speed);
        }
        foreach (var pair in due)
        {
            pair.IsDue = false;
            if (pair.IsOver)
                Spare(pair);
            else if (pair.What == Happening.End && pairs.Remove(pair.Key))
                End(pair);
        }
        due.Clear();
    }

    /// <summary>Two bodies that fell asleep together still touch, though no new contact is found for them.</summary>
    static bool IsResting(Pair pair)
    {
        RigidBody? a = Dynamic(pair.A), b = Dynamic(pair.B);
        return (a is not null || b is not null) && a is not { WasAwake: true } && b is not { WasAwake: true };
    }

    static void Tell(Pair pair, Collider own, Collider other, Vector3 normal, Vector3 speed)
    {
        if (pair.IsOver)
            return;
        var o = own.Object;
        var bodyObject = own.Body?.Object;
        if (!pair.IsTrigger)
        {
            Tell(pair, bodyObject ?? o, other, new Contact(own, other, pair.Point, normal, speed));
            return;
        }
        Tell(pair, o, other, default);
        if (bodyObject is not null && !ReferenceEquals(bodyObject, o))
            Tell(pair, bodyObject, other, default);
    }

    static void Tell(Pair pair, SceneObject receiver, Collider other, in Contact contact)
    {
        var components = receiver.Components;
        // A step may switch one of the two colliders off, which ends the pair, and add or destroy components.
        for (var i = 0; i < components.Count && !pair.IsOver; i++)
        {
            try
            {
                Tell(components[i], pair, other, contact);
            }
            catch (Exception e)
            {
                Host.Report(e);
            }
        }
    }

    static void Tell(Component component, Pair pair, Collider other, in Contact contact)
    {
        switch (pair.What, pair.IsTrigger)
        {
            case (Happening.Begin, false):
                component.ContactStep(contact);
                break;
            case (Happening.Touch, false):
                component.TouchingStep(contact);
                break;
            case (Happening.End, false):
                component.PartingStep(contact);
                break;
            case (Happening.Begin, true):
                component.TriggerStep(other);
                break;
            case (Happening.Touch, true):
                component.TriggerTouchingStep(other);
                break;
            case (Happening.End, true):
                component.TriggerPartingStep(other);
                break;
        }
    }

    enum Happening
    {
        Begin,
        Touch,
        End,
    }

    /// <summary>Two colliders that touch, or one inside the other's trigger; a is the older one.</summary>
    sealed class Pair
    {
        internal long Key;
        internal Collider A = null!, B = null!;
        internal bool IsTrigger;

        /// <summary>The steps of the first and the last report.</summary>
        internal int Began, Seen;

        /// <summary>Penetration depth of the deepest point.</summary>
        internal float Depth;
        internal Vector3 Point, Normal, Speed;

        internal Happening What;

        /// <summary>Steps of this pair are being sent.</summary>
        internal bool IsDue;

        /// <summary>Whether one of the two colliders has left the physics world.</summary>
        internal bool IsOver;

        internal void Begin(long key, Collider a, Collider b, bool isTrigger, int step) =>
            (Key, A, B, IsTrigger, Began, Seen, IsOver) = (key, a, b, isTrigger, step, step - 1, false);
    }
}

/// <summary>The surface on which a body stood in the last part of a step, and the one found for the next.</summary>
struct RestingPlace
{
    internal int Part;
    internal float Score;
    internal Vector3 Normal, Point, NextNormal, NextPoint;
}
