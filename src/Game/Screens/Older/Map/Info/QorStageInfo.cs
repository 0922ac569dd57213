namespace Vantoria.Game.Screens.Older.Map.Info;

/// <summary>A rank of the stage: its missions, and the way into it.</summary>
public class QorStageInfo : Component
{
    public Label LevelLabel;

    // One for each mission.
    public Sprite[] MissionStar = [];
    public Label[] MissionLabel = [];

    /// <summary>Tells that the rank can't be entered yet.</summary>
    public SceneObject Closed;

    internal int StageLevel;

    internal bool IsOpen { get; private set; }

    internal void Init(int rank, List<int>? done)
    {
        StageLevel = rank;
        LevelLabel.Text = rank.ToString();
        IsOpen = User.GetStageClearData(Run.SelectStageID) is { } stage && rank <= stage.OpenRank;
        Closed.SetActive(!IsOpen);
        var (missions, values) = (Run.StageMissions, Run.StageMissionValues);
        for (var i = 0; i < MissionLabel.Length; i++)
        {
            MissionLabel[i].Text = MissionText.Of(missions.ElementAtOrDefault(i), values.ElementAtOrDefault(i));
            MissionStar[i].SpriteName = MissionText.Star(done?.ElementAtOrDefault(i) is > 0);
        }
    }
}
