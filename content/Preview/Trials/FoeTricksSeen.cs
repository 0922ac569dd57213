using System.Text.RegularExpressions;
using Vantoria.Content.World;
using Vantoria.Game.Battle.Families.Trades;

namespace Vantoria.Content.Preview.Trials;

/// <summary>
/// Plays stages as an ordinary player would, and lists which skills of their enemies nobody has seen: a trick that never comes is none. Whoever has
/// something left to show doesn't fall before.
/// </summary>
internal static class FoeTricksSeen
{
    /// <summary>Battles on each stage. The last one is at the highest rank, where attributes count, and with somebody taller in the party.</summary>
    const int Rounds = 3;

    /// <summary>So long enemies and party are kept alive in each wave; and from the second number on any blow fells an enemy.</summary>
    const int Turns = 8, MostTurns = 14;

    static readonly char[] levels = ['1', '2', '3', '4', '5'];

    static readonly Regex ofCompanion = new(@"^P_Skill_\d+:");

    /// <param name="which">As for <see cref="Sparring"/>.</param>
    public static int Run(string outFolder, string which)
    {
        var hand = Hand.All[1];
        Dictionary<int, (HashSet<string> Has, HashSet<string> Seen)> all = [];
        var screen = Console.Out;
        Console.SetOut(TextWriter.Null);
        foreach (var stage in Sparring.Chosen(which))
        {
            for (var round = 1; round <= Rounds && stage.Enemies.Any(foe => HasMore(foe.Id)); round++)
            {
                new Bout(outFolder, stage.Id, 0, hand.Spread, round)
                {
                    IsOnTheRoad = true, GoesOn = true, Seen = Note, Rank = round == Rounds ? Stages.AreaOf(stage).TopRank : 1, HasTaller = round == Rounds,
                }.Play();
            }
            // The rare ones haven't come often enough; and some tricks answer a key.
            foreach (var foe in stage.Enemies.Where(foe => all.ContainsKey(foe.Id) && HasMore(foe.Id)).DistinctBy(foe => foe.Id))
            {
                new Bout(outFolder, stage.Id, 0, hand.Spread, 1)
                {
                    IsOnTheRoad = true, GoesOn = true, Seen = Note, Foe = foe.Id, Party = [Units.Named("Larch").Job, .. Units.FirstParty[1..]],
                }.Play();
            }
        }
        Console.SetOut(screen);
        foreach (var (id, (has, seen)) in all.Where(one => HasMore(one.Key)).OrderBy(one => one.Key))
            screen.WriteLine($"{Enemies.All.First(foe => foe.Id == id).Name.En,-26} {string.Join(' ', has.Except(seen).Order())}");
        var complete = all.Keys.Count(foe => !HasMore(foe));
        screen.WriteLine($"{complete} of {all.Count} enemies have shown all that they can do.");
        return complete < all.Count ? 1 : 0;

        bool HasMore(int foe) => !all.TryGetValue(foe, out var known) || !known.Has.IsSubsetOf(known.Seen);

        void Note(QorBattleManager battle)
        {
            foreach (var foe in battle.enemyUnits.OfType<QorEnemyBattleController2>())
            {
                if (foe.Alive() != null && !all.ContainsKey(foe.popEnemyID))
                    all[foe.popEnemyID] = ([.. foe.useAssetBundleNames.Where(asset => IsOwn(asset) && !IsForLeaving(foe, asset)).Select(asset => NameOf(foe, asset))], []);
            }
            foreach (var skill in QorSkillPoolManager.Instance.id2skill.Values)
            {
                if (skill.Alive()?.parentSkillManagerScr.Alive()?.GetBattleController() is not QorEnemyBattleController2 foe)
                    // Some leave theirs on whoever has struck them.
                    NoteAnybodys(skill);
                else if (all.TryGetValue(foe.popEnemyID, out var known))
                    known.Seen.UnionWith(NamesOf(skill));
            }
            // Whom they call, and what they carry.
            foreach (var unit in QorSkillPoolManager.Instance.id2sm.Values)
                NoteAnybodys(unit);
            Keep(battle);
        }

        void NoteAnybodys(Component? thing)
        {
            foreach (var name in NamesOf(thing))
            {
                foreach (var (has, seen) in all.Values)
                {
                    if (has.Contains(name))
                        seen.Add(name);
                }
            }
        }

        // Its fall comes last. One that runs off does so only the first time.
        bool IsYoung(QorEnemyBattleController2 foe) =>
            all[foe.popEnemyID] is var (has, seen) && has.Except(seen).Any(skill => skill != NameOf(foe, foe.deadSkillName ?? ""))
            && !(foe is FleetingEnemyBattleController && seen.Contains(NameOf(foe, foe.runawaySkillName)));

        void Keep(QorBattleManager battle)
        {
            var isKept = false;
            foreach (var foe in battle.enemyUnits.OfType<QorEnemyBattleController2>())
            {
                if (foe.Alive() == null || !foe.IsRunning())
                    continue;
                // No single blow takes so much.
                if (battle.battleTurn <= Turns && IsYoung(foe))
                    (isKept, foe.hpPower) = (true, MathF.Max(foe.hpPower, foe.GetMaxHp() * 5));
                else
                    foe.hpPower = MathF.Min(foe.hpPower, battle.battleTurn < MostTurns ? foe.GetMaxHp() : 1);
            }
            foreach (var unit in isKept ? battle.playerUnits : [])
            {
                if (unit.Alive() != null && unit.IsRunning())
                    unit.hpPower = unit.GetMaxHp();
            }
        }
    }

    static string[] NamesOf(Component? thing) =>
        thing.Alive()?.Object.Name.Replace("(Clone)", "") is { } name ? [name, name.TrimEnd(levels)] : [];

    /// <summary>All enemies have voices, and can throw blows back.</summary>
    static bool IsOwn(string asset) => !asset.StartsWith("P_Voice", StringComparison.Ordinal) && !asset.Contains("Reflect_Damage", StringComparison.Ordinal);

    /// <summary>Whoever runs off in its last act does nothing else in it.</summary>
    static bool IsForLeaving(QorEnemyBattleController2 foe, string asset) => foe is FleetingEnemyBattleController && asset == foe.normalSkillNames[^1];

    /// <summary>What grows with the stage's rank is the same at each level.</summary>
    static string NameOf(QorEnemyBattleController2 foe, string asset)
    {
        var name = asset[(asset.IndexOf(':') + 1)..];
        return foe is QorRankUpEnemyBattleController || ofCompanion.IsMatch(asset) ? name.TrimEnd(levels) : name;
    }
}
