using System.Collections;

namespace Vantoria.Game.Battle.Units.Princess;

// It stays behind its master's shoulder or at his heels, wherever he is thrown.
public partial class QorPetBattleController
{
    /// <summary>Share of the way to its place that it covers in each frame.</summary>
    const float WayShare = 0.05f;

    /// <summary>A master grown by sweets does not need it as high above his head.</summary>
    const float LowerAboveGrown = 1;

    /// <summary>Whoever waits for his kick has the princess at his back, who would hide it: it stands so much farther away, behind her.</summary>
    const float BehindPrincess = 0.6f;

    /// <summary>Flies or runs after its master.</summary>
    public MoveType moveType = MoveType.Flow;

    /// <summary>Offsets from the master; behind is relative to the master's direction.</summary>
    public Vector3 offsetStandPos = new(0, 1, -2), offsetWinPos = new(0, 3, 0);

    /// <summary>Distance to its place within which it rests.</summary>
    public float standDistance = 0.25f;

    /// <summary>Played while it moves.</summary>
    public string movingSkillName = "";

    bool dontFollow;

    /// <summary>Position at which it stopped following.</summary>
    Vector3 followStopPos;

    /// <summary>The running skill's object.</summary>
    [Passing]
    SceneObject? movingSkill;

    public enum MoveType
    {
        Flow = 1,
        Ground = 2,
    }

    /// <summary>The place at which the pet should be now.</summary>
    Vector3 GetStandPosition()
    {
        if (masterBattleController is not { } master)
            return Transform.Position;
        var offset = offsetStandPos;
        if (master.nowMode == CharaMode.Win)
            offset = master.powerUpSweets ? offsetWinPos - new Vector3(0, LowerAboveGrown, 0) : offsetWinPos;
        else if (master.nowMode is CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait)
            offset.Z -= BehindPrincess;
        if (!master.CheckRightDirection())
            offset.Z = -offset.Z;
        // With his back to the wall a master has no room behind him: a pet that runs would end on top of it.
        if (moveType == MoveType.Ground && IsInEndWall(master.Transform.Position + offset + Lift))
            offset.Z = -offset.Z;
        return master.Transform.Position + offset;
    }

    /// <summary>Along the stage; for one that flies also in height.</summary>
    float GetDistanceToStandPosition()
    {
        var way = (GetStandPosition() - Transform.Position) with { X = 0 };
        return moveType == MoveType.Ground ? MathF.Abs(way.Z) : way.Length();
    }

    public bool IsArrived() => !isJumping && !isHoleJumping && GetDistanceToStandPosition() <= standDistance;

    void SetDefaultPos()
    {
        if (masterBattleController is not { } master)
            return;
        if (moveType == MoveType.Ground)
            UpdatePosition(master.Transform.Position);
        UpdatePosition(GetStandPosition());
    }

    public void UpdatePosition(Vector3 newPos) => Transform.Position = newPos;

    void GoMoveSkill()
    {
        if (IsSkillInterval())
            return;
        SetDirMode(DirMode.MoveLeftRight, true);
        GoMoveSkillForSearch();
    }

    /// <summary>Stops only the moving skill, and not while its master uses the second skill or celebrates.</summary>
    void StopMoveSkill()
    {
        if (movingSkill == null || GetSkillManager()?.GetRunningSkill()?.Object != movingSkill
            || masterBattleController?.nowMode is CharaMode.SecondSkill or CharaMode.Win)
        {
            return;
        }
        StopMoveSkillForSearch();
    }

    public void GoMoveSkillForSearch()
    {
        if (movingSkill == null)
            movingSkill = goSkill(movingSkillName, true, false);
    }

    public void StopMoveSkillForSearch()
    {
        if (movingSkill == null)
            return;
        StopSkill();
        movingSkill = null;
    }

    /// <summary>Stays where it is for so many seconds.</summary>
    public void StopFollow(float time)
    {
        if (time > 0 && !dontFollow)
            StartRoutine(KeepStopFollow(time));
    }

    /// <summary>Stops following, also in the middle of a jump.</summary>
    public void ForceAllStopFollow(float time)
    {
        if (time <= 0 || dontFollow)
            return;
        EndWait();
        StopRoutine(nameof(WaitAndJumpHole));
        StartRoutine(KeepStopFollow(time));
        moveState = MoveState.Stop;
    }

    /// <summary>Follows again; a pet at a hole returns to safe ground first.</summary>
    public void RestartFollow()
    {
        if (moveType == MoveType.Ground && IsFrontOfHole(0))
            StartRoutine(ReturnFollowStopPosition());
        else
            dontFollow = false;
    }

    /// <summary>The winners run to the princess; it waits above her.</summary>
    public virtual void RedyForWinningRun()
    {
        const float aboveGround = 0.5f;
        EndWait();
        StopRoutine(nameof(WaitAndJumpHole));
        SetNowMode(CharaMode.Standby);
        var ground = QorBattleManager.Instance.Alive()?.princessUnit.Alive()?.Transform.Position.Y ?? Transform.Position.Y;
        var body = GetAvatar()?.GetAvatarBody()?.Transform.LocalPosition.Y ?? 0;
        UpdatePosition(GetStandPosition() with { Y = ground + aboveGround - body + offsetWinPos.Y });
        freezeHeight = true;
    }

    void FollowMaster()
    {
        if (masterBattleController is not { } master || !IsRunning() || nowMode == CharaMode.SecondSkill)
            return;
        if (IsInHitStop())
        {
            StopMoveSkill();
            return;
        }
        if (IsArrived())
            IdleByMaster(master);
        else if (moveType == MoveType.Ground)
            MoveGround(master);
        else
            MoveFlow();
        if (moveType != MoveType.Ground)
            return;
        AdjustVerticalPosition();
        StepBeforeThings();
    }

    void IdleByMaster(QorPlayerBattleController2 master)
    {
        StopMoveSkill();
        moveState = MoveState.Stop;
        SetDir(master.Transform.Forward);
        if (moveType != MoveType.Ground)
            return;
        if (master.nowMode != CharaMode.Win)
            freezeHeight = false;
        if (!freezeHeight && !IsInCollider() && IsFrontOfHole(0))
            LeaveHole();
    }

    void MoveFlow()
    {
        GoMoveSkill();
        UpdatePosition(Maths.Lerp(Transform.Position, GetStandPosition(), WayShare) with { X = offsetStandPos.X });
    }

    IEnumerator KeepStopFollow(float time)
    {
        (followStopPos, dontFollow) = (Transform.Position, true);
        yield return WaitForSeconds(time);
        RestartFollow();
    }

    IEnumerator ReturnFollowStopPosition()
    {
        var from = Transform.Position;
        for (var share = 0f; Vector3.Distance(Transform.Position, followStopPos) > standDistance; share += Time.Frame)
        {
            UpdatePosition(Maths.Lerp(from, followStopPos, share));
            GoMoveSkill();
            yield return null;
        }
        dontFollow = false;
    }
}
