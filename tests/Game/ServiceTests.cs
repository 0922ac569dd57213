/*
 * Covers small services that have little to do with each other: logging, singletons,
 * notifications, device language, scrambled ids, growing bit flags, server choice, build data,
 * number parsing and collider switching. There are no shared fields. A test that needs the game's
 * surroundings opens its own HeadlessRun, which ends with the test, and only then replaces things
 * such as Device.Notifications or Clock.Zone. The theories call static functions directly.
 */
using System.Globalization;
using static Vantoria.Game.Net.QorNetWorkVariable;

namespace Vantoria.Game.Tests;

public class ServiceTests
{
    [Fact]
    public void Long_logs_are_cut_and_a_release_is_silent()
    {
        using var run = new HeadlessRun();
        // Set while the manager is being made, the flag has no effect, as the silent LogError
        // shows. Set again on the finished manager further down, it lets lines through.
        var log = run.Make<QorLogManager>(l => l.FreeLog = true);
        log.LogError("b");
        Assert.Empty(run.Errors);
        // A failed assertion both throws and leaves a line, even while ordinary logging is silent.
        Assert.Throws<InvalidOperationException>(() => log.Assert(false, "c"));
        Assert.Single(run.Errors);

        log.FreeLog = true;
        log.LogWarning(new string('a', 10000) + "b");
        log.LogWarning("");
        log.LogWarning((SceneObject?)null);
        // The first line belongs to the assertion. None of the logged texts has a space, so what
        // follows the last one is the text itself: 10001 characters are cut to 10000, an empty
        // text still leaves one and a null object four.
        Assert.Equal([10000, 1, 4], run.Errors.Skip(1).Select(line => line.Length - line.LastIndexOf(' ') - 1));
        Assert.All(run.Errors.Skip(1), line => Assert.Contains("QOR : ", line));
    }

    [Fact]
    public void A_second_manager_goes_with_its_object()
    {
        using var run = new HeadlessRun();
        run.Make<QorLogManager>().FreeLog = true;
        // Asking for a missing singleton gives null and logs an error naming the type, which is
        // only seen because logging was switched on.
        Assert.Null(Manager.Instance);
        Assert.Contains("Manager is nothing", Assert.Single(run.Errors));

        var first = run.Make<Manager>();
        var second = run.Make<Manager>();
        // The surplus object is gone after the next frame; the first instance keeps its place.
        run.Frames(1);
        Assert.Equal((first, true), (Manager.Instance, second.Object == null));

        first.ReleaseInstance();
        Assert.False(Manager.IsInstance());
        // After the release no instance is held, but asking for it finds the living component
        // again.
        Assert.Same(first, Manager.Instance);
    }

    [Fact]
    public void Reminders_can_be_cancelled_by_their_ids()
    {
        using var run = new HeadlessRun();
        run.Seconds(1);
        var id = QorNotificationManager.SetLocalNotification(60, "Bell", "It rings");
        var kept = QorNotificationManager.SetLocalNotification(90, "Bell", "Again");
        // An id that is not a number is ignored and cancels nothing.
        QorNotificationManager.CancelLocalNotification("abc");
        Assert.Equal(2, Device.Notifications.Pending.Count);
        QorNotificationManager.CancelLocalNotification(id);
        // No time passes between scheduling and this line, so the clock still gives the moment the
        // 90 seconds were counted from.
        Assert.Equal((kept, Clock.Local.AddSeconds(90)), (Device.Notifications.Pending[0].Id.ToString(), Device.Notifications.Pending[0].At));
    }

    [Fact]
    public void A_push_token_is_handed_on_once_and_messages_become_notifications()
    {
        using var run = new HeadlessRun();
        var heard = new List<string>();
        // The listener has to be in place before Initialize, or the first token would find nobody
        // to take it.
        QorFCMManager.OnTokenReceivedAction = heard.Add;
        QorFCMManager.Initialize();
        run.Frames(2);
        Device.Push.Deliver("second");
        // The later token replaces the stored one, but the listener is not called again.
        Assert.Equal(("second", 1), (QorFCMManager.GetToken(), heard.Count));

        var scheduled = new ScheduledNotifications();
        Device.Notifications = scheduled;
        Device.Push.Deliver(new PushMessage("Title", "Text"));
        Device.Push.Deliver(new PushMessage(null, ""));
        Device.Push.Deliver(new PushMessage("Title", "Text", OpenedGame: true));
        Device.Push.Deliver(new PushMessage("Title", "Text", Error: "lost"));
        // Only the first message counts. One without title and text, one that already opened the
        // game and one with an error make no notification.
        Assert.Equal(1, scheduled.Count);
    }

    /// <summary>
    /// Chinese is split by region, with Hong Kong on the side of CHINA1; an unknown language falls
    /// back to English.
    /// </summary>
    [Theory]
    [InlineData("jpn-JPN", LanguageType.JPN)]
    [InlineData("zho-HKG", LanguageType.CHINA1)]
    [InlineData("zho-TWN", LanguageType.CHINA2)]
    [InlineData("fra-FRA", LanguageType.ENG)]
    public void The_first_language_is_the_devices(string locale, LanguageType language) =>
        Assert.Equal(language, AndroidDeviceInfo.LanguageOf(locale));

    /// <summary>
    /// Here Hong Kong, Hant and CHT give CHINA2, and Singapore gives CHINA1. The empty name is the
    /// invariant culture and ends at English.
    /// </summary>
    [Theory]
    [InlineData("ja-JP", LanguageType.JPN)]
    [InlineData("ko", LanguageType.KR)]
    [InlineData("zh-SG", LanguageType.CHINA1)]
    [InlineData("zh-HK", LanguageType.CHINA2)]
    [InlineData("zh-Hant", LanguageType.CHINA2)]
    [InlineData("zh-CHT", LanguageType.CHINA2)]
    [InlineData("fr-CA", LanguageType.ENG)]
    [InlineData("", LanguageType.ENG)]
    public void A_new_player_reads_the_language_and_script_of_the_device(string culture, LanguageType language) =>
        Assert.Equal(language, Tongue.OfCulture(CultureInfo.GetCultureInfo(culture)));

    [Fact]
    public void A_scrambled_id_is_read_again()
    {
        using var run = new HeadlessRun();
        // The letter runs through A to Z and a to z, and the digit counts the full rounds of 52:
        // 255 is 4 times 52 plus 47, and letter 47 is v.
        Assert.Equal(("A0", "z0", "A1", "v4"),
            (UDIDEncrypt.GetEncryptChar(0), UDIDEncrypt.GetEncryptChar(51), UDIDEncrypt.GetEncryptChar(52), UDIDEncrypt.GetEncryptChar(255)));
        run.Make<UDIDEncrypt>(udid => udid.CryptSecretKey = "any seventeen key");
        // The text has 48 characters against 17 in the key, so the key has to be used repeatedly,
        // and one sign does not fit in a byte.
        var text = "00:1A:鐘\u00ff" + new string('~', 40);
        Assert.Equal(text, UDIDEncrypt.vospiraDecrypt(UDIDEncrypt.vospiraEncrypt(text)));

        // The first id that is not empty wins. The phone's id gets 00 in front before it is
        // scrambled, the network's does not, and the random one is returned as it is.
        Assert.Equal("00phone", UDIDEncrypt.vospiraDecrypt(AndroidOpenUDID.Choose("phone", "network", "random")));
        Assert.Equal("network", UDIDEncrypt.vospiraDecrypt(AndroidOpenUDID.Choose("", "network", "random")));
        Assert.Equal("random", AndroidOpenUDID.Choose("", "", "random"));
    }

    [Fact]
    public void Flags_make_room_for_themselves()
    {
        var flags = new QorBitArray();
        Assert.Equal((0, false), (flags.Size, flags[1000]));
        flags[31] = flags[0] = true;
        flags[200] = true;
        flags[31] = false;
        // Writing flag 200 made room for 256. Reading flag 1000 earlier did not enlarge anything,
        // and clearing 31 left 0 set.
        Assert.Equal((256, true, false, true), (flags.Size, flags[0], flags[31], flags[200]));
        flags[5000] = true;
        Assert.True(flags[5000]);
    }

    [Fact]
    public void A_developer_changes_server_and_patch_folder_together()
    {
        using var run = new HeadlessRun();
        // The address is picked from this list by the staging type: SALE takes the first entry,
        // ST1 the second.
        var network = run.Make<QorNetWorkManager>(n => (n.serverUrlDefineHTTPS, n.ST) = (["https://sale/", "https://one/"], StagingType.ST1));
        var patches = run.Make<QorPatchManager>();
        var store = run.Make<QorCryptPlayerPrefs>();
        var choice = run.Make<SelectStagingServer>(select =>
        {
            select.dropdown = select.Object.Child("List").With<DropDown>();
            select.serverDataList =
            [
                new() { Network = StagingType.SALE, Patch = "" },
                new() { Network = StagingType.ST1, Patch = "St1" },
                new() { Network = StagingType.ST1, Patch = "St1b" },
            ];
        });
        run.Frames(1);
        // Two rows match the network's ST1, and the last of them is preselected.
        Assert.Equal(2, choice.dropdown.Value);
        choice.OnClickOkButton();
        // The stored 1 is the staging type, not the chosen row, which is 2.
        Assert.Equal(("https://one/", "St1b", 1), (network.ServerURL, patches.AndroidVersionName, store.GetInt("SelectStagingNetwork")));
    }

    [Fact]
    public void The_build_tells_its_start_in_local_time()
    {
        using var run = new HeadlessRun();
        Clock.Zone = TimeZoneInfo.CreateCustomTimeZone("east", TimeSpan.FromHours(9), "east", "east");
        var build = CloudBuildManifest.Parse("""{"buildNumber":"12", "buildStartTime":"04/01/2024 20:05:06", "xcodeVersion":"", "other":1}""")!;
        // The start time is read as UTC with the month first. Nine hours after 20:05:06 is 5:05:06
        // of the following day, written without a leading zero.
        Assert.Equal(("12", "2024/04/02 5:05:06"), (build.BuildNumber, build.BuildDate));
        Assert.Null(CloudBuildManifest.Load());
    }

    /// <summary>
    /// Only one of the two results is filled. 2147483648 is one more than an int holds and goes to
    /// the wide one; 12 goes to the narrow one. Text that is no number leaves both at 0.
    /// </summary>
    [Theory]
    [InlineData("2147483648", true, false, 0, 2147483648)]
    [InlineData("12", true, true, 12, 0)]
    [InlineData("12a", false, false, 0, 0)]
    [InlineData("", false, false, 0, 0)]
    public void Numbers_are_read_as_wide_as_they_are(string text, bool read, bool isInt, int narrow, long wide)
    {
        Assert.Equal(read, UtilFunc.getStringToIntOrLong(text, out var data, out var ldata, out var int_is));
        Assert.Equal((isInt, narrow, wide), (int_is, data, ldata));
    }

    /// <summary>
    /// Fractions are rounded down, so -0.5 gives -1 and -3.1 gives -4. NaN ends at the upper limit,
    /// and with crossed bounds the upper one wins: 5 between 10 and 1 gives 1.
    /// </summary>
    [Fact]
    public void Numbers_out_of_range_stay_at_its_end()
    {
        Assert.Equal((-1, long.MaxValue, long.MaxValue), (UtilFunc.ToLong(-0.5f), UtilFunc.ToLong(1e30f), UtilFunc.ToLong(float.NaN)));
        Assert.Equal((-4, int.MinValue, 1), (UtilFunc.ToInt(-3.1f), UtilFunc.ToInt(-1e30f), UtilFunc.ClampLong(5, 10, 1)));
    }

    [Fact]
    public void A_dialogs_buttons_are_switched_together_but_for_some()
    {
        using var run = new HeadlessRun();
        var dialog = new SceneObject("Dialog");
        foreach (var name in new[] { "Yes", "help_1", "No help" })
            dialog.Child(name).With<BoxCollider>();
        // Names are matched at their start and without regard to case: help_1 is spared, No help
        // is not. The empty entry matches nothing, otherwise no button would be switched.
        var buttons = run.Make<QorUtilCollider>(b => (b.FindRootObject, b.NGErrorColliderName) = (dialog, ["", "HELP"]));
        buttons.UpdateColliderList();
        buttons.SetAllEnabled(false);
        Assert.Equal([false, true, false], dialog.GetAllBelow<BoxCollider>().Select(button => button.Enabled));
        // Both calls report false: button 0 is already off, and there is no button 9.
        Assert.False(buttons.SetEnabled(0, false) || buttons.SetEnabled(9, true));
    }

    sealed class Manager : SingletonComponent<Manager>;

    /// <summary>
    /// Counts what is scheduled instead of keeping it, which is all the push test needs.
    /// </summary>
    sealed class ScheduledNotifications : Notifications
    {
        internal int Count { get; private set; }

        public override void Schedule(int id, string title, string text, int badge, DateTime at) => Count++;
    }
}
