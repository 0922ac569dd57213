using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>One battle with each companion, without a window: errors, and expensive skills.</summary>
internal static class UnitTrials
{
    /// <summary>Long enough for every kind of turn, and strong enough that a skill has something to do.</summary>
    const int Stage = 303;

    /// <param name="names">"own" to test only companions with a weapon that is made for them; then names, or none for all.</param>
    public static int Run(string outFolder, string[] names)
    {
        var own = names is ["own", ..];
        if (own)
            names = names[1..];
        var units = Array.FindAll(Units.All, unit => (names.Length == 0 || names.Contains(unit.Name.En)) && (!own || unit.OwnWeapon != null));
        var screen = Console.Out;
        var faults = new SortedSet<string>(StringComparer.Ordinal);
        screen.WriteLine("companion             result  shots  HP left  errors  longest frame  most bytes  slowest skill");
        // Compiles and loads shared code and assets first, so that they don't count for the first companion.
        Play(outFolder, Units.All[0], faults, false);
        var failed = 0;
        foreach (var unit in units)
        {
            var (result, cost) = Play(outFolder, unit, faults, own);
            if (!result.IsOver || result.Faults.Count > 0)
                failed++;
            screen.WriteLine(
                $"{unit.Name.En,-21} {result.Word,-6} {result.Shots,6} {result.Health,8:0%} {result.Faults.Count,7} {cost.LongestFrame,11:0.0} ms {cost.Bytes,11:N0}"
                    + $"  {cost.SlowestSkill.Name} {cost.SlowestSkill.Time:0.0} ms");
        }
        foreach (var fault in faults)
            screen.WriteLine(fault);
        return failed > 0 ? 1 : 0;
    }

    static (BoutResult, BoutCost) Play(string outFolder, UnitDef unit, SortedSet<string> faults, bool own)
    {
        var (cost, screen) = (new BoutCost(unit.Job), Console.Out);
        // The log of the battles would interrupt the table.
        Console.SetOut(TextWriter.Null);
        try
        {
            var result = new Bout(outFolder, Stage, 0, Sparring.Good, 1) { Party = [unit.Job], HasOwnWeapon = own, Cost = cost }.Play();
            faults.UnionWith(result.Faults.Select(fault => $"{unit.Name.En}: {fault}"));
            return (result, cost);
        }
        finally
        {
            Console.SetOut(screen);
        }
    }
}
