namespace Vantoria.Game.Screens.Achievements;

/// <summary>A row of a list of achievements: task and reward. Completed ones are sewn through.</summary>
public class QorAchievementListContents : Component
{
    public IconPlace Icon;
    public Label labelCondition, labelRewardName;

    /// <summary>Shown for an open and for a completed achievement.</summary>
    public SceneObject Thread, Cloth;

    /// <summary>The player has not looked at this achievement yet.</summary>
    public SceneObject New;

    /// <summary>Shown when the achievement leads to a stage.</summary>
    public SceneObject Way;

    Action tapped = () => { };

    internal AchievementListContents myData { get; private set; }

    public void OnClickListContents() => tapped();

    internal void SetAchievementData(AchievementListContents contents, Action tapped)
    {
        (myData, this.tapped) = (contents, tapped);
        labelCondition.Text = contents.conditionText;
        labelRewardName.Text = contents.Reward;
        if (contents.firstItemID > 0)
            Icon.Show(contents.firstItemID);
        else
            Icon.Clear();
        Cloth.SetActive(contents.isCleared);
        Thread.SetActive(!contents.isCleared);
        // On a completed one the tick stands in its place.
        Way.SetActive(contents.stageID != 0 && !contents.isCleared);
        New.SetActive(contents.IsNew);
    }
}
