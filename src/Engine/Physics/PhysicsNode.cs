using Vantoria.Engine.Ui;

namespace Vantoria.Engine.Physics;

/// <summary>The body and the colliders that are switched on at one node.</summary>
sealed class PhysicsNode(Transform transform)
{
    internal readonly Transform Transform = transform;
    internal readonly List<Collider> Colliders = [];
    internal RigidBody? Body;

    /// <summary>Moved since the physics last looked.</summary>
    internal bool HasMoved;

    /// <summary>Whether its colliders belong to a widget: only raycasts find them, and they poll for moves.</summary>
    internal bool IsOnWidget;

    /// <summary>Gets or creates the physics data of a node. It is kept for good, since skills toggle their colliders often.</summary>
    internal static PhysicsNode Of(Transform node) => node.Physics ??= new PhysicsNode(node);

    /// <summary>The nearest body, from this node up.</summary>
    internal RigidBody? BodyAbove()
    {
        for (var node = Transform; node is not null; node = node.ParentNode)
            if (node.Physics?.Body is { } body)
                return body;
        return null;
    }

    /// <summary>Whether the nearest root above is that of a screen, and not a node that returns to world units.</summary>
    internal bool StandsOnWidget()
    {
        for (var node = Transform; node is not null; node = node.ParentNode)
        {
            foreach (var component in node.Object.Components)
            {
                if (component is WorldSize)
                    return false;
                if (component is UiRoot)
                    return true;
            }
        }
        return false;
    }
}
