using Vantoria.Content.World;
using Vantoria.Content.World.Tables;

namespace Vantoria.Content.Preview.Promises;

/// <summary>
/// Enemies, each against a party that suits the stage where it is first met: whom its acts strike and how hard, what its second act brings, and
/// whether a line tells what nobody could see.
/// </summary>
internal static class FoePromises
{
    /// <summary>Share of a member's hit points that one act takes from it.</summary>
    const float Least = .02f, Most = .55f;

    /// <summary>Levels on the hunters' board, from the first hunt on.</summary>
    static readonly int[] hunted = [Hunts.FirstLevel, 100, 400];

    /// <summary>Acts that are not against the party: one makes ready for the next, one is against a pole.</summary>
    static readonly (EnemyDef Who, string Act)[] harmless = [(Visitors.Static, "Turn3"), (Visitors.PoleSnail, "Turn1")];

    /// <summary>May fell whoever it reaches, whatever he can bear.</summary>
    static readonly (EnemyDef Who, string Act) deadly = (Enemies.TheGreatHush, "Turn4");

    /// <summary>Nobody strikes the bag that hangs where skills are shown, and it strikes nobody.</summary>
    public static IEnumerable<EnemyDef> Met => Enemies.All.Where(who => who != Visitors.PracticeBag);

    public static IEnumerable<Promise> Play(string outFolder, string[] names)
    {
        foreach (var who in Met.Where(who => names.Length == 0 || names.Contains(who.Name.En)))
        {
            var home = HomeOf(who);
            foreach (var promise in Acts(outFolder, who, $"{who.Name.En} in {home.Id}", BattleGround.LevelFor(home.Id)))
                yield return promise;
            if (Hunts.Wanted.Any(foe => foe.Who == who))
            {
                foreach (var level in hunted)
                    foreach (var promise in Acts(outFolder, who, $"{who.Name.En}, hunted at level {level}", (int)Hunts.PartyFor(level), level))
                        yield return promise;
            }
            if (SecondActs.Of(who) is { Kind: not ChangeStateType.None } change)
                yield return Changes(outFolder, who, home, change);
            yield return IsTold(outFolder, who, home);
            if (WaveHints.LineOf(who.Model) is { } line)
                yield return FoeLines.Play(outFolder, who, home, line);
        }
        foreach (var ally in Allies.All.Where(who => names.Length == 0 || names.Contains(who.Name.En)))
            yield return FoeLines.PlayAlly(outFolder, ally);
    }

    /// <summary>Where it is first met.</summary>
    public static StageDef HomeOf(EnemyDef who) =>
        Stages.Everywhere.Where(stage => stage.Enemies.Contains(who) || IsExtra(stage, who)).MinBy(stage => stage.Level)
        ?? throw new KeyNotFoundException($"{who.Name.En} is never met");

    static bool IsExtra(StageDef stage, EnemyDef who) => stage.Extra?.Any(pop => pop?.Choices[0].Enemy == who) == true;

    static IEnumerable<Promise> Acts(string outFolder, EnemyDef who, string name, int party, int level = 0)
    {
        var acts = FoeActs.Of(outFolder, who, party, level);
        if (acts.Count == 0)
            yield return Promise.Played(name, "acts in its turns", "it never does", false);
        foreach (var (act, deeds) in acts)
        {
            var struck = deeds.OfType<FoeDeed>().Where(deed => deed.Struck > 0).Select(deed => deed.Share).ToArray();
            var isAny = deeds.Any(deed => deed?.IsAny == true) || harmless.Contains((who, act));
            // At the very end of its reach one member may stand a little nearer than another.
            var isAlike = IsAlike(deeds[0], deeds[2], 0) && IsAlike(deeds[1], deeds[3], 1);
            var isFair = struck.Length == 0 || (struck.Max() <= Most || (who, act) == deadly) && struck.Max() >= Least;
            yield return Promise.Played(name, $"{act} does as much on one side as on the other, and takes {Least:0%} to {Most:0%}",
                string.Join(" | ", deeds.Select(deed => deed?.ToString() ?? "-")), isAny && isAlike && isFair);
        }

        static bool IsAlike(FoeDeed? left, FoeDeed? right, int spared) =>
            left == null || right == null || left.Struck > 0 == right.Struck > 0 || left.Struck + right.Struck <= spared;
    }

    /// <summary>At the highest rank of its stage: some changes belong to that.</summary>
    static Promise Changes(string outFolder, EnemyDef who, StageDef home, SecondActs.Act change)
    {
        const float plainly = .02f, usualBlow = 2;
        using var meeting = new Meeting(outFolder, who, Stages.AreaOf(home).TopRank);
        var foe = meeting.Foe;
        var (attack, defence, attribute) = (foe.GetAtkPower(), foe.GetDefPower(), foe.GetDefAttribute());
        for (var blows = 0; blows < 60 && foe.hpPower / foe.GetMaxHp() * 100 >= change.Below; blows++)
        {
            // Some are safe for a moment after each step down.
            if (meeting.Hit(.05f) <= 0)
                meeting.Field.Seconds(.5f);
        }
        meeting.Field.Seconds(.5f);
        // A blow loses what the defence is worth: much more of a small one is still next to nothing.
        var (stronger, less) = (foe.GetAtkPower() / attack, 1 - (foe.GetDefPower() - defence) / (usualBlow * meeting.Companion.GetAtkPower()));
        return Promise.Played(who.Name.En, $"{change.Kind} below {change.Below} %",
            $"its blows do {stronger:0%}, blows on it {less:0%}, {attribute} then {foe.GetDefAttribute()}",
            stronger > 1 + plainly || less < 1 - plainly || foe.GetDefAttribute() != attribute);
    }

    /// <summary>Blows that do not take what they should, an answer to them, or more than one life: nobody sees why, unless a line tells it.</summary>
    static Promise IsTold(string outFolder, EnemyDef who, StageDef home)
    {
        const int blows = 12;
        const float part = .05f;
        SortedSet<string> odd = [];
        foreach (var rank in (int[])[1, Stages.AreaOf(home).TopRank])
        {
            using var meeting = new Meeting(outFolder, who, rank);
            var healthy = meeting.Companion.hpPower;
            for (var i = 0; i < blows; i++)
            {
                var taken = meeting.Hit(part, mayMiss: true);
                if (MathF.Abs(taken - 1) > .3f)
                    odd.Add($"a blow takes {taken:0.0} of its worth at rank {rank}");
                meeting.Field.Seconds(.4f);
            }
            if (meeting.Companion.hpPower < healthy)
                odd.Add($"it strikes back at rank {rank}");
            if (meeting.Falls() is not 1 and var lives)
                odd.Add($"it falls {lives} times at rank {rank}");
        }
        var line = WaveHints.LineOf(who.Model);
        return Promise.Played(who.Name.En, line ?? "(no line, because all is plain to see)", odd.Count > 0 ? string.Join(", ", odd) : "as expected",
            odd.Count == 0 || line != null);
    }
}
