namespace Vantoria.Game.Battle.Hud.Aiming;

// The aim guide: a dotted line along the predicted flight of the pulled unit, up to its first hit.
public partial class QorBattleShotLineManagerGUI
{
    const float SampleTime = 0.025f;

    /// <summary>The arrow shows where the unit would be after so many seconds.</summary>
    const float ArrowTime = 0.5f;

    /// <summary>A shorter pull has no guide.</summary>
    const float ShortestPull = 1;

    static readonly int scenery = Layers.Mask((int)Layer.Default, (int)Layer.WallWithoutBullet), units = Layers.Mask((int)Layer.Gimmick, (int)Layer.Enemy);

    /// <summary>What points up more than this is level ground: the unit hops over it and flies on.</summary>
    const float GroundNormal = 0.97f;

    /// <summary>Template of a dot; its first child has the sprite.</summary>
    public SceneObject? navigatePrefab;

    public Transform? navigateGroup;

    /// <summary>Mark at the first point of contact.</summary>
    public SceneObject? contactPrefab;

    /// <summary>Size of the last dot relative to the first.</summary>
    public float lastPointSize = 1;

    /// <summary>Between two dots, along the line.</summary>
    public float navigatePointInterval = 1;

    /// <summary>The dots crawl along the line, in units per second.</summary>
    public float navigatePointSpeed = 1;

    /// <summary>The first dots lie under the arrow, which covers so much of a pull's length: they are left out.</summary>
    public float arrowPart;

    public int navigateMaxPoint = 60;

    /// <summary>Seconds of flight; 0 for no guide.</summary>
    public float navigateMaxTime = 6;

    /// <summary>Positions of the dots in this frame.</summary>
    internal readonly List<Vector3> shootPoints = [];

    readonly List<SceneObject> navigateObjs = [];
    readonly List<Transform> navigates = [];
    readonly List<Sprite?> navigateSprits = [];

    /// <summary>Null when the line ends in the air.</summary>
    Vector3? contact;

    SceneObject? contactMark;

    /// <summary>How far the dots have crawled towards the place of the next.</summary>
    float firstl;

    /// <param name="radius">Of the unit that will fly, who is nearly a ball: its head may strike a board that the line itself passes.</param>
    /// <param name="feet">How far they are below the line.</param>
    /// <param name="leans">It leans into its flight, and turns about its feet.</param>
    public void SetNavigate(Vector3 pos, Vector3 shootVector, float shootLen, float radius = 0, float feet = 0, bool leans = true)
    {
        shootPoints.Clear();
        contact = null;
        if (shootLen > ShortestPull)
        {
            firstl += navigatePointSpeed * Time.Frame;
            if (firstl >= navigatePointInterval)
                firstl -= navigatePointInterval;
            FollowFlight(pos, LaunchVelocity(shootVector), arrowPart * shootLen, radius, feet, leans);
        }
        setNavigatePoints();
    }

    /// <summary>Into which direction the unit would set out.</summary>
    public Vector3 GetNavigateDirection(Vector3 pos, Vector3 shootVector, float shootLen) =>
        WayAfter(ArrowTime, LaunchVelocity(Maths.Normal(shootVector) * shootLen));

    public void ClearNavigate()
    {
        shootPoints.Clear();
        contact = null;
        setNavigatePoints();
    }

    static Vector3 WayAfter(float time, Vector3 velocity) => velocity * time + new Vector3(0, PhysicsWorld.Gravity.Y * time * time / 2, 0);

    static Vector3 LaunchVelocity(Vector3 shootVector) => QorBattleManager.Instance.Alive() is { } battle
        ? Vector3.Transform(shootVector, Maths.AngleAxis(battle.shotHoseiAngle, -Vector3.UnitX)) * battle.shotPower : Vector3.Zero;

    void FollowFlight(Vector3 pos, Vector3 velocity, float covered, float radius, float feet, bool leans)
    {
        var (last, lean) = (pos, 0f);
        var body = Body(pos, lean, 0);
        // Lengths along the line: of its end so far, and of the next dot.
        var (reached, next) = (0f, covered + firstl + navigatePointInterval);
        for (var sample = 0; sample == 0 || sample * SampleTime < navigateMaxTime; sample++)
        {
            var time = sample * SampleTime;
            var to = pos + WayAfter(time, velocity);
            var length = Vector3.Distance(last, to);
            if (navigateMaxTime <= 0 || shootPoints.Count >= navigateMaxPoint)
                return;
            if (leans)
                lean = QorBattleController2.LeanAfter(SampleTime, lean, velocity + PhysicsWorld.Gravity * time);
            var (from, ahead) = (body, Body(to, lean, time));
            body = ahead;
            var hole = HoleAt(ahead, radius);
            if (PhysicsWorld.RayCast(last, to - last, out var hit, length, scenery | units, TriggerHits.Ignore)
                || radius > 0 && (Strikes(units, out hit) || Strikes(scenery, out hit) && hit.Normal.Y < GroundNormal)
                || hole != null)
            {
                contact = hole != null ? hole.Transform.Position : hit.Point;
                // The mark of a hit needs room, so the last dot before it is left out.
                if (shootPoints.Count > 0 && Vector3.Distance(shootPoints[^1], contact.Value) < navigatePointInterval)
                    shootPoints.RemoveAt(shootPoints.Count - 1);
                return;
            }
            for (; next <= reached + length && length > 0; next += navigatePointInterval)
                shootPoints.Add(Maths.Lerp(last, to, (next - reached) / length));
            reached += length;
            last = to;

            bool Strikes(int mask, out RayHit struck) =>
                PhysicsWorld.SphereCast(from, radius, ahead - from, out struck, Vector3.Distance(from, ahead), mask, TriggerHits.Ignore);
        }

        // It falls a little faster than the line, by half a step.
        Vector3 Body(Vector3 place, float lean, float time)
        {
            var (forward, up) = MathF.SinCos(lean);
            return place + new Vector3(0, radius * up - feet, radius * forward) + PhysicsWorld.Gravity * (time * Time.PhysicsFrame / 2);
        }
    }

    static QorFrontierWormholeInGimmickBattleController? HoleAt(Vector3 place, float radius)
    {
        foreach (var unit in Battle?.gimmickUnits ?? [])
        {
            if (unit is QorFrontierWormholeInGimmickBattleController hole && hole != null && hole.Swallows(place, radius))
                return hole;
        }
        return null;
    }

    void setNavigatePoints()
    {
        for (var i = 0; i < shootPoints.Count && navigatePrefab != null; i++)
        {
            if (i == navigateObjs.Count)
                AddDot();
            navigates[i].Position = shootPoints[i];
            navigates[i].LocalScale = new(Maths.Lerp(1, lastPointSize, (i + firstl / navigatePointInterval) / shootPoints.Count));
            if (!navigateObjs[i].Active)
                navigateObjs[i].SetActiveTree(true);
        }
        for (var i = shootPoints.Count; i < navigateObjs.Count; i++)
        {
            if (navigateObjs[i].Active)
                navigateObjs[i].SetActiveTree(false);
        }
        ShowContact();
    }

    void ShowContact()
    {
        const float beat = 7, swell = .1f;
        if (contact is not { } place)
        {
            contactMark.Alive()?.SetActive(false);
            return;
        }
        if (contactMark == null)
            contactMark = Instantiate(contactPrefab, navigateGroup);
        if (contactMark == null)
            return;
        contactMark.SetActive(true);
        contactMark.Transform.Position = place;
        contactMark.Transform.LocalScale = new(1 + swell * MathF.Sin(Time.RealNow * beat));
    }

    void AddDot()
    {
        var dot = Instantiate(navigatePrefab!, navigateGroup);
        navigateObjs.Add(dot);
        navigates.Add(dot.Transform);
        navigateSprits.Add(dot.Transform.Count > 0 ? dot.Transform[0].Object.Get<Sprite>() : null);
    }
}
