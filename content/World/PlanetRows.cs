/*
 * Turns the planet definitions into table rows and texts. Write makes one galaxy that points to
 * the planets in the order of Planets.All, then for each planet its name, its row and its honey
 * goals, and hands each stage to WriteStage. That lets StageRows write the ordinary stage row
 * first and then changes it, so the order of those two steps matters.
 */
namespace Vantoria.Content.World;

/// <summary>What follows from the lines of planets.</summary>
internal static class PlanetRows
{
    const int Ranks = 5, Galaxy = 1;

    /// <summary>Percent of honey more for a win in one kick, in two and so on.</summary>
    static readonly int[] kickBonus = [100, 60, 40, 25, 15, 5];

    public static void Write(TableSet tables, TextBook texts)
    {
        var galaxy = tables["galaxy_datas"].Add(Galaxy, "Planets.cs");
        galaxy["open_flg"] = true;
        galaxy.Fill("planet_id_{0}", 1, Planets.All.Select(planet => planet.Id));
        foreach (var planet in Planets.All)
        {
            var source = $"Planets.cs, {planet.Name.En}";
            texts.Add(StageRows.NameTexts + planet.Id, planet.Name, source);
            var row = tables["planet_datas"].Add(planet.Id, source);
            row["planet_name"] = StageRows.NameTexts + planet.Id;
            row["open_flg"] = true;
            row["bonus_stage_id"] = planet.BonusStage;
            row["sweets_text_id"] = ItemRows.NameTexts + planet.Honey;
            row["material_id_1"] = planet.Honey;
            // The key is the bonus stage's id without its last three digits, as integer division
            // drops them.
            tables["mst_sss_sweets_point"].Add(planet.BonusStage / 1000, source).Fill("sweets_point_{0}", 1, planet.Needed);
            foreach (var stage in planet.Stages)
                WriteStage(planet, stage, tables, texts, source);
        }
    }

    static void WriteStage(PlanetDef planet, PlanetStageDef stage, TableSet tables, TextBook texts, string source)
    {
        var id = stage.Stage.Id;
        var row = StageRows.Write(stage.Stage, null, tables, texts);
        row["open_flg_rank6"] = row["open_flg_rank11"] = false;
        row["open_rank6_text"] = row["open_rank11_text"] = 0;
        tables["events"].Add(id, source)["event_type"] = (int)EventStageType.FrontierStage;
        for (var rank = 1; rank <= Ranks; rank++)
        {
            // Stage id and rank share one key, with two digits for the rank: stage 7101 at rank 3
            // is 710103. Honey grows by half the base per rank, rounded down: 5 gives 5, 7, 10, 12
            // and 15.
            var gain = tables["mst_frontier_stagedatas"].Add(id * 100 + rank, source);
            gain["stage_type"] = (int)stage.Kind;
            gain["item_id"] = planet.Honey;
            gain["base_val"] = stage.Honey * (rank + 1) / 2;
            if (stage.Kind is FrontierBattleType.Puzzle or FrontierBattleType.Bonus)
                gain.Fill("puzzle_bonus_{0}", 1, kickBonus);
        }
    }
}
