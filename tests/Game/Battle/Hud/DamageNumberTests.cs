/*
 * Checks the numbers that rise from units when they are hit or healed. Some tests call the plain
 * calculations directly: which signs a number is painted with, what it shows at a given age, and
 * how far neighbours move apart. The others add hits through QorBattleDamageManagerGUI or
 * QorBattleDamageGUI and count what is alive after some time. The manager passes a hit on to
 * numbers and, when it is critical, to words too.
 */
using Vantoria.Game.Battle.Hud;

namespace Vantoria.Game.Tests.Battle.Hud;

public class DamageNumberTests
{
    /// <summary>
    /// SignsOf gives positions in this string, so the order is part of the test: 0 to 9 are the
    /// digits, 10 the comma, 11 the plus and 12 to 14 the units.
    /// </summary>
    const string Signs = "0123456789,+万億兆";

    [Theory]
    [InlineData(1_234_567, false, false, false, "1,234,567")]
    [InlineData(620, true, false, false, "+620")]
    [InlineData(9_999, false, true, false, "9,999")]
    [InlineData(10_000, false, true, false, "1万")]
    [InlineData(1_234_567, false, true, false, "123万")]
    [InlineData(100_000_000, false, true, false, "1億")]
    [InlineData(1_000_000_000_000, false, true, false, "1兆")]
    [InlineData(12_345, false, true, true, "12万")]    // in English the first unit is a thousand, painted as K
    [InlineData(9_900_000, false, true, true, "9億")]    // and the second a million
    public void Long_numbers_are_told_apart_or_shortened(long number, bool healing, bool isShort, bool english, string expected)
    {
        Span<byte> into = stackalloc byte[32];
        var text = new StringBuilder();
        // Shortening cuts off and doesn't round: 1,234,567 divided by 10,000 gives 123, and
        // 9,900,000 divided by a million gives 9. Below the first unit, as with 9,999, the number
        // stays whole.
        foreach (var sign in QorBattleDamageGUI.SignsOf(number, healing, isShort, english, into))
            text.Append(Signs[sign]);
        Assert.Equal(expected, text.ToString());
    }

    [Fact]
    public void The_part_that_the_attribute_brought_is_counted_on()
    {
        using var run = new HeadlessRun();
        var numbers = run.Make<QorBattleDamageGUI>();
        // Asks for the look at an age directly, so no frames need to run. The number stands at
        // From for a while, climbs and then rests at To.
        long At(float age) => numbers.LookOf(new() { Age = age, From = 3000, To = 5000 }, default).Number;
        Assert.Equal(3000, At(0.2f));
        Assert.InRange(At(0.5f), 3500, 4500);
        Assert.Equal(5000, At(0.9f));
    }

    [Fact]
    public void Numbers_fade_and_go_by_themselves()
    {
        using var run = new HeadlessRun();
        var window = run.Make<QorBattleDamageManagerGUI>(w =>
            (w.numbers, w.words) = (w.Object.Child("Numbers").With<QorBattleDamageGUI>(), w.Object.Child("Words").With<QorBattleDamageGUI>()));
        void Hit(long damage, QorCriticalData? critical = null) => window.AddDamage(null,
            QorBattleDamageGUI.DamageType.EnemyDamage, damage, 0, default,
            critical, QorBattleDamageGUI.AnimeType.None, false);
        // Damage of zero leaves no number at all.
        Hit(0);
        Assert.Equal(0, window.numbers!.Count);
        Hit(100);
        Hit(100, new() { type = QorCriticalData.Type.Critical });
        // Both hits of 100 have a number, but only the critical one has a word.
        Assert.Equal((2, 1), (window.numbers.Count, window.words!.Count));
        run.Seconds(2);
        Assert.Equal((0, 0), (window.numbers.Count, window.words.Count));
    }

    [Fact]
    public void Bumps_of_one_unit_are_added_up_and_blows_are_not()
    {
        using var run = new HeadlessRun();
        var numbers = run.Make<QorBattleDamageGUI>();
        long Hit(long damage, float z) => numbers.AddNumber(QorBattleDamageGUI.DamageType.EnemyDamage, damage, 0, new(0, 0, z), false,
            QorBattleDamageGUI.AnimeType.None).To;
        // The hits are made from left to right. The second lies 0.3 from the first and raises it
        // to 2, while the third, 5 away, starts its own. The two of 120 stay apart though they
        // share a place, which leaves four numbers: 2, 1, 120 and 120.
        Assert.Equal([1, 2, 1, 120, 120], [Hit(1, 0), Hit(1, 0.3f), Hit(1, 5), Hit(120, 0), Hit(120, 0)]);
        Assert.Equal(4, numbers.Count);
    }

    [Fact]
    public void The_next_blow_takes_the_numbers_of_the_last_one_away()
    {
        using var run = new HeadlessRun();
        // The words stay unset, since none of these hits is critical.
        var window = run.Make<QorBattleDamageManagerGUI>(w => w.numbers = w.Object.Child("Numbers").With<QorBattleDamageGUI>());
        void Hit(float share) => window.AddDamage(null, QorBattleDamageGUI.DamageType.EnemyDamage, 100, 0, default, null,
            QorBattleDamageGUI.AnimeType.None, false, share);
        Hit(1);
        Hit(1);
        run.Seconds(0.6f);
        Hit(0);
        // The older two are still there when the third arrives, and 0.4 seconds later it alone is
        // left. They must go because of the new hit, not all three together.
        Assert.Equal(3, window.numbers!.Count);
        run.Seconds(0.4f);
        Assert.Equal(1, window.numbers.Count);
    }

    /// <param name="places">Of units from left to right, on a screen that ends at 100.</param>
    [Theory]
    [InlineData(new float[] { 0, 30 }, new float[] { 0, 30 })]              // far enough apart
    [InlineData(new float[] { 0, 0, 0 }, new float[] { -20, 0, 20 })]
    [InlineData(new float[] { 50, 94, 95 }, new float[] { 50, 70, 90 })]    // at the right wall all of them move inwards
    public void Neighbours_have_their_numbers_beside_each_other(float[] places, float[] expected)
    {
        List<float> columns = [.. places];
        // Part changes the list in place and keeps centres at least 20 apart. Three at 0 spread
        // evenly around it. Near the wall the last centre can be at most 90, half a width before
        // 100, which pushes the others to 70 and 50.
        QorBattleDamageGUI.Part(columns, 20, 100);
        Assert.Equal(expected, columns, (one, other) => MathF.Abs(one - other) < 1);
    }

    [Fact]
    public void Numbers_of_a_party_that_stands_close_together_cover_none_of_each_other()
    {
        var placed = new List<Bounds>();
        for (var i = 0; i < 12; i++)
        {
            // Boxes i and i + 6 get the same place, so the second half of the party starts exactly
            // on top of the first and must be lifted clear.
            var box = new Bounds(new(0, i % 3 * .2f, i % 6 * .7f), new(1, .3f, .9f));
            box = box with { Center = box.Center + new Vector3(0, QorBattleDamageGUI.LiftOver(placed, box), 0) };
            // Numbers may touch each other, but not overlap.
            Assert.DoesNotContain(placed, other => other.Intersects(box with { Extents = box.Extents * .99f }));
            placed.Add(box);
        }
        // With nothing placed before it, the first box isn't lifted.
        Assert.Equal(0, placed[0].Center.Y);
    }
}
