using Vantoria.Content.World;
using Vantoria.Content.World.Tables;

namespace Vantoria.Content.Preview.Trials;

/// <summary>
/// Measures each companion's damage to a group of enemies with one tap and one later turn, from both sides, in relation to the median of the same
/// rarity: a stage should need about the same number of shots with any companion.
/// </summary>
internal static class SkillPower
{
    /// <summary>The Hush there are many, and strong enough for a whole party.</summary>
    const int Stage = 307, PartySize = 4;

    /// <summary>
    /// Rounds in which each skill is measured on either side of the enemies: at least so many, and more while the mean may still be off by that
    /// share.
    /// </summary>
    const int FewRounds = 2, ManyRounds = 16;
    const float Unsure = .08f;

    /// <summary>For whoever is spent after one skill: a single throw may go wrong.</summary>
    const int MoreBattles = 6;

    /// <summary>Of the median. Healers strike less.</summary>
    const float Least = .85f, Most = 1.3f, LeastOfHealers = .6f, MostOfHealers = .7f;

    /// <summary>Of its boss: shares of it are worth as much as there, and no unit falls at one blow.</summary>
    static readonly float health = Enemies.LockKeepersCoat.Hp1 * Balance.HardnessOf(Enemies.LockKeepersCoat).Health;

    /// <param name="words">
    /// "own" to compare the weapons that are made for companions with their usual ones, "tools" for the second ones of their trades, "grown" for what a
    /// sweet makes of them; "level1" for a party of that level; "steps" for the levels of their skills; then names, or none for all.
    /// </param>
    public static int Run(string outFolder, string[] words)
    {
        if (words.Contains("steps"))
            return CompareLevels(outFolder, [.. words.Where(word => word != "steps")]);
        var (own, tools, grown, level) = (words.Contains("own"), words.Contains("tools"), words.Contains("grown"), Sparring.NumberOf(words, "level", BattleGround.LevelFor(Stage)));
        string[] names = [.. words.Where(word => word is not ("own" or "tools" or "grown") && !word.StartsWith("level", StringComparison.Ordinal))];
        var units = Array.FindAll(Units.All, unit => (names.Length == 0 || names.Contains(unit.Name.En)) && (!own || unit.OwnWeapon != null)
            && (!tools || OtherTools.Of(unit) != null));
        Action<UnitDef[]>? better = own ? BattleGround.GiveOwnWeapons : tools ? BattleGround.GiveOtherTools : null;
        List<(UnitDef Who, float Taken)> all = [];
        Console.WriteLine("companion              stars   tap from the left, right    turn, right   "
            + (grown ? "grown: tap, right    turn, right    gain" : better != null ? "new: tap, right    turn, right    gain" : "pattern"));
        foreach (var party in units.Chunk(PartySize))
        {
            var usual = MeasureWell(outFolder, party, null, level);
            foreach (var ((who, taken), gained) in party.Zip(usual).Zip(better != null || grown ? MeasureWell(outFolder, party, better, level, grown) : usual))
            {
                all.Add((who, taken.Both));
                Console.WriteLine($"{who.Name.En,-22} {who.Rank + 1,5}             {taken}   "
                    + (better != null || grown ? $"{gained} {gained.Both / taken.Both,7:0.00}" : $"{who.Pattern}"));
            }
        }
        if (better != null || grown)
            return 0;
        // Whoever has outgrown himself is stronger than all who have not.
        foreach (var rarity in all.GroupBy(one => (one.Who.Rank, (one.Who.FormOf ?? one.Who).IsTaller)).OrderBy(rarity => rarity.Key))
        {
            var middle = rarity.Select(one => one.Taken).Order().ElementAt(rarity.Count() / 2);
            Console.WriteLine($"{rarity.Key.Rank + 1} stars{(rarity.Key.IsTaller ? ", grown" : "")}: the middle of {rarity.Count()} is {middle:0}. "
                + "Too far from it are:");
            foreach (var (who, taken) in rarity.OrderBy(one => one.Taken))
            {
                var (least, most) = who.Pattern == SkillPattern.Heal ? (LeastOfHealers, MostOfHealers) : (Least, Most);
                if (taken < least * middle || taken > most * middle)
                    Console.WriteLine($"  {who.Name.En,-22} {taken / middle:0%}");
            }
        }
        return 0;
    }

    /// <summary>Lists whose skill gains little by one of its levels: the player pays as much for each.</summary>
    static int CompareLevels(string outFolder, string[] names)
    {
        const float enough = 1.04f;
        const int more = 12;
        var screen = Console.Out;
        foreach (var party in Array.FindAll(Units.All, unit => names.Length == 0 || names.Contains(unit.Name.En)).Chunk(PartySize))
        {
            Console.SetOut(TextWriter.Null);
            using var ground = new BattleGround(outFolder, Stage);
            var rehearsal = Rehearsal.Begin(ground, Stage, BattleGround.LevelFor(Stage), party);
            Console.SetOut(screen);
            foreach (var who in party)
            {
                var unit = rehearsal.Member(who);
                // The little ones know all that they will ever know.
                if (unit is Game.Battle.Families.Seedlings.QorPuchiPlayerBattleController)
                    continue;
                var home = unit.Transform.Position;
                var taken = Measure(1);
                // By chance a single throw may go wrong.
                if (IsLow(taken))
                    taken = Measure(more);
                unit.Transform.Position = home;
                if (IsLow(taken))
                    Console.WriteLine($"{who.Name.En,-22} {string.Join(" > ", taken.Select(one => $"{one:0}"))}");

                float[] Measure(int rounds) => [.. Enumerable.Range(1, UnitRows.SkillLevels).Select(level =>
                {
                    unit.SetSkillLevel(level);
                    return Enumerable.Range(0, 2 * rounds).Sum(throws =>
                    {
                        Rand.Seed(throws);
                        // Whoever is out after his skill is back for the next.
                        unit.Object.SetActive(true);
                        unit.NortifySetupNextWaveState();
                        return Taken(rehearsal, unit, isTap: true, isFromRight: throws % 2 > 0);
                    }) / rounds;
                })];
            }
        }
        return 0;

        static bool IsLow(float[] taken) => taken.Zip(taken.Skip(1)).Any(step => step.Second < enough * step.First);
    }

    static List<Damage> MeasureWell(string outFolder, UnitDef[] party, Action<UnitDef[]>? give, int level, bool grown = false)
    {
        var all = Measure(outFolder, party, give, level, grown);
        foreach (var (i, who) in party.Index())
            for (var battle = 1; all[i].IsSpent && battle <= MoreBattles; battle++)
                all[i].Taps[0].AddRange(Measure(outFolder, [who], give, level, grown, battle)[0].Taps[0]);
        return all;
    }

    static List<Damage> Measure(string outFolder, UnitDef[] party, Action<UnitDef[]>? give, int level, bool grown, int seed = 0)
    {
        var screen = Console.Out;
        Console.SetOut(TextWriter.Null);
        using var ground = new BattleGround(outFolder, Stage);
        var rehearsal = Rehearsal.Begin(ground, Stage, level, party, give);
        Console.SetOut(screen);
        List<Damage> all = [];
        foreach (var who in party)
        {
            var unit = rehearsal.Member(who);
            var home = unit.Transform.Position;
            // From the left and from the right. Some are out after their skill: what they did before counts.
            List<float>[] taps = [[], []], turns = [[], []];
            for (var round = 0; round < FewRounds || round < ManyRounds && IsUnsure(taps, turns); round++)
            {
                for (var side = 0; side < 2; side++)
                {
                    Rand.Seed(round + seed);
                    foreach (var isTap in (ReadOnlySpan<bool>)[true, false])
                    {
                        if (!unit.Object.Active)
                            continue;
                        if (grown && !unit.CheckPowerUpSweets())
                            unit.StartBodyScalingIn(PowerUpType.Donuts, true);
                        (isTap ? taps : turns)[side].Add(Taken(rehearsal, unit, isTap, isFromRight: side > 0));
                    }
                }
            }
            unit.Transform.Position = home;
            all.Add(new(taps, turns));
        }
        return all;

        static bool IsUnsure(params IEnumerable<List<float>[]> skills) =>
            skills.SelectMany(sides => sides).Sum(Error) > Unsure * skills.SelectMany(sides => sides).Sum(Mean);

        static float Error(List<float> taken) =>
            taken.Count < 2 ? 0 : MathF.Sqrt(taken.Sum(one => (one - Mean(taken)) * (one - Mean(taken))) / (taken.Count - 1) / taken.Count);
    }

    static float Mean(List<float> taken) => taken.DefaultIfEmpty(0).Average();

    /// <summary>From the left and from the right.</summary>
    sealed record Damage(List<float>[] Taps, List<float>[] Turns)
    {
        public bool IsSpent => Turns[0].Count == 0;

        /// <summary>Of a tap and a turn together.</summary>
        public float Both => Mean([.. Taps[0], .. Taps[1]]) + Mean([.. Turns[0], .. Turns[1]]);

        public override string ToString() => $"{Mean(Taps[0]),7:0} {Mean(Taps[1]),6:0} {Mean(Turns[0]),7:0} {Mean(Turns[1]),6:0}";
    }

    static float Taken(Rehearsal rehearsal, QorPlayerBattleController2 unit, bool isTap, bool isFromRight)
    {
        rehearsal.RestoreFoes(health * MathF.Max(1, (float)unit.level / BattleGround.LevelFor(Stage)));
        float taken = 0;
        rehearsal.Play(unit, isTap, isFromRight, () =>
        {
            foreach (var foe in rehearsal.Battle.enemyUnits)
            {
                taken += foe.GetMaxHp() - foe.hpPower;
                foe.hpPower = foe.GetMaxHp();
            }
        });
        return taken;
    }
}
