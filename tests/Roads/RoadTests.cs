using Vantoria.Content.Road;

namespace Vantoria.Content.Tests;

/// <summary>The first evening of a machine that plays the whole game; "road" of the content program plays the rest, which takes minutes.</summary>
public class RoadTests
{
    const int FirstBattles = 10;

    [Fact]
    public void Whoever_only_shoots_in_the_direction_of_the_foes_gets_through_the_first_isle_and_grows_with_it()
    {
        var diary = new Diary();
        using var game = new RoadGame(SharedBundles.Packed(), seed: 3);
        game.Begin("Robin");
        new Wayfarer(game, diary, seed: 3).Travel(FirstBattles);

        Assert.Equal((FirstBattles, 0), (diary.Chapters.Sum(part => part.Battles), diary.Chapters.Sum(part => part.Repeats)));
        // A player who never uses a skill may lose now and then, but must be able to go on.
        Assert.InRange(diary.Chapters.Sum(part => part.Wins), FirstBattles - 3, FirstBattles);
        // The first bell has been rung, and there was something to buy on the way.
        Assert.Equal(2, diary.Chapters.Count);
        Assert.InRange(diary.Now.LastLevel, 6, 14);
        Assert.All((string[])["levels of members", "rings of the Friends' Bell", "rings of the Great Bell"],
            what => Assert.True(diary.Chapters.Exists(part => part.Bought.ContainsKey(what)), what));
        Assert.Empty(diary.Chapters.SelectMany(part => part.Troubles));
    }
}
