/*
 * Runs the whole way from a won wave to the next as one coroutine, which GoToNextWave leads and
 * the battle manager starts parts of. LeaveWave settles the old wave, EnterNextStage moves index
 * and field on, FillStage loads the enemies, Journey moves the view, and BringParty and ShowStage
 * finish the new wave before the state becomes Enter. battle.nowWaveIndex, field.Stage and
 * field.Waves change their meaning in EnterNextStage, so what is needed of the old wave is taken
 * before it. Forget clears the former wave if the battle is left in between.
 */
using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;
using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Battle.Manager;

/// <summary>The party leaves a wave that it has won, and goes on to the next one.</summary>
internal sealed class WaveChange(QorBattleManager battle)
{
    /// <summary>An effect of a stage's sensors; it would find units that are no longer there.</summary>
    const string SensorEffect = "Pansy_NoDamage_Effect";

    /// <summary>How long the last box of the anniversary gauge opens.</summary>
    const float GaugeBoxTime = 3;

    readonly BattleField field = battle.Field;

    /// <summary>Goes when the camera has left it.</summary>
    FormerWave? formerWave;

    /// <summary>
    /// Built once with this object and played again for each change of waves.
    /// </summary>
    internal WaveJourney Journey { get; } = new(battle);

    public IEnumerator GoToNextWave()
    {
        if (Run.IsAnniv17Gauge)
            yield return Wait.Seconds(GaugeBoxTime);
        battle.PauseMenu.FreeButton();
        while (battle.PauseMenu.IsOpen)
            yield return null;
        yield return battle.StartRoutine(nameof(IntervalsOf), IntervalsOf(field.Party));

        // Depends on the index of the wave being left, so it is asked before EnterNextStage and
        // then handed on to the steps that differ for an extra boss.
        var isExNext = Run.BattleData.CheckNextWaveIsEx(battle.nowWaveIndex);
        yield return LeaveWave(isExNext);
        // Taken before the field goes to the new wave; afterwards field.Stage no longer leads to
        // this one.
        var oldStage = field.Stage!;
        EnterNextStage();
        // Kept in a field and not in a local, so that Forget can still reach it when this
        // coroutine is broken off on the way.
        formerWave = new(battle);
        var survivors = new WaveSurvivors(battle);
        if (isExNext)
            yield return formerWave.RemoveObstacles();
        // Former wave and survivors have been noted by now. The new enemies are loaded only after
        // this, so they are not forgotten with the old ones.
        field.Forget();
        yield return FillStage();

        // The extra boss appears where the party stands, so the remaining objects there are removed first.
        if (isExNext)
        {
            yield return formerWave.Remove();
            oldStage.DispWavePrivateObject(false);
            yield return Journey.Play(oldStage, areHeadsShown: false);
        }
        else
        {
            field.Waves!.StartNextWave(battle.nowWaveIndex);
            // HasBoss is asked after FillStage and therefore means the new enemies. The old wave
            // is removed only when the journey is over.
            yield return Journey.Play(oldStage, areHeadsShown: !field.HasBoss);
            yield return formerWave.Remove();
        }
        // Comes after the journey and before the party is placed, so that healing since the
        // survivors were first noted still counts.
        survivors.NoteLateHealing();
        yield return BringParty(survivors);
        yield return ShowStage(oldStage, isExNext);
        battle.battleCameraScr.SetAllLimmit(true);
        battle.changeBattleState(BattleState.Enter);
    }

    /// <summary>Out for the rest of the battle.</summary>
    public void LeaveBehind(QorPlayerBattleController2 unit)
    {
        // The unit stays in the party's list but with 0 hp, its skill ended and its object
        // switched off. With DeadOut in place of Dead, LeaveWave does not pick it again in later
        // waves.
        unit.hpPower = 0;
        unit.SetNowMode(CharaMode.DeadOut);
        unit.GetSkillManager()?.EndSkill();
        unit.Object.SetActive(false);
        battle.battleRouletteGUI.Alive()?.DelIcon(unit.GetID());
    }

    /// <summary>The battle is left on the way.</summary>
    public void Forget()
    {
        // Does nothing before the first change of waves or when called twice. Unlike Remove it is
        // no coroutine, so the removal does not depend on further frames.
        formerWave?.RemoveNow();
        formerWave = null;
    }

    IEnumerator LeaveWave(bool isExNext)
    {
        battle.battleCameraScr.NotifyNextWaveState();
        battle.QuietBattle();
        battle.Tutorial.CloseTutorialPopup();
        if (!isExNext)
        {
            yield return null;
            // Only an ordinary wave waits for the enemies' skills here; for an extra boss this
            // wait and the celebration are left out.
            yield return SkillsOf(field.Enemies);
        }
        // Walks a copy, since getting up takes several frames and the party must not change under
        // a running foreach.
        foreach (var unit in field.Party.ToArray())
        {
            // The turn in which it would get up never ends. Some stand up in the next wave anyway, and as good as new.
            if (unit.Alive() is QorPlayerBattleController2 { nowMode: CharaMode.Dead, forceRestoreNextWave: false, GetsUp: true } fallen)
                yield return battle.StepsOf(fallen, fallen.StartResurrection());
        }
        yield return battle.TurnEnd.ServeSecondHelpings();
        // What goes on in the next wave has had this turn, too.
        battle.EffectClocks.EndTurn(field.Party);
        // Follows the resurrections, second helpings and effect clocks, so that their outcome is
        // part of what is kept.
        battle.Keeper.Keep();
        battle.battleStageGUI.Alive()?.ShowWindow(false);
        battle.battleHpManagerGUI.Alive()?.ShowAll(false);
        battle.HideSubWave();
        if (!isExNext)
            yield return Celebrate();
        // With this rule the dead stay Dead and nobody is left behind. Without it, a unit with
        // forceRestoreNextWave is the only kind of dead that is spared.
        if (battle.BattleRules.BringsFallenBack)
            yield break;
        foreach (var unit in field.Party)
        {
            if (unit.Alive() is QorPlayerBattleController2 { nowMode: CharaMode.Dead, forceRestoreNextWave: false } fallen)
                LeaveBehind(fallen);
        }
    }

    IEnumerator Celebrate()
    {
        battle.Victory.Rejoice(isOnTheWay: true);
        // Both waits are served one after the other: 2 for the stage and 1 for the battle hold the
        // party for 3 seconds. A value of 0.01 or less is skipped.
        if (field.Stage.Alive() is { winWaitTime: > 0.01f } stage)
            yield return Wait.Seconds(stage.winWaitTime);
        if (battle.nextWaveWinWaitTime > 0.01f)
            yield return Wait.Seconds(battle.nextWaveWinWaitTime);
    }

    void EnterNextStage()
    {
        // GoToWave reads the index below, so the next wave must be noted first.
        battle.NoteNextWave();
        foreach (var gimmick in field.Gimmicks)
            gimmick.Alive()?.disableOutCheck = true;
        field.GoToWave(battle.nowWaveIndex);
        battle.battleRouletteGUI.Alive()?.AllDelIcon();
        battle.battleDamageManagerGUI.Alive()?.DelAllDamage();
        battle.battleShotLineManagerGUI.Alive()?.DelAllShotLine();
        battle.battleShotLineManagerGUI.Alive()?.DelAllWeakPoint();
        if (battle.battlePrincessSkillGUIWindow.Alive() != null)
            Run.BattleData.PrincessDreamUsedNowWave = false;
    }

    /// <summary>Fills the stage with its enemies before it is shown.</summary>
    IEnumerator FillStage()
    {
        var stage = field.Stage!;
        stage.SetStageMode(QorStage2.StageMode.AllOn);
        stage.DispShip(false);
        yield return battle.StartRoutine(battle.Stages.LoadEnemies(isTakenUp: false));
        // A boss keeps everyone hidden for now, supporters included.
        if (!field.HasBoss)
            ShowNewcomers();
        battle.Music.Play(battle.nowWaveIndex);
        battle.PauseMenu.IsButtonKept = true;
        battle.PlayCameraParticle(true);
    }

    /// <summary>Shows enemies without an entrance before the camera arrives.</summary>
    void ShowNewcomers()
    {
        foreach (var enemy in field.Enemies)
        {
            if (enemy.Alive() != null && string.IsNullOrEmpty(enemy.GetLeadEnterSkillName()))
                enemy.SetDisplay(true, false);
        }
        foreach (var supporter in field.Supporters)
            supporter.Alive()?.SetDisplay(true, false);
    }

    IEnumerator BringParty(WaveSurvivors survivors)
    {
        field.DismissGuests();
        QorSkillPoolManager.Instance.Alive()?.RemoveParticleManager(SensorEffect, QorSkillPoolManager.ParticleStopMode.FadeOut);
        battle.PartyLine.PlacePrincess();
        yield return battle.StartRoutine(battle.PartyLine.PlaceParty());
        battle.SetInstallationEquipParam();
        // Stands between PlaceParty and the boxes: the survivors need the placed party, and the
        // boxes are measured on the final line.
        survivors.LineUp();
        battle.NortifySetupNextWaveState();
        battle.Boxes.LookAtEnemies();
        battle.Boxes.LookAtParty();
        yield return null;
    }

    IEnumerator ShowStage(QorStage2 oldStage, bool isEx)
    {
        // The ships are swapped in one step, so that one of them is seen. An extra wave keeps the
        // old ship unless its stage wants its own.
        if (!isEx || field.Stage!.CheckExWaveDispShip())
        {
            field.Stage!.DispShip(true);
            oldStage.DispShip(false);
        }
        yield return null;
        battle.ShowGauges();
        ShowNewWave();
        battle.UpdateArrowPosition();
        // Skipped for just one case, an extra wave with ArtDraw.
        if (!isEx || field.Waves!.sideDrawType != QorWaveStage.SideDrawType.ArtDraw)
        {
            field.Waves!.ActiveWave(battle.nowWaveIndex);
            yield return null;
        }
    }

    void ShowNewWave()
    {
        // The index is already that of the new wave. If the record has no data for it, the gauge
        // gets 0 as total hp.
        var (record, wave) = (Run.BattleData, battle.nowWaveIndex);
        var hasTiaras = QorBattleManager.CheckTiaraMode(wave);
        battle.battleStageGUI.Alive()?.NextWave(record.GetWaveData(wave)?.totalHp ?? 0,
            hasTiaras ? record.GetStageTiaraPutCount(wave) : record.GetStageCoinPutCount(wave),
            battle.CheckCoinSearch() || battle.IsExWaveBattle(), hasTiaras);
    }
}
