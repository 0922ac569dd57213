/*
 * Checks two small widgets by calling their methods directly: the hook that passes taps on to a
 * screen, and the plate that shows a trade's name. The nested Screen records each hook it is told
 * about. xUnit makes a new instance for each case, so each has its own world, which Dispose ends.
 */
using Vantoria.Game.Screens.Equipment;

namespace Vantoria.Game.Tests.Ui;

/// <summary>Widgets that several lists show beside their icons.</summary>
public sealed class ListPartTests : IDisposable
{
    readonly RulesRun world = new();

    public void Dispose() => world.Dispose();

    [Fact]
    public void The_empty_hook_tells_the_screen_that_set_it()
    {
        var screen = new SceneObject("Screen").With<Screen>();
        var hook = new SceneObject("Hook").With<QorNPCRemoveIcon>();
        hook.ClickIcon();
        hook.SetIconDown(screen.Object, "SceneTap");
        // This receiver is in place for the second of three clicks, so Removed must hold the hook
        // exactly once. The first click has no receiver yet and must pass without an exception.
        hook.SetIconClick(screen.Object, nameof(Screen.RemoveClick));
        hook.PressIcon();
        hook.ClickIcon();
        hook.SetIconClick(screen.Object, "");
        hook.ClickIcon();
        Assert.Equal([hook.Object], screen.Removed);
    }

    [Theory]
    // Trade, and the id of its name: weapons of a higher form have the name of the trade.
    [InlineData(5, 2200005)]
    [InlineData(253, 2200999)]
    [InlineData(1005, 2200805)]
    [InlineData(905, 2200905)]
    public void A_plate_names_the_trade_once_attributes_count(int job, int text)
    {
        // The text is stored under the expected id, so the label reads "named" when the plate
        // derives that id from the trade.
        world.Text(text, "named");
        world.State.MaxOriginalNPCID = 300;
        var plate = new SceneObject("Plate")
            .With<QorZokuseiPlate>(p => (p.Label, p.BG) = (new SceneObject("L").With<Label>(), new SceneObject("B").With<Sprite>()));
        plate.SetZokusei(job);
        Assert.Equal(("", false), (plate.Label!.Text, plate.BG!.Enabled));

        world.User.SetTutorialsList(TutorialsType2.FinishTutorial);
        world.State.OpenSuddenlyTecnicalFlag = true;
        plate.SetZokusei(job);
        Assert.Equal(("named", true), (plate.Label.Text, plate.BG.Enabled));
    }

    sealed class Screen : Component
    {
        public readonly List<SceneObject> Removed = [];

        public void RemoveClick(SceneObject hook) => Removed.Add(hook);
    }
}
