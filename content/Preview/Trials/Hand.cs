namespace Vantoria.Content.Preview.Trials;

/// <summary>The skill of a simulated player. A stage is worth playing when these three fare differently on it.</summary>
/// <param name="Spread">Degrees by which a shot may miss.</param>
/// <param name="IsCareless">Does not look where the foes are.</param>
internal sealed record Hand(string Name, float Spread, bool IsCareless = false)
{
    public static readonly Hand[] All = [new("careless", 0, true), new("ordinary", 12), new("good", Sparring.Good)];

    public static Hand? In(string[] words) => Array.Find(All, hand => words.Contains(hand.Name));

    /// <summary>All that are named, or without a name all that there are.</summary>
    public static Hand[] Of(string[] words) => In(words) == null ? All : Array.FindAll(All, hand => words.Contains(hand.Name));
}
