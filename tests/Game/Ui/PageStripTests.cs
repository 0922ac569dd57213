/*
 * Tests a strip of three pages that is turned by dragging, flicking or tapping arrows. The
 * constructor builds input, camera and strip, shows page 0 and then empties turned, so that the
 * tests see just the reports they cause. Drags are made as touches through Taps, and the results
 * are read from turned, from the strip's place and from its arrows.
 */
using Vantoria.Game.Ui.Lists;

namespace Vantoria.Game.Tests.Ui;

/// <summary>Three pages, touched through a real camera.</summary>
public sealed class PageStripTests : IDisposable
{
    readonly RulesRun world = new();
    readonly List<int> turned = [];
    readonly PageStrip pages;

    public PageStripTests()
    {
        world.Run.Make<QorInputManager>();
        world.Run.Make<Camera>(camera =>
        {
            (camera.Orthographic, camera.Size) = (true, 307);
            camera.Object.At(0, 0, -10).With<UiEvents>();
        });
        pages = world.Run.Make<PageStrip>(strip =>
        {
            strip.Object.With<BoxCollider>(area => area.Size = new(600, 400, 1));
            (strip.Strip, strip.ArrowL, strip.ArrowR) = (strip.Object.Child("Strip"), strip.Object.Child("L"), strip.Object.Child("R"));
            strip.Turned = turned.Add;
        });
        pages.Show(3, 0);
        world.Run.Frames(2);
        turned.Clear();
    }

    /// <summary>
    /// Page n rests at x = -800 * n, so page 2 is at -1600.
    /// </summary>
    float Place => pages.Strip.Transform.LocalPosition.X;

    public void Dispose() => world.Dispose();

    [Theory]
    // Whether the ends meet, where it begins, how far it is dragged and in how many seconds, and the page that comes.
    [InlineData(false, 0, -60, 1f, 0)]
    [InlineData(false, 0, -160, 1f, 1)]
    [InlineData(false, 0, 160, 1f, 0)]
    [InlineData(true, 0, 160, 1f, 2)]
    [InlineData(true, 2, -160, 1f, 0)]
    [InlineData(false, 1, -60, 0.1f, 2)]
    public void A_page_is_turned_by_a_long_drag_or_a_flick(bool endsMeet, int page, float way, float seconds, int expected)
    {
        pages.EndsMeet = endsMeet;
        pages.Show(3, page);
        turned.Clear();
        // The camera shows 2 * 307 = 614 units of height, so this factor turns units into pixels.
        Taps.Drag(world.Run, pages.Object, new(way * Screen.Height / 614f, 3), seconds);
        world.Run.Seconds(1);
        // A drag that springs back is reported too: -60 in one second from page 0 gives [0].
        Assert.Equal([expected], turned);
        Assert.Equal(-800 * expected, Place);
    }

    [Fact]
    public void Arrows_are_there_only_where_a_page_follows()
    {
        pages.TapArrow(pages.ArrowR!);
        // Ignored while the first page is still moving.
        pages.TapArrow(pages.ArrowR!);
        // Page names the target while the strip is still on its way, so two quick taps give 1 and
        // not 2.
        Assert.Equal((true, 1), (pages.IsMoving, pages.Page));
        world.Run.Seconds(0.4f);
        pages.TapArrow(pages.ArrowR!);
        world.Run.Seconds(0.4f);
        Assert.Equal((true, false, 2), (pages.ArrowL!.Active, pages.ArrowR!.Active, pages.Page));
        pages.EndsMeet = true;
        pages.Show(3, 2);
        Assert.True(pages.ArrowR.Active);
    }
}
