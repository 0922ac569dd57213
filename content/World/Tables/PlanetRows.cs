/*
 * Fills the planet tables in two passes. The first gives each place of the ring a row with its
 * name, guardian and model. The second goes through Planets.All, finds those rows again by id and
 * adds the details, so the ring has to come first: a planet also writes into the row of the one
 * after it. Within a planet the stages come before the guardian, and each stage goes through
 * StageRows before its events, feats and ranks are added. Feats and bonuses are numbered by the
 * rows already in their tables, so their ids run on from planet to planet.
 */
using Vantoria.Content.Art.Pictures;
using static Vantoria.Game.Battle.Units.Records.QorForcedAttributeBattleData;

namespace Vantoria.Content.World.Tables;

/// <summary>Writes the rows of planets.</summary>
internal static class PlanetRows
{
    const int Ranks = 5, Galaxy = 1;

    /// <summary>First id of the feats' texts, in the order of the planets.</summary>
    const int FeatTexts = 770000000;

    const int GuardianTexts = 771000000;

    /// <summary>Name of what opens each planet's bonus stage: all its kinds count.</summary>
    const int SweetsText = 771000001;

    /// <summary>Columns for the number of kicks.</summary>
    const int MostKicks = 6;

    public static void Write(TableSet tables, TextBook texts)
    {
        var galaxy = tables["galaxy_datas"].Add(Galaxy, "Planets.cs");
        galaxy["open_flg"] = true;
        galaxy.Fill("planet_id_{0}", 1, Planets.Ring.Select(planet => planet.Id));
        texts.Add(SweetsText, ("honey", "蜂蜜"), "Planets.cs");
        foreach (var spot in Planets.Ring)
        {
            var source = SourceOf(spot);
            texts.Add(StageRows.NameTexts + spot.Id, spot.Name, source);
            texts.Add(GuardianTexts + spot.Id, spot.Guardian, source);
            var row = tables["planet_datas"].Add(spot.Id, source);
            (row["planet_name"], row["guardian_text_id"]) = (StageRows.NameTexts + spot.Id, GuardianTexts + spot.Id);
            row["planet_prefab_name"] = $"{PlanetRing.Bundle}:{spot.Asset}";
        }
        foreach (var planet in Planets.All)
        {
            var source = SourceOf(planet.Spot);
            var row = tables["planet_datas"].Find(planet.Id)!;
            row["open_flg"] = !planet.IsBeingBuilt;
            row["stage_prefab_name"] = $"{PlanetRing.Bundle}:{PlanetRing.LandOf(planet.Spot)}";
            row["bonus_stage_id"] = planet.BonusStage;
            row["sweets_text_id"] = SweetsText;
            row.Fill("material_id_{0}", 1, planet.Honeys.Items.Select(honey => honey.Id));
            StageRows.WriteBoxes(planet.Area, tables, source);
            // The key is the bonus stage's id without its last three digits: 12345 would give 12.
            tables["mst_sss_sweets_point"].Add(planet.BonusStage / 1000, source).Fill("sweets_point_{0}", 1, planet.Needed);
            foreach (var (low, up, percent) in planet.Helpers)
            {
                // The count is read before the row is added, so the first gets 1 and numbering
                // goes on across the planets. Bonuses are in hundredths of a percent: 15 percent
                // is written as 1500.
                var helped = tables["mst_sss_friendbonus"].Add(tables["mst_sss_friendbonus"].Rows.Count() + 1, source);
                (helped["planet_id"], helped["low"], helped["up"], helped["bonus"]) = (planet.Id, low, up, 100 * percent);
            }
            foreach (var stage in planet.Stages)
                WriteStage(planet, stage, tables, texts, source);
            // Behind the last one nothing hangs. Unfinished planets have no guardian, but a row: players who get there see a message.
            var next = tables["planet_datas"].Find(planet.Id + 1);
            // Null only where no place of the ring has the following id. The link is to the stage
            // before the guardian, so it can be set even while this planet has no guardian.
            if (next != null)
                next["previous_boss_stage_id"] = planet.LastBeforeGuardian.Id;
            if (planet.Guardian is { } guardian)
            {
                // Unlike the planet's other stages, which pass null, the guardian names the stage
                // that comes before it.
                var last = StageRows.Write(guardian, planet.LastBeforeGuardian, tables, texts);
                if (guardian.IsTwilight)
                    CountLightAndDark(guardian, last, tables);
                tables["events"].Add(guardian.Id, source)["event_type"] = (int)EventStageType.FrontierOneTime;
                if (next != null)
                    next["open_boss_stage_id"] = guardian.Id;
            }
            foreach (var (job, percent) in planet.Heroes)
            {
                var hero = tables["mst_sss_herobonus"].Add(tables["mst_sss_herobonus"].Rows.Count() + 1, source);
                (hero["planet_id"], hero["job_id"], hero["bonus"]) = (planet.Id, Units.Named(job).Job, 100 * percent);
            }
        }
    }

    /// <summary>
    /// Needs the row that StageRows.Write returned for this stage, so it can only follow that call.
    /// </summary>
    static void CountLightAndDark(StageDef stage, Row played, TableSet tables)
    {
        VisitorRows.CountAttributes(played, BattleTypes.NewAttribute, weaker: 200, stronger: 50);
        StageRows.Promise(stage, tables, "element_1");
    }

    static string SourceOf(PlanetSpot spot) => $"{spot.Asset}.cs";

    /// <summary>The first stage of each kind leads to the boss.</summary>
    static void WriteWays(PlanetDef planet, int boss, TableSet tables, string source)
    {
        // DistinctBy keeps the first of each kind, so the order of planet.Stages decides which
        // stage is a way. The link goes both ways: the boss lists its ways, and each way's row
        // names the boss. Those rows are looked up here, so the boss has to stand behind them in
        // planet.Stages.
        int[] ways = [.. planet.Stages.Where(stage => stage.Kind < FrontierBattleType.Boss).DistinctBy(stage => stage.Kind).Select(stage => stage.Stage.Id)];
        tables["boss_stage_datas"].Add(boss, source).Fill("stage_id_{0}", 1, ways);
        foreach (var way in ways)
            tables["stagedatas"].Find(way)!["impact_stage_id1"] = boss;
    }

    static void WriteStage(PlanetDef planet, PlanetStageDef stage, TableSet tables, TextBook texts, string source)
    {
        var id = stage.Stage.Id;
        var played = StageRows.Write(stage.Stage, null, tables, texts);
        // Twilight goes first: a stage that is twilight and has humbugs too is counted only by
        // light and dark.
        if (stage.Stage.IsTwilight)
            CountLightAndDark(stage.Stage, played, tables);
        else if (stage.Stage.Enemies.Any(enemy => enemy.IsHumbug))
            VisitorRows.CountAttributes(played, BattleTypes.ForcedAttributeResurrection, weaker: 160, stronger: 85);
        tables["events"].Add(id, source)["event_type"] = (int)EventStageType.FrontierStage;
        // ToArray matters: the selector adds texts and rows, and the numbers are read once for
        // each rank. Left lazy, it would add the feats anew every time.
        var feats = stage.Feats.Select(feat =>
        {
            var number = tables["tec_terms_datas"].Rows.Count() + 1;
            texts.Add(FeatTexts + number, feat.Name, source);
            var row = tables["tec_terms_datas"].Add(number, source);
            (row["text_id"], row["init_state"]) = (FeatTexts + number, feat.IsLost);
            return number;
        }).ToArray();
        if (stage.Kind == FrontierBattleType.Boss)
            WriteWays(planet, id, tables, source);
        for (var rank = 1; rank <= Ranks; rank++)
        {
            // Two digits are left for the rank: stage 1234 has the rows 123401 to 123405.
            var gain = tables["mst_frontier_stagedatas"].Add(id * 100 + rank, source);
            gain["stage_type"] = (int)stage.Kind;
            gain["item_id"] = planet.Honeys.Of(stage.Kind);
            // Half of the base more with each rank: 10 gives 10, 15, 20, 25 and 30.
            gain["base_val"] = stage.Honey * (rank + 1) / 2;
            var least = stage.Stage.Waves.Length;
            // The columns start at the number of waves, the fewest kicks that count. With three
            // waves the values go into columns 3 to 6, so at most four are taken; with more than
            // six waves, none.
            gain.Fill("puzzle_bonus_{0}", least, stage.Kicks.Take(MostKicks + 1 - least));
            if (stage.Power is { } power)
                (gain["atk_min"], gain["atk_max"], gain["pow_bonus"]) = (power.From, power.To, power.Percent);
            // Numbers and percents both follow the order of stage.Feats, so that column n of one
            // belongs to column n of the other.
            gain.Fill("tec_terms_{0}", 1, feats);
            gain.Fill("tec_bonus_{0}", 1, stage.Feats.Select(feat => feat.Percent));
        }
    }
}
