namespace Vantoria.Game.Battle.Hud.Aiming;

// The aim guide: a dotted line along the predicted flight of the pulled unit, up to its first hit.
public partial class QorBattleShotLineManagerGUI
{
    const float SampleTime = 0.025f;

    /// <summary>The arrow shows where the unit would be after so many seconds.</summary>
    const float ArrowTime = 0.5f;

    /// <summary>A shorter pull has no guide.</summary>
    const float ShortestPull = 1;

    /// <summary>While the finger rests, the way is only followed again after so many seconds: somebody may have moved into it.</summary>
    const float StillTime = 0.1f;

    /// <summary>Samples that are asked about together, and how far the flight bends away from a straight line meanwhile.</summary>
    const int Stretch = 4;
    const float Bend = 0.25f;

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

    /// <summary>The flight as it was followed last, from sample to sample, and where it strikes something.</summary>
    readonly List<Vector3> way = [];
    Vector3? end;
    Throw followed;
    float followedAt;

    /// <summary>Null when the line ends in the air.</summary>
    Vector3? contact;

    SceneObject? contactMark;

    /// <summary>How far the dots have crawled towards the place of the next.</summary>
    float firstl;

    readonly record struct Throw(Vector3 From, Vector3 Velocity, float Radius, float Feet, bool Leans);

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
            var asked = new Throw(pos, LaunchVelocity(shootVector), radius, feet, leans);
            if (asked != followed || Time.Now > followedAt + StillTime)
            {
                (followed, followedAt) = (asked, Time.Now);
                FollowFlight(asked);
            }
            LayDots(arrowPart * shootLen + firstl);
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

    void FollowFlight(in Throw flight)
    {
        var (pos, velocity, radius, feet, leans) = flight;
        way.Clear();
        way.Add(pos);
        end = null;
        var (lean, body, isFree) = (0f, Body(0, 0), false);
        for (var sample = 0; sample * SampleTime < navigateMaxTime; sample++)
        {
            var time = sample * SampleTime;
            var (last, to, from) = (way[^1], pos + WayAfter(time, velocity), body);
            lean = LeanAt(time, lean);
            body = Body(time, lean);
            if (sample % Stretch == 0)
                isFree = IsFree(time, lean);
            if (HoleAt(body, radius) is { } hole)
            {
                end = hole.Transform.Position;
                return;
            }
            if (!isFree && (PhysicsWorld.RayCast(last, to - last, out var hit, Vector3.Distance(last, to), scenery | units, TriggerHits.Ignore)
                || radius > 0 && (Strikes(units, out hit) || Strikes(scenery, out hit) && hit.Normal.Y < GroundNormal)))
            {
                end = hit.Point;
                return;
            }
            way.Add(to);

            bool Strikes(int mask, out RayHit struck) =>
                PhysicsWorld.SphereCast(from, radius, body - from, out struck, Vector3.Distance(from, body), mask, TriggerHits.Ignore);

            // One question for several samples: most of a flight goes through empty air.
            bool IsFree(float time, float lean)
            {
                for (var i = 1; i < Stretch; i++)
                    lean = LeanAt(time += SampleTime, lean);
                Collider? near = null;
                return PhysicsWorld.OverlapCapsule(from, Body(time, lean), radius + Bend, new(ref near), scenery | units, TriggerHits.Ignore) == 0;
            }
        }

        float LeanAt(float time, float lean) =>
            leans ? UnitFacing.LeanAfter(SampleTime, lean, velocity + PhysicsWorld.Gravity * time) : 0;

        // It falls a little faster than the line, by half a step.
        Vector3 Body(float time, float lean)
        {
            var (forward, up) = MathF.SinCos(lean);
            return pos + WayAfter(time, velocity) + new Vector3(0, radius * up - feet, radius * forward)
                + PhysicsWorld.Gravity * (time * Time.PhysicsFrame / 2);
        }
    }

    /// <param name="next">Length along the line at which the dots begin, less the space between two.</param>
    void LayDots(float next)
    {
        var reached = 0f;
        next += navigatePointInterval;
        for (var i = 1; i < way.Count; i++)
        {
            var length = Vector3.Distance(way[i - 1], way[i]);
            for (; next <= reached + length && length > 0; next += navigatePointInterval)
            {
                if (shootPoints.Count >= navigateMaxPoint)
                    return;
                shootPoints.Add(Maths.Lerp(way[i - 1], way[i], (next - reached) / length));
            }
            reached += length;
        }
        contact = end;
        // The mark of a hit needs room, so the last dot before it is left out.
        if (end is { } place && shootPoints.Count > 0 && Vector3.Distance(shootPoints[^1], place) < navigatePointInterval)
            shootPoints.RemoveAt(shootPoints.Count - 1);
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
