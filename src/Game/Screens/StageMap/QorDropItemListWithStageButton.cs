namespace Vantoria.Game.Screens.StageMap;

/// <summary>Opens the list of a stage's drops from its ranks or from the map.</summary>
public class QorDropItemListWithStageButton : Component
{
    QorWorldMapEventBuffIconBase? Parent;
    QorRankListController? RankParent;

    /// <summary>The stage, or in the list of ranks one of its tiers.</summary>
    int StageID;

    public void SetData(QorRankListController parent, int id) => (RankParent, StageID) = (parent, id);

    public void SetData(QorWorldMapEventBuffIconBase parent, int id) => (Parent, StageID) = (parent, id);

    public void TapDropItemListWithStageButtonForRankList()
    {
        if (RankParent != null && IsFree(RankParent.sManager, STAGE_PHASE.RANK_LIST))
            RankParent.TapDropItemListWithStageButton(StageID);
    }

    public void TapDropItemListWithStageButton()
    {
        var place = Transform.LocalPosition;
        if (Parent != null && IsFree(Parent.sManager, STAGE_PHASE.SELECT_STAGE))
            Parent.TapDropItemListWithStageButton(place.X, place.Y, place.Z, StageID);
    }

    internal static bool IsFree(QorStageSelectManager manager, STAGE_PHASE phase) =>
        !manager.sTutorialManager.IsTutorial && manager.StagePhase == phase;
}
