/*
 * Takes one shot from selection to landing. ChooseAndPull loops until the selected unit has been
 * let go, or ends early when checkNextPlayer returns false; ShootUnit releases the unit, follows
 * its flight frame by frame and clears up. Both work on nowShotPlayer, which can change between
 * frames through a new selection or a unit that takes over the flight, so it is read again after
 * waits. A shot ordered through the princess takes the same path but skips the choice and the buff
 * countdown.
 */
using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;

namespace Vantoria.Game.Battle.Manager;

// A unit is chosen, pulled and let go, until it has landed.
public partial class QorBattleManager
{
    const float HpGaugeTime = 3;

    /// <summary>
    /// Name of the skill that Release started. ShootUnit stops it by this name on whichever unit
    /// lands, which need not be the one thrown; it is null when there was no skill to read.
    /// </summary>
    string? shotSkillName;

    [Passing]
    float thrownAt;

    bool IsPrincessOrder => Field.HasOrder;

    /// <summary>Waits until the princess has kicked the selected unit, or until no unit is left to select.</summary>
    IEnumerator ChooseAndPull()
    {
        do
        {
            if (IsPrincessOrder && nowShotPlayer == null)
            {
                // The called unit is gone before its shot; this turn's own is still to come.
                CancelPrincessOrder();
                m_SkipAddKickCount = false;
            }
            if (!IsPrincessOrder)
                Choice.Open();
            while (nowShotPlayer == null)
            {
                // All units of the line may have fallen, also while the roulette is open.
                if (!checkNextPlayer())
                    yield break;
                KeepLateBlows();
                yield return null;
            }
            HideBattleTotalDamageManager();
            if (Tutorial.startTutorialPreShot())
                yield return StartRoutine(nameof(BattleTutorial.waitTutorialPreShot), Tutorial.waitTutorialPreShot());

            // Until the pull begins, the player may still select another unit.
            while (nowShotPlayer.Alive() is { } chosen && chosen.nowMode != CharaMode.Pull)
            {
                KeepLateBlows();
                yield return null;
            }
            Choice.Close();
            battleShotLineManagerGUI.Alive()?.ShowWeakPoint();
            SetPrincessMode(CharaMode.Pull);
            while (nowShotPlayer.Alive() is { nowMode: CharaMode.Pull } pulled)
            {
                princessUnit.Alive()?.SetShotVector(pulled.GetShotVector());
                yield return null;
            }
            // Two ends of a pull are no shot: the unit is gone, or it is back in Set. The continue
            // jumps to the condition at the foot of the loop, which tests for the same two cases
            // and begins a new selection.
            if (nowShotPlayer.Alive() is not { } letGo || letGo.nowMode == CharaMode.Set)
            {
                SetPrincessMode(CharaMode.Set);
                nowShotPlayer.Alive()?.StopSkill();
                continue;
            }
            SetPrincessMode(CharaMode.ShotWait);
            isInBattleTime = true;
            var patience = new Patience();
            // Ends when the princess leaves both modes, and also when she is gone, since a null
            // mode matches neither. With can end it sooner.
            while (princessUnit.Alive()?.nowMode is CharaMode.ShotWait or CharaMode.Shot && patience.With(princessUnit))
                yield return null;
        }
        while (nowShotPlayer == null || nowShotPlayer.nowMode == CharaMode.Set);
    }

    void SetPrincessMode(CharaMode mode) => princessUnit.Alive()?.SetNowMode(mode);

    IEnumerator ShootUnit()
    {
        Watch.IsAwake = true;
        ScoreAttackJudgeNoUsePlayerAndFriendCharacter();
        // Remembered before the flight, because the icon removed further down belongs to the unit
        // that was thrown, even if another one has landed in its place.
        var shotId = 0;
        if (nowShotPlayer.Alive() is { } shot)
        {
            shotId = shot.GetID();
            Release(shot);
            yield return null;
        }
        // Another unit may take over the flight.
        var patience = new Patience();
        while (nowShotPlayer.Alive()?.IsShot() == true && patience.With(nowShotPlayer))
        {
            yield return null;
            // A lesson holds the flight until the player has read it and taps.
            if (Tutorial.CheckTutorialTapPhase())
                patience = new();
        }
        if (nowShotPlayer.Alive() is { isLate: true } late)
            StandBy(late);

        if (nowShotPlayer.Alive() is { } landed)
        {
            if (!string.IsNullOrEmpty(shotSkillName))
                landed.StopSkill(shotSkillName);
            landed.myAvatar.Alive()?.StopSkillAnimation("jump", false);
            battleHpManagerGUI.Alive()?.ShowId(landed.GetID(), HpGaugeTime);
        }
        battleShotLineManagerGUI.Alive()?.ResetTarget();
        if (nowShotPlayer.Alive() is { } still)
            yield return StartRoutine(nameof(WaitForMySkillFinish), WaitForMySkillFinish(still));
        FriendTurns.SpendHeadStart(nowShotPlayer);

        battleRouletteGUI.Alive()?.DelIcon(shotId);
        ScoreAttackJudgeTapSkillParallelKill();
        // Walks a copy, since the steps after a tap skill can spread over frames in which the
        // party changes.
        foreach (var entry in playerUnits.ToArray())
        {
            if (entry.Alive() is not { } unit)
                continue;
            unit.NotifyTapSkillEnd(out var needWait);
            if (needWait)
                yield return StepsOf(unit, unit.ProcessAfterTapSKillEnd());
        }
        yield return Watch.StartPursuit(staysAwake: true);
    }

    void Release(QorPlayerBattleController2 shot)
    {
        // Kept in a local so that both tests below get the same answer, whatever the calls between
        // them do to the order.
        var isOrder = IsPrincessOrder;
        // Taken before NoteShot is called. With shotCount at 2 the unit gets order 2, and a walk
        // over the orders below shotCount reaches it only once the count has risen to 3.
        shot.atkOrder = shotCount;
        shot.ResetScoreWeakHitCount();
        if (!isOrder)
        {
            CheckAndLossSkillBuffAtShot();
            Friends.EndHeadStartsInLine();
            if (m_ForbidShotBattleData.IsForbidShotBattle)
                shot.AddForbidShotBuff(m_ForbidShotBattleData);
            decrementAllSkillBuff(turnEnd: false, player: true, supporter: true, enemy: false);
        }
        shot.SetNowMode(CharaMode.Shot);
        thrownAt = Time.Now;
        NoteShot(isOrder);
        if (isOrder)
        {
            battlePrincessSkillGUI.Alive()?.ClearKickCount();
        }
        else
        {
            battlePrincessSkillGUI.Alive()?.SubKickCount();
            if (battleNpcSkillGUI.Alive() is not null)
                BattleNpcSkillSubKickCount();
        }
        shot.GoShotSkill();
        // Has to follow GoShotSkill, as it reads the skill that is current at this moment.
        shotSkillName = shot.mySkillManager.Alive()?.nowSkillScr.Alive()?.Name;
        battleShotLineManagerGUI.Alive()?.SetTarget(shot);
    }
}
