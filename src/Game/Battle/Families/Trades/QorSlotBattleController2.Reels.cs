/*
 * Drives the reels as a state machine over slotReelState. StartStep calls Shuffle once, after the
 * drawn results are set, and FrameStep then calls TurnReels: the reels roll, stop, show their
 * result, and either spin a second time or leave. All timed states share the field until, so each
 * must set it before the next one reads it. Once isSlotMiracleRunning is set, result, speed and
 * sounds are those of the second spin.
 */
namespace Vantoria.Game.Battle.Families.Trades;

/// <summary>The three reels: spinning, stopping, and the show of the result.</summary>
public partial class QorSlotBattleController2
{
    /// <summary>Seconds after which the wait for the display of a result ends.</summary>
    const float LongestShow = 6;

    /// <summary>Result of the present spin.</summary>
    GamblerSlotType Shown => isSlotMiracleRunning ? slotStopMiracleType : slotStopType;

    static bool BringsThings(GamblerSlotType type) => type is not (GamblerSlotType.PRINCESS_MIRACLE or GamblerSlotType.OH_MY_GOD);

    /// <summary>Draws three different signs; a spin that wins nothing stops at some of those.</summary>
    void Shuffle()
    {
        Span<int> signs = [0, 1, 2, 3, 4, 5, 6];
        for (var i = 0; i < reels.Length; i++)
        {
            // Swapping only with places from i on keeps the signs drawn so far, so no two reels
            // get the same one.
            var other = Rand.Range(i, signs.Length);
            (signs[i], signs[other]) = (signs[other], signs[i]);
            // Signs count from 0 and results from 1: sign 3 becomes result 4. Three different
            // signs can't look like a win.
            reels[i].stopImgType = slotStopType == GamblerSlotType.OH_MY_GOD ? (GamblerSlotType)(signs[i] + 1) : slotStopType;
            Turn(i, 360f / slotReelImageNum * signs[i]);
        }
        var quick = slotStopType == GamblerSlotType.OH_MY_GOD ? ohMyGodDownOdds : defaultDownOdds;
        stopTimes = Rand.Range(0, 100) < quick ? reelStopTimeQ : reelStopTimeW;
        Roll(SlotReelState._ROOL, EventSkillIndex.SE_REEL_ROOL_LOOP);
    }

    void Roll(SlotReelState state, EventSkillIndex sound)
    {
        slotReelState = state;
        GoEventSkill((int)sound, false, false);
    }

    void TurnReels()
    {
        switch (slotReelState)
        {
            case SlotReelState._ROOL or SlotReelState._ROOL2:
                RollOn();
                // The reels already roll while they come in, but until is first set on entering
                // _IDLE; without this check its initial 0 would stop them at once.
                if (slotState == SlotState._IDLE && Time.Now >= until)
                    tapStop();
                break;
            case SlotReelState._STOP or SlotReelState._STOP2:
                RollOn();
                if (!StopReels())
                    break;
                if (isSlotMiracleRunning)
                    slotReelStopState2 = true;
                else
                    slotReelStopState = true;
                // Relies on the order of the enum: _STOP leads to _STOP_EFFECT and _STOP2 to
                // _STOP_EFFECT2. New states must not come between them.
                slotReelState++;
                break;
            case SlotReelState._STOP_EFFECT or SlotReelState._STOP_EFFECT2:
                ShowResult();
                slotReelState++;
                break;
            case SlotReelState._STOP_EFFECT_END or SlotReelState._STOP_EFFECT2_END:
                // Both go on side by side.
                var isBusy = IsSkillInterval() | ThingsStillCome();
                // The time limit set in ShowResult ends the wait even if a skill or rewards still
                // go on.
                if (isBusy && Time.Now < until)
                    break;
                // Only the first spin can branch off here; the flag set by SpinAgain keeps a third
                // from starting.
                if (slotStopMiracle && !isSlotMiracleRunning)
                    SpinAgain();
                else
                    slotReelState++;
                break;
            case SlotReelState._END or SlotReelState._END2:
                until = Time.Now + (isSlotMiracleRunning ? slotOutWaitTime2 : slotOutWaitTime);
                slotReelState = SlotReelState._EXIT;
                break;
            // Play leaves _IDLE, so this case can't match again and the end skill is started once.
            // FrameStep has already checked that the owner is alive.
            case SlotReelState._EXIT when slotState == SlotState._IDLE && Time.Now >= until:
                Play(SlotState._OUT, 2);
                gamblerPlayerBattleController!.GoSlotEndSkill((int)Shown);
                break;
        }
    }

    void SpinAgain()
    {
        isSlotMiracleRunning = true;
        stopTimes = reelStopTimeM;
        // Stop marks and timers must be cleared, or StopReels would count the reels as standing.
        // They roll on from their present angles.
        foreach (var reel in reels)
            (reel.stop, reel.stopTimeCount, reel.stopImgType) = (false, 0, slotStopMiracleType);
        until = Time.Now + slotIdleWaitStopTime2;
        Roll(SlotReelState._ROOL2, EventSkillIndex.SE_REEL_ROOL_LOOP_KAKUHEN);
    }

    void RollOn()
    {
        var step = (isSlotMiracleRunning ? slotReelRoolSpeed2 : slotReelRoolSpeed) * Time.Frame;
        for (var i = 0; i < reels.Length; i++)
        {
            // At 800 degrees a second, a frame of 0.02 seconds adds 16: from 350 a reel comes to
            // 6.
            if (!reels[i].stop)
                Turn(i, (slotReelRotX[i] + step) % 360);
        }
    }

    /// <summary>Stops the reels from the left, each some time after the one before. True when none turns any more.</summary>
    bool StopReels()
    {
        for (var i = 0; i < reels.Length; i++)
        {
            var reel = reels[i];
            if (reel.stop)
                continue;
            reel.stopTimeCount += Time.Frame;
            // Returning here keeps the timers of later reels at zero, which makes each delay count
            // from the stop before it. With 0, 1, 1 they stop at about 0, 1 and 2 seconds. A
            // missing entry counts as 0.
            if (reel.stopTimeCount < stopTimes.ElementAtOrDefault(i))
                return false;
            reel.stop = true;
            // Snaps to the sign wherever the reel was. With 8 images a place is 45 degrees: result
            // 1 lies at place 5, so 225.
            Turn(i, 360f / slotReelImageNum * slotTempReelImage[(int)reel.stopImgType - 1]);
            // The three stop sounds have consecutive numbers from the left. In the second spin the
            // reels stop together, so the first one sounds for all.
            if (!isSlotMiracleRunning)
                GoEventSkill((int)EventSkillIndex.SE_REEL_LEFT_STOP + i, false, false);
            else if (i == 0)
                GoEventSkill((int)EventSkillIndex.SE_REEL_KAKUHEN_STOP, false, false);
        }
        return true;
    }

    /// <summary>A reel that the model lacks turns unseen.</summary>
    void Turn(int reel, float degrees)
    {
        slotReelRotX[reel] = degrees;
        slotReelNodeTrans.ElementAtOrDefault(reel).Alive()?.LocalEuler = new(degrees, 0, 0);
    }

    void ShowResult()
    {
        until = Time.Now + LongestShow;
        // Offsets add up: result 3 plays skill 3, in a second spin 13, and there on a standing
        // screen 43. Results 1 to 8 thus stay clear of the sounds from 20 and the things from 50.
        GoEventSkill((int)Shown + (isSlotMiracleRunning ? (int)EventSkillIndex.SecondSpin : 0) + (IsUpright ? (int)EventSkillIndex.Upright : 0), true,
            false);
        (slotLoopEffectNumCount, slotLoopEffectTimeCount) = (0, 0);
        // The first reward comes with the show; ThingsStillCome brings the rest.
        if (BringsThings(Shown))
            BringThing();
    }

    bool ThingsStillCome()
    {
        if (!BringsThings(Shown) || slotLoopEffectTimeCount >= slotLoopEffectTimeDelay)
            return false;
        slotLoopEffectTimeCount += Time.Frame;
        if (slotLoopEffectTimeCount < slotLoopEffectTimeDelay)
            return true;
        // The timer stays at its limit here, so the check at the top ends later calls too.
        if (slotLoopEffectNumCount >= slotDropNum)
            return false;
        slotLoopEffectTimeCount = 0;
        BringThing();
        return true;
    }

    void BringThing()
    {
        slotLoopEffectNumCount++;
        var (from, to) = (slotLoopEffectRandomRangeMin, slotLoopEffectRandomRangeMax);
        // The range's X is the distance ahead and goes to Z; nothing is spread sideways.
        var place = new Vector3(0, Rand.Range(from.Y, to.Y), Rand.Range(from.X, to.X));
        // Has no offset for the second spin: result 3 brings thing 53, or 63 on a standing screen,
        // in either spin.
        var index = (int)Shown + (int)(IsUpright ? EventSkillIndex.UprightThing : EventSkillIndex.Thing);
        goSkillTarget(eventSkillNames.ElementAtOrDefault(index), false, 0, 1, Transform.Position + place, Transform.LocalRotation);
    }
}
