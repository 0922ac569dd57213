namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>The player's own card as a page of the Other menu, beside himself.</summary>
public class QorOtherProfile : QorOtherBase
{
    public QorProfileMyStatus MyStatus_H, MyStatus_V;

    /// <summary>Windows of other networks.</summary>
    public ProfileLinks Links;

    /// <summary>A window of the card is open.</summary>
    internal bool isViewWindow;

    /// <summary>The page is being left.</summary>
    bool isClosing;

    RoomFigure? Figure => OtherMainScene.Alive()?.Host.Alive()?.GetBelow<RoomFigure>();

    QorProfileMyStatus MyStatus => QorSceneManager.IsUpright ? MyStatus_V : MyStatus_H;

    public override void ProcessStart()
    {
        isClosing = false;
        SetMyData();
        Links.Clear();
        Figure?.ShowPlayer(User.GetJobID(), User.GetWeaponItemId());
    }

    public override void LayoutSetting(SCREEN_ACPECT screenAcpect)
    {
        base.LayoutSetting(screenAcpect);
        MyStatus.ResetData();
    }

    /// <summary>Fills the visible card. The windows that change a name or a title send it, too.</summary>
    public void SetMyData()
    {
        MyStatus_H.InitFlag = MyStatus_V.InitFlag = false;
        MyStatus.SetMyData();
    }

    bool isAllowViewWindow() => !isViewWindow && !isClosing && !Links.IsOpen;

    /// <summary>Reserves the page for one window at a time, and for none while the page leaves.</summary>
    public bool TryOpenWindow()
    {
        if (!isAllowViewWindow() || IsWaiting)
            return false;
        return isViewWindow = true;
    }

    public override void TapBackButton()
    {
        if (isViewWindow || IsWaiting)
            return;
        if (Links.IsOpen)
        {
            Links.TapBackButton();
            return;
        }
        isClosing = true;
        Figure?.ShowHost();
        base.TapBackButton();
    }
}
