namespace Vantoria.Game.Screens.StageMap;

// Marks on the stage's button for the player's progress.
public partial class QorStageIcon
{
    /// <summary>Of the picture, for a stage that is still to be won and for a won one.</summary>
    public string OpenSprite = "", DoneSprite = "";

    /// <summary>Stands in the place of a stage that is still closed.</summary>
    public SceneObject? Closed;

    /// <summary>Around the next stage to be won.</summary>
    public SceneObject? Goal;

    /// <summary>The missions of the rank in which most are done.</summary>
    public Sprite[] Stars = [];

    void ShowState(bool state)
    {
        Closed.Alive()?.SetActive(!state);
        var done = state ? MissionsDone(StageID) : 0;
        ShowGoal(state);
        for (var i = 0; i < Stars.Length; i++)
        {
            Stars[i].Enabled = done > 0;
            Stars[i].SpriteName = i < done ? "star_full" : "star_empty";
        }
        if (OpenSprite != "" && ImageBase.Alive()?.Get<Sprite>() is { } picture)
            picture.SpriteName = state && IsWon(StageID) ? DoneSprite : OpenSprite;
    }

    /// <summary>Lit only when a tap on it answers.</summary>
    internal void ShowGoal(bool isOpen) => Goal.Alive()?.SetActive(isOpen && !IsWon(StageID)
        && (IsEvent || StageID % 100 == 1 || IsWon(StageID - 1))
        && sManager is not QorStageSelectManager { sTutorialManager.IsAboutBells: true });

    /// <summary>Stages of planets have no missions, only ranks that open one after the other.</summary>
    static bool IsWon(int stage) => MissionsDone(stage) > 0 || User.GetStageClearData(stage) is { OpenRank: > 1 };

    static int MissionsDone(int stage)
    {
        var most = 0;
        foreach (var rank in User.GetStageClearData(stage)?.Mission ?? [])
            most = Math.Max(most, rank.Count(mission => mission != 0));
        return most;
    }
}
