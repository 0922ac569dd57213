namespace Vantoria.Game.Screens.StagePopups;

/// <summary>Tells that an area's technical or ultimate battles have opened.</summary>
[StillToCome]
public class QorOpenRank6NoticePopUp : Component
{
    public PositionTween[] tPosition = [];

    public void EnabledOpenRank6NoticePopUp() { }

    public void DisabledOpenRank6NoticePopUp() { }

    public void SetText(int id, bool _isTecnical) { }

    public bool IsSkipList() => false;

    public void TapBackKey() { }
}
