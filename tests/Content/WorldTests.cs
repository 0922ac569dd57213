using Vantoria.Content.Art.Scenery;
using Vantoria.Content.Rows;
using Vantoria.Content.World;

namespace Vantoria.Content.Tests;

public class WorldTests
{
    static readonly Lazy<WorldData> World = new(() => WorldData.Load(ContentBuild.FindFolder()));

    [Fact]
    public void The_world_has_no_mistakes() =>
        Assert.Empty(World.Value.Problems);

    [Fact]
    public void The_client_gets_all_the_tables_it_waits_for() =>
        Assert.Equal(116, World.Value.Schema.Tables.Where(table => table.IsDownloaded).Select(table => table.Bundle).Distinct().Count());

    [Fact]
    public void Nobody_loses_by_outgrowing_himself()
    {
        const int least = 60;
        foreach (var unit in Units.All.Where(unit => unit.FormerSelf != null))
            Assert.All((string[])["atk", "hp", "def"], kind => Assert.True(Sum(kind, unit) > Sum(kind, unit.FormerSelf!), $"{unit.Name.En}: {kind}"));

        static int Sum(string kind, UnitDef unit) =>
            Enumerable.Range(0, least).Sum(row => World.Value.Tables["levelups"].Find(row)![$"add_{kind}_{unit.Job}"].Int);
    }

    /// <summary>In another one the way to the extra boss would lead nowhere, and the battle would never end.</summary>
    [Fact]
    public void A_foe_with_boards_of_its_own_brings_them_to_all_waves_of_its_stage()
    {
        var places = OtherPlaces.All.Select(place => (place.Id, place.Layout)).ToHashSet();
        foreach (var row in World.Value.Tables["random_stage_datas"].Rows)
            Assert.All(Enumerable.Range(1, 2).Select(i => row[$"wave_stage_id{i}"].Text).Where(layout => layout is not (null or "" or "none")),
                layout => Assert.Contains((row.Key, layout!), places));
    }

    /// <summary>
    /// Plain blows that a boss takes when it is fought five levels early. The first area forgives it; the others ask for skills, too, since
    /// each of the six shoots but once.
    /// </summary>
    [Theory]
    [InlineData(107, 1, 2, 6)]
    [InlineData(207, 8, 6, 12)]
    [InlineData(307, 20, 6, 12)]
    [InlineData(407, 29, 5, 12)]
    public void Bosses_ask_for_a_party_of_their_level(int stageId, int level, int fewest, int most)
    {
        var boss = World.Value.Tables["enemys"].Find(World.Value.Tables["stagedatas"].Find(stageId)!["stage_boss_id"].Int)!;
        var weapon = World.Value.Tables["itemdatas"].Find(10001)!["power_lv5"].Int;
        var attack = weapon + Enumerable.Range(0, level).Sum(row => World.Value.Tables["levelups"].Find(row)!["add_atk_1"].Int);

        Assert.InRange(boss["hp_rank1"].Int / 4f / (attack - boss["def_rank1"].Int), fewest, most);
    }
}
