namespace Vantoria.Game.Screens.Synthesis;

/// <summary>The effects of an item, one value in each line.</summary>
public class QorMixedCheckItemParam : Component
{
    public Label[] Lines = [];

    /// <summary>Beside the line with the skill that it tells about.</summary>
    public SkillDetailButton? Detail;

    /// <summary>Width that the button takes from its line.</summary>
    public int DetailWidth;

    Label? beside;

    /// <param name="most">Lines that can be read, where something stands in front of the last ones.</param>
    internal void Show(int item, IEnumerable<string> facts, int most = int.MaxValue)
    {
        beside.Alive()?.LineWidth += DetailWidth;
        beside = null;
        most = Math.Min(most, Lines.Length);
        var told = Arranged(facts, most);
        var skill = ThingFacts.Explained(item);
        // The button stands beside a whole line.
        if (skill == "" && most > 0)
        {
            // So that sentences keep their size, short facts make room for their further lines.
            var further = told.Sum(words => ThingFacts.InLines([words], Lines[0], most).Count() - 1);
            told = [.. ThingFacts.InLines(Shared(told, most - further) ?? told, Lines[0], most)];
        }
        foreach (var (i, label) in Lines.Index())
            label.Text = told.ElementAtOrDefault(i) ?? "";
        if (Detail.Alive() is not { } detail)
            return;
        detail.Offer(item);
        if (skill == "" || Array.Find(Lines, label => label.Text.Contains(skill, StringComparison.Ordinal)) is not { } named)
            return;
        detail.Transform.LocalPosition = detail.Transform.LocalPosition with { Y = named.Transform.LocalPosition.Y };
        (beside = named).LineWidth -= DetailWidth;
    }

    /// <summary>Where there are more facts than lines, short ones share one. As many of the last are left out as don't fit that way either.</summary>
    string[] Arranged(IEnumerable<string> facts, int most)
    {
        string[] all = [.. facts.Where(words => words != "")];
        if (most == 0)
            return all;
        for (var count = all.Length; count > most; count--)
            if (Shared(all[..count], most) is { } told)
                return told;
        return all[..Math.Min(all.Length, most)];
    }

    /// <summary>Neighbours share a line before others do. Null when they need more lines than there are.</summary>
    string[]? Shared(IEnumerable<string> facts, int most)
    {
        const string gap = "   ";
        List<string> told = [.. facts];
        while (told.Count > most)
        {
            var pairs = from first in Enumerable.Range(0, told.Count)
                        from second in Enumerable.Range(first + 1, told.Count - first - 1)
                        let both = told[first] + gap + told[second]
                        let width = WidthOf(both)
                        where width <= Lines[0].LineWidth
                        orderby second - first, width
                        select (first, second, both);
            if (pairs.FirstOrDefault() is not { both: { } line } pair)
                return null;
            told[pair.first] = line;
            told.RemoveAt(pair.second);
        }
        return [.. told];
    }

    float WidthOf(string words) => (Lines[0].Font.Alive() ?? Font.BuiltIn).PrintedSize(words).X * Lines[0].Transform.LocalScale.X;
}
