using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials.Lasting;

/// <summary>
/// Compares battles with themselves: after a new wave, a crash, a retry, a continue, a change of form or the fall of a friend everybody should be as
/// before, and two of the same kind should be alike.
/// </summary>
internal static class LastingTrial
{
    /// <summary>Three waves without rules of their own, and a party that doesn't win them with one kick.</summary>
    const int Stage = 303, Level = 5;

    const int PartySize = 4;

    /// <summary>So many kicks show what a wave's units do.</summary>
    const int Kicks = 2;

    const int MostWaves = 3;

    const string Wave = "wave", Crash = "crash", Retry = "retry", Continue = "continue", Form = "form", Fall = "fall", Twins = "twins";

    static readonly string[] kinds = [Wave, Crash, Retry, Continue, Form, Fall, Twins];

    public static string Kinds => string.Join(", ", kinds.Select(kind => $"\"{kind}\""));

    /// <param name="words">Kinds of moments, stages as for "fight", names of companions, and "2/5" for the second fifth of all battles.</param>
    public static int Run(string outFolder, string[] words)
    {
        var screen = Console.Out;
        string[] chosen = [.. kinds.Where(words.Contains)];
        UnitDef[] companions = [.. Units.All.Where(unit => words.Contains(unit.Name.En))];
        StageDef[] stages = [.. words.Where(Sparring.IsStage).SelectMany(Sparring.Chosen)];
        if (companions.Length + stages.Length == 0)
            (companions, stages) = (Units.All, [.. Stages.Everywhere]);
        int[] part = [.. (Array.Find(words, word => word.Contains('/')) ?? "1/1").Split('/').Select(int.Parse)];
        var findings = new Findings(screen, chosen.Length > 0 ? chosen : kinds);

        List<(string What, Action Play)> battles =
        [
            .. companions.Chunk(PartySize).Select(party => (string.Join(", ", party.Select(unit => unit.Name.En)),
                (Action)(() => PlayParty(outFolder, party, findings)))),
            .. companions.Where(_ => findings.Wants(Twins)).Select(unit => (unit.Name.En, (Action)(() => PlayTwins(outFolder, unit, findings)))),
            .. stages.Where(_ => findings.Wants(Crash) || findings.Wants(Retry) || findings.Wants(Continue))
                .Select(stage => ($"{stage.Id}", (Action)(() => PlayStage(outFolder, stage.Id, findings)))),
        ];
        // What an ordinary companion loses with time is nothing that anybody has of his own.
        findings.IsLearning = true;
        UnitDef[] ordinary = [.. Units.All.Where(unit => unit.Plays == Role.Common).Take(PartySize)];
        Silently(() =>
        {
            PlayTurns(outFolder, ordinary, findings);
            PlayParty(outFolder, ordinary, findings);
            PlayTwins(outFolder, ordinary[0], findings);
        });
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

    /// <summary>What kicks and turns change in everybody.</summary>
    static void PlayTurns(string outFolder, UnitDef[] party, Findings findings)
    {
        using var led = new LedBattle(outFolder, Stage, [.. party.Select(unit => unit.Job)], level: Level);
        led.GetReady();
        var begun = led.Look();
        foreach (var unit in party)
        {
            led.Throw(unit.Job);
            findings.Compare("", "", begun, led.Look());
        }
    }

    static void PlayParty(string outFolder, UnitDef[] party, Findings findings)
    {
        var led = new LedBattle(outFolder, Stage, [.. party.Select(unit => unit.Job)], level: Level);
        try
        {
            led.GetReady();
            var begun = led.Look();
            foreach (var unit in party.Take(Kicks))
                led.Throw(unit.Job);
            led.HealAll();
            var before = led.Look();
            var snapshot = LedBattle.Snapshot();
            led.GoToNextWave();
            var second = led.Look();
            findings.Compare(Wave, "in wave 2", before, second, begun: begun);

            if (findings.Wants(Form))
            {
                foreach (var unit in led.Battle.playerUnits.OfType<QorPlayerBattleController2>().ToArray())
                {
                    if (unit.GetTransformPlayerBattleController() is not { } other)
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
                findings.Compare(Retry, "after a retry", begun, led.Look());
            }
            if (findings.Wants(Crash))
            {
                led = led.TakeUp(snapshot);
                led.HealAll();
                findings.Compare(Crash, "after a crash", before, led.Look());
            }
        }
        finally
        {
            led.Dispose();
        }
    }

    static void PlayTwins(string outFolder, UnitDef unit, Findings findings)
    {
        using var led = new LedBattle(outFolder, Stage, [unit.Job], helper: unit.Job, level: Level);
        led.GetReady();
        // A helper may hold the weapon that is made for him.
        if (led.Battle.playerUnits.OfType<QorPlayerBattleController2>().Where(one => one.GetJob() == unit.Job)
            .DistinctBy(one => one.Object.Get<QorSpecialWeaponData>()?.IsEquippedSpecialWeapon(one) == true).Count() > 1)
            return;
        var both = led.Look();
        var (own, helper) = (both.Only(unit.Name.En, unit.Name.En), both.Only($"the helper's {unit.Name.En}", unit.Name.En));
        findings.Compare(Twins, "as the second of its kind", own, helper);
    }

    /// <summary>Foes and gimmicks, and the party that is usual there.</summary>
    static void PlayStage(string outFolder, int stage, Findings findings)
    {
        var led = new LedBattle(outFolder, stage, []);
        try
        {
            var isReady = led.GetReady();
            var begun = led.Look(withFoes: true);
            List<(int Wave, Portrait Before, string Snapshot)> kept = [];
            for (var wave = 0; isReady && wave < MostWaves; wave++)
            {
                for (var kick = 0; isReady && kick < Kicks && led.Battle.nowWaveIndex == wave; kick++)
                    isReady = led.Throw();
                if (isReady && led.Battle.nowWaveIndex == wave)
                {
                    kept.Add((wave + 1, led.Look(withFoes: true), LedBattle.Snapshot()));
                    isReady = led.HasNextWave && led.GoToNextWave();
                }
            }
            foreach (var (wave, before, snapshot) in findings.Wants(Crash) ? kept : [])
            {
                led = led.TakeUp(snapshot);
                findings.Compare(Crash, $"after a crash in wave {wave} of {stage}", before, led.Look(withFoes: true));
            }
            if (findings.Wants(Retry) && !led.IsOver)
            {
                led.Retry();
                findings.Compare(Retry, $"after a retry of {stage}", begun, led.Look(withFoes: true));
            }
        }
        finally
        {
            led.Dispose();
        }
    }
}
