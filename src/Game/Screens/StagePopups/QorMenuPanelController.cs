using System.Collections;

namespace Vantoria.Game.Screens.StagePopups;

/// <summary>The main menu over the map: the player's figures, three rows of buttons, and two groups behind them.</summary>
public partial class QorMenuPanelController : Component
{
    /// <summary>By <see cref="MENU_STATE"/>: text of the menu's own button.</summary>
    static readonly int[] captions = [2002048, 2002049, 2002061];

    const int FirstHelp = 1, ItemHelp = 22, FriendHelp = 29;

    const float SlideTime = 0.22f, TapTime = 0.21f;

    /// <summary>Depths of the menu's button: among the map's, in front of the open menu, and behind the help or the greeting that lies over it.</summary>
    const float AmongWays = -540, InFront = -1300, Behind = -300;

    static readonly Vector3 closedPlace = new(-5000, 0, 0);

    public QorStageSelectManager sManager;

    /// <summary>All panels and colliders of the menu, for switching it on and off.</summary>
    public Panel[] Panel = [];
    public BoxCollider[] bCollider = [];

    public SceneObject MenuPanel;
    public PositionTween tPosition;
    public ScaleTween tScale;
    public SceneObject MenuButton;
    public Label MenuButtonLabel;
    public QorUIButtonSound? MenuButtonSound;

    /// <summary>The shorter ways beside the menu's button; the open menu has them all.</summary>
    public SceneObject[] MapWays = [];

    /// <summary>The points take the place of the other figures while the item buttons are shown.</summary>
    public SceneObject? NormalRoot, PointRppt;

    internal MENU_STATE MenuState;

    /// <summary>The last group shown.</summary>
    MENU_TYPE MenuType;

    bool WaitOpenCloseMenu;

    /// <summary>A button of the new group may lie where the player has just tapped.</summary>
    SecondClick secondClick;

    public enum MENU_STATE
    {
        CLOSE = 0,
        OPEN = 1,
        SECOND = 2,
    }

    public enum MENU_TYPE
    {
        MAIN = 0,
        SUB = 1,
        OTHER = 2,
        ITEM = 3,
        FRIEND = 4,
    }

    internal bool ExpectsSecondClick => secondClick.IsExpected;

    static bool IsUpright => QorSceneManager.IsUpright;

    protected override void CreationStep()
    {
        ChangeScreenRotation();
        DisabledMenuPanel();
    }

    protected override void FrameStep() => secondClick.Pass();

    public void ChangeScreenRotation()
    {
        var isShown = Object.Active;
        if (!isShown)
            EnabledMenuPanel();
        Object.SendDown(nameof(QorScreenRotationStretch.ChangeScreenRotationStretch));
        SetMenuDrawPos(IsUpright ? 1 : 0);
        ResumeOpenMenu();
        // Turning has put it back among the map's buttons.
        if (MenuState != MENU_STATE.CLOSE)
            PutMenuButton();
        if (!isShown)
            DisabledMenuPanel();
    }

    /// <summary>The panel comes out of the corner where its button is.</summary>
    void SetMenuDrawPos(int upright)
    {
        var height = QorSceneManager.Instance.uiRoot.ManualHeight;
        var width = upright == 1 ? height / Rules.Display.Aspect : Rules.Display.Aspect * height;
        tPosition.From = new(width / 2 - 60, 70 - height / 2, -370);
    }

    void EnabledMenuPanel()
    {
        Object.SetActive(true);
        SetShown(Panel, bCollider, true);
        ShowCharaIcon(true);
    }

    void DisabledMenuPanel()
    {
        SetShown(Panel, bCollider, false);
        ShowCharaIcon(false);
        MenuPanel.Transform.LocalPosition = closedPlace;
        tScale.Transform.LocalScale = Vector3.One;
        Object.SetActive(false);
    }

    static void SetShown(Panel[] panels, BoxCollider[] colliders, bool on)
    {
        foreach (var panel in panels)
            panel.Enabled = on;
        foreach (var area in colliders)
            area.Enabled = on;
    }

    public void TapMenuButton()
    {
        if (WaitOpenCloseMenu)
            return;
        WaitOpenCloseMenu = true;
        sManager.StartRoutine(FreeButton());
        if (MenuState == MENU_STATE.SECOND)
            BackMenu();
        else if (MenuState == MENU_STATE.OPEN)
            sManager.StartRoutine(CloseMenu());
        else
            OpenMenu();

        IEnumerator FreeButton()
        {
            yield return Wait.Seconds(TapTime);
            WaitOpenCloseMenu = false;
        }
    }

    void OpenMenu()
    {
        EnabledMenuPanel();
        ShowPoints(false);
        sManager.sController.ChangeStagePhase(STAGE_PHASE.MENU_OPEN, STAGE_PHASE.MENU_OPEN);
        sManager.StartRoutine(Open());

        IEnumerator Open()
        {
            // The panel's own widgets settle first.
            yield return Wait.FrameEnd;
            SetState(MENU_STATE.OPEN);
            sManager.sController.LockMap();
            tScale.Transform.LocalScale = new(0.01f, 0.01f, 1);
            tPosition.Play();
            tScale.Play();
            MenuPanel.Transform.LocalPosition = Vector3.Zero;
            TopButtonDraw();
            PutMenuButton();
            UpdateMixedItemNum(MixedItemNum);
            UpdateGroupTickets();
            sManager.sMenuController.UpdateSearchStatus();
        }
    }

    IEnumerator CloseMenu()
    {
        yield return sManager.StartRoutine(ForceCloseMenu());
        if (sManager.AfterResume)
        {
            sManager.AfterResume = false;
            sManager.PopUpPhase = STAGE_PHASE.NONE;
            sManager.StagePhase = sManager.OldPhase = STAGE_PHASE.SELECT_STAGE;
            sManager.sResumeController.UpdateResumeScene();
        }
        else
            sManager.sController.CheckEffectCount();
    }

    /// <summary>Closes the panel and leaves the map as it is.</summary>
    public IEnumerator ForceCloseMenu()
    {
        SetState(MENU_STATE.CLOSE);
        sManager.UpdateDragStageState(true);
        sManager.UpdateMask(false);
        tPosition.Play(forward: false);
        tScale.Play(forward: false);
        yield return Wait.Seconds(SlideTime);
        DisabledMenuPanel();
        PutMenuButton();
    }

    void SetState(MENU_STATE state)
    {
        MenuState = state;
        MenuButtonLabel.Text = Tables.GetText(captions[(int)state]);
        foreach (var way in MapWays)
            way.Alive()?.SetActive(state == MENU_STATE.CLOSE);
        MenuButtonSound.Alive()?.sePath = state == MENU_STATE.CLOSE ? ButtonSounds.Yes : ButtonSounds.No;
    }

    internal void PutMenuButton() => MenuButton.Transform.LocalPosition = MenuButton.Transform.LocalPosition with
    {
        Z = MenuState == MENU_STATE.CLOSE ? AmongWays
            : sManager.StagePhase == STAGE_PHASE.OPEN_HELP ? Behind : InFront,
    };

    void ShowPoints(bool on)
    {
        NormalRoot.Alive()?.SetActive(!on);
        PointRppt.Alive()?.SetActive(on);
    }

    void SetHelp(int page) => sManager.HelpButtonScript.Alive()?.HelpID = page;

    public void ResumeOpenMenu()
    {
        if (MenuState == MENU_STATE.SECOND)
            ChangeMenuButtonDraw(MenuType, true);
        else if (MenuState == MENU_STATE.OPEN)
            TopButtonDraw();
    }

    public void TapProfile() => sManager.sMenuController.TapProfile();
}
