using System.Globalization;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials.Lasting;

/// <summary>
/// Compares battles with themselves: after a new wave, a crash, a retry, a continue, a change of form or the fall of a friend, and in the next battle
/// everybody should be as before, and two of the same kind should be alike.
/// </summary>
internal static class LastingTrial
{
    /// <summary>Three waves without rules of their own, and a party that doesn't win them with one kick.</summary>
    const int Stage = 303, Level = 5;

    const int PartySize = 4;

    const string LevelWord = "level", SeedWord = "seed";

    /// <summary>So many kicks show what a wave's units do.</summary>
    const int Kicks = 2;

    const int MostWaves = 3;

    internal const string Wave = "wave", Retry = "retry", Next = "next";

    const string Crash = "crash", Continue = "continue", Form = "form", Fall = "fall", Twins = "twins";

    static readonly string[] kinds = [Wave, Crash, Retry, Continue, Next, Form, Fall, Twins];

    public static string Kinds => string.Join(", ", kinds.Select(kind => $"\"{kind}\""));

    public static bool IsInOneTurn(string kind) => kind is Crash or Form or Fall;

    /// <param name="words">
    /// Kinds of moments, stages as for "fight", names of companions, "own" for the weapons that are made for them, a level, another course of chance,
    /// and "2/5" for the second fifth of all battles.
    /// </param>
    public static int Run(string outFolder, string[] words)
    {
        var screen = Console.Out;
        string[] chosen = [.. kinds.Where(words.Contains)];
        UnitDef[] companions = [.. Units.All.Where(unit => words.Contains(unit.Name.En))];
        StageDef[] stages = [.. words.Where(Sparring.IsStage).SelectMany(Sparring.Chosen)];
        if (companions.Length + stages.Length == 0)
            (companions, stages) = (Units.All, [.. Stages.Everywhere]);
        int[] part = [.. (Array.Find(words, word => word.Contains('/')) ?? "1/1").Split('/').Select(int.Parse)];
        var own = words.Contains("own");
        int level = NumberOf(LevelWord), seed = NumberOf(SeedWord);
        var findings = new Findings(screen, chosen.Length > 0 ? chosen : kinds);

        List<(string What, Action Play)> battles =
        [
            .. companions.Chunk(PartySize).Select(party => (string.Join(", ", party.Select(unit => unit.Name.En)),
                (Action)(() => Play(party)))),
            .. companions.Select(unit => (unit.Name.En, (Action)(() => Play([unit], unit)))),
            .. stages.Where(_ => findings.Wants(Crash) || findings.Wants(Retry) || findings.Wants(Continue))
                .Select(stage => ($"{stage.Id}", (Action)(() => PlayStage(new(outFolder, stage.Id, [], level: level, seed: seed), findings)))),
        ];
        findings.IsLearning = true;
        Silently(() => PlayTurns(outFolder, findings));
        findings.IsLearning = false;
        for (var i = part[0] - 1; i < battles.Count; i += part[1])
        {
            var (what, play) = battles[i];
            try
            {
                Silently(play);
            }
            catch (Exception e)
            {
                findings.Add(what, e is TimeoutException ? e.Message : e.ToString());
            }
        }
        screen.WriteLine(findings.Count == 0 ? "Everything lasts." : $"{findings.Count} changes without a reason.");
        return findings.Count > 0 ? 1 : 0;

        // A guest who helps never has the weapon that is made for him.
        void Play(UnitDef[] party, UnitDef? alike = null) =>
            PlayParty(() => new(outFolder, Stage, party, alike, level > 0 ? level : Level, own && alike is not { IsGuest: true }, seed), party,
                alike, findings);

        int NumberOf(string what) => Array.Find(words, word => word.StartsWith(what, StringComparison.Ordinal)) is { } told
            ? int.Parse(told.AsSpan(what.Length), CultureInfo.InvariantCulture) : 0;

        void Silently(Action play)
        {
            Console.SetOut(TextWriter.Null);
            try
            {
                play();
            }
            finally
            {
                Console.SetOut(screen);
            }
        }
    }

    /// <summary>What kicks and turns change in everybody, and whether the player, a companion or a helper has it.</summary>
    static void PlayTurns(string outFolder, Findings findings)
    {
        UnitDef[] party = [.. Units.All.Where(unit => unit.Plays == Role.Common && !unit.IsGuest).Take(PartySize)];
        using var led = new LedBattle(outFolder, Stage, party, party[0], Level);
        led.GetReady();
        var begun = led.Look();
        CompareTwins(begun, party[0], findings);
        CompareTwins(begun, party[0].Name.En, party[0], findings);
        foreach (var unit in party)
        {
            led.Throw(unit.Job);
            findings.Compare("", "", begun, led.Look());
        }
    }

    /// <summary>Nobody can take up a guest's trade, but one may help beside another.</summary>
    static void CompareTwins(Portrait all, UnitDef alike, Findings findings) =>
        CompareTwins(all, alike.IsGuest ? alike.Name.En : $"the player's {alike.Name.En}", alike, findings);

    static void CompareTwins(Portrait all, string first, UnitDef alike, Findings findings) =>
        findings.Compare(Twins, "as the second of its kind", all.Only(first, first).WithoutDefence(),
            all.Only($"the helper's {alike.Name.En}", first).WithoutDefence());

    /// <param name="alike">The trade of the player and his helper.</param>
    static void PlayParty(Func<LedBattle> begin, UnitDef[] party, UnitDef? alike, Findings findings)
    {
        var led = begin();
        try
        {
            led.GetReady();
            var begun = led.Look(isWhole: true);
            if (alike != null)
                CompareTwins(begun, alike, findings);
            foreach (var unit in party.Take(Kicks))
                led.Throw(unit.Job);
            led.HealAll();
            var before = led.Look();
            var (whole, snapshot) = (led.Look(isWhole: true), LedBattle.Snapshot());
            led.GoToNextWave();
            var second = led.Look();
            findings.Compare(Wave, "in wave 2", before, second, begun: begun);

            if (findings.Wants(Form))
            {
                foreach (var unit in led.Battle.playerUnits.OfType<QorPlayerBattleController2>().ToArray())
                {
                    // The battle waits for whoever is at its mark.
                    if (unit == led.Battle.nowShotPlayer || unit.GetTransformPlayerBattleController() is not { } other)
                        continue;
                    var own = led.Look();
                    unit.StartTransform(false, null, 0);
                    var (name, otherName) = (LedBattle.NameOf(unit), LedBattle.NameOf(other));
                    findings.Compare(Form, "in its other form", own.Only(name, name, isLent: true), led.Look().Only(otherName, name, isLent: true));
                    other.StartTransform(false, null, 0);
                    findings.Compare(Form, "when it has changed its form and back", own, led.Look());
                }
            }
            if (findings.Wants(Fall))
            {
                foreach (var unit in led.Battle.playerUnits.Skip(1).ToArray())
                {
                    var (name, others) = (LedBattle.NameOf(unit!), led.Look());
                    led.Fell(unit!);
                    findings.Compare(Fall, $"when {name} has fallen", others, led.Look(), name);
                }
            }
            if (findings.Wants(Continue))
            {
                led.LoseAndContinue();
                findings.Compare(Continue, "after a continue", second, led.Look(), begun: begun, haveFallen: true);
            }
            if (findings.Wants(Retry))
            {
                led.Retry();
                findings.Compare(Retry, "after a retry", begun, led.Look(isWhole: true), LedBattle.Itself);
            }
            if (findings.Wants(Next))
            {
                // Also what was used up last of all is there again.
                foreach (var unit in party)
                {
                    if (!led.IsOver)
                        led.Throw(unit.Job);
                }
                foreach (var unit in led.Battle.playerUnits.ToArray())
                    led.Fell(unit!);
                led.BeginAnother();
                findings.Compare(Next, "in the next battle", begun, led.Look(isWhole: true), LedBattle.Itself);
            }
            if (findings.Wants(Crash))
            {
                led = led.TakeUp(snapshot);
                led.HealAll();
                findings.Compare(Crash, "after a crash", whole, led.Look(isWhole: true));
            }
        }
        finally
        {
            led.Dispose();
        }
    }

    /// <summary>Foes and gimmicks, and the party that is usual there.</summary>
    static void PlayStage(LedBattle led, Findings findings)
    {
        var stage = led.Stage;
        try
        {
            var isReady = led.GetReady();
            // Some foes open with a blow, which is harder at one time than at another.
            led.HealAll();
            var begun = led.Look(isWhole: true);
            List<(int Wave, Portrait Before, string Snapshot)> kept = [];
            for (var wave = 0; isReady && wave < MostWaves; wave++)
            {
                for (var kick = 0; isReady && kick < Kicks && led.Battle.nowWaveIndex == wave; kick++)
                    isReady = led.Throw();
                if (isReady && led.Battle.nowWaveIndex == wave)
                {
                    var before = led.Look(isWhole: true);
                    kept.AddRange([(wave + 1, before, LedBattle.Snapshot()), (wave + 1, before, LedBattle.Snapshot(isAnew: true))]);
                    isReady = led.HasNextWave && led.GoToNextWave();
                }
            }
            foreach (var (wave, before, snapshot) in findings.Wants(Crash) ? kept : [])
            {
                led = led.TakeUp(snapshot);
                findings.Compare(Crash, $"after a crash in wave {wave} of {stage}", before, led.Look(isWhole: true));
            }
            if (findings.Wants(Retry) && !led.IsOver)
            {
                led.Retry();
                led.HealAll();
                findings.Compare(Retry, $"after a retry of {stage}", begun, led.Look(isWhole: true), except: LedBattle.Itself);
            }
        }
        finally
        {
            led.Dispose();
        }
    }
}
