/*
 * Drives a touch panel without a screen: the constructor builds it with a list to move, and the
 * tests feed it speeds and touches and let simulated time pass. Cells lie 200 units apart, so the
 * list's X position tells which cell it rests on. Time has to run after a release, because the
 * list glides to its cell.
 */
using Vantoria.Game.Screens.Title;

namespace Vantoria.Game.Tests.Screens;

/// <summary>A list that a finger moves cell by cell.</summary>
public sealed class TouchPanelTests : IDisposable
{
    readonly HeadlessRun run = new();
    readonly QorTouchPanel panel;

    public TouchPanelTests()
    {
        run.Make<QorSceneManager>();
        panel = new SceneObject("Panel").With<QorTouchPanel>(p =>
        {
            p.animTarget = new SceneObject("List");
            p.Range = new SceneObject("Range").With<QorRangeSpecification>();
        });
        // The panel gets its first frames before input is allowed by hand.
        run.Frames(2);
        panel.isInputValid = true;
    }

    float Place => panel.animTarget.Transform.LocalPosition.X;

    public void Dispose() => run.Dispose();

    /// <summary>
    /// Direction does not matter for the distance. Beyond one cell each further cell adds 0.8 of
    /// the previous addition: 0.4, 0.32, then 0.256 seconds.
    /// </summary>
    [Theory]
    [InlineData(400, 0, 0.5f)]
    [InlineData(2500, 1, 0.5f)]
    [InlineData(4400, 2, 0.9f)]
    [InlineData(-5500, 3, 1.22f)]
    [InlineData(6000, 4, 1.476f)]
    public void A_faster_flick_goes_further_and_takes_longer(float speed, int cells, float seconds)
    {
        Assert.Equal(cells, panel.GetTouchPanelMoveNumer(speed));
        Assert.Equal(seconds, panel.GetAnimTime(cells), 3);
    }

    /// <summary>
    /// A quarter of a cell is 50, so 40 falls back and 60 moves on; -60 would leave the first cell
    /// and returns to 0.
    /// </summary>
    [Theory]
    [InlineData(40, 0)]
    [InlineData(60, 1)]
    [InlineData(-60, 0)]
    public void A_drag_of_a_quarter_reaches_the_next_cell_but_none_beyond_the_ends(float way, int cell)
    {
        panel.TouchMove(new(way, 5), 0.1f);
        panel.TouchUp(panel.touchDownPos + new Vector2(way, 5));
        run.Seconds(1);
        Assert.Equal((cell * 200f, cell, false), (Place, panel.currentIndexX, panel.isPlayingFlickAnim));
    }

    [Fact]
    public void A_touch_holds_the_list_on_its_way()
    {
        panel.Flick(new(20_000, 0));
        run.Seconds(0.3f);
        panel.TouchDown(default);
        var held = Place;
        run.Seconds(0.1f);
        Assert.Equal(held, Place);
        // Proves that the touch caught the list under way, not before its start.
        Assert.InRange(held, 1, 999);

        // Let go, it rests on a cell again.
        panel.TouchUp(default);
        run.Seconds(2);
        Assert.Equal(0, Place % 200);
    }
}
