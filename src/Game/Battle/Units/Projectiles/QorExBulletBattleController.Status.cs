/*
 * Runs the life of a shot as a chain of routines, each started by setStatus. Spawn records the
 * start, shows the shot, starts its enter skill and waits; Move picks the way of flight and starts
 * the flight skill; Dead clears those skills, fades the shot, runs the last skill and destroys the
 * object. updateMove works beside them and shares nowStatus, nowMoveMode and fixMoveEnd: the first
 * two can keep it still, and the last tells the routines that the flight is over.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Units.Projectiles;

// How the shot appears, sets off and goes. While its owner is held in a hit stop, none of its times runs.
public partial class QorExBulletBattleController
{
    /// <summary>
    /// Exit waits below ShortestTime are skipped without losing a frame, and fades no longer than
    /// ShortestFade don't take place.
    /// </summary>
    const float ShortestTime = 0.001f, ShortestFade = 0.01f;

    /// <summary>Enter skills by the owner's skill level; an empty one keeps the ordinary enter skill.</summary>
    public string[] extraEnterSkillName = [];

    public Vector3 launchPositionOffset;
    public float enterFadeInTime, enterWaitTime = 0.5f;

    /// <summary>Skill at the target, when the bullet appears.</summary>
    public string targetLockOnSkillName = "";

    /// <summary>Seconds before it goes, after its skills have ended, and after its last skill has begun.</summary>
    public float exitStartTime, exitDelayTime, exitWaitTime = 0.5f;

    /// <summary>Below 0 it vanishes at once.</summary>
    public float exitFadeOutTime;

    public bool exitDestroyEnterSkill, exitDestroyNormalSkill;

    /// <summary>An arch above its way to a place, so high for each 100 units.</summary>
    public bool enableAparabola;
    public float aparabolaHeightBy100mMin, aparabolaHeightBy100mMax;

    /// <summary>
    /// Set only when the matching exitDestroy flag is on; otherwise null, and the skill outlives
    /// the shot's end.
    /// </summary>
    SceneObject? enterSkillObject, normalSkillObject;

    /// <summary>Places in the arch: before and now.</summary>
    readonly Vector3[] aparabolaPositions = new Vector3[2];

    /// <summary>
    /// Half the way to the target, and the height at its middle. updateMove draws no arch while the
    /// first is below 1, so ways under 2 units stay flat.
    /// </summary>
    float aparabolaMaxLength, aparabolaMaxHeight;

    public virtual void setStatus(Status newStatus)
    {
        // Stored before the routine starts, so that it sees the new status. None starts nothing
        // and keeps updateMove still.
        nowStatus = newStatus;
        var next = newStatus switch
        {
            Status.Spawn => startSpawnStatus(),
            Status.Move => startMoveStatus(),
            Status.Dead => startDeadStatus(),
            _ => null,
        };
        if (next != null)
            StartRoutine(next);
    }

    public virtual string GetEnterSkillName()
    {
        // Levels 1 to 5 give entries 0 to 4; lower and higher ones use the nearest end. A short
        // list or an empty entry falls back to enterSkillName.
        var index = Math.Clamp(GetOwnerSkillLevel() - 1, 0, 4);
        return index < extraEnterSkillName.Length && extraEnterSkillName[index] is { Length: > 0 } name ? name : enterSkillName ?? "";
    }

    public virtual int GetOwnerSkillLevel() => GetTopBattleController() switch
    {
        QorPlayerBattleController2 player => player.skillLevel,
        QorRankUpEnemyBattleController enemy => enemy.skillLevel,
        _ => 1,
    };

    internal virtual IEnumerator startSpawnStatus()
    {
        if (moveType == MoveType.VictoryGuest)
            QorBattleManager.Instance.Alive()?.victoryGuestUnits.Add(this);
        GetTopBattleController().NotifySpawnedBullet(GetID());

        // Taken before the wait and before a TargetLock shot is moved: spirals turn around this
        // point, and homing measures the whole way from it.
        spawnPosition = nowMovePosition = Transform.Position;
        if (enableAparabola && isTargetLockPosition)
        {
            var distance = Vector3.Distance(spawnPosition, targetLockPosition);
            // For 50 units and a drawn height of 10 the half way is 25 and the top is 5.
            if (distance > 0.1f)
            {
                (aparabolaMaxLength, aparabolaMaxHeight) =
                    (distance / 2, distance / 100 * Rand.Range(aparabolaHeightBy100mMin, aparabolaHeightBy100mMax));
            }
            aparabolaPositions[1] = spawnPosition;
        }
        while (IsOwnerHeld)
            yield return null;

        if (enterFadeInTime > ShortestFade)
        {
            // Invisible at once, so that the fade has something to start from.
            GetAvatar()?.SetAlphaAnimation(0, 0, false);
            GetAvatar()?.SetAlphaAnimation(1, enterFadeInTime, false);
        }
        SetDirMode(DirMode.Free, true);
        if (collisionMoveStop)
        {
            collisionTarget.Init(Object);
            collisionTarget.RemoveHitLayer((int)Layer.WeakPoint);
        }
        // Placed before the enter skill starts. updateMove doesn't move the shot during
        // enterWaitTime, as the mode is Stop until then.
        if (moveType == MoveType.TargetLock)
            Transform.Position = nowMovePosition = targetLockPosition + targetLockOffset;

        var enterSkill = StartMainSkill(GetEnterSkillName(), 0);
        if (exitDestroyEnterSkill)
            enterSkillObject = enterSkill;
        (nowHomingPower, fixMoveEnd, nowMoveSpeed, nowMoveTime, nowMoveLength, nowMoveMode) = (0, false, moveSpeed, 0, 0, MoveMode.Stop);
        (fixedMaxMoveTime, fixedMaxMoveLength) = (GetMaxMoveTime(), GetMaxMoveLength());
        goTargetSkill(targetLockOnSkillName);
        if (enterWaitTime > 0)
            yield return StartRoutine(waitTime(enterWaitTime));
        setStatus(Status.Move);
    }

    internal virtual IEnumerator startMoveStatus()
    {
        if (moveType == MoveType.Missile && homingStartTime > 0)
            yield return StartRoutine(FlyBeforeHoming());
        // The bullet hit something, or no target appeared in time.
        if (fixMoveEnd)
            yield break;
        // After FlyBeforeHoming, since it replaces the vector and mode used there.
        setMoveMode(moveType);
        // Target 0 ties the skill to no single unit.
        var flightSkill = StartMainSkill(GetNormalSkillName(0), targetOnlySkillHit ? targetId : 0);
        if (exitDestroyNormalSkill)
            normalSkillObject = flightSkill;
    }

    internal virtual IEnumerator startDeadStatus()
    {
        if (exitStartTime >= ShortestTime)
            yield return StartRoutine(waitTime(exitStartTime));
        // Between the two waits, so exitDelayTime passes with these skills already gone.
        destroySpawnSkill();
        if (exitDelayTime >= ShortestTime)
            yield return StartRoutine(waitTime(exitDelayTime));
        // Between -0.01 and 0.01 the shot neither fades nor hides, and stays visible until it is
        // destroyed.
        if (exitFadeOutTime >= ShortestFade)
            GetAvatar()?.SetAlphaAnimation(0, exitFadeOutTime, false);
        else if (exitFadeOutTime < -ShortestFade)
            SetDisplay(false, true);
        GoDeadSkill();
        // Nothing waits for the fade itself, so this time has to cover it: with a fade of 0.8 and
        // a wait of 0.5 the object goes halfway through.
        if (exitWaitTime > 0)
            yield return StartRoutine(waitTime(exitWaitTime));
        setStatus(Status.None);
        Destroy(Object);
    }

    /// <summary>A missile leaves its owner first, and homing doesn't begin before it has a target.</summary>
    IEnumerator FlyBeforeHoming()
    {
        var (launchTime, flightSpeed) = (Time.Now + homingStartTime, moveSpeed);
        // Lets updateMove carry the shot while this routine waits.
        nowMoveMode = MoveMode.Straight;
        // The angle counts downwards here, as in nose down.
        nowMoveVector = Maths.Normal(GetLaunchVector(-defaultAngle) with { X = 0 });
        moveSpeed = defaultSpeed;
        // With 0.5 seconds set and a target found only after 0.8, it flies on until 0.8.
        // fixMoveEnd breaks it off, and startMoveStatus then stops too.
        while (!fixMoveEnd && (Time.Now < launchTime || targetId == 0))
        {
            yield return Wait.FrameEnd;
            // Only Y is replaced, without normalising again, so a landed shot keeps just its Z
            // part and slides on more slowly.
            nowMoveVector.Y = IsLanded() ? 0 : defaultVector.Y;
        }
        // Put back before setMoveMode, so the homing flight has its own speed.
        moveSpeed = flightSpeed;
    }

    internal IEnumerator waitTime(float time)
    {
        // Ends on the first frame that uses up the time: 0.25 seconds at 0.1 a frame take three
        // frames. Frames in which the owner is held don't count, and 0 or less returns without
        // waiting.
        while (time > 0)
        {
            yield return Wait.FrameEnd;
            if (!IsOwnerHeld)
                time -= Time.Frame;
        }
    }

    protected void destroySpawnSkill()
    {
        Destroy(enterSkillObject);
        Destroy(normalSkillObject);
        // Forgotten, so that a second call can't destroy them again.
        enterSkillObject = normalSkillObject = null;
    }

    bool IsOwnerHeld => GetTopBattleController().IsInHitStop();

    SceneObject? StartMainSkill(string? name, int target)
    {
        // No name means no skill, and callers get null.
        if (string.IsNullOrEmpty(name))
            return null;
        var started = GetSkillManager()?.ExecMainAssetPoolSkill(GetTopOwnerID(), GetID(), name, GetAtkPower(),
            GetAtkAttribute(), GetAtkCriticalPower(),
            GetAtkHitRitu(), target);
        // Does nothing for null or when copyTargetInfoToSkill is off.
        CopyTargetInfo(started);
        return started;
    }
}
