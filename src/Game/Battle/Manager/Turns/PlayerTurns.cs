/*
 * Leads one shot from the choice to the landing: BeginTurn resets the princess, ChooseAndPull
 * waits until a unit has been kicked, and Fly releases it and waits for its landing, in that
 * order. They share field.Shooter, which can become null or another unit during a wait and is
 * therefore read anew after it. Release also keeps the flight's skill, which Fly stops at the
 * landing, and the time of the throw.
 */
using System.Collections;
using static Vantoria.Game.Battle.Manager.Waits;

namespace Vantoria.Game.Battle.Manager;

/// <summary>The player's part of a turn: somebody is chosen, pulled and let go, until he has landed.</summary>
[Passing]
internal sealed class PlayerTurns(QorBattleManager battle)
{
    const float HpGaugeTime = 3;

    readonly BattleField field = battle.Field;

    /// <summary>Plays as long as the unit flies.</summary>
    string? flightSkill;

    /// <summary>
    /// On the game clock. It is 0 until the first throw, and SecondsSinceThrow then gives the
    /// clock's whole time.
    /// </summary>
    float thrownAt;

    public float SecondsSinceThrow => Time.Now - thrownAt;

    public void BeginTurn()
    {
        SetPrincessMode(CharaMode.Set);
        flightSkill = null;
    }

    /// <summary>Waits until the princess has kicked the selected unit, or until no unit is left to select.</summary>
    public IEnumerator ChooseAndPull()
    {
        // Each pass is one attempt: a pull that is taken back puts the unit in Set, and the player
        // chooses again.
        do
        {
            // The called unit is gone before its shot; this turn's own is still to come.
            if (field.HasOrder && field.Shooter == null)
                battle.PrincessOrders.Dismiss();
            // Asked anew after Dismiss. While an order stands, its unit is the one to shoot and no
            // choice opens.
            if (!field.HasOrder)
                battle.Choice.Open();
            while (field.Shooter == null)
            {
                // All units of the line may have fallen, also while the roulette is open.
                if (!battle.ShotOrder.IsAnybodyLeft())
                    yield break;
                battle.Keeper.KeepLateBlows();
                yield return null;
            }
            battle.HideBattleTotalDamageManager();
            if (battle.Tutorial.startTutorialPreShot())
                yield return battle.StartRoutine(nameof(BattleTutorial.waitTutorialPreShot), battle.Tutorial.waitTutorialPreShot());

            // Until the pull begins, the player may still select another unit.
            while (field.Shooter.Alive() is { } chosen && chosen.nowMode != CharaMode.Pull)
            {
                battle.Keeper.KeepLateBlows();
                yield return null;
            }
            battle.Choice.Close();
            battle.battleShotLineManagerGUI.Alive()?.ShowWeakPoint();
            SetPrincessMode(CharaMode.Pull);
            // The princess follows the pull frame by frame until the unit leaves this mode,
            // whether it is let go or put back.
            while (field.Shooter.Alive() is { nowMode: CharaMode.Pull } pulled)
            {
                field.Princess.Alive()?.SetShotVector(pulled.GetShotVector());
                yield return null;
            }
            if (field.Shooter.Alive() is not { } letGo || letGo.nowMode == CharaMode.Set)
            {
                SetPrincessMode(CharaMode.Set);
                field.Shooter.Alive()?.StopSkill();
                // In a do loop this leads to the condition at the end, which holds for a missing
                // unit and for one in Set, so another attempt begins.
                continue;
            }
            SetPrincessMode(CharaMode.ShotWait);
            battle.isInBattleTime = true;
            var patience = new Patience();
            // The wait also ends when With returns false, even if the princess is still in one of
            // these modes.
            while (field.Princess.Alive()?.nowMode is CharaMode.ShotWait or CharaMode.Shot && patience.With(field.Princess))
                yield return null;
        }
        while (field.Shooter == null || field.Shooter.nowMode == CharaMode.Set);
    }

    void SetPrincessMode(CharaMode mode) => field.Princess.Alive()?.SetNowMode(mode);

    public IEnumerator Fly()
    {
        battle.Watch.IsAwake = true;
        battle.ScoreAttack.NoteShotOf(field.Shooter);
        // Kept from before the flight, because the unit that lands may be another one, while the
        // icon to delete below belongs to the one that was thrown. It stays 0 if there was nobody
        // to throw.
        var shotId = 0;
        if (field.Shooter.Alive() is { } shot)
        {
            shotId = shot.GetID();
            Release(shot);
            yield return null;
        }
        // Another unit may take over the flight.
        var patience = new Patience();
        while (field.Shooter.Alive()?.IsShot() == true && patience.With(field.Shooter))
        {
            yield return null;
            // A lesson holds the flight until the player has read it and taps.
            if (battle.Tutorial.CheckTutorialTapPhase())
                patience = new();
        }
        if (field.Shooter.Alive() is { isLate: true } late)
            StandBy(late);

        if (field.Shooter.Alive() is { } landed)
        {
            // Empty if the throw had no current skill; then there is nothing to stop.
            if (!string.IsNullOrEmpty(flightSkill))
                landed.StopSkill(flightSkill);
            landed.myAvatar.Alive()?.StopSkillAnimation("jump", false);
            battle.battleHpManagerGUI.Alive()?.ShowId(landed.GetID(), HpGaugeTime);
        }
        battle.battleShotLineManagerGUI.Alive()?.ResetTarget();
        if (field.Shooter.Alive() is { } still)
            yield return battle.StartRoutine(nameof(SkillEnd), SkillEnd(still));
        // After SkillEnd, so that the head start lasts for the whole shot. SpendHeadStart accepts
        // null, in case the unit is gone.
        FriendTurns.SpendHeadStart(field.Shooter);

        battle.battleRouletteGUI.Alive()?.DelIcon(shotId);
        battle.ScoreAttack.EndShot();
        // The whole party hears of the end, not just the unit that was shot. Those that need time
        // are waited for one after the other.
        foreach (var entry in field.Party.ToArray())
        {
            if (entry.Alive() is not { } unit)
                continue;
            unit.NotifyTapSkillEnd(out var needWait);
            if (needWait)
                yield return battle.StepsOf(unit, unit.ProcessAfterTapSKillEnd());
        }
        yield return battle.Watch.StartPursuit(staysAwake: true);
    }

    void Release(QorPlayerBattleController2 shot)
    {
        // Read once, so that both decisions below agree even if a call in between changes the
        // order. An ordered shot leaves the effect clocks, the rest after a shot and the count of
        // kicks alone.
        var isOrder = field.HasOrder;
        // Taken before NoteShot. FriendTurns plays the orders from 0 up to shotCount, so a unit
        // thrown at a count of 2 is the third to strike.
        shot.atkOrder = battle.shotCount;
        shot.ResetScoreWeakHitCount();
        if (!isOrder)
        {
            battle.EffectClocks.BeginShot();
            battle.Friends.EndHeadStartsInLine();
            if (battle.BattleRules.Rest.IsForbidShotBattle)
                shot.AddForbidShotBuff(battle.BattleRules.Rest);
            battle.EffectClocks.EndActs(field.Party, field.Supporters);
        }
        shot.SetNowMode(CharaMode.Shot);
        thrownAt = Time.Now;
        battle.NoteShot(isOrder);
        if (isOrder)
        {
            battle.battlePrincessSkillGUI.Alive()?.ClearKickCount();
        }
        else
        {
            battle.battlePrincessSkillGUI.Alive()?.SubKickCount();
            if (battle.battleNpcSkillGUI.Alive() is not null)
                battle.WaitingSkills.CountKick();
        }
        shot.GoShotSkill();
        // Read after GoShotSkill, so that it names the skill of this flight and not one from
        // before.
        flightSkill = shot.mySkillManager.Alive()?.nowSkillScr.Alive()?.Name;
        battle.battleShotLineManagerGUI.Alive()?.SetTarget(shot);
    }
}
