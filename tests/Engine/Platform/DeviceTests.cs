/*
 * Drives the alerts, the notifications, the page reader and the rewriting of addresses, and checks
 * what comes of them. Pointer input goes through Click, which queues a press and a release and
 * then runs frames, while a Clicks component counts the presses that get past an alert or a banner
 * to the game. Device, App, Input and WebRequest are reached statically, so a test that uses them
 * makes its HeadlessRun first. The page tests need no run, since WebText.Read works on a text and
 * an address alone.
 */
namespace Vantoria.Engine.Tests;

public sealed class DeviceTests
{
    [Fact]
    public void An_alert_takes_its_clicks_from_the_game()
    {
        using var run = new HeadlessRun();
        var game = run.Make<Clicks>();
        string? answer = null;
        // The callback keeps the label of the chosen button, so answer stays null until a button
        // is hit.
        Device.Alerts.Show("Sure?", "It cannot be undone.", "Yes", "No", label => answer = label);

        // The alert is in the middle of the screen, "No" on its left.
        Click(run, new(200, 100));
        Assert.Null(answer);
        Click(run, new(Screen.Width / 2 - 100, Screen.Height / 2 - 60));
        Assert.Equal("No", answer);
        // The click on "No" closes the alert but must not count for the game too. The same point
        // that was blocked before gets through afterwards.
        Assert.Equal(0, game.Count);
        Click(run, new(200, 100));
        Assert.Equal(1, game.Count);
    }

    [Fact]
    public void Notifications_wait_for_their_time_also_over_a_restart()
    {
        var folder = Directory.CreateTempSubdirectory("device").FullName;
        try
        {
            // The three runs share one folder and nothing else, so what the later ones know of
            // notifications has come from the disk.
            using (var run = new HeadlessRun(new() { DataFolder = folder }))
            {
                Device.Notifications.Schedule(1, "Soon", "Now", 1, Clock.Local.AddSeconds(1));
                Device.Notifications.Schedule(2, "Later", "Old", 1, Clock.Local.AddHours(1));
                // The same id replaces the entry before it. With 1 due after a second and 3
                // cancelled, "New" is the only one left after two seconds.
                Device.Notifications.Schedule(2, "Later", "New", 1, Clock.Local.AddHours(2));
                Device.Notifications.Schedule(3, "Never", "", 1, Clock.Local.AddHours(3));
                Device.Notifications.Cancel(3);
                run.Seconds(2);
                Assert.Equal("New", Assert.Single(Device.Notifications.Pending).Text);
            }
            using (var run = new HeadlessRun(new() { DataFolder = folder }))
                Assert.Single(Device.Notifications.Pending);
            using (var run = new HeadlessRun(new() { DataFolder = folder }))
            {
                // Five hours on, the entry set for two hours is past. It must be gone from Pending
                // without a frame being run.
                Clock.Fix(Clock.Utc.AddHours(5));
                Assert.Empty(Device.Notifications.Pending);
            }
        }
        finally
        {
            Directory.Delete(folder, recursive: true);
        }
    }

    [Fact]
    public void A_banner_makes_room_and_comes_again()
    {
        using var run = new HeadlessRun();
        var game = run.Make<Clicks>();
        Device.Notifications.Schedule(1, "Soon", "Now", 1, Clock.Local);
        run.Seconds(1);
        // Quiet hides the banner, so the first click reaches the game (1). Time spent hidden must
        // not use up the banner: once quiet ends it is back and takes the second click (still 1),
        // and the third gets through (2).
        Device.Notifications.IsQuiet = true;
        // Longer than it would be shown.
        run.Seconds(10);
        ClickBanner();
        Assert.Equal(1, game.Count);
        Device.Notifications.IsQuiet = false;
        ClickBanner();
        Assert.Equal(1, game.Count);
        // The click has closed it.
        ClickBanner();
        Assert.Equal(2, game.Count);

        void ClickBanner() => Click(run, new(Screen.Width / 2f, Screen.Height - 100));
    }

    /// <summary>
    /// A link to a file loses its address but keeps its text, and a script inside an HTML comment
    /// does no harm. A real script or a form makes the reader give up the whole page, which is null
    /// and not an empty list.
    /// </summary>
    [Theory]
    [InlineData("<html><head><title>x</title></head><body><h1>News</h1><p>Two <b>new</b>\n stages &amp; a hat</p><ul><li>one<li><a href='b?a=1&amp;c'>two</a></ul>",
        "News|Two new stages & a hat|・one|・two>http://host/b?a=1&c")]
    [InlineData("<p>Read <a href='file:///etc/passwd'>this</a>", "Read|this")]
    [InlineData("a < b <!-- <script> --> c", "a < b c")]
    [InlineData("<p>Hi</p><script>draw()</script>", null)]
    [InlineData("<form><input></form>", null)]
    public void Only_simple_pages_are_read(string page, string? expected)
    {
        var blocks = WebText.Read(page, new("http://host/a"));
        Assert.Equal(expected, blocks == null ? null : string.Join('|', blocks.Select(b => b.Link == null ? b.Text : b.Text + ">" + b.Link)));
    }

    /// <summary>
    /// Korean is not on the page, so nothing is filtered and both languages stay.
    /// </summary>
    [Theory]
    [InlineData("en", "Terms|Be kind, please.")]
    [InlineData("ja", "規約|親切に。")]
    [InlineData("ko", "Terms 規約|Be kind, please.|親切に。")]
    public void A_page_in_two_languages_is_read_in_one(string language, string expected)
    {
        // Text without a lang of its own takes that of the nearest element around it: "please"
        // counts as English, the bold word in the last paragraph as Japanese.
        const string page =
            "<html lang=\"en\"><h1>Terms <span lang=\"ja\">規約</span></h1><p>Be <b>kind</b>, <span>please</span>.<p lang=\"ja\"><b>親切</b>に。";
        Assert.Equal(expected, string.Join('|', WebText.Read(page, new("http://host/a"), language)!.Select(block => block.Text)));
    }

    [Fact]
    public void Pages_of_the_games_own_server_are_found_where_it_is_in_this_run()
    {
        using var run = new HeadlessRun();
        App.Server = ("http://usual/", "http://10.0.0.7:81/");
        App.OpenAddress("http://usual/pages/news.html");
        // The usual address has to be the start of the link; a mere "usual" further on changes
        // nothing.
        App.OpenAddress("http://elsewhere/usual");
        Assert.Equal(["http://10.0.0.7:81/pages/news.html", "http://elsewhere/usual"], App.OpenedAddresses);

        // At the usual address another game's server may answer.
        string? asked = null;
        // Stands in for the network: it notes the address that was really asked and fails the call
        // with it.
        WebRequest.Answer = call => new() { Error = asked = call.Address };
        using var request = WebRequest.Get("http://usual/patch/version_hash.txt");
        request.Send();
        run.Frames(3);
        Assert.Equal("http://10.0.0.7:81/patch/version_hash.txt", asked);
    }

    static void Click(HeadlessRun run, Vector2 at)
    {
        // Press and release take effect in successive frames, so after a single frame the release
        // would still be waiting when the next click begins.
        Input.Press(at);
        Input.Release();
        run.Frames(3);
    }

    sealed class Clicks : Component
    {
        internal int Count;

        protected internal override void FrameStep()
        {
            if (Input.PointerDown())
                Count++;
            // A release alone would be half a click.
            Assert.False(Input.PointerUp() && Count == 0);
        }
    }
}
