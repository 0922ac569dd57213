namespace Vantoria.Game.Screens.Achievements;

/// <summary>The flag of one kind of achievements.</summary>
public class FlagLook
{
    public AchievementDisplayType Kind;

    /// <summary>The thing on it.</summary>
    public int Picture;

    public Color Cloth;
}
