namespace Vantoria.Engine.Tests;

/// <summary>A run with a few shapes in the battle plane: y up, z along the stage.</summary>
sealed class Stage : IDisposable
{
    readonly HeadlessRun run = new();

    public void Dispose() => run.Dispose();

    /// <summary>One frame is one physics step.</summary>
    internal void Steps(int n) => run.Frames(n);

    internal SceneObject Empty(string name, float y, float z, int layer = 0, SceneObject? below = null)
    {
        var o = new SceneObject(name) { Layer = layer };
        if (below != null)
            o.Transform.SetParent(below.Transform, keepWorld: false);
        o.Transform.LocalPosition = new(0, y, z);
        return o;
    }

    internal SceneObject Box(string name, float y, float z, float height, float length, int layer = 0)
    {
        var o = Empty(name, y, z, layer);
        o.Add<BoxCollider>().Size = new(10, height, length);
        return o;
    }

    /// <summary>A round unit that stays in the plane.</summary>
    internal RigidBody Ball(string name, float y, float z, int layer = 31, float bounciness = 0)
    {
        var o = Empty(name, y, z, layer);
        var body = o.Add<RigidBody>();
        body.Freeze = Freeze.PositionX | Freeze.Rotation;
        o.Add<SphereCollider>().Material = new() { Friction = 0, Bounciness = bounciness, BouncinessCombine = Combine.Maximum };
        o.Add<Ears>();
        return body;
    }
}

/// <summary>Writes down the contacts and triggers that its object hears of.</summary>
sealed class Ears : Component
{
    readonly List<string> heard = [];

    internal int Touches { get; private set; }

    internal Contact First { get; private set; }

    /// <summary>Collisions reported since the last call.</summary>
    internal string Heard()
    {
        var all = string.Join(", ", heard);
        heard.Clear();
        return all;
    }

    protected internal override void ContactStep(Contact c)
    {
        if (First == default)
            First = c;
        heard.Add($"hits {c.Object.Name}");
    }

    protected internal override void TouchingStep(Contact c) => Touches++;

    protected internal override void PartingStep(Contact c) => heard.Add($"leaves {c.Object.Name}");

    protected internal override void TriggerStep(Collider other) => heard.Add($"meets {other.Name}");

    protected internal override void TriggerTouchingStep(Collider other) => Touches++;

    protected internal override void TriggerPartingStep(Collider other) => heard.Add($"loses {other.Name}");
}
