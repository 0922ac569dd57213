namespace Vantoria.Game.Screens.OlderMap;

/// <summary>What stands around the older map: the menu, the ranks of a stage, the help, the news, and the way back from them.</summary>
public partial class QorStageSelectUI : Component
{
    /// <summary>Entries of <see cref="ButtonList"/>.</summary>
    internal const int TickeBtuttonIndex = 17, HelpButtonIndex = 18, EventButtonIndex = 19, MenuButtonIndex = 20;

    public QorStageSelect StageSelect;

    /// <summary>Every button of the screen.</summary>
    public BoxCollider[] ButtonList = [];

    /// <summary>Where the map can be dragged.</summary>
    public BoxCollider DragCollider;

    /// <summary>Ranks of the chosen stage, in landscape and in portrait.</summary>
    public QorLevelBase[] LevelBaseScriptH = [], LevelBaseScriptV = [];

    public SceneObject? TreasureShipIcon;
    public Label? TreasureShipLabel;

    /// <summary>0 in landscape, 1 in portrait.</summary>
    internal int GUIType;

    /// <summary>The last helper may become a friend though no battle was won.</summary>
    internal bool ForceRequestFriends;

    public enum LINE_POS
    {
        TOP = 0,
        BOTTOM = 1,
        LEFT = 2,
        RIGHT = 3,
    }

    public enum CORNER_POS
    {
        BOTTOM_LEFT = 0,
        BOTTOM_RIGHT = 1,
    }

    /// <summary>Which buttons the menu shows.</summary>
    public enum MENU_TYPE
    {
        TOP = 0,
        MEMBER = 1,
        FRIEND = 2,
    }

    public void SetGUIPos() => throw new NotImplementedException();

    public void ChangeScreenRotation() => throw new NotImplementedException();

    public void MenuOpenClose() => throw new NotImplementedException();

    public void CloseMenu() => throw new NotImplementedException();

    public void HelpOpenClose() => throw new NotImplementedException();

    /// <summary>Brings the ranks in.</summary>
    public void OpenLevelBase(bool runEffect) => throw new NotImplementedException();

    public void CloseLevelBase() => throw new NotImplementedException();

    public void EraseLevelBase() => throw new NotImplementedException();

    /// <summary>Fills the ranks for the stage that the run has chosen.</summary>
    public void UpdateLevelBase() => throw new NotImplementedException();

    public void UpdateAllButtonState(bool state) => throw new NotImplementedException();

    public void UpdateMenuButtonState(bool state) => throw new NotImplementedException();

    public void UpdateDragStageState(bool state) => throw new NotImplementedException();

    public void UpdateMenuButtonDrawState(MENU_TYPE type) => throw new NotImplementedException();

    /// <summary>The way to the events is there when there are any.</summary>
    public void SetEventButton(List<int> eventList) => throw new NotImplementedException();

    public void CheckTutorials() => throw new NotImplementedException();

    public void FirestCheckTutorials() => throw new NotImplementedException();
}
