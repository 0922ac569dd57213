namespace Vantoria.Game.Screens.OlderMap.Info;

/// <summary>A rank of the stage: its missions, and the way into it.</summary>
public class QorStageInfo : Component
{
    public Label LevelLabel;

    // One for each mission.
    public Sprite[] MissionStar = [];
    public Label[] MissionLabel = [];

    /// <summary>Closed ranks have none.</summary>
    public SceneObject StartButton;

    internal int StageLevel;

    internal void Init(int rank, List<int>? done)
    {
        StageLevel = rank;
        LevelLabel.Text = rank.ToString();
        StartButton.SetActive(User.GetStageClearData(Run.SelectStageID) is { } stage && rank <= stage.OpenRank);
        var (missions, values) = (Run.StageMissions, Run.StageMissionValues);
        for (var i = 0; i < MissionLabel.Length; i++)
        {
            MissionLabel[i].Text = MissionText.Of(missions.ElementAtOrDefault(i), values.ElementAtOrDefault(i));
            MissionStar[i].SpriteName = MissionText.Star(done?.ElementAtOrDefault(i) is > 0);
        }
    }
}
