/*
 * Lets the supporters act one after another, in two passes: first a regular turn for those able to
 * act, then another for those that have one more attack. Both passes go through Act, which counts
 * the turn, prepares camera and pause from the stage's settings, and hands over to PlaySupporter
 * for the skill itself. Act shares hasBegun with Play, so the stage's start setting is used at
 * most once in a run.
 */
using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;
using CameraMode = Vantoria.Game.Battle.Cameras.QorBattleCameraFocusInfo.CameraMode;

namespace Vantoria.Game.Battle.Manager;

/// <summary>The turn of the stage's supporters, who fight on the party's side or only for themselves.</summary>
internal sealed class SupporterTurns(QorBattleManager battle)
{
    const float ShortestSupporterWait = 0.01f;

    public IEnumerator Play()
    {
        var hasBegun = false;
        // Runs over a copy, because supporterUnits may change while a unit acts and the loop is
        // suspended.
        foreach (var unit in battle.supporterUnits.ToArray())
            yield return Act(unit, oneMore: false);

        var hasWaited = false;
        foreach (var entry in battle.supporterUnits.ToArray())
        {
            if (entry.Alive()?.CheckOneMoreAttack() != true)
                continue;
            if (!hasWaited)
                yield return Wait.Seconds(battle.supporterToPlayerIntervalTime);
            hasWaited = true;
            // Looked up again, since the unit may have gone during the pause above, which comes
            // only once, before the first extra attack.
            if (entry.Alive() is not { } unit)
                continue;
            FriendTurns.UseOneMoreAttack(unit);
            yield return Act(unit, oneMore: true);
        }

        IEnumerator Act(QorBattleController2? entry, bool oneMore)
        {
            if (entry.Alive() is not { } unit || !unit.Check2ndSkillExec())
                yield break;
            // Cleared here even for an extra attack; PlaySupporter sets it again just for the
            // length of that skill.
            unit.DeleteFeature(UnitFeature.OneMoreAttack);
            unit.AddBattleTurn();
            // Unlike units that were shot, supporters act in their first turn.
            if (unit.battleTurn < 1)
                yield break;
            // Units that left above do not use up the start setting: it goes to the first one that
            // really acts, even if that is the third in the list.
            if (!hasBegun)
                yield return PrepareSupporter(battle.nowStageScr.Alive()?.supporterStartControll, unit);
            hasBegun = true;
            yield return PrepareSupporter(battle.nowStageScr.Alive()?.supporterActionControll, unit);
            yield return PlaySupporter(unit, oneMore);
        }
    }

    /// <summary>Points the camera at the target that the stage sets for the supporter's action.</summary>
    static void setSupporterPreCamera(QorStage2.SupporterTimeControll? sinfo, QorBattleController2? bc)
    {
        if (sinfo is null || bc == null)
            return;
        if (sinfo.cameraMode == QorStage2.SupporterCameraMode.TargetObject)
        {
            Log.Error("未対応:setSupporterPreCamera() cameraMode:TargetObject");
            return;
        }
        CameraMode? mode = sinfo.cameraMode switch
        {
            QorStage2.SupporterCameraMode.Character => CameraMode.CharacterLock,
            QorStage2.SupporterCameraMode.AllAndCharacter => CameraMode.AllAndCharacter,
            QorStage2.SupporterCameraMode.AllSupporterAndCharacter => CameraMode.AllSupporterAndCharacter,
            QorStage2.SupporterCameraMode.AllEnemyAndCharacter => CameraMode.AllEnemyAndCharacter,
            QorStage2.SupporterCameraMode.AllSupporter => CameraMode.AllSupporter,
            QorStage2.SupporterCameraMode.AllEnemy => CameraMode.AllEnemy,
            _ => null,
        };
        // A mode without a counterpart gives null, and the camera stays as it is.
        if (mode is { } camera)
            bc.AdjustBattleCamera(camera, sinfo.cameraHokanTime, 0, null, false, false, Qor2DCameraController.EndLimitMode.None, false);
    }

    static IEnumerator PrepareSupporter(QorStage2.SupporterTimeControll? info, QorBattleController2 unit)
    {
        if (info is null)
            yield break;
        setSupporterPreCamera(info, unit);
        // A wait of 0.005 is skipped, one of 0.01 is kept; the camera is set in both cases.
        if (info.actionWaitTime >= ShortestSupporterWait)
            yield return Wait.Seconds(info.actionWaitTime);
    }

    static IEnumerator PlaySupporter(QorBattleController2 unit, bool oneMore)
    {
        if (unit.Alive() is null)
            yield break;
        // Read once before the skill starts, so that choosing and starting the skill follow the
        // same branch.
        var byBuff = unit.IsBuff2ndAttack();
        if (!byBuff)
            unit.SelectNormalSkill();
        // A unit that is not running skips its skill but still passes through the interval and
        // StandBy below.
        if (unit.IsRunning())
        {
            unit.SetNowMode(CharaMode.SecondSkill);
            if (byBuff)
            {
                unit.GoBuff2ndAttack();
            }
            else
            {
                if (oneMore)
                    unit.AddFeature(UnitFeature.OneMoreAttack);
                unit.GoNormalSkillNowIndex();
            }
        }
        yield return IntervalOf(unit);
        StandBy(unit);
        // The unit may have gone during the interval, so it is checked before the mark of the
        // extra attack is taken off.
        if (oneMore)
            unit.Alive()?.DeleteFeature(UnitFeature.OneMoreAttack);
    }
}
