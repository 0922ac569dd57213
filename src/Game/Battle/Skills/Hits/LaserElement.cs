/*
 * Finds units along a beam in UpdateElement and strikes them in RunElement. While the element
 * runs, each update casts a fan of rays from the last direction to the present one, files the
 * units in id2hit and id2weak, and draws the beam up to the nearest obstacle. Subclasses supply
 * the origin, the direction, the number of rays and the layers that count. SetEndFlag(true) or
 * EndElement sets isOver, which stops the casting and starts the fade; SetupElement has to clear
 * it before the next use.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>
/// A beam that hits every unit it crosses until the ground stops it. Between two frames it sweeps the angle by which it has turned.
/// </summary>
public abstract class LaserElement : StrikingElement
{
    const string ColorName = "_Color";

    /// <summary>Steps in a second in which it fades, and the length of a beam that nothing stops.</summary>
    const float FadeSteps = 40, EndlessLength = 100;

    /// <summary>Radius of its very beginning.</summary>
    const float Source = 0.05f;

    /// <summary>
    /// Shared by all beams, so each cast uses up its hits and clears them before the next one. One
    /// ray yields 64 hits at most.
    /// </summary>
    static readonly RayHit[] crossed = new RayHit[64];
    static readonly Collider?[] around = new Collider[16];

    /// <summary>The beam that is seen.</summary>
    public SceneObject? dynamicEffect;

    /// <summary>Its x is the length of the beam.</summary>
    public SceneObject? bone;
    public Renderer? laserRenderer;

    public QuiteType quiteType;

    /// <summary>Seconds.</summary>
    public float fadeTime = 1;

    /// <summary>How far it slides away with each step of its fading.</summary>
    public float slideLengthByFrame = 0.1f;

    /// <summary>Appears where the beam lands.</summary>
    public string landingEffectName = "";
    public float offsetX;

    /// <summary>Most rays in one frame.</summary>
    public float rayKeyCount = 10;

    bool isPause;
    /// <summary>
    /// Direction of the last cast; the zero vector means that there was none since SetupElement.
    /// </summary>
    Vector3 tempDirection;

    /// <summary>
    /// Sets, because neighbouring rays often cross the same collider, which must count once in a
    /// frame.
    /// </summary>
    readonly HashSet<Collider> units = [], items = [];
    Routine? fading;
    bool isOver;

    /// <summary>Animation at the end of the beam.</summary>
    public enum QuiteType
    {
        ActiveOFF = 0,
        FadeOut = 1,
        SlideFadeOut = 2,
    }

    protected abstract float LongestRay { get; }

    protected abstract (Vector3 Origin, Vector3 Direction) Beam { get; }

    /// <summary>Ground and gimmicks stop the beam.</summary>
    protected virtual bool IsStoppedBy(int layer) => layer is (int)Layer.Default or (int)Layer.Gimmick;

    protected abstract bool Strikes(int layer, int ownerLayer);

    protected abstract bool Takes(int ownerLayer);

    /// <summary>
    /// Rays needed for the turn since the last cast. QorSkillHitLaserElement2 takes one for each
    /// half degree: 3 degrees give about 6 rays, while 20 degrees would need 40 and are cut to
    /// rayKeyCount, 10 by default, so that each covers 2 degrees.
    /// </summary>
    protected abstract int CountRays(Vector3 before, Vector3 now);

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.Add(landingEffectName);
    }

    protected override void CreationStep()
    {
        base.CreationStep();
        dynamicEffect.Alive()?.SetActive(false);
    }

    public override void SetupElement()
    {
        base.SetupElement();
        (isOver, isPause, tempDirection) = (false, false, default);
        // The last fade may have left the material transparent.
        SetAlpha(1);
    }

    public override void RunElement()
    {
        if (IsLive)
            StrikeFound();
        // Contacts are dropped even if nothing was struck, so that a later run doesn't strike old
        // ones.
        ForgetFound();
    }

    public override void UpdateElement()
    {
        base.UpdateElement();
        // A pause leaves tempDirection as it is, so the first cast after it sweeps the whole turn
        // made meanwhile.
        if (!IsLive || isPause || isOver || !IsRunning())
            return;
        dynamicEffect.Alive()?.SetActive(true);
        CastRays();
    }

    public override void SetEndFlag(bool flg)
    {
        base.SetEndFlag(flg);
        if (flg)
            FadeOutLaser();
    }

    public override void EndElement()
    {
        base.EndElement();
        FadeOutLaser();
    }

    public override void Recycle()
    {
        base.Recycle();
        // A fade still under way would go on dimming the beam after its reuse.
        StopRoutine(fading);
        dynamicEffect.Alive()?.SetActive(false);
    }

    public override void PauseAnimation()
    {
        base.PauseAnimation();
        isPause = true;
    }

    public override void RestartAnimation()
    {
        base.RestartAnimation();
        isPause = false;
    }

    void CastRays()
    {
        var (origin, direction) = Beam;
        var before = tempDirection == default ? direction : tempDirection;
        var ownerLayer = GetTopOwnerBattleController()?.Object.Layer ?? 0;
        var landing = default(RayHit?);
        units.Clear();
        items.Clear();
        var count = tempDirection == default ? 1 : CountRays(before, direction);
        // Starts at 1, as the last cast already covered the old direction, and ends on the new
        // one: 4 rays lie at 1/4, 2/4, 3/4 and 4/4 of the turn.
        for (var i = 1; i <= count; i++)
            CastRay(origin, Maths.Normal(Maths.Slerp(before, direction, (float)i / count)), ownerLayer, ref landing);
        tempDirection = direction;
        AddThoseAround(origin, ownerLayer);

        // One length serves the whole fan: the distance of the nearest obstacle that its rays met.
        SetLength(landing?.Distance ?? EndlessLength);
        foreach (var unit in units)
            Find(unit);
        if (landing is { } end)
        {
            ShowLanding(end.Point);
            // Strikes need not accept gimmicks, so the one that stops the beam is filed here.
            if (end.Collider.Object.Layer == (int)Layer.Gimmick)
                Find(end.Collider);
        }
        if (GetTopOwnerBattleController() is { } owner)
        {
            foreach (var item in items)
                item.Body.Alive()?.Object.Get<QorBattleController2>()?.HitManual(owner);
        }
    }

    /// <summary>Objects behind the ray's end are not hit.</summary>
    void CastRay(Vector3 origin, Vector3 direction, int ownerLayer, ref RayHit? landing)
    {
        var count = PhysicsWorld.RayCastAll(origin, direction, crossed, LongestRay);
        var hits = crossed.AsSpan(0, count);
        var reach = float.PositiveInfinity;
        // The nearest obstacle is sought first, since the hits need not come in order. With
        // obstacles at 8 and 5 and a unit at 6, reach becomes 5 and this ray misses the unit.
        foreach (ref readonly var hit in hits)
        {
            if (CheckGimmickTrigger(hit.Collider) || !IsStoppedBy(hit.Collider.Object.Layer) || hit.Distance >= reach)
                continue;
            reach = hit.Distance;
            if (landing == null || reach < landing.Value.Distance)
                landing = hit;
        }
        foreach (ref readonly var hit in hits)
        {
            var layer = hit.Collider.Object.Layer;
            // A hit at the very distance of the obstacle still counts, so the obstacle itself can
            // be struck.
            if (hit.Distance > reach || CheckGimmickTrigger(hit.Collider))
                continue;
            if (Strikes(layer, ownerLayer))
                units.Add(hit.Collider);
            else if (layer == (int)Layer.StageCoin && Takes(ownerLayer))
                items.Add(hit.Collider);
        }
        Array.Clear(crossed, 0, count);
    }

    /// <summary>No ray finds a unit in which it begins, so that whoever is pressed against a foe would strike past it.</summary>
    void AddThoseAround(Vector3 origin, int ownerLayer)
    {
        var count = Math.Min(PhysicsWorld.OverlapSphere(origin, Source, around), around.Length);
        foreach (var collider in around.AsSpan(0, count))
        {
            if (Strikes(collider!.Object.Layer, ownerLayer) && !CheckGimmickTrigger(collider))
                units.Add(collider);
        }
        Array.Clear(around, 0, count);
    }

    void Find(Collider collider)
    {
        var id = collider.BodyId;
        if (id != 0 && parentSkill.Alive()?.CheckHitLayer(collider.Object.Layer) == true && IsWanted(id))
            QorSkillHitElement2.HitFind(id, collider, collider.Object.Layer, Transform.Position, hitSkillPosition, id2hit, id2weak);
    }

    void SetLength(float length)
    {
        if (bone.Alive()?.Transform is not { } node)
            return;
        // The beam of a grown unit is drawn larger, but reaches no farther than it strikes.
        var scale = node.Parent.Alive()?.WorldScale.X ?? 1;
        // The beam runs towards negative x. A length of 10 under a parent scale of 2.5 gives
        // -10.01 / 2.5 = -4.004; a scale of 0 or less counts as 1.
        node.LocalPosition = node.LocalPosition with { X = -(length + 0.01f) / (scale > 0 ? scale : 1) };
    }

    void ShowLanding(Vector3 place)
    {
        if (landingEffectName != "" && parentSkill.Alive() is { } skill
            && QorPatchManager.Instance.Alive()?.GetAssetBundleObject(skill.Object, landingEffectName) is SceneObject template)
        {
            QorObjectPoolManager.Instance.Alive()?.CreatePooled(skill.Object, template, place + new Vector3(offsetX, 0, 0), Quaternion.Identity);
        }
    }

    void FadeOutLaser()
    {
        // SetEndFlag and EndElement may both come here, and a second fade would start from full
        // alpha again.
        if (isOver)
            return;
        isOver = true;
        if (quiteType == QuiteType.ActiveOFF || laserRenderer == null)
            dynamicEffect.Alive()?.SetActive(false);
        else
            fading = StartRoutine(ExecFadeOutLaser());
    }

    IEnumerator ExecFadeOutLaser()
    {
        for (var alpha = 1f; alpha > 0;)
        {
            // With a fadeTime of 1 each step takes away 1/40 = 0.025, so the fade lasts about 40
            // steps; 0.5 takes 0.05 and lasts about 20. A fadeTime of 0 divides to infinity, and
            // Math.Max ends the fade in the first step.
            alpha = Math.Max(alpha - 1 / (fadeTime * FadeSteps), 0);
            SetAlpha(alpha);
            if (quiteType == QuiteType.SlideFadeOut && bone.Alive()?.Transform.Parent.Alive() is { } parent)
                parent.LocalPosition -= new Vector3(slideLengthByFrame, 0, 0);
            yield return Wait.FrameEnd;
        }
        dynamicEffect.Alive()?.SetActive(false);
    }

    void SetAlpha(float alpha)
    {
        if (laserRenderer.Alive()?.Material.Alive() is { } material)
            material.SetColor(ColorName, material.GetColor(ColorName) with { A = alpha });
    }
}
