namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Things in a ring that turns about a unit, one for each blow that something will take for it.</summary>
public class ThingRing : UnitPart
{
    /// <summary>Degrees by which each new thing is turned on from the one before, so that no two look alike.</summary>
    const float NextTurn = 137.5f;

    const float FaintestRing = 0.01f;

    public SceneObject? ofudaPrefab;

    /// <summary>Degrees a second.</summary>
    public float ofudaRotationSpeed = 60;

    /// <summary>Radius of the ring.</summary>
    public float ofudaLength = 1.5f;

    /// <summary>Offset of the ring's centre: its depth in the world, and its height above the unit.</summary>
    public float ofudaXOffset = 1.5f, ofudaYOffset = 0.3f;

    public float ofudaScale = 1;

    /// <summary>
    /// Degrees from one thing to the next in an arch over the unit, where they lean like the stones of a gate and none sinks into the ground; 0: they
    /// spread over the whole ring.
    /// </summary>
    public float archStep;

    /// <summary>The things do not turn with the ring.</summary>
    public bool ofudaBillboard = true;

    /// <summary>Goes with the unit; below it the node that turns and has the things.</summary>
    public Transform? ofudaCenterTransform, ofudaRotationTransform;

    internal readonly List<SceneObject> ofudas = [];

    [Passing]
    int made;

    /// <summary>Number of things in the ring.</summary>
    protected virtual int Count => (Owner as IRinged)?.ThingsInRing ?? 0;

    internal override void FrameStep() => Show(Count);

    /// <summary>Runs after the unit has moved.</summary>
    internal override void LateStep()
    {
        if (ofudaCenterTransform == null || ofudaRotationTransform == null)
            return;
        SetColor(Unit.GetAvatar()?.GetNowModelColor() ?? Color.White);
        var place = Unit.Transform.Position;
        ofudaCenterTransform.Rotation = Quaternion.Identity;
        ofudaCenterTransform.Position = new(ofudaXOffset, place.Y + ofudaYOffset, place.Z);
        if (Unit.GetSkillManager()?.IsZedareHitStop() != true)
            ofudaRotationTransform.Rotate(new(ofudaRotationSpeed * Time.Frame, 0, 0));
        ofudaRotationTransform.LocalScale = new(ofudaScale);
        if (!ofudaBillboard)
            return;
        foreach (var ofuda in ofudas)
            ofuda.Alive()?.Transform.Rotation = Quaternion.Identity;
    }

    /// <summary>Destroys the ring together with the unit; it is created again when the unit returns.</summary>
    internal override void DisableStep()
    {
        ofudas.ForEach(ofuda => Objects.Destroy(ofuda));
        ofudas.Clear();
    }

    public void DispOfuda(bool sw) => ofudaCenterTransform.Alive()?.Object.SetActive(sw);

    /// <summary>The ring fades with the unit, at once.</summary>
    public void SetColor(Color col) => DispOfuda(col.A >= FaintestRing);

    void Show(int count)
    {
        if (ofudas.Count == count || ofudaPrefab == null || ofudaRotationTransform == null)
            return;
        while (ofudas.Count > count)
        {
            Objects.Destroy(ofudas[0]);
            ofudas.RemoveAt(0);
        }
        while (ofudas.Count < count)
        {
            var ofuda = Objects.Instantiate(ofudaPrefab, ofudaRotationTransform);
            ofuda.Transform.LocalScale = Vector3.One;
            ofuda.Transform.LocalEuler = new(made++ * NextTurn % 360, 0, 0);
            ofudas.Add(ofuda);
        }
        var isArch = archStep > 0;
        for (var i = 0; i < count; i++)
        {
            var angle = isArch ? archStep * (i - (count - 1) / 2f) : 360f / count * i;
            if (isArch)
                ofudas[i].Transform.LocalEuler = new(angle, 0, 0);
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            ofudas[i].Transform.LocalPosition = new(0, cos * ofudaLength, sin * ofudaLength);
        }
    }
}
