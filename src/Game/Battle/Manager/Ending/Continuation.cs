/*
 * Replaces the party of a lost battle inside the running one. Begin stops the manager's routines,
 * restores the planned missions and starts BringNewParty, which does the rest over several frames.
 * That routine records each member as a ContinuedUnit, parks the old units, empties the field's
 * lists, places new units and hands the recorded state over by position in the party. Recording
 * has to come before parking and clearing, and the battle state returns to Battle only once the
 * new party stands. Payment is settled by the caller beforehand.
 */
using System.Collections;
using BattleState = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;
using PrincessType = Vantoria.Game.Battle.Units.Princess.QorPrincessBattleController2.PrincessType;

namespace Vantoria.Game.Battle.Manager;

/// <summary>A lost battle goes on: the party is made anew, while enemies, stage and wave stay.</summary>
internal sealed class Continuation(QorBattleManager battle)
{
    readonly BattleField field = battle.Field;

    /// <summary>State of a member that is kept when the battle is continued.</summary>
    /// <param name="Revivals">Below 0: it can't revive.</param>
    readonly record struct ContinuedUnit(bool IsGrown, QorReviveController.SpriteRevivalTypes Icon, int Revivals, float RevivalValue)
    {
        public static ContinuedUnit Of(QorBattleController2 entry, bool powerUp)
        {
            // Entries that are gone or are no player unit still yield a record, so that the list
            // keeps one per place in the party and the positions stay matched.
            if (entry.Alive() is not QorPlayerBattleController2 unit)
                return new(powerUp, QorReviveController.SpriteRevivalTypes.None, -1, 0);
            var kept = new ContinuedUnit(powerUp || unit.powerUpSweets, QorReviveController.SpriteRevivalTypes.None, -1, 0);
            // A transformed unit returns to the form that was brought into battle; state of the other form is lost.
            if (unit.GetTransformOwnerPlayerBattleController() is not { } owner || owner == unit)
                return kept;
            // Reached only by a transformed unit. Its revival state and skill buffs are taken from
            // the transformed form; a unit in its own form leaves with icon None and -1 revivals,
            // which TakeOver reads as nothing to restore.
            if (unit.GetReviveController() is { } lives)
                kept = kept with { Icon = lives.SpriteRevivalType, Revivals = lives.CurrentRevivalCount, RevivalValue = lives.CurrentRevivalValue };
            owner.CopySkillBuff(unit, false);
            return kept;
        }
    }

    /// <param name="makesStronger">Paid with red tickets.</param>
    public void Begin(bool makesStronger)
    {
        // Must precede StartRoutine below, or it would end the new routine as well. A calling
        // routine is ended too, so nothing after its call to Begin may rely on a later yield.
        battle.StandStill();
        battle.battleStageGUI.Alive()?.ShowWindow(false);
        battle.battleHpManagerGUI.Alive()?.ShowWindow(false);
        // Against an extra boss the stage has been won already, and its time stands.
        if (battle.drawStageClearTimeFlag && !battle.IsExWaveBattle() && battle.battleStageCrearTimeGUI.Alive() is { } clearTime)
        {
            // The defeat stopped the measurement. It runs on only while the clear time still
            // counts; otherwise just the window comes back.
            if (clearTime.GetDisabledClearTimeFlag())
                clearTime.ShowWindow(true);
            else
                clearTime.ReStartMeasurement();
        }
        TakeMissions();
        battle.StartRoutine(BringNewParty(makesStronger));
    }

    /// <summary>The stage's missions, as the battle was planned.</summary>
    void TakeMissions()
    {
        var record = Run.BattleData;
        if (record.BattlePlanningHash?.GetValueOrDefault("missions") is not JsonList planned || record.missions is not { } missions)
            return;
        Log.Note("missions.Count = " + planned.Count);
        // The shorter of the two lists sets the limit: with 3 planned missions and 2 slots, only
        // slots 0 and 1 are written.
        for (var i = 0; i < Math.Min(planned.Count, missions.Length); i++)
        {
            missions[i] = Convert.ToInt32(planned[i]);
            if (missions[i] == (int)Mission.LowDamageClear)
                battle.battleMenuMissionGUI.Alive()?.isMissionLowDamageClear = true;
        }
    }

    IEnumerator BringNewParty(bool makesStronger)
    {
        QorPrincessVoiceManager.Instance.Alive()?.PlayBattleContinueVoice(1, 1);
        field.Princess.Alive()?.ForceStopSkill();
        if (makesStronger)
        {
            battle.battlePrincessSkillGUI.Alive()?.ChangeActiveSkillButton(PrincessType.Player);
            battle.battlePrincessSkillGUI.Alive()?.ChangeActiveSkillButton(PrincessType.Friend);
            battle.WaitingSkills.MakeReady();
        }
        // ConvertAll makes a separate list, which outlives the clearing of field.Party. It also
        // copies buffs to the owners of transformed units, so it has to run while the old units
        // are still in place.
        var before = field.Party.ConvertAll(unit => ContinuedUnit.Of(unit, makesStronger));
        if (battle.resumeRecoveryTurn)
            battle.Entrance.WakeGimmicks();
        battle.EffectClocks.EndForContinue();

        // Collected once into an array, so that the same pots get both StartContinue and
        // EndContinue although a physics step passes between them.
        IQorPotGimmickContinue[] pots = [.. field.Gimmicks.Select(unit => unit.Alive()).OfType<IQorPotGimmickContinue>()];
        foreach (var pot in pots)
            pot.StartContinue();
        if (pots.Length > 0)
            yield return Wait.PhysicsStep;
        field.TellParty(unit => unit.NotifyBattleContinue(makesStronger));
        battle.PartyLine.Park(withPrincess: false);
        foreach (var pot in pots)
            pot.EndContinue();

        // The lists are emptied after the old units were notified and parked, and before
        // PlaceParty, because ReviveParty goes through field.Party and must meet only new units.
        ForgetParty();
        battle.NoteContinuing();
        if (battle.IsScoreAttackActivityBattle())
            Run.BattleData.ultimateInfo.AddContinueCount();
        battle.ShowArrow(false);
        battle.PartyLine.PlacePrincess();
        yield return battle.StartRoutine(battle.PartyLine.PlaceParty());
        ReviveParty(before, makesStronger ? PowerUpType.ContinueMax : PowerUpType.Continue);

        battle.SetCameraControl(true);
        battle.dispMask(false);
        battle.PauseMenu.FreeButton();
        field.Waves.Alive()?.NotifyBattleContinue();
        battle.ReCreateNPCBuffList(false);
        battle.battleMenuMissionGUI.Alive()?.SetContinueTimePosition();
        battle.changeBattleState(BattleState.Battle);
    }

    void ForgetParty()
    {
        foreach (var thing in field.Things())
        {
            if (thing.Get<QorExBulletBattleController>() != null)
                QorObjectPoolManager.Instance.Alive()?.Despawn(thing);
        }
        battle.battleRouletteGUI.Alive()?.AllDelIcon();
        field.Party.Clear();
        field.Pets.Clear();
        field.Shooter = null;
        battle.battleCameraScr.NotifyContinueProcess();
        battle.FinalSpell.Forget();
    }

    /// <summary>Gives the new units the state of those before the continue.</summary>
    void ReviveParty(List<ContinuedUnit> before, PowerUpType growth)
    {
        battle.SetInstallationEquipParam();
        for (var i = 0; i < field.Party.Count; i++)
        {
            // Place i takes over from the old place i, so the new party has to stand in the same
            // order. A place without a predecessor gets a default record, which is not grown.
            if (field.Party[i].Alive() is QorPlayerBattleController2 unit)
                TakeOver(unit, before.ElementAtOrDefault(i), growth);
        }
        battle.Entrance.WakeParty();
        foreach (var unit in field.Party)
            unit.Alive()?.RestartSkillBuffReStart();
    }

    void TakeOver(QorPlayerBattleController2 unit, ContinuedUnit before, PowerUpType growth)
    {
        if (before.IsGrown)
        {
            // The lift below uses the scale as it is after this call. Scale 1.5 with a collider
            // height of 2 raises the unit by 1; a scale of 1 or less raises it by 0.
            unit.StartBodyScalingIn(growth, true);
            // Raises the grown unit, or it would stand in the ground.
            unit.Transform.Position += new Vector3(0, MathF.Max(unit.Transform.LocalScale.X - 1, 0) * unit.colliderHeight, 0);
        }
        if (before.Icon == QorReviveController.SpriteRevivalTypes.None)
            return;
        // The controller is asked for only once the component is there. If there is still none,
        // the component is removed again and the revivals are dropped.
        var added = unit.Object.Add<QorReviveComponent>();
        if (unit.GetReviveController() is not { } lives)
        {
            Objects.Destroy(added);
            return;
        }
        (lives.SpriteRevivalType, lives.CurrentRevivalCount, lives.CurrentRevivalValue) = (before.Icon, before.Revivals, before.RevivalValue);
        battle.battleHpManagerGUI.Alive()?.SetRevivalNumber(unit.GetID(), before.Revivals, true);
    }
}
