using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Honey of the planets: rewards of battles, and the bonus stage that opens with enough honey.</summary>
internal sealed class Frontier(Realm realm)
{
    const int TriesWhileOpen = 3;
    const int Steps = 5;

    /// <summary>In which a victory can still bring a bonus.</summary>
    const int MostKicks = 6;

    /// <summary>Kinds of stages; those behind them ask for some of each.</summary>
    const int Puzzle = 1, Power = 2, Technique = 3;

    static readonly TimeSpan openTime = TimeSpan.FromHours(1);

    World World => realm.World;

    public JsonObject BonusStage(Request request, Player player)
    {
        var stage = request.Int("sid");
        var planet = player.Planets.GetValueOrDefault(stage / 1000) ?? new Planet();
        // What was gathered while it was open may be enough for the next time: that begins when somebody comes to look.
        OpenIfFull(stage / 1000, planet);
        var isOpen = planet.OpenUntil > realm.Now;
        var now = realm.LocalTime(player);
        return new()
        {
            ["bsi"] = new JsonObject
            {
                ["stage_id"] = stage,
                ["onsn"] = Needed(stage / 1000, planet),
                ["nsn"] = planet.Honey,
                // The client asks again when this has run down; honey opens the stage, not time.
                ["rrt"] = isOpen ? -1 : (int)(Days.Next(now) - now).TotalSeconds,
                ["trc"] = planet.Openings,
                ["crt"] = isOpen ? (int)(planet.OpenUntil - realm.Now).TotalSeconds : 0,
                ["rcn"] = isOpen ? planet.Tries : 0,
            },
        };
    }

    public JsonObject FriendBonus(Request request, Player player) =>
        new() { ["pid"] = request.Int("pid"), ["bfc"] = player.Day.HelpersUsed };

    /// <summary>Null for a stage that isn't a planet's bonus stage.</summary>
    public bool? IsBonusStageOpen(Player player, int stage) =>
        World["planet_datas"].Rows.Any(row => row.Int("bonus_stage_id") == stage)
            ? player.Planets.TryGetValue(stage / 1000, out var planet) && planet.OpenUntil > realm.Now && planet.Tries > 0
            : null;

    public void Begin(Player player, Battle battle)
    {
        battle.HelpersBefore = player.Day.HelpersUsed;
        if (IsBonusStageOpen(player, battle.Stage) != null)
            player.Planets[battle.Stage / 1000].Tries--;
    }

    /// <summary>Gives the honey of a won battle and returns its item.</summary>
    public IEnumerable<int> Earn(BattleReport report, Player player)
    {
        var battle = report.Battle;
        // Not when the battle begins: whoever starts over again and again has still been helped once.
        if (battle.Helper != 0)
            player.Day.HelpersUsed++;
        var row = World["mst_frontier_stagedatas"][battle.Stage * 100 + battle.Rank];
        if (row.Int("item_id") is not (> 0 and var honey))
            return [];
        var gathered = row.Int("base_val");
        // Part of a drop counts as one, as on the card that tells of it.
        var amount = gathered + (gathered * (100 * Percent(report, player, row) + SpecialHundredths(player, battle)) + 9999) / 10000;
        // Bosses and the bonus stage give all kinds, as much of each.
        int[] honeys = row.Int("stage_type") > Technique && World.PlanetOf(battle.Stage).List("material_id_{0}").ToArray() is { Length: > 0 } all
            ? all : [honey];
        foreach (var (i, kind) in honeys.Index())
            realm.Bag.Give(player, kind, (amount + honeys.Length - 1 - i) / honeys.Length);

        var id = battle.Stage / 1000;
        if (!player.Planets.TryGetValue(id, out var planet))
            player.Planets[id] = planet = new Planet();
        planet.Honey += amount;
        OpenIfFull(id, planet);
        return honeys;
    }

    void OpenIfFull(int id, Planet planet)
    {
        if (Needed(id, planet) is not (> 0 and var needed) || planet.Honey < needed || planet.OpenUntil > realm.Now)
            return;
        planet.Honey -= needed;
        planet.Openings++;
        planet.OpenUntil = realm.Now + openTime;
        planet.Tries = TriesWhileOpen;
    }

    int Needed(int planet, Planet state) =>
        World["mst_sss_sweets_point"][planet].Int($"sweets_point_{Math.Min(state.Openings + 1, Steps)}");

    /// <summary>Kicks and attack are judged here; whether a technique succeeded only the client knows.</summary>
    int Percent(BattleReport report, Player player, Row row)
    {
        var kind = row.Int("stage_type");
        var isMixed = kind > Technique;
        var (percent, flag) = (0, 0);
        if (kind == Power || isMixed && row.Int("pow_bonus") > 0)
        {
            flag++;
            if (realm.Status.Of(player).Attack is var attack && attack >= row.Int("atk_min") && attack <= row.Int("atk_max"))
                percent += row.Int("pow_bonus");
        }
        // Where one kick is never enough, the list begins later.
        if (kind == Puzzle || isMixed && Enumerable.Range(1, MostKicks).Any(kicks => row.Int($"puzzle_bonus_{kicks}") > 0))
        {
            flag++;
            percent += row.Int($"puzzle_bonus_{report.PlanetKicks}");
        }
        if (kind == Technique || isMixed)
        {
            var done = report.Techniques.Skip(isMixed ? flag : 0);
            percent += done.Select((mark, i) => mark == 1 ? row.Int($"tec_bonus_{i + 1}") : 0).Sum();
        }
        return percent;
    }

    /// <summary>For all heroes in the battle and for many helpers before it, in hundredths of a percent.</summary>
    int SpecialHundredths(Player player, Battle battle)
    {
        var planet = World.PlanetOf(battle.Stage).Int("planet_id");
        int[] jobs = [realm.Status.JobOf(player.Deck.Weapon), .. player.Deck.Members, battle.HelperJob];
        var forHeroes = jobs.SelectMany(job => World["mst_sss_herobonus"].Rows.Where(row => row.Int("job_id") == job));
        var forHelpers = World["mst_sss_friendbonus"].Rows
            .Where(row => battle.HelpersBefore >= row.Int("low") && battle.HelpersBefore <= row.Int("up"));
        return forHeroes.Concat(forHelpers).Where(row => row.Int("planet_id") == planet).Sum(row => row.Int("bonus"));
    }
}
