using System.Globalization;
using System.Text.Json.Nodes;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;
using Vantoria.Server.Wire;

namespace Vantoria.Server.Actions;

/// <summary>Stages that are open at certain times. The table "events" tells when; the player's own clock counts.</summary>
internal sealed class EventStages(Realm realm)
{
    const int HoursOfDay = 24;

    /// <summary>All bits of the column "days".</summary>
    const int EveryDay = 127;

    readonly Frontier frontier = new(realm);
    readonly HuntersBoard hunts = new(realm);

    Table Events => realm.World["events"];

    public bool Has(int stage) => Events.Has(stage);

    /// <summary>A stage that was stopped today goes on without being paid again.</summary>
    public int PriceFor(Player player, int stage) => Rest(player, stage) > 0 ? 0 : Events[stage].Int("coin_price");

    public static TimeSpan TimeFor(Player player, int stage) =>
        Rest(player, stage) is > 0 and var seconds ? TimeSpan.FromSeconds(seconds) : TimeSpan.FromMinutes(Map.CoinStageMinutes);

    /// <summary>Somebody who has won there today pays a ticket for the next battle.</summary>
    public bool IsSecond(Player player, int stage) => realm.World.Stages[stage].Int("event_stage_text_second") > 0
        && player.Stages.GetValueOrDefault(stage)?.PlaysOn(realm.LocalTime(player)) > 0;

    /// <summary>Percent taken off what each of its battles costs.</summary>
    public int DiscountOf(int stage) => Events[stage].Int("discount");

    public BattleKind KindOf(int stage) => (BattleKind)Events[stage].Int("event_type");

    public bool IsRunning(Player player, int stage) =>
        Events.Has(stage) && EndOf(Events[stage], realm.LocalTime(player)) is not null
        && (KindOf(stage) != BattleKind.Guardian
            || player.Stages.GetValueOrDefault(realm.World.Stages[stage].Int("clear_stage_id")) is { Cleared: true })
        && (KindOf(stage) != BattleKind.Planet || World.HasReached(player, realm.World.PlanetOf(stage)))
        && (KindOf(stage) != BattleKind.Hourglass || SandOf(player, Events[stage]).Left > TimeSpan.Zero)
        && (KindOf(stage) != BattleKind.CoinStage || player.BoughtStages.TryGetValue(stage, out var bought) && bought.Until > realm.Now)
        && realm.World.HasWayTo(player, stage) && !IsPlayedOut(player, Events[stage]);

    /// <summary>The first battle after a stage has opened turns its hourglass.</summary>
    public void Begin(Player player, int stage)
    {
        if (KindOf(stage) == BattleKind.Hourglass && SandOf(player, Events[stage]) is { IsRunning: false, Left: var left })
            player.BoughtStages[stage] = new BoughtStage { Until = realm.Now + left };
    }

    /// <summary>Adds the minutes for which the stage was open, and those until it opens again, for a player whose time ran out in a battle.</summary>
    public void TellBreak(JsonObject reply, Player player, int stage)
    {
        if (KindOf(stage) != BattleKind.Hourglass || SandOf(player, Events[stage]) is not { IsRunning: true, Left.Ticks: 0 })
            return;
        var now = realm.LocalTime(player);
        (reply["used_time"], reply["penalty_time"]) =
            (Events[stage].Int("play_time"), (int)Math.Ceiling((NextOpening(Events[stage], now) - now).TotalMinutes));
    }

    public JsonArray List(Request request, Player player) =>
        Records.List(Events.Rows.Select(row => Record(request, player, row)).Where(record => record != null));

    JsonObject? Record(Request request, Player player, Row row)
    {
        var now = realm.LocalTime(player);
        var id = row.Int("stage_id");
        // An emptied ship sails away; on other stages it is told how often they were played.
        if (EndOf(row, now) is not { } end || KindOf(id) is BattleKind.TreasureShip or BattleKind.RunawayShip && IsPlayedOut(player, row))
            return null;
        var stage = player.Stages.GetValueOrDefault(id) ?? new StageRecord { OpenRank = realm.World.HasWayTo(player, id) ? 1 : 0 };
        var record = Records.Stage(id, stage);
        record.Remove("cleared");
        record["event_type"] = row.Int("event_type");
        record["group_type"] = row.Int("group_type");
        record["weekday"] = row.Int("days") == 0 ? -1 : NumberOf(now.DayOfWeek);
        record["end_time"] = Records.Digits(end);
        // Full minutes: the client counts them down, and would otherwise promise one more after the end.
        if (!IsAlwaysThere(row))
            record["time_limit"] = (int)(end - now).TotalMinutes;
        record["clf"] = stage.Cleared ? 1 : 0;
        record["pcnt"] = KindOf(id) == BattleKind.FewPlays ? stage.PlaysOn(now) : stage.Plays;
        record["play_num"] = row.Int("play_num");
        record["ratio_ent"] = DiscountOf(id);
        hunts.Write(record, id, stage);
        if (KindOf(id) == BattleKind.Hourglass)
        {
            var (left, isRunning) = SandOf(player, row);
            (record["event_playtime"], record["time_limit"], record["second_time"]) =
                (row.Int("play_time"), (int)Math.Ceiling(left.TotalMinutes), isRunning ? 1 : 0);
        }
        if (IsSecond(player, id))
            record["second_time"] = 1;
        // Such stages tell how much is left of how much.
        if (KindOf(id) == BattleKind.ShortVisit)
            record["event_playtime"] = HoursOf(row) * 60;
        if (KindOf(id) == BattleKind.DamageTrial)
            record["md"] = request.Scramble(stage.BestDamage);
        if (frontier.IsBonusStageOpen(player, id) is { } isOpen)
            record["bsopchk"] = isOpen ? 1 : 0;
        if (KindOf(id) == BattleKind.CoinStage)
            AddOffer(record, player, id);
        return record;
    }

    void AddOffer(JsonObject record, Player player, int stage)
    {
        var bought = player.BoughtStages.GetValueOrDefault(stage);
        var left = bought == null ? TimeSpan.Zero : bought.Until - realm.Now;
        var isRunning = left > TimeSpan.Zero;
        record["spnc"] = PriceFor(player, stage);
        record["event_playtime"] = Map.CoinStageMinutes;
        // Before it is bought, the minutes that the price brings.
        record["time_limit"] = (int)Math.Ceiling(isRunning ? left.TotalMinutes : TimeFor(player, stage).TotalMinutes);
        record["second_time"] = isRunning ? 1 : 0;
        record["tlsf"] = isRunning ? 1 : 0;
    }

    /// <summary>Openings of the next days, as the client's notices take them: the date, then stage and time in pairs.</summary>
    public string Notices(DateTime day)
    {
        var openings = Events.Rows
            .Where(row => row.Int("hours") is > 0 and < HoursOfDay && row.Int("every") == 0 && row.IsOn(day))
            .Select(row => string.Create(CultureInfo.InvariantCulture, $"{row.Int("stage_id")},{row.Int("from_hour"):D2}00"));
        var list = string.Join(',', openings);
        return list.Length == 0 ? "" : day.ToString("yyyyMMdd", CultureInfo.InvariantCulture) + "," + list;
    }

    bool IsPlayedOut(Player player, Row row) => row.Int("play_num") is > 0 and var most
        && player.Stages.GetValueOrDefault(row.Int("stage_id"))?.PlaysOn(realm.LocalTime(player)) >= most;

    static int Rest(Player player, int stage) => player.BoughtStages.GetValueOrDefault(stage)?.Left ?? 0;

    /// <summary>How long the stage can still be played since it has opened, and whether that time runs already.</summary>
    (TimeSpan Left, bool IsRunning) SandOf(Player player, Row row)
    {
        var now = realm.LocalTime(player);
        var untilEnd = (EndOf(row, now) ?? now) - now;
        var turned = player.BoughtStages.GetValueOrDefault(row.Int("stage_id"))?.Until ?? default;
        // An hourglass that was turned at an earlier opening doesn't count any more.
        if (turned > realm.Now + untilEnd - TimeSpan.FromHours(HoursOf(row)))
            return (turned > realm.Now ? turned - realm.Now : TimeSpan.Zero, true);
        var sand = TimeSpan.FromMinutes(row.Int("play_time"));
        return (sand < untilEnd ? sand : untilEnd, false);
    }

    /// <summary>Day of the week as the client counts it: Monday 1 to Sunday 7.</summary>
    static int NumberOf(DayOfWeek day) => day == DayOfWeek.Sunday ? 7 : (int)day;

    static int HoursOf(Row row) => row.Int("hours") is var given and > 0 ? given : HoursOfDay;

    /// <summary>Finds the next opening, at a full hour of the next seven days.</summary>
    static DateTime NextOpening(Row row, DateTime now)
    {
        const int longest = 7 * HoursOfDay;
        return Enumerable.Range(1, longest).Select(hour => now.Date.AddHours(now.Hour + hour))
            .FirstOrDefault(time => EndOf(row, time) == time.AddHours(HoursOf(row)), now.AddHours(longest));
    }

    static DateTime? EndOf(Row row, DateTime now)
    {
        var hours = HoursOf(row);
        var start = now.Date.AddHours(row.Int("from_hour"));
        if (row.Int("every") is > 0 and var every && now > start)
            start = start.AddHours((int)(now - start).TotalHours / every * every);
        var end = start.AddHours(hours);
        if (!row.IsOn(now) || now < start || now >= end)
            return null;
        // What is there from midnight to midnight stays until a day without it, and what is always there for at least another month.
        while (hours == HoursOfDay && end == end.Date && row.IsOn(end) && (end < now.Date.AddMonths(1) || !IsAlwaysThere(row)))
            end = end.AddDays(1);
        return end;
    }

    /// <summary>Nobody is told how long it stays.</summary>
    static bool IsAlwaysThere(Row row) =>
        HoursOf(row) == HoursOfDay && row.Int("every") == 0 && row.Int("month") == 0 && row.Int("days") is 0 or EveryDay;
}
