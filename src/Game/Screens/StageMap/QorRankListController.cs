namespace Vantoria.Game.Screens.StageMap;

/// <summary>The window with the ranks of a stage.</summary>
public partial class QorRankListController : Component
{
    public enum STAGE_TYPE
    {
        NORMAL = 0,
        TECNICAL = 1,
        ULTIMATE = 2,
        MAX = 3,
    }

    public QorStageSelectManager sManager;

    /// <summary>Dims the list behind the list of drops.</summary>
    public QorMaskAnimation ma;

    public void EnabledRankList() => throw new NotImplementedException();

    public void UpdateRankList(bool isOpenSixRank, bool isOpenElevenRank, bool OpenTecnical, bool OpenUltimate, int selectedStageId) => throw new NotImplementedException();

    public void DisabledRankList() => throw new NotImplementedException();

    public void OpenLevelBaseStart() => throw new NotImplementedException();

    public void RecycleItemIcon() => throw new NotImplementedException();
}
