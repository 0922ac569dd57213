/*
 * Plays the game at random from a fixed seed, in three rounds of 40 moves, and fails if the map
 * can't be reached after a round or an error was logged.
 */
namespace Vantoria.Window.Tests;

public class OddPlayTests
{
    [Theory]
    [InlineData(3)]
    [InlineData(12)]
    [InlineData(32)]
    public void Whatever_somebody_taps_breaks_nothing_and_leaves_a_way_back_to_the_map(int seed)
    {
        using var game = new WalkedGame();
        // The even seeds 12 and 32 play on an Android phone, 3 does not.
        var player = new OddPlayer(game, seed);
        try
        {
            game.EnterMap();
            for (var round = 0; round < 3; round++)
            {
                player.Play(moves: 40);
                player.ReturnToMap();
            }
            Assert.Empty(player.Errors);
        }
        catch (Exception e)
        {
            throw new InvalidOperationException($"{e.Message}\n{player.Story}", e);
        }
    }
}
