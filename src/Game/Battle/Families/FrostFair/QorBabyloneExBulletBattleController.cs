using System.Collections;
using Vantoria.Engine.Tweens;

namespace Vantoria.Game.Battle.Families.FrostFair;

/// <summary>A fan of projectiles beside its owner. Each is aimed once, the first at the owner's target and the next at whoever stands behind that.</summary>
public class QorBabyloneExBulletBattleController : QorExBulletBattleController
{
    /// <summary>Distance of the point that the fan looks at, and of the one that its objects look at.</summary>
    const float Sight = 200, SightOfThings = 300;

    /// <summary>Whoever stands farther along the stage is left out.</summary>
    const float Farthest = 12;

    /// <summary>Half as high as the band straight ahead in which it need not aim; 0 for none.</summary>
    public float idolSize;

    /// <summary>The middle of the fan, and its things. Only some of them may take part; all are switched off until it is their turn.</summary>
    public Transform? nodeRoot;
    public QorAvatarNodeDirection[] weaponDirections = [];
    public bool[] weaponUse = [];

    public float weaponDirectionMaxAngle = 80;

    /// <summary>Degrees by which a thing looks higher for each unit above the middle.</summary>
    public float weaponHoseiAngle;

    /// <summary>Seconds until the first one opens, from one to the next, and until each slides into its place.</summary>
    public float weaponAnimationStartTime, weaponAnimationDelay, weaponMoveAnimationDelay = .5f;

    /// <summary>Offset from which a weapon slides in, and the move itself.</summary>
    public Vector3 weaponMoveStartOffset;
    public float weaponMoveAnimationTime;
    public EaseType weaponMoveEaseType = EaseType.linear;

    /// <summary>Skills at each object: when it appears, and when it goes.</summary>
    public string weaponSpawnSkillName = "", weaponRemoveSkillName = "";

    /// <summary>Seconds until the first one goes, until the first skill of the opening ends, and from one to the next.</summary>
    public float weaponRemoveStartTime, weaponEffectRemoveStartTime, weaponRemoveDelayTime;

    Vector3[] weaponLocalEndPositions = [], weaponWorldEndPositions = [];
    SceneObject?[] weponSpawnSkillObjects = [];

    public override void setStatus(Status newStatus)
    {
        var steps = newStatus switch
        {
            Status.Spawn => startWeaponSpawnStatus(),
            Status.Move => startWeaponRemoveEffect(),
            Status.Dead => startWeaponRemoveStatus(),
            _ => null,
        };
        if (steps != null)
            StartRoutine(steps);
        base.setStatus(newStatus);
    }

    protected override void StartStep()
    {
        if (GetParentBattleController() is { } owner)
            SetEnemyTargetData(owner.GetEnemyTargetID());
        LookAt();
        base.StartStep();
    }

    void LookAt()
    {
        var count = weaponDirections.Length;
        (weaponLocalEndPositions, weaponWorldEndPositions, weponSpawnSkillObjects) =
            (new Vector3[count], new Vector3[count], new SceneObject?[count]);
        if (nodeRoot.Alive() is not { } root)
            return;
        var aims = FindAims();
        for (var i = 0; i < count; i++)
        {
            var goal = root.Position + Maths.Normal((aims[i % aims.Count] - root.Position) with { X = 0 }) * SightOfThings;
            var (aim, node) = (weaponDirections[i], weaponDirections[i].Transform);
            (aim.limitAngle, aim.manualUpdate) = (weaponDirectionMaxAngle, true);
            aim.SetTarget(goal);
            aim.UpdateDirection();
            node.Rotation = Maths.AngleAxis(-weaponHoseiAngle * Vector3.Dot(node.Position - root.Position, root.Up), root.Right) * node.Rotation;
            (weaponWorldEndPositions[i], weaponLocalEndPositions[i]) = (node.Position, node.LocalPosition);
            node.LocalPosition += Vector3.Transform(weaponMoveStartOffset, node.LocalRotation);
        }
    }

    /// <summary>From the nearest on: the lower ones of the fan fly flatter, and go through whoever stands before their foe.</summary>
    List<Vector3> FindAims()
    {
        var place = Transform.Position;
        if (!isTargetPos)
            return [Aim(place + Transform.Forward * Sight)];
        var way = targetPos.Z - place.Z;
        List<Vector3> others = [];
        if (GetTopBattleController().myUnitType == UnitType.Player && QorBattleManager.Instance.Alive() is { } battle)
        {
            foreach (var foe in battle.enemyUnits)
            {
                if (foe.Alive()?.IsRunning() == true && foe.GetID() != targetId && foe.GetTargetPoint() is var point
                    && (point.Z - place.Z) * way > 0 && MathF.Abs(point.Z - place.Z) <= Farthest)
                    others.Add(point);
            }
        }
        return [Aim(targetPos), .. others.OrderBy(point => Vector3.DistanceSquared(point, place)).Select(Aim)];
    }

    Vector3 Aim(Vector3 aim)
    {
        var (place, ahead) = (Transform.Position, Transform.Forward);
        aim.X = 0;
        if (idolSize <= 0)
            return aim;
        var (high, far) = (Vector3.Dot(aim - place, Transform.Up), Vector3.Dot(aim - place, ahead));
        // Beyond the band it looks past its edge, so that it does not jump there.
        return place
            + Sight * (MathF.Abs(high) <= idolSize && far >= 0 ? ahead : Maths.Normal(aim - place - Transform.Up * (idolSize * MathF.Sign(high))));
    }

    IEnumerator startWeaponSpawnStatus()
    {
        yield return waitTime(weaponAnimationStartTime);
        for (var i = 0; i < weaponDirections.Length; i++)
        {
            if (!weaponUse[i])
                continue;
            StartRoutine(startWeaponSpawn1(i));
            yield return waitTime(weaponAnimationDelay);
        }
    }

    IEnumerator startWeaponSpawn1(int index)
    {
        var thing = weaponDirections[index].Object;
        thing.SetActive(true);
        weponSpawnSkillObjects[index] = StartAt(index, weaponSpawnSkillName);
        yield return waitTime(weaponMoveAnimationDelay);
        Tween.Move(thing, new() { To = weaponLocalEndPositions[index], Time = weaponMoveAnimationTime, Ease = weaponMoveEaseType, Local = true });
    }

    IEnumerator startWeaponRemoveEffect()
    {
        yield return waitTime(weaponEffectRemoveStartTime);
        for (var i = 0; i < weponSpawnSkillObjects.Length; i++)
        {
            if (!weaponUse[i])
                continue;
            Destroy(weponSpawnSkillObjects[i]);
            weponSpawnSkillObjects[i] = null;
            yield return waitTime(weaponRemoveDelayTime);
        }
    }

    IEnumerator startWeaponRemoveStatus()
    {
        yield return waitTime(weaponRemoveStartTime);
        for (var i = 0; i < weaponDirections.Length; i++)
        {
            if (!weaponUse[i])
                continue;
            weaponDirections[i].Object.SetActive(false);
            StartAt(i, weaponRemoveSkillName);
            yield return waitTime(weaponRemoveDelayTime);
        }
    }

    SceneObject? StartAt(int index, string skill) =>
        GoDirectSkill(skill, false, weaponWorldEndPositions[index], weaponDirections[index].Transform.Rotation, 1);
}
