namespace Vantoria.Game.Data.Running;

// Helps of the current run.
public partial class QorDynamicStatusManager
{
    internal bool ForcingDrawTutorials;
    internal bool DrawChangeJobTutorials;
    internal bool DrawDressChangeTutorials;
    internal bool DrawEquipChangeTutorials;
    internal bool CheckTutorials;
    internal bool isFrontierTutorial;

    /// <summary>The data of the chosen save slot were deleted.</summary>
    internal bool DeleateCharaData;
}
