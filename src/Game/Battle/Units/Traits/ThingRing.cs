namespace Vantoria.Game.Battle.Units.Traits;

/// <summary>Things in a ring that turns about a unit, one for each blow that something will take for it.</summary>
public class ThingRing : UnitPart
{
    /// <summary>Degrees by which each new thing is turned on from the one before, so that no two look alike.</summary>
    const float NextTurn = 137.5f;

    const float FaintestRing = 0.01f;

    /// <summary>Where things that would turn through the ground go along it: above the unit's feet, and behind the unit.</summary>
    const float Lowest = 0.25f, Behind = -1;

    public SceneObject? ofudaPrefab;

    /// <summary>Degrees a second.</summary>
    public float ofudaRotationSpeed = 60;

    /// <summary>Radius of the ring.</summary>
    public float ofudaLength = 1.5f;

    /// <summary>Offset of the ring's centre: its depth in the world, by less than another companion is in front, and its height above the unit.</summary>
    public float ofudaXOffset = 0.8f, ofudaYOffset = 0.3f;

    public float ofudaScale = 1;

    /// <summary>
    /// Degrees from one thing to the next in an arch over the unit, where they lean like the stones of a gate; 0: they spread over the whole ring.
    /// </summary>
    public float archStep;

    /// <summary>The things do not turn with the ring.</summary>
    public bool ofudaBillboard = true;

    /// <summary>Goes with the unit; below it the node that turns and has the things.</summary>
    public Transform? ofudaCenterTransform, ofudaRotationTransform;

    internal readonly List<SceneObject> ofudas = [];

    [Passing]
    int made;

    /// <summary>Of the things, as of the unit.</summary>
    [Passing]
    Color color = Color.White;

    /// <summary>Whoever has fallen is hidden without having faded.</summary>
    [Passing]
    bool isHidden;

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
        if (archStep == 0)
            KeepOutOfGround(place);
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

    internal override void SetDisplay(bool on) => isHidden = !on;

    /// <summary>The ring is as faint as the unit, and as dark when that comes in as a shadow.</summary>
    public void SetColor(Color col)
    {
        DispOfuda(!isHidden && col.A >= FaintestRing);
        if (color == col)
            return;
        color = col;
        foreach (var ofuda in ofudas)
        {
            if (ofuda != null)
                QorAvatarManager.Paint(ofuda, color);
        }
    }

    /// <summary>A new thing has come into the ring.</summary>
    protected virtual void Dress(SceneObject thing) { }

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
            Dress(ofuda);
            Unit.GetAvatar()?.Surroundings.Add(ofudaCenterTransform!);
            if (color != Color.White)
                QorAvatarManager.Paint(ofuda, color);
        }
        for (var i = 0; i < count; i++)
        {
            if (archStep > 0)
                ofudas[i].Transform.LocalEuler = new(AngleOf(i), 0, 0);
            ofudas[i].Transform.LocalPosition = PlaceOf(i);
        }
    }

    void KeepOutOfGround(Vector3 feet)
    {
        for (var i = 0; i < ofudas.Count; i++)
        {
            if (ofudas[i].Alive() is not { } ofuda)
                continue;
            var place = ofudaRotationTransform!.ToWorld(PlaceOf(i));
            if (place.Y < feet.Y + Lowest)
                ofuda.Transform.Position = new(feet.X + Behind, feet.Y + Lowest, place.Z);
            else
                ofuda.Transform.LocalPosition = PlaceOf(i);
        }
    }

    float AngleOf(int thing) => archStep > 0 ? archStep * (thing - (ofudas.Count - 1) / 2f) : 360f / ofudas.Count * thing;

    Vector3 PlaceOf(int thing)
    {
        var (sin, cos) = MathF.SinCos(float.DegreesToRadians(AngleOf(thing)));
        return new(0, cos * ofudaLength, sin * ofudaLength);
    }
}
