namespace Vantoria.Game.Screens.Achievements;

/// <summary>A flag on the wall, for one kind of achievements. The more of them are done, the more of it is sewn.</summary>
public class QorAchievementTopObject : Component
{
    /// <summary>How much of its colour a flag has before the first achievement.</summary>
    const float Thread = .16f;

    public AchievementDisplayType AchievementType;

    /// <summary>Id of the flag's picture.</summary>
    public int Picture;

    public Sprite Cloth, Icon;
    public Label Count;
    public SceneObject New;

    internal void Show(List<AchievementListContents> achievements)
    {
        var done = achievements.Count(one => one.isCleared);
        Count.Text = $"{done}/{achievements.Count}";
        Cloth.Alpha = achievements.Count == 0 ? Thread : Maths.Lerp(Thread, 1, (float)done / achievements.Count);
        QorIconManager2.Instance.Alive()?.ApplyIcon(Icon, Picture);
        New.SetActive(achievements.Exists(one => one.IsNew));
    }
}
