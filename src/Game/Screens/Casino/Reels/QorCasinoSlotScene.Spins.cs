using System.Collections;
using SLOT_STATE = Vantoria.Game.Data.Running.QorCasinoSlotData.SLOT_STATE;

namespace Vantoria.Game.Screens.Casino.Reels;

// Single spins, and automatic ones until the player stops them.
public partial class QorCasinoSlotScene
{
    /// <summary>Seconds between two spins, and in which the next visit of a guest is announced.</summary>
    const float Pause = 0.1f, GuestTime = 1;

    /// <summary>Free spins always follow, others while the reels play by themselves.</summary>
    IEnumerator Play()
    {
        do
        {
            if (!Casino.IsCasinoToken())
                yield return SendCasinoSlotPlanning();
            if (!Casino.IsCasinoToken() || !Slot.IsFreeGame() && !ReelGame.CanPlay)
                break;
            if (!game.Decide())
            {
                yield return SendCasinoSlotResult();
                break;
            }
            yield return Spin(isResume: false);
        }
        while (Slot.IsFreeGame() || Slot.isAutoPlay && ReelGame.CanPlay);
        var isStopped = Slot.isAutoPlay && !ReelGame.CanPlay;
        Rest();
        if (isStopped)
            OpenMovePrizeDialog();
    }

    /// <summary>Shows the spin in which the game ended, and books it now.</summary>
    IEnumerator Resume()
    {
        yield return Spin(isResume: true);
        if (Slot.IsFreeGame())
            yield return Play();
        else
            Rest();
    }

    /// <summary>A spin that is decided. It is kept before anything of it can be seen.</summary>
    IEnumerator Spin(bool isResume)
    {
        Slot.slotState = SLOT_STATE.SS_SPIN_REEL;
        Keep();
        guiCommon.SetMedalLabel(User.CasinoMedal);
        // With all stamina there, the server has to say from when on it comes back.
        guiCommon.IsStaminaUpdateWait = !Slot.isSendStaminaMax;
        guiCommon.RefreshStaminaUI();
        yield return slotPlayer.PerformSlotCoroutine(game, isResume);

        var isDefeated = Slot.isEnemyDead;
        Slot.PostCalcResult(isAbort: false);
        guiCommon.SetMedalLabel(User.CasinoMedal);
        if (!Slot.IsFreeGame())
        {
            if (isDefeated)
            {
                slotPlayer.guiDefeat.RefreshUI();
                yield return Wait.Seconds(GuestTime);
            }
            if (game.IsReportDue)
                yield return SendCasinoSlotResult();
            guiCommon.IsStaminaUpdateWait = true;
            guiCommon.RefreshStaminaUI();
            Casino.NoteFullStamina();
        }
        yield return Wait.Seconds(Pause);
    }

    IEnumerator SendCasinoSlotPlanning()
    {
        var guest = Slot.enemyId;
        Slot.slotState = SLOT_STATE.SS_PLAN;
        yield return Ask(QorCasinoNetwork.Plan);
        game.PlannedAt = Rules.GetOffsetNowClientTime();
        if (guest != Slot.enemyId)
            yield return slotPlayer.guiDefeat.WaitGuest();
    }

    void Rest()
    {
        (Slot.slotState, Slot.isAutoPlay) = (SLOT_STATE.SS_BET, false);
        Refresh();
    }
}
