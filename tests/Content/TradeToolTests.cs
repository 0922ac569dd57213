/*
 * Compares the tools of each trade with the party skills tied to them, so that a new weapon can't
 * leave its user worse off. Both tests match a tool's Category with the unit's weapon id divided
 * by 10,000.
 */
using Vantoria.Content.World;
using Vantoria.Content.World.Kinds;

namespace Vantoria.Content.Tests;

/// <summary>What the player can choose from in each trade.</summary>
public sealed class TradeToolTests
{
    static readonly ItemDef[] all = [.. Units.All.SelectMany(unit => unit.Weapons), .. Weapons.All];

    [Fact]
    public void Nobody_loses_a_party_skill_by_a_finer_tool()
    {
        var led = PartySkills.All.Select(skill => skill.Item).ToHashSet();
        Assert.All(Units.All.Where(unit => unit.PlayersWeaponId > 0 && unit.FormOf == null).Select(unit => unit.PlayersWeaponId / 10_000).Distinct(), trade =>
        {
            var tools = all.Where(tool => tool.Category == trade).OrderBy(tool => tool.Rank).ToArray();
            // Sorted by rank, all tools from the first with a party skill onwards need one. If
            // rank 2 has it, so must rank 3; the next line demands it from rank 3 up even where no
            // lower tool has one.
            Assert.All(tools.SkipWhile(tool => !led.Contains(tool.Id)), tool => Assert.Contains(tool.Id, led));
            Assert.All(tools.Where(tool => tool.Rank >= 3), tool => Assert.Contains(tool.Id, led));
        });
    }

    [Fact]
    public void Each_trade_of_the_isles_has_a_choice_of_tools()
    {
        // Those who have outgrown themselves have their own weapon to choose.
        Assert.All(Units.Hired, unit => Assert.True(all.Count(tool => tool.Category == unit.PlayersWeaponId / 10_000) > 1, unit.Name.En));
    }
}
