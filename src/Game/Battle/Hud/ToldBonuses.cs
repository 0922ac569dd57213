namespace Vantoria.Game.Battle.Hud;

/// <summary>Remembers which bonuses this player was told at the start of a battle: each is told once, and the pause menu lists them all.</summary>
internal static class ToldBonuses
{
    /// <summary>The oldest are forgotten, and told again when they come back.</summary>
    const int Most = 200;

    /// <summary>Returns those that are new, which from now on are known.</summary>
    public static List<string> TakeNews(IEnumerable<string> lines)
    {
        var known = SlotMark.ToldBonuses.Values;
        var news = lines.Where(line => line != "" && !known.Contains(SignOf(line))).ToList();
        if (news.Count > 0)
            SlotMark.ToldBonuses.Values = [.. known.Concat(news.Select(SignOf)).TakeLast(Most)];
        return news;
    }

    /// <summary>The same in each start of the game, which the runtime's own is not.</summary>
    static int SignOf(string line)
    {
        var sign = 2166136261u;
        foreach (var letter in line)
            sign = unchecked((sign ^ letter) * 16777619);
        return unchecked((int)sign);
    }
}
