namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Asks before a chain of stages that can be played only once.</summary>
public class QorStageConnectNotificationPopUp : MapNotice
{
    /// <summary>Each such stage has a text of its own.</summary>
    const int FirstText = 780000000;

    public Label Text;

    bool isTaskflg;

    public void EnabledStageConnectNotificationPopUp() => SetShown(true);

    public void DisabledStageConnectNotificationPopUp() => SetShown(false);

    public void SetUpStageConnectNotificationPopUp(bool isTask)
    {
        isTaskflg = isTask;
        Text.Text = Tables.GetText(FirstText + Run.SelectStageID);
        sManager.DrawStageConnectNotice = true;
        tPosition.Play();
        QorMaskManager.Instance.OpenMask(QorMaskManager.MaskType.ItemMasterNoticeMask);
    }

    public void TapChallengeButton()
    {
        if (tPosition.Enabled)
            return;
        sManager.DrawStageConnectNotice = false;
        sManager.StagePhase = sManager.PopUpPhase = STAGE_PHASE.GOTO_BATTLE;
        Ways.CloseStageConnectNotice(isTaskflg, true);
        Run.EndRetryKick();
    }

    public void TapCancelButton()
    {
        if (tPosition.Enabled)
            return;
        // The phase machine would open the party anew, so it isn't asked.
        sManager.StagePhase = sManager.PopUpPhase = STAGE_PHASE.PARTY_INFO;
        Ways.CloseStageConnectNotice(isTaskflg, false);
        sManager.DrawStageConnectNotice = sManager.WaitPosrChangeCurrentDeck = false;
    }

    public void TapMaskClose() => TapCancelButton();
}
