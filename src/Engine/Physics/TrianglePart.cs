using Jitter2.Collision.Shapes;

namespace Vantoria.Engine.Physics;

/// <summary>One triangle of a mesh collider.</summary>
sealed class TrianglePart(Collider owner, TriangleMesh mesh, int index) : TriangleShape(mesh, index)
{
    internal readonly Collider Owner = owner;
}
