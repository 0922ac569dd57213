namespace Vantoria.Game.Data.Running;

// Helps of the current run, and the order of what the stage select shows at its start.
public partial class QorDynamicStatusManager
{
    internal bool ForcingDrawTutorials;
    internal bool DrawChangeJobTutorials;
    internal bool DrawDressChangeTutorials;
    internal bool DrawEquipChangeTutorials;
    internal bool CheckTutorials;
    internal bool isFrontierTutorial;

    internal bool AfterLoginBonus;
    internal bool AfterInfoNum;
    internal bool AfterEnjoySlot;
    internal bool AfterWorldMapEventBuffIconHelp;
    internal bool AfterSpecialRaidHelp;
    internal bool AfterGrantEXPHelp;
    internal bool AfterLatestInfoDisplay;
    internal bool AfterAdDisplay;
    internal bool AfterSearchEnd;
    internal bool AfterTreasureChallenge;
    internal bool AfterTicketGuideHelp;
    internal bool AfterRetryButtonHelp;
    internal bool AfterInfoShow;

    /// <summary>The data of the chosen save slot were deleted.</summary>
    internal bool DeleateCharaData;
}
