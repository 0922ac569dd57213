using System.Globalization;
using System.Text.RegularExpressions;
using Vantoria.Content.World;
using Vantoria.Game.Ui;

namespace Vantoria.Content.Preview.Promises;

/// <summary>One line of the words about a thing, and how much of which effect it names.</summary>
/// <param name="Effect">The words without the amount: two things that name the same add up.</param>
/// <param name="Amount">As the player reads it: a number, percent, or a factor.</param>
internal sealed record Claim(int Thing, string Words, string Effect, float Amount);

/// <summary>The things that are worn in a battle, with all that their words claim.</summary>
internal sealed class Outfit
{
    /// <summary>Share of a number that may get lost in its calculation, and percent of a foe's hit points that are cut to whole ones.</summary>
    const float Exact = 0.0002f, Whole = 0.1f;

    /// <summary>What leaders do for each companion that their words mean.</summary>
    const string LeaderAttack = "attack +%c% for each", LeaderHealth = "HP +%c% for each";

    /// <summary>The words of all effects with gaps for the amounts, as the tables of the world have them.</summary>
    static readonly (string Words, Regex Pattern)[] effects = [.. DressEffects.Texts.Select(text => text.Words.En)
        .Concat(DressEffects.SubTextsOf.Select(text => text.Words.En)).Distinct().Select(words => (words, PatternOf(words)))];

    /// <summary>The player's own strength, as words about weapons and pets claim it.</summary>
    static readonly (string Words, Regex Pattern)[] own = [("Attack +%d", new(@"^Attack \+([\d,]+)$")), ("HP +%d", new(@"^HP \+([\d,]+)$"))];

    static readonly (string Effect, Regex Pattern)[] leader =
    [
        (LeaderAttack, new(@"attack \+([\d.]+)%")),
        (LeaderHealth, new(@"HP \+([\d.]+)%")),
    ];

    const string Player = "player", Companion = "npc", Helper = "friend";

    readonly UnitDef[] party;
    readonly bool isHelped;

    /// <param name="card">What the helper's card tells about his things.</param>
    public Outfit(int[] things, int[] party, (int Thing, string Words)[] card) => (this.party, isHelped, Claims) =
        (Array.ConvertAll(party, Units.Of), card.Length > 0,
    [
        .. things.Where(thing => thing > 0).SelectMany(thing => ThingFacts.Of(thing, User.GetItemInfo(thing), hasGauge: true)
            .SelectMany(words => ClaimsIn(thing, words)).Concat(LeaderOf(thing))),
        .. card.SelectMany(line => ClaimsIn(line.Thing, line.Words)),
    ]);

    public IReadOnlyList<Claim> Claims { get; }

    static IEnumerable<Claim> LeaderOf(int thing)
    {
        if (ThingFacts.Leader(thing) == "")
            yield break;
        var words = Rules.GetLeaderSkillInfoText(thing, User.GetItemLevel(thing));
        foreach (var (effect, pattern) in leader)
            if (pattern.Match(words) is { Success: true } match)
                yield return new(thing, words, effect, Number(match));
    }

    static IEnumerable<Claim> ClaimsIn(int thing, string line)
    {
        foreach (var (words, pattern) in effects.Concat(own))
            if (pattern.Match(line) is { Success: true } match)
                yield return new(thing, line, words, Number(match));
    }

    static float Number(Match match) => float.Parse(match.Groups[1].Value, NumberStyles.Number, CultureInfo.InvariantCulture);

    static Regex PatternOf(string words) => new(Regex.Escape(words)
        .Replace("%t0%", @"([\d,]+)%").Replace("%d", @"([\d,]+)").Replace("%c", @"([\d.,]+)").Replace("%g", @"[\d.,]+") + "$");

    /// <summary>Each companion whom the words mean counts. Some leaders only help these.</summary>
    float Led(string name, string effect) => 1 + Claims.Where(claim => claim.Effect == effect).Sum(claim =>
    {
        var crew = Array.Find(PartySkills.All, skill => skill.Item == claim.Thing).Crew;
        return crew.KeepsToItself && !Array.Exists(party, who => name == $"{Companion}_{who.Job}" && crew.Has(who)) ? 0
            : claim.Amount * party.Count(crew.Has) / 100;
    });

    float Sum(string effect) => Claims.Where(claim => claim.Effect == effect).Sum(claim => claim.Amount);

    float Sum(DressEffect effect) => Sum(WordsOf(effect));

    static string WordsOf(DressEffect effect) => Array.Find(DressEffects.Texts, text => text.Effect == effect).Words.En;

    /// <summary>The pool whose experience the words raise; null for other effects.</summary>
    static int? PoolOf(string effect) => Array.Find(DressEffects.SubTextsOf, text => text.Words.En == effect).Effect is
        >= DressSubEffect.WeaponExperience and <= DressSubEffect.GoodsExperience and var raised ? raised - DressSubEffect.WeaponExperience : null;

    /// <summary>The battle had a coin, and a ball for each kind of experience that the words tell of.</summary>
    public bool HasMetAll(DressedBattle seen) => Claims.All(claim => claim.Effect == WordsOf(DressEffect.Coins) ? seen.Coins.Count > 0
        : claim.Effect == WordsOf(DressEffect.RareFoes) ? seen.RareFoes > 0
        : PoolOf(claim.Effect) is not { } pool || seen.Experience[pool].Balls > 0);

    /// <summary>There is nothing to compare.</summary>
    public const string InBoth = "both battles had it";

    /// <summary>Compares a claim with the battle in which the outfit was worn.</summary>
    /// <param name="bare">What was worn in the other battle.</param>
    public (string Told, bool IsKept) Check(Claim claim, DressedBattle seen, Outfit bare, DressedBattle without)
    {
        var more = Sum(claim.Effect) - bare.Sum(claim.Effect);
        if (more == 0 && claim.Effect is not (LeaderAttack or LeaderHealth))
            return (InBoth, false);
        if (claim.Effect == own[0].Words)
            return Same("the player's attack before the battle rises by", seen.Own.Attack - without.Own.Attack, more);
        if (claim.Effect == own[1].Words)
            return Same("the player's HP before the battle rise by", seen.Own.Health - without.Own.Health, more);
        if (claim.Effect is LeaderAttack or LeaderHealth)
            return Check(claim.Effect == LeaderAttack ? DressEffect.Attack : DressEffect.Health, seen, bare, without);
        if (Array.Find(DressEffects.Texts, text => text.Words.En == claim.Effect) is { Effect: not DressEffect.None } main)
            return Check(main.Effect, seen, bare, without);
        var pool = PoolOf(claim.Effect)!.Value;
        var (balls, learned, ofMembers) = seen.Experience[pool];
        // In whole percent, as the game does: 30 times 1.1 is a little more than 33.
        var percent = MathF.Round((Sum(claim.Effect) + ofMembers) * 100);
        return balls == 0 ? ("no ball of this kind fell", false)
            : Same($"{balls} in balls became", learned, MathF.Ceiling(balls * percent / 100));
    }

    (string Told, bool IsKept) Check(DressEffect effect, DressedBattle seen, Outfit bare, DressedBattle without)
    {
        var more = Sum(effect) - bare.Sum(effect);
        var factor = 1 + Sum(DressEffect.Doughnuts) / 100;
        switch (effect)
        {
            case DressEffect.Health:
                return OfAll(unit => unit.Health, (name, before) =>
                    (before + more + (name == Player ? seen.Own.Health - without.Own.Health : 0)) * Led(name, LeaderHealth));
            case DressEffect.Attack or DressEffect.Doughnuts:
                var attack = Sum(DressEffect.Attack) - bare.Sum(DressEffect.Attack);
                return OfAll(unit => unit.Attack, (name, before) =>
                    (before + attack + (name == Player ? seen.Own.Attack - without.Own.Attack : 0)) * factor * Led(name, LeaderAttack));
            case DressEffect.Criticals:
                return OfAll(unit => unit.Criticals / 100f, (_, before) => before + more);
            case DressEffect.Dodges:
                return OfAll(unit => unit.Dodges / 100f, (_, before) => before + more);
            case DressEffect.SoftKnocks:
                return without.Party.Values.All(unit => unit.Recoil == 0) ? ("no blow came back", false)
                    : OfAll(unit => unit.Recoil, (_, before) => before * (1 - more / 100));
            case DressEffect.TiredFoes:
                return Same("HP of the foes", seen.FoesHealth.Average() * 100, 100 - more, Whole);
            case DressEffect.RareFoes:
                return ($"met {seen.RareFoes} of them", seen.RareFoes > 0);
            case DressEffect.Coins:
                return seen.Coins.Count == 0 ? ("no coin was taken", false)
                    : Same($"{seen.Coins.Count} coins brought in addition", seen.Coins.Bonus, seen.Coins.Count * Sum(effect));
            default:
                return Same("boxes in addition", seen.BoxesOf(effect switch
                {
                    DressEffect.WoodBoxes => DropItemType.WoodBox,
                    DressEffect.SilverBoxes => DropItemType.SilverBox,
                    _ => DropItemType.GoldBox,
                }), Sum(effect));
        }

        (string, bool) OfAll(Func<DressedBattle.Fighter, float> value, Func<string, float, float> expected)
        {
            // Another helper is as strong as he is.
            var units = without.Party.Where(unit => !isHelped || unit.Key != Helper)
                .Select(unit => (Name: unit.Key, Before: value(unit.Value), Now: value(seen.Party[unit.Key]))).ToArray();
            return (string.Join(", ", units.Select(unit => $"{unit.Name} {unit.Before:0.##} > {unit.Now:0.##}")),
                Array.TrueForAll(units, unit => IsSame(unit.Now, expected(unit.Name, unit.Before))));
        }
    }

    static (string, bool) Same(string what, float actual, float expected, float tolerance = 0) =>
        ($"{what}: {actual:0.##} of {expected:0.##}", IsSame(actual, expected, tolerance));

    static bool IsSame(float actual, float expected, float tolerance = 0) =>
        MathF.Abs(actual - expected) <= MathF.Max(MathF.Max(MathF.Abs(expected), 1) * Exact, tolerance);
}
