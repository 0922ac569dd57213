using System.Globalization;
using Vantoria.Server.Players;
using Vantoria.Server.Tables;

namespace Vantoria.Server.Actions;

/// <summary>Resets daily and monthly values, in the player's time zone.</summary>
internal sealed class Days(Realm realm)
{
    const int HelpersOfDay = 12;

    /// <summary>Highest level of a helper above the player's, and the number of lower ones to draw from.</summary>
    const int LevelsAbove = 4, HelpersNearby = 18;

    public const int UsesOfRecommended = 5;

    /// <summary>Seconds.</summary>
    const int MostFromUtc = 14 * 3600;

    /// <param name="timeZone">Where the player's device is now, in seconds from UTC; null when the request doesn't tell.</param>
    public void Begin(Player player, int? timeZone = null)
    {
        // Before the time zone changes: a journey to the west is no clock that was set back.
        if (player.LastSeen - realm.LocalTime(player) is { Ticks: > 0 } by)
            SetBack(player, by);
        player.TimeZone = Math.Clamp(timeZone ?? player.TimeZone, -MostFromUtc, MostFromUtc);
        var now = realm.LocalTime(player);
        // To the hour, so that few requests change the account.
        player.LastSeen = now.Date.AddHours(now.Hour);
        var today = now.Year * 10000 + now.Month * 100 + now.Day;
        if (!IsLater(today, player.Today))
            return;

        if (today / 100 != player.Today / 100)
        {
            player.Month = new Month();
            // What belongs to a month can be done once each year.
            player.Achievements.RemoveWhere(id => realm.World["mst_achievements"][id].Int("month") > 0);
            player.BoxesOpened.Remove(Achievements.EverybodysBoxes);
        }
        player.Today = today;
        var recommended = Recommended(realm.World, player);
        // Beside a helper far above his level a beginner would only watch.
        int[] helpers = [.. realm.World["people"].Rows.Where(person => person.Int("level") <= player.Level + LevelsAbove)
            .OrderBy(person => person.Int("level")).Select(person => person.Int("friend_cd")).Except([recommended]).TakeLast(HelpersNearby)];
        realm.Dice.Shuffle(helpers);
        player.Day = new Day
        {
            Helpers = [.. helpers.Take(HelpersOfDay)],
            RecommendedHelper = recommended,
            RecommendedUses = UsesOfRecommended,
        };
        foreach (var stopped in player.BoughtStages.Values)
            stopped.Left = 0;
    }

    /// <summary>
    /// A little stronger than the other helpers. Friends ride along as often as the player likes: he would spend his tickets on them in vain.
    /// </summary>
    public static int Recommended(World world, Player player)
    {
        var people = world["people"].Rows.OrderBy(person => person.Int("level")).ToList();
        var strangers = people.FindAll(person => !player.IsFriend(person.Int("friend_cd")));
        var stronger = strangers.FindIndex(person => person.Int("level") > player.Level + LevelsAbove);
        return (stronger >= 0 ? strangers[stronger] : (strangers.Count > 0 ? strangers : people).LastOrDefault()).Int("friend_cd");
    }

    /// <summary>The server's clock was ahead and has been corrected: stored times move back with it, so that no player waits for them.</summary>
    void SetBack(Player player, TimeSpan by)
    {
        var now = realm.Now;
        if (player.Search is { } search)
            search.End = Coming(search.End);
        if (player.Battle is { } battle)
            battle.At = Past(battle.At);
        player.LastNeighbour = Past(player.LastNeighbour);
        player.Casino.StaminaAt = Past(player.Casino.StaminaAt);
        foreach (var (chain, opened) in player.BoxesOpened.ToList())
            player.BoxesOpened[chain] = Past(opened);
        foreach (var friend in player.Friends.Values)
            (friend.Since, friend.LastLetter) = (Coming(friend.Since), Past(friend.LastLetter));
        foreach (var stage in player.BoughtStages.Values)
            stage.Until = Coming(stage.Until);
        foreach (var stage in player.Stages.Values)
            stage.SetBack(realm.LocalTime(player));
        foreach (var planet in player.Planets.Values)
            planet.OpenUntil = Coming(planet.OpenUntil);

        DateTime Past(DateTime time) => time > now ? now : time;
        // What was over by the wrong clock stays over.
        DateTime Coming(DateTime time) => time > now + by ? time - by : Past(time);
    }

    /// <summary>A journey to the west repeats a day, which brings nothing. Only when the server's clock was set back the days begin anew.</summary>
    static bool IsLater(int today, int last) => today > last || Date(last).DayNumber - Date(today).DayNumber > Player.MostDaysApart;

    static DateOnly Date(int day) => new(day / 10000, day / 100 % 100, day % 100);

    public static DateTime Next(DateTime now) => now.Date.AddDays(1);

    public static int FirstOfNextMonth(int today) => today / 100 % 100 == 12 ? (today / 10000 + 1) * 10000 + 101 : (today / 100 + 1) * 100 + 1;

    public static int DaysOfMonth(int today) => CultureInfo.InvariantCulture.Calendar.GetDaysInMonth(today / 10000, today / 100 % 100);
}
