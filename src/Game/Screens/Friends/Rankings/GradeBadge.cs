namespace Vantoria.Game.Screens.Friends.Rankings;

/// <summary>A player's grade by his percentile in a ranking.</summary>
public class GradeBadge : Component
{
    public Sprite Frame, Letter, Sign;

    internal void Show(Grade? grade)
    {
        Object.SetActive(grade != null);
        if (grade is not { } shown)
            return;
        (Frame.SpriteName, Letter.SpriteName, Sign.Enabled) = (shown.Frame, shown.Letter, shown.Sign != "");
        if (shown.Sign != "")
            Sign.SpriteName = shown.Sign;
    }

    /// <param name="Sign">A plus or a minus; empty for neither.</param>
    internal readonly record struct Grade(string Frame, string Letter, string Sign)
    {
        /// <summary>Grade for a percentile.</summary>
        public static Grade Of(int percent)
        {
            var grade = Rules.GetRankingIDIndex(percent);
            var name = Rules.GetRankingIDTxt(grade, 0);
            return new("fr" + name, "ic" + name, Rules.GetRankingIDTxt(grade, 1));
        }
    }
}
