/*
 * Plays the turns of supporters and pets. startSupporter2ndSkill makes one pass for normal turns
 * and another for extra attacks, and its local Act takes a supporter through camera, wait and blow
 * before the next one begins. Pets instead start together in startPetSkill and are then waited for
 * in turn. petsEnd stands for the pets' part of the turn, and WaitForPets holds others back until
 * it is done, such as the summons of the latest shot.
 */
using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;
using CameraMode = Vantoria.Game.Battle.Cameras.QorBattleCameraFocusInfo.CameraMode;

namespace Vantoria.Game.Battle.Manager;

// Supporters of the stage and pets: they fight on the party's side in turns of their own.
public partial class QorBattleManager
{
    /// <summary>
    /// A stage's actionWaitTime below this counts as no wait, so a value of 0 costs no pause.
    /// </summary>
    const float ShortestSupporterWait = 0.01f;

    internal IEnumerator startSupporter2ndSkill()
    {
        // Shared by both passes through Act, so the stage's opening camera and wait come once,
        // before the first supporter that really acts, even if that happens in the second pass.
        var hasBegun = false;
        foreach (var unit in supporterUnits.ToArray())
            yield return Act(unit, oneMore: false);

        var hasWaited = false;
        foreach (var entry in supporterUnits.ToArray())
        {
            if (entry.Alive()?.CheckOneMoreAttack() != true)
                continue;
            // The pause comes once, and only if somebody has an extra attack. That supporter may
            // go in the meantime, hence the second check below.
            if (!hasWaited)
                yield return Wait.Seconds(supporterToPlayerIntervalTime);
            hasWaited = true;
            if (entry.Alive() is not { } unit)
                continue;
            UseOneMoreAttack(unit);
            yield return Act(unit, oneMore: true);
        }

        IEnumerator Act(QorBattleController2? entry, bool oneMore)
        {
            if (entry.Alive() is not { } unit || !unit.Check2ndSkillExec())
                yield break;
            unit.DeleteFeature(UnitFeature.OneMoreAttack);
            // A count of 0 rises to 1 and passes the test below; one that starts at -1 reaches
            // only 0 and sits this turn out, without moving the camera.
            unit.AddBattleTurn();
            // Unlike units that were shot, supporters act in their first turn.
            if (unit.battleTurn < 1)
                yield break;
            if (!hasBegun)
                yield return PrepareSupporter(nowStageScr.Alive()?.supporterStartControll, unit);
            hasBegun = true;
            yield return PrepareSupporter(nowStageScr.Alive()?.supporterActionControll, unit);
            yield return PlaySupporter(unit, oneMore);
        }
    }

    /// <summary>What pets do in this turn. Meanwhile the first friend sets out.</summary>
    [Passing]
    Routine? petsEnd;

    IEnumerator WaitForPets()
    {
        // A petsEnd of null fails the pattern just as a finished one does, and in both cases
        // nobody waits.
        if (petsEnd is { Done: false })
            yield return petsEnd;
    }

    /// <summary>They begin together: what each of them does is seen on whom it helps or strikes.</summary>
    IEnumerator startPetSkill()
    {
        // FindAll makes a new list, so the loop that waits handles the same pets as the loop that
        // starts them. The first loop has no yield, which is why they all begin in one frame.
        var pets = petUnits.FindAll(static pet => pet.Alive()?.IsRunning() == true);
        foreach (var pet in pets)
        {
            pet.AddBattleTurn();
            pet.SetNowMode(CharaMode.SecondSkill);
            if (pet is QorFirstTimeOnlySkillPetBattleController { isFastTimeOnlySkill: true } first)
                first.GoFirstTimeOnlySkill();
            else
                pet.GoNormalSkill();
        }
        foreach (var pet in pets)
        {
            yield return IntervalOf(pet);
            StandBy(pet);
        }
        yield return Pause(petTosupporterIntervalTime);
    }

    /// <summary>Points the camera at the target that the stage sets for the supporter's action.</summary>
    void setSupporterPreCamera(QorStage2.SupporterTimeControll? sinfo, QorBattleController2? bc)
    {
        if (sinfo is null || bc == null)
            return;
        if (sinfo.cameraMode == QorStage2.SupporterCameraMode.TargetObject)
        {
            Log.Error("未対応:setSupporterPreCamera() cameraMode:TargetObject");
            return;
        }
        // The nullable type lets a mode without a counterpart give null, and the camera then stays
        // as it is.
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
        if (mode is { } camera)
            bc.AdjustBattleCamera(camera, sinfo.cameraHokanTime, 0, null, false, false, Qor2DCameraController.EndLimitMode.None, false);
    }

    public bool IsThief(QorBattleController2? unit) => unit.Alive() is QorSupporterBattleController2 { m_StealDropItem: true };

    IEnumerator PrepareSupporter(QorStage2.SupporterTimeControll? info, QorBattleController2 unit)
    {
        if (info is null)
            yield break;
        // The camera is sent off first, so that the wait runs while it travels.
        setSupporterPreCamera(info, unit);
        if (info.actionWaitTime >= ShortestSupporterWait)
            yield return Wait.Seconds(info.actionWaitTime);
    }

    IEnumerator PlaySupporter(QorBattleController2 unit, bool oneMore)
    {
        if (unit.Alive() is null)
            yield break;
        var byBuff = unit.IsBuff2ndAttack();
        if (!byBuff)
            unit.SelectNormalSkill();
        if (unit.IsRunning())
        {
            unit.SetNowMode(CharaMode.SecondSkill);
            if (byBuff)
            {
                unit.GoBuff2ndAttack();
            }
            else
            {
                // Put on before the skill starts and taken off after the interval, so it covers
                // this one attack.
                if (oneMore)
                    unit.AddFeature(UnitFeature.OneMoreAttack);
                unit.GoNormalSkillNowIndex();
            }
        }
        yield return IntervalOf(unit);
        StandBy(unit);
        if (oneMore)
            unit.Alive()?.DeleteFeature(UnitFeature.OneMoreAttack);
    }
}
