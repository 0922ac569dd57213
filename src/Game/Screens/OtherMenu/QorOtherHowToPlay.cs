namespace Vantoria.Game.Screens.OtherMenu;

/// <summary>The helps as a list, one button for each. The battle's menu shows the same page, once for each way in which the screen is held.</summary>
public class QorOtherHowToPlay : QorOtherBase
{
    const string HelpList = "helplistdata";

    public SceneObject? howToPlayListObjectPrefab;
    public SceneObject? listRootObjectH, listRootObjectV;

    /// <summary>Between the buttons of a line, and between lines.</summary>
    public float intervalRowPosition, intervalColumnPosition;

    /// <summary>Buttons in a line.</summary>
    public int rowMaxNum_H, rowMaxNum_V = 1;

    /// <summary>Explains the use of tickets.</summary>
    public QorOtherHowToPlayPopUp? OtherHowToPlayPopUp;

    /// <summary>In a battle the same page for a screen that is held the other way.</summary>
    public QorOtherHowToPlay? OtherHowToPlay;

    public DraggablePanel? List;

    /// <summary>For developers: also the helps that are not listed.</summary>
    public bool AllFlg;

    internal INFO_TYPE InfoType;

    /// <summary>Titles by help, in the order of the list.</summary>
    readonly OrderedDictionary<int, string> howToPlayList = [];

    bool completeInit;

    public enum INFO_TYPE
    {
        NONE = 0,
        TICKET = 1,
    }

    public override void Init(QorOtherMainScene? mainScene)
    {
        if (!completeInit)
        {
            CreateParameter();
            CreateList(listRootObjectH, intervalRowPosition, intervalColumnPosition, rowMaxNum_H);
            CreateList(listRootObjectV, intervalRowPosition, intervalColumnPosition, rowMaxNum_V);
            completeInit = true;
        }
        base.Init(mainScene);
    }

    public void CreateParameter()
    {
        howToPlayList.Clear();
        if (Tables is not { } texts || texts.GetTableData(HelpList) is not { } helps)
            return;
        var isForDevelopers = AllFlg && App.IsDebugBuild;
        foreach (var row in Enumerable.Range(0, helps.dataCount)
            .Where(row => isForDevelopers || helps.GetIntFromIndex(row, "flag") != 0).OrderBy(row => helps.GetIntFromIndex(row, "sort")))
            howToPlayList[helps.GetIntFromIndex(row, "id")] = texts.GetHelpText(helps.GetIntFromIndex(row, "title"));
    }

    public void CreateList(SceneObject? go, float intervalRowPosition, float intervalColumnPosition, int rowMaxNum)
    {
        if (go == null || howToPlayListObjectPrefab == null)
            return;
        for (var i = 0; i < howToPlayList.Count; i++)
        {
            var (help, title) = howToPlayList.GetAt(i);
            var row = Instantiate(howToPlayListObjectPrefab, go.Transform)
                .At(i % rowMaxNum * intervalRowPosition, -(i / rowMaxNum) * intervalColumnPosition);
            row.Get<QorOtherHowToPlayListObject>()!.Init(help, title);
        }
    }

    public void TapTicket()
    {
        if (!IsWaiting && InfoType == INFO_TYPE.NONE)
            SetUp(INFO_TYPE.TICKET);
    }

    public void SetUp(INFO_TYPE type)
    {
        InfoType = type;
        if (type != INFO_TYPE.NONE)
            OtherHowToPlayPopUp.Alive()?.SetUp(type);
        OtherHowToPlay.Alive()?.InfoType = type;
    }

    /// <summary>The battle's menu opens and closes it.</summary>
    public new void Active(bool sw)
    {
        if (sw)
            List.Alive()?.ResetPosition();
        else
            List.Alive()?.DisableSpring();
    }

    public override void TapBackButton()
    {
        if (InfoType == INFO_TYPE.NONE)
            base.TapBackButton();
    }

    protected override void EnableStep()
    {
        base.EnableStep();
        // The screen was turned while the window was open.
        if (OtherHowToPlay != null)
            OtherHowToPlayPopUp.Alive()?.QuickSetUp(InfoType);
    }
}
