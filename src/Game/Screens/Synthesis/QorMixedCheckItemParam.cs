namespace Vantoria.Game.Screens.Synthesis;

/// <summary>The effects of an item, one value in each line.</summary>
public class QorMixedCheckItemParam : Component
{
    public Label[] Lines = [];

    /// <summary>Beside the line with the skill that it tells about.</summary>
    public SkillDetailButton? Detail;

    internal void Show(int item, IEnumerable<string> facts)
    {
        var line = 0;
        foreach (var words in facts.Where(words => words != "").Take(Lines.Length))
            Lines[line++].Text = words;
        for (var rest = line; rest < Lines.Length; rest++)
            Lines[rest].Text = "";
        if (Detail.Alive() is not { } detail)
            return;
        detail.Offer(item);
        var skill = Rules.HasDream(item) ? ThingFacts.Dream(item) : ThingFacts.Leader(item);
        if (Array.Find(Lines, label => label.Text == skill) is { } named)
            detail.Transform.LocalPosition = detail.Transform.LocalPosition with { Y = named.Transform.LocalPosition.Y };
    }
}
