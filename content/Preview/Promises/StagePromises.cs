using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Promises;

/// <summary>Whatever is announced before a battle: on the isles, on ships, hunts and planets.</summary>
internal static class StagePromises
{
    /// <param name="names">
    /// Stages by their ids or English names. "booked" leaves out what only battles can prove: it takes seconds, and they half an hour.
    /// </param>
    public static IEnumerable<Promise> Play(string outFolder, string[] names)
    {
        var isFought = !names.Contains("booked");
        string[] chosen = [.. names.Except(["booked"])];
        using var desk = new StageDesk(outFolder);
        foreach (var stage in Stages.Everywhere)
        {
            if (chosen.Length > 0 && !chosen.Contains($"{stage.Id}") && !chosen.Contains(stage.Name.En))
                continue;
            foreach (var promise in new BookedPromises(desk, stage).Play())
                yield return promise;
            foreach (var promise in isFought ? new FoughtPromises(outFolder, desk, stage).Play() : [])
                yield return promise;
        }
    }
}
