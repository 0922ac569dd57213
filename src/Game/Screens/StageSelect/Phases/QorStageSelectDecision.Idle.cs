namespace Vantoria.Game.Screens.StageSelect.Phases;

// Nothing in the game uses these members yet, and the other files do without them.
public partial class QorStageSelectDecision
{
    public void CheckLatestInformationDisplay()
    {
        if (QorDynamicStatusManager.IsSwitchedOn(LatestInformationSwitch)
            && (QorPatchManager.Instance.IsChangeMD5() || DayMark.LatestInformation.IsDue))
            QueueUnlessTaught(STAGE_PHASE.LATEST_INFO_DISPLAY);
    }
}
