/*
 * Runs the princess through a shot as a chain of modes. SetNowMode stores the mode and calls
 * battleChangeMode, which starts a routine for ShotWait, Shot and Standby; each routine ends by
 * setting the next mode, and Standby leads back to Set. The routines only choose targetPosition
 * and wait for checkTargetMove, while FrameStep does the moving through Walk or RunUp. A wait
 * therefore ends only if the frame steps go on in the matching mode.
 */
using System.Collections;

namespace Vantoria.Game.Battle.Units.Princess;

// Her part in a shot: she steps back with the pull, runs up, kicks and returns.
public partial class QorPrincessBattleController2
{
    /// <summary>Least distance from the unit at which the princess begins her run; she kicks from a distance of one.</summary>
    const float ShortestRun = 1.5f;

    /// <summary>
    /// Smaller than ShortestRun, so that a run of at least half a unit remains after a normal pull.
    /// </summary>
    const float KickDistance = 1;

    /// <summary>Seconds from the kick until she has done her part, and from then until she is ready again.</summary>
    const float KickTime = 0.4f, RestTime = 0.5f;

    /// <summary>Her skills: the kick itself, and the leap to it. Seconds of a leap on the spot.</summary>
    internal const int Kick = 0, Leap = 1;
    internal const float LeapTime = 0.1f;

    /// <summary>The common entry of a mode would reset her buffs and speeds with each kick: she only keeps the mode.</summary>
    public override void SetNowMode(CharaMode mode)
    {
        // Entering the same mode again would start its routine a second time.
        if (nowMode == mode)
            return;
        var oldmode = nowMode;
        (nowMode, modeStartTime) = (mode, Time.Now);
        // The pet of the unit just shot is marked only on this change, not when Standby is entered
        // from another mode.
        if (oldmode == CharaMode.Shot && mode == CharaMode.Standby
            && QorBattleManager.Instance.Alive()?.nowShotPlayer.Alive()?.GetMyPet() is QorFirstTimeOnlySkillPetBattleController pet)
        {
            pet.isFastTimeOnlySkill = true;
        }
        battleChangeMode(oldmode);
    }

    public override void battleChangeMode(CharaMode oldmode)
    {
        base.battleChangeMode(oldmode);
        switch (nowMode)
        {
            case CharaMode.None:
                // A routine left running would later set its next mode and bring her out of None.
                StopRoutines();
                GetAvatar()?.StopSkillAnimation(true);
                Play("idle");
                SetDirMode(DirMode.Free, false);
                EndPrincessOrder();
                // Matches the skill animation stopped above; otherwise ShowWalk would take the
                // walk clip for still running.
                isRunSkillAnime = false;
                break;
            case CharaMode.Set:
                Play("idle");
                targetPosition = basePosition;
                ShowPauseButton(true);
                break;
            case CharaMode.Pull:
                ShowPauseButton(false);
                break;
            case CharaMode.ShotWait:
                StartRoutine(startShotWait());
                break;
            case CharaMode.Shot:
                // Must come before the routine, which reads the same order to decide on the
                // cut-in.
                if (m_UsingPrincessOrder != PrincessType.None)
                    m_PrincessOrderState = PrincessOrderStates.Shot;
                StartRoutine(startShot());
                break;
            case CharaMode.Standby:
                StartRoutine(startStandby());
                break;
        }
    }

    protected override void FrameStep()
    {
        base.FrameStep();
        if (nowMode is CharaMode.Set or CharaMode.Pull or CharaMode.ShotWait)
            Walk();
        else if (nowMode == CharaMode.Shot)
            RunUp();
        else if (baseTransform != null && !Maths.Near(Transform.LocalPosition.Y, PrincessY))
            Transform.LocalPosition = Transform.LocalPosition with { Y = PrincessY };
    }

    protected IEnumerator startShotWait()
    {
        // A target too near leaves no room for a run, so it is moved out on its own side: with the
        // unit at 0, -0.5 becomes -1.5. A dress that doesn't step back keeps its target.
        var away = targetPosition.Z - playerPosition.Z;
        if (PullMoveRatio > 0 && MathF.Abs(away) < ShortestRun)
            targetPosition.Z = playerPosition.Z + (away < 0 ? -ShortestRun : ShortestRun);
        // Walk, called from FrameStep, brings her there.
        while (!checkTargetMove())
            yield return null;
        SetNowMode(CharaMode.Shot);
    }

    protected IEnumerator startShot()
    {
        // Read once, so that the course stays the same if the order ends during the waits below.
        var ordered = m_UsingPrincessOrder != PrincessType.None;
        var cutIn = ordered ? GoDressCutInSkill(m_UsingPrincessOrder) : 0;
        var dress = exDressBodyData.Alive();

        var side = targetPosition.Z < playerPosition.Z ? -KickDistance : KickDistance;
        // With the unit at 0 and her at -1.5, the kick place is -1 and the way 0.5. A dress ratio
        // of 0.5 covers half of it, to -1.25.
        var way = playerPosition.Z + side - Transform.LocalPosition.Z;
        var ratio = dress != null ? dress.shotMoveRatio : 1;
        targetPosition.Z = Transform.LocalPosition.Z + ratio * way;
        if (way >= 0.1f && ratio > 0)
        {
            if (dress != null && dress.isWalkSkillAnimation)
                GetAvatar()?.StopSkillAnimation(true);
            Play("dash");
        }
        // Without an order the leap starts along with the run. With one it waits until the cut-in
        // and the run are over.
        if (!ordered)
            GoNormalSkill(Leap);
        if (cutIn > 0)
            yield return Wait.Seconds(cutIn);
        while (!checkTargetMove())
            yield return null;
        // She has run up while the call was seen.
        if (ordered)
        {
            GoNormalSkill(Leap);
            yield return Wait.Seconds(LeapTime);
        }

        GoNormalSkill(Kick);
        if (!ordered)
            QorPrincessVoiceManager.Instance.Alive()?.PlayVoice(QorPrincessVoiceManager.VOICE_TYPE.SHOT, 1, 1);
        ShowPauseButton(true);
        // A dress that stays in place and has its own pull animation isn't set to idle here.
        if (dress == null || dress.pullMoveRatio > 0 || dress.pullAnimationName == "")
            Play("idle");
        // A wait of 0 or less in the dress means the usual one.
        yield return Wait.Seconds(dress != null && dress.shotWaitTime > 0 ? dress.shotWaitTime : KickTime);
        SetNowMode(CharaMode.Standby);
    }

    protected IEnumerator startStandby()
    {
        yield return Wait.Seconds(RestTime);
        SetNowMode(CharaMode.Set);
    }

    /// <summary>
    /// The tolerance is needed because Walk covers only a share of the remaining way and comes ever
    /// closer without quite arriving.
    /// </summary>
    protected bool checkTargetMove() => MathF.Abs(targetPosition.Z - Transform.LocalPosition.Z) < 0.1f;

    /// <summary>
    /// Without special dress data she steps back in full.
    /// </summary>
    float PullMoveRatio => exDressBodyData.Alive()?.pullMoveRatio ?? 1;

    /// <summary>
    /// Read anew each time, so she follows a base that moves up or down; the stored place serves
    /// once there is none.
    /// </summary>
    float PrincessY => baseTransform.Alive()?.Position.Y ?? basePosition.Y;

    static void ShowPauseButton(bool sw) => QorBattleManager.Instance.Alive()?.PauseMenu.Offer(sw);

    void Play(string animation) => GetAvatar()?.SetBaseAnimation(animation);

    void Face(bool forward) => Transform.LocalRotation = forward ? Quaternion.Identity : Maths.AngleAxis(180, Vector3.UnitY);

    void MoveBy(float step)
    {
        var place = Transform.LocalPosition;
        Transform.LocalPosition = new(place.X, PrincessY, place.Z + step);
    }

    void Walk()
    {
        var away = targetPosition.Z - Transform.Position.Z;
        var held = nowMode != CharaMode.Set && exDressBodyData.Alive()?.isPullMoveDirectionLock == true;
        // Near her place she turns to the unit, whatever direction she came from.
        Face(held || (MathF.Abs(away) <= 0.3f ? targetPosition.Z <= playerPosition.Z : away >= 0));

        // At least a tenth of the remaining way is taken each frame. With a speed of 2 and a frame
        // of 0.02 the share of 0.04 is raised to 0.1.
        var share = Math.Clamp((nowMode == CharaMode.Set ? returnSpeed : walkSpeed) * Time.Frame, 0.1f, 1);
        var step = (targetPosition.Z - Transform.LocalPosition.Z) * share;
        var speed = Time.Frame > 0 ? MathF.Abs(step) / Time.Frame : 0;
        // The step is then cut to the speed limit: 0.1 in a frame of 0.02 is 5 units per second,
        // so a limit of 1 leaves 0.02.
        MoveBy(speed > walkSpeedLimit ? step * walkSpeedLimit / speed : step);
        // Judged by the speed before the cut, so a low limit doesn't turn her walk into idling.
        ShowWalk(speed > 0.5f);
    }

    void RunUp()
    {
        Face(targetPosition.Z <= playerPosition.Z);
        var away = targetPosition.Z - Transform.Position.Z;
        // The step is never longer than the remaining way, so she can't run past the target and
        // swing back.
        MoveBy(MathF.CopySign(MathF.Min(runSpeed * Time.Frame, MathF.Abs(away)), away));
    }

    void ShowWalk(bool moving)
    {
        var dress = exDressBodyData.Alive();
        // On the way back in Set such a dress walks like the others; in the other modes she
        // stands, with her pull animation if the battle is running.
        if (dress != null && nowMode != CharaMode.Set && dress.pullMoveRatio <= 0)
        {
            moving = false;
            if (dress.pullAnimationName != "" && QorBattleManager.Instance.Alive() is { battleState: QorBattleManager.BattleState.Battle })
            {
                Play(dress.pullAnimationName);
                return;
            }
        }

        // Base animations are simply set again on each call. Without a walk clip the present
        // animation stays while she moves.
        if (dress == null || !dress.isWalkSkillAnimation)
        {
            if (!moving)
                Play("idle");
            else if (findWalkAnimation)
                Play("walk");
        }
        else if (moving != isRunSkillAnime)
        {
            // Skill clips start and stop only when the state changes, as a call each frame would
            // restart them.
            isRunSkillAnime = moving;
            // The pull animation goes first during a pull, then the common walk; an empty name
            // starts no clip.
            var walk = nowMode == CharaMode.Pull && dress.pullAnimationName != "" ? dress.pullAnimationName : findWalkAnimation ? "walk" : "";
            if (!moving)
                GetAvatar()?.StopSkillAnimation(false);
            else if (walk != "")
                GetAvatar()?.SetSkillAnimation(walk, WrapMode.Loop, dress.walkSkillAnimationFadeTime, false);
        }
    }
}
