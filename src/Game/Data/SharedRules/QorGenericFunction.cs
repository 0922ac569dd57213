namespace Vantoria.Game.Data.SharedRules;

/// <summary>
/// What holds for items, members, stages and times, whoever asks: <c>Rules</c> in every file. Each of its files answers for one subject and keeps
/// next to no state.
/// </summary>
public partial class QorGenericFunction : Component
{
    /// <summary>Degrees.</summary>
    public Vector3 MainCameraRote = new(0, 270, 0);

    /// <summary>Draws the pop-ups.</summary>
    public Camera? PopUpCamera;

    /// <summary>Three letters that the server puts into scrambled values.</summary>
    public string SEC_KEY = "";

    /// <summary>Which letter of a friend code stands at each place of the form that players see.</summary>
    public int[] FriendCodeOrder = [0, 1, 2, 3, 4, 5, 6, 7, 8];

    internal ScreenMeasures Display = new((int)ScreenMeasures.DesignWidth, (int)ScreenMeasures.DesignHeight);

    internal bool loadingWarningDialogClose;

    static QorGenericFunction? instance;

    public enum DataType
    {
        None = -1,
        DaiseikouStone = 0,
        Max = 1,
    }

    public enum LOADING_TYPE
    {
        WORLD_MAP = 0,
        CASION_SLOT = 1,
        FRONTIER = 2,
    }

    public enum SCENE_TYPE
    {
        WORLD_MAP = 0,
        PET_CHANGE = 1,
        PET_VIEW = 2,
    }

    public enum PRESET_TYPE
    {
        NORMAL = 0,
        CASINO = 1,
        EMPTY = 2,
    }

    /// <summary>Member of a fixed-deck stage whose level is read.</summary>
    public enum GET_FIXED_DECK_LEVEL_TYPE
    {
        PLAYER = 0,
        FRIEND = 1,
        MEMBER_1 = 2,
        MEMBER_2 = 3,
        MEMBER_3 = 4,
        MEMBER_4 = 5,
    }

    public static QorGenericFunction Instance => Objects.Only(ref instance);

    public CategoryLists Categories { get; } = new();

    protected override void CreationStep()
    {
        instance = this;
        Display = new(Screen.Width, Screen.Height);
    }

    /// <summary>Called at start-up; all is ready before.</summary>
    public void Init() { }
}
