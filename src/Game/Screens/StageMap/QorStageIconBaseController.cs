using System.Collections;

namespace Vantoria.Game.Screens.StageMap;

/// <summary>Makes the stages of the world map, and shows what the last battle opened.</summary>
public partial class QorStageIconBaseController : Component
{
    public QorStageSelectManager sManager;

    public IEnumerator StartStageIconBaseLoad() => throw new NotImplementedException();

    public void InitStageIcon() => throw new NotImplementedException();

    public void startOpenStage() => throw new NotImplementedException();

    public void OpenEventStageRankList() => throw new NotImplementedException();

    public void OpenEventStageSelectList() => throw new NotImplementedException();

    public void InitSubjugationStage() => throw new NotImplementedException();

    public void InitEventBanner() => throw new NotImplementedException();
}
