using System.Collections;

namespace Vantoria.Game.Battle.Families.Isles;

/// <summary>A rope with a hook at its end, which reaches as far as it is told.</summary>
public partial class QorRozorizWire : Component
{
    /// <summary>Nearer than this it is one point.</summary>
    const float Nothing = 0.01f;

    /// <summary>Clips that do not move at all would end.</summary>
    const float SlowestSpeed = 0.0001f;

    /// <summary>How far before the battle plane it meets its target.</summary>
    public float hookOffsetX = 25;

    /// <summary>Taken off the rope.</summary>
    public float hookSize;

    /// <summary>The hook stays in the plane of the battle.</summary>
    public bool hookBillboard;

    public string wireStartAnimationName = "13820000_wire_start", wireEndAnimationName = "13820000_wire_end";
    public ClipPlayer? myAnimation;

    /// <summary>Looks at the target.</summary>
    public Transform? myTransform;

    public Renderer? myRenderer;

    /// <summary>The rope, along its z axis.</summary>
    public Transform? wireScalingTarget;

    public float wireBaseLength = 10;

    /// <summary>Seconds, at speed 1.</summary>
    public float wireStartAnimationTime = 0.2f;
    public float wireStartAnimationSpeed = 1;

    /// <summary>Seconds until a rope that is pulled back is hidden.</summary>
    public float wireEndAnimationTime = 0.1f;

    /// <summary>Length by which the rope passes its target.</summary>
    public float wireTargetOffsetLength;

    /// <summary>The texture repeats along the rope instead of being stretched.</summary>
    public bool useStretchTextureTiling;
    public Vector2 textureTiling = Vector2.One;

    /// <summary>Node at the rope's end, and the model of the hook.</summary>
    public Transform? hookNode, hookBodyTransform;
    public Renderer? hookRenderer;

    /// <summary>The rope is shown and follows its target.</summary>
    internal bool wireLinking;

    internal Vector3 wireTargetPosition;
    internal Transform? wireTarget;

    protected override void CreationStep() => dispWire(false);

    /// <summary>Its owner may leave amid the throw, or while it is pulled back; on the field again, he would still hold the rope.</summary>
    protected override void DisableStep() => dispWire(false);

    /// <summary>Called in each frame after the owner has moved.</summary>
    /// <param name="bodyscl">Scale of the owner.</param>
    public void UpdateWire(float bodyscl)
    {
        if (wireTarget.Alive() is { } target)
            wireTargetPosition = target.Position with { X = hookOffsetX };
        if (wireLinking && myTransform.Alive() is { } root)
        {
            var beyond = MathF.Abs(wireTargetOffsetLength) >= Nothing
                ? Maths.Normal(wireTargetPosition - root.Position) * wireTargetOffsetLength : Vector3.Zero;
            Reach(root, wireTargetPosition + beyond, bodyscl);
        }
        if (hookNode.Alive() is { } end && hookBodyTransform.Alive() is { } hook)
            hook.Position = end.Position;
    }

    public void StartWireAnimation()
    {
        if (myAnimation.Alive() is not { } clips)
            return;
        SetAnimationSpeed(1);
        if (clips[wireStartAnimationName] is { } start)
        {
            start.Speed = wireStartAnimationSpeed;
            clips.Play(wireStartAnimationName);
        }
        StopRoutine(nameof(dispOffWire));
        dispWire(true);
    }

    public void EndWireAnimation() => EndWireAnimation(1, 0);

    /// <param name="time">Seconds until it is gone; 0 for its own.</param>
    public void EndWireAnimation(float speed, float time)
    {
        if (!wireLinking)
            return;
        if (myAnimation.Alive() is { } clips && clips[wireEndAnimationName] is { } end)
        {
            end.Speed = speed;
            clips.Play(wireEndAnimationName);
        }
        StopRoutine(nameof(dispOffWire));
        StartRoutine(nameof(dispOffWire), HideAfter(time > 0 ? time : wireEndAnimationTime));
    }

    public void SetAnimationSpeed(float speed)
    {
        foreach (var state in myAnimation.Alive()?.States ?? [])
            state.Speed = MathF.Max(speed, SlowestSpeed);
    }

    public void ClearTarget() => wireTarget = null;

    void dispWire(bool sw)
    {
        myRenderer.Alive()?.Enabled = sw;
        hookRenderer.Alive()?.Enabled = sw;
        wireLinking = sw;
    }

    public void dispOnWire() => dispWire(true);

    void dispOffWire() => dispWire(false);

    IEnumerator HideAfter(float time)
    {
        yield return Wait.Seconds(time);
        dispOffWire();
    }

    void Reach(Transform root, Vector3 point, float bodyscl)
    {
        var way = point - root.Position;
        if (way.Length() > Nothing)
            root.Rotation = Maths.Look(way);
        // Clips squash and stretch the hand that holds it.
        var stretch = MathF.Max(way.Length() - hookSize * bodyscl, Nothing) / (wireBaseLength * root.VectorToWorld(Vector3.UnitZ).Length());
        if (wireScalingTarget.Alive() is not { } rope)
            return;
        rope.LocalScale = new(1, 1, stretch);
        if (useStretchTextureTiling && myRenderer.Alive()?.Material.Alive() is { } material)
            material.SetScale("_MainTex", new(stretch * textureTiling.X, 1));
        var ahead = rope.Forward with { X = 0 };
        if (hookBillboard && MathF.Abs(ahead.Z) > 0.001f)
            hookBodyTransform.Alive()?.Rotation = Maths.Look(ahead);
    }
}
