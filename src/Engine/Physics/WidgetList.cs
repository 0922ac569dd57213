using System.Runtime.InteropServices;
using Jitter2.LinearMath;

namespace Vantoria.Engine.Physics;

/// <summary>Colliders of widgets: never simulated, found by rays alone.</summary>
// A scrolling list moves thousands of them in each frame, so each looks at its node only when a ray asks for its layer.
sealed class WidgetList
{
    readonly List<Widget>[] layers = new List<Widget>[32];

    /// <summary>Bit n: layer n holds some.</summary>
    int used;

    internal void Add(Collider collider)
    {
        var list = layers[collider.Layer] ??= [];
        collider.WidgetIndex = list.Count;
        list.Add(new() { Collider = collider, Node = collider.Transform, Version = collider.Transform.Version - 1 });
        used |= 1 << collider.Layer;
    }

    internal void Remove(Collider collider)
    {
        var list = layers[collider.Layer];
        var last = list[^1];
        last.Collider.WidgetIndex = collider.WidgetIndex;
        list[collider.WidgetIndex] = last;
        list.RemoveAt(list.Count - 1);
        collider.WidgetIndex = -1;
        if (list.Count == 0)
            used &= ~(1 << collider.Layer);
    }

    /// <summary>Updates the list after a collider changed its shape.</summary>
    internal void Refresh(Collider collider) =>
        CollectionsMarshal.AsSpan(layers[collider.Layer])[collider.WidgetIndex].Version = collider.Transform.Version - 1;

    /// <summary>Adds to hits that hold n already; returns the new count.</summary>
    internal int RayCast(Vector3 from, Vector3 direction, float length, int mask, TriggerHits triggers, Span<RayHit> hits, int n)
    {
        for (var left = mask & used; left != 0; left &= left - 1)
        {
            foreach (ref var widget in CollectionsMarshal.AsSpan(layers[BitOperations.TrailingZeroCount(left)]))
            {
                var version = widget.Node.Version;
                if (widget.Version != version)
                {
                    widget.Collider.Frame(out widget.Center, out widget.Half, out var turn);
                    widget.Back = Quaternion.Conjugate(turn);
                    widget.Version = version;
                }
                if (triggers == TriggerHits.Ignore && widget.Collider.IsTrigger
                    || !ConvexPart.RayOnBox(Vector3.Transform(from - widget.Center, widget.Back), Vector3.Transform(direction, widget.Back),
                        widget.Half, out var normal, out var at)
                    || normal == default || at > length)
                    continue;
                normal = Vector3.Transform(normal, Quaternion.Conjugate(widget.Back));
                n = PhysicsCore.Insert(hits, n, new(widget.Collider, at, from + direction * at, normal));
            }
        }
        return n;
    }

    /// <summary>A collider's box, kept until its node moves.</summary>
    struct Widget
    {
        internal Collider Collider;
        internal Transform Node;
        internal int Version;
        internal Vector3 Center, Half;
        internal Quaternion Back;
    }
}
