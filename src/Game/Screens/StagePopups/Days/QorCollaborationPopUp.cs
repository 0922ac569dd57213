namespace Vantoria.Game.Screens.StagePopups.Days;

/// <summary>After the first win on the isle of guests: where more of them are met.</summary>
public class QorCollaborationPopUp : LeadingNotice
{
    const int ReallyText = 680000000;

    public Label TitleLabel, InfoLabel;

    bool isAsking;

    protected override string Screen => "Slot";

    /// <summary>Declining is confirmed once more.</summary>
    public override void GoBack(TapBackButtonType type)
    {
        if (isAsking || IsMoving)
            return;
        isAsking = true;
        QorPopUpManager.Instance.CreateDialog(DialogType.YES_NO, answer =>
        {
            QorPopUpManager.Instance.RemoveDialog();
            isAsking = false;
            if (answer == CallBackType.YES)
                Close();
        }, ReallyText, null);
    }

    public void TapOKButton()
    {
        if (isAsking)
            return;
        // Of the bells that are taken down again, that of their month hangs the longest.
        Run.EventSlotMainFrameIndex = Run.SlotData.SlotInfos?.MaxBy(bell => bell.LimitTime)?.slotId ?? -1;
        Leave();
    }

    /// <summary>The words follow the title.</summary>
    protected override bool Fill()
    {
        var title = Tables.GetIntFromLabel("stagedatas", SlotMark.Farewell.Value, "event_stage_result_title");
        SlotMark.Farewell.Delete();
        (TitleLabel.Text, InfoLabel.Text) = (Tables.GetText(title), Tables.GetText(title + 1));
        PlaceButtons();
        return title != 0;
    }
}
