namespace Vantoria.Game.Battle.Skills.Hits;

/// <summary>
/// Decides which units a skill strikes. It does no damage itself: on each struck unit it starts a small hit skill, with the strength of its own
/// skill. Units are known by the id of the object that carries their body.
/// </summary>
public abstract class StrikingElement : QorSkillBaseElement2
{
    /// <summary>Largest random offset of hit skills, so that those of several hits don't cover each other.</summary>
    protected const float YZ_RANDOM_LENGTH = 0.5f;

    // Elements ask one after another, so one buffer serves all and a question makes no garbage.
    static readonly RayHit[] touched = new RayHit[128];

    public LinkMode linkMode;
    public string linkNodeName = "";

    /// <summary>Share of the skill's attack power.</summary>
    public float atkPowerRate = 1;

    public string normalHitSkillAssetName = "";
    public string weakHitSkillAssetName = "";

    public HitSkillPos hitSkillPosition;

    /// <summary>
    /// Whoever is struck is struck at the nearest weak point, wherever the blow has touched it. Touching such a point is enough: on large units it is
    /// far from the body.
    /// </summary>
    public bool findsWeakPoints;

    /// <summary>Prepared.</summary>
    public QorObjectTracer2? myTracerScr;

    /// <summary>Found and not yet struck: where they were touched, as least and greatest Z, least and greatest Y.</summary>
    internal readonly Dictionary<int, Vector4> id2hit = [];

    /// <summary>The touched weak point of a unit.</summary>
    internal readonly Dictionary<int, Collider> id2weak = [];

    /// <summary>Struck or spared since the element began or repeated: each unit has its turn once.</summary>
    internal readonly HashSet<int> id2end = [];

    /// <summary>Units without a mode are on the stage, but not in the battle yet.</summary>
    protected virtual bool SparesUnitsWithoutMode => true;

    protected virtual float ScatterLength => YZ_RANDOM_LENGTH;

    protected override void editorSetup()
    {
        base.editorSetup();
        myTracerScr = Object.Get<QorObjectTracer2>();
        Object.Layer = (int)Layer.SkillHit;
    }

    public override void GetAssetBundles(List<string> list)
    {
        list.Add(normalHitSkillAssetName);
        list.Add(weakHitSkillAssetName);
    }

    public override void SetupElement()
    {
        ResetHitList();
        if (parentSkillManagerScr.Alive() is { } manager && myTracerScr.Alive() is { } tracer)
            FollowOwner(tracer, manager);
    }

    public override void RepeatElement() => ResetHitList();

    /// <summary>Forgets the units hit so far, so that they can be hit again.</summary>
    public void ResetHitList()
    {
        ForgetFound();
        id2end.Clear();
    }

    protected virtual void FollowOwner(QorObjectTracer2 tracer, QorSkillManager2 owner) =>
        tracer.SetTraceTarget(owner.GetAvatar(), Transform, linkMode, linkNodeName, false, 0, false);

    protected void ForgetFound()
    {
        id2hit.Clear();
        id2weak.Clear();
    }

    /// <summary>
    /// Finds the units that a ball touches on its way. Areas (triggers) count only where it starts: on the way are bodies.
    /// </summary>
    protected void FindAlong(Vector3 start, Vector3 way, float radius, int mask) =>
        AddFound(PhysicsWorld.SphereCastAll(start, radius, way, touched, way.Length(), QorBattleManager.WithCoins(mask)), mask);

    /// <summary>The same with an upright capsule.</summary>
    protected void FindAlong(Vector3 start, float halfHeight, Vector3 way, float radius, int mask)
    {
        var half = new Vector3(0, halfHeight, 0);
        AddFound(PhysicsWorld.CapsuleCastAll(start - half, start + half, radius, way, touched, way.Length(), QorBattleManager.WithCoins(mask)), mask);
    }

    /// <summary>Finds all in a ball around it, and goes on to its foe.</summary>
    protected void FindAround(float radius, int mask)
    {
        FindAlong(Transform.Position, Vector3.Zero, radius, mask);
        FindUpToAim(Transform.Position, radius, mask);
    }

    /// <summary>If the foe for whom it is meant is high above or below, and was not touched, it goes on up to there.</summary>
    protected void FindUpToAim(Vector3 place, float radius, int mask)
    {
        if (parentBattleController.Alive() is QorPlayerBattleController2 owner && !id2hit.ContainsKey(owner.targetId)
            && owner.HeightOfAim(place, radius) is not 0 and var height)
            FindAlong(place + new Vector3(0, height, 0), new(0, -height, 0), radius, mask);
    }

    void AddFound(int count, int mask)
    {
        foreach (ref readonly var hit in touched.AsSpan(0, count))
        {
            var (collider, id) = (hit.Collider, hit.Collider.BodyId);
            if (id == 0 || (collider.IsTrigger && hit.Distance > 0 && !IsLoose(collider)) || CheckGimmickTrigger(collider) || !IsWanted(id))
                continue;
            AddHitDict(id, collider, collider.Object.Layer, mask);
        }
        Array.Clear(touched, 0, count);
    }

    static bool IsLoose(Collider collider) => collider.Object.Layer == (int)Layer.StageCoin;

    /// <summary>The skill may be meant for one unit only.</summary>
    protected bool IsWanted(int id) => (parentSkill!.hitTargetID == 0 || parentSkill.hitTargetID == id) && !id2end.Contains(id);

    protected virtual void AddHitDict(int id, Collider col, int collayer, int mask)
    {
        QorSkillHitElement2.HitFind(id, col, collayer, Transform.Position, hitSkillPosition, id2hit, id2weak);
        if (findsWeakPoints && collayer == (int)Layer.WeakPoint)
            id2hit.TryAdd(id, new(col.Transform.Position.Z, col.Transform.Position.Z, col.Transform.Position.Y, col.Transform.Position.Y));
    }

    /// <summary>Hidden and dead colliders lie on layers without a side; the unit's object tells it.</summary>
    protected static bool IsOnStruckSide(int id, int mask)
    {
        if (QorSkillPoolManager.Instance.GetSkillManager(id).Alive() is not { } manager)
            return false;
        var sides = mask & Layers.Mask((int)Layer.Enemy, (int)Layer.Player);
        return sides == 0 || Layers.Has(sides, manager.Object.Layer);
    }

    /// <summary>Strikes all that were found, units that draw blows first.</summary>
    protected void StrikeFound()
    {
        // Units that had their turn are never found again: a lasting touch costs nothing here.
        foreach (var id in SortDidazi(id2hit) ?? [])
        {
            if (id2end.Contains(id) || !id2hit.TryGetValue(id, out var area))
                continue;
            StrikeOne(id, WeakPointOf(id), area);
            id2end.Add(id);
        }
        ForgetFound();
    }

    protected virtual void StrikeOne(int id, Collider? weakcol, Vector4 hitarea) => hit(id, weakcol, hitarea);

    protected virtual Collider? WeakPointOf(int id) => id2weak.GetValueOrDefault(id);

    /// <summary>Strikes the unit unless it is spared. A part passes the blow on to the whole.</summary>
    public virtual void hit(int id, Collider? weakcol, Vector4 hitarea)
    {
        if (QorSkillPoolManager.Instance.GetBattleController(id) is { myUnitType: UnitType.Coin or UnitType.Item } thing)
        {
            Pickups.Take(thing, parentBattleController.Alive());
            return;
        }
        if (parentSkill.Alive() is not { } skill || QorSkillPoolManager.Instance.GetSkillManager(id).Alive() is not { } manager
            || manager.myBattleController.Alive() is not { } unit || !unit.IsSkillHit() || !MayStrike(unit) || IsBehindDoor(unit)
            // What the last foe has thrown flies on while the party rejoices.
            || unit.nowMode == CharaMode.Win && !IsFriend(manager))
        {
            return;
        }

        if (unit.parentBattleController.Alive() is { } whole)
        {
            if (whole.mySkillManager.Alive() is not { } wholeManager)
                return;
            (manager, id) = (wholeManager, wholeManager.uniqueID);
            // Touched itself, it takes the blow under its own id.
            if (id2hit.ContainsKey(id) || id2end.Contains(id))
                return;
            weakcol = WeakPointOf(id);
        }
        id2end.Add(id);
        if (findsWeakPoints && weakcol == null)
            weakcol = manager.GetAvatar().Alive()?.GetNearWeakPoint(Transform.Position)?.GetCollider();

        var (part, isWeak, weakRate) = weakcol != null && manager.GetWeakPoint(weakcol) is { } point
            ? (point.damagePartsTarget, point.pointType == PointType.WeakDamagePoint, point.atkPowerRate)
            : (PartsType.Body, false, 1);
        ExecHitSkill(new(id, manager, StartPosition(manager, weakcol, hitarea), Transform.Rotation, skill.topOwnerID,
            parentSkillManagerScr.Alive()?.uniqueID ?? 0, GetRunSkillName(isWeak), skill.atkPower * GetAtkPowerRate(unit), skill.atkAttributeType,
            part, isWeak, weakRate, GetCriticalPower(), GetHitRate(), recoveryFlag) { Moment = skill.moment });
    }

    protected virtual bool MayStrike(QorBattleController2 unit) =>
        !unit.nowMode.IsBeforeShot() && !(SparesUnitsWithoutMode && unit.nowMode == CharaMode.None);

    /// <summary>
    /// Most of what companions throw is only seen to fly, and would strike through a shut door whenever it is their turn. A throw that somebody has
    /// aimed and tapped just before the door may reach a little farther than the companion.
    /// </summary>
    bool IsBehindDoor(QorBattleController2 unit) =>
        parentBattleController.Alive()?.GetTopBattleController() is QorPlayerBattleController2 { nowMode: CharaMode.SecondSkill or CharaMode.Standby } owner
            && owner.IsShutOff(unit);

    protected virtual string GetRunSkillName(bool weakpoint) => weakpoint ? weakHitSkillAssetName : normalHitSkillAssetName;

    protected virtual float GetAtkPowerRate(QorBattleController2 bc) => atkPowerRate;

    protected virtual int GetCriticalPower() => parentSkill!.atkCriticalPower;

    protected virtual int GetHitRate() => parentSkill!.atkHitRitu;

    protected virtual void ExecHitSkill(HitSkillCall call)
    {
        call.Start();
        // Also when no hit skill could be started: the unit was struck.
        parentSkill.Alive()?.NotifyHit(call.Id);
    }

    Vector3 StartPosition(QorSkillManager2 manager, Collider? weakcol, Vector4 hitarea)
    {
        var own = Transform.Position;
        var place = hitSkillPosition switch
        {
            HitSkillPos.HitCharacterCenter => manager.GetAvatar().Alive()?.GetTargetPoint() ?? own,
            HitSkillPos.HitPoint when weakcol != null => weakcol.ClosestOnBounds(own),
            HitSkillPos.HitPoint => new Vector3(0, (hitarea.Z + hitarea.W) / 2, (hitarea.X + hitarea.Y) / 2),
            _ => own,
        };
        if (ScatterLength == 0)
            return place;
        var y = Rand.Range(-ScatterLength, ScatterLength);
        var z = Rand.Range(-ScatterLength, ScatterLength);
        // What does somebody good is seen on him, not beside him.
        return hitSkillPosition == HitSkillPos.HitCharacterCenter && IsFriend(manager) ? place : place + new Vector3(0, y, z);
    }

    bool IsFriend(QorSkillManager2 struck) =>
        struck.Object.Layer == (int)Layer.Enemy == (parentSkillManagerScr.Alive()?.Object.Layer == (int)Layer.Enemy);
}
