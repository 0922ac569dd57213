namespace Vantoria.Game.Screens.Older.Map.Info;

/// <summary>Tells of each rank of a stage on a page of its own, and which of them are done on marks below.</summary>
public class QorStageInfoBase : StageInfoWindow
{
    /// <summary>By rank within the tier.</summary>
    public QorStageInfo[] StageInfo = [];

    /// <inheritdoc cref="StageInfo"/>
    public QorUnderLevel[] UnderLevel = [];

    public PageStrip Pages;

    /// <summary>Grey on the page of a rank that can't be entered yet.</summary>
    public ImageButton StartButton;

    /// <summary>The page in front, from 0.</summary>
    int SelectLevel => Pages.Page;

    protected override void CreationStep()
    {
        base.CreationStep();
        Pages.Turned = UpdateUnderLevel;
    }

    public void TapStartButton()
    {
        if (StageInfo[SelectLevel].IsOpen)
            StartRank(StageInfo[SelectLevel].StageLevel);
    }

    protected override void Fill()
    {
        var first = StageSelect.FirstRank;
        var missions = User.GetStageClearData(StageID)?.Mission;
        for (var i = 0; i < StageInfo.Length; i++)
        {
            var done = missions?.ElementAtOrDefault(first + i - 1);
            StageInfo[i].Init(first + i, done);
            UnderLevel[i].Show(first + i, done);
        }
        Pages.Show(StageInfo.Length, Math.Clamp(Run.SelectStageLV - first, 0, StageInfo.Length - 1));
    }

    void UpdateUnderLevel(int page)
    {
        StartButton.NormalSprite = StageInfo[page].IsOpen ? "btn_go" : "btn_off";
        for (var i = 0; i < UnderLevel.Length; i++)
            UnderLevel[i].Choose(i == page);
    }
}
