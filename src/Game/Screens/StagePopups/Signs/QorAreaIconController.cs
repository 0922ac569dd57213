namespace Vantoria.Game.Screens.StagePopups.Signs;

/// <summary>Shows an area of the world map while it is near the screen.</summary>
public partial class QorAreaIconController : Component
{
    internal const string ShipName = "map_treasure_ship";

    /// <summary>Distance from its centre at which an area is still visible.</summary>
    const float HalfWidth = 600;

    public int AreaNO;

    /// <summary>It shows an event stage.</summary>
    public bool isEvent;

    public Transform Center;

    /// <summary>Shown with the area.</summary>
    public List<Transform> ObjectList = [];

    public SceneObject? Model;
    public QorStageIcon EventStageIcon;
    public List<QorStageIcon> NormalAreaStageIcon = [];
    public QorWorldMapEventBuffIconBase? EventBuffIconBase;
    public SceneObject? SpecialRaidIconRoot;

    /// <summary>Moves the signs of the first area out of sight.</summary>
    public PositionTween? Area1tPosition;

    internal QorAvatar? SpecialRaid;

    /// <summary>The area is shown.</summary>
    internal bool DrawState = true;

    /// <summary>The area follows the map.</summary>
    internal bool StartController;

    QorMapleShipData? mapleShipData;

    /// <summary>Null on the older map.</summary>
    QorStageSelectManager? Manager => EventStageIcon.sManager as QorStageSelectManager;

    protected override void FrameStep()
    {
        if (!StartController || AreaNO != 1 && IsFirstTutorial())
            return;
        if (AreaNO > Run.MaxAreaNum)
        {
            if (DrawState)
                DisableObject();
            return;
        }
        var visible = IsInView();
        if (visible != DrawState)
            SetStateObject(visible);
    }

    /// <summary>Shows or hides all that belongs to the area.</summary>
    public void SetStateObject(bool state)
    {
        DrawState = state;
        ShowGround(state);
        if (isEvent)
        {
            EventStageIcon.UpdateEventEffect(state);
            if (EventStageIcon.StageID == Manager?.CoinDungeonStageIDTop)
                EventStageIcon.CheckCoinDungeonEventMark();
        }
        ShowTreasureShips(state);
        EventStageIcon.Alive()?.Timilimit.Alive()?.SetActive(state);
        ForceUpdateTimerCount();
        ForceUpdateEventBuffIcon(state);
        SpecialRaid.Alive()?.Object.SetActive(state);
        SpecialRaidIconRoot.Alive()?.SetActive(state && SpecialRaid != null);
        mapleShipData.Alive()?.UpdateShowState(state);
    }

    /// <summary>Used for areas that the player can't reach.</summary>
    public void DisableObject()
    {
        DrawState = false;
        ShowGround(false);
        if (isEvent)
            EventStageIcon.UpdateEventEffect(false);
        EventStageIcon.Alive()?.Timilimit.Alive()?.SetActive(false);
    }

    /// <summary>During the first lessons nothing draws the eye from them.</summary>
    public void ForceUpdateEventBuffIcon(bool state) =>
        EventBuffIconBase.Alive()?.Object.SetActive(state && !IsFirstTutorial());

    public void ForceUpdateTimerCount() => EventStageIcon.Alive()?.Timilimit.Alive()?.Get<QorTimeLimit>()?.TimerUpdateEvent();

    public void SetUpMapleShipData(MapBase manager)
    {
        mapleShipData = Get<QorMapleShipData>();
        mapleShipData.Alive()?.Init(manager, AreaNO);
    }

    public QorMapleShipData? GetMapleShipData() => mapleShipData.Alive();

    bool IsFirstTutorial() => Manager is { sTutorialManager.isTutorial: true } && !User.GetTutorialsList(TutorialsType2.FinishTutorial);

    bool IsInView()
    {
        var space = isEvent ? Transform.Parent! : Transform;
        var camera = QorSceneManager.Instance.UICamera;
        var centre = Center.LocalPosition;
        for (var side = -1; side <= 1; side++)
            if (camera.WorldToViewport(space.ToWorld(centre with { X = centre.X + side * HalfWidth })).X is >= 0 and <= 1)
                return true;
        return false;
    }

    void ShowGround(bool state)
    {
        foreach (var thing in ObjectList)
            if (thing != null && thing.Object != Object)
                thing.Object.SetActive(state);
        EventStageIcon.Alive()?.UpdateStageBuff(state);
        foreach (var stage in NormalAreaStageIcon)
            stage.UpdateStageBuff(state);
        Model.Alive()?.SetActive(state);
    }

    void ShowTreasureShips(bool state)
    {
        if (EventStageIcon == null || EventStageIcon.GetOnTreasureShip(AreaNO) is not { } ships)
            return;
        foreach (var ship in ships)
        {
            // Hidden on its way, it would never arrive.
            if (!state && ship.Get<PositionTween>() is { Enabled: true }
                && int.TryParse(ship.Name.Replace(ShipName, ""), out var number) && number > 0)
                EventStageIcon.sManager.TreasureShipController.Alive()?.StopRemainingMoveShip(number);
            ship.Object.SetActive(state);
        }
    }
}
