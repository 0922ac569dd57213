namespace Vantoria.Game.Battle.Skills;

// What is left of the skill when the foe for whom it is meant has fallen.
public partial class QorSkill2
{
    /// <summary>A foe who stands farther from there does not get it.</summary>
    internal const float FarthestNext = 8;

    Vector3 wayOn;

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

    /// <summary>Its owner goes on to another foe. A skill that is linked to him follows by itself.</summary>
    internal void GoWith(Transform owner, Vector3 way)
    {
        if (QorObjectTracer2.IsLinkMode(linkMode))
            return;
        Transform.Position += way;
        Transform.Rotation = owner.Rotation;
    }

    /// <summary>What falls on a foe, or stands beside him and strikes, goes over to the next one, and is there for its next blow.</summary>
    void GoOnward()
    {
        var thing = GetBattleController() is QorExBulletBattleController { moveType: QorExBulletBattleController.MoveType.None } standing
            && QorObjectTracer2.IsLinkMode(linkMode) ? standing : null;
        var foe = hitTargetID != 0 ? hitTargetID : skillTargetId != 0 ? skillTargetId : thing.Alive()?.GetEnemyTargetID() ?? 0;
        var node = thing.Alive()?.Transform ?? Transform;
        if (foe != 0 && (hitLayerMask & EnemyUnits) != 0 && TimeToNextBlow() != null
            && QorSkillPoolManager.Instance.Alive()?.GetBattleController(topOwnerID)?.NextAfter(foe) is { } next
            && next.GetTargetPoint() - node.Position is var way && way.Length() <= FarthestNext)
        {
            hitTargetID = hitTargetID != 0 ? next.GetID() : 0;
            (skillTargetId, skillTargetNode) = (next.GetID(), next.GetTargetTransform());
            wayOn = way with { X = 0 };
            // It may have stayed with the fallen one.
            if (!QorObjectTracer2.IsLinkMode(linkMode))
                Object.Get<QorObjectTracer2>().Alive()?.ResetTrace();
        }
        if (wayOn == Vector3.Zero)
            return;
        var step = wayOn * Math.Min(Time.Frame / Math.Max(TimeToNextBlow() ?? 0, Time.Frame), 1);
        node.Position += step;
        wayOn -= step;
    }
}
