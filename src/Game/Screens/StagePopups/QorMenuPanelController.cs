using System.Collections;

namespace Vantoria.Game.Screens.StagePopups;

/// <summary>The main menu over the map.</summary>
public partial class QorMenuPanelController : Component
{
    public QorStageSelectManager sManager;

    internal MENU_STATE MenuState;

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

    public MENU_STATE GetMenuState() => MenuState;

    public void TapMenuButton() => throw new NotImplementedException();

    public void ChangeMenuButtonDraw(MENU_TYPE _type) => throw new NotImplementedException();

    public IEnumerator ForceCloseMenu() => throw new NotImplementedException();

    public void ResumeOpenMenu() => throw new NotImplementedException();

    public void UpdateParamater() => throw new NotImplementedException();

    public void UpdateParamaterMini() => throw new NotImplementedException();

    public void UpdateMixedItemNum(int num) => throw new NotImplementedException();
}
