using System.Diagnostics.CodeAnalysis;
using System.Security.Cryptography;
using System.Text;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server;

/// <summary>Shared by the rules of all actions: the tables, the accounts, the clock and the random numbers.</summary>
internal sealed class Realm
{
    readonly ServerOptions options;
    readonly DateTime started = DateTime.UtcNow;
    readonly Random dice;

    public World World { get; private set; }
    public Random Dice => options.IsLuckEven?.Invoke() == true ? new(options.Seed!.Value) : dice;
    public Status Status { get; private set; }
    public Bag Bag { get; private set; }

    /// <summary>Read anew after a failed write.</summary>
    public Accounts Accounts { get; set; }

    /// <summary>The player whose request is being answered; selects the language of made-up people's names.</summary>
    public Player? Reader { get; set; }

    public int WaveSeconds => options.WaveSeconds;

    public bool HasDemo => options.HasDemo;

    public Realm(ServerOptions options, World world, Accounts accounts)
    {
        this.options = options;
        Accounts = accounts;
        dice = options.Seed is { } seed ? new Random(seed) : new Random();
        Take(world);
    }

    [MemberNotNull(nameof(World), nameof(Status), nameof(Bag))]
    public void Take(World world) => (World, Status, Bag) = (world, new Status(world), new Bag(world));

    /// <summary>UTC.</summary>
    public DateTime Now =>
        options.Clock is { } clock ? clock() : options.Now is { } now ? now.ToUniversalTime() + (DateTime.UtcNow - started) : DateTime.UtcNow;

    /// <summary>The time in the player's time zone.</summary>
    public DateTime LocalTime(Player player) => LocalTime(player, Now);

    public static DateTime LocalTime(Player player, DateTime time) => time.AddSeconds(player.TimeZone);

    /// <summary>The player whose server this is has sent the request, and not a guest.</summary>
    public bool IsFromOwner(Request request) =>
        options.OwnerKey != ""
            && CryptographicOperations.FixedTimeEquals(Encoding.UTF8.GetBytes(request.TextOr("owner", "")), Encoding.UTF8.GetBytes(options.OwnerKey));

    public int NewToken() => Dice.Next(1, int.MaxValue);

    /// <summary>The position that the dice hit; weights of 0 are never hit. -1 when all are 0.</summary>
    public int Draw(IReadOnlyList<int> weights)
    {
        var sum = weights.Sum();
        if (sum <= 0)
            return -1;
        var hit = Dice.Next(sum);
        for (var i = 0; ; i++)
        {
            hit -= weights[i];
            if (hit < 0)
                return i;
        }
    }

    /// <summary>Percent off that the server grants on the player's day.</summary>
    public int PercentOff(Upgrade kind, Player player) => PercentOff(kind, LocalTime(player));

    /// <summary>Day whose chances the player's rooms promise.</summary>
    public DateTime DayOfMap(Player player) => player.MapOf == default ? LocalTime(player) : player.MapOf;

    /// <summary>Whether more than usual is found: today, or on the day whose chances the player's rooms still promise.</summary>
    public bool BringsMore(Upgrade kind, Player player) => PercentOff(kind, player) > 0 || PercentOff(kind, DayOfMap(player)) > 0;

    int PercentOff(Upgrade kind, DateTime day) => World["sales"][(int)kind] is var sale && sale.IsOn(day) ? sale.Int("percent") : 0;

    /// <summary>
    /// Like <see cref="PercentOff(Upgrade, Player)"/>, for what the request doesn't repeat. Whoever is in a room since a day with better chances is
    /// refused: it still promises them.
    /// </summary>
    public int Promised(Upgrade kind, Player player)
    {
        var percent = PercentOff(kind, player);
        return PercentOff(kind, DayOfMap(player)) <= percent ? percent : throw new Refused(Code.Items);
    }

    /// <summary>Like <see cref="PercentOff(Upgrade, Player)"/>, but refuses a request whose price is outdated.</summary>
    public int PercentOff(Upgrade kind, Player player, int shown)
    {
        if (PercentOff(kind, player) != shown)
            throw new Refused(kind == Upgrade.Member ? Code.MemberPercentOff : Code.PercentOff);
        return shown;
    }

    /// <summary>A price less so many percent, rounded as the screens round it.</summary>
    public static long Reduced(long price, int percent) => price - price * percent / 100;
}
