/*
 * Checks the life of a screen built on RoomScreen: prepared, seen, left and cleaned up. The
 * constructor starts the managers and enters Map, the screen below; Open then adds TrialRoom on
 * top of it. TrialRoom writes each step into told, and Map counts how often it is returned to, so
 * the tests can compare order and number. Leaving twice or being seen too early would show up in
 * either of them.
 */
using System.Collections;
using Vantoria.Game.Core.Controls;
using Vantoria.Game.Net;

namespace Vantoria.Game.Tests.Screens;

public sealed class RoomScreenTests : IDisposable
{
    readonly HeadlessRun run = new();
    readonly QorFadeSingleton fades;

    public RoomScreenTests()
    {
        run.Make<QorGenericFunction>();
        run.Make<QorDynamicStatusManager>();
        run.Make<QorPopUpManager>();
        run.Make<QorInputManager>();
        fades = run.MakeFades();
        var scenes = run.Make<QorSceneManager>(manager =>
        {
            manager.uiRoot = manager.Object.Child("UIRoot").With<UiRoot>();
            manager.Root = manager.uiRoot.Object.Child("Root");
            manager.UICamera = manager.Object.Child("Camera").With<Camera>();
            // The array is indexed by scene number, so it must reach past the highest one used;
            // the scenes without a template stay null.
            manager.ScenePrefab = new SceneObject?[(int)SCENE.FRONTIER_EXCHANGE + 1];
            manager.ScenePrefab[(int)SCENE.STAGE_SELECT] = Author.Template("Map", o => o.With<Map>());
            manager.ScenePrefab[(int)SCENE.PROFILE] = Author.Template("Room", o => o.With<TrialRoom>());
        });
        run.Frames(2);
        scenes.ChangeScene(SCENE.STAGE_SELECT);
    }

    static TrialRoom? Room => Objects.First<TrialRoom>();

    public void Dispose() => run.Dispose();

    [Fact]
    public void A_screen_is_left_once_and_not_before_it_is_seen()
    {
        var room = Open();
        PressBack();
        run.Seconds(0.5f);
        // The key was pressed before the room was seen, so it must have had no effect.
        Assert.Equal("ready seen ", room.told);

        // Three requests to leave in a row may give only one clean-up and one return to the map.
        PressBack();
        PressBack();
        room.TapBack();
        run.Until(() => Room == null, 3);
        Assert.Equal(("ready seen clean ", 1), (room.told, Map.returns));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_screen_that_cannot_be_shown_is_never_seen(bool atOnce)
    {
        // The two cases leave during the first step of Prepare or one frame later. Either way
        // Begin must not run, and so told holds only the clean-up.
        TrialRoom.preparing = room => Refused(room, atOnce);
        var room = Open();
        run.Until(() => Room == null, 3);
        Assert.Equal(("clean ", 1), (room.told, Map.returns));
        Assert.True(fades.CheckFadeOut());

        static IEnumerator Refused(TrialRoom room, bool atOnce)
        {
            if (!atOnce)
                yield return null;
            room.Leave();
        }
    }

    [Theory]
    [InlineData(ErrorCode.s_OK)]
    [InlineData(ErrorCode.e_SlotStopError)]
    public void After_every_answer_of_the_server_the_screen_can_be_used_again(ErrorCode code)
    {
        var room = Open();
        run.Seconds(0.5f);
        // The callback is kept here so that the test decides when the server answers. Until then
        // the room is busy and the back key does nothing.
        NetWorkCallBack? reply = null;
        var answer = room.Ask(callback => reply = callback);
        PressBack();
        Assert.Equal((true, false, "ready seen "), (room.IsBusy, answer.Done, room.told));
        reply!(code);
        Assert.Equal((false, true, code == ErrorCode.s_OK), (room.IsBusy, answer.Done, answer.IsGranted));
    }

    TrialRoom Open()
    {
        fades.BlackOut(0);
        run.Frames(2);
        // Room is read straight afterwards without a frame between, so the room must exist as soon
        // as this call returns.
        QorSceneManager.Instance.AddingScene(SCENE.PROFILE);
        return Room!;
    }

    void PressBack()
    {
        Input.Type(Key.Backspace);
        run.Frames(3);
    }

    sealed class Map : QorSceneBase
    {
        /// <summary>
        /// Being static, it outlives a test; SceneInit sets it back when the next map is entered.
        /// </summary>
        public static int returns;

        public override void SceneInit() => returns = 0;

        public override void SceneRelease() => QorSceneManager.Instance.FinSceneRelease();

        public void SceneReStart()
        {
            returns++;
            QorSceneManager.Instance.FinishSceneReStart();
        }
    }

    sealed class TrialRoom : RoomScreen
    {
        /// <summary>
        /// Replaces the preparation of the next room only.
        /// </summary>
        public static Func<TrialRoom, IEnumerator>? preparing;

        internal string told = "";

        protected override IEnumerator Prepare()
        {
            if (preparing is { } other)
            {
                // Cleared before it is run, or the room of a later test would be refused too.
                preparing = null;
                yield return other(this);
                yield break;
            }
            told += "ready ";
        }

        protected override void Begin() => told += "seen ";

        protected override void CleanUp() => told += "clean ";
    }
}
