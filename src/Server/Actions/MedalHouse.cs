using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>
/// The medal house. The server plans the spins of the reels and books the medals itself; the card table plays for coins of its own.
/// </summary>
internal sealed class MedalHouse(Realm realm)
{
    /// <summary>The client's report at a player's first visit, and the medals for it.</summary>
    public const int FirstVisit = 9000000, Welcome = 100;

    const int Reels = 14000, Cards = 14001;

    /// <summary>Digits of a planned spin; the number of free spins that it brings stands behind them.</summary>
    const int Symbols = 3;

    const int FullStamina = 100;
    public const int StaminaOfSpin = 1;
    public const int SecondsForStamina = 180;

    const int CoinsForMedal = 100;

    /// <summary>Medals up to which a player may buy some.</summary>
    const int FirstMedals = 500, MedalStep = 500, MostMedals = 5000;

    const int FirstBet = 50, BetStep = 50, HighestBet = 500;
    const int PriceInTickets = 1;

    const int BuyMedals = 1, RaiseMedals = 2, FillStamina = 3, RaiseBet = -1;

    readonly Achievements achievements = new(realm);

    World World => realm.World;

    public JsonObject Info(Request request, Player player)
    {
        var state = Recovered(player);
        return new()
        {
            // The client takes the price of the planned spin itself when it shows it.
            ["cm"] = player.Wallet.Medals + state.Stake,
            ["cs"] = Math.Min(state.Stamina + (state.Stake > 0 ? StaminaOfSpin : 0), FullStamina),
            ["cms"] = FullStamina,
            ["mb"] = state.BetLimit,
            ["scp"] = StaminaOfSpin,
            ["st"] = Since(player),
            ["srt"] = SecondsForStamina,
            ["sei"] = state.Enemy,
            ["seh"] = state.EnemyHp,
            ["sdc"] = state.Defeats,
            ["sevi"] = 0,
        };
    }

    public JsonObject Plan(Request request, Player player)
    {
        var results = World["mst_casino_slot_prob"].Rows.ToList();
        if (request.Int("stage_id") != Reels || results.Count == 0)
            throw new Refused(Code.NoMedalGame);
        var state = Recovered(player);
        // The plan stays the same until it is reported, so that asking again can't bring a better one.
        if (state.Token == 0)
        {
            // Paid first: whoever reads the plan can no longer choose what it is worth.
            PaySpin(player, state, state.Stake = Math.Max(state.Bet, 1));
            (state.Token, state.Planned) = (realm.NewToken(), Spin(results, realm.BringsMore(Upgrade.Reels, player) ? 2 : 1));
        }

        var reply = Info(request, player);
        reply["token"] = state.Token;
        var drum = World["mst_casino_slot_freegame"].Rows.FirstOrDefault();
        reply["fgn"] = Records.List([drum.Int("fewest"), drum.Int("most")]);
        reply["sr"] = request.Scramble(string.Join(',', state.Planned));
        return reply;
    }

    /// <summary>One spin, and all the free ones that it brings.</summary>
    /// <param name="luck">Times as often as usual free spins begin.</param>
    List<string> Spin(List<Row> results, int luck)
    {
        var weights = results.ConvertAll(row => row.Int("weight") * (row.Int("free_spins") > 0 ? luck : 1));
        var (spins, free) = (new List<string>(), 0);
        do
        {
            var row = results[realm.Draw(weights)];
            // Free spins that begin within others never take any of those away.
            var begins = row.Int("free_spins") is > 0 and var more ? Math.Max(more, free - 1) : 0;
            spins.Add(row.Text("result") + (begins > 0 ? $"{begins}" : ""));
            free = begins > 0 ? begins : free - 1;
        }
        while (free > 0);
        return spins;
    }

    /// <summary>
    /// Books the planned spins that were shown. The last bet holds for the next one: a player who changes it tells the new one alone, without spins,
    /// before the reels decide.
    /// </summary>
    public JsonObject Result(Request request, Player player)
    {
        var state = Recovered(player);
        var (token, bets, shown) = (request.Int("token"), request.ScrambledInts("bn"), request.ScrambledInt("ec"));
        // Without a game only a bet is told. So it is when the program ended before it read the answer, and goes on with the reported game.
        var isGame = token != 0 && (state.Token != 0 || token != state.Reported);
        if (isGame && state.Token == 0)
            throw new Refused(Code.NoMedalGame);
        if (isGame && (token != state.Token || shown > state.Planned.Count) || bets.Count != shown && (bets.Count, shown) != (1, 0)
            || bets.Any(bet => bet < 1 || bet > state.BetLimit))
            throw new Refused(Code.MedalsWrong);

        if (isGame && shown > 0)
        {
            Book(player, state, bets);
            if (request.Amount("cm") != player.Wallet.Medals)
                throw new Refused(Code.MedalsWrong);
        }
        else if (state.Stake > 0)
            // What was paid and never seen is played all the same.
            Book(player, state, [.. state.Planned.Select(_ => state.Stake)]);
        if (isGame || state.Stake > 0)
            (state.Reported, state.Token, state.Planned, state.Stake) = (state.Token, 0, [], 0);
        if (bets.Count > 0)
            state.Bet = bets[^1];
        if (state.HasLeft)
            Receive(state, GuestAfter(state.Enemy));
        var reached = achievements.Settle(player);
        var reply = Info(request, player).WithWallet(player);
        Achievements.Tell(reply, player, reached);
        return reply;
    }

    /// <summary>Free spins have the bet of the one that brought them.</summary>
    void Book(Player player, Casino state, List<int> bets)
    {
        player.Tally.Spins += bets.Count;
        var (free, bet, damage) = (0, state.Stake, 0L);
        foreach (var (told, planned) in bets.Zip(state.Planned))
        {
            if (free > 0)
                free--;
            else if (state.Stake == 0)
                PaySpin(player, state, bet = told);
            foreach (var symbol in planned[..Symbols].Select(digit => World["mst_casino_slot_odds"][digit - '0']))
            {
                player.Wallet.Medals += (long)bet * symbol.Int("odds");
                damage += (long)bet * symbol.Int("damage");
            }
            if (planned.Length > Symbols)
                free = int.Parse(planned[Symbols..]);
            // The enemy is hit when the free spins are over.
            if (free == 0)
            {
                Hit(player, state, damage);
                damage = 0;
            }
        }
        Hit(player, state, damage);
    }

    public JsonObject Purchase(Request request, Player player)
    {
        var (state, wallet) = (Recovered(player), player.Wallet);
        var isCards = request.Int("stage_id") == Cards;
        var kind = request.Int("type");
        if (kind == BuyMedals)
            SellMedals(request, player);
        else
            SellForTickets(request, player, kind, isCards);
        return new()
        {
            ["charged_ticket"] = wallet.Red,
            ["coin"] = wallet.Coins,
            ["cm"] = wallet.Medals,
            ["cs"] = state.Stamina,
            ["mem"] = MedalLimit(player),
            ["bm"] = isCards ? state.CardBetLimit : state.BetLimit,
        };
    }

    void SellMedals(Request request, Player player)
    {
        var medals = request.Int("men");
        if (medals < 1 || medals > MedalLimit(player) - player.Wallet.Medals)
            throw new Refused(Code.Coins);
        Bag.Pay(player, (long)medals * CoinsForMedal, request.Amount("uc"), request.Amount("ac"));
        player.Wallet.Medals += medals;
    }

    void SellForTickets(Request request, Player player, int kind, bool isCards)
    {
        if (request.Int("ut") != PriceInTickets || request.Int("at") != player.Wallet.Red - PriceInTickets)
            throw new Refused(Code.Tickets);
        Bag.PayRed(player, PriceInTickets);
        var state = player.Casino;
        if (kind == RaiseMedals && MedalLimit(player) < MostMedals)
            state.ExtraMedals += MedalStep;
        else if (kind == FillStamina)
            (state.Stamina, state.StaminaAt) = (FullStamina, realm.Now);
        else if (kind == RaiseBet && isCards && state.CardBetLimit < HighestBet)
            state.CardBetLimit += BetStep;
        else if (kind == RaiseBet && !isCards && state.BetLimit < HighestBet)
            state.BetLimit += BetStep;
        else
            throw new Refused(Code.Tickets);
    }

    public JsonObject PurchaseInfo(Request request, Player player) => new()
    {
        // The client stops one step before it.
        ["bm"] = HighestBet + BetStep,
        ["bu"] = BetStep,
        ["btp"] = PriceInTickets,
        ["mem"] = MedalLimit(player),
        ["mef"] = FirstMedals,
        ["meem"] = MostMedals,
        ["meu"] = MedalStep,
        ["metp"] = PriceInTickets,
        ["stp"] = PriceInTickets,
        ["erc"] = CoinsForMedal,
    };

    public static int RateOfMedal => CoinsForMedal;

    static int MedalLimit(Player player) => FirstMedals + player.Casino.ExtraMedals;

    string Since(Player player) => Records.Digits(player.Casino.StaminaAt.AddSeconds(player.TimeZone));

    /// <summary>Stamina comes back with time. A new guest begins with all of it.</summary>
    Casino Recovered(Player player)
    {
        var state = player.Casino;
        if (state.BetLimit == 0)
        {
            (state.BetLimit, state.CardBetLimit, state.Stamina, state.StaminaAt) = (FirstBet, FirstBet, FullStamina, realm.Now);
        }
        if (!World["mst_casino_enemy_model"].Has(state.Enemy))
            Receive(state, GuestAfter(0));
        // The count for the next point begins with the spin that takes the first one.
        if (state.Stamina == FullStamina)
            state.StaminaAt = realm.Now;
        var points = (int)((realm.Now - state.StaminaAt).TotalSeconds / SecondsForStamina);
        if (points > 0)
        {
            state.Stamina = Math.Min(state.Stamina + points, FullStamina);
            state.StaminaAt = state.StaminaAt.AddSeconds(points * SecondsForStamina);
        }
        return state;
    }

    static void PaySpin(Player player, Casino state, int bet)
    {
        player.Wallet.Medals -= bet;
        state.Stamina -= StaminaOfSpin;
        if (player.Wallet.Medals < 0 || state.Stamina < 0)
            throw new Refused(Code.MedalsWrong);
    }

    void Hit(Player player, Casino state, long damage)
    {
        if (damage == 0 || state.EnemyHp - damage >= 1)
        {
            state.EnemyHp -= (int)damage;
            return;
        }
        var levels = LevelsOf(state.Enemy);
        player.Wallet.Medals += levels.Find(row => row.Int("defeat_count") == state.Defeats).Int("reward");
        var last = levels.Select(row => row.Int("defeat_count")).DefaultIfEmpty().Max();
        // The guest stays until the list of results is finished, whatever his patience: the client can't change him before.
        state.HasLeft |= state.Defeats == last;
        state.Defeats = Math.Min(state.Defeats + 1, last);
        state.EnemyHp = levels.Find(row => row.Int("defeat_count") == state.Defeats).Int("hp");
    }

    List<Row> LevelsOf(int guest) => [.. World["mst_casino_slot_defeat"].Rows.Where(row => row.Int("enemy_id") == guest)];

    /// <summary>Next guest: they come in turn, and after the last the first again.</summary>
    int GuestAfter(int guest)
    {
        var guests = World["mst_casino_slot_enemy"].Rows.Select(row => row.Int("enemy_id")).ToList();
        return guests.Count == 0 ? 0 : guests[(guests.IndexOf(guest) + 1) % guests.Count];
    }

    void Receive(Casino state, int guest) =>
        (state.Enemy, state.Defeats, state.EnemyHp, state.HasLeft) = (guest, 0, LevelsOf(guest).FirstOrDefault().Int("hp"), false);
}
