/*
 * Measures how much variety the world offers and reports what falls short. Counts pairs each
 * measure with its least value, taken from the definitions of planets, stages and foes or from
 * table rows, and FindRare turns the shortfalls into problems, together with the gimmicks that
 * GimmicksOnce finds. Some floors are fixed, while others grow with the ring of planets or the
 * number of stages, so adding stages can make a measure fail that held before.
 */
using Vantoria.Content.Art.Gimmicks;

namespace Vantoria.Content.World;

// What is met on a single stage or held by a single item, and what there should be more of.
internal static partial class IdleRules
{
    /// <summary>What a player should meet more than now and then: how much of it there is, and the least that makes it part of the game.</summary>
    static (string Thing, int Count, int Least)[] Counts(TableSet tables) =>
    [
        ("planets that one can reach", Planets.Open.Length, Planets.Ring.Length),
        ("kinds of honey", Planets.Open.SelectMany(planet => planet.Honeys.Items).DistinctBy(honey => honey.Id).Count(), 3 * Planets.Ring.Length),
        ("stages on planets", Planets.Open.Sum(planet => planet.Stages.Length + (planet.Guardian == null ? 0 : 1)), 54),
        ("stages of light and dark", Stages.Events.Count(visitor => visitor.IsTwilight)
            + Planets.Open.Sum(planet => planet.Stages.Select(one => one.Stage).Append(planet.Guardian).Count(stage => stage?.IsTwilight == true)), 4),
        ("foes of light", Enemies.All.Count(foe => foe.Attribute == Attribute.Light), 3),
        ("foes of dark", Enemies.All.Count(foe => foe.Attribute == Attribute.Dark), 3),
        ("isle stages on which others may stand there", Stages.All.Count(stage => stage.Waves.SelectMany(wave => wave)
            .Any(pop => pop?.Choices.Length > 1)), Stages.All.Length / 2 + 1),
        ("stages with another layout", tables["random_stage_datas"].Rows.Count(), Stages.All.Length / 3),
        ("dresses that matter somewhere", tables["mst_special_stage_dress"].Rows.DistinctBy(row => row["d_id"].Int).Count(), 7),
        ("finest dresses", tables["mst_princess_dress10_datas"].Rows.Count(), 3),
        ("pets that evolve", tables["mst_supporter_evolution"].Rows.DistinctBy(way => way["s_id"].Int).Count(), 6),
        ("pets with a choice of ways", tables["mst_supporter_evolution"].Rows.CountBy(way => way["s_id"].Int).Count(ways => ways.Value > 1), 2),
    ];

    /// <summary>
    /// A count equal to its least value passes. With 30 stages, 10 other layouts are enough and 9
    /// are reported.
    /// </summary>
    static IEnumerable<Problem> FindRare(TableSet tables) =>
    [
        .. Counts(tables).Where(rule => rule.Count < rule.Least)
            .Select(rule => new Problem("At least", rule.Thing, OpenGaps.Field, $"there are {rule.Count}, and should be {rule.Least}")),
        .. GimmicksOnce().Select(gimmick => new Problem("Gimmicks", gimmick, OpenGaps.Field, "it stands on a single stage")),
    ];

    /// <summary>
    /// Distinct works within one stage, so a gimmick that stands there in several waves counts
    /// once. Trailing spaces and the digits 1 to 4 are cut off first, which makes "Gate 1" and
    /// "Gate 3" the same gimmick. Waves are numbered from 1.
    /// </summary>
    static IEnumerable<string> GimmicksOnce() => Stages.Everywhere
        .SelectMany(stage => Enumerable.Range(1, stage.Waves.Length).SelectMany(wave => GimmickPlaces.Of(stage.Layout, wave))
            .Select(spot => spot.Gimmick.TrimEnd(' ', '1', '2', '3', '4')).Distinct())
        .CountBy(gimmick => gimmick).Where(met => met.Value == 1).Select(met => met.Key);
}
