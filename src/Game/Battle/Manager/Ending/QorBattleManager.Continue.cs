/*
 * Continues a lost battle: continueOkProcess takes a red ticket, or nothing when the tutorial
 * grants it, and continueTicketOkProcess takes a continue ticket. Unless they refuse, both lead to
 * ContinueBattle, which readies windows, clock and missions and starts continueProcess. That
 * routine records each member's state by its place in playerUnits, clears the old party, loads new
 * units and hands the state back by the same place. So the record must be taken before
 * ForgetParty, and the new list has to keep the order of the old one.
 */
using System.Collections;
using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Game.Battle.Manager;

// A lost battle is continued: the party is made anew, while enemies, stage and wave stay.
public partial class QorBattleManager
{
    /// <summary>State of a member that is kept when the battle is continued.</summary>
    /// <param name="Revivals">Below 0: it can't revive.</param>
    readonly record struct ContinuedUnit(bool IsGrown, QorReviveController.SpriteRevivalTypes Icon, int Revivals, float RevivalValue)
    {
        public static ContinuedUnit Of(QorBattleController2 entry, bool powerUp)
        {
            // Anything but a living player unit still yields an entry, so that the places in the
            // list go on matching those of the new party.
            if (entry.Alive() is not QorPlayerBattleController2 unit)
                return new(powerUp, QorReviveController.SpriteRevivalTypes.None, -1, 0);
            // Growth lasts: a unit that had grown earlier stays grown even if this continue
            // doesn't pay for it.
            var kept = new ContinuedUnit(powerUp || unit.powerUpSweets, QorReviveController.SpriteRevivalTypes.None, -1, 0);
            // A transformed unit returns to the form that was brought into battle; state of the other form is lost.
            if (unit.GetTransformOwnerPlayerBattleController() is not { } owner || owner == unit)
                return kept;
            // Reached only if the owner is another controller than this unit. The revival state is
            // read from the unit that fought, and stays at None and -1 if that has no revive
            // controller.
            if (unit.GetReviveController() is { } lives)
                kept = kept with { Icon = lives.SpriteRevivalType, Revivals = lives.CurrentRevivalCount, RevivalValue = lives.CurrentRevivalValue };
            owner.CopySkillBuff(unit, false);
            return kept;
        }
    }

    /// <summary>Continues for a premium ticket, or for nothing when the tutorial gives it.</summary>
    IEnumerator continueOkProcess()
    {
        if (tutorialFreeContinue)
        {
            yield return StartRoutine(nameof(BattleTutorial.startTutorialSendServer), Tutorial.startTutorialSendServer());
            // Cleared once the server routine has ended, so the next continue goes through the
            // ticket check unless the flag is set again.
            tutorialFreeContinue = false;
            ContinueBattle(true);
            yield break;
        }
        // Checked before the pause and the payment, so a refusal takes no ticket and leaves the
        // battle lost.
        if (User.getTicket(true) < 1)
        {
            Refuse(NotEnoughTicketsText);
            yield break;
        }
        yield return Wait.Seconds(PayDelay);
        Tickets.ContinueBattle(BattleTickets.Payment.RedTickets);
        ShowTicketsAndClose(User.getTicket(true));
        ContinueBattle(true);
    }

    /// <summary>
    /// The way without growth: ContinueBattle(false) readies no skills, and only members that had
    /// already grown come back grown.
    /// </summary>
    IEnumerator continueTicketOkProcess()
    {
        if (User.ContinueTicketNum <= 0)
        {
            Refuse(NoContinueTicketText);
            yield break;
        }
        yield return Wait.Seconds(PayDelay);
        Tickets.ContinueBattle(BattleTickets.Payment.ContinueTickets);
        ShowTicketsAndClose(User.getTicket(true));
        ContinueBattle(false);
    }

    /// <param name="powerUpFlag">Paid with red tickets, which makes the party stronger.</param>
    void ContinueBattle(bool powerUpFlag)
    {
        StandStill();
        battleStageGUI.Alive()?.ShowWindow(false);
        battleHpManagerGUI.Alive()?.ShowWindow(false);
        // Against an extra boss the stage has been won already, and its time stands.
        if (drawStageClearTimeFlag && !IsExWaveBattle() && battleStageCrearTimeGUI.Alive() is { } clearTime)
        {
            // startLoseState stopped this clock, so it has to be started again here, unless its
            // time is marked as disabled: then it is only shown.
            if (clearTime.GetDisabledClearTimeFlag())
                clearTime.ShowWindow(true);
            else
                clearTime.ReStartMeasurement();
        }
        MissonFlagSet();
        StartRoutine(nameof(continueProcess), continueProcess(powerUpFlag));
    }

    /// <summary>The stage's missions, as the battle was planned.</summary>
    void MissonFlagSet()
    {
        // Without a planned list or a mission array the missions stay as they are. The shorter of
        // the two sets the end: with 3 planned and 2 places, the third is ignored.
        if (BattleRecord.BattlePlanningHash?.GetValueOrDefault("missions") is not JsonList planned || BattleRecord.missions is not { } missions)
            return;
        Log.Note("missions.Count = " + planned.Count);
        for (var i = 0; i < Math.Min(planned.Count, missions.Length); i++)
        {
            // The entries are untyped JSON values; a null becomes 0, and text that is no number
            // throws.
            missions[i] = Convert.ToInt32(planned[i]);
            if (missions[i] == (int)Mission.LowDamageClear)
                battleMenuMissionGUI.Alive()?.isMissionLowDamageClear = true;
        }
    }

    /// <summary>The party is made anew; enemies, stage and wave stay.</summary>
    IEnumerator continueProcess(bool powerUpFlag)
    {
        QorPrincessVoiceManager.Instance.Alive()?.PlayBattleContinueVoice(1, 1);
        princessUnit.Alive()?.ForceStopSkill();
        if (powerUpFlag)
        {
            battlePrincessSkillGUI.Alive()?.ChangeActiveSkillButton(PrincessType.Player);
            battlePrincessSkillGUI.Alive()?.ChangeActiveSkillButton(PrincessType.Friend);
            WaitingSkills.MakeReady();
        }
        // ConvertAll builds a list of its own, which outlives the clearing of playerUnits. If the
        // second of three members is dead, there are still three entries, and the third goes to
        // the third new unit.
        var before = playerUnits.ConvertAll(unit => ContinuedUnit.Of(unit, powerUpFlag));
        if (resumeRecoveryTurn)
            Entrance.WakeGimmicks();
        EffectClocks.EndForContinue();

        // Collected once into an array, so StartContinue and EndContinue reach the same pots
        // although the party is removed in between.
        IQorPotGimmickContinue[] pots = [.. gimmickUnits.Select(unit => unit.Alive()).OfType<IQorPotGimmickContinue>()];
        foreach (var pot in pots)
            pot.StartContinue();
        if (pots.Length > 0)
            yield return Wait.PhysicsStep;
        snedBattleContinueToAllPlayer(powerUpFlag);
        ParkParty(withPrincess: false);
        foreach (var pot in pots)
            pot.EndContinue();

        // Has to come before the loading, because it empties playerUnits, and ReviveParty expects
        // to find only new units there once the loading has been waited for.
        ForgetParty();
        NoteContinuing();
        if (IsScoreAttackActivityBattle())
            BattleRecord.ultimateInfo.AddContinueCount();
        ShowArrow(false);
        loadBattleStagePrincessResource();
        yield return StartRoutine(loadBattleStagePlayerResource());
        ReviveParty(before, powerUpFlag);

        SetCameraControl(true);
        dispMask(false);
        PauseMenu.FreeButton();
        nowWaveScr.Alive()?.NotifyBattleContinue();
        ReCreateNPCBuffList(false);
        battleMenuMissionGUI.Alive()?.SetContinueTimePosition();
        // The state changes last, when units, camera and windows are ready for play.
        changeBattleState(BattleState.Battle);
    }

    /// <summary>Gives the new units the state of those before the continue.</summary>
    void ReviveParty(List<ContinuedUnit> before, bool powerUpFlag)
    {
        SetInstallationEquipParam();
        for (var i = 0; i < playerUnits.Count; i++)
        {
            // A unit beyond the end of the old list gets a default entry, which isn't grown, so it
            // stays small even after a paid continue. The growth type matters only to entries that
            // are grown.
            if (playerUnits[i].Alive() is QorPlayerBattleController2 unit)
                TakeOver(unit, before.ElementAtOrDefault(i), powerUpFlag ? PowerUpType.ContinueMax : PowerUpType.Continue);
        }
        Entrance.WakeParty();
        // A second pass, so that buffs restart only after the whole party has been woken.
        foreach (var unit in playerUnits)
            unit.Alive()?.RestartSkillBuffReStart();
    }

    /// <summary>
    /// Drops what still refers to the old party. Of the things on the field only those with an ex
    /// bullet controller go back to the pool; the others stay.
    /// </summary>
    void ForgetParty()
    {
        foreach (var thing in FieldObjects())
        {
            if (thing.Get<QorExBulletBattleController>() != null)
                QorObjectPoolManager.Instance.Alive()?.Despawn(thing);
        }
        battleRouletteGUI.Alive()?.AllDelIcon();
        playerUnits.Clear();
        petUnits.Clear();
        Field.Shooter = null;
        battleCameraScr.NotifyContinueProcess();
        FinalSpell.Forget();
    }

    void TakeOver(QorPlayerBattleController2 unit, ContinuedUnit before, PowerUpType growth)
    {
        if (before.IsGrown)
        {
            // The scale is read after the growth has been started. A scale of 1.5 and a collider
            // height of 2 raise the unit by 0.5 * 2 = 1; a scale of 1 or less raises it by 0.
            unit.StartBodyScalingIn(growth, true);
            // Raises the grown unit, or it would stand in the ground.
            unit.Transform.Position += new Vector3(0, MathF.Max(unit.Transform.LocalScale.X - 1, 0) * unit.colliderHeight, 0);
        }
        if (before.Icon == QorReviveController.SpriteRevivalTypes.None)
            return;
        // The component is added first and the controller asked for afterwards. If the unit still
        // has none, the component is removed again and the unit goes on without revivals.
        var added = unit.Object.Add<QorReviveComponent>();
        if (unit.GetReviveController() is not { } lives)
        {
            Destroy(added);
            return;
        }
        (lives.SpriteRevivalType, lives.CurrentRevivalCount, lives.CurrentRevivalValue) = (before.Icon, before.Revivals, before.RevivalValue);
        battleHpManagerGUI.Alive()?.SetRevivalNumber(unit.GetID(), before.Revivals, true);
    }

    void snedBattleContinueToAllPlayer(bool powerUpFlag) => TellParty(unit => unit.NotifyBattleContinue(powerUpFlag));

    IEnumerator startContinueState()
    {
        yield break;
    }
}
