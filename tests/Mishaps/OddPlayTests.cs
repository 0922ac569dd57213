/*
 * Lets a seeded OddPlayer tap about and checks that the game survives it. One test looks for
 * errors and a way back to the map, the other for agreement between player and server after bad
 * connections and restarts. On any failure, a failed assertion too, the player's story is added to
 * the message, so that the moves can be followed.
 */
namespace Vantoria.Mishaps.Tests;

public class OddPlayTests
{
    [Theory]
    [InlineData(3)]
    [InlineData(12)]
    [InlineData(32)]
    public void Whatever_somebody_taps_breaks_nothing_and_leaves_a_way_back_to_the_map(int seed)
    {
        using var game = new WalkedGame();
        var player = new OddPlayer(game, seed);
        try
        {
            game.EnterMap();
            // The server doesn't know of the second rank, and would refuse it.
            QorUserStatusManager.Instance.GetStageClearData(QorUserData.FirstStage)!.OpenRank = 1;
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

    [Theory]
    [InlineData(7)]
    [InlineData(34)]
    public void A_bad_connection_and_a_killed_game_leave_player_and_server_with_the_same_things(int seed)
    {
        using var game = new WalkedGame(hasDemo: true);
        var player = new OddPlayer(game, seed);
        try
        {
            game.EnterRichMap();
            for (var round = 0; round < 3; round++)
            {
                // The seeds differ between rounds: 7 gives 7 and 7, then 8 and 6, then 9 and 5.
                game.Disturb(seed + round);
                player.Play(moves: 40);
                game.Restart();
                game.Disturb(seed - round);
                player.Play(moves: 20);
                // Ends the disturbance, so that the way back and the comparison have a working
                // connection.
                WebRequest.Answer = null;
                player.ReturnToMap();

                var (owned, isTold) = (Owned(), false);
                // The inventory is emptied after it was noted, so what is compared next can only
                // have come from the server.
                QorUserStatusManager.Instance.InventoryInfoDict.Clear();
                QorNetWorkManager.Instance.GetStartGameData(_ => isTold = true);
                game.Until(() => isTold);
                Assert.Equal(Owned(), owned);
            }
        }
        catch (Exception e)
        {
            throw new InvalidOperationException($"{e.Message}\n{player.Story}", e);
        }

        // Things are sorted by key and those with a count of zero left out, so that neither order
        // nor empty entries make two equal inventories differ.
        static string Owned()
        {
            var player = QorUserStatusManager.Instance;
            var things = player.InventoryInfoDict.Where(thing => thing.Value.itemNum > 0).OrderBy(thing => thing.Key)
                .Select(thing => $"{thing.Key}: {thing.Value.itemNum}");
            return $"{player.Gold} coins, {player.ChargedTicketNum} red, {player.FriendPoint} white, {player.GoldTicketNum} gold; {string.Join(", ",
                things)}";
        }
    }
}
