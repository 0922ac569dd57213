/*
 * Feeds small or slightly altered tables to the rules that look for idle columns, idle items and
 * closed gaps, and compares what they report. The first and last test write their tables as text;
 * the second loads the real world and looks only at the problems that its own changes add.
 */
using Vantoria.Content.Rows;
using Vantoria.Content.World;

namespace Vantoria.Content.Tests;

/// <summary>What packing finds idle, on small tables of its own.</summary>
public class IdleRuleTests
{
    /// <param name="filled">Columns with a value in the only row.</param>
    /// <param name="idle">What is found.</param>
    [Theory]
    [InlineData("prize_{1..4}", "prize_1 prize_2", "")]
    [InlineData("prize_{1..4}", "prize_2 prize_4", "prize_1 prize_3")]
    [InlineData("prize_{1..4}", "prize_1", "prize_#")]
    [InlineData("prize_{1..4}", "", "prize_#")]
    [InlineData("prize_{1..4}_arms", "prize_3_arms", "prize_#_arms")]
    [InlineData("prize_{1..4}_arms", "", "prize_#_arms")]
    [InlineData("prize", "", "prize")]
    [InlineData("price_{1..4}", "", "")]
    public void Each_numbered_column_that_the_code_reads_is_judged_by_itself(string columns, string filled, string idle)
    {
        // The braces stand for a family of columns, here prize_1 to prize_4. With 1 and 2 filled
        // nothing is told; with 2 and 4 filled, the holes 1 and 3 are; with one or none filled,
        // the whole family is told once, as prize_#.
        var tables = new TableSet(Schema.Read($"head\nshelves,*id,int,,,\nshelves,{columns},int,,,", []));
        var row = tables["shelves"].Add(1, "test");
        foreach (var column in filled.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            row[column] = 5;

        // The set holds the names that the code reads. No entry fits price_, so those columns stay
        // unmentioned although they are empty.
        Assert.Equal(idle.Split(' ', StringSplitOptions.RemoveEmptyEntries).Select(one => "shelves." + one),
            IdleRules.IdleColumns(tables["shelves"], new HashSet<string> { "prize", "prize_" }));
    }

    /// <summary>Each item has to reach somebody, and to be good for something there.</summary>
    [Fact]
    public void Things_that_nobody_gets_carries_or_needs_are_found()
    {
        const int lost = 1030097, useless = 1030098, material = 103, tool = 8010002;
        var tables = WorldData.Load(ContentBuild.FindFolder()).Tables;
        // The real tables may have problems of their own, which are taken off below.
        var before = IdleRules.FindItems(tables).ToArray();
        foreach (var item in (int[])[lost, useless])
            tables["itemdatas"].Add(item, "test")["category"] = material;
        // The mail makes this item reachable, so only its lack of use remains to be found.
        tables["mail"].Add(999, "test")["item_id"] = useless;
        // More stars than its only companion can carry at any level.
        tables["itemdatas"].Find(tool)!["rank"] = 5;

        var found = IdleRules.FindItems(tables).Except(before).Select(problem => int.Parse(problem.Row));

        Assert.Equal([lost, useless, tool], found);
    }

    [Fact]
    public void An_open_gap_may_wait_and_a_closed_one_has_to_go()
    {
        var gaps = OpenGaps.Parse("place,thing,lacks\n\nKinds of foes,Rare,no rare foe turns up\n\nGimmicks,Crate,stands on a single stage\n");
        Problem rare = new("Kinds of foes", "Rare", OpenGaps.Field, "no enemy is one"), chest = rare with { Row = "Chest" };

        // The rare foe is a listed gap and is held back, the chest isn't listed and passes, and
        // the crate has no problem any more, so its entry is reported itself.
        var told = gaps.Sift([rare, chest]).ToArray();

        Assert.Equal([chest, new("World/Gaps.csv", "5", "Crate", "this gap is closed, take it off: stands on a single stage")], told);
    }
}
