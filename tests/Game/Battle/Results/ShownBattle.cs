/*
 * Puts the shipped interface and battle windows over a SmallBattle and starts it, so that tests
 * can play by pressing what is really on the screen. The constructor replaces the scene object of
 * the rules, hangs the windows below the new root, lets the plan change the battle and returns
 * once the fight is on. Touch then looks for a button by the function that it calls, and Win ends
 * a wave without fighting.
 */
using Vantoria.Content.Managers;
using Vantoria.Content.Screens;
using Vantoria.Engine.Ui;
using Vantoria.Game.Tests.Battle.Manager;
using State = Vantoria.Game.Battle.Manager.QorBattleManager.BattleState;

namespace Vantoria.Game.Tests.Battle.Results;

/// <summary>A small battle under the windows, masks and dialogs that are shipped. Everything is answered with a finger.</summary>
sealed class ShownBattle : IDisposable
{
    readonly SmallBattle battle;

    /// <param name="plan">Changes the battle before it begins.</param>
    public ShownBattle(int waves = 1, Action<SmallBattle>? plan = null)
    {
        battle = new(waves);
        WindowRun.Fill(battle.Rules);
        battle.User.SetTutorialsList(TutorialsType2.FinishTutorial);
        battle.User.SetTutorialsList(TutorialsType2.DropIncrease);
        battle.User.SetTutorialsList(TutorialsType2.SlotRun);
        battle.Run.Make<QorSoundManager2>(sounds => sounds.debugMute = true);
        // The old object must be gone before the interface is made. From here on
        // QorSceneManager.Instance has to give the root and the camera that are used below.
        Objects.DestroyNow(battle.Rules.Scenes.Object);
        Objects.Instantiate(Author.Template("Interface", o => Interface.Build(o, new Dictionary<QorSceneManager.SCENE, Template>())));
        var screen = new SceneObject("Screen");
        screen.Transform.SetParent(QorSceneManager.Instance.uiRoot.Transform, keepWorld: false);
        Objects.Instantiate(Author.Template("Windows", BattleWindows.AddTo), screen.Transform);
        // The windows were built apart from the interface, so their anchors are told which camera
        // to measure by. Closed windows are included, since they are opened later.
        foreach (var anchor in screen.GetAllBelow<Anchor>(inactive: true))
            anchor.UiCamera = QorSceneManager.Instance.UICamera;
        battle.Manager.debugNoTutorialCheck = true;
        // The windows are there, but nothing runs yet: the last moment to change rules or units.
        plan?.Invoke(battle);
        battle.Start();
        battle.Until(State.Battle);
    }

    public SmallBattle Battle => battle;

    public QorBattleManager Manager => battle.Manager;

    public QorUserStatusManager User => battle.User;

    public HeadlessRun Run => battle.Run;

    public void Win()
    {
        // A copy is walked, so that units may leave the list while they die.
        foreach (var enemy in Manager.enemyUnits.ToArray())
            enemy.SetDeadMode();
    }

    /// <summary>The button that calls this, as soon as nothing covers it any more.</summary>
    public void Touch(string call)
    {
        Vector2 place = default;
        try
        {
            Run.Until(() => Taps.FindButton(call, out place));
        }
        catch (TimeoutException e)
        {
            // Names the buttons that could be pressed instead, which mostly tells which window
            // lies on top.
            var shown = Objects.All<ButtonMessage>().Where(button => Taps.IsReached(button.Object, out _)).Select(button => button.FunctionName);
            throw new TimeoutException($"Nobody can press {call}, only {string.Join(", ", shown)}", e);
        }
        // All tweens have ended, and this is nobody's second click.
        Run.Seconds(SecondClick.Seconds);
        // The button may have moved during the wait, so its place is taken afresh just before the
        // press.
        Taps.FindButton(call, out place);
        Input.Press(place);
        Run.Frames(3);
        Input.Release();
        Run.Frames(3);
    }

    public static bool IsReached(string call) => Taps.FindButton(call, out _);

    public void Dispose() => battle.Dispose();
}
