/*
 * Runs the log, the error reports and the page counts against a web that exists only in memory.
 * The constructor replaces WebRequest.Answer, so each request lands in the sent list and gets the
 * current status as its reply. Reports leave only after Begin has set a store and initialized the
 * console; what the store refuses waits as files in the temporary folder. Sending takes frames, so
 * the tests let some pass before they look at the requests or the files.
 */
using System.Security.Cryptography;
using System.Text;

namespace Vantoria.Game.Tests;

public sealed class DiagnosticsTests : IDisposable
{
    readonly HeadlessRun run = new();
    readonly List<(string Path, WebCall Call)> sent = [];
    /// <summary>
    /// Read at the moment of each request, so a test can make the store fail and recover halfway.
    /// </summary>
    int status = 200;

    public DiagnosticsTests()
    {
        WebRequest.Answer = call =>
        {
            sent.Add((new Uri(call.Address).AbsolutePath, call));
            return new WebReply { Status = status };
        };
        App.Server = ("http://127.0.0.1:8620/", "http://127.0.0.1:8620/");
    }

    /// <summary>
    /// Reports that were not delivered, read from the disk anew at each use.
    /// </summary>
    static string[] Waiting => Directory.GetFiles(App.TemporaryFolder, "hesk*.txt");

    public void Dispose()
    {
        // The configuration is static and would otherwise reach the next test, where nothing may
        // be sent without one.
        TdConsole.awsConfig.Set(null);
        run.Dispose();
    }

    /// <summary>
    /// Without a store configuration, neither logging nor page views may cause a request or a file,
    /// yet the log is still kept in memory. 120 steps, a warning and an exception make 122 entries,
    /// of which the newest 100 remain.
    /// </summary>
    [Fact]
    public void Players_tell_nobody_anything()
    {
        TdConsole.Instance.Initialize();
        _ = QorAnalyticsManager.Instance;
        for (var i = 0; i < 120; i++)
            Log.Write($"step {i}");
        Log.Warn("");
        Log.Exception(new InvalidOperationException("a fault"));
        QorAnalyticsManager.Instance.AnalyticsPageView("Battle", "BATTLE");
        run.Frames(10);

        Assert.Empty(sent);
        Assert.Empty(Waiting);
        var kept = TdConsole.Instance.LogElements.ToArray();
        Assert.Equal(100, kept.Length);
        Assert.Contains("a fault", kept[^1].Log);
        // An empty warning gets a fixed text in place of its own, and its stack trace must still
        // lead to the caller.
        Assert.Equal(("Null Condition!!!", LogKind.Warning), (kept[^2].Log, kept[^2].Type));
        Assert.Contains(nameof(Players_tell_nobody_anything), kept[^2].StackTrase);
    }

    [Fact]
    public void An_error_goes_to_the_store_with_the_log_and_a_signature()
    {
        Begin();
        Log.Write("rings the bell");
        Log.Exception(new InvalidOperationException("it broke"));
        // Must cause no second report: the list below has just one base and one log.
        Log.Exception(new InvalidOperationException("again in the same second"));
        run.Frames(5);

        Assert.Equal(["base", "log"], sent.Select(entry => entry.Path[(entry.Path.LastIndexOf('/') + 1)..]));
        // The middle number of the folder name may be negative, hence the optional minus sign.
        Assert.Matches("^/store/[0-9a-f]{4}/vantoria/client_console_info/rel/[0-9]+_-?[0-9]+_[0-9]+/base$", sent[0].Path);
        var (record, log) = (Encoding.UTF8.GetString(sent[0].Call.Body), Encoding.UTF8.GetString(sent[1].Call.Body));
        Assert.StartsWith("{\"time_server\":", record);
        Assert.Contains("\"type\":\"Exception\"", record);
        // The flags at the end tell which companions belong to the record: here a log, but no
        // picture and no battle data.
        Assert.EndsWith(",\"log_file\":1,\"image_file\":0,\"bin_file\":0}\n", record);
        Assert.Contains("rings the bell\n", log);
        // Calculates each signature again from the request itself, so a change to path, date or
        // body that isn't signed shows up here.
        Assert.All(sent, entry => Assert.Equal(Signature(entry.Call), entry.Call.Headers["Authorization"].Split("Signature=")[1]));
        // The secret key may sign the requests but must not appear in what is sent.
        Assert.DoesNotContain("hush hush", record + log);
    }

    [Fact]
    public void The_store_can_be_a_folder()
    {
        // No web answers here, so the report has to take the way to the disk. A path in place of
        // an address gives the same file names, base and log.
        WebRequest.Answer = null;
        TdConsole.awsConfig.Set(new(Path.Combine(App.TemporaryFolder, "reports")));
        TdConsole.Instance.Initialize();
        Log.Error("it broke");
        run.Frames(5);
        Assert.Equal(["base", "log"], Directory.GetFiles(Path.Combine(App.TemporaryFolder, "reports"), "*", SearchOption.AllDirectories)
            .Select(Path.GetFileName).Order());
        Assert.Empty(Waiting);
    }

    [Fact]
    public void A_developer_reports_what_is_seen_and_what_was_kept_of_the_battle()
    {
        Begin();
        // Leaves a saved turn behind, which must turn up in the bin part of the report.
        run.Make<QorBattleResume>().SetInt("turn", 3);
        new DebugOptions().SendReport();
        run.Frames(5);
        // Sorted by name because the order of the three uploads is not part of the test.
        Assert.Equal(["base", "bin", "ss"], sent.Select(entry => entry.Path[(entry.Path.LastIndexOf('/') + 1)..]).Order());
        Assert.Contains("\"turn\":3", Encoding.UTF8.GetString(sent.Single(entry => entry.Path.EndsWith("/bin", StringComparison.Ordinal)).Call.Body));
    }

    /// <summary>
    /// Each of the 12 errors makes two files, a base and a log. Of these 24 only 20 may wait, so 4
    /// are dropped and counted.
    /// </summary>
    [Fact]
    public void What_the_store_refuses_comes_later_and_what_had_to_make_room_is_counted()
    {
        Begin();
        status = 503;
        for (var i = 0; i < 12; i++)
        {
            Log.Error($"fault {i}");
            // More than a second has to pass, as a further error in the same second makes no
            // report.
            run.Seconds(1.1f);
        }
        Assert.Equal(20, Waiting.Length);

        status = 200;
        // Refused requests were recorded as well and would spoil the count below.
        sent.Clear();
        TdConsole.Instance.SendLog(null, false, false, null, "Found", "Tam", null);
        run.Seconds(2);
        Assert.Empty(Waiting);
        Assert.Contains("\"meta0\":\"lostRecored\"", Encoding.UTF8.GetString(sent[1].Call.Body));
        Assert.Contains("\"lostCount\":4}", Encoding.UTF8.GetString(sent[1].Call.Body));
        // The 20 files that waited, the new record and the record of the lost ones make 22.
        Assert.Equal(22, sent.Count);

        // Switching diagnostics off deletes unsent reports.
        status = 503;
        TdConsole.Instance.SendLog(null, false, false, null, null, null, null);
        run.Seconds(1);
        // A call without log, picture or battle data leaves one file, where each error above left
        // two.
        Assert.Single(Waiting);
        TdConsole.awsConfig.Set(null);
        // Initialize looks at the configuration again, and by then the waiting file must be gone.
        TdConsole.Instance.Initialize();
        Assert.Empty(Waiting);
    }

    /// <summary>
    /// The codes are fixed numbers because the same fault must get the same code in each run, which
    /// string.GetHashCode does not give in .NET. The last log line is set only when the log has
    /// more than one line; a missing trace or log is accepted.
    /// </summary>
    [Theory]
    [InlineData("", "a\nb\n", 371857150, "b\n")]
    [InlineData("abc", null, 1099313834, null)]
    [InlineData(null, "only one\n", 0, null)]
    public void The_same_fault_has_the_same_code(string? trace, string? log, int code, string? last)
    {
        var record = new TdElementConsole();
        // The number is 999999999 × 2^32 + 1700000000: the last argument fills the low 32 bits.
        // Trace and log have no influence on it.
        Assert.Equal(4294967293405032704, record.Add("Error", trace, log, 1700000000));
        Assert.Equal((code, last), (record.BCode, record["lastlog"]));
    }

    [Fact]
    public void Pages_are_counted_one_after_the_other_also_after_a_pause()
    {
        Begin();
        var manager = QorAnalyticsManager.Instance;
        manager.AnalyticsPageView("The bells", "DRAWS");
        manager.AnalyticsPageView("Map", "/MAP");
        run.Frames(5);
        // A leading slash is added where it is missing and not doubled where it is there.
        Assert.Equal(["%2FDRAWS", "%2FMAP"], sent.Select(entry => Value(entry.Call, "utmp")));
        Assert.Equal("The+bells", Value(sent[0].Call, "utmdt"));

        status = 500;
        manager.AnalyticsPageView("Party", "PARTY");
        run.Frames(5);
        // Pausing and resuming sends the refused page again, exactly once. The list is cleared in
        // between so that only the second attempt is seen.
        run.Pause(true);
        status = 200;
        sent.Clear();
        run.Pause(false);
        run.Frames(5);
        Assert.Equal("%2FPARTY", Value(Assert.Single(sent).Call, "utmp"));

        // Takes one parameter out of the address, still encoded. Single makes the test fail if the
        // parameter is missing or there twice.
        static string Value(WebCall call, string name) =>
            call.Address.Split('?', '&').Single(pair => pair.StartsWith(name + "=", StringComparison.Ordinal))[(name.Length + 1)..];
    }

    /// <summary>
    /// TimeSpeed counts in tenths, so 25 gives a scale of 2.5. There is no battle here, so the
    /// status is a placeholder text and the two attacks must simply not throw.
    /// </summary>
    [Fact]
    public void Options_change_the_speed_and_look_at_units_that_may_be_gone()
    {
        var options = new DebugOptions { TimeSpeed = 25 };
        Assert.Equal(2.5f, Time.Scale);
        options.ResetTimeScale();
        Assert.Equal(1, Time.Scale);
        Assert.Equal("---- Not Found ----", options.EnemyStatus);
        options.EnemyAttack();
        options.PlayerTapAttack();
    }

    static void Begin()
    {
        // The configuration has to be there before Initialize is called.
        TdConsole.awsConfig.Set(new("http://127.0.0.1:9000/store"), "KEYKEYKEYKEYKEYKEYKE", "hush hush");
        TdConsole.Instance.Initialize();
    }

    /// <summary>The checksum that the store calculates for the received data.</summary>
    static string Signature(WebCall call)
    {
        var date = call.Headers["x-amz-date"];
        var scope = $"{date[..8]}/ap-northeast-1/s3/aws4_request";
        var hash = Convert.ToHexStringLower(SHA256.HashData(call.Body));
        // The request in the fixed form that both sides sign: method, path, empty query, headers
        // in alphabetical order, a blank line, the header names and the hash of the body. A single
        // different line break changes the checksum.
        var request = string.Join('\n', "PUT", new Uri(call.Address).AbsolutePath, "", "host:127.0.0.1:9000", $"x-amz-content-sha256:{hash}",
            $"x-amz-date:{date}", "",
            "host;x-amz-content-sha256;x-amz-date", hash);
        var key = Encoding.UTF8.GetBytes("AWS4hush hush");
        // Each part of the scope, from the day to the closing word, is hashed with the result of
        // the previous one as key, so their order matters.
        foreach (var part in scope.Split('/'))
            key = HMACSHA256.HashData(key, Encoding.UTF8.GetBytes(part));
        var text = $"AWS4-HMAC-SHA256\n{date}\n{scope}\n{Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(request)))}";
        return Convert.ToHexStringLower(HMACSHA256.HashData(key, Encoding.UTF8.GetBytes(text)));
    }
}
