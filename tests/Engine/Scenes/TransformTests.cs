/*
 * Checks the arithmetic of nodes in a tree: keeping the place in the world under a new parent,
 * scales of zero, the version number and refused parents. Each test builds a small parent and
 * child in a headless run and compares values in world space. Near compares with a tolerance,
 * since the values pass through rotations and scales in floats.
 */
namespace Vantoria.Engine.Tests;

public class TransformTests
{
    static readonly Vector3 place = new(3, -1, 2);

    /// <summary>Figures are turned, mirrored and scaled to nothing while others hang on them.</summary>
    [Theory]
    [InlineData(1, 1, 1)]
    [InlineData(2, 2, 2)]
    [InlineData(-1, 1, 1)]
    [InlineData(-2, 2, -2)]
    public void A_node_keeps_its_place_in_the_world_under_a_new_parent(float x, float y, float z)
    {
        using var run = new HeadlessRun();
        var parent = new SceneObject().Transform;
        parent.LocalPosition = new Vector3(5, 6, 7);
        parent.LocalEuler = new Vector3(0, 90, 0);
        // The three scales differ only in sign, never in size. Unequal sizes above a turned node
        // would shear it, and no local position, rotation and scale could make up for that.
        parent.LocalScale = new Vector3(x, y, z);
        var node = new SceneObject().Transform;
        node.Position = place;
        node.Euler = new Vector3(10, 20, 30);
        node.LocalScale = new Vector3(1, 2, 3);
        var matrix = node.LocalToWorld;

        // Setting Parent keeps the place in the world, so the local values must be worked out anew
        // to give the same matrix.
        node.Parent = parent;
        Near(matrix, node.LocalToWorld);
        Assert.True(Maths.Angle(node.Rotation, Maths.Euler(10, 20, 30)) < 0.01f);
        Near(new Vector3(1, 2, 3), node.WorldScale);
        Near(Vector3.One, node.ToLocal(node.ToWorld(Vector3.One)));
        node.Rotation = Maths.Euler(0, 45, 0);
        node.Position = place;
        Near(place, node.Position);
        Near(Vector3.Transform(Vector3.UnitZ, Maths.Euler(0, 45, 0)), node.Forward);
    }

    [Fact]
    public void A_node_scaled_to_nothing_spoils_no_number()
    {
        using var run = new HeadlessRun();
        var parent = new SceneObject().Transform;
        // A scale of zero can't be inverted: turning a world position into a local one would
        // divide by zero, and an infinity or NaN would stay in the node.
        parent.LocalScale = Vector3.Zero;
        var node = new SceneObject().Transform;
        node.Position = place;
        node.Parent = parent;
        node.Position = place;
        // Only with a usable scale again does it show whether the numbers stored meanwhile were
        // spoilt.
        parent.LocalScale = Vector3.One;
        Assert.True(float.IsFinite(node.Position.LengthSquared()));
        Near(Vector3.One, node.LocalScale);
    }

    [Fact]
    public void The_version_changes_with_the_place_in_the_world_alone()
    {
        using var run = new HeadlessRun();
        Transform parent = new SceneObject().Transform, node = new SceneObject().Transform;
        node.Parent = parent;
        Changes(true, () => parent.LocalPosition = place);
        Changes(true, () => parent.LocalPosition = default);
        // Setting the value that is already there is no change.
        Changes(false, () => parent.LocalPosition = default);
        // The child lies on the parent's origin and doesn't move, but its rotation in the world
        // changes, and that counts.
        Changes(true, () => parent.Rotate(new Vector3(0, 10, 0)));
        Changes(false, () => node.Object.SetActive(false));
        Changes(true, () => node.Parent = null);
        // The node has left this parent, so the parent's moves no longer concern it.
        Changes(false, () => parent.LocalPosition = place);

        void Changes(bool expected, Action action)
        {
            // Only equality is compared; the tests rely on no particular number or step.
            var version = node.Version;
            action();
            Assert.Equal(expected, node.Version != version);
        }
    }

    [Fact]
    public void A_node_refuses_a_place_below_itself_or_in_a_template()
    {
        using var run = new HeadlessRun();
        Transform parent = new SceneObject().Transform, node = new SceneObject().Transform;
        node.Parent = parent;
        // A node above its own parent would close a circle, in which a walk up the tree never
        // ends.
        Assert.Throws<ArgumentException>(() => parent.Parent = node);
        Assert.Throws<InvalidOperationException>(() => node.Parent = new SceneObject("", isTemplate: true).Transform);
        // Both refusals must come before anything is changed, so the old parent is still in place.
        Assert.Same(parent, node.Parent);
    }

    /// <summary>
    /// A NaN fails here as well, since its comparison with the tolerance is false.
    /// </summary>
    static void Near(Vector3 expected, Vector3 actual) => Assert.True(Vector3.Distance(expected, actual) < 0.0001f, $"{expected}, not {actual}");

    static void Near(Matrix4x4 expected, Matrix4x4 actual)
    {
        // The origin and the three unit points settle an affine matrix completely, so comparing
        // their images is enough and measures the error as a distance.
        foreach (var point in (Vector3[])[default, Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ])
            Near(Vector3.Transform(point, expected), Vector3.Transform(point, actual));
    }
}
