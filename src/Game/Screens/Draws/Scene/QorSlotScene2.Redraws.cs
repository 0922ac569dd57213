namespace Vantoria.Game.Screens.Draws.Scene;

// Bells with redraws: another result, or a choice of the existing ones.
public partial class QorSlotScene2
{
    const int NoTicketText = 2015136, NoRollText = 2015137;

    int PatientBell => FrameManager.Alive()?.info.slotId ?? 0;

    int RollsLeft => GetSlotMaxRedrawNum(PatientBell) - Run.SlotData.SlotRedrawRunTotalCount;

    /// <summary>The player wants another roll.</summary>
    public void TapSlotRedrawSelectRedraw()
    {
        if (!CanRollAgain())
            return;
        slotRedrawResultSelectDialog.CloseDialog(false);
        redrawMessagePopUp.ShowDialog(RollsLeft, GetSlotRedrawTicketNum(PatientBell));
    }

    /// <summary>The player wants to keep this roll, counted from 0.</summary>
    public void TapSlotRedrawSelectDecide(int selectNum)
    {
        var rolls = Run.SlotData.SlotRedrawRunTotalCountList;
        var isKnown = selectNum >= 0 && selectNum < rolls.Count;
        RedrawSelectNum = isKnown ? rolls[selectNum] : 0;
        // The time may have run out before these rolls: then the last one comes, whichever is in view.
        if (Run.SlotData.SlotRedrawEnd <= Clock.Unix)
            StartRedrawDecide();
        else
            slotRedrawDecideConfirmPopup.ShowDialog(isKnown ? selectNum + 1 : 1);
    }

    /// <summary>He has confirmed it.</summary>
    public void StartRedrawDecide()
    {
        IsRedrawDecide = true;
        slotRedrawResultSelectDialog.CloseDialog(true);
    }

    /// <summary>Another roll was confirmed.</summary>
    public void TapSlotRedrawOK()
    {
        if (CanRollAgain())
            StartRoutine(SlotRun.StartSlotRedraw(FrameManager!.MaxRun));
        else
            slotRedrawResultSelectDialog.ShowDialog();
    }

    /// <summary>The player thinks better of another roll.</summary>
    public void TapSlotRedrawNO() => slotRedrawResultSelectDialog.ShowDialog();

    void ShowRedrawLimitDialog() => Tell(NoRollText);

    void ShowTicketShortageDialog() => Tell(NoTicketText);

    /// <summary>If not, the player is told why.</summary>
    bool CanRollAgain()
    {
        if (RollsLeft < 1)
            ShowRedrawLimitDialog();
        else if (GetSlotRedrawTicketNum(PatientBell) < 1)
            ShowTicketShortageDialog();
        else
            return true;
        return false;
    }
}
