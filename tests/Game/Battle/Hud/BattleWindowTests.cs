/*
 * Drives battle HUD windows through a headless run and looks at what the player could see and
 * touch. Most tests build a window with one sprite and one collider, change its state, let frames
 * or seconds pass and then compare the two: the sprite stands for being visible, the collider for
 * taking touches. Time matters, since opening and closing run over a tween while other changes
 * have to show at once.
 */
using Vantoria.Game.Battle.Hud;

namespace Vantoria.Game.Tests.Battle.Hud;

public class BattleWindowTests
{
    /// <summary>
    /// The tween takes 0.3 seconds and starts disabled. The caller's settings are applied after
    /// editorSetup, so that nothing done there can replace them.
    /// </summary>
    static QorBattleGUIBase Window(HeadlessRun run, Action<QorBattleGUIBase>? set = null) => run.Make<QorBattleGUIBase>(window =>
    {
        window.Object.Child("Picture").With<Sprite>();
        window.Object.Child("Button").With<BoxCollider>();
        window.myTweens = [window.Object.With<PositionTween>(t => (t.To, t.Duration, t.Enabled) = (Vector3.One, 0.3f, false))];
        window.editorSetup();
        set?.Invoke(window);
    });

    [Fact]
    public void Buttons_take_touches_only_while_a_window_is_fully_open()
    {
        using var run = new HeadlessRun();
        var window = Window(run, w => w.closeStart = true);
        var (picture, button) = (window.GetBelow<Sprite>()!, window.GetBelow<BoxCollider>()!);
        run.Frames(3);
        Assert.False(picture.Enabled || button.Enabled);

        // After 0.1 seconds the 0.3 second tween is still running, so the picture shows without
        // taking touches. After 0.5 seconds in all it has ended.
        window.ShowWindow(true);
        run.Seconds(0.1f);
        Assert.True(picture.Enabled);
        Assert.False(button.Enabled);
        run.Seconds(0.4f);
        Assert.True(button.Enabled);

        window.ShowWindow(false);
        run.Frames(1);
        // Visible during its closing animation.
        Assert.True(picture.Enabled);
        Assert.False(button.Enabled);
        run.Seconds(0.5f);
        Assert.False(picture.Enabled);
    }

    [Fact]
    public void A_bonus_is_told_once()
    {
        using var world = new RulesRun();
        var note = world.Run.Make<QorBuffLabelGUI>(label => label.buffLabel = label.Object.Child("Text").With<Label>());
        Assert.True(note.StartDeckEffectEvent(1, "Weak points hurt more"));
        world.Run.Seconds(5);
        Assert.False(note.StartDeckEffectEvent(1, "Weak points hurt more"));
        // The first argument is the same as before, so it is the new text that gets this one
        // accepted.
        Assert.True(note.StartDeckEffectEvent(1, "More HP"));
    }

    [Fact]
    public void A_closed_window_costs_nothing()
    {
        using var run = new HeadlessRun();
        var window = run.Make<CountingWindow>();
        window.ShowWindow(false);
        run.Frames(2);
        // The count is taken once closing has settled. Five more frames must not add a call of
        // setActive to it.
        var switched = window.switched;
        run.Frames(5);
        Assert.Equal((false, switched), (window.activeFlag, window.switched));
    }

    [Fact]
    public void A_window_for_a_screen_that_stands_waits_open_while_the_screen_lies()
    {
        using var run = new HeadlessRun();
        var window = Window(run, w => w.targetScreenRotation = QorBattleGUIBase.ScreenRotation.V);
        var (picture, button) = (window.GetBelow<Sprite>()!, window.GetBelow<BoxCollider>()!);
        run.Seconds(0.5f);

        window.ChangeScreenRotation(QorBattleGUIBase.ScreenRotation.H);
        run.Frames(2);
        Assert.False(picture.Enabled || button.Enabled);
        Assert.True(window.IsOpen());

        // No frame runs after turning back, so both parts have to return within the call itself,
        // without an opening animation.
        window.ChangeScreenRotation(QorBattleGUIBase.ScreenRotation.V);
        Assert.True(picture.Enabled && button.Enabled);
    }

    [Theory]
    [InlineData(false, false, true, true)]
    [InlineData(true, false, false, true)]    // one press only
    [InlineData(false, true, false, false)]    // closes with the press
    public void What_a_press_leaves_of_a_window(bool onePush, bool autoClose, bool hearsMore, bool isOpen)
    {
        using var run = new HeadlessRun();
        var window = Window(run, w => (w.onePush, w.autoClose) = (onePush, autoClose));
        run.Seconds(0.5f);
        // The state is read right after the press: with autoClose, IsOpen must already be false
        // although no time has passed for a closing tween.
        window.pushButton(BattleMenu.Pause, 0);
        Assert.Equal((hearsMore, isOpen), (window.isButton, window.IsOpen()));
    }

    sealed class CountingWindow : QorBattleGUIBase
    {
        internal int switched;

        public override void setActive(bool sw)
        {
            // Counted before the base call, so a call that changes nothing counts as well.
            switched++;
            base.setActive(sw);
        }
    }
}
