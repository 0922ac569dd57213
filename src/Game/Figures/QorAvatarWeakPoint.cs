namespace Vantoria.Game.Figures;

/// <summary>A place of a body that takes hits of its own.</summary>
public class QorAvatarWeakPoint : Component
{
    public PointType pointType;
    public PartsType damagePartsTarget;

    /// <summary>Strength of hits that strike here.</summary>
    public float atkPowerRate = 1;

    /// <summary>Prepared.</summary>
    public Collider? myCollider;

    public Transform myTransform => Transform;

    public Vector3 GetPosition() => Transform.Position;

    public Transform GetTransform() => Transform;

    public Collider? GetCollider() => myCollider.Alive();

    void editorSetup()
    {
        myCollider = Object.Get<Collider>();
        if (myCollider != null)
            Object.Layer = (int)Layer.WeakPoint;
    }
}
