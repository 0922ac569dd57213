/*
 * Carries the pet past obstacles in routines that move it a little each frame and mark themselves
 * with a flag or a move state while they run. AvoidBlock looks for a landing place with
 * FindTopOfBlock and starts JumpBlock. AvoidHole goes through WaitForJump to WaitAndJumpHole,
 * which ends in JumpHole or, without a landing place, in the fetch that WaitForceMove starts.
 * Falling and rising have routines of their own, and every one of these moves sets the position
 * through PlaceCenter.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Units.Princess;

// Reactions of a walking pet to walls and holes: it hops, falls, climbs out, or is moved to its master.
public partial class QorPetBattleController
{
    /// <summary>Jumps in a second: onto a wall, across a hole, to its master.</summary>
    const float JumpSpeed = 2.5f, HoleJumpSpeed = 2, FetchSpeed = 3;

    /// <summary>Units in each frame.</summary>
    const float FallStep = 0.15f, RiseStep = 0.2f, SlipStep = 0.05f;

    /// <summary>Height of a jump above the landing place, in pet sizes.</summary>
    const float JumpHeight = 1.5f;

    /// <summary>
    /// Shared by all pets and emptied after each use, so a result must be read before the next
    /// query.
    /// </summary>
    static readonly RayHit[] below = new RayHit[32];

    /// <summary>Moves the pet to its master when it hasn't got there after this time.</summary>
    void WaitForceMove(float limit)
    {
        // A fetch that is already counting keeps its first limit; a second call changes nothing.
        if (isWaiting)
            return;
        isWaiting = true;
        StartRoutine(nameof(ExecWaitMoving), ExecWaitMoving(limit));
    }

    void EndWait()
    {
        // A stopped routine doesn't reach its own last line, so the flag has to be cleared here.
        StopRoutine(nameof(ExecWaitMoving));
        isWaiting = false;
    }

    void AvoidBlock()
    {
        if (moveState != MoveState.AvoidBlock || isJumping)
            return;
        // The landing height already includes the jump height. A stand place short of the landing
        // point means that the jump would carry the pet past it, so it gives up the block and may
        // turn instead.
        if (FindTopOfBlock(out var landing) && Center.Y < landing.Y && !IsBehind(StandCenter, landing.Z))
        {
            StartRoutine(nameof(JumpBlock), JumpBlock(landing));
            return;
        }
        EndJumpBlock();
        CheckTurnBlock();
    }

    void EndJumpBlock()
    {
        (isJumping, moveState, blockHitInfo) = (false, MoveState.Stop, default);
        StopMoveSkill();
    }

    /// <summary>Looks back when its master is behind it.</summary>
    void CheckTurnBlock()
    {
        if (IsBehind(StandCenter, Center.Z))
            SetDir(Transform.Forward with { Z = -Transform.Forward.Z });
    }

    public void EndFall() => isFalling = false;

    /// <summary>
    /// Measured along the view: facing +Z, a place at 2 is behind 5 because (2 - 5) * 1 &lt; 0;
    /// facing -Z it isn't. Equal values don't count as behind.
    /// </summary>
    bool IsBehind(Vector3 place, float z) => (place.Z - z) * MathF.Sign(Transform.Forward.Z) < 0;

    void AvoidHole(QorPlayerBattleController2 master)
    {
        var here = Center.Z;
        if (IsFrontOfHole(0))
        {
            WaitForJump();
        }
        else if (MathF.Abs(here - master.Transform.Position.Z) < standDistance)
        {
            IdleByMaster(master);
        }
        else if (IsBehind(master.Transform.Position, here))
        {
            // The way to the master leads away from the hole, so a pending jump would take the pet
            // in the wrong direction.
            StopRoutine(nameof(WaitAndJumpHole));
            RunForward();
        }
        else
        {
            WaitForJump();
        }
    }

    void WaitForJump()
    {
        // WaitAndJumpHole holds this state while it looks for a landing place, so repeated calls
        // don't start it over.
        if (moveState != MoveState.Wait)
            StartRoutine(nameof(WaitAndJumpHole), WaitAndJumpHole());
    }

    /// <summary>Lets a pet that stands over nothing go on to the next place that carries it.</summary>
    void LeaveHole()
    {
        if (isHoleJumping)
            return;
        var ahead = MathF.Sign(Transform.Forward.Z);
        // Counts the units ahead that are still hole, up to FarthestGround. With hole at 0, 1 and
        // 2 the count ends at 3 and the pet aims 4 units ahead, at its present height.
        var length = 0;
        while (length < FarthestGround && IsFrontOfHole(length))
            length++;
        StartRoutine(nameof(JumpHole), JumpHole(Center + new Vector3(0, 0, (length + 1) * ahead)));
    }

    IEnumerator FallToGround()
    {
        isFalling = true;
        // The ray starts one pet size higher, so ground that the pet has partly sunk into is still
        // found. Without ground in reach it doesn't fall at all.
        if (GroundBelow(Center + new Vector3(0, Size, 0), FarthestGround, out var ground))
        {
            var lowest = ground.Point.Y + Size * HalfWidth;
            while (Center.Y > lowest && !IsOnRamp(Size * HalfWidth))
            {
                // The larger value wins, so the last step ends exactly at the resting height
                // instead of below the ground.
                PlaceCenter(new(Center.X, MathF.Max(Center.Y - FallStep - FallStep * Time.Frame, lowest), Center.Z + SlipAside()));
                yield return Wait.FrameEnd;
            }
        }
        isFalling = false;
    }

    /// <summary>Away from an edge that it touches as it falls.</summary>
    float SlipAside() => !IsInCollider() ? 0 : IsInCollider(Center + new Vector3(0, 0, Size * HalfWidth)) ? -SlipStep : SlipStep;

    /// <summary>Out of a block into which it was moved, or which was moved onto it.</summary>
    IEnumerator RiseOnCollider(float top)
    {
        isRising = true;
        // Ends as soon as the pet is free, even below the given top.
        while (Center.Y < top && IsInCollider())
        {
            PlaceCenter(Center with { Y = MathF.Min(Center.Y + RiseStep, top) });
            yield return Wait.FrameEnd;
        }
        isRising = false;
    }

    float TopOfWhatHoldsIt()
    {
        // Returns the height at which the pet would rest on the highest surface among the blocks
        // it touches, and never less than its present height. With half a width of 0.5, a touched
        // surface at 3 gives 3.5.
        var place = Center with { X = 0 };
        var top = place.Y;
        // The count is capped by the buffer length, as the slice would throw if it were larger.
        var around = touched.AsSpan(0,
            Math.Min(PhysicsWorld.OverlapSphere(place, Size * HalfWidth, touched, blockLayers, TriggerHits.Ignore), touched.Length));
        var count = PhysicsWorld.RayCastAll(place with { Y = place.Y + FarthestGround }, -Vector3.UnitY, below, 2 * FarthestGround,
            blockLayers, TriggerHits.Ignore);
        foreach (ref readonly var hit in below.AsSpan(0, Math.Min(count, below.Length)))
        {
            // The ray also hits blocks far above and below; only those that the sphere touches may
            // lift the pet.
            if (around.Contains(hit.Collider))
                top = MathF.Max(top, hit.Point.Y + Size * HalfWidth);
        }
        // Clears the slice of the shared buffer, so that it doesn't keep colliders alive or show
        // them to a later query.
        around.Clear();
        Array.Clear(below);
        return top;
    }

    /// <summary>Around the block's side and onto it.</summary>
    IEnumerator JumpBlock(Vector3 landing)
    {
        isJumping = true;
        var (from, side) = (Center, offsetStandPos.X);
        // The block may have vanished since it was hit; then the usual X offset serves for the
        // whole jump.
        if (blockHitInfo.Collider.Alive() is { } block)
            side = block.Bounds.Max.X + Size;
        for (var share = 0f; share < 1;)
        {
            share = MathF.Min(share + Time.Frame * JumpSpeed, 1);
            // X stays beside the block until the last step, when share is exactly 1, and only then
            // returns to the normal offset. Moving it earlier would lead the pet through the
            // block.
            PlaceCenter(new(share < 1 ? side : offsetStandPos.X, Maths.Lerp(from.Y, landing.Y, share), Maths.Lerp(from.Z, landing.Z, share)));
            yield return Wait.FrameEnd;
        }
        EndJumpBlock();
    }

    /// <summary>Blocks may stand on blocks.</summary>
    bool FindTopOfBlock(out Vector3 landing)
    {
        landing = Vector3.Zero;
        if (blockHitInfo.Collider.Alive() is not { } block)
            return false;
        // One pet size beyond the point that was hit, in the direction of the view.
        landing = new(0, block.Bounds.Max.Y, blockHitInfo.Point.Z + Size * Transform.Forward.Z);
        // Climbs a stack by looking up from just under the present top. Each round must find a
        // strictly higher top, or the loop would not end.
        while (QorPhysics.RaycastNoTrigger(landing - new Vector3(0, 0.1f, 0), Vector3.UnitY, out var above, Size, blockLayers)
            && above.Collider.Bounds.Max.Y > landing.Y)
        {
            landing.Y = above.Collider.Bounds.Max.Y;
        }
        // The bounds give only the highest point of a block; the ray finds the real surface at the
        // landing place. A surface at 2 and a size of 1 give 2 + 1.5 = 3.5.
        if (GroundBelow(landing + Vector3.UnitY, FarthestGround, out var ground))
            landing.Y = ground.Point.Y;
        landing.Y += JumpHeight * Size;
        return true;
    }

    /// <summary>Jumps out of the hole when there is room beside its master. It must not push the master away.</summary>
    IEnumerator WaitAndJumpHole()
    {
        moveState = MoveState.Wait;
        StopMoveSkill();
        var end = Time.Now + LongestWait;
        Vector3 landing;
        do
            yield return null;
        while (!TryGetLandingPoint(out landing) && Time.Now < end);

        // A zero vector stands for no landing place found in time; the pet is then fetched without
        // further delay.
        if (landing == Vector3.Zero)
        {
            WaitForceMove(0);
        }
        else
        {
            while (masterBattleController?.nowMode.IsStriking() == true)
                yield return null;
            // A fetch still counting down would pull at the pet during its jump.
            EndWait();
            if (!isHoleJumping)
                StartRoutine(nameof(JumpHole), JumpHole(landing));
        }
        moveState = MoveState.Stop;
    }

    IEnumerator JumpHole(Vector3 landPoint)
    {
        isHoleJumping = true;
        var from = Center;
        // The peak lies above the higher end. From 0 to 1 with size 1 it is 2.5: a quarter of the
        // way the height is 1.25, at three quarters 1.75.
        var top = MathF.Max(from.Y, landPoint.Y) + JumpHeight * Size;
        for (var share = 0f; share < 1;)
        {
            share = MathF.Min(share + Time.Frame * HoleJumpSpeed, 1);
            var height = share < 0.5f ? Maths.Lerp(from.Y, top, share * 2) : Maths.Lerp(top, landPoint.Y, share * 2 - 1);
            PlaceCenter(new(from.X, height, Maths.Lerp(from.Z, landPoint.Z, share)));
            GoMoveSkill();
            yield return Wait.FrameEnd;
        }
        (moveState, isHoleJumping) = (MoveState.Stop, false);
    }

    /// <summary>
    /// Fetches the pet to the stand place as it was when the wait ended. If that place isn't on the
    /// floor, the pet stays and only the flag is cleared, so that a new wait can begin.
    /// </summary>
    IEnumerator ExecWaitMoving(float limit)
    {
        yield return Wait.Seconds(limit);
        var place = StandCenter;
        if (moveType == MoveType.Ground)
            place.Y = Center.Y;
        if (IsPositionOnFloor(place))
        {
            for (var share = 0f; share < 1;)
            {
                share += Time.Frame * FetchSpeed;
                // Starts from the present place each frame, so the shares add up faster than
                // linearly: after 0.1 and 0.2, 0.9 * 0.8 = 0.72 of the way is left.
                PlaceCenter(Maths.Lerp(Center, place, share));
                yield return Wait.FrameEnd;
            }
        }
        isWaiting = false;
    }
}
