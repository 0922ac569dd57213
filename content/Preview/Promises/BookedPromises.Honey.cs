/*
 * Checks by played battles that planets pay the honey, and hunters' stages the prizes and levels,
 * that the tables announce. Honey reads one row per rank and hands each bonus to Brings, which
 * arranges that bonus, wins once and compares the sum exactly. Hunt and HuntersLevel instead carry
 * one stage record through several battles, so the order of their calls decides the result. Hunted
 * makes the report on the foe that goes with a win or a retreat.
 */
using Vantoria.Content.World;

namespace Vantoria.Content.Preview.Promises;

// What planets and hunters pay.
internal sealed partial class BookedPromises
{
    /// <summary>Most kicks for which a planet pays more, and most feats of one of its stages.</summary>
    const int MostTerms = 6;

    /// <summary>Honey for a win, and more of it for few kicks, strength, feats and helpers: as much as the cards on the planet say.</summary>
    IEnumerable<Promise> Honey()
    {
        const int kicksText = 2003043, powerText = 2003040, dropsText = 2002425, helpersText = 2002466;
        foreach (var rank in Ranks)
        {
            var gain = desk.World["mst_frontier_stagedatas"][Id * 100 + rank];
            // A rank without a positive base value is passed over; otherwise that value is the
            // base on which Brings reckons each percentage.
            if (gain.Int("base_val") is not (> 0 and var usual))
                continue;
            yield return Brings(desk.TextOf(dropsText).Put("%d", $"{usual}"), 0);
            for (var kicks = 1; kicks <= MostTerms; kicks++)
                if (gain.Int($"puzzle_bonus_{kicks}") is > 0 and var fewer)
                    yield return Brings(desk.TextOf(kicksText).Replace("%d0", $"{kicks}").Replace("%d1", $"{fewer}"), fewer, kicks: kicks);
            // Tried at the lower mark, where the bonus must count, and one above the upper mark,
            // where it must not.
            if (gain.Int("pow_bonus") is > 0 and var power)
            {
                var (from, to) = (gain.Int("atk_min"), gain.Int("atk_max"));
                var words = $"{desk.TextOf(powerText).Replace("%d", $"{from} to {to}")}: +{power}%";
                yield return Brings(words, power, () => desk.Grow(from));
                yield return Brings($"{words}, but not for more", 0, () => desk.Grow(to + 1));
            }
            foreach (var (i, feat) in gain.List("tec_terms_{0}").Index())
            {
                var more = gain.Int($"tec_bonus_{i + 1}");
                yield return Brings($"{desk.TextOf(desk.World["tec_terms_datas"][feat].Int("text_id"))}: +{more}%", more, feat: i);
            }
            var planetId = desk.World.PlanetOf(Id).Int("planet_id");
            foreach (var hero in desk.World["mst_sss_herobonus"].Rows.Where(row => row.Int("planet_id") == planetId))
                yield return Brings($"{desk.NameOf(hero.Int("job_id"))}: +{hero.Int("bonus") / 100}%", hero.Int("bonus") / 100,
                    () => desk.Player.Deck.Members[0] = hero.Int("job_id"));
            foreach (var helped in desk.World["mst_sss_friendbonus"].Rows.Where(row => row.Int("planet_id") == planetId))
            {
                // The table holds hundredths of a percent, so 1500 is 15. Both ends of the range
                // of helpers are tried.
                var more = helped.Int("bonus") / 100;
                foreach (var number in (int[])[helped.Int("low"), helped.Int("up")])
                    yield return Brings($"{number} {desk.TextOf(helpersText)}: +{more}%", more, () => desk.Player.Day.HelpersUsed = number);
            }

            // The defaults earn nothing extra: 7 kicks are one more than the last term, and feat
            // -1 sets no mark.
            Promise Brings(string words, int percent, Action? arrange = null, int kicks = MostTerms + 1, int feat = -1)
            {
                desk.Come(stage, rank);
                // Strength above the upper mark keeps the power bonus out of the other trials. It
                // must come before arrange, which may set the strength anew.
                desk.Grow(gain.Int("atk_max") + 1);
                arrange?.Invoke();
                // While the chamber is open, nothing is taken off for it.
                var planet = desk.Player.Planets[Id / 1000] = new() { OpenUntil = desk.Now.AddHours(1), Tries = 3 };
                // Where strength and kicks count beside feats, their marks come first.
                var others = (FrontierBattleType)gain.Int("stage_type") is FrontierBattleType.Boss or FrontierBattleType.Bonus
                    ? (gain.Int("pow_bonus") > 0 ? 1 : 0) + (Enumerable.Range(1, MostTerms).Any(few => gain.Int($"puzzle_bonus_{few}") > 0) ? 1 : 0) : 0;
                // If strength and kicks both take a mark, others is 2, and feat 0 gives
                // "0,0,1,0,0,0".
                var feats = string.Join(',', Enumerable.Range(0, MostTerms).Select(i => feat >= 0 && i == others + feat ? 1 : 0));
                var isWon = desk.SetOut(stage, rank) && desk.Win(kicks: kicks, more: new() { ["~fctt"] = feats }) != null;
                // Adding 99 rounds the bonus up: 50 with 15% gives (750 + 99) / 100 = 8, so 58
                // drops are expected.
                var expected = usual + (usual * percent + 99) / 100;
                return Told($"Rank {rank}, {words}", isWon ? $"{planet.Honey} drops of {expected}" : $"refused: {desk.Refusal}",
                    isWon && planet.Honey == expected);
            }
        }
    }

    /// <summary>Prizes on the hunters' board, for the first foe of at least that level.</summary>
    IEnumerable<Promise> Hunt()
    {
        foreach (var prize in Rewards().Where(row => row.Int("hunt_level") > 0))
        {
            var level = prize.Int("hunt_level");
            desk.Come(stage);
            var played = desk.Player.StageOf(Id);
            played.BestHunt = level - 1;
            // The three battles run in this order on one record: below the prize's level, at it,
            // and at it again to prove that it is given only once. A Come between them would spoil
            // this.
            int[] given = [Beaten(level - 1), Beaten(level), Beaten(level)];
            yield return Told(desk.TextOf(prize.Int("mDetailTxtID")), $"one level lower, at that level, and again: {string.Join(", ", given)}",
                given is [0, 1, 0]);

            int Beaten(int foe)
            {
                played.HuntLevel = level;
                return Given(prize, foe);
            }
        }
    }

    /// <summary>The hunter's own level follows that of his prey.</summary>
    IEnumerable<Promise> HuntersLevel()
    {
        const int words = 2002344;
        foreach (var band in desk.World["mst_subjugation_enemylvs"].Rows.Where(row => row.Int("id") / 1000 == Id))
        {
            var (own, lost) = (band.Int("maxlv"), band.Int("lose") / 100);
            desk.Come(stage);
            var played = desk.Player.StageOf(Id);
            (played.HuntLevel, var foe) = (own, own * band.Int("up_2") / 10_000);
            // With own 50 and up_2 12000 the product is 60, but the foe is kept at the hunter's
            // own level, 50.
            foe = Math.Min(foe, own);
            desk.SetOut(stage);
            desk.Win(more: Hunted(foe));
            var won = played.HuntLevel;
            // The win may have changed the level, so it is put back and the defeat starts from the
            // same one.
            played.HuntLevel = own;
            desk.SetOut(stage);
            desk.Leave(Hunted(foe));
            // A win must set the level to the foe's. A defeat takes a share of the foe's level
            // off, halves rounded up: 5% of 50 is 2.5, so 3.
            yield return Told($"{desk.TextOf(words).Replace("%d", $"{lost}")} (level {own})",
                $"after a win against level {foe}: {won}, after a defeat: {played.HuntLevel}",
                won == foe && played.HuntLevel == own - (int)MathF.Round(foe * lost / 100f, MidpointRounding.AwayFromZero));
        }
    }

    /// <summary>What a hunter tells: whom he has chosen from the board, and its level.</summary>
    Dictionary<string, string> Hunted(int level) => desk.World["mst_subjugation_enemys"][Id * 10] is { Exists: true } sheet
        ? new() { ["~sei"] = string.Join(',', sheet.List("enemyid_{0}")), ["~sel"] = $"{level}" } : [];
}
