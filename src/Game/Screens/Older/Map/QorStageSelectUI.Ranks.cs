using OPEN_STAGE_TYPE = Vantoria.Game.Data.Running.QorDynamicStatusManager.OPEN_STAGE_TYPE;

namespace Vantoria.Game.Screens.Older.Map;

// The ranks of the chosen stage slide in below its isle.
public partial class QorStageSelectUI
{
    /// <summary>The ordinary ones, then the technical ones on a page of their own.</summary>
    public QorLevelBase[] LevelBase = [];

    public PositionTween LevelPosition;
    public Label StageName;

    /// <summary>Take the buttons below the isle away, where the ranks come.</summary>
    public PositionTween[] WaysAside = [];

    QorStageIconBaseMoveController Pages => StageSelect.StageIconBaseMoveController;

    public void OpenLevelBase(bool runEffect)
    {
        LevelPosition.Object.SetActive(true);
        if (runEffect)
            Slide(true);
    }

    public void CloseLevelBase() => Slide(false);

    void Slide(bool isOpen)
    {
        LevelPosition.Play(isOpen);
        foreach (var ways in WaysAside)
            ways.Play(isOpen);
    }

    void EraseLevelBase()
    {
        foreach (var rank in LevelBase)
            rank.EraseBase();
        LevelPosition.Object.SetActive(false);
    }

    public void UpdateLevelBase()
    {
        var stage = Run.SelectStageID;
        if (stage < 1)
            return;
        var tiers = StageSelect.TiersOf(stage);
        StageName.Text = Rules.StageName(stage);
        for (var rank = 0; rank < LevelBase.Length; rank++)
            LevelBase[rank].UpdateBase(stage, rank, tiers);
        Pages.UpdateLevelBaseListState(tiers.HasTechnical);
        if (Pages.isRotationChange)
            Pages.isRotationChange = false;
        // Ranks that open now come before the player's eyes by themselves.
        else if (tiers.IsTechnicalOpen && User.GetStageClearData(stage) is { OpenRank: > QorRankListController.TecnicalStart }
            && Run.OpenStageType != OPEN_STAGE_TYPE.RANK6)
            Pages.MoveLevelBasePosition();
        else
            Pages.ResetLevelBasePosition();
    }
}
