using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;

namespace Vantoria.Game.Battle.Manager;

// The turns of one wave: a unit is shot, then all sides act. When all foes are beaten, the frame step stops these routines.
public partial class QorBattleManager
{
    const float AllCharactersTime = 0.5f;
    const float AllCharactersSize = 3;

    /// <summary>Told while a treasure ship has no enemies but treasures left; the second one where they hide a wave to bet on.</summary>
    const int CoinsLeftText = 4000347, StrongroomText = 2095893;

    /// <summary>Turns since the state began; the first one has no buffs to count down.</summary>
    [Passing]
    int playedTurns;

    IEnumerator startBattleState()
    {
        Goal.WaitsForGimmicks = false;
        if (nowWaveScr.Alive() is { } wave)
            yield return wave.StartBattle(nowWaveIndex);
        PauseMenu.IsButtonKept = false;
        yield return FirstTurn.Begin();
        PrincessOrders.BeginWave(isTakenUp: resumeRecoveryTurn);
        playedTurns = 0;
        Hints.BeginWave();
        Pets.Forget();
        while (ShotOrder.IsAnybodyLeft())
        {
            yield return OpenTurn();
            yield return PlayerTurns.ChooseAndPull();
            if (nowShotPlayer.Alive() is null)
                continue;
            yield return PlayerTurns.Fly();
            if (Field.HasOrder)
            {
                yield return EndOrderedShot();
                continue;
            }
            yield return PlayAllSides();
            yield return EndTurn();
            if (FinalSpell.EndsBattle())
                break;
        }
        // Nobody is left to be thrown: the defeat, unless only the result counts here.
        yield return Goal.EndWithoutShooter();
    }

    /// <summary>Before each throw, also when the princess has ordered the last one.</summary>
    IEnumerator OpenTurn()
    {
        while (PauseMenu.HoldsTurn())
            yield return null;
        Footing.RaiseSunkMembers();
        Hints.ChooseUnit();
        if (battleStageGUI.Alive() is { } stageGui)
        {
            stageGui.DispKikCount();
            if (!PrincessOrders.IsKickCounted)
                stageGui.AddKickCount();
        }
        PrincessOrders.IsKickCounted = false;
        if (battleCameraScr.Alive() is { } camera)
        {
            camera.SetAutoCameraToPlayerArea(turnChangeCameraMoveTime, false, isCameraOut);
            camera.SetAllLimmit(true);
        }
        isCameraOut = false;
        SetCameraControl(true);
        ShotOrder.BeginTurn();
        PlayerTurns.BeginTurn();

        EndEffectsOfLastTurn();
        // Whoever has come to himself right now acts in this turn.
        Foes.WarnOfActs();
        if (IsTreasureShip && Field.AreEnemiesBeaten)
            Hints.TellNow(BattleRecord.CheckNextWaveIsPay(nowWaveIndex) ? StrongroomText : CoinsLeftText);
        else if (!IsBattleWaveType(BattleWaveType.Lupin))
            Hints.TellNext();
        ScoreAttackInitializeTapSkillParallelKillCount();
        ResetPlayerCharacterSkillSecondForce(true);
        yield return FirstTurn.WaitForHealing();
        Keeper.Keep();
        // The wheel would come in over a menu that was opened meanwhile.
        while (PauseMenu.HoldsTurn())
            yield return null;
    }

    /// <summary>A shot that the princess ordered is no turn of its own.</summary>
    void EndEffectsOfLastTurn()
    {
        if (playedTurns > 0)
        {
            if (!PrincessOrders.WasLast)
                EffectClocks.EndTurn(playerUnits, supporterUnits);
            if (FinalSpell.IsExpected)
                FinalSpell.Warn();
        }
        if (!resumeRecoveryTurn && !PrincessOrders.WasLast)
            EffectClocks.EndTurn(enemyUnits);
    }

    /// <summary>
    /// What friends do by themselves is known from the turns before: the more of them act, and the longer the throw was, the faster time goes until the
    /// next one.
    /// </summary>
    void Hasten()
    {
        const float each = .18f, perSecond = .2f, usualThrow = 2, most = .7f;
        var friends = playerUnits.Count(static unit => unit.Alive() is { battleTurn: > 0 } friend && friend.Check2ndSkillExec());
        if (friends > 0)
            pace.Alive()?.Usual = 1 + MathF.Min(friends * each + MathF.Max(PlayerTurns.SecondsSinceThrow - usualThrow, 0) * perSecond, most);
    }

    IEnumerator PlayAllSides()
    {
        PrincessOrders.WasLast = false;
        Hasten();
        if (battleTurn > 1 || supporterUnits.Count > 0)
        {
            ShowAllCharacters(null);
            yield return Pause(nextTurnCameraIntervalTime);
        }
        TurnEnd.Begin();
        Pets.Begin();
        if (supporterUnits.Count > 0 && IsBattleWaveType(BattleWaveType.Normal))
        {
            yield return Pets.Rest();
            yield return PlaySupporters();
        }

        yield return StartRoutine(nameof(startPlayer2ndSkill), startPlayer2ndSkill());
        yield return Pets.Rest();
        yield return Pause(playerToEnemyIntervalTime);
        yield return StartRoutine(nameof(SkillFinishesOf), SkillFinishesOf(playerUnits));
        yield return Watch.StartPursuit(staysAwake: false);
        if (supporterUnits.Count > 0 && IsBattleWaveType(BattleWaveType.Lupin) && battleTurn >= 2)
            yield return PlaySupporters();

        if (nowStageScr.Alive()?.waitAllPlayerActionForEnemyTurn == true)
            yield return StartRoutine(nameof(ActionsOf), ActionsOf(playerUnits));
        yield return StartRoutine(nameof(startEnemy2ndSkill), startEnemy2ndSkill());

        if (nowWaveScr.Alive() is { } wave)
        {
            if (wave.waitAllPlayerActionForGimmickTurn)
                yield return StartRoutine(nameof(ActionsOf), ActionsOf(playerUnits));
            Goal.WaitsForGimmicks = true;
            yield return StepsOf(wave, wave.StartGimmickTurn(battleTurn, nowWaveIndex));
            Goal.WaitsForGimmicks = false;
        }
        yield return StartRoutine(nameof(startGimmick2ndSkill), startGimmick2ndSkill());
    }

    IEnumerator PlaySupporters()
    {
        yield return StartRoutine(nameof(startSupporter2ndSkill), startSupporter2ndSkill());
        yield return Wait.Seconds(supporterToPlayerIntervalTime);
    }

    IEnumerator EndTurn()
    {
        while (Time.Now < TurnEnd.Earliest)
            yield return null;
        yield return StartRoutine(nameof(IntervalsOf), IntervalsOf(playerUnits));
        yield return StartRoutine(nameof(TurnEnd.TellParty), TurnEnd.TellParty());
        if (FinalSpell.IsExpected)
            yield return FinalSpell.Play();
        yield return Pause(turnEndIntervalTime);
        pace.Alive()?.Usual = 1;
        NoteTurnEnd();
        playedTurns++;
    }

    /// <summary>Ends the shot of a unit that the princess summoned: no other unit acts, and the same turn goes on.</summary>
    IEnumerator EndOrderedShot()
    {
        yield return Summons.PlayThoseOfShot(shotCount - 1);
        yield return PrincessOrders.FadeOut();
        PrincessOrders.WasLast = Goal.WaitsForGimmicks = true;
        foreach (var entry in gimmickUnits.ToArray())
        {
            if (entry.Alive() is QorFrontierGimmickBattleController gimmick && gimmick.IsActive())
                yield return StepsOf(gimmick, gimmick.WaitForUpdatingByGimmickTurn());
        }
        Goal.WaitsForGimmicks = false;
        // The wave ends in the next frame: what the next turn would tell belongs to foes and gimmicks that are gone.
        while (Goal.IsReached)
            yield return null;
    }

    internal void ShowAllCharacters(Transform? target) => battleCameraScr.Alive()?.SetAutoCameraToAllCharacter(
        AllCharactersTime, target, AllCharactersSize, false, false, Qor2DCameraController.EndLimitMode.None, true);

    internal void ShowGimmicks(List<QorBattleController2> gimmicks) => battleCameraScr.Alive()?.SetAutoCameraToBoundingBox(
        Boxes.EverybodyWith(gimmicks), AllCharactersTime, null, false, false, Qor2DCameraController.EndLimitMode.None, true);
}
