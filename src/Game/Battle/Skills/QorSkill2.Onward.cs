using Flight = Vantoria.Game.Battle.Units.Projectiles.QorExBulletBattleController.MoveType;

namespace Vantoria.Game.Battle.Skills;

// What is left of the skill when the foe for whom it is meant has fallen.
public partial class QorSkill2
{
    /// <summary>A foe who stands farther from there does not get it.</summary>
    internal const float FarthestNext = 8;

    /// <summary>Whoever stands nearer than that is struck where the skill begins; and how far from its owner that has to be.</summary>
    const float Beside = 1.5f, Apart = .5f;

    /// <summary>Share of the time until its blow in which something hangs above a foe.</summary>
    const float Hanging = .4f;

    Vector3 wayOn;

    /// <summary>The part of its owner's chase that it has followed.</summary>
    Vector3 chased;

    /// <summary>The foe at whom it began, away from its owner and without a word for whom it is meant.</summary>
    int foeBeside;

    /// <summary>Seconds until the next blow that it has not begun; null without any.</summary>
    internal float? TimeToNextBlow()
    {
        float? time = null;
        foreach (var element in skillElements)
        {
            if (element is StrikingElement { endFlag: false, runCount: not 0 } blow && (blow.keepTime <= 0 || nowTime < blow.runTime))
                time = Math.Min(time ?? float.MaxValue, Math.Max(blow.runTime - nowTime, 0));
        }
        return time;
    }

    /// <summary>A blow is still to come, or one goes on that has struck nobody.</summary>
    internal bool HasBlowLeft
    {
        get
        {
            foreach (var element in skillElements)
            {
                if (element is StrikingElement { endFlag: false, runCount: not 0 } blow
                    && (blow.keepTime <= 0 || nowTime < blow.runTime || blow.id2end.Count == 0))
                    return true;
            }
            return false;
        }
    }

    /// <summary>Its owner goes on to another foe. A skill that is linked to him follows by itself.</summary>
    internal void GoWith(Transform owner, Vector3 way)
    {
        if (!GoesWithOwner)
            return;
        Transform.Position += way;
        Transform.Rotation = owner.Rotation;
    }

    bool GoesWithOwner => foeBeside == 0 && !QorObjectTracer2.IsLinkMode(linkMode);

    /// <summary>How much farther than its owner it is from a place: whoever charges leaves his blow where he began.</summary>
    internal float WayBehind(Transform owner, Vector3 place) =>
        GoesWithOwner ? MathF.Abs(place.Z - Transform.Position.Z) - MathF.Abs(place.Z - owner.Position.Z) : 0;

    /// <summary>Doubles stand where they strike. Companions may strike where their hook or their thing is.</summary>
    bool BeginsApart => GetBattleController() switch
    {
        QorCopyAvatarBattleController2 => true,
        QorPlayerBattleController2 owner => Vector3.Distance(owner.Transform.Position, Transform.Position) > Apart,
        _ => false,
    };

    int FindFoeBeside()
    {
        if (hitTargetID != 0 || skillTargetId != 0 || (hitLayerMask & EnemyUnits) == 0 || QorObjectTracer2.IsLinkMode(linkMode)
            || TimeToNextBlow() == null || !BeginsApart || QorBattleManager.Instance.Alive() is not { } battle)
            return 0;
        var (foe, nearest) = (0, Beside);
        foreach (var unit in battle.enemyUnits)
        {
            // Also one who has fallen in this moment.
            if (unit == null)
                continue;
            unit.GetTargetPointAndRadius(out var point, out var radius);
            if (Vector3.Distance(point, Transform.Position) - radius is var gap && gap < nearest)
                (foe, nearest) = (unit.GetID(), gap);
        }
        return foe;
    }

    /// <summary>What falls on a foe, or stands beside him and strikes, goes over to the next one, and is there for its next blow.</summary>
    void GoOnward()
    {
        var isLinked = QorObjectTracer2.IsLinkMode(linkMode);
        var unit = GetBattleController();
        var isDouble = unit is QorCopyAvatarBattleController2;
        var hangs = isLinked && unit is QorExBulletBattleController { moveType: Flight.CommanderWeapon };
        var thing = isDouble || hangs || isLinked && unit is QorExBulletBattleController { moveType: Flight.None } ? unit : null;
        var foe = hitTargetID != 0 ? hitTargetID : skillTargetId != 0 ? skillTargetId : foeBeside != 0 ? foeBeside
            : thing.Alive()?.GetEnemyTargetID() ?? 0;
        var node = thing.Alive()?.Transform ?? Transform;
        if (foe != 0 && (hitLayerMask & EnemyUnits) != 0 && TimeToNextBlow() != null
            && QorSkillPoolManager.Instance.Alive()?.GetBattleController(topOwnerID)?.NextAfter(foe) is { } next
            && next.GetTargetPoint() - node.Position is var way && way.Length() <= FarthestNext)
        {
            hitTargetID = hitTargetID != 0 ? next.GetID() : 0;
            (skillTargetId, skillTargetNode) = (next.GetID(), next.GetTargetTransform());
            // What hangs above a foe stays as high.
            wayOn = way with { X = 0, Y = hangs ? next.GetTargetPoint().Y - thing!.GetEnemyTargetPoint().Y : way.Y };
            // It may have stayed with the fallen one.
            if (!isLinked)
                Object.Get<QorObjectTracer2>().Alive()?.ResetTrace();
        }
        else if (thing != null || foeBeside != 0)
        {
            wayOn += QorSkillPoolManager.Instance.Alive()?.GetBattleController(topOwnerID)?.ChaseSince(ref chased) ?? default;
        }
        if (wayOn == Vector3.Zero)
            return;
        // It comes down before the blow, and has to be above the foe by then.
        var time = (TimeToNextBlow() ?? 0) * (hangs ? Hanging : 1);
        var step = wayOn * Math.Min(Time.Frame / Math.Max(time, Time.Frame), 1);
        node.Position += step;
        if (isDouble && !isLinked)
            Transform.Position += step;
        wayOn -= step;
    }
}
