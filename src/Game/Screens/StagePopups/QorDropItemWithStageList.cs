namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Lists what the enemies of a stage drop.</summary>
[StillToCome]
public class QorDropItemWithStageList : Component
{
    public QorMaskAnimation ma;

    /// <summary>Where the way back leads.</summary>
    internal STAGE_PHASE OldPhase;

    public enum LIST_TYPE
    {
        WORLD_MAP = 0,
        RANK_LIST = 1,
    }

    public void StartDrawDropItemWithStageList(LIST_TYPE listtype) { }

    public void TapBackButton() { }
}
