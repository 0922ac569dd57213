/*
 * Collects the numbers of a playthrough, chapter by chapter, and prints them as a table, followed
 * by the purchases and troubles of each chapter. Begin has to come first, because Earn and Buy
 * book into the latest chapter. Battles, wins, days and seconds aren't counted here: the caller
 * sets them on the chapter. Write changes nothing, so it can be repeated.
 */
using System.Globalization;

namespace Vantoria.Content.Road;

/// <summary>Currencies of the player.</summary>
internal enum Purse
{
    Coins,
    White,
    Red,
    Gold,
    Navigation,
    Medals,
}

/// <summary>Statistics of one part of the game.</summary>
internal sealed class Chapter(string name, int level)
{
    public string Name => name;
    public int FirstLevel => level;
    public int LastLevel { get; set; }
    public int Battles { get; set; }
    public int Wins { get; set; }

    /// <summary>Won before, at the same rank.</summary>
    public int Repeats { get; set; }
    public double Seconds { get; set; }
    public int Days { get; set; }
    public Dictionary<Purse, long> Earned { get; } = [];
    /// <summary>
    /// The ordinal order keeps the printed list the same under every culture.
    /// </summary>
    public SortedDictionary<string, (int Times, long Price, Purse From)> Bought { get; } = new(StringComparer.Ordinal);
    public List<string> Troubles { get; } = [];
}

/// <summary>Statistics for each area: its battles and rewards.</summary>
internal sealed class Diary
{
    public List<Chapter> Chapters { get; } = [];

    /// <summary>Hears of each battle.</summary>
    public Action<string>? Told { get; init; }

    /// <summary>
    /// Throws while there are no chapters.
    /// </summary>
    public Chapter Now => Chapters[^1];

    public void Begin(string name, int level) => Chapters.Add(new(name, level) { LastLevel = level });

    public void Earn(Purse purse, long amount)
    {
        // Without this check a zero would still create an entry for the purse.
        if (amount != 0)
            Now.Earned[purse] = Now.Earned.GetValueOrDefault(purse) + amount;
    }

    public void Buy(string what, long price, Purse from)
    {
        // An unknown name gives zeros, so the first purchase needs no case of its own. Two
        // purchases for 100 and 150 become 2 times, 250 in all, with the purse of the latter.
        var (times, sum, _) = Now.Bought.GetValueOrDefault(what);
        Now.Bought[what] = (times + 1, sum + price, from);
    }

    public void Write(TextWriter to)
    {
        // The headings are aligned by hand with the widths in the format below: change both
        // together.
        to.WriteLine("part                 battles  won lost repeats  days minutes  levels      coins +         -   white red gold");
        foreach (var part in Chapters)
        {
            to.WriteLine(string.Create(CultureInfo.InvariantCulture,
                $"{part.Name,-20} {part.Battles,7} {part.Wins,4} {part.Battles
                    - part.Wins,4} {part.Repeats,7} {part.Days,5} {part.Seconds / 60,7:0}  {part.FirstLevel,2} to {part.LastLevel,2} ")
                + string.Create(CultureInfo.InvariantCulture,
                    $"{part.Earned.GetValueOrDefault(Purse.Coins),11:N0} {Spent(part,
                        Purse.Coins),9:N0} {part.Earned.GetValueOrDefault(Purse.White),7} {part.Earned.GetValueOrDefault(
                            Purse.Red),3} {part.Earned.GetValueOrDefault(Purse.Gold),4}"));
        }
        foreach (var part in Chapters)
        {
            to.WriteLine();
            to.WriteLine(part.Name);
            foreach (var (what, (times, price, from)) in part.Bought)
                to.WriteLine(string.Create(CultureInfo.InvariantCulture, $"  {times,4} × {what}: {price:N0} {from.ToString().ToLowerInvariant()}"));
            foreach (var trouble in part.Troubles)
                to.WriteLine("  ! " + trouble);
        }
    }

    /// <summary>
    /// Adds up sums, not single prices: Buy has already included the number of purchases.
    /// </summary>
    static long Spent(Chapter part, Purse purse) => part.Bought.Values.Where(bought => bought.From == purse).Sum(bought => bought.Price);
}
