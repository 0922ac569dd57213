/*
 * Draws one line bullet from the attacker to each other fighting unit of its side and strikes what
 * the lines cross. RunElement finds the partners, spawns the lines and starts two routines side by
 * side: WaitAndStartHit sweeps the lines at intervals, WaitAndFinale strikes once around the
 * attacker and the bullets. Both collect units through Note into id2HitPos and start skills on
 * them through DoSkillToTarget. A sweep empties that dictionary first, while the finale adds to
 * what the last sweep left in it. EndElement stops both routines and destroys the lines.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Skills.Damage;

/// <summary>
/// Connects the attacker with all units of its side by lines. The lines hit units between them several times, and at the end also those near their
/// ends.
/// </summary>
public class QorSkillResonanceAttackElement : SpawningElement
{
    /// <summary>Elements that run only when the attacker has partners, and only when it has none.</summary>
    public QorSkillBaseElement2[] successOnlySkillElements = [], failureOnlySkillElements = [];

    /// <summary>A bullet that flies to the partner and draws the line.</summary>
    public string lineBulletSkillName = "";

    public float lineWidth;

    /// <summary>Distance from the attacker at which a line begins.</summary>
    public float spawnOffsetLength;

    public string damageHitSkillName = "";
    public float hitSkillRunTime;
    public int hitSkillRunCount;
    public float hitSkillRunInterval;
    public float ownerHitRadius;

    /// <summary>Offset from the attacker: up in y, ahead in z.</summary>
    public Vector3 ownerHitOffset;

    public string finaleSkillName = "";
    public float finaleSkillRunTime;

    /// <summary>Around each line's end.</summary>
    public float finaleSkillRange = 3.5f;

    readonly List<QorExBulletBattleController> lineBulletList = [];

    /// <summary>By unit: hit point of the last sweep.</summary>
    readonly Dictionary<int, Vector3> id2HitPos = [];

    Routine? sweeps, finale;

    /// <summary>
    /// Coins are added to the skill's own layers so that Note can hand them to Pickups.
    /// </summary>
    int Mask => QorBattleManager.WithCoins(parentSkill!.hitLayerMask);

    public override void GetAssetBundles(List<string> list)
    {
        base.GetAssetBundles(list);
        list.AddRange([lineBulletSkillName, damageHitSkillName, finaleSkillName]);
    }

    public override void RunElement()
    {
        if (onceFlag || recoveryFlag)
            return;

        var partners = FindPartners();
        // Takes the run away from the group that does not fit: without partners the success
        // elements get a runCount of 0, otherwise the failure elements do. It comes before the
        // exit below, so it also holds when no line is made.
        foreach (var element in partners.Count == 0 ? successOnlySkillElements : failureOnlySkillElements)
        {
            if (element != null)
                element.runCount = 0;
        }
        if (partners.Count == 0 || parentSkillManagerScr == null)
            return;

        lineBulletList.Clear();
        foreach (var partner in partners)
        {
            // A line that cannot be made is left out, and the others still go ahead.
            if (SpawnLine(partner) is { } line)
                lineBulletList.Add(line);
        }
        // Both clocks start here, so finaleSkillRunTime does not count from the last sweep. With a
        // hitSkillRunTime of 0.5, an interval of 0.2 and a count of 3, sweeps come after about
        // 0.5, 0.7 and 0.9 seconds if there is no hit stop.
        sweeps = StartRoutine(WaitAndStartHit());
        finale = StartRoutine(WaitAndFinale());
    }

    public override void EndElement()
    {
        base.EndElement();
        // A sweep or finale still waiting must not strike after the element has ended.
        StopRoutine(sweeps);
        StopRoutine(finale);
        foreach (var line in lineBulletList)
        {
            if (line != null)
                Destroy(line.Object);
        }
        lineBulletList.Clear();
    }

    /// <summary>
    /// Only player and enemy attackers have a side here. Another attacker, or no battle, gives an
    /// empty list, which RunElement treats as having no partners.
    /// </summary>
    List<QorBattleController2> FindPartners()
    {
        var attacker = GetTopOwnerBattleController();
        var side = QorBattleManager.Instance.Alive() is not { } battle ? null
            : attacker is QorPlayerBattleController2 ? battle.playerUnits
            : attacker is QorEnemyBattleController2 ? battle.enemyUnits
            : null;
        return side == null ? [] : [.. side.Where(unit => unit != null && unit != attacker && unit.IsBattle())];
    }

    QorExBulletBattleController? SpawnLine(QorBattleController2 partner)
    {
        var (from, to) = (Transform.Position, partner.GetTargetPoint());
        // Without x, the start and direction of the line stay in the attacker's y-z plane, while
        // the target position set below keeps its own x.
        var way = (to - from) with { X = 0 };
        if (FindTemplate(lineBulletSkillName) is not { } template
            || Create(template, from + Maths.Normal(way) * spawnOffsetLength, Maths.Look(way)).Alive() is not { } made
            || made.Get<QorExBulletBattleController>() is not { } line)
        {
            return null;
        }
        Join(line);
        line.SetTargetPosition(to);
        line.targetId = partner.GetID();
        return line;
    }

    IEnumerator WaitAndStartHit()
    {
        yield return StartRoutine(WaitInFight(hitSkillRunTime));
        for (var i = 0; i < hitSkillRunCount; i++)
        {
            if (i > 0)
                yield return StartRoutine(WaitInFight(hitSkillRunInterval));
            SweepLines();
            DoSkillToTarget(damageHitSkillName);
        }
    }

    IEnumerator WaitAndFinale()
    {
        yield return StartRoutine(WaitInFight(finaleSkillRunTime));
        if (parentBattleController.Alive() is not { } own)
            yield break;

        // The offset is mirrored with the facing: z 2 on an attacker at z 10 gives 12 when it
        // faces right and 8 otherwise.
        var ahead = own.CheckRightDirection() ? ownerHitOffset.Z : -ownerHitOffset.Z;
        var place = own.Transform.Position;
        FindAround(new(0, place.Y + ownerHitOffset.Y, place.Z + ahead), ownerHitRadius);
        foreach (var line in lineBulletList)
        {
            if (line != null)
                FindAround(line.Transform.Position, finaleSkillRange);
        }
        DoSkillToTarget(finaleSkillName);
    }

    /// <summary>The lines wait while the attacker stands still for the weight of a blow.</summary>
    IEnumerator WaitInFight(float seconds)
    {
        while (seconds > 0)
        {
            // A missing skill manager counts as no hit stop, so the wait still comes to an end.
            if (parentSkillManagerScr.Alive()?.IsHitStop() != true)
                seconds -= Time.Frame;
            yield return Wait.FrameEnd;
        }
    }

    void SweepLines()
    {
        // Each sweep starts afresh, so units that have left the lines are not struck again. A unit
        // crossed by two lines is still one entry and gets one skill.
        id2HitPos.Clear();
        foreach (var line in lineBulletList)
        {
            if (line == null)
                continue;
            var way = line.GetTargetPoint() - Transform.Position;
            // A hit at distance 0 already overlapped the sphere at its start and has no useful
            // contact point, so Note gets null and falls back on the unit's target point.
            foreach (var hit in PhysicsWorld.SphereCastAll(Transform.Position, lineWidth, way, way.Length(), Mask))
                Note(hit.Collider, hit.Distance > 0 ? hit.Point : null);
        }
    }

    void FindAround(Vector3 center, float radius)
    {
        foreach (var collider in PhysicsWorld.OverlapSphere(center, radius, Mask))
            Note(collider, null);
    }

    /// <summary>A weak point is preferred as the hit point, wherever the line touched the unit.</summary>
    void Note(Collider collider, Vector3? touched)
    {
        if (collider.Object.GetAbove<QorBattleController2>() is not { } unit)
            return;
        if (unit.myUnitType == UnitType.Coin)
        {
            Pickups.Take(unit, parentBattleController.Alive());
            return;
        }
        // Parts are entered under the unit they belong to, so touching several of them still gives
        // one hit.
        if (unit.myUnitType == UnitType.Parts && unit.parentBattleController.Alive() is { } whole)
            unit = whole;

        if (!id2HitPos.TryAdd(unit.GetID(), touched ?? unit.GetTargetPoint()) && collider.Object.Layer == (int)Layer.WeakPoint
            && collider.Object.Get<QorAvatarWeakPoint>() is { } weakPoint)
        {
            id2HitPos[unit.GetID()] = weakPoint.GetPosition();
        }
    }

    void DoSkillToTarget(string skillName)
    {
        if (parentSkill == null)
            return;
        foreach (var id in SortDidazi(id2HitPos) ?? [])
            StartSkill(skillName, id2HitPos[id], Quaternion.Identity, id);
    }
}
