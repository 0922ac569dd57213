/*
 * Writes each ship's stage through StageRows, then changes the rows that this made: the stage's
 * own and those of its waves in stagelvs, which have to exist by then.
 */
using Vantoria.Content.Art.Scenery;

namespace Vantoria.Content.World.Tables;

/// <summary>Writes the rows of ships.</summary>
internal static class ShipRows
{
    /// <summary>There is a place for each.</summary>
    const int CoinsOnDeck = PlaceRules.Coins + Deck.MoreCoins;

    public static void Write(TableSet tables, TextBook texts)
    {
        foreach (var ship in Ships.All)
        {
            var (id, source) = (ship.Stage.Id, $"Ships.cs, {ship.Stage.Name.En}");
            var played = StageRows.Write(ship.Stage, null, tables, texts);
            // The clock never runs aboard, and the result would say so each time.
            (played["event_stage_model_name"], played["stage_clear_time"]) = (ship.Model, false);
            // Each day sets the bit of its number: days 1 and 3 give 2 + 8 = 10. A day listed
            // twice would carry into the next bit.
            var visit = tables["events"].Add(id, source);
            (visit["event_type"], visit["play_num"], visit["days"]) = ((int)ship.Type, ship.Plays, ship.Days.Sum(day => 1 << (int)day));
            var deck = tables["stagelvs"].Find(id * 100 + 1)!;
            deck["stage_tiara_num"] = ship.Tiaras;
            if (ship.TiarasToBet > 0)
            {
                // The last wave's row. With a single wave it is the deck's row too, and the tiaras
                // to bet replace those set above.
                var room = tables["stagelvs"].Find(id * 100 + ship.Stage.Waves.Length)!;
                (room["stage_tiara_num"], room["pay_ticket_num"], room["stage_coin_num"]) = (ship.TiarasToBet, 1, 0);
                room["stage_coin_price"] = Balance.CoinAt(ship.Stage.Level);
            }
            if (Ships.IsDeck(ship.Stage))
                (deck["stage_coin_num"], deck["stage_coin_price"]) = (CoinsOnDeck, Balance.CoinAt(ship.Stage.Level));
        }
    }
}
