/*
 * Plays a new player's way from the title to the stage selection, without a window and against a
 * server started for the test. The constructor sets up a temporary folder, server and game, loads
 * the packed login scene and points the game's managers at the server. The test then taps through
 * title, rules, slot and name, and waits for a state of the game between steps, since loading
 * takes many frames. Scene source, sound hook and packing notice are static, so Dispose resets
 * them for whatever runs next.
 */
using Vantoria.Content.Art;
using Vantoria.Content.Packing;
using Vantoria.Content.Shipped;
using Vantoria.Content.World;
using Vantoria.Game.Screens.Title;
using Vantoria.Game.Tests;
using Vantoria.Server;

namespace Vantoria.Content.Tests;

/// <summary>The main scene as it is packed, with a real server: from the title to the player's own record.</summary>
public sealed class FirstRoadTests : IDisposable
{
    /// <summary>
    /// Packed on first use and then shared, since the test framework makes a new instance of the
    /// class for each test.
    /// </summary>
    static readonly Lazy<byte[]> packed = new(Pack);

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("vantoria-road-");
    /// <summary>
    /// Field initializers run before the constructor's body, so this holds the source from before
    /// the packed bundle replaces it, and Dispose can give it back.
    /// </summary>
    readonly Func<string, SceneAsset?> shipped = Scenes.Source;
    readonly RunningServer server;
    readonly HeadlessRun run;

    public FirstRoadTests()
    {
        // Port 0 lets the system pick a free port, so the addresses below are built from
        // server.Address. The clock stands at a fixed moment, whatever the day of the test.
        server = GameServer.Start(new(PackedWorld.Tables, Path.GetDirectoryName(PackedWorld.Bundles)!,
            Path.Combine(folder.FullName, "players.db"), Port: 0, Now: new(2026, 12, 24, 12, 1, 0, DateTimeKind.Utc), HasDemo: true))
            .GetAwaiter().GetResult();
        run = new(new() { DataFolder = Path.Combine(folder.FullName, "player") });
        Scenes.Source = Bundle.Open(packed.Value).Load<SceneAsset>;
        Scenes.Load("login");
        // The managers come into being while frames run; their addresses can only be set after
        // that.
        run.Until(() => QorPatchManager.Instance != null && QorNetWorkManager.Instance != null);
        // The test's world has tables alone.
        QorPatchManager.Instance.neededBundles = [];
        QorPatchManager.Instance.SaleUrl = server.Address + "patch/";
        var network = QorNetWorkManager.Instance;
        network.ServerURL = network.serverUrlDefine[0] = server.Address + "api/";
        run.Until(() => Title != null && Title.Scene == QorSceneManager.Instance.NowScene);
    }

    /// <summary>
    /// Looked up anew at each use: null while no such scene exists, and no reference to one that
    /// has been left.
    /// </summary>
    static QorTitleScene? Title => Objects.First<QorTitleScene>();

    static QorLoginScene? Login => Objects.First<QorLoginScene>();

    static QorDialogManager Dialogs => QorPopUpManager.Instance.DialogManager!;

    public void Dispose()
    {
        // The game ends before the server that it talks to, and the folder goes last because both
        // keep their data in it.
        AudioSource.Heard = null;
        QorPatchManager.Packing = null;
        run.Dispose();
        Scenes.Source = shipped;
        server.Stop().Wait();
        folder.Delete(true);
    }

    [Fact]
    public void A_new_player_agrees_once_and_begins_the_record_that_he_chose()
    {
        // Counts how often the Yes sound starts; a report with a time other than 0 is not a new
        // start.
        var answers = 0;
        AudioSource.Heard = source => answers += source.Clip!.Name == ButtonSounds.Yes && source.Time == 0 ? 1 : 0;
        // The window may be open before the world is packed.
        QorPatchManager.Packing = new();
        QorPatchManager.Packing.Look(30, 90, 10, 0);
        // Most people tap the middle. A second tap and the way back change nothing while the game loads.
        for (var tap = 0; tap < 50 && !Title!.tapScreenFlag; tap++)
        {
            // Press and release each last two frames. The title may not take taps at once, so up
            // to 50 are tried, and the assertion after the loop fails if none was taken.
            Input.Press(new(Screen.Width / 2f, Screen.Height / 2f));
            run.Frames(2);
            Input.Release();
            run.Frames(2);
        }
        Assert.True(Title!.tapScreenFlag);
        Title.TapScreen();
        run.Frames(3);
        Input.Type(Key.Escape);
        run.Frames(2);
        Assert.False(Dialogs.isDialog);
        run.Until(() => Title.LoadingCount!.Text.Contains("20"));
        // While the packing notice is set, no table may load. The extra second gives a wrong start
        // time to show in the count; clearing the notice then lets loading go on.
        run.Seconds(1);
        Assert.Equal(0, QorDataTableManager.Instance.LoadedCount);
        QorPatchManager.Packing = null;
        // Strictly between 0 and 1, so the bar has to be seen on its way and not just empty or
        // full.
        run.Until(() => Title.LoadingBar!.Running && Title.LoadingBar.Value is > 0 and < 1);

        run.Until(() => Title.RulePopup!.Transform.LocalScale.X > 0.99f && !Title.tapScreenFlag);
        Assert.Equal((false, true), (Title.LoadingBar!.Running, Title.StartCall!.Active));
        // Refusing leads to a dialog and leaves the title waiting. Agreeing is then called twice
        // within one frame, and the count of sounds below shows whether the second call did
        // anything.
        Title.RulePopup!.TapDisagree();
        Answer(CallBackType.OK);
        run.Seconds(1);
        Assert.False(Title.tapScreenFlag);
        Title.RulePopup.TapAgree();
        Title.RulePopup.TapAgree();

        run.Until(() => Login is { SceneMove: false, StopAllTap: false } login && login.Button[0].Enabled);
        // Only the first tap counted, and the game went on by itself when the player had agreed.
        Assert.Equal(1, answers);
        Assert.Equal(["", "", "Demo"], Login!.SLotName.Select(name => name.Text));
        var options = QorOptionSettings.Instance;
        var language = options.GetOptionLaungage();
        // Switched to a different language first; otherwise the check after the tap would pass
        // even if the slot changed nothing.
        options.SetOptionLaungage(language == LanguageType.KR ? LanguageType.ENG : LanguageType.KR, 1);
        Login.TapSlotButton(Login.Button[1].Object);
        // An empty slot has no language of its own.
        Assert.Equal(language, options.GetOptionLaungage());
        run.Seconds(0.6f);
        Assert.Equal(2, answers);
        // The long name must end in a dialog, which Answer requires to be open. The valid one is
        // confirmed twice in the same frame, as by a hasty player.
        Login.NameInput!.Text = "a name that is too long";
        Login.NameChangeOK();
        Answer(CallBackType.OK);
        Login.NameInput.Text = "ルミ";
        Login.NameChangeOK();
        Login.NameChangeOK();

        run.Until(() => QorSceneManager.Instance.NextScene == SCENE.STAGE_SELECT);
        var player = QorUserStatusManager.Instance;
        // Slots count from 0 but login names from 1: the middle button has index 1, and its login
        // ends in "-2".
        Assert.Equal((1, "ルミ", 1), (player.SelectSlot, player.getUserName(), options.LastSlot));
        Assert.Equal(player.getUIID() + "-2", player.getLoginID());
    }

    void Answer(CallBackType answer)
    {
        // Calls the callback of the newest dialog directly. Dialogs that are closing may still be
        // in the list, so they are passed over, and the frame afterwards lets the game act on the
        // answer.
        Assert.True(Dialogs.isDialog);
        Dialogs.DialogBaseList.Last(dialog => !dialog.IsClosing).cb!(answer);
        run.Frames(1);
    }

    static byte[] Pack()
    {
        // One writer gathers shapes, paintings, interface assets and scenes in memory; the
        // constructor opens the result as the source of scenes.
        var writer = new BundleWriter("BuiltIn") { Provide = Art.Pictures.LoftShapes.Holds };
        Art.Pictures.LoftShapes.AddTo(writer);
        var world = WorldData.Load(ContentBuild.FindFolder());
        // In place of the paintings that lie beside the bundle.
        foreach (var painting in BuiltInStep.Beside)
            PaintedAtlas.Add(writer, painting, new(-4, -4, 4, 4, 1), isOpaque: false);
        UiAssets.AddTo(writer, world.Folder);
        EngineScenes.AddTo(writer, world.Folder, [TableBundles.Template("PatchErrorData", world.Tables["PatchErrorData"])], world.Tables);
        return writer.ToBytes();
    }
}
