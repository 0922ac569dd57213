using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>
/// Plays stages as an ordinary player would, and lists which skills of their enemies nobody has seen: a trick that never comes is none.
/// </summary>
internal static class FoeTricksSeen
{
    /// <summary>Battles on each stage.</summary>
    const int Rounds = 2;

    /// <param name="which">As for <see cref="Sparring"/>.</param>
    public static int Run(string outFolder, string which)
    {
        var hand = Hand.All[1];
        Dictionary<int, (HashSet<string> Has, HashSet<string> Seen)> all = [];
        var screen = Console.Out;
        Console.SetOut(TextWriter.Null);
        foreach (var stage in Sparring.Chosen(which))
        {
            for (var round = 1; round <= Rounds; round++)
                new Bout(outFolder, stage.Id, 0, hand.Spread, round) { IsOnTheRoad = true, Seen = Note }.Play();
        }
        Console.SetOut(screen);
        foreach (var (id, (has, seen)) in all.OrderBy(one => one.Key))
        {
            var missing = has.Where(skill => !seen.Contains(skill)).Order().ToArray();
            if (missing.Length > 0)
                screen.WriteLine($"{Enemies.All.First(foe => foe.Id == id).Name.En,-26} {string.Join(' ', missing)}");
        }
        return 0;

        void Note(QorBattleManager battle)
        {
            foreach (var foe in battle.enemyUnits.OfType<QorEnemyBattleController2>())
            {
                if (foe.Alive() != null && !all.ContainsKey(foe.popEnemyID))
                    all[foe.popEnemyID] = ([.. foe.useAssetBundleNames.Where(IsOwn).Select(NameOf)], []);
            }
            foreach (var skill in QorSkillPoolManager.Instance.id2skill.Values)
            {
                var name = skill.Alive()?.Object.Name.Replace("(Clone)", "") ?? "";
                if (skill.Alive()?.parentSkillManagerScr.Alive()?.GetBattleController() is QorEnemyBattleController2 foe)
                {
                    if (all.TryGetValue(foe.popEnemyID, out var known))
                        known.Seen.Add(name);
                    continue;
                }
                // Some leave theirs on whoever has struck them.
                foreach (var (has, seen) in all.Values)
                {
                    if (has.Contains(name))
                        seen.Add(name);
                }
            }
        }
    }

    /// <summary>All enemies have voices, and can throw blows back.</summary>
    static bool IsOwn(string asset) => !asset.StartsWith("P_Voice", StringComparison.Ordinal) && !asset.Contains("Reflect_Damage", StringComparison.Ordinal);

    static string NameOf(string asset) => asset[(asset.IndexOf(':') + 1)..];
}
