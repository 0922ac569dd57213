namespace Vantoria.Game.Figures;

// Places that take hits of their own.
public partial class QorAvatarBody
{
    public QorAvatarWeakPoint? GetWeakPoint(Collider? col)
    {
        if (col == null)
            return null;
        foreach (var point in myWeakPoints)
        {
            if (point != null && point.GetCollider() == col)
                return point;
        }
        return null;
    }

    /// <summary>The nearest in the plane of the battle; a weak place comes before all ordinary ones.</summary>
    public QorAvatarWeakPoint? GetNearWeakPoint(Vector3 pos)
    {
        QorAvatarWeakPoint? best = null;
        var bestDistance = 0f;
        foreach (var point in myWeakPoints)
        {
            if (point == null || !point.Object.Active)
                continue;
            var distance = ((point.GetPosition() - pos) with { X = 0 }).Length();
            if (best != null && !IsBetter(point.pointType, distance, best.pointType, bestDistance))
                continue;
            (best, bestDistance) = (point, distance);
        }
        return best;
    }

    static bool IsBetter(PointType type, float distance, PointType best, float bestDistance) => (best, type) switch
    {
        (PointType.NormalDamagePoint, PointType.WeakDamagePoint) => true,
        (PointType.WeakDamagePoint, PointType.NormalDamagePoint) => false,
        _ => distance < bestDistance,
    };

    /// <summary>The active ones; null when there is none.</summary>
    public List<QorAvatarWeakPoint>? GetWeakPointList()
    {
        List<QorAvatarWeakPoint>? active = null;
        foreach (var point in myWeakPoints)
        {
            if (point != null && point.Object.Active)
                (active ??= []).Add(point);
        }
        return active;
    }

    /// <summary>What is sewn to it is gone with it.</summary>
    public void InactiveWeakPoint(PartsType ptype)
    {
        foreach (var point in myWeakPoints)
        {
            if (point == null || point.damagePartsTarget != ptype)
                continue;
            point.Object.SetActive(false);
            TakeOff(point.Transform);
        }
    }

    /// <summary>Hides all of a body's skin that hangs on this node.</summary>
    internal static void TakeOff(Transform node)
    {
        // Without any size, the surface would have no direction.
        const float unseen = .001f;
        node.LocalScale = new(unseen);
    }
}
