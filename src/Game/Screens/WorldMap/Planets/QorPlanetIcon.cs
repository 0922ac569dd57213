namespace Vantoria.Game.Screens.WorldMap.Planets;

/// <summary>A planet on the ring. One that can't be entered is wrapped in felt.</summary>
public partial class QorPlanetIcon : QorAssetBundleCollection, QorIThreeDimensionalBehaviour
{
    /// <summary>Degrees in a second that an open planet turns, and how fast one grows that comes to the front.</summary>
    const float Spin = 14, Growth = 3;

    /// <summary>World units of the planet's own unit, before its scale.</summary>
    public const float Unit = 6.2f;

    /// <summary>In radii of the planet on which it sits.</summary>
    const float GuardianHeight = .8f;

    public float MaxScaleSize = 4.8f, OtherScaleSize = 4.2f;

    /// <summary>A wrapped planet looks larger than it is.</summary>
    public float lockStarColliderRatio = 0.857f;

    public SceneObject? planetObject;
    public SceneObject lockStarObject;
    public SceneObject newRenderer;

    /// <summary>The boss that must be beaten before landing. It is awake when it can be fought.</summary>
    public SceneObject? guardianObject;

    /// <summary>Effect around the planet when it has lost its wrapping, and the skill manager that plays it.</summary>
    public string openPerformanceSkillName = "";
    public QorSkillManager2? skillManager;

    public CapsuleCollider MyCollider;
    public QorUIButtonSound sound;

    QorPlanetIconController ring = null!;
    Vector3 defaultPlanetColliderSize;
    float scale;

    public int PlanetId { get; private set; }

    /// <summary>Index on the ring, and in the galaxy.</summary>
    public int Index { get; private set; }

    /// <summary>The planet isn't open yet, whatever the player has won.</summary>
    public bool IsLocked { get; private set; }

    public Matrix4x4 PerspectiveMatrix { get; set; }

    public Matrix4x4 ViewMatrix { get; set; }

    public Vector3 PerspectiveCameraPos { get; set; }

    public Vector3 PerspectiveCameraRot { get; set; }

    bool IsChosen => ring.NowIndex == Index;

    internal void Init(QorPlanetIconController parent, int index, int planetId, int openFlag)
    {
        (ring, Index, PlanetId, IsLocked) = (parent, index, planetId, openFlag < 1);
        SetScale(IsChosen ? MaxScaleSize : OtherScaleSize);
        defaultPlanetColliderSize = MyCollider.Radius * Unit * OtherScaleSize * Vector3.One;
        newRenderer.SetActive(false);
    }

    /// <summary>Also when the device has been turned: the matrices hold the shape of the screen.</summary>
    internal void Look()
    {
        this.Capture(ring.Lens);
        ApplyPerspectiveRendering();
        ApplyPerspectiveScaling();
    }

    public void ApplyPerspectiveRendering() => this.Hand(Object.GetAllBelow<MeshRenderer>(inactive: true));

    public void ApplyPerspectiveScaling()
    {
        if (ring.Lens.PerspectiveCam.Alive() is { } lens && QorSceneManager.Instance.UICamera.Alive() is { } screen)
            PlanetSight.Fit(MyCollider, defaultPlanetColliderSize, lockStarObject.Active ? lockStarColliderRatio : 1,
                guardianObject.Alive() is { Active: true } ? GuardianHeight : 0, lens, screen);
    }

    internal void Wrap(bool isWrapped)
    {
        planetObject.Alive()?.SetActive(!isWrapped);
        lockStarObject.SetActive(isWrapped);
        ApplyPerspectiveScaling();
    }

    internal void SetSound(bool isOk) => sound.sePath = isOk ? ButtonSounds.Yes : ButtonSounds.No;

    public void TapPlanet() => ring.Tap(this);

    public void PlanetIconOnPress() => ring.PlanetIconControllerScreenPress();

    void OnDrag(Vector2 pixels) => ring.DragPlanet();

    protected override void FrameStep()
    {
        if (ring == null)
            return;
        if (planetObject.Alive() is { Active: true } look)
            look.Transform.LocalEuler = look.Transform.LocalEuler with { Y = Time.Now * Spin };
        var goal = IsChosen ? MaxScaleSize : OtherScaleSize;
        if (scale == goal)
            return;
        SetScale(Maths.MoveTowards(scale, goal, Time.Frame * Growth));
        ApplyPerspectiveScaling();
    }

    void SetScale(float size)
    {
        scale = size;
        Transform.LocalScale = new(Unit * size);
    }
}
