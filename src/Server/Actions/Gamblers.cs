using System.Globalization;
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>A coin flipper's luck is drawn with the battle plan: the reels show it, and the report may hold no more of it.</summary>
internal sealed class Gamblers(Realm realm)
{
    public const int Job = 25;

    const int Draws = 180;
    const int PrizeBoxes = 10;

    /// <summary>Boxes of a stage of which one in the extra wave holds the best.</summary>
    public const int ForExtra = 2;

    /// <summary>Things of one draw for each level of the skill.</summary>
    const int ThingsOfLevel = 2;

    const int MostDraws = 200;

    /// <summary>Limits for one battle.</summary>
    const int MostBoxes = 99, MostBalls = 999;

    /// <summary>Digits that fit in one number of 64 bits.</summary>
    const int DigitsOfNumber = 18;

    const int GoldenBoxes = 1, Miracle = 2, WeaponBalls = 3, DressBalls = 4, AccessoryBalls = 5, DressAccessoryBalls = 6, GoldenTime = 7;

    /// <summary>Weights of the results 1 to 8; 2 is the miracle that doubles the next, 8 is nothing.</summary>
    static readonly int[] luck = [8, 6, 12, 12, 12, 10, 15, 25];

    /// <summary>Skill levels of the player, the helper and a party member; 0 for those with another job.</summary>
    public int[] Skills(int job, Team party) =>
    [
        party.Own.Job == job ? party.Own.SkillLevel : 0, party.Helper?.Job == job ? party.Helper.SkillLevel : 0,
        party.Fighters.Find(fighter => fighter.Job == job && !fighter.IsTrade)?.SkillLevel ?? 0,
    ];

    public Gamble Plan(int skill, Func<int> box, int coin) => new()
    {
        ThingsOfDraw = skill * ThingsOfLevel,
        Results = string.Concat(Enumerable.Range(0, Draws).Select(_ => realm.Draw(luck) + 1)),
        Boxes = [.. Enumerable.Range(0, PrizeBoxes).Select(_ => box())],
        ExtraBoxes = [.. Enumerable.Range(0, PrizeBoxes).Select(_ => Enumerable.Range(0, ForExtra).Select(_ => box())
            .MaxBy(drop => realm.World.RankOf(BattlePlans.Split(drop).Item)))],
        Coin = coin,
    };

    public static void Write(Request request, Gamble gamble, JsonObject plan)
    {
        plan["lm"] = Digits(request, gamble.Results);
        (plan["li"], plan["liex"]) = (Listed(gamble.Boxes), Listed(OfExtra(gamble.ExtraBoxes, gamble.Boxes)));
        plan["gtcv"] = request.Scramble(gamble.Coin);

        JsonNode Listed(int[] drops) => request.Scramble(string.Join(',', drops));
    }

    /// <summary>Battles that older servers have planned have no boxes of their own for the extra wave.</summary>
    public static int[] OfExtra(int[] planned, int[] ordinary) => planned.Length > 0 ? planned : ordinary;

    /// <summary>Results as the game takes them: in numbers that a machine can hold.</summary>
    public static JsonArray Digits(Request request, string results) => Records.List(results.Chunk(DigitsOfNumber)
        .Select(digits => (JsonNode?)request.Scramble($"{long.Parse(digits, CultureInfo.InvariantCulture):x}")));

    /// <summary>Prizes of the draws, in the form of enemies' drops, and coins.</summary>
    public static (IEnumerable<(int Kind, int Item)> Drops, long Coins) Won(Request request, Gamble? gamble)
    {
        if (!request.Has("noga"))
            return ([], 0);
        var (draws, sums) = (request.ScrambledInt("noga"), request.ScrambledInts("ssum"));
        if (gamble == null || draws is < 1 or > MostDraws || sums.Count != 7 || sums.Any(sum => sum < 0))
            throw new Refused(Code.Items);

        // The first two values are royal boxes: those of ordinary waves and those of the extra wave.
        int[] won = [sums[0] + sums[1], .. sums[2..]];
        int[] results = [GoldenBoxes, WeaponBalls, DressBalls, AccessoryBalls, DressAccessoryBalls, GoldenTime];
        var most = MostWon(gamble, draws);
        if (won.Zip(results).Any(pair => pair.First > most[pair.Second]))
            throw new Refused(Code.Items);

        var boxes = Opened(gamble.Boxes, sums[0]).Concat(Opened(OfExtra(gamble.ExtraBoxes, gamble.Boxes), sums[1]));
        return (boxes.Concat(BattlePlans.Balls.SelectMany((kind, i) => Enumerable.Repeat((kind, 0), sums[2 + i]))), (long)sums[6] * gamble.Coin);
    }

    /// <summary>The drops of so many opened boxes; after the last planned one they repeat.</summary>
    public static IEnumerable<(int Kind, int Item)> Opened(int[] drops, int count) =>
        Enumerable.Range(0, count).Select(i => BattlePlans.Split(drops[i % drops.Length]));

    /// <summary>Plays planned draws again: how many things each result has brought.</summary>
    public static int[] Replay(string results, int draws, int thingsOfDraw)
    {
        var won = new int[10];
        var isDoubled = false;
        for (var i = 0; i < draws; i++)
        {
            var result = results[i % results.Length] - '0';
            won[result] += thingsOfDraw * (isDoubled ? 2 : 1);
            isDoubled = result == Miracle;
        }
        return won;
    }

    /// <summary>Wins of each kind after so many draws, within the limits.</summary>
    static int[] MostWon(Gamble gamble, int draws)
    {
        var won = Replay(gamble.Results, draws, gamble.ThingsOfDraw);
        won[GoldenBoxes] = Math.Min(won[GoldenBoxes], MostBoxes);
        foreach (var balls in (int[])[WeaponBalls, DressBalls, AccessoryBalls, DressAccessoryBalls])
            won[balls] = Math.Min(won[balls], MostBalls);
        return won;
    }
}
