namespace Vantoria.Game.Battle.Units.Traits.Attacks;

/// <summary>One rope of a unit: aimed, thrown so that it arrives in time, and pulled back. Its hook takes the items on its way.</summary>
public class QorWireSystem
{
    /// <summary>Seconds that a throw takes, however near or far its target is.</summary>
    const float ShortestThrow = 0.1f, LongestThrow = 0.4f;

    internal QorBattleController2? parent;
    internal QorRozorizWire? myWireScr;

    /// <summary>0: free.</summary>
    internal int targetId;

    internal float arrivalTime;

    /// <summary>Hits that its target will get.</summary>
    internal int hitCount;

    bool isItemHit;

    Vector3 hookOldPos;

    // Original times of the rope; throws at other speeds change its own.
    float m_OriginalStartAnimationTime, m_OriginalEndAnimationTime;

    public void Create(QorBattleController2 owner, SceneObject? template, Transform? under)
    {
        parent = owner;
        isItemHit = false;
        if (Objects.Instantiate(template)?.Get<QorRozorizWire>() is not { } wire)
            return;
        myWireScr = wire;
        wire.Transform.LocalScale = owner.Transform.LocalScale;
        SetWirePivot(under);
        (m_OriginalStartAnimationTime, m_OriginalEndAnimationTime) = (wire.wireStartAnimationTime, wire.wireEndAnimationTime);
    }

    /// <summary>Takes over a rope that is there.</summary>
    public void Setup(QorRozorizWire? wire)
    {
        (myWireScr, isItemHit) = (wire, false);
        if (wire != null)
            (m_OriginalStartAnimationTime, m_OriginalEndAnimationTime) = (wire.wireStartAnimationTime, wire.wireEndAnimationTime);
    }

    public void SetAnimationSpeed(float speed) => myWireScr.Alive()?.SetAnimationSpeed(speed);

    public void SetWireTarget(Transform? target, int id)
    {
        myWireScr.Alive()?.wireTarget = target;
        targetId = id;
    }

    public void SetWirePivot(Transform? under)
    {
        if (under != null)
            myWireScr.Alive()?.Transform.AttachTo(under);
    }

    public void ResetWireTarget()
    {
        myWireScr.Alive()?.ClearTarget();
        (targetId, arrivalTime, hitCount, isItemHit) = (0, 0, 0, false);
    }

    public void SetWireLink(bool on)
    {
        myWireScr.Alive()?.wireLinking = on;
        isItemHit &= on;
    }

    /// <summary>Seconds until it is there.</summary>
    /// <param name="animationTime">0: as its speed and the distance tell.</param>
    public float StartWireShot(Vector3 target, Transform from, float speed, float animationTime = 0)
    {
        isItemHit = false;
        if (myWireScr.Alive() is not { } wire)
            return arrivalTime = ShortestThrow;
        var way = (target - from.Position) with { X = 0 };
        arrivalTime = animationTime > 0 ? animationTime : Math.Clamp(way.Length() / speed, ShortestThrow, LongestThrow);
        wire.wireStartAnimationSpeed = animationTime > 0 ? animationTime / m_OriginalStartAnimationTime : wire.wireStartAnimationTime / arrivalTime;
        wire.StartWireAnimation();
        (isItemHit, hookOldPos) = (true, HookPlace(wire));
        return arrivalTime;
    }

    /// <param name="animationTime">0: as long as the rope's own clip.</param>
    public void EndWireShot(float animationTime = 0)
    {
        isItemHit = false;
        myWireScr.Alive()?.EndWireAnimation(animationTime > 0 ? animationTime / m_OriginalEndAnimationTime : 1, animationTime);
    }

    /// <param name="scale">The owner's size.</param>
    public void UpdateWire(float scale)
    {
        if (myWireScr.Alive() is not { } wire)
            return;
        wire.UpdateWire(scale);
        if (!isItemHit)
            return;
        var hook = HookPlace(wire);
        if (parent.Alive() is QorPlayerBattleController2 player)
            player.CheckItemHit(hookOldPos, hook);
        hookOldPos = hook;
    }

    public bool GetWireTargetPosition(out Vector3 position)
    {
        position = myWireScr.Alive()?.wireTargetPosition ?? Vector3.Zero;
        return myWireScr != null;
    }

    static Vector3 HookPlace(QorRozorizWire wire) => (wire.hookNode.Alive() ?? wire.Transform).Position;
}
