namespace Vantoria.Game.Screens.Synthesis;

/// <summary>The effects of an item, one value in each line.</summary>
public class QorMixedCheckItemParam : Component
{
    public Label[] Lines = [];

    /// <summary>Beside the line with the skill that it tells about.</summary>
    public SkillDetailButton? Detail;

    internal void Show(int item, IEnumerable<string> facts)
    {
        var told = Arranged(facts);
        var skill = ThingFacts.Explained(item);
        // The button stands beside a whole line.
        if (skill == "" && Lines.Length > 0)
            told = [.. ThingFacts.InLines(told, Lines[0], Lines.Length)];
        foreach (var (i, label) in Lines.Index())
            label.Text = told.ElementAtOrDefault(i) ?? "";
        if (Detail.Alive() is not { } detail)
            return;
        detail.Offer(item);
        if (skill != "" && Array.Find(Lines, label => label.Text.Contains(skill, StringComparison.Ordinal)) is { } named)
            detail.Transform.LocalPosition = detail.Transform.LocalPosition with { Y = named.Transform.LocalPosition.Y };
    }

    /// <summary>Where there are more facts than lines, short neighbours share one. The last are left out if they don't fit that way either.</summary>
    List<string> Arranged(IEnumerable<string> facts)
    {
        const string gap = "   ";
        List<string> told = [.. facts.Where(words => words != "")];
        while (Lines.Length > 0 && told.Count > Lines.Length)
        {
            var (first, both) = Enumerable.Range(0, told.Count - 1).Select(i => (i, told[i] + gap + told[i + 1])).MinBy(pair => WidthOf(pair.Item2));
            if (WidthOf(both) > Lines[0].LineWidth)
                break;
            told[first] = both;
            told.RemoveAt(first + 1);
        }
        return told;
    }

    float WidthOf(string words) => (Lines[0].Font.Alive() ?? Font.BuiltIn).PrintedSize(words).X * Lines[0].Transform.LocalScale.X;
}
