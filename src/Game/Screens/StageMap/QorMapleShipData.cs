namespace Vantoria.Game.Screens.StageMap;

/// <summary>The maple ship of an area, on the days on which it is there.</summary>
public class QorMapleShipData : Component
{
    public QorMapleShipStageIcon mapleShipIcon;

    /// <summary>Null on the older map, which has no such ships.</summary>
    QorStageSelectManager? sManager;
    int AreaNo = -1;
    bool isEnable;

    public void Init(MapBase manager, int areaNo)
    {
        (sManager, AreaNo) = (manager as QorStageSelectManager, areaNo);
        SetEnable(false);
    }

    public void SetEnable(bool f)
    {
        isEnable = f;
        mapleShipIcon.Object.SetActive(f);
    }

    /// <summary>The area comes into view or leaves it.</summary>
    public void UpdateShowState(bool show)
    {
        if (!isEnable || !sManager!.MapleShipAvaterList.TryGetValue(AreaNo, out var ship))
            return;
        ship.Alive()?.Object.SetActive(show);
        mapleShipIcon.Object.SetActive(show);
    }

    public Vector3 GetMapleShipPosition(Vector3 areaPosition) => areaPosition + mapleShipIcon.Transform.LocalPosition;
}
