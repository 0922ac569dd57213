using Vantoria.Engine.Drawing;

namespace Vantoria.Engine.Animation;

/// <summary>A value animated by a player's clips, with their blended result in this frame.</summary>
abstract class AnimatedValue(EngineObject owner)
{
    Vector4 sum;
    float total, left, layerWeight;
    int blend, layer;

    public bool IsGone => owner.IsDestroyed;

    /// <summary>Announces a clip's weight; layers come from the highest down. True when it is the first in this blend.</summary>
    public bool Announce(int blend, int layer, float weight)
    {
        var first = this.blend != blend;
        if (first)
            (this.blend, this.layer, left, layerWeight, sum, total) = (blend, layer, 1, 0, default, 0);
        else if (this.layer != layer)
            (this.layer, left, layerWeight) = (layer, left * (1 - MathF.Min(1, layerWeight)), 0);
        layerWeight += weight;
        return first;
    }

    /// <summary>The effective weight of a layer: at most the remainder that higher layers leave.</summary>
    public float Share(float weight) => left * weight / MathF.Max(1, layerWeight);

    public void Add(Vector4 value, float share)
    {
        sum += value * share;
        total += share;
    }

    public void AddRotation(Vector4 value, float share)
    {
        // Both signs are the same turn; only on the same side do they blend the shorter way.
        Add(Vector4.Dot(sum, value) < 0 ? -value : value, share);
    }

    public void Apply(int curves)
    {
        if (total > 0 && !IsGone)
            Write(sum / total, curves);
    }

    /// <param name="value">The blended value; components without a curve are 0.</param>
    /// <param name="curves">Number of components with a curve.</param>
    protected abstract void Write(Vector4 value, int curves);
}

sealed class AnimatedPosition(Transform node) : AnimatedValue(node)
{
    protected override void Write(Vector4 value, int curves) => node.LocalPosition = value.AsVector3();
}

sealed class AnimatedRotation(Transform node) : AnimatedValue(node)
{
    protected override void Write(Vector4 value, int curves) => node.LocalRotation = Quaternion.Normalize(value.AsQuaternion());
}

sealed class AnimatedScale(Transform node) : AnimatedValue(node)
{
    protected override void Write(Vector4 value, int curves) => node.LocalScale = value.AsVector3();
}

sealed class AnimatedActivity(SceneObject o) : AnimatedValue(o)
{
    protected override void Write(Vector4 value, int curves)
    {
        var on = value.X >= 0.5f;
        if (o.ActiveSelf != on)
            o.SetActive(on);
    }
}

sealed class AnimatedEnabling(Component component) : AnimatedValue(component)
{
    protected override void Write(Vector4 value, int curves) => component.Enabled = value.X >= 0.5f;
}

/// <summary>A number, vector or colour of the renderer's own material.</summary>
sealed class AnimatedMaterial(Renderer renderer, string property, int part) : AnimatedValue(renderer)
{
    readonly int id = Shader.PropertyId(property);

    protected override void Write(Vector4 value, int curves)
    {
        // Asked for each time: the game may have given the renderer another one.
        if (renderer.Material is not { } material)
            return;
        if (part >= 0)
        {
            var whole = material.GetVector(id);
            whole[part] = value.X;
            material.SetVector(id, whole);
        }
        else if (curves == 1)
            material.SetFloat(id, value.X);
        else
            material.SetVector(id, value);
    }
}
