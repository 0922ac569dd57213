namespace Vantoria.Game.Ui.Frame;

/// <summary>Switches the screens of the game, turns them with the device, and begins the whole game again after a fatal error.</summary>
public partial class QorSceneManager : Component
{
    /// <summary>Every screen's anchors stand at the edges of its view.</summary>
    public Camera UICamera;

    /// <summary>Draws the interface over a skill preview; screens switch it on.</summary>
    public SceneObject? UICamera2;

    /// <summary>Parent of all screens.</summary>
    public SceneObject Root;

    public UiRoot uiRoot;

    /// <summary>The screens by their ids.</summary>
    public SceneObject?[] ScenePrefab = [];

    /// <summary>Moves in the background of an add-on screen's windows.</summary>
    public PositionTween? TPositon;

    /// <summary>Tween that keeps the background moving.</summary>
    public PositionTween? BGMoveTween;

    /// <summary>Background of the world map.</summary>
    public TiledSprite? StageSelectBG;

    /// <summary>Shows developers the part of a long display that is safe to use.</summary>
    public SceneObject? SafeAreaLine;

    public SceneObject? _prfbKaiTokuDialogManager;

    /// <summary>Objects that survive the loading of a scene, but must be destroyed for a restart.</summary>
    public SceneObject?[] ObjectsToDeleteWhenRestart = [];

    internal SCENE NowScene, NextScene;

    /// <summary>Orientation of the layouts.</summary>
    internal SCREEN_ACPECT ScreenAcpect;

    /// <summary>How the device was held when it was last looked at.</summary>
    Orientation OldOrientation = Orientation.LandscapeLeft;

    /// <summary>Whether the layout may turn now: not during a screen switch or another turn.</summary>
    bool isRotationOK = true;

    /// <summary>Culling mask of the camera before a skill preview; 0 when none runs.</summary>
    int oldUICameraCullingMask;

    /// <summary>Design units.</summary>
    static readonly Vector3 outOfSight = new(100_000, 0, 0);

    static QorSceneManager? instance;

    /// <summary>Screens below 6 replace each other, the others are laid over the stage select; values from 1000 on are operations on those.</summary>
    public enum SCENE
    {
        TITLE = 0,
        LOGIN = 1,
        STAGE_SELECT = 2,
        BATTLE = 3,
        BATTLE_RESULT = 4,
        STORY = 5,
        RANKING = 6,
        INFOLIST = 7,
        EQUIP = 8,
        MEMBER_CHANGE = 9,
        QUEST = 10,
        ITEM_UPGRADE = 11,
        SKILL_UPGRADE = 12,
        MEMBER_UPGRADE = 13,
        FRIEND_LIST = 14,
        ADD_FRIEND = 15,
        PROFILE = 16,
        ITEMSELL = 17,
        TICKET = 18,
        SLOT = 19,
        OTHER = 20,
        MIXED = 21,
        CHARACTER_HELP = 22,
        LIST = 23,
        ACHIEVEMENT_LIST = 24,
        EMPLOYEESEARCH = 25,
        CASINO_POKER = 26,
        CASINO_SLOT = 27,
        CASINO_ENTRANCE = 28,
        CASINO_PRIZE = 29,
        MEMBER_PLUS_ONE = 30,
        POINT_EXCHANGE = 31,
        FRONTIER_EXCHANGE = 32,
        REMOVE_ADD = 1000,
        REMOVE_ADD_NEXT = 1001,
        JUMP_EQUIP = 1002,
    }

    public enum SCREEN_ACPECT
    {
        HORIZONTAL = 0,
        VERTICAL = 1,
    }

    public enum RestartType
    {
        Title = 0,
        Logo = 1,
    }

    public static QorSceneManager Instance => Objects.Only(ref instance);

    /// <summary>How the game is drawn, not how the device is held.</summary>
    public static bool IsUpright => Instance is { ScreenAcpect: SCREEN_ACPECT.VERTICAL };

    /// <summary>What is dragged stays under the pointer: a finger's way comes in units of the interface, the mouse's in pixels.</summary>
    internal static Vector2 InUnits(Vector2 way) =>
        Device.Kind == DeviceKind.Desktop && Instance.Alive()?.uiRoot.Alive() is { } root ? way * root.ManualHeight / Screen.Height : way;

    public SCENE GetNowScene() => NowScene;

    protected override void CreationStep()
    {
        instance = this;
        ScenePrefab = OlderScreens.Among(ScenePrefab);
        Screen.LockOrientation();
        QorNotificationManager.RegisterChannel();
    }

    protected override void StartStep()
    {
        CheckScreenAcpect();
        StartRoutine(nameof(CheckScreenRotaion));
    }

    protected override void DestructionStep()
    {
        if (instance == this)
            instance = null;
    }

    /// <summary>While a skill is shown, the screens behind it are not.</summary>
    public void SetSkillPreViewUICamera(bool on)
    {
        if (on)
        {
            // Asked for twice, the first one's view is the one to go back to.
            if (oldUICameraCullingMask == 0)
                oldUICameraCullingMask = UICamera.Mask;
            UICamera.Mask = 1 << (int)Layer.UI2D;
        }
        else if (oldUICameraCullingMask != 0)
        {
            UICamera.Mask = oldUICameraCullingMask;
            oldUICameraCullingMask = 0;
        }
    }

    /// <summary>Shows or hides the map and the grounds of other screens, while an add-on screen has a view of its own.</summary>
    internal void ShowMap(bool on)
    {
        TPositon.Alive()?.Transform.Parent!.Object.SetActive(on);
        if (DrawObject.Alive() is not { } map)
            return;
        map.Transform.LocalPosition = on ? default : outOfSight;
        // Objects that are anchored to the edges activate themselves when the device is turned, so the map is hidden by its alpha.
        (map.Get<Panel>() ?? map.Add<Panel>()).Alpha = on ? 1 : 0;
        if (!on)
            return;
        foreach (var edge in map.GetAllBelow<Anchor>())
            edge.Apply();
    }

    public void UpdateStageSelectBG(DRAW_MAP_TYPE mapType) => ShowWorldMapBack(mapType == DRAW_MAP_TYPE.WORLD_MAP);

    /// <summary>Makes the panel for long notices, once.</summary>
    public void CreateKaiTokuDialogManager()
    {
        if (!QorKaiTokuDialogManager.IsInstance())
            Instantiate(_prfbKaiTokuDialogManager, Root.Transform);
    }

    void ShowWorldMapBack(bool on) => StageSelectBG.Alive()?.Enabled = on;
}
