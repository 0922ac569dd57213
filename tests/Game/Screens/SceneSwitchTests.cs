/*
 * Drives QorSceneManager through switches, overlays, failures and long use, with TrialScreen
 * standing in each template as a screen that records what it is told. The constructor builds the
 * manager's object tree and templates and opens STAGE_SELECT, so each test starts with that one
 * screen. A screen asked to leave answers with FinSceneRelease, at once or when the test says so,
 * and a screen that is uncovered answers through FinishSceneReStart or FinishSceneReStartToNext.
 * The tests then look at the living TrialScreens and at GetNowScene.
 */
using static Vantoria.Game.Ui.Frame.QorSceneManager;

namespace Vantoria.Game.Tests.Screens;

public sealed class SceneSwitchTests : IDisposable
{
    readonly HeadlessRun run = new();
    readonly QorSceneManager scenes;

    public SceneSwitchTests()
    {
        run.Make<QorGenericFunction>();
        run.Make<QorDynamicStatusManager>();
        scenes = run.Make<QorSceneManager>(manager =>
        {
            manager.uiRoot = manager.Object.Child("UIRoot").With<UiRoot>();
            manager.Root = manager.uiRoot.Object.Child("Root");
            manager.UICamera = manager.Object.Child("Camera").With<Camera>();
            // Templates are found by the number of their SCENE, so the array must reach the
            // highest index used. Places that are not filled below, such as BATTLE, stay null and
            // serve as screens without a template.
            manager.ScenePrefab = new SceneObject?[(int)SCENE.FRONTIER_EXCHANGE + 1];
            foreach (var id in (SCENE[])[SCENE.TITLE, SCENE.LOGIN, SCENE.STAGE_SELECT, SCENE.PROFILE, SCENE.EQUIP])
                manager.ScenePrefab[(int)id] = Author.Template(id.ToString(), o => o.With<TrialScreen>());
            manager.ScenePrefab[(int)SCENE.STORY] = Author.Template("NoScreen", o => { });
        });
        run.Frames(2);
        scenes.ChangeScene(SCENE.STAGE_SELECT);
    }

    public void Dispose() => run.Dispose();

    TrialScreen[] Screens => Objects.All<TrialScreen>();

    [Fact]
    public void A_screen_gives_way_when_it_is_ready_and_only_the_first_request_counts()
    {
        var map = Screens.Single();
        // Keeps the map in its release, so that the switch stays open until the test itself calls
        // FinSceneRelease.
        map.leavesAtOnce = false;
        scenes.ChangeScene(SCENE.TITLE);
        scenes.ChangeScene(SCENE.LOGIN);
        scenes.AddingScene(SCENE.PROFILE);
        scenes.FinishSceneReStart();
        Screen.TurnDevice(Orientation.Portrait);
        Screen.Orientation = Orientation.Auto;
        run.Frames(3);
        // Halfway through, the title screen already exists as Screens[1] but has heard nothing,
        // and the map still counts as the current scene. LOGIN, PROFILE and the stray
        // FinishSceneReStart had no effect, and the map was asked to leave once.
        Assert.Equal((SCENE.STAGE_SELECT, "", 1), (scenes.GetNowScene(), Screens[1].heard, map.releases));

        // After a rotation during the switch, the new screen does the layout.
        scenes.FinSceneRelease();
        // A repeated report must not finish the switch twice; "init " would then appear again in
        // what the title heard.
        scenes.FinSceneRelease();
        run.Frames(3);
        var title = Screens.Single();
        // SceneInit comes before the rotation. The turn to portrait took place while the switch
        // was open, and it reaches the title once, afterwards.
        Assert.Equal((SCENE.TITLE, SCENE.TITLE, "init VERTICAL "), (scenes.GetNowScene(), title.Scene, title.heard));
    }

    [Fact]
    public void A_screen_laid_over_the_map_is_seen_leaving_and_does_not_take_the_next_one_with_it()
    {
        scenes.AddingScene(SCENE.PROFILE);
        Assert.Equal((SCENE.PROFILE, 2), (scenes.GetNowScene(), Screens.Length));

        // A second tap on its back button.
        scenes.RemoveScene();
        scenes.RemoveScene();
        // The current scene changes at once, while the leaving screen stays visible for a while.
        // One release in spite of two calls shows that the second tap neither released the profile
        // again nor touched the map.
        Assert.Equal((SCENE.STAGE_SELECT, 1), (scenes.GetNowScene(), Screens[1].releases));
        run.Seconds(0.4f);
        Assert.Equal(2, Screens.Length);

        // Opened while the profile is still on its way out: the delayed removal must take the
        // profile and spare EQUIP.
        scenes.AddingScene(SCENE.EQUIP);
        run.Seconds(1);
        Assert.Equal([SCENE.STAGE_SELECT, SCENE.EQUIP], Screens.Select(screen => screen.Scene));

        // Makes the map, once uncovered, open PROFILE from within its own SceneReStart.
        Screens[0].next = SCENE.PROFILE;
        scenes.RemoveScene();
        run.Seconds(1);
        Assert.Equal([SCENE.STAGE_SELECT, SCENE.PROFILE], Screens.Select(screen => screen.Scene));

        // ChangeScene clears the overlay together with the map below it, so the title remains
        // alone.
        scenes.ChangeScene(SCENE.TITLE);
        run.Seconds(1);
        Assert.Equal([SCENE.TITLE], Screens.Select(screen => screen.Scene));
    }

    [Theory]
    [InlineData(SCENE.BATTLE, false)]       // no template
    [InlineData(SCENE.STORY, false)]        // a template without a screen
    [InlineData(SCENE.SLOT, true)]
    public void What_cannot_be_shown_leaves_the_player_where_he_was(SCENE missing, bool isAdded)
    {
        QorDynamicStatusManager.Instance.Handover.NextAddScene = missing;
        if (isAdded)
            scenes.AddingScene(missing);
        else
            scenes.ChangeScene(missing);
        run.Seconds(1);
        Assert.Equal([SCENE.STAGE_SELECT], Screens.Select(screen => screen.Scene));
        // The failed request is reported as one error, even though Handover names the same missing
        // screen.
        Assert.Single(run.Errors);

        // The manager must be free again after the failure, or this request would be dropped like
        // those made during an open switch.
        scenes.ChangeScene(SCENE.TITLE);
        Assert.Equal(SCENE.TITLE, scenes.GetNowScene());
    }

    [Fact]
    public void A_fault_in_a_screen_does_not_lock_the_player_in()
    {
        TrialScreen.isFaulty = true;
        Assert.Throws<InvalidOperationException>(() => scenes.AddingScene(SCENE.PROFILE));
        // The flag is static and shared by all TrialScreens, so it is taken back before the next
        // screen is made.
        TrialScreen.isFaulty = false;
        scenes.ChangeScene(SCENE.TITLE);
        Assert.Equal(SCENE.TITLE, scenes.GetNowScene());
    }

    [Fact]
    public void A_hundred_switches_leave_nothing_behind()
    {
        var counts = new List<int>();
        for (var i = 0; i < 100; i++)
        {
            scenes.AddingScene(i % 2 == 0 ? SCENE.PROFILE : SCENE.EQUIP);
            run.Frames(2);
            scenes.RemoveScene();
            scenes.ChangeScene(i % 3 == 0 ? SCENE.LOGIN : SCENE.STAGE_SELECT);
            run.Seconds(0.6f);
            counts.Add(Objects.All<Component>(inactive: true).Length);
        }
        // The pattern of screens repeats after six rounds. Rounds 9 and 99 both add EQUIP and end
        // on LOGIN, so their counts, inactive components included, can be compared directly.
        Assert.Equal(counts[9], counts[99]);
    }

    [Theory]
    [InlineData(2400, 1080, 614, 1364)]
    [InlineData(1280, 1024, 736, 920)]
    public void The_whole_width_of_a_layout_fits_every_screen(int width, int height, int lying, int upright)
    {
        QorGenericFunction.Instance.Display = new(width, height);
        // In both cases the two heights have the ratio of the display's sides: 1364 / 614 and 2400
        // / 1080 are about 2.22, 920 / 736 and 1280 / 1024 are 1.25.
        Assert.Equal((lying, upright), (scenes.GetHorizonManualHeight(), scenes.GetVerticalManualHeight()));
    }

    sealed class TrialScreen : QorSceneBase
    {
        public static bool isFaulty;

        internal bool leavesAtOnce = true;
        internal int releases;
        internal SCENE? next;
        /// <summary>
        /// Calls in the order they came, each followed by a space, which is why expected texts end
        /// with one.
        /// </summary>
        internal string heard = "";

        public override void SceneInit()
        {
            heard += "init ";
            if (isFaulty)
                throw new InvalidOperationException();
        }

        public override void SceneRelease()
        {
            releases++;
            if (leavesAtOnce)
                QorSceneManager.Instance.FinSceneRelease();
        }

        public void SceneReStart()
        {
            if (next is { } screen)
            {
                // The restart is reported as finished before the next screen is requested.
                QorSceneManager.Instance.FinishSceneReStartToNext();
                QorSceneManager.Instance.AddingScene(screen);
            }
            else
                QorSceneManager.Instance.FinishSceneReStart();
        }

        public override void ChangeScreenRotation(SCREEN_ACPECT acpect) => heard += acpect + " ";
    }
}
