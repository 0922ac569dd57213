using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>Plays the same battles with thirty and with sixty pictures a second: they have to go alike.</summary>
internal static class FrameRates
{
    const int Fewer = 30, More = 60;

    public static int Compare(string outFolder, IEnumerable<StageDef> stages, int level, Hand hand, int rounds)
    {
        var screen = Console.Out;
        var (alike, all) = (0, 0);
        foreach (var stage in stages)
        {
            for (var round = 1; round <= rounds; round++)
            {
                Console.SetOut(TextWriter.Null);
                var (result, difference) = Play(outFolder, stage.Id, level, hand, round);
                Console.SetOut(screen);
                Console.WriteLine($"{stage.Id}, battle {round}: {result.Shots} kicks, {difference ?? "alike"}");
                (alike, all) = (alike + (difference == null ? 1 : 0), all + 1);
            }
        }
        Console.WriteLine($"{alike} of {all} battles go alike with {Fewer} and {More} pictures a second.");
        return alike == all ? 0 : 1;
    }

    /// <returns>Where everybody was and how they fared when the two battles parted; null when they are alike up to their end.</returns>
    public static (BoutResult Result, string? Difference) Play(string outFolder, int stage, int level, Hand hand, int round)
    {
        var (_, fewer) = Play(Fewer);
        var (result, more) = Play(More);
        var moment = fewer.Zip(more).TakeWhile(pair => pair.First.IsLike(pair.Second)).Count();
        return (result, moment == fewer.Count && moment == more.Count ? null : $"""
            parted at {more[Math.Min(moment, more.Count - 1)].Time:0.00} s
              {Fewer}: {fewer.ElementAtOrDefault(moment)?.WithoutThoseOf(more.ElementAtOrDefault(moment))}
              {More}: {more.ElementAtOrDefault(moment)?.WithoutThoseOf(fewer.ElementAtOrDefault(moment))}
            """);

        (BoutResult, List<BattleMoment>) Play(int framesPerSecond)
        {
            var course = new List<BattleMoment>();
            var battle = new Bout(outFolder, stage, level, hand.Spread, round)
            {
                IsCareless = hand.IsCareless,
                IsOnTheRoad = true,
                FramesPerSecond = framesPerSecond,
                HandFrames = framesPerSecond / Fewer,
                Seen = battle => course.Add(BattleMoment.Of(battle)),
            };
            return (battle.Play(), course);
        }
    }

    /// <param name="Chance">Differs as soon as it was drawn once more.</param>
    sealed record BattleMoment(double Time, RandState Chance, string[] Units)
    {
        public static BattleMoment Of(QorBattleManager battle) => new(Engine.Time.NowExact, Rand.State,
        [
            .. from unit in battle.playerUnits.Concat<QorBattleController2>(battle.enemyUnits)
               where unit.Alive() != null
               let place = unit.Transform.Position
               select $"{unit.Name} {unit.nowMode} at {place.Z:0.000} {place.Y:0.000} with {unit.hpPower:0.0} HP",
        ]);

        public bool IsLike(BattleMoment other) => Time == other.Time && Chance.Equals(other.Chance) && Units.SequenceEqual(other.Units);

        public string WithoutThoseOf(BattleMoment? other) => $"{Time:0.0000} s, {string.Join("; ", Units.Except(other?.Units ?? []))}";
    }
}
