namespace Vantoria.Game.Figures;

// Places on the body, and its effects.
public partial class QorAvatar
{
    /// <summary>No collider further away than this (the root of it) is ever pierced.</summary>
    const float PierceDistanceSquared = 100000;

    QorAvatarTargetPoint? TargetPoint => GetAvatarBody()?.myTargetPoint.Alive();

    public Vector3 GetTargetPoint() => GetTargetTransform().Position;

    public Transform GetTargetTransform() => TargetPoint?.GetTransform() ?? Transform;

    public float GetTargetRadius() => (TargetPoint?.radius ?? 1) * Transform.LocalScale.Z;

    public void GetTargetPointAndRadius(out Vector3 targetPos, out float targetR) => (targetPos, targetR) = (GetTargetPoint(), GetTargetRadius());

    public void GetTargetPointAndCameraRadius(out Vector3 targetPos, out float cameraR) =>
        (targetPos, cameraR) = (GetTargetPoint(), (TargetPoint?.GetCameraR() ?? 1) * Transform.LocalScale.Z);

    /// <summary>Position of the name and the hit point gauge.</summary>
    public Vector3 GetHpPoint() => (GetAvatarBody()?.myNamePoint.Alive()?.GetTransform() ?? Transform).Position;

    public Transform? GetNode(string? nodename) => nowEquip.Alive()?.GetNode(nodename);

    /// <summary>The node of the nearest collider of the body, in which a missile sticks.</summary>
    public Transform SearchPierceNode(Vector3 pos)
    {
        var (nearest, least) = (Transform, PierceDistanceSquared);
        foreach (var collider in GetAvatarBody()?.myColliders ?? [])
        {
            if (collider == null)
                continue;
            var distance = Vector3.DistanceSquared(collider.Transform.Position, pos);
            if (distance < least)
                (nearest, least) = (collider.Transform, distance);
        }
        return nearest;
    }

    public QorAvatarWeakPoint? GetWeakPoint(Collider? col) => GetAvatarBody()?.GetWeakPoint(col);

    public QorAvatarWeakPoint? GetNearWeakPoint(Vector3 pos) => GetAvatarBody()?.GetNearWeakPoint(pos);

    public List<QorAvatarWeakPoint>? GetWeakPointList() => GetAvatarBody()?.GetWeakPointList();

    /// <summary>The body itself has no weak points that could be switched off.</summary>
    public void InactiveWeakPoint(PartsType ptype)
    {
        if (ptype != PartsType.Body)
            GetAvatarBody()?.InactiveWeakPoint(ptype);
    }

    public float GetModelSize() => nowEquip.Alive()?.GetModelSize() ?? 1;

    public void StopBodyParticle() => GetAvatarBody()?.StopBodyParticle();

    public void PlayBodyParticle() => GetAvatarBody()?.PlayBodyParticle();

    public void PauseBodyParticle() => GetAvatarBody()?.PauseBodyParticle();

    public void EmissonOffBodyParticle() => GetAvatarBody()?.EmissonOffBodyParticle();

    public void ResetLookAt()
    {
        if (GetAvatarBody() is QorAvatarBodyEx body)
            body.ResetLookAt(0);
    }
}
