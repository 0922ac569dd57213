/*
 * Checks the rules of QorGenericFunction one by one: lists, names, numbers, times, notifications
 * and the casino. Each case gets its own RulesRun, in which the test enters just the tables and
 * texts that the rule reads. Tests about time fix the Clock first, since their results are
 * reckoned from the present moment.
 */
namespace Vantoria.Game.Tests;

public sealed class NumberRuleTests : IDisposable
{
    readonly RulesRun world = new();

    public void Dispose() => world.Dispose();

    QorGenericFunction Rules => world.Rules;

    [Fact]
    public void Lists_pass_between_replies_and_arrays()
    {
        // The 9 must be gone afterwards: the array replaces what the list held.
        JsonList list = [9];
        Rules.SetArrayListForInt(list, [3, 10]);
        Assert.Equal([3, 10], Rules.SetDataListForInt(list));
        Assert.Equal([1.5f, 2], Rules.SetDataListForFloat([1.5f, 2]));    // a whole number arrives as one
        Assert.Equal("[3,10]", Rules.CreateBannerKPIString([3, 10]));

        var byKey = new Dictionary<int, JsonList>();
        Rules.SetArrayListForIntToDictionary(7, byKey, [1]);
        Rules.SetArrayListForIntToDictionary(7, byKey, [2]);
        // An empty array makes no entry, so key 7 stays the only one, with both of its numbers in
        // order.
        Rules.SetArrayListForIntToDictionary(8, byKey, []);
        Assert.Equal([1, 2], Assert.Single(byKey).Value.Ints());
    }

    [Theory]
    [InlineData("badname", true)]
    [InlineData("xBADx", true)]
    [InlineData("good", false)]
    public void Forbidden_words_are_found_inside_names(string name, bool isForbidden)
    {
        // Without a table no word is forbidden. With it, case does not matter and the word may
        // stand anywhere in the name.
        Assert.False(Rules.NGWordCheck(name));
        world.Table("ngworddata", "id word", "1 bad", "2 '");
        Assert.Equal(isForbidden, Rules.NGWordCheck(name));
    }

    /// <summary>
    /// Cut towards zero, not down: -2.345 becomes -2.34 and not -2.35.
    /// </summary>
    [Theory]
    [InlineData(2.345, 2, 2.34)]
    [InlineData(-2.345, 2, -2.34)]
    [InlineData(0.999, 0, 0)]
    public void Decimals_are_cut_off(double value, int digits, double cut) => Assert.Equal(cut, Rules.ToRoundDown(value, digits));

    /// <summary>
    /// Only a complete reference is replaced. Without its semicolon, or with digits that are not
    /// hexadecimal, the text stays as it was.
    /// </summary>
    [Theory]
    [InlineData("a&#x3042;b", "aあb")]
    [InlineData("&#x30", "&#x30")]
    [InlineData("&#xzzzz;", "&#xzzzz;")]
    [InlineData("R&D", "R&D")]
    public void Characters_can_be_named_by_number(string text, string read) => Assert.Equal(read, Rules.NumericCharacterReferences(text));

    [Theory]
    [InlineData(0, 2)]
    [InlineData(1, 0)]
    [InlineData(5, 5)]
    public void A_curve_runs_from_end_to_end(int divide, int count)
    {
        // The curve's y becomes the point's z, and the last argument becomes its y. With 5 points
        // the middle one lies at one half: x = (3 * 8 + 8) / 8 = 4 and z = (3 * 4 + 3 * 4) / 8 =
        // 3.
        var points = Rules.getBezierCurvePointList(Vector3.Zero, new(0, 4, 0), new(8, 4, 0), new(8, 0, 0), divide, 3);
        Assert.Equal(count, points.Count);
        if (count > 0)
            Assert.Equal((new Vector3(0, 3, 0), new Vector3(8, 3, 0)), (points[0], points[^1]));
        if (count == 5)
            Assert.Equal(new Vector3(4, 3, 3), points[2]);
    }

    [Fact]
    public void A_friend_code_reads_back_as_it_was()
    {
        // Each place takes the character at the index given here: the first takes index 3, a 4,
        // the second index 1, a 2. A code shorter than the order comes back unchanged.
        Rules.FriendCodeOrder = [3, 1, 4, 0, 5, 8, 2, 6, 7];
        Assert.Equal("425169378", Rules.ShuffleFriendCode("123456789"));
        Assert.Equal("123456789", Rules.DecodeFriendCode(Rules.ShuffleFriendCode("123456789")));
        Assert.Equal("12", Rules.DecodeFriendCode("12"));
    }

    /// <summary>
    /// A begun minute counts as whole, so 61 seconds are 2 minutes. The limit itself is no longer
    /// near: 2 minutes are not within 2, but within 3. An end that has passed is near, with 0 left.
    /// </summary>
    [Theory]
    [InlineData(59, 10, true, 1, 59)]
    [InlineData(61, 2, false, 2, 61)]
    [InlineData(61, 3, true, 2, 61)]
    [InlineData(-5, 3, true, 0, 0)]
    public void Ends_are_counted_in_begun_minutes(int seconds, int limit, bool isNear, int minutes, int left)
    {
        Clock.Fix(new DateTime(2026, 12, 24, 12, 0, 0, DateTimeKind.Utc));
        // The server is an hour ahead, and the ends below are reckoned from its time. If the
        // offset were ignored, each would be 3600 seconds too far away.
        world.State.OffsetNowServerTimeSecond = Clock.Local.AddHours(1).ToString("yyyyMMddHHmmss");
        Rules.SetTimeOffset(true);

        var end = Clock.Local.AddHours(1).AddSeconds(seconds).ToString("yyyyMMddHHmmss");
        Assert.Equal(isNear, Rules.CheckDifferenceEndTimeAndNowTime(end, limit, out var diff, out var dsec));
        Assert.Equal((minutes, left), (diff, dsec));
        // A text that is too short or no possible date is never near.
        Assert.False(Rules.CheckDifferenceEndTimeAndNowTime("2026", limit));
        Assert.False(Rules.CheckDifferenceEndTimeAndNowTime("20269999999999", limit));
    }

    /// <summary>
    /// The wording changes at ten minutes and at one day: 599 and 86,399 are the last seconds
    /// before. From then on whole days are put in for %d, as 172,800 / 86,400 = 2.
    /// </summary>
    [Theory]
    [InlineData(600, "49")]
    [InlineData(599, "263")]
    [InlineData(86_399, "50")]
    [InlineData(172_800, "2 days")]
    [InlineData(-1, "")]
    public void Past_times_are_told_in_words(int seconds, string words)
    {
        Clock.Fix(new DateTime(2026, 12, 24, 12, 0, 0, DateTimeKind.Utc));
        world.Text(4000049, "49");
        world.Text(4000050, "50");
        world.Text(4000051, "%d days");
        world.Text(4000263, "263");
        // A negative case stands for a time in 2011, for which the comparison must give -1 and the
        // text is empty.
        var time = seconds < 0 ? "2011-12-31 23:59:59" : Clock.Local.AddSeconds(-seconds).ToString("yyyy-MM-dd HH:mm:ss");
        Assert.Equal(seconds, Rules.TimeComparison(time));
        Assert.Equal(words, Rules.CreateTimeComparisonText(seconds));
    }

    [Fact]
    public void The_servers_clock_counts_until_it_sends_nonsense()
    {
        Clock.Fix(new DateTime(2026, 12, 24, 12, 0, 0, DateTimeKind.Utc));
        world.State.NowServerTimeSecond = Clock.Local.AddSeconds(-90).ToString("yyyyMMddHHmmss");
        Rules.SetTimeOffset(false);
        // A time that can't be read keeps the 90 seconds from before, while the empty one further
        // down sets them back to 0.
        world.State.NowServerTimeSecond = "202612";
        Rules.SetTimeOffset(false);
        // With false only ServerTime is set; Schedules stays at 0.
        Assert.Equal((-90, 0), (Rules.ServerTime.Ahead, Rules.Schedules.Ahead));
        Assert.Equal(Clock.Local.AddSeconds(-90), Rules.GetNowClientTime());
        world.State.NowServerTimeSecond = "";
        Rules.SetTimeOffset(false);
        Assert.Equal(0, Rules.ServerTime.Ahead);
    }

    [Theory]
    [InlineData("202612241259", true)]
    [InlineData("202612241301", false)]
    [InlineData("20261224", true)]    // no date: long past
    [InlineData("0", false)]
    public void Collection_items_appear_on_their_day(string date, bool isThere)
    {
        // The zone's offset is taken away so that it is 13:00 local time: 12:59 has passed and
        // 13:01 has not.
        Clock.Fix(new DateTime(2026, 12, 24, 13, 0, 0, DateTimeKind.Utc) - Clock.Zone.BaseUtcOffset);
        world.Table("mst_collect_itemdatas", "collect_item_id mCollecDate", $"5 '{date}");
        Assert.Equal(isThere, Rules.getCalendarCollectOpenItem(5));
        Assert.False(Rules.getCalendarCollectOpenItem(6));
    }

    [Fact]
    public void Notifications_come_in_pairs_behind_their_day()
    {
        world.Table("stagedatas", "stagedata_id stage_name_id", "9001 77", "9002 78");
        world.Text(77, "Bell Tower");
        // After the day come pairs of stage and time. 9002 has no time and is dropped, and so are
        // an empty entry and one whose day is no date. The day and 1800 are joined to the notice's
        // time.
        Rules.SetEventStageLocalNotificationData(new JsonTable { ["esp1"] = "20261224,9001,1800,9002", ["esp2"] = "", ["esp3"] = "x,9001,1800" });
        var notice = Assert.Single(world.State.EventStageNotificationList);
        Assert.Equal(("202612241800", "Bell Tower", 9001), (notice.time, notice.text, notice.param));
    }

    /// <summary>
    /// A bound belongs to the better grade: 10 is still grade 0, 11 is grade 1. Above the last
    /// bound the grade is 21, however few columns the table has.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(10, 0)]
    [InlineData(11, 1)]
    [InlineData(100, 21)]
    public void A_percentile_has_a_grade(int percent, int grade)
    {
        world.Table("limit_rank_percnet_datas", "id rank_1 rank_2", "4 10 20");
        world.State.RankingPercnetDataIndex = 4;
        Assert.Equal(grade, Rules.GetRankingIDIndex(percent));
    }

    [Fact]
    public void The_casino_opens_by_its_texts()
    {
        world.Text(800009900, "1");
        world.Text(800009960, "1");
        world.Text(2021017, "Slot");
        Assert.Equal(["Slot"], Rules.CasinoAdmissionLimitCheck(5, out var isOpen, out var stage));
        Assert.Equal((1, "CasinoSlot"), (isOpen, stage));
        // The texts are the same as before, yet 14001 is closed: the answer depends on the number
        // asked about.
        Rules.CasinoAdmissionLimitCheck(14001, out isOpen, out _);
        Assert.Equal(0, isOpen);
        Assert.True(Rules.CheckInSessionCasinoCampain(out var text, 14099));
        Assert.Equal(2021080, text);
        Assert.False(Rules.CheckInSessionCasinoCampain(99999));
    }
}
