namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells that an area's technical or ultimate battles have opened.</summary>
public class QorOpenRank6NoticePopUp : Component
{
    public PositionTween[] tPosition = [];

    public void EnabledOpenRank6NoticePopUp() => throw new NotImplementedException();

    public void DisabledOpenRank6NoticePopUp() => throw new NotImplementedException();

    public void SetText(int id, bool _isTecnical) => throw new NotImplementedException();

    public bool IsSkipList() => throw new NotImplementedException();

    public void TapBackKey() => throw new NotImplementedException();
}
