namespace Vantoria.Content.Art.Modelling;

/// <summary>Nodes at rest, by name. Nothing is turned at rest, so a place is all there is to know of one.</summary>
internal sealed class Skeleton
{
    /// <summary>The node at the feet, which turns the toy towards the player.</summary>
    public const string Root = "Turn";

    readonly List<(string Name, string Parent, Vector3 Place)> nodes = [];
    readonly Dictionary<string, Vector3> places = new() { [Root] = default };

    /// <summary>Measured from the feet.</summary>
    public Vector3 this[string node] => places[node];

    /// <param name="place">Measured from its parent.</param>
    public Skeleton Add(string parent, string name, Vector3 place = default)
    {
        nodes.Add((name, parent, place));
        places.Add(name, places[parent] + place);
        return this;
    }

    /// <summary>Matrix from the model's space into the bone's.</summary>
    public Matrix4x4 Binding(string node) => Matrix4x4.CreateTranslation(-places[node]);

    /// <summary>Matrix of each node when some are turned by degrees.</summary>
    public Dictionary<string, Matrix4x4> Pose(params ReadOnlySpan<(string Node, float X, float Y, float Z)> turns)
    {
        var posed = new Dictionary<string, Matrix4x4> { [Root] = Matrix4x4.Identity };
        foreach (var (name, parent, place) in nodes)
        {
            var turn = Quaternion.Identity;
            foreach (var (node, x, y, z) in turns)
                if (node == name)
                    turn = Maths.Euler(x, y, z);
            posed.Add(name, Matrix4x4.CreateFromQuaternion(turn) * Matrix4x4.CreateTranslation(place) * posed[parent]);
        }
        return posed;
    }

    public void Describe(StringBuilder text) => text.AppendJoin(';', nodes);

    /// <summary>Makes the nodes below the root's.</summary>
    public Dictionary<string, SceneObject> BuildBelow(SceneObject root)
    {
        var made = new Dictionary<string, SceneObject> { [Root] = root };
        foreach (var (name, parent, place) in nodes)
            made.Add(name, made[parent].Child(name).At(place.X, place.Y, place.Z));
        return made;
    }
}
