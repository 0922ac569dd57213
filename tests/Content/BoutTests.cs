/*
 * Plays whole battles through Bout and checks how they end and whether they can be repeated. Both
 * tests take their world from Packed, which needs the output of an earlier packing.
 */
using Vantoria.Content.Preview;

namespace Vantoria.Content.Tests;

/// <summary>Whole battles of the packed world. "fight all" of the content program plays every stage.</summary>
public class BoutTests
{
    [Theory]
    [InlineData(101, 0, Sparring.Clumsy, true)]
    [InlineData(107, 0, Sparring.Clumsy, true)]     // a boss
    [InlineData(205, 0, Sparring.Good, true)]
    [InlineData(303, 0, Sparring.Good, true)]
    [InlineData(402, 0, Sparring.Good, true)]
    [InlineData(404, 18, Sparring.Good, false)]     // good aim alone is not enough there
    public void A_party_that_suits_the_stage_wins(int stage, int level, float spread, bool wins)
    {
        var result = new Bout(Packed(), stage, level, spread, seed: 1).Play();

        Assert.Empty(result.Faults);
        // A lost battle must also be over: for stage 404 the expected pair is (true, false), so
        // one that merely stops unfinished does not pass as a defeat.
        Assert.Equal((true, wins), (result.IsOver, result.IsWon));
    }

    [Fact]
    public void The_same_seed_and_shots_give_the_same_battle()
    {
        Assert.Equal(Play(7), Play(7));
        // Guards the line above, which would also hold if the seed had no effect.
        Assert.NotEqual(Play(7), Play(8));

        static List<string> Play(int seed)
        {
            var story = new List<string>();
            new Bout(Packed(), 303, 0, Sparring.Good, seed) { Told = story.Add }.Play();
            return story;
        }
    }

    internal static string Packed()
    {
        var packed = Path.Combine(ContentBuild.FindFolder(), "..", "out");
        Assert.True(Directory.Exists(Path.Combine(packed, "program")), "Nothing is packed: ./test does it.");
        return packed;
    }
}
