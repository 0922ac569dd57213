/*
 * Plays each chosen companion's skill in a real battle and prints what it did under the skill's
 * description, for comparison by eye. Run takes the companions in parties of four, each with a
 * battle of its own, and wraps every way of playing a skill in a SkillTake. Effects sums up one
 * take over several attributes, while Reached, with AmongThem for a closer start, lists the loss
 * of each foe by its distance.
 */
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>Lists what the skill of each companion does to enemies and friends, below its description: both should say the same.</summary>
internal static class SkillEffects
{
    /// <summary>Attributes count from this rank on.</summary>
    const int Stage = 307, Rank = 6, PartySize = 4;

    static readonly Condition[] attributes = [Conditions.Wood, Conditions.Flame, Conditions.Water];

    /// <param name="words">Names, or none for all; "told" for where each foe stands, "tools" for those who have another tool, with that.</param>
    public static int Run(string outFolder, string[] words)
    {
        var isTold = words.Contains("told");
        var hasTools = words.Contains("tools");
        // The two switches are taken out first, since any name left here narrows the choice of
        // companions.
        var names = Array.FindAll(words, word => word is not ("told" or "tools"));
        var screen = Console.Out;
        foreach (var party in Array.FindAll(Units.All, unit => (names.Length == 0 || names.Contains(unit.Name.En))
            && (!hasTools || OtherTools.Of(unit) != null)).Chunk(PartySize))
        {
            // Setting up a battle must not write between the results, so the console is muted and
            // the report goes straight to screen.
            Console.SetOut(TextWriter.Null);
            using var ground = new BattleGround(outFolder, Stage);
            BattleGround.SetParty([.. party.Select(unit => unit.Job)]);
            if (hasTools)
                BattleGround.GiveOtherTools(party);
            var battle = ground.Begin(Stage, BattleGround.LevelFor(Stage, Rank), hasHelper: false, Rank);
            BlowPictures.UntilReady(battle);
            var rehearsal = new Rehearsal(battle);
            foreach (var who in party)
            {
                // With another tool the companion plays as a different definition, whose name and
                // description are printed; the member is still looked up by the original one.
                var shown = hasTools ? OtherTools.Of(who)!.Plays : who;
                screen.WriteLine($"{shown.Name.En}: {shown.SkillNote.En}");
                var member = rehearsal.Member(who);
                // Descriptions speak of this one.
                member.skillLevel = 1;
                SkillTake Take(bool isTap, bool isFromRight) => new(battle, rehearsal, member, isTap, isFromRight);
                if (isTold)
                {
                    foreach (var take in (SkillTake[])[Take(true, false), Take(true, true), Take(false, false), Take(false, true)])
                    {
                        screen.WriteLine($"    {take}: {Reached(take, Rehearsal.Distance)}");
                        screen.WriteLine($"    {take}, among them: {Reached(take, AmongThem(take))}");
                    }
                }
                // The summary comes from a tap from the left alone, whatever "told" has listed
                // before.
                screen.WriteLine("    " + Effects(Take(isTap: true, isFromRight: false)));
            }
        }
        Console.SetOut(screen);
        return 0;
    }

    /// <summary>Between the first two foes, as seen from the side from which it comes.</summary>
    static float AmongThem(SkillTake take)
    {
        // Needs two foes or more. The result is negative, which moves the start past the nearest
        // foe: with foes at 10, 14 and 18 it is -2 from either side, so the companion starts at 12
        // from the left and at 16 from the right.
        var places = take.Places.ConvertAll(place => place.Z).Order().ToArray();
        return take.IsFromRight ? (places[^2] - places[^1]) / 2 : (places[0] - places[1]) / 2;
    }

    /// <summary>What each foe has lost, in blows of the companion, by its place: positive ahead of the companion.</summary>
    static string Reached(SkillTake take, float distance)
    {
        var deed = take.Play(new(Distance: distance));
        var places = take.Places;
        // The same start that SkillTake works out when it places the companion, so the printed
        // metres count from where it really stood. A foe behind it gets a negative number.
        var start = take.IsFromRight ? places.Max(place => place.Z) + distance : places.Min(place => place.Z) - distance;
        return string.Join("; ", take.Foes.Zip(places).OrderBy(foe => foe.Second.Z).Select(foe =>
            $"{(foe.Second.Z - start) * (take.IsFromRight ? -1 : 1):0.0} m {deed.Taken.GetValueOrDefault(foe.First) / take.Unit.GetAtkPower():0.00}"))
            + $"; {deed.Blows.Count} blows in {deed.Length:0.0} s; own HP {deed.HealedItself - deed.HurtItself:+0%;-0%;0}";
    }

    static string Effects(SkillTake take)
    {
        var home = take.Unit.Transform.Position;
        // One play for each attribute. Damage is listed separately, but foes struck and effects
        // are united over all three plays, and pull and healing are averaged.
        var deeds = Array.ConvertAll(attributes, attribute => take.Play(attribute.Setting));
        // Each play moves the companion to its start beside the foes, so it is put back for the
        // next one's turn.
        take.Unit.Transform.Position = home;
        var healed = deeds.Average(deed => deed.Healed);
        return $"{deeds.SelectMany(deed => deed.Taken.Keys).Distinct().Count()} of {take.Foes.Count} foes struck; "
            + string.Join(", ", attributes.Zip(deeds).Select(pair => $"{pair.First.Name} {pair.Second.Sum:0}"))
            + $"; drawn near by {deeds.Average(deed => deed.Drawn):0.0}"
            + List("foes", deed => deed.OnFoes) + List("friends", deed => deed.OnFriends) + List("itself", deed => deed.OnSelf)
            + (healed > .01f ? $"; friends' HP {healed:+0%}" : "");

        // Each effect is named once, however many plays showed it, and a group without any is left
        // out.
        string List(string whom, Func<Deed, IEnumerable<BuffType>> effects) =>
            deeds.SelectMany(effects).Distinct().Order().ToArray() is { Length: > 0 } all ? $"; {whom}: {string.Join(' ', all)}" : "";
    }
}
