using System.Numerics;
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Trials;

/// <summary>Plays the same battles with different numbers of pictures a second: they have to go alike.</summary>
internal static class FrameRates
{
    /// <summary>The game plays so many frames a second, however many it draws.</summary>
    const int Frames = 60;

    /// <summary>Of half a second from one picture to the next, a tenth is played.</summary>
    const int Hitches = 2;

    static readonly int[] rates = [30, 40, 144, Hitches];

    public static int Compare(string outFolder, IEnumerable<StageDef> stages, int level, Hand hand, int rounds)
    {
        var screen = Console.Out;
        var (alike, all) = (0, 0);
        foreach (var stage in stages)
        {
            for (var round = 1; round <= rounds; round++)
            {
                foreach (var pictures in rates)
                {
                    Console.SetOut(TextWriter.Null);
                    var (result, difference) = Play(outFolder, stage.Id, level, hand, round, pictures);
                    Console.SetOut(screen);
                    Console.WriteLine($"{stage.Id}, battle {round}, {pictures,3} pictures a second: {result.Shots} kicks, {difference ?? "alike"}");
                    (alike, all) = (alike + (difference == null ? 1 : 0), all + 1);
                }
            }
        }
        Console.WriteLine($"{alike} of {all} battles go as they do with {Frames} pictures a second.");
        return alike == all ? 0 : 1;
    }

    /// <returns>Where everybody was and how they fared when the two battles parted; null when they are alike up to their end.</returns>
    public static (BoutResult Result, string? Difference) Play(string outFolder, int stage, int level, Hand hand, int round, int pictures)
    {
        var played = Math.Max(pictures, (int)MathF.Round(1 / Time.MaxFrame));
        // The hand acts at moments that both have.
        var moments = (int)BigInteger.GreatestCommonDivisor(played, Frames);
        var (_, other) = Play(pictures, played / moments);
        var (result, usual) = Play(Frames, Frames / moments);
        var moment = other.Zip(usual).TakeWhile(pair => pair.First.IsLike(pair.Second)).Count();
        return (result, moment == other.Count && moment == usual.Count ? null : $"""
            parted at {usual[Math.Min(moment, usual.Count - 1)].Time:0.00} s
              {pictures}: {other.ElementAtOrDefault(moment)?.WithoutThoseOf(usual.ElementAtOrDefault(moment))}
              {Frames}: {usual.ElementAtOrDefault(moment)?.WithoutThoseOf(other.ElementAtOrDefault(moment))}
            """);

        (BoutResult, List<BattleMoment>) Play(int pictures, int handFrames)
        {
            var course = new List<BattleMoment>();
            var battle = new Bout(outFolder, stage, level, hand.Spread, round)
            {
                IsCareless = hand.IsCareless,
                IsOnTheRoad = true,
                FramesPerSecond = Frames,
                Pictures = pictures,
                HandFrames = handFrames,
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
